/*
 * Sends a copy of the player's game to the web host and brings it back. Send_PhpServerData checks
 * whether a copy may go, packs the cloud text with the account's name and posts it a little later.
 * Rec_PhpServerData fetches a copy by that name, and Restore puts it into the data, saves it and
 * loads the lobby.
 */
#include "cloud_web/save_upload.hpp"

#include "app_shell/scene_manager.hpp"
#include "cloud_web/gpg.hpp"
#include "cloud_web/web_data.hpp"
#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"

namespace {

constexpr float upload_delay = 0.5f;

std::string Account() {
  const std::string& name = Gpg::instance->GoogleData.Name;
  if (!name.empty()) return name;
  const DateTime now = CommonScr::InterNetDateTime();
  // Without a name the parts of the clock make one, unpadded: 7 March 2031, 09:05 gives
  // UnKnowID-2031-3-7-9-5.
  std::string id = "UnKnowID";
  for (int part : {now.Year(), now.Month(), now.Day(), now.Hour(), now.Minute()})
    id += "-" + std::to_string(part);
  return id;
}

void Upload(const std::string& copy) {
  auto request = TheEngine().web.Post(WebData::Address("savejson.php"), "json", copy);
  WebData::instance->WhenDone(request, [](const WebRequest& answer) {
    if (!answer.Good()) Log::Info("POST error: " + answer.Error());
  });
}

void Restore(const WebRequest& answer) {
  DataTable& data = Data();
  Struct_PhpSaverData copy;
  if (!answer.Good() || !ReadDocument(answer.body, copy) || copy.GameData.empty()) {
    Log::Info("Request Error");
    return;
  }
  if (!data.Set_StringGoogleData(copy.GameData, true, true)) return;
  data.Save_MyGoogleDataTime();  // from here on this device's own records count
  Gpg::instance->Save_GoogleCloudData();
  if (auto kept = TheEngine().tree.Root().Child("DontDestroy"))
    kept->Get<SceneManager>()->SetLoadScene("Lobby", false);
}

}  // namespace

void CommonScr::Send_PhpServerData(bool f_Save) {
  WebData& web = *WebData::instance;
  if (web.WebServerSaveFlg && !f_Save) return;
  if (GetLocale_Nation() != "ko_KR" || web.CheckWebServerConnectType != 2) return;
  // A state that makes no sense, or has lost something, would replace a copy of a good one.
  if (Data().HasLostRecords()) return;
  auto text = Data().Create_StringGoogleData();
  if (!text) return;
  // Raised only now, so that a call turned away above leaves a later unforced one its chance.
  web.WebServerSaveFlg = true;
  // Packed now and captured by value: the delayed upload sends the game as it was at the call,
  // whatever changes in between.
  std::string copy = WriteDocument(Struct_PhpSaverData{Account(), std::move(*text)});
  web.After(upload_delay, [copy] { Upload(copy); });
}

void CommonScr::Rec_PhpServerData() {
  const std::string& name = Gpg::instance->GoogleData.Name;
  if (name.empty()) {
    Log::Info("Request Error");  // nobody's copy is anybody's
    return;
  }
  WebData::instance->WhenDone(
      TheEngine().web.Get(WebData::Address("Reedhollow2/" + Web::Encode(name))), Restore);
}
