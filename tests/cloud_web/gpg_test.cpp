/*
 * Plays saving and restoring of a game against an account whose replies can be made to fail or
 * stay silent at a chosen step. CloudTest puts that account into the engine, hands the cloud code
 * a short text in place of the real records and keeps what is read back. A test reads once at the
 * start, as the game does, then changes the text and lets time run, because the work goes on over
 * the following frames. StartAgain begins a new run with the versions carried over. The last test
 * uses a folder instead of the account.
 */
#include "cloud_web/gpg.hpp"

#include "app_shell/system_windows.hpp"
#include "app_shell/unreliable_saved_games.hpp"
#include "game_test.hpp"
#include "play.hpp"

using Step = UnreliableSavedGames::Step;
using Reply = UnreliableSavedGames::Reply;

namespace {

class CloudTest : public GameTest {
 protected:
  CloudTest() { Connect(); }

  // A game on this device's files, or on a new device, with the same account.
  void StartAgain(bool new_device = false) {
    // Copied before the reset, because the engine owns the account and it goes away with the game.
    // Only the versions are carried over: replies and a sign-out have to be set again after each
    // new start.
    auto versions = account->versions;
    game.reset();  // it may still be writing there
    if (new_device) std::filesystem::remove_all(folder.path);
    Restart();
    Connect();
    account->versions = versions;
  }
  void Connect() {
    account = new UnreliableSavedGames;
    // The engine takes ownership here, so the plain pointer is good only until the game is reset
    // or restarted.
    game->engine.saved_games.reset(account);
    UseTexts();
  }
  void UseTexts() {
    Cloud().NetworkFlg = true;
    imported.clear();
    Cloud().create_text = [this] { return text; };
    // Takes a text only while no save is noted on this device. The result tells the caller whether
    // the text was taken, and imported stays empty when it was refused.
    Cloud().import_text = [this](const std::string& read) {
      if (!Data().Get_MyGoogleDataTime()) return false;
      imported = read;
      return true;
    };
    Frames(3);  // the player is signed in
  }
  Gpg& Cloud() { return *Gpg::instance; }

  void ReadAtStart() {
    Cloud().Load_GoogleCloudData();
    Run(1);
  }
  // Nothing is saved by this call alone. It only reports a change, so the caller has to run some
  // time before looking at the account.
  void Save(const std::string& changed) {
    text = changed;
    game->news.game_changed.Tell();
  }
  // The note can be seen in two places, the saved year and Get_MyGoogleDataTime, which is true
  // while nothing is noted. Both have to agree whenever a test asks.
  bool NotedAsSaved() {
    bool noted = !Data().Get_MyGoogleDataTime();
    EXPECT_EQ(Data().MyLocalGameData.Valum[CloudSaveYear] != 0, noted);
    return noted;
  }

  // Without a value it stands for records that can't be turned into a text.
  std::optional<std::string> text = "level 1";  // the player's state
  std::string imported;
  UnreliableSavedGames* account = nullptr;
};

}  // namespace

