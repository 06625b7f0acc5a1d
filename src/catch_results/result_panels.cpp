// The panels beside the photo and below it.
#include "catch_results/catch_worth.hpp"
#include "catch_results/result_select_windows.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "cloud_web/web_data.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/stage_time_manager.hpp"
#include "kit/labels.hpp"
#include "kit/player_level.hpp"
#include "kit/sound_manger.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/bag.hpp"
#include "rules/item_names.hpp"
#include "rules/mail.hpp"
#include "rules/play_kind.hpp"
#include "rules/rod_sets.hpp"

namespace {

constexpr float faint = 0.4f;

// A thing of the bag: its icon and how far it is tuned.
void ShowThing(Object& slot, int bag_key) {
  const auto* item = DataTable::instance->MyItemData.Find(bag_key);
  slot.Show(item);
  if (!item) return;
  slot.Part<Sprite>("ItemIcon").SetPicture(CommonScr::Get_ItemIconString(item->ItemKey));
  CommonScr::SetTuningBar(slot.Part("TuringGrade"), item->TuringLevel);
}

}  // namespace

// A count goes in ten steps; what is less would stay at 0 for a while.
void UI_ResultWindows::CountUp(const char* label, int amount, float seconds) {
  constexpr int steps = 10;
  CommonScr::CountNumbering(Part<Label>(label), seconds, amount < steps ? amount : 0, amount);
}

float UI_ResultWindows::ShowEarnings() {
  const int percent = CommonScr::Get_UserFishEventID();
  Pay(PriceType::Gold, Share(CatchWorth::LandingGold(Fish_Data, percent)));
  Part("Info").Show();
  Fish_Data.Exp += CatchWorth::HolderPart(static_cast<float>(Fish_Data.Exp), percent);
  CountUp("Info/Exp/Count", Fish_Data.Exp, 0.7f);
  ShowBonuses(
      Part("Info/Exp"), FishBoosterType::AddExp,
      {Fish_Data.BoosterExp, Fish_Data.SetExp, Fish_Data.PremiumExp, Fish_Data.ChPropretyExp});
  const int gold = static_cast<int>(Fish_Data.LandingRewardGold) +
                   CatchWorth::HolderPart(Fish_Data.LandingRewardGold, percent);
  CountUp("Info/Gold/Count", gold, 0.7f);
  ShowBonuses(Part("Info/Gold"), FishBoosterType::AddGold,
              {Fish_Data.BoosterRewardGold, Fish_Data.SetGold, Fish_Data.PremiumGold,
               Fish_Data.ChPropretyGold});
  Set_LevelWindows();
  ShowBoostersUsed();
  ShowDayEvent();
  return 0;
}

void UI_ResultWindows::Set_LevelWindows() {
  const int level = DataTable::instance->MyProfileData.Level;
  Write("Info/Level/Count", "Lv" + std::to_string(level));
  ShowExperience(Part<Bar>("Info/Level/Bar"), Part("Info/Level/ExpText"));
}

// The bar runs to what the catch has added; to its end, if that was a level.
Routine UI_ResultWindows::IEnum_FillBar(float f_From) {
  constexpr float seconds = 0.6f;
  Bar& bar = Part<Bar>("Info/Level/Bar");
  const float to = LevelUpFlg ? 1 : bar.Value();
  for (float part = 0; part < 1; part += TheEngine().time.real_delta / seconds) {
    bar.SetValue(f_From + (to - f_From) * part);
    co_await NextFrame();
  }
  bar.SetValue(to);
}

void UI_ResultWindows::ShowBonuses(Object& earning, FishBoosterType booster,
                                   std::array<float, 4> amounts) {
  constexpr const char* names[] = {"Booster", "Set", "Premium", "ChProperty"};
  for (size_t i = 0; i < amounts.size(); i++) {
    Object& bonus = earning.Part(names[i]);
    bonus.SetAlpha(amounts[i] > 0 ? 1 : faint);
    CommonScr::SetText(bonus.Part("Count"),
                       amounts[i] > 0 ? "+" + Text::Grouped(amounts[i], 0) : "0");
  }
  const std::string icon = CommonScr::Get_UserItemBoosterIconName(booster);
  if (!icon.empty()) earning.Part<Sprite>("Booster/Icon").SetPicture(icon);
}

void UI_ResultWindows::ShowBoostersUsed() {
  constexpr float step = 50;
  const FishingMain& fishing = *The<FishingMain>();
  float at = 0;
  for (int number = 1; FishBoosterType kind : CommonScr::booster_order) {
    Object& icon = Part("Info/Boosters").Part(std::to_string(number++));
    icon.Show(fishing.WasSpent(kind) && !fishing.TutorialGameFlg);
    if (!icon.Shown()) continue;
    icon.Get<Sprite>()->SetPicture(CommonScr::Get_UserItemBoosterIconName(kind));
    icon.SetPosition({at, 0, 0});
    at += step;
  }
}

