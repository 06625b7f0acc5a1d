#pragma once

#include "engine/scene/component.hpp"

class Particles;

// What the fish beneath does to the water above it.
class Fish_SurfaceEffect : public Component {
 public:
  void Created() override;

  void Set_Landing_Fish_MoveEffect(bool f_Flg);     // its wake
  void Set_Landing_Fish_DraggedEffect(bool f_Flg);  // the trail of one that is pulled
  void Set_Landing_Fish_MaxEffect(bool f_Flg);      // a splash
  void Set_Landing_Fish_MaxEffect2(bool f_Flg);     // the same, again and again
  void Set_Landing_Fish_TurnEffect(bool f_Flg);     // a swirl
  void PutAway();

 private:
  Ref<Particles> wake_, trail_, splash_, swirl_;
};
