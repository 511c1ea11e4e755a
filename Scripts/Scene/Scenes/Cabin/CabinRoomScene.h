/*
 * Draws the basement door, the safe, the kettle and the dresser from the state of the game, so
 * that the rooms that call these methods from Build() agree on them.
 */
#pragma once

#include "Scripts/Scene/BaseGameScene/Custom/Act1Scenes.h"

// The views of the cabin's ground floor, and what several of them show.
class CabinRoomScene : public BaseAct1CabinScenes
{
protected:
    using BaseAct1CabinScenes::BaseAct1CabinScenes;

    void ShowBasementDoor()
    {
        if (Is("1_BasementDoor", "open"))
        {
            Picture("door_open");
            return;
        }
        Picture("door_closed");
        Picture(Is("1_BasementDoor", "locked") ? "door_locked" : "door_unlocked");
    }

    void ShowSafe() { Picture("safe_" + State("1_Safe")); }

    void ShowKettleOnShelf()
    {
        if (Is("1_Teapot", "no")) { Picture("teapot"); }
    }

    void ShowDresser()
    {
        // Whatever state is not "closed" counts as open, and then the colour-blind marks are not
        // drawn.
        if (!Is("1_Dresser", "closed"))
        {
            Picture("dresser_open");
            return;
        }
        Picture("dresser_closed");
        if (IsColourBlind()) { Picture("dresser_cb"); }
    }
};
