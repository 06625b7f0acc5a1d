/*
 * Saves the player's state to the account and loads it from there, through routines that wait for
 * the service and callbacks that clear the flags they wait on. A save goes from RequestSave
 * through Save, the opening and the commit to EndSave; a load goes from LoadFromCloud through
 * Load, the opening and the read to Import. SaveFlg and LoadFlg mark the stage under way. What a
 * load finds decides whether later saves may go out unasked.
 */
#include "cloud_web/gpg.hpp"

#include "cloud_web/save_upload.hpp"
#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "kit/labels.hpp"

using CommonScr::DrawLoadingText;

namespace {

// Saving and loading share this name; under another one, existing saves would not be found.
constexpr const char* SaveFileName = "ZuzAdurere";
constexpr const char* date_form = "yyyy-MM-dd HH:mm:ss";

// Real seconds, since a paused game still saves.
constexpr float save_login_pause = 2, load_login_pause = 5;
constexpr double longest_save = 300, longest_load = 60;

SavedGames& Service() {
  return *TheEngine().saved_games;
}

}  // namespace

void Gpg::Created() {
  if (instance) {
    Host().Destroy();
    return;
  }
  instance = this;
  GPGS_CheckNetWork();
}

void Gpg::Start() {
  GPGS_Login();
}

void Gpg::GPGS_CheckNetWork() {
  NetworkFlg = TheEngine().device->NetworkReachable();
  if (NetworkFlg) Service().Connect();
}

void Gpg::GPGS_Login() {
  DrawLoadingText("GPGS_Login1 - Connect");
  if (Service().SignedIn()) {
    DrawLoadingText("GPGS_Login3 - Connect");
    return;
  }
  DrawLoadingText("GPGS_Login2 - Connect");
  if (!Service().Connected()) Service().Connect();  // the network came later than the game
  // Nothing is retried here. Save and Load ask for SignedIn themselves and call this again after a
  // pause.
  Service().SignIn([this](bool done) {
    if (done) GoogleData = {.Name = Service().UserName(), .Id = Service().UserId()};
    DrawLoadingText(done ? "GPGS_Login - Success" : "GPGS_Login - Fail");
  });
}

void Gpg::GPGS_SignOut() {
  Service().SignOut();
}

void Gpg::GPGS_SaveLoadData(const std::string& f_FileName, bool f_Type) {
  DrawLoadingText("GPGS_SaveData1-1 -" + f_FileName);
  if (!Service().Connected()) {
    DrawLoadingText("GPGS_SaveData1-2 -" + f_FileName);
    Service().Connect();
  }
  DrawLoadingText("GPGS_SaveData1-3 -" + f_FileName);
  DrawLoadingText((f_Type ? "GPGS_SaveData2 -" : "GPGS_LoadData2 -") + f_FileName);
  Service().Open(f_FileName, [this, f_Type](std::optional<SavedGames::Game> game) {
    f_Type ? OnSaveGameOpendToSave(std::move(game)) : OnSaveGameOpendToRead(std::move(game));
  });
}

void Gpg::Save_GoogleCloudData() {
  RequestSave(false);
}

void Gpg::SaveAfterFrame() {
  if (!save_due_) StartRoutine(IEnum_SaveAfterFrame());
}

Routine Gpg::IEnum_SaveAfterFrame() {
  {
    // The block ends before the save, so a change made after this frame can ask for a save of its
    // own.
    Busy due(save_due_);
    co_await EndOfFrame();
  }
  Save_GoogleCloudData();
}

void Gpg::Btn_SaveButton() {
  RequestSave(true);
}

void Gpg::RequestSave(bool asked_by_player) {
  CommonScr::Send_PhpServerData(false);
  GoogleSaveFlg = GoolgleDataSaveFlg = false;
  const DataTable& data = ::Data();
  // Such a device writes unasked only once a read has found the account empty. Found::Unknown
  // holds it back as well, since a failed read proves nothing.
  bool unsettled = data.Get_MyGoogleDataTime() || data.HasLostRecords();
  if (unsettled && found != Found::Nothing && !asked_by_player)
    return EndSave("the account may hold what this device lacks");
  auto text = create_text ? create_text() : std::nullopt;
  if (!text) return EndSave("the player's records make no sense");
  StringGameData = std::move(*text);
  // The text above is replaced even while a save waits, so the waiting routine takes the newest
  // one when its turn comes.
  if (!save_waits_) StartRoutine(Save(SaveFileName));
}

Routine Gpg::Save(std::string f_Name) {
  {
    Busy waiting(save_waits_);
    while (!Service().SignedIn()) {
      GPGS_Login();
      co_await RealSeconds(save_login_pause);
    }
    // SaveFlg belongs to the save before this one. Once the block ends, save_waits_ is free, and a
    // further request starts a routine that waits here in turn.
    if (SaveFlg) co_await Until([this] { return !SaveFlg; });
  }
  SaveFlg = true;
  // Moved only now, after the wait, so that the earlier save's text isn't replaced while its game
  // is being opened.
  SaveData = std::move(StringGameData);
  GPGS_SaveLoadData(f_Name, true);
  // A service that never answers doesn't hold up the saves after this one.
  double latest = TheEngine().time.real + longest_save;
  // This waits for the opening, not for the write: OnSaveGameOpendToSave clears the flag before it
  // commits.
  co_await Until([&] { return !SaveFlg || TheEngine().time.real >= latest; });
  if (!SaveFlg) co_return;
  SaveFlg = false;
  EndSave("the service doesn't answer");
}

