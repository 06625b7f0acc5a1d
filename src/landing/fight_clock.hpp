#pragma once

// Counts the seconds of a fight. Each ends with the first frame beyond it, and so is a little
// longer than others.
class FightClock {
 public:
  // A frame of so many seconds. Whether one has ended.
  bool Passes(float seconds) {
    passed_ += seconds;
    if (passed_ <= 1) return false;
    passed_ = 0;
    return true;
  }

 private:
  float passed_ = 0;
};
