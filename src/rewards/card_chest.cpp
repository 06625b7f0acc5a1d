/*
 * Plays the show of a chest that opens, as a routine that Reveal starts. It ends by itself or is
 * cut short by Btn_Hurry, and both ways lead through Turn to the TurnCards of the derived window.
 */
#include "rewards/card_chest.hpp"

#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "kit/sound_manger.hpp"

void CardChest::OpenWindows(bool f_Flg) {
  // Otherwise the routine would go on making sounds and turn the cards in a closed window.
  if (!f_Flg) show_.Stop();
  GameWindow::OpenWindows(f_Flg);
}

void CardChest::Reveal() {
  hurried_ = false;
  OnPress("Chest/Btn_Hurry", &CardChest::Btn_Hurry);
  show_.Stop();
  Part("Backs").Hide();
  StartRoutine(show_, IEnumOpenGachEffect());
}

void CardChest::FadeBacks() {
  constexpr float seconds = 0.15f;
  Object& backs = Part("Backs");
  if (!backs.Shown()) return;
  backs.HideAfterFade();
  TheEngine().tweens.Alpha(backs, 0, seconds);
}

void CardChest::HideShow() {
  for (const char* part : {"Chest/Box", "Chest/Flash", "Chest/Btn_Hurry"}) Part(part).Hide();
  Particles& fish = Part<Particles>("Chest/Fish");
  fish.Emit(false);
  fish.Clear();
}

Routine CardChest::IEnumOpenGachEffect() {
  constexpr int lands = 62, lands_too = 63, rush = 53, flash = 52;
  HideShow();
  Part("Chest/Box").Show();
  co_await Seconds(0.5f);
  // The upper limit is left out of the draw, hence the + 1: it is sound 62 or 63.
  PlaySound(TheEngine().random.Int(lands, lands_too + 1));
  PlaySound(rush);
  Part<Particles>("Chest/Fish").Emit(true);
  Part("Chest/Btn_Hurry").Show();
  co_await Seconds(3);
  HideShow();
  Part("Chest/Flash").Show();
  // HideShow has just hidden the button too, and the flash can be hurried as well.
  Part("Chest/Btn_Hurry").Show();
  Part("Backs").SetAlpha(1);
  Part("Backs").Show();
  co_await Seconds(0.5f);
  PlaySound(flash);
  co_await Seconds(1.5f);
  Turn();
}

void CardChest::Btn_Hurry() {
  // A tap after the end does nothing, so the cards don't turn twice.
  if (!show_.Running()) return;
  show_.Stop();
  hurried_ = true;
  Turn();
}

void CardChest::Turn() {
  constexpr int turn = 51;
  PlaySound(turn);
  HideShow();
  TurnCards();
  if (Part("Backs").Shown()) Part("Backs").Hide();  // those that fade are hidden already
}
