/*
 * Changes files by way of a journal, so that an interrupted update can be done again. Write and
 * Remove only note a change in new_; Commit writes a numbered journal and moves the changes to
 * committed_; a thread then brings the files up to date and deletes the journal. Reading looks in
 * new_, then committed_, then on the disk. At the start the newest whole journal fills committed_
 * again. The mutex guards what the thread shares with the caller: committed_, the journal numbers,
 * ending_ and fault_. The thread doesn't touch new_.
 */
#include "engine/base/safe_folder.hpp"

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>
#include <chrono>
#include <cstring>
#include <fstream>
#include <set>

#include "engine/base/assets.hpp"
#include "engine/base/failure.hpp"
#include "engine/base/folder_lock.hpp"
#include "engine/base/log.hpp"
#include "engine/base/text.hpp"

namespace fs = std::filesystem;

namespace {

using Step = SafeFolder::Step;

constexpr std::string_view journal_name = "journal.";

fs::path With(fs::path path, std::string_view ending) {
  path += ending;
  return path;
}

// The hook runs ahead of the step, so an exception from it keeps the step from happening.
void Ask(Step step, const fs::path& path) {
  if (SafeFolder::before) SafeFolder::before(step, path);
}

[[noreturn]] void Fail(const fs::path& path) {
  throw Failure(path.filename().string() + ": " + std::strerror(errno));
}

void Delete(const fs::path& path) {
  if (!fs::exists(path)) return;
  Ask(Step::Remove, path);
  // A file that vanished since the test above is as good as deleted.
  if (unlink(path.c_str()) != 0 && errno != ENOENT) Fail(path);
}

void Rename(const fs::path& from, const fs::path& to) {
  Ask(Step::Rename, to);
  if (rename(from.c_str(), to.c_str()) != 0) Fail(to);
}

using Pieces = std::vector<std::string_view>;

void WriteWhole(const fs::path& path, const Pieces& pieces) {
  Ask(Step::Write, path);
  unlink(path.c_str());  // a link there would lead to another file
  std::ofstream file(path, std::ios::binary);
  for (std::string_view piece : pieces)
    file.write(piece.data(), static_cast<std::streamsize>(piece.size()));
  // Closing writes what is still buffered, so the stream's state tells the outcome only after it.
  file.close();
  if (file) return;
  // Fail reads errno, which unlink may change.
  int fault = errno;
  unlink(path.c_str());  // what there is of it takes up space
  errno = fault;
  Fail(path);
}

// Waits until the disk has a file or folder.
void Flush(const fs::path& path) {
  Ask(Step::Flush, path);
  int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
  if (file < 0) Fail(path);
  bool done = fsync(file) == 0 || errno == EINVAL;  // not every system flushes folders
  int fault = errno;
  close(file);
  errno = fault;
  if (!done) Fail(path);
}

// One that stays in its folder, whoever made the journal that it stands in.
bool IsFileName(std::string_view name) {
  return !name.empty() && name != "." && name != ".." && name.find('/') == name.npos;
}

// Tells a journal from one that was cut off, or whose content a power cut took.
std::string Sum(const Pieces& pieces) {
  constexpr uint64_t prime = 0x100000001b3;
  uint64_t sum = 0;
  for (std::string_view bytes : pieces)
    for (; !bytes.empty(); bytes.remove_prefix(std::min(bytes.size(), sizeof(uint64_t)))) {
      // Zeros fill up a short last word. Each piece starts a new word, so writer and reader must
      // cut the same bytes into the same pieces.
      uint64_t word = 0;
      std::memcpy(&word, bytes.data(), std::min(bytes.size(), sizeof word));
      sum = (sum ^ word) * prime;
      // Multiplying carries only upward; this brings the high bits back down.
      sum ^= sum >> 32;
    }
  return std::to_string(sum);
}

}  // namespace

