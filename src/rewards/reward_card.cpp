/*
 * Fills a card with the icon, name and count of a reward and ties its button to the window's
 * RewardInfo. Currencies, unknown keys and items that aren't NormalItem each return early, so the
 * order of the tests decides what a card shows.
 */
#include "rewards/reward_card.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "rewards/reward_info.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "rules/purse.hpp"

namespace {

// Climbs from the card and takes the first RewardInfo that is a child of something above it, so
// the nearest wins. Without one the result is empty and the button is hidden.
Ref<RewardInfo> InfoOver(const Object& card) {
  for (const Object* above = card.Parent(); above; above = above->Parent())
    if (auto info = above->Child("RewardInfo")) return info->Get<RewardInfo>();
  return {};
}

void SetButton(Object& button, int item) {
  const auto info = InfoOver(button);
  button.Show(info && Data().S_T_Item_Data.Holds(item));
  // The button is shown only if info was found, so info can be used here.
  if (button.Shown()) info->OpenOn(button, item);
}

}  // namespace

void ShowRewardCard(Object& card, const Struct_GachaItemData& reward) {
  const int key = reward.ItemKey;
  CommonScr::Set_S_T_ItemIcon(card.Part("ItemIcon"), key, reward.Count);
  SetButton(card.Part("Button"), key);
  if (const Currency* currency = CommonScr::FindCurrency(key))
    return CommonScr::SetText(card.Part("Name"), currency->name);
  // The name is cleared, since a card that is filled again may still bear the last one.
  if (!Data().S_T_Item_Data.Holds(key)) return CommonScr::SetText(card.Part("Name"), "");
  const auto info = CommonScr::Get_S_T_Item_Data_InfoData(key);
  CommonScr::SetText(card.Part("Name"), CommonScr::Get_NameColor(info.ItemGrade) +
                                            CommonScr::Get_Language_Data(info.NameID));
  if (CommonScr::Get_DummyItem(key)) {
    CommonScr::SetText(card.Part("ItemIcon/Count"), "");
    card.Part<Sprite>("ItemIcon/Bg").SetPicture("UI_icon_bg_common_grade0");
  }
  // Only a NormalItem goes on: its count is written out in full, even if it was blanked just
  // above, and its grade is set to 0.
  if (static_cast<FishItemType>(info.ItemType) != FishItemType::NormalItem) return;
  CommonScr::SetText(card.Part("ItemIcon/Count"), Text::Grouped(int64_t(reward.Count)));
  CommonScr::Set_Grade(card.Part("ItemIcon/Grade"), 0);
}
