/*
 * Holds the table of combinations and finds the entry for a set of items. An entry either makes a
 * Result and names the Keys that change with it, or carries just a Remark. Work done in stages
 * marks the same keys as work done at once: "item_bucket2" with vinegar gives "item_bucket3",
 * which with baking soda gives "item_bucket4", and the two stages together touch the three keys of
 * the entry that takes all three items.
 */
#include "Scripts/Scene/InGameUI/Recipes.h"

#include <algorithm>

// A result may bear the name of what it was made of: the progress tells the loaded rifle and the filled lantern from the empty ones.
static const Recipe Recipes[] = {
    {.Items = {"item_spadehead", "item_spadehandle"},
     .Result = "item_spade",
     .Keys = {"1_SpadeHead", "1_SpadeHandle"},
     .Sounds = {{"sfx_item_takeequipment_01", 0.5, 0.95}}},

    {.Items = {"item_handdrill", "item_drillbit"},
     .Result = "item_handdrill2",
     .Keys = {"2_HandDrill"},
     .Sounds = {{"sfx_item_takeequipment_02", 0.5, 0.925}}},

    // The cleaning solution: water first, then vinegar, then baking soda, or all at once.
    {.Items = {"item_bucket1", "item_vinegar"}, .Remark = "INGAMETEXT_832"},
    {.Items = {"item_bucket1", "item_bakingsoda"}, .Remark = "INGAMETEXT_832"},
    {.Items = {"item_bucket1", "item_bakingsoda", "item_vinegar"}, .Remark = "INGAMETEXT_832"},
    {.Items = {"item_bucket2", "item_bakingsoda"}, .Remark = "INGAMETEXT_833"},
    {.Items = {"item_bucket2", "item_vinegar", "item_bakingsoda"},
     .Result = "item_bucket4",
     .Keys = {"2_Bucket", "2_Vinegar", "2_BakingSoda"},
     .Sounds = {{"sfx_liquid_splash_02", 0.15, 0.9}, {"sfx_action_poursolid_04", 0.25, 1.1}}},
    {.Items = {"item_bucket2", "item_vinegar"},
     .Result = "item_bucket3",
     .Keys = {"2_Vinegar", "2_Bucket"},
     .Sounds = {{"sfx_liquid_splash_02", 0.15, 0.975}}},
    {.Items = {"item_bucket3", "item_bakingsoda"},
     .Result = "item_bucket4",
     .Keys = {"2_Bucket", "2_BakingSoda"},
     .Sounds = {{"sfx_action_poursolid_04", 0.375, 1.1}}},

    {.Items = {"item_flint", "item_striker"},
     .Result = "item_flintandsteel",
     .Keys = {"2_Flint", "2_CStriker"},
     .Sounds = {{"sfx_item_pickupdirt_01", 0.25, 1.15}}},

    // The rifle takes its bullets and its scope in any order.
    {.Items = {"item_gun", "item_bullets"}, .Result = "item_gun", .Keys = {"3_Gun"}, .Sounds = {{"sfx_item_reload_01", 0.095}}},
    {.Items = {"item_gun", "item_scope"},
     .Result = "item_gunscope",
     .Keys = {"1_Scope"},
     .Sounds = {{"sfx_item_takeequipment_09", 0.4, 0.9}}},
    {.Items = {"item_gunscope", "item_bullets"}, .Result = "item_gunscope", .Keys = {"3_Gun"}, .Sounds = {{"sfx_item_reload_01", 0.095}}},
    {.Items = {"item_gun", "item_bullets", "item_scope"},
     .Result = "item_gunscope",
     .Keys = {"1_Scope", "3_Gun"},
     .Sounds = {{"sfx_item_takeequipment_09", 0.35, 0.9}, {"sfx_item_reload_01", 0.085}}},

    {.Items = {"item_lantern", "item_kerosene"},
     .Result = "item_lantern",
     .Keys = {"3_Lantern"},
     .Sounds = {{"sfx_liquid_splash_02", 0.125, 0.85}, {"sfx_item_takeequipment_05", 0.25, 1.25}}},

    {.Items = {"item_wheel", "item_tire"},
     .Result = "item_wheelfix",
     .Keys = {"3_Wheel", "3_Tire"},
     .Sounds = {{"sfx_item_takeequipment_08", 0.35, 0.95}}},

    {.Items = {"item_hook2", "item_rope"},
     .Result = "item_grapplinghook",
     .Keys = {"3_Hook", "3_Rope"},
     .Sounds = {{"sfx_item_rope_01_5", 0.35, 1.05}, {"sfx_item_takeequipment_08", 0.2}}},
};

const Recipe* FindRecipe(const std::vector<std::string>& Items)
{
    // The lists must agree in length as well as content, so a part of a recipe or one item too
    // many finds nothing. An empty list finds nothing either, as the shortest recipe has two
    // items. No two entries hold the same set, so their order doesn't matter; a new entry that
    // repeats a set would be hidden by the earlier one.
    const auto Found = std::ranges::find_if(Recipes, [&](const Recipe& Each) { return std::ranges::is_permutation(Each.Items, Items); });
    // The result points into the static table: it stays valid while the program runs, and the
    // caller doesn't own it.
    return Found == std::end(Recipes) ? nullptr : Found;
}
