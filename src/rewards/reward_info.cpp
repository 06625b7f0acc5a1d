/*
 * Tells about one item on two pages: its values and, for some rods, the steps of their set.
 * OpenFor keeps the key in StItemKey before it calls ShowValues, and Btn_SetRod later works from
 * the same key.
 */
#include "rewards/reward_info.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "kit/item_icons.hpp"
#include "kit/item_values.hpp"
#include "kit/rod_set_steps.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "rules/rod_set_bonus.hpp"

COMPONENT(RewardInfo);

namespace {

const Struct_S_T_Item& Row(int item) {
  return Data().S_T_Item_Data.At(item);
}

// Of a booster only what it does.
std::vector<ItemValue> Values(const Struct_S_T_Item& item) {
  std::vector<ItemValue> values = ItemValues(item);
  // Keeps the first value alone, so this relies on the order in which ItemValues gives them.
  if (static_cast<FishItemType>(item.Type) == FishItemType::Booster) values.resize(1);
  return values;
}

}  // namespace

void RewardInfo::Created() {
  OnPress("Frame/Btn_Exit", &RewardInfo::Btn_Exit);
  OnPress("Frame/Pages/Values/Btn_SetRod", &RewardInfo::Btn_SetRod);
}

void RewardInfo::OpenOn(Object& button, int f_StItemKey) {
  OnPress(button, [this, f_StItemKey] { OpenFor(f_StItemKey); });
}

void RewardInfo::OpenFor(int f_StItemKey) {
  // An unknown item closes the window, because the lookups further down need its row.
  if (!Data().S_T_Item_Data.Holds(f_StItemKey)) return OpenWindows(false);
  StItemKey = f_StItemKey;
  Write("Frame/Title", CommonScr::Get_StItemName(f_StItemKey));
  CommonScr::Set_S_T_ItemIcon(Part("Frame/ItemIcon"), f_StItemKey, 0);
  const int text = CommonScr::Get_S_T_Item_Data_InfoData(f_StItemKey).DescID;
  // Without a description the line is emptied, or that of the item before would stay.
  Write("Frame/Desc", text > 0 ? CommonScr::Get_Language_Data(text) : "");
  ShowValues();
  OpenWindows(true);
}

void RewardInfo::ShowValues() {
  ShowOnly(Part("Frame/Pages"), "Values");
  const Struct_S_T_Item& item = Row(StItemKey);
  ::ShowValues(Part("Frame/Pages/Values"), Values(item));
  // Only a rod with a set effect gets the button, so Btn_SetRod can take it for granted that the
  // item is a rod.
  Part("Frame/Pages/Values/Btn_SetRod")
      .Show(static_cast<FishItemType>(item.Type) == FishItemType::Rod &&
            CommonScr::Get_S_T_Key_RodSetEffect(StItemKey));
}

void RewardInfo::Btn_SetRod() {
  // Rods have a table of their own, reached by the ItemKey in the item's row and not by StItemKey.
  const auto& rod = Data().S_T_FishRod_Data.At(Row(StItemKey).ItemKey);
  WriteRodSetSteps(Part("Frame/Pages/Set"), rod.SetEffectType, RodSetEffectType::None);
  ShowOnly(Part("Frame/Pages"), "Set");
}

void RewardInfo::Btn_Exit() {
  // Goes back one step at a time: from the set to the values, and from there out of the window.
  if (!Part("Frame/Pages/Set").Shown()) return OpenWindows(false);
  ShowOnly(Part("Frame/Pages"), "Values");
}
