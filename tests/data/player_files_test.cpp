/*
 * Checks that player files survive restarts, damage, loss and a full disk, and that the container
 * and the encryption around them refuse what they can't read. The parameterized test sends each
 * kind from the table through the same round: new, changed, reloaded, then damaged in several
 * ways. Tests that touch files directly end the game first with game.reset(), and need Restart()
 * before they use Data() again.
 */
#include <algorithm>
#include <random>

#include "data/player_file_kinds.hpp"
#include "data/save/container.hpp"
#include "failing_disk.hpp"
#include "game_test.hpp"

namespace fs = std::filesystem;

namespace {

std::string Noise(size_t size) {
  // Default seeding gives the same bytes in every run, so a failure can be repeated.
  std::mt19937 random;
  std::string noise(size, '\0');
  for (char& byte : noise) byte = static_cast<char>(random());
  return noise;
}

// Keeps the first half of the values in the first line: of "1,2,3,4,\r\n", with four commas,
// "1,2," is left. The record must hold a line end, and with fewer than two commas nothing is left.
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
  // As the game leaves it when it ends.
  std::string Bytes(const std::string& name) {
    // Data() is gone after this, until the next Restart().
    game.reset();
    return ReadFile(File(name)).value_or("no file");
  }
};

class EveryPlayerFile : public PlayerFilesTest, public testing::WithParamInterface<PlayerFileKind> {
 protected:
  // The flag is looked at after two frames and not right after the call.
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

INSTANTIATE_TEST_SUITE_P(, EveryPlayerFile, testing::ValuesIn(player_file_kinds));

}  // namespace

TEST_P(EveryPlayerFile, ComesBackWholeOrStartsAnewAndIsKept) {
  const std::string file = GetParam().file;
  Load();
  const std::string new_record = Record();
  GetParam().change(Data());
  const std::string record = Record();
  // Guards the rest of the test: if change didn't reach the file, the next comparison would hold
  // even for a load that does nothing.
  ASSERT_NE(record, new_record);
  Restart();
  Load();
  EXPECT_EQ(Record(), record);
  EXPECT_TRUE(Data().DamagedFiles.empty());

  const std::string whole = Bytes(file);
  // The damages go from the outside inwards. The first three spoil the file as a whole, the fourth
  // is well packed but encrypted with a foreign key, and the last two decrypt properly but hold
  // text that is no record.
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
    // The game must have ended before the bytes are put there, or its last writes could replace
    // them.
    game.reset();
    Put(File(file), bytes);
    Restart();
    Load();
    EXPECT_EQ(Record(), new_record);
    EXPECT_EQ(Data().DamagedFiles, std::vector<std::string>{file});
    // Each damaged file is kept under a name of its own: C006.dat.bad first, then C006.dat.bad.2,
    // up to .bad.6 for the sixth, so none replaces an earlier one.
    std::string aside = file + ".bad" + (kept ? "." + std::to_string(kept + 1) : "");
    EXPECT_EQ(Bytes(aside), bytes);
    kept++;
  }
}

TEST_F(PlayerFilesTest, OneThatIsMissingIsMissed) {
  Data().Load_MySetItemData();
  Data().Save_MySetItemData();
  Data().MyMailBox.Set(1, {.Key = 1});
  Data().Save_MailBox_Data();
  // Emptying the list takes its file away, which must not count as a loss like that of C006.dat
  // below.
  Data().MyMailBox.Clear();
  Data().Save_MailBox_Data();
  game.reset();
  fs::remove(File("C006.dat"));
  for (auto missing : {std::vector<std::string>{"C006.dat"}, {}}) {
    Restart();
    Data().Load_MySetItemData();
    Data().Load_MyMailBox_Data();
    EXPECT_EQ(Data().DamagedFiles, missing) << "told once, and an empty list has no file";
  }
}

TEST_F(PlayerFilesTest, OnAFullDiskTheyStayAsTheyWereAndComeWhenThereIsSpace) {
  // Starts the game anew and loads, so the answer comes from the disk and not from memory.
  auto rod = [this] {
    Restart();
    Data().Load_MySetItemData();
    return Data().MySetItemData.At(3).Rod;
  };
  EXPECT_EQ(rod(), 0);
  Frames(1);
  for (bool space_again : {false, true}) {
    game.reset();
    // Made before the game starts and gone after the game has ended, which is why the loop's last
    // line resets the game while disk still exists.
    FailingDisk disk(FailingDisk::Full, 0);
    rod();
    Data().MySetItemData.At(3).Rod = 17;
    // Cleared so that the check shows Save setting it again, even though the disk takes nothing.
    Data().MySetItem_Loading_Flg = false;
    Data().Save_MySetItemData();
    EXPECT_TRUE(Data().MySetItem_Loading_Flg);
    Frames(1);
    EXPECT_EQ(Data().UnsavedFile, "C006.dat");
    // With space again, ending the game writes what was left over and 17 comes back. Without it
    // the file still holds 0.
    if (space_again) disk.Mend();
    game.reset();
    EXPECT_EQ(rod(), space_again ? 17 : 0);
    game.reset();
  }
}

