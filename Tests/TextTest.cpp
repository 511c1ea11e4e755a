/*
 * Tests how texts get from a file to the screen: fonts and line breaks, the table of translations,
 * and the measures and pixels of a label. The tests of the fixture load a small table or set a
 * label's text, and some choose a language before they compare. Drawing needs the offscreen
 * display, because the last test looks for bright pixels in the finished image.
 */
#include "Engine/Draw/Label.h"
#include "Engine/System/Console.h"
#include "Scripts/Paper/Notes.h"
#include "Tests/TestProgram.h"

#include <algorithm>
#include <fstream>
#include <gtest/gtest.h>

TEST(Font, TellsOfAFileThatCannotBeRead)
{
    // Declared before the program, so the folder is deleted only after the program is gone.
    const TemporaryFolder Folder;
    std::filesystem::create_directories(Folder.Path / "Assets/Fonts");
    ReplaceFile(Folder.Path / "Assets/Fonts/damaged.ttf", "no font");
    ReplaceFile(Folder.Path / "Assets/Texts.tsv", "");
    const Program Game({.UserFolder = Folder.Path, .ResourceFolder = Folder.Path, .ShownOn = Display::None, .bPlaysSound = false});
    const ConsoleCapture Console;
    EXPECT_GT(Font::Load("damaged.ttf")->GetLineHeight(10), 0.0); // another one stands in
    EXPECT_TRUE(Console.Has("ERROR: the font can't be read: damaged.ttf"));
}

TEST(Font, BreaksLinesAsEachScriptDoes)
{
    const TestProgram Run;
    const auto Letters = Font::Load("");
    using Lines = std::vector<std::string_view>;
    // The limit is measured from Fitting in the same font and size, so the expected lines are the
    // same for 12 and 55. With room for "mmm", a word of seven letters is cut into 3, 3 and 1. The
    // space at a break belongs to neither line, but an empty line in the text is kept.
    struct
    {
        Wrap Wrapping;
        std::string_view Text;
        std::string_view Fitting; // is as wide as a line may be
        Lines Expected;
    } Cases[] = {
        {Wrap::Words, "The river is near.", "The river ", {"The river", "is near."}},
        {Wrap::Words, "Река за старым лесом.", "Река за ста", {"Река за", "старым", "лесом."}},
        {Wrap::Words, "小路通向河边。", "小路通", {"小路通", "向河", "边。"}},
        {Wrap::Words, "古いトラックのナンバー", "古いトラックのナン", {"古いトラックの", "ナンバー"}},
        {Wrap::Words, "これはラジオアンテナ", "これはラジオア", {"これは", "ラジオアンテナ"}},
        {Wrap::Words, "とラジオアンテナ", "とラジオ", {"とラジオ", "アンテナ"}}, // else it would take a line more
        {Wrap::Words, "少し待って", "少し待", {"少し", "待って"}},               // no line begins with a small letter
        {Wrap::Words, "to mmmmmmm", "mmm", {"to", "mmm", "mmm", "m"}},
        {Wrap::Words, "one\n\ntwo", "one two", {"one", "", "two"}},
        {Wrap::Anywhere, "The river", "The r", {"The r", "iver"}},
        {Wrap::None, "The river", "The", {"The river"}},
    };
    for (const auto& [Wrapping, Text, Fitting, Expected] : Cases)
    {
        for (const int Size : {12, 55})
        {
            EXPECT_EQ(Letters->BreakLines(Text, Size, Letters->GetWidth(Fitting, Size), Wrapping), Expected) << Text << " " << Size;
        }
    }
}

class Texts : public testing::Test
{
protected:
    void LoadTable(const std::string& Content)
    {
        // The stream is a temporary that closes at the end of this statement, so the whole table
        // is on disk before Load reads it.
        std::ofstream(Run.Folder.Path / "texts") << Content;
        Run.Game.Texts.Load(Run.Folder.Path / "texts");
    }

