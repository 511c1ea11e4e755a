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
            BackSceneNum = 39;
            Picture("tree3");
            return;
        }
        Sway(StandingTree::GetPicture(), {.Pivot = {0.02518, 0.98821}, .Degrees = 0.425});
        Get<SkeletonComponent>(StandingTree::GetPicture())->SkeletonNode->StartingOffset = 1.0; // so the next picture stands as this one
        Tap("Scene38Bag", Say("INGAMETEXT_1221", 3.7));
        if (Is("1_Axe", "yes_final"))
        {
            Target("Scene38Tree", Is("1_Tree", 0)   ? Answers{{"item_axe", Strike(1)}, {PlainTap, Nothing}}
                                  : Is("1_Tree", 1) ? Answers{{"item_axe", Strike(2)}, {PlainTap, Say("INGAMETEXT_1222")}}
                                                    : Answers{{"item_axe", Fell()}, {PlainTap, Say("INGAMETEXT_1223")}});
        }
    }

private:
    Action Strike(int Number)
    {
        const std::vector<SoundCue> Sounds[] = {
            {{"sfx_item_swing_01_1", 0.06}, Later(0.15, {"sfx_action_axe_01", 0.15, 0.85})},
            {{"sfx_item_swing_01_2", 0.06}, Later(0.15, {"sfx_action_axe_02", 0.1}), Later(0.15, {"sfx_nature_treecreak_02", 0.15, 1.25})},
        };
        return Do({.Gives = {{"1_Tree", Number}}, .Sounds = Sounds[Number - 1], .Seconds = 0.5, .Then = [this] { LockFor(0.85); }});
    }

    Action Fell()
    {
        const Action LastStroke = Use({.Gives = {{"1_Tree", 3}},
                                       .Sounds = {{"sfx_item_swing_01_1", 0.06},
                                                  Later(0.15, {"sfx_action_axe_03", 0.1}),
                                                  Later(0.15, {.Name = "sfx_misc_treefall_01", .Volume = 0.155, .FadeInTime = 0.25})},
                                       .Seconds = 1.25});
        return [=, this] {
            Fade(StandingTree::GetPicture(), 0.0, 1.0);
            LastStroke();
            GoBackSceneAfterDelay(3.0);
        };
    }
};
template struct SceneEntry<Scene38, 38>;
