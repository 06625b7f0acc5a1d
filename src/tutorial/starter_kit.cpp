/*
 * Hands a new player the first kit and makes the rack ready to cast. Part of it goes out as mail;
 * the tackle goes straight into the bag. The profile is then marked and saved, and last the bag is
 * sorted into rod sets, which works only once the tackle is in it.
 */
#include "tutorial/starter_kit.hpp"

#include "data/data_table.hpp"
#include "rules/item_buy.hpp"
#include "rules/items.hpp"
#include "rules/mail.hpp"
#include "rules/rod_rack.hpp"
#include "rules/rod_sets.hpp"

namespace {

int UsesOf(int item) {
  const auto* row = Data().S_T_Item_Data.Find(item);
  return row ? row->ClassifiedValue : 0;
}

// Walks through the whole bag and keeps one item per kind of tackle; of several, the last one
// wins.
void FillRodSets() {
  DataTable& data = Data();
  Struct_MySetItemData set;
  for (const auto& [key, item] : data.MyItemData) {
    // Null for items that have no slot in a set.
    int* slot = CommonScr::SlotOf(set, CommonScr::Get_St_ItemType(item.ItemKey));
    if (!slot) continue;
    auto* older = data.MyItemData.Find(*slot);
    if (older && slot != &set.Rod) older->UseFlg = 0;  // other rods may stand on the rack
    *slot = key;
  }
  for (int key : {set.Rod, set.Bait, set.Line, set.Bob, set.Hook, set.KemiDay, set.KemiNight})
    if (auto* item = data.MyItemData.Find(key)) item->UseFlg = 1;
  data.Save_MyItemData();
  for (int place = 1; place <= rod_places; place++) {
    if (!CommonScr::Get_LevelRod_SlotData(place)) continue;
    set.Key = place;
    set.Open = 1;
    data.MySetItemData.At(place) = set;
    // The one rod goes to the first place that is open. The places after it share the other tackle
    // but stay without a rod.
    set.Rod = 0;
  }
  data.Save_MySetItemData();
}

}  // namespace

void StarterKit::Give() {
  DataTable& data = Data();
  const auto& kit = data.S_T_Account;
  const std::pair<int, int> by_mail[] = {{Index_Stone, kit.Stone},
                                         {Index_GoldCarbon, kit.GoldCarbon},
                                         {Index_NorCarbon, kit.NorCarbon},
                                         {kit.ItemRod_2, UsesOf(kit.ItemRod_2)},
                                         {kit.ItemBait_2, UsesOf(kit.ItemBait_2)}};
  for (auto [item, count] : by_mail)
    CommonScr::Set_AddMailBoxItem(item, count, MailFrom::StarterKit);
  for (int item : {kit.ItemRod_1, kit.ItemBob, kit.ItemBait_1, kit.ItemLine, kit.ItemHook,
                   kit.ItemKemiDay, kit.ItemKemiNight})
    CommonScr::Item_Buy(PriceType::None, item, UsesOf(item), false, true);
  auto& profile = data.MyProfileData;
  // Scene_5_1 reads this mark and doesn't call Give() again.
  profile.TutorialGetItem = 1;
  profile.CornType = 1;
  profile.CornCount = 20;
  data.Save_MyProfileData();
  FillRodSets();
}
