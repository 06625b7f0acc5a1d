/*
 * Checks a countdown label on a small layout of its own. The label reads the seconds left through
 * a function, so the test moves time by changing one variable.
 */
#include "kit/countdown.hpp"

#include "game_test.hpp"
#include "play.hpp"

using CountdownLabel = GameTest;

TEST_F(CountdownLabel, TellsOnceThatTheTimeIsOver) {
  WriteAsset("windows/Work.xml", R"(<label name="Time" is="Countdown" size="99 30"/>)");
  Restart();
  LoadPlayer();
  Object& screen = game->engine.tree.Root().Add("screen");
  screen.PutOnScreen();
  game->engine.Instance("windows/Work", screen);
  Object& host = screen.Part("Time");
  Countdown& time = *host.Get<Countdown>();
  int64_t left = 7200;
  int over = 0, less = 0;
  // The end starts the countdown anew while left is still 0; an end reported at every start would
  // push over past 1.
  std::function<void()> begin = [&] {
    time.To([&] { return left; }, [&] { over++, begin(); }, [&] { less++; });
  };
  begin();
  EXPECT_EQ(Read("Time"), "2h ");
  Frames(2);
  left = 3600;
  Frames(2);
  EXPECT_EQ(Read("Time"), "1h ");
  EXPECT_EQ(less, 1);
  host.Hide();
  left = 0;
  Frames(2);
  EXPECT_EQ(over, 0) << "nobody looks";
  host.Show();
  Frames(3);
  EXPECT_EQ(over, 1);
  EXPECT_EQ(Read("Time"), "");
}
