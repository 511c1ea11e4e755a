/*
 * Runs the photo album: it builds the shown page from the stored photos and turns taps and drags
 * into page turns, close-ups, zooming and deletion. An action first changes the page number or the
 * focused photo, then rebuilds or moves prints to match, and animations follow. Photos and the
 * store share one index, which also names the components of a print, so both must change together.
 * A running action blocks further taps through the busy call. The page must be placed before
 * prints are, since their positions are fractions of it.
 */
#include "Scripts/Scene/InGameUI/AlbumUI.h"

#include "Engine/System/Console.h"
#include "Scripts/Manager/AnimationManager.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/InGameUI/Album/BentImageComponent.h"
#include "Scripts/Scene/InGameUI/Album/VintagePhoto.h"
#include "Scripts/Scene/InGameUI/IconUI.h"

#include <algorithm>
#include <future>

constexpr double CloseUpAnimTime = 0.45;
constexpr double PageTurnAnimTime = 0.45;

// Prints come from beside the page and leave it there, a little smaller.
constexpr double WayBeside = 0.55;
// Multiplied with the close-up scale, not with the size on the page.
constexpr double AnimPageLesserScale = 0.75;

// Measured against the print's size on the page, where the scale is 1.0.
constexpr double LargestImageScale = 7.5;

// The name is the only link between the attachments made in LoadPrint and the later fades, so both
// sides take it from here.
static std::string GetAttachmentsID(int Photo)
{
    return "PolImage" + std::to_string(Photo) + "_Attachments";
}

static std::string GetLabelID(int Page)
{
    return "LabelText" + std::to_string(Page);
}

AlbumUI::AlbumUI() : BaseInGameUIPopupScene("AlbumUI")
{
    AssetPath = "InGame/Album/";
    BlackRectTargetAlpha = 0.55;
    SetDepth(5);
    SetSortsOwnDepths(true);
}

// What is created later lies above and takes taps first. So a close-up covers the page, and only its buttons and its print can be touched.
void AlbumUI::OnEnterTree()
{
    BaseInGameUIPopupScene::OnEnterTree();
    ComponentManager& Factory = *ComponentManagerRef();
    ImageComponent* Shadow = Factory.LoadImageWithCustomPosition(GetAssetPath() + "PhotoAlbum_Shadow.png", this, "AlbumShadow");
    // The shadow is hidden, not left out, when its picture is missing: its box is still what the
    // page and the buttons are measured by.
    Shadow->SetComponentVisibility(!Shadow->IsTextureMissing());
    for (const std::string ID :
         {"WindowForeground", "WindowForeground2", "AlbumArrowLeftBackgroundButton", "AlbumArrowRightBackgroundButton"})
    {
        LoadForeground(ID);
    }
    Pages = Create<Node>();
    ImageComponent* Label = Factory.LoadImageWithCustomPosition(GetAssetPath() + "AlbumLabel_01.png", this, "AlbumLabel");
    Label->SetComponentBrightness(0.8f);
    Label->BaseImage->SetCardText(" ");
    // Each page has its own label, so that the old number can fade out while the new one fades in.
    // They start invisible, and ShowPage brings up the one of the current page.
    for (int Number = 0; Number < AlbumLayout::NumPages; ++Number)
    {
        auto* Text = Factory.LoadTextWithCustomPosition(this, GetLabelID(Number), 48, "Caveat-SemiBold_Album.ttf");
        Text->SetText(std::to_string(Number + 1) + " / " + std::to_string(AlbumLayout::NumPages));
        Text->SetTextColor({0.0f, 0.0f, 0.0f});
        Text->SetComponentAlpha(0.0);
    }
    LoadButton(*this, "AlbumArrowLeftButton", "AlbumArrow_Left", "<", [this] { TurnPage(-1); });
    LoadButton(*this, "AlbumArrowRightButton", "AlbumArrow_Right", ">", [this] { TurnPage(1); });
    for (const std::string Side : {"Left", "Right"})
    {
        Get<ButtonRectTextureComponent>("AlbumArrow" + Side + "Button")
            ->SetDisabledTexture(GetAssetPath() + "AlbumArrow_" + Side + "_Disabled.png");
    }

    Factory.LoadUIColoredRectFromConstraints({0.0, 1.0, 0.0, 1.0}, this, "BlackRectCloseUp")->SetComponentAlpha(0.0);
    CloseUp = Create<Node>();
    // In a close-up this area lies over the page, and a tap beside the print closes the whole
    // album, not just the close-up.
    Factory.LoadTapRectButtonFromConstraints(
        {-0.05, 1.0, 0.0, 1.0}, this, [this](const std::string&) { WindowBackground(); }, "WindowBackgroundCloseUp");
    const auto Dragged = [this](const std::string&, DragEvent Event, const DragData& Data) { DragScreenshotButtonUpClose(Event, Data); };
    DragComponent* Grip = Factory.LoadDragRectButtonWithCustomPosition(this, Dragged, "ScreenshotButtonUpClose");
    // The grip itself stays where it is. Its handler moves the print instead, so the area that
    // takes the drag doesn't wander off with the photo.
    Grip->bShouldMoveOnDrag = false;
    Grip->bShouldBringToFront = false;
    Grip->bShouldUseMultitouch = DeviceManagerRef()->bTouchScreenIsAvailable;
    Grip->MinComponentScale = 0.01;
    Grip->MaxComponentScale = 100.0;

    CloseUpButtons = Create<Node>();
    CloseUpButtons->SetAlpha(0.0f);
    CloseUpButtons->SetDepth(2);
    LoadButton(*CloseUpButtons, "AlbumCloseUpLeftArrowButton", "Button_CloseUp_ArrowLeft", "<", [this] { SwapImage(-1); });
    LoadButton(*CloseUpButtons, "AlbumCloseUpRightArrowButton", "Button_CloseUp_ArrowRight", ">", [this] { SwapImage(1); });
    LoadButton(*CloseUpButtons, "AlbumCloseUpXButton", "Button_CloseUp_X", "X", [this] { AlbumCloseUpX(); });
    LoadButton(*CloseUpButtons, "AlbumCloseUpTrashButton", "Button_CloseUp_Trash", "Delete", [this] { AlbumCloseUpTrash(); });
    LoadButton(*CloseUpButtons, "AlbumCloseUpZoomButton", "Button_CloseUp_ZoomIn", "+", [this] { AlbumCloseUpZoom(); });

    SetPositionOfCustomComponents();
    // GetCount reads Photos, not the store, so the entries must exist before ShowPage asks which
    // photos to build. Their pictures are still empty and are loaded with their page.
    Photos.resize(Stored.GetCount());
    // A saved number outside the album is brought back into it: with six pages, 9 becomes 5.
    // ShowPage then finds the number unchanged and doesn't save it again.
    CurrentPage = std::clamp(GetValueFromMain("AlbumPosition").As<int>(), 0, AlbumLayout::NumPages - 1);
    ShowPage(CurrentPage);
}

