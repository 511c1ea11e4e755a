/*
 * Shows the calendar close up and puts the compound code into the text that goes with its picture.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The calendar. Across its month stands what opens the radio compound.
class Scene338 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene338() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 338, .BackSceneNum = 337, .OffsetBiasX = 0.25, .OffsetBiasY = 0.5}) {}

    void Arrive() override { Note("3_SeenCal"); }

    void Build() override
    {
        Tap("Scene338Calendar", Say("INGAMETEXT_1217"));
        // The code comes from Solutions::CompoundDoor, so the clue follows the solution when that
        // is changed there.
        Picture("calendar", {.File = "scene338",
                             .bPerLanguage = true,
                             .ClueText = "June\n\nWritten across it:\n" + Solutions::ToText(Solutions::CompoundDoor)});
    }
};
template struct SceneEntry<Scene338, 338>;
