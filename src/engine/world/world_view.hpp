#pragma once

#include <SDL.h>

#include <array>
#include <optional>
#include <vector>

#include "engine/world/mesh.hpp"
#include "engine/world/mood.hpp"
#include "engine/world/shapes.hpp"

// One picture of the world: takes models and single faces, and draws them far to near.
class WorldView : public Shapes {
 public:
  struct Lens {
    Pose pose;           // its axes one long
    float angle = 50;    // degrees from the picture's bottom to its top
    SDL_Rect picture{};  // pixels
    bool lines = true;   // whether what is thinner than a pixel shows as a line
  };
  // Where a camera looks and by what light. What lies below the floor isn't drawn.
  void Begin(const Lens& lens, const Mood& mood, Vec3 light, std::optional<float> floor = {});

  void Add(const Mesh& mesh, const Pose& pose, Colour tint = {}, float haze = 1) override;
  void AddLine(Vec3 from, Vec3 to, float width, Colour colour) override;
  void AddSpeck(const Speck& speck) override;
  // A face with its final colour, in the order of drawing: nothing added before it lies over it.
  void AddFlat(Vec3 a, Vec3 b, Vec3 c, Colour colour);

  void DrawSky(SDL_Renderer* renderer);
  void Draw(SDL_Renderer* renderer);

  // The pixel at which a point shows; its z is the distance into the picture, below 0 behind it.
  Vec3 Pixel(Vec3 point) const { return ToPixel(Seen(point)); }
  Vec3 Ray(float x, float y) const;  // the direction in which a pixel looks
  // What is left of a colour that is seen from there.
  Vec3 ThroughAir(Vec3 colour, Vec3 place, float haze = 1) const;
  Vec3 Eye() const { return lens_.pose.at; }
  // A bit for each border of the picture that the point lies beyond.
  uint32_t Outside(Vec3 point) const { return Beyond(Seen(point)) & ~floor_bit; }
  const Mood& Hour() const { return mood_; }
  int FaceCount() const { return int(triangles_.size()); }

 private:
  // A border of what can be drawn: as the camera sees things, z into the picture.
  struct Border {
    Vec3 inward;
    float offset = 0;
    float Inside(Vec3 point) const { return Dot(inward, point) + offset; }
  };
  static constexpr int floor_border = 5;  // the last one
  static constexpr uint32_t floor_bit = 1u << floor_border;
  static constexpr int most_corners = 12;
  struct Outline {
    std::array<Vec3, most_corners> corners;
    int count = 0;
  };
  struct Triangle {
    SDL_FPoint corners[3];
    SDL_Color colour;
  };

  Vec3 Seen(Vec3 point) const;
  Vec3 ToPixel(Vec3 seen) const;
  uint32_t Beyond(Vec3 seen) const;
  void Cut(Outline& outline, uint32_t borders) const;
  enum class Layer { Floor, Ground, Things };
  void Push(const Outline& outline, Colour colour, Layer layer);
  Vec3 LightOn(Vec3 normal) const;
  void DrawStars(SDL_Renderer* renderer) const;
  void DrawDisc(SDL_Renderer* renderer, Vec3 direction, float size, Vec3 tone);

  Lens lens_;
  Mood mood_;
  Vec3 light_;
  float zoom_ = 1;
  std::array<Border, 6> borders_;
  int border_count_ = 0;
  bool over_water_ = false;  // which then covers all below the horizon
  std::vector<Triangle> triangles_;
  std::vector<std::pair<float, uint32_t>> order_;  // distances of the triangles
  std::vector<Vec3> placed_, seen_;                // the points of the model at hand
  std::vector<uint32_t> outside_;
  std::vector<SDL_Vertex> corners_;
};
