#include "Scripts/Scene/SceneTable.h"

#include "Scripts/Scene/BaseGameScene/BaseGameScene.h"

#include <map>

// Scenes enter themselves before main begins, so the table is made when the first of them asks for it.
static std::map<int, SceneConstructor>& GetTable()
{
    static std::map<int, SceneConstructor> Table;
    return Table;
}

void AddToSceneTable(int SceneNum, SceneConstructor Construct)
{
    GetTable()[SceneNum] = std::move(Construct);
}

bool IsInSceneTable(int SceneNum)
{
    return GetTable().contains(SceneNum);
}

std::unique_ptr<BaseGameScene> ConstructScene(int SceneNum)
{
    const auto Found = GetTable().find(SceneNum);
    return Found == GetTable().end() ? nullptr : Found->second();
}
