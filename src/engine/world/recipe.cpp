/*
 * Builds meshes from the shape elements of layout files. SharedMesh makes one mesh for a model
 * element and keeps it; a Modeller walks the children, finds each one's shape by name, has Take
 * lay the element's attributes over the brush it inherits, and calls the shape's method. Those
 * methods work in the brush's own space and end in AddTriangle, which moves the corners by the
 * pose, or in Copy, which brings in another file's finished mesh. Part, row and scatter pass their
 * brush on to the elements within. Chance starts from fixed seeds, so the same elements give the
 * same mesh.
 */
#include "engine/world/recipe.hpp"

#include <algorithm>
#include <array>
#include <cmath>
#include <functional>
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

// It also ends files that name each other in a circle: at this depth Source gives a placeholder
// instead.
constexpr int deepest_part = 12;  // of files that take parts from each other
constexpr float slender = 5;      // times as long as wide: such things must not vanish far away
constexpr Colour placeholder_pink = Colour::Hex(0xFF3FA4);

// Chance that gives every player the same landscape.
class Chance {
 public:
  // The 1 keeps the state from being 0, where the shifts in Between would stay for ever; seed 0
  // gives state 1.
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

// Between -1 and 1, always the same for the same numbers.
float Uneven(int i, int j, int seed) {
  uint32_t hash = uint32_t(i) * 374761393u + uint32_t(j) * 668265263u + uint32_t(seed) * 974711u;
  hash = (hash ^ (hash >> 13)) * 1274126177u;
  // 16 bits of the hash: 0 gives -1, 32768 gives 0 and 65535 gives almost 1.
  return float((hash ^ (hash >> 16)) & 0xFFFF) / 32768 - 1;
}

// Smooth bumps between -1 and 1, one to a unit.
float Bumps(float x, float z, int seed) {
  auto corner = [seed](int i, int j) { return Uneven(i, j, seed); };
  // Flat at both ends, so that neighbouring squares join without a crease: 0.25 becomes 0.156, 0.5
  // stays.
  auto smooth = [](float part) { return part * part * (3 - 2 * part); };
  // A plain cast would round -0.5 up to 0 and give the squares on both sides of 0 the same
  // corners.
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
  std::vector<Colour> tints{{}};  // of what comes from other files
  float vary = 0;
  bool ground = false;
  bool floor = false;
  bool glows = false;
};

std::shared_ptr<const Mesh> SharedMesh(const LayoutFile& file, pugi::xml_node model, int depth);

// Makes the content of one mesh. Mesh and file are borrowed. Corners and chance carry on from
// shape to shape, so a change to one element can alter the colours of those after it.
class Modeller {
 public:
  Modeller(Mesh& mesh, const LayoutFile& file, int depth)
      : mesh_(mesh), file_(file), depth_(depth) {}
  void AddShapes(pugi::xml_node holder, const Brush& brush);

  struct Shape {
    const char* name;
    void (Modeller::*make)(Attributes& given, const Brush& brush);
  };
  static const std::array<Shape, 12> shapes;

 private:
  void Box(Attributes& given, const Brush& brush);
  void Prism(Attributes& given, const Brush& brush);
  void Lathe(Attributes& given, const Brush& brush);
  void Plate(Attributes& given, const Brush& brush);
  void Strip(Attributes& given, const Brush& brush);
  void Hull(Attributes& given, const Brush& brush);
  void Thread(Attributes& given, const Brush& brush);
  void Hills(Attributes& given, const Brush& brush);
  void Ridge(Attributes& given, const Brush& brush);
  void Part(Attributes& given, const Brush& brush);
  void Row(Attributes& given, const Brush& brush);
  void Scatter(Attributes& given, const Brush& brush);

