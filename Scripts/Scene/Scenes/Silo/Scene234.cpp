/*
 * Shows the silo from outside among pollen, mist and leaves, and sends the player to its door or
 * inside, as "3_GS" has it.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The grain silo.
class Scene234 : public BaseAct3FarmScenes
{
public:
    Scene234() : BaseAct3FarmScenes({.SceneNum = 234, .BackSceneNum = 208}) {}

    void Arrive() override { Note("3_SeenGS"); }

    void Build() override
    {
        ShowPollen();
        // The stored value completes the name: "closed" gives "door_closed".
        Picture("door_" + State("3_GS"));
        Tap("Scene234GrainSilo", Say("INGAMETEXT_1118"));
        // Any value but "closed" goes straight to 237, past the door and its lock.
        Tap("Scene234To235", Go(Is("3_GS", "closed") ? 235 : 237, Steps::GrassLong));
        Mist({0.77406, 0.5458}, 2.5, 2.4, 0.7);
        // The left group and the right one have speeds of opposite sign, 0.075 and -0.075.
        Leaves(
            {{.Position = {0.265, 0.01}, .Size = 0.225, .Amount = 8, .Scale = 0.565, .Speed = 0.075, .Gravity = 2.5, .Brightness = 0.875f},
             {.Position = {0.835, 0.01},
              .Type = 2,
              .Size = 0.225,
              .Amount = 3,
              .Scale = 0.65,
              .Speed = -0.075,
              .Gravity = 2.5,
              .Brightness = 0.875f}});
    }
};
template struct SceneEntry<Scene234, 234>;
