/*
 * Drives coroutines on a component and reads from story, a text that the steps add to, which of
 * them ran and in what order. StartRoutine runs the first step at once, and Frames or Run bring on
 * the rest. Guards inside the routines, Busy and Pause, show whether a routine that is stopped,
 * fails or loses its object still cleans up. The handle that the actor keeps lets a routine stop
 * itself.
 */
#include "engine/engine_test.hpp"
#include "engine/scene/component.hpp"

namespace {

class Actor : public Component {
 public:
  std::string story;
  bool busy = false;
  bool ready = false;
  RoutineHandle handle;

  // The mark is taken by value, because the coroutine still needs it after the call has returned
  // and the caller's string is gone.
  Routine IEnum_Tell(std::string mark, float seconds) {
    story += mark + "1 ";
    co_await Seconds(seconds);
    story += mark + "2 ";
    co_await NextFrame();
    story += mark + "3 ";
  }
  Routine IEnum_TellInRealTime(std::string mark, float seconds) {
    co_await RealSeconds(seconds);
    story += mark;
  }
  Routine IEnum_Wait() {
    Busy guard(busy);
    co_await Until([this] { return ready; });
    throw Failure("the net is torn");
  }
  Routine IEnum_StopWhileWaiting() {
    Busy guard(busy);
    // The condition stops the routine and then says yes. The stop has to win, or the line after
    // the wait would run.
    co_await Until([this] {
      handle.Stop();
      return true;
    });
    story += "never spoken";
  }
  Routine IEnum_StopMyself() {
    Busy guard(busy);
    // The step goes on to its next co_await in spite of this, so the first words are still added
    // and the second are not.
    handle.Stop();
    story += "last words";
    co_await NextFrame();
    story += " never spoken";
  }
};

// Gives the scene its pace back, whatever ends the routine.
struct Pause {
  Pause() { TheEngine().time.scale = 0; }
  ~Pause() { TheEngine().time.scale = 1; }
};

class Pauser : public Component {
 public:
  Routine IEnum_Pause() {
    Pause pause;
    co_await Until([] { return false; });
  }
};

class Routines : public EngineTest {
 protected:
  Actor& actor = Make<Actor>("actor", Root());
};

}  // namespace

TEST_F(Routines, TheFirstStepRunsInsideTheCallAndLaterOnesInTheirFrames) {
  actor.StartRoutine(actor.IEnum_Tell("a", 1));
  EXPECT_EQ(actor.story, "a1 ");
  // 34 frames don't make up the second, the 35th does. NextFrame then takes one frame more.
  Frames(34);
  EXPECT_EQ(actor.story, "a1 ");
  Frames(1);
  EXPECT_EQ(actor.story, "a1 a2 ");
  Frames(1);
  EXPECT_EQ(actor.story, "a1 a2 a3 ");
}

TEST_F(Routines, WhatIsDueInOneFrameRunsByDueTime) {
  // Asked for first but due last, so the order of asking can't pass for the order of due times.
  actor.After(0.99f, [this] { actor.story += "late "; });
  actor.After(0.98f, [this] {
    actor.story += "early ";
    engine.time.scale = 0;  // doesn't hold back what is due already
  });
  Run(1);
  EXPECT_EQ(actor.story, "early late ");
}

TEST_F(Routines, HidingDoesNotStopThemDestroyingDoes) {
  actor.StartRoutine(actor.IEnum_Tell("a", 0.1f));
  actor.Host().Hide();
  Run(0.2f);
  EXPECT_EQ(actor.story, "a1 a2 a3 ");

  actor.StartRoutine(actor.handle, actor.IEnum_Wait());
  // A copy, since the actor's own handle goes with the actor.
  RoutineHandle handle = actor.handle;
  EXPECT_TRUE(handle.Running());
  actor.Host().Destroy();
  Frames(1);
  EXPECT_FALSE(handle.Running());
}

TEST_F(Routines, AFailureEndsTheRoutineIsLoggedAndReleasesItsGuards) {
  actor.StartRoutine(actor.IEnum_Wait());
  Frames(3);
  EXPECT_TRUE(actor.busy);
  actor.ready = true;
  Frames(1);
  EXPECT_FALSE(actor.busy);
  EXPECT_TRUE(Log::Holds("IEnum_Wait")) << Log::Lines().back().text;
  EXPECT_TRUE(Log::Holds("the net is torn"));
}

TEST_F(Routines, OneThatStopsItselfFinishesItsStep) {
  // The handle is passed in rather than returned, since the first step runs inside this call and
  // already needs it.
  actor.StartRoutine(actor.handle, actor.IEnum_StopMyself());
  EXPECT_EQ(actor.story, "last words");
  EXPECT_FALSE(actor.busy);
  Frames(2);
  EXPECT_EQ(actor.story, "last words");
}

TEST_F(Routines, AConditionMayStopItsOwnRoutine) {
  actor.StartRoutine(actor.handle, actor.IEnum_StopWhileWaiting());
  Frames(2);
  EXPECT_FALSE(actor.handle.Running());
  EXPECT_FALSE(actor.busy);
  EXPECT_EQ(actor.story, "");
}

TEST_F(Routines, BothClocksShareOneOrder) {
  engine.time.scale = 0;
  // Real time gets 5 seconds ahead of scene time here, so the bare due times of the two clocks
  // can't be compared.
  Run(5);
  engine.time.scale = 1;
  actor.StartRoutine(actor.IEnum_TellInRealTime("early ", 0.98f));
  actor.After(0.99f, [this] { actor.story += "late "; });
  Run(1);
  EXPECT_EQ(actor.story, "early late ");
}

TEST_F(Routines, OneThatAnotherObjectStartedEndsWithEitherOfThem) {
  for (bool own_object_first : {true, false}) {
    Actor& teller = Make<Actor>("teller", Root());
    Actor& starter = Make<Actor>("starter", Root());
    RoutineHandle handle;
    // The routine reads the teller's ready and busy, so it must not outlive the teller, whoever
    // started it.
    starter.StartRoutine(handle, teller.IEnum_Wait());
    (own_object_first ? teller : starter).Host().Destroy();
    Frames(2);
    EXPECT_FALSE(handle.Running());
  }
}

TEST_F(Routines, GuardsMayUseTheEngineWhileItEnds) {
  auto ending = std::make_unique<Engine>(std::vector{ProjectFolder() / "assets"});
  Object& object = ending->tree.Root().Add("menu");
  object.Attach(std::make_unique<Pauser>());
  auto menu = object.Get<Pauser>();
  menu->StartRoutine(menu->IEnum_Pause());
  EXPECT_EQ(ending->time.scale, 0);
  // This ends the menu's routine, whose Pause then sets the scale through TheEngine() once more,
  // so the engine must still be reachable at that moment.
  ending.reset();
}
