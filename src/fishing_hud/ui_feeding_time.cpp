/*
 * Opens and closes with the clock's feeding_changed signal. On opening, a sound plays and the icon
 * and text slide in from opposite sides; a second later the icon shrinks away to its corner and
 * the text hides. Apart from that, Update shows the banner only while Menu_ItemFlg is set.
 */
#include "fishing_hud/ui_feeding_time.hpp"

#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/menu.hpp"
#include "fishing_scene/stage_time_manager.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(UI_FeedingTime);

void UI_FeedingTime::Created() {
  // Without a clock in the scene nothing is subscribed.
  if (auto clock = The<StageTimeManager>())
    clock->feeding_changed.Reach(*this, &UI_FeedingTime::OpenWindows);
}

void UI_FeedingTime::Update() {
  Part("Banner").Show(The<Menu>()->Menu_ItemFlg);
}

void UI_FeedingTime::OpenWindows(bool f_Flg) {
  constexpr int feeding = 74;
  OpenFlg = f_Flg;
  Ground().Show(f_Flg);
  if (!f_Flg) return;
  PlaySound(feeding);
  Set_Feeding();
}

void UI_FeedingTime::Set_Feeding() {
  constexpr float slide_seconds = 0.2f;
  Object &icon = Part("Banner/Icon"), &text = Part("Banner/Desc");
  // The previous run ended with a small icon in the corner and a hidden text, so both are put back
  // before they slide.
  icon.SetScale(1);
  icon.SetPosition({-516, 0, 0});
  text.SetPosition({563, -3.57f, 0});
  text.Show();
  TheEngine().tweens.Position(icon, {0, 0, 0}, slide_seconds);
  TheEngine().tweens.Position(text, {0, -3.57f, 0}, slide_seconds);
  After(1, &UI_FeedingTime::Invoke_Set_Feeding);
}

void UI_FeedingTime::Invoke_Set_Feeding() {
  constexpr float seconds = 0.4f;
  TheEngine().tweens.Position(Part("Banner/Icon"), {-485, 391, 0}, seconds, Ease::InOut);
  TheEngine().tweens.Scale(Part("Banner/Icon"), 0.6f, seconds);
  Part("Banner/Desc").Hide();
}
