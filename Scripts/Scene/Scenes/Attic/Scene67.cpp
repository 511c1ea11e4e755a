/*
 * Offers three insects to examine, each with its own picture, words and sound, and a remark for
 * the background. Arriving notes "1_SeenBB". The words are given here as plain text, where other
 * scenes pass text IDs.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// The board of insects. They sit as the knobs on the storage-room door have to be turned.
class Scene67 : public BaseStoryElementScene
{
public:
    Scene67() : BaseStoryElementScene({.SceneNum = 67, .BackSceneNum = 65, .OffsetBiasX = 0.5, .OffsetBiasY = 0.5, .GlobalShiftX = 0.03}) {}

    void Arrive() override { Note("1_SeenBB"); }

    void Build() override
    {
        Tap("Scene67Background", SayInEnglish("I didn't know bugs grew to this size up here"));
        ShowButterfly("1", "Emperor moth\nFlies at night", {"sfx_item_grass_01", 0.15625, 1.55});
        ShowButterfly("2", "Mourning cloak\nSleeps all winter", {"sfx_item_grass_02", 0.1375, 1.45});
        ShowButterfly("3", "Ghost moth\nGoes to any light, and doesn't turn back", {"sfx_item_grass_03", 0.125, 1.2});
    }

private:
    // Number ties target and picture together: "2" makes "TapOnSceneStoryElement_2" show
    // "butterfly2", so both names must exist for a new one.
    void ShowButterfly(const std::string& Number, const std::string& Words, const SoundCue& Cue)
    {
        Tap("TapOnSceneStoryElement_" + Number, Examine({.Picture = {.File = "butterfly" + Number, .ClueText = Words}, .Sound = Cue}));
    }
};
template struct SceneEntry<Scene67, 67>;
