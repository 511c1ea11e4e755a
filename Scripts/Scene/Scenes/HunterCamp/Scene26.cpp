/*
 * Draws the back of the camp, with the way to scene 30 open from the start and the one to scene 27
 * depending on 1_SeenBP.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The back of the camp, with the dark forest beyond.
class Scene26 : public BaseAct1HunterCampScenes
{
public:
    Scene26() : BaseAct1HunterCampScenes({.SceneNum = 26, .BackSceneNum = 24}) {}

    void Arrive() override
    {
        IsFirst("1_SeenBack");
        // Just "none" is replaced, so a value that is already set outlasts later visits.
        if (Is("1_TargetFirstScene", "none"))
        {
            SetValueInMain("1_TargetFirstScene", "1");
        }
    }

    void Build() override
    {
        ShowPollen();
        Tap("Scene26Behind", SayInEnglish("There is nothing but dark forest beyond here, as far as the eye can see."));
        Tap("Scene26To30", Go(30, Steps::Dirt));
        Tap("Scene26Tar2", [] {}); // the target is not part of the forest
        if (Is("1_Hole", "dug"))
        {
            Picture("hole");
        }
        // While 1_SeenBP is "no", the boulder gives a remark and there is no way to scene 27; with
        // another value the way takes the remark's place.
        if (Is("1_SeenBP", "no"))
        {
            Tap("Scene26Boulder", Say("INGAMETEXT_1292"));
        }
        else
        {
            Tap("Scene26To27", Go(27, Steps::Dirt));
        }
        Leaves({{.Position = {0.85, -0.125}, .Size = 0.13, .Amount = 4, .Scale = 0.75, .Speed = -0.05}});
        Sway("tree", {0.28424, 0.98379}, 0.55);
    }
};
static const SceneEntry<Scene26> Entry(26);
