#pragma once

#include "engine/scene/component.hpp"

// What the fish beneath does to the water above it.
class Fish_SurfaceEffect : public Component {
 public:
  void Set_Landing_Fish_MoveEffect(bool f_Flg);     // its wake
  void Set_Landing_Fish_DraggedEffect(bool f_Flg);  // the trail of one that is pulled
  void Set_Landing_Fish_MaxEffect(bool f_Flg);      // a splash
  void Set_Landing_Fish_TurnEffect(bool f_Flg);     // a swirl
};
