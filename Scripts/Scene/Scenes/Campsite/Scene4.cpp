/*
 * Follows the journal through the values of "1_Journal": "in", "closed" and "open". TakeJournalOut
 * makes the first step, the padlock in scene 5 the second, and Build offers different taps for
 * each.
 */
#include "Scripts/Components/SpriteComponent.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The inside of the backpack, with the journal: first deep in it, then taken out but locked, then open.
class Scene4 : public BaseAct1CampsiteScenes
{
public:
    Scene4() : BaseAct1CampsiteScenes({.SceneNum = 4, .BackSceneNum = 3}) {}

    void Arrive() override
    {
        // Once the journal is open, Build no longer offers the way to scene 5, so these sounds
        // accompany only the return from solving the padlock.
        if (Is("1_Journal", "open") && CameFrom(5))
        {
            Sound("sfx_latch_padlock_01", 0.125, 1.25);
            Sound("sfx_misc_openbook_02", 0.2);
            Sound("sfx_misc_openbook_01", 0.25, 1.2);
        }
        // CameFrom stands first so that IsFirst is not asked, and the first time not used up,
        // before the player returns from a page.
        if (CameFrom(6, 7) && IsFirst("1_JournalFirst"))
        {
            UpdateObjectiveText(true);
        }
    }

    void Build() override
    {
        HidePollen();
        if (Is("1_Journal", "in"))
        {
            Sheet("journal_sheet", 6, 3, 18, 0.725);
            Tap("Scene4Journal", [this] { TakeJournalOut(); });
        }
        else if (Is("1_Journal", "closed"))
        {
            Picture("book_out");
            Tap("Scene4JournalOut", Say("INGAMETEXT_1225", 3.9));
            Tap("Scene4To5", Go(5));
        }
        else
        {
            Picture("journal_open", {.bPerLanguage = true});
            Tap("Scene4To6", Go(6));
            Tap("Scene4To7", Go(Is("1_JournalSeen", "no") ? 6 : 7)); // it is read from the start
        }
    }

private:
    void TakeJournalOut()
    {
        // Covers the whole sequence: the rebuild starts at 0.735 and takes 0.5, together 1.235
        // seconds.
        LockFor(1.235);
        SetValueInMain("1_Journal", "closed");
        Sound("sfx_item_bag_02", 0.8, 0.85);
        Get<SpriteComponent>("journal_sheet")->PlayAnim();
        After(0.25, [this] { Sound("sfx_item_takebook_05", 0.05); });
        // This fade runs until 0.785 and so overlaps the start of the rebuild.
        After(0.585, [this] { Fade("journal_sheet", 0.0, 0.2); });
        After(0.735, [this] { Rebuild(0.5); });
    }
};
static const SceneEntry<Scene4> Entry(4);