// The check runs at the moment of the tap, not when the button is made. The action is copied into
// the handler, since it is called long after this function has returned.
TapHandler AlbumUI::WhenIdle(std::function<void()> OnTap)
{
    return [this, OnTap](const std::string&) {
        if (!IsBusy())
        {
            OnTap();
        }
    };
}

void AlbumUI::LoadButton(Node& Holder, const std::string& ID, const std::string& Pictures, const std::string& Sign,
                         std::function<void()> OnTap)
{
    // Moving the button into its holder lets it fade together with the others there, while it can
    // still be found by its ID.
    ComponentManagerRef()->LoadTextureButtonWithCustomPosition(this, WhenIdle(OnTap), ID)->MoveTo(Holder);
    SetPictures(ID, Pictures, Sign);
}

void AlbumUI::SetPictures(const std::string& ButtonID, const std::string& Pictures, const std::string& Sign)
{
    auto* Button = Get<ButtonRectTextureComponent>(ButtonID);
    Button->SetNormalTexture(GetAssetPath() + Pictures + "_Normal.png");
    Button->SetHoverTexture(GetAssetPath() + Pictures + "_Hover.png");
    Button->SetPressedTexture(GetAssetPath() + Pictures + "_Pressed.png");
    Button->BaseImage->SetCardText(Sign);
}

