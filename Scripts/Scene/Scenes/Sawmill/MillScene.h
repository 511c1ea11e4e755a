#pragma once

#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"

// The water turns the wheel of the mill. With its large gear in place, the wheel drives the saw.
inline bool IsSawRunning()
{
    return IsWaterRunning() && Is("2_GearLarge", "placed");
}

// How loud the mill is in one of its views.
struct MillNoise
{
    double Wheel = 0.0;
    double Waterfall = 0.0;
    double Gears = 0.0; // these two while the saw runs
    double Sawblade = 0.0;
    double SawbladeFrom = 0.5; // across the window
    double WaterfallPitch = 0.8;
    bool bNeedsNoGear = false; // the water alone drives what is heard here
};

class MillScene : public BaseAct2SawmillScenes
{
protected:
    using BaseAct2SawmillScenes::BaseAct2SawmillScenes;

    static constexpr double WheelTurn = 6.6667;                               // in seconds, at full speed; the large gear turns with it
    static constexpr double LargeGearTurn = WheelTurn / SawmillAnimSpeedMult; // in most views; smaller gears turn in shares of it

    // For Build.
    void HearMill(const MillNoise& Noise)
    {
        if (IsWaterRunning())
        {
            Hear("ambience_waterwheel_01", Noise.Wheel);
            Hear("sfx_nature_waterfall_01", Noise.Waterfall * WaterfallAmbienceVolumeMult, Noise.WaterfallPitch);
        }
        if (IsSawRunning() || (IsWaterRunning() && Noise.bNeedsNoGear))
        {
            Hear("ambience_waterwheel_02", Noise.Gears, 0.85);
            Hear({.Name = "sfx_machine_sawblade_01",
                  .Volume = Noise.Sawblade * SawbladeAmbienceVolumeMult,
                  .Pitch = 0.9,
                  .FadeInTime = 0.1,
                  .From = Vector2{Noise.SawbladeFrom, 0.5}});
        }
    }

    // The waterwheel, behind the saw.
    void ShowWheel()
    {
        const FilmLook Look{.Mask = "waterwheel_mask", .Speed = SawmillAnimSpeedMult, .Seconds = WheelTurn};
        Film("waterwheel1", Look);
        Film("waterwheel2", Look);
    }

    // The shaft of the waterwheel while it drives no saw: with its large gear, or only the bit that the gear belongs on.
    void ShowIdleShaft(const std::string& Gear, const std::string& TurningBit, int Columns, int Rows)
    {
        if (Is("2_GearLarge", "placed")) { Picture(Gear); }
        else if (IsWaterRunning())
        {
            Sheet(TurningBit, {.Columns = Columns, .Rows = Rows, .Seconds = LargeGearTurn, .bLoops = true, .Brightness = 0.9f});
        }
        else { Picture("hexbit"); }
    }
};
