#pragma once

#include "Engine/Draw/Image.h"

#include <theora/theoradec.h>

#include <filesystem>
#include <fstream>

// Reads the pictures of an Ogg Theora file, one after another. Sound in the file is left out.
class FilmFile
{
public:
    explicit FilmFile(const std::filesystem::path& Path);
    ~FilmFile();
    FilmFile(const FilmFile&) = delete;

    std::int64_t GetFrameCount() const { return FrameCount; } // 0: this is no film
    double GetFrameRate() const { return static_cast<double>(Info.fps_numerator) / Info.fps_denominator; }
    IntPair GetSize() const { return {static_cast<int>(Info.pic_width), static_cast<int>(Info.pic_height)}; }

    // False at the end of the film and where it is damaged.
    bool ReadFrame();
    void Rewind();

    // The picture read last. The target has the film's size.
    void CopyFrame(Image& Target) const;

private:
    bool ReadHeaders();
    std::int64_t CountFrames();
    bool ReadPage(ogg_page& Page);
    bool ReadPacket(ogg_packet& Packet);

    std::ifstream File;
    ogg_sync_state Pages{};
    ogg_stream_state Packets{};
    th_info Info;
    th_dec_ctx* Decoder = nullptr;
    std::int64_t FrameCount = 0;
};
