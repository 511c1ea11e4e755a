/*
 * Stands at the start of the way to the board, which runs through scenes 154, 155 and 161 to 156,
 * and also has a door to scene 205.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/LivingArea/InformationBoard.h"

// The information board, beside the first bunkhouse.
class Scene153 : public BaseAct2LivingAreaScenes
{
public:
    Scene153() : BaseAct2LivingAreaScenes({.SceneNum = 153, .BackSceneNum = 149}) {}

    void Build() override
    {
        ShowInformationBoard(*this);
        Picture("sign", {.bPerLanguage = true, .ClueText = "BUNKHOUSE 1\nCount the beds every night"});
        Picture("infosign", {.bPerLanguage = true, .ClueText = "INFORMATION"});
        // "2_InfoBoard" is the key of the puzzle in Scene161. Once it is "open", the tap skips the
        // glass and the lock and goes straight to the board up close.
        Tap("Scene153To154", Go(Is("2_InfoBoard", "open") ? 156 : 154));
        Tap("Scene153To205", Go(205, [this] {
                Sound("sfx_door_open_09", 0.25);
                Sound("sfx_door_squeak_11", 0.175, 1.15);
            }));
        Tap("Scene153Sign", Say("INGAMETEXT_1076", 3.6));
        Leaves({{.Position = {0.6, -0.125}, .Size = 0.275, .Amount = 18, .Scale = 0.7, .Speed = 0.15, .Brightness = 0.8f}});
    }
};
template struct SceneEntry<Scene153, 153>;
