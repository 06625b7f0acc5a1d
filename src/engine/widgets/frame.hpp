#pragma once

#include "engine/base/geometry.hpp"

class Object;

// Gives a layout's <frame> another size: its ground, and what takes the taps upon it.
void ResizeFrame(Object& frame, Vec2 size);
