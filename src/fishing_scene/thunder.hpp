#pragma once

#include "engine/scene/component.hpp"

// Lightning and thunder every now and then, as long as its object is shown.
class Thunder : public Component {
 public:
  void Start() override;
  void Update() override;
  void Set_Thunder();  // now

 private:
  Routine IEnum_Flash(Ref<Object> lightning);

  float Timer = 0, TimerMax = 0;  // seconds to the next one
};
