/*
 * Plays rounds of a rally at the water against rivals and a clock that the tests set themselves:
 * the list of ranks, the photo of a catch, a lost fish and the end of the round. Enter loads the
 * data, sets the clock to 8:10, joins the first game of a kind, puts the given rivals in its field
 * and only then goes to the water. Catch takes one fish from the landing to its release, and ItIs
 * moves the clock within the hour, with 8:59 used to bring a round to its end.
 */
#include "catch_results/catch_fixture.hpp"
#include "competitions/ui_rally_fish_windows.hpp"
#include "competitions/ui_rally_result_windows.hpp"
#include "data/define_data.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_pause.hpp"
#include "kit/labels.hpp"
#include "landing/fish.hpp"
#include "landing/ui_retry_windows.hpp"
#include "rules/rallies.hpp"

using Mode = Struct_FishingMode;

namespace {

class RallyAtTheWater : public ACatch {
 protected:
  // The day's first game, ten minutes after its hour has begun.
  void Enter(EnumRallyType type, std::initializer_list<float> rivals) {
    LoadEverything();
    ItIs(10);
    CommonScr::EnterRally(type, 1);
    // Points into the rally's own field, which is emptied first so that only the given rivals are
    // ranked.
    field = &CommonScr::RallyField(type, 1);
    *field = {};
    for (float rival : rivals) {
      // Keys start at 1 and follow the order of the list.
      const int key = int(field->Count()) + 1;
      field->Set(key, {.Key = key, .Fish = rival});
    }
    AtTheWater::Enter(SaveData::instance->StageMapIndex, 2);
    Run(2.5f);
  }
  void ItIs(int minute) { CommonScr::InterNetDateTime() = DateTime(year, month, day, 8, minute); }
  // A fish of the game's kind, from the photo to its release.
  void Catch(float size) {
    Land([size](Struct_Fish& fish) {
      fish.FishKey = 70041;
      fish.FishSize = size;
      fish.Exp = 0;  // a new level would lie over the buttons
    });
    // The list of ranks stays hidden while the catch is shown and is back after the release, as
    // the last check here asks.
    EXPECT_FALSE(Shows("UI_RallyFishWindows/Windows"));
    Watch();
    // Read before the buttons are tapped, while the card is still on the screen.
    leads = Shows(window + "Card/Rally");
    Tap(window + "Buttons/BtnLife");
    Run(0.3f);
    Tap(window + "Question/Windows/Frame/Btn_Yes");
    Run(0.3f);
    EXPECT_TRUE(Shows("UI_RallyFishWindows/Windows"));
  }
  FishingMain& Water() { return *The<FishingMain>(); }
  bool IsOver() { return The<UI_RallyResultWindows>()->OpenFlg; }
  const std::string ranks = "UI_RallyFishWindows/Windows/Bar/Ranks/";
  RallyRivals* field = nullptr;
  bool leads = false;
};

}  // namespace

TEST_F(RallyAtTheWater, ThePlayerClimbsTheListWithEachBetterFish) {
  Enter(EnumRallyType::BigFish, {0, 31.87f, 30.4f, 22});
  Cast(2);
  Run(2);
  Shot("rally-outside");
  EXPECT_EQ(Read(ranks + "1/Size"), "31.87cm");
  EXPECT_EQ(Read("Bar/Mine/Size"), "0.00cm");
  // Entered at 8:10, the round has 49 minutes left.
  EXPECT_EQ(Read("Bar/Time"), "00:49");
  // Against 31.87, 30.4 and 22, a fish of 25 beats one rival and comes third, 31.05 beats two and
  // comes second, and 40 beats them all. Only this last one makes the photo say that the player
  // leads.
  struct {
    float size;
    const char *place, *list;
    bool leads;
  } catches[] = {
      {25, "3rd", "3/Size", false}, {31.05f, "2nd", "2/Size", false}, {40, "1st", "1/Size", true}};
  for (const auto& caught : catches) {
    Catch(caught.size);
    Run(2.3f);
    Shot(std::string("rally-climbs-") + caught.place);
    EXPECT_EQ(Read("UI_RallyFishWindows/Windows/Climb/Text"), caught.place);
    EXPECT_EQ(Read(ranks + caught.list), CommonScr::Centimetres(caught.size));
    EXPECT_EQ(leads, caught.leads);
    // The news of the climb is up 2.3 seconds after the release and must have gone four seconds
    // later.
    Run(4);
    EXPECT_FALSE(Shows("UI_RallyFishWindows/Windows/Climb"));
  }
}

