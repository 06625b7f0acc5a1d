/*
 * Draws numbers from a scripted queue while it has some, and from the generator after that. Whole
 * and real numbers have separate queues but share the generator, which a scripted draw doesn't
 * advance.
 */
#include "engine/base/random.hpp"

#include <algorithm>
#include <string>

#include "engine/base/failure.hpp"

namespace {

template <class Number>
Number Take(std::deque<Number>& scripted, Number lowest, Number highest) {
  Number number = scripted.front();
  scripted.pop_front();
  if (number < lowest || number > highest)
    throw Failure("scripted random number " + std::to_string(number) + " is outside " +
                  std::to_string(lowest) + " to " + std::to_string(highest));
  return number;
}

}  // namespace

int Random::Int(int first, int end) {
  if (end <= first) return first;
  if (!scripted_ints_.empty()) return Take(scripted_ints_, first, end - 1);
  auto span = static_cast<uint64_t>(static_cast<int64_t>(end) - first);
  // Scales 32 random bits to the span without a remainder: from 1 to 7 the span is 6, and a draw
  // of 2^31 gives 3, so 4.
  return static_cast<int>(first + static_cast<int64_t>(generator_() * span >> 32));
}

float Random::Real(float lowest, float highest) {
  if (!scripted_reals_.empty())
    return Take(scripted_reals_, std::min(lowest, highest), std::max(lowest, highest));
  // The upper 24 bits fit a float exactly; divided by 2^24 - 1 they reach both 0 and 1.
  return lowest + (highest - lowest) * (static_cast<float>(generator_() >> 8) / 16777215.0f);
}

void Random::Seed(uint32_t seed) {
  generator_.seed(seed);
}

void Random::ScriptInts(std::initializer_list<int> numbers) {
  scripted_ints_.insert(scripted_ints_.end(), numbers);
}

void Random::ScriptReals(std::initializer_list<float> numbers) {
  scripted_reals_.insert(scripted_reals_.end(), numbers);
}