// The shadow comes first because the boxes below are relative to it, and the label's box must be
// set before the page numbers take their place and text size from it. The table holds relative
// numbers only, so the same one serves again after a resize.
void AlbumUI::SetPositionOfCustomComponents()
{
    GetComponentByName("AlbumShadow")->SetDimensionOfRect(AlbumLayout::GetPageBox(*ScreenManagerRef()));
    static const std::pair<std::string, Vector4QLM> Boxes[] = {
        {"WindowForeground", {0.12, 1.065, 0.08, 1.105}},
        {"WindowForeground2", {0.055, 7.065, 0.41, 1.68}},
        {"AlbumArrowLeftButton", Vector4QLM::FromEdges(-0.015, 0.445, 0.045, 0.555)},
        {"AlbumArrowLeftBackgroundButton", Vector4QLM::FromEdges(-0.015, 0.445, 0.045, 0.555)},
        {"AlbumArrowRightButton", Vector4QLM::FromEdges(1.0, 0.445, 1.06, 0.555)},
        {"AlbumArrowRightBackgroundButton", Vector4QLM::FromEdges(0.95, 0.445, 1.06, 0.555)},
        {"AlbumLabel", Vector4QLM::FromEdges(0.795, 0.84, 0.915, 0.9)},
        {"ScreenshotButtonUpClose", {0.065, 1.0375, 0.08, 1.04}},
        {"AlbumCloseUpLeftArrowButton", Vector4QLM::FromEdges(0.055, 0.45, 0.12, 0.55)},
        {"AlbumCloseUpRightArrowButton", Vector4QLM::FromEdges(0.912, 0.45, 0.977, 0.55)},
        {"AlbumCloseUpXButton", Vector4QLM::FromEdges(0.912, 0.03, 0.977, 0.13)},
        {"AlbumCloseUpTrashButton", Vector4QLM::FromEdges(0.912, 0.87, 0.977, 0.97)},
        {"AlbumCloseUpZoomButton", Vector4QLM::FromEdges(0.055, 0.87, 0.12, 0.97)},
    };
    for (const auto& [ID, Box] : Boxes)
    {
        Place(ID, "AlbumShadow", Box);
    }
    for (int Number = 0; Number < AlbumLayout::NumPages; ++Number)
    {
        Place(GetLabelID(Number), "AlbumLabel", Vector4QLM::FromEdges(-0.025, 0.0, 0.975, 1.0));
        Get<TextRectComponent>(GetLabelID(Number))->SetCustomTextSize(0.2855 * GetComponentByName("AlbumLabel")->GetComponentSize().X);
    }
}

// ShowPage measures the page box, so the boxes are renewed before it. It leaves out the focused
// print, which hangs in the close-up and has to be placed separately.
void AlbumUI::HandleResize()
{
    BaseInGameUIPopupScene::HandleResize();
    SetPositionOfCustomComponents();
    ShowPage(CurrentPage);
    if (IsInCloseUp())
    {
        PlacePrint(FocusedPhoto);
    }
}

// Builds the page anew from what is known of its photos, above the one shown before.
void AlbumUI::ShowPage(int NewPage, double Seconds)
{
    if (NewPage != CurrentPage)
    {
        CurrentPage = NewPage;
        SetValueInMain("AlbumPosition", CurrentPage);
    }
    // The new page is created after the old one and so covers it. On the first call there is no
    // old page to free.
    Node* OldPage = std::exchange(Page, Pages->Create<Node>());
    const std::string File = GetAssetPath() + "PhotoAlbum_Page" + std::to_string(CurrentPage + 1) + ".png";
    auto* Paper = ComponentManagerRef()->LoadImageWithCustomPosition(File, this, "AlbumImage" + std::to_string(CurrentPage));
    Paper->SetDimensionOfRect(GetPageBox());
    Paper->BaseImage->SetCardText(" ");
    Paper->MoveTo(*Page);
    // The pictures must be there before the prints are built, because LoadPrint turns a photo
    // without one into an empty frame. Which pictures are needed depends on CurrentPage, which is
    // already set here.
    LoadPictures();
    for (int Photo = 0; Photo < GetCount(); ++Photo)
    {
        // The focused print hangs in the close-up under the same name. Its place on the page stays
        // empty until it comes back.
        if (IsOnPage(Photo) && Photo != FocusedPhoto)
        {
            LoadPrint(Photo, *Page);
        }
    }
    Page->SetAlpha(0.0f);
    EffectManagerRef()->AlphaFadeImage(this, Page, 1.0, Seconds);
    // The old page stays beneath until the new one has faded in, otherwise the background would
    // shine through during the turn.
    if (OldPage)
    {
        OldPage->After(Seconds, [OldPage] { OldPage->Free(); });
    }
    for (int Number = 0; Number < AlbumLayout::NumPages; ++Number)
    {
        EffectManagerRef()->AlphaFadeImage(this, GetComponentByName(GetLabelID(Number)), Number == CurrentPage ? 0.525 : 0.0, 0.25);
    }
    // A resize or a new photo can rebuild the page while the window is closed. The tap areas just
    // made must not take taps then.
    if (!bIsWindowOpen)
    {
        DisableInteractionOfComponents();
    }
}

