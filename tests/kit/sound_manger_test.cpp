/*
 * Checks the sound manager through the names of its players: a sound or a piece of music is a
 * child named after its key, under one parent for sounds and another for music. The tests start
 * and stop sounds, let time run and compare the lists of names. Switches in the player's profile
 * and scripted random numbers steer what is heard.
 */
#include "kit/sound_manger.hpp"
#include "app_shell/knob_sprite_ani.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/sound/sound_player.hpp"
#include "engine/widgets/sprite.hpp"
#include "game_test.hpp"

namespace {

using Keys = std::vector<std::string>;

class SoundTest : public GameTest {
 protected:
  // Asks for the instance at every call, because Restart replaces the manager along with the game.
  SoundManger& Sounds() { return *SoundManger::instance; }
  Keys Playing() { return Names(*Sounds().Tr_Sound_tr); }
  Keys Music() { return Names(*Sounds().Tr_Bgm2_tr); }

 private:
  // Keeps the order of the children and repeats a name for each further player, so doubled sounds
  // can be counted.
  static Keys Names(Object& players) {
    Keys keys;
    players.EachChild([&](Object& player) { keys.push_back(player.Name()); });
    return keys;
  }
};

}  // namespace

TEST_F(SoundTest, EachSwitchMutesItsOwnSounds) {
  Profile().BiteSound() = 0;
  Sounds().SoundPlay(32, 1, false, false);
  Sounds().SoundPlay(11, 1, false, false);
  EXPECT_EQ(Playing(), Keys{"11"});

  Sounds().SoundAllClear();
  Profile().System_Sound = 0;
  Sounds().SoundPlay(11, 1, false, false);
  Sounds().SoundPlayOne(41, 1, true, false);
  Sounds().BgmPlay(lobby_music, 1);
  EXPECT_EQ(Playing(), Keys{});
  EXPECT_EQ(Music(), Keys{"2"});

  // This switch keeps new music from starting but leaves the lobby's running. The switch for
  // landing, further down, ends the old music and starts none.
  Profile().System_Bgm = 0;
  Sounds().BgmPlay(map_music, 1);
  EXPECT_EQ(Music(), Keys{"2"}) << "what plays goes on";

  Profile().System_Bgm = 1;
  Profile().LandingSound() = 0;
  Sounds().BgmPlay(fight_music, 1);
  EXPECT_EQ(Music(), Keys{});
}

TEST_F(SoundTest, TheSameSoundPlaysTwiceOrOnceAsAsked) {
  Sounds().SoundPlay(11, 1, false, false);
  Sounds().SoundPlay(11, 1, false, false);
  Sounds().SoundPlayOne(66, 1, false, false);
  Sounds().SoundPlayOne(66, 1, false, false);
  EXPECT_EQ(Playing(), (Keys{"11", "11", "66"}));

  Sounds().SoundPlay(66, 1, false, true);
  // Two sounds 66 were started by now; one stop ends one of them and leaves the other.
  Sounds().SoundStop(66);
  EXPECT_EQ(Music(), Keys{});
  EXPECT_EQ(Playing(), (Keys{"11", "11", "66"}));
}

TEST_F(SoundTest, AnEndedSoundGoesThoughTheGameIsPaused) {
  // Game time stands still from here on, so the sounds have to end by the time that really passes.
  game->engine.time.scale = 0;
  float length = game->engine.sound.Length("067_last_seconds");
  EXPECT_NEAR(length, 10, 0.2f);
  Sounds().SoundPlay(67, 1, false, false);
  Sounds().SoundPlay(67, 1, true, false);
  // Sounds from SoundPlay stay about a second past their end: still there after 0.9 s, gone after
  // 1.1 s.
  Run(length + 0.9f);
  EXPECT_EQ(Playing().size(), 2u);
  Run(0.2f);
  EXPECT_EQ(Playing().size(), 1u) << "the one that loops stays";

  Sounds().SoundStop(67);
  // A sound from SoundPlayOne goes right at its end, within 0.1 s on either side.
  Sounds().SoundPlayOne(67, 1, false, false);
  Run(length - 0.1f);
  EXPECT_EQ(Playing(), Keys{"67"});
  Run(0.2f);
  EXPECT_EQ(Playing(), Keys{});
}

TEST_F(SoundTest, ABirdCallsNowAndThenOnTheMapUntilTheMusicStops) {
  // The first number is the wait for the first call, the second the wait for the next, which falls
  // into the 100 s after the music has stopped.
  game->engine.random.ScriptReals({100, 100});
  Sounds().BgmPlay(map_music, 1);
  EXPECT_EQ(Music(), Keys{"0"});
  Run(99.9f);
  EXPECT_EQ(Playing(), Keys{});
  Run(0.2f);
  ASSERT_EQ(Playing(), Keys{"5"});
  EXPECT_EQ(Sounds().Tr_Sound_tr->Child("5")->Get<SoundPlayer>()->Volume(), 0.3f);
  Run(10);
  Sounds().BgmStop();
  Run(100);
  EXPECT_EQ(Playing(), Keys{});
  EXPECT_EQ(Music(), Keys{});
}

TEST_F(SoundTest, AKeyWithoutAClipIsNamedInTheLogAndTheGameGoesOn) {
  Sounds().SoundPlay(5000, 1, false, false);
  EXPECT_TRUE(Log::Holds("SoundPlay : Sound_List.Count : 110 / Key : 5000"));
  // Within the list but without a clip. The three calls together log a single error, so asking
  // again for key 3 adds none.
  Sounds().SoundPlay(3, 1, false, false);
  Sounds().SoundPlay(3, 1, false, false);
  EXPECT_TRUE(Log::Holds("\"3\""));
  EXPECT_EQ(Log::ErrorCount(), 1);
  Run(1.1f);
  EXPECT_EQ(Playing(), Keys{});
}

TEST_F(SoundTest, ThereIsOneSoundManger) {
  Ref<SoundManger> first = SoundManger::instance;
  Ref<Object> second = game->engine.tree.Root().Add("another");
  Add<SoundManger>(*second);
  game->engine.tree.Begin(*second);
  // Begin removes the second manager at once, and the reference to its object turns empty.
  EXPECT_FALSE(second);
  Frames(2);
  EXPECT_EQ(SoundManger::instance, first);
  Restart();
  Sounds().SoundPlay(11, 1, false, false);
  EXPECT_EQ(Playing(), Keys{"11"});
}

TEST_F(SoundTest, SpritePicturesTakeTurns) {
  Object& flame = game->engine.tree.Root().Add("flame");
  auto& sprite = Add<Sprite>(flame);
  auto& animation = Add<KnobSpriteAni>(flame);
  animation.Configure("Sprite_List", "low high");
  animation.Configure("SpeedTime", "0.1");
  game->engine.tree.Begin(flame);
  std::string seen;
  for (int frame = 0; frame < 16; frame++) {
    Frames(1);
    // An empty picture adds no letter, so 16 frames give 13 letters: three frames show nothing,
    // then each picture stays for four.
    seen += sprite.Picture().substr(0, 1);
  }
  EXPECT_EQ(seen, "llllhhhhllllh");
}
