/*
 * Turns patches through their colours until they match the block's solution. TapButton changes
 * PressedPatch and Patches and then calls Rebuild; Build reads both and sets the pictures from
 * them. The rules lie in Patches, which SetPuzzle ties to the block's key.
 */
#include "Scripts/Scene/BaseGameScene/Custom/QuiltPuzzleScenes.h"

#include "Scripts/Components/DragComponent.h"
#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Manager/InventoryManager.h"

// Block has to stay declared before Patches, which takes its solution from the member: PassedBlock
// has been moved from by then.
BaseAct3QuiltPuzzleScenes::BaseAct3QuiltPuzzleScenes(int SceneNum, QuiltBlock PassedBlock)
    : BaseAct3FarmhouseInteriorScenes({.SceneNum = SceneNum, .BackSceneNum = 302, .bShouldAutoLoadImage = false}),
      Block(std::move(PassedBlock)),
      Patches(4, Block.Solution)
{
    SetPuzzle(Patches, {.Key = Block.Key, .Solved = "solved", .Sound = {"sfx_latch_unlock_02", 0.2, 0.95}});
}

void BaseAct3QuiltPuzzleScenes::Build()
{
    HidePollen();
    const bool bOtherColors = InventoryManagerRef()->IsColorBlindEnable() && !Block.ColorsColorBlind.empty();
    const std::vector<int>& Colors = bOtherColors ? Block.ColorsColorBlind : Block.Colors;
    for (const auto& [Patch, Part] : Block.Pieces)
    {
        const std::string Number = std::to_string(Patch);
        // The position, 0 to 3, serves as an index, so a colour list needs at least four entries.
        const std::string Color = std::to_string(Colors[Patches.GetPosition(Patch)]);
        ImageComponent* Shown = Picture("button_" + Number + "_image" + Part, {.File = "button" + Number + "_" + Color + Part});
        const bool bIsDown = Patch == PressedPatch;
        Shown->SetComponentBrightness(bIsDown ? 0.825f : 1.0f);
        Shown->BaseImage->SetPosition({0.0, bIsDown ? GetAbsHeightForRelHeight(0.005) : 0.0});
    }
    // One area per patch, not per piece.
    for (int Patch = 0; Patch < static_cast<int>(Block.Solution.size()); ++Patch)
    {
        DragComponent* Area = Drag("TapButton_" + std::to_string(Patch),
                                   [this, Patch](const std::string&, DragEvent Event, const DragData&) { TapButton(Patch, Event); });
        Area->bShouldMoveOnDrag = false;
        Area->bShouldBringToFront = false;
    }
    Base();
}

void BaseAct3QuiltPuzzleScenes::TapButton(int Patch, DragEvent Event)
{
    // A press dropped here does not set PressedPatch, so while that is -1 the release does nothing
    // either.
    if (IsBusy())
    {
        return;
    }
    if (IsPuzzleComplete())
    {
        Say("INGAMETEXT_666", 3.9)();
    }
    else if (Event == DragEvent::Start)
    {
        PressedPatch = Patch;
        Sound("sfx_puzzle_button_01", 0.25, 1.075);
        Rebuild();
    }
    else if (Event == DragEvent::End && Patch == PressedPatch)
    {
        // Only the patch pressed last can turn: after pressing 1 and then 2, releasing 1 has no
        // effect.
        PressedPatch = -1;
        Patches.Turn(Patch);
        BusyFor(0.065);
        Sound("sfx_puzzle_button_02", 0.25, 1.075);
        Rebuild();
        CheckPuzzle();
    }
}