SafeFolder::SafeFolder(fs::path folder) : folder_(std::move(folder)) {
  fs::create_directories(folder_);
  lock_ = std::make_unique<FolderLock>(folder_);
  FindJournals();
  // The thread starts last, as FindJournals fills the shared fields without the mutex. Without the
  // lock on the folder there is no thread, and files are only read.
  if (!IsTaken()) thread_ = std::thread(&SafeFolder::RunUpdates, this);
}

bool SafeFolder::Take() {
  if (!IsTaken()) return true;
  lock_ = std::make_unique<FolderLock>(folder_);
  if (IsTaken()) return false;
  // The other owner may have changed everything since it was read here. So all of it goes,
  // uncommitted changes too, and the journals are read anew. FindJournals searches only while
  // journal_ is 0.
  new_.clear();
  committed_.clear();
  journal_ = flushed_journal_ = 0;
  FindJournals();
  thread_ = std::thread(&SafeFolder::RunUpdates, this);
  return true;
}

SafeFolder::~SafeFolder() {
  if (IsTaken()) return;
  try {
    Commit();
  } catch (const Failure& fault) {
    Log::Error("not everything could be written: " + std::string(fault.what()));
  }
  {
    std::lock_guard lock(mutex_);
    // Set under the mutex, so that the thread can't miss it between its test and its wait.
    ending_ = true;
  }
  wake_.notify_one();
  thread_.join();
  if (!fault_.empty()) Log::Error(fault_);
}

bool SafeFolder::IsTaken() const {
  return lock_->IsTaken();
}

// No value means that no change is pending; a null pointer inside means a pending removal.
std::optional<SafeFolder::Bytes> SafeFolder::Changed(std::string_view name) const {
  if (auto change = new_.find(name); change != new_.end()) return change->second;
  std::lock_guard lock(mutex_);
  auto change = committed_.find(name);
  return change == committed_.end() ? std::nullopt : std::optional(change->second);
}

bool SafeFolder::Exists(std::string_view name) const {
  auto change = Changed(name);
  return change ? *change != nullptr : fs::exists(PathOf(name));
}

bool SafeFolder::Read(std::string_view name,
                      const std::function<void(const std::string& bytes)>& read) {
  if (!Exists(name)) return false;
  try {
    auto change = Changed(name);
    // The thread may finish an update after Exists has looked. Then the file is on the disk
    // already, since a change leaves committed_ only after the rename.
    auto file = change ? std::nullopt : ReadFile(PathOf(name));
    if (!change && !file) throw Failure("it can't be opened");
    // A Failure from the caller's function counts as damage too, and the file is put aside.
    read(change ? **change : *file);
    return true;
  } catch (const Failure& fault) {
    Log::Error(std::string(name) + " can't be read: " + fault.what());
  }
  if (!IsTaken()) PutAside(name);
  return false;
}

// Never onto an earlier one: name.bad, name.bad.2, name.bad.3 and so on.
void SafeFolder::PutAside(std::string_view name) {
  const std::string bad = std::string(name) + ".bad";
  std::string free = bad;
  for (int number = 2; Exists(free); number++) free = bad + "." + std::to_string(number);
  // A pending change may not be on the disk yet, so its bytes move to the new name through new_
  // and wait for the next Commit.
  if (auto change = Changed(name)) {
    new_[free] = *change;
    Remove(name);
    return;
  }
  try {
    Rename(PathOf(name), PathOf(free));
  } catch (const Failure& fault) {
    Log::Error("a damaged file can't be renamed: " + std::string(fault.what()));
  }
}

void SafeFolder::Write(std::string_view name, std::string_view bytes) {
  new_[std::string(name)] = std::make_shared<const std::string>(bytes);
}

void SafeFolder::Remove(std::string_view name) {
  // The entry has to stay as a null: without it the committed or stored content would show again.
  new_[std::string(name)] = nullptr;
}

std::vector<std::string> SafeFolder::Uncommitted() const {
  std::vector<std::string> names;
  for (const auto& [name, bytes] : new_) names.push_back(name);
  return names;
}

