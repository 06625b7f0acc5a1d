/*
 * Tests how tables are read, first from a single row and then through the Load functions of Data.
 * Numbers reads a record from a row in which cell n holds n, so an expected value is the number of
 * the cell a field must come from. Where a test writes a table of its own, it usually restarts
 * before loading it. Some loads set their flag later than they return, so those tests let time or
 * frames pass before they ask for it.
 */
#include "data/tables/table_reader.hpp"
#include "game_test.hpp"

namespace {

constexpr std::string_view head = "Purpose\nColumns\nUnits\nNames\n";

class TablesTest : public GameTest {
 protected:
  void WriteTable(const std::string& name, const std::string& rows) {
    WriteAsset("Scripts/Table/" + name + ".csv", std::string(head) + rows);
  }
};

// A row whose cells hold their own numbers, read as this record.
template <class Record>
Record Numbers() {
  // The row ends at 150, the furthest cell asked for below (FishMaxSize of Tier[11]); a check
  // further out needs a longer row.
  std::string line = "0";
  for (int cell = 1; cell <= 150; cell++) line += "," + std::to_string(cell);
  RowReader row(line);
  row.GoTo(1);
  Record record;
  record.Fields(row);
  return record;
}

// cells is the number of the last cell, as the row opens with an empty cell 0: Row(7, 4) gives
// ",7,0,0".
std::string Row(int key, int cells) {
  std::string row = "," + std::to_string(key);
  for (int cell = 2; cell <= cells; cell++) row += ",0";
  return row + "\n";
}

}  // namespace

