#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The hatch to the attic, seen from below. Only a hook reaches it.
class Scene61 : public BaseAct1CabinScenes
{
public:
    Scene61() : BaseAct1CabinScenes({.SceneNum = 61, .BackSceneNum = 54}) {}

    void Arrive() override
    {
        if (Is("1_AtticDoor", "open")) { GoBackSceneAfterDelay(HangTime); }
    }

    void Build() override
    {
        if (Is("1_AtticDoor", "open"))
        {
            Picture("coathanger");
            Target("Scene61Top", Nothing);
            return;
        }
        const Action Hook = Use({.Gives = {{"1_AtticDoor", "open"}, {"1_AA", "yes"}},
                                 .Sounds = {{"sfx_latch_small_03", 0.15, 1.75}},
                                 .FadeTime = 0.3,
                                 .Then = [this] { GoBackSceneAfterDelay(HangTime); }});
        Target("Scene61Top", {{"item_coathanger", Hook}, {PlainTap, Say("INGAMETEXT_1240", 3.5)}});
    }

private:
    static constexpr double HangTime = 2.1; // then the player steps back and watches it open
};
template struct SceneEntry<Scene61, 61>;
