#pragma once

#include "Engine/Draw/Image.h"

#include <memory>
#include <string>

class Node;
class Window;

// Draws trees of nodes through OpenGL. Without a display it draws nothing, and pictures are still known by their sizes.
class Painter
{
public:
    explicit Painter(Window& PassedTarget);
    ~Painter();
    Painter(const Painter&) = delete;

    // Whether the node can be shown without waiting for a picture. What it lacks is asked for.
    bool HasPicturesOf(const Node& Start);

    // Draws the node with all below it into the window.
    void DrawToWindow(Node& Start);

    // Draws the node with all below it into a picture of the window's size, within this call and with every picture loaded.
    Image DrawToImage(Node& Start);

    // The graphics adapter's name, vendor and version, a line each.
    std::string GetAdapter() const;

private:
    struct Inner; // everything that knows OpenGL

    Window& Target;
    std::unique_ptr<Inner> Held; // none without a display
};
