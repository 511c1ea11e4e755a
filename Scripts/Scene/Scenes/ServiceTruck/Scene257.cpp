/*
 * Shows the service truck and leads to its rear, its cab, its license plate and its engine. The
 * hood goes through 3_STHood: at "1" it can be tapped open, which makes it "2" and adds the way to
 * 258. Coming back from there with the battery in place closes it. The door answers by 3_ST: the
 * car key unlocks it, and once unlocked it leads to the cab.
 */
#include "Engine/System/Console.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/UtilityBuilding.h"
#include "Scripts/Scene/Scenes/ServiceTruck/ServiceTruck.h"

// The service truck. Its hood is released in the cab and opened here.
class Scene257 : public BaseAct3RadioTowerScenes
{
public:
    Scene257()
        : BaseAct3RadioTowerScenes(
              {.SceneNum = 257, .BackSceneNum = 256, .OffsetBiasX = 0.3, .GlobalShiftX = -0.015, .bShouldAutoLoadImage = false})
    {}

    void Arrive() override
    {
        // Without the charged battery in place the hood stays open, so the player can return to
        // 258. Once it is closed, the value "0" leaves no tap to that view.
        if (CameFrom(258) && Is("3_Battery", "placed2"))
        {
            Print("Closing hood!");
            Sound("sfx_car_hood_04", 0.175, 1.1);
            Sound(Later(0.325, {"sfx_car_hood_03", 0.125}));
            SetValueInMain("3_STHood", "0");
        }
    }

    void Build() override
    {
        HearFan(*this, 0.3);
        const std::string Truck = ServiceTruck::GetBody();
        Base(Truck);
        ServiceTruck::ShowParts(*this, Truck, {"wheel", "hose", "hood0", "hood2", "gascap"});
        // The picture keeps the name hood1 whichever body is shown; only its file changes with
        // Truck.
        if (Is("3_STHood", "1")) { Picture("hood1", {.File = Truck + "_hood1"}); }
        Picture("gas_lang", {.File = Truck + "_gas", .bPerLanguage = true, .ClueText = "FUEL"});
        Tap("Scene257Truck", Say("INGAMETEXT_1140", 3.9));
        Target("Scene257To260", Go(260, Steps::Dirt));
        Target("Scene257To263", DoorAnswers());
        Tap("Scene257To259", Go(259, Steps::Dirt));
        if (Is("3_STHood", "1"))
        {
            Tap("Scene257Hood1",
                Do({.Gives = {{"3_STHood", "2"}}, .Sounds = {{"sfx_car_hood_04", 0.5}}, .Seconds = 0.675, .Told = "OnOpenHoodEnd called"}));
        }
        if (Is("3_STHood", "2")) { Tap("Scene254To258", Go(258, Steps::Dirt)); }
    }

private:
    Answers DoorAnswers()
    {
        if (!Is("3_ST", "locked"))
        {
            return {{AnyOther, Go(263, [this] { Sound("sfx_car_dooropen_01", 0.45, 1.1); })}};
        }
        // Captured by copy below, since the answer runs after this function has returned.
        const Action Unlock = Do({.Gives = {{"3_ST", "unlocked"}}, .Sounds = {{"sfx_door_carunlock_01", 0.4, 1.1}}});
        // The jack doesn't work on the door, but it takes the player to the rear, where it can be
        // used.
        return {
            {"item_carkey",
             [=, this] {
                 Unlock();
                 DeselectItem(); // the ignition needs it too
             }},
            {"item_jack", Go(260, Steps::Dirt)},
            {PlainTap,
             Do({.Sounds = {{.Name = "sfx_door_carunlock_02_1", .Volume = 0.15, .Pitch = 1.1, .Gap = 0.4}}, .Said = {"INGAMETEXT_258"}})},
        };
    }
};
template struct SceneEntry<Scene257, 257>;
