#pragma once

#include "Engine/Draw/Image.h"

// A photo as the album shows it: browned, and darker towards its corners. Nothing when the file can't be read.
std::optional<Image> LoadVintagePhoto(const std::filesystem::path& File);
