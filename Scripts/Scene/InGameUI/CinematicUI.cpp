/*
 * Runs a film from LoadCinematic to OnCinematicFinished. What is timed by the film hangs on the
 * node Steps, which StartSubtitles makes anew and the end of the film frees; the tap handlers take
 * an empty Steps to mean that no film runs. If the video ends before it could be seen,
 * OnVideoEnded starts the subtitles again with paper pictures in its place. At the end either the
 * credits follow or the scene is exchanged and the layer fades away.
 */
#include "Scripts/Scene/InGameUI/CinematicUI.h"

#include "Engine/System/Console.h"
#include "Engine/System/Program.h"
#include "Scripts/Components/Audio/AudioComponent.h"
#include "Scripts/Game.h"
#include "Scripts/Manager/ComponentManager.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/ScreenManager.h"
#include "Scripts/Paper/Looks.h"
#include "Scripts/Scene/GeneralUI/OverlayUI.h"

constexpr double TimeUntilVideoIsSeen = 1.0; // seconds

void CinematicUI::OnEnterTree()
{
    BaseInGameUIScene::OnEnterTree();
    SetDepth(500); // above the black cover
    SetAlpha(0.0f);
    SetVisible(false);

    ComponentManager& Factory = *ComponentManagerRef();
    const std::string Font = InventoryManagerRef()->GetFontForCurrentLanguage();
    Factory.LoadColoredRectWithCustomPosition(this, "CinematicBackground");
    Factory.LoadTapRectButtonWithCustomPosition(
        this, [this](const std::string&) { TapOnCinematicBackground(); }, "TapOnCinematicBackground");
    Video = Factory.LoadFullscreenVideo("none", this, "CinematicComponent");
    Video->BaseVideo->SetEndListener([this] { OnVideoEnded(); });
    const Placement WholeFilm{.Way = Placement::Kind::FullScreen};
    FormerStandIn = Factory.Load<ImageComponent>(this, "FormerStandIn", "main", WholeFilm, {});
    StandIn = Factory.Load<ImageComponent>(this, "StandIn", "main", WholeFilm, {});
    Sound = Create<AudioComponent>();
    Sound->SetFollowsPictures(true);
    SubtitleText = Factory.LoadTextWithCustomPosition(this, "SubtitleComponent", 66, Font, true);
    SubtitleText->EnableShadow({0.0015, 0.00225}, {0.0f, 0.0f, 0.0f});
    SubtitleText->SetMaxLines(3);
    SkipText = Factory.LoadTextWithCustomPosition(this, "skiptext", 64, Font);
    SkipText->SetText("SKIP_TEXT");
    SkipText->SetAlignment("right");
    SkipButton = Factory.LoadTapRectButtonWithCustomPosition(
        this, [this](const std::string&) { TapOnSkip(); }, "TapOnSkip");
    // Comes last, because HandleResize looks up the components loaded above and uses some of them
    // without a check.
    HandleResize();
}

void CinematicUI::HandleResize()
{
    BaseInGameUIScene::HandleResize();
    const Vector2 Window = ScreenManagerRef()->GetScreenSize();
    GetComponentByName("CinematicBackground")->SetDimensionOfRect({0.0, 0.0, Window.X, Window.Y});
    GetComponentByName("TapOnCinematicBackground")->SetDimensionOfRect({0.0, 0.0, Window.X, Window.Y});
    const Vector4QLM SkipBox{0.825, 1.0175, 0.885, 1.035};
    Place("skiptext", "CinematicComponent", SkipBox);
    // The button shares the box of the text, so that a tap on the words hits it.
    Place("TapOnSkip", "CinematicComponent", SkipBox);
    // ShowSubtitle keeps the box of its line in SubtitleBox, so the text finds its place again
    // when the window changes.
    Place("SubtitleComponent", "CinematicComponent", SubtitleBox);
}

