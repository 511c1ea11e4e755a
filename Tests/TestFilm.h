/*
 * Encodes pictures with libtheora and packs them into an Ogg stream, which goes to disk page by
 * page. The header packets come first, then the frames in order, and at the end whatever the
 * stream still holds. One encoder, one stream and one packet serve all the steps, so the order of
 * the calls is fixed.
 */
#pragma once

#include "Engine/Math/Vector2.h"

#include <theora/theoraenc.h>

#include <filesystem>
#include <fstream>
#include <functional>
#include <vector>

// Writes a grey Ogg Theora film of 25 frames a second. Paint gives the brightness of a point, from 16 (black) to 235 (white).
inline void WriteFilm(const std::filesystem::path& Path, IntPair Size, int FrameCount,
                      const std::function<int(int Frame, int X, int Y)>& Paint)
{
    // Theora codes blocks of 16 by 16 points, so a length of 100 becomes 112, while 96 stays 96.
    const auto Round = [](int Length) { return (Length + 15) / 16 * 16; };
    th_info Info;
    th_info_init(&Info);
    Info.frame_width = Round(Size.X);
    Info.frame_height = Round(Size.Y);
    Info.pic_width = Size.X;
    Info.pic_height = Size.Y;
    Info.fps_numerator = 25;
    Info.fps_denominator = 1;
    Info.pixel_fmt = TH_PF_420;
    Info.quality = 48;

    std::ofstream File(Path, std::ios::binary);
    ogg_stream_state Stream;
    ogg_stream_init(&Stream, 1);
    ogg_packet Packet;
    const auto WritePages = [&](auto TakePage) {
        for (ogg_page Page; TakePage(&Stream, &Page);)
        {
            // The page points into the stream's own memory, so it is written before the next one
            // is taken.
            File.write(reinterpret_cast<const char*>(Page.header), Page.header_len);
            File.write(reinterpret_cast<const char*>(Page.body), Page.body_len);
        }
    };

    th_enc_ctx* Encoder = th_encode_alloc(&Info);
    th_comment Comment;
    th_comment_init(&Comment);
    while (th_encode_flushheader(Encoder, &Comment, &Packet) > 0)
    {
        ogg_stream_packetin(&Stream, &Packet);
        // Flushing closes a page even if it isn't full, so the first frame begins on a page of its
        // own, as Ogg Theora demands.
        WritePages(ogg_stream_flush);
    }

    const int Width = Info.frame_width;
    const int Height = Info.frame_height;
    std::vector<unsigned char> Bright(Width * Height);
    // 128 means no colour. In 4:2:0 a colour plane has half the width and height, and both planes
    // can share this one.
    std::vector<unsigned char> Colourless(Width * Height / 4, 128);
    for (int Frame = 0; Frame < FrameCount; ++Frame)
    {
        for (int Index = 0; Index < Width * Height; ++Index)
        {
            // Paint is also asked for points in the padding, beyond Size.
            Bright[Index] = static_cast<unsigned char>(Paint(Frame, Index % Width, Index / Width));
        }
        th_ycbcr_buffer Planes = {{Width, Height, Width, Bright.data()},
                                  {Width / 2, Height / 2, Width / 2, Colourless.data()},
                                  {Width / 2, Height / 2, Width / 2, Colourless.data()}};
        th_encode_ycbcr_in(Encoder, Planes);
        while (th_encode_packetout(Encoder, Frame + 1 == FrameCount, &Packet) > 0)
        {
            ogg_stream_packetin(&Stream, &Packet);
            // This gives out full pages only; the last flush brings the rest.
            WritePages(ogg_stream_pageout);
        }
    }
    WritePages(ogg_stream_flush);

    th_encode_free(Encoder);
    th_comment_clear(&Comment);
    th_info_clear(&Info);
    ogg_stream_clear(&Stream);
}
