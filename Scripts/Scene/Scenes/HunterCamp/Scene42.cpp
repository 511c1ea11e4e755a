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
        if (Is("1_Teapot", "placed3")) { Note("1_SeenThermoFilled"); }
    }

    void Build() override
    {
        const bool bHasRisen = Is("1_Teapot", "placed3");
        Scrollable({.Picture = {.ClueText = GetReading(bHasRisen)}, .MovableMultiplier = 0.9, .InitialAlpha = 0.75}, [=, this] {
            if (bHasRisen)
            {
                Picture("filled");
                Film("steam_video", {.Shared = "steam_anim_01", .Alpha = 0.9, .Speed = 1.25});
            }
            Tap("Scene42Scale", IsHard() ? Nothing : Say("INGAMETEXT_1284", 3.5));
        });
    }

private:
    // What it says lies in the part that is seen first. The digits stand above, left of the glass, which covers their counterparts.
    static std::string GetReading(bool bHasRisen)
    {
        const std::string OnFirstSight(20, '\n');
        const std::string Glass(20, ' ');
        if (!bHasRisen) { return OnFirstSight + "The scale can only be read\nas far as the liquid has risen."; }
        std::string Text = "\n\n\n";
        for (const int Digit : Solutions::SupplyBox)
        {
            const std::string Number = std::to_string(Digit);
            Text += Number + Glass + Number + "\n\n";
        }
        return Text + "\n\n\n\n\n\n\nThe liquid has risen.\nNow the scale can be read.";
    }
};
template struct SceneEntry<Scene42, 42>;
