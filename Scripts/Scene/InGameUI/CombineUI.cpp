/*
 * Lets the player lay items on a board and combine them. LoadedCombineItems is the state, with one
 * name for each quadrant and an empty string for a free one; SetItemInCombinePosition changes it
 * and keeps the picture, the X button and the inventory in step. The hammer hands the filled
 * quadrants to FindRecipe. If that yields a new item, the used ones leave the inventory, the
 * result enters it, and its picture flies from the board into its slot.
 */
#include "Scripts/Scene/InGameUI/CombineUI.h"

#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Scene/InGameUI/InventoryUI.h"
#include "Scripts/Scene/InGameUI/Recipes.h"

#include <algorithm>

CombineUI::CombineUI() : BaseInGameUIPopupScene("CombineUI")
{
    AssetPath = "InGame/Combine/";
    BlackRectTargetAlpha = 0.45;
}

void CombineUI::OnEnterTree()
{
    BaseInGameUIPopupScene::OnEnterTree();
    ComponentManager& Factory = *ComponentManagerRef();
    // OnTap is copied into the button's callback, since the parameter is gone when a tap comes.
    const auto LoadButton = [&](const std::string& ID, const std::string& Normal, const std::string& Pressed, const std::string& Hover,
                                std::function<void()> OnTap) {
        auto* Button = Factory.LoadTextureButtonWithCustomPosition(
            this, [OnTap](const std::string&) { OnTap(); }, ID);
        Button->SetNormalTexture(GetAssetPath() + Normal);
        Button->SetPressedTexture(GetAssetPath() + Pressed);
        Button->SetHoverTexture(GetAssetPath() + Hover);
        Button->SetDepth(2);
        return Button;
    };

    // The items are seen through openings of the board. A card in its place has none, so it lies behind them.
    auto* Board = Factory.LoadUIImageFromConstraintsAndAR(GetAssetPath() + "combine_base_main.png",
                                                          {0.19, Layout::DerivedEdge, 0.155, 1.12}, 1.677, this, "CombineBase");
    Board->SetComponentTint({0.98f, 0.996f, 0.996f});
    Board->SetDepth(Board->IsTextureMissing() ? 0 : 1);
    // One back for each quadrant, and a last one behind the place of the result.
    for (int Back = 1; Back <= NumberOfCombineItems + 1; ++Back)
    {
        const std::string File = GetAssetPath() + "combine_base_back" + std::to_string(Back) + ".png";
        Factory.LoadImageWithCustomPosition(File, this, "CombineBaseBack" + std::to_string(Back))->BaseImage->SetCardText(" ");
    }
    Factory.LoadImageWithCustomPosition(GetAssetPath() + "combine_large_x.png", this, "XImage")->SetComponentAlpha(0.0);
    // Covers the board, so that a tap between its buttons doesn't reach the background and close
    // the window.
    Factory.LoadTapRectButtonFromConstraintsAndAR(
        {0.195, Layout::DerivedEdge, 0.175, 1.136}, 1.7, this, [](const std::string&) {}, "WindowForeground");
    auto* Hammer = LoadButton("HammerImage", "combine_hammer_normal.png", "combine_hammer_pressed.png", "combine_hammer_hover.png",
                              [this] { CombineBuildButton(); });
    Hammer->SetComponentTint({0.9f, 0.9f, 0.9f});
    Hammer->BaseImage->SetCardText("Hammer");

    for (int Quadrant = 0; Quadrant < NumberOfCombineItems; ++Quadrant)
    {
        const auto TakeDroppedItem = [this, Quadrant](const std::string&) {
            // Without a selected item nothing changes. An item put on a filled quadrant replaces
            // the one there.
            if (const std::string Item = GetSelectedItemString(); !Item.empty())
            {
                SetItemInCombinePosition(Quadrant, Item);
            }
        };
        Factory.LoadItemRectButtonWithCustomPosition(this, TakeDroppedItem, "CombineQuadrant_" + std::to_string(Quadrant));
        auto* X =
            LoadButton("CombineImageXButton_" + std::to_string(Quadrant), "Button_CloseUp_X_Normal.png", "Button_CloseUp_X_Pressed.png",
                       "Button_CloseUp_X_Hover.png", [this, Quadrant] { SetItemInCombinePosition(Quadrant, ""); });
        X->SetComponentTint({1.0f, 0.9f, 0.86f});
        // The quadrants start empty. SetItemInCombinePosition shows the X when there is something
        // to take away.
        X->SetComponentVisibility(false);
        X->BaseImage->SetCardText("X");
    }
    SetPositionAndSizeOfCombineElements();
}

