#pragma once

#include "engine/scene/component.hpp"

// A window's ground that fills the screen. Of the widgets that lie under it nothing is drawn, so
// that only the world shows around it; those of a higher order stay.
class FullFrame : public Component {};
