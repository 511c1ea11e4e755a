/*
 * Builds components and puts them on screens. The named loaders are thin: they choose a component
 * type, describe its place as a Placement, mostly through the small helpers at the end, and
 * forward to the Load template, which constructs, registers and sizes the component. The class has
 * no data members of its own; ownership is handed on during loading and callers get a plain
 * pointer. The item loaders go one step further and enter the finished button in its screen's list
 * of item targets, which works only once the button has a parent.
 */
#pragma once

#include "Scripts/Components/ButtonRectTextureComponent.h"
#include "Scripts/Components/DragComponent.h"
#include "Scripts/Components/EffectRectComponents.h"
#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Components/RectComponents.h"
#include "Scripts/Components/SkeletonComponent.h"
#include "Scripts/Components/SpriteComponent.h"
#include "Scripts/Components/TapComponent.h"
#include "Scripts/Components/TextRectComponent.h"
#include "Scripts/Components/VideoComponent.h"
#include "Scripts/Manager/Layout.h"
#include "Scripts/Manager/SpawnableManager.h"

// Creates every component of the game: constructs it, puts it on its screen under its ID, places it and returns it. The end of an
// operation's name tells how it is placed: from a constraint box on the design area, from a point and a size, or by the screen itself. The
// UI and AndAR kinds lie on what the window shows of the design area. The pivot is the fraction of the component's size that lies at its
// point. Layers belong to game scenes: "back", "main" and "front".
class ComponentManager : public SpawnableManager
{
    using Text = const std::string&;

public:
    ComponentManager() { SetName("ComponentManager"); }

    // What all the others are made of. The last arguments are those of the kind's constructor after the ID.
    template <std::derived_from<BaseComponent> Kind, class... Arguments>
    Kind* Load(Base2D* Owner, Text ID, Text Layer, const Placement& Place, Vector2 Pivot, Arguments&&... Passed)
    {
        // ID, Layer and the strings among the passed arguments are references, often to
        // temporaries made from a literal or from a default such as "main". These live only until
        // the caller's full expression ends, so a component has to copy what it wants to keep. The
        // passed arguments must fit the constructor of Kind behind the ID; otherwise the call does
        // not compile.
        auto Built = std::make_unique<Kind>(ID, std::forward<Arguments>(Passed)...);
        // Place and pivot are set before the component is handed over, so that ResizeComponent and
        // whatever the adding sets off meet the final values. Both parameters have fixed types,
        // which is why loaders may pass {} for them; the arguments behind them are deduced and
        // cannot be bare braces.
        Built->Place = Place;
        Built->SetPositionOffset(Pivot);
        // The move empties Built, so from here on the component is reached through the returned
        // pointer. The ID used for registering is the one the constructor received.
        Kind* Loaded = AddObjectToNodeRef(std::move(Built), Owner, ID, Layer);
        // Comes after the adding, so the component already has its screen when it is first sized,
        // and the caller need not ask for it again.
        Loaded->ResizeComponent();
        return Loaded;
    }

    // From a constraint box

