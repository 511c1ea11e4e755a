#pragma once

#include "Engine/Draw/Picture.h"
#include "Scripts/Components/TapComponent.h"

#include <array>
#include <memory>

// A button with pictures: a normal one and, where they are given, others for while the pointer is over it, while it is pressed and while
// it is locked.
class ButtonRectTextureComponent : public TapComponent
{
public:
    ButtonRectTextureComponent(const std::string& ID, TapHandler PassedHandler);

    Picture* const BaseImage; // has an alpha of its own

    void SetNormalTexture(const std::string& TexturePath) { SetTexture(Look::Normal, TexturePath); }
    void SetHoverTexture(const std::string& TexturePath) { SetTexture(Look::Hover, TexturePath); }
    void SetPressedTexture(const std::string& TexturePath) { SetTexture(Look::Pressed, TexturePath); }
    void SetDisabledTexture(const std::string& TexturePath) { SetTexture(Look::Disabled, TexturePath); }
    void SetComponentBrightness(float Brightness) { BaseImage->SetColour({Brightness, Brightness, Brightness}); }

    void LockInteraction() override;
    void UnlockInteraction() override;
    void OnDraw(Canvas&) const override {}

protected:
    void OnInput(InputEvent& Event) override;
    void FitContent() override;
    Node& GetContent() override { return *BaseImage; }

private:
    enum class Look { Normal, Hover, Pressed, Disabled };

    void SetTexture(Look Which, const std::string& TexturePath);
    void ShowLook();

    std::array<std::shared_ptr<Texture>, 4> Textures;
    bool bIsHovered = false;
};
