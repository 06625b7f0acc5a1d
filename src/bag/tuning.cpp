// Tuning of the chosen thing: its start, its end at once or after its time, and giving it up.
#include "rules/tuning.hpp"

#include "bag/ui_my_bag.hpp"
#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "kit/offer.hpp"
#include "kit/question_box.hpp"
#include "rules/bag.hpp"
#include "upgrades/tuning_buttons.hpp"
#include "upgrades/ui_my_bag_turing.hpp"
#include "upgrades/ui_turing_view.hpp"

namespace {

using CommonScr::Get_Language_Data;

}  // namespace

// Checks the level, the use and the number of tunings under way before the tuning window opens.
// The order decides which message is told when several apply.
void UI_MyBag::Btn_Turing() {
  const Struct_MyItemData* item = Chosen();
  if (!item) return;
  if (item->TuringLevel >= CommonScr::highest_tuning) return Say(5143);
  if (item->UseFlg == 1) return Say(MyBag_Mode == MyBagMode::Rod ? 5120 : 5251);
  // With as many under way as allowed, say 2 of 2, the question leads to the tuning page on a yes
  // instead of starting another.
  if (CommonScr::Get_MyTuringItemCount(FishItemType::Rod) >= CommonScr::Get_TuningMaxCount())
    return Ask("Question", {.text = Get_Language_Data(5252)},
               [] { The<UI_MybagWindows>()->Btn_Tuning(); });
  // Copied because the callbacks run later, when the item pointer may no longer hold.
  const int key = item->Key;
  Part<UI_MyBagTuring>("UI_MyBagTuring")
      .OpenWindows(
          key, [this, key] { Set_MyBagMode(MyBag_Mode, false, key); },
          [this, key] { ShowTuned(key); });
}

void UI_MyBag::Btn_Complete() {
  const int key = ItemInfoWindows_MyItem_Key;
  // The key is taken before the question, so the offer and the yes mean the same thing. If
  // FinishTuning fails, the && keeps the result from being shown and passes false to Buy.
  Buy(
      "Question", [key] { return OfferToFinish(key); },
      [this, key] { return CommonScr::FinishTuning(key) && ShowTuned(key); });
}

void UI_MyBag::Btn_TuringComplete() {
  const int key = ItemInfoWindows_MyItem_Key;
  if (CommonScr::CollectTuning(key)) ShowTuned(key);
}

// Rebuilds the list around the tuned thing before the result opens over it. It returns true so
// that it can end a condition such as the one in Btn_Complete.
bool UI_MyBag::ShowTuned(int key) {
  Set_MyBagMode(MyBag_Mode, false, key);
  Part<UI_TuringView>("UI_TuringView").OpenWindows(true, key);
  return true;
}

void UI_MyBag::Btn_TuringCencal() {
  Ask("Question", {.text = Get_Language_Data(5127), .for_good = true}, &UI_MyBag::TuringCencal);
}

void UI_MyBag::TuringCencal() {
  const int key = ItemInfoWindows_MyItem_Key;
  // A refused cancellation leaves the list and the panel as they are.
  if (CommonScr::CancelTuning(key)) Set_MyBagMode(MyBag_Mode, false, key);
}
