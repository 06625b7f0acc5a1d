/*
 * Sets up water from its tag, where missing attributes keep the component's present values.
 */
#include "engine/world/water.hpp"

#include "engine/scene/layout_tag.hpp"

void Water::Set_WaterMode(int f_Type) {
  // Any other number leaves the setting alone.
  if (f_Type == 0 || f_Type == 1) mirrors_ = f_Type == 1;
}

// <water at="0 0 0" waves="0.05" mirror="yes"/>
static const LayoutTag water_tag("water", [](Object& object, Attributes& given) {
  auto& water = Add<Water>(object);
  water.SetWaves(given.Number("waves", water.Waves()));
  water.SetMirror(given.Yes("mirror", water.Mirrors()));
});
