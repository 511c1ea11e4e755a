#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

// Nothing when the file is missing or can't be read.
std::optional<std::string> ReadFile(const std::filesystem::path& Path);

// Writes the new content beside the file and renames it over the old one only when it is safely on the disk: whoever reads the file
// finds the old content or the new, never a part. False when it could not be written; the old file is then still there.
bool ReplaceFile(const std::filesystem::path& Path, std::string_view Content);
