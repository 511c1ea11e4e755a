/*
 * Creates a film, sets whether it loops and opens its file, while playing is a separate step:
 * without a file PlayVideo only prints an error and leaves the film as it is.
 */
#include "Scripts/Components/VideoComponent.h"

#include "Engine/System/Console.h"

VideoComponent::VideoComponent(const std::string& ID, const std::string& MoviePath, bool bIsLooping)
    : BaseComponent("VideoNode_", ID), BaseVideo(Create<Film>())
{
    BaseVideo->SetLoops(bIsLooping);
    LoadVideo(MoviePath);
}

void VideoComponent::PlayVideo(bool bPauseImmediately)
{
    if (!BaseVideo->HasFile())
    {
        Print("ERROR: Video stream is null");
        return;
    }
    Print("Play video called on ", GetName());
    BaseVideo->Play();
    if (bPauseImmediately)
    {
        Print("Pausing video after play: ", GetName());
        BaseVideo->SetPaused(true);
    }
}
