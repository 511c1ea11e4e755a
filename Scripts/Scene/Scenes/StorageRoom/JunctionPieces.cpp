/*
 * Works out how each piece around a junction is drawn: which frame of its sheet, at what angle,
 * how far from the middle, and where its shadow lies. All of it follows from the piece's Type,
 * which picks a row of constants in GetLook, and its Step, which gives the direction.
 * GetJunctionPieces lists the pieces of each junction, and Scene300 asks every piece for its shift
 * first and then passes the resulting point to GetPlace and GetShadow.
 */
#include "Scripts/Scene/Scenes/StorageRoom/JunctionPieces.h"

#include "Scripts/Manager/Layout.h"

#include <algorithm>
#include <cmath>

// Degrees in one step: 360 / 16.
constexpr double StepAngle = 22.5;

const JunctionPiece::Look& JunctionPiece::GetLook() const
{
    constexpr Vector2 From{-1.48598, -1.48986};
    constexpr Vector2 To{2.5, 2.5};
    // Type is the index, from 0 to 5, so the order of the rows matters. In each row Columns times
    // Rows is one more than the number of Steps, which leaves the last frame for the other
    // directions: 4 * 2 = 8 frames for 7 steps in the first row.
    static const Look Looks[] = {
        {4, 2, 0.0165, 1.38679, {0.06604, 0.9527}, -22.5, 1.75, {1, 3, 5, 7, 9, 11, 13}, From, To},
        {1, 5, 0.0165 * 1.375, 1.0, {0.95238, 0.94595}, 45.0, 1.05, {14, 2, 6, 10}, From, To},
        {1, 5, 0.0165 * 2.6, 0.52482, {0.5, 0.94631}, 0.0, 0.9, {0, 4, 6, 8}, From, To},
        {1, 2, 0.0165 * 2.6, 0.855123, {0.49823, 0.58848}, 22.5, 0.825, {15}, From, To},
        {1, 4, 0.0165 * 2.6, 1.0, {0.50352, 0.50175}, 45.0, 0.9, {14, 2, 6}, {-0.49825, -0.49825}, {1.5, 1.5}},
        {1, 5, 0.0165 * 1.4, 1.628399, {0.9527, 0.58678}, 67.5, 0.85, {13, 15, 1, 7}, {-0.99329, -0.99587}, {2.0, 2.0}},
    };
    return Looks[Type];
}

int JunctionPiece::GetFrame() const
{
    const std::vector<int>& Steps = GetLook().Steps;
    // A step that is not listed makes find return the end, and the difference is then the index of
    // the last frame. For type 4, with steps 14, 2 and 6, step 2 gives frame 1 and step 10 gives
    // frame 3.
    return static_cast<int>(std::ranges::find(Steps, Step) - Steps.begin());
}

double JunctionPiece::GetAngle() const
{
    // Type 1 at step 14 gives 14 * 22.5 + 45 = 360 degrees, so its picture stands upright there.
    return Step * StepAngle + GetLook().Angle;
}

Vector2 JunctionPiece::GetShift(double Distance) const
{
    // Step 0 gives x = 0 and a negative y, which is up; step 4 is 90 degrees and points right.
    // VisibleAR scales y just as it scales the height in GetPlace, so that a shift is equally long
    // in each direction.
    const double Direction = ToRadians(Step * StepAngle);
    return Vector2{std::sin(Direction), -std::cos(Direction) * Layout::VisibleAR} * (Distance * GetLook().Distance);
}

Placement JunctionPiece::GetPlace(Vector2 Point) const
{
    const Look& Shown = GetLook();
    return Placement::At(Point, {Shown.Width, Shown.Width * Shown.Aspect * Layout::VisibleAR}, Shown.Pivot);
}

Placement JunctionPiece::GetShadow(Vector2 Point) const
{
    const Look& Shown = GetLook();
    const Vector2 Extent = Shown.ShadowTo - Shown.ShadowFrom;
    // The shadow's picture is larger than the piece, so the pivot is converted to fractions of the
    // larger picture to keep both on the same point. For type 4 the extent is 1.5 + 0.49825 =
    // 1.99825, and the pivot's x becomes (0.50352 + 0.49825) / 1.99825, about 0.501.
    return Placement::At(Point, GetPlace(Point).Size * Extent, (Shown.Pivot - Shown.ShadowFrom) / Extent);
}

const std::vector<JunctionPiece>& GetJunctionPieces(int Junction)
{
    // The row is the junction's number, from 0 to 28, and an empty row keeps the later ones in
    // place. Scene300 numbers its pictures by the order within a row.
    static const std::vector<JunctionPiece> Pieces[] = {{{4, 14}, {1, 6}},
                                                        {{2, 0}, {1, 6}, {1, 10}},
                                                        {{2, 0}, {0, 5}, {0, 7}, {1, 10}},
                                                        {{2, 0}, {1, 6}, {0, 9}, {0, 11}},
                                                        {{4, 2}, {1, 10}},
                                                        {},
                                                        {{1, 14}, {2, 4}, {1, 10}},
                                                        {{5, 13}, {1, 2}, {1, 6}, {0, 9}},
                                                        {{1, 14}, {0, 1}, {0, 3}, {5, 7}, {0, 11}},
                                                        {{0, 13}, {0, 15}, {1, 2}, {1, 6}, {0, 9}, {0, 11}},
                                                        {{1, 14}, {3, 5}, {0, 11}},
                                                        {{4, 14}, {1, 6}},
                                                        {{2, 12}, {0, 1}, {0, 3}, {1, 6}},
                                                        {{1, 14}, {0, 1}, {0, 3}, {1, 6}, {1, 10}},
                                                        {{5, 15}, {0, 3}, {2, 8}},
                                                        {{1, 14}, {0, 1}, {2, 6}, {0, 11}},
                                                        {{3, 15}, {1, 6}, {0, 9}},
                                                        {{1, 14}, {3, 5}, {0, 11}},
                                                        {{1, 14}, {1, 2}, {1, 6}, {1, 10}},
                                                        {{1, 14}, {1, 2}, {5, 7}, {0, 11}},
                                                        {{5, 15}, {0, 3}, {1, 6}, {1, 10}},
                                                        {{5, 15}, {1, 4}, {5, 9}},
                                                        {{2, 12}, {0, 1}, {0, 3}, {1, 6}},
                                                        {{2, 0}, {2, 8}},
                                                        {{0, 1}, {0, 3}, {4, 10}},
                                                        {},
                                                        {{1, 14}, {1, 2}, {2, 8}},
                                                        {{2, 0}, {2, 8}},
                                                        {{0, 13}, {0, 15}, {4, 6}}};
    static const std::vector<JunctionPiece> None;
    // Scene300 asks for every place on the board, so a number past the table gets an empty list.
    return Junction < static_cast<int>(std::size(Pieces)) ? Pieces[Junction] : None;
}
