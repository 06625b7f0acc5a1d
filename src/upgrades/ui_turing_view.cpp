/*
 * Fills the panel of a finished tuning with the item's icon and grade, and has its values compared
 * with those of one level lower.
 */
#include "upgrades/ui_turing_view.hpp"

#include "data/data_table.hpp"
#include "kit/item_icons.hpp"
#include "kit/sound_manger.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/bag.hpp"

COMPONENT(UI_TuringView);

void UI_TuringView::OpenWindows(bool f_Flg, int f_Turing_MyItemKey) {
  constexpr int tuned = 5123, record = 33;
  if (!f_Flg) return GameWindow::OpenWindows(false);
  const Struct_MyItemData& item = Data().MyItemData.At(f_Turing_MyItemKey);
  const Struct_S_T_Item& row = CommonScr::ItemRow(item);
  CommonScr::Set_MyItemIcon(Part("ItemIcon"), item.Key);
  CommonScr::Set_SlotTuringGrade(Part("TuringGrade"), item.TuringLevel);
  PlaySound(record);
  // The item must be at its new level already: at 3, it compares 3 with 2.
  Celebrate(tuned, ItemValues(row, item.TuringLevel), ItemValues(row, item.TuringLevel - 1));
}
