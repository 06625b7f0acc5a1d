#include "app_shell/start_main.hpp"
#include "app_shell/start_notices.hpp"
#include "cloud_web/gpg.hpp"
#include "cloud_web/web_data.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "kit/labels.hpp"

namespace {

constexpr float longest_wait = 20;

}  // namespace

// The game goes on without the cloud, but not before the player knows.
Routine StartMain::IEnum_Cloud() {
  Gpg& cloud = *Gpg::instance;
  DataTable& data = Data();
  cloud.Set_SaveDay();
  CommonScr::DrawLoadingText("Connecting GoogleData");
  if (!cloud.Load_GoogleCloudData()) {
    CommonScr::DrawLoadingText("Not GoogleNetwork");
    auto box = Find("GpsMessageBox")->Get<UI_GpsMessageBox>();
    box->CheckNetWork();
    co_await Until([&] { return !box->Get_LoopState(); });
  }
  co_await Until([&] { return !cloud.LoadFlg; });

  CommonScr::DrawLoadingText("Import GoogleData");
  for (float waited = 0; data.GoogleData_LoadFlg;) {
    waited += TheEngine().time.delta;
    if (waited >= longest_wait) {
      data.GoogleData_LoadFlg = false;
      CommonScr::DrawLoadingText("Time Over");
    }
    co_await NextFrame();
  }
  CommonScr::DrawLoadingText("Import Complete");
  SaveData::instance->WorldCount = static_cast<int>(data.S_T_LocalPoint_Data.Count());
  CommonScr::DrawLoadingText(data.GoogleData_ImportFlg ? "Complete GameData1"
                                                       : "Complete GameData2");
  co_await Seconds(1);
  cloud_done_ = true;
}

// Only in Korea does the host have a say. Every request ends by itself, with or without an answer.
Routine StartMain::IEnum_Web() {
  WebData& web = *WebData::instance;
  CommonScr::DrawLoadingText("UserFishSize1 Data");
  CommonScr::Init_UserFishSize();
  CommonScr::CheckWebServerConnect();
  co_await Until([&] { return web.CheckWebServerConnectType != 0; });
  if (web.CheckWebServerConnectType != 2 || CommonScr::GetLocale_Nation() != "ko_KR") {
    web_done_ = true;
    co_return;
  }

  // A host that doesn't tell its version keeps nobody from playing.
  CommonScr::DrawLoadingText("Check Version");
  CommonScr::Get_GoogleAppVersion();
  co_await Until([&] { return web.AppVersionFlg; });
  if (CommonScr::Get_ApplicationVersion() < CommonScr::GameNewUpdataVersion()) {
    CommonScr::DrawLoadingText("Check Version Msg");
    Find("UpdataMessabeBox")->Get<UpdataMessabeBox>()->OpenWindows(true);
    co_return;  // there is no way on from here
  }
  CommonScr::DrawLoadingText("Check Version True");

  CommonScr::Get_UserFishSize();
  co_await Until([&] { return web.UserFishSizeFlg; });
  CommonScr::Get_BlockPlayerJson();
  co_await Until([&] { return web.BlockPlayerFlg; });
  bool blocked = CommonScr::Get_BlockPlayer();
  Find("UI_BlockPlayer")->Get<UI_BlockPlayer>()->OpenWindows(blocked);
  if (blocked) co_return;  // nor from here
  CommonScr::Get_GameServerOption();
  co_await Until([&] { return web.GameServerOptionFlg; });
  CommonScr::Get_GameServerMessageJson();
  web_done_ = true;
}
