/*
 * Builds a scene out of things named by ID and keeps it in step with the progress. OnEnterTree
 * reads the layout and the puzzle, lets the scene arrive and builds it for the first time; after
 * that, actions write values through Change, which rebuilds. In a build, helpers such as Picture,
 * Tap and Dial pass through Keep, which reuses or makes a component and notes its ID in Named.
 * Rebuild then hands to LetGo what is in Built but was not named again. Particles stand outside
 * this bookkeeping; only their masks take part in it.
 */
#include "Scripts/Scene/BaseGameScene/BuiltScene.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/AnimationScene/Particles/Particle2DScene.h"
#include "Scripts/Scene/AnimationScene/SkeletonScene.h"
#include "Scripts/Scene/InGameUI/IconUI.h"
#include "Scripts/Scene/SceneTable.h"

namespace
{
// What is put under it takes its box for the design area.
class PanelComponent : public EmptyComponent
{
public:
    using EmptyComponent::EmptyComponent;

    // Children are placed as if the panel were the whole view, so scale and position must map the
    // view onto the panel's box. In one direction: a view from 100 with size 1600 and a box from
    // 500 with size 400 give scale 0.25 and position 500 - 100 * 0.25 = 475. The view's left edge
    // then lands on 475 + 25 = 500, its right edge on 475 + 425 = 900.
    void ResizeComponent(bool = true, bool = true) override
    {
        const ScreenManager& Screen = *ScreenManagerRef();
        const Vector4QLM Box = Screen.GetBoundingBoxForPlacement(Place, GetFraming());
        const Vector4QLM View = Screen.GetBoundingBoxForConstraints({0.0, 1.0, 0.0, 1.0}, GetFraming());
        SetScale(Box.GetSize() / View.GetSize());
        SetPosition(Box.GetPosition() - View.GetPosition() * GetScale());
    }
};
}

const Placement BuiltScene::WholeView{.Way = Placement::Kind::Constraints, .Box = {0.0, 1.0, 0.0, 1.0}};

BuiltScene::BuiltScene(const SceneSettings& Settings) : BaseGameScene(Settings) {}

BuiltScene::~BuiltScene()
{
    // A lock of LockFor that still runs is lifted here, so that it does not outlast the scene that
    // set it.
    if (SceneManagerRef() && LockedUntil > Program::Get().GetSeconds())
    {
        UnlockSceneTransition();
    }
}

void BuiltScene::OnEnterTree()
{
    BaseGameScene::OnEnterTree();
    // Comes before all that names things, since Tap, Picture and the others look up their rows
    // here.
    Layout = std::make_unique<SceneLayout>(Program::Get().GetResource(GetAssetPath() + "layout.txt"));
    // The puzzle is loaded before Arrive and the first Build, which can thus show its saved
    // positions. One that is complete already sends the player back after a delay of its own.
    if (Puzzle)
    {
        Puzzle->Load();
        if (Puzzle->IsComplete())
        {
            AfterPuzzle(Puzzle->Settings.GoBackWhenEntered);
        }
        InGameUIManagerRef()->IconUINode->ShowHideResetButton(!Puzzle->Settings.bCanReset);
    }
    EnterPlace();
    Arrive();
    Rebuild();
}

void BuiltScene::OnDraw(Canvas& Target) const
{
    // Without art, the scene is a sheet of paper with its name.
    if (ShowsHotSpots())
    {
        const Vector4QLM View = GetBoundingBoxForConstraints(WholeView.Box);
        Target.Card(View.Vector4QLMToRect(), Layout->GetTitle() + (BasePart.empty() ? "" : ": " + BasePart), CardPlace::Scene);
    }
}

// What the progress says

bool BuiltScene::IsFirst(const std::string& SeenKey)
{
    // A value other than "no" counts as seen. The answer is true for one call only, so a Build
    // that asked would get another answer when it runs again; Arrive is the place to ask.
    const bool bFirst = Is(SeenKey, "no");
    if (bFirst)
    {
        SetValueInMain(SeenKey, "yes");
    }
    return bFirst;
}

// What a tap or an item does

