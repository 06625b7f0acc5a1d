// The player's game as a whole, and the tables that it is played by.
#include "cloud_web/gpg.hpp"
#include "cloud_web/save_upload.hpp"
#include "cloud_web/web_data.hpp"
#include "data/data_table.hpp"
#include "devtools/analysis.hpp"
#include "devtools/developer_tool.hpp"
#include "devtools/table_exports.hpp"
#include "engine/base/failure.hpp"
#include "engine/scene/the.hpp"

namespace {

// Shared by the two tools below, so that the one reads what the other has written.
constexpr const char* copy = "GoogleData.data";

std::string Btn_SaveGoogleData(const Typed&) {
  const auto text = Data().Create_StringGoogleData();
  // Thrown before the file is touched, so a copy from an earlier time stays as it was.
  if (!text) throw Failure("the game makes no sense as a text");
  Data().BinarySerialize(*text, copy);
  return std::string("Saved as ") + copy;
}

std::string Btn_LoadGoogleData(const Typed&) {
  const auto text = Data().BinaryDeserialize(copy);
  // Two things can go wrong, and the texts keep them apart: here nothing could be read, below the
  // text was read but Set_StringGoogleData turned it down.
  if (!text) throw Failure(std::string("there is no ") + copy);
  if (!Data().Set_StringGoogleData(text, true, false)) throw Failure("it wasn't taken over");
  return std::string("Taken over from ") + copy;
}

std::string Btn_SaveButton(const Typed&) {
  // The text returned tells only that the save was asked for, not how it ended. The same goes for
  // loading from the cloud.
  Gpg::instance->Btn_SaveButton();
  return "The cloud save is under way";
}

std::string Btn_LoadButton(const Typed&) {
  Gpg::instance->LoadFromCloud();
  return "The cloud is asked for the game";
}

// Even if it was sent before.
std::string Btn_PhpServerData(const Typed&) {
  constexpr int reachable = 2;
  WebData::instance->WebServerSaveFlg = false;
  // The host is taken as reachable without being asked here. Both fields have to be set before
  // Send_PhpServerData is called, or it would start from their old values.
  WebData::instance->CheckWebServerConnectType = reachable;
  CommonScr::Send_PhpServerData(false);
  return "The copy is under way, for players in Korea";
}

std::string Btn_RecPhp(const Typed&) {
  // As with sending, what is told is only that the question went out; whether a copy comes back
  // isn't known at this point.
  CommonScr::Rec_PhpServerData();
  return "The web host is asked for the copy";
}

std::string Btn_Analysis(const Typed&) {
  The<Analysis>()->Load_GameData();
  return "The log tells how far players come";
}

std::string ExportTables(const Typed& typed) {
  const std::string& table = typed.Line(0);
  // A name means that one table, and a false from ExportTable becomes a Failure that repeats the
  // name. An empty line means all of them.
  if (!table.empty()) {
    if (!ExportTable(table)) throw Failure("there is no table " + table);
    return table + " is written";
  }
  // The names come from TableExports itself, so the results aren't looked at here. The number told
  // is the length of that list, not a count of files that were written.
  for (const TableExport& one : TableExports()) ExportTable(one.table);
  return std::to_string(TableExports().size()) + " tables are written";
}

}  // namespace

DeveloperTools SaveTools() {
  return {"Saves",
          {{"Save a copy of the game", {}, Btn_SaveGoogleData},
           {"Take the copy over", {}, Btn_LoadGoogleData},
           {"Save to the cloud", {}, Btn_SaveButton},
           {"Load from the cloud", {}, Btn_LoadButton},
           {"Send a copy to the web host", {}, Btn_PhpServerData},
           {"Take over the web host's copy", {}, Btn_RecPhp},
           {"Count the copies of players", {}, Btn_Analysis},
           {"Write tables out; all without a name", {"S_T_..."}, ExportTables}}};
}
