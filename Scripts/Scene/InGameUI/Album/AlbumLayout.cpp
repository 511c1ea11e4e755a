/*
 * Works out places, sizes, tilts and bends for the album from fixed tables and the number of a
 * photo. The number divided by PhotosPerPage gives the page, and the remainder gives the slot: top
 * left, top right, bottom left, bottom right. Nothing is kept between calls but constant tables,
 * so the functions can be called in any order. The tables are read without a check, so a photo has
 * to be from 0 to 23.
 */
#include "Scripts/Scene/InGameUI/Album/AlbumLayout.h"

#include "Engine/System/Console.h"
#include "Scripts/Math/Math.h"

Vector4QLM AlbumLayout::GetPageBox(const Layout& Screen)
{
    Vector4QLM Box = Screen.GetUIBoundingBoxForConstraintsAndAR({0.1215, 1.12, 0.015, Layout::DerivedEdge}, 1.52);
    // On wide windows it is a little higher and smaller.
    const double Shrink = Screen.GetForShape(Layout::VisibleAR, 0.0, 0.05);
    if (Shrink > 0.0001) // not by rounding
    {
        Print("Album shrink amount ", Shrink);
    }
    // Half of the shrinking goes to either side. As the box is first moved up by the same margin,
    // its top edge ends where it was: a page 1000 pixels high with a shrink of 0.05 keeps its top
    // and loses 50 pixels at the bottom.
    const Vector2 Margin = Box.GetSize() * Shrink / 2.0;
    Box.SubtractPoint({0.0, Margin.Y});
    return {Box.X + Margin.X, Box.Y + Margin.Y, Box.Z - Margin.X, Box.W - Margin.Y};
}

Vector2 AlbumLayout::GetPositionForIndex(int Photo)
{
    const int Slot = Photo % PhotosPerPage;
    // The pages pile up to the left.
    const double ShiftOfPage = 0.004 * (Photo / PhotosPerPage);
    // Photo 9 is in slot 1 of page 2, so it lies at 0.71 + 0.008 = 0.718 across and 0.314 down.
    return {(Slot % 2 == 0 ? 0.336 : 0.71) + ShiftOfPage, Slot < 2 ? 0.314 : 0.68};
}

Vector2 AlbumLayout::KeepInPanLimits(Vector2 Position, double Scale)
{
    // At FocusedImageScale all four limits meet in CloseUpCentre, so the print can't be moved.
    // They widen with the scale: at 4.65, halfway to ZoomImageScale, the middle may go from 0.3165
    // to about 0.725 across.
    const auto Limit = [Scale](double Centre, double AtZoomScale) {
        return Math::LinearInterp(Scale, FocusedImageScale, ZoomImageScale, Centre, AtZoomScale);
    };
    const Vector4QLM Limits{Limit(CloseUpCentre.X, 0.115), Limit(CloseUpCentre.Y, 0.105), Limit(CloseUpCentre.X, 0.9315),
                            Limit(CloseUpCentre.Y, 0.97)};
    return Math::ProjectPointInsideRect(Position, Limits);
}

// An entry in the table without a second number lies straight, with a tilt of 0.
struct Stuck
{
    AlbumLayout::Bend Bent;
    double Tilt = 0.0;
};

// Page by page, in the order of the slots.
static constexpr Stuck Prints[AlbumLayout::NumPages][AlbumLayout::PhotosPerPage] = {
    {{{-0.02, 0.01}}, {{-0.05, 0.03}}, {{0.02, -0.02}}, {{0.04, -0.05}}},
    {{{-0.02, 0.02}}, {{-0.034, 0.02}}, {{0.02, -0.015}}, {{0.025, -0.032}}},
    {{{-0.03, 0.02}, -1.8}, {{-0.025, 0.045}}, {{0.025, -0.01}, -1.8}, {{0.025, -0.01}}},
    {{{-0.035, 0.025}}, {{-0.025, 0.045}}, {{0.025, -0.01}}, {{0.025, -0.01}}},
    {{{-0.04, 0.035}}, {{-0.025, 0.03}}, {{0.035, -0.02}}, {{0.02, -0.015}}},
    {{{-0.04, 0.044}, 1.0}, {{-0.025, 0.035}, -1.0}, {{0.035, -0.014}, 1.0}, {{0.02, -0.015}, -1.0}},
};

