#include "Tests/Play/Script.h"

#include <iostream>

// Plays each script through the whole game. Says of each whether it holds, and if not, at which line and what was seen there instead.
int main(int Count, char** Files)
{
    bool bAllHold = true;
    for (const std::string& FileName : std::vector<std::string>(Files + 1, Files + Count))
    {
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
