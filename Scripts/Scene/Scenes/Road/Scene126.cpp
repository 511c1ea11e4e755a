#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The door of the logging truck. Something scratched into it tells where the number of its lock is to be found.
class Scene126 : public BaseAct2LoggingCampScenes
{
public:
    Scene126() : BaseAct2LoggingCampScenes({.SceneNum = 126, .BackSceneNum = 125}) {}

    void Build() override
    {
        if (Is("2_Truck", "unlocked"))
        {
            Tap("Scene126To128", Go(128));
            return;
        }
        Tap("Scene126To128", Do({.Sounds = {{.Name = "sfx_door_carunlock_02", .Volume = 0.065, .Gap = 1.5}}, .Said = {"INGAMETEXT_92"}}));
        Tap("Scene126Text", Say("INGAMETEXT_1287"));
        Tap("Scene126To127", Go(127));
    }
};
template struct SceneEntry<Scene126, 126>;
