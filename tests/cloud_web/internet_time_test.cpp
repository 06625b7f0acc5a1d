/*
 * Checks that the game's clock follows the Date header of a web page and falls back on the
 * device's clock. The fixture gives the game a local server as its time page, a fixed device clock
 * and a time zone of its own. A test sets the answer, asks for the time or lets a minute pass, and
 * waits until TryTimeFlg falls before it reads the clock.
 */
#include "cloud_web/internet_time.hpp"

#include "game_test.hpp"
#include "kit/hold.hpp"
#include "rules/scene_answers.hpp"
#include "web_server.hpp"

namespace {

class InternetTimeTest : public GameTest {
 protected:
  InternetTimeTest() {
    // In TZ the sign is reversed: KST-9 lies nine hours ahead of GMT, so 13:24:31 GMT is expected
    // as 22:24:31.
    setenv("TZ", "KST-9", 1);
    tzset();
    game->engine.device->Clock = [] { return device_clock; };
    game->settings.web.time_page = server.Address();
    Answer("Fri, 25 Dec 2026 13:24:31 GMT");
  }
  ~InternetTimeTest() override {
    unsetenv("TZ");
    tzset();
  }

  // Any page tells the time, whatever else it says.
  void Answer(const std::string& date) {
    server.Put("/", "a long page", "503 Service Unavailable", "Date: " + date + "\r\n");
  }
  // Runs single frames until the request is over, since an answer from the server takes real time,
  // not game time.
  void AwaitAnswer() {
    while (InternetTime::instance->TryTimeFlg) Frames(1);
  }
  DateTime Clock() { return CommonScr::InterNetDateTime(); }

  static inline const DateTime device_clock{2020, 2, 2, 20, 20};
  WebServer server;
};

}  // namespace

TEST_F(InternetTimeTest, TheClockIsSetAtOnceAndThenAboutOnceAMinute) {
  CommonScr::GetInterNetDateTime();
  AwaitAnswer();
  EXPECT_EQ(Clock(), DateTime(2026, 12, 25, 22, 24, 31));

  Answer("Fri, 25 Dec 2026 13:25:31 GMT");
  // Two seconds short of the minute, the new answer must not have been fetched: the server still
  // counts one request.
  Run(58);
  EXPECT_EQ(Clock(), DateTime(2026, 12, 25, 22, 24, 31));
  EXPECT_EQ(server.Requests().size(), 1u);
  Run(2);
  AwaitAnswer();
  EXPECT_EQ(Clock(), DateTime(2026, 12, 25, 22, 25, 31));

  // Asking anew while an answer is awaited doesn't end it.
  CommonScr::GetInterNetDateTime();
  CommonScr::GetInterNetDateTime();
  AwaitAnswer();
  Answer("Fri, 25 Dec 2026 13:27:31 GMT");
  Run(60);
  AwaitAnswer();
  EXPECT_EQ(Clock(), DateTime(2026, 12, 25, 22, 27, 31));
}

TEST_F(InternetTimeTest, WithoutAnAnswerTheDevicesClockCounts) {
  for (const char* date : {"", "tomorrow", "Fri, 25 Dec 20260 13:24:31 GMT"}) {
    // A time that neither source would give, so that each round shows the clock being set anew.
    CommonScr::InterNetDateTime() = DateTime(2026, 1, 1);
    Answer(date);
    CommonScr::GetInterNetDateTime();
    AwaitAnswer();
    EXPECT_EQ(Clock(), device_clock) << date;
  }
  CommonScr::InterNetDateTime() = DateTime(2026, 1, 1);
  game->settings.web.time_page = "";
  Run(60);
  EXPECT_EQ(Clock(), device_clock);
}

TEST_F(InternetTimeTest, TheClockIsSetAtOnceWhenTheDeviceHasSleptButNotDuringAPause) {
  game->settings.web.time_page = "";
  DateTime now = device_clock;
  game->engine.device->Clock = [&now] { return now; };
  CommonScr::GetInterNetDateTime();
  // Moves the device's clock and tells whether the game's clock has caught up two frames later.
  const auto follows = [&](int seconds) {
    now = now.AddSeconds(seconds);
    Frames(2);
    return Clock() == now;
  };
  EXPECT_TRUE(follows(3600));
  EXPECT_FALSE(follows(50)) << "that is a long frame";
  EXPECT_TRUE(follows(-3600));
  Hold pause;
  pause.Time(0.01f);
  // The jump of an hour is passed over during the pause. The call with 0 seconds afterwards shows
  // that it is made up for without another jump.
  EXPECT_FALSE(follows(3600));
  pause.LetGo();
  EXPECT_TRUE(follows(0));
}

TEST_F(InternetTimeTest, TheClockWaitsForTheEndOfAFight) {
  struct Scene : Component, SceneAnswers {
    Scene() { AnswerAs(*this); }
    bool HoldsClock() const override { return fights; }
    bool fights = true;
  } scene;
  CommonScr::GetInterNetDateTime();
  Run(100);
  EXPECT_EQ(server.Requests().size(), 0u);
  // 100 seconds have passed without a request, yet the one asked for is not lost: it goes out as
  // soon as the scene lets go.
  scene.fights = false;
  Frames(1);
  AwaitAnswer();
  EXPECT_EQ(Clock(), DateTime(2026, 12, 25, 22, 24, 31));
}
