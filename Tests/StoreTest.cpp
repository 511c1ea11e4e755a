/*
 * Tests how the game keeps its progress: the notation of values, the store with its files for
 * progress, puzzles and settings, and the file operations beneath. StoreTest opens the store in
 * the folder of a test program, changes or spoils files between two openings, and looks at what
 * the next opening finds. Values are set in memory and written after a frame, beside the running
 * game, so a test waits for the file or closes the store before it looks. Towards the end the disk
 * is held up and the program killed, to show that the files stay in step.
 */
#include "Engine/System/Console.h"
#include "Engine/System/Files.h"
#include "Scripts/Manager/DefaultValues.h"
#include "Scripts/Manager/InGame/InGameUIManager.h"
#include "Scripts/Manager/InventoryManager.h"
#include "Scripts/Manager/PhotoStore.h"
#include "Scripts/Scene/InGameUI/LabelUI.h"
#include "Tests/InGameTest.h"

#include <gtest/gtest.h>

#include <atomic>
#include <chrono>
#include <thread>

#ifdef _WIN32
#include <share.h>
#else
#include <csignal>
#include <sys/mman.h>
#include <sys/stat.h>
#include <sys/wait.h>
#include <unistd.h>
#endif

TEST(Value, KeepsItsKindInItsNotation)
{
    const Dictionary Values = {
        {"null", nullptr},
        {"boolean", true},
        {"integer", 3},
        {"large integer", std::int64_t{1} << 60},
        {"whole real", 3.0},
        {"real", 0.1},
        {"tiny real", -1.5e-300},
        {"text", "a \"quoted\" line\nand \\ one more, with Кириллица and 日本語"},
        {"reals", Vector2{0.28411, -1.0}},
        {"integers", IntPair{1280, -720}},
    };
    EXPECT_EQ(ReadDictionary(WriteDictionary(Values)), Values);
    // Lengths 0 to 3 cover each padding: two signs after 1 byte, one after 2, none after 3.
    for (const std::string Bytes : {"", "a", "ab", "abc", "\xff\x80"})
    {
        EXPECT_EQ(DecodeBase64(EncodeBase64(Bytes)), Bytes);
    }
}

TEST(Value, RefusesWhatIsNoDictionary)
{
    // The last number is above the 64-bit limit of about 9.2e18 and must be refused, not cut down.
    for (const std::string Text : {"", "{", "{}x", "{\"a\"}", "{\"a\": }", "{\"a\": 1", "{\"a\": 1,}", "{\"a: 1}", "{\"a\": tru}",
                                   "{\"a\": 12x}", "{\"a\": (1.0, )}", "{\"a\": [1, 2)}", "{\"a\": 99999999999999999999}"})
    {
        EXPECT_FALSE(ReadDictionary(Text)) << Text;
    }
    for (const std::string Text : {"abc", "ab=c", "====", "ab\ncd==="})
    {
        EXPECT_FALSE(DecodeBase64(Text)) << Text;
    }
}

TEST(Value, KeepsSavesThatHaveAChecksumOrALineEnd)
{
    const Dictionary Values = {{"Item0", "item_flint"}, {"Scene", 20}};
    EXPECT_EQ(ReadSave(EncodeBase64(WriteDictionary(Values) + "#12376762395920098802")), Values);
    EXPECT_EQ(ReadSave(WriteSave(Values) + "\r\n"), Values);
}

class StoreTest : public testing::Test
{
protected:
    // Opens the store anew, as the next top-level screen does.
    InventoryManager& Open()
    {
        // Only one store is open at a time: the old one has to write what it still holds before
        // the new one reads the same files.
        Close();
        Opened = Program.Game.Nodes.GetRoot().Create<InventoryManager>();
        return *Opened;
    }

    void Close()
    {
        if (Opened)
        {
            Opened->Free();
            RunFrame();
        }
        Opened = nullptr;
    }

    void RunFrame() { Program.Game.RunFrame(1.0 / 60.0); }

    std::filesystem::path GetFile(const std::string& Name) const { return Program.Folder.Path / Name; }