    ButtonRectTapComponent* LoadTapRectButtonFromConstraints(const Vector4QLM& Box, Base2D* Owner, TapHandler Handler, Text ID,
                                                             Vector2 Pivot = {}, Text Layer = "main")
    {
        return Load<ButtonRectTapComponent>(Owner, ID, Layer, InBox(Box), Pivot, Handler);
    }
    // Takes the interface placement although its name has no UI in it.
    // AnimationManager::MoveNodeToLeadingTop looks at the same kind, so a later movement of this
    // button also reads its target in terms of the interface.
    ButtonRectTapComponent* LoadTapRectButtonFromConstraintsAndAR(const Vector4QLM& Box, double AR, Base2D* Owner, TapHandler Handler,
                                                                  Text ID, Vector2 Pivot = {}, Text Layer = "main")
    {
        return Load<ButtonRectTapComponent>(Owner, ID, Layer, InInterface(Box, AR), Pivot, Handler);
    }
    // The inner Load has to finish first, because AddItemTarget reaches the screen through the
    // button's ParentNodeRef. Apart from that entry the button equals one from
    // LoadTapRectButtonFromConstraints.
    ButtonRectTapComponent* LoadItemRectButtonFromConstraints(const Vector4QLM& Box, Base2D* Owner, TapHandler Handler, Text ID,
                                                              Vector2 Pivot = {}, Text Layer = "main")
    {
        return AddItemTarget(Load<ButtonRectTapComponent>(Owner, ID, Layer, InBox(Box), Pivot, Handler));
    }
    ButtonRectDragComponent* LoadDragRectButtonFromConstraints(const Vector4QLM& Box, Base2D* Owner, DragHandler Handler, Text ID,
                                                               Vector2 Pivot = {}, Text Layer = "main")
    {
        return Load<ButtonRectDragComponent>(Owner, ID, Layer, InBox(Box), Pivot, Handler);
    }
    ButtonRectTextureComponent* LoadTextureButtonFromConstraints(const Vector4QLM& Box, Base2D* Owner, TapHandler Handler, Text ID,
                                                                 Vector2 Pivot = {}, Text Layer = "main")
    {
        return Load<ButtonRectTextureComponent>(Owner, ID, Layer, InBox(Box), Pivot, Handler);
    }
    ImageComponent* LoadImageFromConstraints(Text File, const Vector4QLM& Box, Base2D* Owner, Text ID, Vector2 Pivot = {},
                                             Text Layer = "main")
    {
        return Load<ImageComponent>(Owner, ID, Layer, InBox(Box), Pivot, File);
    }
    // Over the full height of the design area and centred across it, as wide as its shape asks.
    ImageComponent* LoadBaseImageByAR(Text File, double AR, Base2D* Owner, Text ID, Vector2 Pivot = {}, Text Layer = "main")
    {
        // Lead is the share of the width left free on either side. Were VisibleAR 2.0, an image of
        // 1.5 would get 0.5 / 4.0 = 0.125 and reach from 0.125 to 0.875, which is 0.75 of the
        // width. An image wider than the design area gets a negative Lead and sticks out equally
        // on both sides: 2.5 gives -0.125 to 1.125.
        const double Lead = (Layout::VisibleAR - AR) / (2.0 * Layout::VisibleAR);
        return LoadImageFromConstraints(File, Vector4QLM::FromEdges(Lead, 0.0, 1.0 - Lead, 1.0), Owner, ID, Pivot, Layer);
    }
    ImageComponent* LoadUIImageFromConstraints(Text File, const Vector4QLM& Box, Base2D* Owner, Text ID, Vector2 Pivot = {},
                                               Text Layer = "main")
    {
        return Load<ImageComponent>(Owner, ID, Layer, InInterface(Box), Pivot, File);
    }
    ImageComponent* LoadUIImageFromConstraintsAndAR(Text File, const Vector4QLM& Box, double AR, Base2D* Owner, Text ID, Vector2 Pivot = {},
                                                    Text Layer = "main")
    {
        return Load<ImageComponent>(Owner, ID, Layer, InInterface(Box, AR), Pivot, File);
    }
    // HFrames, VFrames and NumFrames are neighbouring integers, so swapped values compile
    // unnoticed. They are passed on in this same order, and the constructor has to take them so.
    SpriteComponent* LoadSpriteFromConstraints(Text File, const Vector4QLM& Box, int HFrames, int VFrames, int NumFrames, double AnimLength,
                                               Base2D* Owner, Text ID, bool bIsLooping = false, Vector2 Pivot = {}, Text Layer = "main")
    {
        return Load<SpriteComponent>(Owner, ID, Layer, InBox(Box), Pivot, File, HFrames, VFrames, NumFrames, AnimLength, bIsLooping);
    }
    SkeletonComponent* LoadSkeletonFromConstraints(Text File, const Vector4QLM& Box, Base2D* Owner, Text ID, Vector2 Pivot = {},
                                                   Text Layer = "main")
    {
        return Load<SkeletonComponent>(Owner, ID, Layer, InBox(Box), Pivot, File);
    }
    // The flag stands before pivot and layer, and a string literal converts to bool. A call that
    // ends with the ID and then "front" therefore makes the video loop and leaves it on "main"; to
    // choose a layer, the flag and the pivot must be given too.
    VideoComponent* LoadVideoFromConstraints(Text File, const Vector4QLM& Box, Base2D* Owner, Text ID, bool bIsLooping = false,
                                             Vector2 Pivot = {}, Text Layer = "main")
    {
        return Load<VideoComponent>(Owner, ID, Layer, InBox(Box), Pivot, File, bIsLooping);
    }
    MaskComponent* LoadMaskFromConstraints(Text File, const Vector4QLM& Box, Base2D* Owner, Text ID, Vector2 Pivot = {},
                                           Text Layer = "main")
    {
        return Load<MaskComponent>(Owner, ID, Layer, InBox(Box), Pivot, File);
    }
    // Arguments fill from the left, so whoever wants a pivot or a layer has to spell out the font
    // and bIsMultiline as well. The name "default" is passed on like that of another font.
    TextRectComponent* LoadTextFromConstraints(const Vector4QLM& Box, Base2D* Owner, Text ID, int FontSize, Text Font = "default",
                                               bool bIsMultiline = false, Vector2 Pivot = {}, Text Layer = "main")
    {
        return Load<TextRectComponent>(Owner, ID, Layer, InBox(Box), Pivot, FontSize, Font, bIsMultiline);
    }
    TextRectComponent* LoadUITextFromConstraints(const Vector4QLM& Box, Base2D* Owner, Text ID, int FontSize, Text Font = "default",
                                                 bool bIsMultiline = false, Vector2 Pivot = {}, Text Layer = "main")
    {
        return Load<TextRectComponent>(Owner, ID, Layer, InInterface(Box), Pivot, FontSize, Font, bIsMultiline);
    }
    RectContainerComponent* LoadRectContainerFromConstraints(const Vector4QLM& Box, Base2D* Owner, Text ID, Vector2 Pivot = {},
                                                             Text Layer = "main")
    {
        return Load<RectContainerComponent>(Owner, ID, Layer, InBox(Box), Pivot);
    }
    ColoredRectComponent* LoadColoredRectFromConstraints(const Vector4QLM& Box, Base2D* Owner, Text ID, Vector2 Pivot = {},
                                                         Text Layer = "main")
    {
        return Load<ColoredRectComponent>(Owner, ID, Layer, InBox(Box), Pivot);
    }
    ColoredRectComponent* LoadUIColoredRectFromConstraints(const Vector4QLM& Box, Base2D* Owner, Text ID, Vector2 Pivot = {},
                                                           Text Layer = "main")
    {
        return Load<ColoredRectComponent>(Owner, ID, Layer, InInterface(Box), Pivot);
    }
    BlendRectComponent* LoadBlendRectFromConstraints(const Vector4QLM& Box, Base2D* Owner, Text ID, Vector2 Pivot = {}, Text Layer = "main")
    {
        return Load<BlendRectComponent>(Owner, ID, Layer, InBox(Box), Pivot);
    }

