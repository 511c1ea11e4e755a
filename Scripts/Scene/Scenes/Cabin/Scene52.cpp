/*
 * Draws the main room from states that other views change, and leads to the stove in scene 63 and
 * to scene 53. Nothing is changed here: the stove, its fire and the kettle are shown as scene 63
 * left them.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Cabin/CabinRoomScene.h"

// The cabin's main room, with the stove.
class Scene52 : public CabinRoomScene
{
public:
    Scene52() : CabinRoomScene({.SceneNum = 52, .BackSceneNum = 32}) {}

    void Build() override
    {
        HearStove(0.025, 0.02);
        ShowBasementDoor();
        Picture(Is("1_AtticDoor", "open") ? "hatch_open" : "window");
        ShowSafe();
        ShowStove();
        // The kettle is drawn here only while it stands on the stove; this room does not call
        // ShowKettleOnShelf().
        if (Is("1_Teapot", "placed2")) { Picture("teapot"); }
        Tap("Scene52To63", Go(63, Steps::Wood));
        Tap("Scene52To53", Go(53, Steps::Wood));
        Dust({{.Position = {0.90766, 0.525337}, .Radius = {0.165, 0.15}, .Size = 0.75}}, "");
        if (IsProcessDone())
        {
            Film("steam_video", {.Shared = "smoke_anim_01", .Mask = "steam_mask", .Alpha = 0.65, .Speed = 0.9, .Fades = {.In = 0.6}});
        }
    }

private:
    void ShowStove()
    {
        if (Is("1_StoveDoor", "closed"))
        {
            Picture("stove_closed");
            // Scene 63 shuts the door when it lights the wood, so the fire is drawn only behind a
            // closed door.
            if (Is("1_StoveFire", "on")) { Picture("stove_fire", {.Flicker = 0.2}); }
            return;
        }
        Picture("stove_open");
        if (Is("1_Firewood", "placed")) { Picture("stove_wood"); }
    }
};
template struct SceneEntry<Scene52, 52>;
