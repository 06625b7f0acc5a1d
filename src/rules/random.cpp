#include "rules/random.hpp"

#include "engine/engine.hpp"

void CommonScr::Init_Random() {
  TheEngine().random.Seed(static_cast<uint32_t>(TheEngine().time.real * 100));
}
