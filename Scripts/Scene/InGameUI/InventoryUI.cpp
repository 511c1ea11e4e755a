/*
 * Keeps the items the player carries and shows a page of them in the strip at the side. The
 * ItemList is the truth: a change to it is saved to the main progress at once, and the pictures
 * and buttons are then built anew from it, either directly or after a slide. An item is used by
 * selecting it with a tap or by dropping it; both ways the target learns its name from
 * GetSelectedItemString. While the combine window is open, taps and drops go there instead. Flags
 * for running animations and a manual lock decide when items may be taken or touched.
 */
#include "Scripts/Scene/InGameUI/InventoryUI.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Math/Math.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Scripts/Scene/Condition.h"
#include "Scripts/Scene/GeneralUI/FitText.h"
#include "Scripts/Scene/InGameUI/CombineUI.h"

#include <algorithm>

constexpr double UnusableAlpha = 0.25; // of an item that is dragged or stands in the combine window
constexpr double ItemLabelAnimTime = 0.125;

// Items that the progress says are carried. One that is missing is given back when the game is continued.
struct CarriedItem
{
    std::string Name;
    Condition IsCarried;
    std::string Proof; // for the console
};

// An item is carried from the moment it is obtained until its last use. The filled jerrycan has
// two uses, so it counts as carried until the crane's tank is filled and the coal has its diesel;
// with just one of them done it is still given back. The scope has two rows: in act 2 it is always
// carried, in act 3 only until it is combined.
static const CarriedItem CarriedItems[] = {
    {"item_jerrycanfilled", Key("Act", 2) && Key("2_Jerrycan", "filled") && !(Key("2_CraneFuelTank", "filled") && Key("2_Coal", "diesel")),
     " with JerryCan filled detected!"},
    {"item_bucket2", Key("Act", 2) && Key("2_Bucket", "filled"), " with Bucket filled detected!"},
    {"item_scope", Key("Act", 2), " in act 2!"},
    {"item_keybridge1", Key("Act", 2) && Key("2_KeyExit1", "yes"), " in act 2!"},
    {"item_keybridge2", Key("Act", 2) && Key("2_KeyExit2", "yes"), " in act 2!"},
    {"item_keybridge3", Key("Act", 2) && Key("2_KeyExit3", "yes"), " in act 2!"},
    {"item_cb", Key("Act", 3) && Key("3_CB", "yes"), " with 3_CB detected!"},
    {"item_goblet", Key("Act", 3) && Key("3_Goblet", "yes"), " with 3_Goblet detected!"},
    {"item_hs", Key("Act", 3) && Key("3_HS", "yes"), " with 3_HS detected!"},
    {"item_wv", Key("Act", 3) && Key("3_WV", "yes"), " with 3_WV detected!"},
    {"item_scope", Key("Act", 3) && !Key("1_Scope", "combined"), " and 1_Scope != combined"},
};

InventoryUI::InventoryUI() : BaseInGameUIScene("InventoryUI")
{
    AssetPath = "InGame/";
}

// The order matters: the list is read before anything is shown, and the components must exist
// before HandleResize, which places them and shows the items. The last two steps may change the
// list and show it again, so they need both.
void InventoryUI::OnEnterTree()
{
    BaseInGameUIScene::OnEnterTree();
    LoadItems();
    LoadComponents();
    HandleResize();
    ReplaceColorBlindItemsInInventoryIfNeeded();
    CheckForMissingItems();
}

// The items

void InventoryUI::LoadItems()
{
    const InventoryManager& Store = *InventoryManagerRef();
    const int Count = Store.GetValueFromMain("NumberOfItems").As<int>();
    std::vector<std::string> Held;
    // Only what is there counts, whatever the number says.
    for (int Index = 0; Index < Count && !Store.GetItemAtIndex(Index).empty(); ++Index)
    {
        Held.push_back(Store.GetItemAtIndex(Index));
    }
    // The saved page comes along, so the strip opens where the player left it.
    Items = ItemList(std::move(Held), Store.GetValueFromMain("ItemPosition").As<int>());
}

