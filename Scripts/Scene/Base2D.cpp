/*
 * Gives a screen its named components, its layout and its sounds, mostly by adding the screen's
 * own state to calls on the managers. Components are held by references that turn empty when a
 * component is freed, so lookups and loops test them, and dead entries are swept out now and then.
 * Coordinates go through the screen's framing, and loops are remembered by name so that they can
 * be stopped together.
 */
#include "Scripts/Scene/Base2D.h"

#include "Engine/System/Console.h"
#include "Scripts/Controller/Audio/Sound/SoundController.h"
#include "Scripts/Manager/DeviceManager.h"
#include "Scripts/Manager/EffectManager.h"
#include "Scripts/Manager/ScreenManager.h"

#include <algorithm>
#include <ranges>

void Base2D::OnEnterTree()
{
    ScreenManagerRef()->AddScreen(*this);
}

// Null means either that the ID is unknown or that its component has been freed since.
BaseComponent* Base2D::GetComponentByName(const std::string& ID) const
{
    const auto Found = Components.find(ID);
    return Found == Components.end() ? nullptr : Found->second.Get();
}

bool Base2D::RemoveComponentByName(const std::string& ID)
{
    BaseComponent* Removed = GetComponentByName(ID);
    if (!Removed)
    {
        Print("WARNING: ", ID, " not in Components in ", GetName());
        return false;
    }
    // What lies below it in the tree goes with it, and its entries read as empty.
    Removed->Free();
    // One removal can empty several entries, so the whole map is swept and not just this ID.
    std::erase_if(Components, [](const auto& Entry) { return !Entry.second; });
    return true;
}

void Base2D::RenameComponent(const std::string& OldKey, const std::string& NewKey)
{
    BaseComponent* Renamed = GetComponentByName(OldKey);
    if (!Renamed)
    {
        Print("ERROR: not Components.has(OldKey) for RenameComponent at Base2D ", GetName(), " with key ", OldKey);
        return;
    }
    // Erasing comes first: if both keys are the same, the other order would delete the entry just
    // written. A component already filed under NewKey loses its entry to this one.
    Components.erase(OldKey);
    Components[NewKey] = Renamed;
    Renamed->SetComponentName(NewKey);
}

// Components in ExceptComponents keep the state they have; they are not locked in turn.
// DisableInteractionOfComponents treats its exceptions likewise.
void Base2D::EnableInteractionOfComponents(const std::vector<std::string>& ExceptComponents)
{
    for (const auto& [ID, Component] : Components)
    {
        if (Component && std::ranges::find(ExceptComponents, ID) == ExceptComponents.end())
        {
            Component->UnlockInteraction();
        }
    }
}

void Base2D::DisableInteractionOfComponents(const std::vector<std::string>& ExceptComponents)
{
    for (const auto& [ID, Component] : Components)
    {
        if (Component && std::ranges::find(ExceptComponents, ID) == ExceptComponents.end())
        {
            Component->LockInteraction();
        }
    }
}

void Base2D::StopTweenForComponent(BaseComponent* Component)
{
    EffectManagerRef()->StopFades(*Component);
}

bool Base2D::QueryItemRectButtonHit(Vector2 ItemPosition)
{
    // Freed targets go first, so that the loop can use each one without a test.
    std::erase_if(ItemRectComponents, [](const auto& Target) { return !Target; });
    for (const Ref<InterfaceComponent>& Target : ItemRectComponents | std::views::reverse)
    {
        if (Target->Contains(ItemPosition))
        {
            Target->TakeDrop(ItemPosition);
            // The loop ends here, before it could go on over a list that the drop may have
            // changed. The result tells that a target lay there, not what it did with the item.
            return true;
        }
    }
    return false;
}

void Base2D::HandleResize()
{
    // A component may create or remove others while it is placed.
    for (const auto& [ID, Component] : std::map(Components))
    {
        // The copied references also turn empty when a component is freed during this pass.
        // Components created during it are not in the copy.
        if (Component)
        {
            Component->ResizeComponent();
        }
    }
}

void Base2D::SetScreenOffsetForHighAR()
{
    if (bDidOverrideOffsetOrShift)
    {
        return;
    }
    const auto Widen = [](double Normal, double Widest) { return ScreenManagerRef()->GetForShape(Layout::VisibleAR, Normal, Widest); };
    // With the default limits, the vertical bias goes from 1.0 towards 0.8 and the sideways shift
    // from 0.0 towards 0.035 as the window widens, while the vertical shift stays 0.0.
    ScreenFraming.ScreenOffsetYBias = Widen(1.0, HighARMaxOffsetBiasY);
    ScreenFraming.ScreenShiftX = Widen(0.0, HighARMaxGlobalShiftX);
    ScreenFraming.ScreenShiftY = Widen(0.0, HighARMaxGlobalShiftY);
}

