#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The thermometer up close. A boiling kettle beneath it makes the liquid rise to the numbers of the supply box.
class Scene42 : public BaseScrollableStoryElementScene
{
public:
    Scene42() : BaseScrollableStoryElementScene({.SceneNum = 42, .BackSceneNum = 41}) {}

    void EnterPlace() override { PlayAmbience(Ambience::Act1Exterior); }

    void Arrive() override
    {
        if (Is("1_Teapot", "placed3")) { Note("1_SeenThermoFilled"); }
    }

    void Build() override
    {
        const bool bHasRisen = Is("1_Teapot", "placed3");
        Scrollable({.Picture = {.Thing = GetReading(bHasRisen)}, .MovableMultiplier = 0.9, .InitialAlpha = 0.75}, [=, this] {
            if (bHasRisen)
            {
                Picture("filled");
                Film("steam_video", {.Shared = "steam_anim_01", .Alpha = 0.9, .Speed = 1.25});
            }
            Tap("Scene42Scale", IsHard() ? Nothing : Say("INGAMETEXT_1284", 3.5));
        });
    }

private:
    // Its bulb lies in the part that is seen first, and the digits above.
    static std::string GetReading(bool bHasRisen)
    {
        std::string Thing = bHasRisen ? "hugethermometer risen" : "hugethermometer";
        std::string Row = " besidescale";
        for (const int Digit : bHasRisen ? Solutions::SupplyBox : std::vector<int>())
        {
            Thing += ",mark" + std::to_string(Digit) + Row;
            Row += " onerowdown";
        }
        return Thing;
    }
};
template struct SceneEntry<Scene42, 42>;
