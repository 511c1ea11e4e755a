/*
 * Opens the hatch with one tap and leads down through it with the next. The first tap sets
 * 3_ESHatch to "open", the value that scenes 279 and 280 also draw their hatch from.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The hatch in the roof of the equipment shed.
class Scene281 : public BaseAct3RadioTowerScenes
{
public:
    Scene281() : BaseAct3RadioTowerScenes({.SceneNum = 281, .BackSceneNum = 280}) {}

    void Arrive() override { PutOutLantern(); }

    void Build() override
    {
        if (Is("3_ESHatch", "closed"))
        {
            Picture("hatch_closed");
            Tap("Scene281Hatch", Do({.Gives = {{"3_ESHatch", "open"}},
                                     .Sounds = {{"sfx_hatch_metalopen_03", 0.75, 0.85}, {"sfx_latch_open_03", 0.45}},
                                     .Seconds = 0.7}));
            return;
        }
        Picture("hatch_open");
        // The light shows only in the open hatch, and only while 3_Power is "on".
        if (Is("3_Power", "on")) { Picture("hatch_lighton"); }
        Tap("Scene281Hatch", Go(286, Steps::Ladder, 1.0));
    }
};
template struct SceneEntry<Scene281, 281>;
