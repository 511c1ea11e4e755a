/*
 * Draws the cabinet, key and jack as the stored states have them, and picks the way on to match.
 * The cabinet's state decides three things here: its picture, whether the jack can show, and where
 * a tap leads.
 */
#include "Scripts/Components/ImageComponent.h"
#include "Scripts/Scene/BaseGameScene/Custom/Act3Scenes.h"
#include "Scripts/Scene/SceneTable.h"

// The corner with the tool cabinet.
class Scene239 : public BaseAct3BarnInteriorScenes
{
public:
    Scene239() : BaseAct3BarnInteriorScenes({.SceneNum = 239, .BackSceneNum = 238}) {}

    void Build() override
    {
        const bool bIsOpen = Is("3_TC", "open");
        // Stays null until the key is placed, hence the test before its depth is set.
        ImageComponent* Key = Is("3_WindupKey", "placed") ? Picture("windupkey") : nullptr;
        const ImageComponent* Cabinet = Picture("toolcabinet_" + State("3_TC"));
        if (Key && bIsOpen) { Key->SetDepth(Cabinet->GetDepth()); } // behind the door that it sits on, on paper too
        if (bIsOpen && Is("3_Jack", "no")) { Picture("jack"); }
        Tap("Scene239Box", Say("INGAMETEXT_111", 3.7));
        // 241 is the open cabinet, 240 the closed one with the way to its lock.
        Tap("Scene239To240", Go(bIsOpen ? 241 : 240, Steps::Wood));
    }
};
template struct SceneEntry<Scene239, 239>;
