/*
 * Reads the files of the next scene over several frames, adding each newly named include to the
 * list, and swaps the scenes in the first Run that finds the list read to its end.
 */
#include "engine/scene/scenes.hpp"

#include <algorithm>
#include <chrono>

#include "engine/engine.hpp"

void Scenes::Load(std::string_view name) {
  LoadInBackground(name);
  // Counts the list as read, so the next Run that isn't held changes the scene at once.
  read_ = files_.size();
}

void Scenes::LoadInBackground(std::string_view name) {
  next_ = name;
  files_ = {"scenes/" + next_};
  read_ = 0;
}

float Scenes::Progress() const {
  if (!Loading()) return 1;
  return 0.9f * static_cast<float>(read_) / static_cast<float>(files_.size());
}

void Scenes::Run() {
  if (!Loading() || held) return;
  if (read_ == files_.size()) return Change();
  // As many files as a frame has room for.
  using Clock = std::chrono::steady_clock;
  const auto end = Clock::now() + std::chrono::milliseconds(12);
  while (read_ < files_.size() && Clock::now() < end)
    for (std::string& included : engine_.layouts.Prepare(files_[read_++]))
      if (std::find(files_.begin(), files_.end(), included) == files_.end())
        files_.push_back(std::move(included));
}

void Scenes::Change() {
  // Emptied before anything is built, so a Created hook below can already ask for another scene.
  active_ = std::exchange(next_, "");
  Object& root = engine_.tree.Root();
  for (const auto& object : root.Children())
    if (!object->Kept()) object->Destroy();
  engine_.Sweep();
  engine_.time.scale = 1;
  if (auto scene = engine_.layouts.Build("scenes/" + active_, root)) engine_.tree.Begin(*scene);
}
