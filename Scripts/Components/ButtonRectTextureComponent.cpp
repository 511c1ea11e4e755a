/*
 * Shows a picture that matches the state of a tap area. Input and changes of the lock both end in
 * ShowLook, which picks the texture anew and fits it again, as another texture may have another
 * frame size.
 */
#include "Scripts/Components/ButtonRectTextureComponent.h"

#include <algorithm>

ButtonRectTextureComponent::ButtonRectTextureComponent(const std::string& ID, TapHandler PassedHandler)
    : TapComponent(ID, std::move(PassedHandler), "TextureButtonNode_"), BaseImage(Create<Picture>())
{}

void ButtonRectTextureComponent::SetTexture(Look Which, const std::string& TexturePath)
{
    Textures[static_cast<std::size_t>(Which)] = Texture::Load(TexturePath);
    ShowLook();
}

void ButtonRectTextureComponent::ShowLook()
{
    const Look Present = bLockInteraction ? Look::Disabled : IsPressed() ? Look::Pressed : bIsHovered ? Look::Hover : Look::Normal;
    const auto& Found = Textures[static_cast<std::size_t>(Present)];
    BaseImage->SetTexture(Found ? Found : Textures[0]);
    FitContent();
}

// The picture keeps its shape, in the middle of what takes the tap.
void ButtonRectTextureComponent::FitContent()
{
    FitNode(*BaseImage);
    const Vector2 Filling = BaseImage->GetScale();
    const double Fitting = std::min(Filling.X, Filling.Y);
    const Vector2 Half = BaseImage->GetFrameSize() * 0.5;
    // Moves the middle of the stretched picture over to the smaller, even scale. A frame of 100 x
    // 100 in an area of 200 x 100 with its pivot at the corner has Filling (2, 1) and Fitting 1,
    // so X becomes 50 * 2 / 1 - 50 = 50 and the picture covers 50 to 150.
    BaseImage->SetOffset((BaseImage->GetOffset() + Half) * Filling / Fitting - Half);
    BaseImage->SetScale({Fitting, Fitting});
}

void ButtonRectTextureComponent::LockInteraction()
{
    TapComponent::LockInteraction();
    ShowLook();
}

void ButtonRectTextureComponent::UnlockInteraction()
{
    TapComponent::UnlockInteraction();
    ShowLook();
}

void ButtonRectTextureComponent::OnInput(InputEvent& Event)
{
    // Only mouse movement changes this; a touch leaves it as it was.
    bIsHovered = Event.Kind == InputKind::MouseMotion ? Contains(Event.Position) : bIsHovered;
    TapComponent::OnInput(Event);
    ShowLook();
}
