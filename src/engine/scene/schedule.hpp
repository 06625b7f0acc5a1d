#pragma once

#include <functional>
#include <memory>
#include <source_location>
#include <vector>

#include "engine/base/ref.hpp"
#include "engine/scene/routine.hpp"

class Component;
struct GameTime;

// Runs the routines and delayed calls of all components, each once a frame at most: first those
// that wait for the frame or a condition, in the order in which they were started, then those whose
// time has come, the earliest first.
class Schedule {
 public:
  explicit Schedule(const GameTime& time);
  ~Schedule();

  // The handle is filled before the first step runs, so that the step can already stop its routine.
  void Start(RoutineHandle& handle, Ref<Component> owner, Routine routine,
             std::source_location from);
  void After(Ref<Component> owner, float seconds, std::function<void()> call,
             std::source_location from);

  void Run();
  void RunFrameEnd();
  // Drops what has ended and what belongs to destroyed objects. Comes before their memory goes.
  void Sweep();

 private:
  struct Task;
  void Begin(Task& task, const Wait& wait);
  void Step(Task& task);
  bool Ready(Task& task) const;
  double Clock(const Task& task) const;  // now, on the clock that it waits by

  const GameTime& time_;
  std::vector<std::unique_ptr<Task>> tasks_;
};
