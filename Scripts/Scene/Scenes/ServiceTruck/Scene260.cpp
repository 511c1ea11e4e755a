/*
 * Shows the rear of the truck and deals with the jack, the way to the wheel and the hose. Area
 * gives the background, the wheel and the standing jack a shared answer to the jack and their own
 * answer to everything else. UseJack sets 3_Jack to "placed2", which adds the jack's own area;
 * JackAnswer decides whether it may be taken back, which sets "yes". Once the wheel is placed,
 * that area is gone and the jack is refused.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farm/FarmingTruck.h"
#include "Scripts/Scene/Scenes/RadioCompound/UtilityBuilding.h"
#include "Scripts/Scene/Scenes/ServiceTruck/ServiceTruck.h"

// The rear of the service truck, with its flat wheel, its tank and a hose. The jack raises it, wherever the player sets it.
class Scene260 : public BaseAct3RadioTowerScenes
{
public:
    // The picture isn't loaded by itself, because Build chooses the base from the body that
    // ServiceTruck reports.
    Scene260() : BaseAct3RadioTowerScenes({.SceneNum = 260, .BackSceneNum = 257, .OffsetBiasX = 0.6, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        HearFan(*this, 0.3);
        const std::string Truck = ServiceTruck::GetBody();
        const bool bIsWheelPlaced = Is("3_Wheel", "placed");
        const FadeLook Fades{.In = 0.25};
        Base(Truck, {.Fades = Fades});
        ServiceTruck::ShowParts(*this, Truck, {"gascap", "hose", "wheel"}, Fades);
        Picture(Truck + "_lang", {.File = Truck + "_gas", .bPerLanguage = true, .ClueText = "FUEL", .Fades = Fades});
        Area("Scene260Background", Say("INGAMETEXT_1140", 3.9));
        // Once the wheel is placed, a remark takes the place of the way to 261.
        Area("Scene260To261", bIsWheelPlaced ? Say("INGAMETEXT_1147", 3.9) : Go(261));
        // Doesn't go through Area, so the jack has no answer of its own here.
        Target("Scene260To262", Go(262, Steps::Dirt));
        if (Is("3_Jack", "placed2") && !bIsWheelPlaced) { Area("Scene260Jack", JackAnswer()); }
        if (Is("3_Hose", "no"))
        {
            Tap("Scene260Hose", Take({.Item = "item_hose",
                                      .Gives = {{"3_Hose", "yes"}},
                                      .Sounds = {{"sfx_item_takecloth_07", 0.4, 1.2}, {"sfx_item_takeequipment_09", 0.85, 1.25}},
                                      .Said = {"INGAMETEXT_610", 3.9}}));
        }
    }

private:
    void Area(const std::string& ID, const Action& Tapped)
    {
        const Action Refuse = SayInEnglish("No need to jack up the truck again, I've already fixed the back wheel");
        // With the wheel placed, the jack used on the background gives the refusal and then the
        // background's own remark, INGAMETEXT_1140. Before that, it raises the truck and Tapped
        // isn't run.
        Target(ID, {{"item_jack", Is("3_Wheel", "placed") ? Both(Refuse, Tapped) : UseJack()}, {AnyOther, Tapped}});
    }

    Action UseJack()
    {
        return Use({.Gives = {{"3_Jack", "placed2"}},
                    .Sounds = {{"sfx_action_jackcar_01", 0.5, 0.95},
                               {"sfx_action_jackcar_02", 0.25, 1.25},
                               {"sfx_door_metalsqueak_01", 0.35, 0.85},
                               Later(0.35, {"sfx_machine_metalcreak_01", 0.35, 1.5})},
                    .Seconds = 0.8,
                    .Told = "RemoveTruckComponents called"});
    }

    // It can go only while it is needed for the wheel of the old truck.
    Action JackAnswer()
    {
        // Both tests must pass before the jack can be taken. The truck's own wheel has to be off,
        // and FarmingTruck::HasWheel must hold; until then a remark is the answer and the jack
        // stays where it is.
        if (!Is("3_STWheel", "off")) { return Say("INGAMETEXT_1110"); }
        if (!FarmingTruck::HasWheel()) { return Say("INGAMETEXT_1110", 3.8, "Best to keep the truck jacked, I need to replace the wheel"); }
        // The jack becomes an item again, so UseJack can set it here a second time.
        return Take({.Item = "item_jack",
                     .Gives = {{"3_Jack", "yes"}},
                     .Sounds = {{"sfx_action_jackcar_01", 0.5, 1.1},
                                {"sfx_action_jackcar_02", 0.35, 1.35},
                                {"sfx_door_metalsqueak_01", 0.35, 1.1},
                                {"sfx_machine_metalcreak_01", 0.35, 1.25}},
                     .Seconds = 0.8,
                     .Told = "RemoveTruckComponents called"});
    }
};
template struct SceneEntry<Scene260, 260>;
