/*
 * Lies between the board in Scene153 and the lock in Scene155, and neither reads nor changes the
 * state of the game.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The glass case of the information board.
class Scene154 : public BaseAct2LivingAreaScenes
{
public:
    Scene154() : BaseAct2LivingAreaScenes({.SceneNum = 154, .BackSceneNum = 153}) {}

    void Build() override
    {
        Picture("sign", {.bPerLanguage = true, .ClueText = "The overseer\nhas the key"});
        // Its clue text is the first two lines of the cutting that Scene156 shows at greater
        // length.
        Picture(
            "newspaper",
            {.bPerLanguage = true, .ClueText = "VALLEY NEWS\nAnother camp found empty", .Fades = {.In = 0.55, .Course = Curve::Quadratic}});
        Tap("Scene154Glass", Say("INGAMETEXT_316", 3.6));
        Tap("Scene154Sign", Say("INGAMETEXT_1285", 3.6));
        Tap("Scene154To155", Go(155));
    }
};
template struct SceneEntry<Scene154, 154>;
