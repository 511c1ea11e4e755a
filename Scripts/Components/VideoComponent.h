#pragma once

#include "Engine/Draw/Film.h"
#include "Scripts/Components/BaseComponent.h"

// A silent film, stretched to the component's size. It does not play until it is told to.
class VideoComponent : public BaseComponent
{
public:
    VideoComponent(const std::string& ID, const std::string& MoviePath, bool bIsLooping = false);

    Film* const BaseVideo; // tells its time, whether it plays, and its end

    void LoadVideo(const std::string& MoviePath) { BaseVideo->Open(MoviePath); }
    void PlayVideo(bool bPauseImmediately = false); // from the beginning; paused, it shows its first frame and waits
    void SetPauseVideo(bool bPauseVideo) { BaseVideo->SetPaused(bPauseVideo); }
    void StopVideo() { BaseVideo->Stop(); }
    void SetSpeed(double SpeedMult) { BaseVideo->SetSpeed(SpeedMult); }

protected:
    void FitContent() override { FitNode(*BaseVideo); }
    Node& GetContent() override { return *BaseVideo; }
};
