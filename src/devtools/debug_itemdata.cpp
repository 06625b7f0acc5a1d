/*
 * Swaps the bag and the rack for the outfit in one table row. The row is looked up before anything
 * is deleted; then both are emptied, the items are granted through Item_Buy without a price, and
 * Set_SetItem puts rods on the rack and marks the rest as used. The bag and rack are saved there,
 * the profile after it.
 */
#include "devtools/debug_itemdata.hpp"

#include "data/data_table.hpp"
#include "rules/bag.hpp"
#include "rules/equipping.hpp"
#include "rules/item_buy.hpp"

COMPONENT(DebugItemdata);

namespace {

// As many uses as it comes with, if nothing else is said.
void Give(int item, int tuning, int count = 0) {
  const auto* row = Data().S_T_Item_Data.Find(item);
  // A key that the item table lacks gives nothing, so an outfit can go without a kind of item.
  if (!row) return;
  CommonScr::Item_Buy(PriceType::None, item, count > 0 ? count : row->ClassifiedValue, false, false,
                      tuning);
}

}  // namespace

bool DebugItemdata::Configure(std::string_view name, std::string_view value) {
  return name == "Level" && Text::TryInt(value, Level);
}

void DebugItemdata::Set_GameItem() {
  constexpr int room = 99, booster_uses = 1000;
  if (Data().S_T_DeubgItemData.Empty()) Data().Load_S_T_DebugItemData();
  const auto* kit = Data().S_T_DeubgItemData.Find(Level);
  if (!kit) return;
  Del_MybagItem();
  // The rack goes with the bag, since PutOnRack is given keys of bag entries, which no longer
  // exist.
  Del_MySetItemData();
  for (int rod = 0; rod < kit->Rod_Count; rod++) Give(kit->Rod_Index, kit->Rod_Tuning);
  Give(kit->Bait_Index, 0);
  Give(kit->Bob_Index, kit->Bob_Tungin);
  Give(kit->Line_Index, kit->Line_Tuning);
  Give(kit->Hook_Index, kit->Hook_Tuning);
  Give(kit->Dkemi_Index, kit->Dkemi_Tuning);
  Give(kit->Nkemi_Index, kit->Nkemi_Tuning);
  for (int booster : {kit->ExpBooster, kit->GoldBooster, kit->LandingBooster, kit->BigFishBooster,
                      kit->TimeBooster, kit->ChemDmgBooster, kit->ComboBooster})
    Give(booster, 0, booster_uses);
  if (Data().GrantDefaultCostumes) Data().GrantDefaultCostumes();  // they went with the bag
  // Comes after all grants, the costumes included, because it marks only what is in the bag by
  // now.
  Set_SetItem();
  Data().MyProfileData.MyBagMaxCount = room;
  Data().Save_MyProfileData();
}

void DebugItemdata::Del_MybagItem() {
  Data().MyItemData.Clear();
}

void DebugItemdata::Del_MySetItemData() {
  for (int place = 1; place <= rod_places; place++) Data().MySetItemData.Set(place, {.Key = place});
}

// There is one of each kind, and of the rods as many as the rack has places for.
void DebugItemdata::Set_SetItem() {
  // The keys are gathered first, so that PutOnRack runs after the walk over the bag has ended.
  std::vector<int> rods;
  for (const auto& [key, item] : Data().MyItemData) {
    if (CommonScr::ItemRow(item).Type == static_cast<int>(FishItemType::Rod))
      rods.push_back(key);
    else
      Data().MyItemData.At(key).UseFlg = 1;
  }
  // Rods beyond the rack's places stay in the bag. The min keeps resize from growing a shorter
  // list with keys of 0.
  rods.resize(std::min(rods.size(), size_t{rod_places}));
  int place = 0;
  // Raised before use, so the first rod takes place 1.
  for (int rod : rods) CommonScr::PutOnRack(rod, ++place);
  Data().Save_MyItemData();
  Data().Save_MySetItemData();
}
