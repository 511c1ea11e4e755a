#include "Tools/Foley/Guitar.h"
#include "Tools/Foley/Noises.h"
#include "Tools/Foley/Recipes.h"

// Played to the pictures that tell a story as long as its film is missing. Each line lasts as long as one of them.

// The home screen's tune, as far as it is remembered
static Sound Previously()
{
    return Guitar(150.0, 3, R"(
        x02210 Ae0 - - - B1 -       x2003x AB3 - - G - - - -
        x3321x AB1 - - - G2 -       022000 EB0 - G - - B - - - -
        xx0211 DG2 - - - B1 -       032010 Ee3 - D G e0 -  3x000x EB3 - - B1 B0 - - -
        x02210 AG2 - - D - -        x02200 A - - - B0 - - - - - - -
        x32010 Ae0 - e1 - Ge3 -     022100 EDGBe4 - - - - -)");
}

static Sound LoggingCamp()
{
    return Guitar(150.0, 0, R"(
        - - xx0232 De5 - - G e2 -   3x0003 EBe3 - D G - - - -)");
}

static Sound WayToTheFarm()
{
    return Guitar(180.0, 0, R"(
        - - - x32010 A - G          Ae0 - e1 - Ge3 -
        x0x555 Ae5 - G B G -        x20033 Ae3 - De1 - GB3 -
        xx3210 De0 - G B - -        DGBe0 - - - - -)");
}

static Sound RoadToTheFire()
{
    return Guitar(150.0, 0, R"(
        - - - x02210 Ae0 - - - B1 - -
        x2003x AB3 - - G -          x3321x AB1 - - G2 -     022000 EB0 - - -
        xx0211 DG2 - - - B1 -       032010 Ee3 - - - e0 -   - - - -
        3x000x EB3 - B1 - B0 - - -  EB3 - B1 - - - - -
        x32010 Ae0 - e1 - Ge3 -     x0x555 Ae5 - - G - - - - -
        x20033 Ae3 - e1 - B3 - - -
        x02210 AB1 - B3 - e0 -      xx0231 De1 - - G - B - - -
        x32010 Ae0 - D G e3 -       - - - - - -
        022000 Ee0 - D G e3 -       - - - EB0 - - - - -
        x02210 AG2 - - - - -        A - - - - -
        020100 EB0 - - - - - - - - -
        xxxxxx - - - - - - -
        x02210 Ae0 - - - B1 -       x2003x AB3 - - - -      022100 EGB0 - - - -)");
}

// It drives off, and is heard again when the story has caught up with it. It brakes as soon as somebody stands too close.
static Sound Truck()
{
    const Sound Leaves = Motor(Curve(30.0, 1.2, 32.0, 3.0, 66.0, 3.5, 42.0, 6.0, 68.0, 6.6, 48.0, 11.0, 60.0), 11.0);
    const Sound Drives = Below(Motor(Curve(56.0, 5.2, 58.0, 9.2, 38.0, 10.9, 20.0), 10.9), 1500.0);
    const Sound Road = Below(Rustle(1500.0, 10.9, 4.0), 900.0);
    const Sound Skid = Crackle(Curve(600.0, 1.7, 150.0), 1.7) * 0.6 + Below(Rustle(1500.0, 1.7, 5.0), Curve(1800.0, 1.7, 700.0)) +
                       Below(Rustle(1500.0, 1.7, 3.0), 7000.0) * 0.25;
    return Shape(Leaves, Curve(1.0, 2.5, 1.5, 5.0, 0.7, 11.0, 0.0)) +
           Later(50.3, Shape(Drives + Road * 0.15, Curve(0.0, 0.3, 0.8, 5.2, 1.0, 9.2, 0.7))) +
           Later(59.5, Shape(Skid, Curve(0.0, 0.15, 3.6, 1.7, 3.4)));
}

// The fire is far at first, then close, and the furnace roars. Darkness swallows all, and the tune begins anew.
static Sound NightRoad()
{
    const Sound Heard = Recorded(RoadToTheFire()) +
                        Later(34.0, Shape(Fire(18.5), Curve(0.0, 5.0, 1.5, 10.0, 1.5, 10.5, 3.0, 16.1, 3.0, 16.4, 0.0))) + InFront(Truck);
    return Shape(Heard, Curve(1.0, 61.2, 1.0, 61.24, 0.0, 62.2, 0.0, 62.24, 1.0));
}

const Recipes Films = {
    {"recap_", "cinematic", [] { return Recorded(Previously()); }, 0.5, true},
    {"act2_cinematic_", "intro", [] { return Recorded(LoggingCamp()); }, 0.3, true},
    {"act2_cinematic_", "outro", [] { return Recorded(WayToTheFarm()); }, 0.35, true},
    {"act3_cinematic_", "outro", NightRoad, 1.1, true},
};