    // The width of 320 matters: the drawing test expects text that isn't clipped to reach from
    // edge to edge.
    TestProgram Run{{320, 180}, "Windows", "en", Display::Offscreen};
};

TEST_F(Texts, ComeFromTheTableInThePresentLanguage)
{
    // The file holds a backslash and an n, which become a line break when the text is read. The
    // rows end with a carriage return too, and it must not stick to the last column, here
    // "Beenden".
    LoadTable("key\ten\tfr\tde\r\nEXIT_TEXT\tExit\tSortie\tBeenden\r\nTWO_LINES\tOne\\ntwo\t\tEins\r\nSHORT_ROW\tHere\r\n");
    // English stands in for an unknown language, for an empty cell (TWO_LINES in French) and for a
    // row that ends early (SHORT_ROW in German).
    struct
    {
        const char* Code;
        const char* Text;
        const char* Expected;
    } Cases[] = {
        {"en", "EXIT_TEXT", "Exit"},
        {"de", "EXIT_TEXT", "Beenden"},
        {"xx", "EXIT_TEXT", "Exit"},
        {"fr", "TWO_LINES", "One\ntwo"},
        {"de", "SHORT_ROW", "Here"},
        {"de", "Hello", "Hello"},
        {"de", "NO_SUCH_TEXT", "NO_SUCH_TEXT"},
    };
    const ConsoleCapture Console;
    for (const auto& [Code, Text, Expected] : Cases)
    {
        Run.Game.Texts.Choose(Code);
        EXPECT_EQ(Run.Game.Texts.Translate(Text), Expected) << Code;
    }
    // Both "Hello" and NO_SUCH_TEXT come back unchanged, but only the one that looks like a key is
    // reported.
    EXPECT_EQ(Console.Lines, std::vector<std::string>{"ERROR: missing text NO_SUCH_TEXT"});
}

TEST_F(Texts, OfCardsAreFoundByTheirEnglish)
{
    // This table has no keys: the English column is what is searched. Each # stands for a number,
    // which is carried over, so 10 and 3 turn up again in the German row.
    LoadTable("en\tde\nrow #, square #\tReihe #, Feld #\nstar\tStern\nTwo\\nlines\tZwei\\nZeilen\n");
    Run.Game.Texts.Choose("de");
    struct
    {
        const char* English;
        const char* Expected;
    } Cases[] = {
        {"row 10, square 3", "Reihe 10, Feld 3"},
        {"Two\nlines\n\n1: star ?\n⚪ X", "Zwei\nZeilen\n\n1: Stern ?\n⚪ X"}, // put together from lines and words
        {"star dust", "star dust"},
    };
    for (const auto& [English, Expected] : Cases)
    {
        // FindNote may return nothing, and then the English stays. "star dust" must not become
        // half German, although "star" alone is in the table.
        EXPECT_EQ(FindNote(Run.Game.Texts, English).value_or(English), Expected);
    }
}

TEST_F(Texts, ReportTheirMeasuresAtOnce)
{
    LoadTable("key\ten\tru\tzh\nPATH_TEXT\tThe path leads down.\tТропа ведёт вниз к реке.\t小路通向河边\n");
    auto* Shown = Run.Game.Nodes.GetRoot().Create<Label>();
    Shown->SetText("PATH_TEXT");
    // The lengths count characters and not bytes: the six Chinese ones take 18 bytes in UTF-8.
    for (const auto& [Code, Length] : {std::pair("en", 20), std::pair("ru", 24), std::pair("zh", 6)})
    {
        SCOPED_TRACE(Code);
        // No frame runs after this, so the label has to take up the new language as soon as it is
        // asked.
        Run.Game.Texts.Choose(Code);
        EXPECT_EQ(Shown->GetShownLength(), Length);

        Shown->SetFontSize(20);
        Shown->SetWrap(Wrap::None);
        const double Width = Shown->GetTextWidth();
        const double Height = Shown->GetLineHeight();
        Shown->SetWrap(Wrap::Words);
        // The box is just as wide as the unwrapped text, which must still fit on one line. At
        // twice the font size it no longer can.
        Shown->SetSize({Width, 100.0});
        EXPECT_EQ(Shown->GetLineCount(), 1);
        Shown->SetFontSize(40);
        EXPECT_GE(Shown->GetLineCount(), 2);
        EXPECT_LE(Shown->GetTextWidth(), Width + 1.0);
        EXPECT_NEAR(Shown->GetLineHeight(), Height * 2.0, 1.0);
    }
}

