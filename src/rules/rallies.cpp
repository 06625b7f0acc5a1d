/*
 * Runs the two daily rallies from the choice of a game to its prize. EnterRally makes a field of
 * rivals when a new one is due, notes payment, tier and hour in it, and puts the chosen game into
 * SaveData, where the calls at the water find it. CountRallyCatch writes the player's result into
 * the same field, and RankRally compares it with the rivals. ClaimRallyPrize mails the prize, and
 * SettleRally marks the field so that it isn't paid twice. The field that RallyField returns is
 * the shared state, and its changes are saved at once.
 */
#include "rules/rallies.hpp"

#include <algorithm>
#include <cmath>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "rules/achievements.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

const Struct_S_T_Rally* FindGame(const OrderedMap<int, Struct_S_T_Rally>& games, int type) {
  if (type >= 1 && type <= 4) return &games.At(type);
  Log::Error("Get_RallyData :: f_GameType : " + std::to_string(type));
  return nullptr;
}

Struct_Rally Flat(const Struct_S_T_Rally& game, const RallyTier& tier) {
  // The values go in by position, so their order has to follow the fields of Struct_Rally; two
  // swapped numbers would still compile.
  return {game.Key,         game.TitleNameID, game.FishIndex,  game.TimeStrID, game.FishPrefobName,
          game.OpenTime,    game.EndTime,     tier.EntryLevel, tier.Cost,      tier.Reward_Item,
          tier.FishMinSize, tier.FishMaxSize};
}

constexpr int player = 1;        // of a field
constexpr int last_minute = 59;  // of an hour: nobody enters, and the round ends
constexpr int last_entry = 39;   // for the most fish
constexpr int last_rival = 60;   // that the lists of a round's end know

const OrderedMap<int, Struct_S_T_Rally>& GamesOf(EnumRallyType type) {
  const DataTable& data = Data();
  return type == EnumRallyType::BigFish ? data.S_T_Rally_BigFish_Data
                                        : data.S_T_Rally_MaxCount_Data;
}

bool IsHourOf(const Struct_S_T_Rally& game) {
  const auto hour = static_cast<float>(CommonScr::InterNetDateTime().Hour());
  // The end is left out: a game from 12 to 14 has the hours 12 and 13.
  return game.OpenTime <= hour && hour < game.EndTime;
}

void Save(EnumRallyType type, int game) {
  DataTable& data = Data();
  if (type == EnumRallyType::BigFish)
    data.Save_S_T_RallyGame_BigFish_Data(game);
  else
    data.Save_S_T_RallyGame_MaxCount_Data(game);
}

Struct_Rally_Data PlayerIn(const RallyRivals& field) {
  const auto* mine = field.Find(player);
  // This is a copy, so whoever changes it has to Set it back, as CountRallyCatch does. An empty
  // field gives a blank player.
  return mine ? *mine : Struct_Rally_Data{.Key = player};
}

bool IsOfToday(const RallyRivals& field) {
  const DateTime& now = CommonScr::InterNetDateTime();
  const Struct_Rally_Data mine = PlayerIn(field);
  // Entry stamps the player's line when a field is made, so its date stands for the whole field.
  return mine.Month == now.Month() && mine.Day == now.Day();
}

// Developers meet new rivals each time they enter the first game.
bool NeedsNewField(EnumRallyType type, int game) {
  return !IsOfToday(CommonScr::RallyField(type, game)) ||
         (game == 1 && DefineData::instance->DebugPlay);
}

// At a tier's first level both tables give that tier.
Struct_Rally InTier(EnumRallyType type, int game, int tier) {
  // With first levels 10, 20 and 30, tier 2 asks for level 20: one table takes the highest level
  // up to 20, the other the first from 20 on, and both arrive at tier 2.
  const int level = CommonScr::RallyGame(type, game).Tier[tier].EntryLevel;
  return type == EnumRallyType::BigFish ? CommonScr::Get_RallyBigFishData(game, level)
                                        : CommonScr::Get_RallyMaxCountData(game, level);
}

