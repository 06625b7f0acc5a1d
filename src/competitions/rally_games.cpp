/*
 * Fills the two pages of a contest from the rules and leads the player through them. OpenLobby
 * draws the groups, and a press on the player's own leads to OpenGame, which draws a card for each
 * game. A press on an open card goes through Refuses, the offer and Enter, and ends with the
 * fishing scene being loaded. A game that has ended leads to its result instead. In between, news
 * of changed badges redraws the groups, if shown, and the buttons of the cards.
 */
#include "competitions/rally_games.hpp"

#include "app_shell/scene_manager.hpp"
#include "competitions/rally_fish.hpp"
#include "competitions/ui_rally_windows.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/fish_tank.hpp"
#include "kit/labels.hpp"
#include "kit/offer.hpp"
#include "kit/price_tag.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rules/item_names.hpp"
#include "rules/news.hpp"
#include "rules/rallies.hpp"

COMPONENT(UI_BigFishRally);
COMPONENT(UI_MaxCountRally);

namespace {

constexpr Colour own{255, 214, 102}, best{255, 255, 255}, other{170, 195, 215};

void WriteCount(Object& label, int count, Colour colour) {
  CommonScr::SetText(label, "x" + Text::Grouped(int64_t(count)));
  label.Get<Label>()->SetColour(colour);
}

}  // namespace

void RallyGames::Created() {
  const auto to_the_doors = [] { The<UI_RallyWindows>()->OpenWindows(true); };
  OnPress(Part("Lobby/Btn_Back"), to_the_doors);
  OnPress(Part("Game/Btn_Back"), to_the_doors);
  // The names in the layout are the numbers themselves: a column called "7" stands for group 7, a
  // card called "2" for game 2. Renaming one changes what it opens.
  for (const auto& column : Part("Lobby/Groups").Children())
    OnPress(column->Part("Button"),
            [this, group = Text::ToInt(column->Name())] { Btn_LobbyGame(group); });
  for (const auto& card : Part("Game/Games").Children()) {
    const int game = Text::ToInt(card->Name());
    OnPress(card->Part("Btn_InGame"), [this, game] { Btn_InGame(game); });
    OnPress(card->Part("Btn_ResultView"), [this, game] { Btn_OpenResult(game); });
  }
  // The clock moves on, too.
  News::instance->badges_changed.Reach(*this, [this] {
    // News that comes while the window is closed is dropped, as Set_Windows draws the lobby
    // afresh.
    if (!OpenFlg) return;
    if (Part("Lobby").Shown()) ShowGroups();
    // Just the buttons are redone and not the whole card, since Set_Game would destroy and rebuild
    // the living fish with every piece of news.
    for (const auto& card : Part("Game/Games").Children())
      Set_Button(*card, Text::ToInt(card->Name()));
  });
}

void RallyGames::OpenLobby() {
  Part("Game").Hide();
  Part("Lobby").Show();
  ShowGroups();
}

// They win and pay what the game does that is open, or opens next.
void RallyGames::ShowGroups() {
  const int game = CommonScr::NextRally(type_);
  const Struct_S_T_Rally& row = CommonScr::RallyGame(type_, game);
  Write("Lobby/Round", CommonScr::Get_Language_Data(row.TitleNameID) + " · " +
                           CommonScr::Get_Language_Data(row.TimeStrID));
  CommonScr::BeginAfter(Part("Lobby/Title"), Part("Lobby/Round"));
  for (const auto& column : Part("Lobby/Groups").Children())
    Set_Group(*column, Text::ToInt(column->Name()), game);
}

void RallyGames::Set_Group(Object& column, int group, int game) {
  // Columns must be numbered from 1 to 11, as group - 1 picks the title: group 1 gets 5670, group
  // 11 gets 5992.
  constexpr int names[] = {5670, 5671, 5672, 5673, 5846, 5847, 5988, 5989, 5990, 5991, 5992};
  const RallyTier& tier = CommonScr::RallyGame(type_, game).Tier[group];
  const bool mine = group == CommonScr::RallyTierOf(type_, 1);
  column.Part("Own").Show(mine);
  CommonScr::SetText(column.Part("Title"), names[group - 1]);
  column.Part<Label>("Title").SetColour(mine ? best : other);
  column.Part<Sprite>("Prize").SetPicture(CommonScr::Get_ItemIconString(tier.Reward_Item[1].Type));
  // Places count from 1. The one icon of the column is that of the first prize; the places
  // themselves show only their counts.
  for (int place = 1; place <= tier.Reward_Item.Count(); place++)
    WriteCount(column.Part("Result/" + std::to_string(place)), tier.Reward_Item[place].Count,
               mine         ? own
               : place == 1 ? best
                            : other);
  WriteCount(column.Part("Cost"), tier.Cost, mine ? best : other);
  column.Part<Sprite>("Button").SetPicture(mine ? "N_Button_2" : "row");
  column.Part("Button/Go").Show(mine);
  CommonScr::SetText(column.Part("Button/Text"), "Lv" + std::to_string(tier.EntryLevel));
  column.Part<Label>("Button/Text").SetColour(mine ? best : other);
  column.Part("Button/Text").SetPosition({mine ? -8.0f : 0, 2, 0});
}

