#include "Tests/Play/Script.h"

#include "Engine/System/Console.h"
#include "Scripts/Components/TextRectComponent.h"
#include "Scripts/Level/CreditsLevel.h"
#include "Scripts/Level/HomeScreenLevel.h"
#include "Scripts/Level/InGameLevel.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Scripts/Scene/InGameUI/IconUI.h"
#include "Scripts/Scene/InGameUI/InventoryUI.h"
#include "Scripts/Scene/InGameUI/LabelUI.h"

#include <algorithm>
#include <cmath>
#include <map>

// One of the three stores, as its word in a script names it: the progress has none.
struct StoreAccess
{
    Value (InventoryManager::*Get)(const std::string&) const;
    void (InventoryManager::*Set)(const std::string&, const Value&);
};

static StoreAccess TakeStore(Words& Line)
{
    if (Line.TakeIf("puzzle"))
    {
        return {&InventoryManager::GetValueFromPuzzle, &InventoryManager::SetValueInPuzzle};
    }
    if (Line.TakeIf("config"))
    {
        return {&InventoryManager::GetValueFromConfig, &InventoryManager::SetValueInConfig};
    }
    return {&InventoryManager::GetValueFromMain, &InventoryManager::SetValueInMain};
}

// Reads a value of the kind that its key holds now: a text as it stands, all else as save files write it.
static Value ReadAs(const Value& Held, const std::string& Text)
{
    const auto Read = ReadDictionary("{\"Value\": " + Text + "}");
    if (Held.Holds<std::string>() || (Held.IsNull() && !Read))
    {
        return Text;
    }
    const Value Found = Read ? Read->at("Value") : Value();
    if (Held.Holds<double>() && Found.Holds<std::int64_t>())
    {
        return static_cast<double>(Found.As<std::int64_t>());
    }
    if (!Held.IsNull() && !Found.IsSameKindAs(Held))
    {
        throw Failure(Text + " is not of the kind of " + Held.ToText());
    }
    return Found;
}

static bool HasItem(const std::string& Item)
{
    const InventoryManager& Store = *InventoryManagerRef();
    int Index = 0;
    while (Index < Store.GetValueFromMain("NumberOfItems").As<std::int64_t>() && Store.GetItemAtIndex(Index) != Item)
    {
        ++Index;
    }
    return Store.GetItemAtIndex(Index) == Item;
}

// Faded in, moves unlocked and the interface live.
static bool IsSceneFree()
{
    const BaseGameScene* Scene = SceneManagerRef()->GetCurrentLoadedScene();
    return Scene && Scene->bCanInteractWithTapComponents && !SceneManagerRef()->IsTransitioning() &&
           !InGameUIManagerRef()->IconUINode->GetComponentByName("HomeIcon")->bLockInteraction;
}

static std::string GetScreenName()
{
    return dynamic_cast<InGameLevel*>(LevelRef())       ? "InGame"
           : dynamic_cast<HomeScreenLevel*>(LevelRef()) ? "Home"
           : dynamic_cast<CreditsLevel*>(LevelRef())    ? "Credits"
                                                        : "CompanyLogo";
}

// What is seen in place of what the condition says; nothing when it holds. A scene that is waited for has to be free, too.
static std::optional<std::string> GetDifference(Words Condition, const Player& Person, bool bWaits)
{
    const auto Differs = [](bool bHolds, const std::string& Seen) { return bHolds ? std::nullopt : std::optional(Seen); };
    if (Condition.TakeIf("scene"))
    {
        const int Expected = static_cast<int>(Condition.TakeNumber());
        const int Current = SceneManagerRef() ? SceneManagerRef()->CurrentScene : 0;
        return Current != Expected ? Differs(false, "scene " + std::to_string(Current) + " is current")
                                   : Differs(!bWaits || IsSceneFree(), "the scene is current, but not free");
    }
    if (Condition.TakeIf("screen"))
    {
        return Differs(Condition.Take() == GetScreenName(), "the screen is " + GetScreenName());
    }
    if (Condition.TakeIf("remark"))
    {
        const LabelUI& Label = *InGameUIManagerRef()->LabelUINode;
        const std::string Shown = Label.GetAlpha() > 0.01f ? Label.Get<TextRectComponent>("TextID")->GetText() : "nothing";
        return Differs(Condition.TakeRest() == Shown, "the label shows " + Shown);
    }
    if (Condition.TakeIf("shows"))
    {
        return Differs(Person.IsShown(Condition.Take()), "it is hidden");
    }
    if (Condition.TakeIf("hides"))
    {
        return Differs(!Person.IsShown(Condition.Take()), "it is shown");
    }
    if (Condition.TakeIf("item"))
    {
        return Differs(HasItem(Condition.Take()), "the player doesn't have it");
    }
    if (Condition.TakeIf("no"))
    {
        Condition.TakeIf("item");
        return Differs(!HasItem(Condition.Take()), "the player has it");
    }
    const StoreAccess Store = TakeStore(Condition);
    const Value Held = (InventoryManagerRef()->*Store.Get)(Condition.Take());
    const Value Expected = ReadAs(Held, Condition.TakeRest());
    const bool bHolds = Held.Holds<double>() ? std::abs(Held.As<double>() - Expected.As<double>()) <= 0.01 : Held == Expected;
    return Differs(bHolds, "it is " + Held.ToText());
}

