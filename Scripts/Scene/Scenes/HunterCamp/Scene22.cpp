/*
 * Lets the player take one of five pieces of wood and then leaves the rest of the pile as scenery,
 * with the log splitter shown beside it as far as it has been worked.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/HunterCamp/LogSplitter.h"

// The woodpile by the log splitter. The player needs one piece of firewood, and takes no second.
class Scene22 : public BaseAct1HunterCampScenes
{
public:
    Scene22() : BaseAct1HunterCampScenes({.SceneNum = 22, .BackSceneNum = 19}) {}

    void Build() override
    {
        ShowPollen();
        const bool bCanTake = Is("1_Firewood", "no");
        // While wood can still be taken, a tap that meets the pile and no piece does nothing;
        // afterwards the pile gives a remark.
        Tap("Scene22LogPile", bCanTake ? Action([] {}) : Say("INGAMETEXT_1103"));
        for (int Piece = 1; Piece <= 5; ++Piece)
        {
            // The number of the taken piece is stored, so the gap stays where it was made: after
            // piece 3, pieces 1, 2, 4 and 5 are drawn.
            if (Is("1_FirewoodTaken", Piece))
            {
                continue;
            }
            Picture("logs" + std::to_string(Piece));
            // Once 1_Firewood is no longer "no", the remaining pieces are drawn without a tap
            // area, which keeps the player from a second one.
            if (bCanTake)
            {
                Tap("Scene22Firewood_" + std::to_string(Piece), Take({.Item = "item_firewood",
                                                                      .Gives = {{"1_Firewood", "yes"}, {"1_FirewoodTaken", Piece}},
                                                                      .Sounds = {{"sfx_item_takewood_01", 0.35, 1.1}},
                                                                      .Said = {"INGAMETEXT_549"}}));
            }
        }
        Target("Scene22To23", Go(23));
        const int Stage = LogSplitter::FromProgress().GetStage();
        Picture("logsplitter_" + std::to_string(Stage));
        if (Stage == LogSplitter::Split && Is("1_Axe", "released"))
        {
            Picture("logsplitter_axe");
        }
        if (Is("1_LSHandle", "placed"))
        {
            Picture("logsplitter_handle");
        }
    }
};
static const SceneEntry<Scene22> Entry(22);
