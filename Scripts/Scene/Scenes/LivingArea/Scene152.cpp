/*
 * Takes "2_CHD" from "locked" through "unlocked" to "open" and then lets the player in to scene
 * 177. Build picks the pictures and DoorAnswers the answers from that same value, so what is seen
 * and what can be done stay in step.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The door of the cookhouse. Its beam has to be sawn through first.
class Scene152 : public BaseAct2LivingAreaScenes
{
public:
    Scene152() : BaseAct2LivingAreaScenes({.SceneNum = 152, .BackSceneNum = 151}) {}

    void Arrive() override { Note("2_SeenCH"); }

    void Build() override
    {
        Picture(Is("2_CHD", "open") ? "door_open" : "door_closed");
        if (Is("2_CHD", "locked")) { Picture("woodbeam"); }
        Target("Scene152Door", DoorAnswers());
    }

private:
    Answers DoorAnswers()
    {
        if (Is("2_CHD", "open"))
        {
            return {{AnyOther, Go(177, [this] { Sound("sfx_door_squeak_07", 0.45, 1.15); })}};
        }
        // Opening stores "open" first and goes to 177 half a second later. On a later visit the
        // branch above applies, which goes there at once.
        if (Is("2_CHD", "unlocked"))
        {
            return {{AnyOther, Do({.Gives = {{"2_CHD", "open"}},
                                   .Sounds = {{"sfx_door_open_06", 0.6, 1.25}, {"sfx_door_squeak_07", 0.75, 1.25}},
                                   .FadeTime = 0.45,
                                   .Then = [this] { After(0.5, Go(177)); }})}};
        }
        // The saw leads only to "unlocked", so going in takes another tap after sawing.
        return {{"item_saw", Use({.Gives = {{"2_CHD", "unlocked"}}, .Sounds = {{"sfx_action_saw_01", 0.125, 0.925}}, .Seconds = 0.5})},
                {PlainTap, Do({.Sounds = {{.Name = "sfx_door_locked_02", .Volume = 0.2, .Pitch = 1.2, .Gap = 0.5}},
                               .Said = {"INGAMETEXT_248", 3.6}})}};
    }
};
template struct SceneEntry<Scene152, 152>;
