#pragma once

#include <cstdint>
#include <deque>
#include <random>

// The game's one random generator.
class Random {
 public:
  int Int(int first, int end);              // first to end - 1; first where end is no larger
  float Real(float lowest, float highest);  // both ends included
  void Seed(uint32_t seed);

  // A test says what comes next; when its numbers are used up, the generator goes on by itself.
  // A scripted number outside the range asked for is a Failure: the test drew something else.
  void ScriptInts(std::initializer_list<int> numbers);
  void ScriptReals(std::initializer_list<float> numbers);

 private:
  std::mt19937 generator_{5489u};
  std::deque<int> scripted_ints_;
  std::deque<float> scripted_reals_;
};
