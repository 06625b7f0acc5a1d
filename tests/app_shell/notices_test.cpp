/*
 * Checks what the game tells the player outside its menus, such as toasts, scheduled notices and
 * the warning that saving fails, and how the quit dialog leaves the game. Notice reads the text on
 * the screen, and the tests let time pass with Run to see when it comes and goes. Scheduled
 * notices follow the game's clock, which the test sets directly. The fixture chooses language 1
 * and loads the texts first, because notices are compared word for word.
 */
#include "app_shell/android_arlam.hpp"
#include "app_shell/app_exit.hpp"
#include "app_shell/unreliable_saved_games.hpp"
#include "cloud_web/gpg.hpp"
#include "data/clock.hpp"
#include "data/texts.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/widgets/label.hpp"
#include "failing_disk.hpp"
#include "game_test.hpp"
#include "kit/android_toast.hpp"
#include "play.hpp"

namespace {

class NoticesTest : public GameTest {
 protected:
  NoticesTest() {
    Data().MyProfileData.Language() = 1;
    LoadTexts();
  }
  // A test that restarts the game calls this again before it expects a text. The short run gives a
  // notice that is due the time to appear.
  void LoadTexts() {
    Data().Load_S_T_Language_Data();
    Run(0.1f);
  }
  // The first call creates the dialog under a screen of its own; later calls open the same one
  // again, so a test can go on after closing it.
  AppExit& OpenQuitDialog() {
    if (!game->engine.tree.Find("AppExit")) {
      Object& screen = game->engine.tree.Root().Add("UI Root");
      screen.PutOnScreen();
      game->engine.Instance("windows/AppExit", screen);
    }
    auto& dialog = *game->engine.tree.Find("AppExit")->Get<AppExit>();
    dialog.OpenWindows(true);
    return dialog;
  }
  // The notice on the screen, "" for none.
  std::string Notice() {
    auto text = game->engine.tree.Find("Notice/Text");
    return text ? text->Get<Label>()->Text() : "";
  }
};

}  // namespace

TEST_F(NoticesTest, ToastsTakeTurnsOnRealTimeOverAllWindows) {
  // Game time stands still, so a toast that counted it would never end. The short one is there at
  // 1.9 s and replaced by 2.2 s; the long one is still there at 5.4 s and gone by 5.9 s.
  game->engine.time.scale = 0;
  AndroidToast::I().ShowToastMessage("first", ToastLength::Short);
  AndroidToast::I().ShowToastMessage("second", ToastLength::Long);
  EXPECT_EQ(Notice(), "first");
  Run(1.9f);
  EXPECT_EQ(Notice(), "first");
  Run(0.3f);
  EXPECT_EQ(Notice(), "second");
  Run(3.2f);
  EXPECT_EQ(Notice(), "second");
  Run(0.5f);
  EXPECT_EQ(Notice(), "");
}

TEST_F(NoticesTest, ThereIsOneToast) {
  AndroidToast* first = &AndroidToast::I();
  Object& root = game->engine.tree.Root();
  // A Ref turns false when its object is destroyed, which shows what became of the two. A surplus
  // toast takes its object with it if nothing else is on it.
  Ref<Object> alone = root.Add("alone"), busy = root.Add("busy");
  Add<AndroidToast>(*alone);
  Add<AndroidToast>(*busy);
  Add<Label>(*busy);
  game->engine.tree.Begin(*alone);
  game->engine.tree.Begin(*busy);
  EXPECT_FALSE(alone);
  EXPECT_TRUE(busy) << "it holds other things too";
  EXPECT_EQ(&AndroidToast::I(), first);
}

TEST_F(NoticesTest, AScheduledNoticeShowsWhenItIsDueEvenAfterARestart) {
  Ref<AndroidArlam> notices = AndroidArlam::instance;
  // Without a delay nothing is scheduled, and the answer is 0; a scheduled notice gets a number
  // above 0, which Cancel takes.
  EXPECT_EQ(notices->ScheduleCustom(5280, 5337, 0), 0);
  // Delays count in days. The cancelled notice would be due after 6 hours, so it would show at the
  // first check, at 11 hours 59 minutes, if Cancel had no effect. The next one, with 0.5, is due
  // at 12 hours, one minute after that check.
  notices->Cancel(notices->ScheduleCustom(5280, 5012, 0.25));
  EXPECT_GT(notices->ScheduleCustom(5280, 5337, 0.5), 0);
  CommonScr::InterNetDateTime() = DateTime(year, month, day, hour + 11, 59);
  Run(0.1f);
  EXPECT_EQ(Notice(), "");

  Restart();
  LoadTexts();
  EXPECT_EQ(Notice(), "");
  CommonScr::InterNetDateTime() = DateTime(year, month, day, hour + 12);
  Run(0.1f);
  EXPECT_EQ(Notice(), "Settings\nQuit the game?");
  // Lets the notice leave the screen, so that an empty screen a year later means it wasn't shown
  // again.
  Run(4);
  Restart();
  CommonScr::InterNetDateTime() = DateTime(year + 1, month, day);
  LoadTexts();
  EXPECT_EQ(Notice(), "") << "once is enough";
}

