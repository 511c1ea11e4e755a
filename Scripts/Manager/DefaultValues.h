#pragma once

#include "Engine/System/Value.h"

// What a new game holds. A key's value keeps the kind that it has here.
const Dictionary& GetMainDefaults();
const Dictionary& GetPuzzleDefaults();
const Dictionary& GetConfigDefaults();
