/*
 * Steps through numbered pictures, fetching one ahead. LoadNextFrame puts the next picture on top
 * and starts its fade, and OnTweenComplete frees what it then covers. LoadImages must be called
 * first to show the starting picture.
 */
#include "Scripts/Scene/AnimationScene/ImageBased/LazyLoadedImageAnimationScene.h"

#include "Engine/System/Console.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/EffectManager.h"

ImageComponent* LazyLoadedImageAnimationScene::LoadImages()
{
    // With CurrImage 4 and MaxImage 9, picture 5 is fetched while 4 is shown. The last picture has
    // none after it.
    if (CurrImage < MaxImage)
    {
        NextTexture = Texture::Load(GetPath(CurrImage + 1));
        NextTexture->Fetch();
    }
    return ComponentManagerRef()->LoadImageFromConstraints(GetPath(CurrImage), ImageConstraints, this,
                                                           "ImageNode" + std::to_string(CurrImage));
}

void LazyLoadedImageAnimationScene::LoadNextFrame()
{
    Print("LoadNextFrame called with ", CurrImage);
    if (CurrImage >= MaxImage)
    {
        Print("Exceeded max image on LoadNextFrame for ", GetName());
        return;
    }
    ++CurrImage;
    ImageComponent* Shown = LoadImages();
    // Hidden at first, so it does not flash up before the fade.
    Shown->SetAlpha(0.0f);
    EffectManagerRef()->AlphaFadeImage(this, Shown, 1.0, AlphaFadeTime);
}

void LazyLoadedImageAnimationScene::OnTweenComplete(Node* Obj, const std::string&)
{
    // The picture has faded in: those below it are no longer seen.
    for (int Below = Obj->GetPlace() - 1; Below >= 0; --Below)
    {
        // Going downwards keeps the remaining places right even if a child leaves the list at
        // once. Pictures above Obj stay, as they may still be fading in.
        GetChildren()[static_cast<std::size_t>(Below)]->Free();
    }
}
