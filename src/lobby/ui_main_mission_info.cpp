/*
 * Shows the first unfinished mission of MyMissionWorld in a banner, and its details on a card when
 * the banner is pressed. Set_Windows finds the mission and keeps its key in MissionKey, which the
 * card reads later, so it has to run before OpenInfo. News of changed missions brings the banner
 * up to date while the window is open.
 */
#include "lobby/ui_main_mission_info.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/button.hpp"
#include "kit/item_icons.hpp"
#include "kit/sound_manger.hpp"
#include "rules/missions.hpp"
#include "rules/news.hpp"
#include "rules/play_kind.hpp"
#include "rules/scene_answers.hpp"

COMPONENT(UI_MainMissionInfo);

namespace {

constexpr float seconds = 0.2f;
constexpr Vec3 guide_outside{-1170, -500, 0}, guide_inside{-933, -500, 0};

std::string Progress(const Struct_S_T_Mission& mission) {
  return std::to_string(mission.Add_Count) + "/" + std::to_string(mission.Condition_6);
}

}  // namespace

void UI_MainMissionInfo::Created() {
  OnPress("Btn_Mission", &UI_MainMissionInfo::Btn_Mission);
  OnPress("Info/Frame/Btn_Exit", &UI_MainMissionInfo::Btn_Exit);
  Part<Button>("Info/Frame/Btn_Exit").SetSound(9);
  News::instance->missions_changed.Reach(*this, [this] {
    if (OpenFlg) Set_Windows();
  });
}

void UI_MainMissionInfo::OpenWindows(bool f_Flg) {
  const bool elsewhere =
      CommonScr::Get_ChallengeFlg() ||
      (TheEngine().scenes.Active() == "Fishing" && CommonScr::Get_RallyStageFlg());
  // In a challenge or a rally, a call to open closes the window instead of leaving it as it was.
  const bool shows = f_Flg && !elsewhere;
  if (!shows) OpenInfo(false);  // its hold would outlive it
  GameWindow::OpenWindows(shows);
}

void UI_MainMissionInfo::Set_Windows() {
  MissionKey = WorldMission_Check();
  Set_Info(MissionKey);
}

int UI_MainMissionInfo::WorldMission_Check() {
  for (const auto& [key, mission] : Data().MyMissionWorld)
    if (mission.Add_CompleteFlg == 0) return key;
  return -1;
}

void UI_MainMissionInfo::Set_Info(int f_Key) {
  std::string text;
  // With no mission left the key is -1, and the empty text clears the banner.
  if (f_Key >= 0) {
    const auto& mission = Data().MyMissionWorld.At(f_Key);
    text = CommonScr::Get_Language_Data(mission.TitleNameID);
    if (mission.Condition_6 > 0) text += "\r\n(" + Progress(mission) + ")";
  }
  Write("Btn_Mission/Text", text);
}

void UI_MainMissionInfo::Btn_Mission() {
  OpenInfo(true);
}

void UI_MainMissionInfo::Btn_Exit() {
  OpenInfo(false);
}

void UI_MainMissionInfo::OpenInfo(bool f_Flg) {
  if (f_Flg && MissionKey <= 0) return;
  if (f_Flg) SetInfo(Data().MyMissionWorld.At(MissionKey));
  OpenPanel(Part("Info"), f_Flg);
  Object& guide = Part("Info/Guide/Npc");
  // Put back outside on closing too, so the guide slides in anew at the next opening, from x -1170
  // to -933 in 0.2 seconds.
  guide.SetPosition(guide_outside);
  if (f_Flg) {
    TheEngine().tweens.Position(guide, guide_inside, seconds);
    Object& card = Part("Info/Frame");
    card.SetScale(0);
    TheEngine().tweens.Scale(card, 1, seconds);
  }
  // The hold lasts until it is let go, so whatever closes the card has to come through here.
  if (f_Flg)
    card_hold_.Time(CommonScr::Scene().PaceBeneathMenus());
  else
    card_hold_.LetGo();
}

void UI_MainMissionInfo::SetInfo(const Struct_S_T_Mission& mission) {
  Write("Info/Frame/Number", std::to_string(MissionKey));
  Write("Info/Frame/Name", mission.TitleNameID);
  Write("Info/Frame/Desc", CommonScr::WhatToDo(mission));
  Write("Info/Frame/Count/Text", Progress(mission));
  // 3 of 10 fills the bar to 0.3; without the casts, whole numbers would give 0.
  Part<Bar>("Info/Frame/Count").SetValue(float(mission.Add_Count) / float(mission.Condition_6));
  CommonScr::Set_S_T_ItemIcon(Part("Info/Frame/Reward"), mission.Rwd_Item, mission.Rwd_Value);
}
