/*
 * Draws the goods' icon and stack; an item then gets its description on a tap, a currency its
 * amount as coloured, grouped digits instead.
 */
#include "shops/pack_goods.hpp"

#include "data/tables/shops.hpp"
#include "engine/base/text.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "rewards/reward_info.hpp"
#include "rules/purse.hpp"

void ShowPackGoods(Object& cell, const PackageGoods& goods, RewardInfo& info) {
  CommonScr::Set_S_T_ItemIcon(cell, goods.Key, goods.Stack);
  if (!CommonScr::FindCurrency(goods.Key)) return info.OpenOn(cell, goods.Key);
  CommonScr::SetText(cell.Part("Count"), "[FFD666]" + Text::Grouped(int64_t{goods.Stack}));
}
