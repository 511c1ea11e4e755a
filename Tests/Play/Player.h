#pragma once

#include "Engine/System/Value.h"
#include "Scripts/Game.h"
#include "Tests/TestProgram.h"

#include <functional>
#include <optional>
#include <stdexcept>

class BaseComponent;
class InterfaceComponent;
class InventoryManager;

// A line of a script doesn't hold. It says what was seen instead.
struct Failure : std::runtime_error
{
    using std::runtime_error::runtime_error;
};

// Hears of each frame that a player has seen. For the list of missing art.
inline std::function<void(Program& Game)> NoteFrame = [](Program&) {};

// Plays the game as a person does: sits before the whole program, touches it through real input events and comes back to what was saved.
class Player
{
public:
    // Drawing takes time, so it is done only for who looks.
    explicit Player(bool bPassedLooks) : bLooks(bPassedLooks) {}

    std::string SystemName = "Windows";

    void SetWindowSize(Vector2 NewSize);
    void Start(TopLevelScreen First);
    void Quit();
    bool IsPlaying() const { return Game.has_value(); }

    // Reads and changes the saved game while the program is closed.
    void ChangeSave(const std::function<void(InventoryManager&)>& Change);

    // What the saved game holds, but for where the player and the strip are and what was only seen.
    Dictionary ReadDeeds() const;

    void RunFrame();
    void Run(double Seconds);

    // Runs until the condition holds, at most five minutes. Says whether it did.
    bool RunUntil(const std::function<bool()>& Condition);

    // The left button or the first finger, whichever the device has, at a point of the window.
    void Press(Vector2 Point);
    void MoveTo(Vector2 Point);
    void Release();
    void Tap(Vector2 Point);
    void ClickRight();
    void TurnWheel(double Notches); // away from the person

    void TakePicture(const std::string& File);

    // What has an ID on the shown layers, from the top down, and then in the current scene.
    BaseComponent* Find(const std::string& ID) const;
    BaseComponent& Get(const std::string& ID) const;

    // Where to press a component: for a hot spot the point nearest its middle at which it takes the press itself.
    Vector2 GetPointOf(const BaseComponent& Component) const;

    // Where to drop an item on it.
    Vector2 GetDropPointOf(const BaseComponent& Component) const;

    // Whether the player sees it, or can press it if it is a hot spot.
    bool IsShown(const std::string& ID) const;

private:
    const InterfaceComponent* GetTakerOfPress(Vector2 Point) const;

    // The point nearest the middle of a hot spot, inside the window, at which it is itself the taker.
    Vector2 FindPoint(const InterfaceComponent& HotSpot, const std::function<const BaseComponent*(Vector2)>& GetTaker) const;
    void SendPointer(InputKind ByMouse, InputKind ByFinger, bool bPressed);

    TemporaryFolder Folder;
    std::optional<Program> Game;
    const bool bLooks;
    IntPair WindowSize{1920, 1080};
    std::int64_t UnixTime = 1700000000;
    Vector2 Pointer;
};
