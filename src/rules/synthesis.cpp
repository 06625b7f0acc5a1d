/*
 * Turns old tackle of the bag into a new item or into stones. OldTackle guards both ways: a bag
 * key that isn't found, or whose entry is no old tackle, yields no recipe and no stones. Each way
 * works out its result first, then deletes the entry, saves the bag and hands out what was made,
 * Synthesise by mail and BreakIntoStones through Item_Buy.
 */
#include "rules/synthesis.hpp"

#include "data/data_table.hpp"
#include "rules/bag.hpp"
#include "rules/item_buy.hpp"
#include "rules/items.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

// Added to a colour's number, 1 to 5, this gives the ItemKey of a stone (Blue is 80105);
// before_first_item gives its key in the item table in the same way (2615).
constexpr int before_first_kind = 80104;  // of the stones, in the order of their colours
constexpr int before_first_item = 2614;

CommonScr::BagTest Of(int colour) {
  return [=](const Struct_MyItemData& held) {
    return CommonScr::ItemRow(held).ItemKey == before_first_kind + colour;
  };
}

// No tackle gives Orange, and a type not listed gives None, for which StonesIn returns no stones
// and BreakIntoStones refuses.
Enum_SynStoneType ColourIn(FishItemType tackle) {
  using enum FishItemType;
  switch (tackle) {
    case KemiDay:
    case KemiNight:
      return Enum_SynStoneType::Blue;
    case Line:
      return Enum_SynStoneType::Green;
    case Bob:
      return Enum_SynStoneType::Red;
    case Hook:
      return Enum_SynStoneType::Yellow;
    default:
      return Enum_SynStoneType::None;
  }
}

const Struct_MyItemData* OldTackle(int item) {
  const Struct_MyItemData* entry = Data().MyItemData.Find(item);
  return entry && CommonScr::IsOldTackle(*entry) ? entry : nullptr;
}

}  // namespace

bool CommonScr::IsOldTackle(const Struct_MyItemData& item) {
  return item.Count >= 1 && Get_DummyItem(item.ItemKey);
}

int CommonScr::Get_StoneItemCount(Enum_SynStoneType colour) {
  if (colour == Enum_SynStoneType::None) return 0;
  return Get_MyItemCount(FishItemType::NormalItem, before_first_kind + static_cast<int>(colour));
}

const Struct_S_T_Synthesis* CommonScr::SynthesisOf(int item) {
  const Struct_MyItemData* old = OldTackle(item);
  if (!old) return nullptr;
  for (const auto& [key, recipe] : Data().S_T_Synthesis)
    if (recipe.St_ItemKey == old->ItemKey) return &recipe;
  return nullptr;
}

bool CommonScr::HasStonesFor(const Struct_S_T_Synthesis& recipe) {
  for (int colour = 1; colour <= synthesis_colours; colour++)
    if (Get_StoneItemCount(static_cast<Enum_SynStoneType>(colour)) < recipe.Stone[colour])
      return false;
  return true;
}

int CommonScr::Synthesise(int item) {
  const Struct_S_T_Synthesis* recipe = SynthesisOf(item);
  if (!recipe || !HasStonesFor(*recipe)) return 0;
  // This row and the recipe belong to tables, not to the bag, so both can still be read once the
  // tackle is deleted.
  const Struct_S_T_Item& made = Data().S_T_Item_Data.At(recipe->Make_St_ItemKey);
  for (int colour = 1; colour <= synthesis_colours; colour++)
    TakeFromBag(Of(colour), recipe->Stone[colour], true);
  MyItemDel(item);
  Data().Save_MyItemData();
  Set_AddMailBoxItem(made.Key, made.ClassifiedValue, MailFrom::Synthesis);
  News::instance->game_changed.Tell();
  return made.Key;
}

CommonScr::Stones CommonScr::StonesIn(int item) {
  const Struct_MyItemData* old = OldTackle(item);
  if (!old) return {};
  const auto colour = ColourIn(static_cast<FishItemType>(ItemRow(*old).Type));
  if (colour == Enum_SynStoneType::None) return {};
  // With a GradeLevel of 3 and a SynthesisStone of 2, a hook gives 6 yellow stones, item 2619.
  return {before_first_item + static_cast<int>(colour),
          old->GradeLevel * Data().S_T_PlayInfo_Data.SynthesisStone};
}

bool CommonScr::BreakIntoStones(int item) {
  // Worked out before MyItemDel, as StonesIn needs the entry still in the bag.
  const Stones stones = StonesIn(item);
  if (stones.count <= 0) return false;
  MyItemDel(item);
  Data().Save_MyItemData();
  Item_Buy(PriceType::None, stones.item, stones.count, false, true);
  return true;
}
