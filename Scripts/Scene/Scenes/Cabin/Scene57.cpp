/*
 * Lets the player take the kettle and leaf through three photos in one close-up. WhichPic says
 * which photo is up, and GetPhoto() builds the whole close-up from it: file, words, remark and
 * arrows. An arrow calls Turn(), which moves WhichPic, replaces Examined and rebuilds.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// The shelf in the kitchen, with the kettle and three old photos.
class Scene57 : public BaseStoryElementScene
{
public:
    Scene57() : BaseStoryElementScene({.SceneNum = 57, .BackSceneNum = 55, .OffsetBiasX = 0.5}) {}

    void Build() override
    {
        Takeable("teapot", "Scene57Teapot",
                 {.Item = "item_teapot",
                  .Gives = {{"1_Teapot", "yes"}},
                  .Sounds = {{"sfx_item_metal_06", 0.45, 1.35}},
                  .Said = {"INGAMETEXT_1237"}});
        Tap("Scene57Camera", Say("INGAMETEXT_1293"));
        Tap("TapOnSceneStoryElement", Examine(GetPhoto()));
    }

private:
    CloseUp GetPhoto()
    {
        static const std::vector<std::pair<std::string, std::string>> Photos = {
            {"The trapper and his dog\nSpring, before the smoke", "INGAMETEXT_1282"},
            {"The crew of the logging camp\nAll forty, all awake", "INGAMETEXT_1235"},
            {"Smoke above the treetops\nSeen from the perch, every night this week", "INGAMETEXT_1236"},
        };
        // WhichPic counts from 1 and the list from 0, so photo 1 is Photos[0] and "pic1".
        const auto& [Words, Remark] = Photos[WhichPic - 1];
        return {.Picture = {.File = "pic" + std::to_string(WhichPic), .ClueText = Words},
                .Sound = {"sfx_paper_pickup_03", 0.75, 1.05},
                .Tapped = Say(Remark, 4.0),
                .Things = [this] {
                    // The missing arrows at both ends keep WhichPic within 1 to 3; Turn() does not
                    // check it.
                    if (WhichPic > 1)
                    {
                        PageArrow("Left", [this] { Turn(-1); });
                    }
                    if (WhichPic < 3)
                    {
                        PageArrow("Right", [this] { Turn(1); });
                    }
                }};
    }

    void Turn(int Pictures)
    {
        WhichPic += Pictures;
        // The old close-up still holds the words and file of the photo before, so it must be
        // replaced ahead of Rebuild().
        Examined = GetPhoto();
        Sound("sfx_paper_turn_01", 0.4, 0.75);
        Rebuild();
    }

    int WhichPic = 1; // of three
};
template struct SceneEntry<Scene57, 57>;
