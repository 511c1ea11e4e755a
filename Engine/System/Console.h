#pragma once

#include <sstream>
#include <string>
#include <vector>

// The console is for developers: the player never sees it.
void PrintLine(const std::string& Line);

// Prints all parts, joined, as one line.
template <class... Parts>
void Print(const Parts&... Passed)
{
    std::ostringstream Line;
    (Line << ... << Passed);
    PrintLine(Line.str());
}

// Something that the code names is not there: a row of a layout, a text, a key of the progress. Each is reported once.
// Play scripts fail on it.
void ReportMissing(const std::string& What);
const std::vector<std::string>& GetMissing();

// While it lives, it keeps the lines that would be printed. For tests.
class ConsoleCapture
{
public:
    ConsoleCapture();
    ~ConsoleCapture();
    ConsoleCapture(const ConsoleCapture&) = delete;

    bool Has(const std::string& Part) const;

    std::vector<std::string> Lines;

private:
    ConsoleCapture* Outer;
};
