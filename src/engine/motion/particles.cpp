/*
 * Throws particles and keeps them flying, in the world or among the widgets. They live in a Swarm,
 * which a world emitter shares with Leftovers so that they fly on after it is destroyed; on the
 * screen they go with their emitter. Animate steps the swarm and throws what the rate has made
 * due. Both seen_ and stepped hold frame numbers, by which the emitter and Leftovers tell whether
 * it was hidden.
 */
#include "engine/motion/particles.hpp"

#include <algorithm>
#include <cmath>

#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/picture/theme.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/world/mesh.hpp"
#include "engine/world/recipe.hpp"
#include "engine/world/ripple.hpp"

namespace {

// The emitters of an effect, the outermost first.
template <class Act>
void EachEmitter(const Object& effect, Act act) {
  if (auto emitter = effect.Get<Particles>()) act(*emitter);
  effect.EachChild([&](const Object& child) { EachEmitter(child, act); });
}

// Lets fly on what was thrown in the world by emitters that are gone.
class Leftovers : public WorldLook {
 public:
  void Watch(Particles& emitter, std::shared_ptr<Swarm> swarm) {
    watched_.push_back({emitter, std::move(swarm)});
  }

  void Animate() override {
    const GameTime& time = TheEngine().time;
    std::erase_if(watched_, [&](Watched& one) {
      // A living emitter steps and draws its own swarm; done here as well, it would run at twice
      // the speed.
      if (one.emitter) return false;
      // A hidden emitter leaves nothing behind.
      if (one.swarm->stepped < time.frame - 1) return true;
      one.swarm->stepped = time.frame;
      one.swarm->Step(time.delta);
      return one.swarm->Count() == 0;
    });
  }
  void AddTo(Shapes& shapes, const Pose&) const override {
    for (const Watched& one : watched_)
      if (!one.emitter) one.swarm->AddTo(shapes);
  }

  // One holder serves the scene. It hangs below the root, so it goes when the root's children are
  // destroyed, and the next emitter to need one makes another.
  static Leftovers& OfScene() {
    Object& root = TheEngine().tree.Root();
    Ref<Leftovers> found;
    root.EachChild([&](Object& child) {
      if (!found) found = child.Get<Leftovers>();
    });
    if (found) return *found;
    Object& holder = root.Add("");
    auto& made = Add<Leftovers>(holder);
    TheEngine().tree.Begin(holder);
    return made;
  }

 private:
  struct Watched {
    Ref<Particles> emitter;
    std::shared_ptr<Swarm> swarm;
  };
  std::vector<Watched> watched_;
};

// Shows particles among the widgets.
class ParticlesOnScreen : public Widget {
 public:
  void Draw(Canvas& canvas, const Spot& spot) override {
    Host().Get<Particles>()->Draw(canvas, spot);
  }
};

}  // namespace

Particles::Particles() : swarm_(std::make_shared<Swarm>(ParticleKind())) {}

void Particles::Throw(int count) {
  if (count <= 0) return;
  if (Host().OnScreen()) return swarm_->Throw(count, {}, 1, true);
  // Registered at the first throw and only once, or the swarm would be stepped twice a frame after
  // the emitter is gone.
  if (!watched_) Leftovers::OfScene().Watch(*this, swarm_);
  watched_ = true;
  // An emitter may throw and be destroyed before its first Animate; without this mark Leftovers
  // would take it for hidden and drop the swarm.
  if (Host().ShownInTree()) swarm_->stepped = TheEngine().time.frame;
  Pose pose = Host().WorldPose();
  swarm_->Throw(count, pose.at, Length(pose.up), false);
}

void Particles::Begin() {
  // Without this mark Animate could take an emitter started by hand for one just shown, and clear
  // what it threw.
  seen_ = TheEngine().time.frame;
  on_ = rate_ > 0;
  // A full 1 in hand lets the first particle of a rate fly without waiting 1 / rate seconds.
  due_ = 1;
  Throw(count_);
}

void Particles::End() {
  on_ = false;
  // A shown emitter is marked so that Animate doesn't start it again. A hidden one is left
  // unmarked and starts when next shown, if when_shown_ is set.
  if (Host().ShownInTree()) seen_ = TheEngine().time.frame;
}

void Particles::Burst() {
  EachEmitter(Host(), [](Particles& one) {
    one.seen_ = TheEngine().time.frame;
    one.Throw(one.count_);
  });
}

void Particles::Emit(bool on) {
  EachEmitter(Host(), [on](Particles& one) { on ? one.Begin() : one.End(); });
}

