// Plays fights by the game's own code, without a picture, and tells in one line how they end and
// what an hour of them brings: tools/balance reads it.
//
//   fights AREA LEVEL COUNT
//
// Without words it lists the items that nothing gives.
//
// The player is of that level and has the tackle of it, tuned a little, and fishes at the area's
// ordinary places. He is somebody who errs.
#include <algorithm>
#include <cstdio>

#include "best_tackle.hpp"
#include "catch_results/catch_worth.hpp"
#include "data/clock.hpp"
#include "data/load_order.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "engine/engine.hpp"
#include "engine/scene/layout_tag.hpp"
#include "game.hpp"
#include "landing/fight.hpp"
#include "landing/fish_creation.hpp"
#include "landing/strike.hpp"
#include "ordinary_places.hpp"
#include "rules/abilities.hpp"
#include "rules/bag_trade.hpp"
#include "rules/costs.hpp"
#include "rules/item_buy.hpp"
#include "rules/rod_sets.hpp"
#include "rules/scene_answers.hpp"
#include "rules/skills.hpp"
#include "rules/tuning.hpp"
#include "trades.hpp"

namespace {

constexpr int place = 6;              // of the rack
constexpr float between_fights = 46;  // seconds from one fish to the next one's strike
constexpr float lost = 99;            // counts as a fight that would have taken longest

class Daylight : public Component, public SceneAnswers {
 public:
  void Created() override { AnswerAs(*this); }
  std::optional<bool> Get_TimeDay() const override { return true; }
};

int Give(int item, int tuning) {
  CommonScr::Item_Buy(PriceType::None, item, Data().S_T_Item_Data.At(item).ClassifiedValue, false,
                      false, tuning);
  const int key = std::prev(Data().MyItemData.end())->first;
  Data().MyItemData.At(key).UseFlg = 1;
  return key;
}

// A new outfit, tuned so far.
void Equip(int level, int tuning) {
  Data().MyItemData.Clear();
  auto& set = Data().MySetItemData.At(place);
  set.Open = 1;
  const auto mount = [&](FishItemType type) {
    *CommonScr::SlotOf(set, type) = Give(BestTackle(type, level)->Key, tuning);
  };
  mount(FishItemType::Rod);
  for (FishItemType type : CommonScr::tackle_kinds) mount(type);
}

// The best that the level allows for: clothes, abilities and skills.
void Upgrade(int level) {
  std::map<int, int> clothes;  // by their type, the best of each
  for (const auto& [key, item] : Data().S_T_Item_Data)
    if (item.Type == static_cast<int>(FishItemType::Costume)) {
      const auto& row = Data().S_T_Costume_Data.At(item.ItemKey);
      if (row.NeedUserLevel <= level) clothes[row.Type] = key;
    }
  for (const auto& [type, item] : clothes) Give(item, CommonScr::highest_tuning);
  const int gear = std::prev(Data().MyItemData.end())->first;
  constexpr int best_stone = 5051;
  CommonScr::Item_Buy(PriceType::None, best_stone, 3 * gear, false, false);
  for (int key = 1; key <= gear; key++) CommonScr::GiveAbility(key, {80116, 80116, 80116});
  using Skill = CharacterPropertyType;
  Data().MyChPropertyData = {.PointCount = level};
  const auto raise = [] {
    for (Skill skill : {Skill::LandingDmage, Skill::AttackSpeed, Skill::CriticlaPer,
                        Skill::CriticlaDmage, Skill::TensionStrength, Skill::ChemAttack})
      if (CommonScr::RaiseSkill(skill)) return true;
    for (int skill = 1; skill <= 21; skill++)
      if (CommonScr::RaiseSkill(static_cast<Skill>(skill))) return true;
    return false;
  };
  while (raise()) {
  }
}

// Pulls where the guide points, a little late. Who errs takes some of its arrows for a hint to lift
// the rod, until he notices that the line is slack.
class Angler {
 public:
  enum class Way { Errs, FollowsTheGuide, PullsStraightDown };
  explicit Angler(Way way) : way_(way) {}

