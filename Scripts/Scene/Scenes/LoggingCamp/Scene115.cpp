/*
 * Shows how far the warehouse has been opened and sends the player on accordingly. Arrive settles
 * the way back, Build draws ladder, hatch, chain and door from their saved states, and GetWayIn
 * decides what a tap on the door does.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The front of the warehouse. Its door opens once the winch has broken the chain.
class Scene115 : public BaseAct2LoggingCampScenes
{
public:
    Scene115() : BaseAct2LoggingCampScenes({.SceneNum = 115, .BackSceneNum = 107}) {}

    // While the winch is at work on the chain, the way back leads to its lever.
    void Arrive() override
    {
        // From other scenes, such as the close view 116, the stored origin is kept. Coming from
        // 114 stores 114 while the chain holds, but 107 once it is broken.
        if (CameFrom(107, 114, 117, 194))
        {
            SetValueInMain("2_Scene115CameFrom", CameFrom(114) && !Is("2_WarehouseChain", "broken") ? 114 : 107);
        }
        BackSceneNum = Is("2_Scene115CameFrom", 114) ? 114 : 107;
    }

    void Build() override
    {
        ShowPollen();
        HearWinch(0.0, 0.005, 0.0075);
        if (Is("2_Ladder", "placed1")) { Picture("ladder", {.Fades = {.In = 0.6}}); }
        if (Is("2_OilBarrelHatch", "open")) { Picture("hatch_open"); }
        if (Is("2_WarehouseChain", "broken")) { Picture("baropen"); }
        else
        {
            Picture(Is("2_WarehouseChain", "3") ? "bar2" : "bar");
            // The untouched chain is called "normal" but its picture "chain0"; the other states
            // are appended as they are, so "2" gives "chain2".
            Picture(Is("2_WarehouseChain", "normal") ? "chain0" : "chain" + State("2_WarehouseChain"));
        }
        if (Is("2_WarehouseDoor", "open")) { Picture("warehouse_open"); }
        Tap("Scene115Warehouse", Is("2_SeenWarehouse", "no") ? Say("INGAMETEXT_1037", 4.4) : Nothing);
        Tap("Scene115To116", GetWayIn());
        Tap("Scene115To117", Go(117, Steps::Dirt));
    }

private:
    // With the chain broken and the door still closed, the tap opens the door; the next one leads
    // to 194.
    Action GetWayIn()
    {
        if (Is("2_WarehouseDoor", "open")) { return Go(194, Steps::Dirt); }
        if (!Is("2_WarehouseChain", "broken")) { return Go(116, Steps::Dirt); }
        return Do({.Gives = {{"2_WarehouseDoor", "open"}},
                   .Sounds = {{.Name = "sfx_door_barn_01", .Volume = 0.3, .Pitch = 0.85, .From = Vector2{0.3, 0.5}}},
                   .FadeTime = 0.6});
    }
};
template struct SceneEntry<Scene115, 115>;
