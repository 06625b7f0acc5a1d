#include "data/save/player_files.hpp"

#include "data/data_table.hpp"
#include "data/save/container.hpp"
#include "engine/base/log.hpp"
#include "engine/base/safe_folder.hpp"

PlayerFiles::PlayerFiles(std::filesystem::path folder)
    : folder_(std::make_unique<SafeFolder>(std::move(folder))) {}

PlayerFiles::~PlayerFiles() = default;

std::filesystem::path PlayerFiles::PathOf(std::string_view name) const {
  return folder_->PathOf(name);
}

bool PlayerFiles::Exists(std::string_view name) const {
  return folder_->Exists(name);
}

bool PlayerFiles::WasLost(std::string_view name) const {
  return folder_->WasPutAside(name);
}

bool PlayerFiles::ReadText(std::string_view name,
                           const std::function<void(std::string_view text)>& read) {
  if (!Exists(name)) return false;
  bool done = folder_->Read(name, [&](const std::string& message) {
    read(Decrypt(UnpackString(message), DataTable::KEY));
  });
  if (!done) DataTable::instance->DamagedFiles.emplace_back(name);
  return done;
}

void PlayerFiles::WriteText(std::string_view name, std::string_view text) {
  try {
    if (text.empty())
      folder_->Remove(name);
    else
      folder_->Write(name, PackString(Encrypt(text, DataTable::KEY)));
  } catch (const std::exception& fault) {
    Log::Error(std::string(name) + " can't be written: " + fault.what());
    if (DataTable::instance->UnsavedFile.empty()) DataTable::instance->UnsavedFile = name;
  }
}

std::vector<std::string_view> PlayerFiles::Lines(std::string_view text) {
  auto lines = Text::Split(text, '\n');
  lines.pop_back();
  lines.erase(std::find(lines.begin(), lines.end(), ""), lines.end());
  if (lines.empty()) throw Failure("it holds no record");
  return lines;
}

std::vector<std::string_view> PlayerFiles::FirstLine(std::string_view text) {
  return {text.substr(0, text.find('\n'))};
}
