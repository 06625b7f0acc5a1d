#pragma once

#include <set>

#include "game_test.hpp"

// Whether many draws come out as the tables say.
class DrawnShares : public GameTest {
 protected:
  static constexpr int many = 250'000;
  using Shares = std::map<int, double>;

  void SetUp() override { LoadEverything(); }

  template <class Draw>
  void ExpectShares(const Shares& expected, Draw draw) {
    std::map<int, int> drawn;
    for (int i = 0; i < many; i++) drawn[draw()]++;
    double sum = 0;
    for (auto [what, share] : expected) {
      const double spread = std::sqrt(share * (1 - share) / many);  // of the luck
      EXPECT_NEAR(double(drawn[what]) / many, share, 5 * spread + 1e-4) << what;
      sum += share;
      drawn.erase(what);
    }
    EXPECT_NEAR(sum, 1, 0.003);
    for (auto [what, count] : drawn) EXPECT_LT(count, many / 1000) << what << " isn't expected";
  }
  // The shares of a range's keys, by how readily each is kept.
  void Spread(Shares& shares, double part, int first, int last, bool by_chance) {
    double all = 0;
    auto weight = [&](int key) {
      return by_chance ? Data().S_T_GachaItem_Data.At(key).ItemProb / 1e4 : 1.0;
    };
    for (int key = first; key <= last; key++) all += weight(key);
    for (int key = first; key <= last; key++) shares[key] += part * weight(key) / all;
  }
  static std::set<int> First(int count) {
    std::set<int> ranges;
    while (count > 0) ranges.insert(count--);
    return ranges;
  }
  // The shares of a level's ranges, of which some are drawn for nothing.
  template <class Row>
  Shares Ranges(const Row& row, int drawn, const std::set<int>& known, int otherwise) {
    Shares ranges;
    double any = 0;
    for (int range : known) any += row.Range[range].Gachaprob / 1e4 / drawn;
    const double none = std::pow(1 - any, 100);
    for (int range : known)
      ranges[range] += row.Range[range].Gachaprob / 1e4 / drawn / any * (1 - none);
    ranges[otherwise] += none;
    return ranges;
  }
  // Those of all the cards that such a draw may bring.
  template <class Row>
  Shares CardsOf(const Row& row, int drawn, const std::set<int>& known, int otherwise) {
    Shares cards;
    for (auto [range, part] : Ranges(row, drawn, known, otherwise)) {
      const KeyRange& keys = row.Range[range].GachaItem;
      Spread(cards, part, keys.Start, keys.End, true);
    }
    return cards;
  }
};
