/*
 * Takes the hatch through the values of "3_Cellar": locked, "unlocked" and "open". Build chooses
 * the picture and the taps by that value, HatchAnswers says what each item does to the closed
 * hatch, and Pry plays the breaking of the padlock in steps, with Pried as the number of the
 * current picture.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The cellar hatch. A pitchfork pries its padlock off, bit by bit.
class Scene219 : public BaseAct3FarmScenes
{
public:
    // Build picks the base picture by state, so none is loaded automatically.
    Scene219() : BaseAct3FarmScenes({.SceneNum = 219, .BackSceneNum = 216, .bShouldAutoLoadImage = false}) {}

    void Arrive() override { Note("3_SeenCellar"); }

    void Build() override
    {
        if (Is("3_Cellar", "open"))
        {
            Base("open");
            Tap("Scene219To221", Go(221));
            Tap("Scene219To28", Go(28, Steps::Stairs, 1.0));
            return;
        }
        Base("closed");
        Picture("cellar" + std::to_string(Is("3_Cellar", "unlocked") ? Pried : 0));
        Target("Scene219CellarClosed", HatchAnswers());
    }

private:
    Answers HatchAnswers()
    {
        if (Is("3_Cellar", "unlocked"))
        {
            // With the padlock gone, any tap or item opens the hatch.
            return {{AnyOther, Do({.Gives = {{"3_Cellar", "open"}},
                                   .Sounds = {{"sfx_hatch_movement_01", 0.25, 1.45}, Later(0.05, {"sfx_door_metalsqueak_02_2", 0.5, 0.8})},
                                   .Seconds = 0.8})}};
        }
        const Action DoesNotFit = Say("INGAMETEXT_89", 3.8, "The key doesn't fit this padlock");
        return {
            {"item_pitchfork", [this] { Pry(); }},
            {"item_keyfh", DoesNotFit},
            {"item_keykitchen", DoesNotFit},
            {PlainTap, Say("INGAMETEXT_1102", 4.5)},
        };
    }

    void Pry()
    {
        constexpr double StepTime = 0.75;
        // Has to come before "unlocked" is set, since from then on Build shows the picture of
        // Pried, which would still be the last one.
        Pried = 0;
        Use({.Gives = {{"3_Cellar", "unlocked"}},
             .Sounds = {{"sfx_action_metaltool_03", 0.55, 0.9},
                        {"sfx_action_logsplit_01_2", 0.35, 1.25},
                        Later(StepTime, {"sfx_action_logsplit_01_1", 0.55}),
                        Later(StepTime, {"sfx_action_nails_02", 0.15, 1.35})}})();
        // Three steps of 0.75 seconds lock the scene for 2.25; the pictures 1, 2 and 3 follow at
        // 0, 0.75 and 1.5.
        LockFor(PriedOff * StepTime);
        for (int Step = 0; Step < PriedOff; ++Step)
        {
            After(Step * StepTime, [this] {
                ++Pried;
                Rebuild(0.6);
            });
        }
    }

    static constexpr int PriedOff = 3;
    // Starts at the last picture, so that a player who comes back to an unlocked hatch sees the
    // padlock already off.
    int Pried = PriedOff; // its picture
};
template struct SceneEntry<Scene219, 219>;
