/*
 * Shows one close-up at a time, and Examined alone says which. Examine's action fills it and
 * PutAway empties it, both through ShowOrHide, which locks the scene and rebuilds it, so that
 * BuildAbove lays the close-up over the view or leaves it out.
 */
#include "Scripts/Scene/BaseGameScene/BaseStoryElementScene.h"

#include "Scripts/Components/ButtonRectTextureComponent.h"
#include "Scripts/Components/ImageComponent.h"

// Nothing else can be done while the close-up fades.
void BaseStoryElementScene::ShowOrHide(const std::optional<CloseUp>& Thing, const Changes& Gives)
{
    constexpr double StoryElementTransitionTime = 0.25;
    // Must be set before Change, whose rebuild runs BuildAbove, which reads it.
    Examined = Thing;
    LockFor(StoryElementTransitionTime);
    Change(Gives, StoryElementTransitionTime);
}

Action BaseStoryElementScene::Examine(const CloseUp& Thing)
{
    return [=, this] {
        Sound(Thing.Sound);
        ShowOrHide(Thing, Thing.Gives);
    };
}

void BaseStoryElementScene::PutAway()
{
    ShowOrHide(std::nullopt);
}

void BaseStoryElementScene::BuildAbove()
{
    // Naming nothing is what closes a close-up: Rebuild lets go of its parts.
    if (!Examined)
    {
        return;
    }
    // As a sketch card, it hides what lies below it.
    PictureAt("storyelementbase", WholeView, GetFile(Examined->Picture.File, Examined->Picture), Examined->Picture)
        ->SetSortsOwnDepths(true);
    // Named before the foreground, which therefore lies above it and gets taps on the close-up
    // first.
    Tap("SceneStoryBackground", WholeView, [this] { PutAway(); });
    Tap("SceneStoryForeground", Examined->Tapped);
    Examined->Things();
}

void BaseStoryElementScene::PageArrow(const std::string& Side, Action Turn)
{
    const std::string ID = Side + "ArrowButton";
    // Asked before Button makes the arrow. Later builds only replace Turn.
    const bool bIsNew = !DoesComponentExistByName(ID);
    ButtonRectTextureComponent* Arrow = Button(ID, std::move(Turn));
    if (bIsNew)
    {
        const std::string Pictures = "Assets/UI/InGame/Album/AlbumArrow_" + Side;
        Arrow->SetNormalTexture(Pictures + "_Normal.png");
        Arrow->SetHoverTexture(Pictures + "_Hover.png");
        Arrow->SetPressedTexture(Pictures + "_Pressed.png");
        Arrow->SetDisabledTexture(Pictures + "_Disabled.png");
        AddComponentToBeHiddenForScreenshot(Arrow);
    }
}
