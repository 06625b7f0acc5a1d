/*
 * Shows a newly made thing and its values under a title chosen by the way it was made; when asked
 * to close, it passes that on before the item is looked at.
 */
#include "upgrades/ui_make_view.hpp"

#include "data/data_table.hpp"
#include "kit/item_icons.hpp"

COMPONENT(UI_MakeView);

void UI_MakeView::OpenWindows(bool f_Flg, int f_StItem, UprgaedItemMode f_Mode) {
  constexpr int sent_to_your_mail = 5235;
  // Indexed by UprgaedItemMode, so the order must follow the enum: Make is 1 and takes 5005.
  constexpr int titles[] = {0, 5005, 5364, 5892};
  if (!f_Flg) return GameWindow::OpenWindows(false);
  CommonScr::Set_S_T_ItemIcon(Part("ItemIcon"), f_StItem, 0);
  for (const char* unneeded : {"ItemIcon/Count", "TuringGrade"}) Part(unneeded).Hide();
  Write("Note", sent_to_your_mail);
  Celebrate(titles[static_cast<int>(f_Mode)], ItemValues(Data().S_T_Item_Data.At(f_StItem)));
}
