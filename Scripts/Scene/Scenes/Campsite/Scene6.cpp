#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// The first page of the journal. Whoever has read it knows where to go from the campsite.
class Scene6 : public BaseScrollableStoryElementScene
{
public:
    Scene6() : BaseScrollableStoryElementScene({.SceneNum = 6, .BackSceneNum = 4, .OffsetBiasX = 0.0, .GlobalShiftX = 0.0325}) {}

    void EnterPlace() override { PlayAmbience(Ambience::Act1Campsite); }
    void Arrive() override { IsFirst("1_JournalSeen"); }

    void Build() override
    {
        HidePollen();
        Scrollable(
            {.Picture = {.bPerLanguage = true,
                         .ClueText = "The third night\n\nAgain something walked around the tent.\nIn the morning there were tracks,\n"
                                     "and they lead into the forest."}});
        PageArrow("Right", Go(7));
    }
};
static const SceneEntry<Scene6> Entry(6);