TEST(Container, HoldsOneStringByteForByte) {
  std::string text(1000, 'A');
  std::string message = PackString(text);
  // The literal contains zero bytes, so its length of 24 is given. Otherwise the string would end
  // at the first of them.
  EXPECT_EQ(message.substr(0, 24),
            std::string("\0\1\0\0\0\xFF\xFF\xFF\xFF\1\0\0\0\0\0\0\0\6\1\0\0\0\xE8\x07", 24));
  EXPECT_EQ(message.size(), 24 + 1000 + 1u);
  EXPECT_EQ(message.back(), '\x0B');
  EXPECT_EQ(UnpackString(message), text);
  // Runs through all 1025 shorter beginnings, from nothing at all to all but the last byte.
  for (size_t cut = 0; cut < message.size(); cut++)
    EXPECT_THROW(UnpackString(message.substr(0, cut)), Failure) << cut;
}

TEST(Container, ReadsOnlyWhatItsOwnKeyWrote) {
  std::string secret = Encrypt("1,2,3,\r\n", "reed-lake-keeps-");
  EXPECT_EQ(Decrypt(secret, "reed-lake-keeps-"), "1,2,3,\r\n");
  // Both keys have 16 characters, so it is the value and not the length that is refused.
  EXPECT_THROW(Decrypt(secret, "another-key-here"), Failure);
}

TEST_F(PlayerFilesTest, TheMarkOfACloudSaveOutlivesItsDamage) {
  const DateTime never(1, 1, 1, 1, 1, 1);
  EXPECT_EQ(Data().Load_MyGoogleDataSaveTime(), never);
  EXPECT_FALSE(fs::exists(File("M001.dat")));
  Data().Save_MyGoogleDataTime();
  EXPECT_EQ(Data().BinaryDeserialize("M001.dat"), "2026,6,15,10,0,");
  Restart();
  EXPECT_FALSE(Data().Get_MyGoogleDataTime());
  EXPECT_EQ(Data().Load_MyGoogleDataSaveTime(), DateTime(year, month, day, hour));
  // Properly encrypted and with the right number of values, but there is no month 13. The load has
  // to notice that by the date itself.
  Data().BinarySerialize("2026,13,15,10,0,", "M001.dat");
  Data().Load_MyGoogleDataSaveTime();
  EXPECT_FALSE(Data().Get_MyGoogleDataTime());
  game.reset();
  fs::remove(File("M001.dat"));
  Restart();
  EXPECT_FALSE(Data().Get_MyGoogleDataTime());
}

TEST_F(PlayerFilesTest, RowsFromBeforeTheCostumesLackTheirLevels) {
  std::string row;
  // The columns hold 0 to 17, so the last one shows as EvolutionPer 17. Costume_Attack is set to 3
  // beforehand to show that the load puts it back to 0 and doesn't just pass it by.
  for (int column = 0; column < 18; column++) row += std::to_string(column) + ",";
  Data().MyChPropertyData.Costume_Attack = 3;
  Data().BinarySerialize(row + "\r\n", "M025.dat");
  Data().Load_MyChPropertyData();
  EXPECT_EQ(Data().MyChPropertyData.EvolutionPer, 17);
  EXPECT_EQ(Data().MyChPropertyData.Costume_Attack, 0);
}

TEST_F(PlayerFilesTest, APlayersFilesLieWhereThePlatformKeepsThem) {
  setenv("XDG_DATA_HOME", folder.path.c_str(), 1);
  // With no folder given, the game has to find one by itself, and the variable leads it into the
  // test's own.
  setup.saves.clear();
  Restart();
  // Taken back at once, so that later tests don't see it. The save below still goes to the folder
  // found at the start.
  unsetenv("XDG_DATA_HOME");
  Data().Save_PromotionData();
  game.reset();
  EXPECT_TRUE(fs::exists(folder.path / "fishing" / "C007.dat"));
}

TEST_F(PlayerFilesTest, TheFirstStartCreatesThemAndTheSecondLeavesThemAlone) {
  auto start = [this] {
    LoadEverything();
    EXPECT_TRUE(Data().DamagedFiles.empty());
    // Ended before the folder is read, so that the files are complete. The map sorts them by name,
    // which gives the order expected below.
    game.reset();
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
  // Compares the encrypted bytes, so a file that was written again with other bytes would show
  // even if its text were the same.
  EXPECT_EQ(start(), files);
}
