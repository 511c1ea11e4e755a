/*
 * Answers items at the bottom of the well with words alone and changes no state. The spade head
 * has its picture and its own area only while 1_SpadeHead is down, so both are gone once scene 33
 * has brought it up.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// A look down the well.
class Scene34 : public BaseAct1HunterCampScenes
{
public:
    Scene34() : BaseAct1HunterCampScenes({.SceneNum = 34, .BackSceneNum = 33}) {}

    void Build() override
    {
        const Action TooShort = Say("INGAMETEXT_1205", 4.0);
        Target("Scene33Base", {{"item_ropeladder", TooShort}, {AnyOther, Say("INGAMETEXT_1218")}});
        if (Is("1_SpadeHead", "down"))
        {
            Picture("spadehead");
            Target("Scene33SpadeHead", {{"item_ropeladder", TooShort}, {AnyOther, Say("INGAMETEXT_1219")}});
        }
    }
};
template struct SceneEntry<Scene34, 34>;
