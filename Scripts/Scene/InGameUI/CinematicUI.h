#pragma once

#include "Scripts/Scene/InGameUI/BaseInGameUIScene.h"
#include "Scripts/Scene/InGameUI/Cinematics.h"

class AudioComponent;
class ImageComponent;
class TextRectComponent;
class VideoComponent;

// Plays the films that begin, join and end the acts over the whole screen, and lets the game go on after them. A tap calls up a text that
// skips the film when it is tapped, too.
class CinematicUI : public BaseInGameUIScene
{
public:
    CinematicUI() : BaseInGameUIScene("CinematicUI") {}

    // The game goes on in the scene that is stored as the current one, or ends.
    void LoadCinematic(const std::string& CinematicName);

    void HandleResize() override;
    void OnTweenComplete(Node* Obj, const std::string& Key) override;

protected:
    void OnEnterTree() override;

private:
    void TapOnCinematicBackground();
    void TapOnSkip();
    void OnVideoEnded();
    void OnCinematicFinished();

    double StartSubtitles(bool bHasFilm);
    void ShowSubtitle(const Subtitle& Line);
    void ShowStandIn(const Subtitle& Line);

    const Cinematic* CurrentCinematic = nullptr;
    Ref<Node> Steps; // holds the waiting steps of the film that runs
    CallId SkipTextCall = 0;
    Vector4QLM SubtitleBox; // inside the picture

    VideoComponent* Video = nullptr;
    ImageComponent* FormerStandIn = nullptr;
    ImageComponent* StandIn = nullptr; // for a missing film
    AudioComponent* Sound = nullptr;
    TextRectComponent* SubtitleText = nullptr;
    TextRectComponent* SkipText = nullptr;
    BaseComponent* SkipButton = nullptr;
};