void UI_ResultWindows::ShowDayEvent() {
  const DayEvent event = CommonScr::Get_EventType();
  const std::string factor = std::to_string(CommonScr::Get_EventValum(event));
  Part("Info/Gold/Event").Show(event == DayEvent::Gold);
  Part("Info/Exp/Event").Show(event == DayEvent::Exp);
  Write("Info/Gold/Event/Text", CommonScr::Get_Language_Data(5933, factor));
  Write("Info/Exp/Event/Text", CommonScr::Get_Language_Data(5934, factor));
}

float UI_ResultWindows::ShowButtons() {
  Part("Buttons").Show();
  WakeChoices(!SetWindowsWaitFlg);
  const bool challenge = CommonScr::Get_ChallengeFlg();
  const bool no_pond = challenge || CommonScr::Get_RallyStageFlg();
  Part("Buttons/BtnPond").Show(!no_pond);
  Part("Buttons/Notice").Show(no_pond);
  Write("Buttons/Notice/Text", challenge ? 5967 : 5214);
  return 0;
}

void UI_ResultWindows::WakeChoices(bool awake) {
  Part("Buttons").SetAlpha(awake ? 1 : 0.5f);
  for (const char* choice : {"BtnSell", "BtnLife", "BtnPond"})
    Part("Buttons").Part<Button>(choice).Enable(awake);
}

void UI_ResultWindows::Set_ItemWindows() {
  Part("Items").Show();
  const bool was_full = EnergyCount >= EnergyMaxCount;
  if (DataTable::instance->MyMailBox.Count() < CommonScr::MailBoxMaxCount)
    EnergyCount =
        The<UI_AutoPlay>()->Get_GoldEcoSum50() ? 1 : std::min(EnergyCount + 1, EnergyMaxCount);
  if (DefineData::instance->DebugCardGame) EnergyCount = EnergyMaxCount;
  energy_.Stop();
  StartRoutine(energy_, IEnumEnergyBar(was_full));
}

void UI_ResultWindows::LightBars(int count) {
  constexpr float dim = 0.2f;
  for (int bar = 1; bar <= EnergyMaxCount; bar++) {
    Object& one = Part("Items/Bars").Part("Bar" + std::to_string(bar));
    one.SetScale(1);
    one.SetAlpha(bar <= count ? 1 : dim);
  }
}

Routine UI_ResultWindows::IEnumEnergyBar(bool f_CompleteFlg) {
  constexpr int filled = 9, opened = 80;
  OpenItemBox(false);
  LightBars(f_CompleteFlg ? EnergyMaxCount : EnergyCount - 1);
  if (!f_CompleteFlg && EnergyCount > 0) {
    co_await Seconds(1);
    LightBars(EnergyCount);
    Object& bar = Part("Items/Bars").Part("Bar" + std::to_string(EnergyCount));
    TheEngine().tweens.Scale(bar, 1.3f, 0.2f);
    PlaySound(filled);
    co_await Seconds(0.3f);
    bar.SetScale(1);
  }
  if (EnergyCount < EnergyMaxCount) co_return;
  co_await Seconds(0.2f);
  OpenItemBox(true);
  PlaySound(opened);
}

void UI_ResultWindows::OpenItemBox(bool f_Flg) {
  Part("Items/Open").Show(f_Flg);
  Part("Items/Closed").Show(!f_Flg);
  Write("Items/Name", (f_Flg ? "[61FB17]" : "[FFFFFF]") + CommonScr::Get_Language_Data(5300));
}

void UI_ResultWindows::Btn_Item() {
  if (BigFishFlg || !Part("Items/Open").Shown()) return;
  EnergyCount = 0;
  OpenItemBox(false);
  LightBars(0);
  The<ResultSelectWindows>()->OpenWindows(true);
}

void UI_ResultWindows::Set_BuringWindows(bool f_Flg) {
  constexpr std::pair<const char*, FishBuringType> kinds[] = {
      {"Exp", FishBuringType::Exp}, {"Gold", FishBuringType::Gold}, {"Eco", FishBuringType::Eco}};
  Part("Burning").Show(f_Flg);
  for (auto [name, kind] : kinds) {
    Object& item = Part("Burning").Part(name);
    item.SetScale(CommonScr::Get_UserItemBuring(kind) > 0 ? 1 : 0);
    CommonScr::SetText(item.Part("Label"), "x" + Text::Plain(CommonScr::BurningFactor(kind)));
  }
}

void UI_ResultWindows::Set_MyItemWindows(bool f_Flg) {
  Part("Gear").Show(f_Flg);
  const int place = The<FishingMain>()->BobPoint_Index;
  const auto* found = DataTable::instance->MySetItemData.Find(place);
  if (!f_Flg || !found) return;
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
    int key = *CommonScr::SlotOf(set, type);
    // What was used up on the way gives way to what the player uses now.
    if (type != FishItemType::Rod && !DataTable::instance->MyItemData.Holds(key))
      key = CommonScr::Get_PorpesMyItemKey(type);
    ShowThing(Part("Gear").Part(name), key);
  }
}

void UI_ResultWindows::Set_MyCostumeItem(bool f_Flg) {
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
    any = any || DataTable::instance->MyItemData.Holds(worn);
    ShowThing(Part("Costumes").Part("Slot" + std::to_string(++number)), worn);
  }
  Part("Costumes").Show(f_Flg && any);
}
