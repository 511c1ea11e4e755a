/*
 * Opens the act at the river: arriving clears the items of Act 1, and the view has no scene to go
 * back to.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/BaseGameScene/Custom/ActEnd.h"
#include "Scripts/Scene/SceneTable.h"

// The river bank, where Act 2 begins.
class Scene84 : public BaseAct2RiverShedScenes
{
public:
    Scene84() : BaseAct2RiverShedScenes({.SceneNum = 84, .GlobalShiftX = 0.025, .bShouldAutoLoadImage = false}) {}

    void Arrive() override { RemoveItemsForAct1(); }

    void Build() override
    {
        ShowPollen();
        Picture("river_base", WholeView);
        Film("river", {.Fades = {.In = 0.45, .Course = Curve::Cubic, .Out = 0.3}});
        // Automatic loading is off so that the base can be added here, after the river.
        Base();
        Tap("Scene84Logs", Say("INGAMETEXT_1265", 4.5));
        Tap("Scene84To85", Go(85, Steps::Dirt));
        Leaves({{.Position = {0.9, -0.075}, .Size = 0.14, .Scale = 0.825, .Speed = -0.175, .Brightness = 0.8f}});
    }
};
template struct SceneEntry<Scene84, 84>;