void InventoryUI::SaveItems()
{
    for (int Index = 0; Index < Items.GetCount(); ++Index)
    {
        SetValueInMain("Item" + std::to_string(Index), Items.GetItem(Index));
    }
    // Ends the saved list. When four items become three, Item0 to Item2 are written and Item3,
    // which held the old last item, is emptied; LoadItems stops there. Clearing one key is enough,
    // as items are removed one at a time with a save after each.
    SetValueInMain("Item" + std::to_string(Items.GetCount()), nullptr);
    SetValueInMain("NumberOfItems", Items.GetCount());
    SetValueInMain("ItemPosition", Items.GetPage());
}

void InventoryUI::ReplaceColorBlindItemsInInventoryIfNeeded()
{
    const bool bIsColourBlind = InventoryManagerRef()->IsColorBlindEnable();
    // Looks for the pegs that don't suit the current setting and exchanges them in place. If they
    // aren't carried, nothing happens.
    ReplaceItemInInventory(bIsColourBlind ? "item_pegs" : "item_pegs_cb", bIsColourBlind ? "item_pegs_cb" : "item_pegs");
}

void InventoryUI::CheckForMissingItems()
{
    for (const auto& [Name, IsCarried, Proof] : CarriedItems)
    {
        if (IsCarried.Holds() && !Items.Find(Name))
        {
            Print("ERROR: not CheckIfHasItem(", Name, ")", Proof);
            TakeItem(Name);
        }
    }
}

// Returns false and takes nothing while the strip turns a page, a combined item is on its way or
// the inventory is locked, so a caller must not count the item as given before checking.
bool InventoryUI::TakeItem(const std::string& ItemName)
{
    if (bIsAnimatingInventory || bIsAnimatingCombineItem || bManuallyLockInventory)
    {
        Print("WARNING: Is animating items (TakeItem)");
        return false;
    }
    // The selection is a slot and not an item; if the list moved under it, another item would be
    // selected. That's why it is dropped before the list changes.
    DeselectItem();
    Items.Take(ItemName);
    SaveItems();
    ShowItems();
    return true;
}

void InventoryUI::RemoveSelectedItem()
{
    // The name may be that of a highlighted item or of one being dropped at this moment, so scenes
    // can use up either with the same call.
    if (const std::optional<int> Index = Items.Find(GetSelectedItemString()))
    {
        RemoveItem(*Index, true);
    }
}

void InventoryUI::RemoveItemNamed(const std::string& ItemName)
{
    if (const std::optional<int> Index = Items.Find(ItemName))
    {
        RemoveItem(*Index, false);
    }
    else
    {
        Print("WARNING: No item found on RemoveItemNamed ", ItemName);
    }
}

void InventoryUI::RemoveItem(int Index, bool bShouldSlideItems)
{
    DeselectItem();
    // From here on the target of a drop no longer gets the name of an item that is gone.
    DroppedItem.clear();
    // Read before the removal, which can move the page; SlideItems needs the old top to know where
    // the pictures start.
    const int OldTop = Items.GetTop();
    Items.Remove(Index);
    SaveItems();
    if (bShouldSlideItems && !IsAnimating())
    {
        SlideItems(OldTop, Index);
    }
    else
    {
        ShowItems();
    }
}

// The new item takes over the index of the old one, so the order stays and nothing slides. Returns
// false if the old item isn't carried.
bool InventoryUI::ReplaceItemInInventory(const std::string& ItemToReplace, const std::string& ItemToReplaceWith)
{
    const std::optional<int> Index = Items.Find(ItemToReplace);
    if (!Index)
    {
        return false;
    }
    if (GetSelectedItemString() == ItemToReplace)
    {
        DeselectItem();
    }
    Items.Replace(*Index, ItemToReplaceWith);
    SaveItems();
    ShowItems();
    return true;
}

