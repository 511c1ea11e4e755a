#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The shooting target behind the camp. Its holes are half of the safe's combination.
class Scene30 : public BaseAct1HunterCampScenes
{
public:
    Scene30() : BaseAct1HunterCampScenes({.SceneNum = 30, .BackSceneNum = 26, .GlobalShiftX = 0.02}) {}

    void Arrive() override { Note("1_SeenTar1"); }

    void Build() override
    {
        Base("", {.Thing = "firsttarget"});
        Tap("Scene30Target", Say("INGAMETEXT_1186"));
    }
};
template struct SceneEntry<Scene30, 30>;
