#include "Engine/System/Files.h"

#include <cstring>
#include <fstream>
#include <iterator>

#ifdef _WIN32
#include <io.h>
#else
#include <unistd.h>
#endif

std::string ToText(const std::filesystem::path& Path)
{
    const std::u8string Text = Path.u8string();
    return {Text.begin(), Text.end()};
}

std::optional<std::string> ReadFile(const std::filesystem::path& Path)
{
    std::ifstream File(Path, std::ios::binary);
    if (!File || std::filesystem::is_directory(Path))
    {
        return {};
    }
    return std::string(std::istreambuf_iterator<char>(File), {});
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
#else
    return std::fflush(File) == 0 && fsync(fileno(File)) == 0;
#endif
}

bool ReplaceFile(const std::filesystem::path& Path, std::string_view Content)
{
    std::filesystem::path Beside = Path;
    Beside += ".new";
    std::FILE* File = OpenFile(Beside, "wb").release();
    if (!File)
    {
        return false;
    }
    const bool bWritten = std::fwrite(Content.data(), 1, Content.size(), File) == Content.size() && FlushToDisk(File);
    const bool bClosed = std::fclose(File) == 0;
    std::error_code Error;
    if (bWritten && bClosed)
    {
        std::filesystem::rename(Beside, Path, Error);
    }
    if (!bWritten || !bClosed || Error)
    {
        std::filesystem::remove(Beside, Error);
        return false;
    }
    return true;
}
