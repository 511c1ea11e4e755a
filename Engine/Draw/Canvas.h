#pragma once

#include "Engine/Draw/Texture.h"
#include "Engine/Math/Colour.h"
#include "Engine/Math/Transform.h"
#include "Engine/Tree/Node.h"

#include <memory>
#include <optional>
#include <span>
#include <string>

// What a node inherits from those above it when it is drawn.
struct DrawState
{
    Transform Place;
    Colour Tint;
    Blend Mode = Blend::Normal;
    std::shared_ptr<Texture> Mask; // its alpha is a factor for what is drawn; nothing outside it
    Transform MaskPlace;           // from the canvas to the mask, whose corners are (0, 0) and (1, 1)
    std::optional<Rect> Clip;      // in canvas pixels
};

struct Vertex
{
    Vector2 Position; // in the node's coordinates
    Vector2 Source;   // in the texture, from (0, 0) to (1, 1)
    Colour Tint;
};

// Where a sketch card lies. In a scene only the lowest one is filled, and only where no picture lies below it; those above are
// see-through, so that nothing hides a puzzle. Those of the interface let a little of the scene through.
enum class CardPlace { Scene, Interface };

// What nodes draw themselves on: everything is given in the node's own coordinates and takes on its place, colour, blending and mask.
class Canvas
{
public:
    virtual ~Canvas() = default;

    virtual void Picture(const Texture& Source, Rect Target, Rect Part = {{0, 0}, {1, 1}}) = 0;
    virtual void Fill(Rect Target, Colour Filling) = 0;
    virtual void Outline(Rect Target, double Width, Colour Line) = 0;

    // Triangles, three vertices each. Without a texture they show their colours.
    virtual void Mesh(const Texture* Source, std::span<const Vertex> Vertices) = 0;

    // A card that stands in for missing art: an outline with a text that fits into it.
    virtual void Card(Rect Target, const std::string& Text, CardPlace Place = CardPlace::Scene) = 0;

    // Whether the texture's pixels can be drawn in this frame. If they may come late, nothing waits for them, and the frame is drawn
    // again soon.
    virtual bool Prepare(const Texture& Source, bool bMayComeLate) = 0;

    virtual const DrawState& GetState() const = 0;
};
