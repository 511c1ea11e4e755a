#pragma once

#include "Tests/Play/Player.h"
#include "Tests/Play/Words.h"

// A play script: what a player does, a line each, and what has to come of it.
class Script
{
public:
    explicit Script(std::vector<std::string> PassedLines);

    // Plays the lines up to the first that doesn't hold. The Failure names it.
    void Play();

private:
    void PlayLine(Words Line);

    void Set(Words& Line);
    void Give(const std::string& Item);
    void Start(Words& Line);
    void Until(const Words& Condition);
    void Expect(const Words& Condition);
    void Drag(Words& Line);
    void Use(Words& Line);
    void Turn(Words& Line);

    // An item's key means its slot in the strip, to which the player pages first.
    BaseComponent& TakeComponent(Words& Line);
    BaseComponent& GetSlotOf(const std::string& Item);

    // A point of the window: an ID, or X and Y as fractions of the design area as the current scene frames it.
    Vector2 TakePlace(Words& Line);

    std::vector<std::string> Lines;
    Player Person;
};
