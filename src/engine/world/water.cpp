#include "engine/world/water.hpp"

#include <algorithm>
#include <cmath>

#include "engine/scene/layout_tag.hpp"
#include "engine/world/world_view.hpp"

namespace {

// Rings around the water's place, and as many points on each. They lie ever further apart, and most
// of all where they show as mere lines.
constexpr int rings = 38;
constexpr int fine_rings = 28;
constexpr int spokes = 120;

float Radius(float ring) {
  return 2 * std::pow(1.15f, std::min(ring, float(fine_rings))) *
         std::pow(1.33f, std::max(ring - fine_rings, 0.0f));
}

float Uneven(int ring, int spoke) {  // -0.5 to 0.5, always the same for one point
  uint32_t hash = uint32_t(ring) * 374761393u + uint32_t(spoke % spokes) * 668265263u;
  hash = (hash ^ (hash >> 13)) * 1274126177u;
  return float((hash ^ (hash >> 16)) & 0xFFFF) / 65536 - 0.5f;
}

// How much of a light in the sky this direction meets. Waves draw it out toward the viewer, so it
// reaches further up and down than to the sides.
float Glitter(Vec3 back, Vec3 light) {
  if (light.y < 0 || Dot(back, light) < 0.5f) return 0;
  float aside = back.x * light.z - back.z * light.x, above = back.y - light.y;
  return 0.85f * std::exp(-aside * aside * 160 - above * above * 40) * std::min(light.y * 20, 1.0f);
}

constexpr Vec3 moonlight{0.62f, 0.7f, 0.82f};

}  // namespace

Water::Water() {
  for (int ring = 0; ring <= rings; ring++)
    for (int spoke = 0; spoke <= spokes; spoke++) {
      float away = ring ? Radius(float(ring) + 0.5f * Uneven(ring, spoke)) : 0;
      float angle = 2 * pi * (float(spoke % spokes) + 0.7f * Uneven(spoke % spokes, ring)) / spokes;
      grid_.push_back({away * std::sin(angle), away * std::cos(angle)});
    }
}

Vec3 Water::Moved(Vec3 flat, float seconds) const {
  float high = std::sin(flat.x * 0.9f + flat.z * 0.35f + seconds * 0.9f) +
               std::sin(flat.z * 1.3f - flat.x * 0.5f + seconds * 1.2f) * 0.7f +
               std::sin((flat.x + flat.z) * 2.3f - seconds * 1.7f) * 0.35f;
  return {flat.x, flat.y + high * waves_ * 0.5f, flat.z};
}

void Water::AddTo(WorldView& view, const Mirror& mirror, double seconds) {
  Vec3 centre = Host().WorldPose().at;
  const Mood& mood = view.Hour();
  const Vec3 eye = view.Eye();
  // One long period keeps the waves' phases exact however long the game runs.
  float time = float(std::fmod(seconds, 20 * double(pi) * 10));

  points_.clear();
  for (Vec2 point : grid_) {
    Vec3 flat{centre.x + point.x, centre.y, centre.z + point.y};
    uint32_t outside = view.Outside(flat);
    points_.push_back({flat, outside ? flat : Moved(flat, time), outside});
  }

  auto face = [&](const Point& a, const Point& b, const Point& c) {
    if (a.outside & b.outside & c.outside) return;
    Vec3 middle = (a.at + b.at + c.at) * (1 / 3.0f);
    Vec3 normal = Normal(Cross(b.at - a.at, c.at - a.at));
    Vec3 look = Normal(middle - eye);
    // The flatter the eye meets it, the more it mirrors.
    float flat = std::clamp(1 + look.y, 0.0f, 1.0f);
    float shine = 0.12f + 0.8f * std::pow(flat, 5.0f);
    Vec3 colour = Mix(mood.water, mirror.At(view.Pixel(middle), normal), shine);
    Vec3 back = look - normal * (2 * Dot(look, normal));
    colour = Mix(colour, mood.glow, Glitter(back, mood.sun));
    colour = Mix(colour, moonlight, Glitter(back, mood.moon));
    view.AddFlat(a.at, b.at, c.at, ToColour(view.ThroughAir(colour, middle)));
  };
  for (int ring = rings - 1; ring >= 0; ring--)
    for (int spoke = 0; spoke < spokes; spoke++) {
      size_t near = size_t(ring * (spokes + 1) + spoke), far = near + spokes + 1;
      face(points_[near], points_[far], points_[far + 1]);
      if (ring) face(points_[near], points_[far + 1], points_[near + 1]);
    }
}

// <water at="0 0 0" waves="0.05"/>
static const LayoutTag water_tag("water", [](Object& object, Attributes& given) {
  Add<Water>(object).SetWaves(given.Number("waves", 0.05f));
});
