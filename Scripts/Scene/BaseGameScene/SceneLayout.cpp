/*
 * Reads a scene's layout rows once, in the constructor, into maps from name to place and from name
 * to comment. Each line is cut at its "#", the words before it give the name and the place, and
 * ToPlacement turns the numbers into a shape. Lookups afterwards work on the maps alone. A file
 * that can't be opened yields no lines, so each Find then ends in the fallback.
 */
#include "Scripts/Scene/BaseGameScene/SceneLayout.h"

#include "Engine/System/Console.h"

#include <algorithm>
#include <fstream>
#include <sstream>
#include <vector>

static Placement ToPlacement(const std::vector<double>& Numbers)
{
    if (Numbers.size() == 3)
    {
        return {.Way = Placement::Kind::Circle, .Point = {Numbers[0], Numbers[1]}, .Radius = Numbers[2]};
    }
    if (Numbers.size() == 4)
    {
        return {.Way = Placement::Kind::Constraints, .Box = Vector4QLM::FromEdges(Numbers[0], Numbers[1], Numbers[2], Numbers[3])};
    }
    Placement Polygon{.Way = Placement::Kind::Polygon};
    for (std::size_t Index = 0; Index + 1 < Numbers.size(); Index += 2)
    {
        Polygon.Corners.push_back({Numbers[Index], Numbers[Index + 1]});
    }
    return Polygon;
}

SceneLayout::SceneLayout(const std::filesystem::path& File)
    : FileName(File.parent_path().filename().string() + "/" + File.filename().string())
{
    std::ifstream Lines(File);
    for (std::string Line; std::getline(Lines, Line);)
    {
        if (Line.starts_with("# ") && Title.empty())
        {
            Title = Line.substr(2);
        }
        const std::size_t Comment = Line.find('#');
        std::istringstream Words(Line.substr(0, Comment));
        std::string Name;
        if (!(Words >> Name))
        {
            continue;
        }
        if (Comment != std::string::npos)
        {
            // Skips the "#" and the space after it. The min keeps substr within the line when "#"
            // is its last character.
            Comments[Name] = Line.substr(std::min(Comment + 2, Line.size()));
        }
        std::string Shared;
        if (char Sign = 0; Words >> std::ws && Words.peek() == '=' && Words >> Sign >> Shared)
        {
            // The place is copied now, so the shared row must stand higher up in the file. A row
            // further down is not yet known, and the fallback would be stored instead.
            Rows[Name] = Find(Shared);
            continue;
        }
        std::vector<double> Numbers;
        for (double Number = 0.0; Words >> Number;)
        {
            Numbers.push_back(Number);
        }
        // Lets 3, 4, 6, 8 and so on through; 5 or 7 numbers would leave a corner without its
        // second coordinate.
        if (Numbers.size() < 3 || Numbers.size() == 5 || (Numbers.size() > 6 && Numbers.size() % 2 != 0))
        {
            Print("ERROR: a row of ", FileName, " has no place: ", Line);
            continue;
        }
        Rows[Name] = ToPlacement(Numbers);
    }
}

std::string SceneLayout::GetComment(const std::string& Name) const
{
    const auto Found = Comments.find(Name);
    return Found == Comments.end() ? "" : Found->second;
}

Placement SceneLayout::Find(const std::string& Name) const
{
    const auto Found = Rows.find(Name);
    if (Found == Rows.end())
    {
        ReportMissing("row " + Name + " in " + FileName);
        return ToPlacement({0.0, 0.45, 0.05, 0.55});
    }
    return Found->second;
}
