/*
 * Turns a scenery and its shapes into OpenGL draw calls, for a window or for pixels in memory. For
 * each picture the things in sight are gathered as parts, and with a lake they are first drawn as
 * the water sees them, into a target of half the size whose texture the water then shows. The main
 * picture follows in a fixed order: floors, solid things, sky, what is clear below the water,
 * lines, the water, and what is clear above it. Eye holds the viewer's geometry for both passes,
 * and SetEye must hand it to the shaders before a pass draws anything.
 */
#include "engine/world/painter.hpp"

#include <algorithm>
#include <array>
#include <limits>
#include <string>

#include "engine/world/mesh.hpp"
#include "engine/world/scenery.hpp"
#include "engine/world/shaders.hpp"

namespace {

constexpr float nearest = 0.1f;            // metres
constexpr float furthest_on_a_map = 4000;  // where all look in one direction

struct Vec4 {
  float x = 0, y = 0, z = 0, w = 0;
};

Vec4 With(Vec3 v, float w) {
  return {v.x, v.y, v.z, w};
}

// As the shaders have it.
struct Block {
  Vec4 clip[4];
  Vec4 eye, light, bright, shade, zenith, horizon, glow, sun, moon, water, air, size;
};

// What half covers a clear ground got half of its colour. Others expect the whole of it.
void Unmix(void* pixels, int width, int height, int row_bytes) {
  for (int y = 0; y < height; y++) {
    auto* row = reinterpret_cast<Colour*>(static_cast<char*>(pixels) + y * row_bytes);
    for (int x = 0; x < width; x++) {
      Colour& colour = row[x];
      // At 0 there is nothing to divide by and at 255 nothing to change. In between, 100 stored at
      // alpha 128 becomes 100 * 255 / 128 = 199.
      if (colour.a == 0 || colour.a == 255) continue;
      for (uint8_t* part : {&colour.r, &colour.g, &colour.b})
        *part = uint8_t(std::min(*part * 255 / colour.a, 255));
    }
  }
}

// Each pixel becomes the mean of four.
void Halve(const std::vector<Colour>& from, int width, int height, void* pixels, int row_bytes) {
  for (int y = 0; y < height; y++) {
    auto* row = reinterpret_cast<Colour*>(static_cast<char*>(pixels) + y * row_bytes);
    const Colour* upper = &from[size_t(4 * y * width)];
    const Colour* lower = upper + 2 * width;
    for (int x = 0; x < width; x++, upper += 2, lower += 2)
      for (uint8_t Colour::*part : {&Colour::r, &Colour::g, &Colour::b, &Colour::a})
        row[x].*part =
            uint8_t((upper[0].*part + upper[1].*part + lower[0].*part + lower[1].*part + 2) / 4);
  }
}

float LargestScale(const Pose& pose) {
  return std::max({Length(pose.right), Length(pose.up), Length(pose.forward)});
}

}  // namespace

// Who looks: the player, or the water.
struct Painter::Eye {
  const Scenery& scenery;
  Vec2 pixels;
  Vec2 zoom;  // from the side way to the picture's edge, at a distance of one metre or anywhere
  bool from_water = false;

  Eye(const Scenery& what, int width, int height)
      : scenery(what), pixels{float(width), float(height)} {
    const Pose& pose = what.lens.pose;
    // A step to the right and one ahead gives the scale for both edges. If it lands at 400 in a
    // room of 800 by 600, zoom is 1 and 1.33.
    Vec3 unit = what.lens.ToScreen(pose.at + pose.right + pose.forward);
    zoom = {unit.x * 2 / what.room.x, unit.x * 2 / what.room.y};
  }

  bool IsMap() const { return scenery.lens.metres > 0; }
  float Level() const {
    return scenery.lake ? scenery.lake->centre.y : -std::numeric_limits<float>::max();
  }
  Vec3 At() const { return scenery.lens.pose.at; }
  Vec3 Flip(Vec3 place) const { return {place.x, 2 * Level() - place.y, place.z}; }

