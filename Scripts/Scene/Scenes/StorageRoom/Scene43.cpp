/*
 * Draws the tool cabinet as the saved values have it: shut, with its hatch in one of two looks, or
 * open, with the shovel in it while 1_SpadeHandle is "no". Build reads these values each time it
 * runs, and taking the handle writes 1_LSHandle through its Gives. Arrive adds the door's sounds
 * for whoever comes from scene 21.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The storage room, where the tools are kept.
class Scene43 : public BaseAct1StorageRoomScenes
{
public:
    Scene43() : BaseAct1StorageRoomScenes({.SceneNum = 43, .BackSceneNum = 20}) {}

    void Arrive() override
    {
        if (CameFrom(21))
        {
            Sound("sfx_door_unlock_04", 0.65);
            Sound("sfx_door_squeak_01", 0.25, 0.9);
        }
    }

    void Build() override
    {
        DustPuffs({.Angle = -8.0, .bIsMirrored = true, .First = {1.0, 3.5}, .Next = {6.5, 10.0}});
        Tap({"Scene43Background1", "Scene43Background2"}, Say("INGAMETEXT_18", 3.9, "Lots of old junk in here"));
        if (Is("1_TC", "closed"))
        {
            Picture("toolcabinet_closed");
            // Goes with the closed cabinet alone: an "open" 1_TCHatch bares the puzzle, any other
            // value shows the hatch.
            Picture(Is("1_TCHatch", "open") ? "toolcabinet_puzzle" : "toolcabinet_hatch");
        }
        else
        {
            Picture("toolcabinet_open");
            if (Is("1_SpadeHandle", "no")) { Picture("shovel"); }
        }
        Tap("Scene43To298", Go(298));
        Takeable("lshandle", "Scene43LSHandle",
                 {.Item = "item_lshandle",
                  .Gives = {{"1_LSHandle", "yes"}},
                  .Sounds = {{"sfx_item_takemetal_03", 0.65, 1.25}},
                  .Said = {"INGAMETEXT_504", 3.7}});
        Dust({{.Position = {0.78914, 0.43341}, .Radius = {0.15, 0.15}, .Amount = 1.1, .Size = 0.7, .Alpha = 0.54},
              {.Position = {0.9255914, 0.43341}, .Radius = {0.185, 0.186}, .Amount = 0.9, .Size = 0.8, .Alpha = 0.625}});
    }
};
template struct SceneEntry<Scene43, 43>;
