#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"

// A power switch that isn't fed: it goes down, waits and springs back. The first time in a visit the player wonders why.
class DeadSwitch
{
public:
    void Throw(BuiltScene& View, double SecondsDown, const Action& SpringBack, const std::string& Remark)
    {
        View.LockFor(SecondsDown + 0.525);
        View.After(SecondsDown, SpringBack);
        if (!std::exchange(bWasTried, true)) { View.After(SecondsDown + 0.7, View.Say("INGAMETEXT_117", 3.9, Remark)); }
    }

private:
    bool bWasTried = false;
};
