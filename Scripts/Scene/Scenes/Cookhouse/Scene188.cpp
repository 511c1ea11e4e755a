/*
 * Runs the sliding lock. Lock keeps the stop of each dial, and GetPoint turns it into the place
 * where the dial and its wires are drawn. While a dial is dragged, and while it glides to its stop
 * after the drop, TurnFlywheels turns its height into a frame for its two flywheels. Frames keeps
 * that number so that a rebuild draws them as they stand.
 */
#include "Scripts/Components/SpriteComponent.h"
#include "Scripts/Controller/Audio/Sound/SoundController.h"
#include "Scripts/Manager/Layout.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/BaseGameScene/SliderLock.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

#include <cmath>

// The lock of the kitchen cabinet: five dials that slide on wires, which turn the flywheels above and below.
class Scene188 : public BaseAct2CookhouseInteriorScenes
{
public:
    Scene188()
        : BaseAct2CookhouseInteriorScenes(
              {.SceneNum = 188, .BackSceneNum = 187, .OffsetBiasY = 0.6, .GlobalShiftX = 0.02, .bShouldAutoLoadImage = false})
    {
        // Solving leads back to 187, whose Arrive sees that the player comes from here and plays
        // the door.
        SetPuzzle(Lock, {.Key = "2_KitchenCabinet",
                         .BackSceneNum = 187,
                         .Sound = Later(0.15, {"sfx_puzzle_unlock_02", 0.15, 0.9}),
                         .GoBackAfter = 2.25});
    }

    void Arrive() override
    {
        Note("2_SeenKP");
        // The zero point for TurnFlywheels: frame 0 belongs to the heights at which the dials
        // stood on arrival.
        for (int Dial = 0; Dial < NumDials; ++Dial) { Starts[Dial] = GetPoint(Dial).Y; }
        SoundControllerRef()->SetupScrubbableLengthSound("sfx_machine_gears_01", {0.5, 0.5}, 0.055, 0.15, 0.5, 1.35);
    }

    void Build() override
    {
        for (int Dial = 0; Dial < NumDials; ++Dial) { ShowWires(Dial); }
        // Comes between the two loops, so that wires and flywheels lie behind the image and the
        // dials in front of it.
        Base();
        for (int Dial = 0; Dial < NumDials; ++Dial) { ShowDial(Dial); }
    }

private:
    static constexpr int NumDials = 5;
    static constexpr int NumStops = 6;

    static std::string GetID(const std::string& Part, int Dial) { return Part + std::to_string(Dial); }

    static Slot GetSlot(int Dial)
    {
        // Dial 0 is at 0.24089, dial 4 at 0.24089 + 4 * 0.1434225 = 0.81458.
        const double X = 0.24089 + 0.1434225 * Dial;
        return {{X, 0.15872}, {X, 0.83758}, NumStops};
    }
    Vector2 GetPoint(int Dial) const { return GetSlot(Dial).GetPoint(Lock.GetStop(Dial)); }

    // A wire and a flywheel at either end of the slot.
    void ShowWires(int Dial)
    {
        for (const std::string End : {"_0", "_1"})
        {
            Sheet(GetID("flywheel", Dial) + End + "_sheet", {.Columns = 9, .Rows = 5, .Frame = Frames[Dial]});
            Picture(GetID("dial_wire", Dial) + End, Placement::At(GetPoint(Dial), {0.02, 0.715}, {0.5, End == "_0" ? 1.045 : -0.045}));
        }
    }

    void ShowDial(int Dial)
    {
        const std::string ID = GetID("DialButton_", Dial);
        const std::string Image = GetID("dial", Dial);
        const std::string Shadow = GetID("DialImageShadow_", Dial);
        const std::string Wire = GetID("dial_wire", Dial);
        const Vector2 Size = Layout::GetSquare(0.0675);
        const Placement Place = Placement::Around(GetPoint(Dial), Size);
        Picture(Shadow, Placement::At(GetPoint(Dial), Size * 1.4, {0.6, 0.41}), {.File = "dial_shadow", .Alpha = 0.725});
        Picture(Image, Place);
        if (IsPuzzleComplete()) { return; }
        const Slot Way = GetSlot(Dial);
        Drag(ID, Place,
             {.Carries = {Image, Shadow, Wire + "_0", Wire + "_1"},
              .Rail = {Way.Start, Way.End},
              .Grabbed = [this] { Sound("sfx_puzzle_switch_20", 0.06, 0.8); },
              .Moved = [=, this](const Held& Now) { TurnFlywheels(Dial, Now.Point.Y); },
              .Dropped =
                  [=, this](const Held& Now) {
                      Sound("sfx_puzzle_switch_13", 0.045);
                      Lock.Slide(Dial, Way.FindStop(Now.Point));
                      constexpr double LongestWay = 0.45;
                      // After Slide, GetPoint already gives the new stop, so the height is read
                      // from the picture on its way there. The lambda outlives this call, hence
                      // its copies of Dial and Image.
                      Animate(LongestWay, [=, this](double) { TurnFlywheels(Dial, GetComponentByName(Image)->Place.Point.Y); });
                  }});
    }

    // They follow the dial up and down.
    void TurnFlywheels(int Dial, double Height)
    {
        constexpr double HeightOfFrame = 0.0055;
        // A height that grows by 0.011 gives 0.011 / 0.0055 = 2 and so frame -2. The count isn't
        // limited to the 9 * 5 pictures of a sheet: the whole slot of 0.67886 is about 123 steps.
        const int Frame = -static_cast<int>(std::lround((Height - Starts[Dial]) / HeightOfFrame));
        // Stores the new frame and stops if it equals the old one, so that sound and sprites
        // follow only a real step.
        if (std::exchange(Frames[Dial], Frame) == Frame) { return; }
        SoundControllerRef()->PlayScrubbableLengthAudio(0.15);
        for (const char* End : {"_0", "_1"}) { Get<SpriteComponent>(GetID("flywheel", Dial) + End + "_sheet")->SetFrame(Frame); }
    }

    SliderLock Lock{NumStops, Solutions::KitchenCabinet};
    std::array<double, NumDials> Starts{}; // the heights of the dials when the player came
    std::array<int, NumDials> Frames{};    // of their flywheels since
};
template struct SceneEntry<Scene188, 188>;
