#pragma once

#include <coroutine>
#include <exception>
#include <memory>
#include <source_location>
#include <type_traits>
#include <utility>

#include "engine/base/ref.hpp"

class Component;

// A routine is a member function that runs in steps between frames:
//
//   Routine UI_Terms::IEnum_Open() {
//     Show();
//     co_await Seconds(0.2f);
//     co_await Until([this] { return accepted_; });
//   }
//
// Component::StartRoutine runs its first step inside the call. A routine ends with its object (or
// with the one that started it, if that is another), when it is stopped, or with the first failure,
// and what its guards hold is released with it. A wait stands alone in its statement; parameters
// are values, and conditions capture nothing that has to be destroyed: all of this is checked by
// the compiler.

// What a suspended routine waits for.
struct Wait {
  enum class Kind { NextFrame, Condition, SceneTime, RealTime, FrameEnd };
  Kind kind = Kind::NextFrame;
  float seconds = 0;
  bool (*test)(const void* condition) = nullptr;
  const void* condition = nullptr;  // lies in the routine's own frame
  std::source_location from{};
};

class [[nodiscard]] Routine {
 public:
  struct promise_type {
    Wait wait;
    std::exception_ptr failure;
    Ref<Component> self;  // whose member function it is; none of a free function

    promise_type() = default;
    // A member function's first argument is its object.
    template <class Self, class... Parameters>
    explicit promise_type(Self& owner, const Parameters&...) : self(AsComponent(&owner)) {}
    static Component* AsComponent(Component* self) { return self; }
    static Component* AsComponent(const void*) { return nullptr; }

    Routine get_return_object() {
      return Routine(std::coroutine_handle<promise_type>::from_promise(*this));
    }
    std::suspend_always initial_suspend() noexcept { return {}; }
    std::suspend_always final_suspend() noexcept { return {}; }
    void return_void() {}
    void unhandled_exception() { failure = std::current_exception(); }
  };
  using Steps = std::coroutine_handle<promise_type>;

  Routine(Routine&& other) noexcept : steps_(std::exchange(other.steps_, nullptr)) {}
  Routine& operator=(Routine&&) = delete;
  ~Routine() {
    if (steps_) steps_.destroy();
  }
  Steps Release() { return std::exchange(steps_, nullptr); }

 private:
  explicit Routine(Steps steps) : steps_(steps) {}
  Steps steps_;
};

template <class Owner, class... Parameters>
struct std::coroutine_traits<Routine, Owner&, Parameters...> {
  static_assert(!((std::is_reference_v<Parameters> || std::is_pointer_v<Parameters>) || ...),
                "what a routine's parameter refers to may be gone at its next step: pass a value");
  static_assert(
      std::is_base_of_v<Component, Owner>,
      "a lambda's captures are gone at its next step: write a component's member function");
  using promise_type = Routine::promise_type;
};

// Names a running routine. One that has ended, however it ended, reads as not running.
class RoutineHandle {
 public:
  bool Running() const { return state_ && !state_->ended; }
  // From inside, the step at hand still runs up to its next wait.
  void Stop();

 private:
  friend class Schedule;
  struct State {
    bool ended = false;
    bool in_step = false;
    Routine::Steps steps;
    void End();
  };
  std::shared_ptr<State> state_;
};

template <class Condition = bool>
struct [[nodiscard]] Waiting {
  Wait wait;
  Condition condition{};

  bool await_ready() const noexcept { return false; }
  void await_suspend(Routine::Steps steps) noexcept {
    wait.condition = &condition;
    steps.promise().wait = wait;
  }
  void await_resume() const noexcept {}
};

// The waits. None ends in the frame that began it, but for EndOfFrame, which ends after its
// drawing.
inline Waiting<> NextFrame(std::source_location from = std::source_location::current()) {
  return {{.kind = Wait::Kind::NextFrame, .from = from}};
}
inline Waiting<> Seconds(float seconds,
                         std::source_location from = std::source_location::current()) {
  return {{.kind = Wait::Kind::SceneTime, .seconds = seconds, .from = from}};
}
inline Waiting<> RealSeconds(float seconds,
                             std::source_location from = std::source_location::current()) {
  return {{.kind = Wait::Kind::RealTime, .seconds = seconds, .from = from}};
}
inline Waiting<> EndOfFrame(std::source_location from = std::source_location::current()) {
  return {{.kind = Wait::Kind::FrameEnd, .from = from}};
}
template <class Condition>  // tested once per frame
Waiting<Condition> Until(Condition condition,
                         std::source_location from = std::source_location::current()) {
  static_assert(std::is_trivially_destructible_v<Condition>,
                "capture [this] or [&] only: other captures are freed twice");
  Wait wait{.kind = Wait::Kind::Condition, .from = from};
  wait.test = [](const void* test) { return bool((*static_cast<const Condition*>(test))()); };
  return {wait, condition};
}

// Raises a flag for as long as it lives, so that a routine that fails or is stopped can't leave it
// up.
class [[nodiscard]] Busy {
 public:
  explicit Busy(bool& flag) : flag_(flag) { flag_ = true; }
  ~Busy() { flag_ = false; }
  Busy(const Busy&) = delete;
  Busy& operator=(const Busy&) = delete;

 private:
  bool& flag_;
};
