#pragma once

#include "Scripts/Components/Placement.h"

#include <string>

// One of the 92 parts that close around a junction of the tool cabinet's board when a token has left it. Each points in one of sixteen
// directions and is drawn for the light that falls on it there.
struct JunctionPiece
{
    int Type;
    int Step; // sixteenths of a turn, clockwise from the top

    struct Look
    {
        int Columns, Rows; // of the sheet
        double Width, Aspect;
        Vector2 Pivot;
        double Angle;           // of the picture, besides that of its direction
        double Distance;        // to the junction, times that of all
        std::vector<int> Steps; // that the frames are drawn for; the last frame is for all others
        Vector2 ShadowFrom;     // the corners of the shadow's picture, in sizes of the piece
        Vector2 ShadowTo;
    };
    const Look& GetLook() const;
    std::string GetFile() const { return "movable_" + std::to_string(Type); }
    int GetFrame() const;
    double GetAngle() const;

    Vector2 GetShift(double Distance) const; // from the middle of the junction
    Placement GetPlace(Vector2 Point) const;
    Placement GetShadow(Vector2 Point) const;
};

const std::vector<JunctionPiece>& GetJunctionPieces(int Junction);