// The film that was made for this kind of device, else the best of the others that is there.
static std::string FindVideo(const std::string& CinematicName)
{
    const Cinematic& Film = GetCinematic(CinematicName);
    const DeviceManager& Device = *DeviceManagerRef();
    std::string Best;
    // On a desktop, recap_cinematic is looked for as recap_cinematic_desktop.ogv, then with
    // android and then with ios. The first file that exists wins.
    for (const std::string& MadeFor : !Device.bIsMobile ? Film.OnDesktop : Device.DeviceName == "Android" ? Film.OnAndroid : Film.OnIOS)
    {
        const std::string Name = CinematicName + "_" + MadeFor + ".ogv";
        const std::string Path = "Assets/Videos/" + Name;
        if (std::filesystem::exists(Program::Get().GetResource(Path)))
        {
            Print("cinematic exists: ", Path);
            return Path;
        }
        Print("ERROR: Cinematic doesn't exist! ", Name);
        // If none exists, the first path tried is returned.
        Best = Best.empty() ? Path : Best;
    }
    return Best;
}

void CinematicUI::LoadCinematic(const std::string& CinematicName)
{
    CurrentCinematic = &GetCinematic(CinematicName);
    // The former film may have left these visible. The video appears after TimeUntilVideoIsSeen,
    // the texts when they are called for.
    for (BaseComponent* Shown : std::initializer_list<BaseComponent*>{Video, SubtitleText, SkipText})
    {
        Shown->SetComponentAlpha(0.0);
    }
    SkipButton->SetVisible(false);
    SetVisible(true);
    EffectManagerRef()->AlphaFadeImage(this, this, 1.0, 1.5);
    InGameUIManagerRef()->OverlayUINode->FadeInBlackRect(1.25);

    Video->LoadVideo(FindVideo(CinematicName));
    Video->PlayVideo();
    if (CurrentCinematic->SoundVolume > 0.0)
    {
        // A film volume of 0.6 and a player's setting of 0.5 give 0.6 * 1.5 * 0.5 = 0.45, which is
        // then turned into decibels.
        const double Volume = CurrentCinematic->SoundVolume * 1.5 * InventoryManagerRef()->GetValueFromConfig("SoundVolume").As<double>();
        const auto File = Program::Get().GetResource("Audio/Cinematic/" + CinematicName + ".mp3");
        Sound->PlayAudio(Program::Get().Sounds.Load(File), ToDecibels(Volume));
        if (!Sound->GetSound())
        {
            Print("WARNING: AudioPlayer.stream == null");
        }
    }
    StartSubtitles(true);
    // Has to follow StartSubtitles, which replaces Steps and would drop this call. For the same
    // reason the video stays unseen when OnVideoEnded starts the subtitles again before this time
    // is up.
    Steps->After(TimeUntilVideoIsSeen, [this] { EffectManagerRef()->AlphaFadeImage(this, Video, 1.0, 0.5); });
}

// Returns the time until the last one is gone. Without the film they follow one another without the waits between them, and pictures of
// paper tell the story.
double CinematicUI::StartSubtitles(bool bHasFilm)
{
    // Steps of an earlier run must not go on beside the new ones.
    if (Steps)
    {
        Steps->Free();
    }
    Steps = Create<Node>();
    double End = 0.0;
    for (const Subtitle& Line : CurrentCinematic->Subtitles)
    {
        // In recap_cinematic the second line starts at 21.5 seconds with the film. Without it, it
        // starts when the first is gone: 4.5 + 1.5 = 6 seconds. The whole then takes 33.3 seconds
        // instead of 48.2.
        const double Start = bHasFilm ? Line.Start : End;
        End = Start + Line.Duration + Line.Look.FadeTime;
        if (!bHasFilm)
        {
            // The lines may be captured by reference, because they belong to the static table
            // behind GetCinematic.
            Steps->After(Start, [this, &Line] { ShowStandIn(Line); });
        }
        if (!Line.Text.empty() && (Line.Look.bIsPartOfFilm || InventoryManagerRef()->GetValueFromConfig("Subtitles").As<bool>()))
        {
            Steps->After(Start, [this, &Line] { ShowSubtitle(Line); });
            Steps->After(Start + Line.Duration,
                         [this, &Line] { EffectManagerRef()->AlphaFadeImage(this, SubtitleText, 0.0, Line.Look.FadeTime); });
        }
    }
    return End;
}

