/*
 * Shows what the open dresser holds: the coat hanger, which can be taken, and the rabbit, which
 * can only be examined. Taking the one sets 1_CoatHanger, which also removes it from the view in
 * scene 54; examining the other sets 1_SeenAC1.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// The open dresser: a coat hanger, and a decoy with a number and a symbol.
class Scene60 : public BaseStoryElementScene
{
public:
    Scene60() : BaseStoryElementScene({.SceneNum = 60, .BackSceneNum = 54}) {}

    void Arrive() override
    {
        // Scene 59 is where the lock is solved, so the door is heard on coming from there and not
        // on a later visit from scene 54.
        if (CameFrom(59))
        {
            Sound("sfx_door_squeak_11", 0.2, 1.05);
            Sound("sfx_door_open_08", 0.11, 0.9);
        }
    }

    void Build() override
    {
        Takeable("coathanger", "Scene60CoatHanger",
                 {.Item = "item_coathanger",
                  .Gives = {{"1_CoatHanger", "yes"}},
                  .Sounds = {{"sfx_item_takesmall_07", 0.45, 1.5}},
                  .Said = {"INGAMETEXT_1239"}});
        Tap("TapOnSceneStoryElement", Examine({
                                          .Picture = {.File = "rabbit", .ClueText = "A wooden rabbit"},
                                          .Gives = {{"1_SeenAC1", "yes"}},
                                          .Sound = {"sfx_item_takebook_05", 0.2, 1.65},
                                          .Tapped = Say("INGAMETEXT_1238", 3.6),
                                      }));
    }
};
template struct SceneEntry<Scene60, 60>;