std::string InventoryUI::GetSelectedItemString() const
{
    // A dropped item goes before a highlighted one, as another slot can still be selected during a
    // drag.
    return !DroppedItem.empty() ? DroppedItem : HighlitedItemIndex >= 0 ? Items.GetItemInSlot(HighlitedItemIndex) : "";
}

// The strip

void InventoryUI::LoadComponents()
{
    ComponentManager& Factory = *ComponentManagerRef();
    const std::string Folder = GetAssetPath() + "Inventory/";
    const auto LoadStrip = [&](const std::string& File, const std::string& ID) {
        // The strip takes the full height and its width follows: at a height of 970 it is 200 wide
        // on mobile, at 1005 on a desktop.
        const double AR = DeviceManagerRef()->bIsMobile ? 1.0 / 4.85 : 1.0 / 5.025;
        return Factory.LoadUIImageFromConstraintsAndAR(Folder + File, {0.0, Layout::DerivedEdge, 0.0, 1.0}, AR, this, ID);
    };
    const auto LoadButton = [&](const std::string& File, const std::string& ID, const std::string& CardText, std::function<void()> OnTap) {
        auto* Button = Factory.LoadTextureButtonWithCustomPosition(
            this, [OnTap](const std::string&) { OnTap(); }, ID);
        Button->SetNormalTexture(Folder + File + "_normal.png");
        Button->SetPressedTexture(Folder + File + "_pressed.png");
        Button->BaseImage->SetCardText(CardText);
        return Button;
    };
    // The direction is the step for the page: -1 goes up, 1 goes down.
    const auto LoadArrow = [&](const std::string& File, const std::string& ID, const std::string& CardText, int Direction) {
        auto* Arrow = LoadButton(File, ID, CardText, [this, Direction] { InventoryArrow(Direction); });
        Arrow->SetDisabledTexture(Folder + File + "_disabled.png");
    };

    LoadStrip("inventory_back.png", "InventoryBack")->BaseImage->SetCardText(" ");
    Factory.LoadRectContainerWithCustomPosition(this, "InventoryContainerRect");
    // The frame has openings for the items; a card in its place has none.
    ImageComponent* Frame = LoadStrip("inventory_main.png", "InventoryMain");
    Frame->BaseImage->SetVisible(!Frame->IsTextureMissing());
    // Presses beside the items end here and never reach the scene.
    Factory.LoadTapRectButtonWithCustomPosition(
        this, [](const std::string&) {}, "InventoryButton");
    LoadButton("inventory_combine", "CombineButton", "Combine", [this] { CombineButtonPressed(); });
    LoadArrow("inventory_arrow_up", "InventoryArrowUp", "Up", -1);
    LoadArrow("inventory_arrow_down", "InventoryArrowDown", "Down", 1);

    Factory.LoadImageWithCustomPosition(Folder + "ItemBackground.png", this, "ItemBackground")->SetComponentVisibility(false);
    // Buttons and labels belong to slots, not to items, and are made once. Turning the page
    // changes what they stand for, while the item pictures are loaded again.
    for (int Slot = 0; Slot < ItemList::NumSlots; ++Slot)
    {
        const auto OnDrag = [this, Slot](const std::string&, DragEvent Event, const DragData&) { DragItem(Slot, Event); };
        Factory.LoadDragRectButtonWithCustomPosition(this, OnDrag, "ItemButton_" + std::to_string(Slot))->SetPositionOffset({0.5, 0.5});

        auto* Label = Factory.LoadEmptyImageWithCustomPosition(this, "ItemLabelImage_" + std::to_string(Slot));
        auto* Text = Factory.LoadTextWithCustomPosition(this, "ItemLabelText_" + std::to_string(Slot), 56,
                                                        InventoryManagerRef()->GetFontForCurrentLanguage());
        Text->BaseLabel->SetClips(false);
        Text->SetTextColor({0.0f, 0.0f, 0.0f, 0.85f});
        Label->BaseImage->SetCardText(" ");
        // The text is bound to the label, so fading the label is enough to fade both.
        Label->AddTetheredComponent(Text);
        Label->SetComponentAlpha(0.0);
    }
}

