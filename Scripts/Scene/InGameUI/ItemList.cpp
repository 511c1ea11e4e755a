/*
 * Keeps the carried items together with the index at which their window starts, and moves both to
 * and from the saved progress. Each change of the window is held within GetLastTop, so no slot is
 * empty while there are enough items to fill it. LoadItems goes through the checking constructor,
 * which brings a saved page into range.
 */
#include "Scripts/Scene/InGameUI/ItemList.h"

#include "Engine/System/Console.h"
#include "Scripts/Manager/InventoryManager.h"

#include <algorithm>
#include <utility>

ItemList::ItemList(std::vector<std::string> PassedItems, int Page) : Items(std::move(PassedItems)), Top(GetLastTop())
{
    const int LastPage = GetPage();
    if (Page > LastPage)
    {
        Print("WARNING: ItemPosition > MaxItemPosition detected!");
    }
    else if (Page < 0)
    {
        Print("WARNING: ItemPosition < 0");
    }
    // With 12 items the last page is 2 and GetLastTop gives 7: page 1 starts at index 5, page 2 at
    // 7 instead of 10.
    Top = std::min(std::clamp(Page, 0, LastPage) * NumSlots, GetLastTop());
}

int ItemList::GetLastTop() const
{
    return std::max(0, GetCount() - NumSlots);
}

std::string ItemList::GetItemInSlot(int Slot) const
{
    return Top + Slot < GetCount() ? GetItem(Top + Slot) : "";
}

std::optional<int> ItemList::Find(const std::string& Item) const
{
    const auto Found = std::ranges::find(Items, Item);
    return Found == Items.end() ? std::nullopt : std::optional(static_cast<int>(Found - Items.begin()));
}

void ItemList::TurnPage(int Direction)
{
    Top = std::clamp(Top + Direction * NumSlots, 0, GetLastTop());
}

void ItemList::Take(const std::string& Item)
{
    Items.push_back(Item);
    Top = GetLastTop();
}

void ItemList::Remove(int Index)
{
    Items.erase(Items.begin() + Index);
    // Removing one of 7 items at Top 2 moves Top to 1, which keeps the window full.
    Top = std::min(Top, GetLastTop());
}

ItemList LoadItems(const InventoryManager& Store)
{
    const int Count = Store.GetValueFromMain("NumberOfItems").As<int>();
    std::vector<std::string> Held;
    for (int Index = 0; Index < Count && !Store.GetItemAtIndex(Index).empty(); ++Index)
    {
        Held.push_back(Store.GetItemAtIndex(Index));
    }
    return {std::move(Held), Store.GetValueFromMain("ItemPosition").As<int>()};
}

void SaveItems(InventoryManager& Store, const ItemList& Items)
{
    for (int Index = 0; Index < Items.GetCount(); ++Index)
    {
        Store.SetValueInMain("Item" + std::to_string(Index), Items.GetItem(Index));
    }
    // Entries beyond this one keep their old values; NumberOfItems stops LoadItems before it gets
    // there.
    Store.SetValueInMain("Item" + std::to_string(Items.GetCount()), nullptr);
    Store.SetValueInMain("NumberOfItems", Items.GetCount());
    Store.SetValueInMain("ItemPosition", Items.GetPage());
}
