#pragma once

#include "engine/motion/swarm.hpp"
#include "engine/world/world_look.hpp"

// Throws small things: drops, sparks, rings, confetti. In the world they go by scene time and fly
// on when their emitter is gone; on the screen they go by real time and belong to their emitter.
//
//   <particles count="14" seconds="0.3 0.5" speed="1 2" spread="10 40" fall="9" water="0"
//              size="0.03 0.06" colour="FFFFFF BFE3F5"/>
//
// count comes at once when it begins, rate a second as long as it is on. Two numbers are the least
// and the most. Each particle goes upward, so many degrees away from straight up, and:
//
//   area="0.4 0.2"     begins somewhere in an area so wide and deep, on the screen so wide and high
//   fall="9" drag="2"  falls ever faster; is slowed down by the air
//   size="10" grow="1 0"  is so large, and so much larger at its beginning and its end
//   spin="-90 90"      turns so many degrees a second, from any turn
//   colour="FFD666 F28A24"  has one of these colours; with fades="yes" it fades away
//
// In the world it is a speck, or with ring="yes" a ring on the water, or of the shapes that the
// element holds (see recipe.hpp); glows="yes" keeps it bright in the dark. water="0" is the height
// of the water there: what falls ends in it, what doesn't fall lies on it. On the screen it is a
// picture="Spark", and to="0 40" draws it to that place, where it ends.
//
// It begins when it is shown, unless play="no" leaves that to code. All that code asks of it is
// asked of the emitters within it too, so that a splash may have drops and a ring.
class Particles : public WorldLook {
 public:
  Particles();

  void Burst();        // its count, once
  void Emit(bool on);  // begins as if shown; or no more come, and those on their way go on
  void Clear();        // none is left
  bool Playing() const;

  // What the layout tells.
  void SetKind(ParticleKind kind) { swarm_ = std::make_shared<Swarm>(std::move(kind)); }
  void SetFlow(int count, float rate) { count_ = count, rate_ = rate; }
  void PlayWhenShown(bool play) { when_shown_ = play; }
  bool PlaysWhenShown() const { return when_shown_; }

  void Animate() override;
  void AddTo(Shapes& shapes, const Pose& pose) const override;
  void Draw(Canvas& canvas, const Spot& spot) const { swarm_->Draw(canvas, spot); }

 private:
  void Begin();
  void End();
  void Throw(int count);

  std::shared_ptr<Swarm> swarm_;
  int count_ = 0;
  float rate_ = 0;
  float due_ = 0;  // how much of the next one
  bool when_shown_ = true;
  bool on_ = false;
  bool watched_ = false;  // by what lets the particles fly on
  int64_t seen_ = -1;     // the last frame that showed it, or in which code began it
};
