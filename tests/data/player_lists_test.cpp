/*
 * Checks how the player's lists are read from text and merged with the game's tables when the game
 * has grown since. A test writes small tables with SetTable, then calls Load with the text of a
 * player's file, and compares the records or stored, the text that the file holds afterwards. Load
 * restarts the game each time, so tables have to be written before it. Each load must also end
 * without a table fault or a damaged file.
 */
#include "game_test.hpp"

namespace {

// The player's lists, with small tables of the test's own behind them.
class PlayerLists : public GameTest {
 protected:
  void SetTable(const std::string& name, const std::string& rows) {
    // The rows start on the fifth line, after four empty ones, and each begins with a comma
    // because its first column is blank.
    WriteAsset("Scripts/Table/" + name + ".csv", "\n\n\n\n" + rows);
  }
  // A new start of the game that finds this text in the file. The records are as they come.
  void Load(const char* file, const std::string& text, void (DataTable::*load)(),
            float patch_to = 0) {
    Restart();
    Data().BinarySerialize(text, file);
    // A version above 0 makes this load the first one after an update to that version; 0 means an
    // ordinary start.
    Data().VersionPatchFlg = patch_to > 0;
    Data().MyVersion.Version = patch_to;
    (Data().*load)();
    Frames(2);
    EXPECT_EQ(Data().TableFault, "");
    EXPECT_TRUE(Data().DamagedFiles.empty());
    // Read after the frames, so it shows what the load itself wrote back. A file that doesn't
    // exist gives an empty text.
    stored = Data().BinaryDeserialize(file).value_or("");
  }

  std::string stored;  // what the file holds after the load
};

template <class Record>
std::string Rows(int count, Record record = {}) {
  std::string text;
  // The record's own key does the counting, so the rows are alike but for keys 1 to count. A count
  // of 0 gives no text.
  for (record.Key = 1; record.Key <= count; record.Key++) WriteRow(text, record);
  return text;
}

template <class Record>
std::vector<int> Keys(const OrderedMap<int, Record>& records) {
  // In the map's own order and not sorted, since the tests check that order.
  std::vector<int> keys;
  for (const auto& [key, record] : records) keys.push_back(key);
  return keys;
}

using Ints = std::vector<int>;

}  // namespace

TEST(OrderedMap, ARecordTakenOutAndPutBackKeepsItsPlace) {
  OrderedMap<int, int> records;
  for (int key : {5, 3, 9}) records.Set(key, key);
  // 3 returns to its place between 5 and 9 although 4 was added meanwhile. Further down 5 and 9
  // are both removed, and 5, the earlier of the two, comes back at the end.
  records.Remove(3);
  records.Add(4, 4);
  records.Add(3, 33);
  EXPECT_EQ(Keys(records), (Ints{5, 3, 9, 4}));
  EXPECT_EQ(records.At(9), 9);
  EXPECT_EQ(records.At(3), 33);
  records.Remove(5);
  records.Remove(9);
  records.Add(5, 5);
  EXPECT_EQ(Keys(records), (Ints{3, 4, 5}));
}

TEST_F(PlayerLists, OnlyAShortListOrANewVersionTakesInWhatTheGameHasAdded) {
  // No player's row has the key 900, so finding it after a load means that the table was merged
  // in.
  SetTable("MyPondData", ",900,9,");
  SetTable("S_T_FishBook", ",900,1,1,1,1,2,1,3,1,100000,500,");
  SetTable("S_T_MissionWorld", ",900,0,0,0,0,1,0,0,0,0,5,100000,500,");
  struct Case {
    int rows;
    float patch_to;
    bool taken_in;
  };
  // A pond list of 25 rows is short and takes in 900, one of 26 isn't, and here a new version
  // makes no difference.
  for (auto [rows, patch_to, taken_in] : {Case{25, 0, true}, {26, 0, false}, {26, 97, false}}) {
    Load("M014.dat", Rows<Struct_MyPond>(rows), &DataTable::Load_MyPond_Data, patch_to);
    EXPECT_EQ(Data().MyPondData.Holds(900), taken_in) << rows;
  }
  // The limit is 66 rows for the fish book and 259 for the world missions. Unlike the pond, a full
  // list of these takes in new rows when the version changes.
  for (auto [rows, patch_to, taken_in] : {Case{65, 0, true}, {66, 0, false}, {66, 97, true}}) {
    Load("M017.dat", Rows<Struct_S_T_FishBook>(rows), &DataTable::Load_MyFishBook_Data, patch_to);
    EXPECT_EQ(Data().MyFishBook.Holds(900), taken_in) << rows;
  }
  for (auto [rows, patch_to, taken_in] : {Case{258, 0, true}, {259, 0, false}, {259, 97, true}}) {
    Load("M019.dat", Rows<Struct_S_T_Mission>(rows), &DataTable::Load_MyMissionWorld_Data,
         patch_to);
    EXPECT_EQ(Data().MyMissionWorld.Holds(900), taken_in) << rows;
  }
}

