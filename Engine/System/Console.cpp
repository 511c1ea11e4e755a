#include "Engine/System/Console.h"

#include <algorithm>
#include <iostream>

static ConsoleCapture* Capture = nullptr;
static std::vector<std::string> Missing;

void PrintLine(const std::string& Line)
{
    if (Capture)
    {
        Capture->Lines.push_back(Line);
        return;
    }
    std::cout << Line << std::endl; // whoever reads a log must find the last line before a crash
}

void ReportMissing(const std::string& What)
{
    if (std::ranges::find(Missing, What) == Missing.end())
    {
        Missing.push_back(What);
        Print("ERROR: missing ", What);
    }
}

const std::vector<std::string>& GetMissing()
{
    return Missing;
}

ConsoleCapture::ConsoleCapture() : Outer(Capture)
{
    Capture = this;
}

ConsoleCapture::~ConsoleCapture()
{
    Capture = Outer;
}

bool ConsoleCapture::Has(const std::string& Part) const
{
    return std::ranges::any_of(Lines, [&](const std::string& Line) { return Line.find(Part) != std::string::npos; });
}
