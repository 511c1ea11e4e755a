/*
 * Shows a candle close-up through CandleScene with index 0, notes 3_SeenCandle1 on arrival and
 * leads back to the hallway.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/CandleScene.h"

// The candle in the hallway.
class Scene305 : public CandleScene
{
public:
    Scene305() : CandleScene({.SceneNum = 305, .BackSceneNum = 304, .OffsetBiasX = 0.5}) {}

    void Arrive() override { Note("3_SeenCandle1"); }
    void Build() override { ShowCandle("A tall candle", 0); }
};
template struct SceneEntry<Scene305, 305>;
