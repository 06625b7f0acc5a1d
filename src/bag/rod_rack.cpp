// The rack with its twelve places: under the list, and larger where a rod gets its place.
#include "rules/rod_rack.hpp"
#include "bag/ui_my_bag.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_icons.hpp"
#include "kit/sound_manger.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/equipping.hpp"
#include "rules/rod_set_bonus.hpp"
#include "rules/scene_answers.hpp"
#include "upgrades/tuning_places.hpp"

namespace {

constexpr float flight_seconds = 0.2f, landing_scale = 1.15f;

// A place without an entry gives 0, and callers take 0 or less as empty.
int RodOn(int place) {
  const auto* set = Data().MySetItemData.Find(place);
  return set ? set->Rod : 0;
}

}  // namespace

void UI_MyBag::Set_RodWindows(Object& rack) {
  // Lost rods go before the places are read, so the loop below and callers that ask RodOn
  // afterwards see the cleared rack.
  CommonScr::ClearLostRods();
  for (int number = 1; number <= rod_places; number++) {
    Object& place = rack.Part(std::to_string(number));
    const int rod = RodOn(number);
    ShowPlace(place, rod);
    const Stuct_RodSlot& slot = CommonScr::Rot_UseSlot()[number];
    // A place that holds a rod is not closed, even if its slot's Flg is false. So a place shows
    // its rod, the Icon when empty and open, or the Lock when empty and closed.
    const bool empty = rod <= 0, closed = empty && !slot.Flg;
    place.Part("Icon").Show(empty && !closed);
    place.Part("Lock").Show(closed);
    ShowLock(place.Part("Lock"), slot.Level, slot.DescIndex == RodSlotNum::P);
    place.Get<Sprite>()->SetPicture(closed ? "place.closed" : "place");
    if (!empty)
      place.Part("SetEffect").Show(CommonScr::Get_MyItemRodSetEffect(rod) >= RodSetEffectType::S3);
  }
}

// Draws the rack under the list first and then sets the presses, because drawing may clear rods
// that RodOn would still have found.
void UI_MyBag::ShowRack() {
  Object& rack = Part("Used/Rod");
  Set_RodWindows(rack);
  for (int number = 1; number <= rod_places; number++) {
    Object& place = rack.Part(std::to_string(number));
    if (const int rod = RodOn(number); rod > 0)
      OnPress(place, [this, rod] { Set_MyBagMode(MyBagMode::Rod, false, rod); });
    else
      place.Get<Button>()->SetHandler({}, "");
  }
}

// Opening needs a chosen rod, as its tuning level is read without a check. Closing builds the
// bag's list again around the same key, so that it shows what the rack has become.
void UI_MyBag::OpenItemInfo_RodWindows(bool f_Flg) {
  if (f_Flg) {
    Object& frame = Part("RodWindows/Frame");
    ShowChoice(0);
    CommonScr::Set_MyItemIcon(frame.Part("ItemRod"), ItemInfoWindows_MyItem_Key);
    CommonScr::SetTuningBar(frame.Part("TuringGrade"), Chosen()->TuringLevel);
  } else {
    Set_MyBagMode(MyBagMode::Rod, true, ItemInfoWindows_MyItem_Key);
  }
  OpenPanel(Part("RodWindows"), f_Flg);
}

// The places to choose from; the one that was just filled wears a frame.
void UI_MyBag::ShowChoice(int filled) {
  constexpr int choose = 5344, full = 51601;
  Object& rack = Part("RodWindows/Frame/Rod");
  // Decides the title: there is a choice if a place was just filled, one is free, or the chosen
  // rod already stands in the rack and can be taken off. With twelve places held by other rods and
  // filled at 0, the title is the "full" one.
  bool choice = filled != 0;
  Set_RodWindows(rack);
  for (int number = 1; number <= rod_places; number++) {
    Object& place = rack.Part(std::to_string(number));
    const bool free = RodOn(number) <= 0 && CommonScr::Rot_UseSlot()[number].Flg;
    place.Part("Plus").Show(free);
    // Set_RodWindows has just shown the Icon on empty open places and given them the plain
    // picture. Here the Plus and "place.free" replace both, so this has to come after it.
    place.Part("Icon").Hide();
    place.Part("Frame").Show(number == filled);
    if (free) place.Get<Sprite>()->SetPicture("place.free");
    choice = choice || free || RodOn(number) == ItemInfoWindows_MyItem_Key;
  }
  Write("RodWindows/Frame/Title", choice ? choose : full);
}

void UI_MyBag::Btn_SelectRod(Object& f_Obj) {
  // The object's name is the number of its place, 1 to 12.
  const int place = Text::ToInt(f_Obj.Name()), chosen = ItemInfoWindows_MyItem_Key;
  const int rod = RodOn(place);
  const bool open = CommonScr::Rot_UseSlot()[place].Flg;
  // The chosen rod's own place counts as free, which lets a second press on it reach the taking
  // off below.
  const bool free = rod <= 0 || rod == chosen;
  if (!Chosen() || !open || !free || CommonScr::Scene().IsCast(place))
    return PlaySound(refused_sound);
  PlaySound(click_sound);
  if (rod == chosen) {
    CommonScr::TakeOffRack(chosen);
    return ShowChoice(0);
  }
  // The rack's data changes before the flight; the places are drawn anew when the rod arrives.
  CommonScr::PutOnRack(chosen, place);
  FlyTo(f_Obj);
}

// The rod goes to its place, which settles beneath it.
void UI_MyBag::FlyTo(Object& place) {
  Tweens& tweens = TheEngine().tweens;
  Object& flying = Part("RodWindows/Frame/Flying");
  Object& rod = Part("RodWindows/Frame/ItemRod");
  CommonScr::Set_MyItemIcon(flying, ItemInfoWindows_MyItem_Key);
  flying.SetPosition(rod.Position());
  flying.SetScale(1);
  flying.Show();
  // Brings the flying picture to the width of the place: a place 60 wide and a picture 120 wide
  // give a scale of 0.5.
  const float smaller = place.Get<Sprite>()->Size().x / flying.Get<Sprite>()->Size().x;
  tweens.Scale(flying, smaller, flight_seconds);
  // Keeps the number and finds the place again on arrival, after ShowChoice has redrawn the rack.
  // The place then starts at 1.15 and shrinks back to 1.
  auto arrived = [this, number = Text::ToInt(place.Name())] {
    Part("RodWindows/Frame/Flying").Hide();
    ShowChoice(number);
    Object& filled = Part("RodWindows/Frame/Rod/" + std::to_string(number));
    filled.SetScale(landing_scale);
    TheEngine().tweens.Scale(filled, 1, flight_seconds);
  };
  // A place's position counts from the rack, while the flying picture lies beside the rack in the
  // frame, so the two are added: a rack at (100, 50) and a place at (20, 10) give (120, 60). The
  // same duration as the scaling makes both end together.
  tweens.Position(flying, place.Parent()->Position() + place.Position(), flight_seconds,
                  Ease::InOut, {.arrived = arrived});
}
