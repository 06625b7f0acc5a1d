#include "engine/world/sway.hpp"

#include <cmath>

#include "engine/engine.hpp"
#include "engine/scene/layout_tag.hpp"

void Sway::Created() {
  home_ = Host().Position();
  home_turn_ = Host().Rotation();
  Vec3 at = Host().WorldPose().at;
  begin_ = at.x * 1.7f + at.z * 2.3f;
}

void Sway::Update() {
  double turns = TheEngine().time.scene / double(seconds_);
  float part = float(turns - std::floor(turns)) * 2 * pi + begin_;
  Host().SetPosition(home_ + move_ * std::sin(part));
  // Out of step with the move, so that it never just goes back and forth.
  Host().SetRotation(home_turn_ + turn_ * std::sin(part + 1.3f));
}

// <sway move="0 0.03 0" turn="4 0 6" seconds="3">...</sway>
static const LayoutTag sway_tag("sway", [](Object& object, Attributes& given) {
  Add<Sway>(object).Set(given.Triple("move"), given.Triple("turn"),
                        std::max(given.Number("seconds", 4), 0.1f));
});
