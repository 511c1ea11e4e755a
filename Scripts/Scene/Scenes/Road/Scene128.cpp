/*
 * Builds the truck's cab around two visors, a hidden key and a paper to examine. Opening the
 * second visor reveals the key until it is taken. The paper's close view repeats the visor, the
 * key and the green dot from the same stored state, so both views agree.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/OtherKeys.h"

// The cab of the logging truck. The overseer's key is hidden behind one of its sun visors, and a paper shows where pegs belong.
class Scene128 : public BaseStoryElementScene
{
public:
    Scene128() : BaseStoryElementScene({.SceneNum = 128, .BackSceneNum = 126}) {}

    void EnterPlace() override { PlayAmbience(Ambience::Act2Exterior); }

    void Arrive() override
    {
        // Coming from the door or its lock sounds like climbing in.
        if (CameFrom(126, 127)) { Sound(Later(0.1, {"sfx_door_car_01", 0.15})); }
    }

    void Build() override
    {
        Target("Scene128SteeringWheel", WithOtherKeys({{AnyOther, Say("INGAMETEXT_294", 4.0)}},
                                                      Say("INGAMETEXT_89", 3.6, "This isn't a car key, this won't work here")));
        ShowVisor("1", {"sfx_item_bag_02", 0.225}, Say("INGAMETEXT_106", 3.5, "There's nothing in that sun visor"));
        // The open second visor answers nothing itself, as the key behind it has its own tap.
        ShowVisor("2", {"sfx_item_bag_02", 0.35, 1.25}, Nothing);
        if (IsKeyInSight())
        {
            Picture("key");
            Tap("Scene128Key", Take({.Item = "item_keyoffice",
                                     .Gives = {{"2_KeyOverseer", "yes"}},
                                     .Sounds = {{"sfx_item_takekeys_06", 0.25}},
                                     .Said = {"INGAMETEXT_575", 3.8, "Picked up a key"}}));
        }
        // The green dot is left out for colour-blind players, and GetClue then drops the word
        // "green" too, so that picture and text match.
        if (!IsColourBlind()) { Picture("greendot"); }
        Tap("TapOnSceneStoryElement", Examine({.Picture = {.File = "paper", .ClueText = GetClue()},
                                               .Gives = {{"2_SeenTP", "yes"}},
                                               .Sound = {"sfx_paper_pickup_03", 0.75},
                                               .Things = [this] { ShowAroundPaper(); }}));
    }

private:
    // Asked by both the cab and the paper's view; taking the key makes it false and so removes the
    // key from both.
    static bool IsKeyInSight() { return Is("2_TruckVisor2", "open") && Is("2_KeyOverseer", "no"); }

    // Number joins the stored key, the picture and the tap. For "2" while closed, that is
    // 2_TruckVisor2, visor2_closed and Scene128Visor2Closed. A closed visor can only be opened,
    // and nothing here closes it again.
    void ShowVisor(const std::string& Number, const SoundCue& Opening, const Action& TappedWhenOpen)
    {
        const std::string Key = "2_TruckVisor" + Number;
        Picture("visor" + Number + "_" + State(Key));
        if (Is(Key, "open")) { Tap("Scene128Visor" + Number + "Open", TappedWhenOpen); }
        else { Tap("Scene128Visor" + Number + "Closed", Do({.Gives = {{Key, "open"}}, .Sounds = {Opening}, .Seconds = 0.4})); }
    }

    static std::string GetClue()
    {
        return std::string("Where the pegs go:\n\nblue, upper left: as on the road sign\n\nred, lower left: as on the pegboard\n\n") +
               (IsColourBlind() ? "" : "green, ") + "upper right: as on the domino";
    }

    // The second visor hangs into the picture of the paper, too.
    void ShowAroundPaper()
    {
        if (!IsColourBlind()) { Picture("storyelement_paper_greendot", {.File = "paper_greendot"}); }
        const std::string Visor = "visor2_" + State("2_TruckVisor2");
        // The prefix keeps these apart from the cab's own pictures: an open visor is
        // storyelement_visor2_open, from the file paper_visor2_open.
        Picture("storyelement_" + Visor, {.File = "paper_" + Visor});
        // Only a picture here, without a tap; the key is taken in the cab itself.
        if (IsKeyInSight()) { Picture("storyelement_key", {.File = "paper_key"}); }
    }
};
template struct SceneEntry<Scene128, 128>;