Action BuiltScene::Go(int Scene, Steps Ground, double ChanceToPlay)
{
    return Go(Scene, [=] { PlayFootsteps(Ground, ChanceToPlay); });
}

Action BuiltScene::Go(int Scene, Action IfItStarts)
{
    return [=, this] {
        // The transition can be refused, and then no footsteps or other effects may follow.
        if (TransitionToScene(Scene))
        {
            IfItStarts();
        }
    };
}

Action BuiltScene::Say(const std::string& Key, double Seconds, const std::string& English)
{
    // With an English text, that text is shown and the key goes along as the last argument;
    // without one, the key itself takes the place of the text.
    return [=, this] { AnimateMainLabel(English.empty() ? Key : English, Seconds, English.empty() ? "" : Key); };
}

Action BuiltScene::SayInEnglish(const std::string& Text, double Seconds)
{
    return [=, this] { AnimateMainLabel(Text, Seconds, "", true); };
}

Action BuiltScene::Take(const Taking& Thing)
{
    return [=, this] {
        if (!TakeItem(Thing.Item))
        {
            return;
        }
        for (const SoundCue& Cue : Thing.Sounds)
        {
            Sound(Cue);
        }
        if (!Thing.Said.Key.empty())
        {
            Say(Thing.Said.Key, Thing.Said.Seconds, Thing.Said.English)();
        }
        // Rebuilds even if Gives is empty, so that Build can leave out what has just been taken.
        Change(Thing.Gives);
    };
}

void BuiltScene::Change(const Changes& NewValues, double PassedFadeTime, OldPictures PassedOld)
{
    for (const auto& [Key, NewValue] : NewValues)
    {
        SetValueInMain(Key, NewValue);
    }
    // One rebuild after all values are written: Build never sees half of a change.
    Rebuild(PassedFadeTime, PassedOld);
}

void BuiltScene::UseUp(const Changes& NewValues, double PassedFadeTime, OldPictures PassedOld)
{
    // Before Change, so that the build it runs already finds the item gone from the hand.
    RemoveSelectedItem();
    Change(NewValues, PassedFadeTime, PassedOld);
}

void BuiltScene::LockFor(double Seconds)
{
    const double Now = Program::Get().GetSeconds();
    // A lock can be prolonged but not shortened. LockFor(3) at second 10 lasts until 13;
    // LockFor(0.5) at second 11 leaves it at 13 and waits 2 seconds.
    LockedUntil = std::max(LockedUntil, Now + Seconds);
    LockSceneTransition();
    After(LockedUntil - Now, [this] {
        // The timer of an earlier, shorter lock must not open a later one. After LockFor(1) at
        // second 10 and LockFor(2) at 10.5, the first timer finds 12.5 still ahead at second 11
        // and does nothing; the second one unlocks.
        if (LockedUntil <= Program::Get().GetSeconds())
        {
            UnlockSceneTransition();
        }
    });
}

void BuiltScene::BusyFor(double Seconds)
{
    // Unlike LockFor, the latest call counts, even if it ends sooner than the one before.
    BusyUntil = Program::Get().GetSeconds() + Seconds;
}

bool BuiltScene::IsBusy() const
{
    return BusyUntil > Program::Get().GetSeconds();
}

void BuiltScene::Fade(const std::string& ID, double Alpha, double Seconds)
{
    EffectManagerRef()->AlphaFadeImage(this, GetComponentByName(ID), Alpha, Seconds);
}

void BuiltScene::Sound(const SoundCue& Cue)
{
    if (Cue.Name.empty())
    {
        return;
    }
    // A pitch of 1.0 with a variance of 0.1 gives something between 0.9 and 1.1, drawn anew for
    // each sound.
    const double Pitch = Cue.Pitch + Program::Get().Chance.Real(-Cue.PitchVariance, Cue.PitchVariance);
    PlaySound(Cue.Name, Cue.Volume, false, Cue.FadeInTime, Pitch);
}

// What there is

