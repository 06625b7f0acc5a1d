/*
 * Turns meshes, lines, specks and flat pieces into coloured 2D triangles and paints them from far
 * to near, as there is no depth buffer. Begin comes first: it sets the lens, mood and borders and
 * empties the lists. The Add methods then shade each face, cut it at the borders and hand it to
 * Push, and Draw sorts and paints what has gathered. DrawSky paints over the whole background and
 * so belongs before Draw.
 */
#include "engine/world/world_view.hpp"

#include <algorithm>
#include <cmath>

namespace {

constexpr float nearest = 0.1f;      // metres
constexpr float drawn_first = 1e9f;  // the distance given to floors

Vec3 Times(Vec3 a, Vec3 b) {
  return {a.x * b.x, a.y * b.y, a.z * b.z};
}

SDL_Color ToSdl(Colour colour) {
  return {colour.r, colour.g, colour.b, colour.a};
}

float SquareLength(SDL_FPoint a, SDL_FPoint b) {
  return (a.x - b.x) * (a.x - b.x) + (a.y - b.y) * (a.y - b.y);
}

// Whether a triangle is longer than some pixels, but not even one wide. Turns it so that its
// longest side lies between the last two corners.
bool IsThin(SDL_FPoint& a, SDL_FPoint& b, SDL_FPoint& c) {
  float area = (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
  float ab = SquareLength(a, b), bc = SquareLength(b, c), ca = SquareLength(c, a);
  float longest = std::max({ab, bc, ca});
  // The area here is twice the triangle's, thus its longest side times the height upon it;
  // comparing squares tests that height against one pixel. 36 stands for a side of 6 pixels. A
  // side of 10 with a height of 0.5 gives 25 against 100: thin.
  if (longest < 36 || area * area > longest) return false;
  if (longest == ab) std::swap(a, c);
  if (longest == ca) std::swap(a, b);
  return true;
}

}  // namespace

void WorldView::Begin(const Lens& lens, const Mood& mood, Vec3 light, std::optional<float> floor) {
  lens_ = lens;
  mood_ = mood;
  light_ = Normal(light);
  triangles_.clear();
  order_.clear();

  // How many pixels one metre covers at a depth of one metre. A picture 720 high with an angle of
  // 90 degrees gives 360.
  zoom_ = float(lens.picture.h) / 2 / std::tan(lens.angle * pi / 360);
  // A little wider than the picture, so that no cut shows.
  float x = (float(lens.picture.w) / 2 + 2) / zoom_, y = (float(lens.picture.h) / 2 + 2) / zoom_;
  borders_[0] = {{0, 0, 1}, -nearest};
  borders_[1] = {Normal({1, 0, x})};
  borders_[2] = {Normal({-1, 0, x})};
  borders_[3] = {Normal({0, 1, y})};
  borders_[4] = {Normal({0, -1, y})};
  border_count_ = 5;
  over_water_ = floor && lens.pose.at.y > *floor;
  if (!floor) return;
  const Pose& pose = lens.pose;
  // The upward parts of the camera's axes make this border measure height above the floor: with
  // the eye at 3 and the floor at 1, a point 2 below the eye gives 0.
  borders_[floor_border] = {{pose.right.y, pose.up.y, pose.forward.y}, pose.at.y - *floor};
  border_count_ = 6;
}

Vec3 WorldView::Seen(Vec3 point) const {
  const Pose& pose = lens_.pose;
  Vec3 away = point - pose.at;
  return {Dot(away, pose.right), Dot(away, pose.up), Dot(away, pose.forward)};
}

Vec3 WorldView::ToPixel(Vec3 seen) const {
  const SDL_Rect& picture = lens_.picture;
  // Needs a depth other than zero, which the cut at the nearest border ensures for triangles. At
  // zoom 360, a point 1 to the right and 2 deep lands 180 pixels right of the middle.
  float scale = zoom_ / seen.z;
  return {float(picture.x) + float(picture.w) / 2 + seen.x * scale,
          float(picture.y) + float(picture.h) / 2 - seen.y * scale, seen.z};
}

Vec3 WorldView::Ray(float x, float y) const {
  const Pose& pose = lens_.pose;
  const SDL_Rect& picture = lens_.picture;
  return Normal(pose.right * (x - float(picture.x) - float(picture.w) / 2) +
                pose.up * (float(picture.y) + float(picture.h) / 2 - y) + pose.forward * zoom_);
}

uint32_t WorldView::Beyond(Vec3 seen) const {
  uint32_t outside = 0;
  for (int i = 0; i < border_count_; i++)
    if (borders_[i].Inside(seen) < 0) outside |= 1u << i;
  return outside;
}

void WorldView::Add(const Mesh& mesh, const Pose& pose, Colour tint, float haze) {
  // The longest axis tells how far the pose stretches the radius: 2 at scale 3 reaches 6. A mesh
  // goes when that whole sphere is beyond one border.
  float size = std::max({Length(pose.right), Length(pose.up), Length(pose.forward)});
  if (size == 0) return;
  Vec3 centre = Seen(pose.Point(mesh.centre));
  for (int i = 0; i < border_count_; i++)
    if (borders_[i].Inside(centre) < -mesh.radius * size) return;

  size_t count = mesh.points.size();
  placed_.resize(count);
  seen_.resize(count);
  outside_.resize(count);
  for (size_t i = 0; i < count; i++) {
    placed_[i] = pose.Point(mesh.points[i]);
    seen_[i] = Seen(placed_[i]);
    outside_[i] = Beyond(seen_[i]);
  }

  Vec3 tone = Tone(tint);
  // A mirroring pose reverses the winding of the corners; without the turn below, front faces
  // would be dropped instead of back ones.
  bool mirrored = Dot(pose.right, Cross(pose.up, pose.forward)) < 0;
  for (const Mesh::Face& face : mesh.faces) {
    auto [a, b, c] = face.corners;
    // A bit shared by all three puts the whole face beyond one border. Corners beyond different
    // borders may still leave a part in view.
    if (outside_[a] & outside_[b] & outside_[c]) continue;
    Vec3 normal = Cross(placed_[b] - placed_[a], placed_[c] - placed_[a]);
    if (mirrored) normal = normal * -1;
    if (!face.both_sides && Dot(normal, placed_[a] - Eye()) >= 0) continue;
    normal = Normal(normal);
    // A leaf is as bright as its brighter side: light shines through.
    if (face.both_sides && Dot(normal, light_) > 0) normal = normal * -1;
    Vec3 middle = (placed_[a] + placed_[b] + placed_[c]) * (1 / 3.0f);
    Vec3 lit = Times(Tone(face.colour), tone);
    if (!face.glows) lit = Times(lit, LightOn(normal));
    Colour colour = ToColour(ThroughAir(lit, middle, haze));
    colour.a = uint8_t(face.colour.a * tint.a / 255);
    Outline outline{{seen_[a], seen_[b], seen_[c]}, 3};
    Cut(outline, outside_[a] | outside_[b] | outside_[c]);
    Push(outline, colour, face.floor ? Layer::Floor : face.ground ? Layer::Ground : Layer::Things);
  }
}

void WorldView::AddLine(Vec3 from, Vec3 to, float width, Colour colour) {
  Vec3 across = Normal(Cross(to - from, from - Eye())) * (width / 2);
  Mesh line;
  line.points = {from - across, from + across, to + across, to - across};
  line.faces = {{.corners = {0, 1, 2}, .colour = colour, .both_sides = true},
                {.corners = {0, 2, 3}, .colour = colour, .both_sides = true}};
  // Has to come before Add, which tests centre and radius first. Add keeps no pointer to the mesh,
  // so a local one will do.
  line.Measure();
  Add(line, {});
}

void WorldView::AddSpeck(const Speck& speck) {
  // The corners lie 1 to either side, so half the size is the scale: 0.025 gives sides of 0.05.
  // The lens's own place is replaced below.
  Pose pose = lens_.pose * Pose::Of({}, {0, 0, speck.turn}, Vec3{1, 1, 1} * (speck.size / 2));
  Mesh square;
  square.points = {{-1, -1, 0}, {-1, 1, 0}, {1, 1, 0}, {1, -1, 0}};
  Mesh::Face half{
      .corners = {0, 1, 2}, .colour = speck.colour, .both_sides = true, .glows = speck.glows};
  square.faces = {half, half};
  square.faces[1].corners[1] = 2, square.faces[1].corners[2] = 3;
  square.Measure();
  pose.at = speck.at;
  Add(square, pose);
}

Vec3 WorldView::LightOn(Vec3 normal) const {
  // The light's vector is the way it travels, so a normal against it gives 1 and one along it 0.
  // The curve below flattens both ends: 0.25 becomes about 0.16.
  float lit = 0.5f - 0.5f * Dot(normal, light_);
  return Mix(mood_.shade, mood_.light, lit * lit * (3 - 2 * lit));
}

Vec3 WorldView::ThroughAir(Vec3 colour, Vec3 place, float haze) const {
  constexpr float mist_height = 14, mist_reach = 160;  // metres
  Vec3 away = place - Eye();
  float distance = Length(away);
  float clear = std::exp(-distance / mood_.haze);
  // Mist gathers with distance and thins with height. At height 0 and 160 metres away, a mist of
  // 0.5 leaves about 0.68 of what was clear.
  if (mood_.mist > 0)
    clear *= 1 - mood_.mist * std::exp(-std::max(place.y, 0.0f) / mist_height) *
                     (1 - std::exp(-distance / mist_reach));
  // Blends towards the sky in the same direction, so that far things melt into what lies behind
  // them.
  return Mix(colour, mood_.Sky(Normal(away)), (1 - clear) * haze);
}

void WorldView::AddFlat(Vec3 a, Vec3 b, Vec3 c, Colour colour) {
  Outline outline{{Seen(a), Seen(b), Seen(c)}, 3};
  uint32_t outside[3];
  // Leaves out the floor's bit, so that a piece at the floor's own height isn't lost to rounding.
  for (int i = 0; i < 3; i++) outside[i] = Beyond(outline.corners[i]) & ~floor_bit;
  if (outside[0] & outside[1] & outside[2]) return;
  Cut(outline, outside[0] | outside[1] | outside[2]);
  Push(outline, colour, Layer::Floor);
}

// Leaves what lies inside of these borders.
void WorldView::Cut(Outline& outline, uint32_t borders) const {
  // Each round cuts what the one before it left. A cut adds at most one corner to a convex
  // outline, so six borders can make nine corners of three, and Outline needs room for them.
  for (int i = 0; i < border_count_ && outline.count; i++) {
    if (!(borders & (1u << i))) continue;
    Outline whole = outline;
    outline.count = 0;
    Vec3 last = whole.corners[whole.count - 1];
    float last_inside = borders_[i].Inside(last);
    for (int corner = 0; corner < whole.count; corner++) {
      Vec3 next = whole.corners[corner];
      float inside = borders_[i].Inside(next);
      // Always from the inside out: two faces that share an edge must cut it at the very same
      // point.
      if (inside < 0 && last_inside >= 0)
        outline.corners[outline.count++] = Mix(last, next, last_inside / (last_inside - inside));
      // The cut point goes in before the corner itself. With 1 at next and -3 at last, it lies a
      // quarter of the way from next.
      if (inside >= 0 && last_inside < 0)
        outline.corners[outline.count++] = Mix(next, last, inside / (inside - last_inside));
      if (inside >= 0) outline.corners[outline.count++] = next;
      last = next;
      last_inside = inside;
    }
  }
}

void WorldView::Push(const Outline& outline, Colour colour, Layer layer) {
  if (outline.count < 3) return;
  float sum = 0, furthest = 0;
  for (int i = 0; i < outline.count; i++) {
    sum += outline.corners[i].z;
    furthest = std::max(furthest, outline.corners[i].z);
  }
  float distance = sum / float(outline.count);
  // What stands on a piece of ground lies nearer than its far end.
  if (layer == Layer::Ground) distance = furthest;
  if (layer == Layer::Floor) distance = drawn_first;
  bool lines = lens_.lines && layer == Layer::Things;
  auto pixel = [&](int corner) {
    Vec3 at = ToPixel(outline.corners[corner]);
    return SDL_FPoint{at.x, at.y};
  };
  auto add = [&](SDL_FPoint a, SDL_FPoint b, SDL_FPoint c) {
    // Takes the index before the triangle is added, so these two lines can't change places.
    order_.emplace_back(distance, uint32_t(triangles_.size()));
    triangles_.push_back({{a, b, c}, ToSdl(colour)});
  };
  // A fan around corner 0, which fits because a cut triangle stays convex: five corners give three
  // triangles.
  for (int i = 1; i + 1 < outline.count; i++) {
    SDL_FPoint a = pixel(0), b = pixel(i), c = pixel(i + 1);
    if (!lines || !IsThin(a, b, c)) {
      add(a, b, c);
      continue;
    }
    // Now a is opposite the longest side. A line as thick as a pixel takes the triangle's place,
    // or it would break up into dots.
    bool steep = std::abs(b.y - c.y) > std::abs(b.x - c.x);
    // Half a pixel to either side: sideways for a steep line, up and down for a flat one.
    float x = steep ? 0.5f : 0, y = steep ? 0 : 0.5f;
    add({b.x - x, b.y - y}, {b.x + x, b.y + y}, {c.x + x, c.y + y});
    add({b.x - x, b.y - y}, {c.x + x, c.y + y}, {c.x - x, c.y - y});
  }
}

void WorldView::DrawSky(SDL_Renderer* renderer) {
  SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_NONE);
  // Many small boxes: a gradient between corners costs twenty times as much in software.
  const SDL_Rect& picture = lens_.picture;
  // At 1280 by 720 a box is 20 by 4. Below 1 the loops would stand still.
  const int width = std::max(picture.w / 64, 1), height = std::max(picture.h / 180, 1);
  SDL_Rect box{};
  Colour shown;
  auto draw = [&] {
    SDL_SetRenderDrawColor(renderer, shown.r, shown.g, shown.b, 255);
    if (box.w > 0) SDL_RenderFillRect(renderer, &box);
  };
  for (int y = picture.y; y < picture.y + picture.h; y += height)
    for (int x = picture.x; x < picture.x + picture.w; x += width) {
      Vec3 direction = Ray(float(x) + float(width) / 2, float(y) + float(height) / 2);
      if (over_water_ && direction.y < -0.01f) continue;
      Colour colour = ToColour(mood_.Sky(direction));
      if (colour == shown && y == box.y && x == box.x + box.w) {
        box.w += width;
        continue;
      }
      draw();
      box = {x, y, width, height};
      shown = colour;
    }
  // The last run is still waiting, since each is drawn when the next begins.
  draw();

