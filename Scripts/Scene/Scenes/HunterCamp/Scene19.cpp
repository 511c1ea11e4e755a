/*
 * Links the cabin's side to the storage door, the woodpile and the rain barrel, and shows in small
 * what the player has done at these places.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/HunterCamp/LogSplitter.h"

// The side of the cabin, with the door of the storage room and the woodpile.
class Scene19 : public BaseAct1HunterCampScenes
{
public:
    Scene19() : BaseAct1HunterCampScenes({.SceneNum = 19, .BackSceneNum = 18, .OffsetBiasX = 0.75, .GlobalShiftX = 0.015}) {}

    void Arrive() override { IsFirst("1_SeenSide"); }

    void Build() override
    {
        ShowPollen();
        Tap("Scene19To20", Go(20));
        Tap("Scene19To24", Go(24, Steps::Dirt));
        Tap("Scene19To22", Go(22, Steps::Leaves));
        Tap("Scene19To22_2", Go(22, Steps::Leaves));
        Picture(Is("1_StorageDoor", "closed") ? "door_closed" : "door_open");
        const int Stage = LogSplitter::FromProgress().GetStage();
        // Stage 0 gives "logsplitter_0" here, not "logsplitter_empty" as in Scene18.
        Picture("logsplitter_" + std::to_string(Stage));
        // The last stroke in Scene23 sets "released" and taking the axe sets "yes_final", so the
        // axe shows just between the two.
        if (Stage == LogSplitter::Split && Is("1_Axe", "released"))
        {
            Picture("axe");
        }
        if (Is("1_LSHandle", "placed"))
        {
            Picture("logsplitter_handle");
        }
        // These are the two states in which RainBarrel::IsKettleBeneath holds.
        if (Is("1_Teapot", "placed1", "filled"))
        {
            Picture("teapot");
        }
        if (Is("1_Spigot", "placed"))
        {
            Picture("spigot");
        }
        Leaves({{.Position = {0.865, -0.125}, .Size = 0.13, .Amount = 8, .Scale = 0.8, .Speed = -0.075}});
    }
};
static const SceneEntry<Scene19> Entry(19);