void BuiltScene::Rebuild(double PassedFadeTime, OldPictures PassedOld)
{
    // While it fades out, the air and the interface are the next scene's.
    if (bPrepSceneForDeletion)
    {
        return;
    }
    // Kept in fields because Keep and LetGo need them deep inside Build, whose helpers do not pass
    // them on.
    FadeTime = PassedFadeTime;
    Old = PassedOld;
    Named.clear();
    Uppermost.clear();
    // Target enters its areas again during Build; without this they would pile up, and areas that
    // are gone would stay listed.
    ItemRectComponents.clear();
    Build();
    BuildAbove();
    // Goes through a copy, since LetGo erases from Built.
    for (const std::string& ID : std::set(Built))
    {
        if (!Named.contains(ID))
        {
            LetGo(ID);
        }
    }
}

// Place, Alpha and the further arguments count only when the component is made. One that is kept
// ignores them, so whoever wants to change such a thing must do it on the returned component or
// let go of the old one first, as PictureAt does.
template <class Kind, class... Arguments>
Kind* BuiltScene::Keep(const std::string& ID, const Placement& Place, double Alpha, Arguments&&... Passed)
{
    const bool bIsNamedAgain = !Named.insert(ID).second;
    Kind* Kept = Get<Kind>(ID);
    if (!Kept)
    {
        // Naming an ID twice with the same kind returns the same component. With two kinds, the
        // second would throw out the first in the same build, hence the report.
        if (bIsNamedAgain)
        {
            ReportMissing("a second ID for the two things that " + GetName() + " calls " + ID);
        }
        LetGo(ID); // of another kind, from before the change
        Built.insert(ID);
        Kept = ComponentManagerRef()->Load<Kind>(this, ID, "main", Place, {}, std::forward<Arguments>(Passed)...);
        // With a fade it starts invisible and rises to Alpha; without one it has its alpha at
        // once.
        Kept->SetComponentAlpha(FadeTime > 0.0 ? 0.0 : Alpha);
        if (FadeTime > 0.0)
        {
            EffectManagerRef()->AlphaFadeImage(this, Kept, Alpha, FadeTime);
        }
    }
    // It belongs above what was named before it. Nothing moves without need: what goes keeps its place among the rest while it fades.
    Node*& Below = Uppermost[Kept->GetParent()];
    // Places are compared among children of one parent. If A lies at 0, a fading X at 1 and B at
    // 2, naming A and then B moves nothing, and X stays between them. Naming B and then A finds A
    // at 0 below B at 2 and moves A to the end.
    if (Below && Kept->GetPlace() < Below->GetPlace())
    {
        Kept->MoveToLast();
    }
    Below = Kept;
    return Kept;
}

void BuiltScene::LetGo(const std::string& ID)
{
    Built.erase(ID);
    // Has to be fetched before the ID is erased. After that the ID is free, so Keep can make a new
    // component under it while the old one still fades.
    BaseComponent* Gone = GetComponentByName(ID);
    Components.erase(ID);
    if (!Gone)
    {
        return;
    }
    // What is on its way out must not take taps any more.
    Gone->LockInteraction();
    if (FadeTime <= 0.0)
    {
        Gone->Free();
        return;
    }
    // With StayBeneath it keeps its alpha under the new things until the timer below frees it.
    if (Old == OldPictures::FadeOut)
    {
        EffectManagerRef()->AlphaFadeImage(this, Gone, 0.0, FadeTime);
    }
    Gone->After(FadeTime, [Gone] { Gone->Free(); });
}

void BuiltScene::RunAction(const std::string& ID)
{
    // A tap during a lock is dropped, not saved up for later.
    if (LockedUntil <= Program::Get().GetSeconds())
    {
        // A copy, since it may build the scene again.
        const Action Run = Actions[ID];
        Run();
    }
}

TapComponent* BuiltScene::TapArea(const std::string& ID, const Placement& Place, Action Tapped)
{
    // Stored anew in each build, while a kept component holds only the lambda that looks it up by
    // ID. So a tap runs the action of the latest build, with the values that it captured.
    Actions[ID] = std::move(Tapped);
    auto* Area = Keep<TapComponent>(ID, Place, 1.0, [this](const std::string& TappedID) { RunAction(TappedID); });
    Area->OutlineText = GetOutlineText(ID);
    return Area;
}

