/*
 * Turns dictionaries into text and back, and wraps that text in Base64 for save files. WriteSave
 * goes through WriteDictionary, Value::ToText and EncodeBase64; ReadSave takes the same way
 * backwards, with Reader eating the text from its front. The notation itself tells the kinds
 * apart, so writer and reader must change together. Input that breaks the notation gives no
 * dictionary at all, never a part of one.
 */
#include "Engine/System/Value.h"

#include <algorithm>
#include <array>
#include <charconv>
#include <cstdlib>
#include <type_traits>

// Not every system's from_chars reads reals.
#ifdef __cpp_lib_to_chars
constexpr bool bReadsReals = true;
#else
constexpr bool bReadsReals = false;
#endif

static std::string WriteReal(double Number)
{
    // The shortest form that reads back as the same double has at most 24 characters, so 32 are
    // enough. 3.0 comes out as "3" and gets its ".0"; "1e+30", "inf" and "nan" are left alone, as
    // the "e" or "n" already marks them as reals for ReadValue.
    std::array<char, 32> Buffer;
    const auto End = std::to_chars(Buffer.data(), Buffer.data() + Buffer.size(), Number).ptr;
    std::string Text(Buffer.data(), End);
    // A whole real keeps its point, which tells it from an integer.
    return Text.find_first_of(".en") == std::string::npos ? Text + ".0" : Text;
}

static std::string WriteText(const std::string& Text)
{
    std::string Written = "\"";
    for (const char Character : Text)
    {
        // A line break becomes a backslash and an "n", so it must not also reach the step that
        // puts a backslash before the character itself.
        if (Character == '\n')
        {
            Written += "\\n";
            continue;
        }
        if (Character == '"' || Character == '\\')
        {
            Written += '\\';
        }
        Written += Character;
    }
    return Written + '"';
}

std::string Value::ToText() const
{
    struct Writer
    {
        std::string operator()(std::monostate) const { return "null"; }
        std::string operator()(bool bValue) const { return bValue ? "true" : "false"; }
        std::string operator()(std::int64_t Number) const { return std::to_string(Number); }
        std::string operator()(double Number) const { return WriteReal(Number); }
        std::string operator()(const std::string& Text) const { return WriteText(Text); }
        std::string operator()(Vector2 Pair) const { return "(" + WriteReal(Pair.X) + ", " + WriteReal(Pair.Y) + ")"; }
        std::string operator()(IntPair Pair) const { return "[" + std::to_string(Pair.X) + ", " + std::to_string(Pair.Y) + "]"; }
    };
    return std::visit(Writer{}, Held);
}

std::string WriteDictionary(const Dictionary& Values)
{
    std::string Text = "{";
    // The map is sorted by key, so equal dictionaries give the same text.
    for (const auto& [Key, Held] : Values)
    {
        Text += (Text.size() > 1 ? ", " : "") + WriteText(Key) + ": " + Held.ToText();
    }
    return Text + "}";
}

namespace
{
// Reads the notation from the front of a text. Every function answers nothing when the text does not go on as it should.
class Reader
{
public:
    explicit Reader(std::string_view Text) : Rest(Text) {}

    std::optional<Dictionary> ReadWhole()
    {
        Dictionary Values;
        if (!Take("{"))
        {
            return {};
        }
        if (!Take("}"))
        {
            do
            {
                const auto Key = ReadText();
                if (!Key || !Take(":"))
                {
                    return {};
                }
                const auto Held = ReadValue();
                if (!Held)
                {
                    return {};
                }
                // Values are copied out of the text, and of two equal keys the later one wins.
                // After a comma another key must follow: {"a": 1,} is refused.
                Values[*Key] = *Held;
            } while (Take(","));
            if (!Take("}"))
            {
                return {};
            }
        }
        // Only white space may stand behind the closing brace.
        SkipSpace();
        return Rest.empty() ? std::optional(Values) : std::nullopt;
    }

private:
    void SkipSpace() { Rest.remove_prefix(std::min(Rest.find_first_not_of(" \t\r\n"), Rest.size())); }

    bool Take(std::string_view Word)
    {
        // The space is gone even when the word isn't there, which does no harm to the next
        // attempt. The end of a word is not checked: of "nullx" the "null" is taken, and the "x"
        // then fails where a comma or brace is due.
        SkipSpace();
        const bool bFound = Rest.starts_with(Word);
        Rest.remove_prefix(bFound ? Word.size() : 0);
        return bFound;
    }

    std::optional<std::string> ReadText()
    {
        if (!Take("\""))
        {
            return {};
        }
        std::string Text;
        for (std::size_t Index = 0; Index < Rest.size(); ++Index)
        {
            if (Rest[Index] == '"')
            {
                Rest.remove_prefix(Index + 1);
                return Text;
            }
            // Undoes WriteText: after a backslash, "n" is a line break and any other character
            // stands for itself. Stepping over the pair at once keeps an escaped quote from ending
            // the text.
            const bool bEscaped = Rest[Index] == '\\' && Index + 1 < Rest.size();
            Index += bEscaped ? 1 : 0;
            Text += bEscaped && Rest[Index] == 'n' ? '\n' : Rest[Index];
        }
        return {};
    }