void Base2D::SetFraming(const Framing& NewFraming)
{
    ScreenFraming = NewFraming;
    // The flag is only ever switched on here. Setting the usual framing leaves it as it was, so a
    // screen that never asks for another still adapts to wide windows.
    bDidOverrideOffsetOrShift = bDidOverrideOffsetOrShift || NewFraming != Framing();
}

Vector2 Base2D::GetXYForLeadingTop(Vector2 LeadingTop) const
{
    return ScreenManagerRef()->GetXYForLeadingTop(LeadingTop, ScreenFraming);
}

Vector2 Base2D::GetLeadingTopForXY(Vector2 XY) const
{
    return ScreenManagerRef()->GetLeadingTopForXY(XY, ScreenFraming);
}

Vector4QLM Base2D::GetBoundingBoxForConstraints(const Vector4QLM& BoxConstraints) const
{
    return ScreenManagerRef()->GetBoundingBoxForConstraints(BoxConstraints, ScreenFraming);
}

Vector2 Base2D::GetAbsWidthHeightForRelWidthHeight(Vector2 WidthHeightRel) const
{
    return ScreenManagerRef()->GetAbsWidthHeightForRelWidthHeight(WidthHeightRel, ScreenFraming);
}

Vector2 Base2D::GetRelWidthHeightForAbsWidthHeight(Vector2 WidthHeightAbs) const
{
    return ScreenManagerRef()->GetRelWidthHeightForAbsWidthHeight(WidthHeightAbs, ScreenFraming);
}

void Base2D::SetMinTargetFPS()
{
    DeviceManagerRef()->SetMinTargetFPS();
}

void Base2D::SetMaxTargetFPS()
{
    DeviceManagerRef()->SetMaxTargetFPS();
}

void Base2D::PlaySound(const std::string& SoundName, double VolumeAdjust, bool bShouldLoop, double FadeInTime, double PitchScale)
{
    // Only a loop that really started is remembered; a sound that plays once needs no stopping.
    if (SoundControllerRef()->PlaySound(SoundName, VolumeAdjust, bShouldLoop, FadeInTime, PitchScale, GetSoundScene()) && bShouldLoop)
    {
        LoopingSounds.insert(SoundName);
    }
}

void Base2D::PlayPositionSound(const std::string& SoundName, Vector2 SoundLeadingTop, double VolumeAdjust, bool bShouldLoop,
                               double FadeInTime, double PitchScale)
{
    if (SoundControllerRef()->PlayPositionSound(SoundName, SoundLeadingTop, VolumeAdjust, bShouldLoop, FadeInTime, PitchScale,
                                                GetSoundScene()) &&
        bShouldLoop)
    {
        LoopingSounds.insert(SoundName);
    }
}

void Base2D::PlayAmbientSound(const std::string& SoundName, double VolumeAdjust, double FadeInTime, double PitchScale,
                              bool bAdjustVolumeIfPlaying)
{
    // Ambience is not entered in LoopingSounds, which is why StopAllLoopingSounds leaves it
    // playing.
    SoundControllerRef()->PlayAmbientSound(SoundName, VolumeAdjust, FadeInTime, PitchScale, bAdjustVolumeIfPlaying);
}

void Base2D::StopAmbientSoundNamed(const std::string& SoundName, double FadeOutTime)
{
    SoundControllerRef()->StopAmbientSoundNamed(SoundName, FadeOutTime);
}

bool Base2D::StopLoopSoundNamed(const std::string& SoundName, double FadeTime)
{
    // Erasing both tests and forgets the name, so a second stop of the same loop returns false.
    if (LoopingSounds.erase(SoundName) == 0)
    {
        Print("WARNING: not LoopingSounds.has(SoundName) ", SoundName);
        return false;
    }
    // The key is built from the scene number again, so GetSoundScene must still give the number
    // under which the loop was started.
    SoundControllerRef()->StopLoopingSoundNamed(SoundController::GetKey(SoundName, GetSoundScene()), FadeTime);
    return true;
}

void Base2D::StopAllLoopingSounds(double FadeTime)
{
    // Iterates over a copy, because StopLoopSoundNamed erases from the set itself.
    for (const std::string& SoundName : std::set(LoopingSounds))
    {
        StopLoopSoundNamed(SoundName, FadeTime);
    }
}
