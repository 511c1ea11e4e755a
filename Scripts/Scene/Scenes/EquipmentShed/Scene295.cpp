/*
 * Shows the inside of the cabinet, where the player can take the car key and unfold the timetable.
 * Its base class is the one for scrollable papers, not the one the shed's other scenes share, so
 * it asks that class for the lights and sees to the lantern itself. Examining the paper saves
 * 3_SeenTT and brings up ShowTimetable.
 */
#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/EquipmentShed/CabinetLabels.h"
#include "Scripts/Scene/Solutions.h"

// The key cabinet in the equipment shed: the keys of the service truck, and a long timetable with a number for each row of the chessboard.
class Scene295 : public BaseScrollableStoryElementScene
{
public:
    Scene295() : BaseScrollableStoryElementScene({.SceneNum = 295, .BackSceneNum = 294, .OffsetBiasX = 0.95}) {}

    void EnterPlace() override
    {
        if (!bLightsAreOn) { LightLantern(); }
    }

    void Arrive() override
    {
        // Only the way through the lock sounds like a cabinet being opened. From 294, where it
        // already counts as open, the player arrives without these sounds.
        if (CameFrom(343))
        {
            Sound("sfx_hatch_open_01", 0.75, 1.1);
            Sound("sfx_latch_open_03", 0.5, 0.9);
        }
    }

    void Build() override
    {
        Base(Lights);
        Picture("label1_lang", CabinetLabels("labels1", "SERVICE TRUCK"));
        Picture("label2_lang", CabinetLabels("labels2", "GATE\nTOWER"));
        Tap("TapOnSceneStoryElement", Examine({.Picture = {.File = Lights + "_storyelement_base"},
                                               .Gives = {{"3_SeenTT", "yes"}},
                                               .Sound = {"sfx_paper_pickup_02", 0.4},
                                               .Things = [this] { ShowTimetable(); }}));
        Tap("Scene295To296", Go(296));
        Takeable("key", "Scene295Key",
                 {.Item = "item_carkey",
                  .Gives = {{"3_CarKey", "yes"}},
                  .Sounds = {{"sfx_item_takekeys_03", 0.95, 1.1}},
                  .Said = {"INGAMETEXT_562", 3.5}},
                 {.File = Lights + "_key"});
    }

private:
    void ShowTimetable()
    {
        // Each number is put on a line of its own with the break in front. As the heading above
        // also ends in a break, one empty line parts it from the first number.
        std::string Rows;
        for (const int Time : Solutions::Timetable) { Rows += "\n" + std::to_string(Time); }
        Scrollable({.Picture = {.File = Lights + "_storyelement", .ClueText = "\n\nRow by row,\nfrom the far edge:\n" + Rows}},
                   [this] { Picture("storyelement_lang", CabinetLabels("storyelement", "Times of transmission", 1.0, 1.0)); });
    }

    // Both values are read once, when the scene is made, and are const, so pictures and lantern
    // agree for the whole visit. The calls need no object of the shed's class, only its static
    // functions.
    const bool bLightsAreOn = BaseAct3EquipmentShedScenes::AreLightsOn();
    const std::string Lights = BaseAct3EquipmentShedScenes::Lights();
};
template struct SceneEntry<Scene295, 295>;