void CombineUI::HandleResize()
{
    BaseInGameUIPopupScene::HandleResize();
    SetPositionAndSizeOfCombineElements();
}

// Has to run again whenever a picture is loaded, as well as after a change of the window: the
// boxes are relative to the board or a quadrant, and new pictures get their place only here.
// Entries without a component, such as CombineResult before anything is combined, are passed over
// by Place.
void CombineUI::SetPositionAndSizeOfCombineElements()
{
    static const std::pair<std::string, Vector4QLM> Boxes[] = {
        {"CombineBaseBack1", {0.08748, 3.48995, 0.14047, 2.1271}},
        {"CombineBaseBack2", {0.32478, 1.92052, 0.14399, 2.13109}},
        {"CombineBaseBack3", {0.088, 3.50919, 0.52766, 1.16958}},
        {"CombineBaseBack4", {0.32425, 1.92052, 0.52853, 1.17078}},
        {"CombineBaseBack5", {0.67941, 1.10411, 0.30817, 1.44968}},
        {"CombineQuadrant_0", {0.09586, 3.58161, 0.15277, 2.18008}},
        {"CombineQuadrant_1", {0.33263, 1.94597, 0.15716, 2.18426}},
        {"CombineQuadrant_2", {0.09743, 3.58161, 0.53907, 1.18172}},
        {"CombineQuadrant_3", {0.33263, 1.94399, 0.53907, 1.18542}},
        {"CombineResult", {0.68832, 1.10988, 0.32046, 1.46839}},
        {"XImage", {0.67784, 1.10029, 0.30729, 1.44051}},
        {"HammerImage", {0.53455, 1.4856, 0.37313, 1.55464}},
    };
    for (const auto& [ID, Box] : Boxes)
    {
        Place(ID, "CombineBase", Box);
    }
    // Comes after the table, because these boxes are worked out from the quadrants' present
    // dimensions.
    for (int Quadrant = 0; Quadrant < NumberOfCombineItems; ++Quadrant)
    {
        Place("CombineImage_" + std::to_string(Quadrant), "CombineQuadrant_" + std::to_string(Quadrant), {0.0, 1.0, 0.0, 1.0});
        Place("CombineImageXButton_" + std::to_string(Quadrant), "CombineQuadrant_" + std::to_string(Quadrant),
              {0.78, 0.895, -0.095, 4.75});
    }
}

bool CombineUI::FadeInWindow()
{
    if (!BaseInGameUIPopupScene::FadeInWindow())
    {
        return false;
    }
    // The board is cleared on opening, not on closing, so the items stay in view while the window
    // fades out.
    ClearQuadrants();
    return true;
}

bool CombineUI::FadeOutWindow()
{
    // The inventory is asked first: once the base class has begun to fade, it would be too late to
    // refuse.
    if (InGameUIManagerRef()->InventoryUINode->IsAnimating() || !BaseInGameUIPopupScene::FadeOutWindow())
    {
        return false;
    }
    // bIsWindowOpen is false by now, so HoldsItem denies every item while the inventory is shown
    // anew.
    InGameUIManagerRef()->InventoryUINode->ShowItems();
    return true;
}

// The items on the board

bool CombineUI::HoldsItem(const std::string& ItemName) const
{
    // The names stay in LoadedCombineItems after closing, so the list alone doesn't tell whether
    // an item lies on the board.
    return bIsWindowOpen && std::ranges::find(LoadedCombineItems, ItemName) != LoadedCombineItems.end();
}

void CombineUI::AddItemToCombinePositions(const std::string& ItemName)
{
    // Takes the first free quadrant: with "a", "", "b", "" that is number 1. On a full board
    // nothing happens.
    if (const auto Free = std::ranges::find(LoadedCombineItems, ""); Free != LoadedCombineItems.end())
    {
        SetItemInCombinePosition(static_cast<int>(Free - LoadedCombineItems.begin()), ItemName);
    }
}

