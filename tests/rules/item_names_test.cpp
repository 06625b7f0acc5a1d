/*
 * Checks how items, currencies and random abilities are turned into text, icons and descriptions.
 * An item's row points to a second row in the table of its kind, which holds the name, icon and
 * grade, so the fixture fills both along with the few texts needed. Names begin with a colour tag
 * in square brackets. Most lookups of a missing key give an empty or neutral answer instead of
 * failing.
 */
#include "rules/item_names.hpp"

#include "items_test.hpp"
#include "rules/items.hpp"

namespace {

class ItemNames : public ItemsTest {
 protected:
  ItemNames() {
    Data().MyProfileData.Language() = 1;
    for (auto [id, text] : {std::pair{900, "Reed Rod"},
                            {901, "Power Bait"},
                            {5278, " dm"},
                            {5016, "Gold"},
                            {5108, "Attack"},
                            {5938, "None"},
                            {51745, ": "}})
      Data().S_T_Language_Eng_Data.Set(id, {id, text});
    // Key 11 is the item and 101 its row among the rods. The two differ so that a mix-up of the
    // keys shows.
    Item(11, FishItemType::Rod, 101).ClassifiedValue = 40;
    Data().S_T_FishRod_Data.Set(
        101, {.Key = 101, .RodLength = 54, .Grade = 3, .IconName = "Rod_1", .NameID = 900});
    Item(12, FishItemType::Booster, 31);
    Data().S_T_FishBooster_Data.Set(31, {.Key = 31,
                                         .Type = 7,
                                         .NeedUserLevel = 15,
                                         .Grade = 2,
                                         .IconName = "Booster_7",
                                         .NameID = 901});
  }
};

}  // namespace

TEST_F(ItemNames, TellItemsAndCurrencies) {
  // The rod's length is added after its name. A text that is missing appears as "null" with its
  // number, and an unknown key leaves only the colour tag.
  struct {
    int key;
    const char *name, *icon;
  } cases[] = {{11, "[40FF00]Reed Rod 54 dm", "Rod_1"},
               {12, "[FDFF00]Power Bait", "Booster_7"},
               {Index_Gold, "[F869FF]Gold", "Icon_Gold"},
               {Index_ChPropertyPoint, "[F869FF]null - 5805", ""},
               {99, "[F869FF]", ""}};
  for (auto [key, name, icon] : cases) {
    EXPECT_EQ(CommonScr::Get_AllItemName(key), name);
    EXPECT_EQ(CommonScr::Get_ItemIconString(key), icon);
  }
  EXPECT_EQ(CommonScr::Get_StItemName(99), "");
  EXPECT_EQ(CommonScr::Get_RodItemName(101), "[40FF00]Reed Rod");
  // The copy in the bag has grade 7 while its row has 3, and the copy's own grade picks the
  // colour.
  Hold(11).GradeLevel = 7;
  EXPECT_EQ(CommonScr::Get_MyItemName(Entry(1)), "[FF0093]Reed Rod 54 dm");
}

TEST_F(ItemNames, DescribeARandomAbility) {
  Struct_MyItemData& item = Hold(11);
  EXPECT_EQ(CommonScr::Get_RandomAbilityItemInfo(Entry(1), true), "None");
  item.AbilityKind() = static_cast<int>(Enum_RandomState::AttackSub);
  item.AbilityStrength() = 12.5f;
  EXPECT_EQ(CommonScr::Get_RandomAbilityItemInfo(Entry(1), true), "Attack: +12.50%");
  // The flag leaves out the colour tag, and without it the same text is coloured.
  EXPECT_EQ(CommonScr::Get_RandomAbilityItemInfo(Entry(1), false), "[FFDE00]Attack: +12.50%");
  // The bag has no second entry, so the text is empty. An entry without an ability says "None"
  // instead.
  EXPECT_EQ(CommonScr::Get_RandomAbilityItemInfo(Entry(2), false), "");
}

TEST_F(ItemNames, AnItemIsDescribedByItsOwnRowAndThatOfItsKind) {
  auto rod = CommonScr::Get_S_T_Item_Data_InfoData(11);
  EXPECT_EQ(rod.ItemLen, 54);
  EXPECT_EQ(rod.ItemStack, 40);
  auto booster = CommonScr::Get_S_T_Item_Data_InfoData(12);
  EXPECT_EQ(booster.ItemLevel, 15);
  EXPECT_EQ(booster.ClassType, 7);
  // A full description can't be made without a row, so this lookup throws where the type lookup
  // below returns None.
  EXPECT_THROW(CommonScr::Get_S_T_Item_Data_InfoData(99), Failure);
  EXPECT_EQ(CommonScr::Get_St_ItemType(99), FishItemType::None);
  EXPECT_EQ(CommonScr::Get_StItemKey(101), 11);
  EXPECT_EQ(CommonScr::Get_PriceType(Index_ChPropertyPoint), PriceType::ChPropertyPoint);
  // This item is kept in the bag, so its key isn't taken for a currency although it has a price
  // type.
  EXPECT_EQ(CommonScr::Get_PriceType(MythologyItem), PriceType::None);
}
