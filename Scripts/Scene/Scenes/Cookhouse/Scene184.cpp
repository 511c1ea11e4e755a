/*
 * Lets the player lay the tracing paper on the scratched table and slide it about. Paper holds its
 * middle: Arrive reads it from the saved text, and from then on Lay alone changes it, keeping it
 * in bounds and saving it. Build draws the paper from it, so Arrive has to come first.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

#include <algorithm>
#include <cmath>
#include <sstream>

// The scratched top of the table. With the tracing paper in the right place on it, the two tell the dials of the outhouse.
class Scene184 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene184() : BaseAct2CookhouseInteriorScenes({.SceneNum = 184, .BackSceneNum = 180, .OffsetBiasY = 0.4, .bShouldAutoLoadImage = false})
    {
        bIsPuzzleScene = true;
    }

    void Arrive() override { Paper = Read(GetValueFromPuzzle("s184_paper").As<std::string>()); }

    void Build() override
    {
        // Automatic image loading is off in the constructor, so the background is drawn here,
        // beneath the rest.
        Base();
        if (!IsHard())
        {
            for (const char* Corner : {"corner1", "corner2"})
            {
                Picture(Corner, {.Fades = {.In = 0.5, .Course = Curve::Cubic, .Out = 0.25}});
            }
        }
        if (Is("2_TracingPaper", "placed")) { ShowPaper(); }
        else
        {
            Target("Scene184Background", {{"item_tp", [this] { PlacePaper(); }}, {AnyOther, Say("INGAMETEXT_422")}});
        }
    }

    // Lays the paper right.
    void SolvePuzzle() override
    {
        if (IsBusy()) { return; }
        const double Distance = (Paper - Solutions::TracingPaper).Length();
        if (!Is("2_TracingPaper", "placed")) { Say("INGAMETEXT_650")(); }
        else if (Distance < 0.0075) { Say("INGAMETEXT_875")(); }
        else
        {
            const double Way = Layout::GetDistance(Paper, Solutions::TracingPaper);
            // Up to 0.1 away the paper takes 0.3 seconds, from 0.5 on 0.85; a distance of 0.3
            // gives 0.3 + 0.55 * 0.5 = 0.575.
            const double Seconds = 0.3 + 0.55 * std::clamp((Way - 0.1) / 0.4, 0.0, 1.0);
            LockFor(Seconds + 0.2);
            BusyFor(Seconds + 0.2);
            // Lay clamps this point too, so the solution has to lie between TopLeft and
            // BottomRight.
            Lay(Solutions::TracingPaper);
            Rebuild(Seconds);
        }
    }

private:
    // Where the middle of the paper can lie.
    static constexpr Vector2 TopLeft{0.15, 0.085};
    static constexpr Vector2 BottomRight{1.0 / 1.08, 1.0 / 1.085};

    void ShowPaper()
    {
        const Placement Place = Placement::Around(Paper, {0.425, 0.95});
        Picture("paper", Place, {.Alpha = 0.98});
        Drag("paper_button", Place,
             {.Carries = {"paper"}, .Within = {TopLeft, BottomRight}, .Dropped = [this](const Held& Now) { Lay(Now.Point); }});
    }

    void PlacePaper()
    {
        // Laid before the value becomes placed, so that the paper first shows up where the player
        // put it.
        Lay(GetLeadingTopForXY(GetLastEventLocation()));
        Use({.Gives = {{"2_TracingPaper", "placed"}}, .Sounds = {{"sfx_paper_turn_01", 0.4}}})();
    }

    void Lay(Vector2 Point)
    {
        Paper = {std::clamp(Point.X, TopLeft.X, BottomRight.X), std::clamp(Point.Y, TopLeft.Y, BottomRight.Y)};
        // Three decimals are kept: 0.62345 becomes 0.623. The shift of at most 0.0005 on each axis
        // is far below the 0.0075 in SolvePuzzle.
        const auto ToText = [](double Share) { return Value(std::round(1000.0 * Share) / 1000.0).ToText(); };
        SetValueInPuzzle("s184_paper", ToText(Paper.X) + "_" + ToText(Paper.Y));
    }

    // The middle of the table where the text is no pair of numbers, such as "0.62_0.51".
    static Vector2 Read(const std::string& Saved)
    {
        std::istringstream Pair(Saved);
        Vector2 Point;
        char Line = 0;
        // The first number ends at the separator, which Line takes up whatever it is. An empty
        // text fails here, and 1.2_0.5 fails the range check below; both give the middle.
        const bool bIsPair = bool(Pair >> Point.X >> Line >> Point.Y);
        const bool bIsOnTable = Point.X >= 0.0 && Point.X <= 1.0 && Point.Y >= 0.0 && Point.Y <= 1.0;
        return bIsPair && bIsOnTable ? Point : Vector2{0.5, 0.5};
    }

    Vector2 Paper; // its middle
};
template struct SceneEntry<Scene184, 184>;
