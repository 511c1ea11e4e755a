#include "Engine/System/Files.h"
#include "Tools/Foley/Recipes.h"

#include <algorithm>
#include <cmath>
#include <iostream>
#include <set>
#include <sndfile.hh>
#include <sstream>
#include <stdexcept>

static Sound Make(const Recipe& Used, const std::string& Name, int Ear)
{
    std::seed_seq Seed{Name.begin(), Name.end()};
    std::vector<std::uint32_t> Numbers(1);
    Seed.generate(Numbers.begin(), Numbers.end());
    Chance = Random(Numbers[0] + static_cast<std::uint32_t>(Ear));
    return Used.Make();
}

// How loud the loudest twentieth of a second is. Low tones count little and high ones more, as they do for ears.
static double GetLoudness(const Sound& Made)
{
    const Sound Heard = Above(Made, 250.0) + Above(Made, 2000.0) * 0.6;
    constexpr auto Moment = static_cast<std::size_t>(Rate / 20.0);
    double Loudest = 0.0;
    double Sum = 0.0;
    for (std::size_t Index = 0; Index < Heard.Samples.size(); ++Index)
    {
        Sum += std::pow(Heard.Samples[Index], 2.0) - (Index < Moment ? 0.0 : std::pow(Heard.Samples[Index - Moment], 2.0));
        Loudest = std::max(Loudest, Sum);
    }
    return std::sqrt(Loudest / Moment);
}

// Rounds off what is too loud for a file. Nobody hears that in a click, which thus can be as loud as what lasts longer.
static float RoundOff(double Sample)
{
    constexpr double Straight = 0.5;
    const double Over = (std::abs(Sample) - Straight) / 0.3;
    return static_cast<float>(Over <= 0.0 ? Sample : std::copysign(Straight + 0.3 * std::tanh(Over), Sample));
}

static double GetLevel(const std::vector<Sound>& Ears, double Volume)
{
    double Loudness = 0.0;
    double Peak = 0.0;
    for (const Sound& Heard : Ears)
    {
        Loudness = std::max(Loudness, GetLoudness(Heard));
        for (const float Sample : Heard.Samples)
        {
            Peak = std::max(Peak, std::abs(static_cast<double>(Sample)));
        }
    }
    return std::min(0.2 * Volume / Loudness, 2.0 / Peak);
}

static void Write(const Recipe& Used, const std::filesystem::path& File, const std::string& Name)
{
    std::vector<Sound> Ears{Make(Used, Name, 0)};
    if (Used.bIsWide)
    {
        Ears.push_back(Make(Used, Name, 1));
    }
    const double Level = GetLevel(Ears, Used.Volume);

    // Until nothing more is heard; what loops ends at once, as loud as it begins.
    std::size_t Length = 0;
    for (const Sound& Heard : Ears)
    {
        const auto Last =
            std::find_if(Heard.Samples.rbegin(), Heard.Samples.rend(), [&](float Sample) { return std::abs(Sample) * Level > 0.001; });
        Length = std::max(Length, static_cast<std::size_t>(Heard.Samples.rend() - Last));
    }
    std::vector<float> Samples(Length * Ears.size());
    for (std::size_t Index = 0; Index < Samples.size(); ++Index)
    {
        const Sound& Heard = Ears[Index % Ears.size()];
        const std::size_t At = Index / Ears.size();
        Samples[Index] = At < Heard.Samples.size() ? RoundOff(Heard.Samples[At] * Level) : 0.0f;
    }
    const int Format = File.extension() == ".mp3" ? SF_FORMAT_MPEG | SF_FORMAT_MPEG_LAYER_III : SF_FORMAT_OGG | SF_FORMAT_VORBIS;
    std::filesystem::create_directories(File.parent_path());
    SndfileHandle Written(File.c_str(), SFM_WRITE, Format, static_cast<int>(Ears.size()), static_cast<int>(Rate));
    if (Written.error()) // as with sound libraries that are too old for MP3
    {
        throw std::runtime_error(ToText(File) + " can't be written: " + Written.strError());
    }
    Written.writef(Samples.data(), static_cast<sf_count_t>(Length));
}

// foley [FOLDER [BEGINNING]]: makes the game's sounds that the folder lacks, or only those whose names begin so.
int main(int Count, char** Words)
{
    const std::filesystem::path Folder = Count > 1 ? Words[1] : "Audio";
    const std::string Wanted = Count > 2 ? Words[2] : "";

    // A recorded sound may be of another kind, and lie anywhere below its folder.
    std::set<std::string> Sounds;
    std::error_code NoFolder;
    for (const auto& File : std::filesystem::recursive_directory_iterator(Folder / "Sound", NoFolder))
    {
        Sounds.insert(ToText(File.path().stem()));
    }
    for (const Recipes* Kind : {&Actions, &Doors, &Things, &Machines, &Nature, &Songs, &Films})
    {
        const std::string Place = Kind == &Songs ? "Music" : Kind == &Films ? "Cinematic" : "Sound";
        for (const Recipe& Used : *Kind)
        {
            std::istringstream Endings(Used.Endings);
            for (std::string Ending; Endings >> Ending;)
            {
                const std::string Name = Used.Name + Ending;
                const auto File = Folder / Place / (Name + (Place == "Sound" ? ".ogg" : ".mp3"));
                if (Name.starts_with(Wanted) && !Sounds.contains(Name) && !std::filesystem::exists(File))
                {
                    Write(Used, File, Name);
                    std::cout << Name << "\n";
                }
            }
        }
    }
}
