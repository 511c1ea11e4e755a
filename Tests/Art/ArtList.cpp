/*
 * Walks a tree of nodes as if drawing it, but notes paths, sizes and places instead of painting,
 * then turns the notes into lines for the art that needs work. LookAt clears Sights and starts
 * Visit, where a node's OnDraw comes back through Picture or Mesh with the node's state in Now;
 * FindCovered then compares the sights by depth. All gathers the findings of successive looks, so
 * GetLines belongs after the last one: what is hidden in one state may be seen in another.
 */
#include "Tests/Art/ArtList.h"

#include "Engine/Draw/StandIns.h"
#include "Engine/System/Files.h"
#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Components/VideoComponent.h"
#include "Scripts/Game.h"
#include "Scripts/Manager/Languages.h"
#include "Scripts/Scene/Base2D.h"

#include <algorithm>
#include <cmath>
#include <set>

constexpr Vector2 WholeView{1920.0, 1080.0};
constexpr int LargestSide = 4096;     // that all phones take
constexpr double LargestArea = 8.0e6; // 32 MB of their memory

static double GetArea(Vector2 Size)
{
    return Size.X * Size.Y;
}

static Rect GetCommon(Rect One, Rect Other)
{
    const Vector2 Start{std::max(One.Position.X, Other.Position.X), std::max(One.Position.Y, Other.Position.Y)};
    const Vector2 End{std::min(One.End().X, Other.End().X), std::min(One.End().Y, Other.End().Y)};
    // Rects that lie apart would get a negative width and height, whose product is a positive
    // area. Cut off at 0, they share nothing.
    return {Start, {std::max(End.X - Start.X, 0.0), std::max(End.Y - Start.Y, 0.0)}};
}

static Rect GetBoth(Rect One, Rect Other)
{
    const Vector2 Start{std::min(One.Position.X, Other.Position.X), std::min(One.Position.Y, Other.Position.Y)};
    const Vector2 End{std::max(One.End().X, Other.End().X), std::max(One.End().Y, Other.End().Y)};
    return {Start, End - Start};
}

// GetCardSize takes the former function before the body replaces it; otherwise the lambda would
// call itself. The lambda holds the address of this list, which therefore has to stay where it is.
ArtList::ArtList() : GetCardSize(StandIns::GetSize)
{
    StandIns::bPassForArt = true;
    StandIns::GetSize = [this](const std::string& Path) { // each missing picture is asked for its size
        const auto [Known, bIsNew] = All.try_emplace(Path);
        bKnowsMore |= bIsNew;
        return Known->second.CardSize = GetCardSize(Path);
    };
}

// Puts the former function back, since the lambda would otherwise go on writing to a list that is
// gone.
ArtList::~ArtList()
{
    StandIns::bPassForArt = false;
    StandIns::GetSize = GetCardSize;
}

// Looking

void ArtList::LookAt(const Node& Start)
{
    bKnowsMore = false;
    Sights.clear();
    Visit(Start, {.State = {.Place = Start.GetParent() ? Start.GetParent()->GetTransformForChildren() : Transform()}});
    // Stable, so that pictures of the same depth keep the order in which the tree draws them.
    // FindCovered takes whatever comes later as lying above.
    std::ranges::stable_sort(Sights, {}, [](const Sight& Each) { return Each.At.Depth; });
    for (std::size_t Index = 0; Index < Sights.size(); ++Index)
    {
        FindCovered(Sights[Index], std::span(Sights).subspan(Index + 1));
    }
}

