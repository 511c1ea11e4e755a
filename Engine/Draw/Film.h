#pragma once

#include "Engine/Tree/Node.h"

#include <functional>
#include <memory>
#include <string>

// Plays a silent film (Ogg Theora), stretched to its size. Its position follows the given time; the decoder only follows it. A film
// inside a scene whose file is missing is a sketch card that runs for its stated seconds, else for two.
class Film : public Node
{
public:
    Film();
    ~Film() override;

    void Open(const std::string& NewPath);         // "" or "none": no film
    bool HasFile() const { return !Path.empty(); } // whether a film was named; its file may still be missing

    // How long a film runs whose file is missing. With 0 it shows no card and has ended at the next frame.
    void SetStandInSeconds(double Seconds) { StandInSeconds = Seconds; }

    void Play();                    // from the beginning
    void Stop() { bPlays = false; } // without a notice; the picture stays
    void SetPaused(bool bShouldPause) { bPaused = bShouldPause; }
    bool IsPlaying() const { return bPlays && !bPaused; }
    double GetPlayTime() const { return PlayTime; } // seconds in the film
    void SetSpeed(double Factor) { Speed = Factor; }
    void SetLoops(bool bShouldLoop) { bLoops = bShouldLoop; }

    // Called at the natural end, when the last picture stays, but not at the ends of a looping film. A film that can't be played has
    // ended at the next frame.
    void SetEndListener(std::function<void()> Listener) { EndListener = std::move(Listener); }

    void SetSize(Vector2 NewSize) { Change(Size, NewSize); }
    Vector2 GetSize() const { return Size; }

    void OnDraw(Canvas& Target) const override;

protected:
    void OnFrame(double Delta) override;

private:
    class Decoder;

    bool Advance(double Seconds);

    std::string Path;
    std::unique_ptr<Decoder> Held; // none while the file is missing
    double StandInSeconds = 2.0;
    double PlayTime = 0.0;
    int Round = 0; // grows whenever the film begins again
    double Speed = 1.0;
    bool bPlays = false;
    bool bPaused = false;
    bool bLoops = false;
    std::function<void()> EndListener;
    Vector2 Size;
};