// Only the photos of the page are held. They are decoded side by side, since each of them takes longer than a frame.
void AlbumUI::LoadPictures()
{
    std::map<int, std::future<std::optional<Image>>> Decoding;
    for (int Photo = 0; Photo < GetCount(); ++Photo)
    {
        if (!IsOnPage(Photo))
        {
            Photos[Photo].Picture = nullptr;
        }
        else if (!Photos[Photo].Picture)
        {
            // The async policy demands a separate thread for each photo. The path is worked out
            // here beforehand, so the threads never touch the store.
            Decoding[Photo] = std::async(std::launch::async, LoadVintagePhoto, PhotoStore::GetFile(Stored.GetPhoto(Photo).ID));
        }
    }
    for (auto& [Photo, Decoded] : Decoding)
    {
        // This waits for each photo in turn, so the whole takes about as long as the slowest one
        // if there are enough cores. Textures are made on the calling thread. A file that can't be
        // read leaves no picture and is tried again the next time its page is shown.
        const std::optional<Image> Pixels = Decoded.get();
        Photos[Photo].Picture = Pixels ? Texture::FromImage(*Pixels) : nullptr;
    }
}

// Builds the frame first, then the photo, its tap area and the attachments as its children, so
// that they move, turn and scale with it. The holder is the page or the close-up.
void AlbumUI::LoadPrint(int Photo, Node& Holder)
{
    ComponentManager& Factory = *ComponentManagerRef();
    const auto Record = Stored.GetPhoto(Photo);
    const AlbumLayout::Bend Bend = AlbumLayout::GetBend(Photo);
    const std::string Number = std::to_string(Photo);
    const auto FramePicture = Texture::Load(GetAssetPath() + "ImageFrame_0" + std::to_string(Record.FrameType) + ".png");
    auto* Frame = Factory.Load<BentImageComponent>(this, "PolImage" + Number, "main", {}, {0.5, 0.5}, FramePicture, Bend);
    Frame->BaseImage->SetCardText(" ");
    Frame->MoveTo(Holder);
    // The frame is placed before the check below, so an unreadable photo still shows an empty
    // frame in the right spot. It gets no tap area and no attachments.
    PlacePrint(Photo);

    const std::shared_ptr<Texture>& Picture = Photos[Photo].Picture;
    if (!Picture)
    {
        Print("ERROR: Couldn't load screenshot at GlobalIndex ", Photo, " with hash ", Record.ID);
        return;
    }
    Frame->SetComponentRotation(GetTilt(Photo));

    // What lies on the print is placed in the pixels of its frame, from the middle.
    const Vector2 Size = Frame->BaseImage->GetTextureSize();
    const auto Add = [&](BaseComponent* Part, const Vector4QLM& Box) {
        Frame->AddChildComponent(Part);
        Part->SetDimensionOfRect(
            Layout::GetBoundingBoxForConstraintsFromBoundingBox(Box, {-Size.X / 2.0, -Size.Y / 2.0, Size.X / 2.0, Size.Y / 2.0}));
    };
    // The photo's share of the print, as fractions from 0 to 1. With it and the frame's own bend,
    // the photo follows the piece of the curve it lies on.
    const Rect Part = Layout::GetBoundingBoxForConstraintsFromBoundingBox(AlbumLayout::PhotoBox, {0.0, 0.0, 1.0, 1.0}).Vector4QLMToRect();
    Add(Factory.Load<BentImageComponent>(this, "ScreenshotImage" + Number, "main", {}, {}, Picture, Bend, Part), AlbumLayout::PhotoBox);
    const TapHandler Tapped = WhenIdle([this, Photo] { TapOnImage(Photo); });
    Add(Factory.LoadTapRectButtonWithCustomPosition(this, Tapped, "ScreenshotButton_" + Number), AlbumLayout::TapBox);

    BaseComponent* Attachments = Factory.LoadEmptyComponent(this, GetAttachmentsID(Photo));
    Frame->AddChildComponent(Attachments);
    int Count = 0;
    for (const AlbumLayout::Attachment& Each : AlbumLayout::GetAttachments(Photo, Record.AttachmentType))
    {
        const std::string ID = "PolImage" + Number + "_Attachment" + std::to_string(Count++);
        ImageComponent* Piece = Factory.LoadImageWithCustomPosition(GetAssetPath() + Each.Picture + ".png", this, ID);
        Attachments->AddChildComponent(Piece);
        Piece->SetPositionOffset({0.5, 0.5});
        Piece->SetSizeOfRect(Each.Size * Size);
        // Centres are fractions of the frame from its upper left corner, but children are placed
        // from its middle. In a frame 800 pixels wide, 0.75 becomes 200 pixels to the right.
        Piece->SetComponentToPosition((Each.Centre - Vector2{0.5, 0.5}) * Size);
        Piece->SetComponentAlpha(Each.Alpha);
        Piece->SetComponentVisibility(!Piece->IsTextureMissing()); // a card would hide the photo
    }
}