TEST_F(CloudTest, AFailedSaveIsNeverNotedAndHoldsUpNoLaterOne) {
  struct Case {
    Step step;
    Reply reply;
    bool over;      // nobody has to wait for it any more
    float seconds;  // until the next save is through
  };
  const Case cases[] = {
      {Step::SigningIn, Reply::Fails, false, 5}, {Step::SigningIn, Reply::Silent, false, 5},
      {Step::Opening, Reply::Fails, true, 1},    {Step::Opening, Reply::Silent, false, 301},
      {Step::Writing, Reply::Fails, true, 1},    {Step::Writing, Reply::Silent, true, 1},
  };
  for (const Case& each : cases) {
    SCOPED_TRACE(testing::Message() << "step " << int(each.step) << ", reply " << int(each.reply));
    // Cleared before StartAgain, which would otherwise carry the version of the previous case over
    // to the new account.
    account->versions.clear();
    StartAgain(true);
    ReadAtStart();
    // Connect has left the player signed in, so without this the save would not come to the step
    // that is meant to go wrong.
    if (each.step == Step::SigningIn) account->SignOut();
    account->replies[each.step] = each.reply;
    Save("level 2");
    Run(1);
    // GoogleSaveFlg tells that the attempt is over, GoolgleDataSaveFlg that it has succeeded. A
    // failed opening gives true and false, a silent one false and false.
    EXPECT_EQ(Cloud().GoogleSaveFlg, each.over);
    EXPECT_FALSE(Cloud().GoolgleDataSaveFlg);
    EXPECT_FALSE(NotedAsSaved());

    account->replies.clear();
    Save("level 3");
    // The time depends on what the first save left behind: after a failed write one second will
    // do, after an opening without an answer the next save is only expected within 301.
    Run(each.seconds);
    EXPECT_TRUE(Cloud().GoogleSaveFlg && Cloud().GoolgleDataSaveFlg);
    EXPECT_TRUE(NotedAsSaved());
    EXPECT_EQ(Cloud().SaveDay, "SaveTime : 2026-06-15 10:00:00");
    ASSERT_EQ(account->versions.size(), 1u);
    EXPECT_EQ(account->versions[0].bytes, "level 3");
    EXPECT_EQ(account->versions[0].game.description, "Save at 2026-06-15 10:00:00");
  }
}

TEST_F(CloudTest, RecordsThatMakeNoSenseAreNotSaved) {
  ReadAtStart();
  Save("level 2");
  Run(1);
  text = std::nullopt;
  // With no text to write the attempt ends without success, and the version from before stays as
  // it was.
  Cloud().Save_GoogleCloudData();
  Run(1);
  EXPECT_TRUE(Cloud().GoogleSaveFlg);
  EXPECT_FALSE(Cloud().GoolgleDataSaveFlg);
  EXPECT_EQ(account->versions[0].bytes, "level 2");
}

TEST_F(CloudTest, TheOpenSettingsWindowTellsTheNewTime) {
  ReadAtStart();
  // Opened before the save, so the new time can only get there if the save updates a window that
  // is already showing.
  game->engine.Instance("windows/UI_SystemWindows", game->engine.tree.Root());
  game->engine.tree.Find("UI_SystemWindows")->Get<UI_SystemWindows>()->OpenWindows(true);
  Save("level 2");
  Run(1);
  EXPECT_EQ(Read("UI_SystemWindows/Windows/Frame/SaveDay"), "SaveTime : 2026-06-15 10:00:00");
}

TEST_F(CloudTest, ChangesInQuickSuccessionShareASaveThatWaits) {
  ReadAtStart();
  Save("level 2");
  Save("level 3");
  Run(1);
  EXPECT_EQ(account->written, 1);

  account->SignOut();
  account->replies[Step::SigningIn] = Reply::Fails;
  // Six changes over 18 seconds, none of which can get through. Once signing in works again they
  // end in a single write, the second in all, and it holds the latest text.
  for (int level = 4; level <= 9; level++) {
    Save("level " + std::to_string(level));
    Run(3);
  }
  account->replies.clear();
  Run(5);
  EXPECT_EQ(account->written, 2);
  EXPECT_EQ(account->versions[0].bytes, "level 9");
}

TEST_F(CloudTest, ANewDeviceGoesOnWithTheAccountsGame) {
  ReadAtStart();
  EXPECT_EQ(imported, "");
  EXPECT_EQ(Cloud().GoogleData.Name, "Mina");
  Save("level 60");
  Run(1);

  StartAgain();
  ReadAtStart();
  EXPECT_EQ(imported, "") << "this device's own records count";

  StartAgain(true);
  ReadAtStart();
  EXPECT_EQ(imported, "level 60");
  StartAgain();
  ReadAtStart();
  EXPECT_EQ(imported, "") << "what was played since then must not be undone";
}

