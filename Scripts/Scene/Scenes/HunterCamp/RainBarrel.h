#pragma once

#include <string>

// The rain barrel: with its spigot fitted and the kettle beneath, the kettle can be filled.
class RainBarrel
{
public:
    // As the progress knows them.
    RainBarrel(const std::string& Spigot, const std::string& PassedKettle) : bHasSpigot(Spigot == "placed"), Kettle(PassedKettle) {}

    bool HasSpigot() const { return bHasSpigot; }
    bool IsKettleBeneath() const { return Kettle == "placed1" || Kettle == "filled"; }
    bool IsKettleFull() const { return Kettle == "filled"; }
    bool CanPlaceKettle() const { return Kettle == "no" || Kettle == "yes"; }
    bool CanFill() const { return bHasSpigot && Kettle == "placed1"; }

private:
    const bool bHasSpigot;
    const std::string Kettle;
};
