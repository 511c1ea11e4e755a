/*
 * Notes on arrival that the truck was seen, then offers a remark about it and two ways on, to
 * scenes 126 and 129.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The logging truck on the road out of the camp.
class Scene125 : public BaseAct2LoggingCampScenes
{
public:
    Scene125() : BaseAct2LoggingCampScenes({.SceneNum = 125, .BackSceneNum = 120}) {}

    void Arrive() override { Note("2_SeenTruck"); }

    void Build() override
    {
        ShowPollen();
        Tap("Scene125Truck", Say("INGAMETEXT_1059", 4.0));
        Tap("Scene125To126", Go(126, Steps::Dirt));
        Tap("Scene125To129", Go(129, Steps::Dirt));
    }
};
template struct SceneEntry<Scene125, 125>;
