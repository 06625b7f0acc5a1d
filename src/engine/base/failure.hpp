#pragma once

#include <stdexcept>

// A step that can't go on: a record that isn't there, a reference to a destroyed object, a number
// that is none. The fence around every step logs it, drops the step, and the game goes on.
class Failure : public std::runtime_error {
 public:
  using std::runtime_error::runtime_error;
};
