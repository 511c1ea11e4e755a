/*
 * Lets the player fit battery and cables to the charger, watch it work and take the battery back
 * when it is done. Build picks pictures, hum and replies from 3_Battery, 3_JC, the lights and the
 * process. A dropped part goes through TakeItemsOr to Connect, which saves it as placed, tries to
 * start the process and sets the needle going. Tremble then renews itself by timer until the
 * process stops. Dial_Anim is made only in the lit view, so whatever moves the needle relies on
 * the process running only with the lights on.
 */
#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Components/SpriteComponent.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The charger in the equipment shed. With battery, cables and power it works, and its needle trembles.
class Scene289 : public BaseAct3EquipmentShedScenes
{
public:
    Scene289() : BaseAct3EquipmentShedScenes({.SceneNum = 289, .BackSceneNum = 288, .OffsetBiasX = 0.5, .bShouldAutoLoadImage = false}) {}

    void Arrive() override
    {
        if (IsProcessRunning())
        {
            // The sheet has 2 x 9 = 18 frames, numbered from 0, so 17 is the last. Whoever arrives
            // during the charge finds the needle already up instead of seeing it rise again. Build
            // passes this value to the sheet, so it has to be set before that.
            FrameOnArrival = 17;
            Tremble();
        }
    }

    void Build() override
    {
        Base(Lights());
        ShowBattery();
        if (AreLightsOn())
        {
            Picture(IsProcessDone() ? "lightson_led3" : IsProcessRunning() ? "lightson_led2" : "lightson_led1");
            Sheet("Dial_Anim", {.File = "dial_sheet", .Columns = 2, .Rows = 9, .Seconds = 0.6, .Frame = FrameOnArrival});
        }
        if (IsProcessRunning())
        {
            Hear({.Name = "ambience_buzzinglights_03", .Volume = 0.185, .Pitch = 0.9, .FadeInTime = 0.1});
            Hear({.Name = "ambience_electricalhum_02", .Volume = 0.035, .Pitch = 1.25, .FadeInTime = 0.1});
        }
        Picture("label_lang", {.File = Lights() + "_label", .bPerLanguage = true, .ClueText = "TRICKLE CHARGER\nBattery, cables, power"});
        Target("Scene289Background", TakeItemsOr(Nothing));
        // These replies are chosen while Build runs, not at the tap, so a change of the battery or
        // the process shows in them only after another Build.
        Target("Scene289Charger", TakeItemsOr(IsProcessRunning()                      ? Say("INGAMETEXT_1176", 3.9)
                                              : Is("3_Battery", "charged", "placed2") ? Say("INGAMETEXT_1177", 3.9)
                                                                                      : Say("INGAMETEXT_1178")));
        Target("Scene289Battery", TakeItemsOr(Is("3_Battery", "placed1") ? TouchBattery() : Nothing));
    }

protected:
    void ProcessIsDone(bool bJustNow) override
    {
        if (bJustNow) { Play("Dial_Anim", false); }
    }

private:
    static bool HasCables() { return Is("3_JC", "placed"); }

    // Without the battery, the cables are one picture or none. With it, the clamps are laid over
    // the battery one by one, and the third piece is "2" in the light and "shadow" in the dark.
    void ShowBattery()
    {
        if (!Is("3_Battery", "placed1"))
        {
            if (HasCables()) { Picture(Lights() + "_jc"); }
            return;
        }
        Picture(Lights() + "_battery");
        if (!HasCables()) { return; }
        for (const std::string Clamp : {"0", "1", AreLightsOn() ? "2" : "shadow"}) { Picture(Lights() + "_batteryjc_" + Clamp); }
    }

    // Wherever the battery and the cables are dropped, they go where they belong.
    Answers TakeItemsOr(const Action& Tapped)
    {
        const Deed Battery{
            .Gives = {{"3_Battery", "placed1"}}, .Sounds = {{"sfx_item_placeequipment_01", 1.4, 1.15}}, .Seconds = 0.75, .FadeTime = 0.0};
        const Deed Cables{
            .Gives = {{"3_JC", "placed"}}, .Sounds = {{"sfx_item_taketool_01", 0.85, 1.25}}, .Seconds = 0.25, .FadeTime = 0.0};
        // A charged battery is not connected again: the player hears why, and then the tapped spot
        // gives its usual answer as well.
        const Action Refuse = Both(Say("INGAMETEXT_1175"), Tapped); // the charger has more to say
        return {{"item_battery", Is("3_Battery", "charged") ? Refuse : Connect(Battery)}, {"item_jc", Connect(Cables)}, {AnyOther, Tapped}};
    }

    Action Connect(const Deed& Part)
    {
        // Place is prepared once, when the action is made, and runs first at the drop. The part
        // must be saved as placed before StartProcessIfReady looks, or the last missing part would
        // not start the charge. Battery and cables may come in either order; the first simply
        // leaves the process idle.
        return [this, Place = Use(Part)] {
            Place();
            StartProcessIfReady();
            if (IsProcessRunning())
            {
                Play("Dial_Anim");
                // The needle's rise takes the 0.6 seconds of the sheet, so waiting 0.7 keeps
                // Tremble from setting frames while it still plays.
                After(0.7, [this] { Tremble(); });
            }
            else if (AreLightsOn()) { Print("don't charge battery"); }
        };
    }

    // Only a finished charge gives the battery back. Until then the reply tells the three cases
    // apart: charging, cables on but no charge running, and no cables.
    Action TouchBattery()
    {
        if (IsProcessDone())
        {
            return Take({.Item = "item_battery",
                         .Gives = {{"3_Battery", "charged"}},
                         .Sounds = {{"sfx_item_takeequipment_08", 1.0, 1.125}},
                         .Said = {"INGAMETEXT_1179", 3.9}});
        }
        return Say(IsProcessRunning() ? "INGAMETEXT_1176" : HasCables() ? "INGAMETEXT_1181" : "INGAMETEXT_1180", 3.7);
    }

    // Each call sets one frame after a random 0.125 to 0.3 seconds and then calls itself with the
    // next Tick. Even ticks show frame 16 and odd ones 17, so after arriving on 17 the first tick
    // already moves the needle.
    void Tremble(int Tick = 0)
    {
        After(Program::Get().Chance.Real(0.125, 0.3), [=, this] {
            // This ends the chain: once the process has stopped, no frame is set and no further
            // call is made, so the needle is left to ProcessIsDone.
            if (!IsProcessRunning()) { return; }
            Get<SpriteComponent>("Dial_Anim")->SetFrame(16 + Tick % 2);
            Tremble(Tick + 1);
        });
    }

    int FrameOnArrival = 0; // of the needle; from then on it moves by itself
};
template struct SceneEntry<Scene289, 289>;
