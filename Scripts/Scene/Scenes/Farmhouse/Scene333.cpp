/*
 * Shows the far side of the kitchen and leads on to scenes 334 and 337.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/KitchenScene.h"

// The far side of the kitchen.
class Scene333 : public KitchenScene
{
public:
    Scene333() : KitchenScene({.SceneNum = 333, .BackSceneNum = 330}) {}

    void Build() override
    {
        ShowScale();
        // The state completes the name: a closed fridge shows fridge_closed.
        Picture("fridge_" + State("3_Fridge"));
        ShowMitt();
        Tap("Scene333To337", Go(337, Steps::Tiles));
        Tap("Scene333To334", Go(334, Steps::Tiles));
    }
};
template struct SceneEntry<Scene333, 333>;
