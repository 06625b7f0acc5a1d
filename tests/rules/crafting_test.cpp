/*
 * Follows crafting work from its start to a claim, a cancellation or a paid finish. Work holds one
 * of a limited number of places from its start until it is claimed or cancelled, even after its
 * time is up. Finished items arrive by mail, and the tests move the shared clock to make time
 * pass.
 */
#include "rules/crafting.hpp"

#include "items_test.hpp"
#include "rules/mail.hpp"

namespace {

using namespace CommonScr;

// Recipes that each take an hour, 10 diamonds for it, and an odd price.
class CraftingRules : public ItemsTest {
 protected:
  CraftingRules() {
    Item(1, FishItemType::Line).ClassifiedValue = 30;
    for (int key = 1; key <= 8; key++)
      Data().MyMakeItem.Set(key, {.Key = key,
                                  .ItemKey = 1,
                                  .NormalCarbonPowder = 7,
                                  .GoldCarbonPowder = 1,
                                  .EcoPoint = 40,
                                  .MakeGold = 1001,
                                  .MakeTime = 3600,
                                  .CompletedGem = 10});
  }
  void Pass(int minutes) { InterNetDateTime() = InterNetDateTime().AddSeconds(minutes * 60); }
  Struct_PlayerProduction& Work(int recipe) { return Data().MyMakeItem.At(recipe).PlayerProd; }
  int Diamonds(int recipe) { return static_cast<int>(Get_Make_ComplectCash(recipe).amount); }
};

}  // namespace

TEST_F(CraftingRules, TheTimeLeftTellsThePriceOfTheRest) {
  EXPECT_TRUE(StartCrafting(1));
  const struct {
    int minutes, left, diamonds;
  } cases[] = {{0, 3600, 10}, {30, 1800, 5}, {58, 120, 0}, {59, 0, 0}};
  // Pass moves the clock on from where it stands, so each step passes only the difference to the
  // minute before.
  for (int now = 0; auto [minutes, left, diamonds] : cases) {
    Pass(minutes - now);
    now = minutes;
    EXPECT_EQ(CraftingTime(1), left);
    EXPECT_EQ(Diamonds(1), diamonds) << minutes;
  }
  // The learned skill takes 10% off the hour, which leaves 3240 seconds and 9 of the 10 diamonds.
  // The shortened time is stored with the work when it starts.
  Data().S_T_CharacterProperty.Set(9, {.Key = 9});
  Data().S_T_CharacterProperty.At(9).Grade[1].Value = 10;
  Data().MyChPropertyData.MakeTime = 1;
  EXPECT_EQ(CraftingTime(2), 3240);
  EXPECT_EQ(Diamonds(2), 9);
  EXPECT_TRUE(StartCrafting(2));
  EXPECT_EQ(Work(2).Prod_Time, 3240);
}

TEST_F(CraftingRules, SixAreAtWorkUntilOneIsClaimed) {
  for (int recipe = 1; recipe <= crafting_places; recipe++) EXPECT_TRUE(StartCrafting(recipe));
  EXPECT_FALSE(StartCrafting(1)) << "it is at work";
  EXPECT_FALSE(StartCrafting(7));
  EXPECT_FALSE(ClaimCrafted(1));
  Pass(60);
  EXPECT_FALSE(StartCrafting(7)) << "what waits keeps its place";
  EXPECT_FALSE(FinishCrafting(1)) << "nobody pays for what is done";
  EXPECT_TRUE(ClaimCrafted(1));
  EXPECT_FALSE(ClaimCrafted(1));
  // The claim of recipe 1 has freed the place that recipe 7 now takes.
  EXPECT_TRUE(StartCrafting(7));
  ASSERT_EQ(Data().MyMailBox.Count(), 1u);
  const Struct_MailBox& mail = Data().MyMailBox.begin()->second;
  EXPECT_EQ(mail.ItemKey, 1);
  // One crafted item comes as a stack of 30, the ClassifiedValue of its row.
  EXPECT_EQ(mail.Count, 30);
  EXPECT_EQ(mail.Type, MailFrom::Crafting);
  EXPECT_TRUE(FinishCrafting(8)) << "at once, without a place";
  EXPECT_EQ(Data().MyMailBox.Count(), 2u);
}

TEST_F(CraftingRules, HalfComesBackFromWhatIsCancelledInTime) {
  EXPECT_FALSE(CancelCrafting(1));
  EXPECT_TRUE(StartCrafting(1));
  EXPECT_TRUE(CancelCrafting(1));
  const auto& profile = Data().MyProfileData;
  // Each half is rounded down by itself: 7 gives back 3, 1 gives back nothing, and 1001 gives back
  // 500.
  EXPECT_EQ(profile.NorCarbon, 3);
  EXPECT_EQ(profile.GoldCarbon, 0);
  EXPECT_EQ(profile.Gold, 500);
  EXPECT_EQ(profile.Eco, 20);
  EXPECT_TRUE(StartCrafting(1));
  Pass(60);
  EXPECT_FALSE(CancelCrafting(1));
  EXPECT_TRUE(ClaimCrafted(1));
}

TEST_F(CraftingRules, WorkWithAStartThatIsNoDateCanBeClaimed) {
  EXPECT_TRUE(StartCrafting(1));
  // A start that is no date counts as long past. Otherwise the work could never end and would keep
  // its place.
  Work(1).Start_Month = 13;
  EXPECT_TRUE(ClaimCrafted(1));
}
