/*
 * Builds the lookout from progress values, so that the paper, the box and the trap look as the
 * player left them. The vista leads to scene 50 once the scope is there, and that scene reports
 * back through a flag which is read on arrival. Leaving by going back adds the sounds of the
 * climb.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Perch/RopeLadder.h"

// The perch, high above the clearing. Through the scope the player finds the radio tower from here.
class Scene45 : public BaseAct1HunterPerchScenes
{
public:
    Scene45() : BaseAct1HunterPerchScenes({.SceneNum = 45, .BackSceneNum = 51}) {}

    void Arrive() override
    {
        // Scene 50 sets this flag when the tower is found. It is put back to "no" here, so that
        // the next return from there doesn't update the objective again.
        if (CameFrom(50) && Is("1_RadioTowerJustSeen", "yes"))
        {
            UpdateObjectiveText(true);
            SetValueInMain("1_RadioTowerJustSeen", "no");
        }
        if (IsFirst("1_SeenPerch") && Is("1_Scope", "yes")) { UpdateObjectiveText(true); }
    }

    void Build() override
    {
        Target("Scene45Vista", Is("1_Scope", "no") ? [this] { LookAround(); } : Go(50, [this] { DeselectItem(); }));
        Picture(Is("1_TargetPaper", "closed") ? "paper_rolled" : "paper_out");
        Picture("box_" + State("1_PerchBox"));
        Tap("Scene45To46", Go(46, Steps::Wood));
        if (Is("1_BearTrap", "no")) { Picture("beartrap_shadow"); }
        Takeable("beartrap", "Scene45BearTrap",
                 {.Item = "item_beartrap",
                  .Gives = {{"1_BearTrap", "yes"}},
                  .Sounds = {{"sfx_item_metal_07", 0.225, 0.85}},
                  .Said = {"INGAMETEXT_1230"}});
    }

    void GoBackScene() override
    {
        BaseAct1HunterPerchScenes::GoBackScene();
        // Has to come after the base method, since the flag is read as that call leaves it.
        if (bPrepSceneForDeletion) { RopeLadder::Climb(*this, 0.06, 1.75); }
    }

private:
    void LookAround()
    {
        Say("INGAMETEXT_1229", 5.0)();
        if (IsFirst("1_SeenVFF")) { UpdateObjectiveText(true); }
    }
};
template struct SceneEntry<Scene45, 45>;
