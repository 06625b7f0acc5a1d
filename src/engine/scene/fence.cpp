/*
 * Makes labels such as "fence.cpp:12, name"; a path without "/" stays whole.
 */
#include "engine/scene/fence.hpp"

std::string StepName(const std::source_location& from) {
  std::string file = from.file_name();
  return file.substr(file.rfind('/') + 1) + ":" + std::to_string(from.line()) + ", " +
         from.function_name();
}
