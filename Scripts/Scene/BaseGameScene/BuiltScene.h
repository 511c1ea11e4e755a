#pragma once

#include "Scripts/Components/Handlers.h"
#include "Scripts/Scene/AnimationScene/Particles/Smoke.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Scripts/Scene/BaseGameScene/CycleLock.h"
#include "Scripts/Scene/BaseGameScene/SceneLayout.h"
#include "Scripts/Scene/BaseGameScene/ScenePuzzle.h"
#include "Scripts/Scene/BaseGameScene/SceneSounds.h"

#include <functional>
#include <memory>
#include <set>

class ButtonRectTextureComponent;
class DragComponent;
class Particle2DScene;
class SpriteComponent;
class TapComponent;
class VideoComponent;

using Action = std::function<void()>;

// A line that the character says. English is needed only where the key's own English text, which other places share, does not fit.
struct Remark
{
    std::string Key;
    double Seconds = 3.8;
    std::string English;
};

// Keys of the progress with the values that they get.
using Changes = std::vector<std::pair<std::string, Value>>;

// A thing that can be taken, with a remark or without. Nothing changes when the strip refuses it.
struct Taking
{
    std::string Item;
    Changes Gives;
    std::vector<SoundCue> Sounds;
    Remark Said;
};

// What a target does with each item.
using Answers = std::vector<std::pair<std::string, Action>>;

// What happens to a picture that is no longer there after a change: it fades as the new ones appear, or it stays beneath them until
// they are there.
enum class OldPictures { FadeOut, StayBeneath };

struct PictureLook
{
    double Alpha = 1.0;
    std::string File;          // without "scene", number and ending; else the ID
    bool bPerLanguage = false; // once per language
    bool bColourBlind = false; // has another look for colour-blind players
    std::string ClueText;      // what a sketch card says in place of the clue that the picture shows
};

struct FilmLook
{
    std::string Mask; // a picture of this scene
    double Alpha = 1.0;
    double Speed = 1.0;
    Colour Tint;
    bool bLoops = true;
};

struct DialLook
{
    int Columns = 1;
    int Rows = 1;
    int Positions = 1;
    double Seconds = 0.175; // of a turn
    int FrameOfZero = 0;    // on which position 0 rests
    bool bRunsDown = false; // each position lies before the last one on the sheet
};

struct LeavesLook
{
    Vector2 Position;
    int Type = 1;
    double Size = 0.125;
    int Amount = 5;
    double Scale = 1.0;
    double Speed = 0.0;
};

// The pollen in the air of an act.
struct PollenLook
{
    int Amount = 20;
    double Size = 1.0;
    double Velocity = 1.0;
    double Opacity = 1.0;
};

// How a numbered scene reads: Arrive runs once, when the player comes, and Build lists what there is for the progress as it stands.
// Build runs again after every change: what it names again stays untouched, what is new fades in, what is missing goes. Later lines lie
// above earlier ones and take taps first.
class BuiltScene : public BaseGameScene
{
public:
    explicit BuiltScene(const SceneSettings& Settings);
    ~BuiltScene() override;

    void OnDraw(Canvas& Target) const override;
    void ExecuteOnLeaveScene() override;
    void ResetScene() override;
    bool SolvePuzzle() override;
    Node& GetLayer(const std::string& PlaceID) override;

protected:
    virtual void Arrive() {}
    virtual void Build() {}

    // What belongs to the whole place: its sounds and its air. Before Arrive.
    virtual void EnterPlace() {}

    // What a base of scenes shows above all that Build names. Runs after each Build.
    virtual void BuildAbove() {}

    void OnEnterTree() override;

    // What the progress says

    template <class... Values>
    static bool Is(const std::string& Key, const Values&... AnyOf)
    {
        const Value Now = GetValueFromMain(Key);
        return ((Now == Value(AnyOf)) || ...);
    }
    static std::string State(const std::string& Key) { return GetValueFromMain(Key).As<std::string>(); }
    static bool IsHard() { return Is("Difficulty", 1); }
    template <class... Scenes>
    bool CameFrom(Scenes... AnyOf) const // -1: after loading or a film
    {
        return ((CameFromWhichScene == AnyOf) || ...);
    }

    // True at the first visit only, which it notes under the key.
    static bool IsFirst(const std::string& SeenKey);

    // What a tap or an item does

    Action Go(int Scene, Steps Ground = Steps::None, double ChanceToPlay = -1.0);
    Action Go(int Scene, Action IfItStarts);
    Action Say(const std::string& Key, double Seconds = 3.8, const std::string& English = "");
    Action SayInEnglish(const std::string& Text, double Seconds = 3.8); // players of other languages see nothing
    Action Take(const Taking& Thing);

    // Changes the progress, in one save, and builds the scene again. UseUp takes the item in hand as well.
    void Change(const Changes& NewValues, double FadeTime = 0.0, OldPictures Old = OldPictures::FadeOut);
    void UseUp(const Changes& NewValues, double FadeTime = 0.0, OldPictures Old = OldPictures::FadeOut);
    void Rebuild(double FadeTime = 0.0, OldPictures Old = OldPictures::FadeOut);

    // Refuses exits, taps and drops for a time. Ends with the scene.
    void LockFor(double Seconds);

