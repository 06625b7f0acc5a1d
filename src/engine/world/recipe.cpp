#include "engine/world/recipe.hpp"

#include <algorithm>
#include <array>
#include <cmath>
#include <map>
#include <string_view>
#include <unordered_map>

#include "engine/base/log.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/picture/theme.hpp"
#include "engine/scene/layout_file.hpp"
#include "engine/scene/layout_tag.hpp"

namespace {

constexpr int deepest_part = 12;  // of files that take parts from each other
constexpr Colour placeholder_pink = Colour::Hex(0xFF3FA4);

// Chance that gives every player the same landscape.
class Chance {
 public:
  void Seed(int seed) { state_ = uint32_t(seed) * 2654435761u | 1; }
  float Between(float least, float most) {
    state_ ^= state_ << 13;
    state_ ^= state_ >> 17;
    state_ ^= state_ << 5;
    return Mix(least, most, float(state_ >> 8) / float(1 << 24));
  }

 private:
  uint32_t state_ = 1;
};

// Smooth bumps between -1 and 1, one to a unit.
float Bumps(float x, float z, int seed) {
  auto corner = [seed](int i, int j) {
    uint32_t hash = uint32_t(i) * 374761393u + uint32_t(j) * 668265263u + uint32_t(seed) * 974711u;
    hash = (hash ^ (hash >> 13)) * 1274126177u;
    return float((hash ^ (hash >> 16)) & 0xFFFF) / 32768 - 1;
  };
  auto smooth = [](float part) { return part * part * (3 - 2 * part); };
  int i = int(std::floor(x)), j = int(std::floor(z));
  float right = smooth(x - float(i)), far = smooth(z - float(j));
  return Mix(Mix(corner(i, j), corner(i + 1, j), right),
             Mix(corner(i, j + 1), corner(i + 1, j + 1), right), far);
}

Colour Lighten(Colour colour, float share) {
  auto change = [share](uint8_t value) {
    return static_cast<uint8_t>(std::clamp(float(value) * (1 + share), 0.0f, 255.0f));
  };
  return {change(colour.r), change(colour.g), change(colour.b), colour.a};
}

// What a shape is made with; it passes on to the shapes within.
struct Brush {
  Pose pose;
  std::vector<Colour> colours{Colour::Hex(0xB0B0B0)};
  float vary = 0;
  bool ground = false;
  bool glows = false;
};

std::shared_ptr<const Mesh> SharedMesh(const LayoutFile& file, pugi::xml_node model, int depth);

class Modeller {
 public:
  Modeller(Mesh& mesh, const LayoutFile& file, int depth)
      : mesh_(mesh), file_(file), depth_(depth) {}
  void AddShapes(pugi::xml_node holder, const Brush& brush);

  struct Shape {
    const char* name;
    void (Modeller::*make)(Attributes& given, const Brush& brush);
  };
  static const std::array<Shape, 11> shapes;

 private:
  void Box(Attributes& given, const Brush& brush);
  void Prism(Attributes& given, const Brush& brush);
  void Lathe(Attributes& given, const Brush& brush);
  void Plate(Attributes& given, const Brush& brush);
  void Strip(Attributes& given, const Brush& brush);
  void Hull(Attributes& given, const Brush& brush);
  void Thread(Attributes& given, const Brush& brush);
  void Hills(Attributes& given, const Brush& brush);
  void Part(Attributes& given, const Brush& brush);
  void Row(Attributes& given, const Brush& brush);
  void Scatter(Attributes& given, const Brush& brush);

  static Brush Take(Attributes& given, Brush brush);
  std::shared_ptr<const Mesh> Source(Attributes& given);
  void AddContent(Attributes& given, const Mesh* source, const Brush& brush);
  void AddTurned(const Brush& brush, const std::vector<Vec2>& outline, int sides);
  void AddTriangle(const Brush& brush, Colour colour, Vec3 a, Vec3 b, Vec3 c, bool both = false);
  void AddQuad(const Brush& brush, Colour colour, Vec3 a, Vec3 b, Vec3 c, Vec3 d);
  void Copy(const Mesh& part, const Brush& brush);
  uint32_t Corner(Vec3 point);
  Colour Pick(const Brush& brush);
  Colour Vary(const Brush& brush, Colour colour);
  bool DropToGround(Vec3& place) const;

