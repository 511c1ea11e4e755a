#pragma once

#include "Scripts/Components/Handlers.h"
#include "Scripts/Manager/PhotoStore.h"
#include "Scripts/Scene/InGameUI/Album/AlbumLayout.h"
#include "Scripts/Scene/InGameUI/BaseInGameUIPopupScene.h"

#include <memory>

class Texture;

// The album with the player's photos: six pages with four framed prints each. The player can look at a print closely, enlarge it, go on to
// the next one and throw it away. What is asked for is done at once, timed steps only show it: the window may be closed at any moment.
class AlbumUI : public BaseInGameUIPopupScene
{
public:
    AlbumUI();

    // The camera has stored a new photo: the album shows its page.
    void UpdateAlbumOnScreenshot();

    bool FadeInWindow() override;
    bool FadeOutWindow() override;
    void HandleResize() override;

protected:
    void OnEnterTree() override;
    void WindowBackground() override;

private:
    // What the album remembers of a photo until the game is left.
    struct AlbumPhoto
    {
        std::shared_ptr<Texture> Picture;              // while its page is shown
        Vector2 Spot = AlbumLayout::CloseUpCentre;     // where the enlarged photo was moved to
        double Scale = AlbumLayout::FocusedImageScale; // in the close-up

        bool IsZoomed() const { return Scale > 1.1 * AlbumLayout::FocusedImageScale; }
        Vector2 GetPosition() const { return AlbumLayout::KeepInPanLimits(Spot, Scale); }
    };

    int GetCount() const { return static_cast<int>(Photos.size()); }
    bool IsOnPage(int Photo) const { return Photo / AlbumLayout::PhotosPerPage == CurrentPage; }
    bool IsInCloseUp() const { return FocusedPhoto >= 0; }
    BaseComponent* GetPrint(int Photo) const { return GetComponentByName("PolImage" + std::to_string(Photo)); }

    // Building and placing

    void LoadButton(Node& Holder, const std::string& ID, const std::string& Pictures, const std::string& Sign, std::function<void()> OnTap);
    void SetPictures(const std::string& ButtonID, const std::string& Pictures, const std::string& Sign);
    void LoadPictures();
    void LoadPrint(int Photo, Node& Holder);
    void ShowPage(int NewPage, double Seconds = 0.0);
    void SetPositionOfCustomComponents();
    void PlacePrint(int Photo);
    Vector4QLM GetPageBox() const;
    Vector2 GetPointOfPage(Vector2 Point) const;
    double GetTilt(int Photo) const;

    // What the player does

    void TurnPage(int Direction);
    void TapOnImage(int Photo);
    void SwapImage(int Direction);
    void AlbumCloseUpX();
    void AlbumCloseUpZoom();
    void AlbumCloseUpTrash();
    void DragScreenshotButtonUpClose(DragEvent Event, const DragData& Data);

    // Showing it

    void SetEnableStateOfComponents();
    void ShowCloseUp(bool bShow);
    void MovePrint(int Photo, Vector2 Position, double Scale, double Seconds);
    void SendPhotoAway(Vector2 Way, double Scale, double Seconds);
    void BringPhoto(int Photo, int Side, double Seconds);
    void FadeAllAttachments(int Photo, double Alpha, double Seconds);
    void PlayPaperSound(double Delay, const std::string& SoundName, double Volume, double Pitch);

    // While the album is busy it takes no taps.
    TapHandler WhenIdle(std::function<void()> OnTap);
    void BusyFor(double Seconds);
    void EndBusy();
    bool IsBusy() const { return bIsAnimatingWindow || BusyCall != 0; }

    PhotoStore Stored{*InventoryManagerRef()};
    std::vector<AlbumPhoto> Photos;
    int CurrentPage = 0;
    int FocusedPhoto = -1; // the one that is looked at closely; -1: none

    Node* Pages = nullptr; // the page shown, and beneath it the one before while it is turned
    Node* Page = nullptr;
    Node* CloseUp = nullptr; // the print that is looked at closely, and those that leave
    Node* CloseUpButtons = nullptr;
    Vector2 LastPointer; // on the page
    CallId BusyCall = 0;
};
