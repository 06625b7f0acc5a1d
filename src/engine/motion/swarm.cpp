/*
 * Keeps the moving particles of one kind in a list and hands them on to be drawn. Throw adds
 * particles with random values picked from the kind's ranges, and Step moves them, ages them and
 * drops those that are done. AddTo and Draw only read the list, and work out size and colour from
 * each particle's age at that moment.
 */
#include "engine/motion/swarm.hpp"

#include <algorithm>
#include <cmath>

#include "engine/base/random.hpp"
#include "engine/picture/canvas.hpp"
#include "engine/world/mesh.hpp"
#include "engine/world/shapes.hpp"

namespace {

// Apart from the game's own luck, which looks must not change.
Random& Chance() {
  static Random chance;
  return chance;
}

float Pick(ParticleKind::Range range) {
  return Chance().Real(range.least, range.most);
}

}  // namespace

// Lengths, speed and fall grow with scale, but times and turns don't. The place is picked around
// the middle of the area, so an area 4 wide reaches from -2 to 2 before scaling.
void Swarm::Throw(int count, Vec3 from, float scale, bool on_screen) {
  const bool lies = kind_.water && kind_.fall == 0;
  for (int i = 0; i < count; i++) {
    float away = Pick(kind_.spread) * pi / 180;
    Vec3 direction{0, std::cos(away), 0};
    Vec3 place{Pick({-0.5f, 0.5f}) * kind_.area.x, 0, 0};
    float other = Pick({-0.5f, 0.5f}) * kind_.area.y;
    if (on_screen) {
      // A screen has no depth, so a particle leans to the left or to the right instead of anywhere
      // around the circle.
      direction.x = std::sin(away) * (Chance().Int(0, 2) ? 1.0f : -1.0f);
      place.y = other;
    } else {
      float around = Pick({0, 2 * pi});
      direction.x = std::sin(away) * std::cos(around);
      direction.z = std::sin(away) * std::sin(around);
      place.z = other;
    }
    Particle particle;
    particle.at = from + place * scale;
    if (lies) particle.at.y = *kind_.water;
    particle.speed = direction * (Pick(kind_.speed) * scale);
    particle.fall = kind_.fall * scale;
    particle.seconds = Pick(kind_.seconds);
    particle.size = Pick(kind_.size) * scale;
    particle.spin = Pick(kind_.spin);
    particle.turn = kind_.spin.most != 0 ? Pick({0, 360}) : 0;
    particle.colour = kind_.colours[size_t(Chance().Int(0, int(kind_.colours.size())))];
    particles_.push_back(particle);
  }
}

void Swarm::Step(float seconds) {
  // Without the lower bound, a long step would turn the speed around: drag 2 keeps 0.8 of it in
  // 0.1 seconds, but would keep -0.2 in 0.6.
  const float kept = std::max(1 - kind_.drag * seconds, 0.0f);
  for (Particle& particle : particles_) {
    particle.age += seconds;
    particle.speed.y -= particle.fall * seconds;
    particle.speed = particle.speed * kept;
    particle.at += particle.speed * seconds;
    particle.turn += particle.spin * seconds;
  }
  // What lies exactly on the water stays, as only what is below it goes.
  std::erase_if(particles_, [&](const Particle& particle) {
    return particle.age >= particle.seconds || (kind_.water && particle.at.y < *kind_.water);
  });
}

// What grows does so at first, and what shrinks at last: it is large for most of its time.
float Swarm::SizeOf(const Particle& particle) const {
  // Halfway through its life, the end value of grow weighs 0.75 if it is the larger one, otherwise
  // 0.25.
  auto [from, to] = kind_.grow;
  float part = particle.Part(), left = 1 - part;
  return particle.size * Mix(from, to, to > from ? 1 - left * left : part * part);
}

Colour Swarm::ColourOf(const Particle& particle) const {
  Colour colour = particle.colour;
  if (kind_.fades) colour.a = uint8_t(float(colour.a) * (1 - particle.Part()));
  return colour;
}

void Swarm::AddTo(Shapes& shapes) const {
  for (const Particle& particle : particles_) {
    float size = SizeOf(particle);
    if (kind_.mesh)
      shapes.Add(*kind_.mesh, Pose::Of(particle.at, {0, particle.turn, 0}, Vec3{1, 1, 1} * size),
                 ColourOf(particle));
    else
      shapes.AddSpeck({.at = particle.at,
                       .size = size,
                       .turn = particle.turn,
                       .colour = ColourOf(particle),
                       .glows = kind_.glows});
  }
}

void Swarm::Draw(Canvas& canvas, const Spot& emitter) const {
  // One picture in one size serves them all.
  const float drawn = kind_.size.most;
  for (const Particle& particle : particles_) {
    float part = particle.Part();
    // The pull starts slowly: a quarter of the way at half the life. The particle's own place
    // stays as Step left it.
    Vec3 at = kind_.to ? Mix(particle.at, *kind_.to, part * part) : particle.at;
    Spot spot = emitter;
    spot.at = emitter.Outward({at.x, at.y});
    spot.scale = emitter.scale * (SizeOf(particle) / drawn);
    spot.turn += particle.turn;
    canvas.Sprite(spot, {drawn, drawn}, kind_.picture, ColourOf(particle));
  }
}
