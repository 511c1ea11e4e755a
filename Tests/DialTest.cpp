/*
 * Taps the middle of a dial ten times and looks at its sheet sixty times a second, so that a wrong
 * picture within a turn is caught as well as a wrong end.
 */
#include "Scripts/Components/SpriteComponent.h"
#include "Tests/InGameTest.h"

#include <set>

using DialTest = InGameTest;

// The padlock's sheet shows its digits in falling order, three frames each: 3 lies at frame 27, 4 at 24.
TEST_F(DialTest, PassesOnlyTheFramesBetweenTwoDigits)
{
    const auto* Dial = Open<BaseGameScene>(5).Get<SpriteComponent>("dial0_sheet");
    const Vector2 Middle = Dial->GetComponentDimension().GetCenter();
    int Rest = 27;
    EXPECT_EQ(Dial->GetFrame(), Rest);
    for (int Turn = 0; Turn < 10; ++Turn)
    {
        // Adding 29 modulo 30 steps one frame back without going below zero: 27 allows 26, 25 and
        // 24, and 0 allows 29, 28 and 27.
        const std::set Between = {Rest, (Rest + 29) % 30, (Rest + 28) % 30, (Rest + 27) % 30};
        Tap(Middle);
        for (int Frame = 0; Frame < 12; ++Frame)
        {
            EXPECT_TRUE(Between.contains(Dial->GetFrame())) << "frame " << Dial->GetFrame() << " after " << Rest;
            Run.Run(1.0 / 60.0);
        }
        Rest = (Rest + 27) % 30;
        EXPECT_EQ(Dial->GetFrame(), Rest);
    }
}
