/*
 * Plays the inventory strip with the mouse and checks the strip, the saved items and the recipes
 * that combine items. Most tests continue a game in a made-up scene that swallows items dropped on
 * it, so a drop that counts can be told from one that doesn't by what is left in the save. Carry
 * comes first in those tests, because it loads the scene and fetches the strip that the other
 * steps use. The recipes are checked without a running game.
 */
#include "Engine/System/Console.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Scene/InGameUI/InventoryUI.h"
#include "Scripts/Scene/InGameUI/Recipes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Tests/InGameTest.h"

// A place that takes whatever is dropped on it, with a number above those of the game.
constexpr int Pit = 9003;

struct PitScene : BaseGameScene
{
    PitScene() : BaseGameScene({.SceneNum = Pit}) {}

    void OnEnterTree() override
    {
        BaseGameScene::OnEnterTree();
        const auto Swallow = [this](const std::string&) { RemoveSelectedItem(); };
        // The area covers the whole scene, so a drag ends on it wherever the strip doesn't prevent
        // that.
        ComponentManagerRef()->LoadItemRectButtonFromConstraints({0.0, 1.0, 0.0, 1.0}, this, Swallow, "Pit");
    }
};
// This instantiation is what ties the number to the scene, so that a game can be continued there.
template struct SceneEntry<PitScene, Pit>;

class InventoryTest : public InGameTest
{
protected:
    void Carry(const Dictionary& Progress)
    {
        Continue(Pit, Progress);
        // The strip is fetched after each start; a pointer from before would belong to the game
        // that was left.
        Strip = InGameUIManagerRef()->InventoryUINode;
    }

    static Value Saved(const std::string& Key) { return InventoryManagerRef()->GetValueFromMain(Key); }

    InventoryUI* Strip = nullptr;
};

TEST_F(InventoryTest, PutsADraggedItemBackWhenTheStripIsLockedOrTheDragBrokenOff)
{
    Carry({{"NumberOfItems", 1}, {"Item0", "item_axe"}});
    // The slot's position is noted before the drag, as the button itself travels with the pointer.
    const Vector2 Slot = Strip->GetComponentByName("ItemButton_0")->GetPosition();
    const Vector2 Middle{960.0, 540.0};
    for (const bool bIsLocked : {true, false})
    {
        Point(Slot, InputKind::MouseButton, true);
        Point(Middle, InputKind::MouseMotion, false);
        ASSERT_EQ(Strip->GetComponentByName("ItemButton_0")->GetPosition(), Middle);

        // The strip is locked only after the drag has begun. In the first round the item is let go
        // over the pit but with a locked strip, in the second with an unlocked strip but at no
        // place at all. The item must survive both.
        Strip->SetInventoryLockState(bIsLocked);
        Point(bIsLocked ? Middle : Nowhere, InputKind::MouseButton, false);
        // Unlocked again, so that the second round can start a drag.
        Strip->SetInventoryLockState(false);
        EXPECT_EQ(Strip->GetComponentByName("ItemButton_0")->GetPosition(), Slot);
        EXPECT_FALSE(Strip->GetComponentByName("DraggedItem"));
        EXPECT_EQ(Strip->GetSelectedItemString(), "");
        EXPECT_EQ(Saved("NumberOfItems"), Value(1));
    }
}

TEST_F(InventoryTest, SelectsAnItemAlthoughTheMouseSlipsByAPixel)
{
    for (const IntPair Window : {IntPair{1920, 1080}, {3440, 1440}})
    {
        // The size is set before the game is continued, so that the slot's position is read from
        // the layout of this window.
        Run.Game.GameWindow.SetSize(Window);
        Carry({{"NumberOfItems", 1}, {"Item0", "item_axe"}});
        const Vector2 Slot = Strip->GetComponentByName("ItemButton_0")->GetPosition();
        Point(Slot, InputKind::MouseButton, true);
        Point(Slot + Vector2{1.0, 0.0}, InputKind::MouseMotion, false);
        Point(Slot + Vector2{1.0, 0.0}, InputKind::MouseButton, false);
        // The pit lies under the whole scene, so a slip taken for a drag could cost the item. It
        // has to count as a click and select it.
        EXPECT_EQ(Strip->GetSelectedItemString(), "item_axe") << Window.X;
    }
}

