/*
 * Shows one frame of a sheet and moves through the frames by named animations. The constructor
 * cuts the sheet and adds "normal"; further tracks are turned into keys for the same player.
 */
#include "Scripts/Components/SpriteComponent.h"

#include <algorithm>

SpriteComponent::SpriteComponent(const std::string& ID, const std::string& ImagePath, int HFrames, int VFrames, int PassedNumFrames,
                                 double PassedAnimLength, bool bIsLooping)
    : ImageComponent(ID, ImagePath, "SpriteNode_"),
      NumFrames(PassedNumFrames),
      AnimLength(PassedAnimLength),
      MainAnimationPlayer(Create<FrameAnimation>(*BaseImage))
{
    BaseImage->SetSheet(HFrames, VFrames);
    // The base constructor measured the picture before it was cut into frames, so the size is
    // taken again from a single frame.
    SetSizeOfRect(BaseImage->GetFrameSize());
    MainAnimationPlayer->Add("normal", AnimLength, {{.Time = 0.0, .Frame = 0.0}, {.Time = AnimLength, .Frame = NumFrames - 1.0}},
                             FrameCourse::Linear, bIsLooping);
}

void SpriteComponent::AddCustomTrack(const std::string& AnimName, double StartTime, int StartFrame, double EndTime, int EndFrame,
                                     int AdditionalFrame)
{
    if (AdditionalFrame < 0)
    {
        MainAnimationPlayer->Add(AnimName, EndTime,
                                 {{.Time = StartTime, .Frame = double(StartFrame)}, {.Time = EndTime, .Frame = double(EndFrame)}},
                                 FrameCourse::Linear);
        return;
    }
    // One key for each frame and one for the additional frame; this way counts upwards only. From
    // 28 to 29 and then 0, between 0 and 0.3 seconds, there are 3 keys: 28 at 0, 29 at 0.1 and 0
    // at 0.2, held until 0.3.
    const int NumKeys = EndFrame - StartFrame + 2;
    const double Step = (EndTime - StartTime) / NumKeys;
    std::vector<FrameKey> Keys;
    for (int Index = 0; Index < NumKeys; ++Index)
    {
        const int Frame = Index < NumKeys - 1 ? StartFrame + Index : AdditionalFrame;
        Keys.push_back({.Time = StartTime + Index * Step, .Frame = double(Frame)});
    }
    MainAnimationPlayer->Add(AnimName, EndTime, Keys, FrameCourse::Stepped);
}

void SpriteComponent::AddCustomBezierTrack(const std::string& AnimName, double AnimTime, std::vector<FrameKey> Keys)
{
    // A curve may lead just past the last frame, which then stays.
    for (FrameKey& Key : Keys)
    {
        Key.Frame = std::min(Key.Frame, NumFrames - 0.01);
    }
    MainAnimationPlayer->Add(AnimName, AnimTime, Keys, FrameCourse::Curved);
}

void SpriteComponent::SetFrame(int Frame)
{
    // The remainder of a negative number is negative in C++, hence the second round: of 30 frames,
    // -1 gives 29 and 30 gives 0.
    BaseImage->SetFrame((Frame % NumFrames + NumFrames) % NumFrames);
}

void SpriteComponent::SeekAnimationToFrame(int NewFrame)
{
    // Counts from 1, unlike SetFrame: with 30 frames in 3 seconds, 15 seeks to 1.5 seconds and 0
    // is taken as 1.
    MainAnimationPlayer->Seek(double(std::clamp(NewFrame, 1, NumFrames)) / NumFrames * AnimLength);
}
