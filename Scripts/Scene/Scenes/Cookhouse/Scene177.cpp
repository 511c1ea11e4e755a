/*
 * Draws the cookhouse as the saved story values leave it and leads on to its closer views: the
 * passage with the book (178), the table (180) and the dartboard (185).
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Cookhouse/CribBoard.h"

// The cookhouse, with the dartboard and the table on which the crib board stands.
class Scene177 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene177() : BaseAct2CookhouseInteriorScenes({.SceneNum = 177, .BackSceneNum = 152}) {}

    void Build() override
    {
        // False picks the small peg pictures, without colour-blind variants, and leaves the key
        // out of an open drawer.
        ShowCribBoard(*this, false);
        if (Is("2_Dart", "no")) { Picture("dart"); }
        if (Is("2_TracingPaper", "placed")) { Picture("paper"); }
        if (Is("2_CHB", "open")) { Picture("book_open"); }
        Tap({"Scene177To178", "Scene177To178_2"}, Go(178, Steps::Wood));
        Tap("Scene177To180", Go(180, Steps::Wood));
        Tap("Scene177To185", Go(185, Steps::Wood));
        Dust({{.Position = {0.75977, 0.47398}, .Radius = {0.165, 0.115}, .Size = 0.75},
              {.Position = {0.47109, 0.085274}, .Radius = {0.15, 0.075}, .Size = 0.8}});
    }
};
template struct SceneEntry<Scene177, 177>;
