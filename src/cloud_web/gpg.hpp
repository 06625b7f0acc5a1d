#pragma once

#include <functional>
#include <optional>
#include <string>

#include "engine/device/saved_games.hpp"
#include "engine/scene/component.hpp"
#include "engine/scene/signal.hpp"

// Keeps the player's whole state, as one text, among the saved games of their account, so that they
// can go on with it on another device.
//
// A device that has never saved there takes over what start-up finds, and one that has lost some
// records takes those. Until that is settled it writes nothing by itself: a game begun a minute ago
// must not replace one of years.
class Gpg : public Component {
 public:
  static inline Ref<Gpg> instance;
  void Created() override;
  void Start() override;

  // Called after nearly every change of the player's. While one save waits for its turn, a further
  // one only gives it the newer text.
  void Save_GoogleCloudData();
  // The same with all that this frame still changes: what is bought, and what it costs.
  void SaveAfterFrame();
  // For a player who asks for it: writes whatever the account holds.
  void Btn_SaveButton();
  // Start-up's one read. False, and nothing happens, where there was no network.
  bool Load_GoogleCloudData();
  void LoadFromCloud();

  void GPGS_CheckNetWork();
  void GPGS_Login();
  void GPGS_SignOut();

  // From MyLocalGameData.
  void Set_SaveDay();

  // Set by the game: the player's state as a text, none if it makes no sense; and back, false if
  // the text wasn't taken over.
  std::function<std::optional<std::string>()> create_text;
  std::function<bool(const std::string& text)> import_text;

  struct Data {
    std::string Name, Id;
  };
  Data GoogleData;      // of the account, once the player is signed in
  std::string SaveDay;  // when this device last saved, as the settings window shows it
  // The last save has left this device, or there is none to wait for.
  bool GoogleSaveFlg = false;
  bool GoolgleDataSaveFlg = false;  // and the service has confirmed it
  Signal<> save_day_changed;
  Signal<> save_ended;  // well or not: nobody has to wait for it any more
  // A read is under way. Who clears it has waited long enough: what still comes isn't imported.
  bool LoadFlg = false;
  bool NetworkFlg = false;  // there was one at the start

  // What the last read of this run has found.
  enum class Found { Unknown, Nothing, Game };
  Found found = Found::Unknown;

 private:
  void RequestSave(bool asked_by_player);
  Routine IEnum_SaveAfterFrame();
  Routine Save(std::string f_Name);
  Routine Load(std::string f_Name);
  void OnSaveGameOpendToSave(std::optional<SavedGames::Game> game);
  void OnSaveGameWritten(bool done);
  void OnSaveGameOpendToRead(std::optional<SavedGames::Game> game);
  void OnLoadGameDataToRead(std::optional<std::string> bytes);
  void GPGS_SaveLoadData(const std::string& f_FileName, bool f_Type);
  void NoteSaveTime();
  void EndSave(const std::string& fault);
  void Import(const std::string& text);

  bool save_due_ = false;      // at the frame's end
  bool save_waits_ = false;    // for sign-in, or for the save before it
  bool SaveFlg = false;        // a save is being opened
  std::string StringGameData;  // of the save that waits
  std::string SaveData;        // of the one that is written
};
