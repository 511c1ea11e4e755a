#pragma once

#include "Scripts/Scene/BaseGameScene/Custom/TimedProcess.h"

// The places of Act 1. Each gives its scenes their sounds and their air.

constexpr PollenLook Act1Pollen{.Amount = 18};

class BaseAct1CampsiteScenes : public BuiltScene
{
protected:
    using BuiltScene::BuiltScene;
    void EnterPlace() override
    {
        PlayAmbience(Ambience::Act1Campsite);
        DriftPollen(Act1Pollen, "topright", CameFrom(-1));
    }

    // Each find of the tracks that the player follows ticks itself off in the objectives.
    void SeeTracks(const std::string& SeenKey)
    {
        if (IsFirst(SeenKey))
        {
            UpdateObjectiveText(true, true);
        }
    }
};

class BaseAct1HunterCampScenes : public BuiltScene
{
protected:
    using BuiltScene::BuiltScene;
    void EnterPlace() override
    {
        PlayAmbience(Ambience::Act1Exterior);
        const bool bIsUpperPath = SceneNum >= 35 && SceneNum <= 40;
        const bool bChangesPath = (bIsUpperPath && CameFrom(17)) || (SceneNum == 17 && CameFrom(35));
        DriftPollen(Act1Pollen, bIsUpperPath ? "toptopright" : "topright", CameFrom(-1) || bChangesPath);
    }
};

class BaseAct1HunterPerchScenes : public BuiltScene
{
protected:
    using BuiltScene::BuiltScene;
    void EnterPlace() override
    {
        HidePollen();
        PlayAmbientSound("ambience_forest_03", 0.065, 0.0, 1.0, true);
    }
};

using BaseAct1StorageRoomScenes = BuiltScene;

// The cabin, where a filled kettle on the lit stove comes to the boil 20 s after it was put there, wherever the player is by then.
class BaseAct1CabinScenes : public TimedProcessScene
{
protected:
    explicit BaseAct1CabinScenes(const SceneSettings& Settings);

    void PlayFireAmbience() { PlayAmbientSound("sfx_misc_fire_01", FireAmbientVolume); }
    void PlayTeaKettleSound(bool bShouldFadeInSound);

    double FireAmbientVolume = 0.1;
    double TeaKettleSoundVolume = 0.1;
};
