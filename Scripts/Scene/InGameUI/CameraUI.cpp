/*
 * Takes a photo in two stages. TakeScreenshot draws the scene at once and lets a task crop and
 * write it; a moment later StorePhoto waits for that task and enters the photo in the album.
 * Writing and WrittenID carry the photo from one stage to the other, and bIsAnimatingCamera keeps
 * a second one from starting in between.
 */
#include "Scripts/Scene/InGameUI/CameraUI.h"

#include "Engine/System/Console.h"
#include "Engine/System/Files.h"
#include "Engine/System/Program.h"
#include "Scripts/Level/BaseLevel.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/InGameUI/Album/AlbumLayout.h"
#include "Scripts/Scene/InGameUI/LabelUI.h"

#include <algorithm>
#include <array>
#include <charconv>
#include <cmath>

constexpr double SecondsBetweenPhotos = 3.0;
constexpr double SecondsToWrite = 0.1; // a photo's file, before it flashes; if it takes longer, the game waits for the rest

// In the digits 0 to 9 and a to v.
static std::string ConvertIntToBase32(std::int64_t Number)
{
    // A 64-bit number has at most 13 digits in base 32, and perhaps a sign, so 16 characters
    // suffice. 32 becomes "10".
    std::array<char, 16> Digits;
    return {Digits.data(), std::to_chars(Digits.data(), Digits.data() + Digits.size(), Number, 32).ptr};
}

// The time and a random number: no other photo has it.
static std::string MakePhotoID()
{
    Program& Game = Program::Get();
    std::string ID;
    do
    {
        ID = ConvertIntToBase32(Game.GetUnixTime()) + "-" + ConvertIntToBase32(Game.Chance.Integer(1, 1000000));
    } while (std::filesystem::exists(PhotoStore::GetFile(ID)));
    return ID;
}

Rect CameraUI::GetPhotoRegion(const Layout& Screen)
{
    const Vector4QLM Box = Screen.GetBoundingBoxForFullscreenComponent(1.6);
    // On wide windows the inventory covers the left of the scene, so photos show more of its right.
    const double Shift = Screen.GetScreenSize().Y * Screen.GetViewableAR() * Screen.GetForShape(Layout::VisibleAR, 0.0, 0.07);
    return {{std::trunc(Box.X + Shift), std::trunc(Box.Y)}, {std::trunc(Box.GetSize().X), std::trunc(Box.GetSize().Y)}};
}

IntPair CameraUI::GetPhotoSize(Vector2 RegionSize)
{
    // A region of 1000 by 600 gives 750 by 450. One of 2000 by 1200 would give a width of 1500, is
    // held to 1200 and so gets a height of 720.
    const double Width = std::min(0.75 * RegionSize.X, 1200.0);
    return {static_cast<int>(std::ceil(Width)), static_cast<int>(std::ceil(RegionSize.Y * Width / RegionSize.X))};
}

bool CameraUI::CanTakeScreenshot() const
{
    return !bIsAnimatingCamera && GetPhotoRegion(*ScreenManagerRef()).Size.Y >= 1.0;
}

void CameraUI::TakeScreenshot(std::function<void()> OnStored)
{
    if (!CanTakeScreenshot())
    {
        Print("WARNING: the camera isn't ready yet");
        return;
    }
    if (Photos.GetCount() == PhotoStore::MaxPhotos)
    {
        AnimateMainLabel("INGAMETEXT_678", 4.0);
        return;
    }
    bIsAnimatingCamera = true;
    After(SecondsBetweenPhotos, [this] { bIsAnimatingCamera = false; });

    const Rect Region = GetPhotoRegion(*ScreenManagerRef());
    WrittenID = MakePhotoID();
    // If no thread can be had, StorePhoto does it.
    Writing = std::async(
        [Region, File = PhotoStore::GetFile(WrittenID), Scene = Program::Get().Pictures.DrawToImage(*LevelRef()->RootSceneNode)] {
            return SavePng(File, CopyPart(Scene, Region, GetPhotoSize(Region.Size)));
        });
    After(SecondsToWrite, [=, this] {
        if (StorePhoto())
        {
            OnStored();
            return;
        }
        InGameUIManagerRef()->LabelUINode->Warn("WARNING_PHOTO");
        bIsAnimatingCamera = false;
    });
}

bool CameraUI::StorePhoto()
{
    if (!Writing.valid())
    {
        return false;
    }
    // Waits until the file is written and empties the future, so the same photo can't be entered
    // twice.
    if (!Writing.get())
    {
        Print("ERROR: the photo can't be written: ", ToText(PhotoStore::GetFile(WrittenID)));
        return false;
    }
    Random& Chance = Program::Get().Chance;
    Photos.Append(
        {.ID = WrittenID, .Tilt = Chance.Integer(-7, 7) / 10.0, .AttachmentType = Chance.Integer(1, 7), .FrameType = Chance.Integer(1, 3)});
    // Opens the album at the new photo's page, counted from 0. If a page held 4 photos, the fifth
    // would give (5 - 1) / 4 = 1, the second page.
    SetValueInMain("AlbumPosition", (Photos.GetCount() - 1) / AlbumLayout::PhotosPerPage);
    return true;
}
