/*
 * Builds a small group of scenes that a play script can walk through: a workshop, a press and a
 * lock of dials. Build reads the save and sets out the pictures and taps that fit it, while the
 * callbacks of those taps change the save, so the state left by one visit decides what the next
 * Build shows. The asset path and the drifting pollen come from the common base class. A static
 * SceneEntry after each class ties it to its number.
 */
#include "Scripts/Scene/BaseGameScene/BuiltScene.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/SceneTable.h"

// Three scenes for the play scripts that try out what scenes are made of. Their numbers lie above those of the game.

class TestScene : public BuiltScene
{
protected:
    explicit TestScene(const SceneSettings& Settings) : BuiltScene(Settings) { RootAssetPath = "Tests/Scenes/"; }
    void EnterPlace() override { DriftPollen({}, "topright", CameFrom(-1)); }
};

// A workshop with a chest. The hex key opens it, once it has been taken off the wall.
class Scene344 : public TestScene
{
public:
    Scene344() : TestScene({.SceneNum = 344}) {}

    void Arrive() override { IsFirst("1_SeenCabin"); }

    void Build() override
    {
        ShowPollen();
        Tap("Scene344To345", Go(345, Steps::Wood));
        Tap("Scene344To346", Go(346));
        Picture("sign", {.bPerLanguage = true, .bColourBlind = true, .ClueText = "Mind the saw"});
        // Picture and tap share this condition. Taking the key sets 1_HexKey to yes, so the next
        // Build leaves out both and the key cannot be taken twice.
        if (Is("1_HexKey", "no"))
        {
            Picture("hexkey");
            Tap("Scene344HexKey", Take({.Item = "item_hexkey",
                                        .Gives = {{"1_HexKey", "yes"}},
                                        .Sounds = {{"sfx_item_metal_01"}},
                                        .Said = {"INGAMETEXT_549"}}));
        }
        if (Is("1_ScopeBox", "closed"))
        {
            Picture("chest_closed");
            Target("Scene344Chest", {
                                        {"item_hexkey",
                                         [this] {
                                             // Writes the value that Build tests above, so a later
                                             // Build takes the else branch and shows chest_open
                                             // without a target.
                                             UseUp({{"1_ScopeBox", "open"}}, 1.0, OldPictures::StayBeneath);
                                         }},
                                        {"item_firewood", Say("INGAMETEXT_1115")},
                                        {PlainTap, Say("INGAMETEXT_446", 3.9, "The chest is closed.")},
                                    });
        }
        else
        {
            Picture("chest_open");
        }
        Leaves({{.Position = {0.2, -0.1}}, {.Position = {0.8, -0.1}, .Type = 2}});
        Sway("branch", {0.5, 1.0}, 0.5);
        Film("steam", "smoke_anim_01", {.Mask = "window_mask", .Alpha = 0.7});
        Dust("dust", {0.5, 0.5});
    }
};
static const SceneEntry<Scene344> Workshop(344);

// A press that takes its time. What it has done is saved at once, so the player may leave in the middle.
class Scene345 : public TestScene
{
public:
    Scene345() : TestScene({.SceneNum = 345, .BackSceneNum = 344}) {}

    void Build() override
    {
        HidePollen();
        Picture(Is("1_Safe", "closed") ? "press_up" : "press_down");
        Sheet("lamp_sheet", 4, 1, 4, 1.0, true);
        Tap("Scene345Press", [this] { Press(); });
    }

private:
    void Press()
    {
        // Tapping again does nothing while the scene is busy or once 1_Safe is no longer closed.
        if (Is("1_Safe", "closed") && !IsBusy())
        {
            // The times fit into each other: the change takes 1.0, the remark starts at 1.5, and
            // the scene stays busy until 2.0.
            BusyFor(2.0);
            Change({{"1_Safe", "open"}}, 1.0);
            After(1.5, [this] { AnimateMainLabel("INGAMETEXT_1294"); });
        }
    }
};
static const SceneEntry<Scene345> PressRoom(345);

// Three dials with three positions each.
class Scene346 : public TestScene
{
public:
    Scene346() : TestScene({.SceneNum = 346, .BackSceneNum = 344})
    {
        // Dials is a member of this class, so it exists by the time the constructor's body runs,
        // but not yet while the base constructor does.
        SetPuzzle(Dials, {.Key = "1_PerchBox", .BackSceneNum = 345, .Sound = {"sfx_latch_unlock_02"}, .KeyStart = "s47_d"});
    }

    void Build() override
    {
        HidePollen();
        for (int Part = 0; Part < 3; ++Part)
        {
            const std::string Number = std::to_string(Part);
            Dial("dial" + Number, {.Columns = 3, .Rows = 2, .Positions = 3}, Dials.GetPosition(Part));
            // Part and Number are copied, since both are gone when the player taps; a reference
            // would dangle.
            Tap("Scene346Dial" + Number, [=, this] { TurnPart(Dials, Part, "dial" + Number, {"sfx_puzzle_click_01"}); });
        }
    }

private:
    // Three positions for each dial, counted from 0; the lock is solved at 0, 2, 1.
    CycleLock Dials{3, {0, 2, 1}};
};
static const SceneEntry<Scene346> Lock(346);
