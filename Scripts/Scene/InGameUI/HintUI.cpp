/*
 * Gives help with the puzzle in view or, when none fits, a remark for the act. GetHintForAct is
 * the way in: it searches PuzzleHints and then speaks, opens the window on pictures, fades in the
 * skip prompt or has the puzzle solved at once. For pictures, LoadHint stores the hint and
 * ShowHintImage fills in one page; presses arrive in DragHintButton, which turns the page or
 * closes the window. These methods share LoadedHint and CurrentHintNumber, and ShowHintImage needs
 * LoadedHint to be set first.
 */
#include "Scripts/Scene/InGameUI/HintUI.h"

#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/GeneralUI/BaseUIScene.h"
#include "Scripts/Scene/InGameUI/Hints/Hints.h"
#include "Scripts/Scene/InGameUI/PromptPuzzleSkipUI.h"

#include <algorithm>

// The resting tint of both buttons. FollowPress gets it too, so the two uses have to agree.
constexpr Colour ButtonTint{1.0f, 238 / 255.0f, 222 / 255.0f};

HintUI::HintUI() : BaseInGameUIPopupScene("HintUI")
{
    BlackRectTargetAlpha = 0.5;
    SetDepth(5);
}

// Creates the parts once, without a hint. Most are loaded without a box of their own and get
// position and size from SetSizeOfAllComponents at the end, which therefore has to come after the
// last of them.
void HintUI::OnEnterTree()
{
    BaseInGameUIPopupScene::OnEnterTree();
    ComponentManager& Factory = *ComponentManagerRef();
    const std::string Art = RootAssetPath + "General/";
    const auto LoadPlate = [&](const std::string& ID, const std::string& Picture, float Brightness) {
        ImageComponent* Plate = Factory.LoadImageWithCustomPosition(Art + Picture, this, ID);
        Plate->SetComponentBrightness(Brightness);
        // The parameter Picture doesn't get in the way here: before :: only types and namespaces
        // are looked up.
        Plate->BaseImage->SetCardText(Picture::Blank);
        return Plate;
    };
    const auto LoadText = [&](const std::string& ID) {
        TextRectComponent* Text = Factory.LoadTextWithCustomPosition(this, ID, 50);
        Text->SetPositionOffset({0.5, 0.5});
        Text->SetTextColor({0.0f, 0.0f, 0.0f, 0.75f});
        return Text;
    };

    ImageComponent* Background = Factory.LoadUIImageFromConstraintsAndAR(
        Art + "background_label_02.png", {0.175, Layout::DerivedEdge, 0.0375, 1.0625}, 1.3, this, "BackgroundBase");
    Background->BaseImage->SetCardText(Picture::Blank);
    LoadForeground();
    LoadPlate("HintRowImage", "row_label_02.png", 0.75f);
    // Stays empty until ShowHintImage gives it a texture.
    Factory.LoadEmptyImageWithCustomPosition(this, "HintImage");
    LoadPlate("HintTitle", "button_label_02.png", 0.9f);
    LoadText("TitleText")->SetText("HINT_TITLE");
    for (const std::string ID : {"RightButton", "LeftButton"})
    {
        // Both buttons share one handler, which tells them apart by the ID passed along.
        const auto Dragged = [this](const std::string& ButtonID, DragEvent Event, const DragData&) { DragHintButton(ButtonID, Event); };
        DragComponent* Button = Factory.LoadDragRectButtonWithCustomPosition(this, Dragged, ID);
        Button->bShouldMoveOnDrag = false;
        Button->SetPositionOffset({0.5, 0.5});
        Button->SetComponentTint(ButtonTint);
        ImageComponent* Plate = LoadPlate(ID + "Image", "button_label_01.png", 1.0f);
        Plate->SetPositionOffset({0.5, 0.5});
        // Plate and text become children of the button, so SetSizeOfAllComponents only has to size
        // them and can centre the text on {}.
        Button->AddChildComponent(Plate);
        Button->AddChildComponent(LoadText(ID + "Text"));
    }
    SetSizeOfAllComponents();
    DisableInteractionOfComponents();
}

void HintUI::HandleResize()
{
    BaseInGameUIPopupScene::HandleResize();
    SetSizeOfAllComponents();
}