  if (mood_.stars > 0) DrawStars(renderer);
  constexpr float sun_size = 0.022f, moon_size = 0.03f;
  Vec3 white{1, 1, 1}, pale{0.93f, 0.93f, 0.86f};
  // Blending is off, so the faint halo is mixed with the sky beforehand; the disc then covers its
  // middle.
  DrawDisc(renderer, mood_.sun, sun_size * 1.8f, Mix(mood_.Sky(mood_.sun), white, 0.25f));
  DrawDisc(renderer, mood_.sun, sun_size, Mix(mood_.glow, white, 0.6f));
  DrawDisc(renderer, mood_.moon, moon_size * 1.7f, Mix(mood_.Sky(mood_.moon), pale, 0.08f));
  DrawDisc(renderer, mood_.moon, moon_size, pale);
}

void WorldView::DrawStars(SDL_Renderer* renderer) const {
  constexpr int count = 700;
  const float size = std::max(float(lens_.picture.h) / 400, 1.0f);
  uint32_t chance = 12345;  // the same sky every night
  auto next = [&chance] {
    chance = chance * 1664525u + 1013904223u;
    return float(chance >> 8) / float(1 << 24);
  };
  for (int i = 0; i < count; i++) {
    // Braces are evaluated from left to right, so each star takes its numbers in a fixed order.
    Vec3 direction = Mood::Direction({next() * 180 - 90, std::asin(next()) * 180 / pi});
    float bright = (0.25f + 0.75f * next()) * mood_.stars * std::min(direction.y * 4, 1.0f);
    Vec3 at = Pixel(Eye() + direction);
    if (at.z <= 0) continue;
    Colour colour = ToColour(Mix(mood_.Sky(direction), {1, 1, 1}, bright));
    SDL_SetRenderDrawColor(renderer, colour.r, colour.g, colour.b, 255);
    SDL_FRect box{at.x, at.y, size, size};
    SDL_RenderFillRectF(renderer, &box);
  }
}

