#include "Engine/Draw/Font.h"

#include "Engine/Draw/Canvas.h"
#include "Engine/Draw/StandIns.h"
#include "Engine/System/Console.h"
#include "Engine/System/Files.h"
#include "Engine/System/Program.h"

#include <SDL_ttf.h>

#include <algorithm>
#include <cmath>
#include <limits>
#include <map>
#include <stdexcept>
#include <unordered_map>

// The character at a place of a text in UTF-8; the place moves behind it.
static char32_t ReadCharacter(std::string_view Text, std::size_t& At)
{
    const auto First = static_cast<unsigned char>(Text[At++]);
    if (First < 0xC0)
    {
        return First;
    }
    char32_t Character = First & (First < 0xE0 ? 0x1F : First < 0xF0 ? 0x0F : 0x07);
    while (At < Text.size() && (Text[At] & 0xC0) == 0x80)
    {
        Character = Character << 6 | (Text[At++] & 0x3F);
    }
    return Character;
}

static char32_t PeekCharacter(std::string_view Text, std::size_t At)
{
    return At < Text.size() ? ReadCharacter(Text, At) : 0;
}

int CountCharacters(std::string_view Text)
{
    return static_cast<int>(std::ranges::count_if(Text, [](char Byte) { return (Byte & 0xC0) != 0x80; }));
}

static bool IsEastAsian(char32_t Character)
{
    return (Character >= 0x2E80 && Character < 0xE000) || (Character >= 0xF900 && Character < 0xFFF0);
}

// Whether a line may end between two characters.
static bool MayBreak(char32_t Previous, char32_t Next, Wrap Wrapping)
{
    static constexpr std::u32string_view NeverFirst = U"、。，．！？：；）」』】》〉ー々…・ぁぃぅぇぉっゃゅょァィゥェォッャュョ";
    static constexpr std::u32string_view NeverLast = U"（「『【《〈";

    if (Wrapping == Wrap::Anywhere)
    {
        return true;
    }
    if (Next == ' ' || NeverFirst.find(Next) != NeverFirst.npos || NeverLast.find(Previous) != NeverLast.npos)
    {
        return false;
    }
    return Previous == ' ' || IsEastAsian(Previous) || IsEastAsian(Next);
}

// Whether no word goes on from one character to the next. In Japanese, which has no blanks, most words end in hiragana and begin in
// another script.
static bool IsBetweenWords(char32_t Previous, char32_t Next)
{
    static constexpr std::u32string_view Ends = U" 、。，．！？：；）」』】》〉を";
    const auto IsHiragana = [](char32_t Character) { return Character >= 0x3041 && Character <= 0x309F; };
    return Ends.find(Previous) != Ends.npos || (IsHiragana(Previous) && !IsHiragana(Next));
}

// The font files by name that come with the game, or else lie wherever the system keeps them.
static const std::map<std::string, std::filesystem::path>& GetInstalledFonts()
{
    static const auto Installed = [] {
        namespace fs = std::filesystem;
        std::map<std::string, fs::path> Found;
        for (const fs::path& Folder :
             std::initializer_list<fs::path>{Program::Get().GetResource("Assets/Fonts"), "/usr/share/fonts", "/usr/local/share/fonts",
                                             "/Library/Fonts", "/System/Library/Fonts", "/system/fonts", "C:/Windows/Fonts"})
        {
            std::error_code Error;
            for (fs::recursive_directory_iterator Entry(Folder, fs::directory_options::skip_permission_denied, Error), End;
                 !Error && Entry != End; Entry.increment(Error))
            {
                Found.emplace(ToText(Entry->path().filename()), Entry->path());
            }
        }
        return Found;
    }();
    return Installed;
}

// What stands in for a missing font, in the order of preference: the first name is Debian's, the others are those of other systems.
using StandIn = std::vector<const char*>;
static const StandIn Serif{"OldStandard-Regular.ttf", "OldStandard-Regular.otf", "georgia.ttf", "Georgia.ttf", "NotoSerif-Regular.ttf"};
static const StandIn EastAsian{"DroidSansFallbackFull.ttf", "msyh.ttc", "PingFang.ttc", "Hiragino Sans GB.ttc", "NotoSansCJK-Regular.ttc"};
static const StandIn Signs{"DejaVuSans.ttf", "seguisym.ttf", "Apple Symbols.ttf"}; // circles, stars and the like

