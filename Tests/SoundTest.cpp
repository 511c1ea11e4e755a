/*
 * Tests sound from the bare player up to the controllers for effects, ambience and music. The
 * sound files are written by the tests themselves, so their lengths are known and the ends can be
 * foretold. One test lets the sound library write its output into a file and measures that; the
 * others have no device, and Run lets seconds pass frame by frame without waiting for them.
 * SoundTest supplies folder, program and console capture, and MusicTest adds songs and a running
 * controller. Sound files have to be written before the controller that looks for them is made.
 */
#include "Engine/Sound/AudioPlayer.h"
#include "Engine/System/Console.h"
#include "Scripts/Components/Audio/AudioComponent.h"
#include "Scripts/Components/Audio/ScrubbableSFXComponent.h"
#include "Scripts/Controller/Audio/Music/InGameMusicController.h"
#include "Scripts/Controller/Audio/Sound/SoundController.h"
#include "Tests/TestProgram.h"

#include <algorithm>
#include <cstdlib>
#include <fstream>
#include <gtest/gtest.h>
#include <set>
#include <sndfile.hh>
#include <thread>

static ProgramSettings GetSettings(const TemporaryFolder& Folder, bool bPlaysSound)
{
    return {.UserFolder = Folder.Path, .ResourceFolder = Folder.Path, .ShownOn = Display::None, .bPlaysSound = bPlaysSound, .Seed = 1};
}

// All samples of the sound are 0.25.
static std::filesystem::path WriteSoundFile(const std::filesystem::path& Path, double Seconds)
{
    std::filesystem::create_directories(Path.parent_path());
    const int Format = Path.extension() == ".ogg" ? SF_FORMAT_OGG | SF_FORMAT_VORBIS : SF_FORMAT_WAV | SF_FORMAT_PCM_16;
    const std::vector<float> Samples(static_cast<std::size_t>(Seconds * 8000.0), 0.25f);
    // The handle is a temporary, so the file is closed and complete when the path is returned.
    SndfileHandle(Path.string(), SFM_WRITE, Format, 1, 8000).write(Samples.data(), static_cast<sf_count_t>(Samples.size()));
    return Path;
}

// The sound library can write what would be heard into a file instead of playing it.
TEST(SoundDevice, MakesHeardWhatThePlayerPlays)
{
    const TemporaryFolder Folder;
    std::ofstream(Folder.Path / "settings") << "drivers = wave\n[wave]\nfile = " << (Folder.Path / "heard.wav").string();
    // OpenAL Soft finds its settings through this variable, so it is set before the program opens
    // its sound device. The stream above is a temporary and has written the file by then.
    setenv("ALSOFT_CONF", (Folder.Path / "settings").c_str(), 1);
    {
        Program Game(GetSettings(Folder, true));
        auto* Player = Game.Nodes.GetRoot().Create<AudioPlayer>();
        Player->SetSound(Game.Sounds.Load(WriteSoundFile(Folder.Path / "short.wav", 0.1)));
        Player->SetLoops(true);
        // The samples of 0.25 are doubled to 0.5, and the pan puts them wholly on the left, which
        // is what the loop below looks for.
        Player->SetVolume(ToDecibels(2.0));
        Player->SetPan(-1.0);
        Player->Play();
        for (int Frame = 0; Frame < 40; ++Frame)
        {
            Game.RunFrame(0.01);
            // The device works in real time, so the frames must take real time too: 40 of them
            // last at least 0.4 seconds.
            std::this_thread::sleep_for(std::chrono::milliseconds(10));
        }
        Player->Stop();
        std::this_thread::sleep_for(std::chrono::milliseconds(200));
    }
    SndfileHandle Heard((Folder.Path / "heard.wav").string());
    ASSERT_EQ(Heard.channels(), 2);
    std::vector<float> Samples(static_cast<std::size_t>(Heard.frames()) * 2);
    Heard.readf(Samples.data(), Heard.frames());
    // Counts the left samples near 0.5. More than 0.3 seconds of them can't come from one pass of
    // a sound of 0.1 seconds, so it must have repeated.
    std::size_t Loud = 0;
    for (std::size_t Index = 0; Index < Samples.size(); Index += 2)
    {
        Loud += std::abs(Samples[Index] - 0.5f) < 0.01f;
        ASSERT_EQ(Samples[Index + 1], 0.0f);
    }
    EXPECT_GT(static_cast<double>(Loud) / Heard.samplerate(), 0.3);
    EXPECT_EQ(Samples[Samples.size() - 2], 0.0f);
}