void Particles::Clear() {
  EachEmitter(Host(), [](Particles& one) { one.swarm_->Clear(); });
}

bool Particles::Playing() const {
  bool playing = false;
  EachEmitter(Host(),
              [&](Particles& one) { playing = playing || one.on_ || one.swarm_->Count() > 0; });
  return playing;
}

void Particles::Animate() {
  const GameTime& time = TheEngine().time;
  // A missed frame means that it was hidden: in frame 10, seen_ 9 runs on, while 8 starts afresh.
  if (seen_ < time.frame - 1) {
    swarm_->Clear();  // what flew when it was hidden
    on_ = false;
    if (when_shown_) Begin();
  }
  seen_ = swarm_->stepped = time.frame;
  float seconds = Host().OnScreen() ? time.real_delta : time.delta;
  swarm_->Step(seconds);
  if (!on_) return;
  // Whole particles fly and the rest is kept: a rate of 30 over 0.05 s adds 1.5, so from 0 one
  // flies and 0.5 waits, and the next frame makes it 2.
  due_ += rate_ * seconds;
  float now = std::floor(due_);
  due_ -= now;
  Throw(int(now));
}

void Particles::AddTo(Shapes& shapes, const Pose&) const {
  // Those on the screen are drawn by ParticlesOnScreen instead.
  if (!Host().OnScreen()) swarm_->AddTo(shapes);
}

namespace {

ParticleKind::Range ReadRange(Attributes& given, const char* name, float otherwise) {
  if (!given.Has(name)) return {otherwise, otherwise};
  auto numbers = given.Numbers(name, 1, 2);
  if (numbers.empty()) return {otherwise, otherwise};
  // One number serves as both ends, and two may come in either order: "3 1" is 1 to 3.
  auto [least, most] = std::minmax(numbers.front(), numbers.back());
  return {least, most};
}

std::vector<Colour> ReadColours(Attributes& given) {
  std::vector<Colour> colours;
  std::string text = given.Text("colour", "FFFFFF");
  for (std::string_view piece : Text::Split(text, ' '))
    if (!piece.empty() && !ReadColour(piece, colours.emplace_back())) given.Refuse("colour", piece);
  return colours;
}

ParticleKind ReadKind(Attributes& given, bool on_screen) {
  constexpr float shortest = 0.01f, smallest = 0.001f;
  ParticleKind kind;
  kind.seconds = ReadRange(given, "seconds", 0.5f);
  // Both ends are raised, so least can't come to exceed most.
  kind.seconds.least = std::max(kind.seconds.least, shortest);
  kind.seconds.most = std::max(kind.seconds.most, shortest);
  kind.size = ReadRange(given, "size", on_screen ? 20 : 0.05f);
  kind.size.most = std::max(kind.size.most, smallest);
  kind.speed = ReadRange(given, "speed", 0);
  kind.spread = ReadRange(given, "spread", 0);
  kind.spin = ReadRange(given, "spin", 0);
  kind.area = given.Pair("area");
  kind.grow = given.Pair("grow", {1, 1});
  kind.fall = given.Number("fall", 0);
  kind.drag = given.Number("drag", 0);
  kind.colours = ReadColours(given);
  kind.fades = given.Yes("fades", false);
  // Widgets show a flat picture, so what follows this branch is read for the world alone.
  if (on_screen) {
    kind.picture = given.Text("picture", "Spark");
    if (given.Has("to")) kind.to = given.Triple("to");
    return kind;
  }
  kind.glows = given.Yes("glows", false);
  if (given.Has("water")) kind.water = given.Number("water", 0);
  if (given.Yes("ring", false)) {
    kind.mesh = Ripple::Ring();
    return kind;
  }
  given.Elements(ShapeNames());
  auto mesh = MakeMesh(given.File(), given.Element());
  // If no shape gives any faces, the kind keeps the mesh it began with.
  if (!mesh->faces.empty()) kind.mesh = std::move(mesh);
  return kind;
}

const LayoutTag particles_tag("particles", [](Object& object, Attributes& given) {
  auto outer = object.Parent()->Get<Particles>();
  auto& particles = Add<Particles>(object);
  particles.SetKind(ReadKind(given, object.OnScreen()));
  particles.SetFlow(int(given.Number("count", 0)), given.Number("rate", 0));
  // Unless "play" is given, an inner emitter follows the one on its parent; without such a parent
  // it plays when shown.
  particles.PlayWhenShown(given.Yes("play", !outer || outer->PlaysWhenShown()));
  if (object.OnScreen()) Add<ParticlesOnScreen>(object);
});

}  // namespace