TEST_F(NoticesTest, ThatNothingCanBeSavedIsToldAgainWhileItLasts) {
  Frames(1);
  // Counts appearances, not seconds: a warning that is up at three checks in a row adds one, since
  // before is already true at the second.
  const auto told_within = [this](int seconds) {
    int times = 0;
    for (bool before = false; seconds > 0; seconds--) {
      Run(1);
      const bool now = Notice().starts_with("The game can't save.");
      times += now && !before;
      before = now;
    }
    return times;
  };
  FailingDisk disk(FailingDisk::Full, 0);
  Data().Save_MyProfileData();
  // The first warning and one repetition fit into 320 s. Once the disk is mended, 620 s pass
  // without another.
  EXPECT_EQ(told_within(320), 2);
  disk.Mend();
  EXPECT_EQ(told_within(620), 0);
}

TEST_F(NoticesTest, TheQuitDialogLeavesOrNot) {
  AppExit& dialog = OpenQuitDialog();
  Frames(1);
  Tap("AppExit/Windows/Frame/Btn_No");
  EXPECT_FALSE(dialog.OpenFlg);
  EXPECT_FALSE(game->engine.tree.Find("AppExit/Windows"));
  EXPECT_FALSE(game->engine.device->QuitAsked());
  OpenQuitDialog();
  Tap("AppExit/Windows/Frame/Btn_Yes");
  EXPECT_TRUE(game->engine.device->QuitAsked());
}

TEST_F(NoticesTest, LeavingWaitsForTheCloudButNotForever) {
  using Reply = UnreliableSavedGames::Reply;
  // The seconds say roughly when quitting is due: 0.9 s earlier it must not have happened, 2.1 s
  // later it must have. For a silent account that means not at 19.1 s, but by 22.1 s.
  const std::pair<Reply, float> cases[] = {
      {Reply::Works, 1}, {Reply::Fails, 1}, {Reply::Silent, 20}};
  for (auto [reply, seconds] : cases) {
    auto account = std::make_unique<UnreliableSavedGames>();
    account->replies[UnreliableSavedGames::Step::Writing] = reply;
    game->engine.saved_games = std::move(account);
    // Each case gets a new computer, as QuitAsked would still be true from the case before.
    game->engine.device = std::make_unique<Computer>();
    Gpg::instance->create_text = [] { return "state"; };
    Gpg::instance->found = Gpg::Found::Nothing;

    AppExit& dialog = OpenQuitDialog();
    dialog.StartRoutine(dialog.IEnumBtn_Yes());
    Run(seconds - 0.9f);
    EXPECT_FALSE(game->engine.device->QuitAsked());
    Run(3);
    EXPECT_TRUE(game->engine.device->QuitAsked());
  }
}

TEST_F(NoticesTest, MessagesFromTheMakersAreNoted) {
  Frames(1);
  game->engine.device->PushReceived("news");
  EXPECT_TRUE(Log::Holds("Received a new message from:news"));
}

TEST_F(NoticesTest, QuitDialogAndToastSpeakEveryLanguage) {
  for (int language = 1; language <= 4; language++) {
    Data().MyProfileData.Language() = language;
    OpenQuitDialog();
    AndroidToast::I().ShowToastMessage(CommonScr::Get_Language_Data(5887), ToastLength::Short);
    Run(0.5f);
    for (std::string label : {"Season", "Desc", "Btn_Yes/Text", "Btn_No/Text"})
      EXPECT_EQ(Read("AppExit/Windows/Frame/" + label).find("null"), std::string::npos) << label;
    Shot("quit-" + std::to_string(language));
    // With the half second above this makes 2.5 s, enough for a short toast to end, so that the
    // next language's toast doesn't wait behind it.
    Run(2);
  }
}
