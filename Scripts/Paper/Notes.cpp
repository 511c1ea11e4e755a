/*
 * Translates the text of paper cards through a table whose keys have their numbers replaced.
 * TranslateNote gets the table in the current language from GetNotes, asks FindNote once for each
 * text and language, and remembers the answer, including a fallback to English.
 */
#include "Scripts/Paper/Notes.h"

#include "Engine/System/Program.h"

#include <cctype>
#include <map>
#include <vector>

// "Page 12 of 30" is looked up as "Page # of #", with 12 and 30 set aside. Without a row the text
// is split at its last line break, or else its last space, and both parts are looked up in the
// same way.
std::optional<std::string> FindNote(const Language& Notes, const std::string& English)
{
    std::string Key;
    std::vector<std::string> Numbers;
    for (const char Letter : English)
    {
        if (!std::isdigit(static_cast<unsigned char>(Letter)))
        {
            Key += Letter;
        }
        else if (Key.ends_with('#'))
        {
            Numbers.back() += Letter;
        }
        else
        {
            Key += '#';
            Numbers.push_back({Letter});
        }
    }
    if (Notes.HasKey(Key))
    {
        std::string Text;
        // The numbers go back in their English order, so a translation can't swap them.
        for (auto Next = Numbers.begin(); const char Letter : Notes.Translate(Key))
        {
            Text += Letter == '#' && Next != Numbers.end() ? *Next++ : std::string{Letter};
        }
        return Text;
    }
    for (const char Gap : {'\n', ' '})
    {
        if (const std::size_t End = English.rfind(Gap); End != std::string::npos)
        {
            const std::optional<std::string> First = FindNote(Notes, English.substr(0, End));
            const std::optional<std::string> Rest = FindNote(Notes, English.substr(End + 1));
            // One part without a row fails the whole text, so no mixture of languages comes out.
            return First && Rest ? std::optional(*First + Gap + *Rest) : std::nullopt;
        }
    }
    // In "Rope x 3" the "x" and the "3" may stand for themselves, but "Rope" needs a row.
    const bool bIsWord = English.size() > 1 && std::isalpha(static_cast<unsigned char>(English[0])); // not a number or sign
    return bIsWord ? std::nullopt : std::optional(English);
}

const Language& GetNotes()
{
    static Language Notes = [] {
        Language Read;
        Read.Load(Program::Get().GetResource("Assets/Notes.tsv"));
        return Read;
    }();
    // The table is loaded once, but its language follows a change in the game's.
    if (const std::string& Code = Program::Get().Texts.GetCode(); Notes.GetCode() != Code)
    {
        Notes.Choose(Code);
    }
    return Notes;
}

const std::string& TranslateNote(const std::string& English)
{
    static std::map<std::string, std::map<std::string, std::string>> Known; // in each language
    const Language& Notes = GetNotes();
    // The map does not move its entries, so returned references stay valid as it grows.
    const auto [Note, bNew] = Known[Notes.GetCode()].try_emplace(English);
    return bNew ? Note->second = FindNote(Notes, English).value_or(English) : Note->second;
}
