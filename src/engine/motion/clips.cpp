/*
 * Reads clips from layout files and works out their values at a given time. ReadClips parses a
 * file on first use, ReadClip gathers one clip, and ReadTracks sorts a joint's keys into a track
 * for each kind of value. Track::At then mixes the two keys around a moment, and MoveRoot applies
 * the root's tracks as speeds. Animators keep pointers into a finished list, so it must not change
 * afterwards.
 */
#include "engine/motion/clips.hpp"

#include <algorithm>
#include <cmath>
#include <memory>
#include <unordered_map>

#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/scene/laid_tween.hpp"
#include "engine/scene/layout_file.hpp"
#include "engine/scene/layout_tag.hpp"

namespace {

void ReadTracks(Attributes& element, const std::string& joint, float seconds, bool returns,
                std::vector<Clip::Track>& tracks) {
  // Earlier joints have their tracks in the same vector; searching from here keeps this joint's
  // keys apart from theirs.
  const size_t first = tracks.size();
  auto add = [&](Tweens::Value value, const Clip::Key& key) {
    auto track = std::find_if(tracks.begin() + ptrdiff_t(first), tracks.end(),
                              [value](const Clip::Track& known) { return known.value == value; });
    if (track == tracks.end()) track = tracks.insert(track, Clip::Track{joint, value, seconds, {}});
    track->keys.push_back(key);
  };
  float last = 0;
  for (pugi::xml_node node : element.Elements("key")) {
    Attributes given = element.Of(node);
    float at = given.Number("at", 0);
    if (at < last || at > seconds) given.Refuse("at", given.Text("at"));
    last = at;
    Ease ease = ReadEase(given);
    if (given.Has("move")) add(Tweens::Value::Position, {at, given.Triple("move"), ease});
    if (given.Has("turn")) add(Tweens::Value::Rotation, {at, given.Triple("turn"), ease});
    // Held as what is added to 1, so that zero means no change: 1.2 becomes 0.2.
    if (given.Has("scale")) add(Tweens::Value::Scale, {at, given.Scale() - Vec3{1, 1, 1}, ease});
  }
  for (size_t i = first; i < tracks.size(); i++) {
    auto& keys = tracks[i].keys;
    // A track whose first key comes later begins at rest. One that returns also ends on its first
    // value, so that its repeat doesn't jump.
    if (keys.front().at > 0) keys.insert(keys.begin(), Clip::Key());
    if (returns && keys.back().at < seconds)
      keys.push_back({seconds, keys.front().value, Ease::InOut});
  }
}

Clip ReadClip(Attributes& given, const std::vector<Clip>& before) {
  Clip clip;
  clip.name = given.Text("name");
  clip.then = given.Text("then");
  clip.seconds = std::max(given.Number("seconds", 1), 0.01f);
  for (pugi::xml_node node : given.Elements("joint")) {
    Attributes joint = given.Of(node);
    std::string path = joint.Text("name");
    float every = std::max(joint.Number("every", clip.seconds), 0.01f);
    // With "then" set and 2 seconds, a joint with every="0.5" returns to its start because it
    // repeats within the clip, while one without it ends on its last key.
    ReadTracks(joint, path, every, clip.then.empty() || every < clip.seconds, clip.joints);
  }
  for (pugi::xml_node node : given.Elements("root")) {
    Attributes root = given.Of(node);
    ReadTracks(root, "", clip.seconds, clip.then.empty(), clip.root);
  }
  if (!given.Has("with")) return clip;
  std::string with = given.Text("with");
  // Only clips read so far are searched, so a clip can't add itself or a later one. Copied tracks
  // keep their own length: one of 1 s runs twice in a clip of 2 s.
  if (const Clip* other = FindClip(before, with))
    clip.joints.insert(clip.joints.end(), other->joints.begin(), other->joints.end());
  else
    given.Refuse("with", with);
  return clip;
}

}  // namespace

const Clip* FindClip(const std::vector<Clip>& clips, std::string_view name) {
  auto clip = std::find_if(clips.begin(), clips.end(),
                           [name](const Clip& known) { return known.name == name; });
  return clip == clips.end() ? nullptr : &*clip;
}

void Clip::MoveRoot(double time, float passed, RootMotion& next) const {
  // Taken before the loop, so a turn in this step doesn't change the direction of its move.
  const Pose axes = Pose::Of({}, next.rotation, {1, 1, 1});
  for (const Track& track : root) {
    // Keys are speeds: -1 over 0.02 s gives -0.02.
    const Vec3 way = track.At(time) * passed;
    if (track.value == Tweens::Value::Position) next.position += axes.Direction(way);
    if (track.value == Tweens::Value::Rotation) next.rotation += way;
  }
}

Vec3 Clip::Track::At(double passed) const {
  float time = float(std::fmod(passed, double(seconds)));
  // Finds the first key after this time. With keys at 0, 0.2 and 0.5, time 0.3 is a third of the
  // way from 0.2 to 0.5 and follows the later key's ease.
  auto next = std::upper_bound(keys.begin(), keys.end(), time,
                               [](float at, const Key& key) { return at < key.at; });
  if (next == keys.begin()) return next->value;
  if (next == keys.end()) return keys.back().value;
  const Key& last = next[-1];
  return Mix(last.value, next->value, Eased(next->ease, (time - last.at) / (next->at - last.at)));
}

const std::vector<Clip>& ReadClips(std::string_view name) {
  static std::unordered_map<const LayoutFile*, std::unique_ptr<const std::vector<Clip>>> files;
  static const std::vector<Clip> none;
  const LayoutFile* file = TheEngine().layouts.Open(name);
  if (!file) return none;
  auto& clips = files[file];
  if (clips) return *clips;
  std::vector<Clip> read;
  Attributes all(file->document.document_element(), TheEngine().theme, *file);
  for (pugi::xml_node node : all.Elements("clip")) {
    Attributes given = all.Of(node);
    read.push_back(ReadClip(given, read));
  }
  // Checked once all clips are known, since "then" may name a later one. Clearing it lets the
  // Animator use what FindClip returns without a null check.
  for (Clip& clip : read) {
    if (clip.then.empty() || FindClip(read, clip.then)) continue;
    Log::Error(file->path + ": \"" + clip.name + "\" goes on as \"" + clip.then +
               "\", which isn't there");
    clip.then.clear();
  }
  clips = std::make_unique<const std::vector<Clip>>(std::move(read));
  return *clips;
}
