// Paid hours of automatic fishing: items in the bag, of which one runs at a time.
#include <algorithm>

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "fishing_scene/menu.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "landing/ui_perfect_cham.hpp"
#include "rules/bag.hpp"
#include "rules/item_buy.hpp"
#include "rules/items.hpp"

namespace {

constexpr int minutes_text = 5008, time_left = 5680, none_chosen = 5704;

// Items of one length. The second one counts with the first, which alone can be used.
struct Group {
  // Also the name of the group's objects in the window and its key in NextItemFlg_. Numbers skip 5
  // and 7, so a group is found by number and not by its place in the table: 6 is the fifth entry.
  int number;
  int first, second;
  const char* picture;
};
constexpr Group groups[] = {{1, 70001, 70007, "I_Auto_01"}, {2, 70002, 70008, "I_Auto_02"},
                            {3, 70003, 70009, "I_Auto_03"}, {4, 70004, 70010, "I_Auto_04"},
                            {6, 70005, 70011, "I_Auto_06"}, {8, 70006, 70012, "I_Auto_08"}};

// Returns nullptr for a number that isn't in the table, 0 included; callers check for that.
const Group* GroupNamed(const std::string& name) {
  int number = 0;
  Text::TryInt(name, number);
  const auto* group = std::ranges::find(groups, number, &Group::number);
  return group == std::end(groups) ? nullptr : group;
}

int Held(int item) {
  return CommonScr::Get_MyItemCount(FishItemType::NormalItem, item);
}

// An item without a row counts as 0 minutes, which Btn_UseItem refuses as nothing chosen.
float FullTime(int item) {
  const auto* row = Data().S_T_FishItem_Data.Find(item);
  return row ? row->Value1 : 0;
}

// Those that the bag lacks are pale.
void ShowHeld(Object& item, bool held) {
  item.SetAlpha(held ? 1 : 0.35f);
}

std::string Minutes(float minutes) {
  return Text::Plain(minutes) + CommonScr::Get_Language_Data(minutes_text);
}

// The bag must hold the item, which Btn_UseItem checks beforehand. The last piece takes its entry
// with it, so no entry with a count of 0 remains.
void TakeFromBag(int item) {
  DataTable& data = Data();
  const int entry = CommonScr::Get_MyItemKey(item);
  if (--data.MyItemData.At(entry).Count <= 0) CommonScr::MyItemDel(entry);
  data.Save_MyItemData();
}

}  // namespace

// Both items count, so a group can show as held while Btn_AutoItem, which asks for the first
// alone, won't choose it.
int UI_AutoPlay::Get_AutoItemCount(int f_Key) const {
  const auto* group = std::ranges::find(groups, f_Key, &Group::number);
  return group == std::end(groups) ? 0 : Held(group->first) + Held(group->second);
}

// Paid time runs while an item is in use and both records of its minutes, in the options and in
// the profile, are above 0. Groundbait, retries and photos depend on it.
bool UI_AutoPlay::Get_AutoItemFlg() const {
  return AutoOption.TimeType > 0 && AutoOption.Minute > 0 && Profile().AutoTimeMinute > 0;
}

bool UI_AutoPlay::Get_GoldEcoSum50() const {
  return AutoOption.AutoPlay && !Get_AutoItemFlg();
}

void UI_AutoPlay::Set_AutoItem() {
  for (const Group& group : groups) {
    const int count = Get_AutoItemCount(group.number);
    Object& item = Part("Frame/Item/MyItem/" + std::to_string(group.number));
    ShowHeld(item, count > 0);
    CommonScr::SetText(item.Part("Count"), count > 0 ? std::to_string(count) : "");
  }
}

void UI_AutoPlay::Btn_AutoItem(Object& f_Obj) {
  constexpr int chosen = 9;
  const Group* group = GroupNamed(f_Obj.Name());
  // A press on a group without a usable item leaves the earlier choice standing.
  if (group && Held(group->first) > 0) {
    ItemKey_SelectAutoItem = group->first;
    PlaySound(chosen);
  }
  SelectItemFrame();
}

void UI_AutoPlay::SelectItemFrame() {
  for (const Group& group : groups)
    Part("Frame/Item/MyItem/" + std::to_string(group.number) + "/Frame")
        .Show(group.first == ItemKey_SelectAutoItem);
}

