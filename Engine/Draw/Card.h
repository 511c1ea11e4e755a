#pragma once

#include "Engine/Draw/Canvas.h"
#include "Engine/Draw/Font.h"

#include <string>

enum class CardLook { Opaque, SeeThrough, Interface };

// Draws the sketch card that stands in for missing art, from the canvas's present place on: an outline with a text that fits into it.
void DrawCard(Canvas& Target, Font& Letters, Vector2 Size, const std::string& Text, CardLook Look);
