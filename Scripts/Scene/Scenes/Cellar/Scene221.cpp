#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The steps below the hatch. Their boards are broken as the buttons of the silo's lock have to be pressed.
class Scene221 : public BaseAct3FarmScenes
{
public:
    Scene221() : BaseAct3FarmScenes({.SceneNum = 221, .BackSceneNum = 219}) {}

    void Arrive() override { Note("3_SeenStairs"); }

    void Build() override { Tap("Scene221Stairs", Say("INGAMETEXT_1104")); }
};
template struct SceneEntry<Scene221, 221>;
