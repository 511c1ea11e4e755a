#pragma once

#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/Managers.h"
#include "Scripts/Scene/Scenes/RadioCompound/GateConsole.h"

// Whether the gate's console shows a symbol, which is seen from afar.
inline bool HasConsoleSymbols()
{
    for (int Cell = 0; Cell < GateConsole::NumCells; ++Cell)
    {
        if (InventoryManagerRef()->GetValueFromPuzzle("s271_" + std::to_string(Cell)).As<int>() != GateConsole::Blank) { return true; }
    }
    return false;
}
