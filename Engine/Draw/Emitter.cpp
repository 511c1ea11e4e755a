/*
 * Simulates particles and draws them as one mesh. OnFrame advances time through Step, which gives
 * each particle a regular turn to be born, has Bear draw its values at that moment and has Move
 * carry it on; OnDraw makes two triangles of each living one. A dead particle keeps its slot and
 * is reborn in it. Time drives the births and, at exactly 0, marks a start that still needs its
 * pre-run. Once emission has ended and none is alive, processing stops until SetEmitting turns it
 * on again.
 */
#include "Engine/Draw/Emitter.h"

#include "Engine/Draw/Canvas.h"
#include "Engine/System/Program.h"

#include <algorithm>

constexpr double PreRunStep = 1.0 / 30.0;

template <class T>
T Course<T>::At(float Share) const
{
    if (Points.empty())
    {
        return T{1.0f};
    }
    // The points must be sorted by share. Next lies strictly beyond Share and Last doesn't, so the
    // division below never meets a zero, even where two points at one share make a jump.
    const auto Next = std::ranges::find_if(Points, [Share](const Point& Each) { return Each.Share > Share; });
    if (Next == Points.begin() || Next == Points.end())
    {
        return Next == Points.end() ? Points.back().Value : Next->Value;
    }
    const Point& Last = *std::prev(Next);
    // Between 1 at 0.2 and 3 at 0.6, a share of 0.3 gives a part of 0.25 and the value 1.5.
    const float Part = (Share - Last.Share) / (Next->Share - Last.Share);
    return Last.Value * (1.0f - Part) + Next->Value * Part;
}

template struct Course<Colour>;
template struct Course<float>;

// A white dot that fades out towards its edge.
static std::shared_ptr<Texture> GetSoftDot()
{
    static std::weak_ptr<Texture> Shared;
    std::shared_ptr<Texture> Dot = Shared.lock();
    if (!Dot)
    {
        constexpr int Width = 64;
        constexpr double Radius = Width / 2.0;
        Image Pixels(Width, Width);
        for (int Y = 0; Y < Width; ++Y)
        {
            for (int X = 0; X < Width; ++X)
            {
                const double Inside = std::max(0.0, 1.0 - Vector2(X + 0.5 - Radius, Y + 0.5 - Radius).Length() / Radius);
                // The same value in all four channels is white already multiplied with its alpha.
                // Halfway out, Inside is 0.5 and the value 127.
                std::fill_n(Pixels.At(X, Y), 4, static_cast<std::uint8_t>(255.0 * Inside * Inside * (3.0 - 2.0 * Inside)));
            }
        }
        // Dot holds the new texture until it is returned; the weak pointer alone would lose it at
        // once.
        Shared = Dot = Texture::FromImage(Pixels);
    }
    return Dot;
}

// Turns the hue and keeps the brightness.
static Colour TurnHue(Colour Old, double Turns)
{
    // A third of a turn takes red to green: Cosine is -0.5, Sine 0.5 and Grey 0.5, so (1, 0, 0)
    // becomes (0, 1, 0). The sum of the three parts stays the same at any angle.
    const float Cosine = static_cast<float>(std::cos(Turns * 2.0 * Pi));
    const float Sine = static_cast<float>(std::sin(Turns * 2.0 * Pi) / std::sqrt(3.0));
    const float Grey = (Old.R + Old.G + Old.B) / 3.0f * (1.0f - Cosine);
    return {Old.R * Cosine + (Old.B - Old.G) * Sine + Grey, Old.G * Cosine + (Old.R - Old.B) * Sine + Grey,
            Old.B * Cosine + (Old.G - Old.R) * Sine + Grey, Old.A};
}

static Vector2 Turn(Vector2 Old, double Degrees)
{
    return Transform::From({}, Degrees, {1.0, 1.0}, 0.0) * Old;
}

void Emitter::SetTexture(std::shared_ptr<Texture> NewTexture)
{
    bIsMissing = NewTexture->IsMissing();
    Shown = bIsMissing ? GetSoftDot() : std::move(NewTexture);
    Redraw();
}

