#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The middle of the hunter camp, from which all its ways start.
class Scene17 : public BaseAct1HunterCampScenes
{
public:
    Scene17() : BaseAct1HunterCampScenes({.SceneNum = 17}) {}

    void Arrive() override
    {
        if (IsFirst("1_SeenCamp"))
        {
            UpdateObjectiveText();
        }
        // Whoever walks as far as here comes back to a boiling kettle, whatever the clock says.
        if (Is("1_Teapot", "placed2") && Is("1_StoveFire", "on"))
        {
            SetValueInMain("1_TeapotForceBoil", "yes");
        }
    }

    void Build() override
    {
        ShowPollen();
        Tap("Scene17To18", Go(18, Steps::Dirt));
        Tap("Scene17To33", Go(33, Steps::Dirt));
        Tap("Scene17To35", Go(35, Steps::Dirt));
        if (Is("1_Axe", "no"))
        {
            Picture("axe");
        }
        if (Is("1_Teapot", "placed3"))
        {
            Picture("teakettle");
        }
        if (Is("1_BearTrap", "placed"))
        {
            Picture(Is("1_SpadeHead", "down") ? "well_beartrap_open"
                    : Is("1_SpadeHead", "no") ? "well_beartrap_spade"
                                              : "well_beartrap_closed");
        }
        Leaves({{.Position = {0.945, -0.1}, .Size = 0.1, .Scale = 0.85, .Speed = -0.125}});
        Sway("tree", {0.69799, 0.98501}, 0.5);
    }
};
static const SceneEntry<Scene17> Entry(17);
