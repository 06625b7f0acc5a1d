/*
 * Checks what the sets of tackle at the twelve fishing points answer: which bag entry, kind and
 * tuning stand in a place, what the random abilities sum to, and how repair or a loss in the bag
 * changes a set. The fixture mounts one thing of each kind at point 2 and leaves the other points
 * bare. What the rules ask of the scene, daylight and cast rods, is answered by Water, whose
 * fields a test sets before it asks. The tests of the rack need just the player's level and
 * premium level.
 */
#include "rules/rod_sets.hpp"

#include "items_test.hpp"
#include "rules/auto_play.hpp"
#include "rules/rod_rack.hpp"
#include "rules/scene_answers.hpp"

namespace {

// While day is empty neither day nor night is known, and a cast of 0 matches none of the points 1
// to 12.
struct Water : Component, SceneAnswers {
  Water() { AnswerAs(*this); }
  std::optional<bool> Get_TimeDay() const override { return day; }
  bool IsCast(int point) const override { return point == cast; }
  std::optional<bool> day;
  int cast = 0;
};

class RodSets : public ItemsTest {
 protected:
  RodSets() {
    for (int point = 1; point <= 12; point++) Data().MySetItemData.Set(point, {.Key = point});
    // Set 2 has one of each, the bag's first seven entries, with the item keys 11 to 17.
    FishItemType kinds[] = {FishItemType::Rod,      FishItemType::Bait, FishItemType::Bob,
                            FishItemType::Line,     FishItemType::Hook, FishItemType::KemiDay,
                            FishItemType::KemiNight};
    for (int i = 0; i < 7; i++) {
      Item(11 + i, kinds[i], 101 + i);
      // The levels run from 1 to 7, so an answer taken from the wrong entry shows in its tuning.
      Hold(11 + i).TuringLevel = 1 + i;
    }
    Data().MySetItemData.Set(
        2, {2, 1, Entry(1), Entry(2), Entry(3), Entry(4), Entry(5), Entry(6), Entry(7)});
  }
  Water water;
};

}  // namespace

TEST_F(RodSets, TellWhatIsMounted) {
  using enum FishItemType;
  // An empty place has the bag key -1 and 0 for all else. Bait answers with tuning 0, although its
  // entry was given level 2.
  struct {
    FishItemType type;
    int point, bag_key, kind_key, item_key, tuning;
  } cases[] = {{Rod, 2, Entry(1), 101, 11, 1}, {Bait, 2, Entry(2), 102, 12, 0},
               {Bob, 2, Entry(3), 103, 13, 3}, {KemiNight, 2, Entry(7), 107, 17, 7},
               {Booster, 2, -1, 0, 0, 0},      {Rod, 1, -1, 0, 0, 0}};
  for (auto [type, point, bag_key, kind_key, item_key, tuning] : cases) {
    SCOPED_TRACE(std::to_string(static_cast<int>(type)) + " in " + std::to_string(point));
    EXPECT_EQ(CommonScr::Get_UserMyItemKey(type, point), bag_key);
    EXPECT_EQ(CommonScr::Get_UserItemKey(type, point), kind_key);
    EXPECT_EQ(CommonScr::Get_MySetItemData_to_StItemKey(point, type), item_key);
    EXPECT_EQ(CommonScr::Get_UserItemTuringLevel(type, point), tuning);
  }
  // Point 13 has no row, which gives 0 instead of the -1 of an empty place, and an error in the
  // log.
  EXPECT_EQ(CommonScr::Get_UserMyItemKey(Rod, 13), 0);
  EXPECT_TRUE(Log::Holds("Get_UserItemKey Error :: 13"));

  EXPECT_EQ(CommonScr::Get_RodMyItemKey(2), Entry(1));
  // A closed set hides its rod from Get_RodMyItemKey, while the questions for its item and its
  // kind still find it.
  Data().MySetItemData.At(2).Open = 0;
  EXPECT_EQ(CommonScr::Get_RodMyItemKey(2), -1);
  EXPECT_EQ(CommonScr::Get_RodStItemKey(2), 11);
  EXPECT_EQ(CommonScr::Get_RodItemKey(2), 101);
  EXPECT_EQ(CommonScr::Get_RodStItemKey(13), 0);
}

TEST_F(RodSets, RandomAbilitiesAddUp) {
  for (int number = 1; number <= 7; number++) {
    Struct_MyItemData& item = Data().MyItemData.At(Entry(number));
    item.AbilityKind() = static_cast<int>(Enum_RandomState::AttackMin);
    // The strengths double from 2 to 128, so a sum tells exactly which entries went into it.
    item.AbilityStrength() = static_cast<float>(1 << number);
  }
  Data().MyItemData.At(Entry(5)).AbilityKind() = static_cast<int>(Enum_RandomState::AttackMax);
  Item(20, FishItemType::Costume);
  // Two of the same costume, the first worn and the second not. If both counted, the sum would
  // hold 1 instead of 0.5.
  for (int worn : {1, 0}) {
    Struct_MyItemData& costume = Hold(20);
    costume.UseFlg = worn;
    costume.AbilityKind() = static_cast<int>(Enum_RandomState::AttackMin);
    costume.AbilityStrength() = 0.5f;
  }
  // The bait's 4 is left out though its ability is of the right kind, and the hook's 32 because it
  // is AttackMax. That makes 26.5, with the 64 of KemiDay by day or the 128 of KemiNight by night
  // on top.
  const float rod_bob_line_and_costume = 2 + 8 + 16 + 0.5f;
  EXPECT_EQ(CommonScr::Get_RandomAbility(Enum_RandomState::AttackMin, 2), rod_bob_line_and_costume);
  water.day = true;
  EXPECT_EQ(CommonScr::Get_RandomAbility(Enum_RandomState::AttackMin, 2),
            rod_bob_line_and_costume + 64);
  water.day = false;
  EXPECT_EQ(CommonScr::Get_RandomAbility(Enum_RandomState::AttackMin, 2),
            rod_bob_line_and_costume + 128);
}

