/*
 * Checks the lines of values that describe an item, using a made-up costume and real baits and
 * boosters. The fixture fixes the player's level and the gain per tuning step, so the expected
 * percentages can be worked out by hand.
 */
#include "kit/item_values.hpp"

#include "data/texts.hpp"
#include "game_test.hpp"

namespace {

constexpr int cap = 1, gloves = 4, top = 5, chair_for_experience = 11, unknown = 18;

class ItemValuesTest : public GameTest {
 protected:
  ItemValuesTest() {
    LoadPlayer();
    Data().S_T_FormaulaValue_Data.CostumeTuringValume = 0.1f;
    Data().MyProfileData.Level = 9;
  }
  // Builds the costume anew for the type asked for. It needs level 12 while the player has 9,
  // which is why the level line carries a colour code. No tuning means an item on sale.
  std::vector<ItemValue> Costume(int type, std::optional<int> tuning) {
    Data().S_T_Costume_Data.Set(
        1, {.Key = 1, .NeedUserLevel = 12, .Type = type, .Valum = 2, .FBtkPer = 1.5f});
    return ItemValues({.Type = static_cast<int>(FishItemType::Costume), .ItemKey = 1}, tuning);
  }
};

}  // namespace

TEST_F(ItemValuesTest, CostumesGrowByTuningAndSkills) {
  // Three steps of 0.1 make a factor of 1.3: 2 becomes 2.60 and 1.5 becomes 1.95. For the top, an
  // attack skill of 5 adds 5%: 2.6 * 1.05 = 2.73.
  constexpr int tuned = 3;
  Data().MyChPropertyData.Costume_Attack = 5;
  Data().MyChPropertyData.Costume_DoubleCriticlaPer = 0;
  struct {
    int type;
    const char *name, *value;
  } cases[] = {{cap, "Double critical", "2.60%"},
               {gloves, "Fight damage", "2.60%"},
               {top, "Attack", "2.73%"},
               {chair_for_experience, "Experience", "2.60%"}};
  for (const auto& [type, name, value] : cases) {
    const auto values = Costume(type, tuned);
    ASSERT_EQ(values.size(), 4u);
    EXPECT_EQ(values[0].value, "[FF1209]Lv12");
    EXPECT_EQ(values[1].value, "Lv3");
    EXPECT_EQ(CommonScr::Get_Language_Data(values[2].name), name);
    EXPECT_EQ(values[2].value, value) << name;
    EXPECT_EQ(values[3].value, "1.95%") << "no skill raises it";
  }
  // Without tuning its line is missing, so the value moves up to index 1 and stays at the bare 2%,
  // without the skill.
  const auto on_sale = Costume(top, {});
  ASSERT_EQ(on_sale.size(), 3u);
  EXPECT_EQ(on_sale[1].value, "2%");
  EXPECT_EQ(Costume(unknown, tuned).size(), 2u);
}

// What a fight or a fish gains by it, so in its units.
TEST_F(ItemValuesTest, BaitsTellCentimetresAndComboBoostersHits) {
  constexpr int corn = 50006, first_combo = 50073, last_combo = 50075;
  struct {
    FishItemType type;
    int key;
    size_t line;
    const char* value;
  } cases[] = {{FishItemType::Bait, corn, 1, "+1.3~2.5cm"},
               {FishItemType::Bait, corn, 2, "+0.6~1.3cm"},
               {FishItemType::Booster, first_combo, 0, "5"},
               {FishItemType::Booster, last_combo, 0, "12"}};
  for (const auto& [type, key, line, value] : cases)
    EXPECT_EQ(ItemValues({.Type = static_cast<int>(type), .ItemKey = key}).at(line).value, value);
}
