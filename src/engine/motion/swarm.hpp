#pragma once

#include <cstdint>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "engine/base/geometry.hpp"

class Canvas;
class Shapes;
struct Mesh;
struct Spot;

// What particles of one kind are like; Particles tells what each value means. Lengths are metres in
// the world and units on the screen.
struct ParticleKind {
  struct Range {
    float least = 0, most = 0;
  };
  Range seconds{0.5f, 0.5f}, size{1, 1}, speed, spread, spin;
  Vec2 area;
  Vec2 grow{1, 1};
  float fall = 0, drag = 0;
  std::vector<Colour> colours{{}};
  bool fades = false;

  std::string picture;               // on the screen
  std::optional<Vec3> to;            // there
  std::shared_ptr<const Mesh> mesh;  // in the world; a speck without one
  std::optional<float> water;        // there
  bool glows = false;
};

// Particles of one kind, from their first to their last moment. In the world they have places of
// their own; on the screen they stay with their emitter.
class Swarm {
 public:
  explicit Swarm(ParticleKind kind) : kind_(std::move(kind)) {}

  void Throw(int count, Vec3 from, float scale, bool on_screen);
  void Step(float seconds);
  void Clear() { particles_.clear(); }
  int Count() const { return int(particles_.size()); }

  void AddTo(Shapes& shapes) const;
  void Draw(Canvas& canvas, const Spot& emitter) const;

  int64_t stepped = 0;  // the last frame in which it was seen to move

 private:
  struct Particle {
    Vec3 at, speed;
    float fall;
    float seconds, age = 0;
    float size;
    float turn, spin;
    Colour colour;

    float Part() const { return age / seconds; }
  };
  float SizeOf(const Particle& particle) const;
  Colour ColourOf(const Particle& particle) const;

  ParticleKind kind_;
  std::vector<Particle> particles_;
};
