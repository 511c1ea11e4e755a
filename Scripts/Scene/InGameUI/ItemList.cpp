#include "Scripts/Scene/InGameUI/ItemList.h"

#include "Engine/System/Console.h"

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
    Top = std::min(Top, GetLastTop());
}
