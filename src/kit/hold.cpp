/*
 * Keeps the active holds in one list in SceneNews and derives the pace of the scene from it.
 * Changes to the list, to a pace or to the number of RunningTime objects end in SetTime, which
 * works the pace out afresh.
 */
#include "kit/hold.hpp"

#include <algorithm>

#include "data/clock.hpp"
#include "engine/engine.hpp"
#include "kit/scene_news.hpp"

void Hold::Play() {
  Begin(1);
}

void Hold::Time(float pace) {
  Begin(pace);
}

void Hold::Begin(float pace) {
  pace_ = pace;
  // Holding again only changes the pace; on_ keeps the pointer from entering the list twice.
  if (!std::exchange(on_, true)) SceneNews::instance->holds.push_back(this);
  SetTime();
}

void Hold::LetGo() {
  if (!std::exchange(on_, false)) return;
  SceneNews& news = *SceneNews::instance;
  std::erase(news.holds, this);
  news.let_go = TheEngine().time.real;
  SetTime();
}

bool Hold::Any() {
  return !SceneNews::instance->holds.empty();
}

bool Hold::AnyOfTime() {
  return std::ranges::any_of(SceneNews::instance->holds,
                             [](const Hold* hold) { return hold->pace_ < 1; });
}

bool Hold::Lately() {
  constexpr double moment = 0.2;
  return Any() || TheEngine().time.real - SceneNews::instance->let_go < moment;
}

void Hold::SetTime() {
  const SceneNews& news = *SceneNews::instance;
  float slowest = 1;
  for (const Hold* hold : news.holds) slowest = std::min(slowest, hold->pace_);
  // Paces of 0.5 and 0 give 0, and no holds give 1.
  CommonScr::Set_TimeScale(news.shows_over_pause > 0 ? 1 : slowest);
}

RunningTime::RunningTime() {
  SceneNews::instance->shows_over_pause++;
  Hold::SetTime();
}

RunningTime::~RunningTime() {
  SceneNews::instance->shows_over_pause--;
  Hold::SetTime();
}
