/*
 * Follows 1_BuriedBox through its values. At first a tap slides the plaque aside and sets "moved";
 * then the same area leads to the tiles in scene 29, whose puzzle uses the same key; at "open" the
 * key can be taken.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/HunterCamp/BuriedBoxTiles.h"

// The buried box. Under its plaque lie the sliding tiles that lock it.
class Scene44 : public BaseAct1HunterCampScenes
{
public:
    Scene44() : BaseAct1HunterCampScenes({.SceneNum = 44, .BackSceneNum = 27, .bShouldAutoLoadImage = false}) {}

    void Arrive() override
    {
        // The sounds of opening belong to the step back from the tiles; coming from 27 to a box
        // that is already open stays quiet.
        if (Is("1_BuriedBox", "open") && CameFrom(29))
        {
            Sound("sfx_door_squeak_09", 0.1, 1.1);
            Sound("sfx_action_openbox_01", 0.65);
        }
    }

    void Build() override
    {
        if (!Is("1_BuriedBox", "open"))
        {
            const bool bIsMoved = Is("1_BuriedBox", "moved");
            Base("closed", {.ClueText = bIsMoved ? GetEngraving() : ""});
            Picture(!bIsMoved ? "plaque" : IsHard() ? "moved_hard" : "moved_normal");
            Tap("Scene44Plaque", bIsMoved ? Go(29) : SlidePlaque());
            return;
        }
        Base("open");
        Tap("Scene44Background", Is("1_Key", "no") ? Nothing : Say("INGAMETEXT_79", 3.8, "Nothing else is useful here, only the key"));
        Takeable("key", "Scene44Key",
                 {.Item = "item_basementkey",
                  .Gives = {{"1_Key", "yes"}},
                  .Sounds = {{"sfx_item_takekeys_05", 0.5, 1.25}},
                  .Said = {"INGAMETEXT_477", 3.5, "Picked up an old key"}});
    }

private:
    // The plaque shows the tiles in order.
    std::string GetEngraving() const
    {
        // A board made only for this text, so solving it leaves the one in scene 29 as the player
        // left it.
        SlidingTiles Tiles = MakeBuriedBoxTiles(IsHard());
        Tiles.Solve();
        std::string Text;
        for (int Cell = 0; Cell < static_cast<int>(Tiles.GetPositions().size()); ++Cell)
        {
            const int Tile = Tiles.GetTile(Cell);
            // The separator goes before each cell: none before the first, a line break where a row
            // starts, two spaces elsewhere. With three columns, cells 1 and 2 get spaces, and cell
            // 3 starts the second row as 3 % 3 is 0.
            Text += Cell == 0 ? "" : Cell % Tiles.GetColumns() == 0 ? "\n" : "  ";
            Text += Tile == SlidingTiles::Gap ? "–" : std::to_string(Tile + 1);
        }
        return Text;
    }

    Action SlidePlaque()
    {
        return Do({.Gives = {{"1_BuriedBox", "moved"}},
                   .Sounds = {Later(0.075, {"sfx_puzzle_slide_03", 0.175, 1.35}),
                              Later(0.075, {.Name = "sfx_item_pickupdirt_01", .Volume = 0.15, .FadeInTime = 0.3}),
                              Later(0.075, {"sfx_puzzle_slide_01", 0.5, 0.9})},
                   .FadeTime = 0.5});
    }
};
template struct SceneEntry<Scene44, 44>;
