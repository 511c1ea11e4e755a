/*
 * Builds the sounds of doors, boxes, drawers, hatches, latches and a truck's panels out of knocks,
 * snaps, scrapes and creaks. Small helpers describe one movement each, such as a hinge turning or
 * a bolt being thrown, and the recipes in the table at the end join them to direct calls of the
 * basic noises. Later sets when a part begins, in seconds, a factor weighs it against the others,
 * and + lays the parts over each other. The helpers keep nothing between calls and share only
 * Chance, so a recipe that draws from it can come out a little different each time.
 */
#include "Tools/Foley/Noises.h"
#include "Tools/Foley/Recipes.h"

namespace
{
// A hinge comes off with a crack, then creaks or, when it slips faster, sings, and cracks again as it comes to rest.
Sound Turn(const Body& Joint, double SlipsPerSecond, double Seconds)
{
    // Held in a local because the curve needs the same moment twice, for the end of the slow creak
    // and for the leap to the fast pace 0.01 s later. For a turn of 0.5 s it lies between 0.04 and
    // 0.1 s.
    const double Starts = Seconds * Chance.Real(0.08, 0.2);
    // The ranges keep the curve's times in rising order: the slip starts by 0.2 of Seconds at the
    // latest and ends no sooner than 0.5. After the end there must still be room for the 0.02 s of
    // slowing down, and a quarter of Seconds covers that only if Seconds is above 0.08. The
    // shortest turn asked for here is 0.3 s, where the slowing is over by 0.245 s.
    const double Ends = Seconds * Chance.Real(0.5, 0.75);
    // Paces and times alternate, beginning and ending with a pace. The slip enters and leaves at
    // 0.6 to 1.0 of SlipsPerSecond and touches the full value once, at a random moment between.
    // With 50 slips that is 30 to 50, still above the 22 before and the 25 after; much below 40
    // the middle could sink under them, and the hinge would no longer seem to slip.
    const Curve Pace(18.0, Starts, 22.0, Starts + 0.01, SlipsPerSecond * Chance.Real(0.6, 1.0), Chance.Real(Starts + 0.01, Ends),
                     SlipsPerSecond, Ends, SlipsPerSecond * Chance.Real(0.6, 1.0), Ends + 0.02, 25.0, Seconds, 14.0);
    // The curve's last time is Seconds as well, so the pace is laid down for the whole length of
    // the creak.
    return Creak(Joint, Pace, Seconds);
}

// Somewhere in the house a door moves in the draught, and back.
Sound Draught(double SlipsPerSecond)
{
    // When the door starts to move back. It is drawn once, since it sets both the length of the
    // first turn and the start of the second.
    const double Back = Chance.Real(0.6, 1.0);
    // The first turn stops 0.1 s before Back, which leaves a short rest between the two. The way
    // back is slower and weaker and lasts 0.6 s, so both together take 1.2 to 1.6 s. Each call of
    // Turn draws its own moments, so the second isn't a mere copy of the first. Below is applied
    // last and so takes in the room as well as the hinge.
    return Below(InRoom(Turn(Hinge, SlipsPerSecond, Back - 0.1) + Later(Back, Turn(Hinge, SlipsPerSecond * 0.8, 0.6) * 0.6), 0.6, 0.6),
                 2500.0);
}

// The bolt is thrown, and what it is in sounds with it.
Sound Unlock(const Body& Used, const Body& Thing, double Seconds)
{
    // Seconds goes to Snap and is also the delay of the knock, so a slower bolt moves the knock
    // back with it. Unlock(Lock, Door, 0.06) lets the door answer at 0.06 s, at 0.7 of its
    // strength.
    return Snap(Used, Seconds) + Later(Seconds, Hit(Thing) * 0.7);
}

// Its teeth pass the pins, until it stops.
Sound PutKeyIn()
{
    // The pace climbs from 40 to 90 while the key slides in. The three 0.12 belong together: the
    // curve's end, the rattle's length and the moment the key strikes the lock. Recipes that go on
    // to Unlock wait 0.2 or 0.25 s, so the bolt moves after the key has stopped; a longer rattle
    // needs longer waits there.
    return Rattle(Latch, Curve(40.0, 0.12, 90.0), 0.12) * 0.25 + Later(0.12, Hit(Lock) * 0.35);
}

// A handle is pressed, the latch gives, and the door leaves its frame, which knocks once more.
Sound Open(double Seconds, double Heaviness)
{
    // A copy for this call; Door itself is constexpr and stays as it is. A Heaviness below 1 is
    // allowed too, as in the recipe that passes 0.7.
    const Body Leaf = Bigger(Door, Heaviness);
    // Seconds is the time until the latch gives, not the length of the whole. With 0.16 and 1.4
    // the handle's snap gets 0.064 s, the latch and the door sound together at 0.16 s, and the
    // last knock falls between 0.21 and 0.25 s. Heaviness also serves as the softness of the
    // blows, and is doubled for the last one, which is therefore duller as well as weaker.
    return Snap(Latch, Seconds * 0.4) * 0.4 + Later(Seconds, Snap(Latch, 0.03) * 0.5 + Hit(Leaf, Heaviness)) +
           Later(Seconds + Chance.Real(0.05, 0.09), Hit(Leaf, Heaviness * 2.0) * 0.4);
}

// A door that is locked gives a little and no more.
Sound Shake(double Softness)
{
    // The lock takes up its play first, the door follows 0.015 s later, and the lock falls back
    // after 0.05 to 0.06 s. One Softness governs all three. Recipes repeat the shake at least 0.13
    // s apart, so these knocks don't run into the next, and make each repeat softer and weaker
    // than the one before, like a hand giving up.
    return Hit(Lock, Softness) * 0.5 + Later(0.015, Hit(Door, Softness)) + Later(Chance.Real(0.05, 0.06), Hit(Lock, Softness) * 0.3);
}

// Comes loose with a light knock, slides for Seconds, and then what is in it comes to rest. One
// body serves for all of it, so Thing decides whether the drawer is of wood or metal.
Sound Drawer(const Body& Thing, double Seconds)
{
    // The knock and the scrape begin together; only the settling waits for Seconds. It adds its
    // own 0.12 s, so a drawer of 0.6 s is heard for longer than that.
    return Hit(Thing) * 0.3 + Scrape(Thing, Seconds) * 0.5 + Later(Seconds, Settle(Thing, 0.12));
}
}