struct Font::Inner
{
    // Measures are taken once, at this size, and hold for every size in proportion.
    static constexpr int MeasuredSize = 256;
    static constexpr int PageSize = 1024;

    struct Face
    {
        TTF_Font* Handle;
        int Size;
    };

    struct Letter
    {
        Texture* Page;
        Rect Part; // of the page, as fractions
        Rect Area; // from the pen on the base line
    };

    ~Inner()
    {
        for (const Face& Each : Faces)
        {
            TTF_CloseFont(Each.Handle);
        }
    }

    bool Open(const std::filesystem::path& Path)
    {
        TTF_Font* Handle = TTF_OpenFont(ToText(Path).c_str(), MeasuredSize);
        if (Handle)
        {
            TTF_SetFontHinting(Handle, TTF_HINTING_NONE);
            Faces.push_back({Handle, MeasuredSize});
        }
        return Handle;
    }

    void Open(const StandIn& Names)
    {
        for (const char* Name : Names)
        {
            const auto Found = GetInstalledFonts().find(Name);
            if (Found != GetInstalledFonts().end() && Open(Found->second))
            {
                return;
            }
        }
    }

    // The first font that has the character, in a size.
    TTF_Font* GetFace(char32_t Character, int Size)
    {
        const auto Found = std::ranges::find_if(Faces, [&](const Face& Each) { return TTF_GlyphIsProvided32(Each.Handle, Character); });
        if (Found == Faces.end())
        {
            ReportMissing("letter " + ToText(std::u32string(1, Character)) + " in any font");
        }
        Face& Chosen = Found == Faces.end() ? Faces.front() : *Found;
        if (Chosen.Size != Size)
        {
            TTF_SetFontSize(Chosen.Handle, Size);
            Chosen.Size = Size;
        }
        return Chosen.Handle;
    }

    // How far the pen moves from the beginning of a character to that of the next one, as a share of the size. They are moved together
    // where their shapes ask for it.
    double GetAdvance(char32_t Character, char32_t Next)
    {
        const auto [Entry, bNew] = Advances.try_emplace(std::uint64_t{Character} << 32 | Next);
        if (bNew)
        {
            TTF_Font* Face = GetFace(Character, MeasuredSize);
            int Advance = 0;
            TTF_GlyphMetrics32(Face, Character, nullptr, nullptr, nullptr, nullptr, &Advance);
            if (Next && TTF_GlyphIsProvided32(Face, Next))
            {
                Advance += TTF_GetFontKerningSizeGlyphs32(Face, Character, Next);
            }
            Entry->second = static_cast<double>(Advance) / MeasuredSize;
        }
        return Entry->second;
    }

    const Letter& GetLetter(char32_t Character, int Size)
    {
        const auto [Entry, bNew] = Letters.try_emplace(std::uint64_t{Character} << 32 | static_cast<std::uint32_t>(Size));
        if (bNew)
        {
            Entry->second = DrawLetter(Character, Size);
        }
        return Entry->second;
    }

    Letter DrawLetter(char32_t Character, int Size)
    {
        TTF_Font* Face = GetFace(Character, Size);
        int Left = 0, Right = 0, Bottom = 0, Top = 0;
        TTF_GlyphMetrics32(Face, Character, &Left, &Right, &Bottom, &Top, nullptr);
        SDL_Surface* Drawn = TTF_RenderGlyph32_Blended(Face, Character, {255, 255, 255, 255});
        if (!Drawn || Right <= Left || Top <= Bottom)
        {
            SDL_FreeSurface(Drawn);
            return {};
        }

        // The surface holds the whole line's height; what lies left of the pen or above the line has moved it. An empty border of one
        // pixel keeps neighbours on the page apart.
        Image Cut(Right - Left + 2, Top - Bottom + 2);
        const int FirstX = std::max(Left, 0);
        const int FirstY = std::max(TTF_FontAscent(Face) - Top, 0);
        for (int Y = 0; Y < std::min(Top - Bottom, Drawn->h - FirstY); ++Y)
        {
            const auto* Row = reinterpret_cast<const Uint32*>(static_cast<const char*>(Drawn->pixels) + (Y + FirstY) * Drawn->pitch);
            for (int X = 0; X < std::min(Right - Left, Drawn->w - FirstX); ++X)
            {
                std::fill_n(Cut.At(X + 1, Y + 1), 4, static_cast<std::uint8_t>(Row[X + FirstX] >> 24));
            }
        }
        SDL_FreeSurface(Drawn);

        const IntPair Corner = FindPlace({Cut.Width, Cut.Height});
        Texture& Page = *Pages.back();
        Page.Update(Cut, Corner);
        const Vector2 Extent(Cut.Width, Cut.Height);
        return {&Page, {Vector2(Corner.X, Corner.Y) / Page.GetSize(), Extent / Page.GetSize()}, {Vector2(Left - 1, -Top - 1), Extent}};
    }

