// What the water gives along with a fish.
#include "catch_results/ui_result_gacha.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/sound_manger.hpp"
#include "rules/counters.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"

namespace {

constexpr int found = 18;  // its sound

}  // namespace

void UI_ResultWindows::OpenEventPoup(bool f_Flg) {
  // Shown only if there is a find, so the test of Shown below also guards the reads of gains.find.
  Part("EventFind").Show(f_Flg && gains.find);
  Part("EventFind/Detail").Hide();
  if (!Part("EventFind").Shown()) return;
  PlaySound(found);
  Write("EventFind/Count", "+" + std::to_string(gains.find->Count));
  Write("EventFind/Detail/Text", CommonScr::Get_S_T_Item_Data_InfoData(gains.find->ItemKey).DescID);
}

void UI_ResultWindows::Btn_EventPopup() {
  Part("EventFind/Detail").Show();
  After(2, &UI_ResultWindows::Invoke_Btn_EventPopup);
}

void UI_ResultWindows::Invoke_Btn_EventPopup() {
  Part("EventFind/Detail").Hide();
}

void UI_ResultWindows::OpenFishItemPoup(bool f_Flg) {
  Part("Find").Show(f_Flg && gains.find);
  if (!Part("Find").Shown()) return;
  // These names follow the order of the struct's fields. Reordering fields of the same type there
  // would swap the values here without an error.
  const auto [key, item, count] = *gains.find;
  PlaySound(found);
  Part<Sprite>("Find/Icon").SetPicture(CommonScr::Get_ItemIconString(item));
  Write("Find/Label", item == Index_ChPropretyItem
                          ? CommonScr::Get_Language_Data(5787, std::to_string(count))
                          : CommonScr::Get_AllItemName(item));
  CommonScr::TellEarned({CommonScr::Get_PriceType(item), count});
}

void UI_ResultWindows::Btn_Gacha() {
  if (!Part("BtnGacha").Shown()) return;  // one card a fish
  Part("BtnGacha").Hide();
  MakeRoom(true);
  // Read without a test, so BtnGacha may be shown only when gains.big_fish holds a card.
  The<UI_ResultGacha>()->OpenWith(*gains.big_fish);
}

void UI_ResultWindows::MakeRoom(bool f_Flg) {
  // With the window closed this does nothing, so a late call can't bring back the ground or the
  // fish.
  if (!OpenFlg) return;
  Ground().Show(!f_Flg);
  Set_ResultFishObjView(!f_Flg);
}
