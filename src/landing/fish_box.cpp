#include "landing/fish_box.hpp"

#include <algorithm>
#include <cmath>
#include <limits>

#include "engine/engine.hpp"

namespace {

// They stand in the world, and hold what swims out: fish are hooked behind some of them. What gets
// past the near one lies on the bank.
struct Box {
  FishBox::Wall wall;
  Vec3 out;
  Vec3 lowest, highest;
};
constexpr Box walls[] = {{FishBox::Wall::Near, {-1, 0, 0}, {-3.25f, -2, -9}, {-2.75f, 2, 9}},
                         {FishBox::Wall::Far, {1, 0, 0}, {6.75f, -2, -9}, {9, 2, 9}},
                         {FishBox::Wall::Left, {0, 0, 1}, {-4, -2, 4.75f}, {9, 2, 9}},
                         {FishBox::Wall::Right, {0, 0, -1}, {-4, -2, -9}, {9, 2, -4.75f}},
                         {FishBox::Wall::Bank, {-1, 0, 0}, {-6, -2, -9}, {-4.5f, 2, 9}}};

// How far along the way from one point to another, 1 being that one, a box is met, 0 being within
// it; far more if it isn't.
float Meets(Vec3 from, Vec3 way, Vec3 lowest, Vec3 highest) {
  constexpr float never = std::numeric_limits<float>::infinity();
  float in = -never, out = never;
  for (float Vec3::*axis : {&Vec3::x, &Vec3::y, &Vec3::z}) {
    const float low = lowest.*axis - from.*axis, high = highest.*axis - from.*axis;
    const float step = way.*axis;
    if (step == 0 && (low > 0 || high < 0)) return never;
    if (step == 0) continue;
    in = std::max(in, (step > 0 ? low : high) / step);
    out = std::min(out, (step > 0 ? high : low) / step);
  }
  return in > out || out < 0 ? never : std::max(in, 0.0f);
}

// The first wall within so many steps, and after how many.
const Box* FirstMet(Vec3 from, Vec3 way, bool caged, float& steps) {
  const Box* met = nullptr;
  for (const Box& box : walls) {
    if ((!caged && box.wall != FishBox::Wall::Near) || Dot(way, box.out) <= 0) continue;
    const float here = Meets(from, way, box.lowest, box.highest);
    if (here > steps) continue;
    steps = here;
    met = &box;
  }
  return met;
}

}  // namespace

Vec3 FishBox::Set_FishDir() {
  const bool left = TheEngine().random.Int(0, 100) < 50;
  FishMovingDir = left ? FishDir::Left : FishDir::Right;
  return left ? Vec3{-20.76f, -176.95f, -1.079f} : Vec3{20.75f, -3.81f, -1.35f};
}

FishBox::Meeting FishBox::KeepIn(Vec3 from, RootMotion& next) {
  constexpr float look_ahead = 5, gap = 0.01f;  // steps, metres
  next.position.y = 0;
  const Vec3 way = next.position - Vec3{from.x, 0, from.z};
  if (way == Vec3()) return Meeting::None;
  float at = look_ahead;
  const Box* met = FirstMet(from, way, blockInCage, at);
  if (!met) return Meeting::None;
  if (met->wall == Wall::Bank) return Meeting::Stranded;
  const float length = Length(way);
  next.position = from + way * (std::max(at * length - gap, 0.0f) / length);
  ProcessCollision(met->wall, next.rotation);
  at = look_ahead;
  const Vec3 ahead = Pose::Of({}, next.rotation, {1, 1, 1}).forward * -length;
  if (FirstMet(next.position, ahead, blockInCage, at)) LeaveCorner(next);
  return Meeting::Turned;
}

// From wall to wall it would turn there for ever.
void FishBox::LeaveCorner(RootMotion& next) {
  constexpr Vec3 middle{2, 0, 0};
  const Vec3 way = middle - next.position;
  next.rotation = {0, std::atan2(-way.x, -way.z) * 180 / pi, 0};
  FishMovingDir = way.z > 0 ? FishDir::Left : FishDir::Right;
}

void FishBox::ProcessCollision(Wall wall, Vec3& rotation) {
  struct Turn {
    float least, most;  // degrees
    FishDir to;
  };
  constexpr Turn far_left{100, 150, FishDir::Left}, far_right{30, 60, FishDir::Right};
  constexpr Turn near_left{-120, -150, FishDir::Left}, near_right{-35, -60, FishDir::Right};
  constexpr Turn from_left{20, 70, FishDir::Right}, from_right{-120, -150, FishDir::Left};
  // Whether it has its own left on the player's right.
  const bool turned = Pose::Of({}, rotation, {1, 1, 1}).right.x <= 0;
  const Turn& turn = wall == Wall::Far    ? (turned ? far_right : far_left)
                     : wall == Wall::Near ? (turned ? near_left : near_right)
                     : wall == Wall::Left ? from_left
                                          : from_right;
  rotation = {0, Mix(turn.least, turn.most, TheEngine().random.Real(0, 1)), 0};
  FishMovingDir = turn.to;
}
