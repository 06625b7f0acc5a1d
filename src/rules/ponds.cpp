/*
 * Keeps the fish in the player's ponds: puts them in, lets them grow by hours and by food, and
 * sells or releases them. All of this works on MyPondData, and changes end in Save, which also has
 * the badges looked at anew. Experience goes up through Raise, which stops at the kind's MaxExp,
 * and a fish that has reached it is grown: it no longer shares food and may be released for a
 * gift. AddPlace and Feed take no payment, but answer false where there is nothing to do, so they
 * can serve as the deed of PayFor.
 */
#include "rules/ponds.hpp"

#include <algorithm>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "rules/item_buy.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"
#include "rules/random.hpp"

namespace {

// None for an empty place as well as for a fish that the table doesn't know. Such a fish takes up
// a place, but it doesn't grow, eat or sell.
const Struct_S_T_Fish* FishRow(const PondFish& fish) {
  return fish.Key > 0 ? Data().S_T_Fish_Data.Find(fish.Key) : nullptr;
}

int FishIn(const Struct_MyPond& pond) {
  return static_cast<int>(
      std::ranges::count_if(pond.Fish, [](const PondFish& fish) { return fish.Key > 0; }));
}

int Hungry(const Struct_MyPond& pond) {
  return static_cast<int>(std::ranges::count_if(
      pond.Fish, [](const PondFish& fish) { return FishRow(fish) && !CommonScr::IsGrown(fish); }));
}

// Growth is counted from the full hour on.
void Stamp(PondFish& fish) {
  CommonScr::InterNetDateTime().WriteTo(fish.Year, fish.Month, fish.Day, fish.Hour);
}

// The points are cut to whole ones after the sum, and the bound is the same MaxExp that IsGrown
// compares with.
void Raise(PondFish& fish, double points) {
  if (const auto* row = FishRow(fish))
    fish.Exp = static_cast<int>(std::min(fish.Exp + points, double(row->MaxExp)));
}

// True where the fish was stamped anew, even if it gained nothing, since the new date has to be
// saved too.
bool Grow(PondFish& fish) {
  if (!FishRow(fish)) return false;
  const DateTime& now = CommonScr::InterNetDateTime();
  const auto since = DateTime::Read(fish.Year, fish.Month, fish.Day, fish.Hour);
  // No date, or one of a clock that was ahead: it grows from now on.
  if (!since || *since > now) return Stamp(fish), true;
  const double hours = double(now.SecondsSince(*since)) / 3600;
  // The old stamp stays, so the time waited so far still counts at the next call.
  if (hours < 1) return false;
  Raise(fish, std::floor(hours * Data().S_T_PlayInfo_Data.Pond_Food_HourExp));
  Stamp(fish);
  return true;
}

// Better fish leave better things: they raise the chances of the first kinds, which are precious.
int ChanceOf(const Struct_PondGachaProb& gifts, int kind, int grade) {
  constexpr int precious = 5;
  const int chance = gifts.Range[kind].Gachaprob;
  if (grade <= 1 || kind > precious) return chance;
  // With a PondGachaProb of 10, grade 3 adds 10 * 2 / 100 = 0.2 of the chance: 200 becomes 240.
  // Grade 1 adds nothing.
  const float more = float(Data().S_T_PlayInfo_Data.PondGachaProb * (grade - 1)) / 100;
  return chance + static_cast<int>(more * float(chance));
}

std::optional<Struct_GachaItemData> DrawGift(int pond, int grade) {
  constexpr int kinds = 9, kind_tries = 100, tries = 300;
  const auto* gifts = Data().S_T_PondGachaProb_Data.Find(pond);
  if (!gifts) return {};
  // A kind is drawn from 1 to 9 and must then pass its own chance. If none comes out of it, the
  // last kind is given, so there is always a kind to go on with.
  const int kind = CommonScr::DrawFitting(kind_tries, 1, kinds, [&](int drawn) {
                     return CommonScr::Happens(ChanceOf(*gifts, drawn, grade));
                   }).value_or(kinds);
  const auto [first, last] = gifts->Range[kind].GachaItem;
  if (const auto key = CommonScr::DrawFitting(tries, first, last, CommonScr::IsKept))
    return CommonScr::CardOf(*key);
  // If the draw finds no item that IsKept accepts, the range is searched from its end for one with
  // a card. The result stays empty if that finds none either.
  for (int key = last; key >= first; key--)
    if (const auto card = CommonScr::CardOf(key)) return card;
  return {};
}

void Save() {
  Data().Save_MyPond_Data();
  News::instance->badges_changed.Tell();
}

}  // namespace

