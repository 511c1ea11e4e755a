/*
 * Shows the cabinet shut or open. ShowLock leads to the dials in 188; once they are solved,
 * ShowInside offers the vinegar (190) and the eggbeater (189) instead. The baking soda can be
 * taken in either state.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The kitchen cabinet, with an eggbeater and vinegar in it and baking soda beside it.
class Scene187 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene187() : BaseAct2CookhouseInteriorScenes({.SceneNum = 187, .BackSceneNum = 186}) {}

    void Arrive() override
    {
        // The door is heard only on the way back from the solved lock; a return from 189 or 190 is
        // silent.
        if (CameFrom(188) && Is("2_KitchenCabinet", "open"))
        {
            Sound("sfx_hatch_metalopen_04", 0.5, 0.85);
            Sound("sfx_door_metalopen_04", 0.45, 0.9);
        }
    }

    void Build() override
    {
        Picture("cabinet_" + State("2_KitchenCabinet"));
        Is("2_KitchenCabinet", "open") ? ShowInside() : ShowLock();
        Takeable("bakingsoda", "Scene187BakingSoda",
                 {.Item = "item_bakingsoda",
                  .Gives = {{"2_BakingSoda", "yes"}},
                  .Sounds = {{"sfx_item_takesmall_02", 0.4, 1.1}},
                  .Said = {"INGAMETEXT_815"}});
    }

private:
    void ShowLock()
    {
        Tap("Scene187Cabinet", Say("INGAMETEXT_411", 3.8, "The cabinet won't open"));
        Tap("Scene187To188", Go(188, Steps::Wood));
    }

    void ShowInside()
    {
        const bool bHasVinegar = Is("2_Vinegar", "no");
        const bool bHasGear = Is("2_Gear1", "no");
        // The gear decides whether the cabinet counts as empty, since the eggbeater itself stays.
        if (!bHasVinegar && !bHasGear) { Tap("Scene187OpenBackground", Say("INGAMETEXT_79", 3.5)); }
        if (bHasVinegar)
        {
            Picture("vinegar");
            Tap("Scene187To190", Go(190, Steps::Wood));
        }
        if (bHasGear) { Picture("gear"); }
        // The area stays after the gear is taken and then answers with a remark instead of leading
        // to 189.
        Tap("Scene187To189", bHasGear ? Go(189, Steps::Wood) : SayInEnglish("I only needed the gear, the eggbeater won't be of use"));
    }
};
template struct SceneEntry<Scene187, 187>;
