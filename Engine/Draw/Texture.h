#pragma once

#include "Engine/Draw/Image.h"

#include <future>
#include <memory>
#include <optional>
#include <string>

// A picture as nodes draw it. Its size is known at once; its pixels are decoded in the background and come to the graphics card a few
// frames later. A missing file gives a texture too: it is drawn as a sketch card, in the proportions that the table of cards gives its
// name, so that the game can be played before its art exists.
class Texture
{
public:
    // The same file is held once, for as long as somebody uses it. Relative names are the game's own files.
    static std::shared_ptr<Texture> Load(const std::string& Path);
    static std::shared_ptr<Texture> FromImage(const Image& Pixels);

    ~Texture();
    Texture(const Texture&) = delete;

    const std::string& GetPath() const { return Path; }
    Vector2 GetSize() const { return Size; }
    bool IsMissing() const { return bMissing; }

    // Puts new pixels into a part of the texture, which must have been made by FromImage: letters and films change while they are shown.
    void Update(const Image& Part, IntPair Corner = {});

    // The rest is for the painter.

    // Whether the pixels are on the graphics card; whether they could be brought there without waiting.
    bool IsReady() const { return Handle != 0; }
    bool IsDecoded() const;
    void Upload() const;
    unsigned int GetHandle() const { return Handle; }
    bool IsOpaque() const { return bOpaque; }

private:
    struct Decoded
    {
        std::optional<Image> Pixels;
        bool bOpaque = false;
    };

    Texture() = default;
    void SendToCard(const Image& Pixels) const;

    std::string Path;
    Vector2 Size;
    bool bMissing = false;
    mutable std::future<Decoded> Pending;
    mutable unsigned int Handle = 0;
    mutable bool bOpaque = false;
};
