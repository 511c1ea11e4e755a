/*
 * Takes the hatch through its states in "1_TCHatch": the hex key makes it "unlocked", a further
 * tap makes it "open", and then the view leads to the puzzle in 300. Build tests the latest state
 * first and returns early, so the bolts and the key's answer are there only before the hatch is
 * unlocked.
 */
#include "Scripts/Controller/Audio/Sound/SoundController.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The hatch of the tool cabinet, held by four bolts.
class Scene299 : public BaseAct1StorageRoomScenes
{
public:
    Scene299() : BaseAct1StorageRoomScenes({.SceneNum = 299, .BackSceneNum = 298}) {}

    void Build() override
    {
        if (Is("1_TCHatch", "open"))
        {
            Picture("puzzle");
            Target("Scene299Hatch", Go(300));
            return;
        }
        Picture("hatch");
        if (Is("1_TCHatch", "unlocked"))
        {
            Target("Scene299Hatch", [this] { OpenHatch(); });
            return;
        }
        for (const char* Bolt : Bolts)
        {
            Picture(Bolt);
        }
        Target("Scene299Hatch", {
                                    {"item_hexkey", [this] { Unbolt(); }},
                                    {PlainTap, Say("INGAMETEXT_446", 3.9)},
                                });
    }

private:
    // The names serve both to draw the bolts and to fade them in Unbolt.
    static constexpr std::array Bolts = {"bolt0", "bolt1", "bolt2", "bolt3"};

    // The bolts come out one after another.
    void Unbolt()
    {
        constexpr double TimePerBolt = 0.375;
        const std::string Screw = "sfx_action_screw_10_";
        SoundControllerRef()->PlaySoundSequence({Screw + "1", Screw + "2", Screw + "3", Screw + "4"}, 0.415, 0.415, false, 0.25, 0.0, 1.15);
        // Four bolts at 0.375 seconds each lock the scene for 1.5 seconds, until the last fade is
        // over.
        LockFor(TimePerBolt * Bolts.size());
        RemoveSelectedItem();
        SetValueInMain("1_TCHatch", "unlocked");
        for (std::size_t Index = 0; Index < Bolts.size(); ++Index)
        {
            // The fades start at 0, 0.375, 0.75 and 1.125 seconds. Index and TimePerBolt are
            // captured by value because these calls run after the loop has moved on.
            After(TimePerBolt * Index, [=, this] { Fade(Bolts[Index], 0.0, TimePerBolt); });
        }
        // The value is already "unlocked", so this build draws no bolts and makes the hatch ready
        // to open.
        After(TimePerBolt * Bolts.size(), [this] { Rebuild(); });
    }

    void OpenHatch()
    {
        // Slightly longer than the 0.6 seconds of the change, so that no tap comes in before it
        // ends.
        LockFor(0.61);
        Sound("sfx_hatch_open_07", 0.425, 1.1);
        Change({{"1_TCHatch", "open"}}, 0.6);
    }
};
static const SceneEntry<Scene299> Entry(299);
