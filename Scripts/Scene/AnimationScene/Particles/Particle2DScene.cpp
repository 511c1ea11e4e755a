/*
 * Turns named presets into running particle effects. Each public loading method calls Load, which
 * overwrites the emitter's settings with a preset and returns a reference to them, and then scales
 * or replaces single values by its arguments. Those changes have to come after Load, or they would
 * be lost. The preset table is shared by all scenes and stays constant, since Load and
 * GetCardPreset work on copies. bIsOnCard selects the variant, and HandleResize scales the emitter
 * so that settings given in fractions of the width become pixels.
 */
#include "Scripts/Scene/AnimationScene/Particles/Particle2DScene.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Manager/Layout.h"
#include "Scripts/Paper/Looks.h"
#include "Scripts/Scene/AnimationScene/Particles/ParticleCourses.h"

#include <map>

// Load hands these parts to different owners: the alpha goes to the scene's colour, the picture
// and blend mode to the emitter node, and the rest into the emitter's settings.
struct ParticlePreset
{
    std::string Picture; // empty: the caller chooses it
    double Alpha = 1.0;
    Blend Mode = Blend::Normal;
    EmitterSettings Settings;
};

static const ParticlePreset& GetPreset(const std::string& Name)
{
    // Built once, at the first call. Sizes and speeds are fractions of the design area's width, so
    // a pollen size of 0.00125 to 0.00425 is 1.25 to 4.25 pixels where that width is 1000. Values
    // that an entry leaves out keep the defaults of EmitterSettings; smoke and drip name no
    // lifetime because their loading methods set it. Leaves and smoke have no picture, so their
    // callers must pass one to Load.
    static const std::map<std::string, ParticlePreset> Presets = {
        {"pollen",
         {.Picture = "dustpiece_01.png",
          .Alpha = 0.9,
          .Mode = Blend::Add,
          .Settings = {.Lifetime = 17.5,
                       .Explosiveness = 0.25,
                       .PreRun = 4.0,
                       .Shape = EmissionShape::Rectangle,
                       .Spread = 25.0,
                       .Speed = {0.004, 0.035},
                       .Size = {0.00125, 0.00425},
                       .Hue = {-0.015, 0.015},
                       .Ramp = GetColourRamp("pollen_colorramp_01")}}},
        {"dust",
         {.Picture = "dustpiece_01.png",
          .Settings = {.Lifetime = 8.0,
                       .PreRun = 4.0,
                       .Shape = EmissionShape::Disc,
                       .Spread = 180.0,
                       .Speed = {-0.005, 0.005},
                       .Orbit = {-0.02, 0.02},
                       .Size = {0.0015, 0.0045},
                       .Hue = {-0.0125, 0.0125},
                       .Ramp = GetColourRamp("flloatingdust_colorramp_01")}}},
        {"leaves",
         {.Settings = {.Lifetime = 18.5,
                       .Shape = EmissionShape::Rectangle,
                       .Spread = 12.0,
                       .Speed = {0.03, 0.0425},
                       .Orbit = {-0.008, 0.008},
                       .TangentialAcceleration = {-40.0, 40.0},
                       .Damping = {0.2, 0.4},
                       .Size = {0.04, 0.07},
                       .StartAngle = {0.0, 360.0},
                       .AngularSpeed = {-50.0, 50.0},
                       .Ramp = GetColourRamp("pollen_colorramp_01"),
                       .AngleCurve = GetLifeCurve("sin_curve_02"),
                       .TangentialCurve = GetLifeCurve("sin_curve_04"),
                       .Sheet = {5, 6},
                       .FrameSpeed = {8.5, 10.5},
                       .bFramesLoop = true}}},
        {"smoke",
         {.Settings = {.Amount = 1,
                       .Shape = EmissionShape::Rectangle,
                       .Spread = 5.0,
                       .Speed = {0.0015, 0.0075},
                       .Size = {0.125, 0.25},
                       .Ramp = GetColourRamp("fog_colorramp_01"),
                       .SizeCurve = GetLifeCurve("scale_curve_02")}}},
        {"drip",
         {.Picture = "waterdrip_sheet_01.png",
          .Alpha = 0.9,
          .Mode = Blend::Add,
          .Settings = {.Amount = 1, .Size = {0.1, 0.1}, .Sheet = {19, 1}}}},
        {"embers",
         {.Picture = "ember_particle_01.png",
          .Alpha = 0.75,
          .Settings = {.Lifetime = 1.0,
                       .LifetimeRandomness = 0.75,
                       .Explosiveness = 0.15,
                       .Randomness = 0.5,
                       .Shape = EmissionShape::Disc,
                       .Direction = {0.0, -1.0},
                       .Spread = 20.0,
                       .Speed = {0.075, 0.15},
                       .Gravity = {0.0, -0.15 / Layout::VisibleAR},
                       .Orbit = {-0.1, 0.1},
                       .Size = {0.0015, 0.0035},
                       .AngularSpeed = {-20.0, 20.0},
                       .Hue = {-0.025, 0.065},
                       .Ramp = GetColourRamp("ember_colorramp_01")}}},
        {"sparks",
         {.Picture = "spark_particle_01.png",
          .Alpha = 0.75,
          .Settings = {.Lifetime = 1.25,
                       .LifetimeRandomness = 0.75,
                       .Explosiveness = 0.85,
                       .bOneShot = true,
                       .Shape = EmissionShape::Disc,
                       .Spread = 60.0,
                       .Speed = {0.075, 0.15},
                       .Size = {0.00025, 0.0025},
                       .bAlignsWithSpeed = true,
                       .Hue = {-0.02, 0.01},
                       .Ramp = GetColourRamp("spark_colorramp_01")}}},
        {"rain",
         {.Picture = "rain_particle_02.png",
          .Alpha = 0.4,
          .Mode = Blend::Add,
          .Settings = {.Lifetime = 0.35,
                       .Explosiveness = 0.05,
                       .Randomness = 0.5,
                       .Shape = EmissionShape::Rectangle,
                       .Spread = 5.0,
                       .Speed = {1.25, 1.75},
                       .Size = {0.0006, 0.00225},
                       .Hue = {-0.005, 0.01},
                       .Ramp = GetColourRamp("rain_colorramp_01")}}},
        {"ripples",
         {.Picture = "ripple_sheet_01.png",
          .Alpha = 0.65,
          .Mode = Blend::Add,
          .Settings = {.Lifetime = 1.25,
                       .Explosiveness = 0.05,
                       .Randomness = 0.4,
                       .Shape = EmissionShape::Rectangle,
                       .Size = {0.02, 0.04},
                       .SizeCurve = GetLifeCurve("scale_curve_01"),
                       .Sheet = {3, 4},
                       .FrameSpeed = {0.8, 1.5}}}},
    };
    // An unknown name throws std::out_of_range. Load is private and gets its names as literals
    // from the methods below, so a new effect needs an entry in the table first.
    return Presets.at(Name);
}

