/*
 * Shows the settled ranking of one game and lets the player take the prize or confirm that there
 * is none. GameIndex must be set before Set_Windows runs, since the page and its buttons all work
 * on that game.
 */
#include "competitions/rally_result.hpp"

#include "competitions/rally_games.hpp"
#include "competitions/rally_podium.hpp"
#include "competitions/ui_rally_windows.hpp"
#include "engine/scene/the.hpp"
#include "kit/labels.hpp"
#include "rewards/celebration.hpp"
#include "rules/rallies.hpp"

COMPONENT(UI_BigFishRallyResulWindows_Lobby);
COMPONENT(UI_MaxCountResultWindows_Lobby);

void RallyResultPage::Created() {
  OnPress("Frame/Btn_Exit", &RallyResultPage::Btn_CloseResult);
  OnPress("Frame/Btn_Reward", &RallyResultPage::Btn_Reward);
  OnPress("Frame/Btn_Ok", &RallyResultPage::Btn_Ok);
}

void RallyResultPage::Set_Windows() {
  const Struct_S_T_Rally& game = CommonScr::RallyGame(type_, GameIndex);
  Write("Frame/Title", game.TitleNameID);
  Write("Frame/TimeDesc", game.TimeStrID);
  Part<RallyPodium>("Frame/Podium").Show(type_, GameIndex, RallyRanks::Settled);
  // Either the prize with its button or Btn_Ok is shown, so a waiting prize cannot be settled by
  // way of Btn_Ok.
  const bool waits = CommonScr::HasRallyPrize(type_, GameIndex);
  for (const char* part : {"Frame/Desc", "Frame/Btn_Reward"}) Part(part).Show(waits);
  Part("Frame/Btn_Ok").Show(!waits);
  if (waits) Part<Celebration>("Effect").Begin();
}

void RallyResultPage::Btn_Reward() {
  CommonScr::ClaimRallyPrize(type_, GameIndex);
  The<UI_RallyWindows>()->OpenGames(type_);
}

void RallyResultPage::Btn_Ok() {
  CommonScr::SettleRally(type_, GameIndex);
  if (type_ == EnumRallyType::BigFish)
    The<UI_RallyWindows>()->OpenWindows(true);
  else
    The<UI_RallyWindows>()->OpenGames(type_);
}

// Nothing is claimed or settled here, and the lobby is skipped: OpenGame leads straight back to
// the cards.
void RallyResultPage::Btn_CloseResult() {
  The<UI_RallyWindows>()->OpenGames(type_).OpenGame();
}