  // As the camera has it: to the right, up, and into the picture.
  Vec3 Seen(Vec3 place) const {
    const Pose& pose = scenery.lens.pose;
    // Flipping the place gives the same view as a camera mirrored below the water, and the pose
    // stays as it is.
    Vec3 away = (from_water ? Flip(place) : place) - pose.at;
    return {Dot(away, pose.right), Dot(away, pose.up), Dot(away, pose.forward)};
  }
  bool Sees(Vec3 seen, float radius) const {
    if (seen.z < nearest - radius) return false;
    auto within = [&](float aside, float scale) {
      if (IsMap()) return (std::abs(aside) - radius) * scale < 1;
      // The edge runs through the eye at a slant, so the radius is stretched by the length of
      // (scale, 1). With scale 1 and radius 2, a centre 12 aside and 10 ahead passes: 12 - 10 = 2
      // is less than 2.83.
      return std::abs(aside) * scale - seen.z < radius * std::sqrt(1 + scale * scale);
    };
    return within(seen.x, zoom.x) && within(seen.y, zoom.y);
  }
  // False where all of them lie beyond the same edge of the picture.
  bool SeesSome(const std::array<Vec3, 4>& places) const {
    // Corners beyond different edges may still have the picture between them, so each edge is
    // counted by itself. Comparing with seen.z rather than dividing by it also holds for corners
    // behind the eye.
    std::array<int, 5> beyond{};
    for (Vec3 place : places) {
      Vec3 seen = Seen(place);
      float reach = IsMap() ? 1 : seen.z;
      Vec2 at{seen.x * zoom.x, seen.y * zoom.y};
      beyond[0] += at.x > reach, beyond[1] += -at.x > reach;
      beyond[2] += at.y > reach, beyond[3] += -at.y > reach;
      beyond[4] += seen.z < 0;
    }
    return std::count(beyond.begin(), beyond.end(), int(places.size())) == 0;
  }
};

// A thing in the picture.
struct Painter::Part {
  const Shapes::Thing* thing;
  const MeshBuffers::Stored* mesh;
  float distance;   // of its nearest point
  float low, high;  // how far it reaches over the water
  bool clear;       // all of it
};

Painter::ThingProgram::ThingProgram(const char* kind)
    : program(shaders::shared, std::string(kind) + shaders::thing_corners,
              std::string(kind) + shaders::thing_pixels),
      thing(program.Place("thing")) {}

// gpu_ is declared before the programs, the lake and the sky, so it exists when they are made. The
// text given to each program goes in front of both its shaders and picks the variant.
Painter::Painter(std::unique_ptr<Gpu> gpu)
    : gpu_(std::move(gpu)), dry_(""), wet_("#define WET\n"), cut_("#define MIRROR\n") {
  lines_.Make();
  specks_.Make();
  glGenBuffers(1, &block_);
  glBindBufferBase(GL_UNIFORM_BUFFER, 0, block_);
  glEnable(GL_CULL_FACE);
  glEnable(GL_DEPTH_TEST);
}

Painter::~Painter() {
  gpu_->Use();  // what it made there goes
}

Painter& Painter::InMemory() {
  // Drivers lose memory when they are put away.
  static Painter& painter = *new Painter(Gpu::InMemory());
  return painter;
}

void Painter::Show(const Scenery& scenery, const Shapes& shapes, int width, int height) {
  upside_down_ = false;
  Draw(scenery, shapes, width, height).Show();
}

void Painter::Paint(const Scenery& scenery, const Shapes& shapes, int width, int height,
                    void* pixels, int row_bytes) {
  // A processor takes one sample a pixel. What is small, such as a model in a window, it can draw
  // at twice the size, for smooth edges.
  constexpr int64_t small = 300 * 300;
  // OpenGL counts rows from the bottom, so a picture drawn upside down is stored with its
  // uppermost row first.
  upside_down_ = true;
  if (gpu_->IsSoftware() && int64_t{width} * height <= small) {
    std::vector<Colour> larger(size_t(4) * size_t(width) * size_t(height));
    Draw(scenery, shapes, 2 * width, 2 * height).Read(larger.data(), 2 * width * 4);
    Halve(larger, width, height, pixels, row_bytes);
  } else {
    Draw(scenery, shapes, width, height).Read(pixels, row_bytes);
  }
  // Without sky and lake the picture begins clear. Dividing by alpha comes after halving, since
  // colours must still be weighted by their alpha when four pixels are averaged.
  if (!scenery.sky && !scenery.lake) Unmix(pixels, width, height, row_bytes);
}

