#pragma once

#include "Scripts/Components/BaseComponent.h"
#include "Scripts/Manager/BaseManager.h"
#include "Scripts/Scene/BaseContainerScene.h"

#include <concepts>
#include <memory>

// The base of the managers that put new things on screens: components and effects.
class SpawnableManager : public BaseManager
{
protected:
    // Puts a new component or effect above what is already on its screen (a game scene: in its layer "back", "front" or else "main") and
    // enters it under its ID. An earlier one of that ID stays on the screen but is no longer found. Effects need a screen that holds them.
    template <class Kind>
    Kind* AddObjectToNodeRef(std::unique_ptr<Kind> ObjectNode, Base2D* NodeRef, const std::string& ObjectID, const std::string& WhichNode)
    {
        Node& Layer = NodeRef->GetLayer(WhichNode);
        if constexpr (std::derived_from<Kind, BaseComponent>)
        {
            ObjectNode->SetParentReference(NodeRef);
            NodeRef->Components[ObjectID] = ObjectNode.get();
        }
        else
        {
            static_cast<BaseContainerScene*>(NodeRef)->Animations[ObjectID] = ObjectNode.get();
        }
        return Layer.Attach(std::move(ObjectNode));
    }
};
