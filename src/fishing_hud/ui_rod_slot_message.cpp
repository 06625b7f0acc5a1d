/*
 * Checks the rack at the start and opens a notice if no place from 1 to rod_places has a rod. The
 * button of the notice clears the use marks of the rods in the bag, saves them, and opens the bag
 * at its rods.
 */
#include "fishing_hud/ui_rod_slot_message.hpp"

#include "bag/ui_my_bag.hpp"
#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "engine/scene/the.hpp"
#include "kit/sound_manger.hpp"
#include "rules/items.hpp"

COMPONENT(UI_RodSlotMessage);

void UI_RodSlotMessage::Created() {
  OnPress("Frame/Btn_Com", &UI_RodSlotMessage::Btn_Com);
}

void UI_RodSlotMessage::Start() {
  auto& rack = Data().MySetItemData;
  bool rod = false;
  // Goes on after the first rod, as each set with a rod has to be opened.
  for (int place = 1; place <= rod_places; place++) {
    auto* set = rack.Find(place);
    if (!set || set->Rod <= 0) continue;
    rod = true;
    set->Open = 1;  // or the rod would be lost to the player
  }
  if (!rod) OpenWindows(true);
}

void UI_RodSlotMessage::OpenWindows(bool f_Flg) {
  constexpr int notice = 7;
  // While TutorialFlg is 0, a wish to open becomes a close, without the sound.
  const bool open = f_Flg && Profile().TutorialFlg != 0;
  if (open) PlaySound(notice);
  GameWindow::OpenWindows(open);
}

// Rods that the bag believes to lie on the rack are free again.
void UI_RodSlotMessage::Btn_Com() {
  DataTable& data = Data();
  OpenWindows(false);
  for (const auto& [key, item] : data.MyItemData)
    if (CommonScr::Get_St_ItemType(item.ItemKey) == FishItemType::Rod)
      data.MyItemData.At(key).UseFlg = 0;
  data.Save_MyItemData();
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::MyBag);
  The<UI_MyBag>()->Set_MyBagMode(MyBagMode::Rod, true, -1);
}