// Hands out a target of this size that the current picture hasn't used yet, so the mirror and the
// picture never share one, even when both are 1 by 1. One last used in picture 5 stays through 105
// and goes in 106.
Target& Painter::TargetOf(int width, int height, int samples) {
  constexpr int64_t kept = 100;  // pictures
  std::erase_if(targets_, [&](auto& target) { return target->used + kept < picture_; });
  for (auto& target : targets_)
    if (target->Width() == width && target->Height() == height && target->used != picture_) {
      target->used = picture_;
      return *target;
    }
  targets_.push_back(std::make_unique<Target>(width, height, samples));
  targets_.back()->used = picture_;
  return *targets_.back();
}

const Target& Painter::Draw(const Scenery& scenery, const Shapes& shapes, int width, int height) {
  gpu_->Use();
  picture_++;
  meshes_.NextPicture();
  Eye eye(scenery, width, height);
  const int samples = gpu_->IsSoftware() ? 1 : 4;
  GLuint mirror = 0;
  if (scenery.lake) {
    const Target& half = TargetOf(std::max(width / 2, 1), std::max(height / 2, 1), 1);
    half.Begin();
    eye.from_water = true;
    DrawMirror(eye, shapes);
    half.Finish();
    eye.from_water = false;
    mirror = half.Texture();
  }
  const Target& picture = TargetOf(width, height, samples);
  picture.Begin();
  DrawPicture(eye, shapes, mirror);
  picture.Finish();
  return picture;
}

void Painter::SetEye(const Eye& eye) {
  const Scenery& scenery = eye.scenery;
  const Mood& mood = scenery.mood;
  const Pose& pose = scenery.lens.pose;
  Block block;
  // The rows of the matrix, for the picture's right, up, depth and distance.
  Vec3 rows[4] = {pose.right * eye.zoom.x, pose.up * (upside_down_ ? -eye.zoom.y : eye.zoom.y),
                  pose.forward, pose.forward};
  // Depth is (d - 2 * nearest) / d: -1 at 0.1 metres, 0 at 0.2, and ever closer to 1 beyond, so
  // nothing is too far to be drawn.
  float ends[4] = {0, 0, -2 * nearest, 0};
  if (eye.IsMap()) {
    // On a map distance doesn't shrink things: the divisor is 1 and depth runs evenly, from -1 at
    // the eye to 1 at 4000 metres.
    rows[2] = pose.forward * (2 / furthest_on_a_map);
    rows[3] = {};
    ends[2] = -1;
    ends[3] = 1;
  }
  for (int i = 0; i < 4; i++) ends[i] -= Dot(rows[i], pose.at);
  if (eye.from_water)
    for (int i = 0; i < 4; i++) {
      // Puts 2 * level - y in place of y. The end must take its share before the row's sign is
      // turned.
      ends[i] += 2 * eye.Level() * rows[i].y;
      rows[i].y = -rows[i].y;
    }
  block.clip[0] = {rows[0].x, rows[1].x, rows[2].x, rows[3].x};
  block.clip[1] = {rows[0].y, rows[1].y, rows[2].y, rows[3].y};
  block.clip[2] = {rows[0].z, rows[1].z, rows[2].z, rows[3].z};
  block.clip[3] = {ends[0], ends[1], ends[2], ends[3]};

  Vec3 at = eye.from_water ? eye.Flip(pose.at) : pose.at;
  block.eye = eye.IsMap() ? With(pose.forward * -1, 0) : With(at, 1);
  // Thin things would become a wall in the small mirror, were they as wide as a pixel.
  block.light = With(Normal(scenery.light), eye.from_water ? 0 : 0.5f);
  block.bright = With(mood.light, 0);
  block.shade = With(mood.shade, 0);
  block.zenith = With(mood.zenith, 0);
  block.horizon = With(mood.horizon, 0);
  block.glow = With(mood.glow, 0);
  block.sun = With(mood.sun, 0);
  block.moon = With(mood.moon, 0);
  block.water = With(mood.water, 0);
  block.air = {1 / mood.haze, mood.mist, std::max(eye.Level(), -1e6f), 0};
  // Starting over after about 628 seconds keeps the float precise. A wave whose angle grows by a
  // multiple of 0.01 a second has then gone full circles and doesn't jump.
  constexpr double waves_repeat = 200 * double(pi);
  block.size = {eye.pixels.x / 2, eye.pixels.y / 2, scenery.lake ? scenery.lake->waves : 0,
                float(std::fmod(scenery.seconds, waves_repeat))};
  glBindBuffer(GL_UNIFORM_BUFFER, block_);
  glBufferData(GL_UNIFORM_BUFFER, sizeof block, &block, GL_STREAM_DRAW);
}

