/*
 * Checks what an item slot shows for the player's own items, for pictures with a grade, and for
 * currencies. The fixture puts one slot on a screen, and the tests fill it repeatedly through
 * CommonScr and read its sprites and labels. As the slot is never reset, whatever a call leaves
 * alone is still there from the call before.
 */
#include "kit/item_icons.hpp"

#include "data/vocabulary.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "game_test.hpp"
#include "rules/items.hpp"

namespace {

const std::string ground = "UI_icon_bg_common_grade";

class ItemIcons : public GameTest {
 protected:
  ItemIcons() {
    LoadEverything();
    Object& screen = game->engine.tree.Root().Add("screen");
    screen.PutOnScreen();
    slot = game->engine.Instance("Prefabs/ItemSlot", screen);
  }
  std::string Picture(const std::string& child) {
    return slot->Child(child)->Get<Sprite>()->Picture();
  }
  std::string Text(const std::string& child) { return slot->Child(child)->Get<Label>()->Text(); }
  // Joins the numbers of the grades in view, so "3" means the third alone and an empty text means
  // none. A grade out of view is told by a scale of 0, not by being hidden.
  std::string ShownGrades() {
    std::string shown;
    for (int grade = 1; grade <= 10; grade++)
      if (slot->Child("Grade/" + std::to_string(grade))->Scale().x != 0)
        shown += std::to_string(grade);
    return shown;
  }

  Ref<Object> slot;
};

}  // namespace

TEST_F(ItemIcons, ARodOfThePlayersTellsItsGradeUsesAndLength) {
  // Takes the first rod of the real table, which has to hold at least one, for the search has no
  // other end.
  auto entry = Data().S_T_Item_Data.begin();
  while (entry->second.Type != int(FishItemType::Rod)) ++entry;
  Struct_S_T_Item row = entry->second;
  // The maximum of 10 and the count of 7 below together give "7/10".
  row.ClassifiedValue = row.ClassifiedValueMax = 10;
  Data().S_T_Item_Data.Set(entry->first, row);
  auto rod = Data().S_T_FishRod_Data.At(row.ItemKey);
  // The table's 36 is shown times ten.
  rod.RodLength = 36;
  Data().S_T_FishRod_Data.Set(row.ItemKey, rod);
  Struct_MyItemData mine;
  mine.Key = 500;
  mine.ItemKey = entry->first;
  mine.GradeLevel = 3;
  mine.Count = 7;
  Data().MyItemData.Set(mine.Key, mine);

  EXPECT_TRUE(CommonScr::Set_MyItemIcon(slot, 500));
  EXPECT_EQ(Picture("Icon"), rod.IconName);
  EXPECT_EQ(Picture("Bg"), ground + "3");
  EXPECT_EQ(ShownGrades(), "3");
  EXPECT_EQ(Picture("Grade/3/Star3"), "Star");
  EXPECT_EQ(Text("Count"), "7/10");
  EXPECT_EQ(Text("RodLength"), "360") << "as in its name, 360 cm";
  // Changes the row in place; the slot shows it once it is filled again.
  Data().S_T_Item_Data.At(mine.ItemKey).SellMoneyType = Index_DummyItem;
  CommonScr::Set_MyItemIcon(slot, 500);
  EXPECT_EQ(Picture("Grade/3/Star3"), "Star_w") << "old tackle";
  // An unknown key returns false and leaves the slot as it was, so the old count still stands.
  EXPECT_FALSE(CommonScr::Set_MyItemIcon(slot, 501)) << "not in the bag";
  EXPECT_EQ(Text("Count"), "7/10");
}

TEST_F(ItemIcons, TheGroundSuitsTheGradeOrThePicture) {
  // Picture, grade, expected ground and grades in view. The order counts: grade 11 expects ground
  // 1 because the case before set it. Grade 9 uses ground 6 but still shows its own stars.
  const std::tuple<const char*, int, const char*, const char*> cases[] = {
      {"Icon_Gold", 0, "0", ""}, {"Icon_Stone2", 0, "5", ""}, {"Icon_Stone3", 0, "6", ""},
      {"I_Bob_01", 7, "7", "7"}, {"I_Bob_01", 9, "6", "9"},   {"I_Bob_01", 1, "1", "1"},
      {"I_Bob_01", 11, "1", ""}};  // an unknown grade leaves the ground as it was
  for (auto [picture, grade, expected, shown] : cases) {
    CommonScr::Set_ItemIcon(slot, picture, 12500, 0, grade, 0, true);
    EXPECT_EQ(Picture("Bg"), ground + expected) << picture << " " << grade;
    EXPECT_EQ(ShownGrades(), shown) << picture << " " << grade;
  }
  EXPECT_EQ(Picture("Grade/1/Star1"), "Star_w");
  EXPECT_EQ(Text("Count"), "12,500");
  CommonScr::Set_ItemIcon(slot, "I_Bob_01", 12500, -1, 1, 0, false);
  EXPECT_EQ(Text("Count"), "");
}

TEST_F(ItemIcons, CurrenciesHaveTheirOwnPictures) {
  // The last key has no picture of its own: the name becomes empty, yet the count is still
  // written.
  const std::pair<int, const char*> cases[] = {
      {100000, "Icon_Gold"},    {100001, "Icon_Dia"},           {100002, "Icon_Eco"},
      {100003, "Icon_GoldKey"}, {100004, "Icon_Carbon"},        {100005, "Icon_GoldCarbon"},
      {100006, "Icon_Stone"},   {100007, "Icon_Property"},      {100008, "Icon_Stone2"},
      {100012, "Icon_Stone3"},  {200020, "Icon_PropertyPoint"}, {100099, ""}};
  for (auto [key, picture] : cases) {
    CommonScr::Set_S_T_ItemIcon(slot, key, 1500);
    EXPECT_EQ(Picture("Icon"), picture) << key;
    EXPECT_EQ(Text("Count"), "1,500") << key;
  }
}
