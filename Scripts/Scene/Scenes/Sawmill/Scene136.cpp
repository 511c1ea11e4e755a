#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Sawmill/MillScene.h"

// The tool box, as long as it is locked.
class Scene136 : public MillScene
{
public:
    Scene136() : MillScene({.SceneNum = 136, .BackSceneNum = 135}) {}

    void Build() override
    {
        HearMill({.Wheel = 0.055, .Waterfall = 0.0075});
        Tap("Scene136Box", Say("INGAMETEXT_56", 4.0));
        Tap("Scene136To138", Go(138));
    }
};
template struct SceneEntry<Scene136, 136>;
