// The size records of a catch, and what shows that it beats them.
#include "catch_results/ui_result_windows.hpp"
#include "cloud_web/web_data.hpp"
#include "competitions/contest.hpp"
#include "data/data_table.hpp"
#include "data/name_and_value.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "rules/catch_worth.hpp"
#include "rules/counters.hpp"
#include "rules/size_records.hpp"

namespace {

constexpr int thud = 34;

}  // namespace

// Starts the effects side by side and returns at once, with the seconds that the caller should
// leave them before it covers or replaces them. Without a record that is 0.
float UI_ResultWindows::Set_RecordInfo() {
  const float size = Fish_Data.FishSize;
  const int kind = Data().S_T_Fish_Data.At(Fish_Data.FishKey).RecordTabel_FishType;
  if (const auto contest = Contest::Now()) contest->ShowCaught(Fish_Data);
  if (gains.leads_contest) StartRoutine(RallyEffectMark());
  // With nothing to compare against, both lines show the size of this very fish.
  if (!gains.records) {
    Set_RecordWindows(size, size);
    return 0;
  }
  const CatchWorth::Records& after = *gains.records;
  Set_RecordWindows(after.spot, CommonScr::Get_RecordTable_MyFishMaxSize(kind));
  if (!after.Any()) return 0;

  if (after.first) StartRoutine(Set_NewFish_Effect());
  if (after.own_best) StartRoutine(Set_MaxMySize_Effect());
  // A first catch has its gold told by Set_NewFish_Effect, so this one must leave it out, or the
  // same record_gold would be told twice.
  StartRoutine(Set_MaxFishSize_Effect(!after.first));
  // An own best outweighs a best of the spot, and a first catch comes on top: first and own best
  // give 2 + 2.5 = 4.5, a best of the spot alone gives 2.
  return (after.first ? 2 : 0) + (after.own_best ? 2.5f : after.spot_best ? 2 : 0);
}

void UI_ResultWindows::Set_RecordWindows(float spot, float mine) {
  Part("Records").Show();
  Write("Records/Spot/Text", 5165);
  Write("Records/Mine/Text", 5166);
  Write("Records/Spot/Size", CommonScr::Centimetres(spot));
  Write("Records/Mine/Size", CommonScr::Centimetres(mine));
}

// A bonus slides in beside the photo.
void UI_ResultWindows::ShowBonus(int text, int gold) {
  Part("Bonus").Show();
  Write("Bonus/Text", CommonScr::NameAndValue(text, ""));
  Write("Bonus/Count", Text::Grouped(int64_t(gold)));
}

// Takes about two seconds, one of waiting and ten coins at 0.1 each, which is what Set_RecordInfo
// counts for a first catch. Change the two together.
Routine UI_ResultWindows::Set_NewFish_Effect() {
  constexpr int fanfare = 9, bonus = 18, coins = 10;
  co_await Seconds(1);
  PlaySound(fanfare);
  Part("Card/New").Show();
  Part<Particles>("Card/Succes_effect").Emit(true);
  if (gains.record_gold > 0) {
    ShowBonus(5653, gains.record_gold);
    PlaySound(bonus);
  }
  for (int coin = 1; coin <= coins; coin++) {
    FlyCoin();
    // The gold is booked already; this lets the counter show it while the coins are under way. It
    // must happen in one round only, or the counter would be told the sum ten times.
    if (coin == 2) CommonScr::TellEarned({PriceType::Gold, gains.record_gold});
    co_await Seconds(0.1f);
  }
  PlaySound(thud);
  Part<Particles>("Card/Succes_effect").Emit(false);
}

// From the sticker to the gold's counter.
void UI_ResultWindows::FlyCoin() {
  constexpr float scale = 0.342f, flight = 0.6f;
  constexpr Vec3 counter{529, 435, 0};
  const auto coin = TheEngine().Instance("Prefabs/GoldImg", Part("Card/GoldEffect"));
  if (!coin) return;
  coin->SetScale(scale);
  // The callback holds its own reference to the coin, because this method has long returned when
  // the flight ends.
  TheEngine().tweens.Position(*coin, counter, flight, Ease::InOut,
                              {.arrived = [coin] { coin->Destroy(); }});
}

Routine UI_ResultWindows::Set_MaxFishSize_Effect(bool f_GoldFlg) {
  constexpr int stamp = 33, bonus = 20, paid = 32;
  // In the tutorial neither the sticker nor the gold is shown.
  if (The<FishingPlay>()->TutorialGameFlg) co_return;
  co_await Seconds(1);
  PlaySound(stamp);
  Part("Card/Record").Show();
  Part<Particles>("Card/Record_effect").Emit(true);
  TheEngine().tweens.Play(Part("Records/Spot/Size"));
  PlaySound(thud);
  co_await Seconds(1);
  Part<Particles>("Card/Record_effect").Emit(false);
  // The sticker is for every record, what follows only for one whose gold is not told elsewhere.
  if (!f_GoldFlg) co_return;
  ShowBonus(5315, gains.record_gold);
  PlaySound(bonus);
  co_await Seconds(1);
  // Told a second after the bonus has come in, so that the player sees the amount before the
  // counter moves.
  CommonScr::TellEarned({PriceType::Gold, gains.record_gold});
  PlaySound(paid);
}

Routine UI_ResultWindows::Set_MaxMySize_Effect() {
  co_await Seconds(0.5f);
  TheEngine().tweens.Play(Part("Records/Mine/Size"));
}

Routine UI_ResultWindows::RallyEffectMark() {
  Part("Card/Rally").Show();
  // Set_MaxFishSize_Effect uses the same emitter and may run at the same time, so a change to its
  // part or its timing concerns both.
  Part<Particles>("Card/Record_effect").Emit(true);
  co_await Seconds(0.5f);
  PlaySound(thud);
  co_await Seconds(4);
  Part<Particles>("Card/Record_effect").Emit(false);
}

// Takes the holder's percentage. From 0 down the beginner's panel replaces the holder's, and the
// rest is skipped.
void UI_ResultWindows::EventUserInfo(int f_Valum) {
  Part("Holder").Show(f_Valum > 0);
  Part("Beginner").Show(f_Valum <= 0);
  if (f_Valum <= 0) return;
  // Only the first place names the percentage in its text; the second and the third have fixed
  // ones. Place 0 leaves medal and text as they are.
  if (const int place = CatchWorth::HolderPlace(f_Valum)) {
    Part<Sprite>("Holder/Medal").SetPicture("Rank_" + std::to_string(place));
    Write("Holder/Text",
          place == 1   ? "[FD06F0]" + CommonScr::Get_Language_Data(5698, std::to_string(f_Valum))
          : place == 2 ? "[14F112]" + CommonScr::Get_Language_Data(5828)
                       : "[FFE000]" + CommonScr::Get_Language_Data(5830));
  }
  const int first_in = CommonScr::Get_UserFishEventID_Number();
  // The spot is looked up only for a number above 0. Otherwise the seasons stay at 0, which hides
  // their badge.
  const int seasons = first_in > 0 ? WebData::instance->UserFishzie.Spots[first_in].SeasonCount : 0;
  Part("Holder/Season").Show(seasons > 0);
  Write("Holder/Season/Count", "x" + std::to_string(seasons));
}
