/*
 * Looks up, counts, takes and switches the entries of MyItemData, the bag. Most questions hand a
 * test to FirstInBag or CountInBag, and UseFlg tells what is in use. An entry leads to its row in
 * S_T_Item_Data, and that row to the table of its kind, such as boosters or costumes. TakeFromBag
 * saves the bag; MyItemDel and the two functions that switch bait leave that to their callers.
 */
#include "rules/bag.hpp"

#include "data/data_table.hpp"
#include "rules/auto_play.hpp"
#include "rules/costumes.hpp"
#include "rules/items.hpp"

namespace {

constexpr KeyRange stones{80105, 80119};  // and luxury boxes with their keys

bool Is(const Struct_MyItemData& item, FishItemType type) {
  return CommonScr::ItemRow(item).Type == static_cast<int>(type);
}

// Counts entries and not uses: one entry with a Count of 50 adds 1.
int CountInBag(const CommonScr::BagTest& test) {
  const auto& bag = Data().MyItemData;
  return static_cast<int>(
      std::count_if(bag.begin(), bag.end(), [&](const auto& entry) { return test(entry.second); }));
}

// Callers choose what stands for no entry: 0 in the general lookups, -1 for boosters and burning
// items.
int KeyOr(int without, const Struct_MyItemData* item) {
  return item ? item->Key : without;
}

// The kind is tested before the booster table is read, so that only a booster's key is looked up
// there.
const Struct_MyItemData* EquippedBooster(FishBoosterType type) {
  return CommonScr::FirstInBag([type](const Struct_MyItemData& item) {
    return item.UseFlg == 1 && Is(item, FishItemType::Booster) &&
           Data().S_T_FishBooster_Data.At(CommonScr::ItemRow(item).ItemKey).Type ==
               static_cast<int>(type);
  });
}

// Ties the enum's numbers to keys of the item table: type 1 gives 80100. Renumbering the enum
// would point to other items.
int BurningKey(FishBuringType type) {
  constexpr int before_first = 80099;
  return before_first + static_cast<int>(type);
}

const Struct_MyItemData* EquippedBurningItem(FishBuringType type) {
  int key = type == FishBuringType::None ? 0 : BurningKey(type);
  return CommonScr::FirstInBag([key](const Struct_MyItemData& item) {
    return item.UseFlg == 1 && Is(item, FishItemType::NormalItem) &&
           CommonScr::ItemRow(item).ItemKey == key;
  });
}

// The best bait that the shop sells more of; of equals the first.
const Struct_MyItemData* BestBaitToRefill() {
  const Struct_MyItemData* best = nullptr;
  for (const auto& [key, item] : Data().MyItemData)
    if (CommonScr::Get_St_ItemType(item.ItemKey) == FishItemType::Bait &&
        CommonScr::Get_RepairType(item.ItemKey) != PriceType::None &&
        (!best || item.GradeLevel > best->GradeLevel))
      best = &item;
  return best;
}

}  // namespace

// The pointer leads into the bag itself, so don't keep it past a call that may remove entries,
// such as MyItemDel or TakeFromBag.
const Struct_MyItemData* CommonScr::FirstInBag(const BagTest& test) {
  for (const auto& [key, item] : Data().MyItemData)
    if (test(item)) return &item;
  return nullptr;
}

// Two fields share the name ItemKey. The bag entry's is the key of this row; the row's own is the
// key in the table of its kind. Mixing them up finds the wrong item or none.
const Struct_S_T_Item& CommonScr::ItemRow(const Struct_MyItemData& item) {
  return Data().S_T_Item_Data.At(item.ItemKey);
}

// Entries in use keep the bag's order and the others are reversed: of keys 1 to 4 with 2 and 3 in
// use, the list is 2, 3, 4, 1.
std::vector<int> CommonScr::UsedFirst(const BagTest& test) {
  std::vector<int> used, spare;
  for (const auto& [key, item] : Data().MyItemData)
    if (test(item)) (item.UseFlg == 1 ? used : spare).push_back(key);
  used.insert(used.end(), spare.rbegin(), spare.rend());
  return used;
}