void Gpg::OnSaveGameOpendToSave(std::optional<SavedGames::Game> game) {
  SaveFlg = false;
  if (!game) return EndSave("the saved game can't be opened");
  // Devices compare their versions by this played time: the time of day at which they saved.
  DateTime now = CommonScr::InterNetDateTime();
  // Seconds since midnight: a save at 01:02:03 gives 3723.
  game->played_seconds = static_cast<int>(now.SecondsSince(now.Date()));
  game->description = "Save at " + now.Format(date_form);
  Service().Commit(*game, SaveData, [this](bool done) { OnSaveGameWritten(done); });
  GoogleSaveFlg = true;
}

// The time is noted only after a confirmed write, so a failed one leaves an unsettled device
// unsettled.
void Gpg::OnSaveGameWritten(bool done) {
  GoolgleDataSaveFlg = done;
  if (done) NoteSaveTime();
  EndSave(done ? "" : "the service can't write it");
}

void Gpg::NoteSaveTime() {
  DataTable& data = ::Data();
  // Comes first, since the numbers copied below are read from the time it notes.
  data.Save_MyGoogleDataTime();
  data.AcceptLosses();
  const Struct_GoogleDataSaveTime& time = data.MyGoogleDataSaveTime;
  auto& numbers = data.MyLocalGameData.Valum;
  numbers[CloudSaveYear] = time.Year;
  numbers[CloudSaveMonth] = time.Month;
  numbers[CloudSaveDay] = time.Day;
  numbers[CloudSaveHour] = time.Hour;
  numbers[CloudSaveMinute] = time.Minute;
  data.Save_MyLocalGameData();
  Set_SaveDay();
  save_day_changed.Tell();
}

// Every way a request can fail or finish comes through here, so those who wait for save_ended are
// told in each case. An empty fault means success.
void Gpg::EndSave(const std::string& fault) {
  if (!fault.empty()) Log::Warning("not saved to the cloud: " + fault);
  GoogleSaveFlg = true;
  save_ended.Tell();
}

void Gpg::Set_SaveDay() {
  const auto& numbers = ::Data().MyLocalGameData.Valum;
  // Numbers that make no valid date, as before a first save, show as 0.0.0.0.
  const auto saved =
      DateTime::Read(numbers[CloudSaveYear], numbers[CloudSaveMonth], numbers[CloudSaveDay],
                     numbers[CloudSaveHour], numbers[CloudSaveMinute]);
  SaveDay = "SaveTime : " + (saved ? saved->Format(date_form) : "0.0.0.0");
}

bool Gpg::Load_GoogleCloudData() {
  if (NetworkFlg)
    LoadFromCloud();
  else
    DrawLoadingText("Gpg-1 GameData");
  return NetworkFlg;
}

void Gpg::LoadFromCloud() {
  LoadFlg = true;
  found = Found::Unknown;
  StartRoutine(Load(SaveFileName));
}

Routine Gpg::Load(std::string f_Name) {
  // One limit of 60 seconds covers both sign-in and reading. Clearing LoadFlg from outside ends
  // the wait early, too.
  double latest = TheEngine().time.real + longest_load;
  auto over = [&] { return !LoadFlg || TheEngine().time.real >= latest; };
  DrawLoadingText("Gpg-2 GameData");
  while (!Service().SignedIn() && !over()) {
    GPGS_Login();
    co_await RealSeconds(load_login_pause);
  }
  if (!over()) {
    DrawLoadingText("Load-2" + f_Name);
    GPGS_SaveLoadData(f_Name, false);
    co_await Until(over);
  }
  LoadFlg = false;
}

void Gpg::OnSaveGameOpendToRead(std::optional<SavedGames::Game> game) {
  DrawLoadingText("Gpg-Read GameData");
  if (!game) {
    // Ends the wait in Load. Found stays Unknown, so an unsettled device still doesn't save
    // unasked.
    LoadFlg = false;
    DrawLoadingText("Gpg-4 GameData");
    return;
  }
  DrawLoadingText("Gpg-3 GameData");
  DrawLoadingText("SavedGameMetadata");
  Service().Read(
      *game, [this](std::optional<std::string> bytes) { OnLoadGameDataToRead(std::move(bytes)); });
}

void Gpg::OnLoadGameDataToRead(std::optional<std::string> bytes) {
  // False if Load has given up by now. The game may then already be under way, so the text is not
  // imported, but found is still set and keeps an unsettled device from replacing it.
  bool awaited = std::exchange(LoadFlg, false);
  if (!bytes) {
    DrawLoadingText("Gpg-6 GameData");
    return;
  }
  found = bytes->empty() ? Found::Nothing : Found::Game;
  if (bytes->empty()) {
    DrawLoadingText("Gpg-Data null");
  } else if (awaited) {
    DrawLoadingText("Gpg-5 GameData");
    Import(*bytes);
  } else {
    Log::Warning("the saved game came too late to be taken over");
  }
}

void Gpg::Import(const std::string& text) {
  // If the text is refused, no time is noted and the device stays as unsettled as it was.
  if (!import_text || !import_text(text)) return;
  // From here on this device's own records count.
  ::Data().Save_MyGoogleDataTime();
}