// Only scripts that take pictures need to see anything.
Script::Script(std::vector<std::string> PassedLines)
    : Lines(std::move(PassedLines)), Person(std::ranges::any_of(Lines, [](const std::string& Line) { return Line.starts_with("picture"); }))
{}

void Script::Play()
{
    const std::size_t KnownMissing = GetMissing().size();
    for (std::size_t Index = 0; Index < Lines.size(); ++Index)
    {
        try
        {
            PlayLine(Words(Lines[Index].substr(0, Lines[Index].find('#'))));
            if (GetMissing().size() > KnownMissing)
            {
                throw Failure("the game asks for what doesn't exist: " + GetMissing().back());
            }
        }
        catch (const Failure& Reason)
        {
            throw Failure(std::to_string(Index + 1) + ": " + Lines[Index] + ": " + Reason.what());
        }
    }
}

void Script::PlayLine(Words Line)
{
    using Verbs = std::map<std::string, std::function<void()>>;
    const Verbs Always = {
        {"set", [&] { Set(Line); }},
        {"give", [&] { Give(Line.Take()); }},
        {"system", [&] { Person.SystemName = Line.TakeRest(); }},
        {"size", [&] { Person.SetWindowSize(Line.TakePair()); }},
        {"start", [&] { Start(Line); }},
    };
    const Verbs WhilePlaying = {
        {"quit", [&] { Person.Quit(); }},
        {"wait", [&] { Person.Run(Line.TakeNumber()); }},
        {"until", [&] { Until(Line); }},
        {"expect", [&] { Expect(Line); }},
        {"tap", [&] { Person.Tap(TakePlace(Line)); }},
        {"drag", [&] { Drag(Line); }},
        {"turn", [&] { Turn(Line); }},
        {"use", [&] { Use(Line); }},
        {"back", [&] { Person.ClickRight(); }},
        {"wheel", [&] { Person.TurnWheel(Line.TakeNumber()); }},
        {"picture", [&] { Person.TakePicture(Line.TakeRest()); }},
    };
    if (Line.IsEmpty())
    {
        return;
    }
    const std::string Verb = Line.Take();
    if (const auto Found = Always.find(Verb); Found != Always.end())
    {
        Found->second();
    }
    else if (const auto Playing = WhilePlaying.find(Verb); Playing == WhilePlaying.end())
    {
        throw Failure("there is no such line");
    }
    else if (!Person.IsPlaying())
    {
        throw Failure("the program doesn't run");
    }
    else
    {
        Playing->second();
    }
}

void Script::Set(Words& Line)
{
    const StoreAccess Store = TakeStore(Line);
    const std::string Key = Line.Take();
    const std::string Text = Line.TakeRest();
    Person.ChangeSave([&](InventoryManager& Save) { (Save.*Store.Set)(Key, ReadAs((Save.*Store.Get)(Key), Text)); });
}

void Script::Give(const std::string& Item)
{
    Person.ChangeSave([&](InventoryManager& Save) {
        const int Count = static_cast<int>(Save.GetValueFromMain("NumberOfItems").As<std::int64_t>());
        Save.SetValueInMain("Item" + std::to_string(Count), Item);
        Save.SetValueInMain("NumberOfItems", Count + 1);
    });
}

void Script::Start(Words& Line)
{
    if (!Line.TakeIf("scene"))
    {
        Person.Start(TopLevelScreen::CompanyLogo);
        return;
    }
    if (!Line.IsEmpty())
    {
        const int Scene = static_cast<int>(Line.TakeNumber());
        Person.ChangeSave([Scene](InventoryManager& Save) {
            Save.SetValueInMain("Scene", Scene);
            Save.SetValueInMain("Starting", false);
        });
    }
    Person.Start(TopLevelScreen::InGame);
    if (!Person.RunUntil(IsSceneFree))
    {
        throw Failure("the scene doesn't get free");
    }
}

void Script::Expect(const Words& Condition)
{
    if (const auto Seen = GetDifference(Condition, Person, false))
    {
        throw Failure(*Seen);
    }
}

