/*
 * Mounts rods of numbered sets and checks how the sets' bonuses add up: the fixture fills the rod,
 * item, bag and mounting tables, from which RodSetBonuses works out one sum for each kind of
 * bonus.
 */
#include "rules/rod_set_bonus.hpp"

#include "game_test.hpp"

namespace {

class RodSetBonusTest : public GameTest {
 protected:
  void Place(int rods, int rod_set) {
    Data().S_T_FishRod_Data.Set(rod_set, {.Key = rod_set, .SetEffectType = rod_set});
    Data().S_T_Item_Data.Set(rod_set, {.Key = rod_set, .Type = 1, .ItemKey = rod_set});
    for (int i = 0; i < rods; i++) {
      // Goes on counting from call to call, so a later call adds rods instead of overwriting those
      // placed before.
      placed_++;
      Data().MyItemData.Set(placed_, {.Key = placed_, .ItemKey = rod_set, .UseFlg = 1});
      Data().MySetItemData.Set(placed_, {.Key = placed_, .Rod = placed_});
    }
  }

 private:
  int placed_ = 0;
};

}  // namespace

TEST_F(RodSetBonusTest, GrantTheirStepsTogether) {
  Data().S_T_RodSetEffect_Data.Set(1, {1, {1, 5}, {1, 5}, {9, 2}, {2, 1}});
  Data().S_T_RodSetEffect_Data.Set(2, {2, {9, 4}, {0, 0}, {0, 0}, {0, 0}});
  RodSetBonuses bonuses;
  Place(2, 1);
  EXPECT_EQ(CommonScr::Get_RodSetEffect(1), RodSetEffectType::S0);
  EXPECT_EQ(bonuses.Get_RodSetDataValum(RodSetData_Type::Attack), 0);
  Place(4, 1);
  Place(3, 2);
  // Six rods of set 1 reach its first two steps, 5 + 5 attack, and three rods of set 2 reach one
  // step, 4 gold.
  EXPECT_EQ(bonuses.Get_RodSetDataValum(RodSetData_Type::Attack), 10);
  EXPECT_EQ(bonuses.Get_RodSetDataValum(RodSetData_Type::Gold), 4);
  EXPECT_EQ(bonuses.Get_RodSetDataValum(RodSetData_Type(12)), 0) << "there is no such bonus";
  Place(3, 1);
  EXPECT_EQ(bonuses.Get_RodSetDataValum(RodSetData_Type::Gold), 4) << "as it was worked out";
  bonuses.Get_AllRodData();
  EXPECT_EQ(bonuses.Get_RodSetDataValum(RodSetData_Type::Gold), 6);
  EXPECT_EQ(CommonScr::Get_MyItemRodSetEffect(1), RodSetEffectType::S9);
}
