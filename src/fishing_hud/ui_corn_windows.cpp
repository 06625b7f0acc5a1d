/*
 * Runs the groundbait button, its shop and the figure for the big-fish chance. A press goes to
 * Btn_Corn, which throws from the held pack, or opens the shop when Throw returns false; a
 * purchase renews the count and closes the shop. The figure adds the bait's percent to that of the
 * rods. Both sources announce themselves through one message object, which flies to the figure
 * before the number changes. Start has to come before the other display calls, because it fetches
 * the strip's parts from UI_Item.
 */
#include "fishing_hud/ui_corn_windows.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_item.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/not_enough.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rules/items.hpp"
#include "rules/rod_sets.hpp"

COMPONENT(UI_CornWindows);

namespace {

// In automatic play the rod message is left out and the figure is written at once, without the
// delayed animation.
bool PlaysByItself() {
  return The<UI_AutoPlay>()->Get_AutoFlg();
}

}  // namespace

void UI_CornWindows::Created() {
  OnPress("Shop/Frame/Btn_ShopExit", &UI_CornWindows::Btn_ShopExit);
  OnPress("Shop/Frame/1/Button", &UI_CornWindows::Btn_Eco1);
  OnPress("Shop/Frame/2/Button", &UI_CornWindows::Btn_Eco2);
  OnPress("Shop/Frame/3/Button", &UI_CornWindows::Btn_Eco3);
}

void UI_CornWindows::Start() {
  Object& strip = The<UI_Item>()->Host().Part("Windows/Right/Aim/ChangePointer");
  Tr_BtnCorn_tr = strip.Part("Btn_Corn");
  Tr_ProbInfo_tr = strip.Part("ProbInfo");
  Tr_Timer_tr = strip.Part("Timer");
  OnPress(*Tr_BtnCorn_tr, [this] { Btn_Corn(); });
  // Comes last, since opening writes to the three parts fetched above.
  OpenWindows(true);
}

void UI_CornWindows::OpenWindows(bool f_Flg) {
  OpenFlg = f_Flg;
  Ground().Show(f_Flg);
  if (!f_Flg) return;
  ShowHeld();
  Set_BigFishProb(false);
}

void UI_CornWindows::Update() {
  // The figure is renewed only when Pass returns true, whereas the wait below is redrawn on every
  // update.
  if (groundbait_.Pass(TheEngine().time.delta)) Set_BigFishProb(true);
  ShowWait();
}

void UI_CornWindows::ShowHeld() {
  // A negative CornCount reads as 0. With no pack held, the icon keeps the picture it had.
  CommonScr::SetText(Tr_BtnCorn_tr->Part("Text"), std::to_string(std::max(Profile().CornCount, 0)) +
                                                      "/" + std::to_string(Groundbait::uses));
  if (const auto* held = Groundbait::Held())
    Tr_BtnCorn_tr->Part<Sprite>("Icon").SetPicture(held->picture);
}

float UI_CornWindows::Get_BigFishProb() {
  // A bait at 20 and rods at 5 give 25.
  return groundbait_.Percent() + static_cast<float>(Groundbait::RodPercent());
}

void UI_CornWindows::Set_BigFishProb2() {
  CommonScr::SetText(Tr_ProbInfo_tr->Part("Count"), "+" + Text::Plain(Get_BigFishProb()) + "%");
}

void UI_CornWindows::Set_BigFishProb(bool f_AniFlg) {
  if (!f_AniFlg || PlaysByItself()) return Set_BigFishProb2();
  // With the window closed an animated change is dropped; nothing is lost, because OpenWindows
  // writes the current sum when it opens.
  if (OpenFlg) StartRoutine(IEnum_Set_BigFishProb());
}

// Once the message has arrived there.
Routine UI_CornWindows::IEnum_Set_BigFishProb() {
  constexpr int raised = 85;
  // The message stands for 1 second and flies for 0.2, see IEnum_MsgText; change these times
  // together. The sum is read after the wait, so it is the one valid then.
  co_await Seconds(1.2f);
  PlaySound(raised);
  Set_BigFishProb2();
  Tr_ProbInfo_tr->SetScale(1.1f);
  co_await Seconds(0.1f);
  Tr_ProbInfo_tr->SetScale(1);
}

void UI_CornWindows::Set_RodProb(bool f_MsgFlg) {
  const int percent = Groundbait::RodPercent();
  if (percent > 0 && f_MsgFlg && !PlaysByItself()) {
    const int place = The<FishingPlay>()->CastingPoint_Index;
    const int rod = CommonScr::Get_MySetItemData_to_StItemKey(place, FishItemType::Rod);
    // Without a rod at that place the icon keeps its last picture.
    if (rod > 0) {
      const auto info = CommonScr::Get_S_T_Item_Data_InfoData(rod);
      Part<Sprite>("Message/MsgText/Icon").SetPicture(info.IconName);
      CommonScr::Set_ItemIconBg(Part("Message/MsgText/Bg"), info.ItemGrade);
    }
    // Btn_Corn hides this background in the same message object, so it has to be shown again for a
    // rod.
    Part("Message/MsgText/Bg").Show();
    Tell(static_cast<float>(percent));
  }
  // At 0 percent the figure is written at once. Above 0 it follows after the delay, even if no
  // message was asked for.
  Set_BigFishProb(percent > 0);
}

