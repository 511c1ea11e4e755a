/*
 * Composes the kitchen from the states of the scale, fridge and hutch, and leads on to the closer
 * views of each part.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/KitchenScene.h"

// The kitchen, from its door.
class Scene330 : public KitchenScene
{
public:
    Scene330() : KitchenScene({.SceneNum = 330, .BackSceneNum = 317}) {}

    void Build() override
    {
        ShowScale();
        if (Is("3_Fridge", "open")) { Picture("fridge"); }
        // The goblet and the picture appear only with an open hutch: in scene 331 the picture
        // falls when the door opens, and the goblet stays until taken.
        if (Is("3_Hutch", "open"))
        {
            Picture("cupboard_open");
            if (Is("3_Goblet", "no")) { Picture("goblet"); }
            Picture("picture");
        }
        else { Picture("cupboard_closed"); }
        ShowMitt();
        Tap("Scence330To333", Go(333, Steps::Tiles));
        Tap("Scene330To331", Go(331, Steps::Tiles));
        Tap("Scene330To332", Go(332, Steps::Tiles));
        Dust({{.Position = {0.43945, 0.53505}, .Radius = {0.145, 0.145}, .Amount = 1.1, .Size = 0.825, .Alpha = 0.825}});
    }
};
template struct SceneEntry<Scene330, 330>;