void SafeFolder::Flag(std::string_view name, bool there) {
  if (IsTaken()) return;
  try {
    // Flags skip the journal: the file appears or goes at once, and a fault is only a warning.
    Ask(Step::Flag, PathOf(name));
    if (there)
      std::ofstream(PathOf(name), std::ios::app);  // what a link there leads to stays whole
    else
      fs::remove(PathOf(name));
  } catch (const std::exception& fault) {
    Log::Warning(fault.what());
  }
}

void SafeFolder::Commit() {
  if (new_.empty()) return;
  if (IsTaken()) throw Failure("the folder is in use");
  std::unique_lock lock(mutex_);
  // A journal holds every change that isn't in the files yet, not just the new ones, because only
  // the newest whole one is read back and Update deletes the older ones.
  Changes all = new_;
  all.insert(committed_.begin(), committed_.end());  // where new_ hasn't a newer one
  const int number = journal_ + 1;
  lock.unlock();
  // The mutex is free during this, so the thread can go on. If it throws, new_ and journal_ are as
  // before, and the next Commit uses the same number.
  WriteJournal(number, all);
  lock.lock();
  for (auto& [name, bytes] : new_) committed_[name] = std::move(bytes);
  new_.clear();
  journal_ = number;
  wake_.notify_one();
  // This fault comes from the thread's earlier work; the changes of this call are in their journal
  // by now. Taking it out reports it once.
  if (!fault_.empty()) throw Failure(std::exchange(fault_, ""));
}

fs::path SafeFolder::Journal(int number) const {
  return PathOf(std::string(journal_name) + std::to_string(number));
}

// First comes the sum of all that follows. Then each file has a line with its name and size, or "-"
// if it is gone. After an empty line comes what they hold.
void SafeFolder::WriteJournal(int number, const Changes& changes) {
  std::string list;
  Pieces pieces{""};
  for (const auto& [name, bytes] : changes) {
    list += name + "," + (bytes ? std::to_string(bytes->size()) : "-") + "\n";
    if (bytes) pieces.push_back(*bytes);
  }
  list += "\n";
  // Set only now, because a view of the list would not survive its growing. With 3 bytes in a and
  // b removed, the list is "a,3", "b,-" and an empty line.
  pieces[0] = list;
  const std::string sum = Sum(pieces) + "\n";
  pieces.insert(pieces.begin(), sum);
  WriteWhole(Journal(number), pieces);
}

SafeFolder::Changes SafeFolder::ReadJournal(int number) const {
  const std::string text = ReadFile(Journal(number)).value_or("");
  // Where nothing is found, npos wraps around: plus 1 it is 0, plus 2 it is 1.
  const size_t list = text.find('\n') + 1, content = text.find("\n\n", list) + 2;
  if (list == 0 || content == 1) throw Failure("it was never written whole");
  Pieces pieces{std::string_view(text).substr(list, content - list)};
  std::string_view left = std::string_view(text).substr(content);
  Changes changes;
  for (std::string_view line : Text::Split(pieces[0].substr(0, pieces[0].size() - 2), '\n')) {
    // The last comma is the one before the size, as a name may contain commas itself.
    const size_t comma = line.rfind(',');
    const std::string name(line.substr(0, comma));
    if (!IsFileName(name)) throw Failure("\"" + name + "\" is no file name");
    Bytes& bytes = changes[name];
    int size = 0;
    // A "-" is no number, so the entry stays null, which stands for a removal.
    if (!Text::TryInt(line.substr(comma + 1), size)) continue;
    // No more is taken than is left, so a journal that was cut off yields a short piece and fails
    // the sum below.
    pieces.push_back(left.substr(0, static_cast<size_t>(size)));
    bytes = std::make_shared<const std::string>(pieces.back());
    left.remove_prefix(pieces.back().size());
  }
  if (text.substr(0, list - 1) != Sum(pieces)) throw Failure("it was never written whole");
  return changes;
}

