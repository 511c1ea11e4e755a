#include "Scripts/Manager/DefaultValues.h"
#include "Scripts/Manager/Layout.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/BaseGameScene/SliderLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// The lock on the fridge: a token on each of three rails, whose stops are the marks on the scale's dial. The weather vane is one of the
// weights that tell them, so the lock stays shut until it is down from its roof.
class Scene310 : public BaseAct3FarmhouseInteriorScenes
{
public:
    Scene310() : BaseAct3FarmhouseInteriorScenes({.SceneNum = 310, .BackSceneNum = 335, .OffsetBiasY = 0.5})
    {
        SetPuzzle(Tokens, {.Key = "3_Fridge", .BackSceneNum = 335, .Sound = Later(0.1, {"sfx_door_unlock_05", 0.35, 1.2})});
    }

    void Arrive() override { Note("3_SeenFP"); }

    void Build() override
    {
        for (int Token = 0; Token < 3; ++Token)
        {
            const std::string Number = std::to_string(Token);
            const Slot& Rail = Rails[Token];
            const Vector2 Point = Rail.GetPoint(Tokens.GetStop(Token));
            Picture("TokenShadow_" + Number, Placement::At(Point, Size * 1.325, {0.3232, 0.325}), {.File = "token_shadow", .Alpha = 0.585});
            Picture("TokenAOShadow_" + Number, Placement::Around(Point, Size), {.File = "token_aoshadow", .Alpha = 0.585});
            Picture("TokenImage_" + Number, Placement::Around(Point, Size), {.File = "token" + Number});
            if (IsPuzzleComplete()) { continue; }
            Drag("TokenButton_" + Number, Placement::Around(Point, Size),
                 {.Carries = {"TokenShadow_" + Number, "TokenAOShadow_" + Number, "TokenImage_" + Number},
                  .Rail = {Rail.Start, Rail.End},
                  .Grabbed = [this] { Sound("sfx_puzzle_click_01", 0.15, 1.25); },
                  .Dropped = [=, this](const Held& Now) { Drop(Token, Now.Point); }});
        }
    }

    // What was found without the scale isn't kept.
    void ExecuteOnLeaveScene() override
    {
        if (Tokens.IsInVain()) { Tokens.SetPositions(GetPuzzleKeys("s310_").Start); }
        BaseAct3FarmhouseInteriorScenes::ExecuteOnLeaveScene();
    }

private:
    class Lock : public SliderLock
    {
    public:
        using SliderLock::SliderLock;
        bool IsSolved() const override { return SliderLock::IsSolved() && !Is("3_WV", "up"); }
        bool IsInVain() const { return SliderLock::IsSolved() && !IsSolved(); }
    };

    static constexpr Vector2 Size{0.062, 0.0754}; // of a token
    static constexpr Slot Rails[] = {
        {{0.24844, 0.27828}, {0.80508, 0.27828}, 13},
        {{0.25117, 0.59264}, {0.80195, 0.59403}, 13},
        {{0.25391, 0.89452}, {0.79883, 0.89799}, 13},
    };

    void Drop(int Token, Vector2 Point)
    {
        Tokens.Slide(Token, Rails[Token].FindStop(Point + Vector2{0.00001, 0.0})); // from halfway between two it goes on to the right
        if (Layout::GetDistance(Point, Rails[Token].GetPoint(Tokens.GetStop(Token))) > 0.005)
        {
            Sound("sfx_puzzle_slide_02", 0.125, 1.275);
        }
    }

    Lock Tokens{13, Solutions::Fridge};
};
template struct SceneEntry<Scene310, 310>;
