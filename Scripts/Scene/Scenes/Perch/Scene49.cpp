#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The paper from the perch: a target, with the other half of the safe's combination.
class Scene49 : public BaseAct1HunterPerchScenes
{
public:
    Scene49() : BaseAct1HunterPerchScenes({.SceneNum = 49, .BackSceneNum = 46}) {}

    void Arrive() override
    {
        Note("1_SeenTar2");
        if (Is("1_TargetFirstScene", "none")) { SetValueInMain("1_TargetFirstScene", "2"); }
    }

    void Build() override
    {
        Base("", {.Thing = "secondtarget"});
        Tap("Scene49Target", Say(Is("1_TargetFirstScene", "1") ? "INGAMETEXT_1231" : "INGAMETEXT_1186"));
    }
};
template struct SceneEntry<Scene49, 49>;
