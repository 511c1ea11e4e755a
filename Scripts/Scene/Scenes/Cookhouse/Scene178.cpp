/*
 * Shows the passage to the kitchen, with the book drawn open once Scene179 has set 2_CHB to open.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// Between the cookhouse and its kitchen, where the cookbook lies.
class Scene178 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene178() : BaseAct2CookhouseInteriorScenes({.SceneNum = 178, .BackSceneNum = 177}) {}

    void Build() override
    {
        if (Is("2_CHB", "open"))
        {
            Picture("bookopen");
            // The card lies in the book, so it shows only with the book open and until it is
            // taken.
            if (Is("2_Card", "no")) { Picture("card"); }
        }
        Tap("Scene178To179", Go(179, Steps::Wood));
        Tap("Scene178To186", Go(186, Steps::Wood));
        Dust({{.Position = {0.90742, 0.46357}, .Radius = {0.185, 0.195}, .Amount = 1.5}}, "");
    }
};
template struct SceneEntry<Scene178, 178>;
