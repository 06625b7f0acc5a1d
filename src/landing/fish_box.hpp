#pragma once

#include "engine/base/geometry.hpp"
#include "engine/motion/clips.hpp"
#include "landing/catch_type.hpp"

// The water in which a hooked fish swims, and where it turns. It knows no scene. Fish swim along
// their own -z; the bank lies towards -x, the player's left is +z.
class FishBox {
 public:
  enum class Wall { Near, Far, Left, Right, Bank };

  // How a fish begins: where it looks, in degrees.
  Vec3 Set_FishDir();

  // Keeps a fish on its way from one place to the next within the walls, and at the surface.
  enum class Meeting { None, Turned, Stranded };
  Meeting KeepIn(Vec3 from, RootMotion& next);

  FishDir FishMovingDir = FishDir::None;
  bool blockInCage = true;  // otherwise only the near wall stops it

 private:
  void ProcessCollision(Wall wall, Vec3& rotation);
  void LeaveCorner(RootMotion& next);
};
