/*
 * Loses or damages player files one at a time, and lets the disk fail ever later in a session, to
 * check that device and account end up with the same game. LostRecords carries the account's
 * versions from one start to the next, because the account goes when the game that owns it goes.
 * OnDevice takes its texts from the loaded game, so what a file holds shows there once Start has
 * loaded it. The tests swap whole folders on disk, and do so after End, when no game is running.
 */
#include <map>

#include "app_shell/unreliable_saved_games.hpp"
#include "cloud_web/cloud_sections.hpp"
#include "cloud_web/gpg.hpp"
#include "data/player_file_kinds.hpp"
#include "failing_disk.hpp"
#include "game_test.hpp"
#include "late_game.hpp"

namespace fs = std::filesystem;
using Step = UnreliableSavedGames::Step;
using Reply = UnreliableSavedGames::Reply;

namespace {

using Records = std::map<std::string, std::string>;  // as text, by player file

// What a player has on this device and in their account, over several starts.
class LostRecords : public GameTest {
 protected:
  LostRecords() { Start(); }

  // The engine owns the account; the raw pointer here serves to set replies and to read versions.
  // The reply for reading is chosen before the load from the account begins, and the last Run
  // gives the answers time to come.
  void Start(bool account_answers = true) {
    End();
    Restart();
    account = new UnreliableSavedGames;
    account->versions = versions;
    game->engine.saved_games.reset(account);
    if (!account_answers) account->replies[Step::Reading] = Reply::Fails;
    Gpg::instance->NetworkFlg = true;
    LoadEverything();
    Gpg::instance->Load_GoogleCloudData();
    Run(1);
  }
  // The versions are copied out first, since resetting the game destroys the account with it. On
  // the very first start there is no account yet and nothing to copy.
  void End() {
    if (account) versions = account->versions;
    account = nullptr;
    game.reset();
  }
  void SaveToAccount() {
    game->news.game_changed.Tell();
    Run(1);
  }
  std::string InAccount() { return account->versions.empty() ? "" : account->versions[0].bytes; }

  Records OnDevice() {
    Records records;
    for (const CloudSection& section : CloudSections())
      if (*section.file) section.write(Data(), records[section.file]);
    return records;
  }

  UnreliableSavedGames* account = nullptr;
  std::vector<UnreliableSavedGames::Version> versions;
};

// The files of the records that aren't the same.
std::string Different(const Records& one, const Records& other) {
  std::string names;
  // The second map must hold each file of the first, or at() throws. A file that is only in the
  // second goes unnoticed.
  for (const auto& [file, record] : one)
    if (record != other.at(file)) names += file + " ";
  return names;
}

void CopyFiles(const fs::path& from, const fs::path& to) {
  fs::remove_all(to);
  fs::copy(from, to, fs::copy_options::recursive);
}

}  // namespace