// Above the keys of all rivals a field has room for what is noted of the player: the tier that he
// has paid for, the hour in which he came last, and how many fish he has caught in each.
constexpr int tier_note = 200, hour_note = 201, hour_notes = 300;

float Noted(const RallyRivals& field, int key) {
  const auto* note = field.Find(key);
  return note ? note->MyFish : 0;
}

void Note(RallyRivals& field, int key, float value) {
  field.Set(key, {.Key = key, .MyFish = value});
}

// Of the field at hand, whenever it was made.
int EnteredTier(EnumRallyType type, int game) {
  const int entered = static_cast<int>(Noted(CommonScr::RallyField(type, game), tier_note));
  return entered ? entered : CommonScr::RallyTierOf(type, game);
}

// The clock stands still in a fight, so it may be far beyond the round by its end.
bool IsItsHour(const RallyRivals& field) {
  const auto* entered = field.Find(hour_note);
  // Without a note nobody has entered yet, and any hour will do.
  return !entered || CommonScr::InterNetDateTime().Hour() == static_cast<int>(entered->MyFish);
}

int CountOfTheHour(const RallyRivals& field) {
  return hour_notes + static_cast<int>(Noted(field, hour_note));
}

// Numbers of fish begin anew with each round, the player's as those of the rivals.
float RunningResult(const RallyRivals& field) {
  // The type comes from SaveData, so the field has to be that of the rally being played. A count
  // is of the noted hour alone, while a size is the best so far.
  return SaveData::instance->RallyType == EnumRallyType::MaxCount
             ? Noted(field, CountOfTheHour(field))
             : PlayerIn(field).MyFish;
}

Struct_Rally_Data Entry(int key, float result) {
  const DateTime& now = CommonScr::InterNetDateTime();
  return {.Key = key, .Month = now.Month(), .Day = now.Day(), .Fish = result};
}

bool IsTaken(const RallyRivals& field, float result) {
  return std::any_of(field.begin(), field.end(),
                     [result](const auto& rival) { return rival.second.Fish == result; });
}

// A size, to the millimetre's tenth, that no other rival has.
float DrawRival(const RallyRivals& field, float least, float most) {
  constexpr int passes = 101;
  Random& random = TheEngine().random;
  float size = std::trunc(random.Real(least, most) * 100) / 100;
  // A size that is taken moves up by a random step and may meet another rival there, so the field
  // is searched again. The limit on passes ends the search in any case, and the size can end above
  // most.
  for (int pass = 0; pass < passes && IsTaken(field, size); pass++)
    for (const auto& [key, rival] : field)
      if (rival.Fish == size) size += random.Real(0.01f, 1);
  return size;
}

// By rising key. At the water those of the minutes up to now, and the next one.
std::vector<float> RivalsOf(const RallyRivals& field, bool running) {
  // Once the clock has left the noted hour, its minute says nothing about this round, which then
  // counts as complete.
  const int now = IsItsHour(field) ? CommonScr::InterNetDateTime().Minute() : last_minute;
  std::vector<Struct_Rally_Data> rivals;
  // Keys above 60 are notes, or rivals that a late start has pushed beyond the hour; the lists of
  // a round's end leave them out.
  for (const auto& [key, rival] : field)
    if (running || key <= last_rival) rivals.push_back(rival);
  std::ranges::sort(rivals, {}, &Struct_Rally_Data::Key);
  std::vector<float> results;
  for (const Struct_Rally_Data& rival : rivals) {
    results.push_back(rival.Fish);
    // The break comes after the push, so the first rival beyond the minute is still shown. A field
    // that was made here reaches key 60 or more, so the loop stops before the notes.
    if (running && rival.Key > now) break;
  }
  return results;
}