// On a graphics card particles come and go without changing their colour, and some effects have values of their own.
static ParticlePreset GetCardPreset(const std::string& Name)
{
    // These four ramps have the same alpha points as the ones they replace, so the timing of the
    // fades stays and only the tint goes. Leaves are not listed and keep the pollen ramp with its
    // tint.
    static const std::map<std::string, std::string> Fades = {
        {"pollen", "particle_alpha_01"}, {"dust", "particle_alpha_02"}, {"rain", "particle_alpha_03"}, {"smoke", "particle_alpha_04"}};
    // This has to be a copy: changes to the shared table would also reach the effects that are not
    // on the card.
    ParticlePreset Preset = GetPreset(Name);
    EmitterSettings& Settings = Preset.Settings;
    if (const auto Found = Fades.find(Name); Found != Fades.end())
    {
        Settings.Ramp = GetColourRamp(Found->second);
    }
    if (Name == "dust")
    {
        Settings.PreRun = 2.0;
        Settings.RadialSpeed = {-0.00125, 0.00125};
    }
    else if (Name == "rain")
    {
        // Replaced before the caller's multiplier is applied, so LoadRainParticleEffect scales
        // this range and not the one in the table.
        Settings.Size = {0.00125, 0.0025};
        Preset.Alpha = 0.6;
    }
    return Preset;
}

