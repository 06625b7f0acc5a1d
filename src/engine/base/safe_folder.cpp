#include "engine/base/safe_folder.hpp"

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>
#include <cstring>
#include <fstream>

#include "engine/base/assets.hpp"
#include "engine/base/failure.hpp"
#include "engine/base/log.hpp"

namespace fs = std::filesystem;

namespace {

fs::path With(fs::path path, std::string_view ending) {
  path += ending;
  return path;
}

fs::path OlderCopy(const fs::path& path) {
  return With(path, ".old");
}

fs::path Fresh(const fs::path& path) {
  return With(path, ".new");
}

// Never onto an earlier one: name.bad, name.bad.2, name.bad.3 and so on.
void KeepAs(const fs::path& aside, const fs::path& path) {
  fs::path free = aside;
  for (int number = 2; fs::exists(free); number++) free = With(aside, "." + std::to_string(number));
  std::error_code fault;
  fs::rename(path, free, fault);
  if (fault) Log::Error(path.string() + " can't be renamed: " + fault.message());
}

// A copy that could be read takes the place of a file that couldn't.
void Replace(const fs::path& path, const fs::path& copy) {
  if (fs::exists(path)) KeepAs(With(path, ".torn"), path);
  std::error_code fault;
  fs::rename(copy, path, fault);
}

// Waits until the disk has a file or folder. One that is gone has nothing to wait for.
bool ToDisk(const fs::path& path) {
  int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
  if (file < 0) return errno == ENOENT;
  bool done = fsync(file) == 0 || errno == EINVAL;  // not every system flushes folders
  int fault = errno;
  close(file);
  errno = fault;
  return done;
}

}  // namespace

SafeFolder::SafeFolder(fs::path folder) : folder_(std::move(folder)) {
  fs::create_directories(folder_);
  thread_ = std::thread(&SafeFolder::RunFlushes, this);
}

SafeFolder::~SafeFolder() {
  {
    std::lock_guard lock(mutex_);
    ending_ = true;
  }
  wake_.notify_one();
  thread_.join();
  if (!fault_.empty()) Log::Error(fault_);
}

std::vector<fs::path> SafeFolder::Copies(std::string_view name) const {
  fs::path path = PathOf(name), old = OlderCopy(path);
  std::vector<fs::path> copies;
  // Where only the file itself is missing, the game ended between the two steps of Write.
  bool halfway = !fs::exists(path) && fs::exists(old);
  for (const fs::path& copy : {halfway ? Fresh(path) : path, old})
    if (fs::exists(copy)) copies.push_back(copy);
  return copies;
}

bool SafeFolder::Read(std::string_view name,
                      const std::function<void(const std::string& bytes)>& read) {
  // The older copy must not be dropped while it may be needed.
  std::lock_guard lock(mutex_);
  std::vector<fs::path> copies = Copies(name);
  for (const fs::path& copy : copies) {
    try {
      auto bytes = ReadFile(copy);
      if (!bytes) throw Failure("it can't be opened");
      read(*bytes);
    } catch (const Failure& fault) {
      Log::Error(copy.filename().string() + " can't be read: " + fault.what());
      continue;
    }
    if (copy != PathOf(name)) Replace(PathOf(name), copy);
    if (copies.size() > 1) Flush(name);
    return true;
  }
  for (const fs::path& copy : copies) KeepAs(With(PathOf(name), ".bad"), copy);
  return false;
}

bool SafeFolder::WasPutAside(std::string_view name) const {
  return fs::exists(With(PathOf(name), ".bad"));
}

void SafeFolder::Write(std::string_view name, std::string_view bytes) {
  fs::path path = PathOf(name), fresh = Fresh(path), old = OlderCopy(path);
  std::ofstream file(fresh, std::ios::binary);
  file.write(bytes.data(), static_cast<std::streamsize>(bytes.size()));
  file.close();
  if (!file) {
    std::string reason = std::strerror(errno);
    std::error_code ignored;
    fs::remove(fresh, ignored);
    throw Failure(reason);
  }
  std::string earlier_fault;
  {
    std::lock_guard lock(mutex_);
    // Where an older copy is still there, that is the one that the disk has. Renaming onto a file
    // would make some systems write to the disk at once.
    if (fs::exists(old))
      Drop(path);
    else if (fs::exists(path))
      fs::rename(path, old);
    fs::rename(fresh, path);
    Flush(name);
    earlier_fault.swap(fault_);
  }
  if (!earlier_fault.empty()) throw Failure(earlier_fault);
}

void SafeFolder::Remove(std::string_view name) {
  std::lock_guard lock(mutex_);
  Drop(OlderCopy(PathOf(name)));
  Drop(PathOf(name));
  Flush(name);
  if (fs::exists(PathOf(name))) throw Failure("it can't be deleted");
}

void SafeFolder::Drop(const fs::path& path) {
  int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
  if (file < 0) return;
  dropped_.push_back(file);
  std::error_code ignored;
  fs::remove(path, ignored);
}

void SafeFolder::Flush(std::string_view name) {
  waiting_.emplace(name);
  wake_.notify_one();
}

void SafeFolder::RunFlushes() {
  std::unique_lock lock(mutex_);
  for (;;) {
    wake_.wait(lock, [this] { return ending_ || !waiting_.empty(); });
    if (waiting_.empty()) return;
    std::set<std::string> names;
    names.swap(waiting_);
    lock.unlock();
    std::string fault;
    auto flush = [&fault](const fs::path& path) {
      if (!ToDisk(path)) fault = path.string() + ": " + std::strerror(errno);
    };
    for (const std::string& name : names) flush(PathOf(name));
    flush(folder_);
    lock.lock();
    if (!fault.empty()) fault_ = fault;
    // One that was written again meanwhile still needs its older copy.
    for (const std::string& name : names)
      if (fault.empty() && !waiting_.contains(name)) Drop(OlderCopy(PathOf(name)));
    std::vector<int> dropped;
    dropped.swap(dropped_);
    lock.unlock();
    for (int file : dropped) close(file);
    lock.lock();
  }
}
