/*
 * Lets the player put the dart into the lock, which is remembered as "2_Dart", and from then on
 * leads to the picking itself in Scene161.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/OtherKeys.h"

// The lock of the glass case. A dart can pick it.
class Scene155 : public BaseAct2LivingAreaScenes
{
public:
    Scene155() : BaseAct2LivingAreaScenes({.SceneNum = 155, .BackSceneNum = 154}) {}

    void Build() override
    {
        // With the dart in place the lock has a single answer, so the return keeps the answers for
        // fitting it from being set as well.
        if (Is("2_Dart", "placed"))
        {
            Picture("dart");
            Target("Scene155Lock", Go(161));
            return;
        }
        const Answers Fitting = {
            {"item_dart",
             Use({.Gives = {{"2_Dart", "placed"}}, .Sounds = {{"sfx_item_takesmall_04", 0.5}}, .Seconds = 0.5, .FadeTime = 0.3})},
            {PlainTap, Say(IsHard() ? "INGAMETEXT_112" : "INGAMETEXT_751", 4.0)},
        };
        Target("Scene155Lock", WithOtherKeys(Fitting, Say("INGAMETEXT_89", 3.6)));
    }
};
template struct SceneEntry<Scene155, 155>;
