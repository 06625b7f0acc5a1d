/*
 * Shows how a rally stands while the player fishes, and ends the round when its time is up.
 * ModeChanged opens the bar at rest and closes it otherwise; each opening fills the texts and
 * ranks the player anew. While it is open, Update renews the time each frame and the ranking about
 * once a minute. The place shown last is kept in place_, so that the animation knows where the
 * player's frame comes from. EndGame closes the bar and hands over to the result window.
 */
#include "competitions/ui_rally_fish_windows.hpp"

#include "competitions/rally_fish.hpp"
#include "competitions/rally_texts.hpp"
#include "competitions/ui_rally_result_windows.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "fishing_scene/menu.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "rules/play_kind.hpp"
#include "rules/rallies.hpp"
#include "rules/struct_fish.hpp"

COMPONENT(UI_RallyFishWindows);

namespace {

const RallyRivals& Field() {
  const SaveData& played = *SaveData::instance;
  return CommonScr::RallyField(played.RallyType, played.RallyGameIndex);
}

}  // namespace

void UI_RallyFishWindows::Created() {
  OnPress("Bar/Btn_DebugEnd", &UI_RallyFishWindows::Btn_DebugEnd);
}

bool UI_RallyFishWindows::Runs() const {
  return CommonScr::Get_RallyStageFlg();
}

// In a fight there is no room for it.
void UI_RallyFishWindows::ModeChanged(Struct_FishingMode, Struct_FishingMode now) {
  using enum Struct_FishingMode;
  // The place at the start is taken silently, or the first list would celebrate it as a climb.
  if (now == Ready) place_ = CommonScr::RankRally(Field(), RallyRanks::Running).Place;
  const bool shows = AtRest(now) && now != Ready;  // the menus aren't there yet
  // A running animation would go on with its sounds and its medal while the bar is closed.
  if (!shows) ranking_.Stop();
  // Only a real change counts: opening an open bar again would fill it and restart the animation.
  if (shows != OpenFlg) OpenWindows(shows);
}

void UI_RallyFishWindows::Set_Windows() {
  constexpr int my_record = 5166, this_round = 51746;
  if (!Runs()) return;
  const SaveData& played = *SaveData::instance;
  Write("Bar/Mine/Text", played.RallyType == EnumRallyType::BigFish ? my_record : this_round);
  Write("Bar/Title", CommonScr::RallyGame(played.RallyType, played.RallyGameIndex).TitleNameID);
  Part<Sprite>("Bar/Fish").SetPicture(RallyFishPicture(played.RallyType, played.RallyGameIndex));
  Part("Bar/Btn_DebugEnd").Show(DefineData::instance->DebugRally);
  TimeManager();
  Ranking();
}

void UI_RallyFishWindows::Update() {
  if (!Runs() || !OpenFlg) return;
  TimeManager();
  RankingManager();
  // A round that is over waits here until MayEnd agrees. EndGame closes the bar, so the check at
  // the top keeps it from running again in the next frame.
  if (CommonScr::IsRallyRoundOver() && MayEnd()) EndGame();
}

void UI_RallyFishWindows::TimeManager() {
  constexpr Colour usual{255, 214, 102}, last_minutes{255, 107, 92};
  const int minutes = CommonScr::RallyMinutesLeft();
  // One digit gets a zero before it: 7 gives 00:07, and 12 gives 00:12.
  Write("Bar/Time", (minutes < 10 ? "00:0" : "00:") + std::to_string(minutes));
  Part<Label>("Bar/Time").SetColour(minutes > 5 ? usual : last_minutes);
}

void UI_RallyFishWindows::RankingManager() {
  constexpr float RankingMaxTime = 60;
  // Only time with the bar open counts, and Ranking sets it back to 0, so an opening also begins a
  // new minute.
  RankingTime += TheEngine().time.delta;
  if (RankingTime > RankingMaxTime) Ranking();
}

bool UI_RallyFishWindows::Counts(const Struct_Fish& fish) const {
  return CommonScr::CountsForRally(fish.FishKey);
}

bool UI_RallyFishWindows::Caught(const Struct_Fish& fish) {
  return CommonScr::CountRallyCatch(fish.FishKey, fish.FishSize);
}