TEST_F(LostRecords, ComeBackFromTheAccountAndOnlyThey) {
  PlayForYears(Data(), 20, 3);
  Data().Save_LocalToGoogleData();
  SaveToAccount();
  const Records saved = OnDevice();
  const std::string saved_text = InAccount();
  ASSERT_FALSE(saved_text.empty());
  // Then the player goes on without a network.
  for (const PlayerFileKind& kind : player_file_kinds) kind.change(Data());
  // SaveToAccount isn't called this time, so the account keeps the older state and a record's text
  // tells which side it came from.
  Data().Save_LocalToGoogleData();
  const Records played = OnDevice();
  End();
  TemporaryFolder device;
  CopyFiles(folder.path, device.path);

  for (const auto& entry : fs::directory_iterator(device.path))
    for (bool removed : {false, true}) {
      const std::string file = entry.path().filename();
      if (!entry.is_regular_file()) continue;
      SCOPED_TRACE(file + (removed ? " removed" : " damaged"));
      // Some files only this device has: without them nothing else may change.
      const bool in_account = saved.contains(file);
      // The game should come back as last played, with just the lost record set back to the
      // account's older text.
      Records expected = played;
      if (in_account) {
        EXPECT_NE(saved.at(file), played.at(file)) << "the test can't tell them apart";
        expected[file] = saved.at(file);
      }
      if (file == "M026.dat") expected["C006.dat"] = saved.at("C006.dat");  // the rack of that bag

      CopyFiles(device.path, folder.path);
      versions = {{.game = {.name = "ZuzAdurere"}, .bytes = saved_text}};
      if (removed)
        fs::remove(folder.path / file);
      else
        std::ofstream(folder.path / file) << "noise";
      // Reading the account fails on this start, so the lost record can't return yet. The save
      // that follows must not overwrite the account's copy, the last one left. If the account
      // never had the file, the save has to go through, and the text there changes.
      Start(false);
      SaveToAccount();
      EXPECT_EQ(InAccount() == saved_text, in_account) << "what is lost here must stay there";
      // The first start fetches the record from the account; the second loads the files again and
      // shows that the result lasts.
      for (int start = 0; start < 2; start++) {
        Start();
        EXPECT_EQ(Different(OnDevice(), expected), "") << "start " << start;
        EXPECT_FALSE(Data().HasLostRecords());
      }
      SaveToAccount();
      // With nothing lost any more the account takes saves again, and catches up with what was
      // played without a network.
      EXPECT_TRUE(InAccount() == Data().Create_StringGoogleData());
      End();
    }
}

// A device plays on, or a new one takes the account's game over, and meanwhile the disk fills up or
// the game is killed.
TEST_F(LostRecords, DeviceAndAccountAgreeWhateverHappensToTheDisk) {
  PlayForYears(Data(), 20, 3);
  Data().Save_LocalToGoogleData();
  SaveToAccount();
  const Records years = OnDevice();
  End();
  const auto years_in_account = versions;
  // Nothing is copied to new_device, so there the whole game has to come from the account.
  TemporaryFolder known_device, new_device;
  CopyFiles(folder.path, known_device.path);

  // The fault strikes later in each round: steps runs 0, 1, 2, 3, 4, 6, 8, 11, 14 and so on, dense
  // at first and then sparser. The rounds end with the first one in which the disk didn't fail.
  for (auto fault : {FailingDisk::Full, FailingDisk::GameEnds})
    for (const fs::path& device : {known_device.path, new_device.path})
      for (int steps = 0, failed = true; failed; steps = steps * 5 / 4 + 1) {
        SCOPED_TRACE(testing::Message() << "fault " << fault << " after " << steps << " steps"
                                        << (device == new_device.path ? ", new device" : ""));
        CopyFiles(device, folder.path);
        versions = years_in_account;
        Records played;
        {
          FailingDisk disk(fault, steps);
          // A killed game does nothing more, so the news and the remaining frames are skipped
          // after the fault. With a full disk the game runs on.
          auto killed = [&] { return fault == FailingDisk::GameEnds && disk.Failed(); };
          Start();
          Data().MyProfileData.Gold -= 7;
          Data().Save_MyProfileData();
          Data().MyItemData.Remove(15);
          Data().Save_MyItemData();
          played = OnDevice();
          if (!killed()) game->news.game_changed.Tell();
          for (int frame = 0; frame < 10 && !killed(); frame++) Frames(1);
          failed = disk.Failed();
          // The game ends while the fault still holds, so it can't finish its writing on a disk
          // that works again.
          End();
        }
        Start();
        const Records now = OnDevice();
        // After a full disk the changes must have survived. A killed game may come back as it was
        // before, equal to years, or with all changes, equal to played, but not as a mixture, such
        // as the gold spent and the item still there.
        if (fault == FailingDisk::Full || Different(now, years) != "") {
          EXPECT_EQ(Different(now, played), "");
        }
        SaveToAccount();
        Start();
        EXPECT_EQ(Different(OnDevice(), now), "") << "at the second start";
        EXPECT_TRUE(InAccount() == Data().Create_StringGoogleData());
        End();
        // Ends the test if the disk keeps failing however many steps it is given.
        ASSERT_LT(steps, 10000);
      }
}
