/*
 * Draws cards and luxury prizes many times and compares how often each comes with the shares
 * worked out from the tables. The expected shares are built up as a map from card key to share,
 * one part for each kind of place in a draw. Other tests empty or narrow the tables and check that
 * a draw still has its full number of cards, and that luxury prizes are laid out correctly.
 */
#include "rules/card_draws.hpp"

#include "drawn_shares.hpp"
#include "rules/bonus_box.hpp"
#include "rules/luxury_box.hpp"

class CardsOfTheTables : public DrawnShares {
 protected:
  // The level picks the row of ranges, so the draws and the expected shares must use the same one.
  static constexpr int level = 45;
  void SetUp() override {
    DrawnShares::SetUp();
    Data().MyProfileData.Level = level;
  }
  Struct_GachaProb& Ranges17() { return Data().S_T_GachaProd_Data.At(level); }
  // One card after the other.
  static auto OneByOne(GachaType kind) {
    // The drawn cards stay in the lambda between calls, and a new draw is made only when they run
    // out. All cards of a draw are thus measured, not just its first.
    return [kind, cards = Cards()]() mutable {
      if (cards.empty()) cards = CommonScr::CreateResultCardData(kind);
      const int key = cards.back().Key;
      cards.pop_back();
      return key;
    };
  }
  // Adds a group of cards that fills only a part of the draw, so the parts of all groups have to
  // sum to 1.
  static void Add(Shares& shares, const Shares& others, double part) {
    for (auto [key, share] : others) shares[key] += share * part;
  }
};

TEST_F(CardsOfTheTables, ComeInTheirShares) {
  const auto& row = Ranges17();
  std::set<int> usual = First(10), alone = usual;
  // A card drawn alone can also come from range 12, which the usual cards of a larger draw leave
  // out.
  alone.insert(12);
  const Shares one = CardsOf(row, 12, alone, 10);
  ExpectShares(one, OneByOne(GachaType::One));
  ExpectShares(one, OneByOne(GachaType::KeyFive));

  // Of six cards one is the skill badge, four are usual ones and one comes from range 11: 1/6 +
  // 4/6 + 1/6 = 1.
  Shares six{{Index_ChPropretyItem, 1.0 / 6}};
  Add(six, CardsOf(row, 12, usual, 10), 4.0 / 6);
  Spread(six, 1.0 / 6, row.Range[11].GachaItem.Start, row.Range[11].GachaItem.End, true);
  ExpectShares(six, OneByOne(GachaType::Five));

  Shares things = CardsOf(row, 11, usual, 10), free;
  // Money is left out of this draw: items from Index_Gold upwards go, except the skill badge.
  std::erase_if(things, [](const auto& card) {
    const int item = Data().S_T_GachaItem_Data.At(card.first).ItemTabelKey;
    return item >= Index_Gold && item != Index_ChPropretyItem;
  });
  // What remains no longer sums to 1, so it is scaled to fill one half. The other half comes from
  // range 15.
  double all = 0;
  for (auto [key, share] : things) all += share;
  Add(free, things, 0.5 / all);
  Spread(free, 0.5, row.Range[15].GachaItem.Start, row.Range[15].GachaItem.End, true);
  ExpectShares(free, OneByOne(GachaType::Two));

  Shares bought;
  Spread(bought, 1, row.Range[16].GachaItem.Start, row.Range[16].GachaItem.End, true);
  ExpectShares(bought, [] { return CommonScr::CardsFor(CommonScr::SecondFreeDraw()).back().Key; });
}

TEST_F(CardsOfTheTables, OfLuxuryBoxesComeInTheirShares) {
  const auto& row = Data().S_T_LuxuryBoxProb_Data.At(level);
  ExpectShares(CardsOf(row, 8, First(8), 8),
               [] { return CommonScr::CreateLuxuryBoxItem(LuxuryWay::One).Key; });
  ExpectShares(CardsOf(row, 6, First(6), 6),
               [] { return CommonScr::CreateLuxuryBoxItem(LuxuryWay::ThreeCards).Key; });
  auto& info = Data().S_T_PlayInfo_Data;
  // Out of 10000, the low prize is expected 5001 times for a setting of 5000 and the high one 1000
  // times. The middle one gets the other 3999.
  info.LuxuryBoxLowPer = 5000;
  info.LuxuryBoxHigh = 1000;
  ExpectShares({{0, 0.5001}, {1, 0.3999}, {2, 0.1}},
               [] { return int(CommonScr::CreateLuxuryCards().won); });
}

