/*
 * Moves an object and its joints by the keys of a clip. Begin ties each track to a Joint, which
 * remembers its home, its offset now and its offset when the clip began; Animate advances the
 * clock, mixes the old offset into the new and lets Put write the result. Joints survive a change
 * of clip, so those the new clip leaves alone drift back home.
 */
#include "engine/motion/animator.hpp"

#include <algorithm>
#include <cmath>

#include "engine/base/log.hpp"
#include "engine/engine.hpp"

namespace {

constexpr float blend_seconds = 0.15f;

// Finds "Tail" and "Body/Tail" alike.
Ref<Object> Below(const Object& object, std::string_view path) {
  // A direct path wins over a deeper match; otherwise the first one found, depth first, is taken.
  if (auto child = object.Child(path)) return child;
  Ref<Object> found;
  object.EachChild([&](const Object& child) {
    if (!found) found = Below(child, path);
  });
  return found;
}

}  // namespace

COMPONENT(Animator);

bool Animator::Configure(std::string_view name, std::string_view value) {
  if (name != "Clips") return false;
  SetClips(value);
  return true;
}

std::string_view Animator::Playing() const {
  return clip_ ? std::string_view(clip_->name) : "";
}

float Animator::PlayTime() const {
  return clip_ ? float(passed_ / double(clip_->seconds)) : 0;
}

void Animator::Play(std::string_view name) {
  if (const Clip* clip = clips_ ? FindClip(*clips_, name) : nullptr)
    Begin(*clip, 0);
  else
    Log::Error(Host().Path() + " has no clip \"" + std::string(name) + "\"");
}

void Animator::Begin(const Clip& clip, float at) {
  clip_ = &clip;
  passed_ = double(at);
  blend_ = joints_.empty() ? 0 : blend_seconds;  // there is no pose yet before the first one
  std::erase_if(joints_, [](const Joint& joint) { return !joint.object; });
  for (Joint& joint : joints_)
    for (Joint::Value* value : {&joint.move, &joint.turn, &joint.scale}) {
      value->before = value->away;
      value->track = nullptr;
    }
  for (const Clip::Track& track : clip.joints) Join(track);
}

// Joints that the object lacks are left out: not all that share a file are built alike.
void Animator::Join(const Clip::Track& track) {
  auto object = Below(Host(), track.joint);
  if (!object) return;
  auto joint = std::find_if(joints_.begin(), joints_.end(),
                            [&](const Joint& known) { return known.object == object; });
  // Home is taken once, when a clip first touches the joint, and kept for later clips. Taken again
  // in mid-motion, it would make the offset of that moment permanent.
  if (joint == joints_.end()) {
    auto pivot = object->Child("Pivot");
    joint = joints_.insert(joint, Joint{object, pivot ? pivot->Position() : Vec3()});
    joint->move.home = object->Position();
    joint->turn.home = object->Rotation();
    joint->scale.home = object->Scale();
  }
  joint->Of(track.value).track = &track;
}

Animator::Joint::Value& Animator::Joint::Of(Tweens::Value value) {
  return value == Tweens::Value::Position ? move : value == Tweens::Value::Rotation ? turn : scale;
}

void Animator::Joint::Put() {
  Vec3 position = move.home + move.away, rotation = turn.home + turn.away;
  // Shifts the object so that its pivot stays put. With no home turn, scale 1, pivot (1, 0, 0) and
  // half a turn about y, the pivot would land at x = -1, so the position gains 2.
  if (pivot != Vec3())
    position += Pose::Of({}, turn.home, scale.home).Direction(pivot) -
                Pose::Of({}, rotation, scale.home).Direction(pivot);
  object->SetPosition(position);
  object->SetRotation(rotation);
  // The offset is a share of home: home 2 with away 0.5 gives 3.
  const Vec3 home = scale.home, more = scale.away;
  object->SetScale(home + Vec3{home.x * more.x, home.y * more.y, home.z * more.z});
}

void Animator::Animate() {
  if (!clip_) return;
  const GameTime& time = TheEngine().time;
  float seconds = speed_ * (Host().OnScreen() ? time.real_delta : time.delta);
  if (seconds <= 0) return;
  passed_ += double(seconds);
  // The overshoot carries over: 2.1 s into a clip of 2 s starts the next one at 0.1. FindClip
  // finds it, as ReadClips clears a "then" that names no clip. Without one, passed_ just grows and
  // the tracks wrap it.
  if (passed_ >= double(clip_->seconds) && !clip_->then.empty()) {
    float over = float(passed_ - double(clip_->seconds));
    Begin(*FindClip(*clips_, clip_->then), over);
  }

  blend_ = std::max(blend_ - seconds, 0.0f);
  // Rises from 0 to 1 as blend_ runs out: with 0.05 s left it is 2/3.
  float share = 1 - blend_ / blend_seconds;
  for (Joint& joint : joints_) {
    if (!joint.object) continue;
    for (Joint::Value* value : {&joint.move, &joint.turn, &joint.scale})
      value->away = Mix(value->before, value->track ? value->track->At(passed_) : Vec3(), share);
    joint.Put();
  }
  if (!clip_->root.empty()) MoveRoot(seconds);
}

void Animator::MoveRoot(float seconds) {
  RootMotion next{Host().Position(), Host().Rotation()};
  clip_->MoveRoot(passed_, seconds, next);
  if (on_root_motion) on_root_motion(next);
  Host().SetPosition(next.position);
  Host().SetRotation(next.rotation);
}
