/*
 * Shows the electrical box and the view from the tower's top. Until 3_SeenSS has left "no", a tap
 * on the view plays the film that ends in scene 278; later the same view gives a remark and a
 * direct way there.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/BaseGameScene/Custom/ActEnd.h"
#include "Scripts/Scene/SceneTable.h"

// The top of the radio tower. Whoever looks around for the first time sees, in a film, where the last way leads.
class Scene276 : public BaseAct3RadioTopTowerScenes
{
public:
    Scene276() : BaseAct3RadioTopTowerScenes({.SceneNum = 276, .BackSceneNum = 275}) {}

    void Arrive() override
    {
        DriftPollen({.Amount = 20, .Lifetime = 0.35, .Size = 0.7, .Velocity = 7.5, .Opacity = 0.7}, "right", true);
        // IsFirst is asked only of those who come from 278, so an arrival by the ladder doesn't
        // reach it.
        if (CameFrom(278) && IsFirst("3_SeenSS")) { UpdateObjectiveText(true); }
    }

    void Build() override
    {
        ShowPollen();
        // The order matters: 3_EC counts only once the box is neither locked nor closed. An open
        // box with 3_EC at "no" shows "ebox_pieces".
        Picture(Is("3_RadioBox", "locked")   ? "ebox_locked"
                : Is("3_RadioBox", "closed") ? "ebox_closed"
                : Is("3_EC", "no")           ? "ebox_pieces"
                                             : "ebox_open");
        if (Is("3_SeenSS", "no"))
        {
            for (const std::string ID : {"Scene276Cine_2", "Scene276Cine"}) // wherever the player looks
            {
                Target(ID, [this] {
                    DeselectItem();
                    GoOnAfterFilm(*this, "act3_cinematic_towertop", 3, 278);
                });
            }
        }
        else
        {
            Tap("Scene276View", Say("INGAMETEXT_1168", 3.9));
            Target("Scene276To278", Go(278, [this] { DeselectItem(); }));
        }
        Tap("Scene276To277", Go(277));
    }

    void GoBackScene() override
    {
        BaseAct3RadioTopTowerScenes::GoBackScene();
        // The flag is read after the base class has dealt with the going back, so no steps are
        // heard if it is unset then.
        if (bPrepSceneForDeletion) { PlayFootsteps(Steps::MetalLadder, 1.0); }
    }
};
template struct SceneEntry<Scene276, 276>;
