/*
 * Checks both ways of the stones: Synthesise turns an old thing and stones into a new one sent by
 * mail, and BreakIntoStones turns old tackle into stones of its colour. The fixture empties bag,
 * mailbox and recipes first, so that counts start at nothing and just one recipe applies.
 */
#include "rules/synthesis.hpp"

#include "rules/items_test.hpp"
#include "rules/mail.hpp"

namespace {

using namespace CommonScr;
using Stone = Enum_SynStoneType;

constexpr int old_float = 341, green_stone = 2616, red_stone = 2618, yellow_stone = 2619;

// An old float becomes a new one for five red stones and a yellow one.
class Synthesis : public ItemsTest {
 protected:
  Synthesis() {
    LoadPlayer();
    Data().MyItemData.Clear();
    Data().MyMailBox.Clear();
    Data().S_T_Synthesis.Clear();
    Struct_S_T_Synthesis recipe{.Key = 1, .St_ItemKey = old_float, .Make_St_ItemKey = new_float};
    recipe.Stone[static_cast<int>(Stone::Red)] = 5;
    recipe.Stone[static_cast<int>(Stone::Yellow)] = 1;
    Data().S_T_Synthesis.Set(1, recipe);
    old = Hold(old_float).Key;
  }
  const int new_float = 308;
  int old;
};

}  // namespace

TEST_F(Synthesis, TakesStonesOverAllStacksAndMailsTheNewThing) {
  Hold(red_stone, 3);
  const int more = Hold(red_stone, 4).Key;
  // A refusal takes nothing: all 7 red stones are still there afterwards.
  EXPECT_EQ(Synthesise(old), 0) << "without the yellow stone";
  EXPECT_EQ(Get_StoneItemCount(Stone::Red), 7);
  Hold(yellow_stone, 1);
  EXPECT_EQ(Synthesise(old), new_float);
  EXPECT_EQ(Get_StoneItemCount(Stone::Red), 2);
  EXPECT_EQ(Get_StoneItemCount(Stone::Yellow), 0);
  EXPECT_FALSE(Data().MyItemData.Holds(old));
  // Five red stones are taken: the first stack's 3 and 2 of the second's 4.
  EXPECT_EQ(Data().MyItemData.At(more).Count, 2);
  ASSERT_EQ(Data().MyMailBox.Count(), 1u);
  const Struct_MailBox& mail = Data().MyMailBox.begin()->second;
  EXPECT_EQ(mail.ItemKey, new_float);
  // The new thing comes in the amount its item row gives, not always as a single piece.
  EXPECT_EQ(mail.Count, Data().S_T_Item_Data.At(new_float).ClassifiedValue);
  EXPECT_EQ(mail.Type, MailFrom::Synthesis);
  EXPECT_EQ(Synthesise(old), 0) << "it is gone";
}

TEST_F(Synthesis, BreaksOldTackleDownByItsGrade) {
  Data().S_T_PlayInfo_Data.SynthesisStone = 5;
  // Five stones for each grade, so grade 3 gives 15. The last column is what the bag then holds of
  // that colour: the second blue row finds 10 from the row before and adds 10. A 0 also means that
  // breaking is refused.
  const struct {
    int item, grade;
    Stone colour;
    int stones;
  } cases[] = {{old_float, 3, Stone::Red, 15},  {141, 4, Stone::Green, 20},
               {241, 1, Stone::Yellow, 5},      {441, 2, Stone::Blue, 10},
               {491, 2, Stone::Blue, 20},       {308, 3, Stone::None, 0},
               {green_stone, 3, Stone::None, 0}};
  for (const auto& [item, grade, colour, stones] : cases) {
    Struct_MyItemData& entry = Hold(item);
    entry.GradeLevel = grade;
    const int key = entry.Key;
    EXPECT_EQ(BreakIntoStones(key), stones > 0) << item;
    EXPECT_EQ(StonesIn(key).count, 0) << item << " is gone, or of no use";
    EXPECT_EQ(Get_StoneItemCount(colour), stones) << item;
  }
  Struct_MyItemData& rod = Hold(1);
  // Even an old rod, marked by the same SellMoneyType, is refused.
  Data().S_T_Item_Data.At(1).SellMoneyType = Index_DummyItem;
  rod.GradeLevel = 3;
  EXPECT_FALSE(BreakIntoStones(rod.Key)) << "there is no stone for rods";
}
