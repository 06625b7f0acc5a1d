/*
 * Hands out the gift of the day and shows it. Start leads to TimeManager, which takes the gift
 * when the rules allow it and then opens the window; Btn_Com only closes it.
 */
#include "missions/ui_daily_event.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/scene/object.hpp"
#include "kit/item_icons.hpp"
#include "rewards/celebration.hpp"
#include "rules/daily.hpp"

COMPONENT(UI_DailyEvent);

void UI_DailyEvent::Created() {
  OnPress("Frame/Btn_Com", &UI_DailyEvent::Btn_Com);
}

void UI_DailyEvent::TimeManager() {
  if (Profile().TutorialFlg == 0 || !CommonScr::Chk_DalayEventTime()) return;
  // Taken before the window opens, so closing it early loses nothing.
  CommonScr::TakeDailyGift();
  OpenWindows(true);
  Part<Celebration>("Effect").Begin();
}

// Who gets no second gift isn't reminded of it every day: the first one takes the middle.
void UI_DailyEvent::Set_Windows() {
  constexpr int premium = 5425;
  constexpr float half_a_gift = 100;
  const CommonScr::DailyGift gift = CommonScr::Get_DailyGift();
  CommonScr::Set_S_T_ItemIcon(Part("Frame/Login/Gift"), gift.key, gift.count);
  CommonScr::Set_S_T_ItemIcon(Part("Frame/Premium/Gift"), Index_Dia, gift.premium_diamonds);
  Write("Frame/Premium/Level",
        CommonScr::Get_Language_Data(premium) + " (P)Lv" + std::to_string(Profile().VipLevel));
  const bool second = gift.premium_diamonds > 0;
  Part("Frame/Premium").Show(second);
  // With 0 premium diamonds the login gift moves from x 0 to x 100.
  Part("Frame/Login").SetPosition({second ? 0 : half_a_gift, 0, 0});
}
