#pragma once

#include <memory>

#include "engine/base/failure.hpp"

// Something that can be destroyed while others still name it.
class Living {
 public:
  Living() = default;
  Living(const Living&) = delete;
  Living& operator=(const Living&) = delete;

 protected:
  ~Living() { *alive_ = false; }
  void EndLife() { *alive_ = false; }  // references read as empty from here on
  bool Lives() const { return *alive_; }

 private:
  template <class Thing>
  friend class Ref;
  std::shared_ptr<bool> alive_ = std::make_shared<bool>(true);
};

// A reference that knows whether its thing still lives. One to a destroyed thing reads as empty,
// and using an empty one is a Failure.
template <class Thing>
class Ref {
 public:
  Ref() = default;
  Ref(Thing* thing) : thing_(thing) {
    if (thing) alive_ = static_cast<const Living*>(thing)->alive_;
  }
  Ref(Thing& thing) : Ref(&thing) {}

  Thing* Get() const { return alive_ && *alive_ ? thing_ : nullptr; }
  explicit operator bool() const { return Get() != nullptr; }
  bool operator==(const Ref& other) const { return Get() == other.Get(); }

  Thing& operator*() const {
    if (Thing* thing = Get()) return *thing;
    throw Failure(thing_ ? "the object is destroyed" : "there is no such object");
  }
  Thing* operator->() const { return &**this; }

 private:
  Thing* thing_ = nullptr;
  std::shared_ptr<const bool> alive_;
};
