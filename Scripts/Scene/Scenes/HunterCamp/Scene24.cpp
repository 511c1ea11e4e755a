/*
 * Shows the barrel's surroundings, with the spigot and the kettle drawn by the states that Scene25
 * writes, and leads on to the barrel in scene 25 and the back of the camp in scene 26.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// Behind the cabin, where the rain barrel stands.
class Scene24 : public BaseAct1HunterCampScenes
{
public:
    Scene24() : BaseAct1HunterCampScenes({.SceneNum = 24, .BackSceneNum = 19}) {}

    void Build() override
    {
        ShowPollen();
        if (Is("1_Spigot", "placed"))
        {
            Picture("spigot");
        }
        if (Is("1_Teapot", "placed1", "filled"))
        {
            Picture("teapot");
        }
        Tap("Scene24To25", Go(25, Steps::Dirt));
        Tap("Scene24To26", Go(26, Steps::Dirt));
        Leaves({{.Position = {0.225, -0.125}, .Type = 2, .Size = 0.13, .Scale = 0.85, .Speed = 0.05}});
    }
};
static const SceneEntry<Scene24> Entry(24);
