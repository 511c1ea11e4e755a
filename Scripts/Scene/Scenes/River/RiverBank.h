#pragma once

#include "Scripts/Scene/BaseGameScene/BuiltScene.h"

// What the river does with each item: the empty bucket is dipped in, on a sheet of frames, and comes back full.
inline Answers RiverAnswers(BuiltScene& Bank, int Columns, int Rows)
{
    const Action Dip =
        Bank.Use({.Item = "item_bucket2",
                  .Gives = {{"2_Bucket", "filled"}},
                  .Sounds = {Later(0.475, {"sfx_liquid_splash_01", 0.25, 0.9})},
                  .Seconds = 1.7,
                  .bMakesItem = true,
                  .Then = [=, &Bank] {
                      Bank.Sheet("bucket_sheet", {.Columns = Columns, .Rows = Rows, .Seconds = 1.75, .bRuns = true, .Alpha = 0.0});
                      Bank.Fade("bucket_sheet", 1.0, 0.2);
                      Bank.After(1.5, [&Bank] { Bank.Fade("bucket_sheet", 0.0, 0.2); });
                  }});
    const Action IsFull = Bank.Say("INGAMETEXT_1266", 3.6);
    return {{"item_bucket1", Dip},
            {"item_bucket2", IsFull},
            {"item_bucket3", IsFull},
            {"item_bucket4", IsFull},
            {BuiltScene::AnyOther, Nothing}};
}
