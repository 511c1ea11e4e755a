#pragma once

#include <functional>
#include <memory>

class BaseGameScene;

using SceneConstructor = std::function<std::unique_ptr<BaseGameScene>()>;

void AddToSceneTable(int SceneNum, SceneConstructor Construct);
bool IsInSceneTable(int SceneNum);

// Nothing when there is no scene of that number.
std::unique_ptr<BaseGameScene> ConstructScene(int SceneNum);

// Enters a scene into the table of the numbered scenes. Each scene's own source file does it:
//
//     template struct SceneEntry<Scene27, 27>;
template <class Scene, int SceneNum>
struct SceneEntry
{
    static inline const bool bIsEntered = (AddToSceneTable(SceneNum, [] { return std::make_unique<Scene>(); }), true);
};
