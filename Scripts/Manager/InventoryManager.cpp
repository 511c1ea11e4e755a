#include "Scripts/Manager/InventoryManager.h"

#include "Engine/System/Console.h"
#include "Engine/System/Files.h"
#include "Engine/System/Program.h"
#include "Scripts/Manager/DefaultValues.h"
#include "Scripts/Manager/Languages.h"
#include "Scripts/Manager/PhotoStore.h"

#include <algorithm>
#include <chrono>
#include <set>
#include <stdexcept>
#include <thread>

// Holds the new content of several files while they are replaced one after the other. What couldn't be written at all is kept under the
// same name in the program's memory.
constexpr const char* UnfinishedSave = "Unfinished.save";

constexpr double SecondsBetweenTries = 5.0;
constexpr double SecondsBetweenWarnings = 300.0;

// Null when there is no such language.
static const GameLanguage* FindLanguage(const std::string& Named, std::string GameLanguage::*Field = &GameLanguage::Name)
{
    const auto Found = std::ranges::find(GlobalAllLanguages, Named, Field);
    return Found == std::end(GlobalAllLanguages) ? nullptr : Found;
}

// Clues that are asked for but never given, and two that only the checkpoints set.
static const std::set<std::string, std::less<>> KeysWithoutDefault = {"1_SeenScopeBox", "2_SeenCribboard", "3_RadioPlatform",
                                                                      "3_Compass",      "3_Console",       "3_SeenW4"};

static bool IsPhotoID(const std::string& Text)
{
    return Text.find_first_not_of("0123456789abcdefghijklmnopqrstuv-") == std::string::npos;
}

// Whether what a file holds for a key is of the kind that the game reads there.
static bool Fits(const std::string& Key, const Value& Held, const Value& Default)
{
    if (Default.Holds<double>())
    {
        return Held.Holds<double>() || Held.Holds<std::int64_t>();
    }
    if (Held.As<std::string>().size() > 99) // pictures are named after what keys hold
    {
        return false;
    }
    if (Held.IsNull() || !Default.IsNull())
    {
        return Held.IsSameKindAs(Default);
    }
    if (Key == "ScreenResolution")
    {
        return Held.Holds<IntPair>();
    }
    if (Key == "Bloom")
    {
        return Held.Holds<bool>();
    }
    return Held.Holds<std::string>() && (!Key.ends_with("Hash") || IsPhotoID(Held.As<std::string>()));
}

// Any number of items can be carried, so their slots have no last number.
static void ReportIfUnknown(const Dictionary& Defaults, const std::string& Key)
{
    if (!Defaults.contains(Key) && !KeysWithoutDefault.contains(Key) && !Key.starts_with("Item"))
    {
        ReportMissing("stored value " + Key);
    }
}

// Writes files so that the next start finds all of them new or none, even when the program is killed in between.
static bool WriteTogether(const Dictionary& Files)
{
    const std::filesystem::path Unfinished = Program::Get().GetUserFile(UnfinishedSave);
    if (Files.size() > 1 && !ReplaceFile(Unfinished, WriteDictionary(Files)))
    {
        return false;
    }
    for (const auto& [Name, Content] : Files)
    {
        if (!ReplaceFile(Program::Get().GetUserFile(Name), Content.As<std::string>()))
        {
            return false;
        }
    }
    return RemoveFile(Unfinished);
}

// Nothing when there is no such file. One that can't be read now, as when another program holds it, may hold all that was played.
static std::optional<std::string> ReadUserFile(const std::string& Name)
{
    const std::filesystem::path File = Program::Get().GetUserFile(Name);
    for (int Tries = 20; Tries > 0; --Tries)
    {
        if (const std::optional<std::string> Content = ReadFile(File); Content || IsMissing(File))
        {
            return Content;
        }
        std::this_thread::sleep_for(std::chrono::milliseconds(100));
    }
    throw std::runtime_error(ToText(File) + " can't be read. It is left as it is.");
}

// Moves the files whose names begin so to a new folder beside them, from where they can be put back.
static void SetAside(const std::vector<std::string>& Starts, bool bTellsPlayer = true)
{
    std::filesystem::path Folder;
    int Number = 0;
    do
    {
        Folder = Program::Get().GetUserFile("Damaged " + std::to_string(++Number));
    } while (!std::filesystem::create_directory(Folder));
    for (const std::string& Start : Starts)
    {
        for (const std::filesystem::path& File : FindFiles(Program::Get().GetUserFile(""), Start))
        {
            std::filesystem::rename(File, Folder / File.filename());
        }
    }
    Print("ERROR: what there is of a damaged save is kept in ", ToText(Folder));
    if (bTellsPlayer)
    {
        Program::Get().Memory["Warning"] = "WARNING_DAMAGED";
    }
}