Vector4QLM AlbumUI::GetPageBox() const
{
    return GetComponentByName("AlbumShadow")->GetComponentDimension();
}

// Print positions are kept as fractions of the page and become screen positions only here, so a
// remembered spot stays right after a resize.
Vector2 AlbumUI::GetPointOfPage(Vector2 Point) const
{
    return Layout::GetXYForLeadingTopFromBoundingBox(Point, GetPageBox());
}

// An empty frame lies straight.
double AlbumUI::GetTilt(int Photo) const
{
    // One part of the tilt belongs to the index, the other to the photo. A photo that moves up
    // after a deletion takes the first part from its new index and keeps the second.
    return Photos[Photo].Picture ? AlbumLayout::GetTilt(Photo) + Stored.GetPhoto(Photo).Tilt : 0.0;
}

// Puts a print where it belongs at once, without animation. A focused print takes its remembered
// spot and scale, any other its fixed place at scale 1.0.
void AlbumUI::PlacePrint(int Photo)
{
    BaseComponent* Frame = GetPrint(Photo);
    const AlbumPhoto& Shown = Photos[Photo];
    const bool bIsFocused = Photo == FocusedPhoto;
    Frame->SetSizeOfRect(AlbumLayout::PrintSize * GetPageBox().GetSize().X);
    Frame->SetComponentToPosition(GetPointOfPage(bIsFocused ? Shown.GetPosition() : AlbumLayout::GetPositionForIndex(Photo)));
    Frame->SetComponentScale(Vector2{1.0, 1.0} * (bIsFocused ? Shown.Scale : 1.0));
}

// Everything that can be touched follows from the page and the photo looked at.
void AlbumUI::SetEnableStateOfComponents()
{
    // With four photos to a page, eight photos end on page 1 (7 / 4) and nine on page 2. An empty
    // album gives page 0 rather than a negative count.
    const int LastPage = std::max(0, GetCount() - 1) / AlbumLayout::PhotosPerPage;
    const std::pair<std::string, bool> Enabled[] = {
        {"AlbumArrowLeftButton", !IsInCloseUp() && CurrentPage > 0},
        {"AlbumArrowRightButton", !IsInCloseUp() && CurrentPage < LastPage},
        {"WindowBackgroundCloseUp", IsInCloseUp()},
        {"ScreenshotButtonUpClose", IsInCloseUp()},
        {"AlbumCloseUpXButton", IsInCloseUp()},
        {"AlbumCloseUpTrashButton", IsInCloseUp()},
        {"AlbumCloseUpZoomButton", IsInCloseUp()},
        {"AlbumCloseUpLeftArrowButton", FocusedPhoto > 0},
        {"AlbumCloseUpRightArrowButton", IsInCloseUp() && FocusedPhoto < GetCount() - 1},
    };
    for (const auto& [ID, bIsEnabled] : Enabled)
    {
        SetInteraction(ID, bIsEnabled);
    }
    // The close-up is checked first, because -1 must not be used as an index.
    const bool bZoomsOut = IsInCloseUp() && Photos[FocusedPhoto].IsZoomed();
    SetPictures("AlbumCloseUpZoomButton", bZoomsOut ? "Button_CloseUp_ZoomOut" : "Button_CloseUp_ZoomIn", bZoomsOut ? "-" : "+");
    for (const std::string ID : {"AlbumCloseUpLeftArrowButton", "AlbumCloseUpRightArrowButton"})
    {
        auto* Arrow = Get<ButtonRectTextureComponent>(ID);
        EffectManagerRef()->AlphaFadeImage(this, Arrow->BaseImage, Arrow->bLockInteraction ? 0.0 : 1.0, 0.2);
    }
}

bool AlbumUI::FadeInWindow()
{
    const bool bOpens = BaseInGameUIPopupScene::FadeInWindow();
    if (bOpens)
    {
        // The page or the number of photos may have changed while the window was closed, so the
        // buttons are worked out anew on opening.
        SetEnableStateOfComponents();
    }
    return bOpens;
}

