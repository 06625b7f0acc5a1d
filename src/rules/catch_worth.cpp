/*
 * Gold and experience are added up from the amounts in a fish, with the record holder's percentage
 * and the event's factor passed in by the caller. Nothing is paid or saved here. Sums are made in
 * float and cut to whole numbers at set points, so moving a cast can change a payout by one.
 */
#include "rules/catch_worth.hpp"

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "rules/play_kind.hpp"
#include "rules/struct_fish.hpp"

int CatchWorth::EventTimes(DayEvent event) {
  return CommonScr::Get_EventType() == event ? CommonScr::Get_EventValum(event) : 1;
}

int CatchWorth::Share(int amount, bool half) {
  // The fraction is dropped: half of 5 is 2.
  return half ? static_cast<int>(static_cast<float>(amount) * 0.5f) : amount;
}

int CatchWorth::HolderPlace(int holder_percent) {
  const DefineData& define = *DefineData::instance;
  const int percents[] = {define.UserEventReward_A, define.UserEventReward_B,
                          define.UserEventReward_C};
  // Where two places have the same percentage, the better one is found.
  const auto* place = std::ranges::find(percents, holder_percent);
  return place == std::end(percents) ? 0 : static_cast<int>(place - percents) + 1;
}

int CatchWorth::HolderPart(float amount, int holder_percent) {
  if (holder_percent <= 0) return 0;
  // For example, 10 percent of 101 is 10.1 and gives 11.
  return static_cast<int>(std::ceil(amount * static_cast<float>(holder_percent) / 100));
}

int CatchWorth::LandingGold(const Struct_Fish& fish, int holder_percent) {
  const int base =
      static_cast<int>(fish.LandingRewardGold) + HolderPart(fish.LandingRewardGold, holder_percent);
  return static_cast<int>(fish.BoosterRewardGold + static_cast<float>(base) + fish.SetGold +
                          fish.PremiumGold + fish.ChPropretyGold);
}

int CatchWorth::SaleGold(const Struct_Fish& fish, int holder_percent, int event_times) {
  // The holder's part is taken from the landing gold, not from the sale price, and the event
  // multiplies both.
  return (fish.SellMoney + HolderPart(fish.LandingRewardGold, holder_percent)) * event_times;
}

int CatchWorth::Experience(const Struct_Fish& fish, int event_times) {
  // Cut before multiplying: 10.6 in a double event gives 20, not 21.
  return static_cast<int>(fish.BoosterExp + static_cast<float>(fish.Exp) + fish.SetExp +
                          fish.PremiumExp + fish.ChPropretyExp) *
         event_times;
}

int CatchWorth::RecordGold(const Struct_Fish& fish) {
  // The added 1 keeps the reward above zero for small fish; 100 and 20 give 31.
  return static_cast<int>((fish.LandingRewardGold + fish.BoosterRewardGold) * 0.25f) + 1;
}

int CatchWorth::ComboGold(int hits) {
  return static_cast<int>(Data().S_T_PlayInfo_Data.ComboGlod * static_cast<float>(hits));
}

CatchWorth::Records CatchWorth::Compare(const Struct_FishType& before, float own_best, float size) {
  Records after{.spot = before.FishSize, .mine = before.MySize};
  after.first = before.MySize == 0;
  after.own_best = own_best < size;
  if (after.first || after.own_best) {
    // A first catch or an own best replaces both records. A size that merely equals a record isn't
    // a new one.
    after.spot = after.mine = size;
  } else if (size > before.FishSize) {
    after.spot_best = true;
    after.spot = size;
  }
  return after;
}
