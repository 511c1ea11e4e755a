#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/BaseGameScene/Custom/ActEnd.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Farm/Grass.h"

// The farm from afar, where Act 3 begins.
class Scene80 : public BaseAct3FarmScenes
{
public:
    Scene80() : BaseAct3FarmScenes({.SceneNum = 80}) {}

    void Arrive() override
    {
        RemoveItemsForAct2();
        RequestReview();
    }

    void Build() override
    {
        ShowPollen();
        if (Is("3_BarnWindow", "open")) { Picture("barnwindow"); }
        Tap("Scene80Radio", Is("3_SeenRadio", "no") ? Say("INGAMETEXT_1264", 4.2) : Nothing);
        Tap("Scene80To206", Go(206, Steps::GrassLong));
        Sway("grass", Grass());
        Mist({0.56, 0.52533}, 0.85, 1.0, 0.9);
        Leaves({{.Position = {0.245, -0.15}, .Size = 0.15, .Scale = 0.5, .Speed = 0.05, .Brightness = 0.75f}});
    }

private:
    // On iOS the store has a window of its own for that, which the build may offer as a service. It is called once in a game.
    void RequestReview()
    {
        const DeviceManager& Device = *DeviceManagerRef();
        if (!Device.bIsMobile || Device.DeviceName != "iOS" || Is("iOSReview", true)) { return; }
        SetValueInMain("iOSReview", true);
        const bool bIsAsked = Program::Get().CallService("RequestReview");
        Print(bIsAsked ? "The store asks for a review" : "This build for iOS has no service RequestReview");
    }
};
template struct SceneEntry<Scene80, 80>;
