/*
 * Builds a round sheet of triangles once and draws it about the lake's centre, sector by sector.
 * The corners of a sector lie in one unbroken run of the buffer, so Draw can skip a sector that
 * the caller's test finds out of sight. It needs a current OpenGL context, and a scenery that has
 * a lake.
 */
#include "engine/world/lake_surface.hpp"

#include <vector>

#include "engine/world/shaders.hpp"

namespace {

// Rings around the water's place, and as many points on each. They lie ever further apart, and most
// of all where they show as mere lines.
constexpr int rings = 38;
constexpr int fine_rings = 28;
constexpr int spokes = 120;
// Has to divide spokes evenly: 120 / 12 gives each sector 10.
constexpr int sectors = 12;

// Ring 0 lies at 2, ring 28 at about 100 and ring 38 at about 1730.
float Radius(float ring) {
  return 2 * std::pow(1.15f, std::min(ring, float(fine_rings))) *
         std::pow(1.33f, std::max(ring - fine_rings, 0.0f));
}

float Uneven(int ring, int spoke) {  // -0.5 to 0.5, always the same for one point
  uint32_t hash = uint32_t(ring) * 374761393u + uint32_t(spoke % spokes) * 668265263u;
  hash = (hash ^ (hash >> 13)) * 1274126177u;
  return float((hash ^ (hash >> 16)) & 0xFFFF) / 65536 - 0.5f;
}

Vec2 Point(int ring, int spoke) {
  // Ring 0 is a single point. The others stray by at most a quarter of a ring and 0.35 of a spoke,
  // so neighbours keep their order.
  float away = ring ? Radius(float(ring) + 0.5f * Uneven(ring, spoke)) : 0;
  // The remainder puts spoke 120 right on spoke 0, which closes the round without a gap.
  float angle = 2 * pi * (float(spoke % spokes) + 0.7f * Uneven(spoke % spokes, ring)) / spokes;
  return {away * std::sin(angle), away * std::cos(angle)};
}

struct SurfaceCorner {
  Vec2 at, middle;
};

std::vector<SurfaceCorner> MakeSurface() {
  std::vector<SurfaceCorner> corners;
  auto face = [&](Vec2 a, Vec2 b, Vec2 c) {
    Vec2 middle = (a + b + c) * (1 / 3.0f);
    for (Vec2 corner : {a, b, c}) corners.push_back({corner, middle});
  };
  constexpr int width = spokes / sectors;
  for (int sector = 0; sector < sectors; sector++)
    for (int i = 0; i < rings * width; i++) {
      int ring = i / width, spoke = sector * width + i % width;
      Vec2 near = Point(ring, spoke), far = Point(ring + 1, spoke);
      face(near, far, Point(ring + 1, spoke + 1));
      // At ring 0 both near points are the centre, and this triangle would have no area.
      if (ring) face(near, Point(ring + 1, spoke + 1), Point(ring, spoke + 1));
    }
  return corners;
}

}  // namespace

LakeSurface::LakeSurface()
    : program_(shaders::shared, shaders::lake_corners, shaders::lake_pixels) {
  auto surface = MakeSurface();
  sector_corners_ = int(surface.size()) / sectors;
  GLuint buffer = 0;
  glGenVertexArrays(1, &array_);
  glGenBuffers(1, &buffer);
  glBindVertexArray(array_);
  glBindBuffer(GL_ARRAY_BUFFER, buffer);
  glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(surface.size() * sizeof(SurfaceCorner)), surface.data(),
               GL_STATIC_DRAW);
  for (GLuint place : {0u, 1u}) {
    glEnableVertexAttribArray(place);
    glVertexAttribPointer(place, 2, GL_FLOAT, GL_FALSE, sizeof(SurfaceCorner),
                          reinterpret_cast<const void*>(place * sizeof(Vec2)));
  }
}

void LakeSurface::Draw(const Scenery& scenery, GLuint mirror, bool upside_down,
                       const Sees& sees) const {
  constexpr float wave_shift = 0.42f;  // of the picture's height, for a slope of 45 degrees
  const Pose& eye = scenery.lens.pose;
  Vec3 ahead = Normal(Cross(eye.right, {0, 1, 0}));
  float across = wave_shift * scenery.room.y / scenery.room.x;
  float along = upside_down ? wave_shift : -wave_shift;
  // Column by column: x and z of what it is applied to become a shift across and along the
  // picture, and y counts for nothing.
  const float shift[9] = {eye.right.x * across, ahead.x * along, 0, 0, 0, 0,
                          eye.right.z * across, ahead.z * along, 0};
  program_.Use();
  glBindTexture(GL_TEXTURE_2D, mirror);
  glUniformMatrix3fv(program_.Place("shift"), 1, GL_FALSE, shift);
  Vec3 centre = scenery.lake->centre;
  glUniform4f(program_.Place("centre"), centre.x, centre.y, centre.z, 0);
  glBindVertexArray(array_);
  for (int sector = 0; sector < sectors; sector++) {
    // A little more than it has, since its edges are uneven.
    constexpr float wide = 2 * pi / sectors, more = 0.04f;
    // Edge spokes stray by up to 0.35 of 3 degrees, which is 1.05; 0.04 of a sector's 30 degrees
    // covers that with 1.2.
    const float far = Radius(rings + 0.5f) * 1.05f;
    auto edge = [&](float part) {
      float angle = (float(sector) + part) * wide;
      return centre + Vec3{std::sin(angle), 0, std::cos(angle)} * far;
    };
    // Three long and away from the sector, so that the water at the very centre lies within the
    // tested corners.
    Vec3 back = (centre - edge(0.5f)) * (3 / far);
    if (sees({centre + back, edge(-more) + back, edge(0.5f), edge(1 + more) + back}))
      glDrawArrays(GL_TRIANGLES, sector * sector_corners_, sector_corners_);
  }
}