int CommonScr::Get_MyItemKey2(int f_St_Item) {
  return KeyOr(0, FirstInBag([=](const auto& item) { return item.ItemKey == f_St_Item; }));
}

int CommonScr::Get_MyItemKey(FishItemType f_ItemType, int f_StItemKey) {
  return Get_St_ItemType(f_StItemKey) == f_ItemType ? Get_MyItemKey2(f_StItemKey) : 0;
}

int CommonScr::Get_MyItemKey(int f_ItemKey) {
  return KeyOr(0, FirstInBag([=](const auto& item) { return ItemRow(item).ItemKey == f_ItemKey; }));
}

// Reads the first matching entry alone, while Get_MyItemCount adds up all of them. A missing item
// gives key 0, which finds nothing and so counts 0.
int CommonScr::Get_St_Item_MyCount(int f_StItemKey) {
  const auto* item = Data().MyItemData.Find(Get_MyItemKey2(f_StItemKey));
  return item ? item->Count : 0;
}

int CommonScr::Get_MyItemCount(FishItemType f_ItemType, int f_ItemKey) {
  int count = 0;
  for (const auto& [key, item] : Data().MyItemData)
    if (Is(item, f_ItemType) && ItemRow(item).ItemKey == f_ItemKey) count += item.Count;
  return count;
}

// The entry must exist; unlike Get_CostumeType, this has no answer for an unknown key.
int CommonScr::Get_MyItem_FisRodLevel(int bag_key) {
  return Data().MyItemData.At(bag_key).TuringLevel;
}

int CommonScr::Get_MyTuringItemCount(FishItemType f_ItemType) {
  return CountInBag(
      [=](const auto& item) { return item.Turingdata.State == 1 && Is(item, f_ItemType); });
}

CostumeType CommonScr::Get_CostumeType(int bag_key) {
  const DataTable& data = Data();
  const auto* item = data.MyItemData.Find(bag_key);
  if (!item || !Is(*item, FishItemType::Costume)) return CostumeType::None;
  int type = data.S_T_Costume_Data.At(ItemRow(*item).ItemKey).Type;
  // The table's number is checked before the cast, so one outside the enum becomes None.
  bool known = type >= 1 && type <= static_cast<int>(CostumeType::Pedestal_ChemDmg);
  return known ? static_cast<CostumeType>(type) : CostumeType::None;
}

int CommonScr::Get_MyBagItemCount() {
  return CountInBag([](const Struct_MyItemData& item) { return TakesPlace(item.ItemKey); });
}

// An item without a row takes no place either.
bool CommonScr::TakesPlace(int f_StItemKey) {
  const auto* row = Data().S_T_Item_Data.Find(f_StItemKey);
  return row && row->Type != static_cast<int>(FishItemType::Costume) &&
         !Get_DummyItem(f_StItemKey) && !stones.Holds(row->ItemKey);
}

int CommonScr::Get_CostumeItemCount() {
  return CountInBag([](const auto& item) { return Is(item, FishItemType::Costume); });
}

// Works in two passes, so that a shortage is known before anything changes. The keys are gathered
// first because MyItemDel removes entries, which must not happen while the map is being walked.
// With counts of 2 and 5, taking 4 empties the first and leaves 3 in the second.
bool CommonScr::TakeFromBag(const BagTest& which, int count, bool keep_emptied) {
  auto& bag = Data().MyItemData;
  // Wide enough that the sum of several large counts can't overflow an int.
  int64_t held = 0;
  std::vector<int> keys;
  for (const auto& [key, item] : bag) {
    if (item.Count <= 0 || !which(item)) continue;
    held += item.Count;
    keys.push_back(key);
  }
  if (held < count) return false;
  for (int key : keys) {
    if (count <= 0) break;
    int& left = bag.At(key).Count;
    const int taken = std::min(count, left);
    left -= taken;
    count -= taken;
    if (left == 0 && !keep_emptied) MyItemDel(key);
  }
  Data().Save_MyItemData();
  return true;
}

void CommonScr::MyItemDel(int bag_key) {
  // Removal comes first, as the rod slots are then cleared of items that are no longer there.
  Data().MyItemData.Remove(bag_key);
  Data().EmptyRodSlotsOfLostItems();
}

