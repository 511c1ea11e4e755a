/*
 * Shows the dumped machinery over the river film, with a remark on tapping it and the way on to
 * scene 87. The base is added by hand, after the film.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// Old machinery, dumped by the river.
class Scene86 : public BaseAct2RiverShedScenes
{
public:
    Scene86() : BaseAct2RiverShedScenes({.SceneNum = 86, .BackSceneNum = 85, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        ShowPollen();
        Film("river", {.Fades = {.In = 0.5}});
        Base();
        Tap("Scene86Machinery", Say("INGAMETEXT_106", 4.2, "Some old machinery and scrap metal. Looks like it was dumped here ages ago"));
        Tap("Scene86To87", Go(87, Steps::Dirt));
    }
};
template struct SceneEntry<Scene86, 86>;
