/*
 * Handles a door in three stages: locked, unlocked, and open for the moment before the player goes
 * through. The lock is a stored state, "2_OverseerDoor", while bOpens is only a member of the
 * scene. Build picks the door's pictures by bOpens and its answers by the lock.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/OtherKeys.h"

// The door of the overseer's office. Unlocked, it still has to be opened, at each visit.
class Scene164 : public BaseAct2BunkhouseInteriorScenes
{
public:
    Scene164() : BaseAct2BunkhouseInteriorScenes({.SceneNum = 164, .BackSceneNum = 205}) {}

    void Build() override
    {
        Base("", {.Thing = Is("2_Card", "placed") ? "diamondcard" : ""});
        const std::string Door = bOpens ? "door_open" : "door_closed";
        Picture(Door);
        // The door's lettering is a second picture on the same place, one per language.
        Picture(Door + "_Lang", {.File = Door, .bPerLanguage = true, .ClueText = "OVERSEER\nKnock loudly"});
        Picture("flintbox_" + State("2_FlintBox"));
        if (Is("2_FlintBox", "open") && Is("2_Flint", "no")) { Picture("flint"); }
        // Once unlocked, one answer covers everything, so it doesn't matter what the player uses
        // on the door.
        Target("Scene164Door", Is("2_OverseerDoor", "unlocked") ? Answers{{AnyOther, [this] { Open(); }}} : LockAnswers());
        Tap("Scene164To165", Go(165, Steps::Wood));
        Dust({{.Position = {0.9207, 0.5059}, .Radius = {0.15, 0.15}, .Size = 0.875},
              {.Position = {0.66094, 0.49827}, .Radius = {0.15, 0.15}, .Size = 0.8},
              {.Position = {0.90469, 0.05274}, .Radius = {0.135, 0.085}, .Amount = 0.75, .Size = 0.75}},
             "");
    }

private:
    Answers LockAnswers()
    {
        return WithOtherKeys(
            {{"item_keyoffice", Use({.Gives = {{"2_OverseerDoor", "unlocked"}}, .Sounds = {{"sfx_door_unlock_01", 0.75, 1.2}}})},
             {PlainTap,
              Do({.Sounds = {{.Name = "sfx_door_locked_02", .Volume = 0.25, .Pitch = 1.25, .Gap = 1.0}}, .Said = {"INGAMETEXT_22"}})}},
            Say("INGAMETEXT_13", 3.6));
    }

    void Open()
    {
        // Set before the action runs, so that a Build from here on shows the open door.
        bOpens = true;
        Do({.Sounds = {{"sfx_door_open_05", 0.3, 1.25}, {"sfx_door_squeak_08", 0.225, 1.4}}, .Seconds = 0.4})();
        // Waits as long as the action above takes, 0.4, so that the open door is seen before the
        // scene changes.
        After(0.4, Go(169));
    }

    bool bOpens = false;
};
template struct SceneEntry<Scene164, 164>;
