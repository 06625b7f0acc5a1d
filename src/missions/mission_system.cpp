#include "missions/mission_system.hpp"

#include "app_shell/scene_manager.hpp"
#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/game_window.hpp"
#include "kit/hold.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/scene_news.hpp"
#include "kit/sound_manger.hpp"
#include "rules/news.hpp"
#include "rules/play_kind.hpp"
#include "rules/scene_answers.hpp"

COMPONENT(MissionSystem);

namespace {

constexpr Colour title_colour{255, 108, 0};
constexpr float slide_seconds = 0.2f;

}  // namespace

void MissionSystem::Created() {
  Bind(window_, "Camera/Mission");
  Bind(slot_1_, "Camera/Mission/1");
  Bind(slot_2_, "Camera/Mission/2");
  OnPress("Camera/Mission/Btn_Exit", &MissionSystem::Btn_Exit);
  News::instance->deed_done.Reach(*this, &MissionSystem::Set_MissionCondition);
}

bool MissionSystem::Note(MissionAdvance advance, int& key, bool& completed) {
  completed = advance.completed != 0;
  if (completed) {
    key = advance.completed;
    News::instance->badges_changed.Tell();
  }
  return advance.advanced;
}

bool MissionSystem::Set_MissionCondition(const Struct_MissionCondition& deed) {
  const Struct_MissionCondition counted = CommonScr::ByKindOfFish(deed);
  const bool daily = Note(CommonScr::AdvanceDaily(counted), Day_Key, Day_CompleteFlg);
  const bool world = Note(CommonScr::AdvanceWorld(counted), World_Key, World_CompleteFlg);
  Note(CommonScr::AdvanceSpecial(counted), Special_Key, Special_CompleteFlg);
  if (Day_CompleteFlg || World_CompleteFlg)
    Announce(!World_CompleteFlg ? Daily : Day_CompleteFlg ? DailyAndWorld : World);
  if (Special_CompleteFlg) Announce(Special);
  News::instance->missions_changed.Tell();
  return world || daily;
}

bool MissionSystem::Set_MissionDayCondition(const Struct_MissionCondition& deed) {
  Day_CompleteFlg = false;
  if (CommonScr::Get_ChallengeFlg()) return false;
  const bool advanced =
      Note(CommonScr::AdvanceDaily(CommonScr::ByKindOfFish(deed)), Day_Key, Day_CompleteFlg);
  if (Day_CompleteFlg) Announce(Daily);
  News::instance->missions_changed.Tell();
  return advanced;
}

bool MissionSystem::Set_MissionWorldCondition(const Struct_MissionCondition& deed) {
  World_CompleteFlg = false;
  if (CommonScr::Get_ChallengeFlg()) return false;
  const bool advanced =
      Note(CommonScr::AdvanceWorld(CommonScr::ByKindOfFish(deed)), World_Key, World_CompleteFlg);
  if (World_CompleteFlg) Announce(World);
  News::instance->missions_changed.Tell();
  return advanced;
}

bool MissionSystem::Set_MissionSpecialCondition(const Struct_MissionCondition& deed) {
  Special_CompleteFlg = false;
  if (CommonScr::Get_ChallengeFlg()) return false;
  const bool advanced = Note(CommonScr::AdvanceSpecial(CommonScr::ByKindOfFish(deed)), Special_Key,
                             Special_CompleteFlg);
  if (Special_CompleteFlg) Announce(Special);
  News::instance->missions_changed.Tell();
  return advanced;
}

void MissionSystem::Announce(Type type) {
  waiting_.push_back({type,
                      type == World     ? World_Key
                      : type == Special ? Special_Key
                                        : Day_Key,
                      World_Key});
  if (!Open_CompleteWindowsFlg) StartRoutine(show_, IEnum_CompleteWindows());
}

void MissionSystem::Btn_Exit() {
  if (!Open_CompleteWindowsFlg) return;
  show_.Stop();
  StartRoutine(show_, IEnum_CompleteWindows());
}