// Without art, a hot spot says what it is ("log pile" for "Scene22LogPile", else its row's comment) and an exit where it leads, now or
// once that scene exists.
std::string BuiltScene::GetOutlineText(const std::string& ID) const
{
    const std::string Own = "Scene" + std::to_string(SceneNum);
    if (const std::string Given = Layout->GetComment(ID); !ShowsHotSpots() || !Given.empty() || !ID.starts_with(Own))
    {
        return Given;
    }
    const std::string Name = ID.substr(Own.size());
    // The digit tells an exit from a thing whose name merely begins with "To": "To23" leads to
    // scene 23, "Tools" becomes words. The number ends at the first character that is no digit, so
    // "To23_2" leads to 23 too.
    if (Name.size() > 2 && Name.starts_with("To") && std::isdigit(Name[2]))
    {
        const int Number = std::stoi(Name.substr(2));
        const std::string Scene = "Scene" + std::to_string(Number);
        return (IsInSceneTable(Number) ? "to: " : "later: ") +
               SceneLayout(Program::Get().GetResource(RootAssetPath + Scene + "/layout.txt")).GetTitle();
    }
    std::string Words;
    // What follows an underscore only tells IDs apart and is cut off: "LogPile_2" gives "log
    // pile".
    for (const char Letter : Name.substr(0, Name.find('_')))
    {
        Words += std::isupper(Letter) && !Words.empty() ? " " : "";
        Words += static_cast<char>(std::tolower(Letter));
    }
    return Words;
}

void BuiltScene::Tap(const std::string& ID, Action Tapped)
{
    TapArea(ID, Layout->Find(ID), std::move(Tapped));
}

void BuiltScene::Tap(const std::string& ID, const Placement& Place, Action Tapped)
{
    TapArea(ID, Place, std::move(Tapped));
}

void BuiltScene::Target(const std::string& ID, const Answers& ToItems)
{
    ItemRectComponents.push_back(TapArea(ID, Layout->Find(ID), [=, this] {
        const std::string Item = GetSelectedItemString(); // empty for a plain tap, as PlainTap is
        const auto Find = [&](const std::string& Name) { return std::ranges::find(ToItems, Name, &Answers::value_type::first); };
        const auto Named = Find(Item);
        // An answer to the very item goes before AnyOther. With answers for "key" and "*", a key
        // gets its own, a rope the other, and so does a plain tap unless PlainTap is listed. A
        // plain tap that nothing answers does nothing.
        const auto Answer = Named != ToItems.end() ? Named : Find(AnyOther);
        if (Answer != ToItems.end())
        {
            // The answers belong to the copy of the action that RunAction holds, so they outlive a
            // rebuild that replaces the stored one.
            Answer->second();
        }
        else if (!Item.empty())
        {
            AnimateMainLabelForBadItemUsage();
        }
    }));
}

DragComponent* BuiltScene::Drag(const std::string& ID, DragHandler Dragged)
{
    return Drag(ID, Layout->Find(ID), std::move(Dragged));
}

DragComponent* BuiltScene::Drag(const std::string& ID, const Placement& Place, DragHandler Dragged)
{
    // As with taps, a kept component finds the handler of the latest build here.
    DragHandlers[ID] = std::move(Dragged);
    return Keep<DragComponent>(ID, Place, 1.0, [this](const std::string& DraggedID, DragEvent Event, const DragData& Data) {
        const DragHandler Run = DragHandlers[DraggedID]; // a copy, since it may build the scene again
        Run(DraggedID, Event, Data);
    });
}

ButtonRectTextureComponent* BuiltScene::Button(const std::string& ID, Action Tapped)
{
    Actions[ID] = std::move(Tapped);
    return Keep<ButtonRectTextureComponent>(ID, Layout->Find(ID), 1.0, [this](const std::string& TappedID) { RunAction(TappedID); });
}

