/*
 * Builds conditions out of smaller ones, each a test to run later together with the list of keys
 * it may ask about.
 */
#include "Scripts/Scene/Condition.h"

#include "Scripts/Scene/Progress.h"

static Condition::AskedKeys Join(Condition::AskedKeys First, const Condition::AskedKeys& Second)
{
    First.insert(First.end(), Second.begin(), Second.end());
    return First;
}

Condition Condition::operator&&(const Condition& Other) const
{
    // The tests are captured as copies, so the operands may be temporaries. Second is skipped when
    // First fails, yet its keys are listed all the same.
    return Condition([First = Test, Second = Other.Test] { return First() && Second(); }, Join(Asked, Other.Asked));
}

Condition Condition::operator||(const Condition& Other) const
{
    return Condition([First = Test, Second = Other.Test] { return First() || Second(); }, Join(Asked, Other.Asked));
}

Condition Condition::operator!() const
{
    return Condition([Inner = Test] { return !Inner(); }, Asked);
}

Condition Key(const std::string& Name, const std::vector<Value>& AnyOf)
{
    return Condition([=] { return IsAnyOf(Name, AnyOf); }, {{Name, AnyOf}});
}

Condition AnyKey(const std::vector<std::string>& Names, const Value& Held)
{
    // False changes nothing in an "or", so an empty list of names gives a condition that never
    // holds.
    Condition Any = false;
    for (const std::string& Name : Names)
    {
        Any = Any || Key(Name, Held);
    }
    return Any;
}