// What shows in the picture, near things first.
std::vector<Painter::Part> Painter::PartsFor(const Eye& eye, const Shapes& shapes) {
  // They stay in the order of the shapes, which the floors need; DrawSolid sorts them by distance
  // afterwards.
  std::vector<Part> parts;
  for (const Shapes::Thing& thing : shapes.Things()) {
    float radius = thing.mesh->radius * LargestScale(thing.pose);
    if (radius == 0 || thing.tint.a == 0) continue;
    Vec3 centre = thing.pose.Point(thing.mesh->centre);
    Vec3 seen = eye.Seen(centre);
    if (!eye.Sees(seen, radius)) continue;
    const MeshBuffers::Stored& mesh = meshes_.Get(*thing.mesh);
    float above = centre.y - eye.Level();
    parts.push_back(
        {&thing, &mesh, seen.z - radius, above - radius, above + radius, thing.tint.a < 255});
  }
  return parts;
}

// The triangles of a thing from this one of its indices on.
void Painter::Draw(const Eye& eye, const Part& part, int first, int count) const {
  if (count == 0) return;
  const Pose& pose = part.thing->pose;
  const bool mirrored = Dot(pose.right, Cross(pose.up, pose.forward)) < 0;
  const float side = mirrored ? -1.0f : 1.0f;
  const Colour tint = part.thing->tint;
  // Normals need axes of their own, or uneven scales would tilt them. With right doubled, the
  // crosses are 1, 2 and 2 long, and a normal (1, 1, 0) becomes (1, 2, 0), still square to the
  // stretched face.
  const Vec4 thing[8] = {With(pose.right, part.thing->haze),
                         With(pose.up, 0),
                         With(pose.forward, 0),
                         With(pose.at, 0),
                         With(Cross(pose.up, pose.forward) * side, 0),
                         With(Cross(pose.forward, pose.right) * side, 0),
                         With(Cross(pose.right, pose.up) * side, 0),
                         With(Tone(tint), float(tint.a) / 255)};
  // Things wholly above the water use dry_ in the mirror too; cut_ and wet_ are for those that
  // reach the surface.
  const ThingProgram& way = part.low > 0 ? dry_ : eye.from_water ? cut_ : wet_;
  way.program.Use();
  glUniform4fv(way.thing, 8, &thing[0].x);
  // Each flip turns the corners' order round, and two cancel out. An unmirrored thing in the
  // mirror pass of Paint is flipped twice, so clockwise is in front again.
  glFrontFace(mirrored != (upside_down_ != eye.from_water) ? GL_CCW : GL_CW);
  glBindVertexArray(part.mesh->buffers.array);
  glDrawElements(GL_TRIANGLES, count, GL_UNSIGNED_INT,
                 reinterpret_cast<const void*>(size_t(first) * sizeof(uint32_t)));
}

void Painter::DrawSolid(const Eye& eye, std::vector<Part>& parts) const {
  glDisable(GL_BLEND);
  glDepthMask(GL_TRUE);
  // Floors lie over those before them, whatever their height, and under all that stands on them.
  glDepthFunc(GL_ALWAYS);
  // Their depth is written a little further away, so that what lies flat on them passes GL_LEQUAL
  // later.
  glEnable(GL_POLYGON_OFFSET_FILL);
  glPolygonOffset(1, 1);
  for (const Part& part : parts)
    if (!part.clear) Draw(eye, part, 0, part.mesh->floors);
  glDisable(GL_POLYGON_OFFSET_FILL);
  glDepthFunc(GL_LEQUAL);
  // Only now, as the floors had to keep their order. Near things first lets the depth test drop
  // what they hide, and DrawClear later walks the same list backwards.
  std::sort(parts.begin(), parts.end(),
            [](const Part& a, const Part& b) { return a.distance < b.distance; });
  for (const Part& part : parts)
    if (!part.clear) Draw(eye, part, part.mesh->floors, part.mesh->solid);
}

