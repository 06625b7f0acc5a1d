/*
 * Prepares a try, takes payment for it and starts the show. Opening clears the last try,
 * Btn_ProbUp may raise the chance, and Btn_Start settles the result before IEnum_PlayGame begins.
 * The item and its basic chance belong to UI_EvolutionWindows, which also gets the result from
 * End. Evolution_AddFlg links chance, price and looks, so a change of it must be followed by
 * ShowChance.
 */
#include "upgrades/ui_evolution_slot_windows.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/not_enough.hpp"
#include "kit/offer.hpp"
#include "kit/price_tag.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rules/counters.hpp"
#include "rules/evolution.hpp"
#include "rules/item_names.hpp"
#include "rules/random.hpp"
#include "upgrades/ui_evolution_windows.hpp"

COMPONENT(UI_EvolutionSlotWindows);

namespace {

constexpr int deals = 5;

// May be null when nothing fit to evolve is set. Set_Windows checks for that; Prices and
// Btn_ProbUp rely on a row being there.
const Struct_S_T_Evolution* Evolving() {
  return CommonScr::Get_EvolutionNeedItem(The<UI_EvolutionWindows>()->evolving);
}

}  // namespace

void UI_EvolutionSlotWindows::Created() {
  using W = UI_EvolutionSlotWindows;
  OnPress("Ready/Btn_ProbUp", &W::Btn_ProbUp);
  OnPress("Ready/Btn_Exit", &W::Btn_Exit);
  OnPress("Ready/Btn_Start", &W::Btn_Start);
  OnPress("Hold", &W::Hurry);
}

void UI_EvolutionSlotWindows::OpenWindows(bool f_Flg) {
  // Compared before the base class opens or closes the window, so that a repeated call doesn't
  // start the music again.
  const bool changes = f_Flg != OpenFlg;
  show_.Stop();
  SuccessCardEffect(false);
  // Cleared before the base call, so that nothing drawn while opening still sees the choice of the
  // last try.
  Evolution_AddFlg = false;
  GameWindow::OpenWindows(f_Flg);
  if (changes) SoundManger::instance->BgmPlay(f_Flg ? evolution_music : lobby_music, 1);
}

void UI_EvolutionSlotWindows::Set_Windows() {
  // Puts back what a show has changed: Btn_Start hides "Ready", and IEnum_Celebrate hides "Rounds"
  // and shows "Success".
  for (const char* part : {"Ready", "Rounds"}) Part(part).Show();
  for (const char* part : {"Hold", "Fish", "Success"}) Part(part).Hide();
  const Struct_S_T_Evolution* evolving = Evolving();
  if (!evolving) return;
  LayCards(evolving->StItemKey, evolving->TargetItem);
  Set_PlayCount(deals);
  CommonScr::Set_S_T_ItemIcon(Part("Ready/Chance/ItemIcon"), evolving->TargetItem, 0);
  CommonScr::Set_S_T_ItemIcon(Part("Success/ItemIcon"), evolving->TargetItem, 0);
  Write("Success/Name", CommonScr::Get_StItemName(evolving->TargetItem));
  Write("Ready/Btn_ProbUp/More",
        "+" + std::to_string(Data().S_T_PlayInfo_Data.Evolution_Add_PreCount) + "%");
  Part<PriceTag>("Ready/Btn_ProbUp/Cost").Show({PriceType::Dia, evolving->EvoDiaPlus});
  ShowChance();
}

// The bonus is added in percentage points, so 30 with a bonus of 10 gives 40. Evolution_Precentage
// itself stays as it was, and the bonus ends with this try.
float UI_EvolutionSlotWindows::Chance() const {
  const int more = Evolution_AddFlg ? Data().S_T_PlayInfo_Data.Evolution_Add_PreCount : 0;
  return The<UI_EvolutionWindows>()->Evolution_Precentage + static_cast<float>(more);
}

