/*
 * Guards the way into the shed by how much of the log is gone. At "0" or "1" the door only knocks
 * against the log; from "2" on, the first tap opens it for good and leads in, and later taps go
 * straight to 145.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Sawmill/MillScene.h"

// The door of the storage shed. It opens only when the saw has taken enough of the log that lies before it.
class Scene144 : public MillScene
{
public:
    Scene144() : MillScene({.SceneNum = 144, .BackSceneNum = 143, .OffsetBiasX = 0.75, .GlobalShiftY = -0.005}) {}

    void Build() override
    {
        HearMill({.Wheel = 0.04, .Waterfall = 0.006, .Gears = 0.015, .Sawblade = 0.03, .SawbladeFrom = 0.9});
        Picture("door_" + State("2_SawmillDoor"));
        if (bIsAjar) { Picture("door_openslight"); }
        // "0" and "1" share log0, "2" has its own picture, and at "3" no log is drawn.
        if (!Is("2_Log", "3")) { Picture(Is("2_Log", "2") ? "log2" : "log0"); }
        Tap("Scene144To145", GetWayIn());
        if (Is("2_Log", "0"))
        {
            Target("Scene144Log", {{"item_saw", Say("INGAMETEXT_1299")}, {AnyOther, [this] { Rattle("INGAMETEXT_1071"); }}});
        }
    }

private:
    Action GetWayIn()
    {
        if (Is("2_Log", "0", "1"))
        {
            return [this] { Rattle(Is("2_Log", "0") ? "INGAMETEXT_1071" : "INGAMETEXT_1072"); };
        }
        if (Is("2_SawmillDoor", "open")) { return Go(145, Steps::Wood); }
        // The state is set first and the move to 145 follows 0.6 later, which leaves time for the
        // door's fade of 0.4.
        return Do({.Gives = {{"2_SawmillDoor", "open"}},
                   .Sounds = {{"sfx_door_open_08", 0.075, 1.25}, {"sfx_door_squeak_10", 0.1, 0.95}},
                   .FadeTime = 0.4,
                   .Then = [this] { After(0.6, Go(145)); }});
    }

    // The door knocks against the log.
    void Rattle(const std::string& Remark)
    {
        Say(Remark)();
        // A tap while the door is still ajar repeats the remark but starts no second knock, so one
        // closing belongs to one opening.
        if (bIsAjar) { return; }
        Sound("sfx_door_open_08", 0.05, 0.95);
        Set(bIsAjar, true);
        After(0.45, [this] {
            Sound("sfx_door_close_04", 0.04, 0.95);
            Set(bIsAjar, false);
        });
    }

    bool bIsAjar = false;
};
template struct SceneEntry<Scene144, 144>;
