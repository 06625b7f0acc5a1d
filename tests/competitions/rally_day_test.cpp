/*
 * Plays both contests through, from the lobby menu to the collected prize, on a clock that follows
 * the game's own running time. The fixture mounts rods, sets level, gold and hour, and then loads
 * the lobby. In the test ItIs jumps the clock between stages, PlayUntil lets the newcomer act
 * until something has happened, and OpenGames leaves in page the window path that later taps
 * extend. Errors logged on the way fail the test at its end.
 */
#include "competitions/ui_rally_windows.hpp"
#include "data/save_data.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "rules/badges.hpp"
#include "rules/rallies.hpp"
#include "tutorial/newcomer.hpp"

namespace {

using enum EnumRallyType;

// Somebody who spends a day with the contests, by taps alone, while the clock runs.
class RallyDay : public AtTheWater {
 protected:
  RallyDay() {
    ComeFromTheStart();
    LoadPlayer();
    for (int place = 1; place <= 2; place++) Mount(place, FirstItem(FishItemType::Rod));
    Equip(1000);
    Data().MyProfileData.Level = 12;
    Data().MyProfileData.Gold = 1000;
    // Must be in place before ItIs, which calls it to fill the stored time.
    game->engine.device->Clock = [this] {
      return morning.AddSeconds(int64_t(game->engine.time.real));
    };
    ItIs(8, 0);
    game->engine.scenes.Load("Lobby");
    Run(1);
    Log::Clear();  // the tables were read twice
  }
  void ItIs(int hour, int minute) {
    // The seconds already run are taken off because Clock adds them again: with 600 seconds gone,
    // ItIs(8, 10) puts morning at 8:00 and Clock reads 8:10.
    morning = DateTime(year, month, day, hour, minute).AddSeconds(-int64_t(game->engine.time.real));
    CommonScr::InterNetDateTime() = game->engine.device->Clock();
  }
  const std::string& Scene() { return game->engine.scenes.Active(); }
  void ArriveAt(const std::string& scene) {
    for (int tenth = 0; tenth < 100 && Scene() != scene; tenth++) Run(0.1f);
    ASSERT_EQ(Scene(), scene);
    Run(1);
  }
  template <class Condition>
  void PlayUntil(Condition condition) {
    // Gives up after 2400 quarter seconds, ten minutes of play. A failed ASSERT leaves this helper
    // but not the test that called it.
    for (int moment = 0; moment < 2400 && !condition(); moment++) {
      newcomer.Act();
      Run(0.25f);
    }
    ASSERT_TRUE(condition());
  }
  void OpenGames(EnumRallyType type) {
    const bool by_size = type == BigFish;
    page = by_size ? "UI_BigFishRally/Windows/" : "UI_MaxCountRally/Windows/";
    Tap("UI_Menu/SideMenu/Ways/Btn_Rally");
    Run(0.3f);
    Tap(std::string("UI_LobbyRally/Windows/Frame/") + (by_size ? "BigFish" : "MaxCount") +
        "/Btn_In");
    Tap(page + "Lobby/Groups/5/Button");
    EXPECT_FALSE(Shows(page + "Game")) << "not the player's group";
    Tap(page + "Lobby/Groups/2/Button");
  }
  DateTime morning;
  Newcomer newcomer;
  std::string page;
};

}  // namespace

TEST_F(RallyDay, LeadsFromTheDoorThroughTheContestToThePrize) {
  for (EnumRallyType type : {BigFish, MaxCount}) {
    const auto& profile = Data().MyProfileData;
    const int fee = CommonScr::RallyOf(type, 1).Cost;
    const int64_t before = profile.Gold;
    ItIs(8, 10);
    OpenGames(type);
    Tap(page + "Game/Games/1/Btn_InGame");
    Run(0.4f);
    Tap(page + "Question/Windows/Frame/Btn_Yes");
    EXPECT_EQ(profile.Gold, before - fee);
    ArriveAt("Fishing");

    const RallyRivals& field = CommonScr::RallyField(type, 1);
    PlayUntil([&] { return field.At(1).MyFish > 0; });
    const float result = field.At(1).MyFish;
    // From 8:10 the hour's end lies beyond the ten minutes that PlayUntil waits, so the clock
    // jumps close to it.
    ItIs(8, 57);
    PlayUntil([&] { return Scene() == "Lobby"; });
    Run(1);
    // The last minutes may better the result but must not lose it.
    EXPECT_GE(field.At(1).MyFish, result);

    ItIs(11, 0);
    CommonScr::AlarmPoint();
    EXPECT_TRUE(Shows("UI_Menu/SideMenu/Ways/Btn_Rally/Alarm")) << "a prize waits";
    OpenGames(type);
    Tap(page + "Game/Games/1/Btn_ResultView");
    Run(0.3f);
    const RallyReward prize = CommonScr::RallyPrize(type, 1);
    // Read anew, since the gold may have changed while fishing after the fee was paid.
    const int64_t fished = profile.Gold;
    Tap(std::string(type == BigFish ? "UI_BigFishRallyResulWindows_Lobby"
                                    : "UI_MaxCountResultWindows_Lobby") +
        "/Windows/Frame/Btn_Reward");
    EXPECT_EQ(profile.Gold, fished + prize.Count);
    The<UI_RallyWindows>()->OpenWindows(false);
    Run(0.3f);
    EXPECT_FALSE(Shows("UI_Menu/SideMenu/Ways/Btn_Rally/Alarm"));
  }
  for (const auto& line : Log::Lines())
    if (line.level == Log::Level::Error) ADD_FAILURE() << line.text;
}
