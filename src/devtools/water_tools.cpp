// The water: its hour, what drifts in it, and the windows that look at rods and floats.
#include "devtools/developer_tool.hpp"
#include "engine/base/failure.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/stage_time_manager.hpp"
#include "fishing_scene/trash_system.hpp"
#include "kit/game_window.hpp"

namespace {

// Finds a part of the running scene by its type. Callers get a reference and needn't check for
// null, since a missing part throws Failure, which the developers' panel shows as the answer.
template <class Part>
Part& AtTheWater() {
  if (auto part = The<Part>()) return *part;
  throw Failure("only at the water");
}

// Shortly before it begins.
std::string Btn_Hour(const char* name, float StageTimeManager::*hour) {
  constexpr float before = 3;
  auto& day = AtTheWater<StageTimeManager>();
  // A total of 0 marks a place without day and night, so there is no hour to move.
  if (day.TotalDayNightTime == 0) throw Failure("here it is always the same hour");
  // A null member pointer stands for the morning, which starts at 0. Otherwise an evening at 60
  // sets DayTime to 57, so that the change can be watched as it comes.
  day.DayTime = hour ? day.*hour - before : 0;
  return name + std::string(" begins");
}

std::string Btn_Trash(const Typed&) {
  AtTheWater<TrashSystem>().CreateTrash();
  return "Rubbish drifts in";
}

std::string Open(const char* window) {
  // The windows asked for belong to the fishing scene, so a name that isn't found is refused with
  // the same words as in AtTheWater.
  const auto found = WindowNamed(window);
  if (!found) throw Failure("only at the water");
  found->OpenWindows(true);
  return "";
}

}  // namespace

DeveloperTools WaterTools() {
  return {"Water",
          {{"Morning", {}, [](const Typed&) { return Btn_Hour("The day", nullptr); }},
           {"Evening",
            {},
            [](const Typed&) { return Btn_Hour("The evening", &StageTimeManager::Time_Evening); }},
           {"Night",
            {},
            [](const Typed&) { return Btn_Hour("The night", &StageTimeManager::Time_Night); }},
           {"Rubbish", {}, Btn_Trash},
           {"What hangs on each rod", {}, [](const Typed&) { return Open("Debug_RodItemSet"); }},
           {"Clips of a float", {}, [](const Typed&) { return Open("TestBobAnimation"); }}}};
}
