// Plays fights by the game's own code, without a picture, and tells in one line how they end and
// what an hour of them brings: tools/balance reads it.
//
//   fights AREA LEVEL COUNT
//
// Without words it lists the items that nothing gives.
//
// The player is of that level and has the tackle of it, tuned a little, and fishes at the area's
// ordinary places. He is somebody who errs; every other strike of his is perfect.
#include <algorithm>
#include <cstdio>

#include "best_tackle.hpp"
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
#include "rules/catch_worth.hpp"
#include "rules/costs.hpp"
#include "rules/currency_goods.hpp"
#include "rules/goods.hpp"
#include "rules/item_buy.hpp"
#include "rules/packs.hpp"
#include "rules/ponds.hpp"
#include "rules/rod_sets.hpp"
#include "rules/scene_answers.hpp"
#include "rules/skills.hpp"
#include "rules/tuning.hpp"
#include "trades.hpp"

namespace {

constexpr int place = 6;              // of the rack
constexpr float between_fights = 46;  // seconds from one fish to the next one's strike
constexpr float lost = 99;            // counts as a fight that would have taken longest
constexpr int exp_frenzy = 80100;
constexpr int between_big_hits = 14;  // strikes, of which seven are perfect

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

// With the combo booster that is in use.
class BoostedFight : public Fight {
 public:
  using Fight::Fight;

 private:
  bool TakeComboBooster() override {
    return CommonScr::Get_UserItemBoosterCount(FishBoosterType::Combo) > 0;
  }
};

struct Outcome {
  std::vector<float> seconds;  // of each fight
  std::vector<PondFish> fish;  // those won
  double time = 0;
  double gold = 0, eco = 0, exp = 0, diamonds = 0;  // of all fish together