  Mesh& mesh_;
  const LayoutFile& file_;
  int depth_;
  Chance chance_;
  std::map<std::array<float, 3>, uint32_t> corners_;  // neighbouring faces share them
};

const std::array<Modeller::Shape, 11> Modeller::shapes{{
    {"box", &Modeller::Box},
    {"prism", &Modeller::Prism},
    {"lathe", &Modeller::Lathe},
    {"plate", &Modeller::Plate},
    {"strip", &Modeller::Strip},
    {"hull", &Modeller::Hull},
    {"thread", &Modeller::Thread},
    {"hills", &Modeller::Hills},
    {"part", &Modeller::Part},
    {"row", &Modeller::Row},
    {"scatter", &Modeller::Scatter},
}};

void Modeller::AddShapes(pugi::xml_node holder, const Brush& brush) {
  for (pugi::xml_node element : holder.children())
    for (const Shape& shape : shapes) {
      if (std::string_view(shape.name) != element.name()) continue;
      Attributes given(element, TheEngine().theme, file_);
      (this->*shape.make)(given, Take(given, brush));
    }
}

Brush Modeller::Take(Attributes& given, Brush brush) {
  Vec3 scale{1, 1, 1};
  if (given.Has("scale")) {
    auto numbers = given.Numbers("scale", 1, 3);
    if (numbers.size() == 1) scale = scale * numbers[0];
    if (numbers.size() == 3) scale = {numbers[0], numbers[1], numbers[2]};
  }
  brush.pose = brush.pose * Pose::Of(given.Triple("at"), given.Triple("turn"), scale);
  if (given.Has("colour")) {
    brush.colours.clear();
    std::string text = given.Text("colour");
    for (std::string_view piece : Text::Split(text, ' ')) {
      Colour colour = placeholder_pink;
      if (piece.empty()) continue;
      if (!ReadColour(piece, colour)) given.Refuse("colour", piece);
      brush.colours.push_back(colour);
    }
    if (brush.colours.empty()) brush.colours.push_back(placeholder_pink);
  }
  brush.vary = given.Number("vary", brush.vary);
  brush.ground = given.Yes("ground", brush.ground);
  brush.glows = given.Yes("glows", brush.glows);
  return brush;
}

void Modeller::Box(Attributes& given, const Brush& brush) {
  Vec3 size = given.Triple("size", {1, 1, 1});
  float top = given.Number("top", 1);
  float x = size.x / 2, z = size.z / 2;
  Vec3 a{-x, 0, -z}, b{x, 0, -z}, c{x, 0, z}, d{-x, 0, z};
  auto above = [&](Vec3 corner) { return Vec3{corner.x * top, size.y, corner.z * top}; };
  Colour colour = Pick(brush);
  AddQuad(brush, colour, a, above(a), above(b), b);
  AddQuad(brush, colour, b, above(b), above(c), c);
  AddQuad(brush, colour, c, above(c), above(d), d);
  AddQuad(brush, colour, d, above(d), above(a), a);
  AddQuad(brush, colour, above(a), above(d), above(c), above(b));
  AddQuad(brush, colour, a, b, c, d);
}

void Modeller::Prism(Attributes& given, const Brush& brush) {
  float radius = given.Number("radius", 0.5f);
  float height = given.Number("height", 1);
  float top = given.Number("top", radius);
  Brush one = brush;
  one.colours = {Pick(brush)};
  AddTurned(one, {{0, 0}, {radius, 0}, {top, height}, {0, height}}, int(given.Number("sides", 6)));
}

void Modeller::Lathe(Attributes& given, const Brush& brush) {
  auto numbers = given.Numbers("points", 4, 80);
  if (numbers.size() % 2) given.Refuse("points", given.Text("points"));
  std::vector<Vec2> outline;
  for (size_t i = 0; i + 1 < numbers.size(); i += 2)
    outline.push_back({numbers[i], numbers[i + 1]});
  AddTurned(brush, outline, int(given.Number("sides", 8)));
}

void Modeller::AddTurned(const Brush& brush, const std::vector<Vec2>& outline, int sides) {
  sides = std::clamp(sides, 3, 64);
  auto corner = [&](size_t ring, int side) {
    float angle = 2 * pi * float(side % sides) / float(sides);
    return Vec3{outline[ring].x * std::cos(angle), outline[ring].y,
                outline[ring].x * std::sin(angle)};
  };
  if (outline.size() < 2) return;
  size_t sections = outline.size() - 1;
  for (size_t ring = 0; ring < sections; ring++) {
    Colour colour = brush.colours[ring * brush.colours.size() / sections];
    for (int side = 0; side < sides; side++)
      AddQuad(brush, colour, corner(ring, side), corner(ring + 1, side), corner(ring + 1, side + 1),
              corner(ring, side + 1));
  }
}

void Modeller::Plate(Attributes& given, const Brush& brush) {
  auto numbers = given.Numbers("points", 6, 80);
  if (numbers.size() % 2) given.Refuse("points", given.Text("points"));
  auto corner = [&](size_t i) { return Vec3{numbers[2 * i], numbers[2 * i + 1], 0}; };
  Colour colour = Pick(brush);
  for (size_t i = 1; i + 1 < numbers.size() / 2; i++)
    AddTriangle(brush, colour, corner(0), corner(i), corner(i + 1), true);
}

void Modeller::Strip(Attributes& given, const Brush& brush) {
  auto numbers = given.Numbers("points", 6, 120);
  if (numbers.size() % 2) given.Refuse("points", given.Text("points"));
  auto corner = [&](size_t i) { return Vec3{numbers[2 * i], numbers[2 * i + 1], 0}; };
  for (size_t i = 0; i + 2 < numbers.size() / 2; i++)
    AddTriangle(brush, brush.colours[i % brush.colours.size()], corner(i), corner(i + 1),
                corner(i + 2), true);
}

void Modeller::Hull(Attributes& given, const Brush& brush) {
  auto numbers = given.Numbers("rings", 8, 400);
  auto edges = given.Numbers("rows", 0, 12);
  std::string faces = given.Text("faces", "a");
  if (numbers.size() % 4 || numbers.empty() || faces.empty())
    return given.Refuse("rings", given.Text("rings"));
  edges.insert(edges.begin(), 0);
  edges.push_back(1);
  const size_t rows = edges.size() - 1, sections = numbers.size() / 4 - 1;
  std::erase(faces, ' ');

  auto corner = [&](size_t ring, size_t edge, float side) {
    const float* of = &numbers[4 * ring];  // x, high, low, width
    float down = edges[edge];
    return Vec3{of[0], Mix(of[1], of[2], down), side * of[3] * std::sqrt(down * (1 - down))};
  };
  Brush one = brush, other = brush;
  one.vary = other.vary = 0;  // both sides are alike
  other.pose = brush.pose * Pose::Of({}, {}, {1, 1, -1});
  size_t next = 0;
  auto face = [&](Vec3 a, Vec3 b, Vec3 c) {
    size_t letter = size_t(faces[next++ % faces.size()] - 'a');
    Colour colour = Vary(brush, brush.colours[letter % brush.colours.size()]);
    AddTriangle(one, colour, a, b, c);
    AddTriangle(other, colour, a, b, c);
  };
  for (size_t i = 0; i < sections; i++)
    for (size_t row = 0; row < rows; row++) {
      Vec3 a = corner(i, row, 1), b = corner(i, row + 1, 1), c = corner(i + 1, row + 1, 1),
           d = corner(i + 1, row, 1);
      if ((i + row) % 2) {
        face(a, b, d);
        face(b, c, d);
      } else {
        face(a, b, c);
        face(a, c, d);
      }
    }
}

void Modeller::Thread(Attributes& given, const Brush& brush) {
  constexpr int pieces = 12;
  Vec3 to = given.Triple("to");
  float sag = given.Number("sag", 0);
  Vec3 across = Normal(Cross(to, {0, 1, 0}));
  if (across == Vec3{}) across = {1, 0, 0};
  across = across * (given.Number("width", 0.004f) / 2);
  Colour colour = Pick(brush);
  auto middle = [&](int piece) {
    float part = float(piece) / pieces;
    return to * part + Vec3{0, -4 * sag * part * (1 - part), 0};
  };
  for (int piece = 0; piece < pieces; piece++) {
    Vec3 from = middle(piece), end = middle(piece + 1);
    AddTriangle(brush, colour, from - across, end - across, end + across, true);
    AddTriangle(brush, colour, from - across, end + across, from + across, true);
  }
}

void Modeller::Hills(Attributes& given, const Brush& brush) {
  Vec3 size = given.Triple("size", {100, 10, 40});
  if (size.x <= 0 || size.y <= 0 || size.z <= 0) return given.Refuse("size", given.Text("size"));
  Vec2 cells = given.Pair("cells", {16, 6});
  float rough = given.Number("rough", 0.4f);
  int seed = int(given.Number("seed", 1));
  int columns = std::clamp(int(cells.x), 2, 200), rows = std::clamp(int(cells.y), 2, 200);
  chance_.Seed(seed);

  std::vector<Vec3> points;
  for (int row = 0; row <= rows; row++)
    for (int column = 0; column <= columns; column++) {
      bool edge = row == 0 || row == rows || column == 0 || column == columns;
      float shift = edge ? 0 : 0.3f;  // an even grid would look woven
      float x = (float(column) + chance_.Between(-shift, shift)) * 2 / float(columns) - 1;
      float z = (float(row) + chance_.Between(-shift, shift)) * 2 / float(rows) - 1;
      float dome = (1 - x * x * x * x) * (1 - z * z);
      float across = x * size.x / size.z;
      float uneven =
          Bumps(across * 2, z * 2, seed) * 0.65f + Bumps(across * 5, z * 5, seed + 1) * 0.35f;
      float height = dome * (1 + rough * uneven) / (1 + rough * 0.5f);
      points.push_back({x * size.x / 2, height * size.y - 0.03f * size.y, z * size.z / 2});
    }

  Brush land = brush;
  land.ground = true;
  auto face = [&](Vec3 a, Vec3 b, Vec3 c) {
    float height = std::clamp((a.y + b.y + c.y) / 3 / size.y, 0.0f, 0.999f);
    AddTriangle(land, land.colours[size_t(height * float(land.colours.size()))], a, b, c);
  };
  for (int row = 0; row < rows; row++)
    for (int column = 0; column < columns; column++) {
      size_t near = size_t(row * (columns + 1) + column), far = near + size_t(columns) + 1;
      Vec3 a = points[near], b = points[far], c = points[far + 1], d = points[near + 1];
      if ((row + column) % 2) {
        face(a, b, c);
        face(a, c, d);
      } else {
        face(a, b, d);
        face(b, c, d);
      }
    }
}

void Modeller::Part(Attributes& given, const Brush& brush) {
  AddContent(given, Source(given).get(), brush);
}

void Modeller::Row(Attributes& given, const Brush& brush) {
  int count = std::clamp(int(given.Number("count", 2)), 0, 1000);
  Vec3 step = given.Triple("step", {1, 0, 0});
  auto source = Source(given);
  Brush next = brush;
  for (int i = 0; i < count; i++) {
    next.pose.at = brush.pose.Point(step * float(i));
    AddContent(given, source.get(), next);
  }
}

void Modeller::Scatter(Attributes& given, const Brush& brush) {
  constexpr int tries = 30;  // for each
  int count = std::clamp(int(given.Number("count", 10)), 0, 5000);
  Vec2 area = given.Pair("area", {10, 10});
  Vec2 size = given.Pair("size", {1, 1});
  float apart = given.Number("apart", 0);
  chance_.Seed(int(given.Number("seed", 1)));
  auto source = Source(given);

  std::vector<Vec3> taken;
  for (int left = count * tries; left > 0 && int(taken.size()) < count; left--) {
    Vec3 place = brush.pose.Point(
        {chance_.Between(-area.x, area.x) / 2, 0, chance_.Between(-area.y, area.y) / 2});
    Vec3 turn{0, chance_.Between(0, 360), 0};
    float scale = chance_.Between(size.x, size.y);
    if (!DropToGround(place) || place.y < brush.pose.at.y) continue;
    if (std::any_of(taken.begin(), taken.end(),
                    [&](Vec3 other) { return Length(place - other) < apart; }))
      continue;
    taken.push_back(place);
    Brush one = brush;
    one.pose.at = place;
    one.pose = one.pose * Pose::Of({}, turn, {scale, scale, scale});
    AddContent(given, source.get(), one);
  }
}

// What another file has to offer; none where the element names no file.
std::shared_ptr<const Mesh> Modeller::Source(Attributes& given) {
  std::string name = given.Text("of");
  if (name.empty()) return nullptr;
  const LayoutFile* file = TheEngine().layouts.Open(name);
  pugi::xml_node model;
  if (file) model = file->document.document_element();
  if (file && std::string_view(model.name()) == "model" && depth_ < deepest_part)
    return SharedMesh(*file, model, depth_ + 1);
  if (file) given.Refuse("of", name);
  auto box = std::make_shared<Mesh>();
  Brush pink;
  pink.colours = {placeholder_pink};
  Modeller(*box, file_, depth_).AddTurned(pink, {{0, 0}, {0.5f, 0}, {0.5f, 1}, {0, 1}}, 4);
  return box;
}

void Modeller::AddContent(Attributes& given, const Mesh* source, const Brush& brush) {
  AddShapes(given.Element(), brush);
  if (source) Copy(*source, brush);
}

void Modeller::Copy(const Mesh& part, const Brush& brush) {
  float share = chance_.Between(-brush.vary, brush.vary);
  uint32_t first = uint32_t(mesh_.points.size());
  for (Vec3 point : part.points) mesh_.points.push_back(brush.pose.Point(point));
  for (Mesh::Face face : part.faces) {
    for (uint32_t& corner : face.corners) corner += first;
    face.colour = Lighten(face.colour, share);
    mesh_.faces.push_back(face);
  }
}

uint32_t Modeller::Corner(Vec3 point) {
  auto [corner, added] =
      corners_.try_emplace({point.x, point.y, point.z}, uint32_t(mesh_.points.size()));
  if (added) mesh_.points.push_back(point);
  return corner->second;
}

void Modeller::AddTriangle(const Brush& brush, Colour colour, Vec3 a, Vec3 b, Vec3 c, bool both) {
  if (a == b || b == c || c == a) return;  // where a turned shape ends in a point
  uint32_t first = Corner(brush.pose.Point(a)), second = Corner(brush.pose.Point(b)),
           third = Corner(brush.pose.Point(c));
  const Pose& pose = brush.pose;
  if (Dot(pose.right, Cross(pose.up, pose.forward)) < 0) std::swap(second, third);  // mirrored
  mesh_.faces.push_back(
      {{first, second, third}, Vary(brush, colour), brush.ground, both, brush.glows});
}

void Modeller::AddQuad(const Brush& brush, Colour colour, Vec3 a, Vec3 b, Vec3 c, Vec3 d) {
  Brush even = brush;
  even.vary = 0;
  colour = Vary(brush, colour);
  AddTriangle(even, colour, a, b, c);
  AddTriangle(even, colour, a, c, d);
}

Colour Modeller::Pick(const Brush& brush) {
  if (brush.colours.size() == 1) return brush.colours[0];
  auto count = float(brush.colours.size());
  return brush.colours[size_t(chance_.Between(0, count - 0.001f))];
}

Colour Modeller::Vary(const Brush& brush, Colour colour) {
  return brush.vary == 0 ? colour : Lighten(colour, chance_.Between(-brush.vary, brush.vary));
}

// Takes a place to the highest ground there. False where there is ground, but none at that place.
bool Modeller::DropToGround(Vec3& place) const {
  bool some = false, found = false;
  for (const Mesh::Face& face : mesh_.faces) {
    if (!face.ground) continue;
    some = true;
    Vec3 a = mesh_.points[face.corners[0]];
    Vec3 b = mesh_.points[face.corners[1]] - a, c = mesh_.points[face.corners[2]] - a;
    Vec3 at = place - a;
    float area = b.x * c.z - b.z * c.x;
    if (area == 0) continue;
    float along_b = (at.x * c.z - at.z * c.x) / area, along_c = (b.x * at.z - b.z * at.x) / area;
    if (along_b < 0 || along_c < 0 || along_b + along_c > 1) continue;
    float height = a.y + b.y * along_b + c.y * along_c;
    if (!found || height > place.y) place.y = height;
    found = true;
  }
  return found || !some;
}

std::shared_ptr<const Mesh> SharedMesh(const LayoutFile& file, pugi::xml_node model, int depth) {
  static std::unordered_map<const void*, std::shared_ptr<const Mesh>> meshes;
  auto& shared = meshes[model.internal_object()];
  if (shared) return shared;
  auto mesh = std::make_shared<Mesh>();
  Modeller(*mesh, file, depth).AddShapes(model, {});
  mesh->Measure();
  return meshes[model.internal_object()] = mesh;
}

}  // namespace

std::shared_ptr<const Mesh> MakeMesh(const LayoutFile& file, pugi::xml_node model) {
  return SharedMesh(file, model, 0);
}

std::span<const char* const> ShapeNames() {
  static const auto names = [] {
    std::vector<const char*> all;
    for (const auto& shape : Modeller::shapes) all.push_back(shape.name);
    return all;
  }();
  return names;
}
