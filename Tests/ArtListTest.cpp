/*
 * Checks what ArtList tells of a picture that lies behind another, with real image files and a
 * small tree of nodes for each of three views.
 */
#include "Tests/Art/ArtList.h"
#include "Engine/Draw/Picture.h"
#include "Tests/TestProgram.h"

#include <algorithm>
#include <gtest/gtest.h>

// A wheel lies behind a view that has still to be painted, one that was painted without a hole, and one that has it.
TEST(ArtListTest, TellsOfViewsThatHideWhatLiesBehindThem)
{
    TestProgram Test;
    const auto GetFile = [&](const std::string& Name) { return Test.Game.GetUserFile(Name + ".png"); };
    Image Painted(192, 108);
    std::ranges::fill(Painted.Pixels, std::uint8_t(255));
    ASSERT_TRUE(SavePng(GetFile("wheel"), Painted) && SavePng(GetFile("opaque"), Painted));
    // One clear pixel is enough of a hole. It lies at the middle of the wheel: the file is a tenth
    // of the view, so 950 becomes 95.
    std::fill_n(Painted.At(95, 55), 4, std::uint8_t(0));
    ASSERT_TRUE(SavePng(GetFile("holed"), Painted));

    // Has to live before the textures are loaded, so that the missing one counts as there.
    ArtList List;
    for (const char* View : {"missing", "opaque", "holed"})
    {
        auto* Scene = Test.Game.Nodes.GetRoot().Create<Node>();
        const auto Show = [&](const std::string& Name, Rect Place) {
            auto* Shown = Scene->Create<Picture>();
            Shown->SetTexture(Texture::Load(ToText(GetFile(Name))));
            Shown->SetPosition(Place.Position);
            Shown->SetScale(Place.Size / Shown->GetTextureSize());
        };
        // Created before the view, which therefore lies above it at the same depth.
        Show("wheel", {{900.0, 500.0}, {100.0, 100.0}});
        Show(View, {{0.0, 0.0}, {1920.0, 1080.0}});
        List.LookAt(*Scene);
    }
    const std::string Needed = ": fills 1920 x 1080 pixels, needs holes for what lies behind it";
    EXPECT_EQ(List.GetLines(),
              (std::vector{ToText(GetFile("missing")) + Needed, ToText(GetFile("opaque")) + Needed + ", hides wheel.png"}));
}
