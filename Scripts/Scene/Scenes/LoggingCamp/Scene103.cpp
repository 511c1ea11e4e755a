/*
 * Holds the bucket, which the player can take whether or not the water runs. Taking it sets
 * "2_Bucket" to "yes", and Scene102 then no longer shows it from above.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The river below the waterwheel, where scrap was dumped. A bucket lies among it.
class Scene103 : public BaseAct2LoggingCampScenes
{
public:
    Scene103() : BaseAct2LoggingCampScenes({.SceneNum = 103, .BackSceneNum = 102}) {}

    void Build() override
    {
        Tap("Scene103Junk", Say("INGAMETEXT_18", 3.8, "Lots of scrap metal, this spot must've been used as a dumping ground"));
        Takeable("bucket", "Scene103Bucket",
                 {.Item = "item_bucket1",
                  .Gives = {{"2_Bucket", "yes"}},
                  .Sounds = {{"sfx_item_takesmall_02", 0.4}},
                  .Said = {"INGAMETEXT_810"}});
        if (IsWaterRunning())
        {
            Hear("ambience_flume_01", 0.015);
            Hear("ambience_waterwheel_01", 0.065);
            // The waterfall is quieter here than in Scene102, 0.0325 against 0.055, while the
            // wheel keeps its volume of 0.065.
            Hear({.Name = "sfx_nature_waterfall_01", .Volume = 0.0325, .Pitch = 0.825, .From = Vector2{0.25, 0.5}});
            Film("river", {.Mask = "river_mask"});
        }
    }
};
template struct SceneEntry<Scene103, 103>;
