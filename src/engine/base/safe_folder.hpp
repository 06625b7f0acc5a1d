#pragma once

#include <condition_variable>
#include <filesystem>
#include <functional>
#include <map>
#include <memory>
#include <mutex>
#include <optional>
#include <set>
#include <string>
#include <string_view>
#include <thread>
#include <vector>

class FolderLock;

// A folder of small files that a full disk, a crash or a power cut can't take from the player.
//
// Changes that are committed together reach the disk together or not at all. They are first written
// as a journal, one new file. Waiting until the disk has it takes longer than a frame, so a thread
// does that, and brings the files themselves up to date after it. A game that ended in between goes
// on from the journal.
//
// The first to open a folder has it until it ends. Whoever opens it meanwhile may read, and changes
// nothing on the disk, until a later Take gives him the folder.
class SafeFolder {
 public:
  explicit SafeFolder(std::filesystem::path folder);
  ~SafeFolder();  // commits, and returns when the disk has everything

  bool IsTaken() const;  // by another one
  // Asks for a taken folder again. True if it is free: what was read may be old then, and what was
  // written meanwhile is forgotten.
  bool Take();

  std::filesystem::path PathOf(std::string_view name) const { return folder_ / name; }
  bool Exists(std::string_view name) const;

  // Gives the file to the reader. False if there is none, or if the reading ends in a Failure: the
  // file is then kept as "name.bad".
  bool Read(std::string_view name, const std::function<void(const std::string& bytes)>& read);

  // These hold from now on, for Exists and Read too, but stay in memory until they are committed.
  void Write(std::string_view name, std::string_view bytes);
  void Remove(std::string_view name);

  // A Failure if the disk can't take the changes: they then go with the next commit. It is one too
  // if the disk had trouble with an earlier one.
  void Commit();
  std::vector<std::string> Uncommitted() const;

  // A file without content, there or gone at once. Even a full disk takes it.
  void Flag(std::string_view name, bool there);

  // Asked before each step on the disk. Tests end the game there, or fill the disk: a Failure keeps
  // the step from being done.
  enum class Step { Flag, Write, Flush, Rename, Remove };
  static inline std::function<void(Step step, const std::filesystem::path& file)> before;

 private:
  using Bytes = std::shared_ptr<const std::string>;  // none where the file is removed
  using Changes = std::map<std::string, Bytes, std::less<>>;
  std::optional<Bytes> Changed(std::string_view name) const;
  void PutAside(std::string_view name);
  std::filesystem::path Journal(int number) const;
  void WriteJournal(int number, const Changes& changes);
  Changes ReadJournal(int number) const;
  std::set<int> Journals() const;
  void FindJournals();
  void RunUpdates();
  void FlushJournal(int number);
  void Update(int journal, const Changes& changes);

  std::filesystem::path folder_;
  std::unique_ptr<FolderLock> lock_;
  Changes new_;               // not committed yet
  mutable std::mutex mutex_;  // guards what follows
  std::condition_variable wake_;
  Changes committed_;  // but their files aren't up to date yet: every journal holds them all
  int journal_ = 0;    // the last that was written
  int flushed_journal_ = 0;
  std::string fault_;
  bool ending_ = false;
  std::thread thread_;
};
