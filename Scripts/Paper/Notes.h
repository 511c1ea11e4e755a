#pragma once

#include "Engine/System/Language.h"

#include <optional>
#include <string>

// What a card of paper says in the player's language. Its English text is the key, with "#" for each number. A list without a row is put
// together from those of its lines or words; any other text without one stays English.
const std::string& TranslateNote(const std::string& English);
std::optional<std::string> FindNote(const Language& Notes, const std::string& English); // nothing without a row

// The table Assets/Notes.tsv.
const Language& GetNotes();
