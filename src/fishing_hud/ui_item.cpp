/*
 * Fills the strip of items in use from the bag data. Set_UserItem empties the slots, hands each
 * used item to ShowInUse, which picks a slot by type, and then lays out the boosters and burning
 * items that are present. A slot keeps the bag key of its item, and OpenBag passes it on so that
 * the bag opens there. The notices about levels and empty boosters each have one routine handle,
 * which is stopped before a new notice starts.
 */
#include "fishing_hud/ui_item.hpp"

#include "bag/ui_my_bag.hpp"
#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/log.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/casting_point.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "fishing_scene/menu.hpp"
#include "kit/item_icons.hpp"
#include "kit/tuning_bar.hpp"
#include "lobby/ui_local_map.hpp"
#include "rules/bag.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "rules/play_kind.hpp"
#include "rules/rod_sets.hpp"

COMPONENT(UI_Item);

namespace {

// These are indexes into tackle_, so their order has to match the list in Created.
enum Tackle { Rod, Bait, Bob, Line, Hook, Kemi };
// Slots of in_use_ below this index belong to boosters, in the order of booster_order; the burning
// items come after them.
constexpr int boosters = std::size(CommonScr::booster_order);
constexpr int first_burning = 80100;

}  // namespace

void UI_Item::Created() {
  const std::string tackle = "Left/L_Item/Tackle/", in_use = "Right/R_Booster/InUse/";
  tackle_ = {{{tackle + "Rod", MyBagMode::Rod},
              {tackle + "Bait", MyBagMode::Bait},
              {tackle + "Bob", MyBagMode::Props},
              {tackle + "Line", MyBagMode::Props},
              {tackle + "Hook", MyBagMode::Props},
              {tackle + "Kemi", MyBagMode::Props}}};
  // The numbers in the paths start at 1 for each group: index 0 is Booster1, and the first index
  // after the boosters is Buring1.
  for (int i = 0; i < std::ssize(in_use_); i++)
    in_use_[i] = i < boosters ? Slot{in_use + "Booster" + std::to_string(i + 1), MyBagMode::Booster}
                              : Slot{in_use + "Buring" + std::to_string(i + 1 - boosters),
                                     MyBagMode::Normal};
  // The handlers keep a reference to the slot, not a copy, so a tap finds the item that lies there
  // at that moment.
  for (Slot& slot : tackle_) OnPress(Part(slot.path), [this, &slot] { OpenBag(slot); });
  for (Slot& slot : in_use_) OnPress(Part(slot.path), [this, &slot] { OpenBag(slot); });
  OnPress("Right/Aim/ChangePointer/Btn_LocalPage", &UI_Item::Btn_LocalPage);
  OnPress("Right/Aim/ChangePointer/Btn_PointChange", &UI_Item::Btn_PointChange);
}

// The light stick changes with the hour.
void UI_Item::Update() {
  // Set_UserItem stores the new light stick, so a change fills the strip once and not on every
  // update.
  if (CommonScr::LightStickInUse() != light_) Set_UserItem();
}

void UI_Item::Set_UserItem() {
  if (CommonScr::Get_RallyStageFlg() || CommonScr::Get_ChallengeFlg())
    Part("Right/Aim/ChangePointer/Btn_LocalPage").Hide();
  // Has to be set before the loop, because ShowInUse compares light sticks with it.
  light_ = CommonScr::LightStickInUse();
  Clear();
  for (const auto& [key, item] : Data().MyItemData)
    if (item.UseFlg == 1) ShowInUse(item);
  Arrange();
}

void UI_Item::Clear() {
  for (Slot& slot : tackle_) {
    // The key -1 marks an empty slot. Tackle slots stay visible as blank frames, while the others
    // below are hidden and take no place in Arrange.
    slot.item = -1;
    Object& shown = Part(slot.path);
    shown.Part<Sprite>("Icon").SetPicture(" ");
    CommonScr::Set_ItemIconBg(shown, 0);
    CommonScr::Set_Grade(shown.Part("Grade"), 0);
    CommonScr::Set_SlotTuringGrade(shown, 0);
    Write(slot.path + "/Count", "");
    Write(slot.path + "/RodLength", "");
  }
  for (Slot& slot : in_use_) {
    slot.item = -1;
    Part(slot.path).Hide();
  }
}

