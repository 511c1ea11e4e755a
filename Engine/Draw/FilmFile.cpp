/*
 * Picks the first Theora stream out of an Ogg file and decodes it picture by picture. Bytes go
 * from the file into Pages, whole pages from there into Packets, and packets into the decoder,
 * whose latest picture CopyFrame turns into RGBA. The constructor reads the headers first, since
 * counting frames needs the decoder, and then rewinds, because counting leaves the file at its
 * end. If the headers fail, the frame count stays 0 and there is no decoder to read with.
 */
#include "Engine/Draw/FilmFile.h"

#include <algorithm>

FilmFile::FilmFile(const std::filesystem::path& Path) : File(Path, std::ios::binary)
{
    ogg_sync_init(&Pages);
    th_info_init(&Info);
    if (ReadHeaders())
    {
        FrameCount = CountFrames();
        Rewind();
    }
}

FilmFile::~FilmFile()
{
    th_decode_free(Decoder);
    th_info_clear(&Info);
    ogg_stream_clear(&Packets);
    ogg_sync_clear(&Pages);
}

// The next whole page of the file; what is damaged in between is passed over.
bool FilmFile::ReadPage(ogg_page& Page)
{
    while (ogg_sync_pageout(&Pages, &Page) != 1)
    {
        constexpr int BlockSize = 1 << 16;
        File.read(ogg_sync_buffer(&Pages, BlockSize), BlockSize);
        // A short last block is still used; only a read that brings nothing ends the search.
        if (File.gcount() == 0)
        {
            return false;
        }
        ogg_sync_wrote(&Pages, File.gcount());
    }
    return true;
}

// False at the end, and where a part of the film is missing.
bool FilmFile::ReadPacket(ogg_packet& Packet)
{
    int Found = 0;
    // A gap gives -1, which ends the loop too; the next call goes on behind it.
    while ((Found = ogg_stream_packetout(&Packets, &Packet)) == 0)
    {
        ogg_page Page;
        if (!ReadPage(Page))
        {
            return false;
        }
        ogg_stream_pagein(&Packets, &Page); // refuses pages that belong to the sound
    }
    return Found == 1;
}

bool FilmFile::ReadHeaders()
{
    th_comment Comment;
    th_comment_init(&Comment);
    th_setup_info* Setup = nullptr;
    ogg_packet Packet;
    int Result = 0;

    // Each stream begins with a page of its own.
    ogg_page Page;
    while (Result <= 0 && ReadPage(Page) && ogg_page_bos(&Page))
    {
        // Frees what the stream tried before had allocated; the first time the state is all zero.
        ogg_stream_clear(&Packets);
        ogg_stream_init(&Packets, ogg_page_serialno(&Page));
        ogg_stream_pagein(&Packets, &Page);
        Result = ogg_stream_packetout(&Packets, &Packet) == 1 ? th_decode_headerin(&Info, &Comment, &Setup, &Packet) : 0;
    }
    // A header gives a positive result, the first picture's packet 0. That packet is used up here,
    // and only Rewind brings it back.
    while (Result > 0)
    {
        Result = ReadPacket(Packet) ? th_decode_headerin(&Info, &Comment, &Setup, &Packet) : TH_EBADHEADER;
    }

    constexpr unsigned int LargestSide = 4096;
    // Result may also be 0 if no stream was Theora, but then Setup is still null.
    if (Result == 0 && Setup && Info.fps_numerator > 0 && Info.fps_denominator > 0 &&
        std::max(Info.frame_width, Info.frame_height) <= LargestSide)
    {
        Decoder = th_decode_alloc(&Info, Setup);
    }
    th_setup_free(Setup);
    th_comment_clear(&Comment);
    return Decoder;
}

// The number of the last frame stands on the last page on which one ends.
std::int64_t FilmFile::CountFrames()
{
    File.clear();
    File.seekg(0, std::ios::end);
    const std::streamoff FileSize = File.tellg();
    ogg_int64_t Last = -1;
    // Reads the last 128 KiB, then 512 KiB, then 2 MiB and so on, until a frame number turns up or
    // the whole file was read.
    for (std::streamoff Tail = 1 << 17; Last < 0; Tail *= 4)
    {
        File.clear();
        File.seekg(std::max<std::streamoff>(FileSize - Tail, 0));
        ogg_sync_reset(&Pages);
        for (ogg_page Page; ReadPage(Page);)
        {
            if (ogg_page_serialno(&Page) == Packets.serialno)
            {
                // A page on which no packet ends has the position -1 and changes nothing. If Last
                // stays -1, the count is 0.
                Last = std::max<ogg_int64_t>(Last, ogg_page_granulepos(&Page));
            }
        }
        if (Tail >= FileSize)
        {
            break;
        }
    }
    return th_granule_frame(Decoder, Last) + 1;
}

void FilmFile::Rewind()
{
    File.clear();
    File.seekg(0);
    ogg_sync_reset(&Pages);
    ogg_stream_reset(&Packets);
}

bool FilmFile::ReadFrame()
{
    ogg_packet Packet;
    do
    {
        if (!ReadPacket(Packet))
        {
            return false;
        }
    } while (th_packet_isheader(&Packet));
    // An empty packet repeats the last picture and gives a positive result, so it counts as a
    // frame.
    return th_decode_packetin(Decoder, &Packet, nullptr) >= 0;
}

void FilmFile::CopyFrame(Image& Target) const
{
    th_ycbcr_buffer Planes;
    th_decode_ycbcr_out(Decoder, Planes);
    const int AcrossShift = Info.pixel_fmt == TH_PF_444 ? 0 : 1; // the colours may have half as many columns and rows
    const int DownShift = Info.pixel_fmt == TH_PF_420 ? 1 : 0;
    const auto ToByte = [](int Value) { return static_cast<std::uint8_t>(std::clamp(Value >> 8, 0, 255)); };
    for (int Y = 0; Y < Target.Height; ++Y)
    {
        // The colour row is halved after the offset is added: with pic_y 1, the first two rows are
        // 1 and 2 and take colour rows 0 and 1.
        const int Row = Y + static_cast<int>(Info.pic_y);
        const std::uint8_t* Bright = Planes[0].data + Row * Planes[0].stride;
        const std::uint8_t* Blue = Planes[1].data + (Row >> DownShift) * Planes[1].stride;
        const std::uint8_t* Red = Planes[2].data + (Row >> DownShift) * Planes[2].stride;
        std::uint8_t* Pixel = Target.At(0, Y);
        for (int X = 0; X < Target.Width; ++X, Pixel += 4)
        {
            const int Column = X + static_cast<int>(Info.pic_x);
            // The factors are 256 times too large, and 128 rounds the later shift. Without colour,
            // 16 gives 0 and 235 gives 65390 >> 8 = 255; 255 would give 278, hence the clamping.
            const int Grey = 298 * (Bright[Column] - 16) + 128;
            const int BlueShift = Blue[Column >> AcrossShift] - 128;
            const int RedShift = Red[Column >> AcrossShift] - 128;
            Pixel[0] = ToByte(Grey + 409 * RedShift);
            Pixel[1] = ToByte(Grey - 100 * BlueShift - 208 * RedShift);
            Pixel[2] = ToByte(Grey + 516 * BlueShift);
            Pixel[3] = 255;
        }
    }
}
