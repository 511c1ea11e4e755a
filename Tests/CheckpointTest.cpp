/*
 * Enters each checkpoint of the three acts from the home screen and then starts the game from it.
 * The stored values and items are checked before the game screen opens, the loaded scene and the
 * missing assets after it. One program serves all checkpoints, so each has to replace what the one
 * before it left behind.
 */
#include "Engine/System/Console.h"
#include "Scripts/Manager/DefaultValues.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Scripts/Scene/HomeScreen/Checkpoints.h"
#include "Tests/TestProgram.h"

#include <gtest/gtest.h>

static bool CanAct()
{
    // Between screens there may be no manager or no scene yet; both count as not being able to
    // act.
    const BaseGameScene* Scene = SceneManagerRef() ? SceneManagerRef()->GetCurrentLoadedScene() : nullptr;
    return Scene && Scene->bCanInteractWithTapComponents;
}

// As whoever taps a row on the home screen and then goes on with the game.
TEST(Checkpoints, HoldWhatTheGameKnowsAndOpenTheirScenes)
{
    TestProgram Run;
    for (int Act = 1; Act <= 3; ++Act)
    {
        for (int Index = 0; Index < static_cast<int>(GetCheckpoints(Act).size()); ++Index)
        {
            SCOPED_TRACE("act " + std::to_string(Act) + ", " + GetCheckpoints(Act)[Index].Caption);
            const std::size_t KnownMissing = GetMissing().size();
            ShowScreen(TopLevelScreen::Home);
            Run.Run(0.1);
            const InventoryManager& Store = *InventoryManagerRef();
            EnterCheckpoint(*InventoryManagerRef(), Act, Index);
            for (const auto& [Key, Default] : GetMainDefaults())
            {
                // A default of null sets no kind, so such a key may hold anything.
                EXPECT_TRUE(Default.IsNull() || Store.GetValueFromMain(Key).IsSameKindAs(Default)) << Key;
            }
            for (int Item = 0; Item < Store.GetValueFromMain("NumberOfItems").As<int>(); ++Item)
            {
                // An item without a text under its key would have no name to show.
                EXPECT_TRUE(Run.Game.Texts.HasKey(Store.GetItemAtIndex(Item))) << Store.GetItemAtIndex(Item);
            }

            ShowScreen(TopLevelScreen::InGame);
            // The first one begins with the recap.
            for (int Tries = 0; !CanAct() && Tries < 600; ++Tries)
            {
                // At most 600 steps of 0.1 seconds, so a scene that never becomes free fails the
                // test after a minute of game time instead of hanging it.
                Run.Run(0.1);
            }
            ASSERT_TRUE(CanAct());
            EXPECT_EQ(SceneManagerRef()->CurrentScene, GetCheckpoints(Act)[Index].Scene);
            EXPECT_EQ(GetMissing().size(), KnownMissing) << GetMissing().back();
        }
    }
}
