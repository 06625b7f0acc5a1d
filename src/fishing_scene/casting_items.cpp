// What a cast needs, what it uses up, and the repair of what is worn out.
#include <vector>

#include "bag/ui_my_bag.hpp"
#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/log.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_item.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/fishing_ui_message_box.hpp"
#include "rules/bag.hpp"
#include "rules/bag_trade.hpp"
#include "rules/costs.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "rules/rod_sets.hpp"
#include "shops/ui_normal_shop.hpp"

namespace {

using BoxType = Fishing_MessageBoxType;

// A piece of tackle, in the order in which it is asked for.
struct Piece {
  FishItemType type;
  int missing;  // the text for it
  int key = 0;  // in the bag
};

// The rod of the place, and of all else what is in use.
std::vector<Piece> TackleFor(int place) {
  // The rod has to stay first, as its key is put into tackle[0] below.
  std::vector<Piece> tackle{{FishItemType::Rod, 5346},      {FishItemType::Bait, 5347},
                            {FishItemType::Line, 5348},     {FishItemType::Hook, 5349},
                            {FishItemType::Bob, 5350},      {FishItemType::KemiDay, 5351},
                            {FishItemType::KemiNight, 5352}};
  for (Piece& piece : tackle) piece.key = CommonScr::Get_PorpesMyItemKey(piece.type);
  int rod = CommonScr::Get_RodMyItemKey(place);
  // The key of the place may point at a rod that the bag doesn't hold; then the one from
  // Get_UserMyItemKey takes over.
  if (!Data().MyItemData.Holds(rod)) rod = CommonScr::Get_UserMyItemKey(FishItemType::Rod, place);
  tackle[0].key = rod;
  return tackle;
}

bool IsLight(FishItemType type) {
  return type == FishItemType::KemiDay || type == FishItemType::KemiNight;
}

// The first cast is made by day, whatever the night would need.
bool AsksForMissing(const std::vector<Piece>& tackle, FishItemType light) {
  const bool tutorial = The<FishingMain>()->TutorialGameFlg;
  for (const Piece& piece : tackle) {
    // A key below 1 counts as missing. The other hour's light is asked for as well, but with the
    // general text. Only the first missing piece is named; later ones wait for the next try.
    if (piece.key >= 1) continue;
    const bool other_light = IsLight(piece.type) && piece.type != light;
    if (other_light && tutorial && piece.type == FishItemType::KemiNight) continue;
    if (piece.type == FishItemType::Rod) Log::Error("Err :: CheckCastingItem - Not Item");
    The<Fishing_UI_MessageBox>()->AskForBag(other_light ? Fishing_UI_MessageBox::incomplete
                                                        : piece.missing);
    return true;
  }
  return false;
}

// False where there is no such place.
bool MountOn(int place, const std::vector<Piece>& tackle) {
  auto* set = Data().MySetItemData.Find(place);
  if (!set) {
    Log::Error("CheckCastingItem :: Error : there is no rod set " + std::to_string(place));
    return false;
  }
  // The rod's slot is left as it is. The others take the keys found by TackleFor, even that of a
  // night light that the tutorial let pass.
  for (const Piece& piece : tackle)
    if (piece.type != FishItemType::Rod) *CommonScr::SlotOf(*set, piece.type) = piece.key;
  Data().Save_MySetItemData();
  return true;
}

bool IsWornOut(const Piece& piece) {
  return Data().MyItemData.At(piece.key).Count < 1;
}

// Each piece loses 1 of its Count, the rod as well. Only the light of the current hour is still in
// the list, so the other one isn't used up.
void UseUp(const std::vector<Piece>& tackle, int place) {
  DataTable& data = Data();
  for (const Piece& piece : tackle) data.MyItemData.At(piece.key).Count--;
  data.Save_MyItemData();
  The<UI_Item>()->Set_UserItem();
  The<UI_Item>()->Set_MyItemIcon_Rod(place);
  The<Fishing_Bob2>()->Set_Refrash_KemiObj();
}

// "Carp Rod 36 ... Repair it?", and to beginners what they save.
std::string RepairOffer(const Struct_MyItemData& item) {
  constexpr int repair = 5136, refill = 5137;
  const bool rod = CommonScr::Get_St_ItemType(item.ItemKey) == FishItemType::Rod;
  return CommonScr::Get_StItemName(item.ItemKey) + "[-]" +
         CommonScr::Get_Language_Data(rod ? repair : refill) + CommonScr::BeginnersRepairs();
}

}  // namespace

// Decides whether the cast may go ahead, and ends at the first obstacle: missing pieces are asked
// for, the tackle is written into the set, a worn piece is offered for repair, and the light is
// checked. Nothing is used up until all of this has passed, so a refused cast costs nothing.
bool FishingMain::CheckCastingItem(bool /*f_AutoplayFlg*/) {
  const int place = CastingPoint_Index;
  const FishItemType light = CommonScr::LightStickInUse();
  std::vector<Piece> tackle = TackleFor(place);
  if (AsksForMissing(tackle, light) || !MountOn(place, tackle)) return false;

  // This must come before the wear check: in the tutorial the night light may have no valid key,
  // and IsWornOut would look it up.
  std::erase_if(tackle, [light](const Piece& piece) {  // the other hour's isn't used
    return IsLight(piece.type) && piece.type != light;
  });
  // Forgets an earlier offer, so that RepairItem can't charge for it after this check.
  RepairPrice = 0;
  RepariPriceType = PriceType::None;
  const auto worn = std::ranges::find_if(tackle, IsWornOut);
  if (worn != tackle.end() && !TutorialGameFlg) {  // which uses nothing up, and covers questions
    OfferRepair(worn->key, worn->missing);
    return false;
  }
  // Reads the set of the place, so it has to follow MountOn, which filled the light slots.
  if (!The<Fishing_Bob2>()->Get_KemiCheke(place)) {
    The<Fishing_UI_MessageBox>()->AskForBag(light == FishItemType::KemiDay ? 5351 : 5352);
    return false;
  }
  if (!TutorialGameFlg) UseUp(tackle, place);
  return true;
}

