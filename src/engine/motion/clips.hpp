#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/scene/tweens.hpp"

// Where a clip is about to put its object, within the parent.
struct RootMotion {
  Vec3 position, rotation;
};

// What an Animator plays. Objects that move alike share one file of clips:
//
//   <clips>
//     <clip name="Nibble" seconds="2" then="Waiting">
//       <joint name="Bone01">
//         <key at="0.2" move="0 0 -0.05" turn="0 6 0"/>
//         <key at="0.5" move="0 0 0"/>
//       </joint>
//     </clip>
//   </clips>
//
// A joint is an object below the animated one, by its path; the path may begin at any depth. Its
// keys tell how far it is moved and turned away from its own place and how much larger it is, at so
// many seconds from the start. What they leave out stands still, and at its end a joint is back
// where it began, so that a clip can go on for ever. With every="0.5" it begins anew that often. A
// key is reached softly; other ways are ease="linear", "bounce-in" and "bounce-out".
//
// <root> moves the animated object itself. Its keys tell metres and degrees a second, as the object
// sees them: <key at="0" move="0 0 -1" turn="0 30 0"/>.
//
// Past its end a clip begins anew. One that goes on as another, then="Waiting", ends with its last
// keys. with="Swim" adds the joints of a clip that stands before it.
struct Clip {
  struct Key {
    float at = 0;
    Vec3 value;
    Ease ease = Ease::InOut;
  };
  // One value over time. A scale is told as what comes to 1.
  struct Track {
    std::string joint;
    Tweens::Value value;
    float seconds;
    std::vector<Key> keys;

    Vec3 At(double time) const;
  };

  std::string name, then;
  float seconds = 1;
  std::vector<Track> joints, root;

  // Moves the animated object on by so many seconds, the last of which is this one of the clip.
  void MoveRoot(double time, float seconds, RootMotion& next) const;
};

const Clip* FindClip(const std::vector<Clip>& clips, std::string_view name);  // none if unknown

// They are read once and kept for the whole process. Mistakes are reported with file and line.
const std::vector<Clip>& ReadClips(std::string_view file);