std::set<int> SafeFolder::Journals() const {
  std::set<int> numbers;
  for (const auto& entry : fs::directory_iterator(folder_)) {
    std::string name = entry.path().filename();
    int number = 0;
    if (name.starts_with(journal_name) &&
        Text::TryInt(std::string_view(name).substr(journal_name.size()), number))
      numbers.insert(number);
  }
  return numbers;
}

// The newest whole one counts. What comes after it takes the places of those that aren't whole.
void SafeFolder::FindJournals() {
  const std::set<int> numbers = Journals();
  if (numbers.empty()) return;
  for (auto number = numbers.rbegin(); number != numbers.rend() && journal_ == 0; number++) {
    try {
      committed_ = ReadJournal(*number);
      journal_ = *number;
    } catch (const Failure& fault) {
      Log::Warning(Journal(*number).filename().string() + " is left out: " + fault.what());
    }
  }
  // None was whole. With only a damaged journal.7, the next Commit writes journal.8, and its
  // update deletes the 7; until then there is nothing to flush.
  if (journal_ == 0) journal_ = flushed_journal_ = *numbers.rbegin();
}

void SafeFolder::RunUpdates() {
  std::unique_lock lock(mutex_);
  // Does a step without the mutex, so that Commit needn't wait for the disk. It returns the number
  // read before the step, as journal_ may have moved on meanwhile.
  auto run = [&](auto step) {
    const int journal = journal_;
    lock.unlock();
    std::string fault;
    try {
      step(journal);
    } catch (const std::exception& failure) {
      fault = failure.what();
    }
    lock.lock();
    if (!fault.empty()) fault_ = fault;
    return journal;
  };
  auto news = [this] { return ending_ || journal_ != flushed_journal_; };
  for (;;) {
    wake_.wait(lock, [this] { return ending_ || !committed_.empty(); });
    if (committed_.empty()) return;
    // The disk's work can hold up a frame that writes a journal meanwhile. So there is as little of
    // it as can be: the files themselves follow once for all frames of a second.
    const auto due = std::chrono::steady_clock::now() + std::chrono::seconds(1);
    // Ends when the second is over, or at once when the folder closes and its newest journal is
    // flushed. A failed flush isn't repeated here, but Update flushes the journal again.
    while (wake_.wait_until(lock, due, news) && journal_ != flushed_journal_)
      flushed_journal_ = run([this](int journal) { FlushJournal(journal); });
    const bool last = ending_;
    // Copied under the same hold of the mutex in which run reads journal_, so the changes and the
    // number belong together.
    const Changes changes = committed_;
    run([&](int journal) { Update(journal, changes); });
    if (last) return;
  }
}

void SafeFolder::FlushJournal(int number) {
  Flush(Journal(number));
  // The journal's entry in the folder needs its own flush, besides its content.
  Flush(folder_);
}

void SafeFolder::Update(int journal, const Changes& changes) {
  FlushJournal(journal);
  // Older journals may go only now that a newer one, with all their unfinished changes, is on the
  // disk. Any that Commit has written since have higher numbers and stay.
  for (int older : Journals())
    if (older < journal) Delete(Journal(older));
  for (const auto& [name, bytes] : changes) {
    const fs::path path = PathOf(name), fresh = With(path, ".new");
    if (!bytes) {
      Delete(path);
      continue;
    }
    WriteWhole(fresh, {*bytes});
    // The content must be on the disk before the rename, or the name could lead to a file that
    // isn't whole.
    Flush(fresh);
    Rename(fresh, path);
  }
  // The renames and removals have to last before the journal that could repeat them goes.
  Flush(folder_);
  Delete(Journal(journal));
  std::lock_guard lock(mutex_);
  // Compares pointers, not content: where Commit has put in newer bytes meanwhile, they stay for
  // the next round.
  for (const auto& [name, bytes] : changes)
    if (auto change = committed_.find(name); change->second == bytes) committed_.erase(change);
}
