#pragma once

// The four screens of which the player always sees one. Each is a level of its own; only the saved game connects them.
enum class TopLevelScreen { CompanyLogo, Home, InGame, Credits };

// Shows it from the end of the frame on, in place of the present one.
void ShowScreen(TopLevelScreen Next);
