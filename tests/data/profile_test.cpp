/*
 * The profile is one row in M024.dat whose length tells which layout it has. The tests store rows
 * of known and unknown lengths, load them, and look at single fields, at the list of damaged files
 * and at what a later start still knows. Load prepares the account before it reads the profile,
 * and Store numbers the columns so that a shifted field shows at once. Restart gives a test a new
 * game on the same folder.
 */
#include "game_test.hpp"

namespace {

class ProfileTest : public GameTest {
 protected:
  void Load() {
    // The account has to be there before the profile is read: a new profile is expected to hold
    // this 40 as its bag size.
    Data().S_T_Account.MyBagMaxCount = 40;
    Data().Account_Loading_Flg = true;
    Data().Load_MyProfileData();
  }
  // A row whose column n holds 1000 + n, and the account's name.
  void Store(int values, int name_column, const std::string& name) {
    // With name_column at -1 no column matches and the row holds numbers only. Store(93, 92,
    // "Heron") writes 1000 to 1091 and then the name.
    std::string row;
    for (int column = 0; column < values; column++)
      row += (column == name_column ? name : std::to_string(1000 + column)) + ",";
    Data().BinarySerialize(row + "\r\n", "M024.dat");
  }
};

}  // namespace

TEST_F(ProfileTest, ANewPlayerStartsAtLevelOneWithTheSoundsOn) {
  Load();
  // The test never saves by itself, so the file must exist by the time the game is gone, and the
  // next start reads it.
  game.reset();
  EXPECT_TRUE(std::filesystem::exists(folder.path / "M024.dat"));
  Restart();
  Load();
  const Struct_ProfileData& profile = Data().MyProfileData;
  EXPECT_EQ(profile.Level, 1);
  EXPECT_EQ(profile.Gold, 0);
  EXPECT_EQ(profile.MyBagMaxCount, 40);
  EXPECT_EQ(profile.System_Sound + profile.LandingSound() + profile.BiteSound() + profile.Voice(),
            4);
  EXPECT_EQ(profile.Language(), 0);
  EXPECT_EQ(profile.ChallengeDifficulty(), 1);
  EXPECT_EQ(profile.ArlamEvent_Day2, day);
  EXPECT_EQ(profile.GameVersion(), game->settings.VersionNumber());
}

// Each expected number names its column: 1069 is column 69. The name moved from column 92 to 100,
// and the tutorial step stands right behind it, at 93 or 101. A name made of digits, such as 2468,
// must not be taken for a value.
TEST_F(ProfileTest, ReadsTheRowsOfEveryVersion) {
  struct {
    int values, name_column;
    const char* name;
    int gacha_year, mission_1, mission_2, tutorial_step, reserved;
  } const rows[] = {
      {58, -1, "", 0, 0, 0, 0, 0},
      {92, -1, "", 1069, 1090, 0, 0, 0},
      {93, 92, "Heron", 1069, 1090, 0, 0, 0},
      {93, 92, "2468", 1069, 1090, 0, 0, 0},
      {115, 92, "Heron", 1069, 1090, 0, 1093, 1114},
      {115, 92, "2468", 1069, 1090, 0, 1093, 1114},
      {101, 100, "Heron", 1069, 1090, 1092, 0, 0},
      {123, 100, "Heron", 1069, 1090, 1092, 1101, 1122},
      {123, 100, "", 1069, 1090, 1092, 1101, 1122},
  };
  for (const auto& row : rows) {
    SCOPED_TRACE(std::to_string(row.values) + " values, " + row.name);
    Store(row.values, row.name_column, row.name);
    Load();
    // And the same again from today's layout.
    for (int i = 0; i < 2; i++) {
      const Struct_ProfileData& profile = Data().MyProfileData;
      EXPECT_EQ(profile.Level, 1000);
      EXPECT_EQ(profile.EventShopFlg[14], 1043);
      EXPECT_EQ(profile.CafeFlg, 1057);
      EXPECT_EQ(profile.GachNextEvent_Year, row.gacha_year);
      EXPECT_EQ(profile.Valum_19, row.mission_1);
      EXPECT_EQ(profile.Valum_21, row.mission_2);
      EXPECT_EQ(profile.GoogleID, row.name);
      EXPECT_EQ(profile.TutorialStep(), row.tutorial_step);
      EXPECT_EQ(profile.Valum_50, row.reserved);
      EXPECT_GE(profile.ChallengeDifficulty(), 1);
      Data().Save_MyProfileData();
      Load();
    }
  }
  EXPECT_TRUE(Data().DamagedFiles.empty());
  // These lengths belong to no layout, some being just one off, as 57 is from 58. Level 1 instead
  // of 1000 shows that a new profile took the row's place, and the restart keeps the count of
  // damaged files to this round.
  for (int values : {57, 75, 94, 100, 122}) {
    SCOPED_TRACE(values);
    Store(values, -1, "");
    Restart();
    Load();
    EXPECT_EQ(Data().MyProfileData.Level, 1);
    EXPECT_EQ(Data().DamagedFiles.size(), 1u);
  }
}

TEST_F(ProfileTest, ALostOneIsKnownInLaterStartsToo) {
  Load();
  EXPECT_FALSE(Data().ProfileWasLost());
  // The game ends before the noise is written, so it can't save a good profile over it.
  game.reset();
  std::ofstream(folder.path / "M024.dat") << "noise";
  // The noise is written once only, so the second start has to know of the loss from what the
  // first one left behind.
  for (int start = 0; start < 2; start++) {
    Restart();
    Load();
    EXPECT_TRUE(Data().ProfileWasLost());
  }
}

// The comma, the carriage return and the line feed are taken out of the name. A comma left in it
// would push the tutorial step behind it into the next column.
TEST_F(ProfileTest, ANameCantBreakItsRow) {
  Load();
  Data().MyProfileData.GoogleID = "Grey, the\r\nHeron";
  Data().MyProfileData.TutorialStep() = 7;
  Data().Save_MyProfileData();
  Load();
  EXPECT_EQ(Data().MyProfileData.GoogleID, "Grey theHeron");
  EXPECT_EQ(Data().MyProfileData.TutorialStep(), 7);
}

// Only an update to exactly "34" turns the voices on. "34b" doesn't, although its stored number is
// 34 as well.
TEST_F(ProfileTest, TheVersionThatBroughtTheVoicesTurnsThemOn) {
  struct {
    const char* version;
    bool patch;
    int voice;
  } const starts[] = {{"34", true, 1}, {"34", false, 0}, {"34b", true, 0}, {"35", true, 0}};
  for (const auto& start : starts) {
    Load();
    // The first Load still runs with the settings of the round before and may turn the voice on,
    // so the 0 is set and saved after it.
    Data().MyProfileData.Voice() = 0;
    Data().Save_MyProfileData();
    game->settings.app_version = start.version;
    Data().VersionPatchFlg = start.patch;
    Load();
    EXPECT_EQ(Data().MyProfileData.Voice(), start.voice) << start.version;
    EXPECT_EQ(Data().MyProfileData.GameVersion(), std::atoi(start.version));
  }
}