void Painter::DrawLights(const Eye& eye, const std::vector<Part>& parts) const {
  glDisable(GL_BLEND);
  glDepthFunc(GL_LEQUAL);
  for (const Part& part : parts) {
    const MeshBuffers::Stored& mesh = *part.mesh;
    // The lights end the solid triangles: with 6 floor indices, 30 solid and 12 lights they start
    // at 6 + 30 - 12 = 24.
    if (!part.clear) Draw(eye, part, mesh.floors + mesh.solid - mesh.lights, mesh.lights);
  }
}

// What can be seen through, far things first: either all below the water's surface or all else.
void Painter::DrawClear(const Eye& eye, const std::vector<Part>& parts, bool below) const {
  glEnable(GL_BLEND);
  // Colour is weighted by its alpha but alpha itself isn't, so on a clear ground half cover leaves
  // half the colour and alpha 0.5, which Unmix relies on.
  glBlendFuncSeparate(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA, GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
  // Clear things are tested against depth but leave none, or overlapping ones could hide each
  // other.
  glDepthMask(GL_FALSE);
  for (auto part = parts.rbegin(); part != parts.rend(); ++part) {
    // A thing that pierces the surface counts as above, so it is drawn after the water.
    if ((part->high < 0) != below) continue;
    const MeshBuffers::Stored& mesh = *part->mesh;
    // A thing with a clear tint is drawn whole, even its floors and solid faces. With 6, 30 and 12
    // indices it draws 48 from 0, any other part 12 from 36.
    int opaque = part->clear ? 0 : mesh.floors + mesh.solid;
    Draw(eye, *part, opaque, mesh.floors + mesh.solid + mesh.clear - opaque);
  }
}

void Painter::DrawMirror(const Eye& eye, const Shapes& shapes) {
  SetEye(eye);
  const Vec3 far = eye.scenery.mood.horizon;
  glClearColor(far.x, far.y, far.z, 1);
  glDepthMask(GL_TRUE);
  glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
  std::vector<Part> parts = PartsFor(eye, shapes);
  std::erase_if(parts, [](const Part& part) { return part.high < 0; });
  const bool all = eye.scenery.lake->mirrors;
  if (all)
    DrawSolid(eye, parts);
  else
    DrawLights(eye, parts);
  sky_.Draw(eye.scenery.mood, false);
  if (all) DrawClear(eye, parts, false);
}

void Painter::DrawPicture(const Eye& eye, const Shapes& shapes, GLuint mirror) {
  const Scenery& scenery = eye.scenery;
  SetEye(eye);
  const Vec3 ground = scenery.lake ? scenery.mood.water : scenery.mood.horizon;
  if (scenery.sky || scenery.lake)
    glClearColor(ground.x, ground.y, ground.z, 1);
  else
    glClearColor(0, 0, 0, 0);
  glDepthMask(GL_TRUE);
  glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);

  std::vector<Part> parts = PartsFor(eye, shapes);
  faces_ = 0;
  for (const Part& part : parts) faces_ += part.mesh->faces;
  DrawSolid(eye, parts);
  if (scenery.sky && !eye.IsMap()) {
    glDisable(GL_CULL_FACE);
    sky_.Draw(scenery.mood, !scenery.lake);
    glEnable(GL_CULL_FACE);
  }
  int lines = FillLines(eye, shapes.Lines());
  auto [below, above] = FillSpecks(eye, shapes.Specks());
  DrawClear(eye, parts, true);
  DrawLoose(specks_, 0, below);
  // DrawClear turned this off, and the lines must leave depth behind to hide what is drawn after
  // them.
  glDepthMask(GL_TRUE);
  DrawLoose(lines_, 0, lines);
  if (scenery.lake) {
    // A little further away, or what lies flat on the water would flicker.
    glEnable(GL_POLYGON_OFFSET_FILL);
    glPolygonOffset(1, 2);
    // The lake's colours are taken as already multiplied by their alpha, unlike those of
    // DrawClear.
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    glDisable(GL_CULL_FACE);
    lake_.Draw(scenery, mirror, upside_down_,
               [&](const std::array<Vec3, 4>& corners) { return eye.SeesSome(corners); });
    glEnable(GL_CULL_FACE);
    glDisable(GL_POLYGON_OFFSET_FILL);
  }
  DrawClear(eye, parts, false);
  DrawLoose(specks_, below, above);
}

