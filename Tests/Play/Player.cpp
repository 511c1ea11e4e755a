#include "Tests/Play/Player.h"

#include "Engine/System/Files.h"
#include "Scripts/Components/TapComponent.h"
#include "Scripts/Level/BaseLevel.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Paper/HotSpotSigns.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"

#include <algorithm>
#include <ranges>

constexpr double FrameLength = 1.0 / 60.0;

// Whether a node is seen, those that it hangs on included.
static bool IsVisibleOnScreen(const Node& Shown)
{
    float Alpha = 1.0f;
    for (const Node* Each = &Shown; Each; Each = Each->GetParent())
    {
        Alpha *= Each->IsVisible() ? Each->GetAlpha() : 0.0f;
    }
    return Alpha > 0.01f;
}

void Player::SetWindowSize(Vector2 NewSize)
{
    WindowSize = {static_cast<int>(NewSize.X), static_cast<int>(NewSize.Y)};
    if (Game)
    {
        Game->GameWindow.SetSize(WindowSize);
    }
}

void Player::Start(TopLevelScreen First)
{
    if (Game)
    {
        throw Failure("the program runs already");
    }
    Game.emplace(ProgramSettings{.UserFolder = Folder.Path,
                                 .ResourceFolder = FindGameFolder(),
                                 .WindowSize = WindowSize,
                                 .ShownOn = bLooks ? Display::Offscreen : Display::None,
                                 .bPlaysSound = false,
                                 .SystemName = SystemName,
                                 .LanguageCode = "en",
                                 .Seed = 1,
                                 .UnixTime = UnixTime});
    Game->GameWindow.SetHasTouchScreen(SystemName == "Android" || SystemName == "iOS");
    ShowScreen(First);
    RunFrame();
}

void Player::Quit()
{
    UnixTime = Game->GetUnixTime();
    Game.reset();
}

void Player::ChangeSave(const std::function<void(InventoryManager&)>& Change)
{
    if (Game)
    {
        throw Failure("the program runs, so its save can't be changed");
    }
    const Program Closed({.UserFolder = Folder.Path,
                          .ResourceFolder = FindGameFolder(),
                          .ShownOn = Display::None,
                          .bPlaysSound = false,
                          .LanguageCode = "en"});
    InventoryManager Store;
    Change(Store);
}

Dictionary Player::ReadDeeds() const
{
    if (Game)
    {
        InventoryManagerRef()->SaveToDisk();
    }
    Dictionary Deeds = ReadSave(ReadFile(Folder.Path / "MainInventory.save").value_or("")).value_or(Dictionary());
    std::erase_if(Deeds, [](const auto& Each) {
        return Each.first == "Scene" || Each.first == "ItemPosition" || Each.first.find("_Seen") != std::string::npos;
    });
    return Deeds;
}

void Player::RunFrame()
{
    Game->RunFrame(FrameLength);
    NoteFrame(*Game);
}

void Player::Run(double Seconds)
{
    for (double Left = Seconds; Left > FrameLength / 2.0; Left -= FrameLength)
    {
        RunFrame();
    }
}

bool Player::RunUntil(const std::function<bool()>& Condition)
{
    for (double Left = 300.0; Left > 0.0; Left -= FrameLength)
    {
        if (Condition())
        {
            return true;
        }
        RunFrame();
    }
    return false;
}

void Player::SendPointer(InputKind ByMouse, InputKind ByFinger, bool bPressed)
{
    const bool bHasMouse = !DeviceManagerRef()->bIsMobile;
    Game->GameWindow.AddEvent({.Kind = bHasMouse ? ByMouse : ByFinger,
                               .Position = Pointer,
                               .Button = bHasMouse && ByMouse == InputKind::MouseButton ? MouseButton::Left : MouseButton::None,
                               .bPressed = bPressed});
    RunFrame();
}

void Player::Press(Vector2 Point)
{
    Pointer = Point;
    SendPointer(InputKind::MouseButton, InputKind::Touch, true);
}

void Player::MoveTo(Vector2 Point)
{
    Pointer = Point;
    SendPointer(InputKind::MouseMotion, InputKind::TouchDrag, false);
}

void Player::Release()
{
    SendPointer(InputKind::MouseButton, InputKind::Touch, false);
}

void Player::Tap(Vector2 Point)
{
    Press(Point);
    MoveTo(Point + Vector2{1.0, 0.0}); // no hand is quite still
    MoveTo(Point);
    Release();
}

void Player::ClickRight()
{
    for (const bool bPressed : {true, false})
    {
        Game->GameWindow.AddEvent(
            {.Kind = InputKind::MouseButton, .Position = Pointer, .Button = MouseButton::Right, .bPressed = bPressed});
        RunFrame();
    }
}

void Player::TurnWheel(double Notches)
{
    Game->GameWindow.AddEvent({.Kind = InputKind::Wheel, .Position = Pointer, .Delta = {0.0, Notches}});
    RunFrame();
}

void Player::TakePicture(const std::string& File)
{
    if (!SavePng(File, Game->Pictures.DrawToImage(Game->Nodes.GetRoot())))
    {
        throw Failure("the picture can't be written");
    }
}