// A late field lands on its number when the ones before it together took the right number of
// cells, so it stands for them too. The three tables with a GachaItem in each Range fit two cells
// in front and three for each range: 2 + 17 * 3 = 53, 2 + 8 * 3 = 26, 2 + 9 * 3 = 29.
TEST(Tables, EveryRecordTakesItsFieldsFromTheirCells) {
  EXPECT_EQ(Numbers<Struct_S_T_Item>().ClassifiedValueMax, 14);
  EXPECT_EQ(Numbers<Sturct_S_T_FishRod>().MeshName, "18");
  EXPECT_EQ(Numbers<Sturct_S_T_FishRod>().DescID, 22);
  EXPECT_EQ(Numbers<Sturct_S_T_FishLine>().DescID, 10);
  EXPECT_EQ(Numbers<Sturct_S_T_FishBait>().DescID, 16);
  EXPECT_EQ(Numbers<Sturct_S_T_FishHook>().DescID, 12);
  EXPECT_EQ(Numbers<Sturct_S_T_FishBob>().DescID, 11);
  EXPECT_EQ(Numbers<Sturct_S_T_FishKemi>().DescID, 12);
  EXPECT_EQ(Numbers<Sturct_S_T_FishBooster>().DescID, 8);
  EXPECT_EQ(Numbers<Struct_S_T_FishItem>().DescID, 13);
  EXPECT_EQ(Numbers<Sturect_S_T_Costume>().DescID, 10);
  EXPECT_EQ(Numbers<Struct_DebugItemData>().ComboBooster, 22);
  EXPECT_EQ(Numbers<Struct_S_T_RodSetEffect>().Set12.Valum, 9);
  EXPECT_EQ(Numbers<Struct_S_T_Evolution>().MythStone, 11);
  EXPECT_EQ(Numbers<Struct_S_T_Synthesis>().Stone[5], 9);
  EXPECT_EQ(Numbers<Struct_S_T_CharacterProperty>().Grade[10].Item, 23);
  EXPECT_EQ(Numbers<Struct_S_T_CharacterProperty>().DescID, 26);
  EXPECT_EQ(Numbers<Struct_S_T_Exp>().SKemi[2].End, 43);
  EXPECT_EQ(Numbers<Struct_S_T_Exp>().LevelUpDesc, 48);
  EXPECT_EQ(Numbers<Struct_S_T_VipExp>().DailyDiaCount, 13);
  EXPECT_EQ(Numbers<Struct_S_T_Fish>().IconImageName, "25");
  EXPECT_EQ(Numbers<Struct_S_T_Fish>().SignalType[3], 33);
  EXPECT_EQ(Numbers<Struct_S_T_Stage>().CarpFId_Prob[6], 33);
  EXPECT_EQ(Numbers<Struct_S_T_Stage>().Point_AddHp, 51);
  EXPECT_EQ(Numbers<Struct_S_T_LocalPoint>().BaitType2, 14);
  EXPECT_EQ(Numbers<Struct_S_T_Shop>().ItemKey, 2);
  EXPECT_EQ(Numbers<Struct_CoinShop>().ItemOldCount, 8);
  EXPECT_EQ(Numbers<Struct_EventShop>().Exp, 6);
  EXPECT_EQ(Numbers<Struct_S_T_PackageShopList>().SpecialFlg, 7);
  EXPECT_EQ(Numbers<Struct_S_T_Package>().EventProduct, 7);
  EXPECT_EQ(Numbers<Struct_S_T_Package>().BuyCount, 15);
  EXPECT_EQ(Numbers<Struct_S_T_Package>().OpenLevelMax, 39);
  EXPECT_EQ(Numbers<Struct_LuckShop>().Index[3].End, 14);
  EXPECT_EQ(Numbers<Struct_GachaItem>().ItemProb, 5);
  EXPECT_EQ(Numbers<Struct_GachaProb>().Range[17].GachaItem.End, 53);
  EXPECT_EQ(Numbers<Struct_LuxuryBoxProb>().Range[8].GachaItem.End, 26);
  EXPECT_EQ(Numbers<Struct_PondGachaProb>().Range[9].GachaItem.End, 29);
  EXPECT_EQ(Numbers<Struct_S_T_ResultItemBox>().Cost_Dia, 11);
  EXPECT_EQ(Numbers<Struct_S_T_RaidRewardItem>().ItemProb, 4);
  EXPECT_EQ(Numbers<Struct_Challenge>().Condition_12, 25);
  EXPECT_EQ(Numbers<Struct_S_T_FishRaid>().Stage[5].RewardNum.End, 20);
  EXPECT_EQ(Numbers<Struct_S_T_Rally_BigFish>().Tier[11].EntryLevel, 138);
  EXPECT_EQ(Numbers<Struct_S_T_Rally_MaxCount>().Tier[11].FishMaxSize, 150);
  EXPECT_EQ(Numbers<Struct_S_T_Account>().Costume[8], 31);
  EXPECT_EQ(Numbers<Struct_S_T_PlayInfo>().PresigTry[3].Max, 72);
  EXPECT_EQ(Numbers<Struct_S_T_PlayInfo>().LuxuryBoxHigh, 100);
  EXPECT_EQ(Numbers<Struct_S_T_FormulaValue>().Hp, 1);
  EXPECT_EQ(Numbers<Struct_S_T_FormulaValue>().CostumeTuringValume, 53);
}

TEST_F(TablesTest, AWrongTableStopsTheLoadAndSaysWhere) {
  struct {
    const char* rows;
    const char* fault;
  } cases[] = {
      {",1,5\n,2\n", "line 6: cell 2 is missing"},
      {",1,5\n,2,5\n,3,x5\n", "line 7: cell 2 holds \"x5\", which is no number or too large"},
      {",1,99999999999\n", "line 5: cell 2 holds \"99999999999\", which is no number or too large"},
      {",1,\n", "line 5: cell 2 holds \"\", which is no number or too large"},
      {",7,5\n,7,6\n", "line 6: the key 7 stands there twice"},
  };
  // The fault doesn't leave this load as an exception: it goes to TableFault, the flag stays
  // false, and not even the good rows before it are kept.
  for (const auto& wrong : cases) {
    WriteTable("S_T_Shop", wrong.rows);
    Restart();
    Data().Load_S_T_Shop_Data();
    Run(1);
    EXPECT_FALSE(Data().Shop_Loading_Flg) << wrong.fault;
    EXPECT_TRUE(Data().S_T_Shop_Data.Empty()) << wrong.fault;
    EXPECT_EQ(Data().TableFault, "Scripts/Table/S_T_Shop, " + std::string(wrong.fault));
  }
  // Read directly, without a Load function around it, a missing table does throw.
  EXPECT_THROW(ReadTable<Struct_S_T_Shop>("S_T_Nowhere"), Failure);
}

