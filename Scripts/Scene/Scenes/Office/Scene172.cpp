/*
 * Shows the pages of the log as one scrollable text, a picture per language with the same content
 * as clue text.
 */
#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"
#include "Scripts/Scene/SceneTable.h"

// The overseer's log.
class Scene172 : public BaseScrollableStoryElementScene
{
public:
    Scene172()
        : BaseScrollableStoryElementScene(
              {.SceneNum = 172, .BackSceneNum = 171, .OffsetBiasX = 0.0, .OffsetBiasY = 1.5, .GlobalShiftX = -0.0015})
    {}

    void Build() override
    {
        // Neighbouring literals are joined without a gap, so the space after "can" has to stay at
        // the end of its line.
        Scrollable(
            {.Picture = {.bPerLanguage = true,
                         .ClueText = "Overseer's log\n\nMonday: smoke again, three beds empty\n\nTuesday: new locks.\nAsleep, nobody can "
                                     "count.\n\nFriday: three keys for the bridge,\nin three pockets\n\nSunday: it is very quiet"},
             .MovableMultiplier = 0.9});
    }
};
template struct SceneEntry<Scene172, 172>;
