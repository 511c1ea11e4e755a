#include "Tools/Foley/Guitar.h"

#include "Engine/Math/Vector2.h"
#include "Tools/Foley/Noises.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <functional>
#include <iterator>
#include <sstream>
#include <stdexcept>

namespace
{
struct GuitarString
{
    char Name;
    double Hertz;
    double Stiffness; // makes high overtones sharp
};

constexpr std::array<GuitarString, 6> GuitarStrings = {
    {{'E', 82.407, 1.4e-4}, {'A', 110.0, 1e-4}, {'D', 146.832, 7e-5}, {'G', 195.998, 5e-5}, {'B', 246.942, 6e-5}, {'e', 329.628, 2e-5}}};

struct Pluck
{
    double At; // seconds
    std::size_t String;
    int From; // the fret where it is plucked, before the finger slides on
    int Fret;
    double Strength;
    double Place;           // from the bridge, in string lengths
    double Ringing = 12.0;  // seconds until the string is damped or plucked again
    double Trembling = 0.0; // how far the finger bends the string, in frets
    int Parts = 1;          // in which the string swings if a finger touches it between them
};

// Where the guitar's wood and the air in it swing along
struct Resonance
{
    double Hertz;
    double Octaves; // how wide it is
    double Loudness;
};

const std::vector<Resonance> Wood = [] {
    std::vector<Resonance> Made{{101.0, 0.2, 0.5}, {196.0, 0.15, 0.7}}; // the air, and the top as a whole
    Random Grain{3};
    for (double Hertz = 290.0; Hertz < 5000.0; Hertz *= Grain.Real(1.06, 1.22))
    {
        Made.push_back({Hertz, 0.1, Grain.Real(0.2, 0.9)});
    }
    return Made;
}();

// What the wood swings along with, it takes from the string. Such tones are louder, and sooner over.
double GetPull(double Hertz)
{
    double Pull = 0.0;
    for (const Resonance& Each : Wood)
    {
        Pull += Each.Loudness / (1.0 + std::pow(std::log2(Hertz / Each.Hertz) * 2.0 / Each.Octaves, 2.0));
    }
    return Pull;
}

// The frets between which the string sounds
double GetFret(const Pluck& Note, double Seconds)
{
    const double Slid = std::clamp((Seconds - 0.05) / 0.05, 0.0, 1.0);
    const double Trembling = Note.Trembling * std::clamp(Seconds - 0.4, 0.0, 1.0);
    return std::lerp(Note.From, Note.Fret, Slid) + Trembling * (1.0 - std::cos(2.0 * Pi * 4.6 * Seconds));
}

// A string has many tones, each of which dies away in its own time.
Sound Play(const Pluck& Note)
{
    const GuitarString& Used = GuitarStrings[Note.String];
    const double Shortened = std::pow(2.0, Note.Fret / 12.0);
    const double PluckedAt = std::min(Note.Place * Shortened, 0.45);
    const double Sharpness = (1500.0 + 2000.0 * Note.Strength) * std::sqrt(Used.Hertz / 100.0); // a soft finger is a round one

    Sound Made(Note.Ringing);
    constexpr std::size_t Step = 64;
    std::vector<double> Bends;
    for (std::size_t Start = 0; Start < Made.Samples.size(); Start += Step)
    {
        Bends.push_back(std::pow(2.0, GetFret(Note, static_cast<double>(Start) / Rate) / 12.0));
    }
    for (double Overtone = Note.Parts; Overtone * Used.Hertz * Shortened < 7000.0; Overtone += Note.Parts)
    {
        const double Open = Overtone * Used.Hertz * std::sqrt(1.0 + Used.Stiffness * std::pow(Overtone * Shortened, 2.0));
        const double Hertz = Open * Shortened;
        const double Volume = std::sin(Pi * Overtone * PluckedAt) / Overtone * std::exp(-Hertz / Sharpness) * Note.Strength;
        const double Pull = GetPull(Hertz);

        // It swings towards the wood, which takes that away, and along the wood, which hardly does.
        for (const bool bIsAlong : {false, true})
        {
            const double Losses = 0.05 + Hertz / 4200.0 + Pull * (bIsAlong ? 0.02 : 0.15);
            const double Fading = std::pow(10.0, -3.0 * Losses / Rate);
            Vector2 Swing{Volume * (bIsAlong ? 0.3 : 0.7), 0.0};
            for (std::size_t Start = 0; Start < Made.Samples.size() && std::hypot(Swing.X, Swing.Y) > 1e-5; Start += Step)
            {
                const double Turn = 2.0 * Pi * (Open * Bends[Start / Step] + (bIsAlong ? 0.12 : 0.0)) / Rate;
                const Vector2 Next{Fading * std::cos(Turn), Fading * std::sin(Turn)};
                const std::size_t End = std::min(Start + Step, Made.Samples.size());
                for (std::size_t Index = Start; Index < End; ++Index)
                {
                    Made.Samples[Index] += static_cast<float>(Swing.X);
                    Swing = {Swing.X * Next.X - Swing.Y * Next.Y, Swing.X * Next.Y + Swing.Y * Next.X};
                }
            }
        }
    }

    // The finger had drawn the wood along, which springs back.
    const double Drawn = 0.6 * Made.Samples.front();
    for (std::size_t Index = 0; Index < Made.Samples.size(); ++Index)
    {
        Made.Samples[Index] -= static_cast<float>(Drawn * std::exp(static_cast<double>(Index) / (-0.003 * Rate)));
    }
    const Sound Finger = Shape(Around(Hiss(0.03), 2400.0, 2.0), Curve(0.0, 0.01, 0.01, 0.03, 0.0));
    return Shape(Made, Curve(1.0, Made.GetLength() - 0.08, 1.0, Made.GetLength(), 0.0)) + Finger * Note.Strength;
}

// Turns what is written down into plucks.
class Guitarist
{
public:
    Guitarist(double StepsPerMinute, int Capo) : Step(60.0 / StepsPerMinute), Capo(Capo) {}

