#include "data/save/container.hpp"
#include "game_test.hpp"

namespace {

class PlayerFilesTest : public GameTest {};

}  // namespace

TEST(Container, HoldsOneStringByteForByte) {
  std::string text(1000, 'A');
  std::string message = PackString(text);
  EXPECT_EQ(message.substr(0, 24),
            std::string("\0\1\0\0\0\xFF\xFF\xFF\xFF\1\0\0\0\0\0\0\0\6\1\0\0\0\xE8\x07", 24));
  EXPECT_EQ(message.size(), 24 + 1000 + 1u);
  EXPECT_EQ(message.back(), '\x0B');
  EXPECT_EQ(UnpackString(message), text);
  EXPECT_THROW(UnpackString(message.substr(0, 900)), Failure);
}

TEST(Container, ReadsOnlyWhatItsOwnKeyWrote) {
  std::string secret = Encrypt("1,2,3,\r\n", "reed-lake-keeps-");
  EXPECT_EQ(Decrypt(secret, "reed-lake-keeps-"), "1,2,3,\r\n");
  EXPECT_THROW(Decrypt(secret, "another-key-here"), Failure);
}

TEST_F(PlayerFilesTest, RodSetsComeBackAsTheyWereSaved) {
  Data().Load_MySetItemData();
  EXPECT_FALSE(Data().MySetItem_Loading_Flg);
  Frames(1);
  EXPECT_TRUE(Data().MySetItem_Loading_Flg);
  EXPECT_EQ(Data().MySetItemData.Count(), 12u);

  auto set = Data().MySetItemData.At(3);
  set.Rod = 17;
  Data().MySetItemData.Set(3, set);
  Data().Save_MySetItemData();
  Restart();
  Data().Load_MySetItemData();
  EXPECT_EQ(Data().MySetItemData.At(3).Rod, 17);
}

TEST_F(PlayerFilesTest, ADamagedFileIsPutAsideAndReported) {
  std::ofstream(folder.path / "C006.dat") << "noise";
  Data().Load_MySetItemData();
  Frames(1);
  EXPECT_EQ(Data().MySetItemData.Count(), 12u);
  EXPECT_EQ(Data().DamagedFiles, std::vector<std::string>{"C006.dat"});
  EXPECT_TRUE(std::filesystem::exists(folder.path / "C006.dat.bad"));
}
