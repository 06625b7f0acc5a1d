#pragma once

#include <cmath>
#include <compare>
#include <cstdint>

// Space and colour. Widgets are placed in units: the screen is 720 high, its centre is 0 0, y goes
// up. In the world y goes up too, x to the right and z into the picture; angles are degrees, and a
// rotation turns about z, then x, then y.

struct Vec2 {
  float x = 0, y = 0;

  Vec2 operator+(Vec2 b) const { return {x + b.x, y + b.y}; }
  Vec2 operator-(Vec2 b) const { return {x - b.x, y - b.y}; }
  Vec2 operator*(float f) const { return {x * f, y * f}; }
  bool operator==(const Vec2&) const = default;
};

struct Vec3 {
  float x = 0, y = 0, z = 0;

  Vec3 operator+(Vec3 b) const { return {x + b.x, y + b.y, z + b.z}; }
  Vec3 operator-(Vec3 b) const { return {x - b.x, y - b.y, z - b.z}; }
  Vec3 operator*(float f) const { return {x * f, y * f, z * f}; }
  Vec3& operator+=(Vec3 b) { return *this = *this + b; }
  bool operator==(const Vec3&) const = default;
};

constexpr float pi = 3.14159265f;

inline float Dot(Vec3 a, Vec3 b) {
  return a.x * b.x + a.y * b.y + a.z * b.z;
}
inline Vec3 Cross(Vec3 a, Vec3 b) {
  return {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
}
inline float Length(Vec3 a) {
  return std::sqrt(Dot(a, a));
}
inline Vec3 Normal(Vec3 a) {  // the zero vector stays what it is
  float length = Length(a);
  return length > 0 ? a * (1 / length) : a;
}
inline float Mix(float a, float b, float part) {
  return a + (b - a) * part;
}
inline Vec3 Mix(Vec3 a, Vec3 b, float part) {
  return a + (b - a) * part;
}

struct Colour {
  uint8_t r = 255, g = 255, b = 255, a = 255;

  static constexpr Colour Hex(uint32_t rgb, uint8_t alpha = 255) {
    return {static_cast<uint8_t>(rgb >> 16), static_cast<uint8_t>(rgb >> 8),
            static_cast<uint8_t>(rgb), alpha};
  }
  auto operator<=>(const Colour&) const = default;
};

inline Colour operator*(Colour a, Colour b) {
  auto times = [](int one, int other) { return static_cast<uint8_t>(one * other / 255); };
  return {times(a.r, b.r), times(a.g, b.g), times(a.b, b.b), times(a.a, b.a)};
}
inline Colour Mix(Colour a, Colour b, float part) {
  auto mix = [part](uint8_t from, uint8_t to) {
    return static_cast<uint8_t>(std::lround(Mix(float(from), float(to), part)));
  };
  return {mix(a.r, b.r), mix(a.g, b.g), mix(a.b, b.b), mix(a.a, b.a)};
}

// Where a thing stands in the world: its three axes, scaled, and its place.
struct Pose {
  Vec3 right{1, 0, 0}, up{0, 1, 0}, forward{0, 0, 1}, at{};

  static Pose Of(Vec3 position, Vec3 degrees, Vec3 scale) {
    float x = degrees.x * pi / 180, y = degrees.y * pi / 180, z = degrees.z * pi / 180;
    float sx = std::sin(x), cx = std::cos(x), sy = std::sin(y), cy = std::cos(y);
    float sz = std::sin(z), cz = std::cos(z);
    return {Vec3{cy * cz + sy * sx * sz, cx * sz, -sy * cz + cy * sx * sz} * scale.x,
            Vec3{-cy * sz + sy * sx * cz, cx * cz, sy * sz + cy * sx * cz} * scale.y,
            Vec3{sy * cx, -sx, cy * cx} * scale.z, position};
  }

  Vec3 Direction(Vec3 v) const { return right * v.x + up * v.y + forward * v.z; }
  Vec3 Point(Vec3 v) const { return at + Direction(v); }
  // The other way: where a point of the world lies as this pose sees it.
  Vec3 Local(Vec3 point) const {
    Vec3 v = point - at;
    float volume = Dot(right, Cross(up, forward));
    if (volume == 0) return {};
    return Vec3{Dot(v, Cross(up, forward)), Dot(v, Cross(forward, right)),
                Dot(v, Cross(right, up))} *
           (1 / volume);
  }
  // The pose of a child that stands so in this one.
  Pose operator*(const Pose& child) const {
    return {Direction(child.right), Direction(child.up), Direction(child.forward), Point(child.at)};
  }
};
