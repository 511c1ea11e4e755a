#pragma once

#include "Scripts/Components/TextRectComponent.h"

#include <algorithm>

// Sets a text in the largest letters, from Largest down to Smallest pixels, with which it takes no more than so many lines in its box.
// When none are small enough the smallest stay, and the answer is false. Like every size in pixels it holds until the next resize.
inline bool FitText(TextRectComponent& Text, int MaxLines, double Largest, double Smallest)
{
    for (double Size = Largest;; Size = std::max(Size - 1.0, Smallest))
    {
        Text.SetCustomTextSize(Size);
        if (Text.BaseLabel->GetLineCount() <= MaxLines || Size <= Smallest)
        {
            return Text.BaseLabel->GetLineCount() <= MaxLines;
        }
    }
}
