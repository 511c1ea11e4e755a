#include "Scripts/Scene/BaseGameScene/BaseScrollableStoryElementScene.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Puzzles/Chessboard.h"
#include "Scripts/Scene/Solutions.h"

// The banner in the cellar. It tells where the white chess pieces stand.
class Scene297 : public BaseScrollableStoryElementScene
{
public:
    Scene297() : BaseScrollableStoryElementScene({.SceneNum = 297, .BackSceneNum = 77}) {}

    void EnterPlace() override { LightLantern(); }
    void Arrive() override { Note("3_SeenCC"); }

    void Build() override
    {
        Scrollable({.Picture = {.File = "background"}, .MovableMultiplier = 0.9, .TopMargin = -0.05, .BottomMargin = 0.05}, [this] {
            Panel("BannerArea", [this] {
                Picture("banner", WholeView);
                Picture("bannerclue3", {.File = IsHard() ? "banner" : "banner_easy", .bPerLanguage = IsHard(), .ClueText = GetClue()});
            });
        });
    }

protected:
    // The banner hangs in front of the wall: scrolled down, it has risen against it. Before the player scrolls, it hangs lowest.
    void ScrollBy(Vector2 Pixels) override
    {
        BaseScrollableStoryElementScene::ScrollBy(Pixels);
        if (Pixels == Vector2{}) { return; }
        BaseComponent* Banner = GetComponentByName("BannerArea");
        Banner->Place.Point.Y = ParallaxAmount * (1.0 - 2.0 * GetScrolled().Y);
        Banner->ResizeComponent();
    }

private:
    static constexpr double ParallaxAmount = 0.05;

    static std::string GetClue()
    {
        std::string Text = "White stays awake\n\nSeen from the far left corner:";
        for (const int Square : Solutions::Chessboard) { Text += "\n" + Chessboard::Describe(Square); }
        return Text;
    }
};
template struct SceneEntry<Scene297, 297>;
