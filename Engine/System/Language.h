#pragma once

#include <filesystem>
#include <map>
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
    const std::string& GetCode() const { return Code; }

    // The text of a key in the present language; any text that is no key comes back as it is. What looks like a key but has no row is
    // reported as missing.
    const std::string& Translate(const std::string& KeyOrText) const;
    bool HasKey(const std::string& Key) const { return Texts.contains(Key); }

private:
    std::string Code = "en";
    std::vector<std::string> Tables;          // the whole files
    std::map<std::string, std::string> Texts; // in the present language
};
