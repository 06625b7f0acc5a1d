/*
 * Shows what one catch has earned and runs the level bar to its new place. Show splits the gold
 * into a base and four bonuses, then marks the boosters spent and the day's event. The bar is a
 * separate step: RunToNewExperience starts from the value the bar still holds, so it must not have
 * been redrawn since the experience was booked. The run ends in ShowLevel, which sets bar and
 * texts by the profile.
 */
#include "catch_results/catch_earnings.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "kit/labels.hpp"
#include "kit/player_level.hpp"
#include "rules/bag.hpp"
#include "rules/catch_worth.hpp"
#include "rules/play_kind.hpp"
#include "rules/struct_fish.hpp"

COMPONENT(CatchEarnings);

namespace {

constexpr float faint = 0.4f;

// Of the booster that the fish was caught with. It may be off by now.
std::string BoosterIcon(const Struct_Fish& fish, FishBoosterType kind) {
  const auto* row = Data().S_T_FishBooster_Data.Find(fish.Boosters[static_cast<int>(kind)]);
  return row ? row->IconName : "";
}

}  // namespace

// The gold's parts are together what was paid, where that was half of it, too.
void CatchEarnings::Show(const Struct_Fish& fish, int gold, const CatchWorth::Terms& terms) {
  constexpr float seconds = 0.7f;
  Host().Show();
  CommonScr::CountNumbering(Part<Label>("Exp/Count"), seconds, 0, fish.Exp);
  ShowBonuses(Part("Exp"), BoosterIcon(fish, FishBoosterType::AddExp),
              {fish.BoosterExp, fish.SetExp, fish.PremiumExp, fish.ChPropretyExp});
  // Each bonus is cut to a whole number, put through Share and taken off the gold, so base and
  // bonuses add up to the sum paid. With 100 paid in full and bonuses of 20 and 10, the base is
  // 70. At half, 50 was paid, the bonuses are 10 and 5, and the base is 35.
  std::array bonuses{fish.BoosterRewardGold, fish.SetGold, fish.PremiumGold, fish.ChPropretyGold};
  for (float& bonus : bonuses) {
    const int paid = CatchWorth::Share(static_cast<int>(bonus), terms.half);
    bonus = static_cast<float>(paid);
    gold -= paid;
  }
  CommonScr::CountNumbering(Part<Label>("Gold/Count"), seconds, 0, gold);
  ShowBonuses(Part("Gold"), BoosterIcon(fish, FishBoosterType::AddGold), bonuses);
  ShowBoostersUsed(fish);
  ShowDayEvent(terms.exp_times);
}

void CatchEarnings::ShowLevel() {
  const int level = Profile().Level;
  CommonScr::SetText(Part("Level/Count"), "Lv" + std::to_string(level));
  ShowExperience(Part<Bar>("Level/Bar"), Part("Level/ExpText"));
}

void CatchEarnings::RunToNewExperience(bool level_gained) {
  const Bar& bar = Part<Bar>("Level/Bar");
  // Must be read before ShowLevel moves the bar to its new value. Without a new level, that call
  // serves to find the goal; with one, the bar runs to its end at 1 and the new level appears
  // afterwards.
  const float before = bar.Value();
  if (!level_gained) ShowLevel();
  StartRoutine(IEnum_FillBar(before, level_gained ? 1 : bar.Value()));
}

Routine CatchEarnings::IEnum_FillBar(float f_From, float f_To) {
  constexpr float seconds = 0.6f;
  Bar& bar = Part<Bar>("Level/Bar");
  // A frame of 0.06 seconds adds a tenth of the way. The loop ends without setting the full value,
  // which ShowLevel does after it.
  for (float part = 0; part < 1; part += TheEngine().time.real_delta / seconds) {
    bar.SetValue(f_From + (f_To - f_From) * part);
    co_await NextFrame();
  }
  ShowLevel();
}

void CatchEarnings::ShowBonuses(Object& earning, const std::string& icon,
                                std::array<float, 4> amounts) {
  constexpr const char* names[] = {"Booster", "Set", "Premium", "ChProperty"};
  for (size_t i = 0; i < amounts.size(); i++) {
    Object& bonus = earning.Part(names[i]);
    bonus.SetAlpha(amounts[i] > 0 ? 1 : faint);
    CommonScr::SetText(bonus.Part("Count"),
                       amounts[i] > 0 ? "+" + Text::Grouped(amounts[i], 0) : "0");
  }
  // Without a row for the booster there is no icon name, and the picture stays as it is.
  if (!icon.empty()) earning.Part<Sprite>("Booster/Icon").SetPicture(icon);
}

void CatchEarnings::ShowBoostersUsed(const Struct_Fish& fish) {
  constexpr float step = 50;
  const FishingMain& fishing = *The<FishingMain>();
  float at = 0;
  // The number goes up for every kind, shown or not, so each part belongs to one kind, while the
  // position moves only for icons shown. If just the first and third were spent, parts 1 and 3
  // stand at 0 and 50 with no gap.
  for (int number = 1; FishBoosterType kind : CommonScr::booster_order) {
    Object& icon = Part("Boosters").Part(std::to_string(number++));
    icon.Show(fishing.WasSpent(kind) && !fishing.TutorialGameFlg);
    if (!icon.Shown()) continue;
    icon.Get<Sprite>()->SetPicture(BoosterIcon(fish, kind));
    icon.SetPosition({at, 0, 0});
    at += step;
  }
}

void CatchEarnings::ShowDayEvent(int exp_times) {
  // One time the experience means no event.
  Part("Exp/Event").Show(exp_times > 1);
  CommonScr::SetText(Part("Exp/Event/Text"),
                     CommonScr::Get_Language_Data(5934, std::to_string(exp_times)));
}
