#pragma once

#include "engine/scene/component.hpp"

// How it is celebrated that the player claims a reward: with a sound, sparks and, where the layout
// gives him something to say, the guide. Above a paused game time runs on meanwhile.
//
//   <include name="Effect" file="Prefabs/Celebration"><set Says="5412"/></include>
//   Part<Celebration>("Effect").Begin();
class Celebration : public Component {
 public:
  void Begin();  // for 3 s, and anew with each claim
  bool Configure(std::string_view name, std::string_view value) override;

 private:
  Routine IEnum_Celebrate();
  RoutineHandle show_;
  int says_ = 0;
};