    // From a point and a size; circles from their centre and radius, polygons from a point and their corners around it

    ButtonRectTapComponent* LoadTapRectButtonFromPosition(Vector2 Point, Vector2 Size, Base2D* Owner, TapHandler Handler, Text ID,
                                                          Vector2 Pivot = {}, Text Layer = "main")
    {
        // The pivot decides which part of the button lies on Point. With a size of (200, 100) in
        // the units of the point and a pivot of (0.5, 0.5), a button at (400, 300) reaches from
        // (300, 250) to (500, 350). With a pivot of zero it would start at (400, 300) and reach to
        // (600, 400).
        return Load<ButtonRectTapComponent>(Owner, ID, Layer, Placement::At(Point, Size), Pivot, Handler);
    }
    ButtonRectDragComponent* LoadDragRectButtonFromPosition(Vector2 Point, Vector2 Size, Base2D* Owner, DragHandler Handler, Text ID,
                                                            Vector2 Pivot = {}, Text Layer = "main")
    {
        return Load<ButtonRectDragComponent>(Owner, ID, Layer, Placement::At(Point, Size), Pivot, Handler);
    }
    ButtonRectTextureComponent* LoadTextureButtonFromPosition(Vector2 Point, Vector2 Size, Base2D* Owner, TapHandler Handler, Text ID,
                                                              Vector2 Pivot = {}, Text Layer = "main")
    {
        return Load<ButtonRectTextureComponent>(Owner, ID, Layer, Placement::At(Point, Size), Pivot, Handler);
    }
    // There is no pivot to choose, because Point already names the centre; Load gets an empty one.
    // With the default of 32 sides, each side covers 360 / 32 = 11.25 degrees of the circle.
    CircularTapComponent* LoadTapCircleButtonFromPosition(Vector2 Point, double Radius, Base2D* Owner, TapHandler Handler, Text ID,
                                                          Text Layer = "main", int NumberOfSides = 32)
    {
        return Load<CircularTapComponent>(Owner, ID, Layer, Circle(Point, Radius, NumberOfSides), {}, Handler);
    }
    CircularDragComponent* LoadDragCircleButtonFromPosition(Vector2 Point, double Radius, Base2D* Owner, DragHandler Handler, Text ID,
                                                            Text Layer = "main", int NumberOfSides = 32)
    {
        return Load<CircularDragComponent>(Owner, ID, Layer, Circle(Point, Radius, NumberOfSides), {}, Handler);
    }
    // The corners are given around Point, which takes over the part of a pivot, so Load gets an
    // empty one here too.
    PolygonTapComponent* LoadTapPolygonButtonFromPosition(Vector2 Point, const std::vector<Vector2>& Corners, Base2D* Owner,
                                                          TapHandler Handler, Text ID, Text Layer = "main")
    {
        return Load<PolygonTapComponent>(Owner, ID, Layer, Polygon(Point, Corners), {}, Handler);
    }
    PolygonDragComponent* LoadDragPolygonButtonFromPosition(Vector2 Point, const std::vector<Vector2>& Corners, Base2D* Owner,
                                                            DragHandler Handler, Text ID, Text Layer = "main")
    {
        return Load<PolygonDragComponent>(Owner, ID, Layer, Polygon(Point, Corners), {}, Handler);
    }
    ImageComponent* LoadImageFromPosition(Text File, Vector2 Point, Vector2 Size, Base2D* Owner, Text ID, Vector2 Pivot = {},
                                          Text Layer = "main")
    {
        return Load<ImageComponent>(Owner, ID, Layer, Placement::At(Point, Size), Pivot, File);
    }
    SpriteComponent* LoadSpriteFromPosition(Text File, Vector2 Point, Vector2 Size, int HFrames, int VFrames, int NumFrames,
                                            double AnimLength, Base2D* Owner, Text ID, bool bIsLooping = false, Vector2 Pivot = {},
                                            Text Layer = "main")
    {
        return Load<SpriteComponent>(Owner, ID, Layer, Placement::At(Point, Size), Pivot, File, HFrames, VFrames, NumFrames, AnimLength,
                                     bIsLooping);
    }
    VideoComponent* LoadVideoFromPosition(Text File, Vector2 Point, Vector2 Size, Base2D* Owner, Text ID, bool bIsLooping = false,
                                          Vector2 Pivot = {}, Text Layer = "main")
    {
        return Load<VideoComponent>(Owner, ID, Layer, Placement::At(Point, Size), Pivot, File, bIsLooping);
    }

