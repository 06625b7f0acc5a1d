/*
 * Celebrates a claim for three seconds; a further claim stops the running routine and starts it
 * over.
 */
#include "rewards/celebration.hpp"

#include "engine/base/text.hpp"
#include "engine/motion/particles.hpp"
#include "kit/hold.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(Celebration);

bool Celebration::Configure(std::string_view name, std::string_view value) {
  if (name != "Says") return false;
  says_ = Text::ToInt(value);
  return true;
}

void Celebration::Begin() {
  constexpr int claimed = 34;
  PlaySound(claimed);
  show_.Stop();
  StartRoutine(show_, IEnum_Celebrate());
}

Routine Celebration::IEnum_Celebrate() {
  // A local of the routine, so it lasts across the wait below and ends with it.
  const RunningTime over_the_pause;
  Part<Particles>("Sparks").Emit(true);
  Part("Guide").Hide();  // he comes in anew
  if (says_) CommonScr::SetText(Part("Guide/Text"), says_);
  Part("Guide").Show(says_ != 0);
  // Real seconds, so that the wait doesn't hang on the game's own time.
  co_await RealSeconds(3);
  Part<Particles>("Sparks").Emit(false);
  Part("Guide").Hide();
}
