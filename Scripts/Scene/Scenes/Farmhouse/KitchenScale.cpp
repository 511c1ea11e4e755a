/*
 * Works out how the balance tilts and draws its beam. GetLoad reads from the progress what lies
 * where, Weigh adds that up with a sign for the side, and GetAngle turns a weight into degrees.
 * GetWeight reads the value kept under 3_Scale instead, so it doesn't follow the load by itself.
 */
#include "Scripts/Scene/Scenes/Farmhouse/KitchenScale.h"

#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/Layout.h"
#include "Scripts/Manager/Managers.h"

#include <algorithm>
#include <cmath>

namespace KitchenScale
{
const std::array<Thing, 4> Things{{
    {"cb", "item_cb", "3_CB", 2.0, 0.625, {"sfx_item_placemedium_01", 0.125, 0.9, 0.055}, {"sfx_item_takeglass_02", 0.75, 0.9}},
    {"goblet", "item_goblet", "3_Goblet", 1.0, 0.75, {"sfx_item_metal_01", 0.1, 1.15, 0.055}, {"sfx_item_metal_07", 0.04}},
    {"hs", "item_hs", "3_HS", 0.5, 0.5, {"sfx_item_placemetal_01", 0.1, 1.15, 0.055}, {"sfx_item_takesmall_04", 0.3, 0.9}},
    {"wv", "item_wv", "3_WV", 4.5, 0.5, {"sfx_item_metal_04", 0.045, 0.85, 0.055}, {"sfx_item_metal_03", 0.25, 1.15}},
}};

const std::array<Plate, 2> Plates{{{0, "left", "l", -1.0}, {1, "right", "r", 1.0}}};

std::vector<Load> GetLoad()
{
    // These are indices into Things, one row for each plate: the left one starts with the goblet
    // and ends with wv, the right one starts with cb and ends with hs.
    constexpr int FromTheBack[2][4] = {{1, 2, 0, 3}, {0, 1, 3, 2}};
    std::vector<Load> All;
    for (const Plate& On : Plates)
    {
        for (const int Number : FromTheBack[On.Number])
        {
            if (Is(Things[Number].Key, On.Value)) { All.push_back({Number, Things[Number], On}); }
        }
    }
    return All;
}

double Weigh(const std::string& HeldName)
{
    double Weight = 0.0;
    // With the goblet on the right and hs on the left this gives 1.0 - 0.5 = 0.5. All four on the
    // right make 8.0, which is cut to 6.3.
    for (const Load& Each : GetLoad()) { Weight += Each.What.Name == HeldName ? 0.0 : Each.On.Sinks * Each.What.Weight; }
    return std::clamp(Weight, -6.3, 6.3);
}

double GetWeight()
{
    NoteKey("3_Scale", {-2.0, 2.0}); // one for each way to tilt
    return InventoryManagerRef()->GetValueFromMain("3_Scale").As<double>();
}

double GetAngle(double Weight)
{
    // The limit of 6.3 in Weigh thus allows 10.5 degrees either way.
    return Weight * 10.0 / 6.0;
}

void ShowBeam(BuiltScene& Scene, const Placement& Beam, Vector2 Pointer, double BeamAngle, double PointerAngle)
{
    // Dividing the height by the aspect ratio puts both directions in one unit, as a rotation
    // needs; it is multiplied back once the offset is turned.
    const Vector2 Way = Beam.Size * Pointer * Vector2{PointerAngle / 10.0, 1.0 / Layout::VisibleAR};
    const double Turn = ToRadians(BeamAngle);
    const Vector2 Turned{Way.X * std::cos(Turn) - Way.Y * std::sin(Turn), Way.X * std::sin(Turn) + Way.Y * std::cos(Turn)};
    Scene.Picture("fulcrum", Beam, {.Angle = BeamAngle});
    Scene.Picture("dial", Placement::Around(Beam.Point + Turned * Vector2{1.0, Layout::VisibleAR}, Scene.Row("dial").Size),
                  {.Angle = BeamAngle});
}
}
