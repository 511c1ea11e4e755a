#pragma once

#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"

#include <array>

// An instrument that hangs beside the gun case and so releases one of its latches.
struct Instrument
{
    std::string Name; // of its picture
    std::string Key;  // of the progress
    std::string Item;
    std::string Spot;       // the peg that it belongs on
    std::string WrongThere; // what the character says when it doesn't fit a peg

    bool Hangs() const { return Is(Key, "placed"); }
};

// The views of the living room, and what several of them show.
class LivingRoomScene : public BaseAct3FarmhouseInteriorScenes
{
protected:
    using BaseAct3FarmhouseInteriorScenes::BaseAct3FarmhouseInteriorScenes;

    static inline const std::array<Instrument, 3> Instruments{{
        {"fiddle", "3_Fiddle", "item_fiddle", "Scene322FiddleSpot", "INGAMETEXT_1199"},
        {"banjo", "3_Banjo", "item_banjo", "Scene322BanjoSpot", "INGAMETEXT_1196"},
        {"lyre", "3_Lyre", "item_lyre", "Scene322LyreSpot", "INGAMETEXT_1197"},
    }};

    static bool IsCaseOpen() { return Is("3_GunCase", "open"); }

    // The instruments hang behind its door.
    void ShowGunCase()
    {
        for (const Instrument& Each : Instruments)
        {
            if (Each.Hangs()) { Picture(Each.Name); }
        }
        Picture("guncase_" + State("3_GunCase"));
        if (IsCaseOpen() && Is("3_Gun", "no")) { Picture("rifle"); }
    }

    // From afar, with the latches that still hold it.
    void ShowGunCaseWall(const std::string& Latch)
    {
        ShowGunCase();
        for (std::size_t Number = 0; Number < Instruments.size() && !IsCaseOpen(); ++Number)
        {
            if (!Instruments[Number].Hangs()) { Picture(Latch + std::to_string(Number)); }
        }
    }

    void ShowOpenStairDoor()
    {
        Picture("stairdoor_open");
        if (Is("3_WC", "no")) { Picture("wc"); }
        if (Is("3_WindupKey", "no")) { Picture("windupkey"); }
    }

    // On the chess table.
    void ShowPieces(const std::string& Pieces)
    {
        if (Is("3_ChessP", "placed", "solved")) { Picture(Pieces + "_" + State("3_ChessP")); }
    }
};
