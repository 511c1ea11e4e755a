/*
 * Keeps each loaded table whole and builds from them one map, from key to text, for the present
 * language. Load and Choose both build it anew and ask the tree for a new drawing, so Translate
 * needs only one look into the map. Where two tables have a text for the same key, the later one
 * wins.
 */
#include "Engine/System/Language.h"

#include "Engine/System/Console.h"
#include "Engine/System/Files.h"
#include "Engine/Tree/Tree.h"

#include <algorithm>
#include <ranges>
#include <string_view>
#include <vector>

static std::vector<std::string_view> Split(std::string_view Text, char Separator)
{
    // The parts are views into Text, which must outlive them. There is at least one even for an
    // empty text, so Choose can rely on Lines[0].
    std::vector<std::string_view> Parts;
    while (true)
    {
        const std::size_t End = Text.find(Separator);
        Parts.push_back(Text.substr(0, End));
        if (End == std::string_view::npos)
        {
            return Parts;
        }
        Text.remove_prefix(End + 1);
    }
}

// "\n" in the table breaks a line.
static std::string BreakLines(std::string_view Text)
{
    std::string Broken(Text);
    for (std::size_t At = 0; (At = Broken.find("\\n", At)) != std::string::npos;)
    {
        Broken.erase(At, 1);
        Broken[At] = '\n';
    }
    return Broken;
}

// As "START_TEXT" or "INGAMETEXT_411".
static bool LooksLikeKey(const std::string& Text)
{
    return Text.find('_') != std::string::npos && Text.find_first_not_of("ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789_") == std::string::npos;
}

void Language::Load(const std::filesystem::path& File)
{
    Tables.push_back(ReadText(File));
    Choose(Code);
}

void Language::Choose(const std::string& NewCode)
{
    Code = NewCode;
    Texts.clear();
    for (const std::string& Table : Tables)
    {
        const std::vector<std::string_view> Lines = Split(Table, '\n');
        const std::vector<std::string_view> Heads = Split(Lines[0], '\t');
        // With the heads key, en and fr, the code "de" gives column 3, one past the last. The
        // resize below makes sure that Fields[3] is there, and as it is empty, English is taken.
        const std::size_t Column = std::ranges::find(Heads, Code) - Heads.begin();
        const std::size_t EnglishColumn = std::ranges::find(Heads, "en") - Heads.begin();
        for (std::string_view Line : Lines | std::views::drop(1))
        {
            std::vector<std::string_view> Fields = Split(Line, '\t');
            Fields.resize(std::max(Fields.size(), Heads.size() + 1)); // a language that the table lacks is an empty last column
            const std::string_view Text = Fields[Column].empty() ? Fields[EnglishColumn] : Fields[Column];
            if (!Text.empty())
            {
                Texts[BreakLines(Fields[0])] = BreakLines(Text);
            }
        }
    }
    Tree::Current().RequestDrawing();
}

const std::string& Language::Translate(const std::string& KeyOrText) const
{
    // The answer refers into Texts or to the argument itself, so it must not be kept beyond the
    // next Choose or the life of what was passed.
    const auto Found = Texts.find(KeyOrText);
    if (Found != Texts.end())
    {
        return Found->second;
    }
    if (LooksLikeKey(KeyOrText))
    {
        ReportMissing("text " + KeyOrText);
    }
    return KeyOrText;
}