    // Placed by the screen, which also sets the pivot

    EmptyComponent* LoadEmptyComponent(Base2D* Owner, Text ID, Text Layer = "main")
    {
        // The first pair of braces is a Placement with its default values, the second an empty
        // pivot. Load still calls ResizeComponent, and does so before the caller holds the
        // pointer, so a component kind loaded this way has to bear being sized before its place is
        // set.
        return Load<EmptyComponent>(Owner, ID, Layer, {}, {});
    }
    ButtonRectTapComponent* LoadTapRectButtonWithCustomPosition(Base2D* Owner, TapHandler Handler, Text ID, Text Layer = "main")
    {
        return Load<ButtonRectTapComponent>(Owner, ID, Layer, {}, {}, Handler);
    }
    // The button is entered as an item target at once, before the caller has had a chance to place
    // it. Code that walks the screen's ItemRectComponents in between meets it with its default
    // placement.
    ButtonRectTapComponent* LoadItemRectButtonWithCustomPosition(Base2D* Owner, TapHandler Handler, Text ID, Text Layer = "main")
    {
        return AddItemTarget(Load<ButtonRectTapComponent>(Owner, ID, Layer, {}, {}, Handler));
    }
    ButtonRectDragComponent* LoadDragRectButtonWithCustomPosition(Base2D* Owner, DragHandler Handler, Text ID, Text Layer = "main")
    {
        return Load<ButtonRectDragComponent>(Owner, ID, Layer, {}, {}, Handler);
    }
    ButtonRectTextureComponent* LoadTextureButtonWithCustomPosition(Base2D* Owner, TapHandler Handler, Text ID, Text Layer = "main")
    {
        return Load<ButtonRectTextureComponent>(Owner, ID, Layer, {}, {}, Handler);
    }
    CircularTapComponent* LoadTapCircleButtonWithCustomPosition(Base2D* Owner, TapHandler Handler, Text ID, Text Layer = "main",
                                                                int NumberOfSides = 32)
    {
        // Only the number of sides is settled here. Unlike the Circle helper this leaves Way,
        // Point and Radius at their defaults, so the screen has to provide what it needs of them.
        return Load<CircularTapComponent>(Owner, ID, Layer, Placement{.NumberOfSides = NumberOfSides}, {}, Handler);
    }
    CircularDragComponent* LoadDragCircleButtonWithCustomPosition(Base2D* Owner, DragHandler Handler, Text ID, Text Layer = "main",
                                                                  int NumberOfSides = 32)
    {
        return Load<CircularDragComponent>(Owner, ID, Layer, Placement{.NumberOfSides = NumberOfSides}, {}, Handler);
    }
    // Takes no corners, so the placement keeps its default outline until the screen supplies one.
    PolygonTapComponent* LoadTapPolygonButtonWithCustomPosition(Base2D* Owner, TapHandler Handler, Text ID, Text Layer = "main")
    {
        return Load<PolygonTapComponent>(Owner, ID, Layer, {}, {}, Handler);
    }
    PolygonDragComponent* LoadDragPolygonButtonWithCustomPosition(Base2D* Owner, DragHandler Handler, Text ID, Text Layer = "main")
    {
        return Load<PolygonDragComponent>(Owner, ID, Layer, {}, {}, Handler);
    }
    ImageComponent* LoadImageWithCustomPosition(Text File, Base2D* Owner, Text ID, Text Layer = "main")
    {
        return Load<ImageComponent>(Owner, ID, Layer, {}, {}, File);
    }
    // Passes nothing behind the ID, so ImageComponent must stay constructible from an ID alone. No
    // file is chosen here; LoadImageWithCustomPosition is the variant that names one.
    ImageComponent* LoadEmptyImageWithCustomPosition(Base2D* Owner, Text ID, Text Layer = "main")
    {
        return Load<ImageComponent>(Owner, ID, Layer, {}, {});
    }
    SpriteComponent* LoadSpriteWithCustomPosition(Text File, int HFrames, int VFrames, int NumFrames, double AnimLength, Base2D* Owner,
                                                  Text ID, bool bIsLooping = false, Text Layer = "main")
    {
        return Load<SpriteComponent>(Owner, ID, Layer, {}, {}, File, HFrames, VFrames, NumFrames, AnimLength, bIsLooping);
    }
    SkeletonComponent* LoadSkeletonWithCustomPosition(Text File, Base2D* Owner, Text ID, Text Layer = "main")
    {
        return Load<SkeletonComponent>(Owner, ID, Layer, {}, {}, File);
    }
    VideoComponent* LoadVideoWithCustomPosition(Text File, Base2D* Owner, Text ID, bool bIsLooping = false, Text Layer = "main")
    {
        return Load<VideoComponent>(Owner, ID, Layer, {}, {}, File, bIsLooping);
    }
    MaskComponent* LoadMaskWithCustomPosition(Text File, Base2D* Owner, Text ID, Text Layer = "main")
    {
        return Load<MaskComponent>(Owner, ID, Layer, {}, {}, File);
    }
    // Font and Layer are both strings, and Font comes first. A call with Owner, ID, 40 and "front"
    // asks for a font named "front" and leaves the text on "main"; to set the layer, all the
    // arguments before it have to be given.
    TextRectComponent* LoadTextWithCustomPosition(Base2D* Owner, Text ID, int FontSize, Text Font = "default", bool bIsMultiline = false,
                                                  Text Layer = "main")
    {
        return Load<TextRectComponent>(Owner, ID, Layer, {}, {}, FontSize, Font, bIsMultiline);
    }
    RectContainerComponent* LoadRectContainerWithCustomPosition(Base2D* Owner, Text ID, Text Layer = "main")
    {
        return Load<RectContainerComponent>(Owner, ID, Layer, {}, {});
    }
    ColoredRectComponent* LoadColoredRectWithCustomPosition(Base2D* Owner, Text ID, Text Layer = "main")
    {
        return Load<ColoredRectComponent>(Owner, ID, Layer, {}, {});
    }
    BlendRectComponent* LoadBlendRectWithCustomPosition(Base2D* Owner, Text ID, Text Layer = "main")
    {
        return Load<BlendRectComponent>(Owner, ID, Layer, {}, {});
    }
    // The file follows the ID here, while the other loaders that take a file have it in front.
    // LUTFile and Layer are neighbouring strings, so swapping them compiles.
    LUTRectComponent* LoadLUTRectWithCustomPosition(Base2D* Owner, Text ID, Text LUTFile, Text Layer = "main")
    {
        return Load<LUTRectComponent>(Owner, ID, Layer, {}, {}, LUTFile);
    }
    EffectRectComponent* LoadEffectRectWithCustomPosition(Base2D* Owner, Text ID, Text Layer = "main")
    {
        return Load<EffectRectComponent>(Owner, ID, Layer, {}, {});
    }

