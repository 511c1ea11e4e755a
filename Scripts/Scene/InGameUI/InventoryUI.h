#pragma once

#include "Scripts/Components/Handlers.h"
#include "Scripts/Scene/InGameUI/BaseInGameUIScene.h"
#include "Scripts/Scene/InGameUI/ItemList.h"

class ImageComponent;

// The strip at the left edge with the items that the player carries: five at a time, with arrows to page through them and a button for the
// combine window. A tap selects an item; a drag carries it onto something in the scene, or into the combine window while that is open.
//
// Every change of the items is saved at the end of the frame, together with all else that the same tap has changed.
class InventoryUI : public BaseInGameUIScene
{
public:
    InventoryUI();

    // False, and nothing has changed, while the strip is locked. The slide after a removal doesn't count: one tap may use an item up and
    // then give another for it. An item that is still being made, filled or combined, comes into view only after so many seconds.
    bool TakeItem(const std::string& ItemName, double SecondsToMake = 0.0);

    // These work at any time; while the strip moves, its pictures follow when it stands still.
    void RemoveSelectedItem();
    void RemoveItemNamed(const std::string& ItemName);
    bool ReplaceItemInInventory(const std::string& ItemToReplace, const std::string& ItemToReplaceWith); // false when there is none

    // The item that is dropped on something just now, else the one selected by a tap; empty when there is none.
    std::string GetSelectedItemString() const;
    void DeselectItem();

    // For animations during which the player may take and use nothing. No scene has one: items change before anything moves.
    void SetInventoryLockState(bool bShouldLockInventory);
    bool IsInventoryLocked() const { return IsAnimating() || bManuallyLockInventory; }

    // Whether items slide, or the last one is still being made.
    bool IsAnimating() const { return bIsAnimatingItems || bIsMakingLastItem; }

    // Brings the strip in line with the items, the locks and the combine window. A drag that runs ends.
    void ShowItems();

    void SetInventoryArrowImageAlphas();
    void HandleResize() override;

    const ItemList& GetItems() const { return Items; }
    Vector4QLM GetBoxOfLastItem() const { return GetSlotBox(Items.GetCount() - 1 - Items.GetTop()); } // in pixels

    // The picture of an item on any layer. Until there is art, its card shows the item's name.
    static ImageComponent* LoadItemImage(Base2D* Screen, const std::string& ItemName, const std::string& ImageID);

protected:
    void OnEnterTree() override;

private:
    void ReplaceColorBlindItemsInInventoryIfNeeded();
    void CheckForMissingItems();
    void RemoveItem(int Index, bool bShouldSlideItems);

    void LoadComponents();
    Vector4QLM GetSlotBox(int Slot) const; // in pixels; the slots go on above and below the strip
    ImageComponent* LoadImageInSlot(int Index, int Slot);
    void ClearImages();
    void SlideItems(int OldTop, std::optional<int> RemovedIndex = std::nullopt);
    void UpdateButtons();

    void InventoryArrow(int Direction);
    void CombineButtonPressed();
    void DragItem(int Slot, DragEvent Event);
    void TapItem(int Slot);
    void DropItem(int Slot, Vector2 Point);
    void PlaceSelection();
    void FadeItemLabel(int Slot, double Alpha);

    ItemList Items;
    std::vector<ImageComponent*> ItemImages;
    int HighlitedItemIndex = -1; // the slot of the selected item
    std::string DroppedItem;
    bool bIsAnimatingItems = false;
    bool bIsAnimatingInventory = false; // they slide because the player turns the page
    bool bIsMakingLastItem = false;
    bool bManuallyLockInventory = false;
};
