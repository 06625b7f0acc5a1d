#include "engine/world/world_view.hpp"

#include <algorithm>
#include <cmath>

namespace {

constexpr float nearest = 0.1f;      // metres
constexpr float drawn_first = 1e9f;  // the distance given to flat faces

SDL_Color ToSdl(Colour colour) {
  return {colour.r, colour.g, colour.b, colour.a};
}

}  // namespace

void WorldView::Begin(const Lens& lens, const Mood& mood, Vec3 light, std::optional<float> floor) {
  lens_ = lens;
  mood_ = mood;
  light_ = Normal(light);
  triangles_.clear();
  order_.clear();

  zoom_ = float(lens.picture.h) / 2 / std::tan(lens.angle * pi / 360);
  // A little wider than the picture, so that no cut shows.
  float x = (float(lens.picture.w) / 2 + 2) / zoom_, y = (float(lens.picture.h) / 2 + 2) / zoom_;
  borders_[0] = {{0, 0, 1}, -nearest};
  borders_[1] = {Normal({1, 0, x})};
  borders_[2] = {Normal({-1, 0, x})};
  borders_[3] = {Normal({0, 1, y})};
  borders_[4] = {Normal({0, -1, y})};
  border_count_ = 5;
  if (!floor) return;
  const Pose& pose = lens.pose;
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
  bool mirrored = Dot(pose.right, Cross(pose.up, pose.forward)) < 0;
  for (const Mesh::Face& face : mesh.faces) {
    auto [a, b, c] = face.corners;
    if (outside_[a] & outside_[b] & outside_[c]) continue;
    Vec3 normal = Cross(placed_[b] - placed_[a], placed_[c] - placed_[a]);
    if (mirrored) normal = normal * -1;
    if (Dot(normal, placed_[a] - Eye()) >= 0) {
      if (!face.both_sides) continue;
      normal = normal * -1;
    }
    Vec3 own = Tone(face.colour);
    Vec3 middle = (placed_[a] + placed_[b] + placed_[c]) * (1 / 3.0f);
    Colour colour = ToColour(
        Shade({own.x * tone.x, own.y * tone.y, own.z * tone.z}, Normal(normal), middle, haze));
    colour.a = uint8_t(face.colour.a * tint.a / 255);
    Outline outline{{seen_[a], seen_[b], seen_[c]}, 3};
    Cut(outline, outside_[a] | outside_[b] | outside_[c]);
    Push(outline, colour, face.ground);
  }
}

Vec3 WorldView::Shade(Vec3 colour, Vec3 normal, Vec3 middle, float haze) const {
  float lit = 0.5f - 0.5f * Dot(normal, light_);
  Vec3 light = Mix(mood_.shade, mood_.light, lit * lit * (3 - 2 * lit));
  colour = {colour.x * light.x, colour.y * light.y, colour.z * light.z};
  Vec3 away = middle - Eye();
  float distance = Length(away);
  float veil = (1 - std::exp(-distance / mood_.haze)) * haze;
  return Mix(colour, mood_.Sky(away * (1 / distance)), veil);
}

void WorldView::AddFlat(Vec3 a, Vec3 b, Vec3 c, Colour colour) {
  Outline outline{{Seen(a), Seen(b), Seen(c)}, 3};
  uint32_t outside[3];
  for (int i = 0; i < 3; i++) outside[i] = Beyond(outline.corners[i]) & ~floor_bit;
  if (outside[0] & outside[1] & outside[2]) return;
  Cut(outline, outside[0] | outside[1] | outside[2]);
  size_t first = order_.size();
  Push(outline, colour, true);
  for (size_t i = first; i < order_.size(); i++) order_[i].first = drawn_first;
}

// Leaves what lies inside of these borders.
void WorldView::Cut(Outline& outline, uint32_t borders) const {
  for (int i = 0; i < border_count_ && outline.count; i++) {
    if (!(borders & (1u << i))) continue;
    Outline whole = outline;
    outline.count = 0;
    Vec3 last = whole.corners[whole.count - 1];
    float last_inside = borders_[i].Inside(last);
    for (int corner = 0; corner < whole.count; corner++) {
      Vec3 next = whole.corners[corner];
      float inside = borders_[i].Inside(next);
      if ((inside < 0) != (last_inside < 0))
        outline.corners[outline.count++] = Mix(last, next, last_inside / (last_inside - inside));
      if (inside >= 0) outline.corners[outline.count++] = next;
      last = next;
      last_inside = inside;
    }
  }
}

void WorldView::Push(const Outline& outline, Colour colour, bool ground) {
  if (outline.count < 3) return;
  float sum = 0, furthest = 0;
  for (int i = 0; i < outline.count; i++) {
    sum += outline.corners[i].z;
    furthest = std::max(furthest, outline.corners[i].z);
  }
  // What stands on a piece of ground lies nearer than its far end.
  float distance = ground ? furthest : sum / float(outline.count);
  auto pixel = [&](int corner) {
    Vec3 at = ToPixel(outline.corners[corner]);
    return SDL_FPoint{at.x, at.y};
  };
  for (int i = 1; i + 1 < outline.count; i++) {
    order_.emplace_back(distance, uint32_t(triangles_.size()));
    triangles_.push_back({{pixel(0), pixel(i), pixel(i + 1)}, ToSdl(colour)});
  }
}

void WorldView::DrawSky(SDL_Renderer* renderer) const {
  // Many small boxes: a gradient between corners costs twenty times as much in software.
  const SDL_Rect& picture = lens_.picture;
  const int width = std::max(picture.w / 40, 1), height = std::max(picture.h / 180, 1);
  for (int y = 0; y < picture.h; y += height)
    for (int x = 0; x < picture.w; x += width) {
      SDL_Rect box{picture.x + x, picture.y + y, std::min(width, picture.w - x),
                   std::min(height, picture.h - y)};
      Colour colour = ToColour(
          mood_.Sky(Ray(float(box.x) + float(box.w) / 2, float(box.y) + float(box.h) / 2)));
      SDL_SetRenderDrawColor(renderer, colour.r, colour.g, colour.b, 255);
      SDL_RenderFillRect(renderer, &box);
    }
}

void WorldView::Draw(SDL_Renderer* renderer) {
  std::sort(order_.begin(), order_.end(), [](const auto& a, const auto& b) {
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
    if ((triangle.colour.a == 255) != opaque) {
      draw(opaque);
      opaque = !opaque;
    }
    for (SDL_FPoint corner : triangle.corners) corners_.push_back({corner, triangle.colour, {}});
  }
  draw(opaque);
  SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_BLEND);
}
