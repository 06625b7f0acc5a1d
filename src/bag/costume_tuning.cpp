// Tuning of the chosen costume: its start, its end at once or after its time, and giving it up.
#include "bag/ui_costume_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "kit/offer.hpp"
#include "kit/question_box.hpp"
#include "rules/tuning.hpp"
#include "upgrades/tuning_buttons.hpp"
#include "upgrades/ui_my_bag_turing.hpp"
#include "upgrades/ui_turing_view.hpp"

void UI_CostumeWindows::Btn_ItemWindows_Info_Turing() {
  constexpr int highest = 5143, worn = 5877;
  const Struct_MyItemData* item = Chosen();
  if (!item) return;
  // Checked before use, so a costume that is both at the limit and worn gets the message about the
  // limit.
  if (item->TuringLevel >= CommonScr::highest_tuning) return Say(highest);
  if (item->UseFlg == 1) return Say(worn);
  Set_UseEquipInfo(false);
  // Copied, because the callbacks run later, when another costume may be chosen.
  const int key = item->Key;
  Part<UI_MyBagTuring>("UI_MyBagTuring")
      .OpenWindows(
          key, [this, key] { Set_ItemWindows(true, key); }, [this, key] { ShowTuned(key); });
}

void UI_CostumeWindows::Btn_TuringIng_FastComplete() {
  const int key = Select_Item_MyItemKey;
  // The key is fixed before the question, so the answer applies to the costume asked about.
  // ShowTuned runs only if FinishTuning succeeds.
  Buy(
      "Question", [key] { return OfferToFinish(key); },
      [this, key] { return CommonScr::FinishTuning(key) && ShowTuned(key); });
}

void UI_CostumeWindows::Btn_TuringCompleteEnd() {
  const int key = Select_Item_MyItemKey;
  // When CollectTuning refuses, the windows stay as they are.
  if (CommonScr::CollectTuning(key)) ShowTuned(key);
}

// Returns true so that it can end the condition handed to Buy.
bool UI_CostumeWindows::ShowTuned(int costume) {
  Set_ItemWindows(true, costume);
  Part<UI_TuringView>("UI_TuringView").OpenWindows(true, costume);
  return true;
}

void UI_CostumeWindows::Btn_Turing_Cancel() {
  constexpr int cancel = 5127;
  // The cancelling waits in the callback, and the item's window is closed only when CancelTuning
  // succeeds.
  Ask("Question", {.text = CommonScr::Get_Language_Data(cancel), .for_good = true},
      [this, key = Select_Item_MyItemKey] {
        if (CommonScr::CancelTuning(key)) Set_ItemWindows(false, key);
      });
}
