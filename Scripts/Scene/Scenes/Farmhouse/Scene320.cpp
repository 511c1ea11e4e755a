/*
 * Shows a candle close-up through CandleScene with index 2, notes 3_SeenCandle3 on arrival and
 * leads back to scene 319.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/CandleScene.h"

// The candle beside the bookshelf.
class Scene320 : public CandleScene
{
public:
    Scene320() : CandleScene({.SceneNum = 320, .BackSceneNum = 319, .GlobalShiftX = -0.0085}) {}

    void Arrive() override { Note("3_SeenCandle3"); }
    void Build() override { ShowCandle("A short candle", 2); }
};
template struct SceneEntry<Scene320, 320>;
