/*
 * Shows the bookshelf and chess table up close, with an item to take and ways on to scenes 311 and
 * 320.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/LivingRoomScene.h"

// The bookshelf and the chess table.
class Scene319 : public LivingRoomScene
{
public:
    Scene319() : LivingRoomScene({.SceneNum = 319, .BackSceneNum = 318, .OffsetBiasX = 0.75, .GlobalShiftX = 0.015}) {}

    void Build() override
    {
        ShowPieces("chesspieces");
        Tap("Scene319Bookshelf", Say("INGAMETEXT_1192", 3.99));
        Tap("Scene319To311", Go(311));
        Tap("Scene319To320", Go(320));
        // Scenes 317 and 318 show the same thing from afar while 3_CB is no, so this one key
        // clears all three views.
        Takeable("cb", "Scene319CB",
                 {.Item = "item_cb",
                  .Gives = {{"3_CB", "yes"}},
                  .Sounds = {{"sfx_item_takeglass_02", 0.9, 0.9}},
                  .Said = {"INGAMETEXT_1193", 3.7}});
    }
};
template struct SceneEntry<Scene319, 319>;
