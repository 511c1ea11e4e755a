#include "Scripts/Game.h"

#include "Engine/System/Program.h"
#include "Scripts/Level/CompanyLogoLevel.h"
#include "Scripts/Level/CreditsLevel.h"
#include "Scripts/Level/HomeScreenLevel.h"
#include "Scripts/Level/InGameLevel.h"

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
    Program::Get().Nodes.ReplaceScreen([Next] { return ConstructLevel(Next); });
}
