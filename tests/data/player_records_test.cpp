/*
 * The player's lists (bag, rod slots, auto play options, raid and fish sizes) are stored as text
 * rows under their file names, read back by the Load method of each list and compared in memory or
 * as the text that is stored afterwards. BinarySerialize puts the rows of a test there and Stored
 * fetches them, so both directions of a format are checked. Bag fills the item table before it
 * loads, because rows are judged by that table. The loading flags are looked at only after a
 * further frame.
 */
#include "game_test.hpp"

namespace {

class PlayerRecords : public GameTest {
 protected:
  // A missing file turns into readable text, so a comparison fails with "no file" instead of
  // throwing on an empty optional.
  std::string Stored(std::string_view file) {
    return Data().BinaryDeserialize(file).value_or("no file");
  }
};

class Bag : public PlayerRecords {
 protected:
  void Load(const std::string& bag) {
    // Items 30 and 31 have to be known before the bag is read, or their rows would be dropped like
    // that of an unknown item.
    for (int key : {30, 31}) Data().S_T_Item_Data.Set(key, {.Key = key});
    Data().BinarySerialize(bag, "M026.dat");
    Data().Load_MyItemData();
    EXPECT_FALSE(Data().MyItem_Loading_Flg);
    Frames(1);
    EXPECT_TRUE(Data().MyItem_Loading_Flg);
  }
};

}  // namespace

// Of four rows two survive: item 99 is unknown, and the second row with key 4 is logged while the
// first one stays. The third value, 12, comes back as 10, and the short last row is filled up with
// zeros to today's length.
TEST_F(Bag, KeepsEveryItemThatTheGameKnows) {
  Load(
      "4,30,12,5,1,2026,6,15,9,30,600,80,1,2,3,12.5,0,0,0,0,0,0,0,9,\r\n"
      "5,99,0,1,0,0,0,0,0,0,0,1,0,0,0,0,0,0,0,0,0,0,0,0,\r\n"  // no longer in the game
      "4,31,0,1,0,0,0,0,0,0,0,1,0,0,0,0,0,0,0,0,0,0,0,0,\r\n"  // the same bag key again
      "6,31,0,1,0,0,0,0,0,0,0,7,0,0,\r\n");                    // from before random abilities
  ASSERT_EQ(Data().MyItemData.Count(), 2u);
  EXPECT_TRUE(Log::Holds("MyItemData Error : 4"));
  Data().Save_MyItemData();
  EXPECT_EQ(Stored("M026.dat"),
            "4,30,10,5,1,2026,6,15,9,30,600,80,1,2,3,12.5,0,0,0,0,0,0,0,9,\r\n"
            "6,31,0,1,0,0,0,0,0,0,0,7,0,0,0,0,0,0,0,0,0,0,0,0,\r\n");

  // An empty bag must leave nothing to read back, not the rows of the save before.
  Data().MyItemData.Clear();
  Data().Save_MyItemData();
  EXPECT_EQ(Data().BinaryDeserialize("M026.dat"), std::nullopt);
}

// The two rows differ in the 3, the 12.5 and the closing 9, which become 0 when an update meets
// version 96. Version 97, or 96 without an update, leaves them alone.
TEST_F(Bag, LosesItsRandomAbilitiesWithOneUpdateOnly) {
  const std::string able = "4,30,0,5,0,0,0,0,0,0,0,80,0,0,3,12.5,0,0,0,0,0,0,0,9,\r\n";
  const std::string plain = "4,30,0,5,0,0,0,0,0,0,0,80,0,0,0,0,0,0,0,0,0,0,0,0,\r\n";
  const struct {
    bool update;
    float version;
    std::string left;
  } cases[] = {{true, 96, plain}, {true, 97, able}, {false, 96, able}};
  for (const auto& [update, version, left] : cases) {
    SCOPED_TRACE(version);
    Restart();
    // Both values must be set before Load, which decides by them. Nothing is saved here
    // explicitly, so the loading itself has to store the changed row.
    Data().VersionPatchFlg = update;
    Data().MyVersion.Version = version;
    Load(able);
    EXPECT_EQ(Stored("M026.dat"), left);
  }
}

// The bag holds key 4 only. Slot 2 names rod 4 and bait 5, so the rod stays and the bait turns
// into 0, while the slot remains open.
TEST_F(Bag, RodsHoldNothingThatItLost) {
  Load("4,30,0,5,0,0,0,0,0,0,0,80,1,0,0,0,0,0,0,0,0,0,0,0,\r\n");
  Data().Load_MySetItemData();
  Data().MySetItemData.Set(2, {.Key = 2, .Open = 1, .Rod = 4, .Bait = 5});
  Data().EmptyRodSlotsOfLostItems();
  EXPECT_TRUE(Stored("C006.dat").starts_with("1,0,0,0,0,0,0,0,0,\r\n2,1,4,0,0,0,0,0,0,\r\n"));
}