void ArtList::Visit(const Node& Start, Spot At)
{
    if (Start.IsGone())
    {
        return;
    }
    At.State.Place = Start.IgnoresParentTransform() ? Start.GetLocalTransform() : At.State.Place * Start.GetLocalTransform();
    // An invisible node is still walked, with an alpha of 0: the size of its art gets noted, while
    // FindCovered leaves it out.
    At.State.Tint.A *= Start.IsVisible() ? Start.GetAlpha() : 0.0f;
    At.State.Mode = Start.GetBlend() == Blend::Inherit ? At.State.Mode : Start.GetBlend();
    At.Depth += Start.GetDepth();
    At.Screen = dynamic_cast<const Base2D*>(&Start) ? &Start : At.Screen;
    // Gathers the scale of image components alone, which Picture divides out again, so art that is
    // enlarged by them is noted at its plain size.
    At.Lift = dynamic_cast<const ImageComponent*>(&Start) ? At.Lift * Start.GetScale() : At.Lift;
    Now = At;
    Start.OnDraw(*this);
    if (const auto* Shown = dynamic_cast<const VideoComponent*>(&Start); Shown && Shown->BaseVideo->HasFile())
    {
        const Rect Area = Shown->GetComponentDimension().Vector4QLMToRect();
        Note(Shown->BaseVideo->GetPath(), Area.Size);
        Sights.push_back({Shown->BaseVideo->GetPath(), Now, Area});
    }
    Start.OnDrawChildren(At.State);
    // OnDrawChildren may have put a mask into the state for the children. MaskPlace leads from the
    // screen to the mask, so the scale of its inverse gives the mask's size in pixels.
    if (At.State.Mask != Now.State.Mask)
    {
        Note(At.State.Mask->GetPath(), At.State.MaskPlace.Inverse().Scale());
    }
    for (const auto& Child : Start.GetChildren())
    {
        Visit(*Child, At);
    }
}

void ArtList::Note(const std::string& Path, Vector2 Size, IntPair Sheet)
{
    Art& Shown = All[Path];
    Shown.Size = GetArea(Size) > GetArea(Shown.Size) ? Size : Shown.Size;
    Shown.Sheet = Sheet;
}

// The columns and rows of a sheet of which one frame is such a part.
static IntPair GetSheet(Vector2 Frame)
{
    // A part of 0.25 x 0.5 gives 4 columns and 2 rows. Mirrored parts have negative sizes, hence
    // the absolute values.
    return {static_cast<int>(std::lround(1.0 / std::abs(Frame.X))), static_cast<int>(std::lround(1.0 / std::abs(Frame.Y)))};
}

void ArtList::Picture(Texture& Source, Rect Target, Rect Part)
{
    const IntPair Sheet = GetSheet(Part.Size);
    const Vector2 Size = Target.Size * Now.State.Place.Scale();
    Note(Source.GetPath(), Size / Now.Lift, Sheet);

    const Vector2 Middle = Part.Centre(); // also of a mirrored one
    // Frames count row by row from 0: in a sheet of 4 x 2, a middle at 0.625 and 0.75 gives 1 * 4
    // + 2 = 6.
    const int Frame = static_cast<int>(Middle.Y * Sheet.Y) * Sheet.X + static_cast<int>(Middle.X * Sheet.X);
    const bool bIsLarge = GetArea(Size) > 0.5 * GetArea(WholeView); // smaller things are cut out anyway
    const bool bIsPlain = !Now.State.Mask && (Now.State.Mode == Blend::Inherit || Now.State.Mode == Blend::Normal);
    Sights.push_back({Source.GetPath(), Now, {Now.State.Place * Target.Centre() - Size * 0.5, Size}, Frame, bIsLarge && bIsPlain});
}

// Each particle is a frame, as high as its picture will make it: here a square. What is bent has other triangles.
void ArtList::Mesh(Texture* Source, std::span<const Vertex> Vertices)
{
    // Six vertices make a frame, the first three being its top left, top right and bottom right.
    // No sight is added here, so particles neither cover nor get covered.
    for (std::size_t First = 0; Source && First + 6 <= Vertices.size(); First += 6)
    {
        const Vertex& TopLeft = Vertices[First];
        const Vertex& TopRight = Vertices[First + 1];
        const Vertex& BottomRight = Vertices[First + 2];
        if (TopRight.Source.X == BottomRight.Source.X)
        {
            const double Width = (Now.State.Place * TopRight.Position - Now.State.Place * TopLeft.Position).Length();
            Note(Source->GetPath(), {Width, Width}, GetSheet(BottomRight.Source - TopLeft.Source));
        }
    }
}

