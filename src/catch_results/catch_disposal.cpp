// What the player does with the fish.
#include "catch_results/catch_question.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "kit/not_enough.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rules/catch_worth.hpp"
#include "rules/fish.hpp"
#include "rules/item_buy.hpp"
#include "rules/missions.hpp"
#include "rules/news.hpp"
#include "rules/play_kind.hpp"
#include "rules/ponds.hpp"

namespace {

const Struct_MyPond& Pond() {
  return Data().MyPondData.At(SaveData::instance->LocalMapIndex);
}

}  // namespace

int UI_ResultWindows::Share(int amount) const {
  return CatchWorth::Share(amount, gains.terms.half);
}

// The whole worth, before Share. Any choice but Sell, Keep included, gives LifeMoney.
int UI_ResultWindows::Worth(CatchChoice choice) const {
  return choice == CatchChoice::Sell
             ? CatchWorth::SaleGold(Fish_Data, gains.terms.holder_percent, gains.terms.gold_times)
             : Fish_Data.LifeMoney;
}

void UI_ResultWindows::Pay(PriceType currency, int amount) {
  CommonScr::Item_Buy(currency, 0, amount, false, true);
}

void UI_ResultWindows::Btn_Sell() {
  if (!SetWindowsWaitFlg) OpenPopupWindows4(true, CatchChoice::Sell);
}

void UI_ResultWindows::Btn_Life() {
  if (SetWindowsWaitFlg) return;
  if (Fish_Data.EventFish) {
    // While the automatic play is on, a fish of an event goes to the sale question instead of a
    // notice that would need an answer.
    if (The<UI_AutoPlay>()->Get_AutoFlg()) return Btn_Sell();
    return Refuse(5804);
  }
  if (CommonScr::IsForbiddenFish(Fish_Data.FishKey)) return Refuse(5261);
  OpenPopupWindows4(true, CatchChoice::Release);
}

void UI_ResultWindows::Btn_Pond() {
  if (SetWindowsWaitFlg) return;
  const SaveData& place = *SaveData::instance;
  // The first rule that fits decides which notice appears, so the order of these tests matters. A
  // rally, tested last, stops without a notice.
  if (Fish_Data.EventFish || CommonScr::Get_ChallengeFlg()) return Refuse(5802);
  if (place.LocalMapIndex <= 3 && place.PointMapIndex == 5) return Refuse(5832);
  if (CommonScr::Get_RaidStageFlg()) return Refuse(5816);
  if (CommonScr::IsForbiddenFish(Fish_Data.FishKey)) return Refuse(5261);
  if (!CommonScr::Get_RallyStageFlg()) OpenPopupWindows4(true, CatchChoice::Keep);
}

void UI_ResultWindows::OpenPopupWindows4(bool f_Flg, CatchChoice f_Type) {
  // The fish is hidden for as long as the question is up. On closing, the type is not used.
  Set_ResultFishObjView(!f_Flg);
  auto& question = Part<CatchQuestion>("Question");
  if (f_Flg)
    question.OpenFor(Fish_Data, f_Type, Share(Worth(f_Type)), gains.terms);
  else
    question.OpenWindows(false);
}

void UI_ResultWindows::Btn_OpenPopupWindows4_No() {
  OpenPopupWindows4(false, CatchChoice::None);
}

void UI_ResultWindows::Btn_OpenPopupWindows4_Yes() {
  const auto& question = Part<CatchQuestion>("Question");
  if (!question.OpenFlg) return;  // one fish is paid once
  // Closes before anything is paid, so a second tap ends at the test above. The question's choice
  // is still read afterwards and has to outlast the closing.
  OpenPopupWindows4(false, CatchChoice::None);
  if (question.Choice() == CatchChoice::Keep) return Btn_Pupop6_Yes();
  const bool sold = question.Choice() == CatchChoice::Sell;
  if (!sold) The<FishingMain>()->Check_BuringItem(true);
  const int worth = Worth(question.Choice());
  const int amount = Share(worth);
  Pay(sold ? PriceType::Gold : PriceType::Eco, amount);
  CountForMissions(sold ? Deed::Sold : Deed::Released);
  // The two are kept differently: gold as paid, eco as the whole worth. Where Share makes 50 of
  // 100, a sale leaves 50 in gold_paid_, while a release pays 50 and leaves 100 in eco_worth_.
  gold_paid_ = sold ? amount : 0;
  eco_worth_ = sold ? 0 : worth;
  GoOn();
}

// The common end for a fish sold, released or kept. The big hit's Dia is paid here, without Share.
void UI_ResultWindows::GoOn() {
  if (Fish_Data.BigHitFlg == 1) Pay(PriceType::Dia, Fish_Data.BigHitDia);
  OpenWindows(false);
  News::instance->game_changed.Tell();
}

// Hides the fish, and only the refusal brings it back by itself. A handler for yes must show it
// again, as OpenShop does, or go on to something that settles the view.
void UI_ResultWindows::Tell(const Question& question, void (UI_ResultWindows::*yes)()) {
  Set_ResultFishObjView(false);
  Ask("Notice", question, yes, &UI_ResultWindows::ShowFishAgain);
}

void UI_ResultWindows::ShowFishAgain() {
  Set_ResultFishObjView(true);
}

void UI_ResultWindows::Refuse(int text) {
  Tell(Notice(text), &UI_ResultWindows::ShowFishAgain);
}

void UI_ResultWindows::Btn_Pupop6_Yes() {
  constexpr int splash = 62;
  const Struct_MyPond& pond = Pond();
  // Without a free place the fish is refused outright. Only after that does a full pond lead to
  // the offer of another place at a price.
  if (CommonScr::FreePlace(pond) == 0) return Refuse(5277);
  if (CommonScr::IsFull(pond))
    return Tell({.text = CommonScr::Get_Language_Data(5169),
                 .prices = {CommonScr::PriceOfPlace(pond)},
                 .costs = true},
                &UI_ResultWindows::Btn_PondFullOK);
  PlaySound(splash);
  PutIntoPond();
}

void UI_ResultWindows::Btn_PondFullOK() {
  const int area = SaveData::instance->LocalMapIndex;
  // The price is worked out anew from the pond as it is now, not taken from the question.
  const Price price = CommonScr::PriceOfPlace(Pond());
  if (CommonScr::HasAllPlaces(Pond())) return Refuse(5168);
  if (CommonScr::PayFor({price}, [area] { return CommonScr::AddPlace(area); }))
    PutIntoPond();
  else
    Tell(NotEnough(price.currency), &UI_ResultWindows::OpenShop);
}

void UI_ResultWindows::OpenShop() {
  ShowFishAgain();
  OpenShopFor(PriceType::Dia);
}

void UI_ResultWindows::PutIntoPond() {
  // Looked up again, because a place may just have been added by Btn_PondFullOK. With 0 it returns
  // before the pond or the gold is touched.
  const int place = CommonScr::FreePlace(Pond());
  if (place == 0) return Refuse(5277);
  CommonScr::Set_Pond_Data(SaveData::instance->LocalMapIndex, place, Fish_Data.FishKey,
                           Fish_Data.FishSize, Fish_Data.FishGrade);
  CommonScr::Item_Buy(PriceType::Gold, 0, static_cast<int>(Fish_Data.LandingRewardGold), false,
                      false);
  CountForMissions(Deed::KeptInPond);
  GoOn();
}
