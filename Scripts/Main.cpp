#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Game.h"

#include <SDL.h>

#include <stdexcept>
#include <string_view>

int main(int, char**)
{
    constexpr const char* Title = "Campsite";
    try
    {
        const char* UserFolder = SDL_GetPrefPath("", Title); // creates it
        if (!UserFolder)
        {
            throw std::runtime_error(SDL_GetError());
        }
        const char* Driver = SDL_getenv("SDL_VIDEODRIVER");
        const bool bUnseen = Driver && std::string_view(Driver) == "offscreen"; // as tests want it
        Program Game({.Title = Title,
                      .UserFolder = reinterpret_cast<const char8_t*>(UserFolder), // players' names have any letters
                      .ResourceFolder = FindGameFolder(),
                      .ShownOn = bUnseen ? Display::Offscreen : Display::Window});
        ShowScreen(TopLevelScreen::CompanyLogo);
        Game.Run();
    }
    catch (const std::runtime_error& Reason)
    {
        Print("ERROR: The game can't be played here: ", Reason.what());
        return 1;
    }
}
