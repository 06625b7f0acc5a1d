/*
 * Draws two different offers at random and opens the place that the player's pick leads to.
 * Set_OpenRandEvent is the way to open the window, since OpenWindows here closes it whatever it is
 * asked. A pick and the exit button both pass Btn_Exit, which stores tomorrow's date if the box is
 * ticked, and CheckPromotion reads that date.
 */
#include "shops/ui_promotion_event.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/not_enough.hpp"
#include "kit/scene_news.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/lobby_ui_menu.hpp"

COMPONENT(UI_PromotionEvent);

namespace {

// By the menu's own button, which also knows from which level on it opens.
void PressInMenu(const char* button) {
  The<Lobby_UI_Menu>()->Host().Part<Button>("SideMenu/" + std::string(button)).Tap();
}
void OpenPacks(int page) {
  SceneNews::instance->packs_wanted.Tell(page);
}

struct Banner {
  int name;
  const char* picture;
  void (*open)();
};
constexpr Banner banners[] = {
    {5016, "Icon_Gold_6", [] { OpenShopFor(PriceType::Gold); }},
    {5018, "Icon_Dia_6", [] { OpenShopFor(PriceType::Dia); }},
    {5807, "I_Burning_Exp", [] { OpenShopFor(PriceType::Buring); }},
    {23002, "I_Rod_05", [] { OpenPacks(2); }},
    {23003, "I_booster_EXPupPlus", [] { OpenPacks(3); }},
    {23004, "Icon_GoldKey", [] { OpenPacks(4); }},
    {23005, "Icon_GoldCarbon", [] { OpenPacks(5); }},
    {5327, "Menu_Gacha", [] { PressInMenu("Dock/Market/Btn_Gacha"); }},
    {5359, "Menu_Evolution", [] { PressInMenu("Dock/Upgrade/Btn_Evolution"); }},
    {19, "Menu_Rally", [] { PressInMenu("Ways/Btn_Rally"); }}};

}  // namespace

void UI_PromotionEvent::Created() {
  OnPress("Frame/Btn_Exit", &UI_PromotionEvent::Btn_Exit);
  OnPress("Frame/Btn_Check", &UI_PromotionEvent::Btn_Check);
  OnPress(Host().Part("Btn_Debug"), [this] { Set_OpenRandEvent(); });
}

void UI_PromotionEvent::Update() {
  Child("Btn_Debug")->Show(DefineData::instance->DebugPlay != 0);
}

void UI_PromotionEvent::OpenWindows(bool) {
  GameWindow::OpenWindows(false);
}

bool UI_PromotionEvent::CheckPromotion() const {
  const Struct_PromotionEvent& from = Data().PromotionEvent;
  if (!DefineData::instance->PromotionFlg) return false;
  const auto day = DateTime::Read(from.Year, from.Month, from.Day);
  const DateTime& now = CommonScr::InterNetDateTime();
  // Put off on the 10th, the stored day is the 11th. Later on the 10th a day added reaches the
  // 11th, so the offer stays away; from the 11th on it is back. With the clock at the 8th, a day
  // added gives just the 9th, so the stored date is too far ahead and doesn't count. A date that
  // can't be read doesn't count either.
  return !day || now >= *day || now.AddDays(1) < *day;  // or the clock was ahead
}

void UI_PromotionEvent::Set_OpenRandEvent() {
  constexpr int count = std::size(banners);
  const int left = TheEngine().random.Int(0, count);
  // Adding 1 to 9 and wrapping at 10 can't lead back to the same offer: 8 and 3 make 11, which
  // gives 1. It counts on Int leaving out its upper bound.
  const int right = (left + TheEngine().random.Int(1, count)) % count;
  for (auto [path, number] : {std::pair{"Frame/1", left}, {"Frame/2", right}}) {
    const Banner& banner = banners[number];
    Object& shown = Part(path);
    shown.Part<Sprite>("Icon").SetPicture(banner.picture);
    CommonScr::SetText(shown.Part("Name"), banner.name);
    OnPress(shown, [this, number = number] { Follow(number); });
  }
  GameWindow::OpenWindows(true);
}

void UI_PromotionEvent::Follow(int banner) {
  constexpr int follows = 18;
  PlaySound(follows);
  // Leaves first, so a ticked box is saved here too and this window is closed before the other
  // opens.
  Btn_Exit();
  banners[banner].open();
}

void UI_PromotionEvent::Btn_Check() {
  CheckFlg = !CheckFlg;
  Part("Frame/Btn_Check/Check").Show(CheckFlg);
}

void UI_PromotionEvent::Btn_Exit() {
  if (CheckFlg) {
    auto& from = Data().PromotionEvent;
    CommonScr::InterNetDateTime().AddDays(1).WriteTo(from.Year, from.Month, from.Day);
    Data().Save_PromotionData();
  }
  OpenWindows(false);
}
