/*
 * Fills the window with the steps of a rod's set, either for a rod in the bag or for one from the
 * rod table, and opens it only when the rod is found.
 */
#include "bag/info_rod_set.hpp"

#include "data/data_table.hpp"
#include "kit/rod_set_steps.hpp"
#include "rules/item_names.hpp"

COMPONENT(UI_InfoRodSet);

void UI_InfoRodSet::Created() {
  OnPress("Frame/Btn_Exit", &UI_InfoRodSet::Btn_Exit);
}

void UI_InfoRodSet::OpenWindows_MyItemKey(bool f_Flg, int bag_key) {
  if (!f_Flg) return Btn_Exit();
  const DataTable& data = Data();
  const Struct_MyItemData* item = data.MyItemData.Find(bag_key);
  if (!item) return;
  // Two steps lead to the rod: the bag item names a row of the item table, and that row's ItemKey
  // names the rod.
  int rod_set =
      data.S_T_FishRod_Data.At(data.S_T_Item_Data.At(item->ItemKey).ItemKey).SetEffectType;
  // The reached step counts only for a rod in use; otherwise S0 is passed.
  WriteRodSetSteps(Part("Frame"), rod_set,
                   item->UseFlg == 1 ? CommonScr::Get_RodSetEffect(rod_set) : RodSetEffectType::S0);
  Write("Frame/Title", CommonScr::Get_MyItemName(bag_key));
  OpenWindows(true);
}

void UI_InfoRodSet::OpenWindows_RodKey(bool f_Flg, int f_RodItemKey) {
  if (!f_Flg) return Btn_Exit();
  const auto* rod = Data().S_T_FishRod_Data.Find(f_RodItemKey);
  if (!rod) return;
  WriteRodSetSteps(Part("Frame"), rod->SetEffectType, RodSetEffectType::None);
  Write("Frame/Title", CommonScr::Get_RodItemName(f_RodItemKey));
  OpenWindows(true);
}
