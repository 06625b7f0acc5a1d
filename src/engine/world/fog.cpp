/*
 * Reads the fog tag; mist and haze that it leaves out stay at the component's own values.
 */
#include "engine/world/fog.hpp"

#include "engine/scene/layout_tag.hpp"

// <fog mist="0.8" haze="150"/>
static const LayoutTag fog_tag("fog", [](Object& object, Attributes& given) {
  auto& fog = Add<Fog>(object);
  fog.mist = given.Number("mist", fog.mist);
  fog.haze = given.Number("haze", fog.haze);
});
