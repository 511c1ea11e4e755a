/*
 * Builds the view in front of a door from the stored progress: the fan's sound, the ammo box as it
 * was left, and two taps. The door's tap either leads on to scene 294 or only rattles and says a
 * line.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/UtilityBuilding.h"

// The door of the utility building, which is locked until somebody opens it from inside.
class Scene266 : public BaseAct3RadioTowerScenes
{
public:
    Scene266() : BaseAct3RadioTowerScenes({.SceneNum = 266, .BackSceneNum = 256}) {}

    void Arrive() override { PutOutLantern(); }

    void Build() override
    {
        HearFan(*this, 0.5);
        // The picture's name ends in the stored state, so "closed" asks for ammobox_closed; each
        // state needs its own picture.
        Picture("ammobox_" + State("3_AmmoBox"));
        Tap("Scene266To267", Go(267, Steps::Grass, 0.2));
        Tap("Scene266Door", Is("3_ESDoor", "unlocked")
                                ? Go(294,
                                     [this] {
                                         Sound("sfx_door_metalopen_04", 0.5, 1.25);
                                         Sound("sfx_door_locker_03", 0.175, 1.25);
                                     })
                                : Do({.Sounds = {{.Name = "sfx_door_locked_01", .Volume = 0.4, .Pitch = 1.2, .Gap = 0.4}},
                                      .Said = {"INGAMETEXT_14", 3.9}}));
    }
};
template struct SceneEntry<Scene266, 266>;