// From a share of the design area's height to one of its width.
static Vector2 InWidths(Vector2 Fractions)
{
    // With a VisibleAR of 2 the area is half as high as it is wide, so 0.5 of the height becomes
    // 0.25 of the width.
    return {Fractions.X, Fractions.Y / Layout::VisibleAR};
}

Particle2DScene::Particle2DScene(Base2D* NodeRef, const std::string& AnimationName)
    : BaseAnimationScene(NodeRef, AnimationName), Particle2DNode(Create<Emitter>())
{}

void Particle2DScene::HandleResize()
{
    BaseAnimationScene::HandleResize();
    const double Width = GetAbsWidthForRelWidth(1.0);
    Particle2DNode->SetPosition(GetXYForLeadingTop(EmissionPosition));
    // Both axes are scaled by the width, which keeps particles undistorted. It is also why
    // vertical values given in heights must pass through InWidths first.
    Particle2DNode->SetScale({Width, Width});
}

EmitterSettings& Particle2DScene::Load(const std::string& PresetName, Vector2 Position, Vector2 Extent, const std::string& Picture)
{
    const ParticlePreset Preset = bIsOnCard ? GetCardPreset(PresetName) : GetPreset(PresetName);
    SetColour(Colour().WithAlpha(Preset.Alpha));
    // A picture from the caller wins over the one in the preset.
    Particle2DNode->SetTexture(Texture::Load(GetAssetPath() + (Picture.empty() ? Preset.Picture : Picture)));
    Particle2DNode->SetBlend(Preset.Mode);
    Particle2DNode->Settings = Preset.Settings;
    // Off the card a disc is always a circle: its X radius is used for both axes and Y is ignored,
    // so {0.2, 0.1} becomes {0.2, 0.2}. On the card it may be an ellipse.
    Particle2DNode->Settings.Extent = Preset.Settings.Shape == EmissionShape::Disc && !bIsOnCard ? Vector2{Extent.X, Extent.X} : Extent;
    EmissionPosition = Position;
    // Brings the new position to the node at once instead of at the next change of size.
    HandleResize();
    return Particle2DNode->Settings;
}

void Particle2DScene::LoadPollenParticleEffect(const std::string& Location, int Amount, double ParticleSizeMult, double VelocityMult,
                                               double OpacityMult, double LifeTimeMult)
{
    struct Region
    {
        Vector2 Position;
        Vector2 Extent;
        Vector2 Direction;
    };
    // Each region holds where the pollen is emitted and which way it drifts; Y grows down the
    // screen, so {0.0, 1.0} falls straight down.
    static const std::map<std::string, Region> Regions = {
        {"left", {{0.35, 0.4}, {0.45, 0.55}, {1.0, 0.25}}},        {"topleft", {{0.425, 0.3}, {0.8, 0.25}, {1.0, 1.0}}},
        {"top", {{0.55, 0.275}, {0.85, 0.25}, {0.0, 1.0}}},        {"topright", {{0.65, 0.3}, {0.8, 0.25}, {-1.0, 1.0}}},
        {"toptopright", {{0.725, 0.4}, {0.5, 0.55}, {-0.5, 1.0}}}, {"toprightright", {{0.725, 0.4}, {0.5, 0.55}, {-1.0, 0.75}}},
        {"toptopleft", {{0.725, 0.4}, {0.5, 0.55}, {0.5, 1.0}}},   {"right", {{0.725, 0.4}, {0.5, 0.55}, {-1.0, 0.25}}},
    };
    auto Found = Regions.find(Location);
    // The longer names have the region of the right, and directions that graphics cards are not told of.
    const bool bIsBetween = Location.size() > std::string("topright").size();
    if (Found == Regions.end() || bIsBetween)
    {
        Print("WARNING: Location != right, defaulting to right");
    }
    // An unknown name gets the region of the right everywhere. A longer known name does so only on
    // the card: there "toptopright" drifts along {-1.0, 0.25}, elsewhere along its own {-0.5,
    // 1.0}.
    if (Found == Regions.end() || (bIsBetween && bIsOnCard))
    {
        Found = Regions.find("right");
    }
    EmitterSettings& Pollen = Load("pollen", Found->second.Position, Found->second.Extent);
    Pollen.Direction = Found->second.Direction;
    // A quarter more than asked for, rounded down: 50 gives 62. Multiplying first matters, since 5
    // / 4 alone would be 1 in integers.
    Pollen.Amount = Amount * 5 / 4;
    Pollen.Lifetime *= LifeTimeMult;
    Pollen.Size = Pollen.Size * ParticleSizeMult;
    Pollen.Speed = Pollen.Speed * VelocityMult;
    // Load has just set the alpha to the preset's 0.9, so a multiplier of 0.5 gives 0.45, and a
    // second call starts from 0.9 again.
    SetAlpha(GetAlpha() * static_cast<float>(OpacityMult));
    Particle2DNode->SetEmitting(true);
}

