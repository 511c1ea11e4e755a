#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/KitchenScale.h"

// The dial on the beam of the scale. It has as many marks as the rails of the fridge's lock have stops.
class Scene341 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene341() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 341, .BackSceneNum = 336, .OffsetBiasX = 0.2, .GlobalShiftX = 0.0285}) {}

    void Build() override
    {
        const double Angle = KitchenScale::GetAngle(KitchenScale::GetWeight());
        KitchenScale::ShowBeam(*this, Placement::At({0.52187, 0.22721}, {1.0625, 0.61839}, {0.52266, 0.40507}), {0.33484, 0.25}, Angle,
                               Angle);
        if (bHasBase) // where it ends, the beam does, too, in windows that reach further up
        {
            PictureFile("topbar", Placement::At({-0.5, -1.0}, {2.0, 1.0}), "Assets/UI/Shaders/white_image.png", {.Brightness = 0.0f});
        }
    }
};
template struct SceneEntry<Scene341, 341>;
