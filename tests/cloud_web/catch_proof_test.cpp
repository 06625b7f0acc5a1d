/*
 * Checks the code that a result picture carries as proof of a catch: it is built from a fish, the
 * place and the clock, then parsed again, and the log shows what was read. The fixture fixes place
 * and time so that the digits are known. The second test changes or cuts a sound code and expects
 * a refusal.
 */
#include "cloud_web/catch_proof.hpp"

#include "game_test.hpp"
#include "rules/struct_fish.hpp"

namespace {

class CatchProof : public GameTest {
 protected:
  CatchProof() {
    SaveData::instance->LocalMapIndex = 3;
    CommonScr::InterNetDateTime() = DateTime(2026, 12, 31, 23, 59);
  }
  std::string Code(float size) {
    Struct_Fish fish;
    fish.FishKey = 70041;
    fish.FishGrade = 2;
    fish.FishSize = size;
    return CommonScr::Get_ResultWindow_Code(fish);
  }
};

}  // namespace

TEST_F(CatchProof, TellsWhatWasCaughtWhereAndWhen) {
  std::string code = Code(35.25f);
  ASSERT_EQ(code.size(), 25u);
  // Place 3 in two digits, followed by the grade 2.
  EXPECT_EQ(code.substr(3, 3), "032");
  EXPECT_EQ(code.substr(9, 5), "70041");
  // The hundredths of 35.25; a size of 7.5 gives 50 there.
  EXPECT_EQ(code.substr(19, 2), "25");
  EXPECT_TRUE(CommonScr::Parsing_ResultWindowsCode(code + "AB")) << "letters of the picture's own";
  EXPECT_TRUE(Log::Holds("Parsing :: Good Data!!"));
  EXPECT_TRUE(
      Log::Holds("StageNumber : 3 / FishKey : 70041 / FishSize : 35.25 / FishGrade : 2 / "
                 "2026y 12m 31d 23h 59m "));

  EXPECT_EQ(Code(7.5f).substr(19, 2), "50");
  // As the picture shows it, rounded.
  EXPECT_TRUE(CommonScr::Parsing_ResultWindowsCode(Code(9.996f)));
  EXPECT_TRUE(Log::Holds("FishSize : 10 /"));
}

TEST_F(CatchProof, RefusesWhatIsNoCode) {
  const std::string code = Code(35.25f);
  auto changed = [&code](size_t place, char letter) {
    std::string other = code;
    other[place] = letter;
    return other;
  };
  EXPECT_FALSE(CommonScr::Parsing_ResultWindowsCode(""));
  EXPECT_FALSE(CommonScr::Parsing_ResultWindowsCode(changed(18, '?')));
  EXPECT_TRUE(Log::Holds("Parsing -2 :: Data Error"));
  // With a wrong character in both places the failure is reported as -1 instead of -2, so the
  // first place is judged before the other.
  EXPECT_FALSE(CommonScr::Parsing_ResultWindowsCode("?" + changed(18, '?').substr(1)));
  EXPECT_TRUE(Log::Holds("Parsing -1 :: Data Error"));
  for (const std::string& wrong :
       {changed(7, 'x'), changed(22, '-'), code.substr(0, 24), code.substr(0, 5)})
    EXPECT_FALSE(CommonScr::Parsing_ResultWindowsCode(wrong)) << wrong;
  EXPECT_FALSE(Log::Holds("Good Data"));
}
