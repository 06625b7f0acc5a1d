#pragma once

// Holds the play at the water while something lies over it. Each window, question or lesson that
// does so owns one and knows of no other: the play goes on when the last has let go, or is gone.
class Hold {
 public:
  Hold() = default;
  ~Hold() { LetGo(); }
  Hold(const Hold&) = delete;

  void Play();            // no fish bites, and no tap reaches the water
  void Time(float pace);  // beyond that, scene time goes at this pace; the slowest counts
  void LetGo();

  static bool Any();
  static bool AnyOfTime();
  // Now or a moment ago. The tap that closes a window isn't meant for the water.
  static bool Lately();

 private:
  void Begin(float pace);
  static void SetTime();

  float pace_ = 1;
  bool on_ = false;
  friend class RunningTime;
};

// Scene time runs as long as this lives, whatever holds it: for a celebration over a pause menu.
class RunningTime {
 public:
  RunningTime();
  ~RunningTime();
  RunningTime(const RunningTime&) = delete;
};
