/*
 * Prepares the user's folder, locks it against a second run, creates the program and runs it from
 * the logo screen on. Failures on the way arrive as exceptions at one handler, which prints them,
 * shows them in a box unless the display is offscreen, and returns 1.
 */
#include "Engine/System/Console.h"
#include "Engine/System/Files.h"
#include "Engine/System/Program.h"
#include "Scripts/Game.h"

#include <SDL.h>

#include <filesystem>
#include <stdexcept>
#include <string>
#include <string_view>

int main(int, char**)
{
    constexpr const char* Title = "Campsite";
    const char* Driver = SDL_getenv("SDL_VIDEODRIVER");
    const bool bUnseen = Driver && std::string_view(Driver) == "offscreen"; // as tests want it
    std::string Told = "The game can't be started: ";
    try
    {
        const char* Path = SDL_GetPrefPath("", Title); // creates it
        if (!Path)
        {
            throw std::runtime_error(SDL_GetError());
        }
        const std::filesystem::path UserFolder = ToPath(Path);
        // Has to come before the Program is created, so a second run ends before it is given the
        // folder.
        if (!LockFolder(UserFolder))
        {
            throw std::runtime_error("it is running already, and two would write over each other's progress.");
        }
        Program Game({.Title = Title,
                      .UserFolder = UserFolder,
                      .ResourceFolder = FindGameFolder(),
                      .ShownOn = bUnseen ? Display::Offscreen : Display::Window});
        Game.GameWindow.SetIcon("Assets/Misc/icon.png");
        // Needs the Program above, which ShowScreen reaches through Program::Get.
        ShowScreen(TopLevelScreen::CompanyLogo);
        // From here on an error counts as one during play, so the message begins differently.
        Told = "The game can't go on: ";
        Game.Run();
    }
    catch (const std::exception& Reason)
    {
        // Game has already been destroyed when an exception from Run arrives here.
        Told += Reason.what();
        Print("ERROR: ", Told);
        if (!bUnseen)
        {
            SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, Title, Told.c_str(), nullptr);
        }
        return 1;
    }
    return 0;
}
