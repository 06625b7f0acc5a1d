#include "engine/world/water.hpp"

#include "engine/scene/layout_tag.hpp"

// <water at="0 0 0" waves="0.05" mirror="yes"/>
static const LayoutTag water_tag("water", [](Object& object, Attributes& given) {
  auto& water = Add<Water>(object);
  water.SetWaves(given.Number("waves", water.Waves()));
  water.SetMirror(given.Yes("mirror", water.Mirrors()));
});
