/*
 * Shows the trunk closed with its three locks, or open with the lyre and the chess box, as
 * SteamerTrunk::IsOpen decides at each build. Locks 1 to 3 have their puzzles in scenes 313 to
 * 315, hence the offset of 312. The key 3_ChessP goes from box to no when the chess box is opened,
 * and to yes when the pieces are taken.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farmhouse/SteamerTrunk.h"

// The steamer trunk. Its three locks are quilt blocks; inside are the white chess pieces and the lyre.
class Scene302 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene302() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 302, .BackSceneNum = 301, .bShouldAutoLoadImage = false}) {}

    void Arrive() override
    {
        // Coming from 314 gives lock 2. Any other scene gives 0, and then no sound is played.
        const int Lock = CameFrom(313, 314, 315) ? CameFromWhichScene - 312 : 0;
        // Open is tested before solved, so that a return to the open trunk sounds like its lid and
        // not like a single latch.
        if (Lock > 0 && SteamerTrunk::IsOpen())
        {
            Sound("sfx_hatch_woodenopen_01", 0.5, 0.9);
            Sound("sfx_hatch_open_02", 0.4, 1.1);
        }
        else if (Lock > 0 && SteamerTrunk::IsSolved(Lock))
        {
            Sound("sfx_puzzle_unlock_02", 0.1, 0.975);
            Sound("sfx_puzzle_unlock_04", 0.085);
        }
    }

    void Build() override { SteamerTrunk::IsOpen() ? ShowInside() : ShowLocks(); }

private:
    void ShowLocks()
    {
        Base("closed");
        Tap("Scene302BackgroundClosed",
            Say("INGAMETEXT_41", 3.9, "An old steamer trunk. It's locked, I wonder if there's anything useful inside?"));
        for (int Lock = 1; Lock <= 3; ++Lock)
        {
            const bool bIsSolved = SteamerTrunk::IsSolved(Lock);
            const std::string Number = std::to_string(Lock);
            // A solved lock gets a remark in place of the way to its puzzle.
            Tap("Scene302To" + std::to_string(312 + Lock), bIsSolved ? Say("INGAMETEXT_350", 3.9) : Go(312 + Lock));
            Picture("closed_latch" + Number + (bIsSolved ? "_open" : "_closed"));
            Picture("closed_puzzle" + Number + (bIsSolved ? "_solved" : "_unsolved"));
        }
    }

    void ShowInside()
    {
        // The value no means that a thing is still inside: the lyre not yet taken, or the chess
        // box open with its pieces. The remark therefore waits until both are gone.
        const bool bIsEmpty = !Is("3_Lyre", "no") && !Is("3_ChessP", "box", "no");
        Base("open");
        Tap("Scene302BackgroundOpen",
            bIsEmpty ? Say("INGAMETEXT_79", 3.9, "There's nothing else useful in this old steamer trunk, only the lyre and chess pieces")
                     : Nothing);
        ShowChessBox();
        Takeable("open_lyre", "Scene302Lyre",
                 {.Item = "item_lyre",
                  .Gives = {{"3_Lyre", "yes"}},
                  .Sounds = {{"sfx_item_takesmall_07", 0.55, 1.25}},
                  .Said = {"INGAMETEXT_1187", 3.9}});
    }

    void ShowChessBox()
    {
        if (Is("3_ChessP", "box"))
        {
            Picture("open_boxclosed");
            // Opening the box gives no item. It sets the key to no, and with that value the lower
            // part of this method offers the pieces.
            Tap("Scene302ChessBox", Do({.Gives = {{"3_ChessP", "no"}}, .Sounds = {{"sfx_box_cardboard_01", 0.45, 1.275}}, .Seconds = 0.5}));
            return;
        }
        Picture("open_boxempty");
        Picture("open_boxmoved");
        Takeable("open_chesspieces", "Scene302ChessBox",
                 {.Item = "item_chessp",
                  .Gives = {{"3_ChessP", "yes"}},
                  .Sounds = {{"sfx_item_takesmall_04", 0.5, 0.9}},
                  .Said = {"INGAMETEXT_831", 3.9}});
        // Comes after Takeable because it uses the same tap area. Taking the pieces during this
        // visit doesn't lead here, as the flag still holds what was true on arrival.
        if (bBoxWasEmpty) { Tap("Scene302ChessBox", Nothing); }
    }

    // Read once when the scene object is made and const from then on, while Build reads the key
    // anew each time.
    const bool bBoxWasEmpty = !Is("3_ChessP", "box", "no"); // when the player came
};
template struct SceneEntry<Scene302, 302>;
