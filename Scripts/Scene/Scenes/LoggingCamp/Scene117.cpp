#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The diesel tank beside the warehouse. A stepladder leads up to its platform; once the warehouse is open, it is needed there.
class Scene117 : public BaseAct2LoggingCampScenes
{
public:
    Scene117() : BaseAct2LoggingCampScenes({.SceneNum = 117, .BackSceneNum = 115}) {}

    void Arrive() override { IsFirst("2_SeenDB"); }

    void Build() override
    {
        ShowPollen();
        Picture("tank", {.bPerLanguage = true, .ClueText = "DIESEL\nNo open fire"});
        const bool bHasLadder = Is("2_Ladder", "placed1");
        if (bHasLadder) { Picture("ladder"); }
        if (Is("2_OilBarrelHatch", "open")) { Picture("hatch_open"); }
        if (Is("2_OilBarrel", "punctured")) { Picture("barrel_pierce"); }
        Tap("Scene117Junk", Say("INGAMETEXT_1042", 3.6));
        if (Is("2_WarehouseDoor", "open"))
        {
            const Action Keep =
                Say("INGAMETEXT_663", 3.8, "I won't need access to the top platform anymore, best to keep the stepladder with me.");
            Target("Scene117LadderArea",
                   bHasLadder ? Answers{{AnyOther, TakeLadder()}} : Answers{{"item_ladder", Keep}, {AnyOther, Nothing}});
            Target("Scene117To118",
                   bHasLadder ? Answers{{AnyOther, GoUp()}}
                              : Answers{{"item_ladder", Keep},
                                        {AnyOther, Say("INGAMETEXT_663", 3.8, "I won't need access to the top platform anymore.")}});
            return;
        }
        const Action Place =
            Use({.Gives = {{"2_Ladder", "placed1"}}, .Sounds = {{"sfx_item_ladder_02", 0.3, 0.85}, {"sfx_item_grass_02", 0.2, 1.25}}});
        if (!bHasLadder) { Target("Scene117LadderArea", {{"item_ladder", Place}, {AnyOther, Nothing}}); }
        Target("Scene117To118",
               bHasLadder ? Answers{{AnyOther, GoUp()}} : Answers{{"item_ladder", Place}, {AnyOther, Say("INGAMETEXT_1041")}});
    }

private:
    Action GoUp() { return Go(118, Steps::Ladder, 1.0); }
    Action TakeLadder()
    {
        return Take(
            {.Item = "item_ladder",
             .Gives = {{"2_Ladder", "yes"}},
             .Sounds = {{"sfx_item_takeladder_01", 0.275, 0.825}, {"sfx_item_pickupdirt_02", 0.15}},
             .Said = {"INGAMETEXT_663", 3.8, "I don't need access to this platform anymore, might as well take the ladder with me."}});
    }
};
static const SceneEntry<Scene117> Entry(117);