// What is covered now may be seen in another state, so this only takes notes.
void ArtList::FindCovered(const Sight& Lower, std::span<const Sight> Above)
{
    const Rect Seen = GetCommon(Lower.Area, {{}, WholeView});
    if (Lower.At.State.Tint.A <= 0.0f || GetArea(Seen.Size) <= 0.0)
    {
        return;
    }
    const Sight* Cover = nullptr; // the largest
    for (const Sight& Each : Above)
    {
        // A cover has to be on the same screen, at least as opaque as what it hides, from another
        // file, and over more than 99% of the visible part, which forgives rounding at the edges.
        // The added 1.0 keeps the lower of two covers that are equally large.
        if (Each.bCovers && !Each.Path.empty() && Each.At.Screen == Lower.At.Screen && Each.At.State.Tint.A >= Lower.At.State.Tint.A &&
            Each.Path != Lower.Path && GetArea(GetCommon(Each.Area, Seen).Size) > 0.99 * GetArea(Seen.Size) &&
            (!Cover || GetArea(Each.Area.Size) > GetArea(Cover->Area.Size) + 1.0))
        {
            Cover = &Each;
        }
    }
    if (!Cover)
    {
        All[Lower.Path].bIsSeen = true;
        return;
    }
    // In fractions of the cover, so that it holds for a file of any resolution: 100 pixels at 900
    // in a cover 1920 wide become 0.052 at 0.469.
    const Rect Part{(Seen.Position - Cover->Area.Position) / Cover->Area.Size, Seen.Size / Cover->Area.Size};
    const auto [Known, bIsNew] = All[Cover->Path].Behind.try_emplace(Lower.Path, Part);
    Known->second = GetBoth(Known->second, Part);
}

// Positions have to come in order from 0, since a file's list grows only while it has an entry for
// each position before. With the frames 0, 1, 2, 0 it ends at three: the fourth look adds nothing,
// and from then on the list is too short. A picture that doesn't change keeps one entry, which
// Describe passes over.
void ArtList::LookAtPosition(const Node& Lock, int Position)
{
    LookAt(Lock);
    std::map<std::string, std::set<int>> Shown;
    for (const Sight& Each : Sights)
    {
        Shown[Each.Path].insert(Each.Frame);
    }
    for (const auto& [Path, Frames] : Shown)
    {
        std::vector<int>& Known = All[Path].Positions;
        const int Frame = *Frames.begin();
        const bool bCameRound = static_cast<int>(Known.size()) < Position || std::ranges::find(Known, Frame) != Known.end();
        if (!bCameRound && Frames.size() == 1) // what lies there several times, on other frames, doesn't show the position
        {
            Known.push_back(Frame);
        }
    }
}

// Telling

static std::string Join(long First, long Second)
{
    return std::to_string(First) + " x " + std::to_string(Second);
}

// The lookup in All can't fail, because whatever gets into Behind went through Note first. bIsSeen
// is read only now, since any look up to this moment may have set it.
std::vector<std::string> ArtList::GetHidden(const Art& Shown) const
{
    std::vector<std::string> Hidden;
    for (const auto& [Path, Part] : Shown.Behind)
    {
        if (!All.at(Path).bIsSeen)
        {
            Hidden.push_back(Path);
        }
    }
    return Hidden;
}

