/*
 * Shows the barn window only when it is open and picks the tap area towards the field by 3_GS:
 * "closed" uses one area, any other value the other, and both lead to 208.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The way to the barn and to the field.
class Scene206 : public BaseAct3FarmScenes
{
public:
    Scene206() : BaseAct3FarmScenes({.SceneNum = 206, .BackSceneNum = 80, .OffsetBiasX = 0.875, .GlobalShiftX = 0.0225}) {}

    void Build() override
    {
        ShowPollen();
        if (Is("3_BarnWindow", "open")) { Picture("barnwindow"); }
        Tap("Scene206To207", Go(207, Steps::GrassLong));
        Tap(Is("3_GS", "closed") ? "Scene206To208" : "Scene206OpenTo208", Go(208, Steps::GrassLong));
        Mist({0.685, 0.53296});
    }
};
template struct SceneEntry<Scene206, 206>;