void UI_Item::ShowInUse(const Struct_MyItemData& item) {
  const Struct_S_T_Item& row = CommonScr::ItemRow(item);
  switch (const auto type = static_cast<FishItemType>(row.Type)) {
    case FishItemType::Rod: {
      // Place 0 stands for no place, and then the used rod itself is shown. Otherwise the rod of
      // that place is shown, whichever used rod led here.
      const int place = The<FishingPlay>()->BobPoint_Index;
      return ShowRod(place ? CommonScr::Get_RodMyItemKey(place) : item.Key);
    }
    case FishItemType::Bait:
      return ShowTackle(tackle_[Bait], item);
    case FishItemType::Bob:
      return ShowTackle(tackle_[Bob], item);
    case FishItemType::Line:
      return ShowTackle(tackle_[Line], item);
    case FishItemType::Hook:
      return ShowTackle(tackle_[Hook], item);
    case FishItemType::KemiDay:
    case FishItemType::KemiNight:
      // Day and night sticks share one slot. Without this test, the later one in the bag would
      // overwrite the one that suits the hour.
      if (type == light_) ShowTackle(tackle_[Kemi], item);
      return;
    case FishItemType::Booster: {
      const int kind = CommonScr::Get_S_T_Item_Data_InfoData(item.ItemKey).ClassType;
      // The position of the booster's class in booster_order decides its slot. A class that isn't
      // listed there is not shown.
      for (int i = 0; i < boosters; i++)
        if (static_cast<int>(CommonScr::booster_order[i]) == kind) ShowBooster(in_use_[i], item);
      return;
    }
    case FishItemType::NormalItem:
      // Item keys 80100 to 80102 go to the three slots after the boosters: 80101 gives kind 1 and
      // slot boosters + 1. Other normal items are passed over.
      if (const int kind = row.ItemKey - first_burning; kind >= 0 && kind < 3)
        ShowBooster(in_use_[boosters + kind], item);
      return;
    default:
      return;
  }
}

void UI_Item::ShowRod(int bag_key) {
  // The key is kept even if the bag has no such item; the slot then stays blank, but a tap still
  // passes the key on.
  tackle_[Rod].item = bag_key;
  if (const auto* rod = Data().MyItemData.Find(bag_key)) ShowTackle(tackle_[Rod], *rod);
}

void UI_Item::ShowTackle(Slot& slot, const Struct_MyItemData& item) {
  const auto info = CommonScr::Get_S_T_Item_Data_InfoData(item.ItemKey);
  slot.item = item.Key;
  Object& shown = Part(slot.path);
  shown.Part<Sprite>("Icon").SetPicture(info.IconName);
  CommonScr::Set_ItemIconBg(shown, info.ItemGrade);
  CommonScr::Set_Grade(shown.Part("Grade"), info.ItemGrade);
  // Bait is shown without this grade. The test compares addresses, so callers have to pass the
  // element of tackle_ itself, not a copy.
  CommonScr::Set_SlotTuringGrade(shown, &slot == &tackle_[Bait] ? 0 : item.TuringLevel);
  Write(slot.path + "/Count", std::to_string(item.Count));
  Write(slot.path + "/RodLength", CommonScr::RodLengthNumber(info.ItemLen));
}

void UI_Item::ShowBooster(Slot& slot, const Struct_MyItemData& item) {
  slot.item = item.Key;
  Object& shown = Part(slot.path);
  Object& icon = shown.Part("Icon");
  const bool empty = item.Count <= 0;
  shown.Show();
  shown.Part("Empty").Show(empty);
  icon.Get<Sprite>()->SetPicture(CommonScr::Get_S_T_Item_Data_InfoData(item.ItemKey).IconName);
  // The icon is animated while the item is used up. Once there is stock again, its transparency is
  // set back to full, since the animation may stop anywhere.
  TheEngine().tweens.Switch(icon, empty);
  if (!empty) icon.SetAlpha(1);
  Write(slot.path + "/Count", std::to_string(item.Count));
}

