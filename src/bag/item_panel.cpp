/*
 * Fills the panel of the chosen thing. Set_UI_ItemInfo stores the bag key first, since Chosen,
 * ShowText and the button handlers look the thing up again by it, and then sets the item card, the
 * buttons, the text and the lock in turn. SaysLocked reads that lock for the handlers that would
 * take the thing away.
 */
#include "bag/item_lock.hpp"
#include "bag/ui_my_bag.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_values.hpp"
#include "kit/sound_manger.hpp"
#include "rules/costs.hpp"
#include "rules/equipping.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "rules/rod_set_bonus.hpp"
#include "upgrades/tuning_buttons.hpp"

namespace {

constexpr int locked_grade = 4;  // from this one on things are locked until the player opens them

}  // namespace

void UI_MyBag::Set_UI_ItemInfo(int bag_key) {
  Set_UI_UseItemInfoWindows(false);
  ItemInfoWindows_MyItem_Key = bag_key;
  const Struct_MyItemData* item = Chosen();
  // A key the bag lacks is dropped to 0 before the list is refreshed, so later handlers find
  // nothing chosen.
  if (!item) ItemInfoWindows_MyItem_Key = 0;
  Part<RowList>("List").Refresh();
  Part("Info").Show(item != nullptr);
  if (!item) return;

  ShowItemInfo(Part("Info/Item"), bag_key);
  ShowButtons(*item);
  ShowText();

  const MyBagMode mode = CommonScr::ModeOf(*item);
  const int grade = CommonScr::Get_S_T_Item_Data_InfoData(item->ItemKey).ItemGrade;
  // A booster is locked at grade 1 as well as 5, a rod at 4 but not at 3, and a thing of the
  // Normal mode not even at 5.
  const bool lock =
      mode == MyBagMode::Booster || (mode != MyBagMode::Normal && grade >= locked_grade);
  constexpr int closes = 83;
  // Guard closes the lock again on each showing of a precious thing, also when the same key is
  // shown anew after a repair.
  Part<ItemLock>("Info/Btn_Lock").Guard(lock);
  if (lock) PlaySound(closes);
}

void UI_MyBag::ShowButtons(const Struct_MyItemData& item) {
  const MyBagMode mode = CommonScr::ModeOf(item);
  const bool rod = mode == MyBagMode::Rod;
  const auto set = rod ? CommonScr::Get_MyItemRodSetEffect(item.Key) : RodSetEffectType::None;
  Part("Info/Btn_RodSetEffect").Show(set != RodSetEffectType::None);
  Part<Sprite>("Info/Btn_RodSetEffect")
      .SetPicture(set >= RodSetEffectType::S3 ? "ring.good" : "ring");
  Part("Info/Btn_UseItem").Show(!rod && mode != MyBagMode::Normal);
  Part("Info/Btn_InfoText").Show(rod || mode == MyBagMode::Props);

  // True means that the tuning buttons have taken the place of the usual group, which must then
  // stay untouched. The callback holds a copy of the key and looks the thing up afresh.
  if (ShowTuningButtons(Part("Info/Btn"), item.Key,
                        [this, key = item.Key] { Set_UI_ItemInfo(key); }))
    return;
  const std::string group(CommonScr::TabOf(mode));
  ShowOnly(Part("Info/Btn"), group);
  Part("Info/Btn/" + group + "/Btn_Use").Show(CommonScr::CanBeUsed(item.Key));
  Write("Info/Btn/" + group + "/Btn_Use/Text", item.UseFlg == 1 ? 5345 : 5002);
}

// Its random ability, or what it is.
void UI_MyBag::ShowText() {
  const Struct_MyItemData* item = Chosen();
  if (!item) return;
  // While tuning still has time to run the text stays empty; at 0 seconds left it is written
  // again.
  if (item->Turingdata.State == 1 && CommonScr::Get_ProductionTime(item->Key) > 0)
    return Write("Info/Text", "");
  const MyBagMode mode = CommonScr::ModeOf(*item);
  const bool has_ability = mode == MyBagMode::Rod || mode == MyBagMode::Props;
  const auto info = CommonScr::Get_S_T_Item_Data_InfoData(item->ItemKey);
  // Rods and props show their ability until the info button is held, which swaps in the
  // description. Other modes have the description in both cases.
  Write("Info/Text", has_ability && !PressInfoTextFlg
                         ? "[FF00D0]<" + CommonScr::Get_Language_Data(5956) + ">[-]\r\n" +
                               CommonScr::Get_RandomAbilityItemInfo(item->Key, false)
                         : CommonScr::Get_Language_Data(info.DescID));
}

// Tells the reason itself, so a caller has just to return on true.
bool UI_MyBag::SaysLocked() {
  const bool locked = Part<ItemLock>("Info/Btn_Lock").LockFlg;
  if (locked) Say(ItemLock::Reason());
  return locked;
}