  double Won() const { return double(fish.size()) / double(seconds.size()); }
  double Half() {
    std::ranges::nth_element(seconds, seconds.begin() + std::ssize(seconds) / 2);
    return double(seconds[seconds.size() / 2]);
  }
  double Casts() const {  // an hour
    return 3600 / (between_fights + time / double(seconds.size()));
  }
  double AnHour(double sum) const { return sum / double(seconds.size()) * Casts(); }
};

void PlayFight(FishCreation& creation, Angler angler, bool big_hit, Outcome& outcome) {
  creation.CreateRodData(place);
  creation.CreateFishData(place, big_hit);
  BoostedFight fight(creation, place);
  const StrikeBlow blow{.point = place,
                        .attack = TheEngine().random.Real(creation.Get_RodAttackMin(place),
                                                          creation.Get_RodAttackMax(place)),
                        .booster = CommonScr::BoosterValue(FishBoosterType::ChemDmg, false)};
  fight.FishDamage(blow.Damage(), false, false, true);
  Fight::End end = Fight::End::None;
  while (end == Fight::End::None) end = fight.Frame(angler.Stick(fight));
  outcome.time += double(fight.seconds);
  outcome.seconds.push_back(end == Fight::End::Beaten ? fight.seconds : lost);
  if (end != Fight::End::Beaten) return;
  const Struct_Fish& fish = creation.Fish_Data;
  outcome.fish.push_back({.Key = fish.FishKey, .Size = fish.FishSize, .Grade = fish.FishGrade});
  outcome.gold += CatchWorth::LandingGold(fish, 0) +
                  CatchWorth::SaleGold(fish, 0, CatchWorth::EventTimes(DayEvent::Gold));
  outcome.eco += fish.LifeMoney;
  outcome.exp += CatchWorth::Experience(fish, CatchWorth::EventTimes(DayEvent::Exp));
  if (fish.BigHitFlg) outcome.diamonds += fish.BigHitDia;
}

Outcome Play(Angler::Way way, KeyRange places, int fights) {
  FishCreation creation;
  Outcome outcome;
  for (int fight = 1; fight <= fights; fight++) {
    TheEngine().random.Seed(uint32_t(fight));  // the same fish for all who are compared
    SaveData::instance->StageMapIndex = places.Start + fight % (places.End - places.Start + 1);
    PlayFight(creation, Angler(way), fight % between_big_hits == 0, outcome);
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

// What the boosters on sale bring, one of each kind, for each gold piece that they cost. One more
// fish in experience is worth as much as one more in gold.
double Boosters(const Outcome& without, KeyRange places, int fights) {
  std::map<int, int> best;  // by kind
  for (int item : CommonScr::GoodsOnSale(Profile().Level, MyBagMode::Booster, 0, CostumeType::None))
    best[Data().S_T_FishBooster_Data.At(Data().S_T_Item_Data.At(item).ItemKey).Type] = item;
  double takes = 0;
  std::vector<int> in_use;
  for (const auto& [kind, item] : best) {
    takes +=
        double(CommonScr::GoodsPrice(item).amount) / Data().S_T_Item_Data.At(item).ClassifiedValue;
    in_use.push_back(Give(item, 0));
  }
  const Outcome with = Play(Angler::Way::Errs, places, fights);
  for (int key : in_use) Data().MyItemData.Remove(key);
  const double more = with.AnHour(with.gold) / without.AnHour(without.gold) +
                      with.AnHour(with.exp) / without.AnHour(without.exp) - 2;
  return more * without.gold / double(without.seconds.size()) / takes;
}

// Eco points an hour for somebody who takes all that drifts by and never fishes.
double Rubbish(KeyRange places) {
  const Struct_S_T_PlayInfo& info = Data().S_T_PlayInfo_Data;
  const double pieces = 3600 / double(info.TrashTimeMin + info.TrashTimeMax) * 2;
  const double points = (info.TrashPointMin + info.TrashPointMax - 1) / 2.0;
  return pieces * points * Data().S_T_Stage_Data.At(places.Start).Level;
}

// What things take in seconds of fishing, for somebody who earns so much an hour.
class Market {
 public:
  Market(double gold, double eco, double fish)
      : trades_(AllTrades()), earned_{{Index_Gold, 3600 / gold}, {Index_Eco, 3600 / eco}} {
    AddFrenzies(fish);
    costs_ = Costs(trades_, earned_);
    for (const Trade& trade : trades_)  // a gold key is worth its card
      if (trade.no_way && trade.takes == Amounts{{Index_GoldKey, 1}})
        costs_[Index_GoldKey] = Sum(trade.gives, costs_);
  }
  // The trade that makes the most of a diamond, and by how much that is more than the diamond
  // takes.
  std::pair<double, std::string> BestForADiamond() const {
    std::pair<double, std::string> best{-costs_.at(Index_Dia), "none"};
    for (const Trade& trade : trades_)  // all others only tell what things take
      if (const auto diamonds = trade.takes.find(Index_Dia);
          trade.no_way && diamonds != trade.takes.end())
        best = std::max(
            best,
            {(Sum(trade.gives, costs_) - Sum(trade.takes, costs_)) / diamonds->second, trade.name});
    return best;
  }
  // What a diamond brings in the day's second free draw, measured by the draws that cost 30.
  double SecondDraw() const {
    Amounts worths = costs_;
    worths[Index_Dia] += BestForADiamond().first;
    const auto a_diamond_brings = [&](const CardOffer& offer) {
      const Trade& draw = The(NameOf(offer));
      return Sum(draw.gives, worths) / double(offer.price.amount);
    };
    return a_diamond_brings(CommonScr::SecondFreeDraw()) /
           a_diamond_brings(CommonScr::CardOffers()[1]);
  }
  // What it takes to evolve a rod, failures included, for its price in the shop. The carbon is that
  // of old rods, and the new one holds as much more. 0 for rods that nothing evolves into.
  double Evolution(int rod) const {
    const auto evolves = [&](const Trade& trade) {
      return trade.name.starts_with("evolution") && trade.gives.contains(rod);
    };
    const auto evolution = std::ranges::find_if(trades_, evolves);
    if (evolution == trades_.end()) return 0;
    Amounts takes = evolution->takes;
    takes.erase(Index_NorCarbon);
    takes.erase(Index_GoldCarbon);
    const Price price = CommonScr::GoodsPrice(rod);
    return Sum(takes, costs_) /
           (double(price.amount) * earned_.at(static_cast<int>(price.currency)));
  }
  // To somebody who has a thing already. A diamond is worth what it can be used for.
  Amounts Worths() const {
    Amounts worths = earned_;
    worths[Index_Dia] = costs_.at(Index_Dia) + BestForADiamond().first;
    return Costs(trades_, worths);
  }
  static double Sum(const Amounts& things, const Amounts& each) {
    double sum = 0;
    for (const auto& [key, count] : things)
      if (const auto one = each.find(key); one != each.end()) sum += count * one->second;
    return sum;
  }

 private:
  const Trade& The(const std::string& name) const {
    return *std::ranges::find(trades_, name, &Trade::name);
  }
  // Each brings several times what a fish does.
  void AddFrenzies(double fish) {
    for (int key : CommonScr::CurrencyGoodsOn(CoinMode::Buring)) {
      const Struct_CoinShop& row = Data().S_T_CoinShop_Data.At(key);
      const int kind = Data().S_T_Item_Data.At(CommonScr::ItemOf(row)).ItemKey;
      const double times = double(Data().S_T_FishItem_Data.At(kind).Value1) / 100;
      const double gold = (times - 1) * row.ItemCount * 3600 / fish / earned_.at(Index_Gold);
      trades_.push_back({"frenzy: item " + std::to_string(CommonScr::ItemOf(row)),
                         {{Index_Dia, double(row.Cost)}},
                         {{Index_Gold, gold}},
                         true});
    }
  }

  std::vector<Trade> trades_;
  Amounts earned_, costs_;
};

// What a grown fish leaves in the area's pond for each gold piece that it sells for, and what the
// best food brings for its price.
std::pair<double, double> Pond(int area, const std::vector<PondFish>& fish, const Amounts& worths) {
  using CommonScr::PondFood;
  constexpr size_t most = 1000;
  const auto worth = [&worths](int key, double count) {
    return Market::Sum({{key, count}}, worths);
  };
  double sales = 0, gifts = 0, points = 0;
  PondFish& grown = Data().MyPondData.At(area).Fish[1];
  for (size_t i = 0; i < std::min(fish.size(), most); i++) {
    grown = fish[i];
    grown.Exp = Data().S_T_Fish_Data.At(grown.Key).MaxExp;
    points += grown.Exp;
    sales += worth(Index_Gold, double(CommonScr::FishPrice(grown).amount));
    const Struct_GachaItemData gift = CommonScr::ReleaseFish(area, 1).value();
    gifts += worth(gift.ItemKey, gift.ItemKey < Index_Gold ? 1 : gift.Count);
    Data().MyMailBox.Clear();
  }
  double best_food = 0;
  for (PondFood food : {PondFood::Feast, PondFood::Snack, PondFood::Meal}) {
    const Price price = CommonScr::PriceOfFood(food);
    const double brings =
        CommonScr::Get_FeedingExp(Data().MyPondData.At(area), food) * gifts / points;
    best_food = std::max(best_food, brings / worth(int(price.currency), double(price.amount)));
  }
  return {gifts / sales, best_food};
}

// The levels that he rises further if he takes all free packs on sale and uses what they hold for
// more experience.
double LevelsFromPacks(double fish_exp) {
  const DataTable& data = Data();
  double catches = 0, more = 0;
  for (const auto& [page, row] : data.S_T_PackageShopList_Data)
    for (int pack : CommonScr::PacksOn(page))
      for (const auto& goods : data.S_T_Package_Data.At(pack).Goods) {
        const auto* item = data.S_T_Item_Data.Find(goods.Key);
        const auto* booster = item ? data.S_T_FishBooster_Data.Find(item->ItemKey) : nullptr;
        float adds = 0;
        if (booster && booster->Type == static_cast<int>(FishBoosterType::AddExp))
          adds = booster->AblilityValue / 100;
        if (item && item->ItemKey == exp_frenzy)
          adds = CommonScr::BurningFactor(FishBuringType::Exp) - 1;
        if (adds > 0) catches += goods.Stack;
        more += double(adds) * goods.Stack;
      }
  const auto levels = [&](double exp) {
    double risen = 0;
    for (const auto& [level, row] : data.S_T_Exp_Data) {
      if (level <= Profile().Level) continue;
      risen += std::clamp(exp / row.Exp, 0.0, 1.0);
      exp -= row.Exp;
    }
    return risen;
  };
  return levels((catches + more) * fish_exp) - levels(catches * fish_exp);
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
  const double down = Play(Way::PullsStraightDown, ordinary, fights).time;
  const double aside = Play(Way::FollowsTheGuide, ordinary, fights).time;
  const double fish = erring.AnHour(double(erring.fish.size()));
  const double earned = erring.AnHour(erring.gold), repairs = Repairs() * erring.Casts();
  const double released = erring.AnHour(erring.eco), rubbish = Rubbish(ordinary);
  const double waiting = between_fights * erring.Casts() / 3600;
  const double gold = earned - repairs, eco = released + rubbish * waiting;
  const double boosters = Boosters(erring, ordinary, fights);
  const int rod = CommonScr::Get_RodStItemKey(place);
  const Price next_rod = CommonScr::GoodsPrice(rod + 1);
  const double tuned = GoldForTuningTo(5);

  Equip(level, CommonScr::highest_tuning);
  Upgrade(level);
  const double upgraded = Play(Way::Errs, ordinary, fights).Half();
  const Market market(gold, eco, fish);
  const auto [seconds, trade] = market.BestForADiamond();
  const auto [gift, food] = Pond(area, erring.fish, market.Worths());
  const std::pair<const char*, double> measured[] = {
      {"won", erring.Won()},
      {"half", erring.Half()},
      {"last", at_last},
      {"down", down / aside},
      {"upgraded", upgraded},
      {"gold", gold},
      {"eco", eco},
      {"repairs", repairs / earned},
      {"exp", erring.AnHour(erring.exp)},
      {"fish", fish},
      {"rod", double(next_rod.amount) / (next_rod.currency == PriceType::Gold ? gold : eco)},
      {"tuned", tuned / gold},
      {"rubbish", rubbish / released},
      {"boosters", boosters},
      {"diamonds", erring.AnHour(erring.diamonds)},
      {"diamond", seconds},
      {"draw", market.SecondDraw()},
      {"evolved", market.Evolution(Data().S_T_Item_Data.Holds(rod) ? rod : 0)},
      {"packs", LevelsFromPacks(erring.exp / double(erring.fish.size()))},
      {"gift", gift},
      {"food", food}};
  for (const auto& [name, value] : measured) std::printf("%s,", name);
  std::puts("trade");
  for (const auto& [name, value] : measured) std::printf("%.4g,", value);
  std::puts(trade.c_str());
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
