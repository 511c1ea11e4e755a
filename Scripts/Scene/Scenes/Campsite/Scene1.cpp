/*
 * Leads from the campsite to scenes 2, 8 and 9 and shows how far the player has got with the
 * backpack and the journal. Arriving clears "Starting" and refreshes the objective.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The campsite, where every game begins.
class Scene1 : public BaseAct1CampsiteScenes
{
public:
    Scene1() : BaseAct1CampsiteScenes({.SceneNum = 1}) {}

    void Arrive() override
    {
        SetValueInMain("Starting", false);
        UpdateObjectiveText();
    }

    void Build() override
    {
        ShowPollen();
        Tap("Scene1To2", Go(2, Steps::Dirt));
        Tap("Scene1To8", Go(8, Steps::Dirt));
        Tap("Scene1To9", Go(9, Steps::Dirt));
        if (Is("1_Backpack", "open"))
        {
            Picture("bag_open");
            // Checked only within an open backpack; a journal that is still "in" or "closed" adds
            // no picture here.
            if (Is("1_Journal", "open"))
            {
                Picture("journal_open");
            }
        }
        Leaves({{.Position = {0.74, -0.2}, .Size = 0.25, .Scale = 0.75, .Speed = -0.025}});
        Film("steam_video", "smoke_anim_01", {.Mask = "campfire_mask", .Alpha = 0.7, .Speed = 0.925});
    }
};
static const SceneEntry<Scene1> Entry(1);