// A row holds the beginning of a name, its endings parted by spaces, and a function that makes the
// sound. Since it is a function and not a finished Sound, nothing is mixed and nothing drawn from
// Chance while the table is built. Endings share a row only if all else is equal: creaks 1 4 and 2
// 3 have the same function but need two rows for their different last number.
const Recipes Doors = {
    // Boxes
    {"sfx_box_cardboard_", "01", [] { return Indoors(Scrape(Card, 0.35) * 0.7 + Later(0.3, Settle(Card, 0.15))); }},
    {"sfx_box_opentoolbox_", "01",
     [] {
         // Delays add up when nested: the lid lands at 0.4 s, just as the hinge's 0.3 s from 0.1 s
         // are over, and the latch starts to shake at 0.42 s.
         return Outdoors(Snap(Panel, 0.05) + Later(0.1, Turn(Hinge, 110.0, 0.3) * 0.3) +
                         Later(0.4, Hit(Panel) + Later(0.02, Settle(Latch, 0.2) * 0.2)));
     }},
    {"sfx_box_slide_", "01", [] { return Outdoors(Scrape(Panel, 0.5) * 0.8 + Later(0.48, Hit(Panel, 2.0) * 0.5)); }},
    {"sfx_box_tackle_", "01",
     [] { return Outdoors(Snap(Latch) + Later(0.2, Hit(Lid)) + Later(0.22, Rattle(Latch, Curve(40.0, 0.3, 0.0), 0.3) * 0.2)); }},

    // Doors
    {"sfx_door_barn_", "01",
     [] {
         // Bars, scrape and hinge start at once. The scrape and the hinge are both given 0.5 s,
         // which is also when the door strikes, so a change to one length means changing all
         // three.
         return Outdoors(Settle(Bars, 0.15) * 0.3 + Scrape(Door, 0.5) * 0.6 + Turn(Hinge, 50.0, 0.5) * 0.3 + Later(0.5, Hit(Door, 2.0)));
     }},
    {"sfx_door_car_", "01", [] { return Outdoors(Snap(Panel, 0.05) * 0.6 + Later(0.55, Hit(Plate, 1.5) + Snap(Lock, 0.02) * 0.6)); }, 1.6},
    {"sfx_door_carunlock_", "01", [] { return Outdoors(PutKeyIn() + Later(0.2, Unlock(Latch, Panel, 0.04))); }},
    {"sfx_door_carunlock_", "02 02_1", [] { return Outdoors(Snap(Panel, 0.05) + Later(0.13, Snap(Panel) * 0.6)); }, 1.6},
    {"sfx_door_close_", "04", [] { return Indoors(Hit(Door, 1.5) * 0.5 + Later(0.04, Hit(Door) + Snap(Latch, 0.03) * 0.5)); }, 2.2},
    {"sfx_door_creak_01_", "1 4", [] { return Draught(Chance.Real(80.0, 130.0)); }, 1.6},
    {"sfx_door_creak_01_", "2 3", [] { return Draught(Chance.Real(80.0, 130.0)); }, 0.65},
    {"sfx_door_creak_02_", "1", [] { return Draught(Chance.Real(150.0, 260.0)); }},
    {"sfx_door_creak_02_", "2", [] { return Draught(Chance.Real(150.0, 260.0)); }, 0.35},
    {"sfx_door_fenceopen_", "01",
     [] { return Outdoors(Snap(Bars) * 0.6 + Later(0.06, Settle(Bars, 0.3) * 0.3 + Turn(Spindle, 90.0, 0.5) * 0.6)); }, 2.2},
    {"sfx_door_gate_", "01", [] { return Outdoors(Snap(Bars, 0.05) + Later(0.05, Settle(Bars, 0.4) * 0.4 + Hit(Panel))); }},
    {"sfx_door_locked_", "01", [] { return Indoors(Snap(Lock) * 0.6 + Later(0.07, Shake(1.0)) + Later(0.2, Shake(1.3) * 0.6)); }},
    {"sfx_door_locked_", "02", [] { return Indoors(Shake(0.8) + Later(0.13, Shake(1.0) * 0.7) + Later(0.28, Shake(1.3) * 0.5)); }},
    {"sfx_door_locker_", "03", [] { return Indoors(Hit(Panel) + Later(0.05, Settle(Panel, 0.25) * 0.5)); }},
    {"sfx_door_metalopen_", "04", [] { return Indoors(Snap(Panel, 0.05) + Later(0.1, Hit(Panel, 2.0))); }},
    {"sfx_door_metalsqueak_", "01", [] { return Outdoors(Turn(Spindle, 520.0, 0.7)); }},
    {"sfx_door_metalsqueak_02_", "1", [] { return Outdoors(Turn(Spindle, Chance.Real(650.0, 850.0), 0.47)); }},
    {"sfx_door_metalsqueak_02_", "2", [] { return Outdoors(Turn(Spindle, Chance.Real(650.0, 850.0), 0.6)); }},
    {"sfx_door_open_", "02", [] { return Indoors(Open(0.16, 1.4)); }},
    {"sfx_door_open_", "04", [] { return Indoors(Open(0.14, 0.7)); }},
    {"sfx_door_open_", "05", [] { return Indoors(Open(0.08, 1.0)); }},
    {"sfx_door_open_", "06", [] { return Indoors(Open(0.11, 1.2)); }},
    {"sfx_door_open_", "08", [] { return Indoors(Open(0.05, 1.5)); }, 2.2},
    {"sfx_door_open_", "09", [] { return Outdoors(Unlock(Lock, Door, 0.06) + Later(0.16, Settle(Lock, 0.1) * 0.3)); }},
    {"sfx_door_squeak_", "01", [] { return Indoors(Turn(Hinge, 130.0, 0.75)); }},
    {"sfx_door_squeak_", "02", [] { return Outdoors(Turn(Hinge, 70.0, 0.8)); }},
    {"sfx_door_squeak_", "03", [] { return Indoors(Turn(Hinge, 620.0, 0.6)); }},
    {"sfx_door_squeak_", "04", [] { return Indoors(Turn(Hinge, 440.0, 0.9)); }},
    {"sfx_door_squeak_", "05", [] { return Indoors(Turn(Hinge, 190.0, 0.4)); }, 1.6},
    {"sfx_door_squeak_", "06", [] { return Outdoors(Turn(Hinge, 580.0, 0.65)); }, 0.65},
    {"sfx_door_squeak_", "07", [] { return Indoors(Turn(Hinge, 95.0, 0.6)); }},
    {"sfx_door_squeak_", "08", [] { return Indoors(Turn(Hinge, 330.0, 0.65)); }},
    {"sfx_door_squeak_", "09", [] { return Outdoors(Turn(Hinge, 780.0, 0.5)); }, 1.6},
    {"sfx_door_squeak_", "10", [] { return Outdoors(Turn(Hinge, 90.0, 0.55)); }, 1.6},
    {"sfx_door_squeak_", "11", [] { return Indoors(Turn(Hinge, 160.0, 0.6)); }},
    {"sfx_door_unlock_", "01", [] { return Indoors(PutKeyIn() + Later(0.25, Unlock(Lock, Door, 0.1))); }, 0.65},
    {"sfx_door_unlock_", "03", [] { return Indoors(Unlock(Lock, Door, 0.05)); }},
    {"sfx_door_unlock_", "04", [] { return Indoors(Unlock(Lock, Door, 0.12)); }},
    {"sfx_door_unlock_", "05", [] { return Indoors(Unlock(Lock, Lid, 0.08)); }},
    {"sfx_door_unlock_", "06", [] { return Indoors(PutKeyIn() + Later(0.2, Unlock(Latch, Door, 0.07))); }},
    {"sfx_misc_fenceopen_", "01",
     [] {
         // Repeat gets a function, which lets each strike draw its own strength between 0 and 0.2;
         // a finished Hit would make them all alike.
         const Sound Mesh = Repeat(35.0, 2.4, 1.0, [] { return Hit(Steel) * Chance.Real(0.0, 0.2); });
         // Rises for 0.4 s, holds at 0.5 and is back at nothing at 2.4 s, where the murmur ends,
         // so that it is neither cut in nor cut off.
         const Sound Wheels = Shape(Below(Murmur(2.4), 1500.0), Curve(0.0, 0.4, 0.5, 2.1, 0.5, 2.4, 0.0));
         // The gate strikes 0.05 s before the mesh and the wheels end, so no gap opens before the
         // blow. The 0.3 weakens only the bars, not the iron.
         return Mesh + Wheels + Later(2.35, Hit(Iron, 3.0) + Settle(Bars, 0.4) * 0.3);
     }},

    // Drawers
    {"sfx_drawer_metal_", "01", [] { return Indoors(Drawer(Panel, 0.4)); }, 1.6},
    {"sfx_drawer_open_", "02", [] { return Indoors(Drawer(Lid, 0.6)); }},
    {"sfx_drawer_open_", "03", [] { return Indoors(Settle(Latch, 0.08) * 0.3 + Later(0.05, Drawer(Door, 0.55))); }},
    {"sfx_drawer_open_", "04", [] { return Indoors(Drawer(Lid, 0.3)); }, 1.6},
    {"sfx_drawer_open_", "05", [] { return Indoors(Drawer(Lid, 0.25)); }, 2.2},

    // Hatches, lids and small doors
    {"sfx_hatch_hit_01_", "1", [] { return Indoors(Hit(Door) + Hit(Lid) * 0.7 + Later(0.06, Settle(Lid, 0.15) * 0.5)); }, 1.6},
    {"sfx_hatch_metalclose_", "01", [] { return Outdoors(Hit(Plate) + Later(0.04, Snap(Lock, 0.03) * 0.5)); }},
    {"sfx_hatch_metalcreak_", "01", [] { return Indoors(Turn(Spindle, 170.0, 0.75)); }, 2.2},
    {"sfx_hatch_metalopen_", "03",
     [] { return Outdoors(Snap(Plate, 0.06) + Later(0.12, Turn(Spindle, 90.0, 0.35) * 0.3) + Later(0.5, Hit(Plate, 1.5) * 0.8)); }},
    {"sfx_hatch_metalopen_", "04", [] { return Indoors(Snap(Panel) + Later(0.09, Scrape(Panel, 0.2) * 0.3)); }},
    {"sfx_hatch_metalopen_", "05", [] { return Outdoors(Snap(Panel, 0.07) + Later(0.1, Hit(Plate) * 0.5)); }},
    {"sfx_hatch_metalopen_", "06", [] { return Indoors(Unlock(Lock, Plate, 0.08)); }},
    {"sfx_hatch_movement_", "01", [] { return Indoors(Turn(Hinge, 55.0, 1.1) + Scrape(Door, 1.1) * 0.5); }, 1.6},
    {"sfx_hatch_open_", "01", [] { return Indoors(Snap(Plate, 0.05) + Later(0.09, Hit(Plate) * 0.6)); }},
    {"sfx_hatch_open_", "02", [] { return Indoors(Snap(Latch, 0.03) + Later(0.08, Unlock(Latch, Lid, 0.03))); }},
    {"sfx_hatch_open_", "04", [] { return Indoors(Unlock(Latch, Lid, 0.04)); }},
    {"sfx_hatch_open_", "05",
     [] {
         // The fridge: its handle gives, its seal lets go of the frame, and what stands in it shakes.
         return Indoors(Snap(Lock, 0.05) * 0.6 +
                        Later(0.06, Hit(Panel, 5.0) + Thud(90.0, 0.12) * 0.5 + Swell(Air(1500.0, 2.0, 0.15), 0.03) * 0.2) +
                        Later(0.2, Settle(Glass, 0.2) * 0.04));
     }},
    {"sfx_hatch_open_", "07", [] { return Outdoors(Snap(Panel) + Later(0.1, Hit(Panel, 1.5) * 0.6)); }},
    {"sfx_hatch_woodenopen_", "01", [] { return Indoors(Hit(Lid) + Later(0.03, Turn(Hinge, 80.0, 0.45) * 0.4)); }},
    {"sfx_hatch_woodenopen_", "02",
     [] { return Indoors(Hit(Lid) + Later(0.04, Turn(Hinge, 110.0, 0.3) * 0.3) + Later(0.35, Hit(Lid, 1.5) * 0.6)); }},
    {"sfx_hatch_woodenopen_", "03", [] { return Indoors(Hit(Lid) * 0.7 + Scrape(Lid, 0.6) * 0.15 + Later(0.6, Hit(Lid, 1.5))); }},
    {"sfx_hatch_woodenopen_", "04", [] { return Outdoors(Settle(Lid, 0.2) + Later(0.1, Turn(Hinge, 100.0, 0.35) * 0.4)); }, 1.6},

    // Latches and locks
    {"sfx_latch_metal_", "01", [] { return Indoors(Snap(Latch, 0.03)); }},
    {"sfx_latch_metal_", "02", [] { return Indoors(Snap(Latch, 0.05)); }},
    {"sfx_latch_metal_", "03", [] { return Indoors(Snap(Latch) + Later(0.11, Snap(Latch, 0.03) * 0.7)); }},
    {"sfx_latch_metal_", "04", [] { return Outdoors(Scrape(Lock, 0.1) * 0.3 + Later(0.1, Snap(Lock, 0.03))); }},
    {"sfx_latch_open_", "02", [] { return Indoors(Unlock(Latch, Lid, 0.03)); }, 0.65},
    {"sfx_latch_open_", "03", [] { return Outdoors(Snap(Panel, 0.05)); }},
    {"sfx_latch_padlock_", "01 02", [] { return Outdoors(Snap(Latch) + Later(0.12, Settle(Latch, 0.12) * 0.4)); }},
    {"sfx_latch_small_", "01", [] { return Outdoors(Snap(Latch) + Later(0.1, Hit(Latch) * 0.2)); }},
    {"sfx_latch_small_", "02", [] { return Outdoors(Unlock(Lock, Door, 0.12)); }, 0.5},
    {"sfx_latch_small_", "03", [] { return Outdoors(Scrape(Latch, 0.08) * 0.3 + Later(0.08, Snap(Latch, 0.03))); }, 1.6},
    {"sfx_latch_small_", "05", [] { return Outdoors(Snap(Panel, 0.03)); }},
    {"sfx_latch_small_", "06", [] { return Indoors(Unlock(Latch, Lid, 0.04)); }, 1.6},
    {"sfx_latch_toolboxopen_", "01", [] { return Indoors(Snap(Panel, 0.1) + Later(0.3, Hit(Panel) * 0.7)); }},
    {"sfx_latch_unlock_", "02", [] { return Indoors(Unlock(Lock, Lid, 0.07)); }},
    {"sfx_latch_unlock_", "03", [] { return Outdoors(Unlock(Lock, Panel, 0.06)); }},
    {"sfx_latch_unlock_", "04", [] { return Indoors(Unlock(Latch, Lid, 0.05)); }},
    {"sfx_latch_unlock_", "05", [] { return Outdoors(Unlock(Lock, Plate, 0.09)); }},
    {"sfx_latch_unlock_", "06", [] { return Outdoors(Scrape(Lock, 0.12) * 0.3 + Later(0.12, Unlock(Lock, Panel, 0.04))); }, 2.2},
    {"sfx_latch_unlock_", "07", [] { return Indoors(Unlock(Latch, Lid, 0.09)); }},
    {"sfx_puzzle_unlock_", "01", [] { return Outdoors(Unlock(Lock, Case, 0.07)); }},
    {"sfx_puzzle_unlock_", "02", [] { return Indoors(Unlock(Cog, Case, 0.09)); }, 1.6},
    {"sfx_puzzle_unlock_", "03", [] { return Outdoors(Snap(Cog, 0.06)); }},
    {"sfx_puzzle_unlock_", "04", [] { return Indoors(Unlock(Lock, Timber, 0.1)); }},
    {"sfx_puzzle_unlock_", "05", [] { return Outdoors(Snap(Cog, 0.03) * 0.4 + Later(0.1, Unlock(Lock, Case, 0.07))); }, 0.5},

    // The truck
    {"sfx_car_dooropen_", "01", [] { return Snap(Lock) * 0.8 + Later(0.045, Hit(Plate)) + Later(0.1, Turn(Spindle, 150.0, 0.5) * 0.15); }},
    {"sfx_car_glovebox_", "01",
     [] { return Snap(Button, 0.03) * 0.6 + Scrape(Case, 0.35) * 0.2 + Later(0.38, Hit(Button, 2.0) + Hit(Case)); }, 1.6},
    {"sfx_car_hood_", "01",
     [] { return Snap(Lock, 0.06) * 0.4 + Later(0.28, Hit(Plate) + Hit(Lock) * 0.7) + Later(0.37, Hit(Plate) * 0.3); }},
    {"sfx_car_hood_", "03",
     [] { return Hit(Plate) + Later(0.015, Hit(Lock) * 0.7 + Hit(Case) * 0.7) + Later(0.07, Hit(Plate, 1.5) * 0.3); }, 1.6},
    {"sfx_car_hood_", "04",
     [] { return Hit(Plate, 1.5) * 0.4 + Turn(Spindle, 130.0, 0.38) * 0.5 + Later(0.4, Hit(Plate) * 0.4 + Hit(Lock) * 0.4); }},
};