    Dictionary Read(const std::string& Name) const { return ReadSave(ReadFile(GetFile(Name)).value_or("")).value_or(Dictionary()); }

    void Write(const std::string& Name, const Dictionary& Values) { ReplaceFile(GetFile(Name), WriteSave(Values)); }

    // Waits in real time, as the game goes on while the disk works.
    bool IsWrittenWithin(double Seconds, int Scene) const
    {
        // A missing or unreadable file reads as an empty dictionary, so the wait goes on. Each try
        // takes at least a millisecond: 10.0 allows about 10000 of them.
        for (; Seconds > 0.0 && Read("MainInventory.save")["Scene"] != Scene; Seconds -= 0.001)
        {
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
        return Seconds > 0.0;
    }

    // Made before the program, to catch what it prints at its start too. Opened comes last and
    // lets go of the store before the program ends.
    ConsoleCapture Console;
    TestProgram Program{{1920, 1080}, "Windows", "fr"};
    Ref<InventoryManager> Opened;
};

TEST_F(StoreTest, StartsWithACompleteNewGame)
{
    Open();
    EXPECT_EQ(Read("MainInventory.save").size(), GetMainDefaults().size());
    EXPECT_EQ(Read("PuzzleInventory.save").size(), GetPuzzleDefaults().size());
    EXPECT_EQ(Read("ConfigInventory.save").size(), GetConfigDefaults().size());
    EXPECT_EQ(Opened->GetLanguage(), "French");
    EXPECT_EQ(Opened->GetValueFromMain("2_Log"), "0");
    EXPECT_EQ(Opened->GetValueFromMain("1_Tree"), 0);
    EXPECT_EQ(Opened->GetValueFromPuzzle("s343_24"), 2);
}

TEST_F(StoreTest, ResetsOnlyWhatAMissingOrDamagedFileTakesWithIt)
{
    // Without the main file the puzzles start anew too, while lost puzzles leave the progress as
    // it is. Settings stand alone.
    struct
    {
        std::string File;
        bool bKeepsProgress, bKeepsPuzzles, bKeepsSettings;
    } Cases[] = {
        {"MainInventory.save", false, false, true},
        {"PuzzleInventory.save", true, false, true},
        {"ConfigInventory.save", true, true, false},
    };
    // Counts damaged files over all cases, as each gets a folder with the next number and a
    // missing file gets none: 1 to 3 for the progress, 4 to 6 for the puzzles, 7 to 9 for the
    // settings.
    int Number = 0;
    for (const auto& [File, bKeepsProgress, bKeepsPuzzles, bKeepsSettings] : Cases)
    {
        for (const std::string Damage : {"missing", "", "bm90IGEgc2F2ZQ==", "eyJvdGhlciI6IDF9"})
        {
            SCOPED_TRACE(File + " is '" + Damage + "'");
            Open().SetValueInMain("Scene", 20);
            Opened->SetValueInPuzzle("s5_0", 7);
            Opened->SetValueInConfig("Brightness", 0.5);
            Close();
            ReplaceFile(GetFile(File), Damage);
            if (Damage == "missing")
            {
                std::filesystem::remove(GetFile(File));
            }
            Open();
            if (Damage != "missing")
            {
                EXPECT_EQ(ReadFile(GetFile("Damaged " + std::to_string(++Number) + "/" + File)), Damage);
                // A warning is due only if progress or puzzles are lost. The exchange takes it
                // out, so that the next case begins without one.
                EXPECT_EQ(std::exchange(Program.Game.Memory["Warning"], {}).IsNull(), bKeepsProgress && bKeepsPuzzles);
            }
            EXPECT_EQ(Opened->GetValueFromMain("Scene") == 20, bKeepsProgress);
            EXPECT_EQ(Opened->GetValueFromPuzzle("s5_0") == 7, bKeepsPuzzles);
            EXPECT_EQ(Opened->GetValueFromConfig("Brightness") == 0.5, bKeepsSettings);
        }
    }
    EXPECT_TRUE(std::filesystem::exists(GetFile("Damaged 1/PuzzleInventory.save"))); // belongs to the progress
}

TEST_F(StoreTest, KeepsThePhotosForACopyOfTheSave)
{
    const std::filesystem::path File = GetFile("MainInventory.save");
    Open().SetValueInMain("S0Hash", "1mk5a0c-4f");
    ReplaceFile(PhotoStore::GetFile("1mk5a0c-4f"), "picture");
    Close();
    // With the save gone, and then damaged, each opening begins a new game that doesn't name the
    // photo. The picture must outlast both, because the copy that is put back still names it.
    std::filesystem::rename(File, GetFile("copy"));
    Open();
    Close();
    ReplaceFile(File, "damaged");
    Open();
    Close();
    std::filesystem::rename(GetFile("copy"), File);
    EXPECT_EQ(ReadFile(PhotoStore::GetFile(Open().GetValueFromMain("S0Hash").As<std::string>())), "picture");
}

TEST_F(StoreTest, LeavesAloneWhatCannotBeReadNow)
{
    const std::filesystem::path File = GetFile("MainInventory.save");
    Open().SetValueInMain("Scene", 20);
    Close();
#ifdef _WIN32
    FileHandle Holder(_wfsopen(File.c_str(), L"rb", _SH_DENYRW)); // as another program may do
    const auto Release = [&] { Holder.reset(); };
#else
    std::filesystem::rename(File, GetFile("held"));
    // Opening a link to itself fails although the name exists, which stands for a file that is
    // there but can't be read. Renaming the held file over it replaces the link.
    std::filesystem::create_symlink(File, File); // leads nowhere but to itself
    const auto Release = [&] { std::filesystem::rename(GetFile("held"), File); };
#endif
    EXPECT_THROW(Open(), std::runtime_error);
    EXPECT_FALSE(ReadFile(File)) << "a new game took its place";

    // The file comes back after 300 milliseconds, while Open is already trying, so Open has to go
    // on trying for at least that long instead of giving up at once.
    std::thread Other([&] {
        std::this_thread::sleep_for(std::chrono::milliseconds(300));
        Release();
    });
    EXPECT_EQ(Open().GetValueFromMain("Scene"), 20);
    Other.join();
}

TEST_F(StoreTest, FinishesAnInterruptedSaveAsFarAsItIsSound)
{
    Write("MainInventory.save", {{"Scene", 20}});
    Write("PuzzleInventory.save", {{"s5_0", 7}});
    // Holds one damaged part and one whole one: the progress keeps its 20, and the puzzles go from
    // 7 to 8. The second opening shows that this lasts.
    ReplaceFile(GetFile("Unfinished.save"),
                WriteDictionary({{"MainInventory.save", "damaged"}, {"PuzzleInventory.save", WriteSave({{"s5_0", 8}})}}));
    Open().SetValueInConfig("Brightness", 0.5);
    Open();
    EXPECT_EQ(Opened->GetValueFromMain("Scene"), 20);
    EXPECT_EQ(Opened->GetValueFromPuzzle("s5_0"), 8);
}

TEST_F(StoreTest, TakesOnlyWhatFitsFromAFile)
{
    // A value that doesn't fit gives way to its default: Scene as text becomes 1, a number as an
    // item becomes empty, a text of 3000 characters becomes "normal". A photo's name must not
    // contain a path, as the photo's file is found by that name. The integer 2 passes for a real.
    Write("MainInventory.save", {{"Scene", "20"},
                                 {"1_Axe", "yes"},
                                 {"3_Scale", 2},
                                 {"Item0", 5},
                                 {"S0Hash", "1mk5a0c-4f"},
                                 {"S1Hash", "../../other"},
                                 {"1_Bed", std::string(3000, 'x')}});
    Write("PuzzleInventory.save", {});
    Write("ConfigInventory.save", {{"Language", "english"}, {"Fullscreen", "no"}});
    Open();
    EXPECT_EQ(Opened->GetValueFromMain("Scene"), 1);
    EXPECT_EQ(Opened->GetValueFromMain("1_Axe"), "yes");
    EXPECT_EQ(Opened->GetValueFromMain("1_Saw"), nullptr);
    EXPECT_EQ(Opened->GetValueFromMain("3_Scale").As<double>(), 2.0);
    EXPECT_EQ(Opened->GetItemAtIndex(0), "");
    EXPECT_EQ(Opened->GetValueFromMain("S0Hash"), "1mk5a0c-4f");
    EXPECT_EQ(Opened->GetValueFromMain("S1Hash"), nullptr);
    EXPECT_EQ(Opened->GetValueFromMain("1_Bed"), "normal");
    EXPECT_EQ(Opened->GetLanguage(), "English");
    EXPECT_EQ(Opened->GetValueFromConfig("Fullscreen"), true);
}

TEST_F(StoreTest, WritesAtTheEndOfTheFrame)
{
    Open().SetValueInMain("Scene", 20);
    EXPECT_EQ(Read("MainInventory.save").at("Scene"), 1);
    RunFrame();
    EXPECT_TRUE(IsWrittenWithin(10.0, 20));
    Opened->DisableAutosave();
    Opened->SetValueInMain("Scene", 21);
    RunFrame();
    EXPECT_FALSE(IsWrittenWithin(0.05, 21));
    // Writes what was held back before it returns, since the file is read right after without a
    // wait.
    Opened->EnableAutosave();
    EXPECT_EQ(Read("MainInventory.save").at("Scene"), 21);

    // The next screen reads what the last one held back.
    Opened->DisableAutosave();
    Opened->SetValueInMain("Scene", 22);
    EXPECT_EQ(Open().GetValueFromMain("Scene"), 22);
}

TEST_F(StoreTest, RemembersWhatCannotBeWrittenUntilItCan)
{
    Open().SetValueInMain("Scene", 20);
    // New content goes to this name first, and a folder in its place makes the write fail.
    std::filesystem::create_directory(GetFile("MainInventory.save.new"));
    EXPECT_EQ(Open().GetValueFromMain("Scene"), 20);
    EXPECT_TRUE(Console.Has("ERROR"));
    std::filesystem::remove(GetFile("MainInventory.save.new"));
    // No value is set again: the store has to repeat the write by itself once the way is free.
    Program.Run(6.0);
    EXPECT_TRUE(IsWrittenWithin(10.0, 20));
}

TEST_F(StoreTest, FinishesASaveThatWasInterrupted)
{
    Open().SetValueInMain("Scene", 20);
    Opened->SetValueInPuzzle("s5_0", 7);
    std::filesystem::create_directory(GetFile("MainInventory.save.new"));
    // The main file can't be replaced now, but the changed puzzles belong to the same save. They
    // must still be there after the next opening and a newer save.
    Close();
    std::filesystem::remove(GetFile("MainInventory.save.new"));
    Open().SetValueInMain("Scene", 21);
    EXPECT_EQ(Open().GetValueFromPuzzle("s5_0"), 7);
}

TEST_F(InGameTest, TellsThePlayerNowAndThenThatTheGameCannotBeSaved)
{
    Continue(17);
    InventoryManager& Progress = *InventoryManagerRef();
    Progress.SaveToDisk();
    std::filesystem::create_directory(Run.Folder.Path / "MainInventory.save.new");
    Progress.SetValueInMain("1_Axe", "yes");
    Progress.SaveToDisk();
    Run.Run(2.0);
    LabelUI& Label = *InGameUIManagerRef()->LabelUINode;
    SceneManagerRef()->GetCurrentLoadedScene()->AnimateMainLabel("INGAMETEXT_7");
    EXPECT_EQ(Label.RemarkKey, "WARNING_SAVE");
    EXPECT_EQ(Label.GetAlpha(), 1.0f);
    Run.Run(20.0);
    EXPECT_EQ(Label.GetAlpha(), 0.0f);
    // 2 + 20 + 279 make 301 seconds since the first failed save; the next failure brings the
    // warning back.
    Run.Run(279.0);
    Progress.SaveToDisk();
    Run.Run(2.0);
    EXPECT_EQ(Label.GetAlpha(), 1.0f);
}

TEST_F(StoreTest, DeletesThePhotosOfAnEndedGame)
{
    const std::filesystem::path Photo = PhotoStore::GetFile("1mk5a0c-4f");
    Open().SetValueInMain("S3Hash", "1mk5a0c-4f");
    Opened->SetValueInMain("Scene", 20);
    ReplaceFile(Photo, "picture");
    Opened->SetValueInConfig("Brightness", 0.5);
    RunFrame();
    Opened->DisableAutosave();
    // Autosave is off, so the file still names the photo although the memory doesn't. Deleting the
    // photo now would take it from the game on disk; only ResetGame ends that game, and then the
    // photo goes.
    Opened->ResetMainInventory();
    EXPECT_TRUE(IsWrittenWithin(10.0, 20));
    Program.Run(1.0);
    EXPECT_TRUE(std::filesystem::exists(Photo)); // as long as the file names it
    Opened->ResetGame();
    EXPECT_FALSE(std::filesystem::exists(Photo));
    EXPECT_EQ(Opened->GetValueFromMain("S3Hash"), nullptr);
    EXPECT_EQ(Opened->GetValueFromConfig("Brightness"), 0.5);
}

TEST_F(StoreTest, ReportsKeysThatDoNotExist)
{
    Open().GetValueFromMain("3_Compass");
    Opened->GetValueFromMain("Item24");
    EXPECT_FALSE(Console.Has("missing"));
    Opened->GetValueFromMain("1_Axt");
    EXPECT_TRUE(Console.Has("1_Axt"));
}

// As virus scanners do.
TEST(Files, AreReplacedInOneStepWhileAnotherProgramReadsThem)
{
    const TemporaryFolder Folder;
    const std::filesystem::path File = Folder.Path / "file";
    const std::string Contents[] = {std::string(100000, 'a'), std::string(70000, 'b')};
    ASSERT_TRUE(ReplaceFile(File, Contents[0]));
    std::atomic<bool> bEnds = false;
    std::thread Other([&] {
        while (!bEnds)
        {
            const std::optional<std::string> Found = ReadFile(File);
            // The reader finds one of the two contents whole, or a file that is there but can't be
            // read just now. Their letters and lengths differ, so a mixture or a cut-off file
            // would equal neither.
            EXPECT_TRUE(Found ? Found == Contents[0] || Found == Contents[1] : !IsMissing(File));
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
    });
    for (int Times = 1; Times < 100; ++Times)
    {
        EXPECT_TRUE(ReplaceFile(File, Contents[Times % 2]));
    }
    bEnds = true;
    Other.join();
}

// As copies from some disks are.
TEST(Files, ThatAreReadOnlyCanBeReplacedAndDeleted)
{
    const TemporaryFolder Folder;
    const std::filesystem::path File = Folder.Path / "file";
    for (const std::string Content : {"old", "new"})
    {
        EXPECT_TRUE(ReplaceFile(File, Content));
        std::filesystem::permissions(File, std::filesystem::perms::owner_read);
        EXPECT_EQ(ReadFile(File), Content);
    }
    EXPECT_TRUE(RemoveFile(File));
}

#ifndef _WIN32 // which can't fork, and waits for other programs

TEST(Files, AreReplacedWhereTheirLinksLead)
{
    const TemporaryFolder Folder;
    std::filesystem::create_directory(Folder.Path / "cloud");
    ReplaceFile(Folder.Path / "cloud/file", "old");
    std::filesystem::create_symlink("cloud/file", Folder.Path / "file");
    // The content has to arrive at the link's target; a plain renaming onto the link would replace
    // the link itself.
    EXPECT_TRUE(ReplaceFile(Folder.Path / "file", "new"));
    EXPECT_EQ(ReadFile(Folder.Path / "cloud/file"), "new");
}

TEST(Files, ThatCannotBeDeletedHoldUpNobody)
{
    const TemporaryFolder Folder;
    std::filesystem::create_directories(Folder.Path / "full/folder");
    const auto Start = std::chrono::steady_clock::now();
    // A folder that isn't empty can't be removed. 50 tries within a second leave 20 milliseconds
    // for each, so none may wait long.
    for (int Times = 0; Times < 50; ++Times)
    {
        EXPECT_FALSE(RemoveFile(Folder.Path / "full"));
    }
    EXPECT_LT(std::chrono::steady_clock::now() - Start, std::chrono::seconds(1));
}

// The disk is a pipe that takes nothing until somebody reads from it.
TEST_F(StoreTest, GoesOnWhileTheDiskIsBusy)
{
    Open();
    const std::filesystem::path Pipe = GetFile("MainInventory.save.new");
    // Opening a pipe for writing waits for a reader, so the frames below only get through if the
    // writing is done beside them.
    ASSERT_EQ(mkfifo(Pipe.c_str(), 0600), 0);
    for (const int Scene : {20, 21, 22})
    {
        Opened->SetValueInMain("Scene", Scene);
        RunFrame();
    }
    const FileHandle Reader = OpenFile(Pipe, "rb");
    EXPECT_EQ(Open().GetValueFromMain("Scene"), 22);
}

// Each frame writes its number into all three files, and each third waits for the disk. Whenever the program is killed, the next start
// finds one number everywhere, and none older than the last that was waited for.
TEST_F(StoreTest, LosesAtMostTheLastMomentWhenTheProgramIsKilled)
{
    using Clock = std::chrono::steady_clock;
    // Shared memory, so that the parent still sees a child's last number after killing it.
    void* Shared = mmap(nullptr, sizeof(int), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
    volatile int& Finished = *static_cast<int*>(Shared);
    const auto RunNumberedFrame = [&](int Number) {
        Opened->SetValueInMain("Scene", Number);
        Opened->SetValueInPuzzle("s5_0", Number);
        Opened->SetValueInConfig("NumberOfPlaythroughs", Number);
        RunFrame();
        if (Number % 3 == 0)
        {
            Opened->SaveToDisk();
            // Set only after SaveToDisk has returned: from here on the files must hold this number
            // or a later one.
            Finished = Number;
        }
    };

    Open();
    const Clock::time_point Start = Clock::now();
    // Frame 9 leaves Finished at 9, which the loop below takes as the sign that no child has
    // completed a save yet. The time these frames take is the first measure for when to kill.
    for (int Number = 1; Number <= 9; ++Number)
    {
        RunNumberedFrame(Number);
    }
    std::chrono::duration<double> LongestRun = std::max<Clock::duration>(Clock::now() - Start, std::chrono::milliseconds(20));
    Close();

    while (Clock::now() < Start + std::chrono::seconds(2) || Finished == 9)
    {
        const pid_t Child = fork();
        if (Child == 0)
        {
            Open();
            int Number = Opened->GetValueFromMain("Scene").As<int>();
            // The first check judges what the killed child before has left. If 12 is finished and
            // the kill came in frame 14, it may be 12, 13 or 14, but the same in all three files.
            while (Number >= Finished && Opened->GetValueFromPuzzle("s5_0") == Number &&
                   Opened->GetValueFromConfig("NumberOfPlaythroughs") == Number)
            {
                RunNumberedFrame(++Number);
            }
            // Reached only if the check fails: the parent then sees an exit in place of a signal.
            // _exit skips the exit handlers copied from the parent.
            _exit(1);
        }
        std::this_thread::sleep_for(LongestRun * Program.Game.Chance.Real());
        kill(Child, SIGKILL);
        int Status = 0;
        waitpid(Child, &Status, 0);
        ASSERT_TRUE(WIFSIGNALED(Status)) << "after frame " << Finished;
        // Twice as long while no child has completed a save, such as 20, 40 and 80 milliseconds.
        LongestRun *= Finished == 9 ? 2 : 1; // a busy machine doesn't even start so soon
    }
    EXPECT_GT(Finished, 9);
    munmap(Shared, sizeof(int));
}

#endif