std::string ArtList::Describe(const Art& Shown) const
{
    std::string Told;
    const bool bHasCard = Shown.CardSize != Vector2() && Shown.CardSize != WholeView; // made for the longest texts in any language
    if (const Vector2 Size = bHasCard ? Shown.CardSize : Shown.Size; Size != Vector2())
    {
        const IntPair Largest{LargestSide / Shown.Sheet.X, LargestSide / Shown.Sheet.Y};
        const double InAll = GetArea(Size) * Shown.Sheet.X * Shown.Sheet.Y;
        // Shrinks a frame until the whole sheet keeps to both limits. With 4 x 2 frames of 1920 x
        // 1080, a frame may be 1024 x 2048 at most, so the share is 1024 / 1920 = 0.53 and the
        // line says 1024 x 576.
        const double Share = std::min({1.0, Largest.X / Size.X, Largest.Y / Size.Y, std::sqrt(LargestArea / InAll)});
        Told += ", fills " + Join(std::lround(Size.X * Share), std::lround(Size.Y * Share)) + " pixels";
    }
    if (Shown.Sheet != IntPair{1, 1})
    {
        Told += ", has " + Join(Shown.Sheet.X, Shown.Sheet.Y) + " frames";
    }
    if (Shown.Positions.size() > 1)
    {
        Told += ", has its positions from 0 on in the frames";
        for (const int Frame : Shown.Positions)
        {
            Told += " " + std::to_string(Frame);
        }
    }
    return Told + (GetHidden(Shown).empty() ? "" : ", needs holes for what lies behind it");
}

std::string ArtList::FindFaults(const std::filesystem::path& File, const Art& Shown) const
{
    std::string Told;
    // Where no image size can be read, as with a film, 0 x 0 passes both of the checks below.
    const IntPair Size = ReadImageSize(File).value_or(IntPair{});
    if (Size.X % Shown.Sheet.X != 0 || Size.Y % Shown.Sheet.Y != 0)
    {
        Told += ", can't be divided into its frames with " + Join(Size.X, Size.Y) + " pixels";
    }
    if (std::max(Size.X, Size.Y) > LargestSide)
    {
        Told += ", is too large for some phones";
    }
    const std::vector<std::string> Hidden = GetHidden(Shown);
    const std::optional<Image> Pixels = Hidden.empty() ? std::nullopt : LoadImageFile(File);
    for (const std::string& Path : Hidden)
    {
        const Rect Part = Shown.Behind.at(Path);
        // Rounded inwards, so that pixels lying partly outside the hidden part don't count.
        const Vector2 Start{std::ceil(Part.Position.X * Size.X), std::ceil(Part.Position.Y * Size.Y)};
        const IntPair Inside{static_cast<int>(Part.End().X * Size.X - Start.X), static_cast<int>(Part.End().Y * Size.Y - Start.Y)};
        if (Pixels && IsOpaque(CopyPart(*Pixels, {Start, Vector2(Inside.X, Inside.Y)}, Inside)))
        {
            Told += ", hides " + ToText(ToPath(Path).filename());
        }
    }
    return Told;
}

std::vector<std::string> ArtList::GetLines() const
{
    const std::filesystem::path Folder = FindGameFolder();
    const auto IsThere = [&](const std::string& Path) {
        const std::filesystem::path File = Folder / ToPath(Path);
        return Path.ends_with(".ogv") ? std::filesystem::exists(File) : ReadImageSize(File).has_value();
    };
    std::vector<std::string> Lines;
    const auto Add = [&](const std::string& Path, const std::string& Told) {
        Lines.push_back(Path + (Told.empty() ? "" : ":" + Told.substr(1)));
    };
    for (const auto& [Path, Shown] : All)
    {
        if (Path.empty()) // what the game has made itself
        {
            continue;
        }
        const std::string Told = Describe(Shown);
        const std::size_t Language = Path.find("_English");
        if (!IsThere(Path))
        {
            Add(Path, Told + (Language == std::string::npos ? "" : ", needs one for each language"));
            continue;
        }
        if (const std::string Faults = FindFaults(Folder / ToPath(Path), Shown); !Faults.empty())
        {
            Add(Path, Told + Faults);
        }
        for (const GameLanguage& Each : GlobalAllLanguages)
        {
            std::string Other = Path;
            // Puts the language's name in place of the 7 letters after the underscore. Other keeps
            // the new path for Add; a path without a language stops before the replacement.
            if (Language != std::string::npos && !IsThere(Other.replace(Language + 1, 7, Each.Name)))
            {
                Add(Other, Told);
            }
        }
    }
    return Lines;
}
