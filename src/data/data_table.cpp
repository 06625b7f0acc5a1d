/*
 * Sets up the store of the game's data and holds the helpers that the loads and saves share. The
 * constructor publishes the instance and derives the key that the encrypting methods use, so it
 * must run before them. FinishLoad and LoadList give the lists their common ending: an unchanged
 * list raises its flag after a short wait, and any other is saved.
 */
#include "data/data_table.hpp"

#include "data/save/container.hpp"
#include "data/settings.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"

std::string DataTable::PASSWORD, DataTable::KEY;

DataTable::DataTable(const Settings& settings, const std::filesystem::path& folder)
    : settings_(settings), files_(folder) {
  instance = this;
  PASSWORD = settings.save_pass_phrase;
  KEY = PASSWORD.substr(0, 16);
  GameVersion = settings.game_version;
  FollowAccountThatIsAhead();
}

std::filesystem::path DataTable::PathForDocumentFile(std::string_view name) const {
  return files_.PathOf(name);
}

std::string DataTable::AESEncrypt128(std::string_view text) const {
  return Encrypt(text, KEY);
}

std::string DataTable::AESDecrypt128(std::string_view base64) const {
  return Decrypt(base64, KEY);
}

void DataTable::BinarySerialize(std::string_view text, std::string_view name) {
  files_.WriteText(name, text);
}

std::optional<std::string> DataTable::BinaryDeserialize(std::string_view name) {
  if (!files_.Exists(name)) Log::Error(std::string(name) + " is missing");
  // A missing file is logged and gives no text, which differs from an empty one.
  std::optional<std::string> found;
  files_.ReadText(name, [&](std::string_view text) { found = text; });
  return found;
}

void DataTable::Save_AllGameData() {
  Save_My_Achievement_Data();
  Save_MyItemData();
  Save_MailBox_Data();
  Save_MyMissionWorld_Data();
  Save_MyDailyMission();
  Save_MyPond_Data();
  Save_MyProfileData();
  Save_My_RecordFishSize_Data();
  Save_MyFishBook_Data();
  Save_MyMakeItem_Data();
  Save_MyOpenLocalPosition();
  Save_MyChProperty();
  Save_MyFishRaid_Data();
}

void DataTable::FinishLoad(bool& flag, bool unchanged, const std::function<void()>& save) {
  // The flag is held by reference and must outlive the wait, as a member of this class does. The
  // save function is copied.
  After(settle_seconds, [&flag, unchanged, save] {
    if (unchanged)
      flag = true;
    else
      save();
  });
}

void DataTable::LoadList(bool& flag, void (DataTable::*save)(), const std::function<bool()>& read) {
  bool unchanged = false;
  // If the reading fails, nothing more happens: the list isn't saved over its file.
  if (Reads(flag, [&] { unchanged = read(); }))
    FinishLoad(flag, unchanged, [this, save] { (this->*save)(); });
}
