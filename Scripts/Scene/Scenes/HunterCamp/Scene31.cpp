/*
 * A single tap area answers with one line; nothing here reads or changes the state of the game.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The birdhouse in the yard.
class Scene31 : public BaseAct1HunterCampScenes
{
public:
    Scene31() : BaseAct1HunterCampScenes({.SceneNum = 31, .BackSceneNum = 18}) {}

    void Build() override { Tap("Scene31BirdHouse", Say("INGAMETEXT_1190")); }
};
template struct SceneEntry<Scene31, 31>;
