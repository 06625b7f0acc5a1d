// The words for a strike, for a lost fight and for a big fish.
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_fish.hpp"
#include "landing/ui_landing.hpp"

namespace {

constexpr float lost_fight = 3;  // seconds that its reason is shown

}  // namespace

// They share their place, so that each takes that of the last one, and has its own time there.
void UI_Landing::ShowBanner(const char* name, bool open, float seconds) {
  if (!open) return Part("Banners/" + std::string(name)).Hide();
  ShowOnly(Part("Banners"), name);
  banner_.Stop();
  StartRoutine(banner_, IEnumHideBanner(seconds));
}

Routine UI_Landing::IEnumHideBanner(float seconds) {
  co_await Seconds(seconds);
  InVoke_Effect_AllOff();
}

void UI_Landing::ShowDamage(const char* banner, int sound) {
  const bool tutorial = The<FishingPlay>()->TutorialGameFlg;
  Write("Banners/" + std::string(banner) + "/Damage",
        tutorial ? ""
                 : CommonScr::Get_Language_Data(5040) + " -" +
                       Text::Grouped(static_cast<int64_t>(ChemDmg)));
  PlaySound(sound);
  ShowBanner(banner, true);
  The<UI_Fish>()->Set_BackEffect(true);
}

void UI_Landing::OpenCatching_Miss(bool f_Flg) {
  constexpr int late = 73;
  if (f_Flg) PlaySound(late);
  ShowBanner("Miss", f_Flg);
}

void UI_Landing::OpenCatching_LandingFail_Zero(bool f_Flg) {
  ShowBanner("LandingFail_Zero", f_Flg, lost_fight);
}
void UI_Landing::OpenCatching_LandingFail_Full(bool f_Flg) {
  ShowBanner("LandingFail_Full", f_Flg, lost_fight);
}
void UI_Landing::OpenCatching_LandingFail_Time(bool f_Flg) {
  ShowBanner("LandingFail_Time", f_Flg);
}
void UI_Landing::OpenRetry_Start(bool f_Flg) {
  ShowBanner("Retry_Start", f_Flg);
}

void UI_Landing::InVoke_Effect_AllOff() {
  ShowOnly(Part("Banners"), "");
}

void UI_Landing::OpenBigFish(bool f_Flg) {
  big_fish_.Stop();
  Part("BigFish").Hide();
  Part("BigFish_Mark").Hide();
  if (f_Flg && The<Fishing_Rod_Landing>()->Fish_Data.BigFishFlg == 1)
    StartRoutine(big_fish_, IEnumOpenBigFish());
}

// It flies by, and leaves its mark for as long as the fish is on.
Routine UI_Landing::IEnumOpenBigFish() {
  constexpr Vec3 right{1384, -55, 0}, middle{0, -55, 0}, left{-1384, -55, 0};
  constexpr float flight = 0.2f;
  Object& word = Part("BigFish");
  word.SetPosition(right);
  word.Show();
  TheEngine().tweens.Position(word, middle, flight);
  co_await Seconds(1.5f);
  TheEngine().tweens.Position(word, left, flight);
  co_await Seconds(flight);
  word.Hide();
  Part("BigFish_Mark").Show();
}