std::vector<Price> UI_EvolutionSlotWindows::Prices() const {
  const Struct_S_T_Evolution& evolving = *Evolving();
  std::vector<Price> prices = CommonScr::PriceOfEvolution(evolving.StItemKey);
  if (Evolution_AddFlg) prices.push_back({PriceType::Dia, evolving.EvoDiaPlus});
  return prices;
}

void UI_EvolutionSlotWindows::ShowChance() {
  constexpr Colour usual{255, 214, 102}, raised{92, 212, 140};
  Write("Ready/Chance/Count", Text::Grouped(Chance(), 2) + "%");
  Part<Label>("Ready/Chance/Count").SetColour(Evolution_AddFlg ? raised : usual);
  Part("Ready/Chance/Raised").Show(Evolution_AddFlg);
  Part<Sprite>("Ready/Btn_ProbUp").SetPicture(Evolution_AddFlg ? "place.free" : "button");
}

void UI_EvolutionSlotWindows::Btn_ProbUp() {
  const PriceType dia = PriceType::Dia;
  // Diamonds are checked only when the bonus is switched on; switching it off is always possible.
  // Nothing is paid here, as Prices adds the cost for Start.
  if (!Evolution_AddFlg && CommonScr::Lacking({{dia, Evolving()->EvoDiaPlus}}) == dia)
    return Ask("Question", NotEnough(dia), [dia] { OpenShopFor(dia); });
  Evolution_AddFlg = !Evolution_AddFlg;
  ShowChance();
}

void UI_EvolutionSlotWindows::Btn_Exit() {
  constexpr int stop = 5586;
  // Can be pressed only while "Ready" shows, which is before anything has been paid.
  Ask("Question", {.text = CommonScr::Get_Language_Data(stop), .for_good = true},
      [this] { OpenWindows(false); });
}

// What was there when the player was asked may have been spent in the shop.
void UI_EvolutionSlotWindows::Btn_Start() {
  if (!The<UI_EvolutionWindows>()->IsReady()) return;
  Buy(
      "Question", [this] { return Offer{.prices = Prices()}; },
      [this] {
        const KeepBack untold;  // what a failure gives back would tell it early
        CommonScr::Init_Random();
        const bool success = CommonScr::EvolutionSucceeds(Chance());
        // If this fails, the window is left as it was and no show begins. Once it succeeds the
        // result stands, and the show is merely told of it.
        if (!CommonScr::EndEvolution(The<UI_EvolutionWindows>()->evolving, success)) return false;
        Part("Ready").Hide();
        Part("Hold").Show();
        StartRoutine(show_, IEnum_PlayGame(success));
        return true;
      });
}

// Who has seen enough taps: the deal at hand is the last. The first one is for everybody, as a
// second tap on Start comes here, too.
void UI_EvolutionSlotWindows::Hurry() {
  // With 4, 3 or 2 deals left the count becomes 1; IEnum_PlayGame takes one off after the deal at
  // hand, reaches 0 and stops.
  if (PlayCount > 1 && PlayCount < deals) Set_PlayCount(1);
}

// Must be the last call in a show's routine, because OpenWindows stops show_, the very routine
// that calls it. The window closes before the result opens the next one.
void UI_EvolutionSlotWindows::End(bool success) {
  OpenWindows(false);
  The<UI_EvolutionWindows>()->EvolutionResult(success);
}

// The light grows from deal to deal.
void UI_EvolutionSlotWindows::Set_PlayCount(int count) {
  PlayCount = count;
  Write("Rounds/Count", std::to_string(count));
  // Made a float before the division, which would otherwise give 0 until the end. With 5 deals
  // left the rays have an alpha of 0.25, with 3 it is 0.55 and with none 1.
  const float played = static_cast<float>(deals - count) / deals;
  TheEngine().tweens.Alpha(Part("Rays"), 0.25f + 0.75f * played, 0.5f);
}
