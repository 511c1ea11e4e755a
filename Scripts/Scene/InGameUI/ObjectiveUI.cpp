/*
 * Shows the current objective on a note beside its icon: a title, a message and a list of steps
 * with marks. UpdateObjectiveText fills in the texts and rebuilds the rows, then SetObjectiveSize
 * lays everything out. That method calls PlaceObjective with growing notes until the text ends
 * early enough, and picks the picture by where it ends. NumCheckmarks ties these together: rows
 * are created, removed and placed by IDs that count from 0 up to it.
 */
#include "Scripts/Scene/InGameUI/ObjectiveUI.h"

#include "Engine/System/Console.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Scene/GeneralUI/FitText.h"
#include "Scripts/Scene/InGameUI/IconUI.h"
#include "Scripts/Scene/InGameUI/Objectives.h"

#include <algorithm>
#include <array>
#include <cmath>

constexpr double MessageBodyTop = 0.2455; // on the note, as a fraction of its height

static std::string GetTextID(int Line)
{
    return "ObjectiveChecklistText" + std::to_string(Line);
}

static std::string GetMarkID(int Line)
{
    return "ObjectiveChecklistMark" + std::to_string(Line);
}

ObjectiveUI::ObjectiveUI() : BaseInGameUIPopupScene("ObjectiveUI")
{
    AssetPath = "InGame/Objective/";
    FadeTime = 0.3;
    SetDepth(5);
}

void ObjectiveUI::OnEnterTree()
{
    BaseInGameUIPopupScene::OnEnterTree();
    ComponentManager& Factory = *ComponentManagerRef();
    const std::string Font = InventoryManagerRef()->GetFontForCurrentLanguage();
    // Starts without a picture, because SetObjectiveSize can choose one only when the length of
    // the text is known.
    Factory.LoadEmptyImageWithCustomPosition(this, "ObjectiveMain")->BaseImage->SetCardText(Picture::Blank);
    auto* Label = Factory.LoadImageWithCustomPosition(GetAssetPath() + "objective_title_label_01.png", this, "ObjectiveLabel");
    Label->SetComponentTint({0.922f, 0.9f, 0.866f});
    Label->BaseImage->SetCardText(Picture::Blank);
    LoadForeground();
    for (const std::string ID : {"ObjectiveTitleText", "ObjectiveMessageText"})
    {
        const bool bIsMessage = ID == "ObjectiveMessageText";
        TextRectComponent* Text = Factory.LoadTextWithCustomPosition(this, ID, 50, Font, bIsMessage);
        Text->SetTextColor({0.0f, 0.0f, 0.0f, 0.7f});
        // The message hangs from its upper edge, since PlaceObjective counts lines down from there
        // to find room for the rows.
        Text->SetAlignment("left", bIsMessage ? "top" : "center");
    }
    Get<TextRectComponent>("ObjectiveMessageText")->SetLineSpacing(-1);
    // Needs the components loaded above, as it sets their texts and places them.
    UpdateObjectiveText();
}

void ObjectiveUI::UpdateObjectiveText(bool bShouldFlashObjectiveIcon, bool bOnlyFlashOnce)
{
    const Objective* Current = FindObjective();
    IconUI& Icons = *InGameUIManagerRef()->IconUINode;
    Icons.ShowHideObjectiveIcon(!Current);
    if (!Current)
    {
        // Texts and rows of the last objective stay as they are; the next one replaces them.
        return;
    }
    const std::string Key = "OBJECTIVE" + std::to_string(Current->Number);
    Get<TextRectComponent>("ObjectiveTitleText")->SetText(Key + "_TITLE");
    Get<TextRectComponent>("ObjectiveMessageText")->SetText(Key + "_BODY");
    // The rows have to go before new ones come, because AddCheckmark takes its IDs from this count
    // and would otherwise go on after the old ones.
    while (NumCheckmarks > 0)
    {
        --NumCheckmarks;
        RemoveComponentByName(GetTextID(NumCheckmarks));
        RemoveComponentByName(GetMarkID(NumCheckmarks));
    }
    for (std::size_t Index = 0; Index < Current->Steps.size(); ++Index)
    {
        if (Current->Steps[Index].IsListed.Holds())
        {
            // The text key follows the place of the step, the row follows NumCheckmarks. If the
            // second of three steps isn't listed, rows 0 and 1 show LIST1 and LIST3, with no gap
            // on the note.
            AddCheckmark(Key + "_LIST" + std::to_string(Index + 1), Current->Steps[Index].IsDone.Holds());
        }
    }
    SetObjectiveSize();
    if (bShouldFlashObjectiveIcon)
    {
        Icons.FlashObjectiveIcon(bOnlyFlashOnce);
    }
}

