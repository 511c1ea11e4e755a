#pragma once

#include "Engine/Draw/Emitter.h"

#include <string>

// The colours that particles run through in their lives, and the courses of their sizes, angles and forces, by name.
const ColourRamp& GetColourRamp(const std::string& Name);
const LifeCurve& GetLifeCurve(const std::string& Name);
