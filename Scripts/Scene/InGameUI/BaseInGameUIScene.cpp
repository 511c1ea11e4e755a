/*
 * Gives the interface layers two helpers that reach their components by name, one for locking and
 * one for placing.
 */
#include "Scripts/Scene/InGameUI/BaseInGameUIScene.h"

#include "Scripts/Manager/Layout.h"

// ID has to name a loaded component, as the lookup's result is used at once.
void BaseInGameUIScene::SetInteraction(const std::string& ID, bool bIsEnabled)
{
    if (bIsEnabled)
    {
        GetComponentByName(ID)->UnlockInteraction();
    }
    else
    {
        GetComponentByName(ID)->LockInteraction();
    }
}

// The parent must exist whenever the placed component does.
void BaseInGameUIScene::Place(const std::string& ID, const std::string& ParentID, const Vector4QLM& Box)
{
    if (BaseComponent* Placed = GetComponentByName(ID))
    {
        Placed->SetDimensionOfRect(
            Layout::GetBoundingBoxForConstraintsFromBoundingBox(Box, GetComponentByName(ParentID)->GetComponentDimension()));
    }
}