    // Over the whole window

    VideoComponent* LoadFullscreenVideo(Text File, Base2D* Owner, Text ID, bool bIsLooping = false, Text Layer = "main")
    {
        // Way alone describes this placement, so there is no box, point or pivot to pass.
        // BaseVideo is used right after Load without a check and has to exist once the component
        // has been built and added.
        auto* Loaded = Load<VideoComponent>(Owner, ID, Layer, {.Way = Placement::Kind::FullScreen}, {}, File, bIsLooping);
        // Set only after Load, so nothing that happens during loading may depend on it. The other
        // video loaders leave this time as the component has it.
        Loaded->BaseVideo->SetStandInSeconds(0.0); // a missing one is skipped
        return Loaded;
    }

private:
    // Fields are named in the order in which Placement declares them, as C++ demands of designated
    // initialisers, so reordering them there breaks the build here and in the helpers below.
    // Fields left out keep their defaults.
    static Placement InBox(const Vector4QLM& Box) { return {.Way = Placement::Kind::Constraints, .Box = Box}; }
    // The -1.0 marks that no aspect ratio was given, as no real ratio is negative. The UI loaders
    // without an AR argument rely on this default.
    static Placement InInterface(const Vector4QLM& Box, double AR = -1.0)
    {
        return {.Way = Placement::Kind::Interface, .Box = Box, .TargetAR = AR};
    }
    // NumberOfSides comes straight from the caller and is not checked; an outline needs at least
    // three sides to enclose anything.
    static Placement Circle(Vector2 Centre, double Radius, int NumberOfSides)
    {
        return {.Way = Placement::Kind::Circle, .Point = Centre, .Radius = Radius, .NumberOfSides = NumberOfSides};
    }
    // The corners go in as the caller listed them, with no check of their number or order. Fewer
    // than three enclose no area that could be hit.
    static Placement Polygon(Vector2 Point, const std::vector<Vector2>& Corners)
    {
        return {.Way = Placement::Kind::Polygon, .Point = Point, .Corners = Corners};
    }

    // Returns its argument so that a loader can wrap it around Load. ParentNodeRef must already be
    // set, so it cannot be used on a component that is not yet on a screen. Existing entries are
    // not looked for: a second call for the same button would list it twice.
    static TapComponent* AddItemTarget(TapComponent* Target)
    {
        Target->ParentNodeRef->ItemRectComponents.push_back(Target);
        return Target;
    }
};