InventoryManager::InventoryManager()
    : Main{"MainInventory", GetMainDefaults()},
      Puzzle{"PuzzleInventory", GetPuzzleDefaults()},
      Config{"ConfigInventory", GetConfigDefaults()}
{
    SetName("InventoryManager");
    Print("Init inventory manager");
    Print("User directory: ", ToText(Program::Get().GetUserFile("")));
    Print(ToText(Program::Get().GetUserFile(Main.GetFileName())));
    const Value Unwritten = Program::Get().Memory[UnfinishedSave];
    const std::string Unfinished = Unwritten.IsNull() ? ReadUserFile(UnfinishedSave).value_or("") : Unwritten.As<std::string>();
    const Dictionary Newer = ReadDictionary(Unfinished).value_or(Dictionary());
    if (!ReadFromDisk(Main, Newer))
    {
        ResetMainInventory();
        ResetPuzzleInventory();
    }
    else if (!ReadFromDisk(Puzzle, Newer))
    {
        ResetPuzzleInventory();
    }
    if (!ReadFromDisk(Config, Newer))
    {
        SetConfigValues();
    }
    Print("Curr language is ", GetLanguage());
    if (!FindLanguage(GetLanguage()))
    {
        Print(GetLanguage().empty() ? "ERROR: CurrLanguage == null, default to english"
                                    : "ERROR: language not set correctly, default to english");
        SetValueInConfig("Language", "English");
    }
    PhotoStore(*this).DeleteUnfinished();
    SaveToDisk();
    SetProcessing(true);
}

InventoryManager::~InventoryManager()
{
    SaveToDisk();
}

bool InventoryManager::ReadFromDisk(Store& Target, const Dictionary& Newer)
{
    const auto Unfinished = Newer.find(Target.GetFileName());
    std::optional<Dictionary> Values = Unfinished == Newer.end() ? std::nullopt : ReadSave(Unfinished->second.As<std::string>());
    Target.bIsOutdated = Values.has_value();
    if (!Values)
    {
        const std::optional<std::string> Content = ReadUserFile(Target.GetFileName());
        if (!Content)
        {
            return false;
        }
        if (Content->empty())
        {
            Print("WARNING: File size is 0!!! (Read", Target.Name, "FromDisk)");
        }
        Values = ReadSave(*Content);
    }
    const auto IsKnown = [&](const auto& Entry) { return Target.Defaults.contains(Entry.first); };
    if (!Values || std::ranges::none_of(*Values, IsKnown)) // another store's file
    {
        // The puzzles belong to the progress. It goes last: when this is interrupted, the next start does the rest. Photos stay where an
        // older copy of the save, put in its place, finds them.
        SetAside(&Target == &Main ? std::vector{Puzzle.GetFileName(), Main.GetFileName()} : std::vector{Target.GetFileName()},
                 &Target != &Config); // whose loss costs nothing that was played
        return false;
    }
    Target.Values = *Values;
    for (const auto& [Key, Default] : Target.Defaults)
    {
        Value& Held = Target.Values[Key];
        Held = Fits(Key, Held, Default) ? Held : Default;
    }
    return true;
}

Value InventoryManager::GetValue(const Store& Source, const std::string& Key)
{
    ReportIfUnknown(Source.Defaults, Key);
    const auto Found = Source.Values.find(Key);
    return Found == Source.Values.end() ? Value() : Found->second;
}

void InventoryManager::SetValue(Store& Target, const std::string& Key, const Value& Val)
{
    ReportIfUnknown(Target.Defaults, Key);
    Target.Values[Key] = Val;
    Target.bIsOutdated = true;
}

void InventoryManager::SwapValues(Store& Target, const std::string& Key1, const std::string& Key2)
{
    const Value First = GetValue(Target, Key1);
    SetValue(Target, Key1, GetValue(Target, Key2));
    SetValue(Target, Key2, First);
}

bool InventoryManager::IsKeyEqualToAnyValuesFromMain(const std::string& Key, const std::vector<Value>& Values) const
{
    return std::ranges::find(Values, GetValueFromMain(Key)) != Values.end();
}

