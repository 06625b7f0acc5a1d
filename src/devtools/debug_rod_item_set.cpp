/*
 * Shows the whole rack as a list, a row for each place with its number and the icons of the rod
 * and what hangs on it. The rows are filled from MySetItemData in Set_Windows and do not follow
 * later changes by themselves.
 */
#include "devtools/debug_rod_item_set.hpp"

#include "data/data_table.hpp"
#include "engine/widgets/row_list.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"

COMPONENT(Debug_RodItemSet);

void Debug_RodItemSet::Created() {
  OnPress("Frame/Btn_Refresh", &Debug_RodItemSet::Btn_Refresh);
}

void Debug_RodItemSet::Set_Windows() {
  Part<RowList>("Frame/List").Fill(rod_places, [](Object& row, int index) {
    // Rows count from 0 and places from 1, so row 0 shows place 1.
    Set_RodItem(row, index + 1);
  });
}

void Debug_RodItemSet::Set_RodItem(Object& row, int place) {
  const Struct_MySetItemData& set = Data().MySetItemData.At(place);
  CommonScr::SetText(row.Part("Number"), std::to_string(place));
  for (auto [slot, item] : {std::pair{"Rod", set.Rod},
                            {"Hook", set.Hook},
                            {"Bait", set.Bait},
                            {"Line", set.Line},
                            {"Bob", set.Bob},
                            {"KemiDay", set.KemiDay},
                            {"KemiNight", set.KemiNight}}) {
    Object& icon = row.Part(slot + std::string("/ItemIcon"));
    // Scale 0 hides a slot without an icon. The 1 is set as well, so that a row hidden earlier
    // shows again when refilled.
    icon.SetScale(CommonScr::Set_MyItemIcon(icon, item) ? 1 : 0);
  }
}
