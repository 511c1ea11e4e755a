/*
 * Turns the name of a screen into its level and hands that to the node tree, and finds the folder
 * from which the game loads its files.
 */
#include "Scripts/Game.h"

#include "Engine/System/Program.h"
#include "Scripts/Level/CompanyLogoLevel.h"
#include "Scripts/Level/CreditsLevel.h"
#include "Scripts/Level/HomeScreenLevel.h"
#include "Scripts/Level/InGameLevel.h"

#include <SDL.h>

#include <stdexcept>

static std::unique_ptr<Node> ConstructLevel(TopLevelScreen Which)
{
    switch (Which)
    {
    case TopLevelScreen::CompanyLogo:
        return std::make_unique<CompanyLogoLevel>();
    case TopLevelScreen::Home:
        return std::make_unique<HomeScreenLevel>();
    case TopLevelScreen::InGame:
        return std::make_unique<InGameLevel>();
    case TopLevelScreen::Credits:
        return std::make_unique<CreditsLevel>();
    }
    return nullptr;
}

void ShowScreen(TopLevelScreen Next)
{
    // Passes a function and not a finished level, because constructing one already changes what
    // LevelRef answers.
    Program::Get().Nodes.ReplaceScreen([Next] { return ConstructLevel(Next); });
}

std::filesystem::path FindGameFolder()
{
    const std::unique_ptr<char, decltype(&SDL_free)> Start(SDL_GetBasePath(), SDL_free);
    std::filesystem::path Folder = ToPath(Start ? Start.get() : "");
    // Climbs from the program's folder and ends before the root. From /usr/bin it reaches /usr and
    // finds /usr/share/campsite if Assets is in there. Without a base path the loop is skipped and
    // the error is thrown.
    for (; Folder.has_relative_path(); Folder = Folder.parent_path())
    {
        for (const std::filesystem::path& Place : {Folder, Folder / "share/campsite"})
        {
            if (std::filesystem::exists(Place / "Assets"))
            {
                return Place;
            }
        }
    }
    throw std::runtime_error("the folder Assets is missing. Install or unpack the game again.");
}
