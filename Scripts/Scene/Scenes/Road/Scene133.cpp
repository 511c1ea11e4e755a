/*
 * Takes the bridge keys into the slots of the padlock. Build gives the slots their answers, and a
 * key used on an empty slot runs Turn. Turn spends the key, stores its slot, works out the new
 * state of the fence and rebuilds the view when the key has turned. Once the fence is unlocked,
 * the view goes back by itself.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/OtherKeys.h"
#include "Scripts/Scene/Scenes/Road/BridgePadlock.h"

// The padlock of the bridge's fence. It opens when a key is turned in each of its slots.
class Scene133 : public BaseAct2LoggingCampScenes
{
public:
    Scene133() : BaseAct2LoggingCampScenes({.SceneNum = 133, .BackSceneNum = 131}) {}

    void Build() override
    {
        const bool bIsClosed = Is("2_Fence", "closed");
        const Action NeedsKeys = bIsClosed ? Say("INGAMETEXT_1064") : Nothing;
        Tap("Scene133Padlock", NeedsKeys);
        for (const int Slot : {1, 2, 3})
        {
            const std::string Number = std::to_string(Slot);
            if (BridgePadlock::HasKey(Slot)) { Picture("key" + Number + (Slot == JustFilled ? "_unturned" : "_turned")); }
            Target("Scene133KeySlot_" + Number, bIsClosed ? SlotAnswers(Slot, NeedsKeys) : Answers{{AnyOther, Nothing}});
        }
    }

private:
    Answers SlotAnswers(int Slot, const Action& NeedsKeys)
    {
        Answers ToItems = {{PlainTap, NeedsKeys}};
        for (const std::string Key : {"1", "2", "3"})
        {
            // The keys are not bound to a slot: item_keybridge3 used on empty slot 1 runs
            // Turn("2_KeyExit3", 1). A filled slot ignores all three.
            ToItems.push_back(
                {"item_keybridge" + Key, BridgePadlock::HasKey(Slot) ? Nothing : [=, this] { Turn("2_KeyExit" + Key, Slot); }});
        }
        return WithOtherKeys(ToItems, Say("INGAMETEXT_89", 3.6));
    }

    // The key goes in, then it turns.
    void Turn(const std::string& Key, int Slot)
    {
        // 0.8 covers the wait of 0.45 before the key turns and the 0.35 of the rebuild.
        LockFor(0.8);
        Sound("sfx_item_takeequipment_10", 0.25);
        RemoveSelectedItem();
        JustFilled = Slot;
        SetValueInMain(Key, "placed" + std::to_string(Slot));
        // The key's slot is stored before HasAllKeys is asked, so that the key just placed can
        // count.
        Change({{"2_SeenPadlock", "yes"}, {"2_Fence", BridgePadlock::HasAllKeys() ? "unlocked" : "closed"}}, 0.2);
        UpdateObjectiveText(true, true);
        After(0.45, [this] {
            Sound("sfx_latch_unlock_02", 0.1, 1.35);
            JustFilled = 0;
            Rebuild(0.35);
        });
        if (Is("2_Fence", "unlocked"))
        {
            Sound(Later(0.75, {"sfx_latch_unlock_05", 0.1, 1.35}));
            GoBackSceneAfterDelay(2.5);
        }
    }

    int JustFilled = 0; // the slot whose key doesn't turn yet
};
template struct SceneEntry<Scene133, 133>;
