/*
 * Creates the credits scene once the shared managers stand.
 */
#include "Scripts/Level/CreditsLevel.h"

#include "Scripts/Scene/CreditsScene/CreditsScene.h"

void CreditsLevel::OnEnterTree()
{
    BaseLevel::OnEnterTree();
    RootSceneNode->Create<CreditsScene>();
}
