// Repair, sale, breaking down and deletion: each asks first, and asks the rules again on a yes.
#include "bag/sale.hpp"
#include "bag/ui_my_bag.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "kit/offer.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rules/bag.hpp"
#include "rules/bag_trade.hpp"
#include "rules/costs.hpp"
#include "rules/equipping.hpp"
#include "rules/item_names.hpp"

namespace {

using CommonScr::Get_Language_Data;

constexpr int cancel = 5086;

}  // namespace

// Refuses in turn what can't be reused and what has no repair price, then makes an offer whose yes
// runs ItemRepair.
void UI_MyBag::Btn_Repair() {
  const Struct_MyItemData* item = Chosen();
  if (!item) return;
  const Struct_S_T_Item& row = CommonScr::ItemRow(*item);
  if (row.NonReusable != 0) return Say(5275);
  const MyBagMode mode = CommonScr::ModeOf(*item);
  // A price of 0 or less means there is nothing to mend; rods and props are told so in other words
  // than the rest.
  if (CommonScr::RepairPrice(item->Key).amount <= 0)
    return Say(mode == MyBagMode::Rod || mode == MyBagMode::Props ? 5142 : 5141);

  std::string text = CommonScr::Get_MyItemName(item->Key) + "[-]";
  if (mode == MyBagMode::Booster)
    text += " " + Get_Language_Data(51500, std::to_string(row.ClassifiedValue));
  text += Get_Language_Data(mode == MyBagMode::Rod ? 5136 : 5137) + CommonScr::BeginnersRepairs();
  const float discount = CommonScr::RepairDiscount(item->Key);
  const std::string off = discount > 0 ? Text::Plain(discount) + "%" + Get_Language_Data(5623) : "";
  // The text and the discount are fixed here, but the price is asked anew whenever the offer is
  // made. The key is copied, so the offer doesn't hold on to the item pointer.
  const auto offer = [text, off, key = item->Key] {
    return Offer{.text = text,
                 .prices = {CommonScr::RepairPrice(key)},
                 .discount = off,
                 .to_everybody = true,
                 .no = cancel};
  };
  Buy("Question", offer, [this] { return ItemRepair(); });
}

// Runs on the yes and returns false, with no sound and nothing redrawn, if the thing has gone or
// the rules refuse the repair.
bool UI_MyBag::ItemRepair() {
  constexpr int paid = 77, mended = 69;
  const int key = ItemInfoWindows_MyItem_Key;
  if (!Chosen() || !CommonScr::Repair(key)) return false;
  PlaySound(paid);
  PlaySound(mended);
  // Showing the thing again also closes the lock of a precious one that the player had opened.
  Set_UI_ItemInfo(key);
  Set_UsedItems();
  return true;
}

void UI_MyBag::Btn_Sell() {
  const Struct_MyItemData* item = Chosen();
  if (!item || SaysLocked()) return;
  if (CommonScr::IsInUse(item->Key)) return Say(5138);
  // With a refund kind of 2, a count of 1 is refused and a count of 0 goes on to the question.
  if (CommonScr::ItemRow(*item).ClassifiedRefund == 2 && item->Count >= 1) return Say(5287);
  Ask("Question", SaleQuestion(item->Key), &UI_MyBag::SellItem);
}

void UI_MyBag::SellItem() {
  // The thing may have gone or come into use since the question was asked, so both are checked
  // again before the sale.
  if (!Chosen() || CommonScr::IsInUse(ItemInfoWindows_MyItem_Key)) return;
  CommonScr::Sell(ItemInfoWindows_MyItem_Key);
  // Must follow the sale: the chosen key no longer stands for a thing that can be shown.
  Refresh_Set_MyBagMode();
}

// Use and running tuning are refused before the lock is looked at, so the player isn't told to
// open a lock on something that couldn't be broken down anyway.
void UI_MyBag::Btn_Decomposition() {
  const Struct_MyItemData* item = Chosen();
  if (!item) return;
  if (CommonScr::IsInUse(item->Key)) return Say(5144);
  if (item->Turingdata.State == 1) return Say(5152);
  if (SaysLocked()) return;
  // Worked out once for the question, which lists both carbons, even one that amounts to 0.
  const CommonScr::Carbon carbon = CommonScr::CarbonOf(item->Key);
  Ask("Question",
      {.text = CommonScr::Get_MyItemName(item->Key) + "[-]" + Get_Language_Data(5140),
       .prices = {{PriceType::NorCarbon, carbon.normal}, {PriceType::GoldCarbon, carbon.gold}},
       .for_good = true,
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
  // A booster can be deleted once its count is down to 0; one with a count of 1 is refused here
  // and again in Del_Booster.
  if (item->Count > 0) return Say(5569);
  Ask("Question",
      {.text = CommonScr::Get_MyItemName(item->Key) + "[-]" + Get_Language_Data(5570),
       .for_good = true,
       .no = cancel},
      &UI_MyBag::Del_Booster);
}

void UI_MyBag::Del_Booster() {
  if (!Chosen() || Chosen()->Count > 0) return;
  CommonScr::MyItemDel(ItemInfoWindows_MyItem_Key);
  // The removal is followed by a save of the bag's data, and then the booster tab is built anew
  // from its top with no key to keep.
  Data().Save_MyItemData();
  Btn_Booster();
}
