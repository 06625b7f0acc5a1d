/*
 * Shows what the next tuning level does for one item, with its price and time, and lets the player
 * start the tuning or finish it at once. OpenWindows stores the key and both callbacks before the
 * window opens, since drawing and buttons depend on them. Each button gives Buy an offer and an
 * action; an action that succeeds closes the window and then tells the opener through begun_ or
 * done_, while one that fails leaves it open.
 */
#include "upgrades/ui_my_bag_turing.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "kit/item_icons.hpp"
#include "kit/offer.hpp"
#include "kit/price_tag.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/bag.hpp"
#include "rules/costs.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "rules/tuning.hpp"
#include "upgrades/tuning_buttons.hpp"
#include "upgrades/upgrade_lines.hpp"

COMPONENT(UI_MyBagTuring);

void UI_MyBagTuring::Created() {
  OnPress("Frame/Btn_Start", &UI_MyBagTuring::Btn_StartTuring);
  OnPress("Frame/Btn_Complete", &UI_MyBagTuring::Btn_Complete);
}

void UI_MyBagTuring::OpenWindows(int bag_key, std::function<void()> begun,
                                 std::function<void()> done) {
  Turing_MyItemKey = bag_key;
  // Both are later called without a test, and an empty std::function throws when called, so the
  // opener must pass two real ones.
  begun_ = std::move(begun);
  done_ = std::move(done);
  GameWindow::OpenWindows(true);
}

void UI_MyBagTuring::Set_Windows() {
  constexpr float first_step = -117, step = 26, line_height = 37, one_minute = 60;
  constexpr int room = 7;  // for lines
  constexpr int without[] = {can_be_refilled};
  const Struct_MyItemData* item = Data().MyItemData.Find(Turing_MyItemKey);
  if (!item) return;
  const Struct_S_T_Item& row = CommonScr::ItemRow(*item);
  const int level = item->TuringLevel;
  CommonScr::Set_MyItemIcon(Part("Frame/ItemIcon"), item->Key);
  Write("Frame/Name", CommonScr::Get_MyItemName(item->Key));
  Write("Frame/Desc", CommonScr::Get_S_T_Item_Data_InfoData(item->ItemKey).DescID);
  CommonScr::Set_SlotTuringGrade(Part("Frame/TuringGrade"), level);
  // Marks the step about to be gained: at level 0 it stands at -117, at level 3 at -117 + 3 * 26 =
  // -39.
  Part("Frame/TuringGrade/Next").SetPosition({first_step + step * static_cast<float>(level), 0, 0});
  const int shown = ShowUpgradeLines(Part("Frame/Lines"), ItemValues(row, level + 1),
                                     ItemValues(row, level), without);
  // Shifts the block by half a line for each line short of seven: 7 lines give 0, 4 give -3 * 37 /
  // 2 = -55.5.
  Part("Frame/Lines").SetPosition({0, static_cast<float>(shown - room) * line_height / 2, 0});
  const float seconds = std::max(CommonScr::Get_ProductionTime(item->Key), one_minute);
  Write("Frame/Time", CommonScr::Get_ProductionTimeText(seconds));  // it takes 59 s for 59 minutes
  Part<PriceTag>("Frame/Gold").Show(CommonScr::PriceOfTuning(item->Key));
  ShowPriceOfFinishing();
}

// Tackle takes the gold of its tuning too.
void UI_MyBagTuring::ShowPriceOfFinishing() {
  constexpr float beside_gold = 56;
  // Holds one price or two, and must not be empty. With two, the gold is in front and the diamonds
  // at the back; with one, the back is the only entry and moves to the middle.
  const auto prices = CommonScr::PriceOfFinishing(Turing_MyItemKey);
  const bool gold = prices.size() > 1;
  Object& costs = Part("Frame/Btn_Complete/Costs");
  costs.Part("Gold").Show(gold);
  if (gold) costs.Part<PriceTag>("Gold").Show(prices.front());
  costs.Part<PriceTag>("Dia").Show(prices.back());
  costs.Part("Dia").SetPosition({gold ? beside_gold : 0, 0, 0});
}

void UI_MyBagTuring::Btn_StartTuring() {
  constexpr int begins = 17, no_place = 5356;
  const auto offer = [key = Turing_MyItemKey] {
    return Offer{.prices = {CommonScr::PriceOfTuning(key)}};
  };
  Buy("Question", offer, [this] {
    if (CommonScr::FreeTuningSlot() == 0) Ask("Question", Notice(no_place));
    // This result decides whether the purchase went through; sound, closing and begun_ follow only
    // on success.
    if (!CommonScr::StartTuning(Turing_MyItemKey)) return false;
    PlaySound(begins);
    GameWindow::OpenWindows(false);
    begun_();
    return true;
  });
}

void UI_MyBagTuring::Btn_Complete() {
  const auto offer = [key = Turing_MyItemKey] { return OfferToFinish(key); };
  Buy("Question", offer, [this] {
    if (!CommonScr::FinishTuning(Turing_MyItemKey)) return false;
    GameWindow::OpenWindows(false);
    done_();
    return true;
  });
}
