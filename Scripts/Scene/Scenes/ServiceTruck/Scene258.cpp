/*
 * Takes the battery through its states in 3_Battery. The lug wrench turns "locked" into "no",
 * taking it out gives "yes", and PutBack ends at "placed2", which Scene257 reads to close the
 * hood. The value "charged" is only read here, not set. Build picks the picture and the answers
 * from the same value, so the two must be changed together.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/UtilityBuilding.h"
#include "Scripts/Scene/Scenes/ServiceTruck/ServiceTruck.h"

// Under the hood of the service truck. Its battery is dead and has to be charged in the equipment shed.
class Scene258 : public BaseAct3RadioTowerScenes
{
public:
    Scene258() : BaseAct3RadioTowerScenes({.SceneNum = 258, .BackSceneNum = 257}) {}

    void Build() override
    {
        HearFan(*this, 0.225);
        Target("Scene258Engine", Say("INGAMETEXT_1141", 3.9));
        // A fixed battery looks the same before and after the repair. "no" shows it loosened but
        // still there; with "yes" or "charged" it is out of the truck.
        Picture(Is("3_Battery", "locked", "placed2") ? "battery_locked" : Is("3_Battery", "no") ? "battery" : "battery_taken");
        Target("Scene258Battery", BatteryAnswers());
    }

private:
    Answers BatteryAnswers()
    {
        if (Is("3_Battery", "locked"))
        {
            return {
                {"item_lugwrench", [this] { Loosen(); }},
                {"item_screwdriver", Say("INGAMETEXT_70")},
                {PlainTap, Say("INGAMETEXT_1143")},
            };
        }
        if (Is("3_Battery", "no")) { return {{AnyOther, TakeOut()}}; }
        if (Is("3_Battery", "placed2")) { return {{AnyOther, Say("INGAMETEXT_1144")}}; }
        // Reached while the battery is out. It goes back only when charged; at "yes" the player
        // gets a remark and keeps the item.
        return {
            {"item_battery", Is("3_Battery", "charged") ? [this] { PutBack(); } : Say("INGAMETEXT_1145")},
            {PlainTap, Say("INGAMETEXT_1146")},
        };
    }

    void Loosen()
    {
        Do({.Gives = {{"3_Battery", "no"}}, .Sounds = {{"sfx_item_taketool_01", 0.55, 1.1}, {"sfx_misc_squeakyhandle_04", 0.35}}})();
        SpendLugWrench();
    }

    Action TakeOut()
    {
        return Take({.Item = "item_battery",
                     .Gives = {{"3_Battery", "yes"}},
                     .Sounds = {{"sfx_item_takesmall_02", 0.4, 1.1}},
                     .Said = {"INGAMETEXT_1142", 3.9},
                     .Then = [this] {
                         // The battery can be taken out once more only if its state returns to
                         // "no", and IsFirst keeps the repair from being noted again.
                         if (IsFirst("3_SeenBattery")) { ServiceTruck::NoteRepair(*this); }
                     }});
    }

    void PutBack()
    {
        Use({.Gives = {{"3_Battery", "placed2"}},
             .Sounds = {{"sfx_item_metal_01", 0.4, 0.85}, {"sfx_item_takeequipment_05", 0.35, 1.2}}})();
        ServiceTruck::NoteRepair(*this);
    }
};
template struct SceneEntry<Scene258, 258>;
