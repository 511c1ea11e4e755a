#include "Engine/System/Console.h"
#include "Scripts/Manager/DefaultValues.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/HomeScreen/Checkpoints.h"
#include "Tests/TestProgram.h"

#include <gtest/gtest.h>

TEST(Checkpoints, HoldOnlyWhatTheGameKnows)
{
    TestProgram Run;
    InventoryManager& Store = *Run.Game.Nodes.GetRoot().Create<InventoryManager>();
    const std::size_t KnownMissing = GetMissing().size();
    for (int Act = 1; Act <= 3; ++Act)
    {
        for (int Index = 0; Index < static_cast<int>(GetCheckpoints(Act).size()); ++Index)
        {
            SCOPED_TRACE("act " + std::to_string(Act) + ", " + GetCheckpoints(Act)[Index].Caption);
            EnterCheckpoint(Store, Act, Index);
            ASSERT_EQ(GetMissing().size(), KnownMissing) << GetMissing().back();
            for (const auto& [Key, Default] : GetMainDefaults())
            {
                EXPECT_TRUE(Default.IsNull() || Store.GetValueFromMain(Key).IsSameKindAs(Default)) << Key;
            }
            const int Scene = Store.GetValueFromMain("Scene").As<int>();
            EXPECT_TRUE(Scene >= 1 && Scene <= 343) << Scene;
            for (int Item = 0; Item < Store.GetValueFromMain("NumberOfItems").As<int>(); ++Item)
            {
                EXPECT_TRUE(Run.Game.Texts.HasKey(Store.GetItemAtIndex(Item))) << Store.GetItemAtIndex(Item);
            }
        }
    }
}
