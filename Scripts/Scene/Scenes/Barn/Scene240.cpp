#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The closed tool cabinet. No keyhole, but a board full of gears.
class Scene240 : public BaseAct3BarnInteriorScenes
{
public:
    Scene240() : BaseAct3BarnInteriorScenes({.SceneNum = 240, .BackSceneNum = 239}) {}

    void Build() override
    {
        if (Is("3_WindupKey", "placed")) { Picture("windupkey"); }
        Tap("Scene240Cabinet", Say("INGAMETEXT_442", 3.9, "A rusting tool cabinet. Something tells me a simple key won't open this"));
        Tap("Scene240To220", Go(220));
    }
};
template struct SceneEntry<Scene240, 240>;
