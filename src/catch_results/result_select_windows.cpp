/*
 * Runs a card game in which the player looks for the match of an open card, with a better prize
 * place for fewer misses. The result is drawn and the prize mailed before a card is turned; the
 * picks merely reveal it. Begin prepares a round and starts Set_CardPlay, which waits for Pick
 * through CardClickFlg and finishes in End. From there the player leaves or pays for another
 * round, and RetryCount carries over until the window closes.
 */
#include "catch_results/result_select_windows.hpp"

#include "catch_results/ui_result_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_icons.hpp"
#include "kit/not_enough.hpp"
#include "kit/sound_manger.hpp"
#include "rules/counters.hpp"
#include "rules/item_buy.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

COMPONENT(ResultSelectWindows);

namespace {

// Numbers 1 to 4 are the cards to pick; card 0 is the open one that they are compared with. Loops
// from 0 therefore include it, loops from 1 do not.
constexpr int cards = 4;  // to choose from
constexpr const char* pictures[] = {"I_Bait_newworm", "I_Bait_bignapjaru2", "I_Bait_corn",
                                    "I_Bob_01",       "I_Bob_02",           "I_Bob_03",
                                    "I_Line_01",      "I_Line_02",          "I_Line_03"};

const Struct_S_T_PlayInfo& Info() {
  return Data().S_T_PlayInfo_Data;
}

}  // namespace

void ResultSelectWindows::Created() {
  OnPress("Cards/1/Closed", &ResultSelectWindows::Btn_Card_1);
  OnPress("Cards/2/Closed", &ResultSelectWindows::Btn_Card_2);
  OnPress("Cards/3/Closed", &ResultSelectWindows::Btn_Card_3);
  OnPress("Cards/4/Closed", &ResultSelectWindows::Btn_Card_4);
  OnPress("End/Btn_MsgYes", &ResultSelectWindows::Btn_MsgYes);
  OnPress("End/Btn_Cancel", &ResultSelectWindows::Btn_Cancel);
  OnPress("End/Btn_Yes", &ResultSelectWindows::Btn_Yes);
}

Object& ResultSelectWindows::Card(int number) const {
  return Part("Cards").Part(std::to_string(number));
}

// Opening goes through Begin, which calls the base class itself. Closing stops the running round
// first, so that it does not go on behind a closed window, and resets the price and chance of a
// retry.
void ResultSelectWindows::OpenWindows(bool f_Flg) {
  if (f_Flg) {
    The<UI_ResultWindows>()->MakeRoom(true);
    return Begin(false);
  }
  game_.Stop();
  RetryCount = 0;
  CardSettingFlg = CardClickFlg = MessageFlg = PopupFlg = false;
  GameWindow::OpenWindows(false);
}

// The order matters: GivePrize needs the prizes that Create_CardData draws, and Set_InitGame shows
// them. The routine is kept in game_ so that OpenWindows can stop it.
void ResultSelectWindows::Begin(bool f_RetryFlg) {
  constexpr int opened = 79;
  RetryFlg = f_RetryFlg;
  CardSettingFlg = CardClickFlg = MessageFlg = PopupFlg = false;
  PlaySound(opened);
  Create_CardData();
  GivePrize();
  Set_InitGame();
  GameWindow::OpenWindows(true);
  StartRoutine(game_, Set_CardPlay());
}

void ResultSelectWindows::Create_CardData() {
  for (size_t card = 0; card < CardDataList.size(); card++) {
    const auto end = CardDataList.begin() + static_cast<std::ptrdiff_t>(card);
    // Draws again until the picture differs from those before it, so one match at most can be
    // seen. The list must not be longer than the nine pictures, or this would never end.
    do
      CardDataList[card] =
          pictures[TheEngine().random.Int(0, static_cast<int>(std::size(pictures)))];
    while (std::find(CardDataList.begin(), end, CardDataList[card]) != end);
  }
  for (int place = 0; place < cards; place++)
    ItemDataList[size_t(place)] = RewardDraws::Prize(Profile().Level, place + 1);
}

// Each miss makes the next match likelier. After the last one the game turns the card by itself.
void ResultSelectWindows::GivePrize() {
  // The maximum limits the starting chance, not what is added later. With a start of 3000, 500 per
  // retry and two retries, the chance is 4000: a draw of 5200 misses, and an addition of 2000
  // makes it 6000, so a draw of 5999 then hits and SuccessIndex is 1.
  float chance = std::min(
      Info().Result_SelectWindows_StartSuccessProb +
          Info().Result_SelectWindows_AddRetryStartSuccessProb * static_cast<float>(RetryCount),
      Info().Result_SelectWindows_StartSuccessMaxProb);
  SuccessIndex = 0;
  while (FindsMatch() && chance <= static_cast<float>(TheEngine().random.Int(0, 10000))) {
    chance += Info().Result_SelectWindows_AddSuccessProb;
    SuccessIndex++;
  }
  const KeepBack untold;
  // The prize is mailed at once, so leaving the game early does not lose it. End tells the player
  // of it after the cards are turned.
  if (const RewardDraws::Card& prize = ItemDataList[size_t(SuccessIndex)])
    CommonScr::Set_AddMailBoxItem(prize->ItemKey, prize->Count, MailFrom::CardGame);
}

