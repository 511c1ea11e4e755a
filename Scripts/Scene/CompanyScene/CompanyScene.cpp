/*
 * Runs the opening screen on timers set as it enters the tree: the logo starts invisible, fades in
 * and out, and the home screen follows. Before that, the window gets its stored size and, on a
 * Mac, its cursor.
 */
#include "Scripts/Scene/CompanyScene/CompanyScene.h"

#include "Engine/System/Program.h"
#include "Scripts/Game.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InventoryManager.h"

// Gives the window the size that the player last gave it, unless it no longer fits the display.
static void RestoreWindowSize()
{
    Window& GameWindow = Program::Get().GameWindow;
    const IntPair Stored = InventoryManagerRef()->GetValueFromConfig("ScreenResolution").As<IntPair>();
    const IntPair Largest = GameWindow.GetDisplaySize();
    // Both sides must fit: a stored 1920 by 1080 is passed over on a display of 1280 by 800. A
    // size of zero or less counts as none.
    if (Stored.X > 0 && Stored.Y > 0 && Stored.X <= Largest.X && Stored.Y <= Largest.Y)
    {
        GameWindow.SetSize(Stored);
        // Follows SetSize, as the middle depends on the new size.
        GameWindow.Centre();
    }
}

void CompanyScene::OnEnterTree()
{
    BaseContainerScene::OnEnterTree();
    ComponentManagerRef()
        ->LoadImageFromConstraints("Assets/Misc/quillmere_logo.png", Vector4QLM::FromEdges(0.2, 0.335, 0.8, 0.665), this, "CompanyLogo")
        ->SetComponentAlpha(0.0);
    if (!DeviceManagerRef()->bIsMobile && !InventoryManagerRef()->GetValueFromConfig("Fullscreen").As<bool>())
    {
        RestoreWindowSize();
    }
    if (DeviceManagerRef()->DeviceName == "MacOS")
    {
        Program::Get().GameWindow.SetCursor("Assets/UI/General/mouse_cursor_macos.png", {});
    }
    After(0.85, [this] { FadeLogo(1.0); });
    After(4.1, [this] { FadeLogo(0.0); });
    // The second fade starts at 4.1 and takes 0.75 seconds, so it ends at 4.85, just before the
    // change of screen.
    After(4.9, [] { ShowScreen(TopLevelScreen::Home); });
}

void CompanyScene::FadeLogo(double Alpha)
{
    EffectManagerRef()->AlphaFadeImage(this, GetComponentByName("CompanyLogo"), Alpha, 0.75);
}
