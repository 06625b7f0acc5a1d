/*
 * Sells groundbait and tracks how a throw raises the chance of big fish and wears off again. The
 * kind and the uses left are saved in the profile, while the percentage and both timers live in
 * the object and run down through Pass.
 */
#include "rules/groundbait.hpp"

#include <algorithm>
#include <cmath>

#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "rules/missions.hpp"
#include "rules/purse.hpp"
#include "rules/rod_sets.hpp"

const GroundbaitPack* Groundbait::Held() {
  const int type = Profile().CornType;
  return type >= 1 && type <= std::ssize(packs) ? &packs[type - 1] : nullptr;
}

bool Groundbait::Buy(int pack) {
  // The pack is numbered from 1 to 3, and the purchase is written in the callback given to PayFor.
  return CommonScr::PayFor({{PriceType::Eco, packs[pack - 1].price}}, [pack] {
    Profile().CornType = pack;
    Profile().CornCount = uses;
    Data().Save_MyProfileData();
    return true;
  });
}

bool Groundbait::Throw() {
  constexpr int groundbait = 7;
  if (Profile().CornCount <= 0) return false;
  Profile().CornCount--;
  Data().Save_MyProfileData();
  if (const GroundbaitPack* held = Held()) percent_ += static_cast<float>(held->percent);
  wait_ = Data().S_T_PlayInfo_Data.CornTime;
  // A step already running isn't restarted, so throwing again adds percent without delaying the
  // next loss.
  if (step_ <= 0) step_ = wait_;
  CommonScr::Set_MissionCondition({.Condition_1 = Deed::ThrewGroundbait,
                                   .Condition_2 = SaveData::instance->LocalMapIndex,
                                   .Condition_3 = groundbait});
  return true;
}

// A step is what a use of the kind that the player holds now would add.
bool Groundbait::Pass(float seconds) {
  wait_ = std::max(wait_ - seconds, 0.0f);
  if (step_ <= 0) return false;
  step_ -= seconds;
  // Two throws of a 2 percent kind make 4; the first step leaves 2 and starts another, the second
  // leaves 0 and the timer stays stopped until the next throw.
  if (step_ > 0 || percent_ <= 0) return false;
  if (const GroundbaitPack* held = Held())
    percent_ = std::max(percent_ - static_cast<float>(held->percent), 0.0f);
  if (percent_ > 0) step_ = Data().S_T_PlayInfo_Data.CornTime;
  return true;
}

int Groundbait::SecondsToWait() const {
  return static_cast<int>(std::ceil(wait_));
}

int Groundbait::RodPercent() {
  return std::max(CommonScr::Get_CastingRodCount() - 1, 0);
}
