/*
 * Leads from the title to the lobby. Start reads the few files that the title needs, then a
 * routine shows the title, stops at a fault, and asks for language and terms before it offers the
 * touch. The touch starts Load_GameData, which runs the remaining loads in order, then the cloud,
 * then the web, cleans up the player's items and changes the scene. LoadCount is the state they
 * share: loads raise it, and Update draws it in each frame.
 */
#include "app_shell/start_main.hpp"

#include "app_shell/language_windows.hpp"
#include "app_shell/scene_manager.hpp"
#include "app_shell/terms.hpp"
#include "cloud_web/gpg.hpp"
#include "cloud_web/save_upload.hpp"
#include "data/data_table.hpp"
#include "data/load_order.hpp"
#include "data/save_data.hpp"
#include "data/tables/key_range.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/game_window.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "rules/kept_dates.hpp"
#include "rules/levels.hpp"

COMPONENT(StartMain);
COMPONENT(StartBgImg);

namespace {

constexpr float LoadingWaitingPassTime = 20;
constexpr float nearly_full = 98.5f;

}  // namespace

void StartMain::Created() {
  Bind(Tr_Title_1_obj, "Title_1");
  Bind(Tr_Title_2_obj, "Title_2");
  Bind(Tr_Touch_obj, "Touch");
  Bind(Tr_Title_Version_obj, "Version");
  Bind(Tr_InstallText_obj, "Install");
  Bind(Tr_DataLaoding_obj, "DataLoading");
  Bind(loading_text_, "DataLoading/Text");
  Bind(loading_count_, "DataLoading/Count");
  Bind(loading_bar_, "DataLoading/Progress");
  Bind(loading_desc_, "DataLoading/Desc");
  OnPress("Touch", &StartMain::Btn_Touch);
}

void StartMain::Start() {
  DataTable& data = Data();
  Tr_Title_Version_obj->SetText(data.GameVersion);
  for (const DataLoad& load : TitleLoads()) (data.*load.start)();
  CommonScr::FollowLanguage();
  // The data outlives this scene, so the callback holds a Ref and does nothing once this object is
  // gone.
  data.LoadingStep = [self = Ref<StartMain>(this)] {
    if (self) self->Set_LoadingInfo(static_cast<float>(++self->LoadCount));
  };
  Tr_DataLaoding_obj->Hide();
  SaveData::instance->LobbyStageNumber = TheEngine().random.Int(1, 26);
  Set_Bi();
}

void StartMain::Update() {
  Set_LoadingInfo(static_cast<float>(LoadCount));
}

void StartMain::Set_Bi() {
  Tr_Title_1_obj->SetScale(0);
  Tr_Title_2_obj->SetScale(0);
  Tr_Touch_obj->SetScale(0);
  StartRoutine(IEnum_Set_Bi());
}

Routine StartMain::IEnum_Set_Bi() {
  Tweens& tweens = TheEngine().tweens;
  const Struct_ProfileData& profile = Profile();
  co_await Seconds(0.2f);
  tweens.Scale(*Tr_Title_1_obj, 1, 0.2f);
  PlaySound(9);
  co_await Seconds(1);
  // Checked before any window opens, so that a player who can't go on isn't asked for language or
  // terms.
  if (StopAtFault()) {
    // Without a table fault the cause is another running copy, which can end, so it is worth
    // waiting. A faulty table ends the start here, with the reason on the screen.
    if (Data().TableFault.empty()) StartRoutine(IEnum_WaitForFiles());
    co_return;
  }
  Tr_Title_2_obj->SetScale(1);
  PlaySound(18);
  if (profile.Language() == 0) {
    auto language = Find("UI_LanguageWindows")->Get<UI_LanguageWindows>();
    language->Open_LanguageWindows(true);
    // Either button closes the window, so a no goes on as well, and the terms come up after the
    // language is settled.
    co_await Until([&] { return !language->OpenFlg; });
  }
  Find("UI_Terms")->Get<UI_Terms>()->OpenWindows(true);
  // Profile is held by reference, so the wait sees the change. Where the terms were accepted
  // earlier, it is over at once.
  co_await Until([&] { return profile.AcceptCheckterms == 1; });
  co_await Seconds(0.2f);
  tweens.Scale(*Tr_Touch_obj, 1, 0.2f);
}

// A copy that was closed or killed may take a moment to end.
Routine StartMain::IEnum_WaitForFiles() {
  do {
    co_await Seconds(1);
  } while (!Data().TakeFiles());
  TheEngine().scenes.Load("Start");  // and read all anew
}

void StartMain::Btn_Touch() {
  // Lets one touch through, and only after the terms; a second would start another Load_GameData
  // beside the first.
  if (TouchFlg || Profile().AcceptCheckterms != 1) return;
  TouchFlg = true;
  Tr_Touch_obj->Hide();
  Tr_DataLaoding_obj->Show();
  // The last file that a start reads, and writes where it is missing.
  bool known = std::filesystem::exists(Data().PathForDocumentFile("M028.dat"));
  Tr_InstallText_obj->SetText(known ? "" : CommonScr::Get_Language_Data(5335));
  if (known) DataLoadingText(CommonScr::Get_LoadingTip());
  StartRoutine(Load_GameData());
  TheEngine().tree.Root().Child("DontDestroy")->Show();
  PlaySound(12);
}

