#pragma once

#include "Engine/Math/Vector2.h"

#include <cstdint>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <variant>

// A value that a save file can hold: nothing, a boolean, an integer, a real, a text, a pair of reals or a pair of integers.
class Value
{
public:
    Value() = default;
    Value(std::nullptr_t) {}
    Value(bool bValue) : Held(bValue) {}
    Value(int Number) : Held(std::int64_t{Number}) {}
    Value(std::int64_t Number) : Held(Number) {}
    Value(double Number) : Held(Number) {}
    Value(const char* Text) : Held(std::string(Text)) {}
    Value(std::string Text) : Held(std::move(Text)) {}
    Value(Vector2 Pair) : Held(Pair) {}
    Value(IntPair Pair) : Held(Pair) {}

    // Values of two kinds are never equal: the integer 1 is not the real 1.0.
    bool operator==(const Value&) const = default;

    bool IsNull() const { return std::holds_alternative<std::monostate>(Held); }
    bool IsSameKindAs(const Value& Other) const { return Held.index() == Other.Held.index(); }

    // The value as one of bool, int, std::int64_t, double, std::string, Vector2 and IntPair; the fallback when it is none. An integer is
    // a real too.
    template <class T>
    T As(T Fallback = {}) const
    {
        const T* Found = std::get_if<T>(&Held);
        return Found ? *Found : Fallback;
    }

    template <class T>
    bool Holds() const
    {
        return std::holds_alternative<T>(Held);
    }

    // As a save file writes it.
    std::string ToText() const;

private:
    std::variant<std::monostate, bool, std::int64_t, double, std::string, Vector2, IntPair> Held;
};

template <>
inline int Value::As(int Fallback) const
{
    const auto Number = As<std::int64_t>(Fallback);
    return std::in_range<int>(Number) ? static_cast<int>(Number) : Fallback;
}

template <>
inline double Value::As(double Fallback) const
{
    const double* Found = std::get_if<double>(&Held);
    return Found ? *Found : Holds<std::int64_t>() ? static_cast<double>(As<std::int64_t>()) : Fallback;
}

using Dictionary = std::map<std::string, Value, std::less<>>;

// The notation of a dictionary: {"key": value, ...}, with null, true, 12, 0.5, "text", (0.5, 1.0) and [1280, 720] as values.
std::string WriteDictionary(const Dictionary& Values);

// Nothing when the text is no dictionary.
std::optional<Dictionary> ReadDictionary(std::string_view Text);

std::string EncodeBase64(std::string_view Bytes);
std::optional<std::string> DecodeBase64(std::string_view Text);

// A dictionary as a save file holds it, in one line. Some files have a checksum behind it, which is no longer asked.
std::string WriteSave(const Dictionary& Values);
std::optional<Dictionary> ReadSave(std::string_view Line);
