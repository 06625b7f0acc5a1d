// What the player owns, has caught and is sent.
#include <algorithm>

#include "data/data_table.hpp"
#include "devtools/debug_itemdata.hpp"
#include "devtools/developer_tool.hpp"
#include "devtools/player_changes.hpp"
#include "engine/base/failure.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_corn_windows.hpp"
#include "fishing_hud/ui_item.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "rules/auto_play.hpp"
#include "rules/bag.hpp"
#include "rules/news.hpp"

namespace {

// Its bobs name what hangs on them.
void LeaveTheWater() {
  // Tools call this before their first change, so a refusal leaves the player's data as they were.
  if (The<FishingPlay>()) throw Failure("not while rods may be out");
}

std::string Btn_Item(const Typed& typed) {
  const int item = typed.Number(0);
  // Only the key has to be typed. A count left empty means 1, the other cells 0.
  MailItem(item, typed.IsEmpty(1) ? 1 : typed.Amount(1), typed.NumberOr(2, 0), typed.NumberOr(3, 0),
           typed.IsEmpty(4) ? 0 : typed.Real(4));
  return "Item " + std::to_string(item) + " is on its way";
}

std::string Btn_LevelItem(const Typed& typed) {
  LeaveTheWater();
  const int level = typed.Number(0);
  if (Data().S_T_DeubgItemData.Empty()) Data().Load_S_T_DebugItemData();
  // Set_GameItem returns without a word where the row is missing, so the check here keeps the tool
  // from reporting an outfit that was never given.
  if (!Data().S_T_DeubgItemData.Holds(level))
    throw Failure("there is no outfit " + std::to_string(level));
  auto& kit = *The<DebugItemdata>();
  kit.Level = level;
  kit.Set_GameItem();
  return "The bag holds outfit " + std::to_string(level);
}

std::string Btn_MyItemCount(const Typed& typed) {
  const int uses = typed.Number(0);
  for (const auto& [key, item] : Data().MyItemData)
    Data().MyItemData.At(key).Count = std::clamp(uses, 0, CommonScr::ItemRow(item).ClassifiedValue);
  Profile().CornCount = 0;
  Data().Save_MyItemData();
  Data().Save_MyProfileData();
  // Strip and window may be absent from the current scene, so each is refreshed only if found.
  if (auto strip = The<UI_Item>()) strip->Set_UserItem();
  if (auto corn = The<UI_CornWindows>()) corn->OpenWindows(true);
  return "Everything has up to " + std::to_string(uses) + " uses, and groundbait is gone";
}

std::string Mend(const Typed&) {
  CommonScr::AutoRodItem_Repair();
  // The strip is drawn again after the repair, so that it shows the refilled items.
  if (auto strip = The<UI_Item>()) strip->Set_UserItem();
  return "What was used up on the rods is paid for and refilled";
}

std::string Btn_DeleteMyItem(const Typed&) {
  LeaveTheWater();
  Data().MyItemData.Clear();
  // Each place gets a blank record with its own key and is not removed, because readers such as
  // Debug_RodItemSet fetch every place from 1 to rod_places with At.
  for (int place = 1; place <= rod_places; place++) Data().MySetItemData.Set(place, {.Key = place});
  Profile().Gold = Profile().Dia = Profile().Eco = 0;
  Data().Save_MyItemData();
  Data().Save_MySetItemData();
  Data().Save_MyProfileData();
  // Told last, when the purse is already 0 and saved, so listeners that read it find the new
  // amounts.
  News::instance->currencies_changed.Tell({}, false);
  return "Bag, rack and purse are empty";
}

std::string Btn_DelMailBox(const Typed&) {
  Data().MyMailBox.Clear();
  Data().Save_MailBox_Data();
  News::instance->badges_changed.Tell();
  return "The mailbox is empty";
}

// All fish were caught and looked at, and the rewards wait.
std::string Btn_FishBook(const Typed&) {
  constexpr float centimetres = 100;
  constexpr int seen = 2;
  for (const auto& [key, row] : Data().MyFishBook) {
    // The loop's row is const, so the page to change is fetched again by its key.
    Struct_S_T_FishBook& page = Data().MyFishBook.At(key);
    page.RwdFlg = 0;
    // Overwrites every size on the page, also one that was larger than 100.
    for (float& size : page.FishSize) size = centimetres;
    for (int& fish : page.NewFish) fish = seen;
  }
  Data().Save_MyFishBook_Data();
  News::instance->badges_changed.Tell();
  return "The fish book is full";
}

}  // namespace

DeveloperTools BagTools() {
  // The functions ask for typed values by position, so the labels must keep their order: for
  // mailing, "key" is 0 and "strength" is 4.
  return {"Bag",
          {{"Mail an item", {"key", "count", "tuning", "ability", "strength"}, Btn_Item},
           {"Outfit of a level", {"level"}, Btn_LevelItem},
           {"Uses left of everything", {"uses"}, Btn_MyItemCount},
           {"Refill what hangs on the rods", {}, Mend},
           {"Empty bag, rack and purse", {}, Btn_DeleteMyItem},
           {"Empty the mailbox", {}, Btn_DelMailBox},
           {"Fill the fish book", {}, Btn_FishBook}}};
}
