#pragma once

#include <filesystem>
#include <map>
#include <optional>
#include <string>
#include <vector>

// The texts of the game: tables with a row per key and a column per language. A key without a text in the present language shows its
// English one.
class Language
{
public:
    // Adds a table. Its first line names the columns: the keys', "en" and the other codes, parted by tabs. "\n" in a text breaks a line.
    void Load(const std::filesystem::path& File);

    // The code of the present language, such as "fr". Shown labels change with it. A code that the table lacks shows English.
    void Choose(const std::string& NewCode);

    // The text of a key in the present language; any text that is no key comes back as it is. What looks like a key but has no row is
    // reported as missing.
    const std::string& Translate(const std::string& KeyOrText) const;
    bool HasKey(const std::string& Key) const { return Texts.contains(Key); }

    // What a card says that stands in for missing art. Its English text is the key, with "#" for each number. A list without a row is put
    // together from those of its lines or words; any other text without one stays English.
    const std::string& TranslateCard(const std::string& English) const;
    std::optional<std::string> FindCard(const std::string& English) const; // nothing without a row

private:
    std::string Code = "en";
    std::vector<std::string> Tables;                  // the whole files
    std::map<std::string, std::string> Texts;         // in the present language
    mutable std::map<std::string, std::string> Cards; // that were asked for, likewise
};
