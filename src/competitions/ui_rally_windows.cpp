/*
 * Leads through the pages of the rally window: the doors, a contest's games and a game's result.
 * OpenPage closes every page before it opens the one wanted, so no two stay open together. It also
 * hides the currencies, which OpenGames and the closing of the window bring back. The two marks at
 * the top tell whether a contest has a result.
 */
#include "competitions/ui_rally_windows.hpp"

#include "competitions/rally_games.hpp"
#include "competitions/rally_result.hpp"
#include "competitions/ui_lobby_rally.hpp"
#include "data/define_data.hpp"
#include "engine/scene/the.hpp"
#include "kit/mark.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "rules/badges.hpp"
#include "rules/rallies.hpp"

COMPONENT(UI_RallyWindows);

using enum EnumRallyType;

namespace {

// The contest is a template argument so that MARK gets a function that takes none.
template <EnumRallyType type>
bool HasResult() {
  constexpr int games = 4;
  for (int game = 1; game <= games; game++)
    if (CommonScr::HasRallyResult(type, game)) return true;
  return false;
}

// The caller names the common base class, as the two pages are of different types.
template <class Page>
Page& Either(Page& big_fish, Page& most_fish, EnumRallyType type) {
  return type == BigFish ? big_fish : most_fish;
}

}  // namespace

MARK(BigFishContest, HasResult<BigFish>);
MARK(MostFishContest, HasResult<MaxCount>);

void UI_RallyWindows::OpenWindows(bool f_Flg) {
  if (f_Flg) OpenPage(*The<UI_LobbyRally>());
  GameWindow::OpenWindows(f_Flg);
  if (f_Flg) return;
  ClosePages();
  The<Lobby_UI_Menu>()->ShowCurrencies(true);
  CommonScr::AlarmPoint();
}

RallyGames& UI_RallyWindows::OpenGames(EnumRallyType type) {
  RallyGames& games = Either<RallyGames>(*The<UI_BigFishRally>(), *The<UI_MaxCountRally>(), type);
  OpenPage(games);
  // This has to follow OpenPage, which has just hidden them.
  The<Lobby_UI_Menu>()->ShowCurrencies(true);  // only there something is paid
  return games;
}

void UI_RallyWindows::OpenResult(EnumRallyType type, int game) {
  auto& result = Either<RallyResultPage>(*The<UI_BigFishRallyResulWindows_Lobby>(),
                                         *The<UI_MaxCountResultWindows_Lobby>(), type);
  // The page needs its game before it opens, since opening is what fills it.
  result.GameIndex = game;
  OpenPage(result);
}

void UI_RallyWindows::OpenPage(GameWindow& page) {
  ClosePages();
  page.OpenWindows(true);
  The<Lobby_UI_Menu>()->ShowCurrencies(false);
}

void UI_RallyWindows::ClosePages() {
  // Each child of the ground must carry a GameWindow.
  for (const auto& page : Ground().Children()) page->Get<GameWindow>()->OpenWindows(false);
}

bool UI_RallyWindows::CheckGameTime() {
  return DefineData::instance->DebugRally || CommonScr::OpenRally(BigFish) ||
         CommonScr::OpenRally(MaxCount);
}
