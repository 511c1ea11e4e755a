#include "Engine/System/Files.h"

#include <cstdio>
#include <fstream>
#include <iterator>

#ifdef _WIN32
#include <io.h>
#else
#include <unistd.h>
#endif

std::optional<std::string> ReadFile(const std::filesystem::path& Path)
{
    std::ifstream File(Path, std::ios::binary);
    if (!File || std::filesystem::is_directory(Path))
    {
        return {};
    }
    return std::string(std::istreambuf_iterator<char>(File), {});
}

static std::FILE* OpenForWriting(const std::filesystem::path& Path)
{
#ifdef _WIN32
    return _wfopen(Path.c_str(), L"wb"); // a player's name in the path may have any letters
#else
    return std::fopen(Path.c_str(), "wb");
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
    std::FILE* File = OpenForWriting(Beside);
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
