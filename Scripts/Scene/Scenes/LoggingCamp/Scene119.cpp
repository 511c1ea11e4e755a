/*
 * Carries the diesel from the barrel into the jerrycan. Drill and Fill store their results in the
 * saved keys at the start or through Use, while three flags and their timers run the moving
 * pictures. Arrive works out from the keys whether diesel is flowing when the player comes in, and
 * TankAnswers offers the step that is due.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

#include <cmath>

// The oil barrel. The hand drill makes a hole in it, and the jerrycan is filled with what comes out.
class Scene119 : public BaseAct2LoggingCampScenes
{
public:
    Scene119() : BaseAct2LoggingCampScenes({.SceneNum = 119, .BackSceneNum = 118}) {}

    // Worked out once per visit, so filling the can doesn't stop the flow in view. On coming back
    // with a full can the flag is false, and Build shows the dry hole instead.
    void Arrive() override { bPours = Is("2_OilBarrel", "punctured") && !Is("2_Jerrycan", "filled"); }

    void Build() override
    {
        Picture("tank", {.bPerLanguage = true, .ClueText = "DIESEL\nNo open fire"});
        const FadeLook Fades{.In = 0.45, .Delay = 0.15, .Out = 0.25};
        if (bPours)
        {
            // Fades in while the drill still turns; on entering a scene where it already pours,
            // the sound is there at once.
            Hear({.Name = "sfx_misc_pouringwater_01", .Volume = 0.025, .Pitch = 0.95, .FadeInTime = bDrills ? 1.0 : 0.0});
            Sheet("diesel_sheet", {.Columns = 7, .Rows = 3, .Seconds = 1.3, .bLoops = true, .Fades = Fades});
        }
        else if (Is("2_Jerrycan", "filled")) { Picture("hole_punctured", {.Fades = Fades}); }
        if (bDrills) { Sheet("drill_sheet", {.Columns = 5, .Rows = 5, .Seconds = 1.1, .bLoops = true}); }
        if (bFills) { Picture("jerrycan"); }
        Target("Scene119Tank", TankAnswers());
    }

private:
    // Past the first two tests the barrel has its hole and the can is not full yet, so the
    // jerrycan is the one item that helps.
    Answers TankAnswers()
    {
        if (Is("2_OilBarrel", "normal"))
        {
            return {{"item_handdrill2", [this] { Drill(); }},
                    {"item_handdrill", Say("INGAMETEXT_1044")},
                    {"item_jerrycan", Say("INGAMETEXT_1045")},
                    {PlainTap, [this] { Knock(); }}};
        }
        if (Is("2_Jerrycan", "filled")) { return {{AnyOther, Say("INGAMETEXT_232")}}; }
        const Action NoBucket = Say("INGAMETEXT_1047");
        return {{"item_jerrycan", Fill()},
                {"item_bucket1", NoBucket},
                {"item_bucket2", NoBucket},
                {"item_bucket3", NoBucket},
                {AnyOther, Say("INGAMETEXT_1048")}};
    }

    // Further out it sounds higher.
    void Knock()
    {
        const Vector2 Point = GetLeadingTopForXY(GetLastEventLocation());
        const double Aside = Point.X - 0.5;
        // The distance from the middle raises the pitch alike on both sides, while its sign moves
        // the sound. At X = 0.9, Aside is 0.4, the pitch 1.035 and the sound comes from 1.0; in
        // the middle they are 0.9 and 0.5.
        Sound({.Name = "sfx_misc_barrel_01",
               .Volume = 0.45,
               .Pitch = 0.9 + 0.3375 * std::abs(Aside),
               .Gap = 0.55,
               .From = Vector2{0.5 + 1.25 * Aside, Point.Y}});
        Say("INGAMETEXT_1046")();
    }

    void Drill()
    {
        // Outlasts both timers below: the diesel starts at 1.25 seconds, and the drill goes at
        // 3.25.
        LockFor(3.85);
        bDrills = true;
        Use({.Gives = {{"2_OilBarrel", "punctured"}}, .Sounds = {{"sfx_action_handdrill_01", 0.075, 1.1}}})();
        After(1.25, [this] { Set(bPours, true, 1.0); });
        After(3.25, [this] { Set(bDrills, false, 0.5); });
    }

    // Only builds the action; the flag and its timers wait in Then until the can is really used.
    Action Fill()
    {
        return Use({.Item = "item_jerrycanfilled",
                    .Gives = {{"2_Jerrycan", "filled"}},
                    .Sounds = {{"sfx_liquid_fill_01", 0.065, 0.95}},
                    .Seconds = 3.1,
                    .bMakesItem = true,
                    .Then = [this] {
                        Set(bFills, true);
                        After(2.5, [this] { Set(bFills, false, 0.5); });
                        // Matches Seconds above, and comes after the can's picture has begun to go
                        // at 2.5.
                        After(3.1, Say("INGAMETEXT_1043"));
                    }});
    }

    bool bPours = false; // until the player leaves, also when the can is full
    bool bDrills = false;
    bool bFills = false;
};
template struct SceneEntry<Scene119, 119>;
