/*
 * Tells numbers through a Signal<int> to listeners that sit on objects of the scene, and compares
 * what each has heard. Hearer makes a listener and signs it up; the hook then lets a test change
 * the listeners in the middle of a round.
 */
#include "engine/scene/signal.hpp"

#include "engine/scene/component.hpp"
#include "engine_test.hpp"

namespace {

struct Listener : Component {
  void Hear(int news) {
    heard.push_back(news);
    if (then) then(news);
  }
  void Count() { count++; }
  std::vector<int> heard;
  int count = 0;
  std::function<void(int)> then;
};

class SignalTest : public EngineTest {
 protected:
  Listener& Hearer(const char* name) {
    auto& listener = Make<Listener>(name, Root());
    level_reached.Reach(listener, &Listener::Hear);
    return listener;
  }
  Signal<int> level_reached;
};

}  // namespace

TEST_F(SignalTest, ReachesEveryListenerUntilItIsGone) {
  Listener &shown = Hearer("shown"), &hidden = Hearer("hidden"), &gone = Hearer("gone");
  // The same listener signs up a second time with another method, and Count takes no number though
  // the signal carries one.
  level_reached.Reach(shown, &Listener::Count);
  hidden.Host().Hide();
  level_reached.Tell(2);
  EXPECT_EQ(gone.heard, std::vector{2});
  gone.Host().Destroy();
  Frames(1);
  level_reached.Tell(3);
  EXPECT_EQ(shown.heard, (std::vector{2, 3}));
  EXPECT_EQ(shown.count, 2);
  EXPECT_EQ(hidden.heard, (std::vector{2, 3}));
  EXPECT_EQ(Log::ErrorCount(), 0);
}

TEST_F(SignalTest, ListenersComeAndGoWhileTheNewsGoesRound) {
  Listener &first = Hearer("first"), &second = Hearer("second"), &third = Hearer("third");
  Listener* late = nullptr;
  first.then = [&](int) {
    second.Host().Destroy();
    first.Host().Destroy();
    for (int i = 0; i < 100; i++) late = &Hearer("late");
  };
  third.then = [&](int news) {
    // The inner round runs to its end inside the outer one. This listener throws in both, which
    // makes the two errors below.
    if (news < 9) level_reached.Tell(9);
    throw Failure("a slip");
  };
  level_reached.Tell(4);
  EXPECT_EQ(first.heard, std::vector{4});
  EXPECT_TRUE(second.heard.empty());
  EXPECT_EQ(third.heard, (std::vector{4, 9}));
  // It joined during the round of 4, so 9 is the first it hears.
  EXPECT_EQ(late->heard, std::vector{9});
  EXPECT_EQ(Log::ErrorCount(), 2);
  EXPECT_TRUE(Log::Holds("signal_test.cpp"));
}
