#pragma once

#include "Scripts/Scene/BaseGameScene/SceneSounds.h"

#include <map>
#include <string>
#include <vector>

class BaseGameScene;

// What is heard during a visit to a scene. What each operation is for stands in BuiltScene.
class SceneSoundtrack
{
public:
    explicit SceneSoundtrack(BaseGameScene& PassedScene) : Scene(PassedScene) {}

    void Sound(const SoundCue& Cue);
    static void SoundRow(const SoundCue& Cue, const std::vector<int>& Numbers, double SecondsEach, bool bKeepsOrder);
    void Hear(const SoundCue& Cue);
    void PlayAmbience(Ambience Place);
    void HearWhile(bool bWorks, const SoundCue& Cue);

    // Around each Build, which names anew what goes on.
    void BeginBuild();
    void EndBuild();

private:
    BaseGameScene& Scene;
    std::vector<SoundCue> Heard;
    std::vector<SoundCue> HeardAllVisit;
    bool bHasSounds = false; // of its own
    bool bIsBuilding = false;
    std::map<std::string, double> WaitUntil;
    std::string Working; // what HearWhile plays
};
