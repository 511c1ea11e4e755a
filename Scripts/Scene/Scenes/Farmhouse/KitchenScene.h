#pragma once

#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/Scenes/Farmhouse/KitchenScale.h"

// The views of the kitchen, and what several of them show.
class KitchenScene : public BaseAct3FarmhouseInteriorScenes
{
protected:
    using BaseAct3FarmhouseInteriorScenes::BaseAct3FarmhouseInteriorScenes;

    // As it was left: level, or tilted to one side.
    void ShowScale()
    {
        const double Weight = KitchenScale::GetWeight();
        const std::string Scale = Weight < -1.5 ? "scale1" : Weight > 1.5 ? "scale11" : "scale6";
        Picture(Scale);
        for (const auto& [Number, Thing, Plate] : KitchenScale::GetLoad()) { Picture(Scale + "_" + Thing.Name + "_" + Plate.Name); }
    }

    // Colour-blind players see the mitt in other colours.
    void ShowMitt()
    {
        if (IsColourBlind()) { Picture("mitt_cb"); }
    }
};
