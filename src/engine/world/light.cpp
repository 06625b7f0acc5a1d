/*
 * Reads the light tag; without an intensity the light keeps that of the full sun.
 */
#include "engine/world/light.hpp"

#include "engine/scene/layout_tag.hpp"

// <light turn="40 35 0" intensity="2"/>
static const LayoutTag light_tag("light", [](Object& object, Attributes& given) {
  auto& light = Add<Light>(object);
  light.SetIntensity(given.Number("intensity", light.Intensity()));
});
