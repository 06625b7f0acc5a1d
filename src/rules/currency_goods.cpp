/*
 * Reads what the currency shop sells from S_T_CoinShop_Data. The page of a row decides the rest:
 * ItemOf finds what it stands for, AmountOf and AmountText what is shown, SendCurrencyGoods what
 * is sent. The number shown and the number sent can differ, since one item may stand for several
 * hours. Nothing here takes the price or checks that it was paid.
 */
#include "rules/currency_goods.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

// Stands in CostItemType where a currency would; PricesOf then gives an empty list.
constexpr int free_of_charge = 199999;

// On some pages each row stands for an item of its own.
constexpr int first_hours = 19, first_frenzy = 29, first_stone = 51;
// Found by the row's key: 19 gives 1524 and 24 gives 1573. Whoever adds or renumbers rows in the
// table has to change these lists too.
constexpr int hours[] = {1524, 1525, 1526, 1527, 1572, 1573};
constexpr int frenzies[] = {1635, 1636, 1637, 2219, 1638, 1639, 1640, 2220, 1641, 1642, 1643, 2221};
// For the keys 51 to 61; from 57 on, the first five items come again.
constexpr int stones[] = {5045, 5046, 5047, 5048, 5049, 5050, 5045, 5046, 5047, 5048, 5049};

template <size_t count>
int At(const int (&items)[count], int place) {
  // A key outside the list gives 0, which ItemOf passes on as a row that stands for nothing.
  return place >= 0 && place < int(count) ? items[place] : 0;
}

CoinMode PageOf(const Struct_CoinShop& row) {
  return static_cast<CoinMode>(row.Type);
}

bool CanBeHad(const Struct_CoinShop& row) {
  // A row without an icon for its item stays off the page, and so does one whose price is in an
  // unknown currency.
  const bool known = !CommonScr::Get_ItemIconString(CommonScr::ItemOf(row)).empty();
  return known && (row.CostItemType == free_of_charge || CommonScr::FindCurrency(row.CostItemType));
}

std::string NameOf(int item) {
  // Currencies are looked up first, as they bring a name of their own; only other keys go to the
  // item table.
  const Currency* currency = CommonScr::FindCurrency(item);
  return CommonScr::Get_Language_Data(
      currency ? currency->name : CommonScr::Get_S_T_Item_Data_InfoData(item).NameID);
}

}  // namespace

std::vector<int> CommonScr::CurrencyGoodsOn(CoinMode page) {
  std::vector<int> keys;
  for (const auto& [key, row] : Data().S_T_CoinShop_Data)
    if (PageOf(row) == page && CanBeHad(row)) keys.push_back(key);
  return keys;
}

int CommonScr::ItemOf(const Struct_CoinShop& row) {
  switch (PageOf(row)) {
    case CoinMode::Eco:
      return Index_Eco;
    case CoinMode::Gold:
      return Index_Gold;
    case CoinMode::Dia:
      return Index_Dia;
    case CoinMode::Auto:
      return At(hours, row.Key - first_hours);
    case CoinMode::ChProperty:
      return Index_ChPropretyItem;
    case CoinMode::Buring:
      return At(frenzies, row.Key - first_frenzy);
    case CoinMode::RedStone:
      return Index_RedStone;
    case CoinMode::Methology:
      return Index_Mythology;
    case CoinMode::Random:
      return At(stones, row.Key - first_stone);
    default:
      return 0;
  }
}

int CommonScr::AmountOf(const Struct_CoinShop& row) {
  if (PageOf(row) != CoinMode::Auto) return row.ItemCount;
  const int kind = Data().S_T_Item_Data.At(ItemOf(row)).ItemKey;
  // The row's own ItemCount isn't used on this page. Value1 of the item is divided by 60 and the
  // fraction dropped: 150 gives 2.
  return static_cast<int>(Data().S_T_FishItem_Data.At(kind).Value1 / 60);
}

std::string CommonScr::AmountText(const Struct_CoinShop& row, int amount) {
  constexpr int auto_fishing = 5648, hours_long = 5007, pieces = 51500;
  const std::string name = NameOf(ItemOf(row)), number = Text::Grouped(int64_t{amount});
  switch (PageOf(row)) {
    case CoinMode::Eco:
    case CoinMode::Gold:
      return number + " " + name;
    case CoinMode::Auto:
      return Get_Language_Data(auto_fishing) + " " +
             std::string(Text::Trim(number + Get_Language_Data(hours_long)));
    case CoinMode::Buring:  // for so many catches
      return name + " " + number;
    default:
      return name + " " + Get_Language_Data(pieces, number);
  }
}

std::vector<Price> CommonScr::PricesOf(const Struct_CoinShop& row) {
  if (row.CostItemType == free_of_charge) return {};
  return {{static_cast<PriceType>(row.CostItemType), static_cast<int64_t>(row.Cost)}};
}

bool CommonScr::SendCurrencyGoods(const Struct_CoinShop& row) {
  const int item = ItemOf(row);
  // One Auto item holds all of its hours, so a single one is sent. A Buring item comes in the
  // number in which it is sold, and only the other pages go by the row's ItemCount.
  const int64_t count = PageOf(row) == CoinMode::Auto ? 1
                        : PageOf(row) == CoinMode::Buring
                            ? Data().S_T_Item_Data.At(item).ClassifiedValue
                            : row.ItemCount;
  Set_AddMailBoxItem(item, count, MailFrom::Shop);
  News::instance->game_changed.Tell();
  return IsMailed(item);
}
