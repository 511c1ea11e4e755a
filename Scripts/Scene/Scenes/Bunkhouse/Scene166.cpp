#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// A hand of cards on the table, of which one is missing. Complete, it tells the columns of the tool drawer's lock.
class Scene166 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene166() : BaseAct2BunkhouseInteriorScenes({.SceneNum = 166, .BackSceneNum = 165}) {}

    void Build() override
    {
        if (Is("2_Card", "placed"))
        {
            Picture("card");
            Target("Scene166Cards", SayInEnglish("Not a very high scoring hand..."));
            return;
        }
        Target("Scene166Cards",
               {{"item_card", Use({.Gives = {{"2_Card", "placed"}}, .Sounds = {{"sfx_item_keycard_01", 0.25, 1.1}}, .Seconds = 0.3})},
                {AnyOther, Say("INGAMETEXT_1077", 3.6)}});
    }
};
template struct SceneEntry<Scene166, 166>;
