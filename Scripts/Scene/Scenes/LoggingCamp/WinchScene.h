#pragma once

#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"

// The views of the yard and of the steam winch in it: how far the player has got with the winch, and what it has done to the warehouse.
class WinchScene : public BaseAct2LoggingCampScenes
{
protected:
    using BaseAct2LoggingCampScenes::BaseAct2LoggingCampScenes;

    // The valves under pressure are part of the view. What moves once the winch runs are films, each in a mask of its own.
    void ShowWinch(const std::vector<std::string>& MovingParts)
    {
        if (Is("2_SteamdonkeyFire", "off")) { Picture("valves_off"); }
        if (Is("2_Steamdonkey", "on"))
        {
            Picture("valves_complete");
            for (const std::string& Part : MovingParts) { Film(Part, {.Mask = Part + "_mask"}); }
        }
    }

    // From the chimney of the winch, while its fire burns.
    void WinchSmoke(SmokeLook Look)
    {
        if (!Is("2_SteamdonkeyFire", "on")) { return; }
        Look.Size = {0.002, 0.01};
        Look.Direction = {-0.05, -0.9};
        Look.SizeCurve = "scale_curve_04";
        Look.Angle = 90.0;
        Look.Tint = {0.45f, 0.45f, 0.45f};
        Smoke(Look, "smokemask");
    }

    // The bar on the warehouse door, and the chain once the winch can pull it.
    void ShowChain()
    {
        if (!Is("2_WarehouseChain", "broken")) { Picture("bar"); }
        if (Is("2_WarehouseChain", "1", "2", "3")) { Picture("chain" + State("2_WarehouseChain")); }
        if (Is("2_WarehouseChain", "broken")) { Picture("chain_broken"); }
    }
};
