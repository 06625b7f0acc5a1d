/*
 * Slides in a plate with the name of the fish being raised, then stamps its grade on it half a
 * second later.
 */
#include "landing/ui_rising_view_fish_name.hpp"

#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fishing_rod_landing.hpp"

COMPONENT(UI_RisingViewFishName);

void UI_RisingViewFishName::Set_Windows() {
  constexpr int slide = 12;
  constexpr Vec3 outside{-1344, 0, 0};
  const Struct_Fish& fish = The<Fishing_Rod_Landing>()->Fish_Data;
  Write("Plane/Name", fish.NameId);
  ShowOnly(Part("Plane/Grade"), std::to_string(fish.FishGrade));
  // The right grade is already chosen but scaled to nothing, so it stays unseen until
  // Invoke_OpenGrade.
  Part("Plane/Grade").SetScale(0);
  Part("Plane").SetPosition(outside);
  PlaySound(slide);
  TheEngine().tweens.Position(Part("Plane"), {}, 0.2f);
  After(0.5f, &UI_RisingViewFishName::Invoke_OpenGrade);
}

void UI_RisingViewFishName::Invoke_OpenGrade() {
  constexpr int stamp_sound = 13;
  Part("Plane/Grade").SetScale(1);
  const int grade = The<Fishing_Rod_Landing>()->Fish_Data.FishGrade;
  auto stamp = Part("Plane/Grade").Child(std::to_string(grade));
  // A grade without a picture gets no stamp and no sound.
  if (!stamp) return;
  stamp->SetScale(3);
  TheEngine().tweens.Scale(*stamp, 1, 0.1f);
  After(0.2f, [] { PlaySound(stamp_sound); });
}
