#pragma once

#include <condition_variable>
#include <filesystem>
#include <functional>
#include <mutex>
#include <set>
#include <string>
#include <string_view>
#include <thread>
#include <vector>

// A folder of small files that a full disk, a crash or a power cut can't take from the player.
//
// A file is written beside the old one and renamed into place, so it is whole or not there. What
// was renamed may still lose its content to a power cut until the disk has it, which takes longer
// than a frame: a thread sees to that. The copy that the disk had before stays as "name.old" until
// then.
class SafeFolder {
 public:
  explicit SafeFolder(std::filesystem::path folder);
  ~SafeFolder();  // returns when the disk has everything

  std::filesystem::path PathOf(std::string_view name) const { return folder_ / name; }
  bool Exists(std::string_view name) const { return !Copies(name).empty(); }

  // Gives the file to the reader. If that ends in a Failure, the older copy gets its turn. False if
  // there was none that could be read; what was there is now kept as "name.bad". The reader must
  // not write files.
  bool Read(std::string_view name, const std::function<void(const std::string& bytes)>& read);
  bool WasPutAside(std::string_view name) const;  // some time, as a file that couldn't be read

  // A Failure if it can't be written; the old file is still there then. So is one if the disk
  // refused a file of an earlier call.
  void Write(std::string_view name, std::string_view bytes);
  void Remove(std::string_view name);

 private:
  std::vector<std::filesystem::path> Copies(std::string_view name) const;  // the newest first
  // Both while the mutex is held.
  void Flush(std::string_view name);
  void Drop(const std::filesystem::path& path);
  void RunFlushes();

  std::filesystem::path folder_;
  std::mutex mutex_;  // guards what follows, and the renaming and removing of files
  std::condition_variable wake_;
  std::set<std::string> waiting_;  // may not be on the disk yet
  // Deleted, but still open: freeing their space can take longer than a frame has.
  std::vector<int> dropped_;
  std::string fault_;
  bool ending_ = false;
  std::thread thread_;
};
