#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/motion/clips.hpp"
#include "engine/scene/component.hpp"

// Plays clips on its object and the objects below it, on scene time, or on real time in a window.
//
//   <object name="Bob" is="Animator"><set Clips="3DObj/Bob/Clips"/> ... </object>
//
// A joint turns about its own place, or about its child "Pivot" if it has one.
class Animator : public Component {
 public:
  // From its start. The pose at hand passes into it softly. A name that the file lacks is reported,
  // and what is on goes on.
  void Play(std::string_view clip);
  // Leaves everything as it stands.
  void Stop() { clip_ = nullptr; }

  // 1 as the file has it, 0 stands still. It stays when another clip begins.
  float Speed() const { return speed_; }
  void SetSpeed(float speed) { speed_ = speed; }

  std::string_view Playing() const;  // the clip that is on
  // How often it has been played: 2.5 is the middle of the third time. 0 without a clip.
  float PlayTime() const;

  // May change where the clip puts its object, or leave it where it is: what stands there
  // afterwards is taken, and the next frame goes on from it.
  std::function<void(RootMotion& next)> on_root_motion;

  void SetClips(std::string_view file) { clips_ = &ReadClips(file), clip_ = nullptr; }
  bool Configure(std::string_view name, std::string_view value) override;
  void Animate() override;

 private:
  // What clips have moved.
  struct Joint {
    struct Value {
      Vec3 home;                           // without any clip
      Vec3 away;                           // from home, now
      Vec3 before;                         // the same when the clip began
      const Clip::Track* track = nullptr;  // none if this clip leaves it alone
    };
    Ref<Object> object;
    Vec3 pivot;
    Value move, turn, scale;

    Value& Of(Tweens::Value value);
    void Put();
  };
  void Begin(const Clip& clip, float at);
  void Join(const Clip::Track& track);
  void MoveRoot(float seconds);

  const std::vector<Clip>* clips_ = nullptr;
  const Clip* clip_ = nullptr;
  float speed_ = 1;
  double passed_ = 0;  // seconds of the clip
  float blend_ = 0;    // seconds left
  std::vector<Joint> joints_;
};