TEST_F(PlayerLists, ANewPondIsEmptyWithThreeOpenPlacesAndAnOldOneKeepsItsFish) {
  // The table differs from the old pond in its second value, 1 against 3, and the old one must
  // win. The new pond gets 4 from the table but 3 places, not the 8 that stand there.
  SetTable("MyPondData", ",1,1,8,77,\n,2,4,8,77,");
  Struct_MyPond old{.Key = 1, .LocalPointKey = 3, .MaxCount = 8};
  old.Fish[8] = {.Key = 12, .Exp = 40, .Size = 31.5f, .Grade = 4, .Year = 2025, .Hour = 23};
  old.Fish_New[8] = 1;
  std::string text;
  WriteRow(text, old);
  Load("M014.dat", text, &DataTable::Load_MyPond_Data);
  std::string expected = text;
  WriteRow(expected, Struct_MyPond{.Key = 2, .LocalPointKey = 4, .MaxCount = 3});
  EXPECT_EQ(stored, expected);
}

TEST_F(PlayerLists, WorldMissionsFollowTheTableButKeepWhatThePlayerHas) {
  // The table's order, 5 before 1, becomes that of the file. 9 isn't in the table and is dropped,
  // 5 is new and gets the test's day, 15, and 1 stays as the player had it, with a reward of 50
  // and not 500.
  SetTable("S_T_MissionWorld",
           ",5,0,0,0,0,1,0,0,0,0,5,100000,500,\n"
           ",1,0,0,0,0,1,0,0,30.5,0,5,100000,500,\n");
  std::string text;
  WriteRow(text, Struct_S_T_Mission{.Key = 9, .Add_Count = 7});
  WriteRow(text,
           Struct_S_T_Mission{.Key = 1, .Rwd_Value = 50, .Add_CompleteFlg = 2, .Add_TimeDay = 3});
  Load("M019.dat", text, &DataTable::Load_MyMissionWorld_Data);
  EXPECT_EQ(stored,
            "5,0,0,0,0,1,0,0,0,0,5,100000,500,0,15,0,\r\n"
            "1,0,0,0,0,0,0,0,0,0,0,0,50,2,3,0,\r\n");
}

TEST_F(PlayerLists, ANewVersionChangesWhatARecipeCostsButNotTheWorkOnIt) {
  // Without a new version not even recipe 2 is taken in. With one, recipe 1 gets the costs 10 to
  // 17 but keeps 11 where the table has 77, and keeps its running work. Recipe 3, which the table
  // lacks, stays as it is, and 2 is added at the end.
  SetTable("S_T_MakeItem", ",1,77,10,11,12,13,14,15,16,17,\n,2,78,1,1,1,1,1,1,1,1,\n");
  const std::string text =
      "3,33,1,1,1,1,1,1,1,1,0,0,0,0,0,0,0,\r\n"
      "1,11,1,1,1,1,1,1,1,1,1,2024,3,5,10,20,3600,\r\n";
  Load("M020.dat", text, &DataTable::Load_MyMakeItem_Data);
  EXPECT_EQ(stored, text);
  Load("M020.dat", text, &DataTable::Load_MyMakeItem_Data, 97);
  EXPECT_EQ(stored,
            "3,33,1,1,1,1,1,1,1,1,0,0,0,0,0,0,0,\r\n"
            "1,11,10,11,12,13,14,15,16,17,1,2024,3,5,10,20,3600,\r\n"
            "2,78,1,1,1,1,1,1,1,1,0,0,0,0,0,0,0,\r\n");
}

