#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/Marks.h"
#include "Scripts/Scene/Solutions.h"

// The information board up close: a cutting, the key of the shack and two sheets of graphs, on which the sliders of the kitchen cabinet can
// be read.
class Scene156 : public BaseScrollableStoryElementScene
{
public:
    Scene156() : BaseScrollableStoryElementScene({.SceneNum = 156, .BackSceneNum = 153}) {}

    void EnterPlace() override { PlayAmbience(Ambience::Act2Exterior); }

    void Arrive() override
    {
        if (CameFrom(161))
        {
            Sound("sfx_hatch_woodenopen_01", 0.65, 0.95);
            Sound("sfx_hatch_woodenopen_04", 0.125);
        }
    }

    void Build() override
    {
        Scrollable({.bScrollHorizontally = true, .MovableMultiplier = 1.0}, [this] {
            ShowGraphs("graph1", "Men out of bed at midnight,\nfirst three weeks", 0, 3);
            ShowGraphs("graph2", "Men out of bed at midnight,\nlast two weeks", 3, 5);
            Picture("newspaper", {.bPerLanguage = true,
                                  .ClueText = "VALLEY NEWS\nAnother camp found empty\nBeds warm, boots by the door\nNobody heard a thing"});
            Takeable("key", "Scene156Key",
                     {.Item = "item_keyshack",
                      .Gives = {{"2_KeyShack", "yes"}},
                      .Sounds = {{"sfx_item_takekeys_05", 0.6, 1.1}},
                      .Said = {"INGAMETEXT_477", 3.5, "An old key"}});
        });
    }

private:
    // Each graph has a dot as high as its slider stands.
    void ShowGraphs(const std::string& Sheet, const std::string& Heading, int First, int End)
    {
        constexpr int Heights = 6;
        std::vector<int> Dots;
        for (int Graph = First; Graph < End; ++Graph) { Dots.push_back(Solutions::KitchenCabinet[Graph] * (End - First) + Graph - First); }
        Picture(Sheet, {.bPerLanguage = true, .ClueText = Heading + "\n" + DrawMarks(Dots, End - First, Heights)});
    }
};
template struct SceneEntry<Scene156, 156>;
