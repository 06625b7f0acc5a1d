/*
 * Fills the tuning places from the rules, one by one. ShowPlace chooses between work, free and
 * locked, and passes an occupied place to ShowWork, whose countdown draws it again when the time
 * is up.
 */
#include "upgrades/tuning_places.hpp"

#include "data/data_table.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/countdown.hpp"
#include "kit/game_window.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/tuning.hpp"

namespace {

void ShowWork(Object& place, int item) {
  const auto left = [item] { return CommonScr::TuningSecondsLeft(item); };
  const bool done = left() == 0;
  place.Get<Sprite>()->SetPicture(done ? "place.free" : "card");
  Object& work = place.Part("Work");
  CommonScr::Set_MyItemIcon(work.Part("ItemIcon"), item);
  CommonScr::SetTuningBar(work.Part("TuringGrade"), Data().MyItemData.At(item).TuringLevel);
  work.Part("Runs").Show(!done);
  work.Part("Done").Show(done);
  // At the end the same function runs again, finds no time left and turns "Runs" into "Done". The
  // place is held by reference, so it must outlive the countdown.
  work.Part<Countdown>("Runs/Time").To(left, [&place, item] { ShowWork(place, item); });
}

void ShowPlace(Object& place, int slot) {
  const int item = CommonScr::TunedIn(slot);
  const bool open = CommonScr::IsTuningSlotOpen(slot);
  // Work comes first, so an occupied place shows its item without regard to the lock.
  ShowOnly(place, item > 0 ? "Work" : open ? "Free" : "Lock");
  if (item > 0) return ShowWork(place, item);
  place.Get<Sprite>()->SetPicture(open ? "place" : "place.closed");
  const CommonScr::TuningGate& gate = CommonScr::GateOfTuningSlot(slot);
  // A premium level above 0 decides what the lock asks for; otherwise it is the player's level.
  const bool premium = gate.premium > 0;
  ShowLock(place.Part("Lock"), premium ? gate.premium : gate.level, premium);
}

}  // namespace

void ShowTuningPlaces(Object& places) {
  for (int slot = 1; slot <= CommonScr::tuning_slots; slot++)
    ShowPlace(places.Part("Places/" + std::to_string(slot)), slot);
}

void ShowLock(Object& lock, int level, bool premium) {
  lock.Part("Premium").Show(premium);
  lock.Part("Level").Show(!premium);
  // Both texts are written, though one is hidden: a level of 12 reads "12" under "Premium" and
  // "Lv12" under "Level".
  CommonScr::SetText(lock.Part("Premium/Level"), std::to_string(level));
  CommonScr::SetText(lock.Part("Level"), "Lv" + std::to_string(level));
}
