/*
 * Turns several copies of an item into its TargetItem, if chance allows. The steps belong in this
 * order: Get_EvolutionItemFlg, taking what PriceOfEvolution lists, EvolutionSucceeds with
 * EvolutionChance, then EndEvolution with the result. EndEvolution uses up copies only on success;
 * on failure they stay and part of the price comes back. It never takes the price itself.
 */
#include "rules/evolution.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "engine/engine.hpp"
#include "rules/bag.hpp"
#include "rules/costs.hpp"
#include "rules/equipping.hpp"
#include "rules/item_buy.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"
#include "rules/rod_set_bonus.hpp"
#include "rules/stats.hpp"

namespace {

// By their keys in the bag, the least precious first: the least tuned, and of these one without an
// ability.
std::vector<int> CopiesOf(int item) {
  std::vector<int> copies;
  for (const auto& [key, entry] : Data().MyItemData)
    if (entry.ItemKey == item && CommonScr::IsSpare(key)) copies.push_back(key);
  // Compares the level first, then the ability: level 0 with strength 5 comes before level 3 with
  // strength 0. Equal copies keep their order in the bag.
  std::ranges::stable_sort(copies, {}, [](int copy) {
    const Struct_MyItemData& mine = Data().MyItemData.At(copy);
    return std::pair(mine.TuringLevel, mine.AbilityStrength());
  });
  return copies;
}

}  // namespace

const Struct_S_T_Evolution* CommonScr::Get_EvolutionNeedItem(int item) {
  // The table has keys of its own, so the row is searched by StItemKey. Null means that the item
  // can't evolve.
  for (const auto& [key, evolution] : Data().S_T_Evolution_Data)
    if (evolution.StItemKey == item) return &evolution;
  return nullptr;
}

int CommonScr::Get_MyEvolutionItemCount(int item) {
  return static_cast<int>(CopiesOf(item).size());
}

PriceType CommonScr::StoneForGrade(int grade) {
  return grade == 6 ? PriceType::Mythology : grade == 5 ? PriceType::RedStone : PriceType::Stone;
}

std::vector<Price> CommonScr::PriceOfEvolution(int item) {
  const Struct_S_T_Evolution* needed = Get_EvolutionNeedItem(item);
  if (!needed) return {};
  // The grade is that of the item before it evolves, and only one kind of stone is asked for.
  const PriceType stone = StoneForGrade(Data().S_T_Item_Data.At(item).Grade);
  const int stones = stone == PriceType::Mythology  ? needed->MythStone
                     : stone == PriceType::RedStone ? needed->RedStone
                                                    : needed->Stone;
  // The stone has to stay last, because Get_EvolutionItemFlg drops the last price.
  return {{PriceType::NorCarbon, needed->NorCabon},
          {PriceType::GoldCarbon, needed->GoldCabon},
          {PriceType::Gold, needed->Gold},
          {stone, stones}};
}

bool CommonScr::Get_EvolutionItemFlg(int item) {
  const Struct_S_T_Evolution* needed = Get_EvolutionNeedItem(item);
  if (!needed || Get_MyEvolutionItemCount(item) < needed->Count) return false;
  std::vector<Price> prices = PriceOfEvolution(item);
  // Leaves the stone out of the check: true doesn't say that enough stones are held.
  prices.pop_back();
  return Lacking(prices) == PriceType::None;
}

float CommonScr::EvolutionChance() {
  auto chance = static_cast<float>(Data().S_T_PlayInfo_Data.EvolutionPoint);
  chance += Get_PermiarValum(EnumPremiar::Evolution);
  chance += Get_CharacterPropertyGrade_Valum(CharacterPropertyType::EvolutionPer);
  chance += Get_Costume_EquipValum(CharacterPropertyType::Costume_EvolutionPer);
  // The bonuses above are added as points, but that of the rod set is a share of their sum: 40
  // with a bonus of 10 gives 44.
  return chance + RodSetBonuses().Get_RodSetDataValum(RodSetData_Type::EvoProb) * chance / 100;
}

bool CommonScr::EvolutionSucceeds(float chance) {
  constexpr float least = 15, most = 100;
  // The draw starts at 15, not at 0: a chance of 15 or less never wins by it, and one of 40 covers
  // 25 of the 85 points.
  return TheEngine().random.Real(least, most) < chance || DefineData::instance->DebugEvoSuccess;
}

bool CommonScr::EndEvolution(int item, bool success) {
  const Struct_S_T_Evolution* needed = Get_EvolutionNeedItem(item);
  std::vector<int> copies = CopiesOf(item);
  // Counted anew, since copies may have been used or put to work after the first check.
  if (!needed || std::ssize(copies) < needed->Count) return false;
  if (success) {
    // The least precious stand first: with 3 needed of 5, the last two in that order are kept.
    copies.resize(static_cast<size_t>(needed->Count));
    for (int copy : copies) MyItemDel(copy);
    Data().Save_MyItemData();
    const int made = needed->TargetItem;
    Set_AddMailBoxItem(made, Data().S_T_Item_Data.At(made).ClassifiedValue, MailFrom::Evolution);
  } else {
    // The larger half of each price comes back: of 5 it is 5 - 2 = 3.
    for (const Price& whole : PriceOfEvolution(item))
      Item_Buy(whole.currency, 0, whole.amount - whole.amount / 2, false, true);
  }
  News::instance->game_changed.Tell();
  return true;
}
