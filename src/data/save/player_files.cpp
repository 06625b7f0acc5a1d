/*
 * Keeps the player's records as encrypted texts in one folder, with a list that remembers for each
 * name whether a file was stored and how a loss stands. Reading and writing a text both update
 * that list. The list is written through the same folder object as the records, so it waits for
 * Commit just as they do. A loss begins as Open and ends as Settled or None; the list carries it
 * into later starts.
 */
#include "data/save/player_files.hpp"

#include "data/data_table.hpp"
#include "data/save/container.hpp"
#include "engine/base/log.hpp"
#include "engine/base/safe_folder.hpp"

namespace {

// A row for each file: its name, whether it is there, and how its loss was settled.
constexpr const char* list = "files.csv";

}  // namespace

PlayerFiles::PlayerFiles(std::filesystem::path folder)
    : folder_(std::make_unique<SafeFolder>(std::move(folder))) {
  ReadList();
}

void PlayerFiles::ReadList() {
  known_.clear();
  folder_->Read(list, [this](const std::string& text) {
    for (std::string_view line : Lines(text)) {
      RowReader row(line);
      std::string name;
      bool stored = false;
      int loss = 0;
      row(name, stored, loss);
      // The number is the position in Loss (0 None, 1 Open, 2 Settled), so that order must stay
      // for stored lists to keep their meaning.
      known_[name] = {stored, static_cast<Loss>(loss)};
    }
  });
}

PlayerFiles::~PlayerFiles() = default;

bool PlayerFiles::AreTaken() const {
  return folder_->IsTaken();
}

bool PlayerFiles::Take() {
  if (!folder_->Take()) return false;
  // The copy that held the folder may have changed the list, and saving the old one would undo
  // that.
  ReadList();
  return true;
}

std::filesystem::path PlayerFiles::PathOf(std::string_view name) const {
  return folder_->PathOf(name);
}

bool PlayerFiles::Exists(std::string_view name) const {
  return folder_->Exists(name);
}

bool PlayerFiles::Expected(std::string_view name) const {
  return Exists(name) || Get(name).stored;
}

bool PlayerFiles::IsLost(std::string_view name) const {
  return Get(name).loss == Loss::Open;
}

bool PlayerFiles::WasLost(std::string_view name) const {
  return Get(name).loss != Loss::None;
}

void PlayerFiles::SettleLosses(bool came_back) {
  bool changed = false;
  for (auto& [name, known] : known_) {
    if (known.loss != Loss::Open) continue;
    known.loss = came_back ? Loss::None : Loss::Settled;
    changed = true;
  }
  if (changed) SaveList();
}

PlayerFiles::Known PlayerFiles::Get(std::string_view name) const {
  auto known = known_.find(name);
  return known == known_.end() ? Known() : known->second;
}

void PlayerFiles::Set(std::string_view name, Known known) {
  // Each successful read comes here too; an unchanged entry mustn't cause a new write of the list.
  if (Get(name) == known) return;
  known_[std::string(name)] = known;
  SaveList();
}

void PlayerFiles::SaveList() {
  std::string text;
  for (const auto& [name, known] : known_) {
    RowWriter row(text);
    row(name, known.stored, static_cast<int>(known.loss));
    row.EndRow();
  }
  folder_->Write(list, text);
}

bool PlayerFiles::ReadText(std::string_view name,
                           const std::function<void(std::string_view text)>& read) {
  // On a first start there is neither a file nor an entry, so nothing is reported as lost.
  if (!Expected(name)) return false;
  bool done = folder_->Read(name, [&](const std::string& message) {
    read(Decrypt(UnpackString(message), DataTable::KEY));
  });
  if (done) {
    // The loss mark stays, since the file may be the one that was begun anew.
    Set(name, {true, Get(name).loss});
  } else {
    Set(name, {false, Loss::Open});
    Data().DamagedFiles.emplace_back(name);
  }
  return done;
}

void PlayerFiles::WriteText(std::string_view name, std::string_view text) {
  if (text.empty())
    folder_->Remove(name);
  else
    folder_->Write(name, PackString(Encrypt(text, DataTable::KEY)));
  // An empty text is noted as not stored, so that its missing file isn't taken for a loss at the
  // next read.
  Set(name, {!text.empty(), Get(name).loss});
}

bool PlayerFiles::Commit() {
  if (AreTaken()) return false;
  try {
    folder_->Commit();
    refused_ = false;
    Data().UnsavedFile.clear();
  } catch (const Failure& fault) {
    // Of several refusals in a row only the first is logged; a commit that succeeds resets this.
    if (!refused_) Log::Error("the player's files can't be written: " + std::string(fault.what()));
    refused_ = true;
    auto waiting = folder_->Uncommitted();
    std::string& unsaved = Data().UnsavedFile;
    if (unsaved.empty() && !waiting.empty()) unsaved = waiting.front();
  }
  return !refused_;
}

bool PlayerFiles::Waits(std::string_view name) const {
  auto waiting = folder_->Uncommitted();
  return std::find(waiting.begin(), waiting.end(), name) != waiting.end();
}

void PlayerFiles::Flag(std::string_view name, bool there) {
  folder_->Flag(name, there);
}

std::vector<std::string_view> PlayerFiles::Lines(std::string_view text) {
  auto lines = Text::Split(text, '\n');
  // Drops what follows the last line end: nothing after a complete file, a half-written row after
  // a torn one.
  lines.pop_back();
  lines.erase(std::find(lines.begin(), lines.end(), ""), lines.end());
  if (lines.empty()) throw Failure("it holds no record");
  return lines;
}

std::vector<std::string_view> PlayerFiles::FirstLine(std::string_view text) {
  // Without a line end, find gives npos and the whole text is the line.
  return {text.substr(0, text.find('\n'))};
}