    template <class Number>
    std::optional<Number> ReadNumber()
    {
        SkipSpace();
        Number Read{};
        std::size_t Length = 0;
        if constexpr (std::is_same_v<Number, double> && !bReadsReals)
        {
            // strtod needs a text that ends with a zero, which a view doesn't promise, so the word
            // is copied.
            const std::string Word(Rest.substr(0, Rest.find_first_of(",)} \t\r\n")));
            char* End = nullptr;
            Read = std::strtod(Word.c_str(), &End); // takes the decimal sign of the system's language
            Length = static_cast<std::size_t>(End - Word.c_str());
        }
        else if (const auto [End, Error] = std::from_chars(Rest.data(), Rest.data() + Rest.size(), Read); Error == std::errc())
        {
            // Length stays 0 when there is no number or when it doesn't fit the type, and the
            // answer is then nothing. What follows the digits is left for the caller: in [1.5, 2]
            // the 1 is read, and the missing comma before ".5" refuses the pair.
            Length = static_cast<std::size_t>(End - Rest.data());
        }
        Rest.remove_prefix(Length);
        return Length > 0 ? std::optional(Read) : std::nullopt;
    }

    template <class Number, class Pair>
    std::optional<Value> ReadPair(std::string_view Close)
    {
        const auto First = ReadNumber<Number>();
        const bool bHasComma = Take(",");
        const auto Second = ReadNumber<Number>();
        return First && bHasComma && Second && Take(Close) ? std::optional<Value>(Pair{*First, *Second}) : std::nullopt;
    }

    std::optional<Value> ReadValue()
    {
        if (Take("null"))
        {
            return Value();
        }
        if (Take("true"))
        {
            return Value(true);
        }
        if (Take("false"))
        {
            return Value(false);
        }
        if (Take("("))
        {
            return ReadPair<double, Vector2>(")");
        }
        if (Take("["))
        {
            return ReadPair<int, IntPair>("]");
        }
        // The attempts above have skipped the space, so Rest begins with the value itself. The
        // quote is only looked at, as ReadText takes it.
        if (Rest.starts_with('"'))
        {
            const auto Text = ReadText();
            return Text ? std::optional<Value>(*Text) : std::nullopt;
        }
        // The word is cut out only to choose the kind: "12" is read as an integer, "12.0" and
        // "1e+30" as reals. These are the same marks that WriteReal makes sure of.
        const std::string_view Word = Rest.substr(0, Rest.find_first_of(",} \t\r\n"));
        if (Word.find_first_of(".en") != std::string_view::npos)
        {
            const auto Number = ReadNumber<double>();
            return Number ? std::optional<Value>(*Number) : std::nullopt;
        }
        const auto Number = ReadNumber<std::int64_t>();
        return Number ? std::optional<Value>(*Number) : std::nullopt;
    }

    std::string_view Rest;
};
}

std::optional<Dictionary> ReadDictionary(std::string_view Text)
{
    return Reader(Text).ReadWhole();
}

constexpr std::string_view Base64Digits = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

std::string EncodeBase64(std::string_view Bytes)
{
    std::string Text;
    for (std::size_t Start = 0; Start < Bytes.size(); Start += 3)
    {
        // Three bytes make 24 bits, written as four digits of 6 bits. Count bytes fill Count + 1
        // digits, and "=" fills up the rest: "M" is 77, the group is 77 << 16, its first digits
        // are 19 and 16, and the text is "TQ==".
        const std::size_t Count = std::min<std::size_t>(3, Bytes.size() - Start);
        std::uint32_t Group = 0;
        for (std::size_t Index = 0; Index < 3; ++Index)
        {
            // Without the cast, a byte above 127 would be negative where char is signed, and would
            // overwrite the bits of those before it.
            Group = Group << 8 | (Index < Count ? static_cast<unsigned char>(Bytes[Start + Index]) : 0u);
        }
        for (std::size_t Index = 0; Index < 4; ++Index)
        {
            Text += Index <= Count ? Base64Digits[Group >> (18 - 6 * Index) & 63] : '=';
        }
    }
    return Text;
}

std::optional<std::string> DecodeBase64(std::string_view Text)
{
    if (Text.size() % 4 != 0)
    {
        return {};
    }
    const std::size_t Padding = Text.ends_with("==") ? 2 : Text.ends_with("=") ? 1 : 0;
    std::string Bytes;
    std::uint32_t Group = 0;
    for (std::size_t Index = 0; Index < Text.size(); ++Index)
    {
        // The padding at the end counts as zero bits. An "=" anywhere else is no digit and refuses
        // the text.
        const std::size_t Digit = Index + Padding < Text.size() ? Base64Digits.find(Text[Index]) : 0;
        if (Digit == std::string_view::npos)
        {
            return {};
        }
        Group = Group << 6 | static_cast<std::uint32_t>(Digit);
        if (Index % 4 == 3)
        {
            Bytes += {static_cast<char>(Group >> 16), static_cast<char>(Group >> 8), static_cast<char>(Group)};
            Group = 0;
        }
    }
    // Each "=" stands for one byte too many: "TQ==" gives 77, 0, 0, and cutting off two leaves
    // "M".
    return Bytes.substr(0, Bytes.size() - Padding);
}

std::string WriteSave(const Dictionary& Values)
{
    return EncodeBase64(WriteDictionary(Values));
}

std::optional<Dictionary> ReadSave(std::string_view Line)
{
    // A line end left on would spoil the length, which must be a multiple of four. Text that can't
    // be decoded becomes empty, which ReadDictionary refuses.
    const std::string Text = DecodeBase64(Line.substr(0, Line.find_last_not_of("\r\n") + 1)).value_or(""); // editors end the last line, too
    // Cutting behind the last brace drops a checksum. Without any brace, rfind gives npos, npos +
    // 1 is 0, and the empty rest is refused.
    return ReadDictionary(std::string_view(Text).substr(0, Text.rfind('}') + 1));
}