  Vec2 Stick(const Fight& fight) {
    using Advice = LandingGuide::Advice;
    constexpr float reaction = 0.35f, notices = 2.5f;  // seconds
    constexpr float misread = 1.0f / 3;
    if (fight.advice != seen_) {
      seen_ = fight.advice;
      seen_at_ = fight.seconds;
    }
    if (followed_ != seen_ && fight.seconds >= seen_at_ + reaction) {
      followed_ = seen_;
      lifts_ = way_ == Way::Errs && TheEngine().random.Real(0, 1) < misread;
    }
    if (fight.WarningTime_Zero > 0 && TheEngine().random.Real(0, notices) < GameTime::frame_seconds)
      lifts_ = false;
    if (followed_ == Advice::LetGo) return {};
    if (lifts_) return {0, 1};
    if (way_ == Way::PullsStraightDown) return {0, -1};
    return {followed_ == Advice::PullRight ? 1.0f : -1.0f, -0.75f};
  }

 private:
  Way way_;
  LandingGuide::Advice seen_{}, followed_{};
  float seen_at_ = 0;
  bool lifts_ = false;
};

struct Outcome {
  std::vector<float> seconds;  // of each fight
  int won = 0;
  double time = 0;
  double gold = 0, eco = 0, exp = 0;  // of all fish together

