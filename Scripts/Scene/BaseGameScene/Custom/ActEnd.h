#pragma once

#include <string>

class BaseGameScene;

// A film leads from one act to the next, or from one view to another. The game is saved as if it had been seen already, so whoever leaves
// during it goes on behind it.
void GoOnAfterFilm(BaseGameScene& Last, const std::string& Film, int Act, int NextScene);

// What the player can't use any more goes when an act is over: while its film runs, or in the first scene after it when the player left
// during the film. Calling them again changes nothing.
void RemoveItemsForAct1();
void RemoveItemsForAct2();
