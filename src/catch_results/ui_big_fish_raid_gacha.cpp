/*
 * Shows what a finished raid brings, in one or two rounds of the same chest. WinCards must run
 * first: it draws the cards, mails them and keeps the blessing, so the window only displays won_
 * and blessing_. Opening starts the round with the cards. Btn_Con then either leaves for the lobby
 * or sets buffer_ and reveals again, and TurnCards goes by buffer_ to choose the panel.
 */
#include "catch_results/ui_big_fish_raid_gacha.hpp"

#include "app_shell/scene_manager.hpp"
#include "catch_results/reward_draws.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "rewards/reward_card.hpp"
#include "rewards/reward_info.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"
#include "rules/raid.hpp"

COMPONENT(UI_BigFishRaidGacha);

void UI_BigFishRaidGacha::Created() {
  OnPress("Turned/Btn_Con", &UI_BigFishRaidGacha::Btn_Con);
  OnPress("Buffer/Btn_Con", &UI_BigFishRaidGacha::Btn_BufferCard_Con);
}

void UI_BigFishRaidGacha::WinCards() {
  constexpr int highest_step = 5;
  const SaveData& raid = *SaveData::instance;
  const int level = Profile().Level;
  won_.clear();
  for (const RewardDraws::Card& card :
       {RewardDraws::RaidReward(raid.RaidStep, raid.RaidStage, level),
        RewardDraws::RaidStones(raid.RaidStep, raid.RaidStage, level)}) {
    // A draw that came out empty is skipped, so won_ may hold two cards, one or none.
    if (!card) continue;
    won_.push_back(*card);
    CommonScr::Set_AddMailBoxItem(card->ItemKey, card->Count, MailFrom::Raid);
  }
  blessing_ = raid.RaidStep < highest_step ? RaidBufferType::None : RewardDraws::RaidBuffer();
  if (blessing_ != RaidBufferType::None) CommonScr::KeepRaidBuffer(blessing_);
}

void UI_BigFishRaidGacha::OpenWindows(bool f_Flg) {
  // Each opening begins with the cards; won_ and blessing_ stay as WinCards set them.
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
  for (size_t number = 1; number <= 2; number++) {
    Object& card = Part("Turned").Part(std::to_string(number));
    // With one card won, place 2 is hidden and won_[1] isn't touched.
    card.Show(number <= won_.size());
    if (card.Shown()) ShowRewardCard(card, won_[number - 1]);
  }
  Part("Turned").Show();
}

void UI_BigFishRaidGacha::TurnBuffer() {
  constexpr int hours = 24, hours_text = 5007;
  // Indexed by kind. The 0 in front fills the place of no blessing, with which Btn_Con doesn't
  // come here.
  constexpr int items[] = {0, 1392, 1393, 1395, 1397, 1396, 1394};
  constexpr int first_text = 5819;
  const int kind = static_cast<int>(blessing_);
  ShowRewardCard(Part("Buffer/Card1"), {.ItemKey = items[kind], .Count = hours});
  Part("Buffer/Card1/Button").Hide();
  Write("Buffer/Card1/ItemIcon/Count",
        std::to_string(hours) + CommonScr::Get_Language_Data(hours_text));
  // The texts count from kind 1: kind 3 gets 5819 + 3 - 1 = 5821.
  Write("Buffer/Desc", CommonScr::Get_Language_Data(first_text + kind - 1, std::to_string(hours)));
  Part("Buffer").Show();
}

void UI_BigFishRaidGacha::Btn_Con() {
  // Turned is hidden below, so a second press ends here and the blessing is revealed once.
  if (!Part("Turned").Shown()) return;
  if (blessing_ == RaidBufferType::None) return Btn_BufferCard_Con();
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
