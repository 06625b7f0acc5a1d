/*
 * Counts up to a random wait, then strikes: a short flash of one of two lightnings, a thunder
 * sound and a new wait. The first wait is 20 to 39 whole seconds, later ones 15 to 29, as the
 * upper bound of Int is left out.
 */
#include "fishing_scene/thunder.hpp"

#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/world/sky.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(Thunder);

void Thunder::Start() {
  TimerMax = float(TheEngine().random.Int(20, 40));
}

void Thunder::Update() {
  Timer += TheEngine().time.delta;
  if (Timer > TimerMax) Set_Thunder();
}

void Thunder::Set_Thunder() {
  constexpr int near_thunder = 39, far_thunder = 40;
  Random& random = TheEngine().random;
  auto chance = [&](int percent) { return random.Int(0, 100) < percent; };
  // The draws follow one another until one succeeds, so Thunder2 needs three misses: 0.75 * 0.5 *
  // 0.25, about 9 in 100.
  bool first = chance(25) || chance(50) || chance(75);
  StartRoutine(IEnum_Flash(Child(first ? "Thunder1" : "Thunder2")));

  SoundManger& sounds = *SoundManger::instance;
  sounds.SoundPlay(random.Int(near_thunder, far_thunder + 1));
  Timer = 0;
  TimerMax = float(random.Int(15, 30));
  if (The<FishingPlay>()->FishingMode != Struct_FishingMode::Landing) sounds.BgmStop();
  sounds.FishEffect();
}

Routine Thunder::IEnum_Flash(Ref<Object> lightning) {
  constexpr int strokes = 2;
  constexpr float stroke_seconds = 0.1f;
  auto sky = Find("Sky")->Get<Sky>();
  // Lit and dark for 0.1 seconds each, twice: 0.4 seconds in all.
  for (int stroke = 0; stroke < strokes; stroke++) {
    lightning->Show();
    sky->SetLightning(true);
    co_await Seconds(stroke_seconds);
    lightning->Hide();
    sky->SetLightning(false);
    co_await Seconds(stroke_seconds);
  }
}
