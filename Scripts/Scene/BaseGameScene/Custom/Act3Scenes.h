#pragma once

#include "Scripts/Scene/BaseGameScene/Custom/TimedProcess.h"

// The places of Act 3. Each gives its scenes their sounds and their air.

constexpr PollenLook Act3Pollen{.Amount = 10, .Size = 0.7, .Velocity = 0.8, .Opacity = 0.7};

// In the dark the player carries the lit lantern: it hums, and its light is uneasy. Every dark scene lights it, and the scene that lies
// beyond the dark puts it out.
void LightLantern();
void PutOutLantern();

class BaseAct3ExteriorScenes : public BuiltScene
{
protected:
    using BuiltScene::BuiltScene;

    // The mist that drifts over the land.
    void Mist(Vector2 Position, double Scale = 1.0, double Speed = 1.0, double Opacity = 1.0);
};

class BaseAct3FarmScenes : public BaseAct3ExteriorScenes
{
protected:
    using BaseAct3ExteriorScenes::BaseAct3ExteriorScenes;
    void EnterPlace() override
    {
        PlayAmbience(Ambience::Act3Exterior);
        const bool bIsWalk = SceneNum == 80 || (SceneNum >= 206 && SceneNum <= 210) || (SceneNum >= 234 && SceneNum <= 236);
        DriftPollen(Act3Pollen, bIsWalk ? "toprightright" : "topright", bIsWalk ? CameFrom(238, 211, 237, -1) : CameFrom(208, 28, 81, -1));
    }
};

class BaseAct3RadioTowerScenes : public BaseAct3ExteriorScenes
{
protected:
    using BaseAct3ExteriorScenes::BaseAct3ExteriorScenes;
    void EnterPlace() override
    {
        PlayAmbience(Ambience::Act3Exterior);
        DriftPollen(Act3Pollen, "toprightright", CameFrom(222, -1));
        if (SceneNum == 273 && CameFrom(275))
        {
            CancelAmbience(Ambience::Act3TowerTop, true);
        }
    }
};

// High up the wind takes the place of everything but the field.
class BaseAct3RadioTopTowerScenes : public BaseAct3ExteriorScenes
{
protected:
    using BaseAct3ExteriorScenes::BaseAct3ExteriorScenes;
    void EnterPlace() override
    {
        if (SceneNum == 275 && CameFrom(273))
        {
            CancelAmbience(Ambience::Act3Exterior, true);
        }
        PlayAmbience(Ambience::Act3TowerTop);
        DriftPollen(Act3Pollen, "topright", CameFrom(273, -1));
    }
};

class BaseAct3BarnInteriorScenes : public BuiltScene
{
protected:
    using BuiltScene::BuiltScene;
    void EnterPlace() override { PlayAmbientSound("ambience_field_01", 0.0095, 0.0, 1.0, true); }
};

class BaseAct3CellarScenes : public BuiltScene
{
protected:
    using BuiltScene::BuiltScene;
    void EnterPlace() override { LightLantern(); }
};

class BaseAct3FarmhouseInteriorScenes : public BuiltScene
{
protected:
    using BuiltScene::BuiltScene;
    void EnterPlace() override { PlayAmbience(Ambience::Act3Farmhouse); }
};

using BaseAct3TruckScenes = BuiltScene;

// The equipment shed is dark until its power is switched on, and everything in it has two looks. On its charger a battery needs 25 s,
// wherever the player is by then.
class BaseAct3EquipmentShedScenes : public TimedProcessScene
{
public:
    void ExecuteGoingHome() override;

protected:
    explicit BaseAct3EquipmentShedScenes(const SceneSettings& Settings);
    void EnterPlace() override;
    void PlayLightsOnAmbientSound();

    static bool AreLightsOn() { return Is("3_Power", "on"); }

    // What the files of all pictures begin with: Base(Lights()), Picture(Lights() + "_sign").
    static std::string Lights() { return AreLightsOn() ? "lightson" : "lightsoff"; }

    static constexpr float LightTint = 0.925f; // of the pictures that make the lamps shine
};
