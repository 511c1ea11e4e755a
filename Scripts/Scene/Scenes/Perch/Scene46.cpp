/*
 * Shows the paper and the box in one of two states each, and sends the player on to their close
 * views. The box leads to its lock in scene 47 while closed and to its inside in scene 48 once it
 * isn't.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The corner of the perch: a rolled paper, and a box with a padlock.
class Scene46 : public BaseAct1HunterPerchScenes
{
public:
    Scene46() : BaseAct1HunterPerchScenes({.SceneNum = 46, .BackSceneNum = 45}) {}

    void Build() override
    {
        const bool bIsRolled = Is("1_TargetPaper", "closed");
        const std::string Paper = bIsRolled ? "paper_rolled" : "paper_out";
        Picture(Paper);
        // The first tap on a rolled paper also stores it as "open", so the next build picks
        // "paper_out" and a tap then only changes the scene.
        Tap("Scene46To49", Row(Paper), Go(49, bIsRolled ? [this] { Unroll(); } : Nothing));
        if (Is("1_PerchBox", "closed"))
        {
            Picture("box_closed");
            Tap("Scene46Box", Say("INGAMETEXT_334", 3.8, "The box is locked up by that padlock"));
            Tap("Scene46To47", Go(47));
            // Leaves early so that a closed box shows no spigot and has no way into scene 48.
            return;
        }
        Picture("box_open");
        if (Is("1_Spigot", "no")) { Picture("spigot"); }
        Tap("Scene46To48", Go(48));
    }

private:
    void Unroll()
    {
        SetValueInMain("1_TargetPaper", "open");
        Sound("sfx_paper_turn_05", 0.275);
        Sound("sfx_paper_pickup_02", 0.25);
    }
};
template struct SceneEntry<Scene46, 46>;
