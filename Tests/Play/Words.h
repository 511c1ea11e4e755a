/*
 * Splits a line at white space and hands out its words from the front, so that a reader can take a
 * command apart step by step. The checks leave the queue as it is. Taking a word removes it, and a
 * missing word or number throws Failure.
 */
#pragma once

#include "Tests/Play/Player.h"

#include <deque>
#include <sstream>

// The words of a line, taken one after the other.
class Words
{
public:
    explicit Words(const std::string& Line)
    {
        std::istringstream Source(Line);
        for (std::string Word; Source >> Word;)
        {
            Left.push_back(Word);
        }
    }

    bool IsEmpty() const { return Left.empty(); }
    bool NextIs(const std::string& Word) const { return !Left.empty() && Left.front() == Word; }

    std::string Take()
    {
        if (Left.empty())
        {
            throw Failure("the line ends too early");
        }
        // Copied first, because pop_front destroys the word that front refers to.
        const std::string Word = Left.front();
        Left.pop_front();
        return Word;
    }

    bool TakeIf(const std::string& Word)
    {
        const bool bIsNext = NextIs(Word);
        if (bIsNext)
        {
            Left.pop_front();
        }
        return bIsNext;
    }

    // Looks at the characters alone: -0.5 passes, while +5 and 1e3 do not.
    bool NextIsNumber() const { return !Left.empty() && Left.front().find_first_not_of("-.0123456789") == std::string::npos; }
    double TakeNumber()
    {
        if (!NextIsNumber())
        {
            throw Failure("a number is missing");
        }
        return std::stod(Take());
    }
    Vector2 TakePair()
    {
        const double X = TakeNumber();
        return {X, TakeNumber()};
    }

    // All that is left, joined by blanks.
    std::string TakeRest()
    {
        // At least one word is required, so an empty rest throws here.
        std::string Rest = Take();
        while (!Left.empty())
        {
            Rest += " " + Take();
        }
        return Rest;
    }

private:
    std::deque<std::string> Left;
};
