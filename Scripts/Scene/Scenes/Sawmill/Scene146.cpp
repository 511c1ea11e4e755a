#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/BridgeKeys.h"
#include "Scripts/Scene/Scenes/Sawmill/MillScene.h"

// One of the three keys to the bridge.
class Scene146 : public MillScene
{
public:
    Scene146() : MillScene({.SceneNum = 146, .BackSceneNum = 145}) {}

    void EnterPlace() override { PlayAmbience(Ambience::None); }

    void Build() override
    {
        HearMill({.Wheel = 0.0016, .Waterfall = 0.003, .Gears = 0.015}); // the wheel ten times more softly than in the shed
        Takeable("key", "Scene146Key", FindBridgeKey(3, 1.35));
    }
};
template struct SceneEntry<Scene146, 146>;
