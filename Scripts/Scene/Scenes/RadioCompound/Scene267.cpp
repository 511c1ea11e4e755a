/*
 * Shows the box in its stored state and lets one tap area do two jobs in turn, first opening the
 * box and then leading to scene 268.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/UtilityBuilding.h"

// The ammo box beside the door of the utility building.
class Scene267 : public BaseAct3RadioTowerScenes
{
public:
    Scene267() : BaseAct3RadioTowerScenes({.SceneNum = 267, .BackSceneNum = 266, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        HearFan(*this, 0.525);
        // The base picture follows the state, which is why automatic loading is off.
        Base(State("3_AmmoBox"));
        Tap("Scene267Box", Say("INGAMETEXT_1163", 3.9));
        Tap("Scene267To268", Is("3_AmmoBox", "closed")
                                 ? Do({.Gives = {{"3_AmmoBox", "open"}}, .Sounds = {{"sfx_box_opentoolbox_01", 0.4, 0.9}}, .Seconds = 0.6})
                                 : Go(268));
    }
};
template struct SceneEntry<Scene267, 267>;
