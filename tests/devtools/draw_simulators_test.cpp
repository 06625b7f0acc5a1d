/*
 * Runs the draw simulators and checks the totals they log, and that the player has neither paid
 * nor received anything. A second test lets the shop draw by itself while a switch in DefineData
 * is set.
 */
#include "devtools/draw_simulators.hpp"

#include "data/define_data.hpp"
#include "devtools/draw_loops.hpp"
#include "engine/scene/the.hpp"
#include "lobby/in_the_lobby.hpp"
#include "shops/ui_gacha_result.hpp"
#include "shops/ui_gacha_windows.hpp"

class DrawTools : public InTheLobby {
 protected:
  // The sum of what the log says about these since it was cleared.
  static int64_t Told(const std::string& what) {
    int64_t sum = 0;
    // Adds up the last word of each line that begins with the given text, so a kind without a
    // grade takes in all its grades.
    for (const auto& line : Log::Lines())
      if (line.text.starts_with(what))
        sum += Text::ToInt(line.text.substr(line.text.rfind(' ') + 1));
    return sum;
  }
};

TEST_F(DrawTools, CountDrawsThatNobodyGets) {
  Data().MyProfileData.Level = 120;  // where the best things come from
  const PlayerState before = Data();
  Log::Clear();
  Debug_ItemData(GachaType::Five, 1000);
  EXPECT_EQ(Told("특성팩"), 1000);
  EXPECT_GT(Told("낚시대 6등급"), 0);
  // A thousand draws of five give at most 5000 things.
  EXPECT_LE(Told("낚시대") + Told("소품"), 5000);
  Log::Clear();
  Debug_FreeItemData(1000);
  EXPECT_GE(Told("낚시대") + Told("소품") + Told("특성팩"), 1000);
  for (LuxuryWay way : {LuxuryWay::One, LuxuryWay::ThreeCards}) {
    Log::Clear();
    DebugLuxuryBox_Test(way, 1000);
    EXPECT_EQ(Told("낚싯대") + Told("의상") + Told("소품"), 1000);
    EXPECT_EQ(Told("소품 4등급") > 0, way == LuxuryWay::One);
  }
  Test_Gach2();
  EXPECT_EQ(Log::ErrorCount(), 0);
  EXPECT_EQ(Data().MyMailBox.Count(), before.MyMailBox.Count());
  EXPECT_EQ(Data().MyProfileData.Dia, before.MyProfileData.Dia);

  // With the last item of a range gone from the table, the test of the ranges has to name the key
  // concerned.
  Data().S_T_GachaItem_Data.Remove(Data().S_T_GachaProd_Data.At(1).Range[4].GachaItem.End);
  Test_Gach2();
  EXPECT_TRUE(Log::Holds("key 1: "));
}

TEST_F(DrawTools, DrawByThemselvesWhileTheSwitchIsSet) {
  The<UI_GachaWindows>()->OpenWindows(true);
  Data().MyProfileData.Dia = 50'000;
  // Without the switch, three seconds in the open window cost nothing.
  Run(3);
  EXPECT_EQ(Data().MyProfileData.Dia, 50'000);
  The<UI_GachaWindows>()->Btn_Gach1();
  DefineData::instance->DebugGachaDia_1 = DefineData::instance->DebugFreeGachaFlg = 1;
  Run(60);
  EXPECT_TRUE(Log::Holds("DebugGacha Count : 5"));
  DefineData::instance->DebugGachaDia_1 = 0;
  // Time for the draw under way to end before its result is closed.
  Run(12);
  The<UI_GachaResult>()->Btn_Ok();
  Log::Clear();

  DefineData::instance->DebugGachaDia_1 = 1;
  The<DrawLoops>()->DebugFreeGacha();
  Run(60);
  EXPECT_TRUE(Log::Holds("DebugGacha Count : 4"));
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}
