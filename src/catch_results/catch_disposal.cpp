// What the player does with the fish.
#include "catch_results/catch_worth.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "cloud_web/web_data.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/frame.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "kit/labels.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rules/bag.hpp"
#include "rules/bag_trade.hpp"
#include "rules/costs.hpp"
#include "rules/fish.hpp"
#include "rules/item_buy.hpp"
#include "rules/news.hpp"
#include "rules/play_kind.hpp"
#include "rules/ponds.hpp"
#include "shops/not_enough.hpp"

namespace {

enum Choice { sell = 1, release = 2, keep = 3 };

constexpr float bonus_column = 260, bonus_row = 40;

std::string Added(int amount) {
  return "+" + Text::Grouped(int64_t(amount));
}

Struct_MyPond& Pond() {
  return DataTable::instance->MyPondData.At(SaveData::instance->LocalMapIndex);
}

// Each further place costs more.
int PriceOfPlace(const Struct_MyPond& pond) {
  const DataTable& data = *DataTable::instance;
  const Struct_S_T_PlayInfo& info = data.S_T_PlayInfo_Data;
  return info.Pond_Dia + info.Pond_Dia_Expension * (pond.MaxCount - data.Pond_DefCount);
}

int FreePlace(const Struct_MyPond& pond) {
  for (int place = 1; place <= pond.Fish.Count(); place++)
    if (pond.Fish[place].Key <= 0) return place;
  return 0;
}

int FishIn(const Struct_MyPond& pond) {
  return static_cast<int>(
      std::ranges::count_if(pond.Fish, [](const PondFish& fish) { return fish.Key > 0; }));
}

}  // namespace

int UI_ResultWindows::Share(int amount) const {
  return CatchWorth::Share(amount, The<UI_AutoPlay>()->Get_GoldEcoSum50());
}

void UI_ResultWindows::Pay(PriceType currency, int amount) {
  CommonScr::Item_Buy(currency, 0, amount, false, true);
}

void UI_ResultWindows::Btn_Sell() {
  if (!SetWindowsWaitFlg) OpenPopupWindows4(true, sell);
}

void UI_ResultWindows::Btn_Life() {
  if (SetWindowsWaitFlg) return;
  if (Fish_Data.EventFish) {
    if (The<UI_AutoPlay>()->Get_AutoFlg()) return Btn_Sell();
    return Refuse(5804);
  }
  if (CommonScr::IsForbiddenFish(Fish_Data.FishKey)) return Refuse(5261);
  OpenPopupWindows4(true, release);
}

void UI_ResultWindows::Btn_Pond() {
  if (SetWindowsWaitFlg) return;
  const SaveData& place = *SaveData::instance;
  if (Fish_Data.EventFish || CommonScr::Get_ChallengeFlg()) return Refuse(5802);
  if (place.LocalMapIndex <= 3 && place.PointMapIndex == 5) return Refuse(5832);
  if (CommonScr::Get_RaidStageFlg()) return Refuse(5816);
  if (CommonScr::IsForbiddenFish(Fish_Data.FishKey)) return Refuse(5261);
  if (!CommonScr::Get_RallyStageFlg()) OpenPopupWindows4(true, keep);
}

void UI_ResultWindows::OpenPopupWindows4(bool f_Flg, int f_Type) {
  Set_ResultFishObjView(!f_Flg);
  if (f_Flg) {
    SellType = f_Type;
    ShowQuestion();
  }
  OpenPanel(Part("Question"), f_Flg);
}

void UI_ResultWindows::ShowQuestion() {
  constexpr int questions[] = {0, 5231, 5232, 5285}, diamonds = 18;
  Write("Question/Frame/Desc", "[FBF300]" + CommonScr::Get_Language_Data(Fish_Data.NameId) + "[-]" +
                                   CommonScr::Get_Language_Data(questions[SellType]));
  Part("Question/Frame/Bonuses").EachChild([](Object& bonus) { bonus.Hide(); });
  bonuses_shown_ = 0;
  Part("Question/Frame/Res").Show(SellType != keep);
  if (SellType == sell) ShowSale();
  if (SellType == release) ShowRelease();
  const bool big_hit = Fish_Data.BigHitFlg == 1;
  Part("Question/Frame/BigHit").Show(big_hit);
  if (big_hit) {
    PlaySound(diamonds);
    Write("Question/Frame/BigHit/Count", "x " + Text::Grouped(int64_t(Fish_Data.BigHitDia)));
  }
  FitQuestion();
}

