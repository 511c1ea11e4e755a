/*
 * Walks through the game's scenes and rebuilds each with changed progress, handing every result to
 * the caller's function. While scenes are built, a hook notes which keys they ask for and which
 * values they compare them with; these notes then say what to try. A first round through all
 * scenes only fills the notes, and two more, without and with the mode for the colour-blind, show
 * the states. Values are gathered for the whole game, but the asked keys only for the open scene.
 */
#pragma once

#include "Engine/System/Console.h"
#include "Scripts/Components/TapComponent.h"
#include "Scripts/Manager/DefaultValues.h"
#include "Scripts/Manager/InGame/SceneManager.h"
#include "Scripts/Scene/BaseGameScene/BuiltScene.h"
#include "Scripts/Scene/SceneTable.h"
#include "Tests/TestProgram.h"

#include <algorithm>
#include <map>
#include <set>

// Shows each scene of the game in every state: built for every two values that its keys can have at once.
class EveryState
{
public:
    // The hook is global and holds this object's address, so only one such object can listen at a
    // time, and it can't be copied. The destructor puts an empty function in its place, which can
    // still be called.
    explicit EveryState(TestProgram& PassedRun) : Run(PassedRun)
    {
        NoteKey = [this](const std::string& Key, const std::vector<Value>& Compared) {
            if (!GetMainDefaults().contains(Key))
            {
                return; // the game reports it
            }
            Asked.insert(Key);
            // Makes an entry even if nothing is compared, so that each asked key can be looked up
            // later without a check.
            std::vector<Value>& Known = Values[Key];
            for (const Value& Each : Compared)
            {
                if (std::ranges::find(Known, Each) == Known.end())
                {
                    Known.push_back(Each);
                }
            }
        };
    }
    ~EveryState()
    {
        NoteKey = [](const std::string&, const std::vector<Value>&) {};
    }
    EveryState(const EveryState&) = delete;

    // Calls Look for each state of each scene.
    void Show(const std::function<void(BuiltScene& Scene)>& Look)
    {
        Run.Continue(1);
        // Without the round that only collects, an early scene would miss the values that only a
        // later scene compares its keys with.
        for (const auto& [bOnlyCollects, bIsColourBlind] : {std::pair(true, false), std::pair(false, false), std::pair(false, true)})
        {
            InventoryManagerRef()->SetValueInConfig("ColorBlindMode", bIsColourBlind);
            for (int Number = 1; Number < FirstSceneOfTests; ++Number)
            {
                BuiltScene* Scene = IsInSceneTable(Number) ? Enter(Number) : nullptr;
                if (Scene && !bOnlyCollects)
                {
                    ShowStates(*Scene, Look);
                    ShowClosely(*Scene, Look);
                }
            }
        }
    }

    BuiltScene* Enter(int Number)
    {
        // Must come before the change of scene, as the new scene asks for its keys while it is
        // built.
        Asked.clear();
        if (!SceneManagerRef()->TransitionScenes(Number, 0.0) || SceneManagerRef()->CurrentScene != Number)
        {
            ReportMissing("way into scene " + std::to_string(Number));
        }
        Run.Run(0.1);
        return dynamic_cast<BuiltScene*>(SceneManagerRef()->GetCurrentLoadedScene());
    }

    std::map<std::string, std::vector<Value>> Values; // that the whole game compares a key with or gives it

private:
    using KeyAndValue = std::pair<std::string, Value>;
    using Looking = std::function<void(BuiltScene& Scene)>;

    // Gives a list of its own, since rebuilding a scene can add keys and values while the caller
    // is still going through it. Two keys with three values each make six entries.
    std::vector<KeyAndValue> GetPossible() const
    {
        std::vector<KeyAndValue> Possible;
        for (const std::string& Key : Asked)
        {
            for (const Value& Each : Values.at(Key))
            {
                Possible.push_back({Key, Each});
            }
        }
        return Possible;
    }

    // Shows the scene as it was entered, then with each value alone, then with every two of them.
    // Six entries make 15 pairs.
    void ShowStates(BuiltScene& Scene, const Looking& Look)
    {
        Look(Scene);
        for (const KeyAndValue& Each : GetPossible())
        {
            BuildWith(Scene, Each, Each, Look); // it may ask for more then
        }
        // Asked again, because a changed value may have led the scene to keys that it didn't ask
        // for before.
        const std::vector<KeyAndValue> Possible = GetPossible();
        for (std::size_t First = 0; First < Possible.size(); ++First)
        {
            for (std::size_t Second = First + 1; Second < Possible.size(); ++Second)
            {
                BuildWith(Scene, Possible[First], Possible[Second], Look);
            }
        }
    }

    static void BuildWith(BuiltScene& Scene, const KeyAndValue& First, const KeyAndValue& Second, const Looking& Look)
    {
        InventoryManager& Save = *InventoryManagerRef();
        // If both entries have the same key, the second value wins, and the state is that of the
        // second alone.
        Save.SetValueInMain(First.first, First.second);
        Save.SetValueInMain(Second.first, Second.second);
        Scene.Rebuild();
        Look(Scene);
        // Back to the defaults, so that no state leaks into the next. The scene itself keeps its
        // last look until it is rebuilt.
        Save.SetValueInMain(First.first, GetMainDefaults().at(First.first));
        Save.SetValueInMain(Second.first, GetMainDefaults().at(Second.first));
    }

    // Examines what there is in a view, and puts it away.
    void ShowClosely(BuiltScene& Scene, const Looking& Look)
    {
        // The scene still looks as the last pair left it, while the progress is back at its
        // defaults.
        Scene.Rebuild();
        Run.Run(1.0);
        for (const std::string Thing : {"TapOnSceneStoryElement", "TapOnSceneStoryElement_1", "TapOnSceneStoryElement_2",
                                        "TapOnSceneStoryElement_3", "Scene233Paper1", "Scene233Paper2"})
        {
            // The thing itself comes first, then the background, which puts the opened view away
            // before the next thing's turn. Areas that the scene doesn't have are passed over.
            for (const std::string& ID : {Thing, std::string("SceneStoryBackground")})
            {
                if (auto* Area = dynamic_cast<TapComponent*>(Scene.GetComponentByName(ID)))
                {
                    Area->TakeDrop({});
                    Look(Scene);
                    Run.Run(0.6);
                }
            }
        }
    }

    TestProgram& Run;
    std::set<std::string> Asked; // by the scene that is open
};
