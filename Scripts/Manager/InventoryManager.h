#pragma once

#include "Engine/System/Value.h"
#include "Scripts/Manager/BaseManager.h"

#include <filesystem>
#include <future>
#include <string>
#include <vector>

// Everything that the game remembers, in three stores with a file each: the progress of the present game with its items and photos
// ("main"), the positions of the puzzles, and the player's settings ("config").
//
// What is set is written from the end of the frame on, all of it together, while the game goes on: a program that is killed at any moment
// finds everything that one tap changed, or nothing of it, and misses no more than the last moment. Only what writes at once waits for the
// disk, and so does the end of a screen.
class InventoryManager : public BaseManager
{
public:
    // Reads the files, or takes what the last screen couldn't write. A store whose file is missing or damaged starts anew; a damaged file
    // is set aside. Throws a std::runtime_error when a file is there but can't be read.
    InventoryManager();
    ~InventoryManager() override;

    void SetValueInMain(const std::string& Key, const Value& Val) { SetValue(Main, Key, Val); }
    void SetValueInPuzzle(const std::string& Key, const Value& Val) { SetValue(Puzzle, Key, Val); }
    void SetValueInConfig(const std::string& Key, const Value& Val) { SetValue(Config, Key, Val); }

    void SwapValuesInMain(const std::string& Key1, const std::string& Key2) { SwapValues(Main, Key1, Key2); }
    void SwapValuesInPuzzle(const std::string& Key1, const std::string& Key2) { SwapValues(Puzzle, Key1, Key2); }

    // Null for what holds nothing yet.
    Value GetValueFromMain(const std::string& Key) const { return GetValue(Main, Key); }
    Value GetValueFromPuzzle(const std::string& Key) const { return GetValue(Puzzle, Key); }
    Value GetValueFromConfig(const std::string& Key) const { return GetValue(Config, Key); }

    bool IsKeyEqualToAnyValuesFromMain(const std::string& Key, const std::vector<Value>& Values) const;

    // The key of the item in a slot, such as "item_axe"; empty for an empty slot.
    std::string GetItemAtIndex(int Index) const { return GetValueFromMain("Item" + std::to_string(Index)).As<std::string>(); }

    std::string GetLanguage() const { return GetValueFromConfig("Language").As<std::string>(); }                // by its English name
    bool IsLanguageWrittenInSigns() const { return GetLanguage() == "Chinese" || GetLanguage() == "Japanese"; } // denser than letters
    bool IsColorBlindEnable() const { return GetValueFromConfig("ColorBlindMode").As<bool>(); }

    // The code under which a language's texts are found, such as "fr".
    static std::string GetCodeForLanguage(const std::string& Language);

    // The file of a language's font, or "default". One that is not dynamic is a bitmap font.
    static std::string GetFontForLanguage(const std::string& Language, bool bUseDynamicFont = true);
    std::string GetFontForCurrentLanguage(bool bUseDynamicFont = true) const { return GetFontForLanguage(GetLanguage(), bUseDynamicFont); }

    // For a file that the stores name: it goes when they are written and no longer do.
    void DeleteOnceSaved(const std::filesystem::path& File) { FilesToDelete.push_back(File); }

    // For changes that belong together although they span frames. Within one frame they are written together anyway.
    void DisableAutosave() { bAutoSave = false; }
    void EnableAutosave(); // writes at once

    // Writes the changed stores at once. When that fails it is tried again every few seconds, and the player is told now and then.
    void SaveToDisk();

    // Starts a new game and writes it at once. The player's settings stay unless they are to be reset too.
    void ResetGame(bool bShouldResetConfigFiles = false);
    void ResetMainInventory(); // deletes the photos too
    void ResetPuzzleInventory();
    void SetConfigValues();

    void PrintAllInventorys() const; // all but the settings

protected:
    void OnFrame(double Delta) override; // begins to write what has changed, unless the disk is still busy

private:
    struct Store
    {
        std::string Name;
        const Dictionary& Defaults;
        Dictionary Values;
        bool bIsOutdated = false; // holds changes that are neither in its file nor on their way there

        std::string GetFileName() const { return Name + ".save"; }
    };

    static Value GetValue(const Store& Source, const std::string& Key);
    void SetValue(Store& Target, const std::string& Key, const Value& Val);
    void SwapValues(Store& Target, const std::string& Key1, const std::string& Key2);

    // False when the store has to start anew. Newer holds the files that an interrupted save had still to replace.
    bool ReadFromDisk(Store& Target, const Dictionary& Newer);

    void StartWriting();
    void FinishWriting(); // waits for the disk

    Store Main;
    Store Puzzle;
    Store Config;
    std::future<bool> Writing;
    std::vector<std::filesystem::path> FilesToDelete;
    bool bAutoSave = true;
    double TriesAgainAt = 0.0;
    double WarnsAgainAt = 0.0;
};
