#include "upgrades/tuning_places.hpp"

#include "data/data_table.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/countdown.hpp"
#include "kit/game_window.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/costs.hpp"
#include "rules/tuning.hpp"

namespace {

void ShowLock(Object& lock, const CommonScr::TuningGate& gate) {
  const bool premium = gate.premium > 0;
  lock.Part("Premium").Show(premium);
  lock.Part("Level").Show(!premium);
  CommonScr::SetText(lock.Part("Premium/Level"), std::to_string(gate.premium));
  CommonScr::SetText(lock.Part("Level"), "Lv" + std::to_string(gate.level));
}

void ShowWork(Object& place, int item, LeadsTo where) {
  const auto left = [item] { return CommonScr::TuningSecondsLeft(item); };
  const bool done = left() == 0;
  const bool elsewhere =
      where == LeadsTo::Bag && CommonScr::Get_ItemType(item) == FishItemType::Costume;
  place.Get<Sprite>()->SetPicture(done && !elsewhere ? "place.free" : "card");
  Object& work = place.Part("Work");
  CommonScr::Set_MyItemIcon(work.Part("ItemIcon"), item);
  CommonScr::SetTuningBar(work.Part("TuringGrade"), Data().MyItemData.At(item).TuringLevel);
  work.Part("Runs").Show(!done);
  work.Part("Done").Show(done && !elsewhere);
  work.Part("Elsewhere").Show(done && elsewhere);
  work.Part<Countdown>("Runs/Time").To(left, [&place, item, where] {
    ShowWork(place, item, where);
  });
}

void ShowPlace(Object& place, int slot, LeadsTo where) {
  const int item = CommonScr::TunedIn(slot);
  const bool open = CommonScr::IsTuningSlotOpen(slot);
  ShowOnly(place, item > 0 ? "Work" : open ? "Free" : "Lock");
  if (item > 0) return ShowWork(place, item, where);
  place.Get<Sprite>()->SetPicture(open ? "place" : "place.closed");
  ShowLock(place.Part("Lock"), CommonScr::GateOfTuningSlot(slot));
}

}  // namespace

void ShowTuningPlaces(Object& places, LeadsTo where) {
  for (int slot = 1; slot <= CommonScr::tuning_slots; slot++)
    ShowPlace(places.Part("Places/" + std::to_string(slot)), slot, where);
}
