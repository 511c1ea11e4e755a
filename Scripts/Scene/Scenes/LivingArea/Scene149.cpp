/*
 * Leaves the board to ShowInformationBoard, which picks its picture by 2_InfoBoard and adds the
 * key while that is open and the key not taken. The sign, the leaves and the ways to 150 and 153
 * are the same in each state.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/LivingArea/InformationBoard.h"

// The path past the information board.
class Scene149 : public BaseAct2LivingAreaScenes
{
public:
    Scene149() : BaseAct2LivingAreaScenes({.SceneNum = 149, .BackSceneNum = 148, .GlobalShiftX = 0.02}) {}

    void Build() override
    {
        ShowPollen();
        ShowInformationBoard(*this);
        Picture("sign", {.bPerLanguage = true, .ClueText = "Bunkhouses\nCookhouse\nInformation"});
        Leaves({{.Position = {0.285, -0.15}, .Size = 0.185, .Amount = 18, .Scale = 0.7, .Speed = 0.15, .Brightness = 0.8f}}, "leaf_mask");
        Tap({"Scene149To150", "Scene149To150_2"}, Go(150, Steps::Dirt));
        Tap("Scene149To153", Go(153, Steps::Dirt));
    }
};
template struct SceneEntry<Scene149, 149>;