static const Stuck& GetStuck(int Photo)
{
    return Prints[Photo / AlbumLayout::PhotosPerPage][Photo % AlbumLayout::PhotosPerPage];
}

double AlbumLayout::GetTilt(int Photo)
{
    return GetStuck(Photo).Tilt;
}

// Makes the bend in the table a quarter stronger. Photo 0 gets -0.025 and 0.0125, which gives no
// shift at the left edge or in the middle, and at the right edge one of -0.0125, so upwards.
AlbumLayout::Bend AlbumLayout::GetBend(int Photo)
{
    const Bend& Bent = GetStuck(Photo).Bent;
    return {1.25 * Bent.Square, 1.25 * Bent.Linear};
}

// The factors of a size are fractions of a usual piece's.
static AlbumLayout::Attachment MakeAttachment(const std::string& Picture, Vector2 Centre, Vector2 Factors = {1.65, 1.65})
{
    // With the usual factors of 1.65 a piece is about 0.355 of the print's width and 0.437 of its
    // height.
    return {Picture, Centre, Factors * Vector2{0.215, 0.265}};
}

// The clip sits near the top right corner in the upper slots and near the bottom left one in the
// lower slots, with another picture for each. Its centre is set for each photo, unlike that of the
// tapes, which depends on the type alone.
static AlbumLayout::Attachment GetPaperClip(int Photo)
{
    static constexpr Vector2 Centres[AlbumLayout::NumPages][AlbumLayout::PhotosPerPage] = {
        {{0.748, 0.16}, {0.778, 0.134}, {0.215, 0.855}, {0.215, 0.89}},
        {{0.741, 0.154}, {0.778, 0.15}, {0.215, 0.877}, {0.215, 0.88}},
        {{0.741, 0.16}, {0.778, 0.132}, {0.215, 0.8925}, {0.215, 0.877}},
        {{0.741, 0.14}, {0.778, 0.115}, {0.215, 0.8925}, {0.215, 0.868}},
        {{0.741, 0.131}, {0.778, 0.135}, {0.215, 0.8925}, {0.215, 0.855}},
        {{0.741, 0.131}, {0.778, 0.135}, {0.215, 0.8925}, {0.215, 0.855}},
    };
    const int Slot = Photo % AlbumLayout::PhotosPerPage;
    const Vector2 Centre = Centres[Photo / AlbumLayout::PhotosPerPage][Slot];
    AlbumLayout::Attachment Clip =
        Slot < 2 ? MakeAttachment("PaperClip_01", Centre, {0.85, 1.8}) : MakeAttachment("PaperClip_02", Centre, {0.99, 1.95});
    // A clip is solid, so it replaces the see-through default meant for tape.
    Clip.Alpha = 1.0;
    return Clip;
}

// Type has to be from 1 to 7: 1 to 6 pick a set of two or three tapes, counted from 1, and 7 is
// the paper clip. The photo matters for the clip alone.
std::vector<AlbumLayout::Attachment> AlbumLayout::GetAttachments(int Photo, int Type)
{
    static const std::vector<Attachment> Tapes[] = {
        {MakeAttachment("Tape_01", {0.165, 0.21}), MakeAttachment("Tape_05", {0.865, 0.205}), MakeAttachment("Tape_04", {0.16, 0.772})},
        {MakeAttachment("Tape_07", {0.285, 0.17}, {2.84, 1.25}), MakeAttachment("Tape_09", {0.862, 0.805}, {0.9, 1.45})},
        {MakeAttachment("Tape_06", {0.845, 0.225}), MakeAttachment("Tape_13", {0.145, 0.775})},
        {MakeAttachment("Tape_10", {0.148, 0.19}), MakeAttachment("Tape_02", {0.845, 0.745})},
        {MakeAttachment("Tape_11", {0.848, 0.14}, {1.1, 0.62}), MakeAttachment("Tape_08", {0.085, 0.62}, {1.35, 2.85})},
        {MakeAttachment("Tape_03", {0.136, 0.23}, {1.45, 1.45}), MakeAttachment("Tape_04", {0.85, 0.235}),
         MakeAttachment("Tape_03", {0.86, 0.782}, {1.5, 1.5})},
    };
    return Type == 7 ? std::vector{GetPaperClip(Photo)} : Tapes[Type - 1];
}
