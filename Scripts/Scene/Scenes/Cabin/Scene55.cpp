/*
 * Shows the safe and, until it is taken, the kettle on its shelf, with a remark on the pots and
 * ways to the close views of both, scenes 56 and 57.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Cabin/CabinRoomScene.h"

// The kitchen corner.
class Scene55 : public CabinRoomScene
{
public:
    Scene55() : CabinRoomScene({.SceneNum = 55, .BackSceneNum = 54}) {}

    void Build() override
    {
        ShowSafe();
        ShowKettleOnShelf();
        Tap("Scene55Shelf", Say("INGAMETEXT_106", 3.8, "Some pots, pans and other cooking supplies, but nothing I can use"));
        Tap("Scene55To56", Go(56));
        Tap({"Scene55To57", "Scene55To57_2"}, Go(57, Steps::Wood));
    }
};
template struct SceneEntry<Scene55, 55>;
