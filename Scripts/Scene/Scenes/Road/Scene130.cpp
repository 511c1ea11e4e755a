#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// A road sign. Holes in it show where three pegs of the crib board belong.
class Scene130 : public BaseAct2LoggingCampScenes
{
public:
    Scene130() : BaseAct2LoggingCampScenes({.SceneNum = 130, .BackSceneNum = 129}) {}

    void Arrive() override { Note("2_SeenRoadSign"); }

    void Build() override
    {
        Base("", {.ClueText = "BRIDGE AHEAD"});
        Tap("Scene130Sign", Say("INGAMETEXT_1061"));
    }
};
template struct SceneEntry<Scene130, 130>;
