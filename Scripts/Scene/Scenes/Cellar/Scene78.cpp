/*
 * Hides the license plate behind containers until "3_LP" is set. Build first offers only a tap
 * that calls PushContainersAside; after that the same tap name lets the player examine the plate,
 * which sets "3_SeenLP2".
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// A shelf in the cellar. Behind its containers lies a license plate, the second of three with the symbols of the gate.
class Scene78 : public BaseStoryElementScene
{
public:
    Scene78() : BaseStoryElementScene({.SceneNum = 78, .BackSceneNum = 77, .OffsetBiasX = 0.25, .OffsetBiasY = 0.2, .GlobalShiftX = 0.025})
    {}

    // Reached from the dark cellar but built on the story element base, the scene lights the
    // lantern itself.
    void EnterPlace() override { LightLantern(); }

    void Build() override
    {
        Tap("Scene78Shelf", Say("INGAMETEXT_1261", 3.9));
        if (Is("3_LP", "no"))
        {
            Picture("containers_blocked");
            Tap("TapOnSceneStoryElement", Row("containers_blocked"), [this] { PushContainersAside(); });
            return;
        }
        Picture("container1_moved");
        Picture("container2_moved");
        // The end is exclusive, so this takes the entries 3, 4 and 5 of the gate's solution, the
        // second group of three. The solution needs at least six entries.
        const std::vector<int> Symbols(Solutions::Gate.begin() + 3, Solutions::Gate.begin() + 6);
        Tap("TapOnSceneStoryElement", Examine({.Picture = {.File = "lp", .ClueText = "A license plate\n⚫ ⚫\n" + Solutions::ToText(Symbols)},
                                               .Gives = {{"3_SeenLP2", "yes"}},
                                               .Sound = {"sfx_item_takemisc_03", 0.5, 1.75},
                                               .Tapped = Say("INGAMETEXT_1260", 3.9)}));
    }

private:
    void PushContainersAside()
    {
        // Slightly longer than the fade and the change, which both take 0.5 seconds, so no tap
        // comes in between.
        LockFor(0.525);
        Fade("containers_blocked", 0.0, 0.5);
        // Do returns an action; the trailing parentheses run it at once.
        Do({.Gives = {{"3_LP", "yes"}},
            .Sounds = {{"sfx_puzzle_slide_03", 0.3, 1.1}, {"sfx_puzzle_slide_01", 0.8, 0.95}},
            .Seconds = 0.5})();
    }
};
template struct SceneEntry<Scene78, 78>;