// The program with sound files of its own and without a device.
class SoundTest : public testing::Test
{
protected:
    std::filesystem::path WriteSound(const std::string& Name, double Seconds)
    {
        return WriteSoundFile(Folder.Path / "Audio" / Name, Seconds);
    }

    // The controller finds only files that are there when it is made.
    SoundController& MakeController(double SoundVolume = 0.5) { return *Game.Nodes.GetRoot().Create<SoundController>(SoundVolume); }

    // Rounds to whole frames, so that 0.1 seconds are 6 frames even if the product comes out
    // slightly below 6.
    void Run(double Seconds)
    {
        for (int Frames = static_cast<int>(Seconds * 60.0 + 0.5); Frames > 0; --Frames)
        {
            Game.RunFrame(1.0 / 60.0);
        }
    }

    static std::vector<std::string> GetPlaying(const Node& Controller)
    {
        std::vector<std::string> Names;
        for (const auto& Child : Controller.GetChildren())
        {
            const auto* Player = dynamic_cast<const AudioComponent*>(Child.get());
            if (Player && Player->IsPlaying())
            {
                Names.push_back(Player->PlayingSound);
            }
        }
        return Names;
    }

    // Members are made in this order and destroyed in reverse: the folder exists before the
    // program is given its path, and until the program is gone. Console comes last, so Lines holds
    // nothing from the program's start.
    const TemporaryFolder Folder;
    Program Game{GetSettings(Folder, false)};
    const ConsoleCapture Console;
};

using Names = std::vector<std::string>;

TEST_F(SoundTest, EndsByTheGivenTimeAndItsPitch)
{
    const SoundData* Sound = Game.Sounds.Load(WriteSound("second.wav", 1.0));
    // The sound lasts one second: at pitch 2 it ends after 0.5, and from 0.6 on 0.4 seconds are
    // left. 1e9 stands for a loop that doesn't end; the test watches it for 5 seconds more.
    const struct
    {
        double Pitch;
        double From;
        bool bLoops;
        double PlaysAt;
        double HasEndedAt;
    } Cases[] = {
        {1.0, 0.0, false, 0.95, 1.05},
        {2.0, 0.0, false, 0.45, 0.55},
        {1.0, 0.6, false, 0.35, 0.45},
        {1.0, 0.0, true, 5.0, 1e9},
    };
    for (const auto& Case : Cases)
    {
        auto* Player = Game.Nodes.GetRoot().Create<AudioPlayer>();
        int Ends = 0;
        Player->SetEndListener([&] { ++Ends; });
        Player->SetSound(Sound);
        Player->SetPitch(Case.Pitch);
        Player->SetLoops(Case.bLoops);
        Player->Play(Case.From);
        Run(Case.PlaysAt);
        EXPECT_TRUE(Player->IsPlaying());
        EXPECT_EQ(Ends, 0);
        Run(std::min(Case.HasEndedAt - Case.PlaysAt, 5.0));
        EXPECT_EQ(Player->IsPlaying(), Case.bLoops);
        EXPECT_EQ(Ends, Case.bLoops ? 0 : 1);
    }
}

TEST_F(SoundTest, FindsSoundsByNameAndTakesTheBetterKind)
{
    // Both files answer to sfx_door_01, as folder and ending aren't part of a sound's name.
    WriteSound("Sound/SFX/door/sfx_door_01.wav", 1.0);
    WriteSound("Sound/SFX/door/sfx_door_01.ogg", 1.0);
    WriteSound("Sound/Ambience/ambience_forest_03.wav", 1.0);
    SoundController& Controller = MakeController();
    EXPECT_EQ(Controller.PlaySound("sfx_door_01")->GetSound()->Path.filename(), "sfx_door_01.ogg");
    EXPECT_EQ(Controller.PlaySound("ambience_forest_03")->GetSound()->Path.filename(), "ambience_forest_03.wav");
}

