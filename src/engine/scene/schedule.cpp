#include "engine/scene/schedule.hpp"

#include <algorithm>

#include "engine/scene/component.hpp"
#include "engine/scene/fence.hpp"
#include "engine/scene/game_time.hpp"

namespace {

// Adding up frames must not make a wait of a second one frame longer.
constexpr double clock_error = 1e-5;

}  // namespace

struct Schedule::Task {
  Ref<Component> owner;  // who started it
  Ref<Component> self;   // whose steps it runs
  std::shared_ptr<RoutineHandle::State> state;
  std::function<void()> call;  // of a delayed call; a routine has steps instead
  Wait wait;
  double due = 0;
  int64_t began = 0;  // the frame in which it began to wait

  bool HasObjects() const { return owner && self; }
};

void RoutineHandle::State::End() {
  ended = true;
  if (in_step || !steps) return;
  std::exchange(steps, nullptr).destroy();
}

void RoutineHandle::Stop() {
  if (Running()) state_->End();
}

Schedule::Schedule(const GameTime& time) : time_(time) {}

Schedule::~Schedule() {
  for (size_t i = 0; i < tasks_.size(); i++) tasks_[i]->state->End();
}

void Schedule::Start(RoutineHandle& handle, Ref<Component> owner, Routine routine,
                     std::source_location from) {
  auto& task = *tasks_.emplace_back(std::make_unique<Task>());
  task.owner = owner;
  task.state = std::make_shared<RoutineHandle::State>();
  task.state->steps = routine.Release();
  Ref<Component> self = task.state->steps.promise().self;
  task.self = self ? self : owner;
  task.wait.from = from;
  handle.state_ = task.state;
  Step(task);
}

void Schedule::After(Ref<Component> owner, float seconds, std::function<void()> call,
                     std::source_location from) {
  auto& task = *tasks_.emplace_back(std::make_unique<Task>());
  task.owner = task.self = owner;
  task.state = std::make_shared<RoutineHandle::State>();
  task.call = std::move(call);
  Begin(task, {.kind = Wait::Kind::SceneTime, .seconds = seconds, .from = from});
}

void Schedule::Begin(Task& task, const Wait& wait) {
  task.wait = wait;
  task.began = time_.frame;
  task.due = Clock(task) + wait.seconds;
}

double Schedule::Clock(const Task& task) const {
  return task.wait.kind == Wait::Kind::RealTime ? time_.real : time_.scene;
}

void Schedule::Step(Task& task) {
  auto name = [&] { return StepName(task.wait.from); };
  if (task.call) {
    task.state->ended = true;
    Fence(task.call, name);
    return;
  }
  auto state = task.state;
  state->in_step = true;
  state->steps.resume();
  state->in_step = false;
  if (auto failure = state->steps.promise().failure)
    Fence([&] { std::rethrow_exception(failure); }, name);
  if (state->ended || state->steps.done())
    state->End();
  else
    Begin(task, state->steps.promise().wait);
}

bool Schedule::Ready(Task& task) const {
  if (task.state->ended || !task.HasObjects()) return false;
  if (task.wait.kind == Wait::Kind::FrameEnd) return true;
  if (task.began == time_.frame) return false;
  switch (task.wait.kind) {
    case Wait::Kind::SceneTime:
    case Wait::Kind::RealTime:
      return task.due <= Clock(task) + clock_error;
    case Wait::Kind::Condition: {
      bool holds = false;
      task.state->in_step = true;  // it lies in the routine, and may stop it or destroy its object
      bool tested = Fence([&] { holds = task.wait.test(task.wait.condition); },
                          [&] { return StepName(task.wait.from); });
      task.state->in_step = false;
      if (!tested || task.state->ended) task.state->End();
      return holds && !task.state->ended && task.HasObjects();
    }
    default:
      return true;
  }
}

void Schedule::Run() {
  std::vector<Task*> timed;
  size_t count = tasks_.size();  // what starts from here on has had its first step
  for (size_t i = 0; i < count; i++) {
    Task& task = *tasks_[i];
    Wait::Kind kind = task.wait.kind;
    if (kind == Wait::Kind::FrameEnd || !Ready(task)) continue;
    if (kind == Wait::Kind::SceneTime || kind == Wait::Kind::RealTime)
      timed.push_back(&task);
    else
      Step(task);
  }
  // The two clocks are apart after a pause, so what counts is how long ago the time came.
  std::stable_sort(timed.begin(), timed.end(), [this](const Task* a, const Task* b) {
    return a->due - Clock(*a) < b->due - Clock(*b);
  });
  for (Task* task : timed)
    if (!task->state->ended && task->HasObjects()) Step(*task);
}

void Schedule::RunFrameEnd() {
  size_t count = tasks_.size();
  for (size_t i = 0; i < count; i++)
    if (tasks_[i]->wait.kind == Wait::Kind::FrameEnd && Ready(*tasks_[i])) Step(*tasks_[i]);
}

void Schedule::Sweep() {
  // Ending a routine runs its guards, and a guard may start another task.
  for (size_t i = 0; i < tasks_.size(); i++)
    if (!tasks_[i]->HasObjects()) tasks_[i]->state->End();
  std::erase_if(tasks_, [](const auto& task) { return task->state->ended; });
}
