/*
 * Draws the kitchen by what has been opened and taken, and leads to the cabinet (187) and the sink
 * (191).
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The kitchen.
class Scene186 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene186() : BaseAct2CookhouseInteriorScenes({.SceneNum = 186, .BackSceneNum = 178}) {}

    void Build() override
    {
        // The state is part of the file name, such as cabinet_open, so each state needs its
        // picture.
        Picture("cabinet_" + State("2_KitchenCabinet"));
        if (Is("2_KitchenCabinet", "open"))
        {
            if (Is("2_Vinegar", "no")) { Picture("vinegar"); }
            if (Is("2_Gear1", "no")) { Picture("gear"); }
        }
        if (Is("2_BakingSoda", "no"))
        {
            Picture("bakingsoda");
            // This second way to the cabinet goes with the baking soda; the one below stays.
            Tap("Scene186To187_2", Go(187, Steps::Wood));
        }
        if (Is("2_Cloth", "no")) { Picture("cloth"); }
        Tap({"Scene186Supplies1", "Scene186Supplies2", "Scene186Supplies3"},
            Say("INGAMETEXT_18", 3.5, "Lots of old and no doubt expired cooking supplies"));
        Tap("Scene186To187", Go(187, Steps::Wood));
        Tap("Scene186To191", Go(191, Steps::Wood));
        DustPuffs({.Alpha = 0.55});
    }
};
template struct SceneEntry<Scene186, 186>;
