// What the water gives along with a fish.
#include "catch_results/reward_draws.hpp"
#include "catch_results/ui_result_gacha.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "kit/sound_manger.hpp"
#include "rules/item_buy.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "rules/mail.hpp"
#include "rules/play_kind.hpp"

namespace {

constexpr int found = 18;  // its sound

}  // namespace

// A fish of an event always has something for it.
void UI_ResultWindows::OpenEventPoup(bool f_Flg) {
  constexpr int first_gift = 1627, last_gift = 1631;
  Part("EventFind").Show(f_Flg);
  Part("EventFind/Detail").Hide();
  if (!f_Flg) return;
  PlaySound(found);
  const int gift = TheEngine().random.Int(first_gift, last_gift + 1);
  const int count = Data().S_T_Item_Data.At(gift).ClassifiedValue;
  Write("EventFind/Count", "+" + std::to_string(count));
  Write("EventFind/Detail/Text", CommonScr::Get_S_T_Item_Data_InfoData(gift).DescID);
  CommonScr::Item_Buy(PriceType::None, gift, count, false, true);
}

void UI_ResultWindows::Btn_EventPopup() {
  Part("EventFind/Detail").Show();
  After(2, &UI_ResultWindows::Invoke_Btn_EventPopup);
}

void UI_ResultWindows::Invoke_Btn_EventPopup() {
  Part("EventFind/Detail").Hide();
}

void UI_ResultWindows::OpenFishItemPoup(bool f_Flg) {
  Part("Find").Hide();
  const UI_AutoPlay& auto_play = *The<UI_AutoPlay>();
  const DataTable& data = Data();
  if (!f_Flg || CommonScr::Get_RaidStageFlg()) return;
  if (auto_play.Get_AutoFlg() && CommonScr::Get_MailBoxCount() >= CommonScr::MailBoxMaxCount)
    return;
  const bool usual_drops = !auto_play.Get_GoldEcoSum50() && !CommonScr::Get_ChallengeFlg();
  const auto drop = RewardDraws::CatchDrop(Fish_Data, data.MyProfileData.Level, usual_drops);
  if (!drop) return;
  PlaySound(found);
  Part<Sprite>("Find/Icon").SetPicture(CommonScr::Get_ItemIconString(drop->ItemKey));
  Write("Find/Label", drop->ItemKey == Index_ChPropretyItem
                          ? CommonScr::Get_Language_Data(5787, std::to_string(drop->Count))
                          : CommonScr::Get_AllItemName(drop->ItemKey));
  Part("Find").Show();
  CommonScr::Set_AddMailBoxItem(drop->ItemKey, drop->Count, MailFrom::Catch);
}

void UI_ResultWindows::Btn_Gacha() {
  if (!Part("BtnGacha").Shown()) return;  // one card a fish
  Part("BtnGacha").Hide();
  MakeRoom(true);
  The<UI_ResultGacha>()->OpenWindows(true);
}

void UI_ResultWindows::MakeRoom(bool f_Flg) {
  if (!OpenFlg) return;
  Ground().Show(!f_Flg);
  Set_ResultFishObjView(!f_Flg);
}
