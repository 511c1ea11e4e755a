#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The window by the stairs. It tells the third column of the mailbox's lock.
class Scene326 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene326() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 326, .BackSceneNum = 325}) {}

    void Arrive() override { Note("3_SeenW2"); }
};
template struct SceneEntry<Scene326, 326>;
