#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/ConsoleScreen.h"

// The console of the magnetic gate up close.
class Scene270 : public BaseAct3RadioTowerScenes
{
public:
    Scene270() : BaseAct3RadioTowerScenes({.SceneNum = 270, .BackSceneNum = 269}) {}

    void Build() override
    {
        if (Is("3_Power", "on"))
        {
            Picture("light_red");
            if (HasConsoleSymbols()) { Picture("screen_numbers"); }
            else if (!bHasBase) { Picture("screen_on"); } // which the painted view shows itself
        }
        Tap("Scene270To271", Go(271, Steps::Dirt));
    }
};
template struct SceneEntry<Scene270, 270>;
