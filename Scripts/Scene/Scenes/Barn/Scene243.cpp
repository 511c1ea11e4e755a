/*
 * Swaps between an overgrown and a cleared ladder top by the state "3_Ivy". Automatic loading of
 * the image is off, so each branch of Build has to name its base picture.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The top of the ladder, under ivy until somebody cuts it.
class Scene243 : public BaseAct3BarnInteriorScenes
{
public:
    Scene243() : BaseAct3BarnInteriorScenes({.SceneNum = 243, .BackSceneNum = 242, .bShouldAutoLoadImage = false}) {}

    void Build() override
    {
        if (Is("3_Ivy", "yes"))
        {
            Base("cut");
            Target("Scene243Ivy", Go(244, Steps::Ladder, 1.0));
            // Keeps the answers for the ivy off the cleared ladder, where the same target now
            // leads up.
            return;
        }
        Base("ivy");
        Target("Scene243Ivy", {
                                  {"item_scythe", [this] { CutIvy(); }},
                                  {"item_pitchfork", Say("INGAMETEXT_1122", 4.0)},
                                  {PlainTap, Say("INGAMETEXT_1123", 4.0)},
                              });
    }

private:
    void CutIvy()
    {
        SoundRow({"sfx_action_scythe_01_", 0.4, 1.1}, {1, 2, 3}, 0.65);
        // Use only makes an action; the empty brackets at the end run it at once. Without them the
        // ivy would never be cut.
        Use({.Gives = {{"3_Ivy", "yes"}}, .Seconds = 0.8})();
    }
};
template struct SceneEntry<Scene243, 243>;
