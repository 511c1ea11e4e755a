/*
 * Lets the player leave one mark: the first tap saves 3_Marked with the sound of chalk.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/EquipmentShed/Board.h"

// The place on the board where whoever was here left a mark.
class Scene293 : public BaseAct3EquipmentShedScenes
{
public:
    Scene293() : BaseAct3EquipmentShedScenes({.SceneNum = 293, .BackSceneNum = 291, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        Base(Lights());
        ShowBoard(*this);
        // The answer is chosen while Build runs, so the line of text replaces the chalk once the
        // scene is built again with 3_Marked at "yes".
        Tap("Scene293Mark", Is("3_Marked", "yes")
                                ? Say("INGAMETEXT_1182", 3.9)
                                : Do({.Gives = {{"3_Marked", "yes"}}, .Sounds = {{"sfx_misc_chalk_01", 0.75, 0.75}}, .FadeTime = 0.4}));
    }
};
template struct SceneEntry<Scene293, 293>;
