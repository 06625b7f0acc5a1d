/*
 * Draws what a luxury box holds and exchanges the box and its keys for it. The row for the
 * player's level says what can come out. Both Open functions check the bag, draw, and then settle
 * through Exchange, so a draw that throws costs the player nothing. In the card game the prize is
 * thus fixed and mailed before a card is picked, and LaidOut arranges the cards to suit the pick.
 */
#include "rules/luxury_box.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "engine/base/failure.hpp"
#include "engine/engine.hpp"
#include "rules/bag.hpp"
#include "rules/item_buy.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"
#include "rules/random.hpp"

namespace {

using CommonScr::DrawKept, CommonScr::ThingOf;

constexpr int tries = 100;
constexpr int best_grade = 7, lowest_grade = 4;

int Roll(int end) {
  return TheEngine().random.Int(0, end);
}

// Two ranges for each grade, from the best one down.
const Struct_LuxuryBoxProb& RangesOfTheLevel() {
  if (const auto* row = CommonScr::RowOf(Data().S_T_LuxuryBoxProb_Data, Profile().Level))
    return *row;
  throw Failure("luxury boxes are empty");
}

int GradeOf(const Struct_GachaItemData& card) {
  return Data().S_T_Item_Data.At(card.ItemKey).Grade;
}

Struct_GachaItemData CardOfGrade(int grade) {
  // Grade 7 has ranges 1 and 2, grade 4 has 7 and 8.
  const int first = (best_grade - grade) * 2 + 1;
  const int range = Roll(100) < 50 ? first : first + 1;
  return ThingOf(DrawKept(RangesOfTheLevel().Range[range].GachaItem));
}

// What lies beside the main prize is no worse, and of two of one grade it is another.
std::array<Struct_GachaItemData, 2> Companions(int grade) {
  struct Grades {
    int second, third, third_at_times;
  };
  // The first entry goes with a main prize of grade 4, the last with 7. Beside a 5 the second card
  // has grade 6, and the third has 6 in 60 of 100 cases, else 7.
  constexpr Grades by_grade[] = {{5, 5, 6}, {6, 6, 7}, {6, 7, 7}, {7, 7, 7}};
  constexpr int mostly = 60;  // percent
  if (grade < lowest_grade || grade > best_grade)
    throw Failure("nothing goes with grade " + std::to_string(grade));
  const Grades& grades = by_grade[grade - lowest_grade];
  const int third_grade = Roll(100) < mostly ? grades.third : grades.third_at_times;
  const auto second = CardOfGrade(grades.second);
  auto third = CardOfGrade(third_grade);
  // The limit ends the search where a range has no other thing to offer; then the two may be
  // alike.
  for (int i = 0; i < tries && third.Key == second.Key; i++) third = CardOfGrade(third_grade);
  return {second, third};
}

// The lowest, the middle or the best of three.
size_t DrawOutcome() {
  const Struct_S_T_PlayInfo& info = Data().S_T_PlayInfo_Data;
  const int roll = Roll(10000);
  // With 6000 for low and 1000 for high, a roll up to 6000 gives the lowest, one from 9000 on the
  // best, and one in between the middle.
  return roll <= info.LuxuryBoxLowPer ? 0 : roll >= 10000 - info.LuxuryBoxHigh ? 2 : 1;
}

void Take(int item, int count) {
  const auto which = [item](const Struct_MyItemData& entry) { return entry.ItemKey == item; };
  CommonScr::TakeFromBag(which, count, true);
}

// Nothing is checked here; callers ask CanOpenLuxuryBox first.
void Exchange(LuxuryWay way, const Struct_GachaItemData& prize) {
  Take(LuxuryBoxItem, 1);
  Take(LuxuryKeyItem, CommonScr::KeysForLuxuryBox(way));
  CommonScr::Set_AddMailBoxItem(prize.ItemKey, prize.Count, MailFrom::LuxuryBox);
  News::instance->currencies_changed.Tell({}, false);
}

}  // namespace

