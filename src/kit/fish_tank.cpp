/*
 * Loads a tank into the diorama and a fish into the tank, then scales and shifts the part that
 * holds the fish.
 */
#include "kit/fish_tank.hpp"

#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/world/content.hpp"

Ref<Object> PutIntoTank(Object& diorama, const std::string& model) {
  constexpr float width = 0.2f, height = 0.125f;
  const auto tank = TheEngine().Instance("3DObj/Place/FishTank", diorama);
  Object& holder = tank->Part("FishObj");
  const auto fish = TheEngine().Instance("3DObj/Fish/Prefabs/" + model, holder);
  if (!fish) return {};
  // The crab shows its back.
  if (model == "F_70") fish->SetRotation({0, 0, -44.23f});
  const Shapes::Box box = Content(*tank, true).Shapes().Bounds();
  // The tighter side decides: bounds of 0.4 by 0.1 give min(0.5, 1.25) = 0.5.
  const float scale = std::min(width / box.Size().x, height / box.Size().y);
  holder.SetPosition((holder.Position() - box.Middle()) * scale);
  holder.SetScale(scale);
  fish->Get<Animator>()->Play("Idle");
  return fish;
}
