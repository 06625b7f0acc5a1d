/*
 * Checks weather at the water by stepping the game through set amounts of time. A test sets a
 * cause, such as the hour, the fishing mode or a shown weather object, lets frames pass, and looks
 * for the effect in the scene tree or among the sounds. A sound counts as playing while a child
 * named after its key exists.
 */
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/stage_time_manager.hpp"
#include "kit/sound_manger.hpp"

namespace {

class WeatherAtTheWater : public AtTheWater {
 protected:
  Object& Stage(const std::string& part) {
    return game->engine.tree.Find("Stage_Raid")->Part(part);
  }
  bool Sounds(int key) {
    return bool(SoundManger::instance->Tr_Sound_tr->Child(std::to_string(key)));
  }
};

}  // namespace

TEST_F(WeatherAtTheWater, FirefliesDanceAtNightUntilAFishBites) {
  Enter();
  auto dance = [&] {
    Frames(2);
    return bool(game->engine.tree.Find("FireFly/Windows"));
  };
  EXPECT_FALSE(dance());
  The<StageTimeManager>()->DayTime = The<StageTimeManager>()->Time_Night;
  EXPECT_TRUE(dance());
  Object& one = *game->engine.tree.Find("FireFly/Windows")->ChildAt(0);
  Vec3 before = one.Position();
  Run(1);
  EXPECT_NE(one.Position(), before);
  The<FishingMain>()->SetFishingMode(Struct_FishingMode::Landing);
  EXPECT_FALSE(dance());
}

TEST_F(WeatherAtTheWater, LightningStrikesNowAndThen) {
  Enter(Data().RaidStageNumber);
  // The first thunder comes after 20 s; no chance of the nearer lightning holds.
  game->engine.random.ScriptInts({20, 25, 50, 75, 40, 15});
  Stage("Thunder").Show();
  // Stops just short of the scripted 20 s, so the next 0.1 s has to bring sound and flash
  // together.
  Run(19.9f);
  EXPECT_FALSE(Sounds(40));
  Run(0.1f);
  EXPECT_TRUE(Sounds(40));
  EXPECT_TRUE(Stage("Thunder/Thunder2").Shown());
  EXPECT_FALSE(Stage("Thunder/Thunder1").Shown());
  Run(1);
  EXPECT_FALSE(Stage("Thunder/Thunder2").Shown());
}

TEST_F(WeatherAtTheWater, RainIsHeardInsteadOfMusic) {
  Enter(Data().RaidStageNumber);
  // Music has to be playing first, or its absence after the rain starts would prove nothing.
  SoundManger::instance->BgmPlay(fishing_music, 1);
  EXPECT_TRUE(SoundManger::instance->Tr_Bgm2_tr->ChildAt(0));
  Stage("Weather_Rain1").Show();
  Frames(1);
  EXPECT_TRUE(Sounds(41));
  EXPECT_FALSE(SoundManger::instance->Tr_Bgm2_tr->ChildAt(0));
}