void ObjectiveUI::AddCheckmark(const std::string& Text, bool bIsDone)
{
    ComponentManager& Factory = *ComponentManagerRef();
    auto* Line =
        Factory.LoadTextWithCustomPosition(this, GetTextID(NumCheckmarks), 50, InventoryManagerRef()->GetFontForCurrentLanguage(), true);
    Line->SetText(Text);
    Line->SetTextColor({0.0f, 0.0f, 0.0f, 0.65f});
    Line->SetAlignment("left", "top");
    Line->SetLineSpacing(-4);
    auto* Mark = Factory.LoadImageWithCustomPosition(GetAssetPath() + (bIsDone ? "checkmark_02.png" : "checkmark_01.png"), this,
                                                     GetMarkID(NumCheckmarks));
    Line->SetComponentAlpha(bIsDone ? 0.55 : 1.0);
    Mark->SetComponentAlpha(bIsDone ? 0.275 : 0.5);
    ++NumCheckmarks;
}

bool ObjectiveUI::FadeOutWindow()
{
    if (!BaseInGameUIPopupScene::FadeOutWindow())
    {
        return false;
    }
    // The button keeps its depth until the note has faded, and gets 0 only then.
    After(FadeTime, [] { InGameUIManagerRef()->IconUINode->GetComponentByName("ObjectiveButton")->SetDepth(0); });
    return true;
}

void ObjectiveUI::HandleResize()
{
    BaseInGameUIPopupScene::HandleResize();
    SetObjectiveSize();
}

// A text that is too long for the note gets a wider one and smaller letters, step by step.
void ObjectiveUI::SetObjectiveSize()
{
    constexpr int MostSteps = 12;
    double End = 1.0;
    // End starts at 1.0 so that the first pass runs. Growth goes from 1.0 to 1.3 at most, and the
    // layout of the last pass is the one that stays.
    for (int Step = 0; Step <= MostSteps && End >= 0.9; ++Step)
    {
        End = PlaceObjective(1.0 + 0.025 * Step);
    }
    if (End >= 0.9)
    {
        Print("WARNING: IncAmount >= 12 (Objective too big!)");
    }
    // The note comes in six lengths, on pictures of one size.
    const int Length = std::clamp(static_cast<int>(std::ceil(1.0 + (End - 0.5) * 5.0 / 0.385)), 1, 6);
    // A text that ends at 0.5 or above gets length 1. An end at 0.7 gives about 3.6, rounded up to
    // 4, and one below about 0.81 gives 6.
    Get<ImageComponent>("ObjectiveMain")->SetImageTexture(GetAssetPath() + "objective_main_0" + std::to_string(Length) + ".png");
    Place("WindowForeground", "ObjectiveMain", {0.05, 1.065, 0.05, std::max(1.0, 1.0 / (1.12 * End))});
    if (Get<ImageComponent>("ObjectiveMain")->IsTextureMissing()) // paper is cut to its length
    {
        // Has to follow the placing of the foreground, which is measured on the uncut note.
        // PlaceObjective sets the full rectangle again at its start, so cuts don't add up.
        Place("ObjectiveMain", "ObjectiveMain", {0.0, 1.0, 0.0, std::max(1.0, 1.0 / (1.12 * End))});
    }
}