TEST_F(InventoryTest, ChangesTheListWhileUsedItemsSlideAway)
{
    Carry({{"NumberOfItems", 3}, {"Item0", "item_axe"}, {"Item1", "item_rope"}, {"Item2", "item_saw"}});
    const Vector2 Slot = Strip->GetComponentByName("ItemButton_0")->GetPosition();
    Point(Slot, InputKind::MouseButton, true);
    Point({960.0, 540.0}, InputKind::MouseMotion, false);
    Point({960.0, 540.0}, InputKind::MouseButton, false);
    // The axe was swallowed and the saved list has already moved up, although its pictures are
    // still sliding.
    EXPECT_EQ(Saved("Item0"), Value("item_rope"));
    // The changes below are only worth testing during the animation, so the test stops here if
    // there is none.
    ASSERT_TRUE(Strip->IsAnimating());

    Strip->RemoveItemNamed("item_rope");
    EXPECT_TRUE(Strip->TakeItem("item_tire"));
    // Rope, saw loses the rope and gains the tire. The save is renumbered at once to saw, tire,
    // and the third entry is emptied.
    EXPECT_EQ(Saved("Item0"), Value("item_saw"));
    EXPECT_EQ(Saved("Item1"), Value("item_tire"));
    EXPECT_EQ(Saved("Item2"), Value());
    // Once the animation is over, the pictures must match the two items of the final list and not
    // the three it began with.
    Run.Run(0.5);
    EXPECT_FALSE(Strip->IsInventoryLocked());
    EXPECT_TRUE(Strip->GetComponentByName("ItemImage_1"));
    EXPECT_FALSE(Strip->GetComponentByName("ItemImage_2"));
}

TEST_F(InventoryTest, TrustsOnlyTheItemsThatAreThere)
{
    // The saved count and position are far too large, but only Item0 exists. The strip counts what
    // it finds, so the next item goes to Item1 and the count becomes 2.
    Carry({{"NumberOfItems", 2000000000}, {"ItemPosition", 2000000000}, {"Item0", "item_axe"}});
    EXPECT_EQ(Strip->GetItems().GetCount(), 1);
    EXPECT_TRUE(Strip->TakeItem("item_rope"));
    EXPECT_EQ(Saved("Item1"), Value("item_rope"));
    EXPECT_EQ(Saved("NumberOfItems"), Value(2));
}

TEST_F(InventoryTest, GivesBackWhatTheProgressSaysIsCarried)
{
    // The capture has to exist before the game is continued, because the message is written while
    // the progress is loaded.
    const ConsoleCapture Console;
    // No items are saved, only progress. A key marked "yes" is given back and reported on the
    // console, while one that was already placed is not.
    Carry({{"Act", 2}, {"2_KeyExit2", "yes"}, {"2_KeyExit3", "placed1"}});
    EXPECT_TRUE(Strip->GetItems().Find("item_scope"));
    EXPECT_TRUE(Strip->GetItems().Find("item_keybridge2"));
    EXPECT_FALSE(Strip->GetItems().Find("item_keybridge3"));
    EXPECT_TRUE(Console.Has("ERROR: not CheckIfHasItem(item_keybridge2) in act 2!"));
}

TEST(Recipes, AskForExactlyTheirItemsInAnyOrder)
{
    // One item too many finds nothing, just as a single item or none does. Baking soda with the
    // second bucket matches a recipe that has only a remark to show.
    const struct
    {
        std::vector<std::string> Items;
        std::string Outcome;
    } Cases[] = {
        {{"item_spadehandle", "item_spadehead"}, "item_spade"},
        {{"item_spadehandle", "item_spadehead", "item_axe"}, "nothing"},
        {{"item_bucket2", "item_vinegar"}, "item_bucket3"},
        {{"item_bakingsoda", "item_vinegar", "item_bucket2"}, "item_bucket4"},
        {{"item_bakingsoda", "item_bucket2"}, "INGAMETEXT_833"},
        {{"item_gun"}, "nothing"},
        {{}, "nothing"},
    };
    for (const auto& [Items, Outcome] : Cases)
    {
        const Recipe* Found = FindRecipe(Items);
        // Result and remark are joined, so one column can hold either; null means that no recipe
        // fits.
        EXPECT_EQ(Found ? Found->Result + Found->Remark : "nothing", Outcome);
    }
}