// Three results, the best one first.
class Podium {
 public:
  // The place that the result takes, or shares; 0 for none.
  int Take(float result, bool above_equals) {
    // With above_equals a result goes before its equals, otherwise behind them: a second 7 in 9,
    // 7, 5 takes place 2 or place 3.
    const auto at = std::ranges::find_if(
        best_, [&](float other) { return above_equals ? result >= other : result > other; });
    if (at == best_.end()) return 0;
    // The lower results move down and the third drops out: 8 in 9, 7, 5 gives 9, 8, 7 and place 2.
    std::shift_right(at, best_.end(), 1);
    *at = result;
    return static_cast<int>(at - best_.begin()) + 1;
  }
  int PlaceOf(float result) const {
    const auto at = std::ranges::find(best_, result);
    return at == best_.end() ? 0 : static_cast<int>(at - best_.begin()) + 1;
  }
  const Numbered<float, 3>& Best() const { return best_; }

 private:
  Numbered<float, 3> best_;
};

}  // namespace

// The highest tier that the player has reached.
Struct_Rally CommonScr::Get_RallyBigFishData(int f_GameType, int f_GameLevel) {
  const auto* game = FindGame(Data().S_T_Rally_BigFish_Data, f_GameType);
  if (!game) return {};
  // With first levels 10, 20 and 30, level 25 gives tier 2. Below 10 the loop finds nothing, and
  // the game comes back with a blank tier.
  for (int tier = game->Tier.Count(); tier >= 1; tier--)
    if (game->Tier[tier].EntryLevel <= f_GameLevel) return Flat(*game, game->Tier[tier]);
  Log::Error("Get_RallyData :: f_GameLevel : " + std::to_string(f_GameLevel));
  return Flat(*game, {});
}

// The first tier that the player hasn't passed; the last one is for everybody above.
Struct_Rally CommonScr::Get_RallyMaxCountData(int f_GameType, int f_GameLevel) {
  const auto* game = FindGame(Data().S_T_Rally_MaxCount_Data, f_GameType);
  if (!game) return {};
  // Here EntryLevel works as a tier's upper end: with 10, 20 and 30, level 15 gives tier 2, and
  // level 40 stays in tier 3.
  int tier = 1;
  while (tier < game->Tier.Count() && game->Tier[tier].EntryLevel < f_GameLevel) tier++;
  return Flat(*game, game->Tier[tier]);
}

const Struct_S_T_Rally& CommonScr::RallyGame(EnumRallyType f_Type, int f_Game) {
  return GamesOf(f_Type).At(f_Game);
}

int CommonScr::RallyOfTheHour(EnumRallyType f_Type) {
  for (const auto& [key, game] : GamesOf(f_Type))
    if (IsHourOf(game)) return key;
  return 0;
}

int CommonScr::OpenRally(EnumRallyType f_Type) {
  return InterNetDateTime().Minute() < last_minute ? RallyOfTheHour(f_Type) : 0;
}

bool CommonScr::IsRallyOpen(EnumRallyType f_Type, int f_Game) {
  return DefineData::instance->DebugRally || OpenRally(f_Type) == f_Game;
}

bool CommonScr::IsRallyOver(EnumRallyType f_Type, int f_Game) {
  const DateTime& now = InterNetDateTime();
  const int end = static_cast<int>(RallyGame(f_Type, f_Game).EndTime);
  // A game that ends at 14 is over from 13:59, in step with OpenRally.
  return now.Hour() >= end || (now.Hour() == end - 1 && now.Minute() >= last_minute);
}

int CommonScr::NextRally(EnumRallyType f_Type) {
  const auto& games = GamesOf(f_Type);
  for (const auto& [key, game] : games)
    if (!IsRallyOver(f_Type, key)) return key;
  return games.begin()->first;  // tomorrow's
}

