#pragma once

#include "Engine/Draw/FrameAnimation.h"
#include "Scripts/Components/ImageComponent.h"

// One frame of a sheet of frames, which are counted row by row. Its animation "normal" runs from the first to the last frame; others can
// be added, such as "3_0" for a dial that turns from three to zero.
class SpriteComponent : public ImageComponent
{
public:
    SpriteComponent(const std::string& ID, const std::string& ImagePath, int HFrames, int VFrames, int PassedNumFrames,
                    double PassedAnimLength, bool bIsLooping = false);

    const int NumFrames; // in use; the sheet may have room for more
    const double AnimLength;

    // The frame goes evenly from the start frame to the end frame, which may be the lower one. With an additional frame, every frame from
    // the start to the end is held for the same time, and then that one: a dial goes over 28 and 29 to 0.
    void AddCustomTrack(const std::string& AnimName, double StartTime, int StartFrame, double EndTime, int EndFrame,
                        int AdditionalFrame = -1);
    void AddCustomBezierTrack(const std::string& AnimName, double AnimTime, std::vector<FrameKey> Keys);

    void PlayAnim(const std::string& AnimName = "normal", bool bPlayFoward = true) { MainAnimationPlayer->Play(AnimName, bPlayFoward); }
    void PauseAnim() { MainAnimationPlayer->Pause(); }
    void StopAnim(bool bKeepFrame = false) { MainAnimationPlayer->Stop(bKeepFrame); }
    bool IsAnimPlaying() const { return MainAnimationPlayer->IsPlaying(); }

    void SetFrame(int Frame); // -1 is the last one
    int GetFrame() const { return BaseImage->GetFrame(); }
    void SeekAnimationToFrame(int NewFrame);

private:
    FrameAnimation* const MainAnimationPlayer;
};
