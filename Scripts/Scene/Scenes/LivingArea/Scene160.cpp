/*
 * Offers two things inside the outhouse: the ladder, which goes to the player as an item, and the
 * note, which opens up close when tapped. "2_Ladder" ties them together, since the ladder is also
 * seen in the close view for as long as it has not been taken.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/Marks.h"
#include "Scripts/Scene/Solutions.h"

// The outhouse from inside: a stepladder, and behind it a note with circles, the buttons of the overseer's box.
class Scene160 : public BaseStoryElementScene
{
public:
    Scene160() : BaseStoryElementScene({.SceneNum = 160, .BackSceneNum = 157}) {}

    void EnterPlace() override { PlayAmbience(Ambience::Act2Exterior); }

    void Arrive() override
    {
        // Scene162 leads here once its lock is solved, so the latch and the door are heard on that
        // way in, but not when coming from scene 157.
        if (CameFrom(162))
        {
            Sound("sfx_door_squeak_11", 0.375, 0.9);
            Sound("sfx_latch_metal_04", 0.3, 1.1);
        }
    }

    void Build() override
    {
        Takeable("ladder", "Scene160Ladder",
                 {.Item = "item_ladder",
                  .Gives = {{"2_Ladder", "yes"}},
                  .Sounds = {{"sfx_item_takeladder_01", 0.35, 0.825}},
                  .Said = {"INGAMETEXT_576"}});
        // The circles are drawn from Solutions::OverseerBox itself, so the note follows when that
        // solution is changed.
        Tap("TapOnSceneStoryElement", Examine({.Picture = {.File = "paper",
                                                           .ClueText = "My box, in case I forget:\n\n" +
                                                                       DrawMarks(Solutions::OverseerBox, 5, 3, 1) + "\n\nThe overseer"},
                                               .Gives = {{"2_SeenON", "yes"}},
                                               .Sound = {"sfx_paper_crumple_02", 0.75},
                                               .Tapped = Say("INGAMETEXT_146", 3.75),
                                               .Things = [=, this] {
                                                   // "2_Ladder" is asked inside the lambda, not when
                                                   // the note is set up.
                                                   if (Is("2_Ladder", "no"))
                                                   {
                                                       Picture("storyelement_stepladder", {.File = "paperclose_ladder"});
                                                   }
                                               }}));
    }
};
template struct SceneEntry<Scene160, 160>;
