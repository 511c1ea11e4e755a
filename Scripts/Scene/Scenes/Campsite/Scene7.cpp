/*
 * Shows the second page with an arrow back to scene 6, while leaving leads to the backpack in
 * scene 4. Unlike Scene6 it does not mark "1_JournalSeen", so Scene4 sends the player here
 * directly only after the first page.
 */
#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// The second page of the journal, and the last with any writing.
class Scene7 : public BaseScrollableStoryElementScene
{
public:
    Scene7() : BaseScrollableStoryElementScene({.SceneNum = 7, .BackSceneNum = 4, .OffsetBiasX = 0.125, .GlobalShiftX = -0.01}) {}

    void EnterPlace() override { PlayAmbience(Ambience::Act1Campsite); }

    void Build() override
    {
        HidePollen();
        Scrollable({.Picture = {.bPerLanguage = true,
                                .ClueText = "The fourth day\n\nToday we follow the tracks.\nThe map shows an old hunter camp\n"
                                            "at the end of the path."}});
        PageArrow("Left", Go(6));
    }
};
static const SceneEntry<Scene7> Entry(7);
