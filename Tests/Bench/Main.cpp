#include "Engine/System/Console.h"
#include "Tests/Bench/Bench.h"

#include <cstdio>
#include <cstdlib>

// "bench NAME" makes one measurement; "bench" makes all of them, each in a process of its own.
int main(int Count, char** Words)
{
    const auto& All = Bench::GetAll();
    if (Count > 1)
    {
        const auto Found = All.find(Words[1]);
        if (Found == All.end())
        {
            std::printf("There is no \"%s\".\n", Words[1]);
            return 1;
        }
        const ConsoleCapture OnlyFigures;
        Found->second();
        return 0;
    }
    int Failed = 0;
    for (const auto& [Name, Run] : All)
    {
        Failed |= std::system(("\"" + std::string(Words[0]) + "\" " + Name).c_str());
    }
    return Failed != 0;
}
