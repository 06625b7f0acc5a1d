#include "upgrades/ui_turing.hpp"

#include "bag/ui_mybag_windows.hpp"
#include "engine/base/text.hpp"
#include "engine/scene/the.hpp"
#include "kit/mark.hpp"
#include "rules/badges.hpp"
#include "rules/tuning.hpp"
#include "upgrades/tuning_places.hpp"

COMPONENT(UI_Turing);
MARK(Tuning, CommonScr::Alarm_Turing);

void UI_Turing::Created() {
  OnTab("Tuning/Places", [this](const std::string& place) { Btn_Slot(Text::ToInt(place)); });
}

void UI_Turing::Set_Windows() {
  ShowTuningPlaces(Part("Tuning"), LeadsTo::Bag);
}

void UI_Turing::Btn_Slot(int slot) {
  The<UI_MybagWindows>()->ShowItem(CommonScr::TunedIn(slot));
}
