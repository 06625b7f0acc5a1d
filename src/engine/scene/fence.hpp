#pragma once

#include <exception>
#include <source_location>
#include <string>

#include "engine/base/log.hpp"

// Names a step by the place that asked for it.
std::string StepName(const std::source_location& from);

// Every handler, hook, routine step and delayed call runs inside this fence: a failure is logged
// with the step's name, that step is dropped, and the game goes on. The name is only made when it
// is needed. True when the step came to its end.
template <class Step, class Name>
bool Fence(Step&& step, Name&& name) {
  try {
    step();
    return true;
  } catch (const std::exception& failure) {
    Log::Error(std::string(name()) + " :: Error, " + failure.what());
    return false;
  }
}
