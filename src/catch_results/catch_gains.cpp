/*
 * Books everything a landed fish brings and returns a CatchGains that tells what was given. The
 * constructor fixes the terms, then Settle runs its steps in the order of a table, each writing to
 * the player's data and to gains_. Steps build on earlier ones, and the caller's fish is changed
 * on the way. Nothing here marks a fish as settled, so a second call for the same one would pay
 * again.
 */
#include "catch_results/catch_gains.hpp"

#include "catch_results/fish_book_card.hpp"
#include "cloud_web/web_data.hpp"
#include "competitions/contest.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "engine/engine.hpp"
#include "engine/scene/fence.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "landing/ui_fish.hpp"
#include "rules/achievements.hpp"
#include "rules/counters.hpp"
#include "rules/item_buy.hpp"
#include "rules/levels.hpp"
#include "rules/mail.hpp"
#include "rules/play_kind.hpp"
#include "rules/size_records.hpp"
#include "rules/struct_fish.hpp"

namespace {

class Settlement {
 public:
  explicit Settlement(Struct_Fish& fish) : fish_(fish) {
    // Read once, so that all steps, and whoever shows the gains later, go by the same terms even
    // if an event ends or the automatic play is switched meanwhile.
    gains_.terms = {.holder_percent = CommonScr::Get_UserFishEventID(),
                    .gold_times = CatchWorth::EventTimes(DayEvent::Gold),
                    .exp_times = CatchWorth::EventTimes(DayEvent::Exp),
                    .half = The<UI_AutoPlay>()->Get_GoldEcoSum50()};
  }

  // One part that fails takes none of the others with it.
  CatchGains Settle() {
    using Part = std::pair<const char*, void (Settlement::*)()>;
    // The order counts. BookLandingGold raises the fish's experience, which BookExperience then
    // books, and the two draws at the end read the player's level after that. The names go into
    // the text handed to Fence.
    static constexpr Part parts[] = {{"NoteBiggestFish", &Settlement::NoteBiggestFish},
                                     {"BookLandingGold", &Settlement::BookLandingGold},
                                     {"BookExperience", &Settlement::BookExperience},
                                     {"EnterFishBook", &Settlement::EnterFishBook},
                                     {"CountAchievements", &Settlement::CountAchievements},
                                     {"TellContest", &Settlement::TellContest},
                                     {"BookRecords", &Settlement::BookRecords},
                                     {"BookCombo", &Settlement::BookCombo},
                                     {"DrawBigFishCard", &Settlement::DrawBigFishCard},
                                     {"DrawFind", &Settlement::DrawFind}};
    // Has to be a named local, so that it lasts over all the steps until Settle returns.
    const KeepBack untold;
    for (auto [name, book] : parts)
      Fence([&] { (this->*book)(); }, [&] { return "SettleCatch, " + std::string(name); });
    return gains_;
  }

 private:
  void BookLandingGold() {
    const int percent = gains_.terms.holder_percent;
    gains_.landing_gold = PayGold(CatchWorth::LandingGold(fish_, percent));
    // Adds the holder's part to the caller's own fish, so whoever shows it later sees the raised
    // number.
    fish_.Exp += CatchWorth::HolderPart(static_cast<float>(fish_.Exp), percent);
  }

  void BookExperience() {
    if (fish_.TutorialType == 1) return;
    // Noted before the experience is booked, so guide_over is true only if the guide ended during
    // that call.
    const bool guided = Profile().System_Guide != 0;
    gains_.new_level =
        CommonScr::Set_PlayerExp(CatchWorth::Experience(fish_, gains_.terms.exp_times));
    gains_.guide_over = guided && Profile().System_Guide == 0;
  }

  void EnterFishBook() {
    if (!lesson_ && fish_.TutorialType == 0 && !fish_.EventFish && !raid_)
      gains_.new_in_book = SetFishBook(fish_);
  }

  void CountAchievements() {
    constexpr int main_fish = 3;  // a family of the fish table
    // A fish of this family counts for both achievements, any other for the second alone.
    if (Data().S_T_Fish_Data.At(fish_.FishKey).FishType_1 == main_fish)
      AchieveSystem::Set_AchieveCondition(AchieveType::MainFish, fish_.FishSize);
    AchieveSystem::Set_AchieveCondition(AchieveType::NorFish, fish_.FishSize);
  }

  void TellContest() {
    const auto contest = Contest::Now();
    gains_.leads_contest = contest && contest->Caught(fish_);
  }