void UI_AutoPlay::Set_InfoUsePlayItem() {
  const Struct_ProfileData& profile = Profile();
  Part("Frame/Item/PlayItem").Show(profile.AutoItemKey > 0);
  if (const auto* item = Data().S_T_FishItem_Data.Find(profile.AutoItemKey))
    Part<Sprite>("Frame/Item/PlayItem/Icon").SetPicture(item->IconName);
  Write("Frame/Item/Time", Minutes(profile.AutoTimeMinute));
}

// What runs can be exchanged only as long as none of it was used.
void UI_AutoPlay::Btn_UseItem() {
  const Struct_ProfileData& profile = Profile();
  const int item = ItemKey_SelectAutoItem;
  if (FullTime(item) <= 0 || Held(item) <= 0)
    return OpenPopupWindows(CommonScr::Get_Language_Data(none_chosen));
  const float full = FullTime(AutoOption.TimeType);
  // Exact comparison works because the minutes start as this very number and fall by whole ones.
  // With 60 of 60 left the item can be exchanged, with 59 it can't, and at 0 there is nothing left
  // to lose.
  const bool untouched = AutoOption.Minute == full && profile.AutoTimeMinute == full;
  if (!untouched && AutoOption.Minute != 0) {
    OpenPopupWindows(CommonScr::Get_Language_Data(time_left));
    return Set_GoldEcoDesc();
  }
  // Must come before SetAutoTime, which overwrites the type and minutes that tell what to give
  // back. After an item has run out this returns nothing.
  GiveBack();
  TakeFromBag(item);
  SetAutoTime(item, FullTime(item));
}

void UI_AutoPlay::Btn_Release() {
  const Struct_ProfileData& profile = Profile();
  if (profile.AutoItemKey <= 0) return;
  const bool untouched = profile.AutoTimeMinute == FullTime(profile.AutoItemKey);
  if (!untouched && profile.AutoTimeMinute != 0) {
    OpenPopupWindows(CommonScr::Get_Language_Data(time_left));
    return Set_GoldEcoDesc();
  }
  GiveBack();
  // Set before SetAutoTime, which ends by opening the options: with AutoPlay off, that stops the
  // play.
  AutoOption.AutoPlay = false;
  SetAutoTime(0, 0);
  The<UI_PerfectCham>()->OpenWindows(true);  // the player strikes himself again
}

// Returns a whole item whenever any minutes are left, so callers must first make sure that none
// were used.
void UI_AutoPlay::GiveBack() {
  if (AutoOption.TimeType > 0 && AutoOption.Minute > 0)
    CommonScr::Item_Buy(PriceType::None, CommonScr::Get_StItemKey(AutoOption.TimeType), 1, false,
                        true);
}

// Writes item and minutes to the options and the profile together, as Get_AutoItemFlg needs both.
// Seconds already counted are dropped, so that a new item starts with a full minute. The options
// window is open afterwards.
void UI_AutoPlay::SetAutoTime(int item, float minutes) {
  Struct_ProfileData& profile = Profile();
  profile.AutoItemKey = AutoOption.TimeType = item;
  profile.AutoTimeMinute = AutoOption.Minute = minutes;
  seconds_used_ = 0;
  Data().Save_MyProfileData();
  ItemKey_SelectAutoItem = 0;
  OpenOptionWindows(true);
}

void UI_AutoPlay::Btn_NextItem() {
  AutoOption.NextItemFlg = !AutoOption.NextItemFlg;
  ShowSwitch("Frame/Item/NextItem", AutoOption.NextItemFlg);
  Open_NextItemCheckBox(AutoOption.NextItemFlg);
  Data().Save_MyAutoPlay(AutoOption);
}

void UI_AutoPlay::Btn_ChkBox(Object& f_Obj) {
  if (const Group* group = GroupNamed(f_Obj.Name())) {
    bool& next = AutoOption.NextItemFlg_[group->number];
    next = !next;
  }
  // Shows the new tick and saves it, by way of ForgetMissingItems. A tick on a group of which the
  // bag holds nothing is gone again at once.
  Open_NextItemCheckBox(true);
}

