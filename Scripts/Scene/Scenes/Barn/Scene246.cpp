#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The far end of the loft. The chest and the box beside it are seen once its window is open; the key glints in the dark, too.
class Scene246 : public BaseAct3BarnInteriorScenes
{
public:
    Scene246() : BaseAct3BarnInteriorScenes({.SceneNum = 246, .BackSceneNum = 244, .OffsetBiasX = 0.6}) {}

    void Arrive() override { Note("3_SeenBarnUp"); }

    void Build() override
    {
        const bool bIsLit = Is("3_BarnWindow", "open");
        Tap("Scene246Background", bIsLit ? Nothing : Say("INGAMETEXT_124"));
        Tap("Scene246To247", Go(247, Steps::Wood));
        if (bIsLit)
        {
            Base("windowopen");
            Picture("chest" + State("3_BarnChest") + "_box" + State("3_BarnBox"));
            if (Is("3_BarnChest", "open") && Is("3_Lantern", "no")) { Picture("lantern"); }
            Tap("Scene246To248", Go(248, Steps::Wood));
        }
        Takeable("key", "Scene246Key",
                 {.Item = "item_keyfh",
                  .Gives = {{"3_KeyFH", "yes"}},
                  .Sounds = {{"sfx_item_takekeys_03", 0.65}},
                  .Said = {"INGAMETEXT_477", 3.8, "An old, shiny key"}});
        Dust({{.Position = {0.17502, 0.0953}, .Radius = {0.205, 0.205}, .Amount = 1.35, .Size = 0.825}});
    }
};
template struct SceneEntry<Scene246, 246>;
