#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The foot of the loft's ladder. As long as ivy grows over its top, it leads no further than there.
class Scene242 : public BaseAct3BarnInteriorScenes
{
public:
    Scene242() : BaseAct3BarnInteriorScenes({.SceneNum = 242, .BackSceneNum = 238}) {}

    void Build() override
    {
        const bool bIsOvergrown = Is("3_Ivy", "no");
        const Action Climb = bIsOvergrown ? Go(243) : Go(244, Steps::Ladder, 1.0);
        Target("Scene242To243", Climb);
        Target("Scene242To243_2", Climb);
        if (bIsOvergrown) { Picture("ivy"); }
        Takeable("pitchfork", "Scene242Pitchfork",
                 {.Item = "item_pitchfork",
                  .Gives = {{"3_Pitchfork", "yes"}},
                  .Sounds = {{"sfx_item_grass_01", 0.5}, {"sfx_item_takesmall_02", 0.25}},
                  .Said = {"INGAMETEXT_1121"}});
    }
};
template struct SceneEntry<Scene242, 242>;
