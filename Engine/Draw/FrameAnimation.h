#pragma once

#include "Engine/Draw/Picture.h"
#include "Engine/Tree/Node.h"

#include <map>
#include <string>
#include <vector>

// How the frame number goes from one key to the next. A handle leads the curve out of and into a key: seconds and frames from it.
struct FrameKey
{
    double Time = 0.0;
    double Frame = 0.0;
    Vector2 HandleIn;
    Vector2 HandleOut;
};

enum class FrameCourse { Linear, Stepped, Curved };

// Plays named runs of frames on the sheet of a picture. Between two keys the whole frame is shown, its fraction dropped.
class FrameAnimation : public Node
{
public:
    explicit FrameAnimation(Picture& PassedSheet) : Sheet(&PassedSheet) {}

    void Add(const std::string& RunName, double Length, std::vector<FrameKey> Keys, FrameCourse Course, bool bLoops = false);

    void Play(const std::string& RunName, bool bForward = true); // from its beginning, or on from where it was paused
    void Pause();
    void Stop(bool bKeepFrame = false); // otherwise the first frame is shown
    void Seek(double Seconds);
    bool IsPlaying() const { return bPlays; }

protected:
    void OnFrame(double Delta) override;

private:
    struct Run
    {
        double Length;
        std::vector<FrameKey> Keys;
        FrameCourse Course;
        bool bLoops;
    };

    void ShowFrame();

    Ref<Picture> Sheet;
    std::map<std::string, Run> Runs;
    const Run* Current = nullptr;
    double Time = 0.0;
    bool bForwards = true;
    bool bPlays = false;
    bool bPaused = false;
};
