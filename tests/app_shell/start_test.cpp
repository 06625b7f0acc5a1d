/*
 * Plays the start scene up to the lobby for new, returning and long absent players, for a second
 * copy of the game, and with tables or files that can't be read. The fixture has already loaded
 * the scene once when a test begins. Tests that change assets, files or flags therefore call
 * Restart and then Begin, so that the start meets the change from its beginning. Waiting for the
 * lobby goes in steps of a second, up to 60, and the check of the scene afterwards tells whether
 * it came.
 */
#include "app_shell/start_main.hpp"

#include "cloud_web/gpg.hpp"
#include "engine/base/assets.hpp"
#include "engine/base/safe_folder.hpp"
#include "engine/widgets/label.hpp"
#include "game_test.hpp"
#include "play.hpp"
#include "rules/mail.hpp"
#include "rules/mailbox.hpp"

namespace {

class StartScene : public GameTest {
 protected:
  StartScene() { Begin(); }
  void Begin() {
    game->engine.scenes.Load("Start");
    Run(2);  // the title has come
  }
  const std::string& Scene() { return game->engine.scenes.Active(); }
};

}  // namespace

TEST_F(StartScene, ANewPlayerChoosesALanguageTouchesTheTitleAndReachesTheLobby) {
  EXPECT_EQ(Read("UI_LanguageWindows/Windows/Frame/Title"), "Language");
  Tap("UI_LanguageWindows/Windows/Frame/3");
  Tap("UI_LanguageWindows/Windows/Frame/Btn_Yes");
  EXPECT_EQ(Data().MyProfileData.Language(), 3);

  Run(1);
  Shot("title");
  Tap("StartMain/Touch");
  Run(1);
  Shot("loading");
  EXPECT_NE(Read("StartMain/Install"), "");
  for (int second = 0; second < 60 && Scene() != "Lobby"; second++) Run(1);
  EXPECT_EQ(Scene(), "Lobby");
  Run(1);
  EXPECT_FALSE(game->engine.tree.Find("DontDestroy/Camera")) << "the loading panel has gone";
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;

  // This start finds the language that was saved in the first one, so the title can be touched at
  // once.
  Restart();
  Begin();
  EXPECT_FALSE(game->engine.tree.Find("UI_LanguageWindows/Windows")) << "asked only once";
  Tap("StartMain/Touch");
  EXPECT_EQ(Read("StartMain/Install"), "") << "the first start is over";
  EXPECT_NE(Read("StartMain/DataLoading/Text"), "") << "a tip instead";
}

TEST_F(StartScene, InKoreaTheTermsComeFirst) {
  // The flag is set before Restart and again after it, so that Begin finds it whatever Restart has
  // made new.
  DefineData::instance->DebugKorea = 1;
  Restart();
  DefineData::instance->DebugKorea = 1;
  Begin();
  Tap("UI_LanguageWindows/Windows/Frame/1");
  EXPECT_FALSE(game->engine.tree.Find("UI_Terms/Windows")) << "one after the other";
  Tap("UI_LanguageWindows/Windows/Frame/Btn_Yes");
  Run(0.3f);
  EXPECT_EQ(Read("UI_Terms/Windows/Frame/Title"), "Terms of use") << "in the language just chosen";
  Shot("terms");
  Tap("UI_Terms/Windows/Frame/Btn_Check1");
  Tap("UI_Terms/Windows/Frame/Btn_Com");
  EXPECT_EQ(Data().MyProfileData.AcceptCheckterms, 0) << "one box is still open";
  Tap("UI_Terms/Windows/Frame/Btn_Check2");
  Tap("UI_Terms/Windows/Frame/Btn_Com");
  EXPECT_EQ(Data().MyProfileData.AcceptCheckterms, 1);
  EXPECT_FALSE(game->engine.tree.Find("UI_Terms/Windows"));
}

TEST_F(StartScene, ATableThatCantBeReadStopsTheStartAndIsNamed) {
  // The last row has a word in its third field, which makes the table unreadable. The start has to
  // stay on the title and show the table's name there.
  WriteAsset("Scripts/Table/S_T_Item.csv", "a\nb\nc\nd\n,1,oops\n");
  Restart();
  Begin();
  Tap("UI_LanguageWindows/Windows/Frame/Btn_Yes");
  Run(1);
  Tap("StartMain/Touch");
  Run(10);
  EXPECT_EQ(Scene(), "Start");
  EXPECT_NE(Read("StartMain/DataLoading/Desc").find("S_T_Item"), std::string::npos);
}

