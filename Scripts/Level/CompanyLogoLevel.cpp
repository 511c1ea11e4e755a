/*
 * Has the shared managers built before it creates the company scene.
 */
#include "Scripts/Level/CompanyLogoLevel.h"

#include "Scripts/Scene/CompanyScene/CompanyScene.h"

void CompanyLogoLevel::OnEnterTree()
{
    BaseLevel::OnEnterTree();
    RootSceneNode->Create<CompanyScene>();
}