// Each step's progress tells where it came from: its line in the file, or 1000 + that in the table.
TEST_F(PlayerLists, AchievementsKeepTheirProgressAsStepsAreAdded) {
  std::string table, definitions;
  for (int line = 4; line <= 73; line++) {
    std::string start = "," + std::to_string(line);
    table += start + ",1,1,0,0,5,0,0,0,100000,10," + std::to_string(1000 + line) + ",0,\n";
    definitions += start + ",1,1,0,0,8,0,50.5,0,100001,20,0,0,\n";
  }
  SetTable("S_T_Achievements", table);
  SetTable("S_T_Achievements2", definitions);

  struct Case {
    const char* name;
    int lines;
    float patch_to;
    Ints second, tenth;  // the progress of the second and the tenth achievement
  };
  const Case cases[] = {
      {"new player",
       0,
       0,
       {1011, 1012, 1013, 1014, 1015, 1055, 1017},
       {1067, 1068, 1069, 1070, 1071, 1063, 1073}},
      {"five steps", 50, 0, {5, 6, 7, 8, 9, 1055, 1065}, {45, 46, 47, 48, 49, 1063, 1073}},
      {"six steps", 60, 0, {6, 7, 8, 9, 10, 11, 1065}, {54, 55, 56, 57, 58, 59, 1073}},
      {"all steps", 70, 0, {7, 8, 9, 10, 11, 12, 13}, {63, 64, 65, 66, 67, 68, 69}},
      {"a new sixth", 70, 54, {7, 8, 9, 10, 11, 1055, 13}, {63, 64, 65, 66, 67, 1063, 69}},
      {"a new seventh", 70, 96, {7, 8, 9, 10, 11, 12, 1065}, {63, 64, 65, 66, 67, 68, 1073}},
      {"another version", 70, 97, {7, 8, 9, 10, 11, 12, 13}, {63, 64, 65, 66, 67, 68, 69}},
      {"the tenth is missing",
       66,
       0,
       {7, 8, 9, 10, 11, 12, 13},
       {1067, 1068, 1069, 1070, 1071, 1063, 1073}},
  };
  for (const Case& c : cases) {
    SCOPED_TRACE(c.name);
    std::string text;
    for (int line = 0; line < c.lines; line++)
      WriteRow(text, AchievementList{.RewardCount = 10, .CompleteCount = line, .CompleteFlg = 2});
    Load("M0013.dat", text, &DataTable::Load_My_Achievement_Data, c.patch_to);
    auto progress = [&](int number) {
      Ints counts;
      for (const auto& step : Data().MyAchievement.At(number).Ach)
        counts.push_back(step.CompleteCount);
      return counts;
    };
    EXPECT_EQ(progress(2), c.second);
    EXPECT_EQ(progress(10), c.tenth);
    // Goal and reward come from the second table, 8 and 20, and not from the player's line, which
    // says 10 for the reward. The flag stays the player's, or 0 for a new one.
    const auto& step = Data().MyAchievement.At(2).Ach[1];
    EXPECT_EQ(step.Count, 8);
    EXPECT_EQ(step.Max, 50.5f);
    EXPECT_EQ(step.RewardCount, 20);
    EXPECT_EQ(step.CompleteFlg, c.lines ? 2 : 0);
    // However many lines came in, ten times seven go back out.
    EXPECT_EQ(std::count(stored.begin(), stored.end(), '\n'), 70);
  }
}

TEST_F(PlayerLists, MailsFromBeforeRandomAbilitiesArriveWithoutOne) {
  // Twelve values where a mail now has fourteen. The two missing ones are read as 0 and written
  // out with the rest.
  const std::string old_mail = "4,2041,5000000000,3,2026,6,30,10,5,1,2,123456,";
  Load("M015.dat", old_mail + "\r\n", &DataTable::Load_MyMailBox_Data);
  EXPECT_EQ(Data().MyMailBox.At(4).Number, 123456);
  EXPECT_EQ(Data().MyMailBox.At(4).Count, 5'000'000'000);
  EXPECT_EQ(stored, old_mail + "0,0,\r\n");

  Data().MyMailBox.Remove(4);
  Data().Save_MailBox_Data();
  // Saving the emptied list leaves no file at all, while a file with an empty text, as below,
  // loads as an empty list and isn't damaged.
  EXPECT_EQ(Data().BinaryDeserialize("M015.dat"), std::nullopt);
  Load("M015.dat", "", &DataTable::Load_MyMailBox_Data);
  EXPECT_TRUE(Data().MyMailBox.Empty());
}

TEST_F(PlayerLists, DailyMissionsAreNumberedByTheirPlaceInTheFile) {
  // Both rows carry the key 5, and the load renumbers them 1 and 2. The empty line ends the list,
  // so the row with 43 isn't read.
  Load("M018.dat", "5,1,31,0,\r\n5,0,42,2,\r\n\n5,0,43,2,\r\n", &DataTable::Load_MyDailyMission);
  EXPECT_EQ(Keys(Data().MyDailyMission), (Ints{1, 2}));
  EXPECT_EQ(Data().MyDailyMission.At(2).MissionKey, 42);
  Load("B011.dat", "", &DataTable::Load_MySpecialMission);
  // An empty file gets one row of zeros here, so that mission 1 exists.
  EXPECT_EQ(stored, "0,0,0,0,\r\n");
}

TEST_F(PlayerLists, ALineThatWasNotWrittenToItsEndIsNoRecord) {
  const std::string mail = "4,2041,50,3,2026,6,30,10,5,1,2,123456,0,0,\r\n";
  // The second mail has all its values but no line end. It is left out, and the file still doesn't
  // count as damaged.
  Load("M015.dat", mail + "5,2041,50,3,2026,6,30,10,5,1,2,123457,0,0,",
       &DataTable::Load_MyMailBox_Data);
  EXPECT_EQ(Keys(Data().MyMailBox), Ints{4});
}

TEST_F(PlayerLists, ASingleRecordIsTheFirstLineOfItsFile) {
  // The second line would give day 1, so 16 shows that it is passed over.
  Load("C007.dat", "2026,6,16,\r\n1,1,1,\r\n", &DataTable::Load_PromotionData);
  EXPECT_EQ(Data().PromotionEvent.Day, 16);
}