int CommonScr::NextRallyRound(EnumRallyType f_Type, int f_Game) {
  const Struct_S_T_Rally& game = RallyGame(f_Type, f_Game);
  const DateTime& now = InterNetDateTime();
  // From minute 59 the next hour counts: 13:20 gives 13, and 13:59 gives 14, or 0 where the game
  // ends at 14.
  const int next = now.Hour() + (now.Minute() >= last_minute);
  return game.OpenTime <= static_cast<float>(next) && static_cast<float>(next) < game.EndTime ? next
                                                                                              : 0;
}

int CommonScr::RallyTierOf(EnumRallyType f_Type, int f_Game) {
  const auto& tiers = RallyGame(f_Type, f_Game).Tier;
  const int level = Profile().Level;
  // The search stops at tier 1 without testing its level, so a player below it still gets a tier.
  int tier = tiers.Count();
  while (tier > 1 && tiers[tier].EntryLevel > level) tier--;
  return tier;
}

Struct_Rally CommonScr::RallyOf(EnumRallyType f_Type, int f_Game) {
  // A tier noted in a field that is due for renewal no longer binds, so the player's level
  // decides.
  return InTier(
      f_Type, f_Game,
      NeedsNewField(f_Type, f_Game) ? RallyTierOf(f_Type, f_Game) : EnteredTier(f_Type, f_Game));
}

RallyRivals& CommonScr::RallyField(EnumRallyType f_Type, int f_Game) {
  DataTable& data = Data();
  const bool by_size = f_Type == EnumRallyType::BigFish;
  RallyRivals& field =
      (by_size ? data.Rally_Game_BigFish_Data : data.Rally_Game_MaxCount_Data)[f_Game];
  // Empty means not loaded yet or never entered, so the save is asked again on each such call.
  if (!field.Empty()) return field;
  if (by_size)
    data.Load_S_T_RallyGame_BigFish_Data(f_Game);
  else
    data.Load_S_T_RallyGame_MaxCount_Data(f_Game);
  return field;
}

// The strong half of them comes in the second half of the hour.
void CommonScr::CreateRallyBigFishData(int f_Index) {
  constexpr int strong_from = 30;
  constexpr float weak = 0.5f, strong = 0.92f;
  const Struct_Rally rally = RallyOf(EnumRallyType::BigFish, f_Index);
  // Int leaves out its upper bound, so the first 1 to 3 keys get no size. Key 1 is among them in
  // each case, as it is the player's line.
  const int without = TheEngine().random.Int(1, 4);
  RallyRivals field;
  for (int key = 1; key <= last_rival; key++) {
    // With sizes from 100 to 200, keys below 30 draw from 50 to 100 and the others from 92 to 184.
    const float part = key < strong_from ? weak : strong;
    const float size = DrawRival(field, part * rally.FishMinSize, part * rally.FishMaxSize);
    field.Set(key, Entry(key, key > without ? size : 0));
  }
  // The whole field is replaced, and with it the payment and the notes of the former one.
  RallyField(EnumRallyType::BigFish, f_Index) = std::move(field);
  Save(EnumRallyType::BigFish, f_Index);
}

// All of them together catch a fish now and then, from this minute on: each number stands where it
// was reached.
void CommonScr::CreateRallyMaxCountData(int f_Index) {
  const int chance = Data().S_T_PlayInfo_Data.RallyMaxGameAI;
  Random& random = TheEngine().random;
  const int start = std::max(InterNetDateTime().Minute(), 1);
  const int without = random.Int(2, 4);
  RallyRivals field;
  // A later start never reaches key 1 in the loop, so the player's line is added here.
  if (start > 1) field.Set(player, Entry(player, 0));
  float caught = 0;
  for (int minute = 1; minute <= 60; minute++) {
    // The chance is in ten-thousandths: 2500 means a catch in every fourth minute on average.
    if (random.Int(0, 10000) < chance) caught++;
    const int key = start + minute - 1;
    const bool counts = minute > without;
    // Only the minute that first reaches a number keeps it, and the others get 0. With a start at
    // 20 and 2 minutes without, catches in minutes 3 and 8 put 1 at key 22 and 2 at key 27.
    field.Set(key, Entry(key, counts && !IsTaken(field, caught) ? caught : 0));
    if (!counts) caught = 0;
  }
  RallyField(EnumRallyType::MaxCount, f_Index) = std::move(field);
  Save(EnumRallyType::MaxCount, f_Index);
}

