/*
 * Follows a crafted thing from the workshop's page to the mailbox, whether it is waited for or
 * finished at once, and tries what happens when means are lacking or an answer comes late. The
 * fixture opens the page in its constructor; the tests press its buttons and compare purse, mail
 * and recipe with the rules' own functions. A thing made over time is confirmed as done before its
 * mail is looked for, while one finished at once needs no such press.
 */
#include "rules/crafting.hpp"

#include "cloud_web/internet_time.hpp"
#include "in_the_workshop.hpp"
#include "kit/not_enough.hpp"
#include "rules/bag.hpp"

namespace {

using namespace CommonScr;

const std::string page = "UI_MakeWindows/Windows/", work = page + "Info/Work/";

class Crafting : public InTheWorkshop {
 protected:
  Crafting() { Enter("Btn_Make"); }
  std::string Asked() { return Read(page + "Question/Windows/Frame/Desc"); }
  void Answer(bool yes) { Touch(page + "Question/Windows/Frame/" + (yes ? "Btn_Yes" : "Btn_No")); }
  // The one that stands first on the first tab.
  int First() {
    for (const auto& [key, recipe] : Data().MyMakeItem)
      if (IsOfferedRecipe(key) && Data().S_T_Item_Data.At(recipe.ItemKey).Grade == 4) return key;
    // No offered recipe makes a thing of grade 4.
    return 0;
  }
  size_t MailCount() { return Data().MyMailBox.Count(); }
};

}  // namespace

TEST_F(Crafting, TakesItsTimeAndBringsTheThingByMail) {
  const int recipe = First();
  const auto price = PriceOfCrafting(recipe);
  const int64_t gold = Held(PriceType::Gold), carbon = Held(PriceType::NorCarbon);
  Shot("crafting");
  Touch(work + "Idle/Btn_Start");
  Shot("crafting start");
  Answer(true);
  // The list of prices goes by place: carbon is the first, gold the third.
  EXPECT_EQ(Held(PriceType::NorCarbon), carbon - price[0].amount);
  EXPECT_EQ(Held(PriceType::Gold), gold - price[2].amount);
  EXPECT_EQ(Read(page + "List/Rows/1/State/Text"), Text(5004));

  // The work has to come back from the save. Its time isn't up yet, so no mark may show.
  Restart();
  LoadPlayer();
  game->engine.scenes.Load("Lobby");
  Run(0.5f);
  const std::string mark = "SideMenu/Dock/Btn_Upgrade/Alarm";
  EXPECT_FALSE(Shows(mark));
  // The clock will stand still at the very second the work is due, so a rule that wanted any
  // longer would fail here.
  const DateTime then = InterNetDateTime().AddSeconds(static_cast<int64_t>(CraftingTime(recipe)));
  game->engine.device->Clock = [then] { return then; };
  GetInterNetDateTime();
  Frames(2);
  EXPECT_TRUE(Shows(mark));

  Enter("Btn_Make");
  Touch(page + "Grades/5");
  Touch(page + "Kinds/10");
  Touch(page + "Places/1");
  Shot("crafting done");
  Touch(work + "Done/Btn_Confirm");
  Run(0.5f);
  Shot("crafting claimed");
  EXPECT_EQ(MailCount(), 1u);
  EXPECT_FALSE(IsAtWork(recipe));
  Touch("UI_MakeWindows/Windows/UI_MakeView/Windows/Btn_Exit");
  Touch("UI_UpgradeItemWindows/Windows/Frame/Btn_Mail");
  Touch("UI_MailBox/Windows/List/Rows/1/Btn_Receive");
  EXPECT_GT(Get_MyItemKey2(Data().MyMakeItem.At(recipe).ItemKey), 0);
}

TEST_F(Crafting, LeadsToWhatIsLacking) {
  const auto price = PriceOfCrafting(First());
  Data().MyProfileData.Gold = price[2].amount - 1;
  Touch(work + "Idle/Btn_Start");
  EXPECT_EQ(Asked(), NotEnough(PriceType::Gold).text);
  Answer(false);
  // Gold is still one short as well, yet the question is about carbon: that lack is told first.
  Data().MyProfileData.NorCarbon = 0;
  Touch(work + "Idle/Btn_Start");
  EXPECT_EQ(Asked(), NotEnough(PriceType::NorCarbon).text);
  Answer(false);
  Touch(page + "Kinds/3");
  Touch(page + "List/Rows/2");
  const std::string chosen = Read(page + "Info/Name");
  Touch(work + "Idle/Btn_Start");
  Answer(true);
  Touch("UI_MyBagWindows/Windows/Frame/Btn_Exit");
  EXPECT_EQ(Read(page + "Info/Name"), chosen) << "he comes back to where he was";
  EXPECT_TRUE(RecipesAtWork().empty());
}

TEST_F(Crafting, EndsAtOnceForMaterialsAndDiamonds) {
  const int recipe = First();
  const int64_t diamonds = Held(PriceType::Dia), carbon = Held(PriceType::NorCarbon);
  // Pressed without a start before it, so this one order takes both the materials and the
  // diamonds.
  Touch(work + "Idle/Btn_Complete");
  Shot("crafting now");
  Answer(true);
  Run(0.5f);
  EXPECT_EQ(Held(PriceType::Dia), diamonds - Get_Make_ComplectCash(recipe).amount);
  EXPECT_LT(Held(PriceType::NorCarbon), carbon);
  EXPECT_EQ(MailCount(), 1u);
}

// What was done while the player was asked is neither paid for nor lost.
TEST_F(Crafting, AnOpenQuestionComesTooLateForAFinishedThing) {
  const int recipe = First();
  const int64_t diamonds = Held(PriceType::Dia);
  for (const char* button : {"Runs/Btn_Cancel", "Runs/Btn_Complete"}) {
    Touch(work + "Idle/Btn_Start");
    Answer(true);
    Touch(work + button);
    // Leaves out the five characters of "Runs/", so that the picture's name has no slash in it.
    Shot("crafting " + std::string(button + 5));
    // The question stays open while the whole time passes. The Yes that follows may then neither
    // cancel the work nor take diamonds.
    Pass(static_cast<int64_t>(CraftingTime(recipe)));
    Answer(true);
    EXPECT_TRUE(IsCrafted(recipe)) << button;
    // Claiming frees the recipe, so that the second round can start it again.
    Touch(work + "Done/Btn_Confirm");
    Touch(page + "UI_MakeView/Windows/Btn_Exit");
  }
  EXPECT_EQ(Held(PriceType::Dia), diamonds);
  EXPECT_EQ(MailCount(), 2u);
}
