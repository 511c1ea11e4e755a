#pragma once

#include <optional>
#include <string>
#include <vector>

class InventoryManager;

// The items that the player carries, in the order in which they were taken, and the window of five that the strip shows. The last page
// is full, too: it overlaps the one before it.
class ItemList
{
public:
    static constexpr int NumSlots = 5;

    ItemList() = default;
    ItemList(std::vector<std::string> PassedItems, int Page);

    int GetCount() const { return static_cast<int>(Items.size()); }
    const std::string& GetItem(int Index) const { return Items[static_cast<std::size_t>(Index)]; }
    std::string GetItemInSlot(int Slot) const;              // empty when the slot is
    std::optional<int> Find(const std::string& Item) const; // the first one of that name

    int GetTop() const { return Top; } // the index of the item in the first slot
    int GetPage() const { return (Top + NumSlots - 1) / NumSlots; }
    bool HasItemsAbove() const { return Top > 0; }
    bool HasItemsBelow() const { return Top < GetLastTop(); }

    void TurnPage(int Direction);       // 1: down, -1: up
    void Take(const std::string& Item); // and shows the last page
    void Remove(int Index);
    void Replace(int Index, const std::string& Item) { Items[static_cast<std::size_t>(Index)] = Item; }

private:
    int GetLastTop() const;

    std::vector<std::string> Items;
    int Top = 0;
};

// As the progress keeps them. Only what is there counts, whatever number a damaged save gives.
ItemList LoadItems(const InventoryManager& Store);
void SaveItems(InventoryManager& Store, const ItemList& Items);