void ResultSelectWindows::Set_InitGame() {
  constexpr int best_grade = 5;  // which the first prize looks like
  SelectCount = 0;
  CardFlg = {};
  Part("Cards").Show();
  Part("Guide").Show();
  // Includes card 0, which is dealt the same way as the others.
  for (int card = 0; card <= cards; card++) {
    Card(card).Part("Open").Hide();
    Card(card).Part("Arrow").Hide();
    Card(card).Part("Closed").Show();
    TheEngine().tweens.Rewind(Card(card).Part("Closed"));  // edge on
  }
  for (const char* later : {"Prizes", "Guide/Speech", "Result", "End"}) Part(later).Hide();
  for (int place = 0; place < cards; place++) {
    Object& prize = Part("Prizes").Part(std::to_string(place + 1));
    const RewardDraws::Card& reward = ItemDataList[size_t(place)];
    prize.Part("Reward").Show(reward.has_value());
    if (reward) CommonScr::Set_S_T_ItemIcon(prize.Part("Reward"), reward->ItemKey, reward->Count);
    // Rewards with keys from Index_Gold on get their background by place: 5 for the first, then 4,
    // 3 and 2.
    if (reward && reward->ItemKey >= Index_Gold)
      CommonScr::Set_ItemIconBg(prize.Part("Reward/Bg"), best_grade - place);
    prize.Part("Effect").Hide();
    prize.SetScale(0.75f);
  }
}

Routine ResultSelectWindows::Set_CardPlay() {
  constexpr int guide = 12, dealt = 9;
  PlaySound(guide);
  co_await Seconds(0.4f);
  Part("Guide/Speech").Show();
  Part("Prizes").Show();
  co_await Seconds(0.5f);
  CardSuccessFlg = true;
  CardOpenAni(0);
  PlaySound(dealt);
  co_await Seconds(0.4f);
  OpenScaleItem(0);
  for (int card = 1; card <= cards; card++) {
    TheEngine().tweens.Play(Card(card).Part("Closed"));
    Card(card).Part("Arrow").Show();
  }
  if (RetryFlg) {  // one card less to choose from
    CardSuccessFlg = false;
    // On a retry card 1 is turned for the player. The success flag has to be false by then, or the
    // card would show the matching picture; SelectCount stays 0, so it does not count as a pick.
    CardFlg[1] = true;
    CardOpenAni(1);
  }
  CardClickFlg = CardSettingFlg = true;
  while (true) {
    // Pick clears CardClickFlg, which wakes the routine; until it is set again further down,
    // presses are ignored.
    co_await Until([this] { return !CardClickFlg; });
    // Ends the round after the pick made for the player, without a result text. If MostPicks() is
    // 3, three misses leave SelectCount at 3, PickForPlayer makes it 4, and the loop stops here.
    if (SelectCount > MostPicks()) break;
    if (!CardSuccessFlg) co_await Seconds(0.5f);
    Set_ResultCardText(CardSuccessFlg);
    if (CardSuccessFlg) break;
    co_await Seconds(0.5f);
    OpenScaleItem(SelectCount);
    // Has to come before PickForPlayer, since Pick refuses while the flag is false.
    CardClickFlg = true;
    if (SelectCount >= MostPicks()) PickForPlayer();
  }
  co_await Seconds(1);
  End();
}

void ResultSelectWindows::PickForPlayer() {
  // Takes the lowest number that is still closed.
  for (int card = 1; card <= cards; card++)
    if (!CardFlg[card]) return Pick(card);
}

void ResultSelectWindows::Pick(int card) {
  if (!CardClickFlg || CardFlg[card]) return;
  // The choice of card has no influence, the number of the pick decides. With a SuccessIndex of 1
  // the first pick compares 0 and misses, the second compares 1 and matches, whichever cards they
  // are.
  CardSuccessFlg = SelectCount++ == SuccessIndex;
  CardClickFlg = false;
  CardFlg[card] = true;
  CardOpenAni(card);
}

void ResultSelectWindows::CardOpenAni(int f_Index) {
  StartRoutine(IEnum_CardOpenAni(f_Index));
}

// A match shows the first card's picture, anything else its own.
Routine ResultSelectWindows::IEnum_CardOpenAni(int f_Index) {
  Card(f_Index).Part("Arrow").Hide();
  Card(f_Index).Part("Closed").SetScale(1);
  TheEngine().tweens.PlayBack(Card(f_Index).Part("Closed"));
  // The success flag is read before the wait below, so a later change to it does not alter the
  // picture of this card.
  const char* picture = CardDataList[CardSuccessFlg ? 0 : size_t(f_Index)];
  Card(f_Index).Part("Open").Part<Sprite>("Icon").SetPicture(picture);
  co_await Seconds(0.15f);
  Card(f_Index).Part("Closed").Hide();
  Card(f_Index).Part("Open").Show();
}

