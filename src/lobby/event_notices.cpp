/*
 * Two notices that tell of events, both filled in anew from data by Set_Windows. The daily one
 * drops its third event outside Korea and closes up the card, then lets the guide pop up beside
 * it. The one for beginners builds its two lines from the level limits and percentages in
 * DefineData.
 */
#include "lobby/event_notices.hpp"

#include "data/define_data.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/frame.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/sound_manger.hpp"
#include "rules/play_kind.hpp"

COMPONENT(UI_GameEvent);
COMPONENT(UI_LevelEvent);

void UI_GameEvent::Created() {
  OnPress("Frame/Btn_Ok", &UI_GameEvent::Btn_Ok);
}

void UI_GameEvent::Start() {
  if (CommonScr::Get_NationCode() == EnumNationCode::Korea) return;
  constexpr float half_a_card = 42;
  Part("Frame/Event_3").Hide();
  // The frame becomes 84 lower, 42 at each end, so the events move down and the button up by 42.
  // The shifts are relative: running this twice would shrink the card twice.
  for (const char* event : {"Frame/Event_1", "Frame/Event_2"})
    Part(event).SetPosition(Part(event).Position() - Vec3{0, half_a_card, 0});
  Part("Frame/Btn_Ok").SetPosition(Part("Frame/Btn_Ok").Position() + Vec3{0, half_a_card, 0});
  ResizeFrame(Part("Frame"), Part<Sprite>("Frame").Size() - Vec2{0, 2 * half_a_card});
}

void UI_GameEvent::Set_Windows() {
  Write("Frame/Event_1/Hours", CommonScr::EventHours(DayEvent::Gold));
  Write("Frame/Event_2/Hours", CommonScr::EventHours(DayEvent::Exp));
  // Scaled away first, so that ShowGuide can let the guide grow at each opening.
  Part("Npc").SetScale(0);
  After(0.2f, &UI_GameEvent::ShowGuide);
}

void UI_GameEvent::ShowGuide() {
  PlaySound(12);
  TheEngine().tweens.Scale(Part("Npc"), 1, 0.1f);
}

void UI_LevelEvent::Created() {
  OnPress("Frame/Btn_Ok", &UI_LevelEvent::Btn_PopupExit);
}

void UI_LevelEvent::Set_Windows() {
  const DefineData& define = *DefineData::instance;
  auto tell = [this](const char* path, const std::string& levels, int text, int percent) {
    const std::string value = std::to_string(percent);
    Write(path, levels + CommonScr::Get_Language_Data(text, value) + "\r\n" +
                    CommonScr::Get_Language_Data(5998, value));
  };
  tell("Frame/Event_1/Desc", std::to_string(define.EventLevel_1), 5997, define.EventLevelSell_1);
  // The second range begins just above the first: limits of 10 and 20 are told as "10" and
  // "11~20".
  tell("Frame/Event_2/Desc",
       std::to_string(define.EventLevel_1 + 1) + "~" + std::to_string(define.EventlLevel_2), 5999,
       define.EventlLevelSell_2);
}