TEST_F(RodSets, ARodIsInUseWhileItIsCast) {
  EXPECT_FALSE(CommonScr::Get_RodItem_Useing(Entry(1)));
  // Entry(1) is the rod mounted at point 2, so a cast there puts it in use.
  water.cast = 2;
  EXPECT_TRUE(CommonScr::Get_RodItem_Useing(Entry(1)));
  EXPECT_FALSE(CommonScr::Get_RodItem_Useing(Entry(9)));
  EXPECT_EQ(CommonScr::Get_CastingRodCount(), 1);
}

TEST_F(RodSets, LoseWhatLeavesTheBag) {
  CommonScr::MyItemDel(Entry(3));
  Restart();
  // Loading finds no bag entry for the bob any more and empties its place, while the line beside
  // it stays.
  Data().Load_MySetItemData();
  EXPECT_EQ(Data().MySetItemData.At(2).Bob, 0);
  EXPECT_EQ(Data().MySetItemData.At(2).Line, Entry(4));
}

TEST_F(RodSets, AutomaticRepairRefillsWhatIsUsedUp) {
  Data().S_T_Item_Data.At(11).RCMoneyType = Index_Dia;
  Data().S_T_Item_Data.At(11).ClassifiedValue = 40;
  Data().MyProfileData.Dia = 100;
  Data().MyItemData.At(Entry(1)).Count = 0;
  // The rod is used up, but its set is closed, so the first repair leaves it at 0.
  Data().MySetItemData.At(2).Open = 0;
  CommonScr::AutoRodItem_Repair();
  EXPECT_EQ(Data().MyItemData.At(Entry(1)).Count, 0);
  Data().MySetItemData.At(2).Open = 1;
  CommonScr::AutoRodItem_Repair();
  // The rod is filled up to its ClassifiedValue of 40, which takes 40 of the 100 diamonds. The
  // bait still has one and is left alone.
  EXPECT_EQ(Data().MyItemData.At(Entry(1)).Count, 40);
  EXPECT_EQ(Data().MyItemData.At(Entry(2)).Count, 1);
  EXPECT_EQ(Data().MyProfileData.Dia, 60);
}

TEST_F(RodSets, TheRackOpensFromTheMiddle) {
  // In places, o is open, S waits for a player level and P for a premium level. The open places
  // stay one run in the middle, so the labels of closed ones may move. Level 12 with premium 3 has
  // the two of the start, three for S3, S7 and S12 and two for P1 and P3: seven, from the third
  // place to the ninth.
  struct {
    int level, vip;
    const char* places;
  } cases[] = {{1, 0, "P5 P1 S25 S12 S3 o o S7 S20 S30 P3 P10"},
               {1, 1, "P5 S30 S20 S7 o o o S3 S12 S25 P3 P10"},
               {3, 0, "P5 P1 S25 S12 o o o S7 S20 S30 P3 P10"},
               {12, 3, "P5 S25 o o o o o o o S20 S30 P10"},
               {30, 0, "P5 P1 o o o o o o o o P3 P10"},
               {99, 15, "o o o o o o o o o o o o"}};
  for (auto [level, vip, places] : cases) {
    Data().MyProfileData.Level = level;
    Data().MyProfileData.VipLevel = vip;
    CommonScr::Set_LevelRod_SlotData2();
    std::string shown;
    for (const Stuct_RodSlot& slot : CommonScr::Rot_UseSlot()) {
      EXPECT_EQ(slot.Flg, slot.DescIndex == RodSlotNum::Open);
      shown += slot.Flg
                   ? "o"
                   : (slot.DescIndex == RodSlotNum::P ? "P" : "S") + std::to_string(slot.Level);
      shown += " ";
    }
    EXPECT_EQ(Text::Trim(shown), places) << level << ", " << vip;
  }
}

TEST_F(RodSets, TheTutorialHasItsOwnSteps) {
  // Fewer places than on the rack can be open here: level 12 with premium 3 gives 4 to 9, where
  // the rack gives 3 to 9.
  struct {
    int level, vip, first, last;
  } cases[] = {{5, 0, 6, 7}, {7, 0, 5, 7}, {12, 3, 4, 9}, {30, 10, 1, 12}};
  for (auto [level, vip, first, last] : cases) {
    Data().MyProfileData.Level = level;
    Data().MyProfileData.VipLevel = vip;
    // Places 0 and 13 lie just outside the rack and must stay closed even when all twelve are
    // open.
    for (int place = 0; place <= 13; place++)
      EXPECT_EQ(CommonScr::Get_LevelRod_SlotData(place), place >= first && place <= last)
          << level << ", " << vip << ": " << place;
  }
}

TEST(CastingPoint, DependsOnTheRodsLength) {
  // Just certain lengths have a point. Others, such as 19 and 54, answer 0.
  for (auto [length, point] :
       {std::pair{18, 1}, {19, 0}, {24, 2}, {54, 0}, {56, 9}, {65, 10}, {70, 11}})
    EXPECT_EQ(CommonScr::Get_CastingPoint_Number(length), point) << length;
}
