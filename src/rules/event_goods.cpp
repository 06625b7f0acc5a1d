/*
 * Sells event goods for surplus experience in Exp mode, and for bag items of the kind CostType in
 * any other. BuyEventGoods pays first and mails the goods only if Pay succeeded.
 */
#include "rules/event_goods.hpp"

#include "data/data_table.hpp"
#include "rules/bag.hpp"
#include "rules/items.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

bool Pay(const Struct_EventShop& goods, Enum_EventShopMode mode) {
  // Compared before anything is taken, so that a refused purchase costs nothing.
  if (CommonScr::HeldForEvent(goods, mode) < CommonScr::EventPrice(goods, mode)) return false;
  if (mode == Enum_EventShopMode::Exp) {
    Profile().SurplusExp() -= goods.Exp;
    Data().Save_MyProfileData();
    return true;
  }
  // Has to pick the same items that HeldForEvent counts, or the check above wouldn't fit what is
  // taken here.
  const auto pays = [&goods](const Struct_MyItemData& item) {
    const Struct_S_T_Item& row = CommonScr::ItemRow(item);
    return static_cast<FishItemType>(row.Type) == FishItemType::NormalItem &&
           row.ItemKey == goods.CostType;
  };
  return CommonScr::TakeFromBag(pays, goods.Cost, true);
}

}  // namespace

int64_t CommonScr::EventPrice(const Struct_EventShop& goods, Enum_EventShopMode mode) {
  return mode == Enum_EventShopMode::Exp ? goods.Exp : goods.Cost;
}

int64_t CommonScr::HeldForEvent(const Struct_EventShop& goods, Enum_EventShopMode mode) {
  return mode == Enum_EventShopMode::Exp
             ? Profile().SurplusExp()
             : Get_MyItemCount(FishItemType::NormalItem, goods.CostType);
}

bool CommonScr::BuyEventGoods(const Struct_EventShop& goods, Enum_EventShopMode mode) {
  if (!Pay(goods, mode)) return false;
  const Struct_S_T_Item* item = Data().S_T_Item_Data.Find(goods.ItemIndex);
  // Goods without an item row and normal items come as one piece, other types in the number in
  // which they are sold. The test for null guards both uses of the row.
  const bool one_piece = !item || static_cast<FishItemType>(item->Type) == FishItemType::NormalItem;
  Set_AddMailBoxItem(goods.ItemIndex, one_piece ? 1 : item->ClassifiedValue, MailFrom::EventShop);
  News::instance->game_changed.Tell();
  return true;
}