    // Letters fill the last page row by row.
    IntPair FindPlace(IntPair Needed)
    {
        if (!Pages.empty() && Free.X + Needed.X > Pages.back()->GetSize().X)
        {
            Free = {0, Free.Y + RowHeight};
            RowHeight = 0;
        }
        if (Pages.empty() || Free.Y + Needed.Y > Pages.back()->GetSize().Y)
        {
            Pages.push_back(Texture::FromImage(Image(std::max(PageSize, Needed.X), std::max(PageSize, Needed.Y))));
            Free = {};
            RowHeight = 0;
        }
        const IntPair Found = Free;
        Free.X += Needed.X;
        RowHeight = std::max(RowHeight, Needed.Y);
        return Found;
    }

    double Scale = 1.0;      // makes a stand-in look as large as the missing font
    double LineHeight = 0.0; // as a share of the size, like the base line's distance from the line's top
    double BaseLine = 0.0;
    std::vector<Face> Faces; // the font itself and those that have the characters it lacks
    std::unordered_map<std::uint64_t, double> Advances;
    std::unordered_map<std::uint64_t, Letter> Letters;
    std::vector<std::shared_ptr<Texture>> Pages;
    IntPair Free;
    int RowHeight = 0;
};

Font::Font(std::unique_ptr<Inner> PassedInner) : Held(std::move(PassedInner)) {}

Font::~Font() = default;

std::shared_ptr<Font> Font::Load(const std::string& FileName)
{
    static std::map<std::string, std::weak_ptr<Font>> Loaded;
    if (std::shared_ptr<Font> Known = Loaded[FileName].lock())
    {
        return Known;
    }
    if (!TTF_WasInit())
    {
        TTF_Init();
    }
    auto Opened = std::make_unique<Inner>();
    const std::filesystem::path File = Program::Get().GetResource("Assets/Fonts/" + FileName);
    if (!Opened->Open(File))
    {
        if (std::filesystem::is_regular_file(File))
        {
            Print("ERROR: the font can't be read: ", FileName);
        }
        const FontStandIn& Instead = StandIns::Fonts[FileName];
        Opened->Open(Instead.Names);
        Opened->Scale = Instead.Scale;
    }
    Opened->Open(Serif);
    Opened->Open(EastAsian);
    Opened->Open(Signs);
    if (Opened->Faces.empty())
    {
        throw std::runtime_error("there is no font to write with. Install the font Old Standard or DejaVu Sans.");
    }
    TTF_Font* First = Opened->Faces.front().Handle;
    const double Gap = TTF_FontLineSkip(First) - TTF_FontHeight(First);
    Opened->LineHeight = static_cast<double>(TTF_FontLineSkip(First)) / Inner::MeasuredSize;
    Opened->BaseLine = (Gap / 2.0 + TTF_FontAscent(First)) / Inner::MeasuredSize;
    std::shared_ptr<Font> New(new Font(std::move(Opened)));
    Loaded[FileName] = New;
    return New;
}

double Font::GetLineHeight(int Size) const
{
    return std::round(Held->LineHeight * Held->Scale * Size);
}

double Font::GetWidth(std::string_view Line, int Size)
{
    double Width = 0.0;
    for (std::size_t At = 0; At < Line.size();)
    {
        const char32_t Character = ReadCharacter(Line, At);
        Width += Held->GetAdvance(Character, PeekCharacter(Line, At));
    }
    return Width * Held->Scale * Size;
}

