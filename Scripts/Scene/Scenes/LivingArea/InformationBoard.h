#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"

// The information board as it is seen from the path. Once it is open, a key hangs in it until it is taken.
inline void ShowInformationBoard(BuiltScene& Scene)
{
    Scene.Picture("infoboard_" + State("2_InfoBoard"));
    if (Is("2_InfoBoard", "open") && Is("2_KeyShack", "no")) { Scene.Picture("key"); }
}
