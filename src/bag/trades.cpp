// Repair, sale, breaking down and deletion: each asks first, and asks the rules again on a yes.
#include "bag/ui_my_bag.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rules/bag.hpp"
#include "rules/bag_trade.hpp"
#include "rules/costs.hpp"
#include "rules/equipping.hpp"
#include "rules/item_names.hpp"
#include "shops/not_enough.hpp"

namespace {

using CommonScr::Get_Language_Data;

constexpr int cancel = 5086;

}  // namespace

void UI_MyBag::Btn_Repair() {
  const Struct_MyItemData* item = Chosen();
  if (!item) return;
  const Struct_S_T_Item& row = CommonScr::ItemRow(*item);
  if (row.NonReusable != 0) return Say(5275);
  const MyBagMode mode = ModeOf(*item);
  const int price = CommonScr::Get_RepairGold(item->Key);
  if (price <= 0) return Say(mode == MyBagMode::Rod || mode == MyBagMode::Props ? 5142 : 5141);

  std::string text = CommonScr::Get_MyItemName(item->Key) + "[-]";
  if (mode == MyBagMode::Booster)
    text += " " + std::to_string(row.ClassifiedValue) + Get_Language_Data(5081);
  text += Get_Language_Data(mode == MyBagMode::Rod ? 5136 : 5137) + CommonScr::BeginnersRepairs();
  const float discount = CommonScr::RepairDiscount(item->Key);
  Ask("Question",
      {.text = text,
       .currency = CommonScr::RepairCurrency(item->Key),
       .price = price,
       .discount = discount > 0 ? Text::Plain(discount) + "%" + Get_Language_Data(5623) : "",
       .no = cancel},
      &UI_MyBag::ItemRepair);
}

void UI_MyBag::ItemRepair() {
  constexpr int paid = 77, mended = 69;
  const int key = ItemInfoWindows_MyItem_Key;
  if (!Chosen()) return;
  const PriceType currency = CommonScr::RepairCurrency(key);
  if (CommonScr::Held(currency) < CommonScr::Get_RepairGold(key))
    return Ask("Question", NotEnough(currency), [currency] { OpenCoinShop(currency); });
  if (!CommonScr::Repair(key)) return;
  PlaySound(paid);
  PlaySound(mended);
  Set_UI_ItemInfo(key);
  Set_UsedItems();
}

void UI_MyBag::Btn_Sell() {
  const Struct_MyItemData* item = Chosen();
  if (!item || SaysLocked()) return;
  if (CommonScr::IsInUse(item->Key)) return Say(5138);
  if (CommonScr::ItemRow(*item).ClassifiedRefund == 2 && item->Count >= 1) return Say(5287);
  Ask("Question",
      {.text = CommonScr::Get_MyItemName(item->Key) + "[-]" + Get_Language_Data(5094),
       .currency = CommonScr::SaleCurrency(item->Key),
       .price = CommonScr::SalePrice(item->Key),
       .no = cancel},
      &UI_MyBag::SellItem);
}

void UI_MyBag::SellItem() {
  if (!Chosen() || CommonScr::IsInUse(ItemInfoWindows_MyItem_Key)) return;
  CommonScr::Sell(ItemInfoWindows_MyItem_Key);
  Refresh_Set_MyBagMode();
}

void UI_MyBag::Btn_Decomposition() {
  const Struct_MyItemData* item = Chosen();
  if (!item) return;
  if (CommonScr::IsInUse(item->Key)) return Say(5144);
  if (item->Turingdata.State == 1) return Say(5152);
  if (SaysLocked()) return;
  const CommonScr::Carbon carbon = CommonScr::CarbonOf(item->Key);
  Ask("Question",
      {.text = CommonScr::Get_MyItemName(item->Key) + "[-]" + Get_Language_Data(5140),
       .currency = PriceType::NorCarbon,
       .price = carbon.normal,
       .other_currency = PriceType::GoldCarbon,
       .other_price = carbon.gold,
       .no = cancel},
      &UI_MyBag::DecompositionGoldCarbon);
}

void UI_MyBag::DecompositionGoldCarbon() {
  constexpr int broken = 8;
  if (!Chosen() || CommonScr::IsInUse(ItemInfoWindows_MyItem_Key)) return;
  PlaySound(broken);
  CommonScr::BreakDown(ItemInfoWindows_MyItem_Key);
  Refresh_Set_MyBagMode();
}

void UI_MyBag::Btn_DelBooster() {
  const Struct_MyItemData* item = Chosen();
  if (!item || SaysLocked()) return;
  if (item->Count > 0) return Say(5569);
  Ask("Question",
      {.text = CommonScr::Get_MyItemName(item->Key) + "[-]" + Get_Language_Data(5570),
       .no = cancel},
      &UI_MyBag::Del_Booster);
}

void UI_MyBag::Del_Booster() {
  if (!Chosen() || Chosen()->Count > 0) return;
  CommonScr::MyItemDel(ItemInfoWindows_MyItem_Key);
  DataTable::instance->Save_MyItemData();
  Btn_Booster();
}
