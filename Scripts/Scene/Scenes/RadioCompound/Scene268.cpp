/*
 * Offers the bullets to be taken; doing so gives the item and sets 3_Ammo to "yes" in one action,
 * together with the sound and the spoken line.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/UtilityBuilding.h"

// Inside the ammo box: bullets for the gun.
class Scene268 : public BaseAct3RadioTowerScenes
{
public:
    Scene268() : BaseAct3RadioTowerScenes({.SceneNum = 268, .BackSceneNum = 267}) {}

    void Build() override
    {
        HearFan(*this, 0.525);
        Takeable("bullets", "Scene268Bullets",
                 {.Item = "item_bullets",
                  .Gives = {{"3_Ammo", "yes"}},
                  .Sounds = {{"sfx_item_bullets_01", 0.4, 0.95}},
                  .Said = {"INGAMETEXT_1164", 3.9}});
    }
};
template struct SceneEntry<Scene268, 268>;
