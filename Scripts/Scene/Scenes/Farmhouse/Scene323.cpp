#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/LivingRoomScene.h"

// The three latches of the gun case.
class Scene323 : public LivingRoomScene
{
public:
    Scene323() : LivingRoomScene({.SceneNum = 323, .BackSceneNum = 322}) {}

    void Build() override
    {
        if (Instruments[1].Hangs()) { Picture("banjo"); }
        for (int Latch = 0; Latch < 3; ++Latch)
        {
            Picture("latch" + std::to_string(Latch) + (Instruments[Latch].Hangs() ? "_unlocked" : "_locked"));
        }
        if (Instruments[0].Hangs()) { Picture("fiddle"); } // the lyre hangs out of sight
        Tap("Scene323Rifle", Say("INGAMETEXT_1200", 3.5));
    }
};
template struct SceneEntry<Scene323, 323>;
