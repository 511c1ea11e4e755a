/*
 * Gives the first view of the warehouse and leads on to scenes 195 and 196. It changes no values
 * itself, but shows what was done elsewhere.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// Inside the warehouse, with dust in the light.
class Scene194 : public BaseAct2WarehouseScenes
{
public:
    Scene194() : BaseAct2WarehouseScenes({.SceneNum = 194, .BackSceneNum = 115}) {}

    void Build() override
    {
        // Scene 195 sets this to "yes" when the plywood is taken, and the sheet is gone from here
        // too.
        if (Is("2_Plywood", "no")) { Picture("plywood"); }
        if (Is("2_ToolDrawer", "open")) { Picture("toolcabinet_open"); }
        Tap({"Scene194Background1", "Scene194Background2"},
            Say("INGAMETEXT_245", 3.9, "Tons of old wood, this must've been a storage building"));
        Tap("Scene194To195", Go(195, Steps::Wood));
        Tap("Scene194To196", Go(196, Steps::Wood));
        Dust({{.Position = {0.87528, 0.20819}, .Radius = {0.28975, 0.015}, .Amount = 1.75, .Size = 0.65, .Alpha = 0.9}});
        Film("dust_video", {.Shared = "dust_anim_01", .Mask = "particlemask", .Alpha = 0.725, .Speed = 0.7, .Skew = -15.0});
    }
};
template struct SceneEntry<Scene194, 194>;
