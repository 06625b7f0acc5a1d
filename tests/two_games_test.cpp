/*
 * Ends a game while a fight, a toast and music are under way, then starts another in the same
 * process and looks for traces of the first. Fight supplies what still runs at the end: an answer
 * to the scene's questions, a listener and an endless routine. The test also leaves odd values in
 * the data and the time scale, so that one that outlives its game shows in the next.
 */
#include "app_shell/android_arlam.hpp"
#include "cloud_web/gpg.hpp"
#include "cloud_web/internet_time.hpp"
#include "cloud_web/web_data.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "game_test.hpp"
#include "kit/android_toast.hpp"
#include "kit/sound_manger.hpp"
#include "rules/scene_answers.hpp"

namespace {

// A scene in which the player fights a fish when the game ends.
class Fight : public Component, public SceneAnswers {
 public:
  void Created() override {
    AnswerAs(*this);
    // The second game tells this news too; a link that outlived its component would fail the test
    // there.
    News::instance->badges_changed.Reach(*this, [] { ADD_FAILURE() << "the scene is gone"; });
    StartRoutine(IEnum_Pull());
  }
  bool IsFighting() const override { return true; }

 private:
  Routine IEnum_Pull() {
    Busy pulling(pulls_);
    // Never ends by itself, so the routine is still waiting here when the game is torn down.
    for (;;) co_await NextFrame();
  }
  bool pulls_ = false;
};

}  // namespace

TEST_F(GameTest, EndsInTheMiddleOfAllAndLeavesNothingToTheNext) {
  LoadEverything();
  Object& lake = game->engine.tree.Root().Add("lake");
  lake.Attach(std::make_unique<Fight>());
  game->engine.tree.Begin(lake);
  AndroidToast::I().ShowToastMessage("The line is strained", ToastLength::Long);
  SoundManger::instance->BgmPlay(fishing_music, 1);
  game->news.game_changed.Tell();
  SaveData::instance->ChallengeIndex = 3;
  DefineData::instance->DebugPlay = 1;
  CommonScr::ServerGameOpt().Server_Opt[1] = 7;
  CommonScr::Set_TimeScale(0.01f);
  Frames(3);
  EXPECT_TRUE(CommonScr::Scene().IsFighting());

  // Checked before Restart, which could hide a leftover instance behind a new one.
  game.reset();
  EXPECT_FALSE(DataTable::instance || AndroidToast::instance || SoundManger::instance ||
               Gpg::instance || WebData::instance || InternetTime::instance ||
               AndroidArlam::instance || Settings::instance || GameState::instance ||
               SaveData::instance || DefineData::instance || News::instance || SceneNews::instance);

  Restart();
  EXPECT_FALSE(CommonScr::Scene().IsFighting());
  game->news.badges_changed.Tell();
  EXPECT_EQ(SaveData::instance->ChallengeIndex, 0);
  EXPECT_EQ(DefineData::instance->DebugPlay, 0);
  EXPECT_EQ(CommonScr::Get_GameServerData(1), 0);
  EXPECT_EQ(CommonScr::Get_TimeScale(), 0);
  Frames(3);
  EXPECT_EQ(Log::ErrorCount(), 0);
}