void CommonScr::Set_Pond_Data(int f_Key, int f_Colum, int f_Valum, float f_Size, int f_Grade) {
  Struct_MyPond& pond = Data().MyPondData.At(f_Key);
  // A place outside the pond is passed over without a word, and nothing is saved.
  if (f_Colum < 1 || f_Colum > pond.Fish.Count()) return;
  auto& fish = pond.Fish[f_Colum];
  // The whole fish is replaced, so the experience and date of the one before don't pass to the new
  // one.
  fish = {.Key = f_Valum, .Size = f_Size, .Grade = f_Grade};
  if (f_Valum > 0) Stamp(fish);
  pond.Fish_New[f_Colum] = f_Valum > 0;
  Save();
}

// Looks through all places, also those beyond MaxCount that the player doesn't have yet. Whether
// there is room is for IsFull to say.
int CommonScr::FreePlace(const Struct_MyPond& pond) {
  for (int place = 1; place <= pond.Fish.Count(); place++)
    if (pond.Fish[place].Key <= 0) return place;
  return 0;
}

bool CommonScr::IsFull(const Struct_MyPond& pond) {
  return FishIn(pond) >= pond.MaxCount;
}

int CommonScr::Get_StageFishCount(const Struct_MyPond& pond) {
  return std::min(FishIn(pond), pond.MaxCount);
}

bool CommonScr::Check_Stage_NewFish(const Struct_MyPond& pond) {
  // SeeFish doesn't clear this part: a grown fish keeps the pond marked until it is sold or
  // released.
  const bool grown = std::ranges::any_of(
      pond.Fish, [](const PondFish& fish) { return fish.Size > 0 && IsGrown(fish); });
  return grown || std::ranges::count(pond.Fish_New, 1) > 0;
}

void CommonScr::SeeFish(int pond) {
  Data().MyPondData.At(pond).Fish_New = {};
  Save();
}

bool CommonScr::HasAllPlaces(const Struct_MyPond& pond) {
  return pond.MaxCount >= Data().Pond_ExpansionMaxCount;
}

Price CommonScr::PriceOfPlace(const Struct_MyPond& pond) {
  const Struct_S_T_PlayInfo& info = Data().S_T_PlayInfo_Data;
  // Places that the pond had from the start don't raise the price. With Pond_Dia 50 and
  // Pond_Dia_Expension 20, the third place bought costs 50 + 20 * 2 = 90.
  const int bought = pond.MaxCount - Data().Pond_DefCount;
  return {PriceType::Dia, info.Pond_Dia + info.Pond_Dia_Expension * bought};
}

bool CommonScr::AddPlace(int pond) {
  Struct_MyPond& larger = Data().MyPondData.At(pond);
  if (HasAllPlaces(larger)) return false;
  larger.MaxCount++;
  Save();
  return true;
}

bool CommonScr::IsGrown(const PondFish& fish) {
  const auto* row = FishRow(fish);
  return row && fish.Exp >= row->MaxExp;
}

void CommonScr::GrowPonds() {
  bool grew = false;
  for (auto [key, pond] : Data().MyPondData) {
    bool changed = false;
    // Grow has to stand before the ||. The other way round, the first fish that changed would keep
    // the rest from growing.
    for (PondFish& fish : pond.Fish) changed = Grow(fish) || changed;
    if (changed) Data().MyPondData.Set(key, pond);
    grew = grew || changed;
  }
  if (grew) Save();
}