void InventoryUI::HandleResize()
{
    static const std::pair<std::string, Vector4QLM> Boxes[] = {
        {"InventoryButton", {0.0, 1.0, 0.0, 1.0}},
        {"CombineButton", {0.05436, 1.33928, 0.01814, 8.19826}},
        {"InventoryArrowUp", {0.09162, 1.41111, 0.13993, 4.57711}},
        {"InventoryArrowDown", {0.07853, 1.42697, 0.9064, 1.02032}},
    };
    BaseInGameUIScene::HandleResize();
    for (const auto& [ID, Box] : Boxes)
    {
        Place(ID, "InventoryMain", Box);
    }
    Vector4QLM Strip = GetComponentByName("InventoryMain")->GetComponentDimension();
    Strip.ShrinkByFloat(1.0);
    GetComponentByName("InventoryContainerRect")->SetDimensionOfRect(Strip);
    ShowItems();
    // The highlight and an open label are measured from the slot, so they have to follow the new
    // size.
    PlaceSelection();
}

Vector4QLM InventoryUI::GetSlotBox(int Slot) const
{
    // Just the first and the last slot are measured, as fractions of the strip's height; the
    // others lie evenly between. Slot 2 has its top at (0.22242 + 0.78117) / 2, about 0.502.
    // SlideItems also asks for slots before the first and behind the last.
    const double Top = Math::LinearInterp(Slot, 0.0, 4.0, 0.22242, 0.78117);
    const double Bottom = Math::LinearInterp(Slot, 0.0, 4.0, 1.0 / 3.0027, 1.0 / 1.12298);
    return Layout::GetBoundingBoxForConstraintsFromBoundingBox(Vector4QLM::FromEdges(0.10526, Top, 1.0 / 1.45223, Bottom),
                                                               GetComponentByName("InventoryMain")->GetComponentDimension());
}

ImageComponent* InventoryUI::LoadItemImage(Base2D* Screen, const std::string& ItemName, const std::string& ImageID)
{
    auto* Image = ComponentManagerRef()->LoadImageWithCustomPosition("Assets/UI/InGame/Items/" + ItemName + ".png", Screen, ImageID);
    Image->BaseImage->SetCardText(Program::Get().Texts.Translate(ItemName));
    return Image;
}

// The container cuts what slides off at the strip's edges.
ImageComponent* InventoryUI::LoadImageInSlot(int Index, int Slot)
{
    const std::string& Item = Items.GetItem(Index);
    ImageComponent* Image = LoadItemImage(this, Item, "ItemImage_" + std::to_string(Index));
    GetComponentByName("InventoryContainerRect")->AddChildComponent(Image);
    // The container is the parent for the sake of clipping alone; the box from GetSlotBox is
    // already in the coordinates of the screen.
    Image->SetIgnoresParentTransform(true);
    Image->SetDimensionOfRect(GetSlotBox(Slot));
    // The newest item is the last of the list. While its picture still flies over from the combine
    // window, the one in the slot stays invisible, or the item would be seen twice.
    const bool bIsOnItsWay = bIsAnimatingCombineItem && Index == Items.GetCount() - 1;
    Image->SetComponentAlpha(bIsOnItsWay ? 0.0 : InGameUIManagerRef()->CombineUINode->HoldsItem(Item) ? UnusableAlpha : 1.0);
    ItemImages.push_back(Image);
    return Image;
}

void InventoryUI::ClearImages()
{
    // The member is emptied before the pictures are freed, so it never holds a pointer to a freed
    // one.
    for (ImageComponent* Image : std::exchange(ItemImages, {}))
    {
        Image->Free();
    }
}

