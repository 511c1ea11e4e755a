#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The upper path: to the edge of the forest, and up a staircase to the perch.
class Scene35 : public BaseAct1HunterCampScenes
{
public:
    Scene35() : BaseAct1HunterCampScenes({.SceneNum = 35, .BackSceneNum = 17}) {}

    void Build() override
    {
        ShowPollen();
        Tap("Scene35To36", Go(36, Steps::Dirt));
        Tap({"Scene35To37", "Scene35To37_2", "Scene35To37_3"}, Go(37, Steps::Wood, 1.0));
        Picture(Is("1_Tree", 3) ? "tree_fallen" : "tree");
        if (Is("1_RopeLadder", "placed")) { Picture("rope_ladder"); }
        Leaves({{.Position = {0.115, -0.125}, .Size = 0.13, .Amount = 7, .Scale = 0.675, .Speed = 0.075}});
    }
};
template struct SceneEntry<Scene35, 35>;
