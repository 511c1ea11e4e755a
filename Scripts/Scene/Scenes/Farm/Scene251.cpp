/*
 * Runs the view through the scope as a small state machine: Vane is the look on screen, Former the
 * one that is about to fade, and Build turns both into alphas. Fire stores the result of a shot in
 * the progress at once, while Hit, Run and delayed calls of Show play it out. SolvePuzzle speaks a
 * hint or moves the aim to the weak spot. It asks the same WeatherVane::FireAt as Fire, so hint
 * and shot agree on what brings the vane down.
 */
#include "Engine/System/Program.h"
#include "Scripts/Components/ButtonRectTextureComponent.h"
#include "Scripts/Components/SpriteComponent.h"
#include "Scripts/Controller/Audio/Sound/SoundController.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Math/Math.h"
#include "Scripts/Scene/BaseGameScene/Custom/ScopeScene.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farm/WeatherVane.h"

#include <algorithm>

// The weather vane, through the rifle's scope. A shot at its foot brings it down; others only turn it.
class Scene251 : public ScopeScene
{
public:
    Scene251() : ScopeScene({.SceneNum = 251, .BackSceneNum = 213}) { bIsPuzzleScene = true; }

    void EnterPlace() override
    {
        PlayAmbience(Ambience::Act3Exterior);
        for (const char* Loud : {"owl1", "crows"}) { SoundControllerRef()->CancelRandomRepeatedDelayedSound(Loud); }
    }

    void Arrive() override
    {
        // For any other value Vane keeps its initial Gone, so no vane is drawn and the flutter
        // doesn't start.
        if (Is("3_WV", "up"))
        {
            Vane = Look::Stands;
            After(1.0, [this] { Flutter(); });
        }
    }

    void Build() override
    {
        LookThrough({.TopMargin = -0.185, .BottomMargin = -0.025}, [this] {
            // When Show has just set Vane to Gone, Former still keeps the pictures for its first
            // Rebuild, so that there is something to fade.
            if (Vane != Look::Gone || Former != Look::Gone)
            {
                Picture("wv0", {.Alpha = GetAlphaOf(Look::Stands)});
                // wv0 stays fully visible beneath, so the flutter fades a second picture in and
                // out over a steady one.
                Picture("wv1", {.Alpha = bFlutters ? GetAlphaOf(Look::Stands) : 0.0});
                if (Is("3_Gun", "combined")) // else nothing can hit it, and these are large
                {
                    Picture("wv_back", {.Alpha = GetAlphaOf(Look::Swings)});
                    Sheet("WV_Rotate_sprite", {.File = "wv_rotate_sheet", .Columns = 6, .Rows = 3, .Alpha = GetAlphaOf(Look::Turns)});
                    Sheet("WV_Fall_sprite", {.File = "wv_fall_sheet", .Columns = 4, .Rows = 3, .Alpha = GetAlphaOf(Look::Falls)});
                }
            }
            Tap("Scene251_View", WholeView, [this] { TapOnView(); });
        });
        if (bFires) { Sheet("bullet_sheet", {.Columns = 8, .Seconds = BulletTime, .bRuns = true, .Brightness = 0.99f}); }
        if (Is("3_Gun", "yes", "combined") && Is("3_Ammo", "yes") && Is("1_Scope", "combined"))
        {
            ButtonRectTextureComponent* Icon = Button("Scene251Gun", [this] { Fire(); });
            Icon->SetNormalTexture(GetFile("gunicon_normal"));
            Icon->SetHoverTexture(GetFile("gunicon_hover"));
            Icon->SetPressedTexture(GetFile("gunicon_pressed"));
        }
    }

    void SolvePuzzle() override
    {
        if (IsBusy() || SceneManagerRef()->IsTransitioning()) { return; }
        const bool bHasScope = Is("1_Scope", "combined");
        if (!bHasScope || !Is("3_Gun", "combined"))
        {
            (bHasScope ? Say("INGAMETEXT_963") : Say("INGAMETEXT_1137", 3.9))();
            return;
        }
        if (WeatherVane::FireAt(GetAim()) == WeatherVane::Shot::Falls)
        {
            Say("INGAMETEXT_965", 3.8, "If I shoot the weather vane at this weak spot near the base, I might be able to knock it down")();
            return;
        }
        // A distance of 0.1 gives 0.26, and that gives 0.75 seconds. Below about 0.077 the move
        // takes the shortest time, 0.55, and above about 0.19 the longest, 1.55.
        const double Way = std::clamp(2.6 * GetDistanceFromAim(WeatherVane::WeakSpot), 0.2, 0.5); // of the view's width
        const double Seconds = Math::LinearInterp(Way, 0.2, 0.5, 0.55, 1.55);
        LockFor(Seconds + 0.1);
        AimAt(WeatherVane::WeakSpot, Seconds);
    }

private:
    enum class Look { Gone, Stands, Swings, Turns, Falls };

    double GetAlphaOf(Look Each) const { return Each == Vane || Each == Former ? 1.0 : 0.0; }

    // The new look is there at once and only the former one fades, or the sky would show through the vane.
    void Show(Look NewLook, double FadeTime)
    {
        // The first Rebuild draws the old and the new look at alpha 1.0. Former is cleared only
        // after it, so the second Rebuild changes nothing but the old look, over FadeTime.
        Former = std::exchange(Vane, NewLook);
        Rebuild();
        Former = Look::Gone;
        Rebuild(FadeTime);
    }

    void Flutter()
    {
        // Each call plans the next one 1 to 2 seconds later, so the chain ends by itself once the
        // vane is gone.
        if (Vane != Look::Gone)
        {
            Set(bFlutters, !bFlutters, 0.35);
            After(Program::Get().Chance.Real(1.0, 2.0), [this] { Flutter(); });
        }
    }

