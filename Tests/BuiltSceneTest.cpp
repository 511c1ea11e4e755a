/*
 * Tests how a built scene rebuilds itself when a stored value changes, and how it answers
 * afterwards. ShedScene reads the value 1_Axe in Build to choose what its lamp is, so Change with
 * a new value runs Build again and swaps the parts. Four tests open it under number 358 and check
 * stored values, components or console lines; the last one opens the scenes of the table one after
 * another.
 */
#include "Scripts/Scene/BaseGameScene/BuiltScene.h"
#include "Engine/System/Console.h"
#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Components/TapComponent.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Scene/AnimationScene/Particles/Particle2DScene.h"
#include "Scripts/Scene/AnimationScene/PersistentAnimationScene.h"
#include "Scripts/Scene/InGameUI/LabelUI.h"
#include "Scripts/Scene/SceneTable.h"
#include "Tests/InGameTest.h"

// A shed with a lamp: a picture at first, then a hot spot, and by mistake both at once. Its door notes the progress when it is pulled.
class ShedScene : public BuiltScene
{
public:
    ShedScene() : BuiltScene({.SceneNum = 358}) { RootAssetPath = "Tests/Scenes/"; }

    void Build() override
    {
        HidePollen();
        // Now is captured when Build runs, not when the door is pulled, so the noted value tells
        // which build's handler answered.
        Drag("door", [this, Now = State("1_Axe")](const std::string&, DragEvent, const DragData&) { Noted = Now; });
        // With "no" only the picture is made, with "yes" only the hot spot. Any other value, such
        // as "placed", passes both conditions and gives the ID lamp out twice.
        if (!Is("1_Axe", "yes"))
        {
            Picture("lamp");
        }
        if (!Is("1_Axe", "no"))
        {
            Tap("lamp", [] {});
        }
    }

    std::string Noted;

    using BuiltScene::Change;
    using BuiltScene::Take;
};
// Enters the shed in the scene table before the tests run. Its number lies above the last one that
// the walk through all scenes visits.
static const SceneEntry<ShedScene> Entry(358);

using BuiltSceneTest = InGameTest;

TEST_F(BuiltSceneTest, LeavesTheAirToTheNextSceneWhileItFadesOut)
{
    auto& Shed = Open<ShedScene>(358);
    ASSERT_TRUE(SceneManagerRef()->TransitionScenes(1));
    // The shed is still fading out, and this change builds it again, HidePollen included. The
    // pollen belongs to scene 1 by now and has to keep flowing.
    Shed.Change({{"1_Axe", "yes"}});
    EXPECT_EQ(InventoryManagerRef()->GetValueFromMain("1_Axe"), Value("yes"));
    const auto* Pollen = SceneManagerRef()->GetPersistentAnimationNode()->GetAnimationByName("PollenParticle");
    EXPECT_TRUE(dynamic_cast<const Particle2DScene&>(*Pollen).Particle2DNode->IsEmitting());
}

TEST_F(BuiltSceneTest, GivesAnIDToOneThingAtATime)
{
    auto& Shed = Open<ShedScene>(358);
    // The reference turns empty once its component is gone, which shows that the rebuild removed
    // the picture.
    const Ref<BaseComponent> Picture = Shed.GetComponentByName("lamp");
    const std::size_t KnownMissing = GetMissing().size();
    Shed.Change({{"1_Axe", "yes"}});
    EXPECT_FALSE(Picture);
    EXPECT_TRUE(Shed.Get<TapComponent>("lamp"));
    EXPECT_EQ(GetMissing().size(), KnownMissing);

    const ConsoleCapture Console;
    Shed.Change({{"1_Axe", "placed"}});
    EXPECT_TRUE(Console.Has("Scene358 calls lamp"));
}

TEST_F(BuiltSceneTest, AnswersADragAsItWasBuiltLast)
{
    auto& Shed = Open<ShedScene>(358);
    Shed.Change({{"1_Axe", "yes"}});
    Tap(Shed.GetComponentByName("door")->GetComponentDimension().GetCenter());
    EXPECT_EQ(Shed.Noted, "yes");
}

TEST_F(BuiltSceneTest, TakesAThingWithoutAWord)
{
    auto& Shed = Open<ShedScene>(358);
    // Take only returns the action, as a hot spot would need it; the last pair of brackets carries
    // it out.
    Shed.Take({.Item = "item_axe", .Gives = {{"1_Axe", "yes"}}})();
    EXPECT_EQ(InventoryManagerRef()->GetItemAtIndex(0), "item_axe");
    EXPECT_EQ(InGameUIManagerRef()->LabelUINode->GetAlpha(), 0.0f);
}

// Each scene that there is, in a new game. What its layout lacks is reported.
TEST_F(BuiltSceneTest, OpensUnderItsOwnNumberWithAllThatItNames)
{
    constexpr int LastScene = 343;
    Continue(1);
    const std::size_t KnownMissing = GetMissing().size();
    for (int Number = 1; Number <= LastScene; ++Number)
    {
        if (IsInSceneTable(Number))
        {
            ASSERT_TRUE(SceneManagerRef()->TransitionScenes(Number, 0.0));
            EXPECT_EQ(SceneManagerRef()->CurrentScene, Number);
            Run.Run(0.1);
        }
    }
    // The message is evaluated only on failure, when the list has grown and so has a last entry.
    EXPECT_EQ(GetMissing().size(), KnownMissing) << GetMissing().back();
}