// A fight with a fish isn't disturbed: the missions are done all the same, their windows never
// show.
Routine MissionSystem::IEnum_CompleteWindows() {
  constexpr float read_seconds = 3;
  const RunningTime over_the_pause;
  while (!waiting_.empty() && !CommonScr::Scene().IsFighting()) {
    const Completed next = waiting_.front();
    waiting_.erase(waiting_.begin());
    World_Key = next.world_key;
    Open_CompleteWindows(true, next.type, next.key);
    co_await Seconds(read_seconds);
  }
  waiting_.clear();
  Open_CompleteWindows(false, None, 0);
}

void MissionSystem::Open_CompleteWindows(bool f_Flg, int f_Type, int f_Key) {
  if (!f_Flg) {
    if (!Open_CompleteWindowsFlg) return;
    Open_CompleteWindowsFlg = false;
    OpenPanel(*window_, false);  // and not the next scene's progress, which may show by now
    SceneNews::instance->widgets_shown.Tell(true);
    return;
  }
  Open_CompleteWindowsFlg = true;
  SceneNews::instance->widgets_shown.Tell(false);
  PlaySound(34);
  Host().Get<CameraMode>()->OpenCamera(true, DontDestroyMode::Mission);
  FitBox(f_Type == DailyAndWorld);
  slot_1_->Show(f_Type != None);
  slot_2_->Show(f_Type == DailyAndWorld);
  if (f_Type == DailyAndWorld) {
    Set_Slot(slot_1_, Daily, f_Key);
    Set_Slot(slot_2_, World, World_Key);
  } else if (f_Type != None) {
    Set_Slot(slot_1_, f_Type, f_Key);
  }
}

void MissionSystem::FitBox(bool two_missions) {
  constexpr float width = 908, high = 308, another = 188;  // is so much higher
  const float below = two_missions ? another / 2 : 0;
  ResizeFrame(window_->Part("Box"), {width, high + 2 * below});
  slot_1_->SetPosition({0, 26 + below, 0});
  window_->Part("Btn_Exit").SetPosition({0, -94 - below, 0});
}

void MissionSystem::Set_Slot(Ref<Object> slot, int type, int key) {
  const DataTable& data = Data();
  const Struct_S_T_Mission* mission = type == Daily     ? data.S_T_MissionDay.Find(key)
                                      : type == Special ? data.S_T_MissionSpecial.Find(key)
                                                        : data.MyMissionWorld.Find(key);
  if (!mission) {
    Log::Error(std::string("Set_Slot :: Error / Mission") + (type == World ? "World" : "Day") +
               "_Key: " + std::to_string(key));
    return;
  }
  auto content = slot->Child("MissionSlot");
  content->SetScale(0);
  TheEngine().tweens.Scale(*content, 1, slide_seconds);
  slot->Child("Effect")->Get<Particles>()->Emit(true);

  CommonScr::SetText(slot->Child("TypeText"), type == Daily ? 5057 : type == Special ? 5422 : 5058);
  CommonScr::SetText(content->Child("Title"), mission->TitleNameID);
  content->Child("Title")->Get<Label>()->SetColour(title_colour);
  CommonScr::SetText(content->Child("Number"), type == World ? std::to_string(key) : "");
  std::string count = std::to_string(mission->Condition_6);
  CommonScr::SetText(content->Child("Count/Text"), count + "/" + count);
  CommonScr::SetText(content->Child("Desc"), mission->Condition_MentID);
  CommonScr::SetText(content->Child("State"), 5097);
  ShowReward(content->Child("Reward"), mission->Rwd_Item, mission->Rwd_Value);
}

void MissionSystem::ShowReward(Ref<Object> reward, int item, int amount) {
  reward->Child("Button")->Hide();
  bool money = item >= Index_Gold;
  auto goods = reward->Child("Item/Item"), gold = reward->Child("Item/Gold");
  goods->Show(!money);
  gold->Show(money);
  CommonScr::Set_S_T_ItemIcon(money ? gold : goods, item, amount);
  if (money && item != Index_GoldKey)
    gold->Child("Bg")->Get<Sprite>()->SetPicture("UI_icon_bg_common_grade1");
}
