#pragma once

#include <cstdint>
#include <random>
#include <utility>
#include <vector>

// Chance. The same seed gives the same course.
class Random
{
public:
    explicit Random(std::uint64_t Seed) : Source(Seed) {}

    // From Low up to, but without, High.
    double Real(double Low = 0.0, double High = 1.0) { return Low + (High - Low) * (static_cast<double>(Source() >> 11) * 0x1.0p-53); }

    // From Low to High, both included.
    int Integer(int Low, int High) { return Low + static_cast<int>(Real() * (High - Low + 1)); }

    template <class T>
    void Shuffle(std::vector<T>& Items)
    {
        for (std::size_t Left = Items.size(); Left > 1; --Left)
        {
            std::swap(Items[Left - 1], Items[static_cast<std::size_t>(Integer(0, static_cast<int>(Left) - 1))]);
        }
    }

private:
    std::mt19937_64 Source;
};
