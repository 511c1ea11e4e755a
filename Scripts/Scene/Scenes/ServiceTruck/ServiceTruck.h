#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"

// The service truck in the radio compound. Each view of it is drawn in layers: its body, fallen on a flat wheel, on the jack or whole, and
// what is on it.
class ServiceTruck
{
public:
    static std::string GetBody()
    {
        return Is("3_Wheel", "placed") ? "trucknormal" : Is("3_Jack", "placed2") ? "truckjacked" : "truckfallen";
    }

    // For Build, with those parts that the view has pictures of.
    static void Show(BuiltScene& View, const std::vector<std::string>& Parts, const FadeLook& Fades = {})
    {
        View.Picture(GetBody(), {.Fades = Fades});
        ShowParts(View, GetBody(), Parts, Fades);
    }

    static void ShowParts(BuiltScene& View, const std::string& Body, const std::vector<std::string>& Parts, const FadeLook& Fades = {})
    {
        for (const std::string& Part : Parts)
        {
            if (Has(Part)) { View.Picture(Body + "_" + Part, {.Fades = Fades}); }
        }
    }

    // After each step of its repair, which is among the objectives once the player has seen from the tower where to go.
    static void NoteRepair(BuiltScene& View)
    {
        if (Is("3_SeenSS", "yes")) { View.UpdateObjectiveText(true, true); }
    }

private:
    static bool Has(const std::string& Part)
    {
        if (Part == "wheel") { return !Is("3_Wheel", "placed") && !Is("3_STWheel", "off"); }
        if (Part == "hose") { return Is("3_Hose", "no"); }
        if (Part == "gascap") { return Is("3_STGas", "on", "filled"); }
        if (Part == "hoodopen") { return Is("3_STHood", "2"); }
        return Part == "hood" + State("3_STHood");
    }
};
