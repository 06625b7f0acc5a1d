#pragma once

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cerrno>
#include <filesystem>

// Keeps a folder for its owner, also from other programs. It ends with the program, however that
// ends. Where the disk knows no locks, nobody is kept out.
class FolderLock {
 public:
  explicit FolderLock(const std::filesystem::path& folder)
      : file_(open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC)),
        taken_(flock(file_, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK) {}
  FolderLock(const FolderLock&) = delete;
  ~FolderLock() { close(file_); }

  bool IsTaken() const { return taken_; }  // by somebody else

 private:
  const int file_;
  const bool taken_;
};
