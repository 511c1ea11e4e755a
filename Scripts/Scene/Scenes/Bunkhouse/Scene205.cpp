/*
 * Shows the room as the player has left it and leads on to the box or to scene 164. The pictures
 * follow the state of the two boxes and of the pegs, which are taken in scene 168.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The first bunkhouse: the toy box, and the way to the overseer's office.
class Scene205 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene205() : BaseAct2BunkhouseInteriorScenes({.SceneNum = 205, .BackSceneNum = 153}) {}

    void Build() override
    {
        const bool bIsBoxOpen = Is("2_ToyBox", "open");
        if (Is("2_FlintBox", "open")) { Picture("flintlidoff"); }
        // The state is part of the picture's name, so "open" gives "box_open".
        Picture("box_" + State("2_ToyBox"));
        if (bIsBoxOpen && Is("2_CribPegs", "no")) { Picture("cribpegs"); }
        Tap("Scene205Mess", Say("INGAMETEXT_107"));
        Tap("Scene205Beds",
            Say("INGAMETEXT_277", 3.8, "Strange, it looks like they left a lot of their bedding and personal belongings behind"));
        // An open box skips the view with the lock.
        Tap("Scene205To167", Go(bIsBoxOpen ? 168 : 167, Steps::Wood));
        Tap({"Scene205To164", "Scene205To164_2"}, Go(164, Steps::Wood));
        Film("dust_video", {.Shared = "dust_anim_01", .Mask = "particlemask", .Alpha = 0.7, .Speed = 0.7, .Skew = -15.0});
    }
};
template struct SceneEntry<Scene205, 205>;
