/*
 * Shows what is being tuned, and on a press of a place hands the item to the bag's window or,
 * failing that, collects it here and celebrates it.
 */
#include "upgrades/ui_turing.hpp"

#include "bag/ui_mybag_windows.hpp"
#include "engine/base/text.hpp"
#include "engine/scene/the.hpp"
#include "kit/mark.hpp"
#include "rules/badges.hpp"
#include "rules/tuning.hpp"
#include "upgrades/tuning_places.hpp"
#include "upgrades/ui_turing_view.hpp"

COMPONENT(UI_Turing);
MARK(Tuning, CommonScr::Alarm_Turing);

void UI_Turing::Created() {
  OnTab("Tuning/Places", [this](const std::string& place) { Btn_Slot(Text::ToInt(place)); });
}

void UI_Turing::Set_Windows() {
  ShowTuningPlaces(Part("Tuning"));
}

// Clothes lie in no bag, so they are collected here.
void UI_Turing::Btn_Slot(int slot) {
  const int item = CommonScr::TunedIn(slot);
  // CollectTuning runs only if ShowItem returned false.
  if (The<UI_MybagWindows>()->ShowItem(item) || !CommonScr::CollectTuning(item)) return;
  Set_Windows();
  Part<UI_TuringView>("UI_TuringView").OpenWindows(true, item);
}