  double Won() const { return double(won) / double(seconds.size()); }
  double Half() {
    std::ranges::nth_element(seconds, seconds.begin() + std::ssize(seconds) / 2);
    return double(seconds[seconds.size() / 2]);
  }
  double Casts() const {  // an hour
    return 3600 / (between_fights + time / double(seconds.size()));
  }
  double AnHour(double sum) const { return sum / double(seconds.size()) * Casts(); }
};

void PlayFight(FishCreation& creation, Angler angler, Outcome& outcome) {
  creation.CreateRodData(place);
  creation.CreateFishData(place, false);
  Fight fight(creation, place);
  const StrikeBlow blow{.point = place,
                        .attack = TheEngine().random.Real(creation.Get_RodAttackMin(place),
                                                          creation.Get_RodAttackMax(place))};
  fight.FishDamage(blow.Damage(), false, false, true);
  Fight::End end = Fight::End::None;
  while (end == Fight::End::None) end = fight.Frame(angler.Stick(fight));
  outcome.time += double(fight.seconds);
  outcome.seconds.push_back(end == Fight::End::Beaten ? fight.seconds : lost);
  if (end != Fight::End::Beaten) return;
  const Struct_Fish& fish = creation.Fish_Data;
  outcome.won++;
  outcome.gold += CatchWorth::LandingGold(fish, 0) + CatchWorth::SaleGold(fish, 0);
  outcome.eco += fish.LifeMoney;
  outcome.exp += CatchWorth::Experience(fish);
}

Outcome Play(Angler::Way way, KeyRange places, int fights) {
  FishCreation creation;
  Outcome outcome;
  for (int fight = 0; fight < fights; fight++) {
    SaveData::instance->StageMapIndex = places.Start + fight % (places.End - places.Start + 1);
    PlayFight(creation, Angler(way), outcome);
  }
  return outcome;
}

// Of what a cast uses up.
double Repairs() {
  double sum = 0;
  for (const auto& [key, item] : Data().MyItemData) {
    if (CommonScr::Get_ItemType(key) == FishItemType::KemiNight) continue;
    Struct_MyItemData& used = Data().MyItemData.At(key);
    const int uses = std::exchange(used.Count, 0);
    sum += double(CommonScr::RepairPrice(key).amount) / uses;
    used.Count = uses;
  }
  return sum;
}

double GoldForTuningTo(int level) {
  const int rod = Data().MySetItemData.At(place).Rod;
  const int tuned = std::exchange(Data().MyItemData.At(rod).TuringLevel, 0);
  double gold = 0;
  for (int& now = Data().MyItemData.At(rod).TuringLevel; now < level; now++)
    gold += double(CommonScr::PriceOfTuning(rod).amount);
  Data().MyItemData.At(rod).TuringLevel = tuned;
  return gold;
}

// The trade that makes the most of a diamond, in seconds of fishing: those that what it gives would
// take, without those that earn the diamond.
std::pair<double, std::string> BestForADiamond(double gold, double eco) {
  const auto trades = AllTrades();
  Amounts costs = Costs(trades, {{Index_Gold, 3600 / gold}, {Index_Eco, 3600 / eco}});
  const auto worth = [&](const Amounts& things) {
    double sum = 0;
    for (const auto& [key, count] : things)
      if (const auto cost = costs.find(key); cost != costs.end()) sum += count * cost->second;
    return sum;
  };
  for (const Trade& trade : trades)  // a gold key is worth its card
    if (trade.no_way && trade.takes == Amounts{{Index_GoldKey, 1}})
      costs[Index_GoldKey] = worth(trade.gives);
  std::pair<double, std::string> best;
  for (const Trade& trade : trades)
    if (const auto diamonds = trade.takes.find(Index_Dia); diamonds != trade.takes.end())
      best = std::max(best,
                      {(worth(trade.gives) - worth(trade.takes)) / diamonds->second, trade.name});
  return best;
}

void Measure(int area, int level, int fights) {
  auto& profile = Data().MyProfileData;
  profile.Language() = profile.TutorialFlg = 1;
  profile.Level = level;
  SaveData::instance->LocalMapIndex = area;
  const auto [first, last] = CommonScr::PlacesOf(area);
  const KeyRange ordinary{first, first + OrdinaryPlaces(area) - 1};

  Equip(level, 1 + level / 8);
  using Way = Angler::Way;
  Outcome erring = Play(Way::Errs, ordinary, fights);
  const double at_last = Play(Way::Errs, {last, last}, fights).Won();
  const double down = Play(Way::PullsStraightDown, ordinary, fights).Half();
  const double aside = Play(Way::FollowsTheGuide, ordinary, fights).Half();
  const double earned = erring.AnHour(erring.gold), repairs = Repairs() * erring.Casts();
  const double gold = earned - repairs, eco = erring.AnHour(erring.eco);
  const int rod = CommonScr::Get_RodStItemKey(place);
  const Price next_rod = CommonScr::GoodsPrice(rod + 1);
  const double tuned = GoldForTuningTo(5);

  Equip(level, CommonScr::highest_tuning);
  Upgrade(level);
  const double upgraded = Play(Way::Errs, ordinary, fights).Half();
  const auto [seconds, trade] = BestForADiamond(gold, eco);
  std::puts("won,half,last,down,upgraded,gold,eco,repairs,exp,fish,rod,tuned,diamond,trade");
  std::printf("%.3f,%.1f,%.3f,%.2f,%.1f,%.0f,%.0f,%.3f,%.0f,%.1f,%.2f,%.2f,%.2f,%s\n", erring.Won(),
              erring.Half(), at_last, down / aside, upgraded, gold, eco, repairs / earned,
              erring.AnHour(erring.exp), erring.AnHour(erring.won),
              double(next_rod.amount) / (next_rod.currency == PriceType::Gold ? gold : eco),
              tuned / gold, seconds, trade.c_str());
}

}  // namespace

int main(int count, char** words) {
  Log::SetEcho(false);
  TemporaryFolder player;
  Game game({.saves = player.path});
  Add<Daylight>(game.engine.tree.Root()).Created();
  CommonScr::InterNetDateTime() = DateTime(2026, 6, 15, 10);
  LoadAll(Data());
  if (count == 4)
    Measure(std::atoi(words[1]), std::atoi(words[2]), std::atoi(words[3]));
  else
    for (int item : NeverGiven()) std::printf("%d ", item);
  for (const auto& line : Log::Lines())
    if (line.level == Log::Level::Error) std::fprintf(stderr, "%s\n", line.text.c_str());
  return Log::ErrorCount() > 0;
}