    void Read(const std::string& Line, double Slowing)
    {
        std::istringstream Source(Line);
        const std::vector<std::string> Words{std::istream_iterator<std::string>(Source), {}};
        const auto IsChord = [](const std::string& Word) { return Word[0] == 'x' || std::isdigit(Word[0]); };
        const auto Steps = static_cast<double>(std::ranges::count_if(Words, std::not_fn(IsChord)));
        const double Mood = Hands.Real(0.85, 1.05);
        double Done = 0.0;
        double Accent = 1.0;
        for (const std::string& Word : Words)
        {
            if (IsChord(Word))
            {
                Hold(Word);
                Accent = 1.25;
                continue;
            }
            // Nobody keeps time like a clock: it hurries in the middle, and takes a breath at the end.
            const double Swell = std::sin(Pi * Done / Steps);
            Touch(Word, Accent * Mood * (0.75 + 0.3 * Swell));
            Now += Step * Pace.Real(0.97, 1.03) * (1.04 - 0.08 * Swell + Slowing * std::pow(Done / Steps, 4.0));
            Accent = 1.0;
            ++Done;
        }
    }

    std::vector<Pluck> Song;
    std::vector<double> Squeaks; // where a finger slides along a wound string

private:
    void Hold(const std::string& Chord)
    {
        Expect(Chord.size() == Held.size(), Chord);
        for (std::size_t String = 0; String < Held.size(); ++String)
        {
            const int Next = Chord[String] == 'x' ? -1 : Chord[String] - '0';
            if (String < 3 && Next > 0 && Held[String] > 0 && Next != Held[String] && Hands.Real() < 0.3)
            {
                Squeaks.push_back(Now - 0.12);
            }
            Held[String] = Next;
            Damp(String, Now + 0.03, Next);
        }
    }

