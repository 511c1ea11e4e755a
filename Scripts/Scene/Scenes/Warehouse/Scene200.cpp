/*
 * Shows the loft from below, where both targets climb to scene 201 or give a remark, and the
 * ladder can be placed.
 */
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Scenes/Warehouse/BelowTheLoft.h"

// Right below the loft's edge.
class Scene200 : public BelowTheLoft
{
public:
    Scene200() : BelowTheLoft({.SceneNum = 200, .BackSceneNum = 196}) {}

    void Build() override
    {
        ShowLoft();
        Target("Scene200Upper", GetWayUp());
        Target("Scene200Ladder", LadderAnswers(GetWayUp()));
    }
};
template struct SceneEntry<Scene200, 200>;
