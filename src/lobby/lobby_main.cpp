/*
 * Sets up the lobby when its scene starts, leads a player with an unfinished tutorial back into
 * it, and listens for the back key. Start does the immediate work and leaves two delayed calls:
 * the tutorial after one second, a greeting after three. A tutorial that stopped before step 3
 * begins again from a save cleared by BeginAnew.
 */
#include "lobby/lobby_main.hpp"

#include "app_shell/app_exit.hpp"
#include "app_shell/start_notices.hpp"
#include "cloud_web/gpg.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "lobby/lobby_world_stage.hpp"
#include "lobby/ui_main_mission_info.hpp"
#include "tutorial/ui_tutorial_game.hpp"

COMPONENT(LobbyMain);

namespace {

// What a tutorial broken off in its first trip has left behind. Who lost his profile keeps his bag,
// rack and mail, but no gold: a new profile has only what earlier beginnings gave.
void BeginAnew() {
  DataTable& data = Data();
  Struct_ProfileData& profile = data.MyProfileData;
  const bool was_lost = data.ProfileWasLost();
  profile.Gold = profile.Dia = profile.Eco = 0;
  profile.GoldKey = profile.NorCarbon = profile.GoldCarbon = profile.EvolutionStone = 0;
  profile.TutorialNumber = 1;
  if (!was_lost) profile.TutorialGetItem = 0;
  data.Save_MyProfileData();
  if (was_lost) return;
  data.MyItemData.Clear();
  data.Save_MyItemData();
  data.MySetItemData.Clear();
  // Each place gets a default record under its own key, so the rack has an entry for 1 up to
  // rod_places.
  for (int place = 1; place <= rod_places; place++) {
    Struct_MySetItemData set;
    set.Key = place;
    data.MySetItemData.Set(place, set);
  }
  data.Save_MySetItemData();
  data.MyMailBox.Clear();
  data.Save_MailBox_Data();
}

}  // namespace

void LobbyMain::Start() {
  CommonScr::FollowLanguage();
  SoundManger::instance->SoundAllClear();
  if (auto box = Find("GpsMessageBox")) box->Get<UI_GpsMessageBox>()->CheckNetWork();
  SaveData::instance->ChallengeIndex = 0;
  if (Profile().TutorialFlg == 0) {
    // Taps stay off for the second until Invoke_Start_Tutorial lets them through, so that nothing
    // else is opened before the tutorial.
    The<UI_TutorialGame>()->KeepTapsOff(true);
    After(1, &LobbyMain::Invoke_Start_Tutorial);
  }
  The<UI_MainMissionInfo>()->OpenWindows(true);
  SaveData::instance->LocalMapIndex = 0;
  // Leaves Lobby_Mode at Map and the side menu hidden until LobbyWorldStage::Start turns both
  // round.
  The<LobbyWorldStage>()->OpenWindows(false);  // it opens when it starts, after this
  After(3, &LobbyMain::Invoke_Start);

  std::string& account = Profile().GoogleID;
  // Leaves the method whenever the name is unchanged, so further steps of the start belong above
  // this line.
  if (account == Gpg::instance->GoogleData.Name) return;
  account = Gpg::instance->GoogleData.Name;
  Data().Save_MyProfileData();
}

void LobbyMain::Invoke_Start_Tutorial() {
  constexpr int from_first_trip = 3;  // it has come back, and goes on here
  const int reached = Profile().TutorialNumber;
  Log::Info("TutorialNumber : " + std::to_string(reached));
  The<UI_TutorialGame>()->KeepTapsOff(false);
  if (reached < from_first_trip) {
    BeginAnew();
    The<UI_TutorialGame>()->OpenWindows(true, Enum_TutorialScene::Scene_1);
  } else if (reached == from_first_trip) {
    The<UI_TutorialGame>()->OpenWindows(true, Enum_TutorialScene::Scene_37);
  }
  // Done at every step reached, even where no scene was opened. BeginAnew may just have emptied
  // the currencies that the top bar shows.
  The<Lobby_UI_Menu>()->RefreshTopItem();
}

void LobbyMain::Invoke_Start() {
  PlaySound(TheEngine().random.Int(4, 7), 0.5f);
}

void LobbyMain::Update() {
  if (!TheEngine().screen.BackHeld()) return;
  if (auto dialog = Find("AppExit")) dialog->Get<AppExit>()->OpenWindows(true);
}
