#pragma once

#include "Engine/Tree/Node.h"

// The base of everything that there is once on a top-level screen and that all its parts look up. See Managers.h.
class BaseManager : public Node
{};