void UI_AutoPlay::Open_NextItemCheckBox(bool f_Flg) {
  Part("Frame/Item/CheckBox").Show(f_Flg);
  if (!f_Flg) return;
  ForgetMissingItems();
  for (const Group& group : groups) {
    const std::string box = "Frame/Item/CheckBox/" + std::to_string(group.number);
    ShowHeld(Part(box), Get_AutoItemCount(group.number) > 0);
    Tick(box, AutoOption.NextItemFlg_[group.number]);
  }
}

void UI_AutoPlay::ForgetMissingItems() {
  for (const Group& group : groups)
    if (Get_AutoItemCount(group.number) == 0) AutoOption.NextItemFlg_[group.number] = false;
  Data().Save_MyAutoPlay(AutoOption);
}

void UI_AutoPlay::Set_AutoTimer(bool f_Flg) {
  Object& timer = The<Menu>()->Host().Part("Btn_Auto/Timer");
  timer.Show(f_Flg);
  if (f_Flg) CommonScr::SetText(timer.Part("Count"), Minutes(AutoOption.Minute));
}

// A minute is one of play, while no window keeps the fish away. The game's clock stands still in
// fights, and goes on while the game is away. The last one lasts until the fish at hand is lost or
// sold, so that this is worth all of it.
void UI_AutoPlay::UpdateAutoTimer() {
  constexpr float minute = 60;
  // Time stands still while the play is off or the options are open.
  if (!AutoOption.AutoPlay || OpenFlg) return;
  const bool at_rest = AtRest(The<FishingPlay>()->FishingMode);
  // At rest any hold stops the count; otherwise only one that stops time does.
  const bool held = at_rest ? Hold::Any() : Hold::AnyOfTime();
  if (Get_AutoItemFlg() && !held) seconds_used_ += TheEngine().time.delta;
  // With 1 minute left and 75 seconds counted in a fight, nothing is taken yet. Once at rest the
  // minute goes and 15 seconds carry over. With more than 1 left, a minute goes as soon as 60
  // seconds are reached.
  if (seconds_used_ >= minute && (AutoOption.Minute > 1 || at_rest)) {
    seconds_used_ -= minute;
    AutoOption.Minute = std::max(0.0f, AutoOption.Minute - 1);
  }
  Struct_ProfileData& profile = Profile();
  // The profile is saved when the minutes differ, not at each update.
  if (profile.AutoTimeMinute != AutoOption.Minute) {
    profile.AutoTimeMinute = AutoOption.Minute;
    Data().Save_MyProfileData();
  }
  if (AutoOption.TimeType > 0) Set_AutoTimer(true);
  if (AutoOption.NextItemFlg && AutoOption.Minute <= 0) UseNextItem();
}

void UI_AutoPlay::UseNextItem() {
  using Mode = Struct_FishingMode;
  const FishingPlay& play = *The<FishingPlay>();
  const Mode mode = play.FishingMode;
  // A new item begins between fish, not in a fight or at a result; until then UpdateAutoTimer
  // keeps asking.
  if (mode != Mode::Ready && mode != Mode::Waiting && mode != Mode::Watching) return;
  if (Hold::Any()) return;  // the player may be choosing hours right now
  // The first ticked group in table order wins, so 1 comes before 8. Its first item must be in the
  // bag, since the second can't be used.
  const auto* next = std::ranges::find_if(groups, [this](const Group& group) {
    return AutoOption.NextItemFlg_[group.number] && Held(group.first) > 0;
  });
  if (next == std::end(groups)) return;
  ItemKey_SelectAutoItem = next->first;
  // Takes the same way as a press by the player. The minutes are 0 here, so it is neither refused
  // for time left nor gives an item back.
  Btn_UseItem();
  ForgetMissingItems();
  // Btn_UseItem left the options open, which would stop the clock. AutoPlay is still on, so
  // closing them lets the play go on.
  OpenOptionWindows(false);
}

void UI_AutoPlay::Set_GoldEcoDesc() {
  constexpr int share = 50026;
  const bool paid = Get_AutoItemFlg();
  Write("Frame/GoldEcoDesc", (paid ? "[F8F104]" : "[F35F16]") +
                                 CommonScr::Get_Language_Data(share, paid ? "100" : "50"));
}