// The prize that the next pick can win.
void ResultSelectWindows::OpenScaleItem(int f_Index) {
  constexpr int next = 9;
  constexpr float at_hand = 1, waiting = 0.75f;
  PlaySound(next);
  for (int place = 0; place < cards; place++) {
    Object& prize = Part("Prizes").Part(std::to_string(place + 1));
    prize.Part("Effect").Show(place == f_Index);
    // Prizes already missed fade, the one at hand grows and the later ones stay small. For index
    // 2, places 0 and 1 are dimmed, 2 has full size and 3 waits at 0.75.
    prize.SetAlpha(place < f_Index ? 0.4f : 1);
    TheEngine().tweens.Scale(prize, place == f_Index ? at_hand : waiting, 0.2f);
  }
}

void ResultSelectWindows::Set_ResultCardText(bool f_Result) {
  constexpr int hit = 34, miss = 73;
  PlaySound(f_Result ? hit : miss);
  // SelectCount already includes this pick, so the text of the first miss starts with 1.
  Write("Result/Text", f_Result ? CommonScr::Get_Language_Data(5163)
                                : std::to_string(SelectCount) + CommonScr::Get_Language_Data(5164));
  Part("Result").Show();
  After(1, &ResultSelectWindows::Invoke_Set_ResultCardText);
}

void ResultSelectWindows::Invoke_Set_ResultCardText() {
  Part("Result").Hide();
}

int ResultSelectWindows::RetryCost_Dia() const {
  const auto& boxes = Data().S_T_ResultItemBox_Data;
  const int level = Profile().Level;
  // Levels beyond the number of rows use the row of that number. The cost grows with the retries:
  // a Cost_Dia of 10 asks 10, then 20, then 30. Without a row the retry costs 0.
  const auto* row = boxes.Find(std::min(level, static_cast<int>(boxes.Count())));
  return row ? row->Cost_Dia * (RetryCount + 1) : 0;
}

void ResultSelectWindows::End() {
  constexpr int consolation = 88;
  // Exactly one of the two flags is set. A match offers the single button to leave; otherwise the
  // player may leave or pay for a retry, and a prize can still be shown.
  MessageFlg = FindsMatch();
  PopupFlg = !MessageFlg;
  if (PopupFlg) PlaySound(consolation);
  for (const char* over : {"Prizes", "Cards", "Guide", "Result"}) Part(over).Hide();
  const RewardDraws::Card& prize = ItemDataList[size_t(SuccessIndex)];
  Part("End/Reward").Show(prize.has_value());
  if (prize) {
    CommonScr::Set_S_T_ItemIcon(Part("End/Reward"), prize->ItemKey, prize->Count);
    Write("End/Name", CommonScr::Get_AllItemName(prize->ItemKey));
    CommonScr::TellEarned({CommonScr::Get_PriceType(prize->ItemKey), prize->Count});
  }
  Part("End/Btn_MsgYes").Show(MessageFlg);
  for (const char* part : {"End/Desc2", "End/Btn_Cancel", "End/Btn_Yes"}) Part(part).Show(PopupFlg);
  Write("End/Btn_Yes/Count", Text::Grouped(int64_t(RetryCost_Dia())));
  Part("End").Show();
  // Told last, when the flags and the buttons already stand for the end of the round.
  if (PopupFlg) News::instance->game_changed.Tell();
}

void ResultSelectWindows::Btn_MsgYes() {
  if (MessageFlg) Leave();
}

void ResultSelectWindows::Btn_Cancel() {
  if (PopupFlg) Leave();
}

void ResultSelectWindows::Leave() {
  // The round is stopped and its flags are cleared before the result window takes its room back.
  OpenWindows(false);
  The<UI_ResultWindows>()->MakeRoom(false);
}

void ResultSelectWindows::Btn_Yes() {
  if (!PopupFlg) return;
  // Computed before RetryCount goes up, so the player pays the price that End has shown.
  const int price = RetryCost_Dia();
  // PopupFlg stays set when the currency falls short, so the button works again later. Declining
  // the question leaves the game.
  if (CommonScr::Held(PriceType::Dia) < price)  // the offer still stands after a visit to the shop
    return Ask(
        "Shortage", NotEnough(PriceType::Dia), [] { OpenShopFor(PriceType::Dia); },
        [this] { Leave(); });
  CommonScr::Item_Buy(PriceType::Dia, 0, -price, false, true);
  // Has to be raised before Begin, whose GivePrize turns it into a better starting chance. Begin
  // also clears PopupFlg, so a second press does not pay twice.
  RetryCount++;
  Begin(true);
  News::instance->game_changed.Tell();
}
