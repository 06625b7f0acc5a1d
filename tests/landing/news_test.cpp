/*
 * Checks the strip of news at the water: when a line appears, which random draws choose it, how a
 * reported record changes the stored one, and that under a Korean locale the text comes from
 * WebData. The fixture enters the water once and lets minutes pass quickly. Random numbers are
 * scripted before the time runs in which the news falls due, because they are drawn then.
 */
#include "cloud_web/web_data.hpp"
#include "engine/engine.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "landing/ui_fishing_message.hpp"

namespace {

const std::string line = "UI_FishingMessage/Windows/Strip/Line/Text";

class Korean : public Computer {
 public:
  std::string Locale() const override { return "ko_KR"; }
};

class NewsLine : public AtTheWater {
 protected:
  NewsLine() { Enter(); }
  void AwaitNews(float seconds) {
    The<UI_FishingMessage>()->OpenWindows(true);
    RunQuietly(seconds);
  }
  // Nothing else happens at the water meanwhile, and it is soon over.
  void RunQuietly(float seconds) {
    // Run gets the time divided by the scale, so 299 seconds of game time need about 8.5 of
    // running. The scale goes back to 1 afterwards, or later calls of Run would be hurried as
    // well.
    constexpr float faster = 35;
    The<FishingMain>()->FishingMode = Struct_FishingMode::None;
    game->engine.time.scale = faster;
    Run(seconds / faster);
    game->engine.time.scale = 1;
  }
};

}  // namespace

TEST_F(NewsLine, PassEveryFiveMinutesHoweverManyFightsCameBetween) {
  auto& news = *The<UI_FishingMessage>();
  for (int fight = 0; fight < 5; fight++) {
    news.OpenWindows(false);
    Run(1);
    news.OpenWindows(true);
    // Five rounds of 1 and 59 seconds reach just the edge of five minutes. Had closing the window
    // started the wait afresh, the 6 seconds below would not be enough.
    RunQuietly(59);
  }
  EXPECT_EQ(Read(line), "");
  game->engine.random.ScriptInts({99});
  RunQuietly(6);
  EXPECT_EQ(Read(line), "The next area champion could be you!");
  Run(5);
  Shot("news");
  // A fight cuts it off; the next one comes all the same.
  news.OpenWindows(false);
  Run(1);
  // By now the last line came more than 300 seconds ago, and still the strip must be empty: the
  // wait does not count from the moment that line came.
  AwaitNews(299);
  EXPECT_EQ(Read(line), "");
  game->engine.random.ScriptInts({10, 2});
  RunQuietly(2);
  EXPECT_EQ(Read(line), "How about [FFEE00]Willow River[-] for your next trip?");
}

TEST_F(NewsLine, TellOfRecordsThatSomebodyMightHaveMade) {
  const int willow = 2, key = 70141;
  const int kind = Data().S_T_Fish_Data.At(key).RecordTabel_FishType;
  auto& record = Data().MyRecordFishSize_Data[willow].LocalStage[kind];
  record.FishSize = 5;
  record.MySize = 4;
  const float size = Data().S_T_Fish_Data.At(key).MaxSize2 * 0.9f;
  // The first number picks the sort of news: 0 gives a record, as 10 gives a tip for an area and
  // 99 the champion line in the test above. Area and fish key follow.
  game->engine.random.ScriptInts({0, willow, key, 1, 2});
  game->engine.random.ScriptReals({size});
  AwaitNews(301);
  EXPECT_EQ(Read(line).find("News from [FFEE00]Willow River B[-]"), 0u) << Read(line);
  EXPECT_EQ(record.FishSize, size);
  EXPECT_EQ(record.MySize, 4);

  // Not every key of the third area is a fish.
  game->engine.random.ScriptInts({0, 3, 70220});
  Log::Clear();
  AwaitNews(301);
  EXPECT_EQ(Read(line), "");
  EXPECT_EQ(Log::ErrorCount(), 0);
}

TEST_F(NewsLine, InKoreaComeFromTheServerWhateverItCounts) {
  game->engine.device = std::make_unique<Korean>();
  // Count claims five messages where the list holds one, and later none. The choice has to keep to
  // what the list really holds.
  WebData::instance->GameServerMsg = {.Count = 5, .Message = {"one"}};
  AwaitNews(301);
  EXPECT_EQ(Read(line), "one");
  WebData::instance->GameServerMsg = {.Count = 5, .Message = {}};
  AwaitNews(301);
  EXPECT_EQ(Read(line), "");
}
