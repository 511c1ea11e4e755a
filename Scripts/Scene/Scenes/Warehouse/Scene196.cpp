/*
 * Shows the workbench and the loft from afar and leads to both. The loft, the ladder and the way
 * up come from BelowTheLoft, which scene 200 shares.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Warehouse/BelowTheLoft.h"

// The warehouse's floor, with the workbench and the loft above.
class Scene196 : public BelowTheLoft
{
public:
    Scene196() : BelowTheLoft({.SceneNum = 196, .BackSceneNum = 194}) {}

    void Arrive() override { Note("2_SeenWarehouse"); }

    void Build() override
    {
        if (Is("2_Nails", "no")) { Picture("nailbox"); }
        Picture("tooldrawer_" + State("2_ToolDrawer"));
        // The crank needs both: a drawer that is open and a crank not yet taken.
        if (Is("2_ToolDrawer", "open") && Is("2_Crank", "no")) { Picture("crank"); }
        if (IsColourBlind()) { Picture("board_cb"); }
        ShowLoft();
        Tap("Scene196Upper", GetWayUp());
        Tap({"Scene196To197", "Scene196To197_2"}, Go(197, Steps::Wood));
        // Without the ladder this leads to scene 200, but once it stands there every answer climbs
        // to 201.
        Target("Scene196To200", LadderAnswers(Go(200, Steps::Wood)));
        Dust({{.Position = {0.36523, 0.48855}, .Radius = {0.18975, 0.15}, .Amount = 1.25, .Size = 0.7},
              {.Position = {0.81953, 0.12908}, .Radius = {0.27075, 0.15}, .Amount = 1.5, .Size = 0.7}});
    }
};
template struct SceneEntry<Scene196, 196>;
