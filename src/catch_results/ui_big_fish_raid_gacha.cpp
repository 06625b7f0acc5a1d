#include "catch_results/ui_big_fish_raid_gacha.hpp"

#include "app_shell/scene_manager.hpp"
#include "catch_results/reward_draws.hpp"
#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "rewards/reward_card.hpp"
#include "rewards/reward_info.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"
#include "rules/stats.hpp"

COMPONENT(UI_BigFishRaidGacha);

namespace {

constexpr int highest_step = 5;

void KeepBuffer(RaidBufferType kind) {
  DataTable& data = *DataTable::instance;
  const DateTime end = CommonScr::InterNetDateTime().AddDays(1);
  auto& kept = data.MyLocalGameData.Valum;
  kept[1] = end.Day();
  kept[2] = end.Hour();
  kept[3] = end.Minute();
  kept[4] = static_cast<int>(kind);
  kept[12] = end.Month();
  data.Save_MyLocalGameData();
}

}  // namespace

void UI_BigFishRaidGacha::Created() {
  OnPress("Turned/Btn_Con", &UI_BigFishRaidGacha::Btn_Con);
  OnPress("Buffer/Btn_Con", &UI_BigFishRaidGacha::Btn_BufferCard_Con);
}

void UI_BigFishRaidGacha::OpenWindows(bool f_Flg) {
  buffer_ = false;
  Part("Turned").Hide();
  Part("Buffer").Hide();
  Part<RewardInfo>("RewardInfo").OpenWindows(false);
  CardChest::OpenWindows(f_Flg);
  if (f_Flg) Reveal();
}

void UI_BigFishRaidGacha::TurnCards() {
  if (buffer_)
    TurnBuffer();
  else
    TurnRewards();
}

void UI_BigFishRaidGacha::TurnRewards() {
  const SaveData& raid = *SaveData::instance;
  const int level = DataTable::instance->MyProfileData.Level;
  const RewardDraws::Card cards[] = {RewardDraws::RaidReward(raid.RaidStep, raid.RaidStage, level),
                                     RewardDraws::RaidStones(raid.RaidStep, raid.RaidStage, level)};
  for (int number = 1; number <= 2; number++) {
    const auto& card = cards[number - 1];
    Object& shown = Part("Turned").Part(std::to_string(number));
    shown.Show(card.has_value());
    if (!card) continue;
    ShowRewardCard(shown, *card);
    CommonScr::Set_AddMailBoxItem(card->ItemKey, card->Count, MailFrom::Raid);
  }
  Part("Turned").Show();
}

void UI_BigFishRaidGacha::TurnBuffer() {
  constexpr int minutes = 24 * 60;
  constexpr int items[] = {0, 1392, 1393, 1395, 1397, 1396, 1394};
  constexpr int first_text = 5819;
  const RaidBufferType buffer = RewardDraws::RaidBuffer();
  const int kind = static_cast<int>(buffer);
  KeepBuffer(buffer);
  ShowRewardCard(Part("Buffer/Card1"), {.ItemKey = items[kind], .Count = minutes});
  Part("Buffer/Card1/Button").Hide();
  Write("Buffer/Card1/ItemIcon/Count",
        std::to_string(minutes) + CommonScr::Get_Language_Data(5008));
  Write("Buffer/Desc", CommonScr::Get_Language_Data(first_text + kind - 1, "24"));
  Part("Buffer").Show();
}

void UI_BigFishRaidGacha::Btn_Con() {
  if (!Part("Turned").Shown()) return;
  if (SaveData::instance->RaidStep < highest_step) return Btn_BufferCard_Con();
  Part("Turned").Hide();
  buffer_ = true;
  Reveal();
}

void UI_BigFishRaidGacha::Btn_BufferCard_Con() {
  if (!OpenFlg) return;
  OpenWindows(false);
  News::instance->game_changed.Tell();
  The<SceneManager>()->SetLoadScene("Lobby", true);
}
