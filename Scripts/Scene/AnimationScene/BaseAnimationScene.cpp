/*
 * Gives an effect its name, asset path and framing, the last copied from the screen it belongs to.
 * The screen must therefore outlive any resize of the effect.
 */
#include "Scripts/Scene/AnimationScene/BaseAnimationScene.h"

#include "Engine/System/Console.h"
#include "Scripts/Components/ImageComponent.h"

BaseAnimationScene::BaseAnimationScene(Base2D* NodeRef, const std::string& AnimationName) : ParentNodeRef(NodeRef)
{
    SetName("AnimationScene_" + AnimationName);
    AssetPath = "Assets/SceneAssets/GeneralScene/AnimationAssets/";
    ScreenFraming = NodeRef->ScreenFraming;
}

void BaseAnimationScene::AddAnimationSceneToMask(ImageComponent* Mask)
{
    Print("AddAnimationSceneToMask called");
    if (!Mask)
    {
        Print("ERROR: PassedMaskNode == null on AddAnimationSceneToMask for ", GetName());
        return;
    }
    Mask->BaseImage->SetIsMask(true);
    // The effect leaves its former parent and becomes a child of the mask's picture.
    MoveTo(*Mask->BaseImage);
}

void BaseAnimationScene::HandleResize()
{
    // The copied framing is renewed first, so that the base lays out with the new one.
    ScreenFraming = ParentNodeRef->ScreenFraming;
    Base2D::HandleResize();
}