// The box is as high as what it shows.
void UI_ResultWindows::FitQuestion() {
  constexpr float width = 560, margin = 24, gap = 12;
  constexpr std::pair<const char*, float> rows[] = {
      {"Desc", 76}, {"Res", 84}, {"Bonuses", 0}, {"BigHit", 56}, {"Btn_Yes", 72}};
  Object& frame = Part("Question/Frame");
  const auto height = [&](const char* name, float high) {
    if (high == 0) high = bonus_row * static_cast<float>((bonuses_shown_ + 1) / 2);
    return frame.Part(name).Shown() && high > 0 ? high + gap : 0;
  };
  float all = 2 * margin - gap;
  for (auto [name, high] : rows) all += height(name, high);
  ResizeFrame(frame, {width, all});
  float top = all / 2 - margin;
  for (auto [name, high] : rows) {
    const float room = height(name, high);
    const bool several = high == 0;  // they begin with the first
    const float x = several ? -bonus_column / 2 : std::string_view(name) == "Btn_Yes" ? 132 : 0;
    frame.Part(name).SetPosition({x, top - (several ? bonus_row : room - gap) / 2, 0});
    top -= room;
  }
  frame.Part("Btn_No").SetPosition({-132, frame.Part("Btn_Yes").Position().y, 0});
}

// What the record and the event add stands beside the amount, which holds all else.
void UI_ResultWindows::ShowSale() {
  ShowPrice("Icon_Gold", Fish_Data.SellMoney);
  const int percent = CommonScr::Get_UserFishEventID();
  const int without = CatchWorth::SaleGold(Fish_Data, 0);
  if (const int place = CatchWorth::HolderPlace(percent)) {
    constexpr int texts[] = {0, 5677, 5827, 5829};
    ShowPart("Holder", CommonScr::Get_Language_Data(texts[place]),
             Added(CatchWorth::SaleGold(Fish_Data, percent) - without));
    Part<Sprite>("Question/Frame/Bonuses/Holder/Icon").SetPicture("Rank_" + std::to_string(place));
  }
  if (CommonScr::Get_EventType() == DayEvent::Gold)
    ShowPart("Event",
             std::to_string(CommonScr::Get_EventValum(DayEvent::Gold)) + "x" +
                 CommonScr::Get_Language_Data(5016),
             Added(without - Fish_Data.SellMoney));
  ShowPremium(EnumPremiar::ResultSellGold);
  ShowPart("Property", CommonScr::Get_Language_Data(5882), Added(Fish_Data.ChPropertySellMoney));
  ShowBurning(FishBuringType::Gold, "GoldUp");
}

void UI_ResultWindows::ShowRelease() {
  ShowPrice("Icon_Eco", Fish_Data.LifeMoney);
  ShowPremium(EnumPremiar::ResultSellEco);
  ShowPart("Property", CommonScr::Get_Language_Data(5882), Added(Fish_Data.ChPropretyLifeMoney));
  ShowBurning(FishBuringType::Eco, "EcoUp");
}

void UI_ResultWindows::ShowPrice(const char* icon, int amount) {
  Part<Sprite>("Question/Frame/Res/Icon").SetPicture(icon);
  Write("Question/Frame/Res/Count", "x " + Text::Grouped(int64_t(amount)));
}

// One cell after the other, in two columns.
void UI_ResultWindows::ShowPart(const char* name, const std::string& text,
                                const std::string& amount) {
  Object& bonus = Part("Question/Frame/Bonuses").Part(name);
  bonus.Show();
  bonus.SetPosition({bonus_column * static_cast<float>(bonuses_shown_ % 2),
                     -bonus_row * static_cast<float>(bonuses_shown_ / 2), 0});
  bonuses_shown_++;
  CommonScr::SetText(bonus.Part("Text"), text);
  CommonScr::SetText(bonus.Part("Count"), amount);
}