void Particle2DScene::LoadFloatingDustParticleEffects(Vector2 Position, Vector2 Radius, int Amount, double ScaleMult)
{
    EmitterSettings& Dust = Load("dust", Position, Radius);
    // Taken as it is, without the extra quarter that pollen and leaves get.
    Dust.Amount = Amount;
    Dust.Size = Dust.Size * ScaleMult;
}

void Particle2DScene::LoadFallingLeavesParticleEffect(Vector2 PassedPosition, int WhichType, double PassedEmissionSize, int Amount,
                                                      double SizeScaleMult, double HorizontalSpeed, double GravityMult)
{
    // The type becomes part of the file name, so 1 loads leaf_sheet_01.png. The zero before it is
    // fixed, which leaves room for one digit.
    EmitterSettings& Leaves =
        Load("leaves", PassedPosition, {PassedEmissionSize, PassedEmissionSize}, "leaf_sheet_0" + std::to_string(WhichType) + ".png");
    Leaves.Amount = Amount * 5 / 4;
    // Type 1 has its own burst and hue range; every other number shares the second set.
    Leaves.Explosiveness = WhichType == 1 ? 0.45 : 0.3;
    Leaves.Hue = WhichType == 1 ? Range{-0.0085, 0.015} : Range{-0.01, 0.035};
    // Drawn anew at each call, so that several falls loaded together don't all start from the same
    // moment.
    Leaves.PreRun = Program::Get().Chance.Real(3.0, 7.5);
    // The downward part is fixed at 1, so HorizontalSpeed tilts the fall: 0 is straight down and
    // 1.0 is 45 degrees to the right.
    Leaves.Direction = {HorizontalSpeed, 1.0};
    Leaves.Gravity = InWidths({0.0, 0.0025 * GravityMult});
    Leaves.Size = Leaves.Size * SizeScaleMult;
    Particle2DNode->SetStandIn(LoadFallingLeaf()); // dots would look like pollen
}

void Particle2DScene::LoadSmokeParticleEffect(const std::string& SmokeImage, Vector2 PassedEmissionPosition, Vector2 PassedEmissionSize,
                                              Vector2 Direction, double LifeTime, double ScaleMult, double VelocityMult, double AlphaAmount,
                                              Vector2 PassedGravity, const std::string& BlendMode)
{
    EmitterSettings& Smoke = Load("smoke", PassedEmissionPosition, PassedEmissionSize, SmokeImage);
    Smoke.Direction = Direction;
    // Set outright and not multiplied, since the preset gives no lifetime. The size is scaled: a
    // ScaleMult of 2 makes puffs of 0.25 to 0.5 of the width.
    Smoke.Lifetime = LifeTime;
    Smoke.Gravity = InWidths(PassedGravity);
    Smoke.Size = Smoke.Size * ScaleMult;
    Smoke.Speed = Smoke.Speed * VelocityMult;
    // Replaces the alpha of 1.0 that Load took from the preset, so it must follow that call.
    SetAlpha(static_cast<float>(AlphaAmount));
    // Any text but "add" gives normal blending, the empty one included.
    Particle2DNode->SetBlend(BlendMode == "add" ? Blend::Add : Blend::Normal);
}