void RallyGames::Btn_LobbyGame(int group) {
  constexpr int not_yours = 91;
  // A column of another group answers with a sound and stays in the lobby. OpenGame takes no
  // group, so it could not show theirs.
  if (group != CommonScr::RallyTierOf(type_, 1)) return PlaySound(not_yours);
  PlaySound(click_sound);
  OpenGame();
}

void RallyGames::OpenGame() {
  Part("Lobby").Hide();
  Part("Game").Show();
  Write("Game/Title", title_);
  for (const auto& card : Part("Game/Games").Children()) Set_Game(*card, Text::ToInt(card->Name()));
}

void RallyGames::Set_Game(Object& card, int game) {
  const Struct_Rally rally = CommonScr::RallyOf(type_, game);
  CommonScr::SetText(card.Part("Title"), rally.TitleNameID);
  CommonScr::SetText(card.Part("TimeDesc"), rally.TimeStrID);
  for (int place = 1; place <= 3; place++) {
    const RallyReward& prize = rally.Reward_Item[place];
    card.Part<PriceTag>("Result/" + std::to_string(place) + "/Count")
        .ShowGain({static_cast<PriceType>(prize.Type), prize.Count});
  }
  card.Part<PriceTag>("Cost").Show({PriceType::Gold, rally.Cost});
  const bool alive = MetresOfLivingFish() > 0;
  // The old fish goes first, or each visit to the page would leave one more in the tank.
  card.Part("Fish").DestroyChildren();
  if (alive) PutIntoTank(card.Part("Fish"), rally.FishPrefobName);
  card.Part<Sprite>("Painted").SetPicture(alive ? "" : RallyFishPicture(type_, game));
  Set_Button(card, game);
}

// An open game counts as open even if it has a result, because the result is asked for only when
// it is closed. So exactly one of Btn_InGame, Btn_ResultView and Ready is shown.
void RallyGames::Set_Button(Object& card, int game) {
  constexpr int closed = 5213, next_round = 51741;
  const bool open = CommonScr::IsRallyOpen(type_, game);
  const bool ended = !open && CommonScr::HasRallyResult(type_, game);
  card.Get<Sprite>()->SetPicture(open ? "card.open" : "card");
  card.Part("OpenMark").Show(open);
  card.Part("Btn_InGame").Show(open);
  card.Part("Btn_ResultView").Show(ended);
  card.Part("Ready").Show(!open && !ended);
  const int next = CommonScr::NextRallyRound(type_, game);
  CommonScr::SetText(card.Part("Ready/Text"),
                     next ? CommonScr::Get_Language_Data(next_round, std::to_string(next))
                          : CommonScr::Get_Language_Data(closed));
  // A fee of 0 means that nothing is left to pay, so the price gives way to the Paid mark.
  const bool paid = CommonScr::RallyFee(type_, game) == 0;
  card.Part("Cost").Show(!paid);
  card.Part("Paid").Show(paid);
}

void RallyGames::Btn_InGame(int game) {
  constexpr int enter_now = 5312, ends_soon = 51742;
  if (Refuses(game)) return;
  const auto offer = [this, game] {
    // The names lie in a row from first_name_ on: with 5196 as the first, game 3 reads text 5198.
    Offer entry{.text = "[F1BC48]" + CommonScr::Get_Language_Data(first_name_ + game - 1) + "[-]" +
                        CommonScr::Get_Language_Data(enter_now),
                .to_everybody = true};
    if (CommonScr::IsRallyRoundLate())
      entry.text += "\n[AAC3D7]" + CommonScr::Get_Language_Data(
                                       ends_soon, std::to_string(CommonScr::RallyMinutesLeft()));
    if (const int fee = CommonScr::RallyFee(type_, game)) entry.prices = {{PriceType::Gold, fee}};
    return entry;
  };
  Buy("Question", offer, [this, game] { return Enter(game); });
}

// Tells why, where there is more to say than that the game has closed.
bool RallyGames::Refuses(int game) {
  constexpr int too_late = 5848, see_result_first = 5415;
  const bool late = CommonScr::IsTooLateForRally(type_, game);
  // Lateness is asked first, so a game that is too late and has a result gets just the first
  // notice. One that is closed for neither reason is refused without a word.
  if (late)
    Ask("Question", Notice(too_late));
  else if (CommonScr::HasRallyResult(type_, game))
    Ask("Question", Notice(see_result_first), [this, game] { Btn_OpenResult(game); });
  else
    return !CommonScr::IsRallyOpen(type_, game);
  return true;
}

bool RallyGames::Enter(int game) {
  // The game may have closed while the question stood open, so it is checked once more. On refusal
  // nothing is entered and no scene is loaded. Otherwise EnterRally comes before the change of
  // scene.
  if (Refuses(game)) return false;
  CommonScr::EnterRally(type_, game);
  The<SceneManager>()->SetLoadScene("Fishing", false);
  return true;
}

void RallyGames::Btn_OpenResult(int game) {
  The<UI_RallyWindows>()->OpenResult(type_, game);
}