TEST_F(SoundTest, MissingSoundIsReportedOnceAndTakesItsCourse)
{
    SoundController& Controller = MakeController();
    for (int Time = 0; Time < 3; ++Time)
    {
        Controller.PlaySound("sfx_none_01");
        Controller.PlayAmbientSound("ambience_none_01");
        Run(0.1);
        // The missing effect is over by now, but the missing ambience counts as playing and can be
        // stopped by name, as if it had a file.
        EXPECT_EQ(GetPlaying(Controller), Names{"ambience_none_01"});
        EXPECT_TRUE(Controller.StopAmbientSoundNamed("ambience_none_01"));
        Run(0.1);
    }
    EXPECT_EQ(Console.Lines, (Names{"ERROR: sfx_none_01 not in sound data!", "ERROR: ambience_none_01 not in sound data!"}));
}

TEST_F(SoundTest, FifteenthSoundAtOnceIsRefusedAndTheOthersGoOn)
{
    WriteSound("Sound/SFX/long.wav", 2.0);
    SoundController& Controller = MakeController();
    for (int Count = 0; Count < 14; ++Count)
    {
        EXPECT_TRUE(Controller.PlaySound("long"));
    }
    // The 14 sounds leave no player for another effect. PlayPositionSound still finds one, which
    // makes 15 at once.
    EXPECT_FALSE(Controller.PlaySound("long"));
    EXPECT_TRUE(Console.Has("ERROR: no sound players to play sound!"));
    EXPECT_TRUE(Controller.PlayPositionSound("long", {0.5, 0.5}));
    Run(1.0);
    EXPECT_EQ(GetPlaying(Controller).size(), 15u);
    Run(1.1);
    EXPECT_TRUE(Controller.PlaySound("long"));
}

TEST_F(SoundTest, VolumeIsAFactorOfThePlayersSetting)
{
    // The factor is SoundVolume * VolumeMult * 1.525, here in decibels: 0.5 * 1.0 * 1.525 =
    // 0.7625, and 20 * log10(0.7625) = -2.36. A VolumeMult of 2.5 gets no louder than 2.0.
    const struct
    {
        double SoundVolume;
        double VolumeMult;
        double Decibels;
    } Cases[] = {{0.5, 1.0, -2.36}, {0.5, 2.0, 3.67}, {0.5, 2.5, 3.67}, {1.0, 0.1, -16.33}, {0.0, 1.0, Silence}};
    for (const auto& Case : Cases)
    {
        EXPECT_NEAR(MakeController(Case.SoundVolume).PlaySound("sfx", Case.VolumeMult)->GetVolume(), Case.Decibels, 0.01);
    }
}

TEST_F(SoundTest, LoopsAreKeptApartBySceneAndGoOnUntilStopped)
{
    WriteSound("Sound/SFX/gears.wav", 0.5);
    SoundController& Controller = MakeController();
    // A loop's key is its name and scene, such as gears_17. A second loop with the same key is
    // refused, while scene 18 gets its own.
    AudioComponent* Loop = Controller.PlaySound("gears", 1.0, true, 0.0, 1.0, 17);
    EXPECT_FALSE(Controller.PlaySound("gears", 1.0, true, 0.0, 1.0, 17));
    EXPECT_TRUE(Controller.PlaySound("gears", 1.0, true, 0.0, 1.0, 18));
    Controller.PlaySound("gears"); // once: must not end the loops
    Run(2.0);
    EXPECT_EQ(GetPlaying(Controller), (Names{"gears_17", "gears_18"}));

    // The key is free at once, while the old loop still fades.
    EXPECT_TRUE(Controller.StopLoopingSoundNamed("gears_17", 0.5));
    EXPECT_FALSE(Controller.StopLoopingSoundNamed("gears_17", 0.5));
    AudioComponent* Next = Controller.PlaySound("gears", 1.0, true, 0.0, 1.0, 17);
    ASSERT_TRUE(Next);
    Run(0.4);
    EXPECT_TRUE(Loop->IsPlaying());
    Run(0.2);
    EXPECT_FALSE(Loop->IsPlaying());
    EXPECT_TRUE(Next->IsPlaying());
}

TEST_F(SoundTest, FadeEndsWithItsSound)
{
    WriteSound("Sound/SFX/gust.wav", 0.5);
    WriteSound("Sound/SFX/bird.wav", 3.0);
    SoundController& Controller = MakeController();
    AudioComponent* Player = Controller.PlayPositionSound("gust", {0.5, 0.5});
    // The fade would take 2.0 seconds, but the sound ends after 0.5 and its player is given to the
    // next one. A fade that lived on would change the bird's volume, so the test runs past 2.0
    // seconds before it compares.
    Controller.FadeOutPositionalSounds({"gust"}, 2.0);
    Run(0.6);
    ASSERT_EQ(Controller.PlayPositionSound("bird", {0.5, 0.5}), Player);
    const double Volume = Player->GetVolume();
    Run(2.0);
    EXPECT_TRUE(Player->IsPlaying());
    EXPECT_EQ(Player->GetVolume(), Volume);
}

