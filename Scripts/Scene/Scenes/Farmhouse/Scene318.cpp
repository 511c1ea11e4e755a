/*
 * Shows the side of the living room with the bookshelf and leads on to scenes 319 and 325.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/LivingRoomScene.h"

// The living room, towards the bookshelf and the stairs.
class Scene318 : public LivingRoomScene
{
public:
    Scene318() : LivingRoomScene({.SceneNum = 318, .BackSceneNum = 317, .OffsetBiasX = 0.65, .GlobalShiftX = 0.015}) {}

    void Build() override
    {
        // Scene 319 sets 3_CB to yes when the thing is taken.
        if (Is("3_CB", "no")) { Picture("cb"); }
        ShowPieces("chesspieces");
        Tap({"Scene318To319", "Scene318To319_2"}, Go(319, Steps::Carpet));
        Tap("Scene318To325", Go(325, Steps::Carpet));
    }
};
template struct SceneEntry<Scene318, 318>;