// Runs at creation, on each resize and on each change of picture. The boxes are placed first,
// because the sizes of the texts and of the button plates are read back from the components just
// placed.
void HintUI::SetSizeOfAllComponents()
{
    // Some languages have a long word for it.
    const std::string Language = InventoryManagerRef()->GetLanguage();
    // The second number of a box is the inverse of its right edge, so the formula used for the
    // title keeps it centred: 0.375 gives 1.6 and a plate from 0.375 to 0.625, while 0.275 widens
    // it to 0.275 to 0.725.
    const double TitleLeft = Language == "Russian" || Language == "Spanish" || Language == "Italian" ? 0.275 : 0.375;
    // LoadedHint is still null when the window is built, and a resize may come before the first
    // hint. The layout for two buttons is used then.
    const bool bHasOneButton = LoadedHint && LoadedHint->NumberOfPictures == 1;
    const std::pair<std::string, Vector4QLM> Boxes[] = {
        {"WindowForeground", {0.05, 1.05, 0.045, 1.065}},
        {"HintRowImage", {0.04, 1.05, 0.125, 1.2}},
        {"HintImage", {0.105, 1.115, 0.19, 1.305}},
        {"HintTitle", {TitleLeft, 1.0 / (1.0 - TitleLeft), 0.03, 6.4}},
        // Buttons stand with their middle on the corner of their box.
        {"LeftButton", {0.2625, 1.9679, 0.8475, 1.045}},
        {"RightButton", bHasOneButton ? Vector4QLM{0.495, 1.342, 0.8475, 1.045} : Vector4QLM{0.725, 1.0515, 0.8475, 1.045}},
    };
    for (const auto& [ID, Box] : Boxes)
    {
        Place(ID, "BackgroundBase", Box);
    }
    const Vector4QLM Title = GetComponentByName("HintTitle")->GetComponentDimension();
    BaseUIScene::PlaceLine(Get<TextRectComponent>("TitleText"), Title.GetCenter(), Title.GetSize(), 0.535 * Title.GetSize().Y);
    for (const std::string ID : {"LeftButton", "RightButton"})
    {
        const Vector2 Size = GetComponentByName(ID)->GetComponentSize();
        GetComponentByName(ID + "Image")->SetSizeOfRect(Size);
        BaseUIScene::PlaceLine(Get<TextRectComponent>(ID + "Text"), {}, Size, 0.48 * Size.Y);
    }
}

// A puzzle of the current scene takes precedence over the list of the act. Once one is found the
// act's list isn't consulted, whichever kind of help follows.
void HintUI::GetHintForAct(int Act)
{
    const std::vector<Hint>* Acts[] = {&Act1Hints, &Act2Hints, &Act3Hints};
    // Keeps Acts[Act - 1] within its three entries. As it comes before the search, puzzles get no
    // help outside acts 1 to 3 either.
    if (Act < 1 || Act > 3)
    {
        return;
    }
    // The first entry that fits wins, so of several entries for one scene the more specific has to
    // stand first in PuzzleHints.
    const auto Puzzle = std::ranges::find_if(
        PuzzleHints, [](const PuzzleHint& Each) { return Each.Scene == SceneManagerRef()->CurrentScene && Each.Applies.Holds(); });
    if (Puzzle == PuzzleHints.end())
    {
        SayHint(*Acts[Act - 1]);
        return;
    }
    // Before holds remarks for when something else has to be done first. If one of them fits, it
    // replaces the real help for this time.
    if (SayHint(Puzzle->Before))
    {
        return;
    }
    switch (Puzzle->Help)
    {
    case PuzzleHelp::Pictures:
        LoadHint(*Puzzle);
        break;
    case PuzzleHelp::SkipPrompt:
        InGameUIManagerRef()->PromptPuzzleSkipUINode->FadePrompt(true);
        break;
    case PuzzleHelp::Solve:
        SceneManagerRef()->CallSolvePuzzleOnCurrentScene();
        break;
    }
}

// Speaks the first entry whose condition holds at this moment; the order of the list is its
// priority.
bool HintUI::SayHint(const std::vector<Hint>& List)
{
    const auto Found = std::ranges::find_if(List, [](const Hint& Each) { return Each.When.Holds(); });
    if (Found == List.end())
    {
        return false;
    }
    const Remark& Said = Found->Said;
    // Without an English wording the key itself is passed as the text: {"INGAMETEXT_219"} sends
    // the key in both places.
    AnimateMainLabel(Said.English.empty() ? Said.Key : Said.English, Said.Seconds, Said.Key);
    return true;
}