TEST_F(TablesTest, ItemsAndTheSingleRowsMustBeThere) {
  // Files with a heading and no rows. S_T_Shop may be empty, as a later test shows; these three
  // may not.
  for (const char* name : {"S_T_Item", "S_T_Account", "S_T_PlayInfo"}) WriteTable(name, "");
  Restart();
  Data().Load_S_T_Item_Data();
  EXPECT_EQ(Data().TableFault, "Scripts/Table/S_T_Item has no row");
  Data().Load_S_T_Account_Data();
  EXPECT_EQ(Data().TableFault, "Scripts/Table/S_T_Account has no row");
  Data().Load_S_T_PlayInfo_Data();
  Run(1);
  EXPECT_FALSE(Data().Item_Loading_Flg || Data().Account_Loading_Flg ||
               Data().PlayInfo_Loading_Flg);
}

TEST_F(TablesTest, AWrongItemTableCostsNobodyTheBag) {
  Data().Load_S_T_Item_Data();
  Data().MyItemData.Set(1, {.Key = 1, .ItemKey = 801, .Count = 7});
  Data().Save_MyItemData();
  // The row lacks cells that an item needs, so the table doesn't load. The bag can then be neither
  // read nor saved: a save could put an unread bag over the one on disk, and the last check makes
  // sure that the old file is still there.
  WriteTable("S_T_Item", ",801,1,2\n");
  Restart();
  Data().Load_S_T_Item_Data();
  EXPECT_THROW(Data().Load_MyItemData(), Failure);
  EXPECT_THROW(Data().Save_MyItemData(), Failure);
  EXPECT_TRUE(Data().BinaryDeserialize("M026.dat")->starts_with("1,801,"));
}

TEST_F(TablesTest, RowsEndAtTheFirstEmptyLineAndMayBeLongerThanNeeded) {
  struct {
    const char* rows;
    std::vector<int> items;
  } cases[] = {
      {"", {}},
      {"\n,1,5\n", {}},
      {",1,5\n\n,2,x\n", {5}},
      {"note,2, 6 ,more,\n,1,-5,\n", {6, -5}},
      {",1,5\r\n,2,6\r\n\r\n,3,7\r\n", {5, 6}},
      {",1,5", {5}},
  };
  // What follows an empty line isn't read, so the x in the third case does no harm, and a line
  // with just a carriage return counts as empty. Cell 0, surplus cells and spaces around a number
  // are ignored. Keys 2 and 1 come out as 6 and -5, so rows keep the order of the file.
  for (const auto& table : cases) {
    WriteTable("S_T_Shop", table.rows);
    Restart();
    Data().Load_S_T_Shop_Data();
    EXPECT_FALSE(Data().Shop_Loading_Flg);
    Frames(1);
    EXPECT_TRUE(Data().Shop_Loading_Flg) << Data().TableFault;
    std::vector<int> items;
    for (const auto& [key, row] : Data().S_T_Shop_Data) items.push_back(row.ItemKey);
    EXPECT_EQ(items, table.items) << table.rows;
  }
}

TEST_F(TablesTest, LongTablesMoveTheLoadingBar) {
  std::string fish, items;
  for (int line = 4; line < 1600; line++) fish += Row(line, 33);
  for (int line = 4; line <= 600; line++) items += Row(line, 14);
  WriteTable("S_T_Fish", fish);
  WriteTable("S_T_Item", items);
  Restart();
  int steps = 0;
  Data().LoadingStep = [&] { steps++; };

  Data().Load_S_T_Fish_Data();
  EXPECT_EQ(steps, 1);
  // The load is spread over time: after 2.9 it is still under way, by 3.6 it is done and has made
  // 15 steps.
  Run(2.9f);
  EXPECT_FALSE(Data().Fish_Loading_Flg);
  Run(0.7f);
  EXPECT_TRUE(Data().Fish_Loading_Flg);
  EXPECT_EQ(steps, 15);

  Data().Load_S_T_Item_Data();
  EXPECT_EQ(steps, 16);
  // Takes off the row with key 600. Four heading lines and 597 rows made 601 lines and one step;
  // the 600 left make none.
  WriteTable("S_T_Item", items.substr(0, items.size() - Row(600, 14).size()));
  Data().Load_S_T_Item_Data();
  EXPECT_EQ(steps, 16) << "600 lines are too few for a pause";
}