void CinematicUI::ShowSubtitle(const Subtitle& Line)
{
    SubtitleText->SetText(Line.Text);
    SubtitleText->SetAlignment(Line.Look.AlignAcross);
    SubtitleText->FontSize = Line.Look.FontSize;
    SubtitleBox = Line.Look.Box;
    // Moves the text into the box of this line, which may differ from the last one's.
    HandleResize();
    EffectManagerRef()->AlphaFadeImage(this, SubtitleText, 0.9, Line.Look.FadeTime);
}

// It slowly covers the one before, which then goes: nothing shall shine through when the film fades out.
void CinematicUI::ShowStandIn(const Subtitle& Line)
{
    // The order matters: the picture shown now is handed to the lower image before the upper one
    // gets its new texture and turns transparent. Otherwise the old picture would vanish at once
    // instead of being covered.
    FormerStandIn->SetImageTexture(StandIn->BaseImage->GetTexture());
    StandIn->SetImageTexture(LoadPlace(Line.StandIn, 1));
    StandIn->SetComponentAlpha(0.0);
    // A line of 4 seconds is covered within the first one.
    const double Seconds = Line.Duration / 4.0;
    EffectManagerRef()->AlphaFadeImage(this, StandIn, 1.0, Seconds);
    Steps->After(Seconds, [this] { FormerStandIn->SetImageTexture(std::shared_ptr<Texture>()); });
}

void CinematicUI::TapOnCinematicBackground()
{
    // The last film can't be skipped: the skip button appears only when SkipText has faded in, and
    // that begins here.
    if (!Steps || CurrentCinematic->bEndsGame)
    {
        return;
    }
    EffectManagerRef()->AlphaFadeImage(this, SkipText, 1.0, 0.5);
    // A further tap starts the 4 seconds afresh; the earlier call would hide the text too soon.
    Cancel(SkipTextCall);
    SkipTextCall = After(4.0, [this] { EffectManagerRef()->AlphaFadeImage(this, SkipText, 0.0, 0.5); });
}

void CinematicUI::TapOnSkip()
{
    if (Steps)
    {
        OnCinematicFinished();
    }
}

void CinematicUI::OnTweenComplete(Node* Obj, const std::string& Key)
{
    BaseInGameUIScene::OnTweenComplete(Obj, Key);
    if (Obj == SkipText)
    {
        // The button follows the text: it can be tapped once the text has fully appeared, and goes
        // when the text has faded out.
        SkipButton->SetVisible(SkipText->GetAlpha() > 0.95f);
    }
    else if (Obj == this && GetAlpha() < 0.01f)
    {
        SetVisible(false);
        Video->LoadVideo("none"); // its pictures take much memory
        for (ImageComponent* Shown : {FormerStandIn, StandIn})
        {
            Shown->SetImageTexture(std::shared_ptr<Texture>());
        }
    }
}

void CinematicUI::OnVideoEnded()
{
    // A film that played at least this long was seen, so this is its proper end.
    if (Video->BaseVideo->GetPlayTime() >= TimeUntilVideoIsSeen)
    {
        OnCinematicFinished();
        return;
    }
    // There is no film. The sound goes on: it is made for the pictures that stand in.
    const double Length = StartSubtitles(false);
    Steps->After(Length, [this] { OnCinematicFinished(); });
}

void CinematicUI::OnCinematicFinished()
{
    // Drops the subtitles still waiting when a film is skipped. The calls below hang on the layer
    // instead, as they have to outlive Steps.
    Steps->Free();
    Video->StopVideo();
    Sound->Stop();
    // The layer isn't faded and no scene is set up here; only the credits follow.
    if (CurrentCinematic->bEndsGame)
    {
        After(2.0, [] { ShowScreen(TopLevelScreen::Credits); });
        return;
    }
    SceneManagerRef()->UnloadScene();
    // The fade runs from 0.25 to 1.75 seconds, so the new scene is set up at 1.85, after the layer
    // has gone. The black cover called up in LoadCinematic is taken away only then.
    After(0.25, [this] { EffectManagerRef()->AlphaFadeImage(this, this, 0.0, 1.5); });
    After(1.85, [] {
        SceneManagerRef()->InitializeScene();
        InGameUIManagerRef()->FadeOutBlackRect();
    });
}
