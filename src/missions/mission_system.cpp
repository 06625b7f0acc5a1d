/*
 * Turns what the player does into mission progress and tells of completed missions in timed
 * windows. A deed comes in through the news or from a caller, the rules count it, and Note keeps
 * what was completed in that family's key and flag. Announce puts it into waiting_, which the
 * routine in show_ empties window by window. Open_CompleteWindowsFlg holds whether a window is up;
 * the exit button and the closing do nothing without it.
 */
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

// A completed of 0 means that nothing was finished; the key then keeps its last value, so it
// counts only while the flag is true. The answer is whether anything advanced, which is told apart
// from a completion.
bool MissionSystem::Note(MissionAdvance advance, int& key, bool& completed) {
  completed = advance.completed != 0;
  if (completed) {
    key = advance.completed;
    News::instance->badges_changed.Tell();
  }
  return advance.advanced;
}

// Daily and world missions finished by one deed share a window, a special one gets its own after
// it. If daily 3, world 12 and a special one finish together, waiting_ gets a pair and then a
// single. The answer leaves the special family out.
bool MissionSystem::Set_MissionCondition(const Struct_MissionCondition& deed) {
  const Struct_MissionCondition counted = CommonScr::ByKindOfFish(deed);
  const bool daily = Note(CommonScr::AdvanceDaily(counted), Day_Key, Day_CompleteFlg);
  const bool world = Note(CommonScr::AdvanceWorld(counted), World_Key, World_CompleteFlg);
  Note(CommonScr::AdvanceSpecial(counted), Special_Key, Special_CompleteFlg);
  std::vector<Completed> together;
  if (Day_CompleteFlg) together.push_back({Daily, Day_Key});
  if (World_CompleteFlg) together.push_back({World, World_Key});
  if (!together.empty()) Announce(together);
  if (Special_CompleteFlg) Announce({{Special, Special_Key}});
  News::instance->missions_changed.Tell();
  return world || daily;
}

bool MissionSystem::Set_MissionDayCondition(const Struct_MissionCondition& deed) {
  return CountAlone(deed, CommonScr::AdvanceDaily, Daily, Day_Key, Day_CompleteFlg);
}

bool MissionSystem::Set_MissionWorldCondition(const Struct_MissionCondition& deed) {
  return CountAlone(deed, CommonScr::AdvanceWorld, World, World_Key, World_CompleteFlg);
}

bool MissionSystem::Set_MissionSpecialCondition(const Struct_MissionCondition& deed) {
  return CountAlone(deed, CommonScr::AdvanceSpecial, Special, Special_Key, Special_CompleteFlg);
}

bool MissionSystem::CountAlone(const Struct_MissionCondition& deed, Advance& advance, Family family,
                               int& key, bool& completed) {
  // Cleared before the early return, or a flag from an earlier deed would still read as a fresh
  // completion.
  completed = false;
  if (CommonScr::Get_ChallengeFlg()) return false;
  const bool advanced = Note(advance(CommonScr::ByKindOfFish(deed)), key, completed);
  if (completed) Announce({{family, key}});
  News::instance->missions_changed.Tell();
  return advanced;
}

void MissionSystem::Announce(const std::vector<Completed>& together) {
  waiting_.push_back(together);
  // A running routine finds the new entry on its next turn, so one is started only when none runs.
  if (!show_.Running()) StartRoutine(show_, IEnum_CompleteWindows());
}

void MissionSystem::Btn_Exit() {
  if (!Open_CompleteWindowsFlg) return;
  // The window on screen was taken from waiting_ before it opened, so a fresh start goes on to the
  // next entry, or closes if there is none.
  show_.Stop();
  StartRoutine(show_, IEnum_CompleteWindows());
}

// What a catch completes is told after it, and no window covers what the player does with the fish.
// A fight isn't disturbed: the missions are done all the same, their windows never show.
Routine MissionSystem::IEnum_CompleteWindows() {
  constexpr float read_seconds = 3;
  while (!waiting_.empty()) {
    if (CommonScr::Scene().ShowsCatch()) {
      Close_CompleteWindows();
      co_await Until([] { return !CommonScr::Scene().ShowsCatch(); });
    }
    // Asked after the wait, since a fight may have begun meanwhile. The break drops everything
    // that still waits.
    if (CommonScr::Scene().IsFighting()) break;
    const RunningTime over_the_pause;
    const auto next = waiting_.front();
    waiting_.pop_front();
    Open_CompleteWindows(next);
    co_await Seconds(read_seconds);
  }
  waiting_.clear();
  Close_CompleteWindows();
}

// Needs at least one entry. The next window may open over this one without a close between.
void MissionSystem::Open_CompleteWindows(const std::vector<Completed>& together) {
  Open_CompleteWindowsFlg = true;
  SceneNews::instance->widgets_shown.Tell(false);
  PlaySound(34);
  Host().Get<CameraMode>()->OpenCamera(true, DontDestroyMode::Mission);
  const bool two = together.size() > 1;
  FitBox(two);
  slot_2_->Show(two);
  Set_Slot(slot_1_, together.front());
  if (two) Set_Slot(slot_2_, together.back());
}

void MissionSystem::Close_CompleteWindows() {
  // With no window up this does nothing, so the routine can call it at its end in any case.
  if (!std::exchange(Open_CompleteWindowsFlg, false)) return;
  OpenPanel(*window_, false);  // and not the next scene's progress, which may show by now
  SceneNews::instance->widgets_shown.Tell(true);
}

void MissionSystem::FitBox(bool two_missions) {
  constexpr float width = 908, high = 308, another = 188;  // is so much higher
  // Half of the extra height goes to each side: one mission gives a box 308 high with the slot at
  // 26 and the button at -94, two give 496, 120 and -188.
  const float below = two_missions ? another / 2 : 0;
  ResizeFrame(window_->Part("Box"), {width, high + 2 * below});
  slot_1_->SetPosition({0, 26 + below, 0});
  window_->Part("Btn_Exit").SetPosition({0, -94 - below, 0});
}

void MissionSystem::Set_Slot(Ref<Object> slot, const Completed& done) {
  const auto [type, key] = done;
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
  // Only completed missions come here, so the goal stands on both sides, as in 5/5.
  CommonScr::SetText(content->Child("Count/Text"), count + "/" + count);
  CommonScr::SetText(content->Child("Desc"), mission->Condition_MentID);
  CommonScr::SetText(content->Child("State"), 5097);
  ShowReward(content->Child("Reward"), mission->Rwd_Item, mission->Rwd_Value);
}

void MissionSystem::ShowReward(Ref<Object> reward, int item, int amount) {
  reward->Child("Button")->Hide();
  // Item numbers from Index_Gold up are currencies and use the Gold part, the rest use the Item
  // part.
  bool money = item >= Index_Gold;
  auto goods = reward->Child("Item/Item"), gold = reward->Child("Item/Gold");
  goods->Show(!money);
  gold->Show(money);
  CommonScr::Set_S_T_ItemIcon(money ? gold : goods, item, amount);
  if (money && item != Index_GoldKey)
    gold->Child("Bg")->Get<Sprite>()->SetPicture("UI_icon_bg_common_grade1");
}