// What the tables leave to a draw, down to nothing.
TEST_F(CardsOfTheTables, AreAsManyWhateverTheTablesHold) {
  auto& row = Ranges17();
  // With these chances and all item chances at 0, the usual cards have nothing to be drawn by, and
  // still have to come, from range 10.
  for (auto& range : row.Range) range.Gachaprob = 0;
  row.Range[11].Gachaprob = row.Range[12].Gachaprob = 10000;
  for (auto [key, item] : Data().S_T_GachaItem_Data) {
    item.ItemProb = 0;
    Data().S_T_GachaItem_Data.Set(key, item);
  }
  const auto from = [&](int range, const Struct_GachaItemData& card) {
    return row.Range[range].GachaItem.Holds(card.Key);
  };
  bool front = false;
  for (int i = 0; i < 100; i++) {
    Cards six = CommonScr::CreateResultCardData(GachaType::Five);
    ASSERT_EQ(six.size(), 6u);
    front |= six[0].Key == Index_ChPropretyItem;
    // The badge can stand at different places, so it is taken out before the rest is checked by
    // position: four usual cards, then the one from range 11.
    std::erase_if(six, [](const auto& card) { return card.Key == Index_ChPropretyItem; });
    ASSERT_EQ(six.size(), 5u);
    for (int usual = 0; usual < 4; usual++) EXPECT_TRUE(from(10, six[size_t(usual)]));
    EXPECT_TRUE(from(11, six[4]));
    EXPECT_TRUE(from(12, CommonScr::CreateResultCardData(GachaType::One)[0]));
  }
  EXPECT_FALSE(front) << "a skill badge never comes first";
  row.Range[9].GachaItem = {9001, 9001};  // gold, and nothing else
  row.Range[10].GachaItem = {9001, 9001};
  EXPECT_EQ(CommonScr::CreateResultCardData(GachaType::Two).size(), 2u);

  struct {
    // Levels outside the table use its nearest row: 0 the first, 1000 the last.
    int player, row;
  } levels[] = {{0, 1}, {1000, int(Data().S_T_GachaProd_Data.Count())}};
  for (auto [player, used] : levels) {
    Data().MyProfileData.Level = player;
    const int card = CommonScr::CreateResultCardData(GachaType::One)[0].Key;
    const auto& ranges = Data().S_T_GachaProd_Data.At(used).Range;
    EXPECT_TRUE(std::ranges::any_of(ranges, [=](const GachaRange& range) {
      return range.GachaItem.Holds(card);
    })) << player;
  }
}

TEST_F(CardsOfTheTables, OfTheBonusBoxAreFiveThingsAndAPoint) {
  auto differ = [] {
    const auto choices = CommonScr::CreateGachaBonusItem();
    EXPECT_EQ(std::ranges::count(choices, Index_ChPropertyPoint), 1);
    return std::set<int>(choices.begin(), choices.end()).size();
  };
  // Six different keys, one of them the point, mean that the five things don't repeat.
  for (int i = 0; i < 100; i++) EXPECT_EQ(differ(), 6u);
  KeyRange& keys = Ranges17().Range[17].GachaItem;
  // A range with a single key leaves one thing, which fills all five places: with the point that
  // makes two different keys.
  keys.End = keys.Start;
  EXPECT_EQ(differ(), 2u) << "of one thing there are five";
}

TEST_F(CardsOfTheTables, BesideALuxuryPrizeAreNoWorseOnes) {
  const auto grade = [](const auto& card) { return Data().S_T_Item_Data.At(card.ItemKey).Grade; };
  // The grades of the three cards in the order drawn. 2000 rounds are made to meet all four
  // combinations, and comparing the sets at the end also rules out any other.
  const std::set<std::string> expected{"566", "567", "667", "777"};
  std::set<std::string> met;
  for (int i = 0; i < 2000; i++) {
    const LuxuryCards cards = CommonScr::CreateLuxuryCards();
    EXPECT_NE(cards.drawn[1].Key, cards.drawn[2].Key);
    std::string grades;
    for (const auto& card : cards.drawn) grades += std::to_string(grade(card));
    met.insert(grades);
    EXPECT_TRUE(std::ranges::is_sorted(cards.by_grade, {}, grade));
    for (size_t picked = 0; picked < 3; picked++) {
      // Whichever card the player picks, the prize is laid at that place, and the other two drawn
      // cards fill the rest.
      auto laid = cards.LaidOut(picked);
      EXPECT_EQ(laid[picked].Key, cards.by_grade[cards.won].Key);
      std::set<int> keys;
      for (const auto& card : laid) keys.insert(card.Key);
      for (const auto& card : cards.drawn) EXPECT_TRUE(keys.contains(card.Key));
    }
  }
  EXPECT_EQ(met, expected);
}
