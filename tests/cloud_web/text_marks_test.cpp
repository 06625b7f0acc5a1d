/*
 * Checks the colour marks around letters and the scrambling of a name, which has to be readable
 * back from what is shown once the marks are gone.
 */
#include "cloud_web/text_marks.hpp"

#include <gtest/gtest.h>

#include "engine/base/text.hpp"

namespace {

// As somebody reads it from a picture.
std::string WithoutColours(std::string text) {
  for (const char* mark : {"[0494F3]", "[FF6002]", "[FFFFFF]", "[-]"})
    text = Text::Replace(text, mark, "");
  return text;
}

}  // namespace

TEST(TextMarks, LettersAreColouredByKind) {
  EXPECT_EQ(CommonScr::Set_ColorText("A1i"), "[FFFFFF]A[-][0494F3]1[-][FF6002]i[-]");
  EXPECT_EQ(CommonScr::Set_ColorText("강I"), "[FFFFFF]강[-][FF6002]I[-]");
  EXPECT_EQ(CommonScr::Set_ColorText(""), "");
}

TEST(TextMarks, AScrambledNameCanBeReadBack) {
  // Letters without a substitute show the order.
  EXPECT_EQ(WithoutColours(CommonScr::Set_TextEncrypt("가나다라마바사")), "사나마라다바가");
  // The 1st, 3rd, 5th and further odd places are reversed among themselves and the even ones stay:
  // of four signs only + and * change places.
  EXPECT_EQ(WithoutColours(CommonScr::Set_TextEncrypt("+-*/")), "*-+/");
  for (const char* name : {"", "Q", "Zoë 42", "낚시왕 Illi_1980 🎣!", "0123456789",
                           "The quick brown fox jumps over the LAZY DOG"}) {
    std::string shown = WithoutColours(CommonScr::Set_TextEncrypt(name));
    EXPECT_EQ(CommonScr::Get_TextDncrypt(shown), name);
    // A single letter has no order to change, so Q differs only through its substitute.
    EXPECT_TRUE(shown != name || shown.empty());
  }
  // The colour goes by the substitute: i is shown as t, in the colour of t.
  EXPECT_EQ(CommonScr::Set_TextEncrypt("i"), CommonScr::Set_ColorText("t"));
}
