#pragma once

#include "landing/catch_type.hpp"

// How well a strike was timed. The clock tells how much of the bite had passed, 1 being all of it;
// f_Bite whether a fish was biting at any bob.
Catch_Type GradeStrike(float clock, float perfect_from, bool f_Bite);
float InThousandths(float clock);  // as it is graded and shown, cut and not rounded

// What a strike costs the fish, in whole numbers.
struct StrikeBlow {
  Catch_Type grade = Catch_Type::Good;
  int point = 1;       // whose rod it is
  float attack = 0;    // of that rod
  float rod_sets = 0;  // what these and the booster add, in percent
  float booster = 0;
  float Damage() const;
};