std::array<Struct_GachaItemData, 3> LuxuryCards::LaidOut(size_t picked) const {
  // Found by the outcome, then by the pick; the numbers are places in by_grade. In each row the
  // entry at picked equals won: for won 0 and picked 1 the row is 1, 0, 2, so the picked card
  // shows the lowest.
  constexpr size_t places[3][3][3] = {{{0, 2, 1}, {1, 0, 2}, {1, 2, 0}},
                                      {{1, 2, 0}, {2, 1, 0}, {0, 2, 1}},
                                      {{2, 1, 0}, {0, 2, 1}, {0, 1, 2}}};
  const auto& [first, second, third] = places[won][picked];
  return {by_grade[first], by_grade[second], by_grade[third]};
}

int CommonScr::KeysForLuxuryBox(LuxuryWay way) {
  const auto* level = RowOf(Data().S_T_Exp_Data, Profile().Level);
  if (!level) throw Failure("no level tells how many keys a luxury box takes");
  return level->LuxuryKey * (way == LuxuryWay::One ? 1 : 10);
}

bool CommonScr::CanOpenLuxuryBox(LuxuryWay way) {
  return Get_St_Item_MyCount(LuxuryBoxItem) > 0 &&
         Get_St_Item_MyCount(LuxuryKeyItem) >= KeysForLuxuryBox(way);
}

Struct_GachaItemData CommonScr::CreateLuxuryBoxItem(LuxuryWay way) {
  const Struct_LuxuryBoxProb& row = RangesOfTheLevel();
  // Six ranges leave out 7 and 8, which CardOfGrade takes for grade 4.
  const int ranges = way == LuxuryWay::One ? 8 : 6;
  const int range =
      DrawRange({&row.Range[1], static_cast<size_t>(ranges)}, ranges, [](int) { return true; });
  return ThingOf(DrawKept(row.Range[range].GachaItem));
}

LuxuryCards CommonScr::CreateLuxuryCards() {
  const auto prize = CreateLuxuryBoxItem(LuxuryWay::ThreeCards);
  const auto [second, third] = Companions(GradeOf(prize));
  // won is a place in by_grade, not in drawn: with 5, 7 and 6 drawn, an outcome of 2 brings the 7,
  // not the 5 that came first.
  LuxuryCards cards{.drawn = {prize, second, third}, .won = DrawOutcome()};
  cards.by_grade = cards.drawn;
  std::ranges::stable_sort(cards.by_grade, {}, GradeOf);
  return cards;
}

std::optional<Struct_GachaItemData> CommonScr::OpenLuxuryBox() {
  if (!CanOpenLuxuryBox(LuxuryWay::One)) return {};
  const auto prize = CreateLuxuryBoxItem(LuxuryWay::One);
  Exchange(LuxuryWay::One, prize);
  return prize;
}

std::optional<LuxuryCards> CommonScr::OpenLuxuryBoxForCards() {
  if (!CanOpenLuxuryBox(LuxuryWay::ThreeCards)) return {};
  const LuxuryCards cards = CreateLuxuryCards();
  Exchange(LuxuryWay::ThreeCards, cards.by_grade[cards.won]);
  return cards;
}

std::vector<Price> CommonScr::PriceOfLuxuryKeys(int count) {
  const Struct_S_T_PlayInfo& info = Data().S_T_PlayInfo_Data;
  // Widened before the product, which could be too large for an int.
  return {{PriceType::GoldKey, int64_t{count} * info.LuxuryGoldKey},
          {PriceType::GoldCarbon, int64_t{count} * info.LuxuryGoldCabon}};
}

bool CommonScr::MakeLuxuryKeys(int count) {
  return PayFor(PriceOfLuxuryKeys(count), [count] {
    // The price is None because PayFor has the real one in its list.
    Item_Buy(PriceType::None, LuxuryKeyItem, count, false, true);
    return true;
  });
}
