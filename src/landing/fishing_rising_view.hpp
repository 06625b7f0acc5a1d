/*
 * Declares the close-up view of a catch, opened and closed through OpenWindows, which builds the
 * scene and times its end.
 */
#pragma once

#include "engine/scene/component.hpp"

// The landed fish, close up.
class Fishing_RisingView : public Component {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg);

 private:
  void Set_Fish();
  void HangBob(Object& fish, float fish_scale);
  Routine IEnumFishAnimation(Ref<Object> fish, float f_Time);
  Routine IEnumViewTime();

  Ref<Object> stage_, fish_, camera_;
  Vec3 RisingCameraPos;
  RoutineHandle view_time_;
};
