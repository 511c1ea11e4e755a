/*
 * Offers a remark on the mess and the way on to scene 193, with dust in the air; Build() reads no
 * state, so its choices stay the same.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The second bunkhouse, which falls apart.
class Scene192 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene192() : BaseAct2BunkhouseInteriorScenes({.SceneNum = 192, .BackSceneNum = 150}) {}

    void Build() override
    {
        Tap("Scene192Mess", Say("INGAMETEXT_55", 3.9));
        Tap("Scene192To193", Go(193, Steps::Wood));
        Dust({{.Position = {0.67318, 0.07311}, .Radius = {0.175975, 0.15}, .Amount = 1.15, .Size = 0.825}});
    }
};
template struct SceneEntry<Scene192, 192>;