    // Something moves: what must wait for it asks IsBusy. Everything else goes on.
    void BusyFor(double Seconds);
    bool IsBusy() const;

    void Fade(const std::string& ID, double Alpha, double Seconds);

    void Sound(const SoundCue& Cue);
    void Sound(const std::string& Name, double Volume, double Pitch = 1.0) { Sound(SoundCue{Name, Volume, Pitch}); }

    // What there is. Places are rows of the scene's layout, named after the ID. Files are named "scene", the number, "_" and the ID. Each
    // thing has an ID of its own: a picture and the hot spot on it have two.
    static const Placement WholeView;

    void Tap(const std::string& ID, Action Tapped);
    void Tap(const std::string& ID, const Placement& Place, Action Tapped);

    // Takes taps and items. PlainTap answers a tap without an item, AnyOther everything that is not named; an item that nothing answers
    // gets one of the general remarks.
    static constexpr const char* PlainTap = "";
    static constexpr const char* AnyOther = "*";
    void Target(const std::string& ID, const Answers& ToItems);
    void Target(const std::string& ID, Action Always) { Target(ID, Answers{{AnyOther, std::move(Always)}}); }

    DragComponent* Drag(const std::string& ID, DragHandler Dragged);
    DragComponent* Drag(const std::string& ID, const Placement& Place, DragHandler Dragged);
    ButtonRectTextureComponent* Button(const std::string& ID, Action Tapped); // with pictures, which the scene gives it

    ImageComponent* Picture(const std::string& ID, const PictureLook& Look = {});
    void Base(const std::string& Part = "", const PictureLook& Look = {}); // fills the view
    ImageComponent* PictureAt(const std::string& ID, const Placement& Place, const std::string& File, const PictureLook& Look = {});
    SpriteComponent* Sheet(const std::string& ID, int Columns, int Rows, int NumFrames, double Seconds, bool bLoops = false);

    // A sheet on which something turns from position to position, evenly and back to the first: a dial, a knob.
    void Dial(const std::string& ID, const DialLook& Look, int Position);

    VideoComponent* Film(const std::string& ID, const std::string& File, const FilmLook& Look = {});
    void Sway(const std::string& ID, Vector2 Pivot, double Degrees); // the picture stands on its pivot, a fraction of its size

    // What drifts through a view is seen where the picture "particlemask" of the scene is opaque.
    void Leaves(const std::vector<LeavesLook>& Emitters);
    void Smoke(const SmokeLook& Look);
    Particle2DScene* Dust(const std::string& ID, Vector2 Position, Vector2 Radius = {0.175, 0.125}, double AmountMult = 1.0,
                          double ParticleScaleMult = 1.0);

    // A part of the view that is laid out like the whole: the rows of what Things names are fractions of the panel's own row. It moves,
    // stretches and fades with all that lies on it.
    BaseComponent* Panel(const std::string& ID, const Action& Things);

    // Pollen drifts through the open air of a view and on into the next. Close-ups and rooms hide it. A new drift begins only when there
    // is none or when the player comes from where the air was another.
    void DriftPollen(const PollenLook& Look, const std::string& Direction, bool bRestarts);
    void ShowPollen();
    void HidePollen();

    // A puzzle: the rules know no pictures. Its positions are read on arrival and written when the scene is left.
    void SetPuzzle(PuzzleRules& Rules, const PuzzleSettings& Settings);
    bool IsPuzzleComplete() const { return Puzzle && Puzzle->IsComplete(); }

    // Turns one part of a lock to its next position together with its dial, unless that still turns or the puzzle is complete.
    void TurnPart(CycleLock& Lock, int Part, const std::string& DialID, const SoundCue& Click);

    // To be called after every move: when the puzzle is solved, all that follows from it happens.
    void CheckPuzzle();

    // Shows the positions at once, after a reset or when the puzzle was solved for the player.
    virtual void ShowPuzzle() { Rebuild(); }

    std::string GetFile(const std::string& Part, const PictureLook& Look = {}) const;

private:
    // Keeps the component that an earlier Build made under the ID, or makes it, and puts it above everything named before.
    template <class Kind, class... Arguments>
    Kind* Keep(const std::string& ID, const Placement& Place, double Alpha, Arguments&&... Passed);
    TapComponent* TapArea(const std::string& ID, const Placement& Place, Action Tapped);
    void RunAction(const std::string& ID);
    ImageComponent* Mask(const std::string& ID);
    void LetGo(const std::string& ID);
    void AfterPuzzle(double Delay);

    std::string GetOutlineText(const std::string& ID) const;

    std::unique_ptr<SceneLayout> Layout;
    std::string BasePart; // of the file that fills the view
    std::unique_ptr<ScenePuzzle> Puzzle;
    std::map<std::string, Action> Actions; // of what can be tapped, as the last Build gave them
    std::map<std::string, DragHandler> DragHandlers;
    std::set<std::string> Built;
    std::set<std::string> Named;      // by the Build that runs
    std::map<Node*, Node*> Uppermost; // what it named last, on each layer
    Node* PanelNode = nullptr;        // on which it names things now
    double FadeTime = 0.0;
    OldPictures Old = OldPictures::FadeOut;
    double LockedUntil = 0.0;
    double BusyUntil = 0.0;
};