void Particle2DScene::LoadDrippingWaterParticleEffect(Vector2 PassedEmissionPosition, Vector2 PassedGravity, double ScaleMult,
                                                      double LifeTime, double AnimationSpeed, bool bOneShot)
{
    EmitterSettings& Drip = Load("drip", PassedEmissionPosition, {});
    Drip.Lifetime = LifeTime;
    Drip.bOneShot = bOneShot;
    Drip.Gravity = InWidths(PassedGravity);
    Drip.Size = Drip.Size * ScaleMult;
    // Equal ends leave nothing to chance, so each drop plays its pictures at the same rate. The
    // preset's size range is closed in the same way.
    Drip.FrameSpeed = {AnimationSpeed, AnimationSpeed};
}

void Particle2DScene::LoadEmberParticleEffects(Vector2 PassedEmissionPosition, Vector2 PassedEmissionSize, int Amount, double ScaleMult,
                                               double VelocityMult)
{
    EmitterSettings& Embers = Load("embers", PassedEmissionPosition, PassedEmissionSize);
    // The card variant shows half as many, rounded down: 10 becomes 5 and 7 becomes 3.
    Embers.Amount = bIsOnCard ? Amount / 2 : Amount;
    Embers.Size = Embers.Size * ScaleMult;
    Embers.Speed = Embers.Speed * VelocityMult;
}

void Particle2DScene::LoadSparkParticleEffects(Vector2 PassedEmissionPosition, Vector2 PassedEmissionSize, Vector2 Direction, int Amount,
                                               double ScaleMult, double VelocityMult, double GravityAmt)
{
    EmitterSettings& Sparks = Load("sparks", PassedEmissionPosition, PassedEmissionSize);
    // This tints the emitter itself, apart from the scene's colour that carries the preset's
    // alpha. Load doesn't reset it, so the tint stays if this scene loads another effect later.
    Particle2DNode->SetColour({1.0f, 0.961f, 0.902f});
    Sparks.Direction = Direction;
    Sparks.Amount = Amount;
    // GravityAmt is a share of the height, as in the other effects, and needs converting before it
    // meets speeds given in widths.
    Sparks.Gravity = InWidths({0.0, GravityAmt});
    Sparks.Size = Sparks.Size * ScaleMult;
    Sparks.Speed = Sparks.Speed * VelocityMult;
}

void Particle2DScene::LoadRainParticleEffect(int Amount, double Angle, double ScaleMult)
{
    // The emission area is centred above the top edge and is slightly wider than the design area.
    EmitterSettings& Rain = Load("rain", {0.5, -0.12}, {1.05, 0.2});
    Rain.Amount = Amount;
    // The angle is in degrees from straight down, positive to the right: 0 gives {0, 1} and 30
    // gives about {0.5, 0.87}. The pictures are turned by the same angle, give or take 2.5
    // degrees, so streaks and course must be changed together.
    Rain.Direction = {std::sin(ToRadians(Angle)), std::cos(ToRadians(Angle))};
    Rain.StartAngle = {Angle - 2.5, Angle + 2.5};
    Rain.Size = Rain.Size * ScaleMult;
}

void Particle2DScene::LoadRippleParticleEffect(Vector2 PassedEmissionPosition, Vector2 PassedEmissionSize, int Amount, double ScaleMult)
{
    // The preset's shape is a rectangle, so both parts of the emission size count, on the card and
    // off it.
    EmitterSettings& Ripples = Load("ripples", PassedEmissionPosition, PassedEmissionSize);
    Ripples.Amount = Amount;
    Ripples.Size = Ripples.Size * ScaleMult;
}
