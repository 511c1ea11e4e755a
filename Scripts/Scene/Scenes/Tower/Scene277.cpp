/*
 * Takes the electrical box through its three states. "locked" shows the screws and waits for the
 * screwdriver, "closed" opens at a touch, and "open" offers the components. Build draws one state
 * and returns early, so the answers of two states never meet on Scene277Box.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The electrical box at the tower's top. Four screws hold it shut; the components in it belong to the fuse box by the road.
class Scene277 : public BaseAct3RadioTopTowerScenes
{
public:
    Scene277() : BaseAct3RadioTopTowerScenes({.SceneNum = 277, .BackSceneNum = 276}) {}

    void Build() override
    {
        if (Is("3_RadioBox", "open"))
        {
            BuildOpen();
            return;
        }
        Picture("ebox_closed");
        if (Is("3_RadioBox", "closed"))
        {
            Target("Scene277Box", Do({.Gives = {{"3_RadioBox", "open"}}, .Sounds = {{"sfx_hatch_open_07", 0.45}}, .Seconds = 0.6}));
            return;
        }
        for (const std::string& Screw : Screws) { Picture(Screw); }
        // Only the screwdriver gets the screws out; whatever else is tried gets the same remark.
        Target("Scene277Box", {{"item_screwdriver", [this] { TakeOutScrews(); }}, {AnyOther, Say("INGAMETEXT_16", 3.9)}});
    }

private:
    const std::vector<std::string> Screws = {"screw_0", "screw_1", "screw_2", "screw_3"};

    void BuildOpen()
    {
        Picture("ebox_open");
        // While the components are still inside, the box itself stays silent and leaves the word
        // to the Takeable below.
        Target("Scene277Box", Is("3_EC", "no") ? Nothing
                                               : Say("INGAMETEXT_79", 3.8,
                                                     "I've already taken the electrical components, I can't use anything else from here"));
        Takeable("ec", "Scene277EC",
                 {.Item = "item_ec",
                  .Gives = {{"3_EC", "yes"}},
                  .Sounds = {{"sfx_item_takeequipment_05", 0.45, 1.15}},
                  .Said = {"INGAMETEXT_830", 3.9}});
    }

    void TakeOutScrews()
    {
        RemoveSelectedItem();
        // The value changes before the screws start to turn, so the box already counts as closed
        // while they come out.
        SetValueInMain("3_RadioBox", "closed");
        Unscrew(Screws, 0.5, {"sfx_action_screw_10_", 0.175, 1.15}, 0.475);
    }
};
template struct SceneEntry<Scene277, 277>;