TEST_F(CloudTest, ANewDeviceNeverReplacesAGameThatItCouldNotRead) {
  for (Step step : {Step::SigningIn, Step::Opening, Step::Reading})
    for (Reply reply : {Reply::Fails, Reply::Silent}) {
      SCOPED_TRACE(testing::Message() << "step " << int(step) << ", reply " << int(reply));
      // Set before StartAgain, which hands the versions to the account of the new run.
      account->versions = {{.game = {.name = "ZuzAdurere"}, .bytes = "level 60"}};
      StartAgain(true);
      if (step == Step::SigningIn) account->SignOut();
      account->replies[step] = reply;
      ReadAtStart();
      Cloud().LoadFlg = false;  // start-up has waited long enough
      account->replies.clear();
      account->AnswerLate();
      Run(6);
      EXPECT_EQ(imported, "") << "in the middle of a new game";
      EXPECT_FALSE(Cloud().LoadFlg);

      Save("level 1");
      Run(3);
      // The attempt counts as over although nothing was written: after a read that failed, a mere
      // change must not replace the account's level 60. Only the button below does that.
      EXPECT_TRUE(Cloud().GoogleSaveFlg);
      EXPECT_EQ(account->versions[0].bytes, "level 60");

      Cloud().Btn_SaveButton();
      Run(3);
      EXPECT_EQ(account->versions[0].bytes, "level 1") << "the player has asked for it";
      EXPECT_TRUE(NotedAsSaved());
    }
}

TEST_F(CloudTest, AReadWithoutAnAnswerEnds) {
  account->replies[Step::Reading] = Reply::Silent;
  ReadAtStart();
  EXPECT_TRUE(Cloud().LoadFlg);
  // A minute without an answer ends the wait, so LoadFlg can't hold up the start for good.
  Run(60);
  EXPECT_FALSE(Cloud().LoadFlg);

  Cloud().NetworkFlg = false;
  EXPECT_FALSE(Cloud().Load_GoogleCloudData());
  EXPECT_FALSE(Cloud().LoadFlg);
}

// A rule of the service: of two versions it keeps the one with the longest played time.
TEST_F(CloudTest, OfTwoDevicesTheOneThatSavedLaterInItsDayWins) {
  ReadAtStart();
  CommonScr::InterNetDateTime() = DateTime(2026, 6, 15, 23, 59);
  Save("of the evening");
  Run(1);
  // From here on the save no longer replaces the first version but stands beside it, which leaves
  // the service two to choose from.
  account->other_device_saves = true;
  CommonScr::InterNetDateTime() = DateTime(2026, 6, 16, 0, 1);
  Save("after midnight");
  Run(1);
  ASSERT_EQ(account->versions.size(), 2u);

  StartAgain(true);
  ReadAtStart();
  // The time of day decides, not the date: 23:59 on the 15th outranks 00:01 on the 16th, so the
  // older save is the one read.
  EXPECT_EQ(imported, "of the evening");
}

TEST_F(CloudTest, AComputerKeepsTheGameInAFolder) {
  auto use_another_device = [this] {
    game.reset();
    // Plain files are the device's own records and go. The directories stay, and with them the
    // cloud folder that both devices share.
    for (const auto& file : std::filesystem::directory_iterator(folder.path))
      if (!file.is_directory()) std::filesystem::remove(file);
    Restart();
    UseTexts();
  };
  // A restart without Connect leaves the test's account out, so the game uses its own way of
  // saving.
  Restart();
  UseTexts();
  ReadAtStart();
  EXPECT_EQ(Cloud().found, Gpg::Found::Nothing);
  // Line ends of two characters, Korean letters and empty lines at the end show that the text
  // comes back byte for byte.
  const std::string state = "17\r\n레벨 60,\r\n\r\n";
  Save(state);
  Run(1);
  EXPECT_TRUE(Cloud().GoolgleDataSaveFlg);

  use_another_device();
  ReadAtStart();
  EXPECT_EQ(imported, state);

  game.reset();
  // Written while no game is running, so nothing can write over it. A damaged file has to be told
  // apart from a missing one: Unknown here, Nothing at the first start above.
  std::ofstream(folder.path / "cloud/ZuzAdurere") << "torn";
  use_another_device();
  ReadAtStart();
  EXPECT_EQ(Cloud().found, Gpg::Found::Unknown);
}
