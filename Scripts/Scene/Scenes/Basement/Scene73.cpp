/*
 * Offers the matches and the way to the supply box, whose state decides between its inside and its
 * lock. The scope is only shown here; it is taken in scene 75.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The table in the basement: the hunter's supply box and a box of matches.
class Scene73 : public BaseAct1CabinScenes
{
public:
    Scene73() : BaseAct1CabinScenes({.SceneNum = 73, .BackSceneNum = 70}) {}

    void Build() override
    {
        if (Is("1_ScopeBox", "open"))
        {
            Picture("box_open");
            if (Is("1_Scope", "no")) { Picture("scope"); }
            // An open box leads straight inside, so its lock in 74 is met only while it is closed.
            Tap("Scene73To75", Go(75));
        }
        else
        {
            Picture("box_closed");
            Tap("Scene73Box", Say("INGAMETEXT_112", 3.8, "A locked hunter supply box"));
            Tap("Scene73To74", Go(74));
        }
        // Outside the branches, as the matches can be taken whether the box is open or not.
        Takeable("matches", "Scene73Matches",
                 {.Item = "item_matches",
                  .Gives = {{"1_Matches", "yes"}},
                  .Sounds = {{"sfx_item_takecard_03", 0.35, 1.25}},
                  .Said = {"INGAMETEXT_1256", 4.0}});
    }
};
template struct SceneEntry<Scene73, 73>;
