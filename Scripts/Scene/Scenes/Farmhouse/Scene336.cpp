/*
 * Lets the player weigh things on two plates by taps and drags. The key of each thing tells where
 * it is, and Build draws everything from these keys and the current angles. A press on a thing
 * runs through the handler in Show to Carry while it moves and to LetGo at its end, which drops
 * it, takes it back or lays the item in hand on the plate. NoteWeight then stores the result, and
 * Swing turns the beam by steps that each rebuild the scene.
 */
#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Manager/Layout.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/KitchenScale.h"

#include <algorithm>
#include <cmath>
#include <optional>
#include <utility>

// The balance scale up close. What the player lays on its plates can be dragged from one to the other, and is taken back by a tap.
class Scene336 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene336() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 336, .BackSceneNum = 334, .OffsetBiasX = 0.1, .GlobalShiftX = 0.0285}) {}

    // Sets both angles at once, so the scale stands at rest on entry instead of swinging there
    // from zero.
    void Arrive() override { Beam.Angle = Pointer.Angle = KitchenScale::GetAngle(KitchenScale::Weigh()); }

    void Build() override
    {
        // Aspect is width by height; VisibleAR turns the height from a share of the width into a
        // share of the height.
        const auto Size = [](double Width, double Aspect) { return Vector2{Width, Width / Aspect * Layout::VisibleAR}; };
        KitchenScale::ShowBeam(*this, Placement::At({0.5151, 0.61592}, Size(0.585, 4.13281), {0.50142, 0.70732}), {0.1184, 0.1127},
                               Beam.Angle, Pointer.Angle);
        Picture("plateright", Sink(Right, Placement::At({0.77628, 0.83779}, Size(0.4205, 1.3862), {0.46997, 0.97942})),
                {.File = "plate_right"});
        Picture("plateleft", Sink(Left, Placement::At({0.25176, 0.86351}, Size(0.4255208, 1.36622), {0.52264, 0.98079})),
                {.File = "plate_left"});
        for (const Plate& Each : KitchenScale::Plates)
        {
            Target(GetTarget(Each), WhenStill([&Each, this] { LayOn(Each); }));
        }
        Tap("Scene336To341", WhenStill(Go(341)));
        Picture("scalebottom_left");
        Picture("scalebottom_right");

        const std::vector<KitchenScale::Load> Loads = KitchenScale::GetLoad();
        for (const auto& [Number, What, On] : Loads) // below all that lies there
        {
            const std::string ID = What.Name + "_" + On.Name;
            // A lifted thing casts no shadow on the plate it came from.
            if (What.Name != Lifted) { Picture(ID + "_shadow", Sink(On, Row(ID)), {.Alpha = 0.9}); }
        }
        // Loads are shown in order except for the lifted one, which comes last.
        for (const int Each : LiftedLast(Loads.size(), [&](int Load) { return Loads[Load].What.Name == Lifted; })) { Show(Loads[Each]); }
    }

