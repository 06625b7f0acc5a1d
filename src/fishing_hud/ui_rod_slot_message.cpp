#include "fishing_hud/ui_rod_slot_message.hpp"

COMPONENT(UI_RodSlotMessage);  // to be built

void UI_RodSlotMessage::Btn_Com() {}
