#include "Engine/System/Console.h"
#include "Tests/Play/Script.h"

#include <iostream>

// Plays each script through the whole game. Says of each whether it holds, and if not, at which line and what was seen there instead.
// "play --console FILE..." prints what the game tells developers, too.
int main(int Count, char** Words)
{
    std::vector<std::string> Files(Words + 1, Words + Count);
    const bool bShowsConsole = std::erase(Files, "--console") > 0;
    bool bAllHold = true;
    for (const std::string& FileName : Files)
    {
        const std::optional<ConsoleCapture> Quiet = bShowsConsole ? std::nullopt : std::optional<ConsoleCapture>(std::in_place);
        try
        {
            Script(FileName).Play();
            std::cout << FileName << " holds" << std::endl;
        }
        catch (const Failure& Reason)
        {
            std::cout << FileName << ":" << Reason.what() << std::endl;
            bAllHold = false;
        }
    }
    return bAllHold ? 0 : 1;
}
