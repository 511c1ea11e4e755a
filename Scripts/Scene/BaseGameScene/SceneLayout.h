#pragma once

#include "Scripts/Components/Placement.h"

#include <filesystem>
#include <map>
#include <string>

// Where the pictures and hot spots of a scene lie: the layout.txt beside its art. A row is a name and three numbers (a circle: centre
// and radius), four (a box: left, top, right, bottom) or six and more (the corners of a polygon), as fractions of the design area, or
// "=" and the name of a row whose place it shares. The first line, a comment, names the scene, and a comment after a place names the hot
// spot there if its ID doesn't.
class SceneLayout
{
public:
    explicit SceneLayout(const std::filesystem::path& File);

    // A missing row is reported and gets a place at the window's edge, where it can still be tapped.
    Placement Find(const std::string& Name) const;
    bool Has(const std::string& Name) const { return Rows.contains(Name); }
    const std::string& GetTitle() const { return Title; }
    std::string GetComment(const std::string& Name) const;

private:
    std::string FileName;
    std::string Title;
    std::map<std::string, Placement, std::less<>> Rows;
    std::map<std::string, std::string> Comments;
};
