#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// Two stamps on the envelope in the mailbox. Each has a number, and belongs to a corner of the box from under the truck.
class Scene252 : public BaseAct3FarmScenes
{
public:
    Scene252() : BaseAct3FarmScenes({.SceneNum = 252, .BackSceneNum = 233, .OffsetBiasY = 0.3}) {}

    void Arrive() override { Note("3_SeenStamp1"); }

    void Build() override
    {
        Base("", {.ClueText = "Two stamps on the envelope\n\nUpper left: " + std::to_string(Solutions::StampBox[0]) +
                              "\nUpper right: " + std::to_string(Solutions::StampBox[1])});
        Tap({"Scene252Stamp1", "Scene252Stamp2"}, Say("INGAMETEXT_1138", 3.9));
    }
};
template struct SceneEntry<Scene252, 252>;
