/*
 * Takes the boiled kettle on either of two areas, which share their kettle answers through
 * WithKettle and differ in what they do otherwise. Placing it sets 1_Teapot to placed3, from which
 * this scene, 32 and 42 all show the risen thermometer and the steam.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The thermometer on the porch. The steam of a boiled kettle makes it rise.
class Scene41 : public BaseAct1HunterCampScenes
{
public:
    Scene41() : BaseAct1HunterCampScenes({.SceneNum = 41, .BackSceneNum = 32}) {}

    void Arrive() override { Note("1_SeenThermo"); }

    void Build() override
    {
        const bool bIsHeated = Is("1_Teapot", "placed3");
        Target("Scene41To42", WithKettle(Go(42)));
        Target("Scene41Bottom", WithKettle(bIsHeated ? Nothing : Say("INGAMETEXT_1228")));
        if (bIsHeated)
        {
            Picture("thermometer_filled");
            Picture("teapot");
            Film("steam_video", {.Shared = "steam_anim_01", .Mask = "teapot_mask", .Speed = 1.25});
        }
    }

private:
    Answers WithKettle(const Action& Otherwise)
    {
        // Both pictures are first set to nothing in no time, or they would have no empty start to
        // fade in from. The liquid then takes 5.0 and the steam 1.0.
        const Action Rise = [this] {
            Fade("thermometer_filled", 0.0, 0.0);
            Fade("thermometer_filled", 1.0, 5.0);
            Fade("steam_video", 0.0, 0.0);
            Fade("steam_video", 0.85, 1.0);
        };
        return {
            {"item_teapotboiled", Use({.Gives = {{"1_Teapot", "placed3"}}, .Sounds = {{"sfx_item_metal_03", 0.25, 1.55}}, .Then = Rise})},
            {"item_teapotfilled", Say("INGAMETEXT_1227")},
            {AnyOther, Otherwise},
        };
    }
};
template struct SceneEntry<Scene41, 41>;