TEST_F(SoundTest, AmbienceTakesOnANewVolumeWhileItPlays)
{
    SoundController& Controller = MakeController();
    const AudioComponent* Bed = Controller.PlaySound("bed", 0.1, true, 1.0);
    Run(0.5);
    // The last argument lets the call change a bed that already plays. The call after it lacks
    // that argument, and its 0.2 has no effect: 0.5 * 0.4 * 1.525 = 0.305 remains, about -10.3
    // decibels.
    Controller.PlayAmbientSound("bed", 0.4, 0.0, 1.0, true);
    Controller.PlayAmbientSound("bed", 0.2);
    Run(1.0);
    EXPECT_EQ(GetPlaying(Controller), Names{"bed"});
    EXPECT_NEAR(Bed->GetVolume(), ToDecibels(0.5 * 0.4 * 1.525), 0.01);
}

TEST_F(SoundTest, SequencePlaysOneAfterAnotherAndRefusesASecond)
{
    for (const char* Step : {"step1", "step2", "step3"})
    {
        WriteSound("Sound/SFX/" + std::string(Step) + ".wav", 0.3);
    }
    SoundController& Controller = MakeController();
    // A step starts every 0.6 seconds and sounds for 0.3, so each round finds it playing at 0.2
    // and silence at 0.5. The sequence is locked all that time, also in the silences, and refuses
    // the other one in each round.
    Controller.PlaySoundSequence({"step1", "step2", "step3"}, 0.6, 0.6);
    for (const char* Step : {"step1", "step2", "step3"})
    {
        Run(0.2);
        EXPECT_EQ(GetPlaying(Controller), Names{Step});
        Controller.PlaySoundSequence({"other"});
        Run(0.3);
        EXPECT_EQ(GetPlaying(Controller), Names{});
        Run(0.1);
    }
    Run(0.1);
    EXPECT_EQ(std::ranges::count(Console.Lines, "WARNING: Sound sequence is locked on PlaySoundSequence"), 3);
    Controller.PlaySoundSequence({"step1"});
    Run(0.1);
    EXPECT_EQ(GetPlaying(Controller), Names{"step1"});
}

TEST_F(SoundTest, RandomSoundsComeNowAndThenUntilCancelled)
{
    WriteSound("Sound/SFX/owl.wav", 1.0);
    SoundController& Controller = MakeController();
    // Looks every 0.1 seconds and counts changes from silence to sound, so a long call counts
    // once.
    const auto CountCalls = [&](double Seconds) {
        int Calls = 0;
        for (bool bCalled = false; Seconds > 0.0; Seconds -= 0.1)
        {
            Run(0.1);
            const bool bCalls = !GetPlaying(Controller).empty();
            Calls += bCalls && !bCalled;
            bCalled = bCalls;
        }
        return Calls;
    };
    const RandomSounds Owl{.Name = "owls", .DelayMin = 8.0, .DelayMax = 12.0, .Sounds = {{"owl", 1.0, 0.2, 0.8}}};
    Controller.PlayRandomRepeatedDelayedSound(Owl);
    Controller.PlayRandomRepeatedDelayedSound(Owl); // it runs already
    EXPECT_EQ(CountCalls(3.9), 0);
    // Delays of 12 seconds leave room for 8 calls in 100 seconds, delays of 8 for 12 or 13. A
    // second run beside the first would at least double the 8.
    const int Calls = CountCalls(100.0);
    EXPECT_GE(Calls, 8);
    EXPECT_LE(Calls, 13);
    Controller.CancelRandomRepeatedDelayedSound("owls");
    // Lets a call that is just sounding end, since CountCalls would count it.
    Run(1.1);
    EXPECT_EQ(CountCalls(30.0), 0);
}