// If the window refuses to open, the hint and page stay as they were. The pointer refers to the
// entry in PuzzleHints itself, so that list must not be changed while a hint is loaded.
void HintUI::LoadHint(const PuzzleHint& NewHint)
{
    if (FadeInWindow())
    {
        LoadedHint = &NewHint;
        ShowHintImage(1);
    }
}

// What stands in for a missing picture tells the first positions of the solution.
static std::string GetNote(const PuzzleHint& Hint, int Told)
{
    const int Count = static_cast<int>(Hint.Solution.size());
    std::string Note;
    // Lays the solution out in rows, with a question mark for each position not told yet. Six
    // positions in 3 columns with Told at 2 give two names and a ? in the first row and three ? in
    // the second. Columns must not be 0 once there is more than one position, as the remainder is
    // taken from the second on.
    for (int Place = 0; Place < Count; ++Place)
    {
        Note += Place == 0 ? "" : Place % Hint.Columns == 0 ? "\n" : " ";
        Note += Place < Told ? Hint.Name(Place, Hint.Solution[Place]) : "?";
    }
    // A hint without a solution gets an empty note, not a bare heading.
    return Note.empty() ? "" : "Solution:\n\n" + Note;
}

// Fills the window for one picture, counted from 1 to NumberOfPictures. Everything that depends on
// the hint is set anew each time, as the previous hint may have had another number of pictures.
void HintUI::ShowHintImage(int Number)
{
    CurrentHintNumber = Number;
    const bool bIsLast = Number == LoadedHint->NumberOfPictures;
    // The _cb picture is asked for only if the hint is marked for it and the player has the
    // setting on. The second picture of a scene 12 would then be scene12_hint2_cb.png.
    const bool bIsCB = LoadedHint->bColourBlind && InventoryManagerRef()->IsColorBlindEnable();
    auto* Image = Get<ImageComponent>("HintImage");
    Image->SetImageTexture(RootAssetPath + "InGame/Hints/scene" + std::to_string(LoadedHint->Scene) + "_hint" + std::to_string(Number) +
                           (bIsCB ? "_cb.png" : ".png"));

    // Each picture tells more, the last one all.
    const int Told = static_cast<int>(LoadedHint->Solution.size()) * Number / LoadedHint->NumberOfPictures;
    // Told is multiplied before it is divided, and rounded down: 4 positions over 3 pictures tell
    // 1, 2 and then 4. Dividing first would lose the remainder, and the last picture wouldn't tell
    // all.
    Image->BaseImage->SetCardText(GetNote(*LoadedHint, Told));
    Image->BaseImage->SetThing(LoadedHint->Thing(Told));

    // A single picture has one button, in the middle.
    GetComponentByName("LeftButton")->SetComponentVisibility(LoadedHint->NumberOfPictures > 1);
    // Visibility and interaction are set separately, so both have to follow the number of
    // pictures, also to bring the button back after a hint with only one.
    SetInteraction("LeftButton", LoadedHint->NumberOfPictures > 1);
    Get<TextRectComponent>("LeftButtonText")->SetText(Number == 1 ? "HINT_CLOSE" : "HINT_PREV");
    Get<TextRectComponent>("RightButtonText")->SetText(bIsLast ? "HINT_SOLVE" : "HINT_NEXT");
    // The box of the right button depends on whether the loaded hint has one picture, so the
    // layout has to be done again.
    SetSizeOfAllComponents();
}

// Handles both buttons. Right goes one picture on and left one back; a step beyond either end
// closes the window.
void HintUI::DragHintButton(const std::string& ButtonID, DragEvent Event)
{
    // The animation is checked first, so FollowPress doesn't even see events while the window
    // fades. Only when it returns true does the press count.
    if (bIsAnimatingWindow || !BaseUIScene::FollowPress(*GetComponentByName(ButtonID), Event, ButtonTint))
    {
        return;
    }
    PlaySound("sfx_puzzle_button_02", 0.65);
    const int Next = CurrentHintNumber + (ButtonID == "RightButton" ? 1 : -1);
    if (Next >= 1 && Next <= LoadedHint->NumberOfPictures)
    {
        ShowHintImage(Next);
        return;
    }
    // Here Next is either 0 or one past the last picture. With 3 pictures, right on the last gives
    // 4 and solves the puzzle, while left on the first gives 0 and only closes. A single picture
    // gives 2, which still counts as solving.
    if (Next > 1)
    {
        SceneManagerRef()->CallSolvePuzzleOnCurrentScene();
    }
    FadeOutWindow();
}