Price CommonScr::PriceOfFood(PondFood food) {
  const Struct_S_T_PlayInfo& info = Data().S_T_PlayInfo_Data;
  if (food == PondFood::Feast) return {PriceType::Dia, info.Pond_Fish_FeedingDia_1};
  return {PriceType::Gold,
          food == PondFood::Snack ? info.Pond_Fish_FeedingGold_2 : info.Pond_Fish_FeedingGold_3};
}

int CommonScr::Get_FeedingExp(const Struct_MyPond& pond, PondFood food) {
  const Struct_S_T_PlayInfo& info = Data().S_T_PlayInfo_Data;
  const int points = food == PondFood::Feast   ? info.Pond_Fish_FeedingExp_1
                     : food == PondFood::Snack ? info.Pond_Fish_FeedingExp_2
                                               : info.Pond_Fish_FeedingExp_3;
  // With no hungry fish the divisor is 1, so the full points are shown instead of dividing by 0.
  const float share = float(points) / float(std::max(Hungry(pond), 1));
  // A share above 1 gets one more point before the fraction is cut: 100 points among 3 fish give
  // 34 each, and among 4 they give 26.
  return static_cast<int>(share > 1 ? share + 1 : share);
}

bool CommonScr::HasHungryFish(const Struct_MyPond& pond) {
  return Hungry(pond) > 0;
}

bool CommonScr::Feed(int pond, PondFood food) {
  Struct_MyPond& fed = Data().MyPondData.At(pond);
  if (!HasHungryFish(fed)) return false;
  // Settled before the first fish is raised, because fish that become grown on the way would
  // change the number of sharers. Grown fish pass through Raise too, but its bound leaves them as
  // they are.
  const int share = Get_FeedingExp(fed, food);
  for (PondFish& fish : fed.Fish) Raise(fish, share);
  Save();
  News::instance->game_changed.Tell();
  return true;
}

Price CommonScr::FishPrice(const PondFish& fish) {
  constexpr KeyRange loved_kinds{41, 44};
  const Struct_S_T_FormulaValue& factors = Data().S_T_FormaulaValue_Data;
  const auto* row = FishRow(fish);
  // Size 30, grade 2 and a RiceBonus of 1.5 make 90, and 10 experience makes 100. Half of that,
  // 50, is the price, and a FishBonus of 1.5 makes it 75 for the loved kinds.
  const float worth = fish.Size * float(fish.Grade) * factors.RiceBonus + float(fish.Exp);
  const int price = static_cast<int>(worth) / 2;
  const bool loved = row && loved_kinds.Holds(row->RecordTabel_FishType);
  return {PriceType::Gold, loved ? static_cast<int>(factors.FishBonus * float(price)) : price};
}

bool CommonScr::SellFish(int pond, int place) {
  // This must be a copy: the place is emptied before the sale is over, and the price belongs to
  // the fish that was there.
  const PondFish fish = Data().MyPondData.At(pond).Fish[place];
  if (!FishRow(fish)) return false;
  const Price price = FishPrice(fish);
  Set_Pond_Data(pond, place, 0, 0, 0);
  Item_Buy(price.currency, 0, price.amount, false, true);
  News::instance->game_changed.Tell();
  return true;
}

std::optional<Struct_GachaItemData> CommonScr::ReleaseFish(int pond, int place) {
  const PondFish fish = Data().MyPondData.At(pond).Fish[place];
  if (!IsGrown(fish)) return {};
  // Drawn before the place is emptied, so that a pond without a gift costs the player no fish.
  const auto gift = DrawGift(pond, fish.Grade);
  if (!gift) {
    Log::Error("ReleaseFish :: pond " + std::to_string(pond) + " has no gift");
    return {};
  }
  Set_Pond_Data(pond, place, 0, 0, 0);
  Set_AddMailBoxItem(gift->ItemKey, gift->Count, MailFrom::Pond);
  News::instance->game_changed.Tell();
  return gift;
}
