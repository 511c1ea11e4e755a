#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"
#include "Scripts/Scene/SceneTable.h"

// A board with a component of every kind, row by row. What is tapped or dragged answers in its place.
class Scene9059 : public BaseGameScene
{
public:
    Scene9059() : BaseGameScene({.SceneNum = 9059}) {}

    void OnEnterTree() override
    {
        BaseGameScene::OnEnterTree();
        ComponentManager& Factory = *ComponentManagerRef();
        const TapHandler Tapped = [this](const std::string& ID) { Answer(ID); };
        const DragHandler Dragged = [this](const std::string& ID, DragEvent Event, const DragData&) {
            if (Event == DragEvent::End)
            {
                Answer(ID);
            }
        };
        const std::vector<Vector2> Kite = {{0.0, -0.09}, {0.06, 0.0}, {0.0, 0.09}, {-0.06, 0.0}};

        Factory.LoadColoredRectFromConstraints({0.0, 1.0, 0.0, 1.0}, this, "Ground")->SetColorOfRect({0.8f, 0.75f, 0.65f});

        Factory.LoadTapRectButtonFromConstraints(TakeBox("TapRect"), this, Tapped, "TapRect");
        Factory.LoadItemRectButtonFromConstraints(TakeBox("ItemRect"), this, Tapped, "ItemRect");
        Factory.LoadTextureButtonFromConstraints(TakeBox("Button"), this, Tapped, "Button");
        Factory.LoadTapCircleButtonFromPosition(TakeMiddle("TapCircle"), 0.04, this, Tapped, "TapCircle");
        Factory.LoadTapPolygonButtonFromPosition(TakeMiddle("TapPolygon"), Kite, this, Tapped, "TapPolygon");

        Factory.LoadDragRectButtonFromConstraints(TakeBox("DragRect"), this, Dragged, "DragRect");
        Factory.LoadDragCircleButtonFromPosition(TakeMiddle("DragCircle"), 0.04, this, Dragged, "DragCircle");
        Factory.LoadDragPolygonButtonFromPosition(TakeMiddle("DragPolygon"), Kite, this, Dragged, "DragPolygon");
        Factory.LoadImageFromConstraints("picture.png", TakeBox("Image"), this, "Image");
        Factory.LoadSpriteFromConstraints("sheet.png", TakeBox("Sprite"), 3, 2, 6, 1.0, this, "Sprite");

        Factory.LoadSkeletonFromConstraints("tree.png", TakeBox("Skeleton"), this, "Skeleton");
        Factory.LoadVideoFromConstraints("smoke.ogv", TakeBox("Video"), this, "Video", true)->PlayVideo();
        Factory.LoadTextFromConstraints(TakeBox("Text"), this, "Text", 45)->SetText("A text");
        Factory.LoadColoredRectFromConstraints(TakeBox("Colour"), this, "Colour")->SetColorOfRect({0.5f, 0.6f, 0.4f});
        Factory.LoadBlendRectFromConstraints(TakeBox("Blend"), this, "Blend")->SetComponentTint({0.9f, 0.5f, 0.4f});

        // Only what lies in the mask is seen of the wide stripe.
        auto* Mask = Factory.LoadMaskFromConstraints("Assets/UI/Shaders/white_image.png", TakeBox("Mask"), this, "Mask");
        auto* Stripe = Factory.LoadColoredRectFromConstraints(Vector4QLM::FromEdges(0.0, 0.76, 1.0, 0.84), this, "Stripe");
        Stripe->SetColorOfRect({0.3f, 0.3f, 0.6f});
        Stripe->AddComponentToMask(Mask);
    }

private:
    static Vector4QLM GetBox(int Index)
    {
        const Vector2 TopLeft{0.22 + 0.13 * (Index % 5), 0.12 + 0.2 * (Index / 5)};
        return Vector4QLM::FromEdges(TopLeft.X, TopLeft.Y, TopLeft.X + 0.12, TopLeft.Y + 0.16);
    }

    Vector4QLM TakeBox(const std::string& ID)
    {
        const int Index = static_cast<int>(Indices.size());
        Indices[ID] = Index;
        return GetBox(Index);
    }

    Vector2 TakeMiddle(const std::string& ID)
    {
        const Vector4QLM Box = TakeBox(ID);
        return Vector2{Box.X + 0.06, Box.Z + 0.08};
    }

    void Answer(const std::string& ID)
    {
        ComponentManagerRef()->LoadTextFromConstraints(GetBox(Indices[ID]), this, "Answer" + ID, 30)->SetText("Yes!");
    }

    std::map<std::string, int> Indices;
};
template struct SceneEntry<Scene9059, 9059>;
