/*
 * Shows a candle close-up through CandleScene with index 1, notes 3_SeenCandle2 on arrival and
 * leads back to scene 307.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/CandleScene.h"

// The candle beside the sink.
class Scene308 : public CandleScene
{
public:
    Scene308() : CandleScene({.SceneNum = 308, .BackSceneNum = 307}) {}

    void Arrive() override { Note("3_SeenCandle2"); }
    void Build() override { ShowCandle("A candle, half burnt down", 1); }
};
template struct SceneEntry<Scene308, 308>;
