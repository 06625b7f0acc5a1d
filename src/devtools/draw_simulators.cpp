/*
 * Draws cards and boxes in loops and counts what comes out, for the log. The two card simulators
 * hand each card to a Tally, which counts things by grade and adds up currencies; one card whose
 * item is missing holds back the totals, though the draws go on to the end. The box simulator
 * keeps its own counts under text keys. The last function draws nothing: it walks the key ranges
 * of the tables and looks for gaps.
 */
#include "devtools/draw_simulators.hpp"

#include <map>

#include "data/data_table.hpp"
#include "engine/base/log.hpp"

namespace {

// Things are counted by kind and grade, currencies by how much there is.
class Tally {
 public:
  explicit Tally(int grades) : grades_(grades) {}

  // False for a card whose thing the game lacks.
  bool Count(const Struct_GachaItemData& card) {
    // Keys from Index_Gold up are taken for currencies and are not looked up in the item table.
    // For them the card's Count is added, while a thing counts as one whatever its Count says.
    if (card.ItemKey >= Index_Gold) {
      amounts_[card.ItemKey] += card.Count;
      return true;
    }
    const auto* item = Data().S_T_Item_Data.Find(card.ItemKey);
    if (!item) {
      Log::Error("Debug_ItemData Error-1 :: " + std::to_string(card.ItemKey));
      return false;
    }
    const bool rod = static_cast<FishItemType>(item->Type) == FishItemType::Rod;
    // A grade outside the range falls into the last row instead of being lost: with six grades,
    // both 0 and 7 are counted as 6.
    const bool known = item->Grade >= 1 && item->Grade <= grades_;
    (rod ? rods_ : others_)[known ? item->Grade : grades_]++;
    return true;
  }

  void Tell() {
    constexpr std::pair<int, const char*> currencies[] = {{Index_Gold, "골드"},
                                                          {Index_Eco, "에코"},
                                                          {Index_Dia, "보석"},
                                                          {Index_Stone, "진화석"},
                                                          {Index_GoldKey, "황금열쇠"},
                                                          {Index_NorCarbon, "일반카본"},
                                                          {Index_GoldCarbon, "골드카본"},
                                                          {Index_ChPropretyItem, "특성팩"},
                                                          {Index_RedStone, "초월석"}};
    TellGrades("낚시대", rods_);
    TellGrades("소품", others_);
    // A currency that never came is told as 0, because looking it up in the map creates it. One
    // that isn't in the list above is added up but not told.
    for (auto [key, name] : currencies) Say(name, amounts_[key]);
  }

  static void Say(const std::string& what, int64_t count) {
    Log::Info(what + " : " + std::to_string(count));
  }

 private:
  void TellGrades(const std::string& kind, std::map<int, int>& counts) {
    for (int grade = 1; grade <= grades_; grade++)
      Say(kind + " " + std::to_string(grade) + "등급", counts[grade]);
  }

  int grades_;  // better things count among the last
  std::map<int, int> rods_, others_;
  std::map<int, int64_t> amounts_;
};

// A free draw brings a thing and a currency. Now and then a skill badge takes the thing's place.
void TellOtherKinds(const Cards& free) {
  // Needs at least two cards in the draw. Logged are only the exceptions: a first card that is a
  // currency, or a second one that is a thing.
  const int first = free[0].ItemKey, second = free[1].ItemKey;
  if (first >= Index_Gold) Log::Info(std::to_string(first));
  if (second < Index_Gold) Log::Info(std::to_string(second));
}

const char* KindOf(int type) {
  switch (static_cast<FishItemType>(type)) {
    case FishItemType::Rod:
      return "낚싯대";
    case FishItemType::Costume:
      return "의상";
    case FishItemType::Bait:
    case FishItemType::Line:
    case FishItemType::Bob:
    case FishItemType::Hook:
    case FishItemType::KemiDay:
    case FishItemType::KemiNight:
      return "소품";
    default:
      return "그외 아이템";
  }
}

}  // namespace

void Debug_ItemData(GachaType f_Type, int f_Count) {
  Tally tally(6);
  // Count stands before the && below, so that it runs for every card. The other way round, the
  // first missing item would stop the counting and hide further missing ones from the log.
  bool complete = true;
  for (int draw = 0; draw < f_Count; draw++)
    for (const auto& card : CommonScr::CreateResultCardData(f_Type))
      complete = tally.Count(card) && complete;
  if (complete) tally.Tell();
}

void Debug_FreeItemData(int f_Count) {
  // These are keys of the cards themselves, not of what they hold: drawn goes by card.Key, the
  // tally by ItemKey. Two cards with the same currency are therefore told apart here and added
  // together there.
  constexpr std::pair<int, const char*> rows[] = {
      {3822, "황금열쇠"}, {3832, "에코"},     {3853, "골드"},    {3874, "진화석"},
      {3895, "보석"},     {3916, "일반카본"}, {3935, "골드카본"}};
  Tally tally(5);
  std::map<int, int> drawn;
  bool complete = true;
  for (int draw = 0; draw < f_Count; draw++) {
    const Cards cards = CommonScr::CreateResultCardData(GachaType::Two);
    TellOtherKinds(cards);
    for (const auto& card : cards) {
      complete = tally.Count(card) && complete;
      drawn[card.Key]++;
    }
  }
  if (!complete) return;
  tally.Tell();
  // The inner brackets make a std::string first, since two plain character pointers can't be
  // added. The first row reads "황금열쇠-3822".
  for (auto [key, name] : rows) Tally::Say(name + ("-" + std::to_string(key)), drawn[key]);
}

void DebugLuxuryBox_Test(LuxuryWay f_Way, int f_Count) {
  constexpr int grades = 7;
  std::map<std::string, int> counts;
  for (int box = 0; box < f_Count; box++) {
    const auto& item = Data().S_T_Item_Data.At(CommonScr::CreateLuxuryBoxItem(f_Way).ItemKey);
    const std::string kind = KindOf(item.Type);
    // Each box raises two counts, one for the kind and one for kind and grade: a costume of grade
    // 3 raises "의상" and "의상3". Only the group of other items is told by its total; the rest are
    // told grade by grade, and a grade above 7 doesn't show.
    counts[kind]++;
    counts[kind + std::to_string(item.Grade)]++;
  }
  Log::Info(f_Way == LuxuryWay::One ? "<color=orange> LuxuryBox x1~~~~~~~~~~~~</color>"
                                    : "<color=lime> LuxuryBox x10~~~~~~~~~~~~</color>");
  for (const std::string kind : {"낚싯대", "의상", "소품"})
    for (int grade = 1; grade <= grades; grade++)
      Tally::Say(kind + " " + std::to_string(grade) + "등급", counts[kind + std::to_string(grade)]);
  Tally::Say("그외 아이템", counts["그외 아이템"]);
}

void Test_Gach2() {
  constexpr int ranges = 4;
  for (int range = 1; range <= ranges; range++)
    for (const auto& [level, row] : Data().S_T_GachaProd_Data)
      for (int key = row.Range[range].GachaItem.Start; key <= row.Range[range].GachaItem.End;
           key++) {
        const auto* card = Data().S_T_GachaItem_Data.Find(key);
        // A missing card ends the whole check, with its key as the last line of the log. A card
        // whose item is missing is only noted, and the walk goes on through the range, whose End
        // belongs to it.
        if (!card) return Log::Error("key 1: " + std::to_string(key));
        if (!Data().S_T_Item_Data.Holds(card->ItemTabelKey))
          Log::Info("StItem1 : " + std::to_string(key));
      }
}
