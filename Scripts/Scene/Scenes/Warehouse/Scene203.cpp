#include "Scripts/Scene/BaseGameScene/Custom/Act2Scenes.h"
#include "Scripts/Scene/SceneTable.h"
#include "Scripts/Scene/Solutions.h"

// A game of noughts and crosses, scratched into a plank. Its crosses are the buttons of the shack's tool cabinet.
class Scene203 : public BaseAct2WarehouseScenes
{
public:
    Scene203() : BaseAct2WarehouseScenes({.SceneNum = 203, .BackSceneNum = 202}) {}

    void Arrive() override { Note("2_SeenTTT"); }

    void Build() override
    {
        std::string Game = "Tic-tac-toe\n";
        for (std::size_t Cell = 0; Cell < Solutions::ShackCabinet.size(); ++Cell)
        {
            Game += Cell % 4 == 0 ? "\n" : "   ";
            Game += Solutions::ShackCabinet[Cell] == 1 ? "X" : "O";
        }
        Base("", {.ClueText = Game});
        Tap("Scene203TTT", Say("INGAMETEXT_1093"));
    }
};
template struct SceneEntry<Scene203, 203>;
