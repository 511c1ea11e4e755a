#pragma once

#include "Engine/System/Value.h"

#include <functional>
#include <string>
#include <utility>
#include <vector>

// Something that the progress can say yes or no to. Tables of hints, objectives and recipes are written with it:
//
//     Key("1_Hole", "dug") && !Key("1_BuriedBox", "open")
class Condition
{
public:
    // Keys of the progress, each with values that it is compared with.
    using AskedKeys = std::vector<std::pair<std::string, std::vector<Value>>>;

    Condition(bool bAlways) : Test([bAlways] { return bAlways; }) {}
    explicit Condition(std::function<bool()> PassedTest, AskedKeys PassedAsked = {})
        : Test(std::move(PassedTest)), Asked(std::move(PassedAsked))
    {}

    bool Holds() const { return Test(); }

    // What the answer depends on: a test of a table can try all of it.
    const AskedKeys& GetAskedKeys() const { return Asked; }

    Condition operator&&(const Condition& Other) const;
    Condition operator||(const Condition& Other) const;
    Condition operator!() const;

private:
    std::function<bool()> Test;
    AskedKeys Asked;
};

// Whether a key of the progress holds one of the values.
Condition Key(const std::string& Name, const std::vector<Value>& AnyOf);

template <class... Values>
Condition Key(const std::string& Name, const Values&... AnyOf)
{
    return Key(Name, std::vector<Value>{Value(AnyOf)...});
}

// Whether at least one of the keys holds the value.
Condition AnyKey(const std::vector<std::string>& Names, const Value& Held);
