#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The thermometer from near. A boiling kettle beneath it makes the liquid rise to the numbers of the supply box.
class Scene42 : public BaseScrollableStoryElementScene
{
public:
    Scene42() : BaseScrollableStoryElementScene({.SceneNum = 42, .BackSceneNum = 41}) {}

    void Arrive() override
    {
        if (Is("1_Teapot", "placed3")) { IsFirst("1_SeenThermoFilled"); }
    }

    void Build() override
    {
        const bool bHasRisen = Is("1_Teapot", "placed3");
        const std::string Reading = std::string(20, '\n') + // in the part that is seen first
                                    (bHasRisen ? "The liquid has risen. The scale reads\n" + Solutions::ToText(Solutions::SupplyBox)
                                               : "The scale can only be read\nas far as the liquid has risen");
        Scrollable({.Picture = {.ClueText = Reading}, .MovableMultiplier = 0.9, .InitialAlpha = 0.75}, [=, this] {
            if (bHasRisen)
            {
                Picture("filled");
                Film("steam_video", {.Shared = "steam_anim_01", .Alpha = 0.9, .Speed = 1.25});
            }
            if (!IsHard()) { Tap("Scene42Scale", Say("INGAMETEXT_1284", 3.5)); }
        });
    }
};
static const SceneEntry<Scene42> Entry(42);