void UI_CornWindows::Btn_Corn() {
  const int needed = Data().Level_Corn;
  if (Profile().Level < needed)
    return The<UI_Item>()->Open_LevelMessageBox(true, needed, {15, 34, 0});
  // A press during the wait does nothing. This stands before Throw, so that the shop doesn't open
  // just because the player has to wait.
  if (groundbait_.SecondsToWait() > 0) return;
  if (!groundbait_.Throw()) return OpenCornShopWindows(true);
  // The count, picture and percent are read after Throw, so they show the state it leaves behind.
  ShowHeld();
  if (const auto* held = Groundbait::Held())
    Part<Sprite>("Message/MsgText/Icon").SetPicture(held->picture);
  Part("Message/MsgText/Bg").Hide();
  Tell(groundbait_.Percent());
  StartRoutine(IEnum_BtnCorn());
  Set_BigFishProb(true);
  The<Fishing_Bob2>()->CornEffect();
}

void UI_CornWindows::ShowWait() {
  constexpr int seconds = 5038;
  const int wait = groundbait_.SecondsToWait();
  const bool waits = wait > 0;
  CommonScr::SetText(Tr_Timer_tr,
                     waits ? std::to_string(wait) + CommonScr::Get_Language_Data(seconds) : "");
  // Three states: waiting is half transparent with the seconds beside it, ready has its icon
  // animated, and out of bait is plain and still.
  Tr_BtnCorn_tr->SetAlpha(waits ? 0.5f : 1);
  Object& icon = Tr_BtnCorn_tr->Part("Icon");
  const bool ready = !waits && Profile().CornCount > 0;
  TheEngine().tweens.Switch(icon, ready);
  // The animation may stop at any transparency, so the icon is put back to full.
  if (!ready) icon.SetAlpha(1);
}

void UI_CornWindows::Tell(float percent) {
  constexpr int big_fish = 5384;
  // The cast drops the fraction: 12.7 is told as 12.
  Write("Message/MsgText/Desc",
        CommonScr::Get_Language_Data(big_fish, std::to_string(static_cast<int>(percent))));
  // There is one message object, so an earlier flight has to end before the next begins, or two
  // routines would move and hide it.
  message_.Stop();
  StartRoutine(message_, IEnum_MsgText());
}

Routine UI_CornWindows::IEnum_MsgText() {
  constexpr int appears = 9, flies = 12;
  Object& message = Part("Message/MsgText");
  // The last flight left it small and at its goal, hence the fresh position and scale.
  message.SetPosition({-590, 355, 0});
  message.SetScale(1);
  message.Show();
  PlaySound(appears);
  co_await Seconds(1);
  PlaySound(flies);
  TheEngine().tweens.Position(message, {-3, 330, 0}, 0.2f);
  TheEngine().tweens.Scale(message, 0.2f, 0.2f);
  co_await Seconds(0.2f);
  message.Hide();
}

Routine UI_CornWindows::IEnum_BtnCorn() {
  Object& icon = Tr_BtnCorn_tr->Part("Icon");
  for (float scale : {1.2f, 1.0f, 1.2f, 1.0f}) {
    icon.SetScale(scale);
    co_await Seconds(0.1f);
  }
  icon.SetScale(0.94f);
}

void UI_CornWindows::OpenCornShopWindows(bool f_Flg) {
  constexpr int opens = 11, more_big_fish = 5382;
  OpenPanel(Part("Shop"), f_Flg);
  ShopOpenFlg = f_Flg;
  // LetGo on closing answers Play on opening.
  if (!f_Flg) return shop_hold_.LetGo();
  shop_hold_.Play();
  PlaySound(opens);
  ShopPopupWindows(false);
  const std::string full =
      std::to_string(Groundbait::uses) + "/" + std::to_string(Groundbait::uses);
  // Cards and Buy count from 1: the first pack fills Shop/Frame/1, whose button calls Buy(1). A
  // further pack needs a card and a handler of its own.
  for (int number = 1; const GroundbaitPack& pack : Groundbait::packs) {
    const std::string card = "Shop/Frame/" + std::to_string(number++) + "/";
    Part<Sprite>(card + "Icon").SetPicture(pack.picture);
    Write(card + "Count", full);
    Write(card + "Desc", CommonScr::Get_Language_Data(more_big_fish, std::to_string(pack.percent)));
    Write(card + "Button/Text", Text::Grouped(pack.price));
  }
}

void UI_CornWindows::Buy(int pack) {
  if (!Part("Shop").Shown()) return;  // one pack a visit
  // A refused purchase leaves the shop open under the question, so another pack can still be
  // chosen.
  if (!Groundbait::Buy(pack)) return ShopPopupWindows(true);
  ShowHeld();
  OpenCornShopWindows(false);
}

void UI_CornWindows::ShopPopupWindows(bool f_Flg) {
  constexpr int no_eco = 5714;
  ShopPopupWindowsFlg = f_Flg;
  if (f_Flg)
    Ask("Popup", OfferShopFor(PriceType::Eco, no_eco), &UI_CornWindows::Btn_PopupYes,
        &UI_CornWindows::Btn_PopupNo);
  else
    Part<QuestionBox>("Popup").OpenWindows(false);
}

void UI_CornWindows::Btn_PopupYes() {
  ShopPopupWindows(false);
  OpenShopFor(PriceType::Eco);
}
