/*
 * Keeps photos as numbered slots in the main progress, with a picture file for each. A slot is two
 * keys, one for the file's ID and one for the text of its look, and a separate count says how many
 * slots are in use. Slots are filled from 0 without gaps: Append writes at the count and Remove
 * closes the hole it makes. Files are not deleted here but handed to the progress through
 * DeleteOnceSaved.
 */
#include "Scripts/Manager/PhotoStore.h"

#include "Engine/System/Console.h"
#include "Engine/System/Files.h"
#include "Engine/System/Program.h"
#include "Scripts/Manager/InventoryManager.h"

#include <algorithm>
#include <sstream>

static std::string GetDataKey(int Index)
{
    return "S" + std::to_string(Index) + "Data";
}

static std::string GetIDKey(int Index)
{
    return "S" + std::to_string(Index) + "Hash";
}

std::filesystem::path PhotoStore::GetFile(const std::string& ID)
{
    return Program::Get().GetUserFile(FileStart + ID + ".png");
}

int PhotoStore::GetCount() const
{
    return std::clamp(Progress.GetValueFromMain("NumberOfScreenshots").As<int>(), 0, MaxPhotos);
}

Photo PhotoStore::GetPhoto(int Index) const
{
    // The ID is read apart from the look, so a damaged look does not lose the file.
    const std::string ID = Progress.GetValueFromMain(GetIDKey(Index)).As<std::string>();
    const Value Data = Progress.GetValueFromMain(GetDataKey(Index));
    std::istringstream Parts(Data.As<std::string>());
    Photo Found{.ID = ID};
    char Comma;
    // For "-3.5,7,2" the tilt is -3.5, the attachment 7 and the frame 2. Comma takes whatever
    // character stands between the numbers.
    if (!(Parts >> Found.Tilt >> Comma >> Found.AttachmentType >> Comma >> Found.FrameType))
    {
        Print(Data.IsNull() ? "ERROR: CachedScreenshotInfo is null at index " : "ERROR: len(SplitString) != 3 at index ", Index);
        // A new Photo, so that numbers read before the failure are dropped for the defaults.
        return {.ID = ID};
    }
    if (Found.AttachmentType < 1 || Found.AttachmentType > 7)
    {
        Print("ERROR: SetTapeAndPinForImageByType has wrong type passed: ", Found.AttachmentType);
        Found.AttachmentType = 6;
    }
    Found.FrameType = std::clamp(Found.FrameType, 1, 3);
    return Found;
}

void PhotoStore::Append(const Photo& Taken)
{
    const int Index = GetCount();
    Write(Index, Value(Taken.Tilt).ToText() + "," + std::to_string(Taken.AttachmentType) + "," + std::to_string(Taken.FrameType), Taken.ID);
    Progress.SetValueInMain("NumberOfScreenshots", Index + 1);
}

void PhotoStore::Remove(int Index)
{
    const int Last = GetCount() - 1;
    // This comes before the loop, which overwrites the ID at Index.
    Progress.DeleteOnceSaved(GetFile(GetPhoto(Index).ID));
    // With four photos and Index 1, slots 2 and 3 move to 1 and 2, slot 3 is emptied and the count
    // becomes 3.
    for (; Index < Last; ++Index)
    {
        Write(Index, Progress.GetValueFromMain(GetDataKey(Index + 1)), Progress.GetValueFromMain(GetIDKey(Index + 1)));
    }
    Write(Last, nullptr, nullptr);
    Progress.SetValueInMain("NumberOfScreenshots", Last);
}

void PhotoStore::Clear()
{
    // Goes through all the slots rather than up to the count, so IDs that a wrong count hides are
    // found too.
    for (int Index = 0; Index < MaxPhotos; ++Index)
    {
        if (const Value ID = Progress.GetValueFromMain(GetIDKey(Index)); !ID.IsNull())
        {
            Print("removing screenshot: Screenshot-", ID.As<std::string>());
            Progress.DeleteOnceSaved(GetFile(ID.As<std::string>()));
        }
        Write(Index, nullptr, nullptr);
    }
    Progress.SetValueInMain("NumberOfScreenshots", 0);
}

void PhotoStore::DeleteUnfinished()
{
    for (const std::filesystem::path& File : FindFiles(Program::Get().GetUserFile(""), FileStart))
    {
        // Finished photos end in ".png" and are passed over.
        if (File.extension() == ".new")
        {
            Progress.DeleteOnceSaved(File);
        }
    }
}

// Sets both halves of a slot together. Null for both empties it.
void PhotoStore::Write(int Index, const Value& Data, const Value& ID)
{
    Progress.SetValueInMain(GetDataKey(Index), Data);
    Progress.SetValueInMain(GetIDKey(Index), ID);
}