    void Touch(const std::string& Word, double Strength)
    {
        const auto Fingers = static_cast<double>(std::ranges::count_if(Word, [](char Letter) { return std::isalpha(Letter); }));
        double At = Now + Hands.Real(0.0, 0.015);
        for (std::size_t Letter = 0; Letter < Word.size(); ++Letter)
        {
            const auto Found = std::ranges::find(GuitarStrings, Word[Letter], &GuitarString::Name);
            if (Found == GuitarStrings.end())
            {
                Expect(!std::isalpha(Word[Letter]), Word);
                continue;
            }
            const auto String = static_cast<std::size_t>(Found - GuitarStrings.begin());
            Damp(String, At);
            Pluck Next{At, String, Held[String], Held[String], 0.4, Hands.Real(0.17, 0.24)};
            const std::string Frets = Word.substr(Letter + 1, Word.find_first_not_of("0123456789/*", Letter + 1) - Letter - 1);
            Expect(!Frets.empty() || Held[String] >= 0, Word);
            if (!Frets.empty())
            {
                Next.From = std::stoi(Frets);
                Next.Fret = std::stoi(Frets.substr(Frets.find('/') + 1));
                Next.Strength = 0.8;
                Next.Trembling = Next.Fret > 0 ? Hands.Real(0.01, 0.04) : 0.0;
            }
            if (Frets.ends_with('*'))
            {
                Next = {At, String, 0, 0, 1.2, Next.Place};
                Next.Parts = Frets == "12*" ? 2 : Frets == "7*" ? 3 : 4;
            }
            Next.From += Capo;
            Next.Fret += Capo;
            Next.Strength *= Strength / std::sqrt(Fingers) * Hands.Real(0.9, 1.1);
            Song.push_back(Next);
            At += 0.008 * Fingers * Hands.Real(0.7, 1.3); // the more strings, the slower the hand goes over them
        }
    }

    static void Expect(bool bCanBePlayed, const std::string& Word)
    {
        if (!bCanBePlayed)
        {
            throw std::invalid_argument("Nobody can play \"" + Word + "\"");
        }
    }

    // Silences the string, unless it goes on being held where it was plucked.
    void Damp(std::size_t String, double At, int HeldAt = -1)
    {
        const auto Last = std::find_if(Song.rbegin(), Song.rend(), [&](const Pluck& Each) { return Each.String == String; });
        if (Last != Song.rend() && Last->Fret != HeldAt + Capo)
        {
            Last->Ringing = std::min(Last->Ringing, At - Last->At);
        }
    }

    double Step;
    int Capo;
    double Now = 0.1;
    std::array<int, 6> Held{};
    Random Hands{1}; // not Chance: both ears hear the same fingers
    Random Pace{1};  // the same for all who play together
};
}

Sound Guitar(double StepsPerMinute, int Capo, const std::string& Song)
{
    Guitarist Hands(StepsPerMinute, Capo);
    std::istringstream Lines(Song);
    for (std::string Line; std::getline(Lines >> std::ws, Line);)
    {
        Hands.Read(Line, Lines.eof() ? 0.9 : 0.3);
    }
    Sound Played;
    for (const Pluck& Note : Hands.Song)
    {
        Played.Add(Play(Note), Note.At);
    }
    for (const double At : Hands.Squeaks)
    {
        Played.Add(Swish(700.0, 2200.0, 0.13), At, 0.012);
    }

    Sound Heard;
    for (const Resonance& Each : Wood)
    {
        Heard.Add(Around(Played, Each.Hertz, Each.Octaves), 0.0, Each.Loudness * (Each.Hertz < 250.0 ? 1.0 : Chance.Real(0.4, 1.0)));
    }
    return std::move(Heard) * 3.0;
}

Sound Recorded(Sound Played)
{
    constexpr double Swiftness = 1.0 / (0.3 * Rate);
    std::vector<double> Loudness;
    double Kept = 0.0;
    for (const float Sample : Played.Samples)
    {
        Loudness.push_back(Kept += (Sample * Sample - Kept) * Swiftness);
    }
    for (std::size_t Index = Played.Samples.size(); Index-- > 0;)
    {
        Kept += (Loudness[Index] - Kept) * Swiftness;
        Played.Samples[Index] *= static_cast<float>(std::pow(Kept + 1e-4, -0.16));
    }
    return InRoom(Played, 1.2, 0.2);
}
