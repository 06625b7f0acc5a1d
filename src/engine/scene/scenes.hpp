#pragma once

#include <string>
#include <string_view>
#include <vector>

class Engine;

// One scene is active at a time. A change takes place at the end of a frame: the objects of the old
// scene go, but for the kept ones of its top level, and time runs at its normal pace again.
class Scenes {
 public:
  explicit Scenes(Engine& engine) : engine_(engine) {}

  const std::string& Active() const { return active_; }

  void Load(std::string_view name);  // at the end of this frame
  // A little in each frame; changes by itself when everything is read.
  void LoadInBackground(std::string_view name);
  bool Loading() const { return !next_.empty(); }
  float Progress() const;  // 0 to 0.9 while it reads, 1 when the scene is there

  // While the player has something to answer first, nothing is read and no scene begins.
  bool held = false;

  void Run();  // the frame's end

 private:
  void Change();

  Engine& engine_;
  std::string active_;
  std::string next_;
  std::vector<std::string> files_;  // of the next scene, as far as they are known
  size_t read_ = 0;
};
