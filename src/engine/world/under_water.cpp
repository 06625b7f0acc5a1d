/*
 * Gives its host a child with a fog once, then shows or hides that child by the host's height in
 * the world.
 */
#include "engine/world/under_water.hpp"

#include "engine/base/text.hpp"
#include "engine/world/fog.hpp"

COMPONENT(UnderWater);

bool UnderWater::Configure(std::string_view name, std::string_view value) {
  return name == "underwaterLevel" && Text::TryFloat(value, underwaterLevel);
}

void UnderWater::Created() {
  Object& around = Host().Add("Fog");
  auto fog = std::make_unique<Fog>();
  fog->mist = 0;
  fog->haze = 25;
  fog->colour = Vec3{0, 0.4f, 0.7f};
  around.Attach(std::move(fog));
  around.Hide();
  fog_ = around;
}

void UnderWater::LateUpdate() {
  // Right at the level the fog stays hidden.
  fog_->Show(Host().WorldPose().at.y < underwaterLevel);
}
