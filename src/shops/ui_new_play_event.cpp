/*
 * Offers the welcome pack in a window that opens just for those who may have it. Set_Windows fills
 * up to six cells with its goods, Btn_Accept takes the pack, and both ways out go through a
 * question box that is handed Leave.
 */
#include "shops/ui_new_play_event.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rewards/reward_info.hpp"
#include "rules/packs.hpp"
#include "shops/pack_goods.hpp"

COMPONENT(UI_NewPlayEvent);

namespace {

using CommonScr::welcome_pack;

// Both ends count: level 7 still gets the offer, level 8 doesn't.
bool IsOffered() {
  const Struct_ProfileData& profile = Profile();
  return profile.TutorialFlg != 0 && profile.Level >= 3 && profile.Level <= 7 &&
         !CommonScr::PackIsTaken(welcome_pack);
}

}  // namespace

void UI_NewPlayEvent::Created() {
  OnPress("Frame/Btn_Accept", &UI_NewPlayEvent::Btn_Accept);
  OnPress("Frame/Btn_Exit", &UI_NewPlayEvent::Btn_Exit);
}

void UI_NewPlayEvent::OpenWindows(bool f_Flg) {
  // A wish to open turns into a closing when the pack isn't on offer; closing itself isn't held
  // up.
  GameWindow::OpenWindows(f_Flg && IsOffered());
}

// What it brings beyond that is a surprise.
void UI_NewPlayEvent::Set_Windows() {
  constexpr int cells = 6;
  const auto& goods = Data().S_T_Package_Data.At(welcome_pack).Goods;
  for (int place = 1; place <= cells; place++) {
    Object& cell = Part("Frame/Goods/" + std::to_string(place));
    cell.Show(goods[place].Key > 0);
    if (cell.Shown()) ShowPackGoods(cell, goods[place], Part<RewardInfo>("RewardInfo"));
  }
}

void UI_NewPlayEvent::Btn_Accept() {
  constexpr int sent = 18, in_the_mail = 5235;
  // Asked anew, since the pack may have been taken or the level passed while the window stood
  // open.
  if (!IsOffered()) return;
  CommonScr::TakePack(welcome_pack);
  PlaySound(sent);
  Ask("Question", Notice(in_the_mail), &UI_NewPlayEvent::Leave);
}

void UI_NewPlayEvent::Btn_Exit() {
  constexpr int not_taken_yet = 5697;
  Ask("Question", {.text = CommonScr::Get_Language_Data(not_taken_yet), .for_good = true},
      &UI_NewPlayEvent::Leave);
}
