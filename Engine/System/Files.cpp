#include "Engine/System/Files.h"

#include <array>
#include <cerrno>
#include <chrono>
#include <cstring>
#include <stdexcept>
#include <thread>

#ifdef _WIN32
#include <cstdlib>
#include <fcntl.h>
#include <io.h>
#include <share.h>
#include <sys/stat.h>
#else
#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>
#endif

std::string ToText(const std::filesystem::path& Path)
{
    const std::u8string Text = Path.u8string();
    return {Text.begin(), Text.end()};
}

std::filesystem::path ToPath(std::string_view Text)
{
    return std::u8string(Text.begin(), Text.end());
}

std::optional<std::string> ReadFile(const std::filesystem::path& Path)
{
    const FileHandle File = OpenFile(Path, "rb");
    if (!File)
    {
        return {};
    }
    std::string Content;
    std::array<char, 65536> Part;
    while (const std::size_t Size = std::fread(Part.data(), 1, Part.size(), File.get()))
    {
        Content.append(Part.data(), Size);
    }
    return std::ferror(File.get()) ? std::nullopt : std::optional(Content);
}

std::string ReadText(const std::filesystem::path& Path)
{
    constexpr std::string_view Mark = "\xEF\xBB\xBF";
    std::optional<std::string> Text = ReadFile(Path);
    if (!Text)
    {
        throw std::runtime_error(ToText(Path) + " is missing or can't be read. Install or unpack the game again.");
    }
    std::erase(*Text, '\r');
    return Text->starts_with(Mark) ? Text->substr(Mark.size()) : *Text;
}

bool IsMissing(const std::filesystem::path& Path)
{
    std::error_code Error;
    return std::filesystem::symlink_status(Path, Error).type() == std::filesystem::file_type::not_found;
}

std::vector<std::filesystem::path> FindFiles(const std::filesystem::path& Folder, const std::string& Start)
{
    std::vector<std::filesystem::path> Found;
    std::error_code Error;
    for (const auto& File : std::filesystem::directory_iterator(Folder, Error))
    {
        if (ToText(File.path().filename()).starts_with(Start))
        {
            Found.push_back(File.path());
        }
    }
    return Found;
}

FileHandle OpenFile(const std::filesystem::path& Path, const char* Mode)
{
#ifdef _WIN32
    return FileHandle(_wfopen(Path.c_str(), std::wstring(Mode, Mode + std::strlen(Mode)).c_str()));
#else
    return FileHandle(std::fopen(Path.c_str(), Mode));
#endif
}

static bool FlushToDisk(std::FILE* File)
{
#ifdef _WIN32
    return std::fflush(File) == 0 && _commit(_fileno(File)) == 0;
#elif defined(__APPLE__)
    // After fsync alone, the drive may store the new name before the content. Not every disk can be kept from that.
    return std::fflush(File) == 0 && (fcntl(fileno(File), F_BARRIERFSYNC) == 0 || fsync(fileno(File)) == 0);
#else
    return std::fflush(File) == 0 && fsync(fileno(File)) == 0;
#endif
}

// On Windows nothing can be replaced or deleted while another program has it open, or while it is marked as read-only, as copies from some
// disks are. A virus scanner is done with it in a moment. Elsewhere nothing gets better by trying again.
template <class Change>
static bool TryForAMoment(const std::filesystem::path& Path, Change Make)
{
#ifdef _WIN32
    constexpr int Tries = 20;
#else
    constexpr int Tries = 1;
#endif
    std::error_code Error;
    Make(Error);
    for (int Try = 1; Error && Try < Tries; ++Try)
    {
        std::filesystem::permissions(Path, std::filesystem::perms::owner_write, std::filesystem::perm_options::add, Error);
        std::this_thread::sleep_for(std::chrono::milliseconds(Try));
        Make(Error);
    }
    return !Error;
}

bool ReplaceFile(const std::filesystem::path& Path, std::string_view Content)
{
    // A player may have laid it into a folder that is synchronised. The link to it stays.
    std::error_code Error;
    const std::filesystem::path Target = std::filesystem::is_symlink(Path, Error) ? std::filesystem::weakly_canonical(Path, Error) : Path;
    std::filesystem::path Beside = Target;
    Beside += ".new";
    std::FILE* File = OpenFile(Beside, "wb").release();
    if (!File)
    {
        return false;
    }
    const bool bWritten = std::fwrite(Content.data(), 1, Content.size(), File) == Content.size() && FlushToDisk(File);
    const bool bClosed = std::fclose(File) == 0;
    if (bWritten && bClosed && TryForAMoment(Target, [&](std::error_code& Failure) { std::filesystem::rename(Beside, Target, Failure); }))
    {
        return true;
    }
    RemoveFile(Beside);
    return false;
}

bool RemoveFile(const std::filesystem::path& Path)
{
    return TryForAMoment(Path, [&](std::error_code& Error) { std::filesystem::remove(Path, Error); });
}

bool LockFolder(const std::filesystem::path& Folder)
{
#ifdef _WIN32
    constexpr unsigned long HeldByAnother = 32; // where nothing can be written, errno would be the same
    int Held = -1;
    return _wsopen_s(&Held, (Folder / "Lock").c_str(), _O_CREAT | _O_RDWR, _SH_DENYRW, _S_IREAD | _S_IWRITE) == 0 ||
           _doserrno != HeldByAnother;
#else
    // Stays open to the end. Where folders can't be locked, the game is played without.
    const int Held = open(Folder.c_str(), O_RDONLY | O_CLOEXEC);
    return flock(Held, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK;
#endif
}