  void BookRecords() {
    const int area = place_.LocalMapIndex;
    // The range of area also guards the index into the record table below.
    if (fish_.EventFish || raid_ || CommonScr::Get_ChallengeFlg() ||
        CommonScr::Get_RallyStageFlg() || area < 1 || area > RecordStageCount)
      return;
    const int kind = Data().S_T_Fish_Data.At(fish_.FishKey).RecordTabel_FishType;
    // Compared before the new size is written, or the fish would be measured against itself.
    const auto records =
        CatchWorth::Compare(Data().MyRecordFishSize_Data[area].LocalStage[kind],
                            CommonScr::Get_RecordTable_MyFishMaxSize(kind), fish_.FishSize);
    if (records.Any()) CommonScr::Change_TableFishSize(area, kind, records.spot, records.mine);
    gains_.records = records;
    // A first record pays even in a lesson, any other only outside one.
    if (records.first || (records.Any() && !lesson_))
      gains_.record_gold = PayGold(CatchWorth::RecordGold(fish_));
  }

  void BookCombo() {
    gains_.combo_hits = The<UI_Fish>()->DoubleCount;
    if (gains_.combo_hits >= 1)
      gains_.combo_gold = PayGold(CatchWorth::ComboGold(gains_.combo_hits));
  }

  void DrawBigFishCard() {
    if (fish_.BigFishFlg != 1) return;
    gains_.big_fish = RewardDraws::BigFishCard(Profile().Level);
    if (gains_.big_fish) Mail(*gains_.big_fish, MailFrom::BigFish);
  }

  // A fish of an event always has something for the bag.
  void DrawFind() {
    constexpr int first_gift = 1627, last_gift = 1631;
    const UI_AutoPlay& auto_play = *The<UI_AutoPlay>();
    if (fish_.EventFish) {
      // The upper bound is one past the last gift, so that 1631 can be drawn as well. The gift
      // goes straight to the bag, not through the mail, in the number its own row gives.
      const int gift = TheEngine().random.Int(first_gift, last_gift + 1);
      const int count = Data().S_T_Item_Data.At(gift).ClassifiedValue;
      CommonScr::Item_Buy(PriceType::None, gift, count, false, true);
      gains_.find = Struct_GachaItemData{.ItemKey = gift, .Count = count};
      return;
    }
    const bool no_room = CommonScr::Get_MailBoxCount() >= CommonScr::MailBoxMaxCount;
    // A full mailbox stops the draw only under automatic play. When playing by hand, the find is
    // drawn and mailed all the same.
    if (lesson_ || raid_ || (auto_play.Get_AutoFlg() && no_room)) return;
    gains_.find = RewardDraws::CatchDrop(fish_, Profile().Level,
                                         !gains_.terms.half && !CommonScr::Get_ChallengeFlg());
    if (gains_.find) Mail(*gains_.find, MailFrom::Catch);
  }

  void NoteBiggestFish() {
    Struct_ProfileData& profile = Profile();
    const Struct_S_T_PlayInfo& info = Data().S_T_PlayInfo_Data;
    const int kind = Data().S_T_Fish_Data.At(fish_.FishKey).RecordTabel_FishType;
    // Only kinds within the main fish range count, and an equal size doesn't replace the old one:
    // with 50 on record, another 50 changes nothing and 51 does.
    if (fish_.EventFish || raid_ || kind < info.MainFishIndexStart ||
        kind > info.MainFishIndexEnd || profile.MaxFish_Size >= fish_.FishSize)
      return;
    profile.MaxFish_Size = fish_.FishSize;
    profile.MaxFish_ID = fish_.FishKey;
    // In a rally the place is the profile's number for that kind of rally instead of the map's.
    profile.MaxFish_LocalID = !CommonScr::Get_RallyStageFlg() ? place_.LocalMapIndex
                              : place_.RallyType == EnumRallyType::BigFish
                                  ? profile.big_fish_rally
                                  : profile.most_fish_rally;
    profile.MaxFish_Point = place_.PointMapIndex;
    profile.MaxFish_Grade = fish_.FishGrade;
  }

  // Returns the amount after Share, so the gains hold what was really paid: 50 if half of 100 is
  // due.
  int PayGold(int amount) const {
    amount = CatchWorth::Share(amount, gains_.terms.half);
    CommonScr::Item_Buy(PriceType::Gold, 0, amount, false, true);
    return amount;
  }
  static void Mail(const Struct_GachaItemData& card, int from) {
    CommonScr::Set_AddMailBoxItem(card.ItemKey, card.Count, from);
  }

  Struct_Fish& fish_;
  CatchGains gains_;
  const SaveData& place_ = *SaveData::instance;
  // Read without a test, so a Settlement can be made only while FishingPlay exists.
  const bool lesson_ = The<FishingPlay>()->TutorialGameFlg;
  const bool raid_ = CommonScr::Get_RaidStageFlg();
};

}  // namespace

CatchGains SettleCatch(Struct_Fish& fish) {
  return Settlement(fish).Settle();
}
