/*
 * Waits for a sequence of corner taps, then builds a window out of text and tap areas. OnEnterTree
 * lays the corner buttons, TapOnCornerButton compares the taps with the sequence, and
 * LoadSecretWindow shows the readouts and three acts. A tap on an act swaps the acts for its
 * checkpoints, and a tap on a checkpoint changes the saved game and resets the home screen. The
 * steps find each other's components by ID, so the IDs have to agree between the methods.
 */
#include "Scripts/Scene/HomeScreen/SecretWindow.h"

#include "Engine/System/Program.h"
#include "Scripts/Level/HomeScreenLevel.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Scene/HomeScreen/Checkpoints.h"
#include "Scripts/Scene/HomeScreen/HomeScreenUI.h"

#include <algorithm>
#include <cmath>

// 1 is the top left corner, 2 the top right one and 3 the bottom left one.
constexpr std::string_view CornerSequence = "121332113223";

constexpr int RowsPerColumn = 15;
constexpr int SmallestLetters = 130; // as a divisor, like every size of letters

void SecretWindow::OnEnterTree()
{
    Base2D::OnEnterTree();
    // The second and fourth numbers are divisors, so corner 1 reaches to 1/7 of the width and
    // 1/6.75 of the height.
    const std::pair<std::string, Vector4QLM> Corners[] = {
        {"1", {0.0, 7.0, 0.0, 6.75}}, {"2", {0.84, 1.0, 0.0, 6.75}}, {"3", {0.0, 7.0, 0.8, 1.0}}};
    for (const auto& [Corner, Box] : Corners)
    {
        ComponentManagerRef()->LoadTapRectButtonFromConstraints(
            Box, this, [this](const std::string& ID) { TapOnCornerButton(ID); }, Corner);
    }
}

void SecretWindow::TapOnCornerButton(const std::string& Corner)
{
    CornerButtonOrder += Corner;
    // One wrong tap throws away all taps so far, itself included: after 1, 2, 1 another 1 clears
    // the order and doesn't count as a new beginning.
    if (!CornerSequence.starts_with(CornerButtonOrder))
    {
        CornerButtonOrder.clear();
    }
    else if (CornerButtonOrder == CornerSequence)
    {
        // This has to come before LoadSecretWindow, whose own rows must still take taps.
        DisableInteractionOfComponents(); // the corners have done their part
        LoadSecretWindow();
    }
}

void SecretWindow::LoadSecretWindow()
{
    ComponentManager& Factory = *ComponentManagerRef();
    Factory.LoadTextFromConstraints(Vector4QLM::FromEdges(0.66, 0.9, 0.76, 0.94), this, "FPSTV", 68);
    // OnFrame looks up FPSTV by its ID, so the text is loaded before the frames are counted.
    SetProcessing(true);

    LoadBackground("GameInfo_background", Vector4QLM::FromEdges(0.655, 0.48, 0.945, 0.89), {0.0f, 0.0f, 0.15f, 0.65f});
    TextRectComponent* Report = Factory.LoadTextFromConstraints(Vector4QLM::FromEdges(0.66, 0.48, 0.945, 0.89), this, "AllInfoText",
                                                                SmallestLetters, "default", true);
    Report->SetAlignment("left", "top");
    Report->SetLineSpacing(0);
    Report->SetTextColor({0.9f, 0.9f, 0.9f});
    Report->SetText(DeviceManagerRef()->GetDeviceInfo());

    LoadBackground("secret_background", Vector4QLM::FromEdges(0.35, 0.35, 0.55, 0.65));
    for (int Act = 1; Act <= 3; ++Act)
    {
        const std::string Number = std::to_string(Act);
        // Each act takes a tenth of the height: act 2 lies from 0.45 to 0.55, and the three
        // together fill the background from 0.35 to 0.65.
        const double Top = 0.35 + 0.1 * (Act - 1);
        LoadRow("act" + Number, "Load act " + Number, 40, Vector4QLM::FromEdges(0.35, Top, 0.55, Top + 0.1),
                [this, Act](const std::string&) { SecretWindowLoadAct(Act); });
    }
}

