#pragma once

#include "Engine/System/Program.h"
#include "Scripts/Scene/BaseGameScene/BuiltScene.h"

// The pine beside the perch, until the third stroke of the axe has felled it.
namespace StandingTree
{
inline bool IsUp()
{
    return !Is("1_Tree", 3);
}

// The picture of it, with the strokes that it has taken.
inline std::string GetPicture()
{
    return "tree" + BaseInGameScene::GetValueFromMain("1_Tree").ToText();
}

// It creaks in the wind now and then, the first time after one of so many seconds.
inline void Creak(BuiltScene& Scene, double Volume, std::optional<Vector2> From = {}, std::array<double, 2> Seconds = {1.75, 3.5})
{
    Random& Chance = Program::Get().Chance;
    Scene.After(Chance.Real(Seconds[0], Seconds[1]), [=, &Scene, &Chance] {
        if (IsUp())
        {
            const std::string Name = "sfx_nature_treecreak_0" + std::to_string(Chance.Integer(1, 4));
            Scene.Sound({.Name = Name, .Volume = Volume, .Pitch = 1.075, .PitchVariance = 0.125, .From = From});
            Creak(Scene, Volume, From, {4.0, 6.0});
        }
    });
}
}
