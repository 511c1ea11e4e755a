#include <gtest/gtest.h>
#include <iostream>
#include <string_view>

// What the game tells developers is printed by "tests --console" only: it is so much that a failure would be lost in it.
int main(int Count, char** Words)
{
    testing::InitGoogleTest(&Count, Words);
    if (Count < 2 || std::string_view(Words[1]) != "--console")
    {
        std::cout.rdbuf(nullptr);
    }
    return RUN_ALL_TESTS();
}
