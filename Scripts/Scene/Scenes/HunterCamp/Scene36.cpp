#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/BaseGameScene/Custom/ActEnd.h"
#include "Scripts/Scene/SceneTable.h"

// The way out of the forest. Whoever has seen the radio tower leaves on it, and Act 1 is over.
class Scene36 : public BaseAct1HunterCampScenes
{
public:
    Scene36() : BaseAct1HunterCampScenes({.SceneNum = 36, .BackSceneNum = 35}) {}

    void Build() override
    {
        ShowPollen();
        if (Is("1_RadioTowerSeen", "no")) { Tap("Scene36Exit", Say("INGAMETEXT_1220")); }
        else
        {
            Tap({"Scene36To84", "Scene36Exit"}, [this] {
                GoOnAfterFilm(*this, "act2_cinematic_intro", 2, 84);
                After(1.5, RemoveItemsForAct1);
            });
        }
        Sway("tree", {.Pivot = {0.5545, 0.98668}, .Degrees = 0.7});
        Sway("shrub", {.Pivot = {0.51555, 0.99469}, .Degrees = 0.7});
        Leaves({{.Position = {0.25, -0.125}, .Size = 0.13, .Scale = 0.75, .Speed = 0.05}});
    }
};
template struct SceneEntry<Scene36, 36>;
