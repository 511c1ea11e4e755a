#include "Engine/System/Console.h"
#include "Tests/Art/ArtList.h"
#include "Tests/EveryState.h"
#include "Tests/Play/Script.h"

#include <iostream>

// Turns the parts of each lock, all of them together, through the values that it accepts.
static void TurnLocks(EveryState& Scenes, ArtList& List)
{
    std::map<int, std::vector<std::string>> Locks; // the keys of each scene, which begin with "s" and its number
    for (const auto& [Key, Start] : GetPuzzleDefaults())
    {
        if (Start.Holds<std::int64_t>())
        {
            Locks[std::stoi(Key.substr(1))].push_back(Key);
        }
    }
    InventoryManager& Save = *InventoryManagerRef();
    for (const auto& [Scene, Keys] : Locks)
    {
        int Position = 0;
        for (int Value = 0; Value < 180; ++Value) // some hold degrees
        {
            for (const std::string& Key : Keys)
            {
                Save.SetValueInPuzzle(Key, Value);
            }
            BuiltScene& Lock = *Scenes.Enter(Scene);
            Lock.ExecuteOnLeaveScene(); // saves what it has made of them
            if (std::ranges::any_of(Keys, [&](const std::string& Key) { return Save.GetValueFromPuzzle(Key) == Value; }))
            {
                List.LookAtPosition(Lock, Position++);
            }
        }
    }
}

// "missing-art PLACE SCRIPT..." lists the art that is still to be made for a place, such as Scene88/, and what of it is wrong: it looks at
// all scenes in every state, and at what else the play scripts show. Scripts that take pictures can't be played so.
int main(int Count, char** Words)
{
    ArtList List;
    {
        const ConsoleCapture Quiet;
        {
            TestProgram Run({1920, 1080}, "Android");
            EveryState Scenes(Run);
            Scenes.Show([&](const BuiltScene& Scene) { List.LookAt(Scene); });
            TurnLocks(Scenes, List);
        }
        int Frame = 0;
        NoteFrame = [&](Program& Game) {
            if ((++Frame % 30 == 0 || List.KnowsMore()) && Game.GameWindow.GetSize() == IntPair{1920, 1080})
            {
                List.LookAt(Game.Nodes.GetRoot());
            }
        };
        for (int Index = 2; Index < Count; ++Index)
        {
            try
            {
                Script(Words[Index]).Play();
            }
            catch (const Failure& Reason)
            {
                std::cerr << "The list may lack something, since this doesn't hold: " << Words[Index] << ":" << Reason.what() << "\n";
            }
        }
    }
    for (const std::string& Line : List.GetLines())
    {
        if (Line.substr(0, Line.find(':')).find(Words[1]) != std::string::npos)
        {
            std::cout << Line << "\n";
        }
    }
}