TEST_F(PlayerRecords, AutoPlayOptionsOfEveryVersionAreRead) {
  const std::string photos = "0,1,0,0,0,0,0,0,0,0,0,0,0,0,1,";
  const std::string first = "1,0,1,1,70001,30,1,3," + photos + "40.5,";
  // What is stored after the next save, behind the photos: the size limits, the chained time items,
  // the retries.
  const struct {
    std::string stored, start, end;
  } cases[] = {
      {first + "20,1,0,0,1,0,0,1,2,7,1,", "0,0,1,1,", "40.5,20,1,0,0,1,0,0,1,2,7,1,"},
      {first + "20,1,0,0,1,0,0,1,2,7,", "0,0,1,1,", "40.5,20,1,0,0,1,0,0,1,2,7,1,"},
      {first + "20,1,0,0,1,0,0,1,", "0,0,1,1,", "40.5,20,1,0,0,1,0,0,1,1,1,1,"},
      {first + "20,", "0,0,1,1,", "40.5,20,0,0,0,0,0,0,0,1,1,1,"},
      {first, "0,0,1,1,", "40.5,15,0,0,0,0,0,0,0,1,1,1,"},
      {"1,70001,30,1,3," + photos + "40.5,", "0,1,0,0,", "40.5,15,0,0,0,0,0,0,0,1,1,1,"},
  };
  // The item key and the minutes come from the profile, not from the row: the stored 70001 and 30
  // come back as 70003 and 12.5 in each case.
  Data().MyProfileData.AutoItemKey = 70003;
  Data().MyProfileData.AutoTimeMinute = 12.5f;
  for (const auto& [stored, start, end] : cases) {
    Data().BinarySerialize(stored + "\r\n", "M021.dat");
    Data().Save_MyAutoPlay(Data().Load_MyAutoPlay());
    EXPECT_EQ(Stored("M021.dat"), start + "70003,12.5,1,3," + photos + end + "\r\n") << stored;
  }
}

// Photos count from 1, so the 5 is the third. From there on all of them are off, even those stored
// as 1, but the values behind the photos are still read from their own columns.
TEST_F(PlayerRecords, AStrangePhotoOptionCostsThePhotosOnly) {
  Data().BinarySerialize(
      "0,1,0,0,70001,30,1,3,1,1,5,1,1,1,1,1,1,1,1,1,1,1,1,40.5,20,1,0,0,1,0,0,1,2,7,1,\r\n",
      "M021.dat");
  Struct_AutoOptin options = Data().Load_MyAutoPlay();
  EXPECT_TRUE(options.PhotoIndex_dic[2]);
  EXPECT_FALSE(options.PhotoIndex_dic[3] || options.PhotoIndex_dic[4] ||
               options.PhotoIndex_dic[15]);
  EXPECT_EQ(options.PhotoFishSize1, 40.5f);
  EXPECT_EQ(options.RetryCount, 7);
}

TEST_F(PlayerRecords, GroundbaitIsThrownByItselfOnceThePlayerMayUseIt) {
  for (int level : {2, 3}) {
    Data().MyProfileData.Level = level;
    // An empty file holds no choice of the player, so the default shows: off at level 2, on at
    // level 3.
    Data().BinarySerialize("", "M021.dat");
    EXPECT_EQ(Data().Load_MyAutoPlay().CornPlay, level == 3);
  }
}

TEST_F(PlayerRecords, AnUpdateStartsTheRaidAnew) {
  Data().MyFishRaid.Results[1][3] = 2;
  Data().Save_MyFishRaid_Data();
  // The load without an update comes first, since the one with it wipes the 2 that both rounds
  // look for.
  for (bool update : {false, true}) {
    Data().VersionPatchFlg = update;
    Data().Load_MyFishRaid_Data();
    Frames(1);
    EXPECT_EQ(Data().MyFishRaid.Results[1][3], update ? 0 : 2);
  }
  EXPECT_TRUE(Stored("M002.dat").starts_with("1,1,1,1,1,0,0,0,"));
}

TEST_F(PlayerRecords, SizesFromBeforeTheNewestAreasAreKeptAndCompleted) {
  std::string twelve_areas;
  for (int area = 1; area <= 12; area++)
    for (int kind = 1; kind <= RecordFishCount; kind++)
      twelve_areas +=
          Text::Plain(int64_t{kind}) + (area == 3 && kind == 7 ? ",45.2,38.75,\r\n" : ",0,0,\r\n");
  Data().BinarySerialize(twelve_areas, "M012.dat");
  Data().Load_MyRecordFishSize_Data();
  Frames(1);
  EXPECT_TRUE(Data().RecordFish_Loading_Flg);
  EXPECT_EQ(Data().MyRecordFishSize_Data[3].LocalStage[7].FishSize, 45.2f);
  EXPECT_EQ(Data().MyRecordFishSize_Data[26].LocalStage[86].FishType, 86);

  std::string stored = Stored("M012.dat");
  auto lines = Text::Split(stored, '\n');
  // 26 areas of 86 kinds make 2236 rows, and the split adds an empty piece behind the last line
  // break. Area 3, kind 7 stands at 2 * 86 + 7 - 1 = 178.
  EXPECT_EQ(lines.size(), 26 * 86 + 1u);
  EXPECT_EQ(lines[178], "7,45.2,38.75,\r");
}
