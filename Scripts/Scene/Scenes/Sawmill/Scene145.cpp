#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Sawmill/MillScene.h"

// The storage shed of the sawmill. A key hangs among the spare parts.
class Scene145 : public MillScene
{
public:
    Scene145() : MillScene({.SceneNum = 145, .BackSceneNum = 144}) {}

    // The forest stays outside when the player comes in.
    void EnterPlace() override { CameFrom(144) ? PlayAmbience(Ambience::None) : MillScene::EnterPlace(); }

    void Build() override
    {
        HearMill({.Wheel = 0.016, .Waterfall = 0.003, .Gears = 0.015});
        Tap("Scene145Back", Say("INGAMETEXT_245", 4.0, "An old storage room, with some spare sawmill parts"));
        Tap("Scene145Sawblade", Say("INGAMETEXT_245", 4.0, "A spare sawblade, won't be useful"));
        if (Is("2_KeyExit3", "no"))
        {
            Picture("key");
            Tap("Scene145To146", Go(146));
        }
        Dust({{.Position = {0.73766, 0.576938}, .Radius = {0.255, 0.415}, .Amount = 1.75, .Size = 1.25}});
    }
};
template struct SceneEntry<Scene145, 145>;
