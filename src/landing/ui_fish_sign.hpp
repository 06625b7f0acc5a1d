#pragma once

#include "engine/scene/component.hpp"

class UI_FishSign : public Component {
 public:
  void Set_Sign(bool f_Flg);  // shows a picture for 2 seconds

 private:
  Routine IEnum_Set_Sign();
  RoutineHandle hiding_;
};