// Returns where the text ends, as a fraction of the note's height.
double ObjectiveUI::PlaceObjective(double Growth)
{
    const ScreenManager& Screen = *ScreenManagerRef();
    const bool bIsMobile = DeviceManagerRef()->bIsMobile;
    const bool bHasSigns = InventoryManagerRef()->IsLanguageWrittenInSigns();
    const double Width = Screen.GetUIAbsWidthHeightForRelWidthHeight({1.0, 1.0}).X;

    // Growth enlarges the note here and divides the letters of message and list below, so each
    // step gains room twice. At 1.1 the note is 10% wider and higher, while letters of 21.3 shrink
    // to about 19.4.
    const Vector2 Size = Vector2{0.49275, 0.352} * Width * Growth * (bIsMobile ? 1.15 : 1.0);
    const Vector4QLM Icon = InGameUIManagerRef()->IconUINode->GetComponentByName("ObjectiveButton")->GetComponentDimension();
    Vector2 Corner = Layout::GetXYForLeadingTopFromBoundingBox({0.1, 0.15}, Icon);
    // Keeps the lower edge on the screen: at a height of 1000 a note of 352 starts at 643 at the
    // latest.
    Corner.Y = std::min(Corner.Y, 0.995 * Screen.GetScreenSize().Y - Size.Y);
    GetComponentByName("ObjectiveMain")->SetDimensionOfRect({Corner.X, Corner.Y, Corner.X + Size.X, Corner.Y + Size.Y});
    const bool bHasMargin = !Get<ImageComponent>("ObjectiveLabel")->IsTextureMissing(); // which paper hasn't
    Place("ObjectiveLabel", "ObjectiveMain", {0.055, 1.065, 0.0815, bHasMargin ? 4.0 : 4.4});
    Place("ObjectiveTitleText", "ObjectiveLabel", {0.045, 1.065, 0.0, 1.0});
    Place("ObjectiveMessageText", "ObjectiveMain", {0.08, 1.09, MessageBodyTop, 1.025});

    // Sizes of letters, as fractions of the interface's width.
    const auto [TitleLetters, MessageLetters, ListLetters] = bHasSigns   ? std::array{0.0322, 0.0234, 0.0216}
                                                             : bIsMobile ? std::array{0.0363, 0.0254, 0.0246}
                                                                         : std::array{0.0302, 0.0213, 0.0207};
    // Growth is left out here, as the title is fitted to its own line and has no part in the
    // returned end.
    FitText(*Get<TextRectComponent>("ObjectiveTitleText"), 1, TitleLetters * Width, 0.5 * TitleLetters * Width);
    auto* Message = Get<TextRectComponent>("ObjectiveMessageText");
    Message->SetCustomTextSize(MessageLetters * Width / Growth);
    // The unit for all rows below, as a fraction of the note's height. It is read after the
    // letters have their size, since that changes both height and number of lines.
    const double LineHeight = Message->BaseLabel->GetLineHeight() / Size.Y;
    double Lines = Message->BaseLabel->GetLineCount();
    for (int Index = 0; Index < NumCheckmarks; ++Index)
    {
        const double Top = MessageBodyTop + 0.01 + Lines * LineHeight;
        auto* Text = Get<TextRectComponent>(GetTextID(Index));
        Place(GetTextID(Index), "ObjectiveMain", {0.135, 1.085, Top, 1.01});
        Text->SetCustomTextSize(ListLetters * Width / Growth);
        // Further lines of a row count as three quarters, so a row of three lines takes 2.5. The
        // count is right only after the row has its width and letter size.
        Lines += 1.0 + 0.75 * (Text->BaseLabel->GetLineCount() - 1);

        BaseComponent* Mark = GetComponentByName(GetMarkID(Index));
        // Size.X contains Growth, so dividing by it keeps the marks at one size on every note.
        const double Side = 0.035 * Size.X / Growth;
        Mark->SetSizeOfRect({Side, Side});
        Mark->SetComponentToPosition(Corner + Size * Vector2{0.07, Top} + Vector2{0.55, bHasSigns ? 0.35 : 0.15} * Side);
    }
    // For a message of 3 lines, rows of 1 and 2 lines and a line height of 0.06, Lines is 5.75 and
    // the text ends at about 0.59.
    return MessageBodyTop + Lines * LineHeight;
}
