/*
 * Draws the front of the barn behind two swaying patches of grass, with one way on, to 238.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farm/Grass.h"

// The front of the barn.
class Scene207 : public BaseAct3FarmScenes
{
public:
    Scene207() : BaseAct3FarmScenes({.SceneNum = 207, .BackSceneNum = 206}) {}

    void Build() override
    {
        // The saved value completes the picture's name: "open" gives barnwindow_open. A new value
        // needs a picture to match.
        Picture("barnwindow_" + State("3_BarnWindow"));
        Tap("Scene207Barn", Say("INGAMETEXT_1094", 3.5));
        Tap("Scene207To238", Go(238, Steps::GrassLong));
        Sway("grass1", Grass(0.9f));
        Sway("grass2", Grass(0.9f));
    }
};
template struct SceneEntry<Scene207, 207>;
