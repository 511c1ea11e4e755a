#pragma once

#include <filesystem>

// The four screens of which the player always sees one. Each is a level of its own; only the saved game connects them.
enum class TopLevelScreen { CompanyLogo, Home, InGame, Credits };

// Shows it from the end of the frame on, in place of the present one.
void ShowScreen(TopLevelScreen Next);

// The folder with the game's Assets and Audio, sought from where the program stands: an installed one has it in share/campsite, one that is
// being worked on in the source folder around it.
std::filesystem::path FindGameFolder();