void SecretWindow::LoadBackground(const std::string& ID, const Vector4QLM& Box, Colour Filling)
{
    ComponentManagerRef()->LoadColoredRectFromConstraints(Box, this, ID)->SetColorOfRect(Filling);
}

void SecretWindow::LoadRow(const std::string& ID, const std::string& Caption, int FontSize, const Vector4QLM& Box, TapHandler Handler)
{
    TextRectComponent* Text = ComponentManagerRef()->LoadTextFromConstraints(Box, this, ID + "_tv", FontSize);
    Text->SetText(Caption);
    // A larger divisor means smaller letters, so the size goes up until the caption fits on one
    // line. A caption that starts at 100 gets at most 30 steps, and one still too long at 130
    // stays on several lines.
    while (Text->BaseLabel->GetLineCount() > 1 && Text->FontSize < SmallestLetters)
    {
        ++Text->FontSize;
        Text->RefreshTextSize();
    }
    // The tap area has the plain ID and its text the same with "_tv". SecretWindowLoadAct removes
    // rows by both IDs, and SecretTapOnActRow finds the text from the ID of the tap area.
    ComponentManagerRef()->LoadTapRectButtonFromConstraints(Box, this, Handler, ID);
}

// Puts the checkpoints of an act in the place of the three acts.
void SecretWindow::SecretWindowLoadAct(int Act)
{
    // The device report and the frame rate aren't in this list, so they stay on the screen.
    for (const std::string ID : {"secret_background", "act1", "act1_tv", "act2", "act2_tv", "act3", "act3_tv"})
    {
        RemoveComponentByName(ID);
    }
    const std::vector<Checkpoint>& Checkpoints = GetCheckpoints(Act);
    const int NumRows = static_cast<int>(Checkpoints.size());
    for (int Row = 0; Row < NumRows; ++Row)
    {
        constexpr double Height = 0.06;
        // Whole-number division gives the column and the remainder the place in it: row 17 is the
        // third in the second column, at 0.45 from the left and 0.17 from the top.
        const double Left = 0.25 + 0.2 * (Row / RowsPerColumn);
        const double Top = 0.05 + Height * (Row % RowsPerColumn);
        // The first row of a column loads the background for the whole column, before any of its
        // texts. Of 20 checkpoints the second column holds 5, so its background ends at 0.35.
        if (Row % RowsPerColumn == 0)
        {
            const double Bottom = Top + Height * std::min(RowsPerColumn, NumRows - Row);
            LoadBackground("secret_background" + std::to_string(Row), Vector4QLM::FromEdges(Left, Top, Left + 0.2, Bottom));
        }
        LoadRow("act" + std::to_string(Act) + "_" + std::to_string(Row), Checkpoints[Row].Caption, 100,
                Vector4QLM::FromEdges(Left, Top, Left + 0.2, Top + Height),
                [this, Act, Row](const std::string& ID) { SecretTapOnActRow(ID, Act, Row); });
    }
}

// The row takes another colour, to show that it was tapped.
void SecretWindow::SecretTapOnActRow(const std::string& ID, int Act, int Row)
{
    // The saved game is put at the checkpoint first, and the home screen is reset last, after the
    // change.
    EnterCheckpoint(*InventoryManagerRef(), Act, Row);
    // Each colour part is drawn separately from 0.5 to 1, so the text stays light on the dark
    // background.
    const auto Shade = [] { return static_cast<float>(Program::Get().Chance.Real(0.5, 1.0)); };
    Get<TextRectComponent>(ID + "_tv")->SetTextColor({Shade(), Shade(), Shade(), 0.95f});
    static_cast<HomeScreenLevel*>(LevelRef())->HomeScreenUINode->ResetGameHomeScreenFunc();
}

void SecretWindow::OnFrame(double Delta)
{
    ++FramesCounted;
    SecondsCounted += Delta;
    if (SecondsCounted >= 1.0)
    {
        // Divides by the time that really passed, which is seldom just a second: 60 frames in 1.02
        // seconds show as 59.
        Get<TextRectComponent>("FPSTV")->SetText("FPS: " + std::to_string(std::lround(FramesCounted / SecondsCounted)));
        FramesCounted = 0;
        SecondsCounted = 0.0;
    }
}