private:
    using Thing = KitchenScale::Thing;
    using Plate = KitchenScale::Plate;
    static inline const Plate& Left = KitchenScale::Plates[0];
    static inline const Plate& Right = KitchenScale::Plates[1];

    static std::string GetTarget(const Plate& On) { return On.Number == 0 ? "Scene336TapOnLeftPlate" : "Scene336TapOnRightPlate"; }

    // Tests for a swing when the tap comes, not when Build makes the action.
    Action WhenStill(const Action& Run)
    {
        return [=, this] {
            if (!IsBusy()) { Run(); }
        };
    }

    // Where something on a plate is as the beam stands now.
    Placement Sink(const Plate& On, Placement Level) const
    {
        // Shifts in proportion to the angle: at 5.0 it is half of the full shift, -0.00075 across
        // and 0.020625 * Sinks down.
        Level.Point += Vector2{-0.0015, 0.04125 * On.Sinks} * (Beam.Angle / 10.0);
        return Level;
    }

    void Show(const KitchenScale::Load& Shown)
    {
        const auto& [Number, What, On] = Shown;
        const std::string ID = What.Name + "_" + On.Name;
        const std::string Area = "tap_" + std::to_string(On.Number) + "_" + std::to_string(Number);
        const Placement Place = Sink(On, Row(ID));
        if (What.Name == Lifted) { Picture(ID, InHand)->SetDepth(0); } // above the rest, on paper too
        else { Picture(ID, Place); }
        Surface(Area, Sink(On, Row(Area)), [=, this, &What, &On](const std::string&, DragEvent Event, const DragData& Data) {
            const Vector2 Point = GetLeadingTopForXY(Data.Midpoint);
            // A press during a swing leaves PressedAt empty, and the rest of that drag is then
            // ignored. At its end, a thing that never moved or lies within 0.005 of the press
            // counts as tapped.
            if (Event == DragEvent::Start) { PressedAt = IsBusy() ? std::nullopt : std::optional(Point); }
            else if (!PressedAt || (Lifted.empty() && WasBrokenOff())) { return; }
            else if (Event == DragEvent::Moved) { Carry(What, Place, GetRelWidthHeightForAbsWidthHeight(Data.Delta)); }
            else { LetGo(What, On, Lifted.empty() || Layout::GetDistance(Point, *PressedAt) <= 0.005); }
        });
    }

    void Carry(const Thing& What, const Placement& Place, Vector2 Way)
    {
        // The exchange returns the former name, which is empty only at the first move. Just then
        // the thing rises by 0.045 and the beam swings without its weight.
        if (std::exchange(Lifted, What.Name).empty())
        {
            InHand = Place;
            InHand.Point.Y -= 0.045;
            Swing();
        }
        InHand.Point += Way;
        Rebuild();
    }

    void LetGo(const Thing& What, const Plate& On, bool bIsTapped)
    {
        // Comes first, because Swing weighs without the thing named here; once cleared, it counts
        // again if it lies on a plate.
        Lifted.clear();
        if (!bIsTapped) { Drop(What); }
        else if (GetSelectedItemString().empty()) { TakeBack(What); }
        else if (LayOn(On)) { Sound(What.Placed); } // it clinks, too
        NoteWeight();
        Swing();
    }

    // On the plate under its foot, else back into the strip.
    void Drop(const Thing& What)
    {
        // The foot lies halfway across the thing and at the share Foot of its height, so this
        // point, not the finger, decides the plate.
        const Vector2 Foot = GetXYForLeadingTop(InHand.Point + InHand.Size * Vector2{0.5, What.Foot});
        const auto Under = std::ranges::find_if(
            KitchenScale::Plates, [&](const Plate& Each) { return Get<InterfaceComponent>(GetTarget(Each))->Contains(Foot); });
        if (Under == KitchenScale::Plates.end()) { TakeBack(What); }
        else { Do({.Gives = {{What.Key, Under->Value}}, .Sounds = {What.Placed}})(); }
    }

    // The value yes means that the player has it; a plate's Value in the same key means that it
    // lies there.
    void TakeBack(const Thing& What) { Take({.Item = What.Item, .Gives = {{What.Key, "yes"}}, .Sounds = {What.Taken}})(); }

    // The item in the player's hand, if it is one to weigh. Answers whether it is.
    bool LayOn(const Plate& On)
    {
        const std::string Item = GetSelectedItemString();
        const auto Chosen = std::ranges::find(KitchenScale::Things, Item, &Thing::Item);
        if (Chosen != KitchenScale::Things.end())
        {
            // Also sets 3_ScalePI, which silences the line for a tap with empty hands from now on.
            Use({.Gives = {{Chosen->Key, On.Value}, {"3_ScalePI", "yes"}}, .Sounds = {Chosen->Placed}})();
            NoteWeight();
            Swing();
            return true;
        }
        if (!Item.empty()) { Say("INGAMETEXT_1214", 3.6)(); }
        else if (Is("3_ScalePI", "no")) { Say("INGAMETEXT_1215", 3.6)(); }
        return false;
    }

    void NoteWeight() { Change({{"3_Scale", KitchenScale::Weigh()}}); }

    // The beam, and with it the plates, turns to where the weights bring it. The pointer takes longer.
    void Swing()
    {
        // Leaves out the lifted thing, though its key still names the plate.
        const double Angle = KitchenScale::GetAngle(KitchenScale::Weigh(Lifted));
        const double Way = std::abs(Angle - Beam.Angle);
        // A way of 5.0 takes 5.0 / 10 + 0.125 = 0.625 seconds, one of 10.0 is cut to 1.0. The
        // pointer then needs 1.375 * 0.625, about 0.86 seconds, and the scale is busy for as long.
        if (!IsBusy()) { SwingTime = std::clamp(Way / 10.0 + 0.125, 0.1, 1.0); } // one that is turned back takes as long again
        Turn(Beam, Angle, SwingTime);
        Turn(Pointer, Angle, 1.375 * SwingTime);
        BusyFor(1.375 * SwingTime);
        // Only wide swings squeak: from 3.5 on with one sound, from 2.0 with another, below that
        // not at all.
        if (Way >= 3.5) { Sound(Later(0.1, {"sfx_machine_metalsqueak_02_2", 0.0075, 1.0, 0.065})); }
        else if (Way >= 2.0) { Sound(Later(0.15, {"sfx_machine_metalsqueak_02_3", 0.0085, 0.9, 0.055})); }
    }

    struct Turning
    {
        double Angle = 0.0;
        CallId Running = 0;
    };

    void Turn(Turning& Part, double Angle, double Seconds)
    {
        // Ends the former animation first, or two of them would write the same angle. The new one
        // starts from where the part stands now, so a swing turned back midway doesn't jump.
        Cancel(Part.Running);
        const auto Step = [=, this, &Part, From = Part.Angle](double Share) {
            Part.Angle = std::lerp(From, Angle, Share);
            Rebuild();
        };
        Part.Running = Animate(Seconds, Step, {}, Curve::Quadratic, Ease::InOut);
    }

    Turning Beam, Pointer;
    // Kept between calls, because a swing that begins while another runs reuses it.
    double SwingTime = 0.0;
    // Empty also while a press is to be ignored.
    std::optional<Vector2> PressedAt; // a thing on a plate
    std::string Lifted;               // the same thing, once the player drags it off
    Placement InHand;                 // where it is by now
};
template struct SceneEntry<Scene336, 336>;