void Emitter::SetStandIn(std::shared_ptr<Texture> StandIn)
{
    // Has an effect only after SetTexture has found its texture missing, so that call must come
    // first.
    Shown = bIsMissing ? std::move(StandIn) : Shown;
    Redraw();
}

void Emitter::SetEmitting(bool bShouldEmit)
{
    bEmits = bShouldEmit;
    // The emitter may be at rest. If there is nothing to do, OnFrame puts it to rest again.
    SetProcessing(true);
}

void Emitter::Restart()
{
    Particles.clear();
    Time = 0.0;
    SetEmitting(true);
}

int Emitter::GetAliveCount() const
{
    return static_cast<int>(std::ranges::count_if(Particles, &Particle::IsAlive));
}

void Emitter::OnFrame(double Delta)
{
    if (!bEmits && GetAliveCount() == 0)
    {
        SetProcessing(false);
        return;
    }
    if (Time == 0.0)
    {
        // Runs in whole steps and may overshoot: a pre-run of 0.05 seconds takes two steps and
        // ends at 0.067.
        while (Time < Settings.PreRun)
        {
            Step(PreRunStep);
        }
    }
    Step(Delta);
    if (IsVisible())
    {
        Redraw();
    }
}

void Emitter::Step(double Delta)
{
    const std::size_t Amount = static_cast<std::size_t>(Settings.Amount);
    while (Particles.size() < Amount)
    {
        const double Late = Settings.Randomness > 0.0 ? Program::Get().Chance.Real(0.0, Settings.Randomness) : 0.0;
        // Without randomness, an amount of 4 and a lifetime of 2 put the births 0, 0.5, 1 and 1.5
        // seconds from now; an explosiveness of 1 puts them all at 0.
        const double Phase = (static_cast<double>(Particles.size()) + Late) / Settings.Amount * (1.0 - Settings.Explosiveness);
        Particles.emplace_back().NextBirth = Time + Settings.Lifetime * Phase;
    }
    Particles.resize(Amount);

    Time += Delta;
    for (Particle& Each : Particles)
    {
        // Moving comes before birth, so a newborn isn't moved in the step that bears it.
        if (Each.IsAlive())
        {
            Move(Each, Delta);
        }
        if (Each.NextBirth <= Time)
        {
            // In a one-shot, a NextBirth of a lifetime or more belongs to a second round. It moves
            // on even without a birth, so each particle keeps its turn while emission is off.
            if (bEmits && !(Settings.bOneShot && Each.NextBirth >= Settings.Lifetime))
            {
                Bear(Each);
            }
            Each.NextBirth += Settings.Lifetime;
        }
    }
    bEmits = bEmits && !(Settings.bOneShot && Time >= Settings.Lifetime);
}

void Emitter::Bear(Particle& Born) const
{
    Random& Chance = Program::Get().Chance;
    const auto Draw = [&Chance](Range From) { return Chance.Real(From.Low, From.High); };

    // A shorter life doesn't bring the next birth forward; the particle is absent until its turn.
    Born.Lifetime = Settings.Lifetime * (1.0 - Chance.Real() * Settings.LifetimeRandomness);
    Born.Age = 0.0;
    Born.Position = {};
    if (Settings.Shape == EmissionShape::Rectangle)
    {
        Born.Position = Settings.Extent * Vector2(Chance.Real(-0.5, 0.5), Chance.Real(-0.5, 0.5));
    }
    else if (Settings.Shape == EmissionShape::Disc)
    {
        // The root spreads the births evenly over the area; without it they would crowd in the
        // middle.
        Born.Position = Settings.Extent * Turn({0.5 * std::sqrt(Chance.Real()), 0.0}, Chance.Real(0.0, 360.0));
    }
    // Direction is divided by its length, so it must not be zero; only Settings.Speed decides how
    // fast the particle is.
    Born.Speed = Turn(Settings.Direction / Settings.Direction.Length(), Draw({-Settings.Spread, Settings.Spread})) * Draw(Settings.Speed);
    Born.RadialSpeed = Draw(Settings.RadialSpeed);
    Born.Orbit = Draw(Settings.Orbit);
    // At a scale of 2, 100 pixels become 50 of the emitter's own units, which appear as 100 pixels
    // again.
    Born.Tangential = Draw(Settings.TangentialAcceleration) / GetScale().X;
    Born.Damping = Draw(Settings.Damping) / GetScale().X;
    Born.Size = Draw(Settings.Size);
    Born.StartAngle = Draw(Settings.StartAngle);
    Born.AngularSpeed = Draw(Settings.AngularSpeed);
    Born.Hue = Draw(Settings.Hue);
    Born.FrameSpeed = Draw(Settings.FrameSpeed);
}