  static Brush Take(Attributes& given, Brush brush);
  static std::vector<Colour> Colours(Attributes& given, const char* name);
  static std::vector<Vec2> Points(Attributes& given, size_t least);
  std::shared_ptr<const Mesh> Source(Attributes& given);
  void AddContent(Attributes& given, const Mesh* source, const Brush& brush);
  // Tells where a part of the land lies on the ground, from -1 to 1 along its ridge and across.
  using Ground = std::function<Vec2(float along, float across)>;
  void AddLand(Attributes& given, const Brush& brush, Vec3 size, const Ground& ground);
  void AddTurned(const Brush& brush, const std::vector<Vec2>& outline, int sides, float rough = 0,
                 float open = 0);
  void AddTriangle(const Brush& brush, Colour colour, Vec3 a, Vec3 b, Vec3 c, bool both = false);
  void AddQuad(const Brush& brush, Colour colour, Vec3 a, Vec3 b, Vec3 c, Vec3 d);
  void Copy(const Mesh& part, const Brush& brush);
  uint32_t Corner(Vec3 point);
  void MarkThin(size_t first, const Pose& pose, Vec3 on, Vec3 along);
  Colour Pick(const std::vector<Colour>& colours);
  Colour Vary(const Brush& brush, Colour colour);
  bool DropToGround(Vec3& place) const;

