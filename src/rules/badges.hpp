#pragma once

// Whether something waits for the player behind a button of the lobby's menu. Every question reads
// the records as they are; the marks themselves belong to the windows.
namespace CommonScr {

bool Alarm_Achieve();
bool Alarm_MailBox();
bool Alarm_Mission();
bool Alarm_MissionDay();
bool Alarm_MissionWorld();
bool Alarm_MissionSpecial();
bool Alarm_FishBook();
bool Alarm_MakeItem();
bool Alarm_Pond();
bool Alarm_Turing();
bool Alarm_Cafe();
bool Alarm_ChProperty();
bool Alam_LuckShop();
bool Alarm_LuxuryBox();

void AlarmPoint();  // shows the marks anew, where the lobby's menu is there

}  // namespace CommonScr
