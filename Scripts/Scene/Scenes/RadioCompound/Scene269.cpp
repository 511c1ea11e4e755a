/*
 * Draws the gate and its console post in one of two forms, chosen by 3_Gate. While the gate is
 * closed, the post leads to the console and its lights depend on the power; once it is open, the
 * way through is free and the console is only talked about.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/RadioCompound/ConsoleScreen.h"

// The magnetic gate from inside the compound, and the post with its console.
class Scene269 : public BaseAct3RadioTowerScenes
{
public:
    Scene269() : BaseAct3RadioTowerScenes({.SceneNum = 269, .BackSceneNum = 255, .bShouldAutoLoadImage = false}) {}

    void Arrive() override
    {
        if (CameFrom(271) && Is("3_Gate", "open") && Is("3_SeenSS", "yes")) { UpdateObjectiveText(true, true); }
    }

    void Build() override
    {
        if (Is("3_Gate", "open"))
        {
            Base("open");
            Picture("light_green");
            Tap("Scene269Gate", Go(283, Steps::Dirt));
            Tap("Scene269To270",
                Say("INGAMETEXT_666", 4.2, "I've already inputted the correct code to the console, best to leave the gate open"));
            // Leaving here keeps both tap areas from being given their closed actions as well.
            return;
        }
        Base("closed");
        if (Is("3_Power", "on"))
        {
            Picture("light_red");
            Picture(HasConsoleSymbols() ? "screen_numbers" : "screen_on");
        }
        Tap("Scene269Gate", Say("INGAMETEXT_280", 3.9, "The sliding gate won't budge, it must be magnetically locked"));
        Tap("Scene269To270", Go(270, Steps::Dirt));
    }
};
template struct SceneEntry<Scene269, 269>;
