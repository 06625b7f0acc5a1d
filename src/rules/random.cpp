/*
 * Seeds the engine's shared generator from its clock, and draws from it until a number passes the
 * caller's test.
 */
#include "rules/random.hpp"

#include "engine/engine.hpp"

void CommonScr::Init_Random() {
  TheEngine().random.Seed(static_cast<uint32_t>(TheEngine().time.real * 100));
}

std::optional<int> CommonScr::DrawFitting(int tries, int first, int last,
                                          const std::function<bool(int number)>& fits) {
  // Int leaves out its upper bound, hence last + 1. A number may come up again, and each draw uses
  // up a try.
  for (int i = 0; i < tries; i++)
    if (int number = TheEngine().random.Int(first, last + 1); fits(number)) return number;
  return {};
}
