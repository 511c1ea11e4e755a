#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"

// The places of Act 2. Those outdoors give their scenes their sounds and their air; it drifts another way in each of them.

constexpr PollenLook Act2Pollen{.Amount = 20, .Size = 0.975, .Opacity = 0.925};

class BaseAct2RiverShedScenes : public BuiltScene
{
protected:
    using BuiltScene::BuiltScene;
    void EnterPlace() override
    {
        PlayAmbience(Ambience::Act2Exterior);
        PlayAmbientSound("ambience_brook_01", 0.025, 0.0, 1.0, true);
        DriftPollen(Act2Pollen, "topright", CameFrom(91));
    }
};

class BaseAct2FlumeScenes : public BuiltScene
{
protected:
    using BuiltScene::BuiltScene;
    void EnterPlace() override
    {
        PlayAmbience(Ambience::Act2Exterior);
        DriftPollen(Act2Pollen, "topleft", CameFrom(89, 147, -1));
    }
};

class BaseAct2LivingAreaScenes : public BuiltScene
{
protected:
    using BuiltScene::BuiltScene;
    void EnterPlace() override
    {
        PlayAmbience(Ambience::Act2Exterior);
        const bool bIsPath = SceneNum <= 148 || (SceneNum >= 157 && SceneNum <= 159);
        DriftPollen(Act2Pollen, bIsPath ? "top" : "right", bIsPath ? CameFrom(92, 149, 100, -1) : CameFrom(148, -1));
    }
};

class BaseAct2LoggingCampScenes : public BuiltScene
{
protected:
    using BuiltScene::BuiltScene;
    void EnterPlace() override
    {
        PlayAmbience(Ambience::Act2Exterior);
        DriftPollen(Act2Pollen, "topright", CameFrom(157, 134));
    }

    static constexpr double SteamdonkeyVolumeMult = 1.5; // of the steam winch and its gears
};

// Only one view of the sawmill lies in the open air. The machines leave room for the forest alone.
class BaseAct2SawmillScenes : public BuiltScene
{
protected:
    using BuiltScene::BuiltScene;
    void EnterPlace() override
    {
        PlayAmbientSound("ambience_forest_03", 0.065, 0.0, 1.0, true);
        if (SceneNum == 143)
        {
            DriftPollen(Act2Pollen, "topright", false);
        }
        else
        {
            HidePollen();
        }
    }

    static constexpr double SawmillAnimSpeedMult = 0.9;
    static constexpr double SawbladeAmbienceVolumeMult = 1.45;
    static constexpr double WaterfallAmbienceVolumeMult = 0.7;
};

// Indoors nothing is added to what the scenes say themselves.
using BaseAct2ShedScenes = BuiltScene;
using BaseAct2BunkhouseInteriorScenes = BuiltScene;
using BaseAct2CookhouseInteriorScenes = BuiltScene;
using BaseAct2WarehouseScenes = BuiltScene;
