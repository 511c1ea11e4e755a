#include "Scripts/Scene/BaseGameScene/Custom/ScopeScene.h"
#include "Scripts/Scene/SceneTable.h"

// The land beyond the forest, through the scope. Once the crosshair is let go of near the radio tower, it stays there.
class Scene50 : public ScopeScene
{
public:
    Scene50() : ScopeScene({.SceneNum = 50, .BackSceneNum = 45}) {}

    void EnterPlace() override { Hear("ambience_forest_03", 0.065); } // as on the perch

    void Arrive() override { Note("1_ScopeUsed"); }

    void Build() override
    {
        bLockScrolling = Is("1_RadioTowerSeen", "yes");
        LookThrough({.Sway = 0.00225,
                     .MovableMultiplier = 0.9,
                     .TopMargin = -0.065,
                     .BottomMargin = 0.01,
                     .FirstAim = bLockScrolling ? std::optional(RadioTower) : std::nullopt});
    }

private:
    void DragBaseScrollableImage(DragEvent Event, const DragData& Data) override
    {
        ScopeScene::DragBaseScrollableImage(Event, Data);
        if (Event != DragEvent::End) { return; }
        if (bLockScrolling) { Say("INGAMETEXT_1232")(); }
        else if (GetDistanceFromAim(RadioTower) <= 0.028)
        {
            Change({{"1_RadioTowerSeen", "yes"}, {"1_RadioTowerJustSeen", "yes"}});
            AimAt(RadioTower, 1.0);
        }
    }

    static constexpr Vector2 RadioTower{0.81875, 0.52054};
};
template struct SceneEntry<Scene50, 50>;
