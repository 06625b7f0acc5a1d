#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "data/save/player_files.hpp"
#include "data/save/rod_sets.hpp"
#include "data/tables/levels.hpp"
#include "engine/base/ordered_map.hpp"
#include "engine/scene/component.hpp"

// All of the game's data while it runs: the tables that come with it, and the player's records.
//
// A table is read once, by its Load operation, and never changes. A player record is a value: copy
// it out, change it, put it back, and call its Save, which rewrites the record's whole file and is
// complete when it returns. A load lowers its flag and raises it when the records are there;
// start-up waits for it.
class DataTable : public Component {
 public:
  static DataTable* instance;

  DataTable();
  ~DataTable() override { instance = nullptr; }

  // What the player files are encrypted with. The first 16 characters are the key.
  static std::string PASSWORD, KEY;

  // Texts of no record's own, kept in the folder of the player files and in their form. An empty
  // one deletes its file.
  std::filesystem::path PathForDocumentFile(std::string_view name) const;
  std::string AESEncrypt128(std::string_view text) const;
  std::string AESDecrypt128(std::string_view base64) const;
  void BinarySerialize(std::string_view text, std::string_view name);
  std::optional<std::string> BinaryDeserialize(std::string_view name);

  int RaidStageNumber = 900;

  // Tables
  OrderedMap<int, Struct_S_T_Exp> S_T_Exp_Data;
  bool Exp_Loading_Flg = false;
  void Load_S_T_Exp_Data();

  // Player records
  OrderedMap<int, Struct_MySetItemData> MySetItemData;
  bool MySetItem_Loading_Flg = false;
  void Load_MySetItemData();
  void Save_MySetItemData(std::string_view label = "");

  // What start-up has to tell the player. A table that can't be read whole stops it for good; a
  // player file that can't be read was put aside, and its record starts anew.
  std::string TableFault;
  std::vector<std::string> DamagedFiles;
  // The first player file that couldn't be written: to be told once, whenever that is.
  std::string UnsavedFile;

 private:
  // Reads "Scripts/Table/" + name into the holder with this reader, then raises the flag: at once,
  // or a moment later.
  enum class Shape { OneStep, Waiting };
  void LoadTable(const char* name, Shape shape, bool& flag,
                 const std::function<void(std::string_view table)>& read);

  // The common end of a player file's load: a record that came unchanged from its file is ready a
  // moment later; any other is saved first.
  void FinishLoad(bool& flag, bool unchanged, const std::function<void()>& save);

  PlayerFiles files_;
};
