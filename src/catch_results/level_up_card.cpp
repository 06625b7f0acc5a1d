/*
 * Shows the level that the profile already holds, with its reward and the next level's, behind a
 * chest that opens after three seconds or on a tap. Set_Windows prepares the closed chest,
 * OpenChest reveals the contents, and closing the window tells of the reward. The level is read
 * from the profile at each step, so it has to be raised before the card opens.
 */
#include "catch_results/level_up_card.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "kit/item_icons.hpp"
#include "kit/sound_manger.hpp"
#include "rewards/reward_info.hpp"
#include "rules/counters.hpp"
#include "rules/items.hpp"

COMPONENT(LevelUpCard);

namespace {

const Struct_S_T_Exp& Row(int level) {
  return Data().S_T_Exp_Data.At(level);
}

}  // namespace

void LevelUpCard::Created() {
  OnPress("Btn_Close", &LevelUpCard::Btn_Close);
  OnPress("Rewards/Icons/1", &LevelUpCard::Btn_Reward);
  OnPress("Rewards/Icons/Next/2", &LevelUpCard::Btn_Reward);
}

void LevelUpCard::OpenFor(bool guide_over) {
  Part("Title").Show(!guide_over);
  Part("Alone").Show(guide_over);
  Write("Alone", CommonScr::Get_Language_Data(50044, CommonScr::Get_Language_Data(5568)));
  OpenWindows(true);
  Part<Particles>("Succes_effect").Emit(true);
}

void LevelUpCard::OpenWindows(bool f_Flg) {
  // OpenFlg is read before the base class handles the call, so closing a card that is not open
  // tells nothing.
  const bool told = OpenFlg && !f_Flg;
  GameWindow::OpenWindows(f_Flg);
  if (told)
    CommonScr::TellEarned({CommonScr::Get_PriceType(gained_), Row(Profile().Level).ItemCount});
}

// Who is in a hurry sees at once what the chest holds, and goes on with the next tap.
void LevelUpCard::Btn_Close() {
  if (!OpenFlg) return;
  // Waiting doubles as the state of the chest: shown while it is closed, hidden once it is open.
  if (Part("Waiting").Shown())
    OpenChest();
  else
    OpenWindows(false);
}

void LevelUpCard::Set_Windows() {
  constexpr int fanfare = 68;
  PlaySound(fanfare);
  Write("Info/Level", "Lv" + std::to_string(Profile().Level));
  ShowRewards();
  ShowNewStage(false);
  Part("Waiting").Show();
  After(3, &LevelUpCard::OpenChest);
  Part<RewardInfo>("RewardInfo").OpenWindows(false);
}

void LevelUpCard::ShowRewards() {
  constexpr float middle = 130;
  const int level = Profile().Level;
  // The highest level has no next reward: its own row is read twice, and the single icon is
  // centred.
  const bool more = level < Data().S_T_PlayInfo_Data.PlayMaxLevel;
  const Struct_S_T_Exp &gained = Row(level), &next = Row(more ? level + 1 : level);
  gained_ = gained.ItemKey;
  next_ = next.ItemKey;
  Part("Rewards").SetScale(0);
  Object& icons = Part("Rewards/Icons");
  icons.SetPosition({more ? 0 : middle, 0, 0});
  icons.Part("Next").Show(more);
  CommonScr::Set_S_T_ItemIcon(icons.Part("1"), gained.ItemKey, gained.ItemCount);
  CommonScr::Set_S_T_ItemIcon(icons.Part("Next/2"), next.ItemKey, next.ItemCount);
}

void LevelUpCard::OpenChest() {
  constexpr int opened = 75;
  // After a tap has opened the chest, the timer from Set_Windows still runs out; it finds Waiting
  // hidden and does nothing.
  if (!OpenFlg || !Part("Waiting").Shown()) return;
  PlaySound(opened);
  Part("Waiting").Hide();
  TheEngine().tweens.Scale(Part("Rewards"), 1, 0.2f);
  ShowNewStage(true);
}

void LevelUpCard::ShowNewStage(bool shown) {
  const int text = Row(Profile().Level).LevelUpDesc;
  // A LevelUpDesc of 0 or less means no text, so the part stays hidden even when the chest is
  // open.
  Part("NewStage").Show(shown && text > 0);
  if (text > 0) Write("NewStage/Text", text);
}

void LevelUpCard::Btn_Reward(Object& icon) {
  Part<Particles>("Succes_effect").Emit(false);
  Part<RewardInfo>("RewardInfo").OpenFor(icon.Name() == "1" ? gained_ : next_);
}