bool AlbumUI::FadeOutWindow()
{
    const bool bCloses = BaseInGameUIPopupScene::FadeOutWindow();
    if (bCloses)
    {
        // A step may still be running when the window closes. Its call is cancelled and the frame
        // rate lowered now, so the album isn't busy because of it when it opens again.
        EndBusy();
        InGameUIManagerRef()->IconUINode->PlayAlbumIconAnim(false);
    }
    return bCloses;
}

void AlbumUI::WindowBackground()
{
    if (!IsBusy())
    {
        FadeOutWindow();
    }
}

// A new step replaces the waiting call of the one before. Otherwise the earlier call would end the
// busy time in the middle of the new step.
void AlbumUI::BusyFor(double Seconds)
{
    SetMaxTargetFPS();
    Cancel(BusyCall);
    BusyCall = After(Seconds, [this] { EndBusy(); });
}

void AlbumUI::EndBusy()
{
    SetMinTargetFPS();
    Cancel(std::exchange(BusyCall, 0));
}

void AlbumUI::PlayPaperSound(double Delay, const std::string& SoundName, double Volume, double Pitch)
{
    // The name is copied into the call, as the caller's string may be gone when the delay is over.
    After(Delay, [=, this] { PlaySound(SoundName, Volume, false, 0.0, Pitch); });
}

void AlbumUI::UpdateAlbumOnScreenshot()
{
    // The new entry keeps Photos in step with the store, which already holds the photo.
    Photos.emplace_back();
    if (IsInCloseUp())
    {
        // The focus is cleared before ShowPage runs, so that the page builds this print again in
        // its place.
        GetPrint(std::exchange(FocusedPhoto, -1))->Free();
        ShowCloseUp(false);
    }
    ShowPage((GetCount() - 1) / AlbumLayout::PhotosPerPage);
}

void AlbumUI::TurnPage(int Direction)
{
    BusyFor(PageTurnAnimTime);
    // There is no range check here: the arrows are enabled only where a page follows. The buttons
    // are updated afterwards because they depend on the new CurrentPage.
    ShowPage(CurrentPage + Direction, PageTurnAnimTime);
    SetEnableStateOfComponents();
    PlayPaperSound(0.05, "sfx_paper_turn_05", 0.35, 0.95);
}

void AlbumUI::TapOnImage(int Photo)
{
    BusyFor(CloseUpAnimTime);
    FocusedPhoto = Photo;
    // The print is moved over, not rebuilt, so the animation starts from where it lies on the
    // page. It goes to the remembered spot and scale: a photo left enlarged comes back enlarged.
    GetPrint(Photo)->MoveTo(*CloseUp);
    MovePrint(Photo, Photos[Photo].GetPosition(), Photos[Photo].Scale, CloseUpAnimTime);
    AnimationManagerRef()->RotateNode(this, GetPrint(Photo), 0.0, CloseUpAnimTime, true, true, Curve::Quadratic);
    FadeAllAttachments(Photo, 0.0, 0.32 * CloseUpAnimTime);
    ShowCloseUp(true);
    PlayPaperSound(0.075, "sfx_paper_pickup_03", 0.5, 0.85);
}

// It goes back to its place on the page, above everything else until it is there.
void AlbumUI::AlbumCloseUpX()
{
    BusyFor(CloseUpAnimTime);
    const int Photo = std::exchange(FocusedPhoto, -1);
    BaseComponent* Frame = GetPrint(Photo);
    Frame->MoveTo(*Page);
    Frame->SetDepth(1);
    Frame->After(CloseUpAnimTime, [Frame] { Frame->SetDepth(0); });
    MovePrint(Photo, AlbumLayout::GetPositionForIndex(Photo), 1.0, CloseUpAnimTime);
    AnimationManagerRef()->RotateNode(this, Frame, GetTilt(Photo), CloseUpAnimTime, true, true, Curve::Quadratic);
    // The attachments begin to return after 0.405 of the 0.45 seconds, when the print is almost in
    // place.
    Frame->After(0.9 * CloseUpAnimTime, [=, this] { FadeAllAttachments(Photo, 1.0, 0.32 * CloseUpAnimTime); });
    ShowCloseUp(false);
    PlayPaperSound(0.35, "sfx_puzzle_paper_01", 0.75, 0.925);
}

void AlbumUI::SwapImage(int Direction)
{
    const int Next = FocusedPhoto + Direction;
    // Crossing to another page takes a little longer: from photo 3 to 4, 4 / 4 is page 1 and no
    // longer page 0.
    const double Seconds = Next / AlbumLayout::PhotosPerPage == CurrentPage ? 0.45 : 0.51;
    // The old print must leave first, since BringPhoto changes FocusedPhoto. Going right, it
    // leaves to the left while the next one comes in from the right.
    SendPhotoAway({-WayBeside * Direction, 0.0}, AnimPageLesserScale, Seconds);
    BringPhoto(Next, Direction, Seconds);
    PlayPaperSound(0.15, "sfx_paper_turn_01", 0.4, 0.75);
}

