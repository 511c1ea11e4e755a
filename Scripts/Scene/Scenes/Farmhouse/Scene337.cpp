#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/KitchenScene.h"

// The corner of the kitchen with a calendar and an oven mitt.
class Scene337 : public KitchenScene
{
public:
    Scene337() : KitchenScene({.SceneNum = 337, .BackSceneNum = 333}) {}

    void Build() override
    {
        Tap({"Scene337Stuff1", "Scene337Stuff2"}, Say("INGAMETEXT_1216", 3.7));
        Tap("Scene337Cupboard", Say("INGAMETEXT_68", 3.7));
        Tap("Scene337To339", Go(339));
        Tap("Scene337To338", Go(338));
        Picture("calendar", {.bPerLanguage = true, .ClueText = "June"});
        ShowMitt();
    }
};
template struct SceneEntry<Scene337, 337>;