int CommonScr::RallyFee(EnumRallyType f_Type, int f_Game) {
  // A payment in a field that is due for renewal doesn't count, so the fee is asked again.
  const bool paid =
      !NeedsNewField(f_Type, f_Game) && PlayerIn(RallyField(f_Type, f_Game)).CostPaymentFlg;
  return paid ? 0 : RallyOf(f_Type, f_Game).Cost;
}

bool CommonScr::IsTooLateForRally(EnumRallyType f_Type, int f_Game) {
  return f_Type == EnumRallyType::MaxCount && !DefineData::instance->DebugRally &&
         IsRallyRoundLate() && !PlayerIn(RallyField(f_Type, f_Game)).CostPaymentFlg;
}

bool CommonScr::IsRallyRoundLate() {
  return InterNetDateTime().Minute() > last_entry;
}

void CommonScr::EnterRally(EnumRallyType f_Type, int f_Game) {
  constexpr int area_of_rallies = 18;
  if (NeedsNewField(f_Type, f_Game)) {
    if (f_Type == EnumRallyType::BigFish)
      CreateRallyBigFishData(f_Game);
    else
      CreateRallyMaxCountData(f_Game);
  }
  RallyRivals& field = RallyField(f_Type, f_Game);
  // This is read before it is noted: a new field has no note and takes the tier of the player's
  // level, while a second entry keeps the first one's tier.
  const int tier = EnteredTier(f_Type, f_Game);
  field.At(player).CostPaymentFlg = 1;
  Note(field, tier_note, static_cast<float>(tier));
  // A new hour begins its own count at 0; coming back within the same hour goes on with the old
  // count.
  Note(field, hour_note, static_cast<float>(InterNetDateTime().Hour()));
  Save(f_Type, f_Game);
  SaveData& chosen = *SaveData::instance;
  chosen.RallyType = f_Type;
  chosen.RallyGameIndex = f_Game;
  chosen.LocalMapIndex = area_of_rallies;
  chosen.StageMapIndex = RallyGame(f_Type, f_Game).Tier[tier].StageNum;
  chosen.RaidStage = chosen.RaidStep = 0;  // or catches would count for no mission
}

bool CommonScr::IsRallyRoundOver() {
  const SaveData& chosen = *SaveData::instance;
  // The hour is tested too, because a fight can outlast the round: for an entry at 13, 14:05 is
  // below minute 59 and yet too late.
  return !DefineData::instance->DebugRally &&
         (InterNetDateTime().Minute() >= last_minute ||
          !IsItsHour(RallyField(chosen.RallyType, chosen.RallyGameIndex)));
}

int CommonScr::RallyMinutesLeft() {
  return last_minute - InterNetDateTime().Minute();
}

bool CommonScr::CountsForRally(int f_FishKey) {
  const SaveData& played = *SaveData::instance;
  return Data().S_T_Fish_Data.At(f_FishKey).RecordTabel_FishType ==
         RallyGame(played.RallyType, played.RallyGameIndex).FishIndex;
}

bool CommonScr::CountRallyCatch(int f_FishKey, float f_FishSize) {
  if (!CountsForRally(f_FishKey)) return false;
  const EnumRallyType type = SaveData::instance->RallyType;
  const int game = SaveData::instance->RallyGameIndex;
  RallyRivals& field = RallyField(type, game);
  Struct_Rally_Data mine = PlayerIn(field);
  float result = f_FishSize;
  if (type == EnumRallyType::MaxCount) {
    // With 5 fish in an earlier hour and 2 in this one, a catch makes 3: the hour's note becomes
    // 3, and MyFish stays at 5.
    result = RunningResult(field) + 1;
    Note(field, CountOfTheHour(field), result);
  }
  mine.MyFish = std::max(mine.MyFish, result);
  field.Set(player, mine);
  Save(type, game);
  // The ranking reads the field, so the note and the player's line have to be set before. The
  // player stands above equals, so drawing level with the best rival is enough.
  return RankRally(field, RallyRanks::Running).Best[1] == result;
}