// The box around all that is not black.
static Rect FindInk(const Image& Drawn)
{
    // Starts at the far corner, so that the first bright pixel moves it.
    Vector2 First(Drawn.Width, Drawn.Height);
    Vector2 Last;
    for (int Y = 0; Y < Drawn.Height; ++Y)
    {
        for (int X = 0; X < Drawn.Width; ++X)
        {
            if (Drawn.At(X, Y)[0] > 64)
            {
                First = {std::min<double>(First.X, X), std::min<double>(First.Y, Y)};
                // A pixel reaches from X to X + 1, so a single one gives a box of width 1 and not
                // 0.
                Last = {std::max(Last.X, X + 1.0), std::max(Last.Y, Y + 1.0)};
            }
        }
    }
    return {First, Last - First};
}

TEST_F(Texts, AreDrawnWhereTheirBoxAndAlignmentSay)
{
    Node& Root = Run.Game.Nodes.GetRoot();
    auto* Shown = Root.Create<Label>();
    Shown->SetPosition({60.0, 40.0});
    Shown->SetSize({200.0, 100.0});
    Shown->SetFontSize(30);
    Shown->SetText("HHH");
    const double Width = Shown->GetTextWidth();
    const double Height = Shown->GetLineHeight();
    // The box spans 60 to 260 across and 40 to 140 down, so its middle is at 160 and 90. Each row
    // serves once for either direction, which makes nine combinations.
    struct
    {
        Align Side;
        double MiddleX;
        double MiddleY;
    } Cases[] = {
        {Align::Start, 60.0 + Width / 2.0, 40.0 + Height / 2.0},
        {Align::Centre, 160.0, 90.0},
        {Align::End, 260.0 - Width / 2.0, 140.0 - Height / 2.0},
    };
    for (const auto& Across : Cases)
    {
        for (const auto& Down : Cases)
        {
            Shown->SetAlign(Across.Side, Down.Side);
            const Vector2 Middle = FindInk(Run.Game.Pictures.DrawToImage(Root)).Centre();
            EXPECT_NEAR(Middle.X, Across.MiddleX, 2.0);
            // The allowance grows with the line, because capitals don't fill its height evenly.
            EXPECT_NEAR(Middle.Y, Down.MiddleY, Height * 0.15);
        }
    }

    Shown->SetAlign(Align::Centre, Align::Centre);
    Shown->SetText("HHHHHHHHHHHHHHHHHHHH");
    // Twenty letters are wider than the box, so the ink ends at its edges. Without clipping only
    // the window cuts it off.
    EXPECT_NEAR(FindInk(Run.Game.Pictures.DrawToImage(Root)).Size.X, 200.0, 3.0);
    Shown->SetClips(false);
    EXPECT_NEAR(FindInk(Run.Game.Pictures.DrawToImage(Root)).Size.X, 320.0, 3.0);
    Shown->SetText("H\nH\nH\nH");
    const double All = FindInk(Run.Game.Pictures.DrawToImage(Root)).Size.Y;
    Shown->SetMaxLines(2);
    // The letters' own height drops out of the difference: four lines less two leave exactly two
    // line heights.
    EXPECT_NEAR(FindInk(Run.Game.Pictures.DrawToImage(Root)).Size.Y, All - 2.0 * Height, 1.0);
}