// An empty name clears the quadrant. Quadrant isn't checked and must lie between 0 and
// NumberOfCombineItems - 1.
void CombineUI::SetItemInCombinePosition(int Quadrant, const std::string& ItemName)
{
    LoadedCombineItems[Quadrant] = ItemName;
    const std::string ImageID = "CombineImage_" + std::to_string(Quadrant);
    // The former picture has to go first, because the new one is loaded under the same name.
    if (BaseComponent* Former = GetComponentByName(ImageID))
    {
        Former->Free();
    }
    if (!ItemName.empty())
    {
        PlaySound("sfx_item_placemedium_01", 0.35);
        InventoryUI::LoadItemImage(this, ItemName, ImageID);
    }
    GetComponentByName("CombineImageXButton_" + std::to_string(Quadrant))->SetComponentVisibility(!ItemName.empty());
    SetPositionAndSizeOfCombineElements();
    // Comes after the change to LoadedCombineItems, so that HoldsItem already gives the new
    // answer.
    InGameUIManagerRef()->InventoryUINode->ShowItems();
}

void CombineUI::ClearQuadrants()
{
    for (int Quadrant = 0; Quadrant < NumberOfCombineItems; ++Quadrant)
    {
        SetItemInCombinePosition(Quadrant, "");
    }
}

// Combining

void CombineUI::CombineBuildButton()
{
    InventoryUI& Inventory = *InGameUIManagerRef()->InventoryUINode;
    if (Inventory.IsInventoryLocked())
    {
        return;
    }
    BaseComponent* X = GetComponentByName("XImage");
    // The X of an earlier try may still wait for its fade or be fading. Both are stopped, or the
    // old fade would hide the X of this try.
    Cancel(XCall);
    StopTweenForComponent(X);
    X->SetComponentAlpha(0.0);

    std::vector<std::string> Items;
    // Gaps don't matter: "a", "", "b", "" is looked up as "a", "b", in the order of the quadrants.
    std::ranges::copy_if(LoadedCombineItems, std::back_inserter(Items), [](const std::string& Item) { return !Item.empty(); });
    const Recipe* Found = FindRecipe(Items);
    if (!Found)
    {
        X->SetComponentAlpha(0.8);
        // The X stands for a second and is gone after 1.85.
        XCall = After(1.0, [this, X] { EffectManagerRef()->AlphaFadeImage(this, X, 0.0, 0.85); });
        return;
    }
    // A recipe with a remark makes nothing: the text is shown, and the items stay on the board and
    // in the inventory.
    if (!Found->Remark.empty())
    {
        AnimateMainLabel(Found->Remark);
        return;
    }
    // Done before ClearQuadrants, which has the inventory shown anew: the used items must be out
    // of it by then.
    for (const std::string& Item : Found->Items)
    {
        Inventory.RemoveItemNamed(Item);
    }
    for (const std::string& Key : Found->Keys)
    {
        SetValueInMain(Key, "combined");
    }
    for (const SoundCue& Cue : Found->Sounds)
    {
        PlaySound(Cue.Name, Cue.Volume, false, 0.0, Cue.Pitch);
    }
    ClearQuadrants();
    // The result must be in the inventory before its picture flies, as BeginMovingCombinedItem
    // aims at the box of the last item.
    Inventory.TakeItem(Found->Result);
    ShowResult(Found->Result);
}

// The new item lies on the board for a moment and then flies into its slot.
void CombineUI::ShowResult(const std::string& ItemName)
{
    // Stays set for 3 seconds, 1.5 on the board and 1.5 in flight, until BeginMovingCombinedItem's
    // last call clears it.
    InGameUIManagerRef()->InventoryUINode->SetIsAnimatingCombineItem(true);
    InventoryUI::LoadItemImage(this, ItemName, "CombineResult")->SetDepth(5);
    SetPositionAndSizeOfCombineElements();
    After(1.5, [this] { BeginMovingCombinedItem(); });
}

void CombineUI::BeginMovingCombinedItem()
{
    constexpr double Seconds = 1.5;
    BaseComponent* Result = GetComponentByName("CombineResult");
    // Read when the flight begins, so a window resized while the item lay on the board does no
    // harm.
    const Vector4QLM Slot = InGameUIManagerRef()->InventoryUINode->GetBoxOfLastItem();
    AnimationManagerRef()->MoveNodeToXY(this, Result, Slot.GetPosition(), Seconds, true, true, Curve::Quadratic);
    // The factor is the slot's size over the present one: a picture 150 wide bound for a slot of
    // 60 is scaled by 0.4.
    AnimationManagerRef()->ScaleNode(this, Result, Slot.GetSize() / Result->GetComponentSize(), Seconds, true, true, Curve::Quadratic);
    // Waits as long as both movements last, so the picture is removed only when it has reached the
    // slot.
    After(Seconds, [this] {
        RemoveComponentByName("CombineResult");
        InGameUIManagerRef()->InventoryUINode->SetIsAnimatingCombineItem(false);
    });
}
