#include "app_shell/gpg.hpp"
#include "app_shell/start_main.hpp"
#include "app_shell/start_notices.hpp"
#include "app_shell/texts.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "rules/game_state.hpp"

namespace {

constexpr float longest_wait = 20;

}  // namespace

// The game goes on without the cloud, but not before the player knows.
Routine StartMain::IEnum_Cloud() {
  Gpg& cloud = *Gpg::instance;
  DataTable& data = *DataTable::instance;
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
