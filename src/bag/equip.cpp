/*
 * Puts the chosen item to use or takes it out again, then lists the page anew with that item still
 * chosen. Rods go their own way through UseRod.
 */
#include "bag/ui_my_bag.hpp"
#include "data/data_table.hpp"
#include "kit/item_values.hpp"
#include "rules/bag.hpp"
#include "rules/equipping.hpp"
#include "rules/rod_sets.hpp"

void UI_MyBag::Btn_Use() {
  const Struct_MyItemData* item = Chosen();
  if (!item) return;
  const int key = item->Key;
  if (CommonScr::ModeOf(*item) == MyBagMode::Rod) return UseRod(*item);
  if (item->UseFlg == 1)
    CommonScr::TakeOutOfUse(key);
  else if (!CommonScr::PutToUse(key))
    return;
  Set_MyBagMode(MyBag_Mode, true, key);
}

void UI_MyBag::UseRod(const Struct_MyItemData& rod) {
  const DataTable& data = Data();
  const int key = rod.Key;
  const int needed = data.S_T_FishRod_Data.At(CommonScr::ItemRow(rod).ItemKey).NeedUserLevel;
  // Asked before UseFlg, so a rod for which this holds can't be taken off the rack.
  if (CommonScr::Get_RodItem_Useing(key)) return Say(5397);
  if (rod.UseFlg == 1) {
    CommonScr::TakeOffRack(key);
    Set_MyBagMode(MyBagMode::Rod, true, key);
  } else if (Profile().Level < needed) {
    Say(TooLowLevel(needed));
  } else {
    // The rod isn't put to use here; this only opens the rod window.
    OpenItemInfo_RodWindows(true);
  }
}
