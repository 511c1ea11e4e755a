/*
 * Shows the workbench from near and leads to the drawer in scene 199 and the pegboard in 198. The
 * nail box, the drawer and the crank are drawn from the same values as in scene 196.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The workbench. All its drawers were cleared out but one, which is locked.
class Scene197 : public BaseAct2WarehouseScenes
{
public:
    Scene197() : BaseAct2WarehouseScenes({.SceneNum = 197, .BackSceneNum = 196}) {}

    void Build() override
    {
        if (Is("2_Nails", "no")) { Picture("nailbox"); }
        Picture("tooldrawer_" + State("2_ToolDrawer"));
        if (Is("2_ToolDrawer", "open"))
        {
            Picture("puzzlesolved");
            if (Is("2_Crank", "no")) { Picture("crank"); }
        }
        if (IsColourBlind()) { Picture("pegboard_cb"); }
        Tap({"Scene197Drawer1", "Scene197Drawer2"}, Say("INGAMETEXT_30", 4.0));
        Tap("Scene197To199", Go(199));
        Tap("Scene197To198", Go(198, Steps::Wood));
        // The nail box is a second way to the pegboard, and goes once the nails are taken.
        if (Is("2_Nails", "no")) { Tap("Scene197To198_2", Go(198, Steps::Wood)); }
        Dust({{.Position = {0.4625, 0.4073}, .Radius = {0.26975, 0.15}, .Amount = 1.25, .Size = 0.825}}, "");
    }
};
template struct SceneEntry<Scene197, 197>;
