#include "lobby/lobby_main.hpp"

#include "app_shell/app_exit.hpp"
#include "app_shell/start_notices.hpp"
#include "cloud_web/gpg.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/lobby_world_stage.hpp"

COMPONENT(LobbyMain);

void LobbyMain::Start() {
  CommonScr::FollowLanguage();
  SoundManger::instance->SoundAllClear();
  if (auto box = Find("GpsMessageBox")) box->Get<UI_GpsMessageBox>()->CheckNetWork();
  SaveData::instance->ChallengeIndex = 0;
  SaveData::instance->LocalMapIndex = 0;
  The<LobbyWorldStage>()->OpenWindows(false);

  std::string& account = DataTable::instance->MyProfileData.GoogleID;
  if (account == Gpg::instance->GoogleData.Name) return;
  account = Gpg::instance->GoogleData.Name;
  DataTable::instance->Save_MyProfileData();
}

void LobbyMain::Update() {
  if (!TheEngine().screen.BackHeld()) return;
  if (auto dialog = Find("AppExit")) dialog->Get<AppExit>()->OpenWindows(true);
}
