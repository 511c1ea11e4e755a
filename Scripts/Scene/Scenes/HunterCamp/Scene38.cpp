/*
 * Fells the tree in three strokes, counted in 1_Tree. Build picks the answer to the axe from the
 * count, Strike and Fell raise it, and the standing picture follows because GetPicture puts the
 * count into its name. At 3 the tree is down: Build shows the fallen one and turns the way back
 * towards 39.
 */
#include "Scripts/Components/SkeletonComponent.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/HunterCamp/StandingTree.h"

// The pine with a bag in its top. Three strokes of the axe fell it.
class Scene38 : public BaseAct1HunterCampScenes
{
public:
    Scene38() : BaseAct1HunterCampScenes({.SceneNum = 38, .BackSceneNum = 37}) {}

    void Arrive() override { StandingTree::Creak(*this, 0.015); }

    void Build() override
    {
        if (!StandingTree::IsUp())
        {
            // Fell ends with a delayed step back, which leads to the fallen tree once a Build has
            // set this.
            BackSceneNum = 39;
            Picture("tree3");
            return;
        }
        Sway(StandingTree::GetPicture(), {.Pivot = {0.02518, 0.98821}, .Degrees = 0.425});
        Get<SkeletonComponent>(StandingTree::GetPicture())->SkeletonNode->StartingOffset = 1.0; // so the next picture stands as this one
        Tap("Scene38Bag", Say("INGAMETEXT_1221", 3.7));
        if (Is("1_Axe", "yes_final"))
        {
            // Counts 0 and 1 ask for strokes 1 and 2. The last arm is count 2, since 3 has already
            // returned above.
            Target("Scene38Tree", IsBusy()          ? Answers{{AnyOther, Nothing}}
                                  : Is("1_Tree", 0) ? Answers{{"item_axe", Strike(1)}, {PlainTap, Nothing}}
                                  : Is("1_Tree", 1) ? Answers{{"item_axe", Strike(2)}, {PlainTap, Say("INGAMETEXT_1222")}}
                                                    : Answers{{"item_axe", [this] { Fell(); }}, {PlainTap, Say("INGAMETEXT_1223")}});
        }
    }

private:
    // The next stroke waits for this one.
    Action Strike(int Number)
    {
        return [=, this] {
            BusyFor(0.85);
            Sound("sfx_item_swing_01_" + std::to_string(Number), 0.06);
            if (Number == 1) { Sound(Later(0.15, {"sfx_action_axe_01", 0.15, 0.85})); }
            else
            {
                Sound(Later(0.15, {"sfx_action_axe_02", 0.1}));
                Sound(Later(0.15, {"sfx_nature_treecreak_02", 0.15, 1.25}));
            }
            Change({{"1_Tree", Number}}, 0.5);
            // A Build during the stroke finds the scene busy and leaves the tree without answers,
            // so another is needed once the 0.85 are over.
            After(0.85, [this] { Rebuild(); });
        };
    }

    void Fell()
    {
        Sound("sfx_item_swing_01_1", 0.06);
        Sound(Later(0.15, {"sfx_action_axe_03", 0.1}));
        Sound(Later(0.15, {.Name = "sfx_misc_treefall_01", .Volume = 0.155, .FadeInTime = 0.25}));
        // Only item_axe leads here, so it is the axe that goes.
        RemoveSelectedItem();
        Fade(StandingTree::GetPicture(), 0.0, 1.0);
        // Once this reads 3, IsUp is false, which also ends the creaking begun in Arrive.
        Change({{"1_Tree", 3}}, 1.25);
        GoBackSceneAfterDelay(3.0);
    }
};
template struct SceneEntry<Scene38, 38>;