void InventoryUI::ShowItems()
{
    // During a slide the pictures are left alone, and the end of the slide calls this again. The
    // buttons are brought up to date in either case.
    if (!bIsAnimatingItems)
    {
        ClearImages();
        for (int Slot = 0; !Items.GetItemInSlot(Slot).empty() && Slot < ItemList::NumSlots; ++Slot)
        {
            LoadImageInSlot(Items.GetTop() + Slot, Slot);
        }
        GetComponentByName("InventoryContainerRect")->SetDepth(4);
    }
    UpdateButtons();
}

// Every item that was or will be in view glides from its old slot to its new one, behind the frame.
void InventoryUI::SlideItems(int OldTop, std::optional<int> RemovedIndex)
{
    const auto IsInView = [](int Slot) { return Slot >= 0 && Slot < ItemList::NumSlots; };
    // A longer way takes longer: one step lasts 0.285 s, a move by five slots 0.785 s. The max
    // covers a removal that leaves the top where it was.
    const double Seconds = std::max(1, std::abs(Items.GetTop() - OldTop)) * 0.125 + 0.16;
    ClearImages();
    for (int Index = 0; Index < Items.GetCount(); ++Index)
    {
        // Items from the removed index on stood one place further down. With the top at 5 and item
        // 6 removed, the item now at index 6 came from index 7, so it glides from slot 2 to slot
        // 1.
        const int OldSlot = Index + (RemovedIndex && Index >= *RemovedIndex ? 1 : 0) - OldTop;
        const int NewSlot = Index - Items.GetTop();
        if (!IsInView(OldSlot) && !IsInView(NewSlot))
        {
            continue;
        }
        ImageComponent* Image = LoadImageInSlot(Index, OldSlot);
        if (OldSlot != NewSlot)
        {
            bIsAnimatingItems = true;
            // Only a turn of the page sets this flag. After a removal it stays false, so TakeItem
            // still works while the gap closes, as when a scene swaps one item for another.
            bIsAnimatingInventory = !RemovedIndex;
            AnimationManagerRef()->MoveNodeToXY(this, Image, GetSlotBox(NewSlot).GetPosition(), Seconds, true, true, Curve::Quadratic,
                                                Ease::Out);
        }
    }
    // If no picture had to move, for instance after the last item was removed, everything already
    // stands in its place and no timer is needed.
    if (bIsAnimatingItems)
    {
        // Behind the frame while sliding; ShowItems brings the container back to depth 4.
        GetComponentByName("InventoryContainerRect")->SetDepth(0);
        After(Seconds, [this] {
            // The flags must fall before ShowItems, which would otherwise leave the sliding
            // pictures as they are.
            bIsAnimatingItems = bIsAnimatingInventory = false;
            ShowItems();
        });
    }
    UpdateButtons();
}

void InventoryUI::UpdateButtons()
{
    for (int Slot = 0; Slot < ItemList::NumSlots; ++Slot)
    {
        const std::string Item = Items.GetItemInSlot(Slot);
        auto* Button = Get<DragComponent>("ItemButton_" + std::to_string(Slot));
        // A drag moves the button itself. Resetting it, letting go of the dragged picture and
        // placing it again returns it to its slot.
        Button->ResetAllDragData();
        Button->RemoveAllTetheredComponents();
        Button->SetSizeOfRect(GetSlotBox(Slot).GetSize());
        Button->SetComponentToPosition(GetSlotBox(Slot).GetCenter());
        // An item that already stands in the combine window can't be dragged or tapped a second
        // time.
        Button->bDisableInteraction = IsInventoryLocked() || Item.empty() || InGameUIManagerRef()->CombineUINode->HoldsItem(Item);
    }
    GetComponentByName("CombineButton")->bDisableInteraction = IsInventoryLocked();
    SetInventoryArrowImageAlphas();
}

