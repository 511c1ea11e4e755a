/*
 * Sends standard output into a file and reads that file while the stream is still open, so a line
 * left waiting in a buffer would be missed.
 */
#include "Engine/System/Console.h"
#include "Engine/System/Files.h"
#include "Tests/TestProgram.h"

#include <fstream>
#include <gtest/gtest.h>
#include <iostream>

TEST(Console, WritesEachLineAtOnce)
{
    const TemporaryFolder Folder;
    std::ofstream Log(Folder.Path / "log.txt", std::ios::binary);
    std::streambuf* const Before = std::cout.rdbuf(Log.rdbuf());
    Print("the last line before a crash");
    // Put back before Log goes, or std::cout would keep a buffer that no longer exists.
    std::cout.rdbuf(Before);
    EXPECT_EQ(ReadFile(Folder.Path / "log.txt"), "the last line before a crash\n");
}
