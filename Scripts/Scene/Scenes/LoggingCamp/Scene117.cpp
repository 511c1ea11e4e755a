/*
 * Ties the stepladder to the climb onto the tank. Build draws the tank with what has been done to
 * it, and the targets depend on two questions: whether the ladder stands here, and whether the
 * warehouse door is still closed. PlatformAnswers and the ladder area share PutUpLadderOr, so the
 * ladder is treated alike at both places.
 */
#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The diesel tank beside the warehouse. A stepladder leads up to its platform; once the warehouse is open, it is needed there.
class Scene117 : public BaseAct2LoggingCampScenes
{
public:
    Scene117() : BaseAct2LoggingCampScenes({.SceneNum = 117, .BackSceneNum = 115}) {}

    void Arrive() override { Note("2_SeenDB"); }

    void Build() override
    {
        ShowPollen();
        Picture("tank", {.bPerLanguage = true, .ClueText = "DIESEL\nNo open fire", .Fades = {.In = 0.4, .Delay = 0.15}});
        const bool bHasLadder = Is("2_Ladder", "placed1");
        if (bHasLadder) { Picture("ladder"); }
        if (Is("2_OilBarrelHatch", "open")) { Picture("hatch_open"); }
        if (Is("2_OilBarrel", "punctured")) { Picture("barrel_pierce"); }
        if (!bHasLadder) { Target("Scene117LadderArea", PutUpLadderOr(Nothing)); }
        Target("Scene117To118_2", PlatformAnswers()); // the tank itself
        // The ladder can't be taken back while the door is closed, as the way up to 118 needs it.
        if (bHasLadder && !IsPlatformNeeded()) { Target("Scene117LadderArea", TakeLadder()); }
        Tap("Scene117Junk", Say("INGAMETEXT_1042", 3.6));
        Target("Scene117To118", PlatformAnswers());
    }

private:
    static bool IsPlatformNeeded() { return Is("2_WarehouseDoor", "closed"); }

    // With the ladder up, whatever is tapped or used leads to 118. Without it, the ladder can be
    // put up, and other taps get a line that depends on the door.
    Answers PlatformAnswers()
    {
        if (Is("2_Ladder", "placed1")) { return {{AnyOther, Go(118, Steps::Ladder, 1.0)}}; }
        return PutUpLadderOr(IsPlatformNeeded() ? Say("INGAMETEXT_1041")
                                                : Say("INGAMETEXT_663", 3.8, "I won't need access to the top platform anymore"));
    }

    // Tapped answers all but the ladder itself; the ladder area passes Nothing and so stays silent
    // for the rest.
    Answers PutUpLadderOr(const Action& Tapped)
    {
        const Action PutUp =
            Use({.Gives = {{"2_Ladder", "placed1"}}, .Sounds = {{"sfx_item_ladder_02", 0.3, 0.85}, {"sfx_item_grass_02", 0.2, 1.25}}});
        const Action Keep =
            Say("INGAMETEXT_663", 3.8, "I won't need access to the top platform anymore, best to keep the stepladder with me");
        return {{"item_ladder", IsPlatformNeeded() ? PutUp : Keep}, {AnyOther, Tapped}};
    }

    // "yes" replaces "placed1", so the next Build finds no ladder here. As this is offered only
    // when the platform isn't needed, PutUpLadderOr then answers with Keep, and the ladder can't
    // be put up again.
    Action TakeLadder()
    {
        return Take(
            {.Item = "item_ladder",
             .Gives = {{"2_Ladder", "yes"}},
             .Sounds = {{"sfx_item_takeladder_01", 0.275, 0.825}, {"sfx_item_pickupdirt_02", 0.15}},
             .Said = {"INGAMETEXT_663", 3.8, "I don't need access to this platform anymore, might as well take the ladder with me"}});
    }
};
template struct SceneEntry<Scene117, 117>;