void InventoryUI::SetInventoryArrowImageAlphas()
{
    SetInteraction("InventoryArrowUp", Items.HasItemsAbove());
    SetInteraction("InventoryArrowDown", Items.HasItemsBelow());
}

void InventoryUI::SetInventoryLockState(bool bShouldLockInventory)
{
    bManuallyLockInventory = bShouldLockInventory;
    ShowItems();
}

// Set it after the item has been taken: TakeItem refuses while it is true, and it is the last item
// of the list that is hidden. Setting it to false shows the item.
void InventoryUI::SetIsAnimatingCombineItem(bool bIsOnItsWay)
{
    bIsAnimatingCombineItem = bIsOnItsWay;
    ShowItems();
}

void InventoryUI::InventoryArrow(int Direction)
{
    if (IsInventoryLocked())
    {
        return;
    }
    DeselectItem();
    const int OldTop = Items.GetTop();
    Items.TurnPage(Direction);
    SaveItems();
    SlideItems(OldTop);
}

void InventoryUI::CombineButtonPressed()
{
    CombineUI& Window = *InGameUIManagerRef()->CombineUINode;
    if (Window.bIsWindowOpen)
    {
        Window.FadeOutWindow();
    }
    else
    {
        Window.FadeInWindow();
        // While the window is open a tap puts an item into it and selects nothing, so an old
        // selection must not remain.
        DeselectItem();
    }
}

// Dragging and selecting

void InventoryUI::DragItem(int Slot, DragEvent Event)
{
    // The button knows its slot, the list needs the index: with the top at 5, slot 2 is item 7.
    const int Index = Items.GetTop() + Slot;
    auto* Button = Get<DragComponent>("ItemButton_" + std::to_string(Slot));
    if (Event == DragEvent::Start)
    {
        // A faint copy stays in the slot.
        GetComponentByName("ItemImage_" + std::to_string(Index))->SetComponentAlpha(UnusableAlpha);
        ImageComponent* Dragged = LoadItemImage(this, Items.GetItem(Index), "DraggedItem");
        Dragged->SetDimensionOfRect(GetSlotBox(Slot));
        Dragged->SetDepth(4);
        Button->AddTetheredComponent(Dragged);
        // Kept with the other pictures, so that the ShowItems at the end of the drag frees it too.
        ItemImages.push_back(Dragged);
    }
    else if (Event == DragEvent::End)
    {
        // Read before ShowItems, which puts the button back into its slot. The difference between
        // both positions is then the length of the drag.
        const Vector2 Point = Button->GetComponentPosition();
        ShowItems();
        // A press that hardly moved counts as a tap. With a width of 1920 the limit is 9.6.
        if ((Point - Button->GetComponentPosition()).Length() < GetAbsWidthForRelWidth(0.005))
        {
            TapItem(Slot);
        }
        else
        {
            DropItem(Slot, Point);
        }
    }
}

void InventoryUI::TapItem(int Slot)
{
    if (CombineUI& Window = *InGameUIManagerRef()->CombineUINode; Window.bIsWindowOpen)
    {
        Window.AddItemToCombinePositions(Items.GetItemInSlot(Slot));
    }
    else if (Slot == HighlitedItemIndex)
    {
        DeselectItem();
        PlaySound("sfx_puzzle_button_23", 0.375, false, 0.0, 0.8);
    }
    else
    {
        DeselectItem();
        HighlitedItemIndex = Slot;
        // The text comes before PlaceSelection, which picks the length of the label by it.
        Get<TextRectComponent>("ItemLabelText_" + std::to_string(Slot))->SetText(Items.GetItemInSlot(Slot));
        PlaceSelection();
        FadeItemLabel(Slot, 1.0);
        PlaySound("sfx_puzzle_button_23", 0.4);
    }
}

