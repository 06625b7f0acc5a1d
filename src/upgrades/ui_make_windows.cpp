/*
 * Lists recipes, shows the chosen one as idle, running or done, and draws the crafting places
 * below. The state of the work is asked from CommonScr at each redraw; the page itself remembers
 * only which recipe sits in which place. Set_Windows hands out the places, lets the workshop page
 * draw, and then draws the places. The buttons act on the chosen recipe, and finishing, cancelling
 * and claiming end in a redraw.
 */
#include "upgrades/ui_make_windows.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/countdown.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/mark.hpp"
#include "kit/offer.hpp"
#include "kit/price_tag.hpp"
#include "kit/question_box.hpp"
#include "rules/badges.hpp"
#include "rules/item_names.hpp"
#include "rules/jobs.hpp"
#include "upgrades/ui_make_view.hpp"

COMPONENT(UI_MakeWindows);
MARK(Make, CommonScr::Alarm_MakeItem);

namespace {

int ProductOf(int recipe) {
  return Data().MyMakeItem.At(recipe).ItemKey;
}

std::string AskAbout(int recipe, int text) {
  return CommonScr::Get_StItemName(ProductOf(recipe)) + "[-]\n" +
         CommonScr::Get_Language_Data(text);
}

// Gives a function rather than a number, so a countdown can ask again and again. It holds the key
// and looks the row up at each call, and thus follows a changed PlayerProd.
std::function<int64_t()> TimeLeft(int recipe) {
  return [recipe] { return CommonScr::SecondsLeft(Data().MyMakeItem.At(recipe).PlayerProd); };
}

}  // namespace

void UI_MakeWindows::Created() {
  WorkshopPage::Created();
  OnPress("Info/Work/Idle/Btn_Start", &UI_MakeWindows::Btn_Start);
  OnPress("Info/Work/Idle/Btn_Complete", &UI_MakeWindows::Btn_Complete);
  OnPress("Info/Work/Runs/Btn_Complete", &UI_MakeWindows::Btn_Complete);
  OnPress("Info/Work/Runs/Btn_Cancel", &UI_MakeWindows::Btn_Cancel);
  OnPress("Info/Work/Done/Btn_Confirm", &UI_MakeWindows::Btn_MakeComplete);
  OnTab("Places", [this](const std::string& place) { Btn_SelectSlot(Text::ToInt(place)); });
}

void UI_MakeWindows::OpenWindows(bool f_Flg) {
  // Only a real opening empties the places; a further call with true while the window is open
  // leaves them alone.
  if (f_Flg && !OpenFlg) places_ = {};
  WorkshopPage::OpenWindows(f_Flg);
}

// Gives each recipe at work one place and moves none that has one. Work that has ended frees its
// place only when another recipe needs it: with 7 and 9 placed, 7 no longer at work and 12 begun,
// 12 takes the first place and 9 stays. If no place is free, the recipe is passed over.
void UI_MakeWindows::GivePlaces() {
  for (int recipe : CommonScr::RecipesAtWork()) {
    if (std::ranges::find(places_, recipe) != places_.end()) continue;
    const auto free = std::ranges::find_if(
        places_, [](int held) { return held == 0 || !CommonScr::IsAtWork(held); });
    if (free != places_.end()) *free = recipe;
  }
}

// What is at work comes first, then all that the player's level offers.
std::vector<int> UI_MakeWindows::Listed() const {
  std::vector<int> listed;
  for (int recipe : places_)
    if (recipe && IsOnTab(ProductOf(recipe))) listed.push_back(recipe);
  // Recipes that hold a place were added above and would otherwise be listed twice. One whose work
  // has ended stays in that first group as long as it holds its place.
  for (const auto& [key, recipe] : Data().MyMakeItem)
    if (CommonScr::IsOfferedRecipe(key) && IsOnTab(recipe.ItemKey) &&
        std::ranges::find(places_, key) == places_.end())
      listed.push_back(key);
  return listed;
}

void UI_MakeWindows::Set_Windows() {
  constexpr int opens_at_level = 5247;
  // Comes first because Listed and ShowPlace both read places_.
  GivePlaces();
  // Zero means none found yet: with levels 12, 8 and 15 it becomes 12, then 8, and stays there.
  int level = 0;  // that opens the tab's first recipe
  for (const auto& [key, recipe] : Data().MyMakeItem)
    if (IsOnTab(recipe.ItemKey) && (level == 0 || recipe.OpenLevelMin < level))
      level = recipe.OpenLevelMin;
  Write("Empty/Text", CommonScr::Get_Language_Data(opens_at_level, std::to_string(level)));
  WorkshopPage::Set_Windows();
  for (int place = 1; place <= CommonScr::crafting_places; place++)
    ShowPlace(Part("Places/" + std::to_string(place)), places_[static_cast<size_t>(place) - 1]);
}

void UI_MakeWindows::ShowLine(Object& line, int recipe) {
  constexpr int crafting = 5004, crafted = 5005, ready = 5565;
  const int item = ProductOf(recipe);
  CommonScr::Set_S_T_ItemIcon(line.Part("ItemIcon"), item, 0);
  line.Part("ItemIcon/TuringGrade").Hide();
  CommonScr::SetText(line.Part("Name"), CommonScr::Get_StItemName(item));
  // Crafted is tested before at work, here and in ShowChosen, because a recipe can be both;
  // ShowPlace, too, looks for finished work among what is at work.
  if (CommonScr::IsCrafted(recipe))
    ShowState(line, crafted);
  else if (CommonScr::IsAtWork(recipe))
    ShowState(line, crafting, "tag.waits");
  else
    ShowState(line, CommonScr::Get_MakeItemFlg(recipe) ? ready : 0);
}

