#pragma once

#include <filesystem>
#include <fstream>
#include <limits>
#include <mutex>
#include <set>

#include "engine/base/failure.hpp"
#include "engine/base/safe_folder.hpp"

// While it lives, the disk serves some steps and then fails for good, as if there were no space
// left, the game had been killed, or the power had gone.
class FailingDisk {
 public:
  enum Fault { Full, GameEnds, PowerCut };

  FailingDisk(Fault fault, int steps) : fault_(fault), left_(steps) {
    SafeFolder::before = [this](auto step, const auto& file) { Ask(step, file); };
  }
  ~FailingDisk() { SafeFolder::before = nullptr; }
  bool Failed() {
    std::lock_guard lock(mutex_);
    return failed_;
  }
  void Mend() {
    std::lock_guard lock(mutex_);
    failed_ = false;
    left_ = std::numeric_limits<int>::max();
  }

 private:
  using Step = SafeFolder::Step;

  void Ask(Step step, const std::filesystem::path& file) {
    std::lock_guard lock(mutex_);
    if (fault_ == Full && step != Step::Write) return;
    if (!failed_ && left_-- > 0) {
      if (step == Step::Write) unflushed_.insert(file);
      if (step == Step::Flush) unflushed_.erase(file);
      if (step == Step::Rename && unflushed_.erase(file.string() + ".new")) unflushed_.insert(file);
      return;
    }
    if (!failed_ && fault_ != Full) Leave(step, file);
    failed_ = true;
    throw Failure("the disk has failed");
  }
  // What was under way stays half done, and a power cut takes what the disk didn't have yet.
  void Leave(Step step, const std::filesystem::path& file) {
    if (step == Step::Write) std::ofstream(file) << "hal";
    if (fault_ != PowerCut) return;
    for (const auto& lost : unflushed_)
      if (std::filesystem::exists(lost)) std::filesystem::resize_file(lost, 0);
  }

  const Fault fault_;
  std::mutex mutex_;
  int left_;
  bool failed_ = false;
  std::set<std::filesystem::path> unflushed_;
};