BaseComponent* BuiltScene::Panel(const std::string& ID, const Action& Things)
{
    BaseComponent* Shown = Keep<PanelComponent>(ID, Layout->Find(ID), 1.0);
    // While Things runs, GetLayer returns this panel whatever layer is asked for. The former value
    // is put back afterwards, so a panel can lie on another panel.
    Node* Around = std::exchange(PanelNode, Shown);
    Things();
    PanelNode = Around;
    return Shown;
}

Node& BuiltScene::GetLayer(const std::string& PlaceID)
{
    return PanelNode ? *PanelNode : BaseGameScene::GetLayer(PlaceID);
}

std::string BuiltScene::GetFile(const std::string& Part, const PictureLook& Look) const
{
    // For scene 12, the part "door", the language "en" and colour-blind mode, with both flags set,
    // the name is "scene12_door_en_cb.png"; with no part and no flags it is "scene12.png".
    const InventoryManager& Store = *InventoryManagerRef();
    return GetAssetPath() + "scene" + std::to_string(SceneNum) + (Part.empty() ? "" : "_" + Part) +
           (Look.bPerLanguage ? "_" + Store.GetLanguage() : "") + (Look.bColourBlind && Store.IsColorBlindEnable() ? "_cb" : "") + ".png";
}

ImageComponent* BuiltScene::PictureAt(const std::string& ID, const Placement& Place, const std::string& File, const PictureLook& Look)
{
    // Keep would go on showing the old file under this ID. Letting go first makes a new component,
    // which can fade in while the old one leaves.
    if (const auto* Shown = Get<ImageComponent>(ID); Shown && Shown->GetImageTexture() != File)
    {
        LetGo(ID);
    }
    auto* Shown = Keep<ImageComponent>(ID, Place, Look.Alpha, File);
    Shown->BaseImage->SetCardText(Look.ClueText);
    return Shown;
}

ImageComponent* BuiltScene::Picture(const std::string& ID, const PictureLook& Look)
{
    return PictureAt(ID, Layout->Find(ID), GetFile(Look.File.empty() ? ID : Look.File, Look), Look);
}

void BuiltScene::Base(const std::string& Part, const PictureLook& Look)
{
    // Noted even when no picture is made, since OnDraw writes it on the card.
    BasePart = Part;
    if (!ShowsHotSpots())
    {
        PictureAt("Base", WholeView, GetFile(Part, Look), Look);
    }
}

ImageComponent* BuiltScene::Mask(const std::string& ID)
{
    return Keep<ImageComponent>(ID, WholeView, 1.0, GetFile(ID));
}

SpriteComponent* BuiltScene::Sheet(const std::string& ID, int Columns, int Rows, int NumFrames, double Seconds, bool bLoops)
{
    return Keep<SpriteComponent>(ID, Layout->Find(ID), 1.0, GetFile(ID), Columns, Rows, NumFrames, Seconds, bLoops);
}

void BuiltScene::Dial(const std::string& ID, const DialLook& Look, int Position)
{
    const bool bIsNew = !Get<SpriteComponent>(ID);
    const int NumFrames = Look.Columns * Look.Rows;
    // Positions must divide the number of frames evenly. 4 columns, 3 rows and 4 positions make 12
    // frames, 3 to a turn: with FrameOfZero 0, position 2 rests on frame 6, and position 1 on
    // frame 3, or on 9 if the sheet runs down.
    const int FramesPerTurn = NumFrames / Look.Positions;
    const auto GetFrame = [&](int Turned) { return (Look.FrameOfZero + (Look.bRunsDown ? NumFrames - Turned : Turned)) % NumFrames; };
    SpriteComponent* Turning = Sheet(ID, Look.Columns, Look.Rows, NumFrames, Look.Seconds);
    if (bIsNew)
    {
        for (int From = 0; From < Look.Positions; ++From)
        {
            // Each track is named after the position it leaves, starts one frame past that rest
            // and ends on the next. With 12 frames and 4 positions, track "0" runs from 1 to 3.
            // Track "3" starts at 10 and should end on 0, so it is split: up to 11, then 0.
            const int Start = GetFrame(From * FramesPerTurn + 1);
            const int End = GetFrame((From + 1) * FramesPerTurn);
            const bool bPassesLast = End < Start && !Look.bRunsDown;
            Turning->AddCustomTrack(std::to_string(From), 0.0, Start, Look.Seconds, bPassesLast ? NumFrames - 1 : End,
                                    bPassesLast ? End : -1);
        }
    }
    // A rebuild in the middle of a turn must not make the dial jump; the track ends on the right
    // frame by itself.
    if (!Turning->IsAnimPlaying())
    {
        Turning->SetFrame(GetFrame(Position * FramesPerTurn));
        Turning->BaseImage->SetCardText(std::to_string(Position));
    }
}

