#include "game_test.hpp"

namespace {

class PlayerRecords : public GameTest {
 protected:
  std::string Stored(std::string_view file) {
    return Data().BinaryDeserialize(file).value_or("no file");
  }
};

}  // namespace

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
  EXPECT_EQ(lines.size(), 26 * 86 + 1u);
  EXPECT_EQ(lines[178], "7,45.2,38.75,\r");
}
