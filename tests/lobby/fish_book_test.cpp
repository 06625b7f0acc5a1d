/*
 * Checks how caught fish show in the book: the count and mark of an area, the reward of a row, and
 * what of it outlives a restart. Catches are written straight into the book's data before the
 * window opens, and the rest goes through taps.
 */
#include "lobby/ui_fish_book_windows.hpp"

#include "at_the_map.hpp"
#include "data/texts.hpp"

class FishBook : public AtTheMap {
 protected:
  // Bypasses fishing. A 1 in NewFish means not yet looked at; once the page has been seen it is 2,
  // as the end of the first test shows.
  void Catch(int row, int fish) {
    Data().MyFishBook.At(row).FishSize[fish] = 20.5f;
    Data().MyFishBook.At(row).NewFish[fish] = 1;
  }
  void Open() {
    The<UI_FishBookWindows>()->OpenWindows(true);
    Run(0.3f);
  }
  const std::string areas = "UI_FishBookWindows/Windows/Stages/List/Rows/";
  const std::string rows = "UI_FishBookWindows/Windows/Book/List/Rows/";
};

TEST_F(FishBook, ThreeCaughtFishBringTheirRewardOnce) {
  Enter(21);
  // Three fish in row 2 complete it, and the one in row 3 makes the area's count 4 while leaving
  // that row without a reward.
  for (int fish : {1, 2, 3}) Catch(2, fish);
  Catch(3, 1);
  Open();
  Shot("fish-book-areas");
  EXPECT_EQ(Read(areas + "1/Count"), "4 / 9");
  EXPECT_TRUE(Shows(areas + "1/New"));
  Tap(areas + "1");
  Run(0.3f);
  EXPECT_FALSE(Shows(rows + "3/Btn_Reward"));
  const std::string about = "UI_FishBookWindows/Windows/Book/Info/Windows/Desc";
  EXPECT_TRUE(Read(about).starts_with("[FFD666]Only ★1 counts here.[-]\n")) << Read(about);
  Tap(rows + "2/1");
  const int caught = Data().MyFishBook.At(2).Fish[1].Key;
  EXPECT_EQ(Read(about), CommonScr::Get_Language_Data(Data().S_T_Fish_Data.At(caught).Desc));
  const auto keys = Data().MyProfileData.GoldKey;
  Tap(rows + "2/Btn_Reward");
  Run(0.3f);
  Shot("fish-book-page");
  EXPECT_EQ(Data().MyProfileData.GoldKey, keys + 1);
  EXPECT_FALSE(Shows(rows + "2/Btn_Reward"));
  EXPECT_TRUE(Shows(rows + "2/Complete"));
  Tap("UI_FishBookWindows/Windows/Book/Btn_Back");
  Run(0.3f);
  EXPECT_FALSE(Shows(areas + "1/New"));
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;

  // What is read from here on comes from what was saved, not from memory.
  Restart();
  LoadEverything();
  EXPECT_EQ(Data().MyFishBook.At(2).RwdFlg, 1);
  EXPECT_EQ(Data().MyFishBook.At(3).NewFish[1], 2);
}

TEST_F(FishBook, BeginsWhereAFishIsNew) {
  Enter(200);
  // The last row belongs to the last area, so the list must have moved there for its mark to be
  // visible.
  Catch(static_cast<int>(Data().MyFishBook.Count()), 1);
  Open();
  EXPECT_TRUE(Shows(areas + "22/New")) << "the last one";
}
