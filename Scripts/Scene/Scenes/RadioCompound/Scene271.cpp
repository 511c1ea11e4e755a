/*
 * Runs a code console whose keys edit a row of cells held in one GateConsole. A released key goes
 * through Release, which moves the cursor, writes a symbol or has the code checked by Answer.
 * Build then draws keys, cells and cursor from that console, from the stored power and from Shown,
 * which can blank the cells for a moment without touching the code.
 */
#include "Scripts/Components/SpriteComponent.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/GateConsole.h"
#include "Scripts/Scene/Solutions.h"

// The console of the magnetic gate: a row of cells, and sixteen keys with symbols to fill them. Without power it only clicks.
class Scene271 : public BaseAct3RadioTowerScenes
{
public:
    Scene271() : BaseAct3RadioTowerScenes({.SceneNum = 271, .BackSceneNum = 270})
    {
        SetPuzzle(Console, {.Key = "3_Gate", .Sound = {"sfx_puzzle_beep_01", 0.4}, .bStays = true});
    }

    void Arrive() override { Note("3_SeenConsole"); }

    void Build() override
    {
        // With the gate open, going back skips the close view in scene 270. Set at each build,
        // this also holds for a later visit.
        if (IsPuzzleComplete()) { BackSceneNum = 269; }
        Picture("label", {.bPerLanguage = true, .ClueText = "GATE\nEnter the code, then OK"});
        if (HasPower()) { ShowScreen(); }
        for (int Number = 0; Number <= Confirm; ++Number) { ShowKey(Number); }
    }

protected:
    void PuzzleIsSolved() override
    {
        Sound({.Name = "sfx_misc_fenceopen_01", .Volume = 0.5, .Pitch = 0.9, .FadeInTime = 0.25, .Delay = 0.2, .From = Vector2{0.7, 0.5}});
    }

private:
    // The numbers carry on from the symbols, so one int names any key. With sixteen symbols, Left
    // is 16 and Confirm is 19. The order must match Names in ShowKey, and Confirm must stay last,
    // as Build counts up to it.
    enum Key { Left = GateConsole::NumSymbols, Right, Clear, Confirm }; // after those with symbols

    enum class Screen { Code, Dark, Wink };

    static bool HasPower() { return Is("3_Power", "on"); }

    void ShowScreen()
    {
        ShowResetIcon();
        Picture("screenon");
        Picture(IsPuzzleComplete() ? "light_green" : "light_red");
        for (int Cell = 0; Cell < GateConsole::NumCells; ++Cell)
        {
            const std::string Number = std::to_string(Cell);
            // During the wink the first cell shows symbol 2 and the others stay blank, whatever
            // has been entered.
            const int Winking = Cell == 0 ? 2 : GateConsole::Blank;
            const int Symbol = Shown == Screen::Code ? Console.GetSymbol(Cell) : Shown == Screen::Wink ? Winking : GateConsole::Blank;
            if (Symbol == GateConsole::Blank) { continue; }
            // The symbol is also the frame of a sheet of four by four, so symbols run from 0 to
            // 15; symbol 5 shows frame 5.
            Sheet("Screen_" + Number + "_Sheet",
                  {.File = "numbers_" + Number + "_sheet", .Columns = 4, .Rows = 4, .Seconds = 2.0, .Frame = Symbol})
                ->BaseImage->SetCardText(std::to_string(Symbol));
        }
        // Outside the loop, so the cursor stays visible even while the cells are dark.
        const std::string Cursor = "ticker_" + std::to_string(Console.GetCursor());
        Picture(Cursor, {.File = "screen_" + Cursor});
    }

    void ShowKey(int Number)
    {
        constexpr const char* Names[] = {"arrowleft", "arrowright", "clear", "ok"};
        const std::string Key = std::to_string(Number);
        // With sixteen symbols, key 17 takes Names[1], "arrowright", while key 5 is simply called
        // "5".
        const std::string Name = Number < GateConsole::NumSymbols ? Key : Names[Number - GateConsole::NumSymbols];
        const std::string Unpressed = "buttonunpressed_" + Key;
        if (IsPuzzleComplete())
        {
            Picture(Unpressed, {.File = "button_unpressed_" + Name});
            Surface("button_" + Key, Row("button_" + Key),
                    Say("INGAMETEXT_666", 3.8, "The gate's already open, no need to mess around with this"));
        }
        else
        {
            Picture("buttonpressed_" + Key, Row("button_" + Key),
                    {.File = "button_pressed_" + Name, .ClueText = Name.starts_with("arrow") ? "" : "•"});
            // Number is captured by value, because the key is released long after this call has
            // returned.
            Arrow("button_" + Key, {.Picture = Unpressed, .File = "button_unpressed_" + Name, .Tick = {"sfx_puzzle_button_01", 0.4, 1.25}},
                  [=, this] { Release(Number); });
        }
        // Both branches must have made the unpressed picture by now, as its card text is set here
        // for either.
        Get<ImageComponent>(Unpressed)->BaseImage->SetCardText(Name.starts_with("arrow") ? "" : Name);
    }

    void Release(int Number)
    {
        Sound("sfx_puzzle_button_02", 0.275, 1.15);
        // A dead console gives the click above but no beep, and leaves cells and cursor as they
        // are.
        if (!HasPower()) { return; }
        Sound("sfx_puzzle_beep_01", 0.05, 1.25);
        switch (Number)
        {
        case Left:
            Console.MoveCursor(-1);
            break;
        case Right:
            Console.MoveCursor(1);
            break;
        case Clear:
            Console.Write(GateConsole::Blank);
            break;
        case Confirm:
            Answer();
            break;
        default:
            Console.Write(Number);
        }
        ShowMove();
    }

    // The console has to confirm first, since both questions after it ask about the result.
    // Counting up is tested before failure and so wins over it. A correct code starts no sequence
    // here.
    void Answer()
    {
        Console.Confirm();
        if (Console.IsCountedUp()) { ShowInTurn({{0.1, Screen::Dark}, {0.6, Screen::Wink}, {2.1, Screen::Dark}, {2.6, Screen::Code}}); }
        else if (!Console.IsSolved())
        {
            Sound("sfx_puzzle_beep_02", 0.4);
            ShowInTurn({{0.1, Screen::Dark}, {0.35, Screen::Code}, {0.55, Screen::Dark}, {0.8, Screen::Code}, {1.0, Screen::Code}});
        }
    }

    // Times count from the call, not from the step before. The list must not be empty and must end
    // with its latest time, because that one sets how long input is locked. A wrong code repeats
    // Code at 1.0 to stretch the lock beyond the last change at 0.8.
    void ShowInTurn(const std::vector<std::pair<double, Screen>>& Steps)
    {
        LockFor(Steps.back().first);
        for (const auto& [Seconds, Next] : Steps)
        {
            After(Seconds, [=, this] { Set(Shown, Next); });
        }
    }

    GateConsole Console{Solutions::Gate};
    Screen Shown = Screen::Code;
};
template struct SceneEntry<Scene271, 271>;
