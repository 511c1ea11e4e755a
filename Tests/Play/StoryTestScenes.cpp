#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/BaseGameScene/Custom/ActEnd.h"
#include "Scripts/Scene/BaseGameScene/Custom/QuiltPuzzleScenes.h"
#include "Scripts/Scene/SceneTable.h"

// Scenes for the play scripts that try out close-ups, pictures larger than the view, what takes its time, quilt blocks and the end of an
// act. Their numbers lie above those of the game.

// A desk with an open book, in which a card lies. A chest beside it is out of reach while the player reads.
class Scene350 : public BaseStoryElementScene
{
public:
    Scene350() : BaseStoryElementScene({.SceneNum = 350, .BackSceneNum = 351}) { RootAssetPath = "Tests/Scenes/"; }

    void Build() override
    {
        HidePollen();
        Picture(Is("2_CHB", "closed") ? "book_closed" : "book_open");
        Tap("Scene350Chest", Say("INGAMETEXT_18"));
        Tap("Scene350To351", Go(351));
        Tap("TapOnSceneStoryElement", Examine(GetPage()));
    }

private:
    CloseUp GetPage()
    {
        return {.Picture = {.File = "page" + std::to_string(Page), .ClueText = "Page " + std::to_string(Page)},
                .Gives = {{"2_CHB", "open"}},
                .Sound = {"sfx_item_takebook_03", 0.065, 1.05},
                .Tapped = Say(Page == 1 ? "INGAMETEXT_1073" : "INGAMETEXT_1060"),
                .Things = [this] {
                    if (Page == 1)
                    {
                        PageArrow("Right", [this] { TurnTo(2); });
                        return;
                    }
                    PageArrow("Left", [this] { TurnTo(1); });
                    if (Is("2_Card", "no"))
                    {
                        Picture("storyelement_card");
                        Tap("Scene350Card", Take({.Item = "item_card", .Gives = {{"2_Card", "yes"}}, .Said = {"INGAMETEXT_549"}}));
                    }
                }};
    }

    void TurnTo(int NewPage)
    {
        Page = NewPage;
        Examined = GetPage();
        Rebuild();
    }

    int Page = 1;
};
static const SceneEntry<Scene350> Desk(350);

// A tall document with a stamp near its lower edge.
class Scene351 : public BaseScrollableStoryElementScene
{
public:
    Scene351() : BaseScrollableStoryElementScene({.SceneNum = 351, .BackSceneNum = 350}) { RootAssetPath = "Tests/Scenes/"; }

    void Build() override
    {
        Scrollable({.Picture = {.File = "document"}, .MovableMultiplier = 0.9}, [this] {
            Picture("stamp");
            Tap("Scene351Stamp", Say("INGAMETEXT_1073"));
        });
        PageArrow("Right", Go(352));
    }
};
static const SceneEntry<Scene351> Document(351);

// A wide board with a key on it.
class Scene352 : public BaseScrollableStoryElementScene
{
public:
    Scene352() : BaseScrollableStoryElementScene({.SceneNum = 352, .BackSceneNum = 350}) { RootAssetPath = "Tests/Scenes/"; }

    void Build() override
    {
        Scrollable({.Picture = {.File = "board"}, .bScrollHorizontally = true, .MovableMultiplier = 1.0}, [this] {
            if (Is("2_KeyShack", "no"))
            {
                Picture("key");
                Tap("Scene352Key", Take({.Item = "item_keyshack",
                                         .Gives = {{"2_KeyShack", "yes"}},
                                         .Sounds = {{"sfx_item_takekeys_05", 0.6, 1.1}},
                                         .Said = {"INGAMETEXT_18", 3.5, "An old key"}}));
            }
        });
    }
};
static const SceneEntry<Scene352> Board(352);

// A charger in the equipment shed, with the switch of the shed's lights.
class Scene353 : public BaseAct3EquipmentShedScenes
{
public:
    Scene353() : BaseAct3EquipmentShedScenes({.SceneNum = 353, .BackSceneNum = 350, .bShouldAutoLoadImage = false})
    {
        RootAssetPath = "Tests/Scenes/";
    }

    void Build() override
    {
        Base(Lights());
        Picture(IsProcessDone() ? "lamp_charged" : IsProcessRunning() ? "lamp_charging" : "lamp_idle");
        Tap("Scene353Switch", [this] {
            PutOutLantern();
            Change({{"3_Power", "on"}}, 0.5);
            StartProcessIfReady();
        });
    }
};
static const SceneEntry<Scene353> Charger(353);

class Scene354 : public BaseAct3QuiltPuzzleScenes
{
public:
    Scene354()
        : BaseAct3QuiltPuzzleScenes(354, {.Key = "3_QB1",
                                          .Solution = {2, 3, 3},
                                          .Colors = {0, 1, 2, 5},
                                          .ColorsColorBlind = {0, 1, 3, 4},
                                          .Pieces = {{0}, {1}, {2}, {0, "_extra"}}})
    {
        RootAssetPath = "Tests/Scenes/";
        BackSceneNum = 350;
        SetPuzzle(Patches, {.Key = "3_QB1", .Solved = "solved", .Sound = {"sfx_latch_unlock_02"}, .KeyStart = "s313_"});
    }
};
static const SceneEntry<Scene354> Quilt(354);

// The last view of an act, and the first of the next.
class Scene355 : public BuiltScene
{
public:
    Scene355() : BuiltScene({.SceneNum = 355}) { RootAssetPath = "Tests/Scenes/"; }

    void Build() override
    {
        Tap("Scene355Exit", [this] {
            GoOnAfterFilm(*this, "act2_cinematic_intro", 2, 356);
            After(1.5, RemoveItemsForAct1);
        });
    }
};
static const SceneEntry<Scene355> ActEnd(355);

class Scene356 : public BuiltScene
{
public:
    Scene356() : BuiltScene({.SceneNum = 356}) { RootAssetPath = "Tests/Scenes/"; }
    void Arrive() override { RemoveItemsForAct1(); }
};
static const SceneEntry<Scene356> ActStart(356);
