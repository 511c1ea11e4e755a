/*
 * Shows the landing and the clock in its current state, and leads to the matching close-up.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The landing with the grandfather clock, below the collapsed upper floor.
class Scene327 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene327() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 327, .BackSceneNum = 325}) {}

    void Build() override
    {
        const bool bIsClosed = Is("3_GC", "closed");
        // The state is part of the picture's name, so a closed clock shows clock_closed.
        Picture("clock_" + State("3_GC"));
        if (!bIsClosed && Is("3_KeySD", "no")) { Picture("key"); }
        // A closed clock leads to scene 312, any other state to its inside in scene 328.
        Tap("Scene327GC", Go(bIsClosed ? 312 : 328));
        Tap("Scene327Destruction", Say("INGAMETEXT_281", 4.2));
        Dust({{.Position = {0.17047, 0.47606}, .Radius = {0.325, 0.325}, .Amount = 1.25, .Size = 0.85, .Alpha = 0.825}});
    }
};
template struct SceneEntry<Scene327, 327>;
