#pragma once

#include "engine/scene/component.hpp"

// What a hit took from the fish. It flies up, and is gone after a moment.
class FishDmgText : public Component {
 public:
  void OpenWindows(float f_Valum, bool f_CriticalFlg, bool f_DoubleFlg, bool f_TensionFlg);

 private:
  Routine IEnum_Life(bool has_banner);
};
