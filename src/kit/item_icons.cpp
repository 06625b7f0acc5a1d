/*
 * Draws items and currencies into slots. Set_MyItemIcon starts from a thing in the bag,
 * Set_S_T_ItemIcon from an item of the table or a currency; both gather picture, count, grade and
 * length and hand them to Set_ItemIcon, which does the drawing. PackSize chooses between its three
 * ways to write the count. The other functions show a grade by itself, as a name, marks, stars or
 * a ground.
 */
#include "kit/item_icons.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/log.hpp"
#include "engine/base/text.hpp"
#include "engine/scene/fence.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"

namespace {

constexpr int highest_grade = 10;
const std::string ground = "UI_icon_bg_common_grade";

void SetPicture(Ref<Object> object, const std::string& picture) {
  object->Get<Sprite>()->SetPicture(picture);
}

// Children "1" to "10": those for which the test holds show, at full size, the others not.
template <class Test>
void ShowMarks(Ref<Object> parent, Test test) {
  // An empty parent ends the loop at once and missing marks are passed over, so slots without
  // grades need no check by the caller.
  for (int mark = 1; parent && mark <= highest_grade; mark++)
    if (auto child = parent->Child(std::to_string(mark))) child->SetScale(test(mark) ? 1.0f : 0.0f);
}

// Things without a grade still have a ground that suits them.
std::string GroundOf(int grade, const std::string& picture) {
  // Grades 1 to 7 have a ground of their own, while 8 to 10 share number 6. The picture's name
  // matters only at grade 0.
  if (grade > 7) return ground + "6";
  if (grade > 0) return ground + std::to_string(grade);
  if (picture == "Icon_Stone3") return ground + "6";
  for (const char* precious :
       {"Icon_GoldKey", "Icon_Property", "Icon_PropertyPoint", "Icon_Stone2"})
    if (picture == precious) return ground + "5";
  return ground + "0";
}

}  // namespace

void CommonScr::Set_ItemIcon(Ref<Object> slot, const std::string& f_IconStr, int64_t f_Count,
                             int f_MaxCount, int f_Grade, float f_RodLen, bool f_Star_WhiteFlg) {
  if (!slot->Child("Icon")) Log::Error("Set_ItemIcon Icon Error " + f_IconStr);
  auto fill = [&] {
    SetPicture(slot->Child("Icon"), f_IconStr);
    // With a count of 3, a maximum of 10 writes "3/10", 0 writes "3", and -1 writes an empty text,
    // which also wipes what a reused slot showed before.
    std::string count = f_MaxCount > 0   ? Text::Plain(f_Count) + "/" + std::to_string(f_MaxCount)
                        : f_MaxCount < 0 ? ""
                                         : Text::Grouped(f_Count);
    SetText(slot->Child("Count"), count);
    auto grades = slot->Child("Grade");
    ShowMarks(grades, [&](int mark) { return mark == f_Grade; });
    // A grade outside 0 to 10 leaves the ground as it was, though all marks have been put out
    // above.
    if (f_Grade >= 0 && f_Grade <= highest_grade) {
      SetPicture(slot->Child("Bg"), GroundOf(f_Grade, f_IconStr));
      auto marker = grades ? grades->Child(std::to_string(f_Grade)) : Ref<Object>();
      if (marker) Set_Grade_StarSprite(marker, f_Grade, f_Star_WhiteFlg);
    }
    if (auto length = slot->Child("RodLength")) SetText(length, RodLengthNumber(f_RodLen));
  };
  Fence(fill, [] { return " Set_ItemIcon"; });
}

// Something with an ItemStack of 20 gives 20, so 7 left read "7/20". Costumes give -1 and show no
// count; boosters, normal items and whatever has an ItemStackMax of 0 show it alone.
int CommonScr::PackSize(const Struct_S_T_Data_ItemInfo& info) {
  const auto type = static_cast<FishItemType>(info.ItemType);
  if (type == FishItemType::Costume) return -1;
  const bool alone = type == FishItemType::Booster || type == FishItemType::NormalItem;
  return alone || info.ItemStackMax == 0 ? 0 : info.ItemStack;
}

