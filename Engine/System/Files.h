#pragma once

#include <cstdio>
#include <filesystem>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// A path as players read it, in UTF-8, and the other way round. What std::filesystem has for that loses or refuses letters of other
// languages on Windows.
std::string ToText(const std::filesystem::path& Path);
std::filesystem::path ToPath(std::string_view Text);

// Opens a file for a library that wants it open: "rb" to read, "wb" to write. It closes itself.
struct FileCloser
{
    void operator()(std::FILE* File) const { std::fclose(File); }
};
using FileHandle = std::unique_ptr<std::FILE, FileCloser>;
FileHandle OpenFile(const std::filesystem::path& Path, const char* Mode);

// Nothing when the file is missing or can't be read.
std::optional<std::string> ReadFile(const std::filesystem::path& Path);

// A text of the game, whichever editor saved it: without the mark that some put first, and with the same line ends. When it is missing, it
// throws what the player is told.
std::string ReadText(const std::filesystem::path& Path);

// Whether there is nothing of that name. What can't be reached now is not missing.
bool IsMissing(const std::filesystem::path& Path);

// The files of a folder whose names begin so.
std::vector<std::filesystem::path> FindFiles(const std::filesystem::path& Folder, const std::string& Start);

// Writes the new content beside the file and renames it over the old one only when it is safely on the disk: whoever reads the file
// finds the old content or the new, never a part. False when it could not be written; the old file is then still there.
bool ReplaceFile(const std::filesystem::path& Path, std::string_view Content);

// False when it is still there.
bool RemoveFile(const std::filesystem::path& Path);

// Keeps a folder for this program until it ends, however that happens. False when another one has it.
bool LockFolder(const std::filesystem::path& Folder);