VideoComponent* BuiltScene::Film(const std::string& ID, const std::string& File, const FilmLook& Look)
{
    const bool bIsNew = !Get<VideoComponent>(ID);
    auto* Shown = Keep<VideoComponent>(ID, Layout->Find(ID), Look.Alpha, "Assets/SceneAssets/GeneralScene/AnimationAssets/" + File + ".ogv",
                                       Look.bLoops);
    if (!Look.Mask.empty())
    {
        // The mask has to be named in every build, not just the first, or Rebuild would take it
        // away from under the running film.
        Shown->AddComponentToMask(Mask(Look.Mask));
    }
    // Done once, so that a rebuild does not start the film over.
    if (bIsNew)
    {
        Shown->SetBlendMode("add");
        Shown->BaseVideo->SetColour(Look.Tint);
        Shown->SetSpeed(Look.Speed);
        Shown->PlayVideo();
    }
    return Shown;
}

void BuiltScene::Leaves(const std::vector<LeavesLook>& Emitters)
{
    ImageComponent* ParticleMask = Mask("particlemask");
    for (std::size_t Index = 0; Index < Emitters.size(); ++Index)
    {
        const std::string Name = "FallingLeavesEffect" + std::to_string(Index + 1);
        // Emitters are known by their place in the list: the first is "FallingLeavesEffect1". One
        // that exists keeps its look, even if a later build passes another.
        if (!DoesAnimationExistByName(Name))
        {
            const LeavesLook& Look = Emitters[Index];
            Particle2DScene* Falling = AnimationManagerRef()->LoadCPUParticle2DScene(Name, this);
            Falling->LoadFallingLeavesParticleEffect(Look.Position, Look.Type, Look.Size, Look.Amount, Look.Scale, Look.Speed);
            Falling->AddAnimationSceneToMask(ParticleMask);
        }
    }
}

void BuiltScene::Sway(const std::string& ID, Vector2 Pivot, double Degrees)
{
    const bool bIsNew = !Get<SkeletonComponent>(ID);
    auto* Tree = Keep<SkeletonComponent>(ID, {}, 1.0, GetFile(ID));
    if (bIsNew)
    {
        // The box holds the left edge, one divided by the right edge, the top edge and one divided
        // by the bottom edge. X 0.2 and Y 2.0 mean from 0.2 to 0.5, a width of 0.3; a pivot of 0.5
        // then stands at 0.2 + 0.3 * 0.5 = 0.35.
        const Vector4QLM Box = Layout->Find(ID).Box;
        const Vector2 TopLeft{Box.X, Box.Z};
        const Vector2 Size = Vector2{1.0 / Box.Y, 1.0 / Box.W} - TopLeft;
        Tree->SetupPosition(TopLeft + Size * Pivot, Size, Pivot);
        Tree->ResizeComponent();
        Tree->SkeletonNode->RotationMult = Degrees;
        Tree->StartAnimation();
    }
}

void BuiltScene::Smoke(const SmokeLook& Look)
{
    LoadSmoke(*this, Look, Mask("particlemask"));
}

