/*
 * Gives the cabin's kettle its keys for the timed base class, and its sound.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"

BaseAct1CabinScenes::BaseAct1CabinScenes(const SceneSettings& Settings)
    : TimedProcessScene(Settings, {.IsInPlace = Key("1_Teapot", "placed2"),
                                   .Runs = Key("1_StoveFire", "on"),
                                   .EndKey = "1_TeapotUTime",
                                   .ForceKey = "1_TeapotForceBoil",
                                   .Seconds = 20})
{}

void BaseAct1CabinScenes::PlayTeaKettleSound(bool bShouldFadeInSound)
{
    // Half the set volume is played: the default 0.1 gives 0.05. Without the fade it starts at
    // full strength.
    PlayAmbientSound("sfx_misc_teakettle_01", TeaKettleSoundVolume * 0.5, bShouldFadeInSound ? 0.5 : 0.0, 0.9, true);
}