// The next photo takes the place of the deleted one; after the last one comes the one before it.
void AlbumUI::AlbumCloseUpTrash()
{
    constexpr double Seconds = 1.35 * CloseUpAnimTime;
    // The print is sent off while its index still belongs to it. After the removal, the same
    // number means the photo that followed.
    SendPhotoAway({0.0, -0.85}, 0.7, Seconds);
    const int Deleted = FocusedPhoto;
    Stored.Remove(Deleted);
    Photos.erase(Photos.begin() + Deleted);
    if (Photos.empty())
    {
        FocusedPhoto = -1;
        ShowPage(0);
        ShowCloseUp(false);
        BusyFor(Seconds);
    }
    else
    {
        // The count is already one less here. Of five photos, deleting index 4 leaves four, so
        // photo 3 comes from the left; deleting index 2 brings the new photo 2 from the right.
        const bool bWasLast = Deleted == GetCount();
        BringPhoto(bWasLast ? Deleted - 1 : Deleted, bWasLast ? -1 : 1, Seconds);
    }
    PlayPaperSound(0.02, "sfx_paper_crumple_03", 0.2, 0.9);
}

void AlbumUI::SendPhotoAway(Vector2 Way, double Scale, double Seconds)
{
    BaseComponent* Frame = GetPrint(FocusedPhoto);
    MovePrint(FocusedPhoto, AlbumLayout::CloseUpCentre + Way, Scale * AlbumLayout::FocusedImageScale, Seconds);
    EffectManagerRef()->AlphaFadeImage(this, Frame, 0.0, Seconds);
    // The call holds the frame itself, not its index, which may belong to another print by then.
    Frame->After(Seconds, [Frame] { Frame->Free(); });
}

// From the left (-1) or the right (1), with its page below it.
void AlbumUI::BringPhoto(int Photo, int Side, double Seconds)
{
    BusyFor(Seconds);
    FocusedPhoto = Photo;
    const int NewPage = Photo / AlbumLayout::PhotosPerPage;
    // The page is rebuilt even if it stays the same, because the photo looked at before needs its
    // print back and the new one must leave its place. This also loads the picture, so it has to
    // come before LoadPrint.
    ShowPage(NewPage, NewPage == CurrentPage ? 0.0 : PageTurnAnimTime);
    LoadPrint(Photo, *CloseUp);
    BaseComponent* Frame = GetPrint(Photo);
    // LoadPrint has put the print at its final spot. It is now set back to the start of its way,
    // smaller and invisible, and MovePrint takes it in from there.
    Frame->SetComponentToPosition(GetPointOfPage(AlbumLayout::CloseUpCentre + Vector2{WayBeside * Side, 0.0}));
    Frame->SetComponentScale(Vector2{1.0, 1.0} * AnimPageLesserScale * AlbumLayout::FocusedImageScale);
    Frame->SetComponentAlpha(0.0);
    FadeAllAttachments(Photo, 0.0, 0.0);
    MovePrint(Photo, Photos[Photo].GetPosition(), Photos[Photo].Scale, Seconds);
    EffectManagerRef()->AlphaFadeImage(this, Frame, 1.0, Seconds);
    SetEnableStateOfComponents();
}

// Position and scale share one duration and one curve, so the print grows evenly along its way and
// arrives with both at once.
void AlbumUI::MovePrint(int Photo, Vector2 Position, double Scale, double Seconds)
{
    BaseComponent* Frame = GetPrint(Photo);
    AnimationManagerRef()->MoveNodeToXY(this, Frame, GetPointOfPage(Position), Seconds, true, true, Curve::Quadratic);
    AnimationManagerRef()->ScaleNode(this, Frame, Vector2{1.0, 1.0} * Scale, Seconds, true, true, Curve::Quadratic);
}

void AlbumUI::FadeAllAttachments(int Photo, double Alpha, double Seconds)
{
    // A photo without its picture has none.
    if (BaseComponent* Attachments = GetComponentByName(GetAttachmentsID(Photo)))
    {
        EffectManagerRef()->AlphaFadeImage(this, Attachments, Alpha, Seconds);
    }
}