std::string UI_RallyFishWindows::Standing() const {
  return RallyStanding();
}

void UI_RallyFishWindows::Ranking() {
  constexpr Colour own{255, 138, 60}, others{255, 255, 255};
  const EnumRallyType type = SaveData::instance->RallyType;
  const RallyRanking ranking = CommonScr::RankRally(Field(), RallyRanks::Running);
  for (int place = 1; place <= 3; place++) {
    Object& size = Part("Bar/Ranks/" + std::to_string(place) + "/Size");
    CommonScr::SetText(size, RallyResult(type, ranking.Best[place]));
    // Place is 0 for a player outside the first three, and then no row gets their colour.
    size.Get<Label>()->SetColour(place == ranking.Place ? own : others);
  }
  Write("Bar/Mine/Size", RallyResult(type, ranking.Mine));
  RankingTime = 0;
  ranking_.Stop();
  // The new place is stored at once, not at the end of the animation. One that is stopped midway
  // therefore doesn't show the same move again next time.
  StartRoutine(ranking_,
               IEnum_RankingAnimation(std::exchange(place_, ranking.Place), ranking.Place));
}

// The ranks come one by one. Then the player's frame moves to the place that is theirs now.
Routine UI_RallyFishWindows::IEnum_RankingAnimation(int before, int now) {
  constexpr int begins = 12;
  constexpr float pop_seconds = 0.2f, gap = 0.4f;
  PlaySound(begins);
  // A run that was stopped may have left the medal on the screen.
  Part("Climb").Hide();
  // The frame starts at the old place. A player who had none sees their own row instead.
  Part("Bar/Own").Show(before > 0);
  Part("Bar/Own").SetPosition(PlaceOf(before));
  Part("Bar/Mine").Show(before == 0);
  for (const auto& rank : Part("Bar/Ranks").Children()) rank->SetScale(0);
  co_await Seconds(gap);
  for (int place = 1; place <= 3; place++) {
    if (The<Menu>()->Menu_ItemFlg) PlaySound(tap_sound, 0.5f);
    TheEngine().tweens.Scale(Part("Bar/Ranks/" + std::to_string(place)), 1, pop_seconds);
    co_await Seconds(gap);
  }
  Part("Bar/Mine").Show(now == 0);
  Part("Bar/Own").Show(now > 0);
  if (now == before) co_return;
  TheEngine().tweens.Position(Part("Bar/Own"), PlaceOf(now), gap, Ease::InOut);
  // A lower number is better. From 3 to 1, or from no place to 3, the medal follows; from 1 to 2
  // the frame only moves, and when the place is lost the frame is hidden already.
  if (now == 0 || (before > 0 && now > before)) co_return;
  co_await Seconds(gap);
  PlaySound(done_sound);
  Part<Sprite>("Climb/Medal").SetPicture("Rank_" + std::to_string(now));
  // The texts for the places 1 to 3 are 5206 to 5208.
  Write("Climb/Text", 5205 + now);
  Part("Climb").Show();
  Part<Particles>("Climb/Effect").Emit(true);
  co_await Seconds(3);
  Part("Climb").Hide();
}

Vec3 UI_RallyFishWindows::PlaceOf(int place) const {
  // Place 0 is the player's own row below the list, from which the frame rises and to which it
  // returns.
  return place ? Part("Bar/Ranks/" + std::to_string(place)).Position()
               : Part("Bar/Mine").Position();
}

// Automatic fishing ends too, or it would use up its paid time before the podium.
void UI_RallyFishWindows::EndGame() {
  auto& automatic = *The<UI_AutoPlay>();
  // The options window is closed only if automatic fishing was on.
  if (std::exchange(automatic.AutoOption.AutoPlay, false)) automatic.OpenOptionWindows(false);
  OpenWindows(false);
  The<Menu>()->OpenMenu(false);
  The<UI_RallyResultWindows>()->OpenWindows(true);
  The<FishingPlay>()->SetFishingMode(Struct_FishingMode::EndRally);
}

void UI_RallyFishWindows::Btn_DebugEnd() {
  // The button passes over the round's time, but not over MayEnd.
  if (MayEnd()) EndGame();
}
