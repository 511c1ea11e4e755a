/*
 * Lets the player take the scope and remark on the bullets, and plays the sounds of the opening
 * box when the lock has just been left.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The inside of the hunter's supply box: bullets, and the scope of a rifle.
class Scene75 : public BaseAct1CabinScenes
{
public:
    Scene75() : BaseAct1CabinScenes({.SceneNum = 75, .BackSceneNum = 73}) {}

    void Arrive() override
    {
        // Coming from the table in 73, the box is already open and stays silent.
        if (CameFrom(74))
        {
            Sound("sfx_latch_metal_03", 0.6, 1.25);
            Sound("sfx_hatch_woodenopen_01", 0.4, 0.95);
        }
    }

    void Build() override
    {
        // The spots are numbered from 1, not 0, and all give the same answer.
        for (int Number = 1; Number <= 5; ++Number) { Tap("Scene75Bullets" + std::to_string(Number), Say("INGAMETEXT_1283", 3.9)); }
        Takeable("scope", "Scene75Scope",
                 {.Item = "item_scope",
                  .Gives = {{"1_Scope", "yes"}},
                  .Sounds = {{"sfx_item_takeequipment_01", 0.75, 1.4}},
                  .Said = {"INGAMETEXT_1257", 4.3},
                  .Then = [this] { UpdateObjectiveText(true, true); }});
    }
};
template struct SceneEntry<Scene75, 75>;
