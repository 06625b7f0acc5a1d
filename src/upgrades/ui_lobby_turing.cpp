/*
 * Shows the places in which things are being tuned; a press on a taken one leads to that thing in
 * the bag or costume window and closes this one.
 */
#include "upgrades/ui_lobby_turing.hpp"

#include "bag/ui_costume_windows.hpp"
#include "bag/ui_mybag_windows.hpp"
#include "engine/base/text.hpp"
#include "engine/scene/the.hpp"
#include "rules/tuning.hpp"
#include "upgrades/tuning_places.hpp"

COMPONENT(UI_LobbyTuring);

void UI_LobbyTuring::Created() {
  OnTab("Frame/Tuning/Places", [this](const std::string& place) { Btn_Slot(Text::ToInt(place)); });
}

void UI_LobbyTuring::Set_Windows() {
  ShowTuningPlaces(Part("Frame/Tuning"));
}

void UI_LobbyTuring::Btn_Slot(int slot) {
  const int item = CommonScr::TunedIn(slot);
  if (item == 0) return;
  // The costume window is asked only when the bag answers that it cannot show the item.
  if (!The<UI_MybagWindows>()->ShowItem(item)) The<UI_CostumeWindows>()->ShowItem(item);
  OpenWindows(false);
}
