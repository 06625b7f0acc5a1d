#include <algorithm>
#include <ostream>
#include <random>

#include "data/save/container.hpp"
#include "game_test.hpp"

namespace fs = std::filesystem;

namespace {

// Every kind of player file. A new one gets a line here; what follows then holds for it too.
struct Kind {
  const char* file;
  void (*load)(DataTable& data);
  void (*save)(DataTable& data);
  void (*change)(DataTable& data);     // sets the record apart from a new player's
  bool DataTable::*flag = nullptr;     // the loading flag, where it has one
  void (*need)(DataTable&) = nullptr;  // loads the tables that must be there before
};

void NeedAccount(DataTable& data) {
  data.S_T_Account.MyBagMaxCount = 40;
  data.Account_Loading_Flg = true;
}

void NeedItem(DataTable& data) {
  data.S_T_Item_Data.Set(30, {.Key = 30});
}

Struct_AutoOptin options;  // the auto-play window's

const Kind kinds[] = {
    {"M002.dat", [](DataTable& data) { data.Load_MyFishRaid_Data(); },
     [](DataTable& data) { data.Save_MyFishRaid_Data(); },
     [](DataTable& data) { data.MyFishRaid.Results[1][3] = 2; }, &DataTable::MyFishRaid_Flg},
    {"M003.dat", [](DataTable& data) { data.Load_MyOpenLocalPosition(); },
     [](DataTable& data) { data.Save_MyOpenLocalPosition(); },
     [](DataTable& data) { data.MyOpenLocalPosition.Stage[3] = 1; },
     &DataTable::MyOpenLocalPosition_Flg},
    {"M021.dat", [](DataTable& data) { options = data.Load_MyAutoPlay(); },
     [](DataTable& data) { data.Save_MyAutoPlay(options); },
     [](DataTable&) { options.NextItemFlg_[6] = true; }},
    {"M022.dat", [](DataTable& data) { data.Load_MyLocalGameData(); },
     [](DataTable& data) { data.Save_MyLocalGameData(); },
     [](DataTable& data) { data.MyLocalGameData.Valum[11] = 1; }},
    {"M023.dat", [](DataTable& data) { data.Load_MyVersion(); },
     [](DataTable& data) { data.Save_MyVersion(); },
     [](DataTable& data) { data.MyVersion.Version = 1000.5; }},
    {"M024.dat", [](DataTable& data) { data.Load_MyProfileData(); },
     [](DataTable& data) { data.Save_MyProfileData(); },
     [](DataTable& data) { data.MyProfileData.Gold = 1234567890123; },
     &DataTable::MyProFile_Loading_Flg, NeedAccount},
    {"M025.dat", [](DataTable& data) { data.Load_MyChPropertyData(); },
     [](DataTable& data) { data.Save_MyChProperty(); },
     [](DataTable& data) { data.MyChPropertyData.EvolutionPer = 5; }},
    {"M026.dat", [](DataTable& data) { data.Load_MyItemData(); },
     [](DataTable& data) { data.Save_MyItemData(); },
     [](DataTable& data) { data.MyItemData.Set(7, {.Key = 7, .ItemKey = 30, .Count = 12}); },
     &DataTable::MyItem_Loading_Flg, NeedItem},
    {"C006.dat", [](DataTable& data) { data.Load_MySetItemData(); },
     [](DataTable& data) { data.Save_MySetItemData(); },
     [](DataTable& data) { data.MySetItemData.At(3).Rod = 17; }, &DataTable::MySetItem_Loading_Flg},
    {"M004.dat", [](DataTable& data) { data.Load_S_T_RallyGame_BigFish_Data(1); },
     [](DataTable& data) { data.Save_S_T_RallyGame_BigFish_Data(1); },
     [](DataTable& data) {
       data.Rally_Game_BigFish_Data[1].Set(1, {.Key = 1, .Month = 3, .Day = 3, .MyFish = 52.7f});
     }},
    {"M011.dat", [](DataTable& data) { data.Load_S_T_RallyGame_MaxCount_Data(4); },
     [](DataTable& data) { data.Save_S_T_RallyGame_MaxCount_Data(4); },
     [](DataTable& data) { data.Rally_Game_MaxCount_Data[4].Set(60, {.Key = 60, .Fish = 12}); }},
    {"M012.dat", [](DataTable& data) { data.Load_MyRecordFishSize_Data(); },
     [](DataTable& data) { data.Save_My_RecordFishSize_Data(); },
     [](DataTable& data) { data.MyRecordFishSize_Data[3].LocalStage[7].MySize = 38.75f; },
     &DataTable::RecordFish_Loading_Flg},
    {"M028.dat", [](DataTable& data) { data.Load_MyLuckShop_Data(); },
     [](DataTable& data) { data.Save_MyLuckShop_Data(); },
     [](DataTable& data) { data.MyLuckShop.ItemKey[2] = 2041; }, &DataTable::MyLuckShop_Flg},
    {"C007.dat", [](DataTable& data) { data.Load_PromotionData(); },
     [](DataTable& data) { data.Save_PromotionData(); },
     [](DataTable& data) {
       data.PromotionEvent = {2026, 6, 16};
     }},
    {"M015.dat", [](DataTable& data) { data.Load_MyMailBox_Data(); },
     [](DataTable& data) { data.Save_MailBox_Data(); },
     [](DataTable& data) {
       data.MyMailBox.Set(4, {.Key = 4, .ItemKey = 801, .Count = 5'000'000'000});
     },
     &DataTable::MailBox_Loading_Flg},
    {"M018.dat", [](DataTable& data) { data.Load_MyDailyMission(); },
     [](DataTable& data) { data.Save_MyDailyMission(); },
     [](DataTable& data) { data.MyDailyMission.At(5).Count = 2; },
     &DataTable::MyDailyMission_Loading_Flg},
    {"B011.dat", [](DataTable& data) { data.Load_MySpecialMission(); },
     [](DataTable& data) { data.Save_MySpecialMission(); },
     [](DataTable& data) { data.MySpecialMission.At(1).Count = 2; },
     &DataTable::MySpecialMission_Loading_Flg},
    {"M014.dat", [](DataTable& data) { data.Load_MyPond_Data(); },
     [](DataTable& data) { data.Save_MyPond_Data(); },
     [](DataTable& data) { data.MyPondData.At(1).Fish[8].Size = 31.5f; },
     &DataTable::MyPond_Loading_Flg},
    {"M0013.dat", [](DataTable& data) { data.Load_My_Achievement_Data(); },
     [](DataTable& data) { data.Save_My_Achievement_Data(); },
     [](DataTable& data) { data.MyAchievement.At(10).Ach[7].CompleteCount = 3; },
     &DataTable::Achievement_Loading_Flg},
    {"M019.dat", [](DataTable& data) { data.Load_MyMissionWorld_Data(); },
     [](DataTable& data) { data.Save_MyMissionWorld_Data(); },
     [](DataTable& data) { data.MyMissionWorld.At(2).Add_CompleteFlg = 2; },
     &DataTable::MissionWorld_Loading_Flg},
    {"M017.dat", [](DataTable& data) { data.Load_MyFishBook_Data(); },
     [](DataTable& data) { data.Save_MyFishBook_Data(); },
     [](DataTable& data) { data.MyFishBook.At(1).FishSize[2] = 31.5f; },
     &DataTable::FishBoox_Loading_Flg},
    {"M020.dat", [](DataTable& data) { data.Load_MyMakeItem_Data(); },
     [](DataTable& data) { data.Save_MyMakeItem_Data(); },
     [](DataTable& data) { data.MyMakeItem.At(1).PlayerProd.Prod_Time = 3600; },
     &DataTable::RodProduction_Loading_Flg},
};

void PrintTo(const Kind& kind, std::ostream* out) {
  *out << kind.file;
}

std::string Noise(size_t size) {
  std::mt19937 random;
  std::string noise(size, '\0');
  for (char& byte : noise) byte = static_cast<char>(random());
  return noise;
}

std::string HalfARow(const std::string& record) {
  auto values = std::count(record.begin(), record.begin() + record.find('\n'), ',') / 2;
  size_t end = 0;
  while (values-- > 0) end = record.find(',', end) + 1;
  return record.substr(0, end);
}

void Put(const fs::path& path, std::string_view bytes) {
  std::ofstream(path, std::ios::binary) << bytes;
}

class PlayerFilesTest : public GameTest {
 protected:
  fs::path File(const std::string& name) { return folder.path / name; }
  std::string Bytes(const std::string& name) { return ReadFile(File(name)).value_or("no file"); }
};

class EveryPlayerFile : public PlayerFilesTest, public testing::WithParamInterface<Kind> {
 protected:
  void Load() {
    if (GetParam().need) GetParam().need(Data());
    GetParam().load(Data());
    Frames(2);
    if (GetParam().flag) {
      EXPECT_TRUE(Data().*GetParam().flag);
    }
  }
  // What the record in memory looks like as text.
  std::string Record() {
    GetParam().save(Data());
    return Data().BinaryDeserialize(GetParam().file).value_or("nothing");
  }
};

INSTANTIATE_TEST_SUITE_P(, EveryPlayerFile, testing::ValuesIn(kinds));

}  // namespace

TEST_P(EveryPlayerFile, ComesBackWholeOrStartsAnewAndIsKept) {
  const std::string file = GetParam().file;
  Load();
  const std::string new_record = Record();
  GetParam().change(Data());
  const std::string record = Record();
  ASSERT_NE(record, new_record);
  Restart();
  Load();
  EXPECT_EQ(Record(), record);
  EXPECT_TRUE(Data().DamagedFiles.empty());

  const std::string whole = Bytes(file);
  const std::pair<const char*, std::string> damages[] = {
      {"empty", ""},
      {"cut", whole.substr(0, whole.size() / 2)},
      {"noise", Noise(whole.size())},
      {"another key", PackString(Encrypt(record, "another-key-here"))},
      {"half a row", PackString(Encrypt(HalfARow(record), DataTable::KEY))},
      {"no numbers", PackString(Encrypt("a" + record, DataTable::KEY))},
  };
  int kept = 0;
  for (const auto& [name, bytes] : damages) {
    SCOPED_TRACE(name);
    game.reset();
    Put(File(file), bytes);
    Restart();
    Load();
    EXPECT_EQ(Record(), new_record);
    EXPECT_EQ(Data().DamagedFiles, std::vector<std::string>{file});
    std::string aside = file + ".bad" + (kept ? "." + std::to_string(kept + 1) : "");
    EXPECT_EQ(Bytes(aside), bytes);
    kept++;
  }
}

TEST_F(PlayerFilesTest, AfterACrashTheNewestWholeCopyCounts) {
  auto save = [this](int rod) {
    Restart();
    Data().Load_MySetItemData();
    Data().MySetItemData.At(3).Rod = rod;
    Data().Save_MySetItemData();
    game.reset();
    EXPECT_FALSE(fs::exists(File("C006.dat.old"))) << "the game ended before the disk was done";
    return Bytes("C006.dat");
  };
  const std::string none = "no file", older = save(17), newer = save(18);
  struct {
    std::string file, new_one, old_one;
    int rod;
  } const crashes[] = {
      {"", none, older, 17},  // a power cut before the disk had the content
      {newer.substr(0, 40), none, older, 17},
      {newer, older.substr(0, 40), older, 18},  // an end while the next one was written
      {none, newer, older, 18},                 // and between two steps of taking its place
      {none, none, older, 17},
  };
  for (const auto& crash : crashes) {
    SCOPED_TRACE(&crash - crashes);
    fs::remove(File("C006.dat"));
    if (crash.file != none) Put(File("C006.dat"), crash.file);
    if (crash.new_one != none) Put(File("C006.dat.new"), crash.new_one);
    Put(File("C006.dat.old"), crash.old_one);
    Restart();
    Data().Load_MySetItemData();
    EXPECT_EQ(Data().MySetItemData.At(3).Rod, crash.rod);
    EXPECT_TRUE(Data().DamagedFiles.empty());
    game.reset();
    EXPECT_EQ(Bytes("C006.dat"), crash.rod == 18 ? newer : older);
    fs::remove(File("C006.dat.new"));
  }
}

TEST_F(PlayerFilesTest, AFileThatCantBeWrittenStaysAsItWas) {
  Data().Load_MySetItemData();
  Frames(1);
  std::string before = Bytes("C006.dat");
  fs::create_directory(File("C006.dat.new"));
  Data().MySetItemData.At(3).Rod = 17;
  Data().MySetItem_Loading_Flg = false;
  Data().Save_MySetItemData();
  EXPECT_TRUE(Data().MySetItem_Loading_Flg);
  EXPECT_EQ(Data().UnsavedFile, "C006.dat");
  EXPECT_EQ(Bytes("C006.dat"), before);
  fs::remove(File("C006.dat.new"));
  Data().Save_MySetItemData();
  EXPECT_NE(Bytes("C006.dat"), before);
}

TEST(Container, HoldsOneStringByteForByte) {
  std::string text(1000, 'A');
  std::string message = PackString(text);
  EXPECT_EQ(message.substr(0, 24),
            std::string("\0\1\0\0\0\xFF\xFF\xFF\xFF\1\0\0\0\0\0\0\0\6\1\0\0\0\xE8\x07", 24));
  EXPECT_EQ(message.size(), 24 + 1000 + 1u);
  EXPECT_EQ(message.back(), '\x0B');
  EXPECT_EQ(UnpackString(message), text);
  for (size_t cut = 0; cut < message.size(); cut++)
    EXPECT_THROW(UnpackString(message.substr(0, cut)), Failure) << cut;
}

TEST(Container, ReadsOnlyWhatItsOwnKeyWrote) {
  std::string secret = Encrypt("1,2,3,\r\n", "reed-lake-keeps-");
  EXPECT_EQ(Decrypt(secret, "reed-lake-keeps-"), "1,2,3,\r\n");
  EXPECT_THROW(Decrypt(secret, "another-key-here"), Failure);
}

TEST_F(PlayerFilesTest, TheMarkOfACloudSaveOutlivesItsDamage) {
  const DateTime never(1, 1, 1, 1, 1, 1);
  EXPECT_EQ(Data().Load_MyGoogleDataSaveTime(), never);
  EXPECT_FALSE(fs::exists(File("M001.dat")));
  Data().Save_MyGoogleDataTime();
  EXPECT_EQ(Data().BinaryDeserialize("M001.dat"), "2026,6,15,10,0,");
  Restart();
  EXPECT_EQ(Data().Load_MyGoogleDataSaveTime(), DateTime(year, month, day, hour));
  Data().BinarySerialize("2026,13,15,10,0,", "M001.dat");
  Data().Load_MyGoogleDataSaveTime();
  EXPECT_TRUE(fs::exists(File("M001.dat")));
}

TEST_F(PlayerFilesTest, RowsFromBeforeTheCostumesLackTheirLevels) {
  std::string row;
  for (int column = 0; column < 18; column++) row += std::to_string(column) + ",";
  Data().MyChPropertyData.Costume_Attack = 3;
  Data().BinarySerialize(row + "\r\n", "M025.dat");
  Data().Load_MyChPropertyData();
  EXPECT_EQ(Data().MyChPropertyData.EvolutionPer, 17);
  EXPECT_EQ(Data().MyChPropertyData.Costume_Attack, 0);
}

TEST_F(PlayerFilesTest, APlayersFilesLieWhereThePlatformKeepsThem) {
  setenv("XDG_DATA_HOME", folder.path.c_str(), 1);
  setup.saves.clear();
  Restart();
  unsetenv("XDG_DATA_HOME");
  Data().Save_PromotionData();
  EXPECT_TRUE(fs::exists(folder.path / "fishing" / "C007.dat"));
}

TEST_F(PlayerFilesTest, TheFirstStartCreatesThemAndTheSecondLeavesThemAlone) {
  auto start = [this] {
    LoadEverything();
    std::map<std::string, std::string> files;
    for (const auto& entry : fs::directory_iterator(folder.path))
      if (entry.path().extension() == ".dat")
        files[entry.path().filename()] = Bytes(entry.path().filename());
    return files;
  };
  auto files = start();
  std::string names;
  for (const auto& [name, bytes] : files) names += name + " ";
  // Neither bag nor mailbox: an empty list has no file.
  EXPECT_EQ(names,
            "B011.dat C006.dat C007.dat M0013.dat M002.dat M003.dat M012.dat M014.dat M017.dat "
            "M018.dat M019.dat M020.dat M022.dat M023.dat M024.dat M025.dat M028.dat ");
  Restart();
  EXPECT_EQ(start(), files);
  EXPECT_TRUE(Data().DamagedFiles.empty());
}
