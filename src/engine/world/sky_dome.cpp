/*
 * Holds the dome and the stars in one vertex buffer that is filled once, and the discs of sun and
 * moon in another that Draw fills anew from the mood. The fixed buffer has the upper half first,
 * then the lower half, then the stars. Draw finds its ranges from the three counts taken in the
 * constructor, so the order there and the order here have to agree.
 */
#include "engine/world/sky_dome.hpp"

#include <vector>

#include "engine/world/shaders.hpp"

namespace {

struct SkyCorner {
  Vec3 direction;
  Colour colour;  // its alpha is how much of the sky it covers
};

// The upper half ends and the lower half begins at this height, so the two meet without a gap.
constexpr float just_below = -0.012f;

// From the horizon to the zenith, closer where the colours change most, or all below.
void AddDome(std::vector<SkyCorner>& corners, bool upper) {
  constexpr int columns = 72;
  const std::vector<float> heights =
      upper ? std::vector<float>{just_below, 0,     0.02f, 0.045f, 0.075f, 0.11f, 0.15f, 0.2f,
                                 0.26f,      0.33f, 0.42f, 0.53f,  0.67f,  0.83f, 1}
            : std::vector<float>{-1, just_below};
  auto corner = [&](int column, float height) {
    // The radius of the circle at this height, which keeps the direction one long: 0.53 up leaves
    // about 0.85.
    float angle = 2 * pi * float(column) / columns, away = std::sqrt(1 - height * height);
    return SkyCorner{{away * std::sin(angle), height, away * std::cos(angle)}, {0, 0, 0, 0}};
  };
  for (size_t row = 0; row + 1 < heights.size(); row++)
    for (int column = 0; column < columns; column++) {
      SkyCorner a = corner(column, heights[row]), b = corner(column, heights[row + 1]),
                c = corner(column + 1, heights[row + 1]), d = corner(column + 1, heights[row]);
      corners.insert(corners.end(), {a, b, c, a, c, d});
    }
}

void AddStars(std::vector<SkyCorner>& corners) {
  constexpr int count = 1400;
  uint32_t chance = 12345;  // the same sky every night
  auto next = [&chance] {
    chance = chance * 1664525u + 1013904223u;
    // The upper 24 bits fit a float exactly, which keeps the result below 1.
    return float(chance >> 8) / float(1 << 24);
  };
  for (int i = 0; i < count; i++) {
    // The arcsine spreads the stars evenly over the dome; even angles would crowd them overhead.
    float aside = next() * 360, above = std::asin(next()) * 180 / pi;
    Vec3 direction = Mood::Direction({aside, above});
    // Stars fade towards the horizon: at a height of 0.1 they keep 0.4 of their brightness.
    float bright = (0.25f + 0.75f * next()) * std::min(direction.y * 4, 1.0f);
    corners.push_back({direction, {255, 255, 255, uint8_t(bright * 255)}});
  }
}

void AddDisc(std::vector<SkyCorner>& corners, Vec3 middle, float size, Vec3 tone, float cover) {
  constexpr int sides = 18;
  // Wholly below the horizon, a disc adds no corners.
  if (middle.y < -size) return;
  Colour colour = ToColour(tone);
  colour.a = uint8_t(cover * 255);
  Vec3 across = Normal(Cross({0, 1, 0}, middle)), above = Cross(middle, across);
  auto edge = [&](int side) {
    float angle = 2 * pi * float(side) / sides;
    return SkyCorner{middle + (across * std::cos(angle) + above * std::sin(angle)) * size, colour};
  };
  for (int side = 0; side < sides; side++)
    corners.insert(corners.end(), {{middle, colour}, edge(side), edge(side + 1)});
}

void Fill(GLuint buffer, const std::vector<SkyCorner>& corners, GLenum use) {
  glBindBuffer(GL_ARRAY_BUFFER, buffer);
  glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(corners.size() * sizeof(SkyCorner)), corners.data(),
               use);
}

}  // namespace

SkyDome::Buffer SkyDome::Make() {
  Buffer buffer;
  glGenVertexArrays(1, &buffer.array);
  glGenBuffers(1, &buffer.corners);
  glBindVertexArray(buffer.array);
  // The attribute calls below record the buffer bound at that moment, so it has to be bound before
  // them.
  glBindBuffer(GL_ARRAY_BUFFER, buffer.corners);
  glEnableVertexAttribArray(0);
  glVertexAttribPointer(0, 3, GL_FLOAT, GL_FALSE, sizeof(SkyCorner), nullptr);
  glEnableVertexAttribArray(1);
  glVertexAttribPointer(1, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(SkyCorner),
                        reinterpret_cast<const void*>(sizeof(Vec3)));
  return buffer;
}

SkyDome::SkyDome()
    : program_(shaders::shared, shaders::sky_corners, shaders::sky_pixels),
      dome_(Make()),
      bodies_(Make()) {
  std::vector<SkyCorner> corners;
  AddDome(corners, true);
  // Fourteen rows of 72 columns with six corners each make 6048; the lower half adds 432, so the
  // stars begin at 6480.
  upper_ = int(corners.size());
  AddDome(corners, false);
  lower_ = int(corners.size()) - upper_;
  AddStars(corners);
  stars_ = int(corners.size()) - upper_ - lower_;
  Fill(dome_.corners, corners, GL_STATIC_DRAW);
}

void SkyDome::Draw(const Mood& mood, bool below_horizon) {
  constexpr float sun_size = 0.022f, moon_size = 0.03f;
  const Vec3 white{1, 1, 1}, pale{0.93f, 0.93f, 0.86f};
  std::vector<SkyCorner> bodies;
  // Each halo goes in before its disc, since triangles are drawn in the order of the list.
  AddDisc(bodies, mood.sun, sun_size * 1.8f, white, 0.25f);
  AddDisc(bodies, mood.sun, sun_size, Mix(mood.glow, white, 0.6f), 1);
  AddDisc(bodies, mood.moon, moon_size * 1.7f, pale, 0.08f);
  AddDisc(bodies, mood.moon, moon_size, pale, 1);

  program_.Use();
  GLint strength = program_.Place("strength");
  glUniform1f(strength, mood.stars);
  glBindVertexArray(dome_.array);
  glDrawArrays(GL_TRIANGLES, 0, below_horizon ? upper_ + lower_ : upper_);
  if (mood.stars > 0) glDrawArrays(GL_POINTS, upper_ + lower_, stars_);
  if (bodies.empty()) return;
  // Replaces the strength of the stars, which would otherwise still hold for the discs.
  glUniform1f(strength, 1);
  glBindVertexArray(bodies_.array);
  Fill(bodies_.corners, bodies, GL_STREAM_DRAW);
  glDrawArrays(GL_TRIANGLES, 0, int(bodies.size()));
}