void Emitter::Move(Particle& Moved, double Delta) const
{
    Moved.Age += Delta;
    Vector2 Acceleration = Settings.Gravity;
    // At the emitter itself no direction leads outwards, so neither radial nor tangential motion
    // applies there.
    if (const double Distance = Moved.Position.Length(); Distance > 0.0)
    {
        const double Force = Moved.Tangential * Settings.TangentialCurve.At(static_cast<float>(Moved.Age / Moved.Lifetime));
        Acceleration += Vector2(Moved.Position.Y, -Moved.Position.X) * (Force / Distance);
        Moved.Position += Moved.Position * (Moved.RadialSpeed * Delta / Distance);
    }
    Moved.Speed += Acceleration * Delta;
    if (const double Speed = Moved.Speed.Length(); Speed > 0.0)
    {
        // The bound stops a particle instead of turning it back. Speed 100 with damping 50 falls
        // to 95 in 0.1 seconds.
        Moved.Speed = Moved.Speed * std::max(0.0, 1.0 - Moved.Damping * Delta / Speed);
    }
    Moved.Position = Turn(Moved.Position + Moved.Speed * Delta, Moved.Orbit * 360.0 * Delta);
}

void Emitter::OnDraw(Canvas& Target) const
{
    if (!Shown)
    {
        return;
    }
    // What stands in for a missing sheet is as large as one frame of it.
    const IntPair Sheet = bIsMissing ? IntPair{1, 1} : Settings.Sheet;
    const Vector2 FramePart{1.0 / Sheet.X, 1.0 / Sheet.Y};
    const Vector2 FramePixels = Shown->GetSize() * FramePart;
    const int FrameCount = Sheet.X * Sheet.Y;

    std::vector<Vertex> Vertices;
    Vertices.reserve(Particles.size() * 6);
    for (const Particle& Each : Particles)
    {
        if (!Each.IsAlive())
        {
            continue;
        }
        const float Share = static_cast<float>(Each.Age / Each.Lifetime);
        const double Width = Each.Size * Settings.SizeCurve.At(Share) / Settings.Sheet.X;
        // The added quarter turn makes the picture's upper side lead: for a particle moving up,
        // -90 + 90 leaves it unturned.
        const double Angle = Settings.bAlignsWithSpeed ? ToDegrees(std::atan2(Each.Speed.Y, Each.Speed.X)) + 90.0
                                                       : Each.StartAngle * Settings.AngleCurve.At(Share) + Each.AngularSpeed * Each.Age;
        const Transform Place = Transform::From(Each.Position, Angle, {Width, Width * FramePixels.Y / FramePixels.X}, 0.0);

        // With 4 columns and 2 rows, half a life at a frame speed of 1 gives frame 4, the first of
        // the second row.
        const int FrameTime = static_cast<int>(Share * Each.FrameSpeed * FrameCount);
        const int Frame = Settings.bFramesLoop ? FrameTime % FrameCount : std::min(FrameTime, FrameCount - 1);
        const Vector2 FrameStart = Vector2(Frame % Sheet.X, Frame / Sheet.X) * FramePart;

        const Colour Tint = TurnHue(Settings.Ramp.At(Share), Each.Hue);
        for (const Vector2 Corner : {Vector2(0, 0), Vector2(1, 0), Vector2(1, 1), Vector2(0, 0), Vector2(1, 1), Vector2(0, 1)})
        {
            // Half is taken off so that turning and scaling happen about the particle's place.
            Vertices.push_back({Place * (Corner - Vector2(0.5, 0.5)), FrameStart + Corner * FramePart, Tint});
        }
    }
    if (!Vertices.empty())
    {
        Target.Mesh(Shown.get(), Vertices);
    }
}