    void TapOnView()
    {
        // A tap counts within 0.15 of the vane's middle, and not while Fire has locked the
        // scrolling.
        if (bLockScrolling || GetDistanceFromAim(WeatherVane::Middle) > 0.15) { return; }
        const bool bCanShoot = Is("1_Scope", "combined") && Is("3_Gun", "combined");
        Say(!Is("3_WV", "up") ? "INGAMETEXT_1136" : bCanShoot ? "INGAMETEXT_1134" : "INGAMETEXT_1135", 4.2)();
    }

    void Fire()
    {
        if (IsBusy()) { return; }
        if (!Is("3_Gun", "combined")) { return Say("INGAMETEXT_1132", 4.5)(); }
        if (!Is("3_WV", "up")) { return Say("INGAMETEXT_1133", 4.5)(); }
        // This outlasts whatever Hit shows. The longest is a fall, which starts at 0.1, runs for
        // 1.75 and fades for 0.2, so it ends at 2.05 seconds.
        BusyFor(3.65);
        bLockScrolling = true;
        After(2.9, [this] { bLockScrolling = false; });
        const WeatherVane::Shot Shot = WeatherVane::FireAt(GetAim());
        bFires = true;
        After(BulletTime, [this] { Set(bFires, false); });
        // The progress doesn't wait for the animation. Build draws by Vane and not by 3_WV, so the
        // vane stays visible while it falls although the key already says no. A shot that doesn't
        // fell it leaves the key at up, as checked above.
        Change({{"3_WVShot", "yes"}, {"3_WV", Shot == WeatherVane::Shot::Falls ? "no" : "up"}});

        Sound("sfx_misc_rifleshot_01", 0.4 * Loudness);
        Sound(Later(1.5, {"sfx_misc_reloadrifle_01", 0.13 * Loudness, 0.95}));
        Sound(Later(2.75, {"sfx_misc_rifleshotecho_01", 0.0525 * Loudness, 0.6}));
        Unrest = 10.0;
        // The recoil comes fast and settles slowly: the way back starts at 0.6 and takes 1.3
        // seconds, so it ends at 1.9, just when Unrest drops to 1.0 again.
        After(0.075, [this] { Kick(0.09, 0.45, Curve::Back, Ease::Out); });
        After(0.6, [this] { Kick(0.0, 1.3, Curve::Cubic, Ease::In); });
        After(1.9, [this] { Unrest = 1.0; });
        Hit(Shot);
    }

    void Hit(WeatherVane::Shot Shot)
    {
        using enum WeatherVane::Shot;
        if (Shot == Misses) { return; }
        Sound(Later(0.065, {"sfx_misc_bulletmetal_01", 0.25 * Loudness}));
        if (Shot == Falls)
        {
            Sound(Later(1.0, {"sfx_action_metaltool_04_1", 0.075, 1.2}));
            Sound(Later(1.75, {"sfx_action_metaltool_04_2", 0.0525, 1.125}));
            Fade("Scene251Gun", 0.0, 1.0);
            After(0.1, [this] { Run(Look::Falls, "WV_Fall_sprite", {{0.0, 0.0, {}, {0.35, 0.0}}, {0.925, 11.99}}); });
        }
        else if (Shot == Swings)
        {
            // The vane swings away and returns a second later. The squeaks at 0.175 and 1.175 each
            // follow one of these changes by 0.1 seconds.
            After(0.075, [this] { Show(Look::Swings, 0.5); });
            After(1.075, [this] { Show(Look::Stands, 0.5); });
            for (const double Time : {0.175, 1.175})
            {
                const std::string Squeak = OneOf({"1", "2", "3"});
                Sound({.Name = "sfx_machine_metalsqueak_01_" + Squeak,
                       .Volume = 0.0225 * Loudness,
                       .Pitch = 0.9,
                       .PitchVariance = 0.065,
                       .Delay = Time});
            }
        }
        else
        {
            // The sheet has 6 * 3 = 18 frames, counted from 0, so 17.99 lies at the very end of
            // the last. Forward runs from 0.0 to 17.99; backward starts at 17.99, and 17.99 -
            // First makes it end at 0.0.
            const double First = Shot == TurnsForward ? 0.0 : 17.99;
            Sound(Later(0.225, {"sfx_machine_metalsqueak_01_4", 0.0325 * Loudness, 0.75}));
            After(0.075, [=, this] { Run(Look::Turns, "WV_Rotate_sprite", {{0.0, First}, {RunTime, 17.99 - First, {-0.5, 0.0}}}); });
        }
    }

    // One of its sheets takes the vane's place for a time.
    void Run(Look NewLook, const std::string& SheetID, const std::vector<FrameKey>& Frames)
    {
        Show(NewLook, 0.2);
        // The sheets exist here because Build makes them while 3_Gun is combined, which Fire has
        // checked before Hit.
        auto* Moving = Get<SpriteComponent>(SheetID);
        Moving->AddCustomBezierTrack("shot", RunTime, Frames);
        Moving->PlayAnim("shot");
        // The delay equals the length of the track, so the look changes as the last frame is
        // reached. A fall leaves nothing behind, a turn ends with the standing vane.
        After(RunTime, [=, this] { Show(NewLook == Look::Falls ? Look::Gone : Look::Stands, 0.2); });
    }

    static constexpr double Loudness = 0.785;
    static constexpr double BulletTime = 0.0925;
    static constexpr double RunTime = 1.75;

    Look Vane = Look::Gone;
    Look Former = Look::Gone;
    bool bFlutters = false; // in the wind, between two pictures
    bool bFires = false;
};
template struct SceneEntry<Scene251, 251>;