Particle2DScene* BuiltScene::Dust(const std::string& ID, Vector2 Position, Vector2 Radius, double AmountMult, double ParticleScaleMult)
{
    ImageComponent* ParticleMask = Mask("particlemask");
    if (!DoesAnimationExistByName(ID))
    {
        Particle2DScene* Floating = AnimationManagerRef()->LoadCPUParticle2DScene(ID, this);
        // The amount is cut to a whole number: a multiplier of 1.5 gives 37 particles, not 37.5.
        Floating->LoadFloatingDustParticleEffects(Position, Radius, static_cast<int>(25.0 * AmountMult), 1.25 * ParticleScaleMult);
        Floating->AddAnimationSceneToMask(ParticleMask);
    }
    return static_cast<Particle2DScene*>(GetAnimationByName(ID));
}

void BuiltScene::DriftPollen(const PollenLook& Look, const std::string& Direction, bool bRestarts)
{
    Particle2DScene* Pollen = LoadPersistentSceneParticleAnimation("PollenParticle");
    // Pollen that still drifts from the scene before goes on as it was, and Look is then ignored.
    if (bRestarts || !Pollen->Particle2DNode->IsEmitting())
    {
        Pollen->LoadPollenParticleEffect(Direction, Look.Amount, Look.Size, Look.Velocity, Look.Opacity);
        Pollen->Particle2DNode->Restart();
    }
}

void BuiltScene::ShowPollen()
{
    SetPersistentMaskImageTexture("PollenParticle", GetFile("particlemask"));
}

void BuiltScene::HidePollen()
{
    HidePersistentAnimation("PollenParticle");
}

// Puzzles

void BuiltScene::SetPuzzle(PuzzleRules& Rules, const PuzzleSettings& Settings)
{
    // Has to be called before the scene enters the tree, where the puzzle is loaded.
    bIsPuzzleScene = true;
    Puzzle = std::make_unique<ScenePuzzle>(SceneNum, Rules, Settings);
}

void BuiltScene::ExecuteOnLeaveScene()
{
    if (Puzzle)
    {
        Puzzle->Save();
        InGameUIManagerRef()->IconUINode->ShowHideResetButton(true);
    }
}

void BuiltScene::TurnPart(CycleLock& Lock, int Part, const std::string& DialID, const SoundCue& Click)
{
    // DialID must belong to a Dial of the latest build, whose tracks are played here.
    auto* Turning = Get<SpriteComponent>(DialID);
    if (!IsPuzzleComplete() && !Turning->IsAnimPlaying())
    {
        Sound(Click);
        // Comes before Turn, because the track bears the name of the position that is left: from
        // 2, track "2" is played, and only then does the lock move on.
        Turning->PlayAnim(std::to_string(Lock.GetPosition(Part)));
        Lock.Turn(Part);
        // Dial leaves the text alone while the sheet turns, so the new position is written here.
        Turning->BaseImage->SetCardText(std::to_string(Lock.GetPosition(Part)));
        CheckPuzzle();
    }
}

void BuiltScene::CheckPuzzle()
{
    // Since Complete comes first, a further call finds the puzzle complete, and the sound and the
    // way back happen only once.
    if (!Puzzle->IsComplete() && Puzzle->Rules.IsSolved())
    {
        Puzzle->Complete();
        After(Puzzle->Settings.SoundDelay, [this] { Sound(Puzzle->Settings.Sound); });
        AfterPuzzle(Puzzle->Settings.GoBackAfter);
    }
}

void BuiltScene::AfterPuzzle(double Delay)
{
    // Until the place behind a lock exists, the player goes back instead of being shut in.
    if (IsInSceneTable(Puzzle->Settings.BackSceneNum))
    {
        BackSceneNum = Puzzle->Settings.BackSceneNum;
    }
    GoBackSceneAfterDelay(Delay);
}

bool BuiltScene::SolvePuzzle()
{
    if (!BaseGameScene::SolvePuzzle() || !Puzzle || Puzzle->IsComplete())
    {
        return false;
    }
    Puzzle->Rules.Solve();
    // The solved positions are shown first; then CheckPuzzle completes the puzzle just as after
    // the player's own last move.
    ShowPuzzle();
    CheckPuzzle();
    return true;
}

void BuiltScene::ResetScene()
{
    // A complete puzzle keeps its solution.
    if (Puzzle && !Puzzle->IsComplete())
    {
        Puzzle->Rules.Reset();
        ShowPuzzle();
    }
}