void StartMain::DataLoadingText(int f_Index) {
  loading_text_->SetText(CommonScr::Get_Language_Data(f_Index));
}

void StartMain::Set_LoadingInfo(float f_Index) {
  // Nothing is drawn until the first step is counted.
  if (f_Index == 0 || LoadCount <= 0) return;
  // More than 100 steps may be counted, but the bar and the text stop at 100.
  float percent = std::min(f_Index, 100.0f);
  loading_count_->SetText(Text::Grouped(percent, 0) + "%");
  loading_bar_->SetValue(percent / 100);
  if (percent < nearly_full) return;
  // Adds up the time at 99 or more. Past 20 seconds it lowers Gpg's LoadFlg and turns the
  // description yellow. The sum isn't cleared when the bar falls back, so separate stretches count
  // together.
  GameDataLoadTime += TheEngine().time.delta;
  if (GameDataLoadTime <= LoadingWaitingPassTime) return;
  Gpg::instance->LoadFlg = false;
  loading_desc_->SetColour({255, 255, 0});
}

bool StartMain::StopAtFault() {
  constexpr int already_running = 26003;
  const DataTable& data = Data();
  // A table fault goes first; whether another copy runs is asked only without one. A true result
  // means that the reason is already on the screen and the caller must stop.
  std::string fault = data.TableFault;
  if (fault.empty() && data.IsPlayedElsewhere())
    fault = CommonScr::Get_Language_Data(already_running);
  if (fault.empty()) return false;
  Tr_InstallText_obj->SetText("");
  Tr_DataLaoding_obj->Show();
  ShowOnly(*Tr_DataLaoding_obj, "Desc");
  loading_desc_->Host().SetPosition({});
  CommonScr::DrawLoadingText(fault);
  loading_desc_->SetColour(Colour::Hex(0xFF8A7A));
  return true;
}

Routine StartMain::Load_GameData() {
  DataTable& data = Data();
  co_await Seconds(0.2f);
  CommonScr::DrawLoadingText("Loading Data");
  for (const DataLoad& load : GameLoads()) {
    (data.*load.start)();
    if (load.counts) LoadCount++;
    // A fault ends the wait too, since the flag of a load that failed may never rise. StopAtFault
    // then leaves before the step is noted.
    if (load.flag) co_await Until([&] { return data.*load.flag || !data.TableFault.empty(); });
    if (StopAtFault()) co_return;
    if (load.step) LoadingCountSave(load.step);
  }
  LoadCount = 100;
  Set_LoadingInfo(100);

  CommonScr::MendKeptDates();  // a save to the cloud tells that nobody was away
  StartRoutine(IEnum_Cloud());
  // The web's turn comes only when the cloud is done, so the two never work at the same time.
  co_await Until([this] { return cloud_done_; });
  StartRoutine(IEnum_Web());
  co_await Until([this] { return web_done_; });

  CommonScr::DrawLoadingText("UserFishSize2 Data");
  // Back below nearly_full, so the rest of the work no longer adds to GameDataLoadTime.
  LoadCount = 96;
  Set_LoadingInfo(96);
  // Must follow the cloud, whose data may bring old items back.
  LoadingAtItemDelet();
  CommonScr::GiveOwedLevelReward();
  CommonScr::MendKeptDates();  // those that came from the cloud
  // A tutorial that wasn't finished begins again from 0 at the next start.
  if (data.MyProfileData.TutorialFlg == 0) data.MyProfileData.TutorialNumber = 0;
  TheEngine().tree.Root().Child("DontDestroy")->Get<SceneManager>()->SetLoadScene("Lobby", true);
}

void StartMain::LoadingCountSave(int f_LoadCount) {
  Struct_ProfileData& profile = Profile();
  if (profile.Level != 1) return;
  profile.LoadingStep() = f_LoadCount;
  CommonScr::Send_PhpServerData(true);
}

// Items that left the game.
void StartMain::LoadingAtItemDelet() {
  DataTable& data = Data();
  // Surplus experience is kept only at the highest level.
  if (data.MyProfileData.Level < data.S_T_PlayInfo_Data.PlayMaxLevel)
    data.MyProfileData.SurplusExp() = 0;

  constexpr KeyRange old_items[] = {{1644, 1650}, {2162, 2166}};
  // Keys are gathered first, so that the map doesn't change while the loop walks through it. The
  // test is on ItemKey, but the removal needs the map's own key.
  std::vector<int> gone;
  for (const auto& [key, item] : data.MyItemData)
    if (old_items[0].Holds(item.ItemKey) || old_items[1].Holds(item.ItemKey)) gone.push_back(key);
  for (int key : gone) data.MyItemData.Remove(key);
  data.Save_MyItemData();

  // Emptied before its second use, or the keys of removed items would take mails with them.
  gone.clear();
  for (const auto& [key, mail] : data.MyMailBox)
    if (old_items[0].Holds(mail.ItemKey)) gone.push_back(key);
  for (int key : gone) data.MyMailBox.Remove(key);
  data.Save_MailBox_Data();
}

void StartBgImg::Start() {
  bool korea = CommonScr::Get_NationCode() == EnumNationCode::Korea;
  Host().Child("Name")->Get<Sprite>()->SetPicture(korea ? "TitleNameKr" : "TitleNameEn");
}