TEST_F(TablesTest, TextsComeInFourLanguagesAndTheFirstOfAKeyStays) {
  // Cells 2 to 5 go to kr, Eng, Ch and Jr in this order. The second row for key 1 is dropped with
  // a log entry for each language, where S_T_Shop would refuse the whole table. Key 2 shows that
  // an empty text is still a row.
  WriteTable("S_T_Language", ",1,물고기,Fish,鱼,魚\r\n,2,,,,\r\n,1,a,b,c,d\r\n");
  Restart();
  Data().Load_S_T_Language_Data();
  EXPECT_TRUE(Data().Language_Loading_Flg);
  EXPECT_EQ(Data().S_T_Language_Data.At(1).strText, "물고기");
  EXPECT_EQ(Data().S_T_Language_Eng_Data.At(1).strText, "Fish");
  EXPECT_EQ(Data().S_T_Language_Ch_Data.At(1).strText, "鱼");
  EXPECT_EQ(Data().S_T_Language_Jr_Data.At(1).strText, "魚");
  EXPECT_EQ(Data().S_T_Language_Data.At(2).strText, "");
  for (const char* language : {"kr", "Eng", "Ch", "Jr"})
    EXPECT_TRUE(Log::Holds("Error::Load_S_T_Language_Data_" + std::string(language) + " , 1"));
}

TEST_F(TablesTest, ClosedAreasAreNotThere) {
  // The second row, with 0 in cells 2 and 12, is left out. The third repeats key 1 with level 9
  // and gives way to the first, which keeps 3.
  WriteTable("S_T_LocalPoint",
             ",1,3,0,0,0,0,0,0,a,a,0,1,0,0\n"
             ",2,0,0,0,0,0,0,0,b,b,0,0,0,0\n"
             ",1,9,0,0,0,0,0,0,c,c,0,1,0,0\n");
  Restart();
  Data().Load_S_T_LocalPoint_Data();
  EXPECT_TRUE(Data().LoacalPoint_Loading_Flg);
  EXPECT_EQ(Data().S_T_LocalPoint_Data.Count(), 1u);
  EXPECT_EQ(Data().S_T_LocalPoint_Data.At(1).unlockLevel, 3);
}

TEST_F(TablesTest, MissionsBeginWithoutProgress) {
  // The three 9s stand behind Rwd_Value, in cells 14 to 16; if they got into the Add_ fields, the
  // sum below would show it.
  std::string row = ",5,1,2,3,0,4,0,0,25.5,0,10,100000,500,9,9,9\n";
  WriteTable("S_T_MissionDay", row);
  WriteTable("S_T_MissionSpecial", row);
  Restart();
  Data().Load_S_T_MissionDay_Data();
  Data().Load_S_T_MissionSpecial_Data();
  for (const auto* table : {&Data().S_T_MissionDay, &Data().S_T_MissionSpecial}) {
    const Struct_S_T_Mission& mission = table->At(5);
    EXPECT_EQ(mission.Condition_4, 25.5f);
    EXPECT_EQ(mission.Rwd_Value, 500);
    EXPECT_EQ(mission.Add_CompleteFlg + mission.Add_TimeDay + mission.Add_Count, 0);
  }
}

TEST_F(TablesTest, PlayersFromBeforeTheDefaultCostumesGetThem) {
  struct {
    bool patched;
    float version;
    int grants;
  } cases[] = {{true, 58, 1}, {true, 59, 0}, {false, 58, 0}};
  for (const auto& player : cases) {
    Restart();
    int grants = 0;
    // Adds 1 when the costume table is already loaded and 0 otherwise, so a grant that came too
    // early would not be counted.
    Data().GrantDefaultCostumes = [&] { grants += Data().Costume_Loading_Flg; };
    Data().VersionPatchFlg = player.patched;
    Data().MyVersion.Version = player.version;
    Data().Load_S_T_Costume_Data();
    EXPECT_EQ(grants, 0);
    Frames(2);
    EXPECT_EQ(grants, player.grants) << player.version;
  }
}
