#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/LivingRoomScene.h"

// The wall with the gun case and the door under the stairs.
class Scene321 : public LivingRoomScene
{
public:
    Scene321() : LivingRoomScene({.SceneNum = 321, .BackSceneNum = 317}) {}

    void Build() override
    {
        if (Is("3_StairDoor", "open")) { ShowOpenStairDoor(); }
        else { Picture("stairdoor_closed"); }
        ShowGunCaseWall("guncase_closed_latch");
        Target("Scene321To322", Go(322));
        Tap("Scene321To324", Go(324, Steps::Carpet));
    }
};
template struct SceneEntry<Scene321, 321>;
