#include "rewards/card_chest.hpp"

#include "engine/motion/particles.hpp"
#include "kit/sound_manger.hpp"

void CardChest::OpenWindows(bool f_Flg) {
  if (!f_Flg) show_.Stop();
  GameWindow::OpenWindows(f_Flg);
}

void CardChest::Reveal() {
  StartRoutine(show_, IEnumOpenGachEffect());
}

void CardChest::HideShow() {
  for (const char* part : {"Chest/Box", "Chest/Flash", "Backs"}) Part(part).Hide();
  Particles& fish = Part<Particles>("Chest/Fish");
  fish.Emit(false);
  fish.Clear();
}

Routine CardChest::IEnumOpenGachEffect() {
  constexpr int rush = 53, flash = 52, turn = 51;
  HideShow();
  Part("Chest/Box").Show();
  co_await Seconds(0.5f);
  PlaySound(rush);
  Part<Particles>("Chest/Fish").Emit(true);
  co_await Seconds(3);
  HideShow();
  Part("Chest/Flash").Show();
  Part("Backs").Show();
  co_await Seconds(0.5f);
  PlaySound(flash);
  co_await Seconds(1.5f);
  PlaySound(turn);
  HideShow();
  TurnCards();
}