void Script::Until(const Words& Condition)
{
    std::optional<std::string> Seen;
    const auto Holds = [&] {
        Seen = GetDifference(Condition, Person, true);
        return !Seen;
    };
    if (!Person.RunUntil(Holds))
    {
        throw Failure(*Seen + ", after five minutes");
    }
}

static Vector2 ToPixels(Vector2 LeadingTop)
{
    const BaseGameScene* Scene = SceneManagerRef() ? SceneManagerRef()->GetCurrentLoadedScene() : nullptr;
    return Scene ? Scene->GetXYForLeadingTop(LeadingTop) : ScreenManagerRef()->GetXYForLeadingTop(LeadingTop);
}

BaseComponent& Script::TakeComponent(Words& Line)
{
    const std::string ID = Line.Take();
    return ID.starts_with("item_") ? GetSlotOf(ID) : Person.Get(ID);
}

Vector2 Script::TakePlace(Words& Line)
{
    return Line.NextIsNumber() ? ToPixels(Line.TakePair()) : Person.GetPointOf(TakeComponent(Line));
}

BaseComponent& Script::GetSlotOf(const std::string& Item)
{
    const InventoryUI& Strip = *InGameUIManagerRef()->InventoryUINode;
    const std::optional<int> Index = Strip.GetItems().Find(Item);
    if (!Index)
    {
        throw Failure("the player doesn't have " + Item);
    }
    while (true)
    {
        if (Strip.IsInventoryLocked())
        {
            throw Failure("the strip is locked");
        }
        const int Slot = *Index - Strip.GetItems().GetTop();
        if (Slot >= 0 && Slot < ItemList::NumSlots)
        {
            return Person.Get("ItemButton_" + std::to_string(Slot));
        }
        Person.Tap(Person.GetPointOf(Person.Get(Slot < 0 ? "InventoryArrowUp" : "InventoryArrowDown")));
        Person.RunUntil([&Strip] { return !Strip.IsAnimating(); });
    }
}

void Script::Use(Words& Line)
{
    BaseComponent& Slot = GetSlotOf(Line.Take());
    if (!Line.TakeIf("on"))
    {
        throw Failure("\"on\" is missing");
    }
    const Vector2 Target = Line.NextIsNumber() ? ToPixels(Line.TakePair()) : Person.GetDropPointOf(TakeComponent(Line));
    const Vector2 Start = Person.GetPointOf(Slot);
    // The middle of the item counts, not the pointer.
    const Vector2 Grip = Start - Slot.GetComponentPosition();
    Person.Press(Start);
    Person.MoveTo(Target + Grip);
    Person.Release();
}

void Script::Drag(Words& Line)
{
    const Vector2 Start = TakePlace(Line);
    const bool bIsRelative = Line.TakeIf("by");
    if (!bIsRelative && !Line.TakeIf("to"))
    {
        throw Failure("\"to\" or \"by\" is missing");
    }
    std::vector<Vector2> Corners;
    while (!Line.IsEmpty() && !Line.NextIs("hold"))
    {
        const Vector2 Before = Corners.empty() ? Start : Corners.back();
        Corners.push_back(bIsRelative ? Before + ToPixels(Line.TakePair()) - ToPixels({}) : TakePlace(Line));
    }

    const double LongestStep = 0.025 * (ToPixels({1.0, 0.0}) - ToPixels({})).Length();
    Person.Press(Start);
    Vector2 From = Start;
    for (const Vector2 To : Corners)
    {
        const int Steps = std::max(1, static_cast<int>(std::ceil((To - From).Length() / LongestStep)));
        for (int Step = 1; Step <= Steps; ++Step)
        {
            Person.MoveTo(From + (To - From) * (double(Step) / Steps));
        }
        From = To;
    }
    if (Line.TakeIf("hold"))
    {
        Person.Run(Line.TakeNumber());
    }
    Person.Release();
}

void Script::Turn(Words& Line)
{
    const BaseComponent& Component = Person.Get(Line.Take());
    const double Degrees = Line.TakeNumber();
    Person.GetPointOf(Component); // fails when it can't be pressed
    const Vector2 Pivot = Component.GetGlobalPosition();
    const Vector2 Beside{0.25 * Component.GetComponentSize().X, 0.0};
    const auto PointAt = [&](double Angle) { return Transform::From(Pivot, Angle, {1.0, 1.0}, 0.0) * Beside; };
    const int Steps = std::max(1, static_cast<int>(std::ceil(std::abs(Degrees) / 5.0)));
    Person.Press(PointAt(0.0));
    for (int Step = 1; Step <= Steps; ++Step)
    {
        Person.MoveTo(PointAt(Degrees * Step / Steps));
    }
    Person.Release();
}
