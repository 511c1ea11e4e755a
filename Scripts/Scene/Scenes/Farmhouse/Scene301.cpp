/*
 * Shows the foyer with its trunk, whose state comes from SteamerTrunk, and leads on to scenes 302,
 * 303 and 304. ShowTrunk draws first, then come the doll, the tap areas and the dust.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/SteamerTrunk.h"

// The foyer of the farmhouse, with the steamer trunk. A doll sits there, and sometimes another one in its place.
class Scene301 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene301() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 301, .BackSceneNum = 215}) {}

    void Build() override
    {
        ShowTrunk();
        Apparition("doll2", {.Key = "3_Doll", .Photographed = "done", .Delay = 0.15, .Covers = "doll1"});
        Tap({"Scene301Shelf1", "Scene301Shelf2"}, Say("INGAMETEXT_107", 3.9, "What a mess, the foyer's in a complete state of disarray"));
        Tap("Scene301To302", Go(302, Steps::Wood));
        Tap("Scene301To303", Go(303, Steps::Wood));
        Tap("Scene301To304", Go(304, Steps::Wood));
        Film("dust_video", {.Shared = "dust_anim_01", .Mask = "particlemask", .Alpha = 0.985, .Speed = 0.8, .Skew = -5.0});
        Dust({{.Position = {0.22383, 0.52602}, .Radius = {0.185, 0.185}, .Amount = 1.15, .Size = 0.8, .Alpha = 0.885}});
    }

private:
    void ShowTrunk()
    {
        if (SteamerTrunk::IsOpen())
        {
            // The open trunk has no pictures of locks, so the method ends before the loop.
            Picture("box_open");
            return;
        }
        Picture("box_closed");
        for (int Lock = 1; Lock <= 3; ++Lock)
        {
            // Locks count from 1 and each is drawn by its own state: with just the second solved,
            // the pictures are lock1_locked, lock2_unlocked and lock3_locked.
            Picture("lock" + std::to_string(Lock) + (SteamerTrunk::IsSolved(Lock) ? "_unlocked" : "_locked"));
        }
    }
};
template struct SceneEntry<Scene301, 301>;
