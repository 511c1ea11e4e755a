#pragma once

#include "Engine/Tree/Node.h"
#include "Scripts/Components/InterfaceComponent.h"
#include "Scripts/Manager/Managers.h"

#include <map>
#include <set>
#include <string>
#include <vector>

// The base of every screen: numbered scenes, interface layers, menus, effects. It owns components under their IDs, frames the design
// area in its own way and is laid out again when the window changes size.
class Base2D : public Node
{
public:
    std::map<std::string, Ref<BaseComponent>, std::less<>> Components;
    std::vector<Ref<InterfaceComponent>> ItemRectComponents; // targets for items, in the order of their creation
    std::string RootAssetPath;
    std::string AssetPath;
    bool bCanInteractWithTapComponents = true;

    Framing ScreenFraming;
    bool bDidOverrideOffsetOrShift = false; // the screen chose its own framing, which wide windows then don't change
    double HighARMaxOffsetBiasY = 0.8;      // what the framing becomes on the widest windows
    double HighARMaxGlobalShiftX = 0.035;
    double HighARMaxGlobalShiftY = 0.0;

    std::string GetAssetPath() const { return RootAssetPath + AssetPath; }

    // Where the factory puts a component: a game scene has three layers ("back", "main", "front"), every other screen takes it itself.
    virtual Node& GetLayer(const std::string& /*PlaceID*/) { return *this; }

    // Components

    BaseComponent* GetComponentByName(const std::string& ID) const;
    template <class Kind>
    Kind* Get(const std::string& ID) const
    {
        return dynamic_cast<Kind*>(GetComponentByName(ID));
    }
    bool DoesComponentExistByName(const std::string& ID) const { return GetComponentByName(ID) != nullptr; }
    bool RemoveComponentByName(const std::string& ID); // with what was moved under it
    void RenameComponent(const std::string& OldKey, const std::string& NewKey);
    void EnableInteractionOfComponents(const std::vector<std::string>& ExceptComponents = {});
    void DisableInteractionOfComponents(const std::vector<std::string>& ExceptComponents = {});
    void StopTweenForComponent(BaseComponent* Component);

    // An item was dropped at a point of the canvas: the newest target there takes it, locked or hidden ones too.
    virtual bool QueryItemRectButtonHit(Vector2 ItemPosition);
    void SetLastEventLocation(Vector2 EventPosition) { LastEventLocation = EventPosition; }
    Vector2 GetLastEventLocation() const { return LastEventLocation; }
    bool WasBrokenOff() const { return LastEventLocation == Nowhere; } // the last drag, by another program

    // The end of a movement or fade that was started for this screen; Key is ":position", ":rotation", ":scale" or ":modulate".
    virtual void OnTweenComplete(Node* /*Obj*/, const std::string& /*Key*/) {}

    // Layout, with this screen's framing

    virtual void HandleResize();
    void SetScreenOffsetForHighAR();
    void SetFraming(const Framing& NewFraming); // other than the usual one, it is the screen's own choice
    Vector2 GetXYForLeadingTop(Vector2 LeadingTop) const;
    Vector2 GetLeadingTopForXY(Vector2 XY) const;
    Vector4QLM GetBoundingBoxForConstraints(const Vector4QLM& BoxConstraints) const;
    Vector2 GetAbsWidthHeightForRelWidthHeight(Vector2 WidthHeightRel) const;
    Vector2 GetRelWidthHeightForAbsWidthHeight(Vector2 WidthHeightAbs) const;
    double GetAbsWidthForRelWidth(double WidthRel) const { return GetAbsWidthHeightForRelWidthHeight({WidthRel, 0.0}).X; }
    double GetAbsHeightForRelHeight(double HeightRel) const { return GetAbsWidthHeightForRelWidthHeight({0.0, HeightRel}).Y; }
    double GetRelWidthForAbsWidth(double WidthAbs) const { return GetRelWidthHeightForAbsWidthHeight({WidthAbs, 0.0}).X; }
    double GetRelHeightForAbsHeight(double HeightAbs) const { return GetRelWidthHeightForAbsWidthHeight({0.0, HeightAbs}).Y; }
    void SetMinTargetFPS();
    void SetMaxTargetFPS();

    // Sounds. Loops that a screen started end with it, the ambience goes on until it is stopped by name.

    void PlaySound(const std::string& SoundName, double VolumeAdjust = 1.0, bool bShouldLoop = false, double FadeInTime = 0.0,
                   double PitchScale = 1.0);
    void PlayPositionSound(const std::string& SoundName, Vector2 SoundLeadingTop, double VolumeAdjust = 1.0, bool bShouldLoop = false,
                           double FadeInTime = 0.0, double PitchScale = 1.0);
    void PlayAmbientSound(const std::string& SoundName, double VolumeAdjust = 1.0, double FadeInTime = 0.0, double PitchScale = 1.0,
                          bool bAdjustVolumeIfPlaying = false);
    void StopAmbientSoundNamed(const std::string& SoundName, double FadeOutTime = 0.0);
    bool StopLoopSoundNamed(const std::string& SoundName, double FadeTime = 0.0);
    void StopAllLoopingSounds(double FadeTime = 0.0);

    // Whether hot spots show themselves, because the art that would is missing.
    virtual bool ShowsHotSpots() const { return false; }

protected:
    void OnEnterTree() override;

    // The number that a screen's loops are filed under; -1 for screens that are no numbered scene.
    virtual int GetSoundScene() const { return -1; }

private:
    std::set<std::string> LoopingSounds;
    Vector2 LastEventLocation;
};
