// The panels beside the photo and below it.
#include "catch_results/catch_earnings.hpp"
#include "catch_results/result_select_windows.hpp"
#include "catch_results/treasure_box.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "fishing_scene/stage_time_manager.hpp"
#include "kit/labels.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/bag.hpp"
#include "rules/counters.hpp"
#include "rules/item_names.hpp"
#include "rules/play_kind.hpp"
#include "rules/rod_sets.hpp"

namespace {

// A thing of the bag: its icon and how far it is tuned.
void ShowThing(Object& slot, int bag_key) {
  // A key that the bag does not hold gives null, which hides the slot and leaves its old picture
  // untouched.
  const auto* item = Data().MyItemData.Find(bag_key);
  slot.Show(item);
  if (!item) return;
  slot.Part<Sprite>("ItemIcon").SetPicture(CommonScr::Get_ItemIconString(item->ItemKey));
  CommonScr::SetTuningBar(slot.Part("TuringGrade"), item->TuringLevel);
}

}  // namespace

float UI_ResultWindows::ShowEarnings() {
  CommonScr::TellEarned({PriceType::Gold, gains.landing_gold});
  Part<CatchEarnings>("Info").Show(Fish_Data, gains.landing_gold, gains.terms);
  return 0;
}

float UI_ResultWindows::ShowButtons() {
  Part("Buttons").Show();
  // Both labels show the amount after Share, with its digits grouped. BtnPond is left out, as it
  // has no such label here.
  for (auto [button, choice] :
       {std::pair{"BtnSell", CatchChoice::Sell}, {"BtnLife", CatchChoice::Release}})
    CommonScr::SetText(Part("Buttons").Part(button).Part("Worth"),
                       Text::Grouped(int64_t{Share(Worth(choice))}));
  // A factor of 1 is no event, so the tag appears from 2 on.
  Part("Buttons/BtnSell/Event").Show(gains.terms.gold_times > 1);
  Write("Buttons/BtnSell/Event/Text",
        CommonScr::Get_Language_Data(5933, std::to_string(gains.terms.gold_times)));
  // While SetWindowsWaitFlg is set the buttons are visible but asleep; WakeChoices(true) has to
  // follow before the player can choose.
  WakeChoices(!SetWindowsWaitFlg);
  const bool challenge = CommonScr::Get_ChallengeFlg();
  // In a challenge or a rally stage a notice takes the place of the pond button. If both hold, the
  // challenge's text is the one shown.
  const bool no_pond = challenge || CommonScr::Get_RallyStageFlg();
  Part("Buttons/BtnPond").Show(!no_pond);
  Part("Buttons/Notice").Show(no_pond);
  Write("Buttons/Notice/Text", challenge ? 5967 : 5214);
  return 0;
}

void UI_ResultWindows::WakeChoices(bool awake) {
  // Dimming and disabling go together, so that a button that looks half faded does not react
  // either.
  Part("Buttons").SetAlpha(awake ? 1 : 0.5f);
  for (const char* choice : {"BtnSell", "BtnLife", "BtnPond"})
    Part("Buttons").Part<Button>(choice).Enable(awake);
}

void UI_ResultWindows::Btn_Item() {
  // The card game opens for a catch that is not a big fish, and only when the treasure box is
  // empty.
  if (!BigFishFlg && Part<TreasureBox>("Items").Empty())
    The<ResultSelectWindows>()->OpenWindows(true);
}

void UI_ResultWindows::Set_BuringWindows(bool f_Flg) {
  constexpr std::pair<const char*, FishBuringType> kinds[] = {
      {"Exp", FishBuringType::Exp}, {"Gold", FishBuringType::Gold}, {"Eco", FishBuringType::Eco}};
  Part("Burning").Show(f_Flg);
  for (auto [name, kind] : kinds) {
    Object& item = Part("Burning").Part(name);
    // The three items stay in place and are scaled to 0 or 1, depending on whether this catch has
    // a count above 0 for the kind. The label is written in both cases.
    item.SetScale(Fish_Data.Burning[static_cast<int>(kind)] > 0 ? 1 : 0);
    CommonScr::SetText(item.Part("Label"), "x" + Text::Plain(CommonScr::BurningFactor(kind)));
  }
}

void UI_ResultWindows::Set_MyItemWindows(bool f_Flg) {
  Part("Gear").Show(f_Flg);
  const int place = The<FishingPlay>()->BobPoint_Index;
  const auto* found = Data().MySetItemData.Find(place);
  // Without a set for this place the panel is still shown or hidden as asked, but its slots keep
  // what they had.
  if (!f_Flg || !found) return;
  // SlotOf is given a copy, so looking up the slots leaves the saved set alone.
  Struct_MySetItemData set = *found;
  const bool day = The<StageTimeManager>()->Get_GameTimeMode() == Enum_TimeState::Day;
  const std::pair<const char*, FishItemType> slots[] = {
      {"Rod", FishItemType::Rod},
      {"Bait", FishItemType::Bait},
      {"Bob", FishItemType::Bob},
      {"Line", FishItemType::Line},
      {"Hook", FishItemType::Hook},
      {"Kemi", day ? FishItemType::KemiDay : FishItemType::KemiNight}};
  for (auto [name, type] : slots) {
    // A rod that is no longer in the bag is not replaced: its key goes on to ShowThing, which
    // hides the slot.
    int key = *CommonScr::SlotOf(set, type);
    // What was used up on the way gives way to what the player uses now.
    if (type != FishItemType::Rod && !Data().MyItemData.Holds(key))
      key = CommonScr::Get_PorpesMyItemKey(type);
    ShowThing(Part("Gear").Part(name), key);
  }
}

void UI_ResultWindows::Set_MyCostumeItem(bool f_Flg) {
  // The order is tied to the scene: Cap fills Slot1, Sunglasses Slot2, and so on to Slot11. Moving
  // a line here moves the picture to another slot.
  constexpr CostumeType kinds[] = {CostumeType::Cap,
                                   CostumeType::Sunglasses,
                                   CostumeType::Scarf,
                                   CostumeType::Gloves,
                                   CostumeType::Top,
                                   CostumeType::Vest,
                                   CostumeType::Pants,
                                   CostumeType::Shoes,
                                   CostumeType::Chair_Attack,
                                   CostumeType::Parasol_CriticalDmg,
                                   CostumeType::Pedestal_BigFishProb};
  int number = 0;
  bool any = false;
  for (CostumeType kind : kinds) {
    const int worn = CommonScr::Get_CostumeMyItemKey(kind);
    // One thing found in the bag is enough to show the panel; the slots of kinds that are not worn
    // are hidden one by one.
    any = any || Data().MyItemData.Holds(worn);
    ShowThing(Part("Costumes").Part("Slot" + std::to_string(++number)), worn);
  }
  // The slots are filled even when f_Flg is false; this line alone decides whether the panel is
  // seen.
  Part("Costumes").Show(f_Flg && any);
}