TEST_F(RallyAtTheWater, ThePhotoOfAnotherKindSaysThatItDoesntCount) {
  Enter(EnumRallyType::MaxCount, {0, 1});
  Cast(2);
  Run(3);
  EXPECT_EQ(Read("Bar/Mine/Text"), "This round");
  Shot("rally-most-fish");
  // The first fish is of the kind this game counts, the second isn't, and the note on the card may
  // appear for the second alone.
  for (auto [fish, counts] : {std::pair{70041, true}, {70044, false}}) {
    Land([fish](Struct_Fish& caught) { caught.FishKey = fish; });
    EXPECT_EQ(Shows(window + "Card/NotCounted"), !counts) << fish;
    Run(2);
    Shot("rally-catch-" + std::to_string(fish));
    // Leaves the result without choosing a button, so that the next fish can be landed.
    Water().SetFishingMode(Mode::Watching);
  }
}

TEST_F(RallyAtTheWater, WhoLosesAFishLearnsWhatThereIsToBeat) {
  Enter(EnumRallyType::BigFish, {0, 20.5f});
  Cast(1);
  Water().BobPoint_Index = 1;
  The<Fishing_Rod_Landing>()->CreateFishData(1, false);
  Water().SetFishingMode(Mode::Landing);
  EXPECT_FALSE(Shows("UI_RallyFishWindows/Windows"));
  // A limit equal to the fish's health allows another try, which opens the window that names the
  // size to beat.
  The<Fishing_Rod_Landing>()->Fish_Data.RetryMinHp = The<Fish>()->CurrentHp;
  Water().SetFishingMode(Mode::Fail);
  Run(5.5f);
  EXPECT_EQ(Read("UI_RetryWindows/Windows/Frame/Rally"),
            "[8AFB00]Crucian Carp to beat: [-]20.50cm");
}

TEST_F(RallyAtTheWater, ARoundEndsBetweenFightsAndMenusAndStaysOver) {
  Enter(EnumRallyType::MaxCount, {0, 1, 2});
  Equip();
  Tap("CastingPoint/1");
  Run(1.5f);
  // The second rod is sent off by setting the mode directly, and the menu opens while it is on its
  // way. The round's time then runs out behind the menu and may end the round only once that is
  // closed.
  Water().CastingPoint_Index = 2;
  Water().SetFishingMode(Mode::Casting);
  Tap("Menu/Btn_Pause");
  ItIs(59);
  Run(1);
  EXPECT_FALSE(IsOver());
  The<UI_Pause>()->OpenWindows(false);
  Run(2);
  EXPECT_TRUE(IsOver());
  // Time for the second rod to arrive, which must not turn the mode back from EndRally to fishing.
  Run(3);
  EXPECT_EQ(Water().FishingMode, Mode::EndRally) << "the second rod has arrived";
  // The best rival has two fish, and the player has caught none.
  EXPECT_EQ(Read("Steps/1/Size"), "2 fish");
  EXPECT_EQ(Read("UI_RallyResultWindows/Windows/Frame/GoesOn"),
            "Next round at 9:00: your fee covers it.");
  Shot("rally-end");
}

TEST_F(RallyAtTheWater, AutomaticFishingEndsWithTheRoundToo) {
  Enter(EnumRallyType::BigFish, {0, 20.5f});
  Equip();
  for (int place = 3; place <= 6; place++) Mount(place, FirstItem(FishItemType::Rod));
  The<UI_AutoPlay>()->AutoOption.AutoPlay = true;
  The<UI_AutoPlay>()->OpenOptionWindows(false);
  Run(6);
  ItIs(59);
  // Long enough for a fight that automatic fishing may have begun to finish, as a round doesn't
  // end in the middle of one.
  Run(30);
  EXPECT_TRUE(IsOver());
  EXPECT_EQ(Water().FishingMode, Mode::EndRally);
  Shot("rally-auto");
}

TEST_F(RallyAtTheWater, ForDevelopersItEndsWhenTheySaySo) {
  // With this switch the clock alone no longer ends the round: at 8:59 it goes on, and the button
  // in the bar ends it at once.
  DefineData::instance->DebugRally = 1;
  Enter(EnumRallyType::BigFish, {0, 20.5f});
  ItIs(59);
  Run(1);
  EXPECT_FALSE(IsOver());
  Tap("UI_RallyFishWindows/Windows/Bar/Btn_DebugEnd");
  EXPECT_TRUE(IsOver());
}
