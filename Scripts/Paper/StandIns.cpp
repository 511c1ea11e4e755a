#include "Engine/Draw/StandIns.h"

#include "Engine/System/Files.h"
#include "Engine/System/Program.h"
#include "Scripts/Components/TextRectComponent.h"
#include "Scripts/Paper/Card.h"
#include "Scripts/Paper/Looks.h"

#include <algorithm>
#include <cmath>
#include <sstream>
#include <utility>
#include <vector>

static std::string GetName(const std::string& Path)
{
    return ToText(ToPath(Path).stem());
}

// What a thing looks like after a share of its frames, if it has rows for its steps: a lever goes from "lever" to "leverstep1".
static std::string GetStep(const std::string& Thing, double Share)
{
    std::vector<std::string> Steps;
    for (std::string Next = Thing; FindThing(Next, Telling::Last) == Next; Next = Thing + "step" + std::to_string(Steps.size()))
    {
        Steps.push_back(Next);
    }
    return Steps.size() > 1 ? Steps[static_cast<std::size_t>(Share * static_cast<double>(Steps.size()))] : "";
}

// What is on a sheet of frames goes through its steps. Without any it turns, but a drop falls, an album rocks, and a pin goes in by five
// times its length.
static bool DrawFrame(Canvas& Target, const MissingArt& Art, const std::string& Name, bool bIsInScene)
{
    const std::string Thing = FindThing(Name, Telling::Last);
    if (const std::string Step = GetStep(Thing, Art.Share); !Step.empty())
    {
        return DrawThing(Target, Art.Area, Step, Art.Held, 0.0, bIsInScene);
    }
    Rect Area = Art.Area;
    const bool bFalls = Thing == "drop";
    Area.Position += {Thing == "pin" ? 5.0 * Art.Share * Area.Size.X : 0.0, bFalls ? (Art.Share - 0.5) * Area.Size.Y : 0.0};
    const double Rocked = std::min(1.025 * Art.Share, 1.0); // it lies still on the last of its 42 frames
    const double Turn = bFalls ? 0.0 : Thing == "album" ? 20.0 * std::sin(Pi * Rocked) : 360.0 * Art.Share;
    return DrawThing(Target, Area, Thing, Art.Held, Turn, bIsInScene);
}

static bool Draw(Canvas& Target, const MissingArt& Art)
{
    std::string Name = GetName(Art.Path);
    if (Art.bIsFilm)
    {
        const std::string Thing = FindThing(Name, Telling::Last);
        const bool bTurns = TurnsInFilm(Thing);
        DrawThing(Target, Art.Area, Thing, Art.Held, bTurns ? 360.0 * Art.Share : 0.0, true);
        return bTurns;
    }
    std::ranges::replace(Name, '_', ' ');
    const bool bIsInScene = Art.Path.starts_with("Assets/SceneAssets/");
    if (!Art.Thing.empty())
    {
        DrawThing(Target, Art.Area, Art.Thing, Art.Held, 0.0, bIsInScene);
    }
    else if (!Art.Text.empty())
    {
        DrawCard(Target, Art.Area, Art.Text, Art.Text == " " ? CardKind::Plate : CardKind::Note, Art.Held);
    }
    else if (!DrawFrame(Target, Art, Name, bIsInScene))
    {
        DrawCard(Target, Art.Area, Name, CardKind::Name, Art.Held);
    }
    return false;
}

// The rows of the table of cards: the name of a picture, or its beginning and *, with its size.
static std::vector<std::pair<std::string, Vector2>> ReadSizes()
{
    std::vector<std::pair<std::string, Vector2>> Sizes;
    std::istringstream Table(ReadText(Program::Get().GetResource("Assets/Cards.txt")));
    for (std::string Line; std::getline(Table, Line);)
    {
        std::istringstream Row(Line);
        std::string Pattern;
        Vector2 Size;
        if (Row >> Pattern >> Size.X >> Size.Y)
        {
            Sizes.emplace_back(Pattern, Size);
        }
    }
    return Sizes;
}

// The size of a missing picture, from the first row that fits its name.
static Vector2 GetSize(const std::string& Path)
{
    static const auto Sizes = ReadSizes();
    const std::string Name = GetName(Path);
    const auto Fits = [&](const std::string& Pattern) {
        return Pattern.ends_with('*') ? Name.starts_with(Pattern.substr(0, Pattern.size() - 1)) : Name == Pattern;
    };
    const auto Found = std::ranges::find_if(Sizes, Fits, &std::pair<std::string, Vector2>::first);
    return Found == Sizes.end() ? Vector2{1920.0, 1080.0} : Found->second;
}

[[maybe_unused]] static const bool bAreSet = [] {
    StandIns::Draw = Draw;
    StandIns::GetSize = GetSize;
    StandIns::Fonts = {
        {"Caveat-SemiBold_Album.ttf", {{"DancingScript-Regular.otf", "segoepr.ttf", "Noteworthy.ttc", "DancingScript-Regular.ttf"}}},
        {"kraskario.regular.ttf", {{}, 1.0 / TextRectComponent::GetFontFactor("kraskario.regular.ttf")}},
    };
    return true;
}();