std::vector<std::string_view> Font::BreakLines(std::string_view Text, int Size, double Width, Wrap Wrapping)
{
    const double Room = Wrapping == Wrap::None ? std::numeric_limits<double>::infinity() : (Width + 0.5) / (Held->Scale * Size);
    std::vector<std::string_view> Lines;
    const auto EndLine = [&](std::size_t Start, std::size_t End) {
        const std::string_view Line = Text.substr(Start, End - Start);
        Lines.push_back(Line.substr(0, Line.find_last_not_of(' ') + 1));
    };

    const auto CountLines = [&](std::size_t From) { // that follow up to the text's next own line end
        double Rest = 0.0;
        for (std::size_t At = From; At < Text.size() && Text[At] != '\n';)
        {
            const char32_t Character = ReadCharacter(Text, At);
            Rest += Held->GetAdvance(Character, PeekCharacter(Text, At));
        }
        return std::ceil(Rest / Room);
    };

    std::size_t Start = 0;     // of the present line
    std::size_t Break = 0;     // the last place where it may end
    std::size_t Word = 0;      // the last one between words
    double LengthToWord = 0.0; // of what stands before that
    double Length = 0.0;       // of what stands in the line
    char32_t Previous = '\n';  // the last character in it
    for (std::size_t At = 0; At < Text.size();)
    {
        const std::size_t Here = At;
        const char32_t Character = ReadCharacter(Text, At);
        if (Character == '\n')
        {
            EndLine(Start, Here);
            Start = Break = Word = At;
            Length = 0.0;
            continue;
        }
        if (Here > Start && MayBreak(Previous, Character, Wrapping))
        {
            Break = Here;
            if (Wrapping == Wrap::Words && IsBetweenWords(Previous, Character))
            {
                Word = Here;
                LengthToWord = Length;
            }
        }
        Length += Held->GetAdvance(Character, PeekCharacter(Text, At));
        Previous = Character;
        if (Length > Room && Character != ' ' && Here > Start)
        {
            // Only Chinese and Japanese words may be cut, where whole ones would leave much room or take a line more.
            const bool bKeepsWord = Word > Start && (LengthToWord > 0.7 * Room || CountLines(Word) <= CountLines(Break));
            At = bKeepsWord ? Word : Break > Start ? Break : Here;
            EndLine(Start, At);
            Start = Break = Word = At;
            Length = 0.0;
        }
    }
    EndLine(Start, Text.size());
    return Lines;
}

void Font::Draw(Canvas& Target, std::string_view Line, int Size, Vector2 TopLeft, Colour Ink, const std::optional<Rect>& Clip)
{
    const double Height = Held->Scale * Size;
    const double BaseLine = std::round(TopLeft.Y + Held->BaseLine * Height);
    double Pen = TopLeft.X;
    for (std::size_t At = 0; At < Line.size();)
    {
        const char32_t Character = ReadCharacter(Line, At);
        const Inner::Letter& Letter = Held->GetLetter(Character, static_cast<int>(Height));
        const Vector2 Start = Vector2(std::round(Pen), BaseLine) + Letter.Area.Position;
        Pen += Held->GetAdvance(Character, PeekCharacter(Line, At)) * Height;

        Vector2 From = Start;
        Vector2 To = Start + Letter.Area.Size;
        if (Clip)
        {
            From = {std::max(From.X, Clip->Position.X), std::max(From.Y, Clip->Position.Y)};
            To = {std::min(To.X, Clip->End().X), std::min(To.Y, Clip->End().Y)};
        }
        if (From.X < To.X && From.Y < To.Y)
        {
            const auto Corner = [&](double X, double Y) {
                const Vector2 Point(X, Y);
                return Vertex{Point, Letter.Part.Position + (Point - Start) / Letter.Area.Size * Letter.Part.Size, Ink};
            };
            const Vertex Corners[]{Corner(From.X, From.Y), Corner(To.X, From.Y), Corner(From.X, To.Y),
                                   Corner(From.X, To.Y),   Corner(To.X, From.Y), Corner(To.X, To.Y)};
            Target.Mesh(Letter.Page, Corners);
        }
    }
}