// Four corners that follow each other make a square, seen from both sides.
void Painter::Square(const std::array<Vec3, 4>& at, const Mesh::Thin& thin, int8_t kind,
                     Colour colour) {
  const Vec3 up{0, 1, 0};
  const Mesh::Thin other{thin.aside * -1, thin.along};
  auto first = uint32_t(corners_.size());
  // Corners 0 and 3 lie on one side of the line, 1 and 2 on the other, so their way outwards is
  // opposite.
  for (size_t i = 0; i < 4; i++)
    corners_.push_back(Corner::Of(at[i], i == 0 || i == 3 ? other : thin, up, kind, colour));
  order_.insert(order_.end(), {first, first + 1, first + 2, first, first + 2, first + 3});
}

int Painter::FillLines(const Eye& eye, const std::vector<Shapes::Line>& lines) {
  corners_.clear();
  order_.clear();
  for (const Shapes::Line& line : lines) {
    Vec3 look = eye.IsMap() ? eye.scenery.lens.pose.forward : line.from - eye.At();
    // Square to both the line and the look, so the strip turns its broad side to the viewer.
    Vec3 aside = Normal(Cross(line.to - line.from, look)) * (line.width / 2);
    Square({line.from - aside, line.from + aside, line.to + aside, line.to - aside},
           {aside, Normal(line.to - line.from)}, Corner::lit_through, line.colour);
  }
  if (!lines.empty()) lines_.Fill(corners_, order_, GL_STREAM_DRAW);
  return int(order_.size());
}

// Far ones first, but those below the water before all others. Tells how many indices each has.
std::pair<int, int> Painter::FillSpecks(const Eye& eye, std::vector<Shapes::Speck> specks) {
  corners_.clear();
  order_.clear();
  const Pose& pose = eye.scenery.lens.pose;
  auto below = [&](const Shapes::Speck& speck) { return speck.at.y < eye.Level(); };
  auto above_begin = std::stable_partition(specks.begin(), specks.end(), below);
  auto further = [&](const Shapes::Speck& a, const Shapes::Speck& b) {
    return Dot(a.at, pose.forward) > Dot(b.at, pose.forward);
  };
  std::sort(specks.begin(), above_begin, further);
  std::sort(above_begin, specks.end(), further);
  for (const Shapes::Speck& speck : specks) {
    float turn = speck.turn * pi / 180, half = speck.size / 2;
    Vec3 right = (pose.right * std::cos(turn) + pose.up * std::sin(turn)) * half;
    Vec3 up = (pose.up * std::cos(turn) - pose.right * std::sin(turn)) * half;
    Square({speck.at - right - up, speck.at - right + up, speck.at + right + up,
            speck.at + right - up},
           {}, speck.glows ? Corner::glowing : Corner::lit_through, speck.colour);
  }
  if (!specks.empty()) specks_.Fill(corners_, order_, GL_STREAM_DRAW);
  // Six indices make a square: 3 of 5 specks below the water give 18 and 12.
  int first = int(above_begin - specks.begin()) * 6;
  return {first, int(order_.size()) - first};
}

void Painter::DrawLoose(const CornerBuffers& buffers, int first, int count) const {
  if (count == 0) return;
  // An unturned pose with full haze and white tint, as these corners already lie in the world.
  const Vec4 thing[8] = {{1, 0, 0, 1}, {0, 1, 0, 0}, {0, 0, 1, 0}, {},
                         {1, 0, 0, 0}, {0, 1, 0, 0}, {0, 0, 1, 0}, {1, 1, 1, 1}};
  wet_.program.Use();
  glUniform4fv(wet_.thing, 8, &thing[0].x);
  glDisable(GL_CULL_FACE);
  glBindVertexArray(buffers.array);
  glDrawElements(GL_TRIANGLES, count, GL_UNSIGNED_INT,
                 reinterpret_cast<const void*>(size_t(first) * sizeof(uint32_t)));
  glEnable(GL_CULL_FACE);
}
