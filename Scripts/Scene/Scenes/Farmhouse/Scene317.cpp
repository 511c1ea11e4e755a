/*
 * Composes the living room from the states of its doors, its gun case and the things in it, which
 * are changed in other scenes, and leads on to the closer views.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/LivingRoomScene.h"

// The living room, from the hallway.
class Scene317 : public LivingRoomScene
{
public:
    Scene317() : LivingRoomScene({.SceneNum = 317, .BackSceneNum = 304, .OffsetBiasX = 0.5, .GlobalShiftX = 0.0125}) {}

    void Arrive() override { Note("3_SeenFHInside"); }

    void Build() override
    {
        const bool bIsKitchenOpen = Is("3_KitchenDoor", "open");
        if (Is("3_StairDoor", "open")) { ShowOpenStairDoor(); }
        ShowGunCaseWall("guncase_latch");
        if (Is("3_CB", "no")) { Picture("cb"); }
        Picture(bIsKitchenOpen ? "kitchendoor_open" : "kitchendoor_closed");
        ShowPieces("chess");
        Tap({"Scene317To318", "Scene317To318_2"}, Go(318, Steps::Carpet));
        // One spot serves both states of the door: open, it leads straight into the kitchen, scene
        // 330; otherwise to scene 340.
        Tap("Scene317To340", Go(bIsKitchenOpen ? 330 : 340, Steps::Carpet));
        Tap("Scene317To321", Go(321, Steps::Carpet));
        DustPuffs({.Angle = -16.0, .bIsMirrored = true, .Next = {6.0, 8.5}});
        Picture("ceiling");
    }
};
template struct SceneEntry<Scene317, 317>;
