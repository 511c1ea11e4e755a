/*
 * Switches on 1_StorageDoor: while it is "closed", the doorway gives a remark and the lock leads
 * to scene 21; otherwise the same doorway leads to scene 43 and the lock has no tap area.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The door of the storage room. Its lock lies on it.
class Scene20 : public BaseAct1HunterCampScenes
{
public:
    Scene20() : BaseAct1HunterCampScenes({.SceneNum = 20, .BackSceneNum = 19}) {}

    void Build() override
    {
        HidePollen();
        if (Is("1_StorageDoor", "closed"))
        {
            Picture("door_closed");
            Tap("Scene20To43", Say("INGAMETEXT_290", 3.9));
            Tap("Scene20To21", Go(21));
        }
        else
        {
            Picture("door_open");
            Tap("Scene20To43", Go(43));
        }
    }
};
static const SceneEntry<Scene20> Entry(20);
