#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The yard behind the fence, where a tire swing hangs. When the player comes back here, the door of the farmhouse is red no longer.
class Scene79 : public BaseAct3FarmScenes
{
public:
    Scene79() : BaseAct3FarmScenes({.SceneNum = 79, .BackSceneNum = 211}) {}

    void Arrive() override { SetValueInMain("3_DoorRed", "no"); }

    void Build() override
    {
        ShowPollen();
        if (Is("3_WV", "up")) { Picture("wv", {.Fades = {.In = 0.3, .Delay = 0.3, .Out = 0.45}}); }
        Picture(Is("3_Tire", "no") ? "tire" : "rope");
        Tap("Scene79To213", Go(213, Steps::GrassLong));
        Tap("Scene79To212", Go(212, Steps::GrassLong));
        Mist({0.27969, 0.56974}, 1.15, 0.7, 0.75);
        Leaves(
            {{.Position = {0.805, 0.225}, .Size = 0.185, .Amount = 12, .Scale = 0.55, .Speed = -0.05, .Gravity = 1.6, .Brightness = 0.75f}},
            "leavesmask");
    }
};
template struct SceneEntry<Scene79, 79>;
