/*
 * Builds the attic from the progress: the drawer is drawn open when "1_NS" is "open" and closed in
 * its other states, locked or not. Arriving notes "1_SeenAttic", and two targets lead to scene 65.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The attic.
class Scene64 : public BaseAct1CabinScenes
{
public:
    Scene64() : BaseAct1CabinScenes({.SceneNum = 64, .BackSceneNum = 54}) {}

    void Arrive() override { Note("1_SeenAttic"); }

    void Build() override
    {
        Picture(Is("1_NS", "open") ? "drawer_open" : "drawer_closed");
        Tap("Scene64Junk", Say("INGAMETEXT_312", 3.9));
        Tap({"Scene64To65", "Scene64To65_2"}, Go(65, Steps::Wood));
        DustPuffs({.Alpha = 0.45, .Seconds = 4.0, .Next = {5.0, 8.5}});
        Picture("top");
    }
};
template struct SceneEntry<Scene64, 64>;
