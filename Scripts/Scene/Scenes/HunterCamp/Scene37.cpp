/*
 * Shows the tree standing or fallen, by what StandingTree reads from 1_Tree, and leads on to 38 or
 * 39 to match. Arrive starts the creaking, which schedules itself again as long as the tree is up.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/HunterCamp/StandingTree.h"

// The clearing below the perch.
class Scene37 : public BaseAct1HunterCampScenes
{
public:
    Scene37() : BaseAct1HunterCampScenes({.SceneNum = 37, .BackSceneNum = 35}) {}

    void Arrive() override
    {
        Note("1_SeenUpper");
        StandingTree::Creak(*this, 0.03, Vector2{0.25, 0.5});
    }

    void Build() override
    {
        ShowPollen();
        Tap("Scene37To51", Go(51));
        if (Is("1_RopeLadder", "placed")) { Picture("ropeladder"); }
        if (StandingTree::IsUp())
        {
            Tap("Scene37To38", Go(38, Steps::Leaves));
            Sway(StandingTree::GetPicture(), {.Pivot = {0.02405, 0.97993}, .Degrees = 0.485});
        }
        else
        {
            Tap("Scene37To39", Go(39, Steps::Leaves));
            Picture("tree3");
            // Taking the ladder in scene 39 ends the "no", and with it this picture.
            if (Is("1_RopeLadder", "no")) { Picture("ropebag_ropeladder"); }
        }
        Leaves({{.Position = {0.945, -0.1}, .Size = 0.115, .Scale = 0.75, .Speed = -0.025}});
    }
};
template struct SceneEntry<Scene37, 37>;
