/*
 * Gives the overview of the room and the ways to its three places. Build repeats what was changed
 * in the close views, so that cabinet, box and things taken look the same from here.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The overseer's office: his bed, his desk with the key cabinet, his box.
class Scene169 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene169() : BaseAct2BunkhouseInteriorScenes({.SceneNum = 169, .BackSceneNum = 164}) {}

    void Build() override
    {
        if (Is("2_TracingPaper", "no")) { Picture("paper", {.Alpha = 0.91}); }
        // The state is part of the picture's name: "open" gives "keycabinet_open". A new state
        // would need a picture to match.
        Picture("keycabinet_" + State("2_KeyCabinet"));
        if (Is("2_KeyCabinet", "open") && Is("2_KeyExit1", "no")) { Picture("key"); }
        Picture("box_" + State("2_OverseerBox"));
        if (Is("2_OverseerBox", "open") && Is("2_Chuck", "no")) { Picture("drillchuck"); }
        Tap({"Scene169Ivy", "Scene169Ivy2"}, Say("INGAMETEXT_1079"));
        Tap("Scene169To170", Go(170, Steps::Wood));
        Tap("Scene169To171", Go(171, Steps::Wood));
        // An open box leads straight to its inside at 174, past the locked view.
        Tap("Scene169To173", Go(Is("2_OverseerBox", "open") ? 174 : 173, Steps::Wood));
        Dust({{.Position = {0.76211, 0.356}, .Radius = {0.155, 0.1}, .Amount = 1.25, .Size = 0.8},
              {.Position = {0.965, 0.44414}, .Radius = {0.14, 0.09}, .Amount = 0.9, .Size = 0.9}},
             "");
    }
};
template struct SceneEntry<Scene169, 169>;
