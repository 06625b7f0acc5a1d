#include "landing/fish_surface_effect.hpp"

COMPONENT(Fish_SurfaceEffect);  // to be built

void Fish_SurfaceEffect::Set_Landing_Fish_MoveEffect(bool /*f_Flg*/) {}
void Fish_SurfaceEffect::Set_Landing_Fish_DraggedEffect(bool /*f_Flg*/) {}
void Fish_SurfaceEffect::Set_Landing_Fish_MaxEffect(bool /*f_Flg*/) {}
void Fish_SurfaceEffect::Set_Landing_Fish_TurnEffect(bool /*f_Flg*/) {}
