/*
 * Plays the opening of a card chest and fills the cards that come out of it. Reveal starts a timed
 * routine that ends in TurnCards. Its handle stays in show_, so closing the window stops it
 * midway.
 */
#include "catch_results/card_chest.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/motion/particles.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"

void CardChest::OpenWindows(bool f_Flg) {
  if (!f_Flg) show_.Stop();
  GameWindow::OpenWindows(f_Flg);
}

void CardChest::Reveal() {
  StartRoutine(show_, IEnumOpenGachEffect());
}

void CardChest::HideShow() {
  for (const char* part : {"Chest/Box", "Chest/Flash", "Backs"}) Part(part).Hide();
  Particles& fish = Part<Particles>("Chest/Fish");
  fish.Emit(false);
  fish.Clear();
}

// From the start, the fish come at 0.5 seconds, the flash at 3.5, its sound at 4 and the cards at
// 5.5. HideShow clears each stage before the next one.
Routine CardChest::IEnumOpenGachEffect() {
  constexpr int rush = 53, flash = 52, turn = 51;
  HideShow();
  Part("Chest/Box").Show();
  co_await Seconds(0.5f);
  PlaySound(rush);
  Part<Particles>("Chest/Fish").Emit(true);
  co_await Seconds(3);
  HideShow();
  Part("Chest/Flash").Show();
  Part("Backs").Show();
  co_await Seconds(0.5f);
  PlaySound(flash);
  co_await Seconds(1.5f);
  PlaySound(turn);
  HideShow();
  TurnCards();
}

void ShowRewardCard(Object& card, const Struct_GachaItemData& reward) {
  const int key = reward.ItemKey;
  CommonScr::Set_S_T_ItemIcon(card.Part("ItemIcon"), key, reward.Count);
  const bool is_item = DataTable::instance->S_T_Item_Data.Holds(key);
  card.Part("Button").Show(is_item);
  // A key outside the item table gets a name and an icon but no button, and must return before its
  // row is read.
  if (!is_item) return CommonScr::SetText(card.Part("Name"), CommonScr::Get_AllItemName(key));
  const auto info = CommonScr::Get_S_T_Item_Data_InfoData(key);
  CommonScr::SetText(card.Part("Name"), CommonScr::Get_NameColor(info.ItemGrade) +
                                            CommonScr::Get_Language_Data(info.NameID));
  // Count and grade are written for a NormalItem only.
  if (static_cast<FishItemType>(info.ItemType) != FishItemType::NormalItem) return;
  CommonScr::SetText(card.Part("ItemIcon/Count"), Text::Grouped(int64_t(reward.Count)));
  CommonScr::Set_Grade(card.Part("ItemIcon/Grade"), 0);
}
