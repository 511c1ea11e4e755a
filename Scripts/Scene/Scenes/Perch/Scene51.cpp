/*
 * Gives two spots that both lead up to scene 45 once the ladder hangs. Before that the lower one
 * only gets a remark, while the upper one takes the ladder or leads to the closer view in scene
 * 40.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Perch/RopeLadder.h"

// The foot of the perch.
class Scene51 : public BaseAct1HunterCampScenes
{
public:
    Scene51() : BaseAct1HunterCampScenes({.SceneNum = 51, .BackSceneNum = 37}) {}

    void Arrive() override
    {
        // The view from up there needs a better eye.
        if (CameFrom(45) && Is("1_ScopeUsed", "no") && IsFirst("1_SeenVFF")) { UpdateObjectiveText(true); }
    }

    void Build() override
    {
        if (Is("1_RopeLadder", "placed"))
        {
            const Action Climb = Go(45, [this] { RopeLadder::Climb(*this); });
            Picture("ropeladder");
            Tap("Scene51Perch", Climb);
            Target("Scene51PerchTop", Climb);
            return;
        }
        Tap("Scene51Perch", Say("INGAMETEXT_1291"));
        // Hung from here the ladder sounds quieter than in scene 40: the first sound has 0.45 *
        // 0.65 = 0.2925 as its volume.
        Target("Scene51PerchTop", {{"item_ropeladder", Use(RopeLadder::Hang(0.65))}, {AnyOther, Go(40, Steps::Dirt)}});
    }
};
template struct SceneEntry<Scene51, 51>;