// The page is dimmed while a photo is looked at closely, and the buttons for that come when it is nearly there.
void AlbumUI::ShowCloseUp(bool bShow)
{
    // The caller must have set or cleared FocusedPhoto before, as the buttons are enabled from it
    // and not from bShow.
    SetEnableStateOfComponents();
    const auto Fade = [this](Node* Faded, double Alpha, double Seconds) {
        EffectManagerRef()->AlphaFadeImage(this, Faded, Alpha, Seconds);
    };
    Fade(GetComponentByName("BlackRectCloseUp"), bShow ? 0.4 : 0.0, CloseUpAnimTime);
    for (const std::string Arrow : {"AlbumArrowLeftButton", "AlbumArrowRightButton"})
    {
        Fade(GetComponentByName(Arrow), bShow ? 0.65 : 1.0, CloseUpAnimTime);
    }
    if (!bShow)
    {
        Fade(CloseUpButtons, 0.0, 0.65 * CloseUpAnimTime);
        return;
    }
    CloseUpButtons->After(0.8 * CloseUpAnimTime, [=, this] {
        // The close-up may have been left during this delay of 0.36 seconds, for instance by a new
        // photo. The buttons must not appear over the plain page then.
        if (IsInCloseUp())
        {
            Fade(CloseUpButtons, 1.0, 0.35 * CloseUpAnimTime);
        }
    });
}

void AlbumUI::AlbumCloseUpZoom()
{
    BusyFor(CloseUpAnimTime);
    AlbumPhoto& Photo = Photos[FocusedPhoto];
    // The scale is changed before the position is asked for, because the pan limits depend on it.
    Photo.Scale = Photo.IsZoomed() ? AlbumLayout::FocusedImageScale : AlbumLayout::ZoomImageScale;
    MovePrint(FocusedPhoto, Photo.GetPosition(), Photo.Scale, CloseUpAnimTime);
    SetEnableStateOfComponents();
}

void AlbumUI::DragScreenshotButtonUpClose(DragEvent Event, const DragData& Data)
{
    // Two fingers enlarge the photo, not the area in which they may begin.
    GetComponentByName("ScreenshotButtonUpClose")->SetComponentScale({1.0, 1.0});
    const Vector2 Pointer = (Data.Midpoint - GetPageBox().GetPosition()) / GetPageBox().GetSize();
    // The pointer is stored even while the album is busy, so the first move afterwards counts from
    // the latest position and the photo doesn't jump.
    const Vector2 OldPointer = std::exchange(LastPointer, Pointer);
    if (IsBusy())
    {
        return;
    }
    AlbumPhoto& Photo = Photos[FocusedPhoto];
    const bool bWasZoomed = Photo.IsZoomed();
    // Moving with one finger has no effect on a photo that isn't enlarged; it takes a change of
    // scale to begin.
    if (Event == DragEvent::Moved && (bWasZoomed || Data.Factor != 1.0))
    {
        // What lies under the pointer stays there.
        const Vector2 Grip = Photo.GetPosition() - OldPointer;
        const double NewScale = std::clamp(Photo.Scale * Data.Factor, AlbumLayout::FocusedImageScale, LargestImageScale);
        // With the photo at 0.5 and the pointer resting at 0.6, the grip is -0.1. Going from scale
        // 2 to 3 makes it -0.15, so the photo moves to 0.45. The old scale is needed here and is
        // replaced only afterwards.
        Photo.Spot = Pointer + Grip * (NewScale / Photo.Scale);
        Photo.Scale = NewScale;
        // The limited position is stored, not the wished one. Otherwise a drag past the edge would
        // add up, and the photo would stay stuck until the pointer had come all the way back.
        Photo.Spot = Photo.GetPosition();
        PlacePrint(FocusedPhoto);
    }
    else if (Event == DragEvent::End && Data.NumDraggingFingers == 0)
    {
        // Up to 1.1 times the close-up scale doesn't count as enlarged: at 1.05 times the photo
        // slips back when the last finger lifts, at 1.2 times it stays.
        if (!bWasZoomed && Photo.Scale > AlbumLayout::FocusedImageScale)
        {
            // It wasn't enlarged enough to stay so.
            constexpr double Seconds = 0.125;
            BusyFor(Seconds);
            // Spot and scale return to their defaults, and only the loaded picture is kept.
            Photo = {.Picture = Photo.Picture};
            MovePrint(FocusedPhoto, Photo.GetPosition(), Photo.Scale, Seconds);
        }
    }
    // The zoom button changes its sign only when the limit is crossed, so the buttons aren't set
    // anew on each move.
    if (Photo.IsZoomed() != bWasZoomed)
    {
        SetEnableStateOfComponents();
    }
}
