/*
 * Cleans the plaque in two steps, "dirty" to "sprayed" to "clean", each with an item of its own.
 * The target keeps its name throughout and gets new answers in each state, until it simply leads
 * on to scene 111.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The plaque of the steam winch. Cleaning solution and a rag make it readable.
class Scene110 : public BaseAct2LoggingCampScenes
{
public:
    Scene110() : BaseAct2LoggingCampScenes({.SceneNum = 110, .BackSceneNum = 109}) {}

    void Build() override
    {
        HearWinch(0.02, 0.0175, 0.0195);
        const bool bIsClean = Is("2_SteamdonkeyPlaque", "clean");
        // The clean plaque is shown in all three states, with the dirt or the solution as a
        // further picture.
        Picture("clean", {.bPerLanguage = true,
                          .ClueText = "Steam winch\nRead before use",
                          .Fades = {.In = bIsClean ? 0.0 : 0.55, .Course = Curve::Quadratic}}); // else it would shine through the dirt
        if (Is("2_SteamdonkeyPlaque", "dirty"))
        {
            Picture("dirty", {.bPerLanguage = true});
            const Action Spray =
                Use({.Gives = {{"2_SteamdonkeyPlaque", "sprayed"}}, .Sounds = {{"sfx_liquid_splash_02", 0.115, 0.9}}, .Seconds = 0.5});
            // The rag and "item_bucket2" have remarks of their own, as they do not work yet at
            // this point. AnyOther catches what is not listed.
            Target("Scene110To111", {{"item_bucket4", Spray},
                                     {"item_rag", Say("INGAMETEXT_1025", 4.0)},
                                     {"item_bucket2", Say("INGAMETEXT_1297", 3.7)},
                                     {AnyOther, Say("INGAMETEXT_1026", 3.7)}});
        }
        else if (Is("2_SteamdonkeyPlaque", "sprayed"))
        {
            Picture("cleansol", {.bPerLanguage = true});
            const Action Wipe =
                Use({.Gives = {{"2_SteamdonkeyPlaque", "clean"}}, .Sounds = {{"sfx_item_takecloth_01", 0.6}}, .Seconds = 0.5});
            // Wiping works only after spraying, so the rag cannot skip a step.
            Target("Scene110To111", {{"item_rag", Wipe}, {AnyOther, Say("INGAMETEXT_1027", 4.0)}});
        }
        else { Target("Scene110To111", Go(111)); }
    }
};
template struct SceneEntry<Scene110, 110>;
