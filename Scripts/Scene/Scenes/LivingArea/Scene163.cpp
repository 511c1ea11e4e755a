/*
 * Connects the front of the bunkhouses with the way to the cookhouse, and notes on arrival that
 * the player has been here.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The path behind the bunkhouses.
class Scene163 : public BaseAct2LivingAreaScenes
{
public:
    Scene163() : BaseAct2LivingAreaScenes({.SceneNum = 163, .BackSceneNum = 150}) {}

    void Arrive() override { Note("2_SeenBH"); }

    void Build() override
    {
        ShowPollen();
        // Two areas of the picture share one action, so either leads to scene 151.
        Tap({"Scene163To151", "Scene163To151_2"}, Go(151, Steps::Dirt));
        Leaves({{.Position = {0.88, -0.1}, .Size = 0.1, .Amount = 6, .Speed = -0.1},
                {.Position = {0.22, -0.1}, .Type = 2, .Size = 0.1, .Amount = 7, .Speed = 0.1}});
    }
};
template struct SceneEntry<Scene163, 163>;