void UI_MakeWindows::ShowChosen() {
  const bool at_work = CommonScr::IsAtWork(chosen_), done = CommonScr::IsCrafted(chosen_);
  ShowProduct(ProductOf(chosen_));
  ShowCosts(CommonScr::PriceOfCrafting(chosen_), at_work);
  Part("Info/HalfBack").Show(!done);
  ShowOnly(Part("Info/Work"), done ? "Done" : at_work ? "Runs" : "Idle");
  Write("Info/Work/Idle/Time", CommonScr::Get_ProductionTimeText(CommonScr::CraftingTime(chosen_)));
  Part<Sprite>("Info/Work/Idle/Btn_Start")
      .SetPicture(CommonScr::Get_MakeItemFlg(chosen_) ? "N_Button_2" : "N_Button_off");
  // Its place below tells when it is over.
  Part<Countdown>("Info/Work/Runs/Time").To(TimeLeft(chosen_), {}, [this] { ShowPriceNow(); });
  ShowPriceNow();
}

// Also handed to the countdown in ShowChosen, so that the price of finishing can keep up with the
// time left.
void UI_MakeWindows::ShowPriceNow() {
  for (const char* state : {"Idle", "Runs"})
    Part<PriceTag>("Info/Work/" + std::string(state) + "/Btn_Complete/Cost")
        .Show(CommonScr::Get_Make_ComplectCash(chosen_));
}

void UI_MakeWindows::ShowPlace(Object& place, int recipe) {
  const bool taken = recipe && CommonScr::IsAtWork(recipe);
  ShowOnly(place, taken ? "Work" : "Free");
  // A recipe may still hold this place after its work has ended; the place then looks free
  // although places_ keeps the key.
  if (!taken) return place.Get<Sprite>()->SetPicture("place.closed");
  const bool done = CommonScr::IsCrafted(recipe);
  place.Get<Sprite>()->SetPicture(done ? "place.free" : "place");
  CommonScr::Set_S_T_ItemIcon(place.Part("Work/ItemIcon"), ProductOf(recipe), 0);
  place.Part("Work/Done").Show(done);
  // The end of the work concerns the list and the chosen recipe too, so the whole page is redrawn
  // and not just this place.
  place.Part<Countdown>("Work/Time").To(TimeLeft(recipe), [this] { Set_Windows(); });
}

void UI_MakeWindows::Btn_SelectSlot(int place) {
  // Places count from 1 and the array from 0. A place of 0 would wrap round to a huge index, which
  // at() refuses by throwing.
  const int recipe = places_.at(static_cast<size_t>(place) - 1);
  if (recipe == 0) return;
  const int item = ProductOf(recipe);
  // The recipe may belong to another tab than the one shown, so its product's grade and kind go
  // along with it.
  Turn(Data().S_T_Item_Data.At(item).Grade, KindOf(item), recipe);
}

void UI_MakeWindows::Btn_Start() {
  constexpr int no_place = 5022, craft_it = 5010;
  if (std::ssize(CommonScr::RecipesAtWork()) == CommonScr::crafting_places)
    return Ask("Question", Notice(no_place));
  // A copy, so that the offer and the purchase stay with the recipe the player was asked about,
  // even if chosen_ changes while the question is open.
  const int recipe = chosen_;
  const auto offer = [recipe] {
    return Offer{.text = AskAbout(recipe, craft_it), .prices = CommonScr::PriceOfCrafting(recipe)};
  };
  Buy("Question", offer, [recipe] { return CommonScr::StartCrafting(recipe); });
}

void UI_MakeWindows::Btn_Complete() {
  constexpr int finish_it = 5011;
  const int recipe = chosen_;
  const auto offer = [recipe] {
    return Offer{.text = AskAbout(recipe, finish_it),
                 .prices = CommonScr::PriceOfCraftingNow(recipe)};
  };
  Buy("Question", offer, [this, recipe] {
    if (!CommonScr::FinishCrafting(recipe)) return false;
    Celebrate(recipe);
    return true;
  });
}

void UI_MakeWindows::Btn_Cancel() {
  constexpr int stop_it = 5029, half_comes_back = 5009;
  const int recipe = chosen_;
  // This is a question and not a purchase: the prices shown are half of what PriceOfCrafting
  // gives, for the player to weigh before the work is stopped.
  Ask("Question",
      {.text = AskAbout(recipe, stop_it) + "\n" + CommonScr::Get_Language_Data(half_comes_back),
       .prices = CommonScr::HalfOf(CommonScr::PriceOfCrafting(recipe)),
       .for_good = true},
      [this, recipe] {
        CommonScr::CancelCrafting(recipe);
        Set_Windows();
      });
}

void UI_MakeWindows::Btn_MakeComplete() {
  // The key is passed by value, so the redraw in Celebrate cannot change which product is shown,
  // even if it changes chosen_.
  if (CommonScr::ClaimCrafted(chosen_)) Celebrate(chosen_);
}

void UI_MakeWindows::Celebrate(int recipe) {
  Set_Windows();
  Part<UI_MakeView>("UI_MakeView").OpenWindows(true, ProductOf(recipe), UprgaedItemMode::Make);
}