// A scene counts while it is the current one, however little of it can be seen yet; a layer while it is shown.
static bool IsInUse(const Base2D& Screen)
{
    const auto* Scene = dynamic_cast<const BaseGameScene*>(&Screen);
    return Scene ? !Scene->bPrepSceneForDeletion : IsVisibleOnScreen(Screen);
}

static BaseComponent* FindBelow(const Node& Start, const std::string& ID)
{
    for (const auto& Child : Start.GetChildren() | std::views::reverse)
    {
        if (BaseComponent* Found = FindBelow(*Child, ID))
        {
            return Found;
        }
    }
    const auto* Screen = dynamic_cast<const Base2D*>(&Start);
    return Screen && !Screen->IsGone() && IsInUse(*Screen) ? Screen->GetComponentByName(ID) : nullptr;
}

BaseComponent* Player::Find(const std::string& ID) const
{
    return FindBelow(*LevelRef(), ID);
}

BaseComponent& Player::Get(const std::string& ID) const
{
    BaseComponent* Found = Find(ID);
    if (!Found)
    {
        throw Failure("there is no " + ID);
    }
    return *Found;
}

// What is offered a press first, and takes it.
static const InterfaceComponent* FindTaker(const Node& Start, Vector2 Place)
{
    for (const auto& Child : Start.GetChildren() | std::views::reverse)
    {
        if (const InterfaceComponent* Taker = FindTaker(*Child, Place))
        {
            return Taker;
        }
    }
    if (const auto* Signs = dynamic_cast<const HotSpotSigns*>(&Start))
    {
        return Signs->FindSigned(Place);
    }
    const auto* HotSpot = dynamic_cast<const InterfaceComponent*>(&Start);
    return HotSpot && !HotSpot->IsGone() && HotSpot->TakesInput() && HotSpot->Contains(Place) ? HotSpot : nullptr;
}

const InterfaceComponent* Player::GetTakerOfPress(Vector2 Place) const
{
    return FindTaker(*LevelRef(), Place);
}

// The screen asks its newest target first.
static const BaseComponent* GetTakerOfDrop(const Base2D& Screen, Vector2 Place)
{
    for (const auto& Target : Screen.ItemRectComponents | std::views::reverse)
    {
        if (Target && Target->Contains(Place))
        {
            return Target.Get();
        }
    }
    return nullptr;
}

Vector2 Player::GetPointOf(const BaseComponent& Component) const
{
    const auto* HotSpot = dynamic_cast<const InterfaceComponent*>(&Component);
    if (!HotSpot)
    {
        return Component.GetComponentDimension().GetCenter();
    }
    const std::string& ID = Component.ComponentID;
    if (!HotSpot->TakesInput())
    {
        throw Failure(ID + (HotSpot->bLockInteraction || HotSpot->bDisableInteraction ? " is locked" : " is hidden"));
    }
    if (dynamic_cast<const TapComponent*>(HotSpot) && !HotSpot->ParentNodeRef->bCanInteractWithTapComponents)
    {
        throw Failure(ID + " is on " + HotSpot->ParentNodeRef->GetName() + ", which takes no taps now");
    }
    return FindPoint(*HotSpot, [this](Vector2 Place) { return GetTakerOfPress(Place); });
}

Vector2 Player::GetDropPointOf(const BaseComponent& Component) const
{
    const auto* HotSpot = dynamic_cast<const InterfaceComponent*>(&Component);
    return HotSpot ? FindPoint(*HotSpot, [&](Vector2 Place) { return GetTakerOfDrop(*HotSpot->ParentNodeRef, Place); })
                   : Component.GetComponentDimension().GetCenter();
}

Vector2 Player::FindPoint(const InterfaceComponent& HotSpot, const std::function<const BaseComponent*(Vector2)>& GetTaker) const
{
    const Vector4QLM Box = HotSpot.GetComponentDimension();
    constexpr int Steps = 20; // from the middle to each side
    std::vector<Vector2> Offsets;
    for (int Row = -Steps + 1; Row < Steps; ++Row)
    {
        for (int Column = -Steps + 1; Column < Steps; ++Column)
        {
            Offsets.push_back(Vector2(Column, Row) * Box.GetSize() / (2.0 * Steps));
        }
    }
    std::ranges::stable_sort(Offsets, {}, &Vector2::Length);
    const IntPair Size = Game->GameWindow.GetSize();
    const BaseComponent* Cover = nullptr;
    for (const Vector2 Offset : Offsets)
    {
        const Vector2 Place = Box.GetCenter() + Offset;
        if (Place.X < 0.0 || Place.Y < 0.0 || Place.X >= Size.X || Place.Y >= Size.Y || !HotSpot.Contains(Place))
        {
            continue;
        }
        const BaseComponent* Taker = GetTaker(Place);
        if (Taker == &HotSpot)
        {
            return Place;
        }
        Cover = Cover ? Cover : Taker;
    }
    throw Failure(HotSpot.ComponentID + (Cover ? " is covered by " + Cover->ComponentID : " lies outside the window"));
}

bool Player::IsShown(const std::string& ID) const
{
    const BaseComponent* Component = Find(ID);
    if (!Component || !IsVisibleOnScreen(*Component))
    {
        return false;
    }
    try
    {
        GetPointOf(*Component);
        return true;
    }
    catch (const Failure&)
    {
        return false;
    }
}
