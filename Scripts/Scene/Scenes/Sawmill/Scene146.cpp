#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Sawmill/Mill.h"

// One of the three keys to the bridge.
class Scene146 : public MillScenes
{
public:
    Scene146() : MillScenes({.SceneNum = 146, .BackSceneNum = 145}) {}

    void EnterPlace() override { PlayAmbience(Ambience::None); }

    void Build() override
    {
        HearMill({.Wheel = 0.0016, .Waterfall = 0.003, .Gears = 0.015});
        if (!Is("2_KeyExit3", "no")) { return; }
        Picture("key");
        const bool bIsFirst = Is("2_KeyExit1", "no") && Is("2_KeyExit2", "no");
        Tap("Scene146Key", Take({.Item = "item_keybridge3",
                                 .Gives = {{"2_KeyExit3", "yes"}},
                                 .Sounds = {{"sfx_item_takekeys_02", 0.8, 1.35}},
                                 .Said = {"INGAMETEXT_575", 3.75, bIsFirst ? "Found a key." : "Another one of those keys."}}));
    }
};
static const SceneEntry<Scene146> Entry(146);