RallyRanking CommonScr::RankRally(const RallyRivals& f_Field, RallyRanks f_Ranks) {
  const bool running = f_Ranks == RallyRanks::Running;
  Podium podium;
  // For rivals with 5, 5, 4, 3 and a player with 4, Running lists 5, 5, 4 and place 3, Final 5, 4,
  // 3 and place 2, and Settled 5, 4, 4 and place 2.
  for (float rival : RivalsOf(f_Field, running))
    if (running || !podium.PlaceOf(rival)) podium.Take(rival, false);
  const float mine = running ? RunningResult(f_Field) : PlayerIn(f_Field).MyFish;
  int place = f_Ranks == RallyRanks::Final ? podium.PlaceOf(mine) : 0;
  if (!place) place = podium.Take(mine, f_Ranks != RallyRanks::Final);
  return {podium.Best(), mine, running && mine <= 0 ? 0 : place};
}

bool CommonScr::HasRallyResult(EnumRallyType f_Type, int f_Game) {
  const RallyRivals& field = RallyField(f_Type, f_Game);
  const bool goes_on = IsRallyOpen(f_Type, f_Game) || !IsRallyOver(f_Type, f_Game);
  // A field of an earlier day has its result at once, while today's waits until the game is over.
  return !field.Empty() && !PlayerIn(field).ReceiveFlg && !(goes_on && IsOfToday(field));
}

Numbered<RallyReward, 4> CommonScr::RallyPrizes(EnumRallyType f_Type, int f_Game) {
  return InTier(f_Type, f_Game, EnteredTier(f_Type, f_Game)).Reward_Item;
}

RallyReward CommonScr::RallyPrize(EnumRallyType f_Type, int f_Game) {
  constexpr int all_others = 4;
  const int place = RankRally(RallyField(f_Type, f_Game), RallyRanks::Settled).Place;
  // Place 0, below the podium, takes the fourth prize.
  return RallyPrizes(f_Type, f_Game)[place ? place : all_others];
}

bool CommonScr::HasRallyPrize(EnumRallyType f_Type, int f_Game) {
  const Struct_Rally_Data mine = PlayerIn(RallyField(f_Type, f_Game));
  return mine.CostPaymentFlg && !mine.ReceiveFlg;
}

void CommonScr::ClaimRallyPrize(EnumRallyType f_Type, int f_Game) {
  if (!HasRallyPrize(f_Type, f_Game)) return;
  const bool by_size = f_Type == EnumRallyType::BigFish;
  const RallyReward prize = RallyPrize(f_Type, f_Game);
  const bool first = RankRally(RallyField(f_Type, f_Game), RallyRanks::Settled).Place == 1;
  Set_AddMailBoxItem(prize.Type, prize.Count, by_size ? MailFrom::RallyBig : MailFrom::RallyCount);
  // This sets ReceiveFlg, so a second claim stops at HasRallyPrize.
  SettleRally(f_Type, f_Game);
  if (first)
    AchieveSystem::Set_AchieveCondition(by_size ? AchieveType::RallyBig : AchieveType::RallyCount,
                                        0);
  News::instance->game_changed.Tell();
}

void CommonScr::SettleRally(EnumRallyType f_Type, int f_Game) {
  RallyRivals& field = RallyField(f_Type, f_Game);
  // An empty field has no player's line for At to find.
  if (field.Empty()) return;
  field.At(player).ReceiveFlg = 1;
  Save(f_Type, f_Game);
  News::instance->badges_changed.Tell();
}