void WorldView::DrawDisc(SDL_Renderer* renderer, Vec3 direction, float size, Vec3 tone) {
  constexpr int sides = 18;
  if (direction.y < -size) return;
  Vec3 across = Normal(Cross({0, 1, 0}, direction)), above = Cross(direction, across);
  Colour colour = ToColour(tone);
  corners_.clear();
  auto add = [&](Vec3 to) {
    Vec3 at = Pixel(Eye() + to);
    if (at.z > 0) corners_.push_back({{at.x, at.y}, ToSdl(colour), {}});
  };
  for (int side = 0; side < sides; side++) {
    add(direction);
    for (int end : {side, side + 1}) {
      float angle = 2 * pi * float(end) / sides;
      add(direction + (across * std::cos(angle) + above * std::sin(angle)) * size);
    }
  }
  // A corner not in front of the eye was left out and would shift the threes after it, so the disc
  // is drawn with all 54 or not at all.
  if (corners_.size() == sides * 3)
    SDL_RenderGeometry(renderer, nullptr, corners_.data(), int(corners_.size()), nullptr, 0);
}

void WorldView::Draw(SDL_Renderer* renderer) {
  std::sort(order_.begin(), order_.end(), [](const auto& a, const auto& b) {
    // Far ones come first, so that nearer ones cover them. Equal distances, as all floors have,
    // keep the order in which they were added, which std::sort alone doesn't promise.
    return a.first != b.first ? a.first > b.first : a.second < b.second;
  });
  corners_.clear();
  auto draw = [&](bool opaque) {
    // Blending is slow in software.
    SDL_SetRenderDrawBlendMode(renderer, opaque ? SDL_BLENDMODE_NONE : SDL_BLENDMODE_BLEND);
    if (!corners_.empty())
      SDL_RenderGeometry(renderer, nullptr, corners_.data(), int(corners_.size()), nullptr, 0);
    corners_.clear();
  };
  bool opaque = true;
  for (auto [distance, index] : order_) {
    const Triangle& triangle = triangles_[index];
    // Neighbours of like opacity share one call. A change draws the waiting batch first, which
    // keeps the order from far to near.
    if ((triangle.colour.a == 255) != opaque) {
      draw(opaque);
      opaque = !opaque;
    }
    for (SDL_FPoint corner : triangle.corners) corners_.push_back({corner, triangle.colour, {}});
  }
  draw(opaque);
  SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_BLEND);
}
