/*
 * Shows the doll's apparition in the foyer and picks what a tap on the doll says from the state of
 * 3_Doll.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The doll in the foyer.
class Scene303 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene303() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 303, .BackSceneNum = 301}) {}

    void Build() override
    {
        Apparition("doll2", {.Key = "3_Doll", .Photographed = "done", .Delay = 0.15, .Covers = "doll1"});
        // True only if 3_Doll went from yes to done since this scene object was made; on a later
        // visit a tap does nothing.
        const bool bIsLaid = bWasHaunted && Is("3_Doll", "done");
        Tap("Scene303Doll", Is("3_Doll", "no") ? Say("INGAMETEXT_1188", 3.9) : bIsLaid ? Say("INGAMETEXT_1290", 3.9) : Nothing);
    }

private:
    const bool bWasHaunted = Is("3_Doll", "yes"); // when the player came
};
template struct SceneEntry<Scene303, 303>;
