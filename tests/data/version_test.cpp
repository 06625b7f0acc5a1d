/*
 * Checks when a start patches the player's files: each case writes a version table, restarts the
 * game and calls Load_MyVersion. What one start leaves is what the next begins with.
 */
#include "game_test.hpp"

namespace {

class VersionTest : public GameTest {
 protected:
  // Starts a game that comes with tables of this version.
  void StartWith(const std::string& shipped) {
    // Four empty rows and an empty cell put the version into the second cell of the fifth row.
    WriteAsset("Scripts/Table/S_T_Myversion.csv", "\n\n\n\n," + shipped + "\r\n");
    Restart();
  }
};

}  // namespace

TEST_F(VersionTest, NewerTablesMakeOneStartPatchThePlayersFiles) {
  struct {
    const char* shipped;
    bool developer;
    bool patch;
    float version;
  } const starts[] = {
      {"96", false, false, 96},  // a new player
      {"97.5", false, true, 97.5}, {"97.5", false, false, 97.5},
      {"96", false, false, 97.5},  // older tables than the player had
      {"97.5", true, true, 97.5},
  };
  // The order of the rows matters: 97.5 patches once, then the same table finds the player already
  // there.
  for (const auto& start : starts) {
    StartWith(start.shipped);
    DefineData::instance->DebugPatchFlg = start.developer;
    Data().Load_MyVersion();
    EXPECT_EQ(Data().VersionPatchFlg, start.patch) << start.shipped;
    EXPECT_EQ(Data().MyVersion.Version, start.version);
  }
}

TEST_F(VersionTest, AMissingTableStopsTheStartAndChangesNothing) {
  StartWith("a bad cell");
  Data().Load_MyVersion();
  EXPECT_NE(Data().TableFault.find("S_T_Myversion"), std::string::npos);
  EXPECT_EQ(Data().BinaryDeserialize("M023.dat"), std::nullopt);
}
