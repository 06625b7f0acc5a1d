/*
 * Fills a card from one entry of the bag, or hides it where there is no such entry. Marks that
 * don't apply are hidden each time, so a card can be filled again for another thing.
 */
#include "kit/item_card.hpp"

#include "data/data_table.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/costs.hpp"
#include "rules/jobs.hpp"
#include "rules/tuning.hpp"

void ShowItemCard(Object& card, int bag_key, bool chosen) {
  constexpr int tuned = 5123, being_tuned = 5129;
  const Struct_MyItemData* item = Data().MyItemData.Find(bag_key);
  card.Show(item != nullptr);
  if (!item) return;
  card.SetName(std::to_string(bag_key));
  CommonScr::Set_MyItemIcon(card, bag_key);
  card.Part("InUse").Show(item->UseFlg == 1);
  card.Part("Chosen").Show(chosen);
  const bool has_levels = CommonScr::IsTuned(CommonScr::Get_ItemType(bag_key));
  card.Part("TuringGrade").Show(has_levels);
  if (has_levels) CommonScr::Set_SlotTuringGrade(card.Part("TuringGrade"), item->TuringLevel);

  const bool at_work = item->Turingdata.State == 1;
  card.Part("Turing").Show(at_work);
  if (!at_work) return;
  // State 1 covers both work that goes on and work whose time is up; the seconds left tell them
  // apart.
  const bool done = CommonScr::SecondsLeft(item->Turingdata) == 0;
  card.Part<Sprite>("Turing").SetPicture(done ? "tag.good" : "tag.waits");
  CommonScr::SetText(card.Part("Turing/Text"), done ? tuned : being_tuned);
}
