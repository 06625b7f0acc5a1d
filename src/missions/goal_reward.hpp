#pragma once

#include <functional>

class Object;

// What a mission or an achievement brings: it waits in a well, then it is the button that claims
// it, then it is gone.
struct GoalReward {
  enum State { Waits, Done, Claimed };
  int item = 0;  // or a currency
  int count = 0;
  int state = Waits;  // as missions and achievements keep it
};

// Fills a copy of Prefabs/GoalReward, or of anything with its parts.
void ShowGoalReward(Object& place, const GoalReward& reward, std::function<void()> claim);