// More than a question: if the bait in use is empty and the player wants it replaced, this moves
// UseFlg to the first bait with uses left. If there is none, the empty one stays in use and its
// key is returned.
int CommonScr::Get_PorpesMyItemKey(FishItemType f_Type) {
  OrderedMap<int, Struct_MyItemData>& bag = Data().MyItemData;
  const auto* used = FirstInBag([=](const auto& item) {
    return item.UseFlg == 1 && Get_St_ItemType(item.ItemKey) == f_Type;
  });
  if (!used) return -1;
  bool replace = f_Type == FishItemType::Bait && used->Count <= 0 && Profile().ReplacesBait() == 1;
  if (!replace) return used->Key;
  const auto* full = FirstInBag([](const auto& item) {
    return item.Count > 0 && Get_St_ItemType(item.ItemKey) == FishItemType::Bait;
  });
  if (!full) return used->Key;
  bag.At(used->Key).UseFlg = 0;
  bag.At(full->Key).UseFlg = 1;
  return full->Key;
}

void CommonScr::HookBaitToRefill() {
  auto& bag = Data().MyItemData;
  // This call already switches to a bait with uses left, if the player wants that. A count of 0
  // afterwards therefore means that none is left.
  const int used = Get_PorpesMyItemKey(FishItemType::Bait);
  if (used < 1 || bag.At(used).Count > 0 || Profile().ReplacesBait() != 1) return;
  const auto* best = BestBaitToRefill();
  if (!best) return;
  // Cleared before the other is set, because both may be the same entry, which must end up in use.
  // Its count stays as it is; the refill happens elsewhere.
  bag.At(used).UseFlg = 0;
  bag.At(best->Key).UseFlg = 1;
}

int CommonScr::Get_UserItemBoosterCount(FishBoosterType f_Type) {
  const auto* booster = EquippedBooster(f_Type);
  return booster ? booster->Count : 0;
}

std::string CommonScr::Get_UserItemBoosterIconName(FishBoosterType f_Type) {
  const auto* booster = EquippedBooster(f_Type);
  return booster ? Get_S_T_Item_Data_InfoData(booster->ItemKey).IconName : "";
}

int CommonScr::Get_UserItemBooster(FishBoosterType f_Type) {
  const auto* booster = EquippedBooster(f_Type);
  return booster ? ItemRow(*booster).ItemKey : -1;
}

int CommonScr::Get_UserMyItemBooster(FishBoosterType f_Type) {
  return KeyOr(-1, EquippedBooster(f_Type));
}

int CommonScr::Get_User_S_T_ItemBoosterKey(FishBoosterType f_Type) {
  const auto* booster = EquippedBooster(f_Type);
  return booster ? booster->ItemKey : -1;
}

// With taken set, a booster whose last use has just brought it to 0 still gives its value.
float CommonScr::BoosterValue(FishBoosterType type, bool taken) {
  const auto* booster = EquippedBooster(type);
  if (!booster || (!taken && booster->Count < 1)) return 0;
  return Data().S_T_FishBooster_Data.At(ItemRow(*booster).ItemKey).AblilityValue;
}

int CommonScr::Get_UserItemBuring(FishBuringType f_Type) {
  const auto* item = EquippedBurningItem(f_Type);
  return item ? item->Count : 0;
}

float CommonScr::BurningFactor(FishBuringType kind) {
  // The table holds percent: 150 becomes a factor of 1.5.
  return Data().S_T_FishItem_Data.At(BurningKey(kind)).Value1 / 100;
}

int CommonScr::Get_UserMyItemKeyBuring(FishBuringType f_Type) {
  return KeyOr(-1, EquippedBurningItem(f_Type));
}

int CommonScr::Get_CostumeMyItemKey(CostumeType f_Type) {
  if (f_Type == CostumeType::None) return 0;
  const auto* same = FirstInBag([f_Type](const Struct_MyItemData& item) {
    return item.UseFlg == 1 && Get_CostumeType(item.Key) == f_Type;
  });
  // An exact match comes first; only without one does whatever is worn at that type's place count.
  return same ? same->Key : WornAt(CostumePlace(f_Type));
}