bool CommonScr::Set_MyItemIcon(Ref<Object> slot, int bag_key) {
  const DataTable& data = Data();
  const Struct_MyItemData* item = data.MyItemData.Find(bag_key);
  if (!item) return false;
  constexpr KeyRange bait_packs{1606, 1610};
  Struct_S_T_Data_ItemInfo info = Get_S_T_Item_Data_InfoData(item->ItemKey);
  int most = bait_packs.Holds(item->ItemKey) ? 0 : PackSize(info);
  // The grade is the one this piece has in the bag, whereas Set_S_T_ItemIcon takes the table's.
  Set_ItemIcon(slot, info.IconName, item->Count, most, item->GradeLevel, info.ItemLen,
               Get_DummyItem(item->ItemKey));
  return true;
}

void CommonScr::Set_S_T_ItemIcon(Ref<Object> slot, int f_Index, int64_t f_Count) {
  // Keys from Index_Gold on are currencies, so they must be dealt with before the item table is
  // asked.
  if (f_Index >= Index_Gold) {
    bool point = f_Index == Index_ChPropertyPoint;
    Set_ItemIcon(slot, point ? "Icon_PropertyPoint" : Get_ItemIconString(f_Index), f_Count, 0, 0, 0,
                 false);
    return;
  }
  if (!Data().S_T_Item_Data.Holds(f_Index)) {
    Log::Error("Set_S_T_ItemIcon :: Error / Index : " + std::to_string(f_Index));
    return;
  }
  Struct_S_T_Data_ItemInfo info = Get_S_T_Item_Data_InfoData(f_Index);
  // Stones, keys and boxes come in any number, all else as the table packs it.
  const bool in_any_number =
      f_Count > 0 && static_cast<FishItemType>(info.ItemType) == FishItemType::NormalItem;
  // A normal item with an f_Count of 5 shows 5. For other types f_Count is ignored, and a pack of
  // 20 reads "20/20".
  Set_ItemIcon(slot, info.IconName, in_any_number ? f_Count : info.ItemStack, PackSize(info),
               info.ItemGrade, info.ItemLen, Get_DummyItem(f_Index));
}

std::string CommonScr::ItemGradeName(int f_Grade) {
  // One name for each grade, found at f_Grade - 1, so the test below must change along with the
  // list.
  constexpr int names[] = {5074, 5073, 5072, 5071, 5070, 5420, 5959};
  if (f_Grade < 1 || f_Grade > 7) return "";
  return Get_NameColor(f_Grade) + Get_Language_Data(names[f_Grade - 1]);
}

void CommonScr::Set_Grade(Ref<Object> object, int f_Grade) {
  ShowMarks(object, [&](int mark) { return mark == f_Grade; });
}

void CommonScr::Set_Grade_StarSprite(Ref<Object> marker, int f_Grade, bool f_WhiteFlg) {
  std::vector<Ref<Object>> stars;
  // All stars are collected before one is changed: where a star is missing, the marker stays as it
  // was.
  for (int star = 1; star <= f_Grade; star++) {
    stars.push_back(marker->Child("Star" + std::to_string(star)));
    if (!stars.back()) return;
  }
  for (const auto& star : stars) SetPicture(star, f_WhiteFlg ? "Star_w" : "Star");
}

void CommonScr::Set_ItemIconBg(Ref<Object> sprite, int f_Grade) {
  // Grade 0 makes the ground half transparent. A grade outside 0 to 7 gets full alpha but keeps
  // the picture it had.
  sprite->Get<Sprite>()->SetColour({255, 255, 255, uint8_t(f_Grade == 0 ? 128 : 255)});
  if (f_Grade >= 0 && f_Grade <= 7) SetPicture(sprite, ground + std::to_string(f_Grade));
}
