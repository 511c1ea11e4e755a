/*
 * Shows this side of the room and takes the basement door through its three states. DoorAnswers()
 * is asked on each build and returns only what fits the present state: the key turns "locked" into
 * "unlocked", a further tap makes it "open", and from then on the door leads to scene 69.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Cabin/CabinRoomScene.h"

// The side of the main room with the door to the basement. One key unlocks it, then it can be opened.
class Scene53 : public CabinRoomScene
{
public:
    Scene53() : CabinRoomScene({.SceneNum = 53, .BackSceneNum = 52, .OffsetBiasX = 0.5}) {}

    void Build() override
    {
        // Half as loud a stove as in scene 52, which is nearer to it.
        HearStove(0.0125, 0.0075);
        Picture("window1", {.Fades = {.In = 0.425, .Delay = 0.15, .Out = 0.225}}); // a little after the room, and before it
        ShowBasementDoor();
        if (Is("1_AtticDoor", "open")) { Picture("hatch_open"); }
        else
        {
            Picture("hatch_closed");
            Picture("window2");
        }
        ShowSafe();
        ShowKettleOnShelf();
        ShowDresser();
        Tap("Scene53Books", Say("INGAMETEXT_158", 3.6));
        Tap({"Scene53To54", "Scene53To54_2"}, Go(54, Steps::Wood));
        Target("Scene53Door", DoorAnswers());
        Tap({"Scene53To62_1", "Scene53To62_2"}, Go(62));
    }

private:
    Answers DoorAnswers()
    {
        if (Is("1_BasementDoor", "open")) { return {{AnyOther, Go(69)}}; }
        if (Is("1_BasementDoor", "unlocked"))
        {
            return {{AnyOther, Do({.Gives = {{"1_BasementDoor", "open"}},
                                   .Sounds = {{"sfx_door_open_06", 0.25, 1.25}, {"sfx_door_squeak_08", 0.4, 1.05}},
                                   .Seconds = 0.6})}};
        }
        // Here the door is still locked. The basement key turns it, while the key from the safe
        // gets a remark of its own and changes nothing.
        return {
            {"item_basementkey",
             Use({.Gives = {{"1_BasementDoor", "unlocked"}}, .Sounds = {{"sfx_door_unlock_05", 0.35, 1.45}}, .Seconds = 0.4})},
            {"item_keyns", Say("INGAMETEXT_13")},
            {PlainTap, Say("INGAMETEXT_14", 3.5)},
        };
    }
};
template struct SceneEntry<Scene53, 53>;