std::string InventoryManager::GetCodeForLanguage(const std::string& Language)
{
    const GameLanguage* Found = FindLanguage(Language);
    return Found ? Found->Code : "en";
}

std::string InventoryManager::GetFontForLanguage(const std::string& Language, bool bUseDynamicFont)
{
    const GameLanguage* Found = FindLanguage(Language);
    if (!Found)
    {
        Print("WARNING: ", Language, " not in GlobalLanguagesFonts");
        return "default";
    }
    if (bUseDynamicFont || Found->Font == "default")
    {
        return Found->Font;
    }
    if (Found->BitmapFont.empty())
    {
        Print("WARNING: ", Language, " not in GlobalLanguagesBitmapFonts");
        return "default";
    }
    Print("Using bitmap font ", Found->BitmapFont, " for language ", Language);
    return Found->BitmapFont;
}

void InventoryManager::EnableAutosave()
{
    bAutoSave = true;
    SaveToDisk();
}

void InventoryManager::SaveToDisk()
{
    FinishWriting();
    StartWriting();
    FinishWriting();
}

void InventoryManager::OnFrame(double)
{
    if (Writing.valid() && Writing.wait_for(std::chrono::seconds(0)) == std::future_status::timeout)
    {
        return; // what changes until the disk is done is written together after that
    }
    FinishWriting();
    if (bAutoSave && Program::Get().GetSeconds() >= TriesAgainAt)
    {
        StartWriting();
    }
}

void InventoryManager::StartWriting()
{
    Dictionary Files;
    for (Store* Changed : {&Main, &Puzzle, &Config})
    {
        if (std::exchange(Changed->bIsOutdated, false))
        {
            Files[Changed->GetFileName()] = WriteSave(Changed->Values);
        }
    }
    if (!Files.empty())
    {
        Writing = std::async(WriteTogether, Files); // if no thread can be had, FinishWriting does it
    }
}

void InventoryManager::FinishWriting()
{
    if (!Writing.valid())
    {
        return;
    }
    Dictionary& Memory = Program::Get().Memory;
    if (!Writing.get())
    {
        Print("ERROR: the save files can't be written");
        Dictionary Files;
        for (Store* Each : {&Main, &Puzzle, &Config}) // the next screen may find none of them
        {
            Each->bIsOutdated = true;
            Files[Each->GetFileName()] = WriteSave(Each->Values);
        }
        const double Now = Program::Get().GetSeconds();
        if (Now >= WarnsAgainAt)
        {
            Memory["Warning"] = "WARNING_SAVE";
            WarnsAgainAt = Now + SecondsBetweenWarnings;
        }
        Memory[UnfinishedSave] = WriteDictionary(Files);
        TriesAgainAt = Now + SecondsBetweenTries;
        return;
    }
    if (!std::exchange(Memory[UnfinishedSave], {}).IsNull())
    {
        Memory.erase("Warning");
    }
    if (Main.bIsOutdated) // its file may still name what is to be deleted
    {
        return;
    }
    for (const std::filesystem::path& File : std::exchange(FilesToDelete, {}))
    {
        if (!RemoveFile(File))
        {
            Print("ERROR: Can't remove file: ", ToText(File));
        }
    }
}

void InventoryManager::ResetGame(bool bShouldResetConfigFiles)
{
    ResetMainInventory();
    ResetPuzzleInventory();
    if (bShouldResetConfigFiles)
    {
        SetConfigValues();
    }
    SaveToDisk();
}

void InventoryManager::ResetMainInventory()
{
    Print("Resetting Inventory");
    PhotoStore(*this).Clear();
    Main.Values = Main.Defaults;
    Main.bIsOutdated = true;
}

void InventoryManager::ResetPuzzleInventory()
{
    Puzzle.Values = Puzzle.Defaults;
    Puzzle.bIsOutdated = true;
}

void InventoryManager::SetConfigValues()
{
    for (const auto& [Key, Default] : Config.Defaults)
    {
        Config.Values[Key] = Default;
    }
    const std::string& Code = Program::Get().GetSystem().LanguageCode;
    Print("Setting config values");
    Print("User language is:", Code);
    const GameLanguage* Found = FindLanguage(Code, &GameLanguage::Code);
    SetValueInConfig("Language", Found ? Found->Name : "English");
}

void InventoryManager::PrintAllInventorys() const
{
    for (const Store* Printed : {&Main, &Puzzle})
    {
        for (const auto& [Key, Val] : Printed->Values)
        {
            Print(Key, " : ", Val.ToText());
        }
        Print("");
    }
}
