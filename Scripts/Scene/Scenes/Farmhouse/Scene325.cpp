/*
 * Shows the stairs with whatever the open closet and the open clock reveal, and leads to the
 * window and up to the landing.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The stairs up to the landing.
class Scene325 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene325() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 325, .BackSceneNum = 318}) {}

    void Build() override
    {
        if (Is("3_StairDoor", "open"))
        {
            Picture("stairdoor");
            // Nested, since the windup key can be seen only through the open door, and only until
            // it is taken in scene 324.
            if (Is("3_WindupKey", "no")) { Picture("windupkey"); }
        }
        if (Is("3_GC", "open"))
        {
            Picture("clockopen");
            if (Is("3_KeySD", "no")) { Picture("key"); }
        }
        Tap("Scene325To326", Go(326));
        Tap("Scene325To327", Go(327, Steps::Stairs, 1.0));
        Dust({{.Position = {0.65062, 0.25815}, .Radius = {0.16, 0.16}, .Amount = 1.15, .Size = 0.75, .Alpha = 0.8}});
    }
};
template struct SceneEntry<Scene325, 325>;