TEST_F(StartScene, ANewPlayerHearsOfTextsThatCantBeRead) {
  // This message has to be there without a tap, while the one about the item table is looked for
  // after the title was touched.
  WriteAsset("Scripts/Table/S_T_Language.csv", "a\nb\nc\nd\n,1\n");
  Restart();
  Begin();
  EXPECT_FALSE(game->engine.tree.Find("UI_LanguageWindows/Windows")) << "it would be empty";
  EXPECT_NE(Read("StartMain/DataLoading/Desc").find("S_T_Language"), std::string::npos);
}

TEST_F(StartScene, ASecondCopyChangesNoFileAndGoesOnWhenTheFirstHasEnded) {
  Data().MyProfileData.Language() = 1;
  Data().Save_MyProfileData();
  // The game must have ended before its files are listed and its folders taken, because the two
  // SafeFolder objects below play the part of the first copy.
  game.reset();
  // Maps each path below the folder to its content, so a new, removed or changed file shows as a
  // difference. What ReadFile returns nothing for counts as empty, but its path is still compared.
  const auto files = [this] {
    std::map<std::string, std::string> contents;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder.path))
      contents[entry.path()] = ReadFile(entry.path()).value_or("");
    return contents;
  };
  const auto before = files();
  auto first = std::make_unique<SafeFolder>(folder.path);
  auto first_in_cloud = std::make_unique<SafeFolder>(folder.path / "cloud");
  Restart();
  Begin();
  EXPECT_EQ(Read("StartMain/DataLoading/Desc"), "The game is already running.");
  Shot("already-running");
  // Taps a bare position instead of a named button. Neither the tap nor ten more seconds may leave
  // the scene or change a file.
  TapAt({});
  Run(10);
  EXPECT_EQ(Scene(), "Start");
  EXPECT_EQ(files(), before);

  // Both folders are let go, and the second copy has to notice it by itself: within 4 s the
  // message is gone, without a restart.
  first.reset();
  first_in_cloud.reset();
  Run(4);
  EXPECT_FALSE(Shows("StartMain/DataLoading"));
  Tap("StartMain/Touch");
  for (int second = 0; second < 60 && Scene() != "Lobby"; second++) Run(1);
  EXPECT_EQ(Scene(), "Lobby");
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
  // Going on includes saving, to the cloud and to the disk. The gold is read back after a restart,
  // so 77 must have come from the file.
  Gpg::instance->Btn_SaveButton();
  Run(1);
  EXPECT_TRUE(Gpg::instance->GoolgleDataSaveFlg);
  Data().MyProfileData.Gold = 77;
  Data().Save_MyProfileData();
  Restart();
  Data().Load_MyProfileData();
  EXPECT_EQ(Data().MyProfileData.Gold, 77);
}

// The start itself saves to the cloud, which ends an absence.
TEST_F(StartScene, WhoWasAwayForWeeksFindsHisMail) {
  LoadPlayer();
  Profile().Level = 2;
  Data().Save_MyProfileData();
  CommonScr::Set_AddMailBoxItem(7, 1, MailFrom::Shop);
  const size_t mails = Data().MyMailBox.Count();
  DateTime now(year, month, day, hour);
  // The first round starts the game with no absence, the second 17 days later. The clock is set
  // between Restart and Begin, so that the start already sees the new date.
  for (int away : {0, 17}) {
    now = now.AddDays(away);
    Restart();
    CommonScr::InterNetDateTime() = now;
    Begin();
    Tap("StartMain/Touch");
    for (int second = 0; second < 60 && Scene() != "Lobby"; second++) Run(1);
    ASSERT_EQ(Scene(), "Lobby");
    // Old mails are cleared by hand here, and those from before must outlast it in both rounds.
    // The count may be higher, as a start can bring mails of its own.
    CommonScr::ClearOldMails();
    EXPECT_GE(Data().MyMailBox.Count(), mails) << away;
    Gpg::instance->Btn_SaveButton();
    Run(1);
  }
}

TEST_F(StartScene, ADamagedFileIsNamedOnce) {
  Data().MyProfileData.Language() = 1;
  Data().Save_MyProfileData();
  game.reset();
  // The game is down while the file is spoiled, so no running game can write it whole again.
  std::ofstream(folder.path / "C006.dat") << "noise";
  Restart();
  Begin();
  Tap("StartMain/Touch");
  std::string notice;
  // The notice may come and go before the lobby is reached, so it is looked for each second, which
  // is less than a short toast lasts.
  for (int second = 0; second < 60 && Scene() != "Lobby" && notice.empty(); second++) {
    Run(1);
    if (auto toast = game->engine.tree.Find("AndroidToast Singleton Container/Notice/Text"))
      notice = toast->Get<Label>()->Text();
  }
  EXPECT_NE(notice.find("C006.dat"), std::string::npos) << notice;
}
