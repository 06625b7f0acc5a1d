// What a page of the challenge's ladder brings, once all of its missions are met.
#include <algorithm>

#include "competitions/ui_challenge_windows.hpp"
#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/item_icons.hpp"
#include "kit/sound_manger.hpp"
#include "rewards/reward_info.hpp"
#include "rules/challenge.hpp"

using CommonScr::missions_of_page;

void UI_ChallengeWindows::Set_ResultWindows() {
  constexpr int claim = 5056, claimed = 5972;
  const ChallengePage page = CommonScr::PageOf(GameType(), MissionPageStartNum);
  const bool taken = page == ChallengePage::Claimed;
  // Waits counts as won: the missions are met, but an earlier page has to be claimed first. The
  // button looks ready then, and Btn_Result says what is in the way.
  const bool won = page == ChallengePage::Won || page == ChallengePage::Waits;
  // How many missions of this page are met. For a page that starts at 11, 13 cleared give 3, 9
  // give -1 and so 0, and many more stop at missions_of_page.
  const int met = std::clamp(CommonScr::ClearedMissions(GameType()) - MissionPageStartNum + 1, 0,
                             missions_of_page);
  for (int piece = 1; piece <= missions_of_page; piece++)
    Part<Sprite>("Frame/Page/Pieces/" + std::to_string(piece))
        .SetPicture(piece <= met ? "earned.piece" : "bar");
  Write("Frame/Page/Count", std::to_string(met) + " / " + std::to_string(missions_of_page));

  // It is given in the lobby.
  const bool here = !The<FishingPlay>();
  Part("Frame/Page/Gift").Show(here);
  Part("Frame/Page/Mission").Show(!here);
  Part("Frame/Page/Btn_Result").Show(here);
  Part("Frame/Page/Gift/Effect").Show(won);
  Part<Sprite>("Frame/Page/Btn_Result").SetPicture(won ? "N_Button_4" : "N_Button_off");
  Write("Frame/Page/Btn_Result/Label", taken ? claimed : claim);
  // Faded both before the page is won and after it was claimed; the text tells the two apart.
  Part("Frame/Page/Btn_Result/Label").SetAlpha(won ? 1 : pale);
}

void UI_ChallengeWindows::Btn_Result() {
  constexpr int earlier_ones_first = 5971;
  // Asked before claiming, so that the player hears why nothing is given.
  if (CommonScr::PageOf(GameType(), MissionPageStartNum) == ChallengePage::Waits)
    return OpenMessageBox2(earlier_ones_first);
  // An empty result means that there is no reward to show, and no window opens.
  if (const auto reward = CommonScr::ClaimPage(GameType(), MissionPageStartNum))
    OpenPopWindows(*reward);
}

void UI_ChallengeWindows::OpenPopWindows(const PageReward& reward) {
  constexpr int opens = 13;
  // The claim has been made by now, so the page behind the reward is redrawn first.
  Set_Windows();
  PlaySound(opens);
  PlaySound(done_sound);
  const Struct_GachaItemData* things[] = {&reward.drawn, &reward.fixed};
  for (int number = 1; number <= 2; number++) {
    const auto& [key, item, count] = *things[number - 1];
    Object& slot = Part("Reward/Frame/" + std::to_string(number));
    CommonScr::Set_S_T_ItemIcon(slot, item, count);
    Part<RewardInfo>("RewardInfo").OpenOn(slot, item);
  }
  OpenPanel(Part("Reward"), true);
  StartRoutine(sparks_, IEnum_Sparks());
}

Routine UI_ChallengeWindows::IEnum_Sparks() {
  auto& sparks = Part<Particles>("Reward/Sparks");
  sparks.Emit(true);
  co_await RealSeconds(2);
  // Nothing else here ends the sparks; Btn_OpenWindowsExit only closes the panel.
  sparks.Emit(false);
}

void UI_ChallengeWindows::Btn_OpenWindowsExit() {
  OpenPanel(Part("Reward"), false);
}