  Mesh& mesh_;
  const LayoutFile& file_;
  int depth_;
  Chance chance_;
  std::map<std::array<float, 3>, uint32_t> corners_;  // neighbouring faces share them
};

const std::array<Modeller::Shape, 12> Modeller::shapes{{
    {"box", &Modeller::Box},
    {"prism", &Modeller::Prism},
    {"lathe", &Modeller::Lathe},
    {"plate", &Modeller::Plate},
    {"strip", &Modeller::Strip},
    {"hull", &Modeller::Hull},
    {"thread", &Modeller::Thread},
    {"hills", &Modeller::Hills},
    {"ridge", &Modeller::Ridge},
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

// Takes the inherited brush by value, so nothing that an element sets reaches its siblings. What
// it leaves out stays as inherited; the pose is added to the outer one, while colours replace the
// outer ones.
Brush Modeller::Take(Attributes& given, Brush brush) {
  Vec3 scale = given.Has("scale") ? given.Scale() : Vec3{1, 1, 1};
  brush.pose = brush.pose * Pose::Of(given.Triple("at"), given.Triple("turn"), scale);
  if (given.Has("colour")) brush.colours = Colours(given, "colour");
  if (given.Has("tint")) brush.tints = Colours(given, "tint");
  brush.vary = given.Number("vary", brush.vary);
  brush.ground = given.Yes("ground", brush.ground);
  brush.floor = given.Yes("floor", brush.floor);
  brush.glows = given.Yes("glows", brush.glows);
  return brush;
}

std::vector<Colour> Modeller::Colours(Attributes& given, const char* name) {
  std::vector<Colour> colours;
  std::string text = given.Text(name);
  for (std::string_view piece : Text::Split(text, ' ')) {
    Colour colour = placeholder_pink;
    if (piece.empty()) continue;
    if (!ReadColour(piece, colour)) given.Refuse(name, piece);
    colours.push_back(colour);
  }
  // Never empty, since the shapes pick by modulo or by share of the list's length.
  if (colours.empty()) colours.push_back(placeholder_pink);
  return colours;
}

void Modeller::Box(Attributes& given, const Brush& brush) {
  Vec3 size = given.Triple("size", {1, 1, 1});
  float top = given.Number("top", 1);
  float x = size.x / 2, z = size.z / 2;
  Vec3 a{-x, 0, -z}, b{x, 0, -z}, c{x, 0, z}, d{-x, 0, z};
  // The base lies at y 0. With size 2, 1, 2 and top 0.5 the lower corners lie at 1 from the middle
  // and the upper ones at 0.5. With top 0 it is a pyramid, and AddTriangle leaves out the faces
  // that shrink to nothing.
  auto above = [&](Vec3 corner) { return Vec3{corner.x * top, size.y, corner.z * top}; };
  Colour colour = Pick(brush.colours);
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
  // AddTurned spreads a list of colours over the rings, so one is chosen here for bottom, side and
  // lid.
  one.colours = {Pick(brush.colours)};
  AddTurned(one, {{0, 0}, {radius, 0}, {top, height}, {0, height}}, int(given.Number("sides", 6)));
}

void Modeller::Lathe(Attributes& given, const Brush& brush) {
  AddTurned(brush, Points(given, 2), int(given.Number("sides", 8)), given.Number("rough", 0),
            given.Number("open", 0) * pi / 180);
}

std::vector<Vec2> Modeller::Points(Attributes& given, size_t least) {
  auto numbers = given.Numbers("points", 2 * least, 120);
  if (numbers.size() % 2) given.Refuse("points", given.Text("points"));
  std::vector<Vec2> points;
  for (size_t i = 0; i + 1 < numbers.size(); i += 2) points.push_back({numbers[i], numbers[i + 1]});
  return points;
}

void Modeller::AddTurned(const Brush& brush, const std::vector<Vec2>& outline, int sides,
                         float rough, float open) {
  sides = std::clamp(sides, 3, 64);
  // The gap is centred towards -z: with open at half a turn, pi, the angles run from 0 to pi.
  const float first_angle = open > 0 ? (open - pi) / 2 : 0;
  auto corner = [&](size_t ring, int side) {
    // The last side of a closed shape is the first again, unevenness and all, so the seam closes.
    if (open <= 0) side %= sides;
    // Neighbouring quads each ask for the corner they share. Uneven depends on its numbers alone,
    // so they get the same point.
    auto uneven = [&](int seed) { return rough * Uneven(int(ring), side, seed); };
    // The first and last ring keep their height. For a ring between others at 0 and 2 space is 1,
    // so rough 0.2 moves a corner up or down by at most 0.2.
    bool end = ring == 0 || ring + 1 == outline.size();
    float space = end ? 0 : (outline[ring + 1].y - outline[ring - 1].y) / 2;
    float away = outline[ring].x * (1 + uneven(7));
    float angle = first_angle + (2 * pi - open) * (float(side) + uneven(5)) / float(sides);
    return Vec3{away * std::cos(angle), outline[ring].y + space * uneven(3),
                away * std::sin(angle)};
  };
  if (outline.size() < 2) return;
  size_t sections = outline.size() - 1, first = mesh_.points.size();
  for (size_t ring = 0; ring < sections; ring++) {
    // Two colours over four sections go 0, 0, 1, 1.
    Colour colour = brush.colours[ring * brush.colours.size() / sections];
    for (int side = 0; side < sides; side++)
      AddQuad(brush, colour, corner(ring, side), corner(ring + 1, side), corner(ring + 1, side + 1),
              corner(ring, side + 1));
  }
  float widest = 0;
  for (Vec2 point : outline) widest = std::max(widest, 2 * point.x);
  if (std::abs(outline.back().y - outline.front().y) > slender * widest)
    MarkThin(first, brush.pose, {}, {0, 1, 0});
}

// The points since the first one belong to something long and thin around this line.
void Modeller::MarkThin(size_t first, const Pose& pose, Vec3 on, Vec3 along) {
  // thin runs parallel to points, so corners made before get empty entries. Those that this shape
  // shares with an earlier one lie before first and keep theirs.
  mesh_.thin.resize(mesh_.points.size());
  Vec3 line = Normal(pose.Direction(along)), middle = pose.Point(on);
  for (size_t i = first; i < mesh_.points.size(); i++) {
    Vec3 away = mesh_.points[i] - middle;
    mesh_.thin[i] = {away - line * Dot(away, line), line};
  }
}

void Modeller::Plate(Attributes& given, const Brush& brush) {
  auto points = Points(given, 3);
  auto corner = [&](size_t i) { return Vec3{points[i].x, points[i].y, 0}; };
  Colour colour = Pick(brush.colours);
  size_t first = mesh_.points.size();
  // A fan around the first point, which fills the outline rightly only where that point sees all
  // the others.
  for (size_t i = 1; i + 1 < points.size(); i++)
    AddTriangle(brush, colour, corner(0), corner(i), corner(i + 1), true);

  Vec2 least = points[0], most = points[0];
  for (Vec2 point : points) {
    least = {std::min(least.x, point.x), std::min(least.y, point.y)};
    most = {std::max(most.x, point.x), std::max(most.y, point.y)};
  }
  Vec2 middle = (least + most) * 0.5f, size = most - least;
  if (size.y > slender * size.x) MarkThin(first, brush.pose, {middle.x, 0, 0}, {0, 1, 0});
  if (size.x > slender * size.y) MarkThin(first, brush.pose, {0, middle.y, 0}, {1, 0, 0});
}

void Modeller::Strip(Attributes& given, const Brush& brush) {
  auto points = Points(given, 3);
  auto corner = [&](size_t i) { return Vec3{points[i].x, points[i].y, 0}; };
  for (size_t i = 0; i + 2 < points.size(); i++)
    AddTriangle(brush, brush.colours[i % brush.colours.size()], corner(i), corner(i + 1),
                corner(i + 2), true);
}

void Modeller::Hull(Attributes& given, const Brush& brush) {
  auto numbers = given.Numbers("rings", 8, 400);
  auto edges = given.Numbers("rows", 0, 12);
  std::string faces = given.Text("faces", "a");
  if (numbers.size() % 4 || numbers.empty() || faces.empty())
    return given.Refuse("rings", given.Text("rings"));
  // The rows reach from the upper edge to the lower, so one given number, 0.5, makes two rows.
  edges.insert(edges.begin(), 0);
  edges.push_back(1);
  const size_t rows = edges.size() - 1, sections = numbers.size() / 4 - 1;
  std::erase(faces, ' ');

  auto corner = [&](size_t ring, size_t edge, float side) {
    const float* of = &numbers[4 * ring];  // x, high, low, width
    float down = edges[edge];
    // Half an ellipse: no width at the top and bottom, and half of of[3] in the middle, where the
    // root is 0.5. Width 2 puts both sides 1 from the centre.
    return Vec3{of[0], Mix(of[1], of[2], down), side * of[3] * std::sqrt(down * (1 - down))};
  };
  Brush one = brush, other = brush;
  one.vary = other.vary = 0;  // both sides are alike
  // This pose mirrors the other side; AddTriangle notices and turns the corners' order round.
  other.pose = brush.pose * Pose::Of({}, {}, {1, 1, -1});
  size_t next = 0;
  auto face = [&](Vec3 a, Vec3 b, Vec3 c) {
    // Letters name colours, a for the first, and start over when they run out: with ab the faces
    // take turns.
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
  Vec3 to = given.Triple("to");
  float sag = given.Number("sag", 0);
  const int pieces = sag == 0 ? 1 : 12;
  Vec3 across = Normal(Cross(to, {0, 1, 0}));
  // A thread that runs straight up or down has no across of its own, so x serves.
  if (across == Vec3{}) across = {1, 0, 0};
  across = across * (given.Number("width", 0.004f) / 2);
  Colour colour = Pick(brush.colours);
  auto middle = [&](int piece) {
    float part = float(piece) / float(pieces);
    // A parabola that hangs lowest below the straight line at the middle: 4 * 0.5 * 0.5 is 1, so
    // there it hangs by sag exactly.
    return to * part + Vec3{0, -4 * sag * part * (1 - part), 0};
  };
  for (int piece = 0; piece < pieces; piece++) {
    Vec3 from = middle(piece), end = middle(piece + 1);
    size_t first = mesh_.points.size();
    AddTriangle(brush, colour, from - across, end - across, end + across, true);
    AddTriangle(brush, colour, from - across, end + across, from + across, true);
    MarkThin(first, brush.pose, from, end - from);
  }
}

void Modeller::Hills(Attributes& given, const Brush& brush) {
  Vec3 size = given.Triple("size", {100, 10, 40});
  AddLand(given, brush, size, [size](float along, float across) {
    return Vec2{along * size.x / 2, across * size.z / 2};
  });
}

void Modeller::Ridge(Attributes& given, const Brush& brush) {
  auto line = Points(given, 2);
  if (line.size() < 2) return;
  Vec2 size = given.Pair("size", {10, 40});
  // Measured straight from point to point, since AddLand needs it only to space its bumps and to
  // refuse an empty size.
  float length = 0;
  for (size_t i = 1; i < line.size(); i++) {
    Vec2 way = line[i] - line[i - 1];
    length += std::hypot(way.x, way.y);
  }
  AddLand(given, brush, {length, size.x, size.y}, [&](float along, float across) {
    float at = std::clamp((along + 1) / 2, 0.0f, 1.0f) * float(line.size() - 1);
    // The last point belongs to the section before it: with 3 points at is 2 there, begin 1 and
    // part 1.
    size_t begin = std::min(size_t(at), line.size() - 2);
    float part = at - float(begin);
    // A smooth curve through the points: each is passed in the direction from the one before to
    // the one after it.
    Vec2 a = line[begin], b = line[begin + 1];
    Vec2 leave = (b - line[begin ? begin - 1 : 0]) * (begin ? 0.5f : 1);
    bool last = begin + 2 == line.size();
    Vec2 arrive = (line[last ? begin + 1 : begin + 2] - a) * (last ? 1 : 0.5f);
    Vec2 turn = a - b;
    // The cubic starts at a; at part 1 leave and arrive cancel out and a - turn is left, which is
    // b.
    Vec2 square = turn * -3 - leave * 2 - arrive, cube = turn * 2 + leave + arrive;
    Vec2 place = a + (leave + (square + cube * part) * part) * part;
    Vec2 way = leave + (square * 2 + cube * (3 * part)) * part;
    // way is the curve's slope, so turning it by 90 degrees points aside. The least length avoids
    // a division by 0 where points coincide.
    float aside = across * size.y / 2 / std::max(std::hypot(way.x, way.y), 0.001f);
    return place + Vec2{-way.y, way.x} * aside;
  });
}

void Modeller::AddLand(Attributes& given, const Brush& brush, Vec3 size, const Ground& ground) {
  if (size.x <= 0 || size.y <= 0 || size.z <= 0) return given.Refuse("size", given.Text("size"));
  Vec2 cells = given.Pair("cells", {16, 6});
  float rough = given.Number("rough", 0.4f);
  float steep = given.Number("steep", 1);
  int seed = int(given.Number("seed", 1));
  int columns = std::clamp(int(cells.x), 2, 200), rows = std::clamp(int(cells.y), 2, 200);
  chance_.Seed(seed);

  std::vector<Vec3> points;
  for (int row = 0; row <= rows; row++)
    for (int column = 0; column <= columns; column++) {
      bool edge = row == 0 || row == rows || column == 0 || column == columns;
      // Edges stay straight. Inside, the shift is less than half a cell, so that neighbours can't
      // change places.
      float shift = edge ? 0 : 0.3f;  // an even grid would look woven
      float x = (float(column) + chance_.Between(-shift, shift)) * 2 / float(columns) - 1;
      float z = (float(row) + chance_.Between(-shift, shift)) * 2 / float(rows) - 1;
      // 0 along all four edges. A steep above 1 cuts the top flat: at x 0, z 0.5 and steep 2 it is
      // 0.75 * 2, cut to 1.
      float dome = std::min((1 - x * x * x * x) * (1 - z * z) * steep, 1.0f);
      // x counted in half depths instead of half widths, so the bumps are as wide as they are
      // deep.
      float across = x * size.x / size.z;
      float uneven =
          Bumps(across * 2, z * 2, seed) * 0.65f + Bumps(across * 5, z * 5, seed + 1) * 0.35f;
      float height = dome * (1 + rough * uneven) / (1 + rough * 0.5f);
      Vec2 place = ground(x, z);
      // The rim sinks by 3 hundredths of the height, below flat ground at 0: land 10 high has its
      // edges at -0.3.
      points.push_back({place.x, height * size.y - 0.03f * size.y, place.y});
    }

  Brush land = brush;
  // Marks the faces for DropToGround, so that a later scatter stands on them.
  land.ground = !brush.floor;
  auto face = [&](Vec3 a, Vec3 b, Vec3 c) {
    // Three colours change at a third and two thirds of the height; staying under 1 keeps the
    // index inside the list.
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
  float grow = given.Number("grow", 1);
  Pose step = Pose::Of(given.Triple("step", {1, 0, 0}), given.Triple("bend"), {grow, grow, grow});
  auto source = Source(given);
  Brush next = brush;
  for (int i = 0; i < count; i++) {
    AddContent(given, source.get(), next);
    // Each step is taken in the pose of the copy before, so turns and sizes add up: steps of 1
    // with grow 0.5 land at 0, 1, 1.5 and 1.75.
    next.pose = next.pose * step;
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
  // The tries are shared by all: 10 copies have 300, and a crowded area ends up with fewer copies
  // rather than an endless search.
  for (int left = count * tries; left > 0 && int(taken.size()) < count; left--) {
    Vec3 place = brush.pose.Point(
        {chance_.Between(-area.x, area.x) / 2, 0, chance_.Between(-area.y, area.y) / 2});
    Vec3 turn{0, chance_.Between(0, 360), 0};
    float scale = chance_.Between(size.x, size.y);
    // Places lower than the scatter itself, such as the sunken rim of land, are passed over.
    if (!DropToGround(place) || place.y < brush.pose.at.y) continue;
    if (std::any_of(taken.begin(), taken.end(),
                    [&](Vec3 other) { return Length(place - other) < apart; }))
      continue;
    taken.push_back(place);
    Brush one = brush;
    one.pose.at = place;
    one.pose = one.pose * Pose::Of({}, turn, {scale, scale, scale});
    // What is added may be ground itself, and then later copies can stand on it.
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
  // A Modeller of its own, as the indices in corners_ fit just one mesh.
  Modeller(*box, file_, depth_).AddTurned(pink, {{0, 0}, {0.5f, 0}, {0.5f, 1}, {0, 1}}, 4);
  return box;
}

void Modeller::AddContent(Attributes& given, const Mesh* source, const Brush& brush) {
  AddShapes(given.Element(), brush);
  if (source) Copy(*source, brush);
}

void Modeller::Copy(const Mesh& part, const Brush& brush) {
  // Drawn once for the whole copy, so its faces keep their contrast to each other.
  float share = chance_.Between(-brush.vary, brush.vary);
  Colour tint = Pick(brush.tints);
  // The points go in as a block, not through Corner, so that adding first to the old indices is
  // enough. Later shapes don't join onto them.
  uint32_t first = uint32_t(mesh_.points.size());
  for (Vec3 point : part.points) mesh_.points.push_back(brush.pose.Point(point));
  if (!part.thin.empty()) mesh_.thin.resize(first);
  for (auto [aside, along] : part.thin)
    mesh_.thin.push_back({brush.pose.Direction(aside), Normal(brush.pose.Direction(along))});
  for (Mesh::Face face : part.faces) {
    for (uint32_t& corner : face.corners) corner += first;
    // Tint colours the grey faces alone; others keep their own.
    bool grey = face.colour.r == face.colour.g && face.colour.g == face.colour.b;
    face.colour = Lighten(grey ? face.colour * tint : face.colour, share);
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
  // Swapping two corners undoes a mirrored pose's turn, so the outer side stays outside.
  if (Dot(pose.right, Cross(pose.up, pose.forward)) < 0) std::swap(second, third);  // mirrored
  mesh_.faces.push_back({.corners = {first, second, third},
                         .colour = Vary(brush, colour),
                         .ground = brush.ground,
                         .floor = brush.floor,
                         .both_sides = both,
                         .glows = brush.glows});
}

void Modeller::AddQuad(const Brush& brush, Colour colour, Vec3 a, Vec3 b, Vec3 c, Vec3 d) {
  Brush even = brush;
  even.vary = 0;
  // Varied once for both halves, or the diagonal would show.
  colour = Vary(brush, colour);
  AddTriangle(even, colour, a, b, c);
  AddTriangle(even, colour, a, c, d);
}

Colour Modeller::Pick(const std::vector<Colour>& colours) {
  if (colours.size() == 1) return colours[0];
  // The small amount taken off keeps the index below the size: three colours give at most 2.
  return colours[size_t(chance_.Between(0, float(colours.size()) - 0.001f))];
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
    // Twice the face's area seen from above; 0 for an upright one, which has no single height at a
    // place.
    float area = b.x * c.z - b.z * c.x;
    if (area == 0) continue;
    // Shares of the two edges that lead to the place. With a at 0, b (1, 4, 0), c (0, 0, 1) and
    // the place at x 0.5, z 0.25 they are 0.5 and 0.25, and the height is 4 * 0.5 = 2.
    float along_b = (at.x * c.z - at.z * c.x) / area, along_c = (b.x * at.z - b.z * at.x) / area;
    if (along_b < 0 || along_c < 0 || along_b + along_c > 1) continue;
    float height = a.y + b.y * along_b + c.y * along_c;
    if (!found || height > place.y) place.y = height;
    found = true;
  }
  // With no ground at all the place stays as it is and counts.
  return found || !some;
}

std::shared_ptr<const Mesh> SharedMesh(const LayoutFile& file, pugi::xml_node model, int depth) {
  static std::unordered_map<const void*, std::shared_ptr<const Mesh>> meshes;
  // The entry stays empty while its mesh is built, so files in a circle don't find it and go on
  // until deepest_part.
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
  // Static, since the span handed out only points into this list.
  static const auto names = [] {
    std::vector<const char*> all;
    for (const auto& shape : Modeller::shapes) all.push_back(shape.name);
    return all;
  }();
  return names;
}
