/*
 * Bends a row of nested objects towards a point, from the first piece to the tip. Each is aimed in
 * the frame of the one before it, so that one must already have its new rotation.
 */
#include "engine/motion/chain.hpp"

#include <algorithm>
#include <cmath>

COMPONENT(Chain);

void Chain::Created() {
  for (auto piece = Host().ChildAt(0); piece; piece = piece->ChildAt(0)) pieces_.push_back(piece);
}

void Chain::Bend(Vec3 point, float strength) {
  Bend(point, [strength](int piece, int pieces) {
    // Of five pieces at strength 1, the middle one, 2, gets 0.5 cubed, 0.125, and the tip gets 1.
    // The other Bend returns early below two pieces, so the divisor isn't 0.
    float way = float(piece) / float(pieces - 1);
    return strength * way * way * way;
  });
}

void Chain::Bend(Vec3 point, const Share& share) {
  const int count = int(pieces_.size());
  if (count < 2) return;
  Pose before = pieces_[0]->WorldPose();
  for (int i = 1; i < count; i++) {
    Object& piece = *pieces_[size_t(i)];
    const Vec3 straight{-1, 0, 0};
    Vec3 wanted = Normal(before.Local(point) - piece.Position());
    float angle = std::acos(std::clamp(Dot(straight, wanted), -1.0f, 1.0f));
    float part = std::clamp(share(i, count), 0.0f, 1.0f);
    // Mixes the two directions along the arc between them. Near 0 and 180 degrees sin(angle) is
    // too close to 0 to divide by, so the piece stays straight.
    Vec3 way = straight;
    if (angle > 0.001f && angle < pi - 0.001f)
      way = (straight * std::sin((1 - part) * angle) + wanted * std::sin(part * angle)) *
            (1 / std::sin(angle));
    piece.SetRotation({0, std::atan2(way.z, -way.x) * 180 / pi,
                       std::asin(std::clamp(-way.y, -1.0f, 1.0f)) * 180 / pi});
    before = before * Pose::Of(piece.Position(), piece.Rotation(), piece.Scale());
  }
}