void UI_ResultWindows::ShowPremium(EnumPremiar kind) {
  const float percent = CommonScr::Get_PermiarValum(kind);
  if (percent > 0)
    ShowPart("Premium", Text::Plain(percent) + "%" + CommonScr::Get_Language_Data(5624), "");
}

void UI_ResultWindows::ShowBurning(FishBuringType kind, const char* icon) {
  if (CommonScr::Get_UserItemBuring(kind) <= 0) return;
  ShowPart("Burning", "x" + Text::Plain(CommonScr::BurningFactor(kind)), "");
  Part<Sprite>("Question/Frame/Bonuses/Burning/Icon").SetPicture(icon);
}

void UI_ResultWindows::Btn_OpenPopupWindows4_No() {
  OpenPopupWindows4(false, 0);
}

void UI_ResultWindows::Btn_OpenPopupWindows4_Yes() {
  if (!Part("Question").Shown()) return;  // one fish is paid once
  OpenPopupWindows4(false, 0);
  if (SellType == keep) return Btn_Pupop6_Yes();
  if (SellType == release) The<FishingMain>()->Check_BuringItem(true);
  const int worth = SellType == sell
                        ? CatchWorth::SaleGold(Fish_Data, CommonScr::Get_UserFishEventID())
                        : Fish_Data.LifeMoney;
  const int amount = Share(worth);
  Pay(SellType == sell ? PriceType::Gold : PriceType::Eco, amount);
  CountForMissions(SellType == sell ? Deed::Sold : Deed::Released);
  gold_paid_ = SellType == sell ? amount : 0;
  eco_worth_ = SellType == release ? worth : 0;
  GoOn();
}

void UI_ResultWindows::GoOn() {
  if (Fish_Data.BigHitFlg == 1) Pay(PriceType::Dia, Fish_Data.BigHitDia);
  OpenWindows(false, true);
  News::instance->game_changed.Tell();
}

void UI_ResultWindows::Tell(const Question& question, void (UI_ResultWindows::*yes)()) {
  Set_ResultFishObjView(false);
  Ask("Notice", question, yes, &UI_ResultWindows::ShowFishAgain);
}

void UI_ResultWindows::ShowFishAgain() {
  Set_ResultFishObjView(true);
}

void UI_ResultWindows::Refuse(int text) {
  Tell(Notice(CommonScr::Get_Language_Data(text)), &UI_ResultWindows::ShowFishAgain);
}

void UI_ResultWindows::Btn_Pupop6_Yes() {
  constexpr int splash = 62;
  const Struct_MyPond& pond = Pond();
  if (FishIn(pond) >= DataTable::instance->Pond_ExpansionMaxCount) return Refuse(5277);
  if (FishIn(pond) >= pond.MaxCount)
    return Tell({.text = CommonScr::Get_Language_Data(5169),
                 .currency = PriceType::Dia,
                 .price = PriceOfPlace(pond)},
                &UI_ResultWindows::Btn_PondFullOK);
  PlaySound(splash);
  PutIntoPond();
}

void UI_ResultWindows::Btn_PondFullOK() {
  DataTable& data = *DataTable::instance;
  Struct_MyPond& pond = Pond();
  const int price = PriceOfPlace(pond);
  if (pond.MaxCount >= data.Pond_ExpansionMaxCount) return Refuse(5168);
  if (CommonScr::Held(PriceType::Dia) < price)
    return Tell(NotEnough(PriceType::Dia), &UI_ResultWindows::OpenShop);
  Pay(PriceType::Dia, -price);
  pond.MaxCount++;
  data.Save_MyPond_Data();
  PutIntoPond();
}

void UI_ResultWindows::OpenShop() {
  ShowFishAgain();
  OpenCoinShop(PriceType::Dia);
}

void UI_ResultWindows::PutIntoPond() {
  const int place = FreePlace(Pond());
  if (place == 0) return Refuse(5277);
  CommonScr::Set_Pond_Data(SaveData::instance->LocalMapIndex, place, Fish_Data.FishKey,
                           Fish_Data.FishSize, Fish_Data.FishGrade);
  CommonScr::Item_Buy(PriceType::Gold, 0, static_cast<int>(Fish_Data.LandingRewardGold), false,
                      false);
  CountForMissions(Deed::KeptInPond);
  GoOn();
}
