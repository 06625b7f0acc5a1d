// Tuning of the chosen thing: its start, its end at once or after its time, and giving it up.
#include "rules/tuning.hpp"

#include "bag/ui_my_bag.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "kit/countdown.hpp"
#include "kit/offer.hpp"
#include "kit/price_tag.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rules/costs.hpp"
#include "rules/item_names.hpp"
#include "rules/jobs.hpp"
#include "upgrades/ui_turing_view.hpp"

namespace {

using CommonScr::Get_Language_Data;

}  // namespace

// In place of the other buttons while it runs, and until it is collected.
void UI_MyBag::ShowTuning() {
  const auto left = [this] {
    const Struct_MyItemData* item = Chosen();
    return item ? CommonScr::SecondsLeft(item->Turingdata) : 0;
  };
  const auto show_price = [this] {
    const int price = CommonScr::Get_TuringNowDia(ItemInfoWindows_MyItem_Key);
    Part<PriceTag>("Info/Btn/Turing/Btn_Complete/Cost").Show({PriceType::Dia, price});
  };
  ShowOnly(Part("Info/Btn"), left() > 0 ? "Turing" : "TuringDone");
  show_price();
  Part<Countdown>("Info/Btn/Turing/Time")
      .To(
          left, [this] { Set_UI_ItemInfo(ItemInfoWindows_MyItem_Key); }, show_price);
}

void UI_MyBag::Btn_Turing() {
  const Struct_MyItemData* item = Chosen();
  if (!item) return;
  if (item->TuringLevel >= CommonScr::highest_tuning) return Say(5143);
  if (item->UseFlg == 1) return Say(MyBag_Mode == MyBagMode::Rod ? 5120 : 5251);
  if (CommonScr::FreeTuningSlot() == 0) return Say(5356);
  const auto offer = [key = item->Key] {
    const float seconds = CommonScr::Get_ProductionTime(key);
    return Offer{.text = CommonScr::Get_MyItemName(key) + "[-]\r\n" + Get_Language_Data(5126) +
                         " : " + CommonScr::Get_ProductionTimeText(seconds),
                 .prices = {{PriceType::Gold, CommonScr::Get_TuringGold(key)}},
                 .yes = 5124,
                 .no = 5086};
  };
  Buy("Question", offer, [this, key = item->Key] {
    constexpr int begins = 17;
    if (!CommonScr::StartTuning(key)) return false;
    PlaySound(begins);
    Set_MyBagMode(MyBag_Mode, false, key);
    return true;
  });
}

void UI_MyBag::Btn_Complete() {
  const auto offer = [key = ItemInfoWindows_MyItem_Key] {
    return Offer{.text = Get_Language_Data(5128),
                 .prices = {{PriceType::Dia, CommonScr::Get_TuringNowDia(key)}}};
  };
  Buy("Question", offer, [this, key = ItemInfoWindows_MyItem_Key] {
    return CommonScr::FinishTuning(key) && ShowTuned(key);
  });
}

void UI_MyBag::Btn_TuringComplete() {
  const int key = ItemInfoWindows_MyItem_Key;
  if (CommonScr::CollectTuning(key)) ShowTuned(key);
}

bool UI_MyBag::ShowTuned(int key) {
  constexpr int done = 33;
  PlaySound(done);
  Set_MyBagMode(MyBag_Mode, false, key);
  Part<UI_TuringView>("UI_TuringView").OpenWindows(true, key);
  return true;
}

void UI_MyBag::Btn_TuringCencal() {
  Ask("Question", {.text = Get_Language_Data(5127)}, &UI_MyBag::TuringCencal);
}

void UI_MyBag::TuringCencal() {
  const int key = ItemInfoWindows_MyItem_Key;
  if (CommonScr::CancelTuning(key)) Set_MyBagMode(MyBag_Mode, false, key);
}
