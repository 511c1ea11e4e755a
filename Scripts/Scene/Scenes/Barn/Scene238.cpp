/*
 * Shows what has become of the ivy, the pitchfork, the cabinet and the jack, and leads on to the
 * cabinet's corner or the ladder. Build reads all of it from stored states that other scenes
 * change, and Arrive notes that the barn has been seen.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// Inside the barn: the tool cabinet on one side, the ladder to the loft on the other.
class Scene238 : public BaseAct3BarnInteriorScenes
{
public:
    Scene238() : BaseAct3BarnInteriorScenes({.SceneNum = 238, .BackSceneNum = 207}) {}

    void Arrive() override { Note("3_SeenBarn"); }

    void Build() override
    {
        if (Is("3_Ivy", "no")) { Picture("ivy"); }
        if (Is("3_Pitchfork", "no")) { Picture("pitchfork"); }
        Picture("toolcabinet_" + State("3_TC"));
        if (Is("3_TC", "open") && Is("3_Jack", "no")) { Picture("jack"); }
        Tap("Scene238To239", Go(239, Steps::Wood));
        Tap("Scene238To242", Go(242, Steps::Wood));
        // Ivy and pitchfork each add a further spot that leads to the ladder, but only as long as
        // their pictures are there.
        if (Is("3_Ivy", "no")) { Tap("Scene238To242_2", Go(242, Steps::Wood)); }
        if (Is("3_Pitchfork", "no")) { Tap("Scene238To242_3", Go(242, Steps::Wood)); }
        Film("dust_video", {.Shared = "dust_anim_01", .Mask = "dustmask", .Alpha = 0.75, .Speed = 0.8, .Skew = -15.0});
        Dust({{.Position = {0.90703, 0.58917}, .Radius = {0.15, 0.15}, .Amount = 1.2, .Size = 0.765}});
    }
};
template struct SceneEntry<Scene238, 238>;
