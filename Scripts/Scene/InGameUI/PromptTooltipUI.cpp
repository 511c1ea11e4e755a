/*
 * Leads the player through a table of steps by raising one part of the interface above the dark
 * and setting the plate beside it. CurrentTutorial names the step, and placing, resizing and the
 * buttons go by it, so LoadStep sets it before it raises and places. A button looks up the present
 * step and either ends the tour or loads a neighbour after a fade. BeginAt enters at a given step
 * instead. End lowers the parts before the listener hears of it.
 */
#include "Scripts/Scene/InGameUI/PromptTooltipUI.h"

#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Scripts/Scene/InGameUI/IconUI.h"
#include "Scripts/Scene/InGameUI/InventoryUI.h"
#include "Scripts/Scene/Progress.h"

#include <algorithm>
#include <iterator>

constexpr int TourDepth = 150;

// The right button leads to the next step or, as "TOOLTIP_FINISH", ends the tour. The left one leads back; without a caption there is none.
struct TourStep
{
    std::string Name;
    std::string Title;
    std::string Message;
    std::string RightCaption;
    std::string LeftCaption;
    std::string Part;   // of the interface
    Vector2 Place;      // of the plate's centre from the part's, in sizes of the plate
    double Below = 0.0; // and further down, in heights of the part
};

// The order is the tour's, as the buttons move along the entries. The captions fence it in:
// "inventory" has no way back to the offer, and "back" finishes before "camera" is reached.
static const TourStep Tour[] = {
    {"main", "TOOLTIP_PROMPTITLE", "TOOLTIP_PROMPTMESSAGE", "YES_TEXT", "NO_TEXT", "", {}},
    {"inventory", "TOOLTIP_INV_TITLE", "TOOLTIP_INV_MESSAGE", "TOOLTIP_NEXT", "", "InventoryMain", {0.65, 0.0}, 0.065},
    {"combine", "TOOLTIP_COMBINE_TITLE", "TOOLTIP_COMBINE_MESSAGE", "TOOLTIP_NEXT", "TOOLTIP_BACK", "CombineButton", {0.575, 0.575}},
    {"objective",
     "TOOLTIP_OBJECTIVE_TITLE",
     "TOOLTIP_OBJECTIVE_MESSAGE",
     "TOOLTIP_NEXT",
     "TOOLTIP_BACK",
     "ObjectiveButton",
     {0.575, 0.575}},
    {"hint", "TOOLTIP_HINT_TITLE", "TOOLTIP_HINT_MESSAGE", "TOOLTIP_NEXT", "TOOLTIP_BACK", "HintButton", {0.575, 0.575}},
    {"back", "TOOLTIP_BACK_TITLE", "TOOLTIP_BACK_MESSAGE", "TOOLTIP_FINISH", "TOOLTIP_BACK", "BackButton", {0.575, -0.575}},
    {"camera", "TOOLTIP_CAMERA_TITLE", "TOOLTIP_CAMERA_MESSAGE", "TOOLTIP_FINISH", "", "CameraIcon", {-0.575, -0.575}},
    {"album", "TOOLTIP_ALBUM_TITLE", "TOOLTIP_ALBUM_MESSAGE", "TOOLTIP_FINISH", "", "AlbumButton", {-0.575, -0.575}},
};

PromptTooltipUI::PromptTooltipUI()
    : PromptUI({.UIPromptID = "PromptTooltipUI",
                .TitleText = Tour[0].Title,
                .MessageText = Tour[0].Message,
                .Depth = TourDepth,
                .BlackRectAlpha = 0.55})
{}

void PromptTooltipUI::OnEnterTree()
{
    PromptUI::OnEnterTree();
    Body->SetDepth(2); // above the part that is raised
    ImageComponent* Pointer =
        ComponentManagerRef()->LoadImageWithCustomPosition("Assets/UI/InGame/Album/AlbumArrow_Right_Hover.png", this, "PointerArrow");
    Pointer->SetPositionOffset({0.5, 0.5});
    Pointer->SetComponentTint({0.9f, 0.9f, 0.9f});
    Pointer->SetComponentRotation(180.0);
    Pointer->SetComponentAlpha(0.0);
}

static BaseComponent* FindPart(const TourStep& Step)
{
    const InGameUIManager& Layers = *InGameUIManagerRef();
    BaseComponent* Icon = Layers.IconUINode->GetComponentByName(Step.Part);
    return Icon ? Icon : Layers.InventoryUINode->GetComponentByName(Step.Part);
}

