// A try to evolve something: what it needs, the question, the show, and what comes of it.
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/not_enough.hpp"
#include "kit/price_tag.hpp"
#include "kit/sound_manger.hpp"
#include "rules/costs.hpp"
#include "rules/counters.hpp"
#include "rules/evolution.hpp"
#include "rules/item_names.hpp"
#include "upgrades/ui_evolution_slot_windows.hpp"
#include "upgrades/ui_evolution_windows.hpp"
#include "upgrades/ui_make_view.hpp"

using CommonScr::Get_Language_Data;

namespace {

std::string Percent(float chance) {
  return Text::Grouped(chance, 2) + "%";
}

// Needs an item that has an evolution, since the row is used without a check.
int ProductOf(int item) {
  return CommonScr::Get_EvolutionNeedItem(item)->TargetItem;
}

}  // namespace

// It begins anew: what failures had added is gone.
void UI_EvolutionWindows::Btn_Start() {
  const Struct_MyItemData* mine = Data().MyItemData.Find(chosen_);
  if (!mine) return;
  // chosen_ is a key among the player's own items, while evolving is the kind of item, by which
  // copies and prices are looked up. It therefore still holds after the chosen copy is gone.
  evolving = mine->ItemKey;
  Evolution_Precentage = CommonScr::EvolutionChance();
  if (IsReady()) AskToEvolve();
}

// Tells the player itself when copies are missing, so callers need no message of their own.
bool UI_EvolutionWindows::HasCopies() {
  constexpr int too_few = 5369;
  if (CommonScr::Get_MyEvolutionItemCount(evolving) >=
      CommonScr::Get_EvolutionNeedItem(evolving)->Count)
    return true;
  Ask("Copies", Notice(CommonScr::Get_StItemName(evolving) + "[-]" + Get_Language_Data(too_few)));
  return false;
}

// A stone is the hardest to come by, so it is named first, beside missing copies too.
bool UI_EvolutionWindows::IsReady() {
  const std::vector<Price> prices = CommonScr::PriceOfEvolution(evolving);
  // Asked before any price, so that its notice appears whatever else is lacking. It uses the panel
  // "Copies", which leaves "Question" free for the price.
  const bool copies = HasCopies();
  // Takes the stone to be the last price, so the list must not be empty and its order matters.
  // With copies missing, the other prices are not looked at: a player short of copies and of
  // another currency hears of the copies alone.
  PriceType lacking = CommonScr::Lacking({prices.back()});
  if (lacking == PriceType::None && copies) lacking = CommonScr::Lacking(prices);
  if (lacking != PriceType::None)
    Ask("Question", NotEnough(lacking), [lacking] { OpenShopFor(lacking); });
  return copies && lacking == PriceType::None;
}

void UI_EvolutionWindows::AskToEvolve() {
  constexpr int evolve_it = 5362, bonus = 5624;
  const std::string name = CommonScr::Get_StItemName(evolving) + "[-]";
  Write("Confirm/Desc", name + Get_Language_Data(evolve_it, name + "\n"));
  Write("Confirm/Chance", Percent(Evolution_Precentage));
  const float premium = CommonScr::Get_PermiarValum(EnumPremiar::Evolution);
  Part("Confirm/Bonus").Show(premium > 0);
  Write("Confirm/Bonus/Text", Text::Plain(premium) + "%" + Get_Language_Data(bonus));
  OpenPanel(Part("Confirm"), true);
}

// Nothing is paid yet; that happens with Start in the slot window. The retry panel is closed only
// here, because Btn_RetryStart asks its question over it and a refusal should lead back to it.
void UI_EvolutionWindows::Btn_Popup_2_Yes() {
  OpenPanel(Part("Confirm"), false);
  Part<UI_EvolutionSlotWindows>("UI_EvolutionSlotWindows").OpenWindows(true);
  OpenRetryWindows(false);
}

void UI_EvolutionWindows::EvolutionResult(bool success) {
  constexpr int another_try = 88;
  // Comes first, now that the show is over and the news can no longer give away the result.
  CommonScr::TellAll();
  if (success) {
    chosen_ = 0;
    Set_Windows();
    return Part<UI_MakeView>("UI_MakeView")
        .OpenWindows(true, ProductOf(evolving), UprgaedItemMode::Evolution);
  }
  // Raised before the retry panel opens, which shows the new chance. If it began at 30 and
  // EvolutionAddPoint were 5, two failures would make it 40.
  Evolution_Precentage += static_cast<float>(Data().S_T_PlayInfo_Data.EvolutionAddPoint);
  PlaySound(another_try);
  OpenRetryWindows(true);
}

void UI_EvolutionWindows::OpenRetryWindows(bool f_Flg) {
  OpenPanel(Part("Retry"), f_Flg);
  if (!f_Flg) return;
  const int hoped_for = ProductOf(evolving);
  CommonScr::Set_S_T_ItemIcon(Part("Retry/ItemIcon"), hoped_for, 0);
  Part("Retry/ItemIcon/Count").Hide();
  Write("Retry/Name", CommonScr::Get_StItemName(hoped_for));
  int number = 0;
  // Lists half of the usual price with a minus sign, one tag for each currency, numbered from 1.
  // Diamonds paid to raise the chance are added elsewhere, in Prices of the slot window, and don't
  // appear here.
  for (const Price& lost : CommonScr::HalfOf(CommonScr::PriceOfEvolution(evolving)))
    Part<PriceTag>("Retry/Lost/" + std::to_string(++number) + "/Price")
        .ShowGain({lost.currency, -lost.amount});
  Write("Retry/Next/Chance", Percent(Evolution_Precentage));
  Write("Retry/Next/More/Text",
        "+" + std::to_string(Data().S_T_PlayInfo_Data.EvolutionAddPoint) + "%");
}

// Unlike Btn_Start this leaves Evolution_Precentage alone, so what failures have added counts.
// Prices are checked first here, and copies only when nothing is lacking.
void UI_EvolutionWindows::Btn_RetryStart() {
  constexpr int materials = 5567;
  const std::vector<Price> prices = CommonScr::PriceOfEvolution(evolving);
  const PriceType lacking = CommonScr::Lacking(prices);
  if (lacking == PriceType::None) {
    if (HasCopies()) AskToEvolve();
    return;
  }
  Question question = OfferShopFor(lacking, materials);
  question.prices = prices;
  question.held = true;
  Ask("Question", question, [lacking] { OpenShopFor(lacking); });
}

void UI_EvolutionWindows::Btn_RetryCancel() {
  constexpr int stop = 5586;
  Ask("Question", {.text = Get_Language_Data(stop), .for_good = true},
      &UI_EvolutionWindows::Btn__ExitPopUpWindowsYes);
}

void UI_EvolutionWindows::Btn__ExitPopUpWindowsYes() {
  // Closing is all it takes to give up the raised chance, since the next Btn_Start sets it anew.
  OpenRetryWindows(false);
}