TEST_F(SoundTest, ScrubbedSoundPausesAtItsTarget)
{
    auto* Player = Game.Nodes.GetRoot().Create<ScrubbableSFXComponent>();
    Player->SetSound(Game.Sounds.Load(WriteSound("chain.wav", 0.5)));
    Player->SetLoops(true);
    // Play time runs on through the repeats: 1.7 is three passes of 0.5 and 0.2 of the fourth.
    for (const double Target : {0.4, 0.6, 1.7}) // the sound repeats
    {
        Player->PlayScrubbableAudio(Target);
        Run(2.0);
        EXPECT_FALSE(Player->IsPlaying());
        EXPECT_NEAR(Player->GetPlayTime(), Target, 0.02);
    }
}

TEST_F(SoundTest, PiecesOfASoundFollowEachOtherAndSwell)
{
    auto* Player = Game.Nodes.GetRoot().Create<ScrubbableLengthSFXComponent>();
    Player->SetSound(Game.Sounds.Load(WriteSound("gears.wav", 1.0)));
    Player->LowestAudioFadeVolume = 0.5;
    for (const double End : {0.4, 0.8, 0.4}) // the third would reach the sound's end, and so begins anew
    {
        Player->PlayScrubbableAudio(0.4);
        Run(1.0 / 60.0);
        // A piece begins at the lowest volume, is at 0 decibels in its middle, after about 0.2 of
        // its 0.4 seconds, and has stopped after 0.5.
        EXPECT_NEAR(Player->GetVolume(), ToDecibels(0.5), 0.01);
        Run(0.2);
        Player->PlayScrubbableAudio(0.1); // ignored meanwhile
        EXPECT_EQ(Player->GetVolume(), 0.0);
        Run(0.3);
        EXPECT_FALSE(Player->IsPlaying());
        EXPECT_NEAR(Player->GetPlayTime(), End, 0.04);
    }
}

class MusicTest : public SoundTest
{
protected:
    MusicTest()
    {
        for (const char* Song : {"2", "3", "5", "8"})
        {
            WriteSound("Music/ingamesong" + std::string(Song) + ".mp3", 10.0); // whatever the name says, the content counts
        }
        Music = Game.Nodes.GetRoot().Create<InGameMusicController>();
        Music->StartMusic();
    }

    bool IsPlaying() const { return Music->GetMusicPlayer().IsPlaying(); }

    MusicController* Music;
};

TEST_F(MusicTest, SongsFollowEachOtherAfterASilence)
{
    // Each round sees a song of 10 seconds playing at 9.5 and silence at 39.5, then waits for the
    // next. With the one from the constructor that makes 9 starts, and a line for each.
    for (int Song = 0; Song < 8; ++Song)
    {
        Run(9.5);
        EXPECT_TRUE(IsPlaying());
        Run(30.0);
        EXPECT_FALSE(IsPlaying());
        while (!IsPlaying())
        {
            Run(0.1);
        }
    }
    ASSERT_EQ(Console.Lines.size(), 9u);
    // The first four songs are all different, and the next four repeat them in the same order.
    EXPECT_EQ(std::set(Console.Lines.begin(), Console.Lines.begin() + 4).size(), 4u);
    EXPECT_TRUE(std::equal(Console.Lines.begin(), Console.Lines.begin() + 4, Console.Lines.begin() + 4));
}

TEST_F(MusicTest, NothingFollowsAStopUntilTheMusicStartsAgain)
{
    // While it plays, just before its end, and in the silence after it.
    for (const double StopAt : {5.0, 9.5, 15.0})
    {
        Run(StopAt);
        Music->StopMusic();
        Run(1.1);
        for (int Second = 0; Second < 100; ++Second)
        {
            ASSERT_FALSE(IsPlaying());
            Run(1.0);
        }
        Music->StartMusic();
    }
    Music->StopMusic();
    Run(0.5);
    Music->StartMusic(); // the fade must not reach into the new song
    Run(5.0);
    EXPECT_TRUE(IsPlaying());
}

TEST_F(MusicTest, VolumeFollowsTheSettingAtOnce)
{
    const double Before = Music->GetMusicPlayer().GetVolume();
    Music->SetMusicVolumeFromConfig(0.25);
    // Half the volume is 20 * log10(0.5) = -6.02 decibels, so the setting before was 0.5.
    EXPECT_NEAR(Music->GetMusicPlayer().GetVolume(), Before - 6.02, 0.01);
    Music->SetMusicVolumeFromConfig(0.0);
    EXPECT_EQ(Music->GetMusicPlayer().GetVolume(), Silence);
}
