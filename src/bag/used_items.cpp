// The places under the list: what is in use of the category shown.
#include "bag/ui_my_bag.hpp"
#include "data/data_table.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_icons.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/bag.hpp"
#include "rules/rod_sets.hpp"

namespace {

// Classes are numbered from 1 and cast straight to FishBoosterType, and Used/Booster needs a part
// for each number.
constexpr int booster_classes = 7;
constexpr int tackle_in_strip = 4;  // without light sticks, after a rod; boosters follow

// Goes through the whole bag. Should two rods be marked, the later in the table wins; with none
// the key is -1.
int RodInUse() {
  int rod = -1;
  for (const auto& [key, item] : Data().MyItemData)
    if (item.UseFlg == 1 && CommonScr::ModeOf(item) == MyBagMode::Rod) rod = key;
  return rod;
}

}  // namespace

void UI_MyBag::Set_UsedItems() {
  Object& shown = Part("Used");
  switch (MyBag_Mode) {
    case MyBagMode::Rod:
      ShowOnly(shown, "Rod");
      return ShowRack();
    case MyBagMode::Bait:
    case MyBagMode::Props:
      ShowOnly(shown, "Props");
      for (int place = 1; place <= std::ssize(CommonScr::tackle_kinds); place++) {
        // Parts count from 1 but the array from 0, so place 1 shows tackle_kinds[0].
        const FishItemType type = CommonScr::tackle_kinds[place - 1];
        ShowUsed(Part("Used/Props/" + std::to_string(place)), CommonScr::Get_PorpesMyItemKey(type),
                 type == FishItemType::Bait ? MyBagMode::Bait : MyBagMode::Props);
      }
      return ShowBaitSwitch();
    case MyBagMode::Booster:
      ShowOnly(shown, "Booster");
      for (int place = 1; place <= booster_classes; place++)
        ShowUsed(Part("Used/Booster/" + std::to_string(place)),
                 CommonScr::Get_UserMyItemBooster(FishBoosterType(place)), MyBagMode::Booster);
      return;
    default:
      ShowOnly(shown, "Normal");
      ShowStrip();
  }
}

// The counter moves on with each call of show, so the order of the calls decides the places: the
// rod takes 1, the tackle 2 to 5, and booster classes 1 to 6 take 6 to 11. The seventh class has
// no place here.
void UI_MyBag::ShowStrip() {
  int place = 1;
  auto show = [&](int key, MyBagMode mode) {
    ShowUsed(Part("Used/Normal/" + std::to_string(place++)), key, mode);
  };
  show(RodInUse(), MyBagMode::Rod);
  for (FishItemType type : std::span(CommonScr::tackle_kinds).first(tackle_in_strip))
    show(CommonScr::Get_PorpesMyItemKey(type),
         type == FishItemType::Bait ? MyBagMode::Bait : MyBagMode::Props);
  for (int kind = 1; kind < booster_classes; kind++)
    show(CommonScr::Get_UserMyItemBooster(FishBoosterType(kind)), MyBagMode::Booster);
}

// A tap leads to what is in use there, or to what could be.
void UI_MyBag::ShowUsed(Object& place, int key, MyBagMode mode) {
  ShowPlace(place, key);
  place.Part("Lock").Hide();
  // The key is kept as it was at drawing time, so the places must be drawn again when something
  // else is taken into use. The second argument is true only if the tap leads to another category
  // than the one shown.
  OnPress(place, [this, key, mode] { Set_MyBagMode(mode, mode != MyBag_Mode, key); });
}

// An empty place gets its plain icon and no tuning bar, and returns before the calls that need an
// item.
void UI_MyBag::ShowPlace(Object& place, int key) const {
  const Struct_MyItemData* item = Data().MyItemData.Find(key);
  place.Part("ItemIcon").Show(item != nullptr);
  place.Part("Icon").Show(!item);
  place.Part("SetEffect").Hide();
  const MyBagMode mode = item ? CommonScr::ModeOf(*item) : MyBagMode::None;
  const bool tuned = mode == MyBagMode::Rod || mode == MyBagMode::Props;
  place.Part("TuringGrade").Show(tuned);
  if (!item) return;
  CommonScr::Set_MyItemIcon(place.Part("ItemIcon"), key);
  CommonScr::SetTuningBar(place.Part("TuringGrade"), item->TuringLevel);
}

void UI_MyBag::ShowBaitSwitch() {
  Part("Used/Props/Btn_BaitContinue").Show(MyBag_Mode == MyBagMode::Bait);
  const bool on = Profile().ReplacesBait() == 1;
  Part<Sprite>("Used/Props/Btn_BaitContinue/Icon").SetPicture(on ? "Button_On" : "Button_Off");
}

void UI_MyBag::Btn_BaitContinue() {
  // A reference into the profile, so the change is already there when the profile is saved. Any
  // value but 1 counts as off and turns to 1.
  int& on = Profile().ReplacesBait();
  on = on == 1 ? 0 : 1;
  Data().Save_MyProfileData();
  ShowBaitSwitch();
}
