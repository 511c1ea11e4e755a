/*
 * Makes the plates, signs, texts and buttons that menus and prompts share, and turns the drag
 * events of a button into a choice. Components get an offset of one half in both directions, so
 * Place takes centres, not corners. LoadButton sends its events to DragButton, which finds the
 * button again by its ID, lets FollowPress show the press, and calls OnButtonChosen when that
 * press counts as a choice.
 */
#include "Scripts/Scene/GeneralUI/BaseUIScene.h"

#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Scene/GeneralUI/FitText.h"

ImageComponent* BaseUIScene::LoadPlate(const std::string& ID, const std::string& Picture, Colour Tint)
{
    ImageComponent* Plate = ComponentManagerRef()->LoadImageWithCustomPosition(GetAssetPath() + Picture, this, ID);
    Plate->SetPositionOffset({0.5, 0.5});
    Plate->SetComponentTint(Tint);
    Plate->BaseImage->SetCardText(Picture::Blank);
    return Plate;
}

ImageComponent* BaseUIScene::LoadSign(const std::string& ID, const std::string& Picture, Colour Tint)
{
    ImageComponent* Sign = LoadPlate(ID, Picture);
    // Has to follow LoadPlate, which sets a card text of its own.
    Sign->BaseImage->SetCardText("");
    ChangeSign(Sign, Picture, Tint);
    return Sign;
}

void BaseUIScene::ChangeSign(ImageComponent* Sign, const std::string& Picture, Colour Tint)
{
    Sign->SetImageTexture(GetAssetPath() + Picture);
    // Asked only after the new texture is set. A missing one gets the default colour in place of
    // the tint.
    Sign->SetComponentTint(Sign->IsTextureMissing() ? Colour() : Tint);
}

TextRectComponent* BaseUIScene::LoadText(const std::string& ID, const std::string& Key, Colour Ink, bool bIsMultiline)
{
    TextRectComponent* Text = ComponentManagerRef()->LoadTextWithCustomPosition(this, ID, 50, "default", bIsMultiline);
    Text->SetPositionOffset({0.5, 0.5});
    Text->SetText(Key);
    Text->SetTextColor(Ink);
    return Text;
}

void BaseUIScene::Place(BaseComponent* Component, Vector2 Centre, Vector2 Size)
{
    Component->SetSizeOfRect(Size);
    Component->SetComponentToPosition(Centre);
}

void BaseUIScene::PlaceLine(TextRectComponent* Line, Vector2 Centre, Vector2 Size, double LetterSize, const std::string& Font)
{
    Place(Line, Centre, Size);
    Line->SetCustomFont(Font.empty() ? InventoryManagerRef()->GetFontForCurrentLanguage() : Font);
    // Box and font come first, since the count of lines depends on them. Letters of 40 may shrink
    // to 20, no further.
    FitText(*Line, 1, LetterSize, 0.5 * LetterSize);
}

DragComponent* BaseUIScene::LoadButton(const std::string& ID, std::initializer_list<BaseComponent*> Carried)
{
    const auto Handler = [this](const std::string& ButtonID, DragEvent Event, const DragData&) { DragButton(ButtonID, Event); };
    DragComponent* Button = ComponentManagerRef()->LoadDragRectButtonWithCustomPosition(this, Handler, ID);
    Button->bShouldMoveOnDrag = false;
    Button->SetPositionOffset({0.5, 0.5});
    Button->SetComponentTint(GlobalButtonTint);
    for (BaseComponent* Each : Carried)
    {
        Each->SetPositionOffset({0.5, 0.5});
        Button->AddChildComponent(Each);
    }
    return Button;
}

bool BaseUIScene::FollowPress(BaseComponent& Button, DragEvent Event, Colour Tint)
{
    // A move neither changes the look nor ends the press.
    if (Event == DragEvent::Moved)
    {
        return false;
    }
    const bool bIsPressed = Event == DragEvent::Start;
    Button.SetComponentScale(Vector2{1.0, 1.0} * (bIsPressed ? GlobalButtonPressScale : 1.0));
    Button.SetComponentTint((Tint * (bIsPressed ? GlobalButtonsPressTint : 1.0f)).WithAlpha(1.0f));
    // The end of a press is no choice on a locked button or under a parent that was broken off.
    return !bIsPressed && !Button.bLockInteraction && !Button.ParentNodeRef->WasBrokenOff();
}

void BaseUIScene::DragButton(const std::string& ButtonID, DragEvent Event)
{
    if (FollowPress(*GetComponentByName(ButtonID), Event, GlobalButtonTint))
    {
        OnButtonChosen(ButtonID);
    }
}
