/*
 * Shows the fridge and the scale side by side, each leading to its close-up.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/KitchenScene.h"

// The fridge and the balance scale.
class Scene334 : public KitchenScene
{
public:
    Scene334() : KitchenScene({.SceneNum = 334, .BackSceneNum = 333}) {}

    void Build() override
    {
        ShowScale();
        Picture("fridge_" + State("3_Fridge"));
        // Visible only in the open fridge, until scene 335 sets 3_Kerosene to yes.
        if (Is("3_Fridge", "open") && Is("3_Kerosene", "no")) { Picture("kerosene"); }
        Tap("Scene334To336", Go(336));
        Tap("Scene334To335", Go(335));
    }
};
template struct SceneEntry<Scene334, 334>;