// The part that the step is about, and no other, lies above the dark. The strip is raised with all that it holds.
static void RaisePartOf(const std::string& Name)
{
    // Goes through the whole table so that the part of the step before is lowered to 0 again. A
    // name without an entry, such as "none", raises nothing.
    for (const TourStep& Each : Tour)
    {
        if (BaseComponent* Part = FindPart(Each))
        {
            Node& Raised = Each.Name == "inventory" ? static_cast<Node&>(*InGameUIManagerRef()->InventoryUINode) : *Part;
            Raised.SetDepth(Each.Name == Name ? TourDepth + 1 : 0);
        }
    }
    const BaseGameScene* Scene = SceneManagerRef()->GetCurrentLoadedScene();
    // True stands for no scene to go back to: a BackSceneNum of 54 gives false, 0 gives true. In
    // the step "back" it is false whatever the scene, since that step is about BackButton.
    InGameUIManagerRef()->IconUINode->ShowHideBackArrow(Name != "back" && (!Scene || Scene->BackSceneNum <= 0));
}

void PromptTooltipUI::LoadStep(const std::string& Name)
{
    // Name has to be in the table; "none" is not.
    const TourStep& Step = *std::ranges::find(Tour, Name, &TourStep::Name);
    CurrentTutorial = Name;
    SetPromptText(Step.Title, Step.Message, {Step.RightCaption, Step.LeftCaption});
    BaseComponent* LeftButton = GetComponentByName("PromptButton2");
    // Set both ways, because the same button serves step after step.
    LeftButton->SetComponentVisibility(!Step.LeftCaption.empty());
    Step.LeftCaption.empty() ? LeftButton->LockInteraction() : LeftButton->UnlockInteraction();
    RaisePartOf(Name);
    PlaceStep();
}

void PromptTooltipUI::PlaceStep()
{
    // A resize may come when the tour is over. "none" is not found then, and the plate gets no
    // offset.
    const auto Step = std::ranges::find(Tour, CurrentTutorial, &TourStep::Name);
    const BaseComponent* Part = Step == std::end(Tour) ? nullptr : FindPart(*Step);
    const Vector2 Plate = GetComponentByName("PromptBackgroundImage")->GetComponentSize();
    const Vector2 Middle = GetXYForLeadingTop({0.5, 0.5});
    // Body's position counts from the middle of the view, hence the subtraction. With a plate of
    // 400 by 200, {0.575, 0.575} puts its centre 230 to the right of the part's centre and 115
    // below it, so the plate's near corner clears that point by 30 and 15.
    Body->SetPosition(Part ? Part->GetComponentDimension().GetCenter() - Middle + Step->Place * Plate +
                                 Vector2{0.0, Step->Below * Part->GetComponentSize().Y}
                           : Vector2());

    BaseComponent* Pointer = GetComponentByName("PointerArrow");
    Pointer->SetComponentAlpha(CurrentTutorial == "inventory" ? 1.0 : 0.0);
    // The arrow goes to the plate's left edge and grows with its width: 80 by 150 for a width of
    // 400.
    Place(Pointer, Middle - Vector2{0.5 * Plate.X, 0.0}, Vector2{0.2, 0.375} * Plate.X);
}

void PromptTooltipUI::HandleResize()
{
    PromptUI::HandleResize();
    PlaceStep();
}

void PromptTooltipUI::BeginAt(const std::string& Name)
{
    FadePrompt(true);
    LoadStep(Name);
}

void PromptTooltipUI::End()
{
    CurrentTutorial = "none";
    RaisePartOf(CurrentTutorial);
    FadePrompt(false);
}

void PromptTooltipUI::OnButtonChosen(const std::string& ButtonID)
{
    const auto* Step = std::ranges::find(Tour, CurrentTutorial, &TourStep::Name);
    const bool bGoesOn = ButtonID == "PromptButton1";
    // The left button ends the tour at the offer alone; elsewhere it leads back.
    if (bGoesOn ? Step->RightCaption == "TOOLTIP_FINISH" : CurrentTutorial == "main")
    {
        End();
        OnPromptEnd(bGoesOn ? "done" : "no");
        return;
    }
    if (CurrentTutorial == "main")
    {
        // Only the right button gets here from "main", as the left one has returned above.
        OnPromptEnd("yes");
    }
    const int Way = bGoesOn ? 1 : -1;
    Step += Way;
    if (Step->Name == "hint" && IsHard())
    {
        // From "objective" this goes on to "back", and from "back" it returns to "objective".
        Step += Way; // on hard there are none
    }
    // The plate goes and comes again, and the view stays dark.
    constexpr double FadeTime = 0.3;
    // CurrentTutorial names the old step until the delayed LoadStep has run, so the flag is held
    // until then.
    bIsPromptFading = true;
    EffectManagerRef()->AlphaFadeImage(this, Body, 0.0, FadeTime);
    After(FadeTime, [=, this] {
        // Step points into the static table, so it is still valid after the delay.
        LoadStep(Step->Name);
        EffectManagerRef()->AlphaFadeImage(this, Body, 1.0, FadeTime);
        bIsPromptFading = false;
    });
}
