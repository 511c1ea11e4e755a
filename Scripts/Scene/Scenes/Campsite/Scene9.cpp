/*
 * Holds the player back until "1_JournalSeen" is set, which happens in Scene6.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The path out of the camp. Nobody leaves before having read the journal.
class Scene9 : public BaseAct1CampsiteScenes
{
public:
    Scene9() : BaseAct1CampsiteScenes({.SceneNum = 9, .BackSceneNum = 1}) {}

    void Build() override
    {
        ShowPollen();
        // The choice is made when the scene is built, not at the tap; reading the journal means
        // leaving this scene, so it is built anew afterwards.
        Tap("Scene9To10", Is("1_JournalSeen", "no") ? Say("INGAMETEXT_1268", 4.2) : Go(10, Steps::Dirt));
        Sway("tree", {.Pivot = {0.40545, 0.99204}, .Degrees = 1.0});
        Leaves({{.Position = {0.82, -0.1}, .Scale = 0.75, .Speed = -0.025},
                {.Position = {0.15, -0.1}, .Type = 2, .Amount = 4, .Scale = 0.75, .Speed = -0.025}});
    }
};
template struct SceneEntry<Scene9, 9>;
