/*
 * Keeps the lock button's two pictures and LockFlg in step: a press or a newly chosen thing goes
 * through Turn, and the sale handlers of the bag and the wardrobe read the flag before they ask.
 */
#include "bag/item_lock.hpp"

#include "data/texts.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(ItemLock);

void ItemLock::Created() {
  Host().Get<Button>()->SetHandler([this](Object&) { Btn_Lock(); }, "ItemLock::Btn_Lock");
}

void ItemLock::Guard(bool precious) {
  Host().Show(precious);
  // Something not precious also clears the flag, or a lock left closed by the thing before would
  // refuse its sale with no button to open it.
  Turn(precious);
}

void ItemLock::Btn_Lock() {
  constexpr int lock = 83;
  PlaySound(lock);
  Turn(!LockFlg);
}

void ItemLock::Turn(bool closed) {
  LockFlg = closed;
  Host().Get<Sprite>()->SetPicture(closed ? "lock.closed" : "lock.open");
  Part<Sprite>("Icon").SetPicture(closed ? "Lock1" : "Lock2");
}

std::string ItemLock::Reason() {
  return CommonScr::Get_Language_Data(5323) + "\n" + CommonScr::Get_Language_Data(5324);
}
