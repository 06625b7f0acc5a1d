/*
 * Tests of how the command line is read: one full line has to arrive in the fields of Options, and
 * a row of bad lines has to be refused. A helper puts the name of the program first, as main would
 * get it.
 */
#include "options.hpp"

#include <gtest/gtest.h>

namespace {

bool Reads(Options& options, std::vector<const char*> words) {
  words.insert(words.begin(), "fishing");
  return options.Read(static_cast<int>(words.size()), words.data());
}

}  // namespace

TEST(CommandLine, IsReadWhole) {
  Options options;
  ASSERT_TRUE(Reads(options, {"--headless", "--seconds", "2.5", "--shot", "a.png", "--size",
                              "2400x1080", "--scene", "Lobby"}));
  EXPECT_TRUE(options.headless);
  EXPECT_EQ(options.seconds, 2.5f);
  EXPECT_EQ(options.shot, "a.png");
  EXPECT_EQ(options.width, 2400);
  EXPECT_EQ(options.height, 1080);
  EXPECT_EQ(options.scene, "Lobby");
}

TEST(CommandLine, RefusesWhatItDoesNotKnow) {
  // Besides an unknown option and a stray word, these are an option without its value, and values
  // that are no number, below zero, without a height or of no width.
  for (std::vector<const char*> words : {std::vector<const char*>{"--fullscreen"},
                                         {"--fullscreen", "yes"},
                                         {"Lobby"},
                                         {"--shot"},
                                         {"--seconds", "soon"},
                                         {"--seconds", "-1"},
                                         {"--size", "1280"},
                                         {"--size", "0x720"}}) {
    Options options;
    EXPECT_FALSE(Reads(options, words)) << words[0];
  }
}
