/*
 * Links the way from 206 with 209, 234 and 211, and shows what has changed on the scarecrow and
 * the fence.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The field with the scarecrow, between the silo and the fence.
class Scene208 : public BaseAct3FarmScenes
{
public:
    Scene208() : BaseAct3FarmScenes({.SceneNum = 208, .BackSceneNum = 206}) {}

    void Build() override
    {
        ShowPollen();
        if (Is("3_Scarecrow", "open")) { Picture("scarecrow_open", {.bColourBlind = true}); }
        Picture("fence_" + State("3_Fence"), {.Fades = {.In = 0.2, .Delay = 0.4, .Out = 0.3}});
        Tap("Scene208To209", Go(209, Steps::GrassLong));
        // As in 206, 3_GS only changes which area is tapped; the way to 234 is there in either
        // case.
        Tap(Is("3_GS", "closed") ? "Scene206To234" : "Scene206OpenTo234", Go(234, Steps::GrassLong));
        Tap("Scene206To211", Go(211, Steps::GrassLong));
        Mist({0.525328, 0.52811}, 1.35, 1.0, 0.65);
    }
};
template struct SceneEntry<Scene208, 208>;