void FishingMain::OfferRepair(int bag_key, int missing) {
  const Struct_MyItemData& item = Data().MyItemData.At(bag_key);
  RepairMyItemKey = bag_key;
  RepariPriceType = CommonScr::Get_RepairType(item.ItemKey);
  // What has no repair price leads to the bag instead, with the text for a missing piece.
  if (RepariPriceType == PriceType::None) return The<Fishing_UI_MessageBox>()->AskForBag(missing);
  RepairPrice = CommonScr::Get_RepairGold(bag_key);
  The<Fishing_UI_MessageBox>()->OpenWindows(true, 0, BoxType::Type2, RepariPriceType, RepairPrice,
                                            RepairOffer(item), bag_key);
}

void FishingMain::RepairItem() {
  constexpr int final_wear = 2, cannot_be_repaired = 5275;
  auto& box = *The<Fishing_UI_MessageBox>();
  const Struct_MyItemData& item = Data().MyItemData.At(RepairMyItemKey);
  if (CommonScr::ItemRow(item).NonReusable == final_wear)
    return box.OpenWindows(true, cannot_be_repaired, BoxType::Type4, PriceType::None, 0, "", 0);
  // Sets the price to 0 while reading it, so a second press on the same offer ends here, as does a
  // call without an offer.
  if (std::exchange(RepairPrice, 0) == 0) return;  // an offer is paid for once
  const Price price = CommonScr::RepairPrice(RepairMyItemKey);
  // When PayFor fails, the box tells of the shortage of that currency, and only a new offer can be
  // paid, as RepairPrice is already 0.
  if (!CommonScr::PayFor({price}, [this] { return CommonScr::Repair(RepairMyItemKey); }))
    return box.OpenWindows(true, CommonScr::CurrencyOf(price.currency).shortage, BoxType::Type3,
                           PriceType::None, 0, "", 0);
  The<UI_Item>()->Set_UserItem();
  // Runs the whole check again, so a second worn piece brings its own offer. Only if it passes,
  // with the tackle used up, does the cast begin. In automatic fishing neither happens here.
  if (!The<UI_AutoPlay>()->Get_AutoFlg() && CheckCastingItem(false))
    SetFishingMode(Struct_FishingMode::Casting);
}

void FishingMain::Set_MySetItemData(int f_Index) {
  DataTable& data = Data();
  constexpr std::pair<FishItemType, const char*> kinds[] = {
      {FishItemType::Bait, "Bait"},       {FishItemType::Bob, "Bob"},
      {FishItemType::Line, "Line"},       {FishItemType::Hook, "Hook"},
      {FishItemType::KemiDay, "KemiDay"}, {FishItemType::KemiNight, "KemiNight"}};
  for (const auto& [type, name] : kinds) {
    const int key = CommonScr::Get_UserMyItemKey(type, f_Index);
    // The key is written even when it is 0 or less; this only leaves a trace in the log.
    if (key <= 0 && !TutorialGameFlg)
      Log::Error("Set_MySetItemData :: Error Point : " + std::to_string(f_Index) + " / " + name +
                 " : " + std::to_string(key));
    *CommonScr::SlotOf(data.MySetItemData.At(f_Index), type) = key;
  }
  data.Save_MySetItemData();
}

// At the page of the first kind that is missing, with one to take chosen. What the bag doesn't have
// is in the shop.
void FishingMain::OpenMyBag() {
  constexpr FishItemType kinds[] = {
      FishItemType::Rod, FishItemType::Bait,    FishItemType::Line,     FishItemType::Hook,
      FishItemType::Bob, FishItemType::KemiDay, FishItemType::KemiNight};
  auto& window = *The<UI_MybagWindows>();
  const auto* missing = std::ranges::find_if(
      kinds, [](FishItemType type) { return CommonScr::Get_PorpesMyItemKey(type) == -1; });
  if (missing == std::end(kinds)) return window.OpenWindows(true, MyBagTabMode::MyBag);
  // None of this kind is in use, but the bag may still have one; that decides between the bag's
  // page and the shop.
  const auto* spare = CommonScr::FirstInBag(
      [=](const auto& item) { return CommonScr::Get_St_ItemType(item.ItemKey) == *missing; });
  window.OpenWindows(true, spare ? MyBagTabMode::MyBag : MyBagTabMode::Shop);
  if (!spare) return The<UI_NormalShop>()->ShowFirst(*missing);
  auto& bag = *The<UI_MyBag>();
  if (*missing == FishItemType::Rod) return bag.Btn_Rod();
  if (*missing == FishItemType::Bait) return bag.Btn_Bait();
  bag.Set_MyBagMode(MyBagMode::Props, true, spare->Key);
}
