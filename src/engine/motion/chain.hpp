#pragma once

#include <functional>
#include <vector>

#include "engine/scene/component.hpp"

// Objects that bend together, like the pieces of a rod: its first child, that one's first child,
// and so on to the tip. Each points to the next one along its own -x.
class Chain : public Component {
 public:
  // Towards a point of the world, the more the nearer to the tip. 0 leaves it straight; from 1 on
  // the tip points there.
  void Bend(Vec3 point, float strength);
  // The same with a share for each piece: how far it turns from the way of the one before it (0) to
  // the point (1). Pieces count from 1; the first one, 0, stays as it is held.
  using Share = std::function<float(int piece, int pieces)>;
  void Bend(Vec3 point, const Share& share);

  const std::vector<Ref<Object>>& Pieces() const { return pieces_; }
  Object& Tip() const { return *pieces_.back(); }  // where the line leaves it

  void Created() override;

 private:
  std::vector<Ref<Object>> pieces_;
};
