#pragma once

#include "engine/scene/component.hpp"

// Thickens the air of the whole world while its object is shown, whatever the hour.
class Fog : public Component {
 public:
  float mist = 0.8f;  // at least so much of it, and at most so far a view: see Mood
  float haze = 150;
};