// What lies there asks for the selected item, and may use it up.
void InventoryUI::DropItem(int Slot, Vector2 Point)
{
    CombineUI* Window = InGameUIManagerRef()->CombineUINode;
    // An open combine window gets the drop before the scene does. Without a window or a loaded
    // scene the drop has no effect, and the item is back in its slot already.
    Base2D* Target = Window->bIsWindowOpen ? static_cast<Base2D*>(Window) : SceneManagerRef()->GetCurrentLoadedScene();
    if (Target)
    {
        // The name is set just for the length of the query, during which the target may ask for it
        // and remove the item.
        DroppedItem = Items.GetItemInSlot(Slot);
        Target->QueryItemRectButtonHit(Point);
        DroppedItem.clear();
    }
}

void InventoryUI::DeselectItem()
{
    if (HighlitedItemIndex >= 0)
    {
        FadeItemLabel(HighlitedItemIndex, 0.0);
        // The fade gets the slot first, since the index is lost here. The highlight vanishes at
        // once, while the label fades out where it stands.
        HighlitedItemIndex = -1;
        PlaceSelection();
    }
}

void InventoryUI::FadeItemLabel(int Slot, double Alpha)
{
    EffectManagerRef()->AlphaFadeComponent(this, GetComponentByName("ItemLabelImage_" + std::to_string(Slot)), Alpha, ItemLabelAnimTime);
}

// The highlight behind the selected item and the label beside it. The label has three lengths; a name too long for the longest gets
// smaller letters.
void InventoryUI::PlaceSelection()
{
    BaseComponent* Highlight = GetComponentByName("ItemBackground");
    Highlight->SetComponentVisibility(HighlitedItemIndex >= 0);
    if (HighlitedItemIndex < 0)
    {
        return;
    }
    const Vector4QLM Slot = GetSlotBox(HighlitedItemIndex);
    Highlight->SetDimensionOfRect(Slot);

    const double SizeMult = DeviceManagerRef()->bIsMobile ? 1.25 : 1.0;
    // A slot 100 wide gives a label 275 wide, or 343.75 on mobile.
    const double Width = 2.75 * Slot.GetSize().X * SizeMult;
    const Vector2 HalfHeight{0.0, 0.5 * 0.65 * Slot.GetSize().Y * SizeMult};
    auto* Text = Get<TextRectComponent>("ItemLabelText_" + std::to_string(HighlitedItemIndex));
    auto* Label = Get<ImageComponent>("ItemLabelImage_" + std::to_string(HighlitedItemIndex));
    for (int Length = 1; Length <= 3; ++Length)
    {
        // All three lengths use the same width but start at different points. With the numbers
        // above, the shortest starts 45 - 49.5 = -4.5 from the slot's centre and the longest 45 to
        // the right of it.
        const Vector2 Start = Slot.GetCenter() + Vector2{0.45 * Slot.GetSize().X - 0.09 * Width * (3 - Length), 0.0};
        const auto Place = [&](BaseComponent* Component, double Margin) {
            const Vector2 TopLeft = Start + Vector2{Margin, 0.0} - HalfHeight;
            const Vector2 BottomRight = Start + Vector2{Width - Margin, 0.0} + HalfHeight;
            Component->SetDimensionOfRect({TopLeft.X, TopLeft.Y, BottomRight.X, BottomRight.Y}, true, true, false);
        };
        Place(Label, 0.0);
        // The margin applies on both sides and shrinks with the length: 0.32, 0.185 and 0.05 of
        // the width, which leaves the text 99, 173.25 or 247.5 of 275.
        Place(Text, (0.455 - 0.135 * Length) * Width);
        Label->SetImageTexture(GetAssetPath() + "Label/" + "item_label_0" + std::to_string(Length) + ".png");
        // For the first two lengths the smallest letter size equals the largest, so a name that
        // doesn't fit goes on to the next label. The third may shrink from 0.1125 to 0.0625 of the
        // width, and it stays even if the name is still too long.
        if (FitText(*Text, 1, 0.1125 * Width, (Length < 3 ? 0.1125 : 0.0625) * Width))
        {
            return;
        }
    }
}