// From the right without gaps.
void UI_Item::Arrange() {
  constexpr int in_a_row = 5;
  constexpr float pitch = 66;
  int place = 0;
  for (const Slot& slot : in_use_) {
    if (slot.item < 0) continue;
    // Five to a row: place 3 lies at -198, 0 and place 7 at -132, 66, the third of the second row.
    Part(slot.path).SetPosition(
        {-pitch * float(place % in_a_row), pitch * float(place / in_a_row)});
    place++;
  }
}

void UI_Item::Set_MyItemIcon_Rod(int f_Index) {
  if (f_Index == 0) return;
  const int key = CommonScr::Get_RodMyItemKey(f_Index);
  const auto* rod = Data().MyItemData.Find(key);
  // An unknown key is only logged, and the slot goes on showing the rod it had.
  if (!rod) return Log::Error("Error :: Set_UserItem Key Number1 - " + std::to_string(key));
  ShowTackle(tackle_[Rod], *rod);
  // Has to follow ShowTackle, which has just written the same count without grouping.
  Write(tackle_[Rod].path + "/Count", Text::Grouped(rod->Count));
}

// Once for each. On the strip it blinks as long as it is empty.
void UI_Item::OpenBoosterDesc() {
  int empty = 0;
  for (const auto& [key, item] : Data().MyItemData)
    empty += item.UseFlg == 1 && item.Count == 0 &&
             CommonScr::Get_St_ItemType(item.ItemKey) == FishItemType::Booster;
  // The exchange stores the new number and returns the former one. From 1 to 2 the notice starts;
  // at 2 again, or from 2 down to 1, nothing happens and a running notice goes on; at 0 it is
  // stopped and hidden.
  const bool another = empty > std::exchange(empty_boosters_, empty);
  if (!another && empty > 0) return;
  notice_.Stop();
  Part("Notice/Booster_Desc").Hide();
  if (another) StartRoutine(notice_, IEnum_TellOfBooster());
}

Routine UI_Item::IEnum_TellOfBooster() {
  Part("Notice/Booster_Desc").Show();
  co_await Seconds(6);
  Part("Notice/Booster_Desc").Hide();
}

void UI_Item::OpenBag(const Slot& slot) {
  // Taps are ignored during a cast and while the strips are not at rest. An empty slot passes -1
  // as its item.
  if (The<FishingPlay>()->FishingMode == Struct_FishingMode::Casting) return;
  if (!The<Menu>()->ItemsAtRest()) return;
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::MyBag);
  The<UI_MyBag>()->Set_MyBagMode(slot.list, true, slot.item);
}

void UI_Item::Open_LevelMessageBox(bool f_Flg, int f_Level, Vec3 f_Vect) {
  constexpr int opens_at = 5247;
  Object& box = Part("Right/Level/LevelMessageBox");
  // Ends the countdown of an earlier message, which would otherwise close the new one before its 3
  // seconds are over.
  level_box_.Stop();
  box.Show(f_Flg);
  if (!f_Flg) return;
  box.SetPosition(f_Vect);
  Write("Right/Level/LevelMessageBox/Text",
        CommonScr::Get_Language_Data(opens_at, std::to_string(f_Level)));
  StartRoutine(level_box_, IEnum_CloseLevelMessageBox());
}

Routine UI_Item::IEnum_CloseLevelMessageBox() {
  co_await Seconds(3);
  Open_LevelMessageBox(false, 0, {});
}

void UI_Item::Btn_LocalPage() {
  const DataTable& data = Data();
  // The level is checked first, so the message comes even in automatic play. With the level
  // reached, automatic play makes the tap do nothing.
  if (data.MyProfileData.Level < data.Level_LocalPage)
    return Open_LevelMessageBox(true, data.Level_LocalPage, {201, 34, 0});
  if (!The<UI_AutoPlay>()->Get_AutoFlg()) The<UI_LocalMap>()->OpenWindows(true);
}

void UI_Item::Btn_PointChange() {
  const DataTable& data = Data();
  if (data.MyProfileData.Level < data.Level_ChangePoint)
    return Open_LevelMessageBox(true, data.Level_ChangePoint, {116, 34, 0});
  The<CastingPoint>()->Set_RodCastingPos();
}
