#include "Scripts/Components/TapComponent.h"
#include "Scripts/Game.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/InGameUI/IconUI.h"
#include "Tests/Bench/Bench.h"

#include <algorithm>
#include <cstdio>

// The longest frame while the player takes a photo, of four.
static const Bench Photo("photo", [] {
    BenchProgram Bench;
    {
        InventoryManager Save;
        Save.SetValueInMain("Scene", 17);
        Save.SetValueInMain("Starting", false);
    }
    ShowScreen(TopLevelScreen::InGame);
    double Longest = 0.0;
    for (int Photo = 0; Photo < 4; ++Photo)
    {
        for (int Frame = 0; Frame < 240; ++Frame)
        {
            Bench.TimeFrame();
        }
        Bench.Game.Nodes.GetRoot().After(0.0, [] { InGameUIManagerRef()->IconUINode->Get<TapComponent>("CameraIcon")->TakeDrop({}); });
        for (int Frame = 0; Frame < 60; ++Frame)
        {
            Longest = std::max(Longest, Bench.TimeFrame());
        }
    }
    std::printf("photo: %.1f ms at most\n", Longest);
});
