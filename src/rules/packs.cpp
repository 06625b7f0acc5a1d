/*
 * Decides which packs a player is shown and hands over their goods. A pack is on sale while its
 * flag is set, the player's level lies within its range and no item in it lacks an icon. Taking
 * one mails its goods, then marks its one-time offer in the profile if it has one, saves, and
 * tells that the game changed. Whether a pack is taken or sold out is read back from those marks,
 * so a pack without one can be taken again and again.
 */
#include "rules/packs.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "rules/item_names.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

// Which of the profile's one-time offers a pack is; 0 for any other.
int OneTimeOffer(int pack) {
  if (pack >= 1 && pack <= 14) return pack;
  // These keys close up behind the first fourteen: 36 becomes 15 and 42 becomes 21, which leaves
  // 22 for the welcome pack.
  if (pack >= 36 && pack <= 42) return pack - 21;
  return pack == CommonScr::welcome_pack ? 22 : 0;
}

// A key of 0 or less is an unused slot and doesn't count as missing. One real item without an icon
// takes the whole pack off sale.
bool IsMissing(const PackageGoods& goods) {
  return goods.Key > 0 && CommonScr::Get_ItemIconString(goods.Key).empty();
}

bool IsOnSale(const Struct_S_T_Package& pack) {
  const int level = Profile().Level;
  return pack.OpenFlg == 1 && pack.OpenLevelMin <= level && level <= pack.OpenLevelMax &&
         std::none_of(pack.Goods.begin(), pack.Goods.end(), IsMissing);
}

}  // namespace

std::vector<int> CommonScr::PacksOn(int page) {
  const int type = Data().S_T_PackageShopList_Data.At(page).Type;
  std::vector<int> packs;
  for (const auto& [key, pack] : Data().S_T_Package_Data)
    if (pack.PackageType == type && IsOnSale(pack)) packs.push_back(key);
  return packs;
}

bool CommonScr::PackIsTaken(int pack) {
  const int offer = OneTimeOffer(pack);
  return offer && Profile().EventShopFlg[offer] == 1;
}

// The welcome pack has an offer of its own, which ends with it. In a shop it never runs out.
bool CommonScr::IsSoldOut(int pack) {
  return pack != welcome_pack && PackIsTaken(pack);
}

bool CommonScr::TakePack(int pack) {
  if (IsSoldOut(pack)) return false;
  Send_PackageItems(pack);
  return true;
}

bool CommonScr::IsInAPack(PriceType currency) {
  // Goods are listed by item key. The other currencies use their own number as that key, but
  // Mythology lies in the bag under MythologyItem.
  const int key = currency == PriceType::Mythology ? MythologyItem : static_cast<int>(currency);
  return std::ranges::any_of(Data().S_T_Package_Data, [key](const auto& entry) {
    const Struct_S_T_Package& pack = entry.second;
    return IsOnSale(pack) && !IsSoldOut(pack.Key) &&
           std::any_of(pack.Goods.begin(), pack.Goods.end(),
                       [key](const PackageGoods& goods) { return goods.Key == key; });
  });
}

void CommonScr::Send_PackageItems(int f_Key) {
  for (const PackageGoods& goods : Data().S_T_Package_Data.At(f_Key).Goods)
    if (goods.Key >= 1) Set_AddMailBoxItem(goods.Key, goods.Stack, MailFrom::Shop);
  if (const int offer = OneTimeOffer(f_Key)) Profile().EventShopFlg[offer] = 1;
  Data().Save_MyItemData();
  Data().Save_MyProfileData();
  News::instance->game_changed.Tell();
}
