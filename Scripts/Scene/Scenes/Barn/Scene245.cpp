#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The loft's front window, the first of four that tell of the mailbox.
class Scene245 : public BaseAct3BarnInteriorScenes
{
public:
    Scene245() : BaseAct3BarnInteriorScenes({.SceneNum = 245, .BackSceneNum = 244}) {}

    void Arrive() override { Note("3_SeenW1"); }

    void Build() override { Tap("Scene245Window", Say("INGAMETEXT_1125", 3.5)); }
};
template struct SceneEntry<Scene245, 245>;
