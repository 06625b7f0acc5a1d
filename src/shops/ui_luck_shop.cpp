/*
 * Shows the lucky shop's three cards, turns them over with a spin and lets the player claim what
 * they show. Set_Windows has the cards of the month made if need be, then fills the faces and
 * shows either all faces or all backs. A tap on a back runs IEnum_Spin, which uncovers that card
 * and records that cards have been turned. Cards are numbered from 1 here, as in
 * MyLuckShop.ItemKey.
 */
#include "shops/ui_luck_shop.hpp"

#include <cmath>

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/button.hpp"
#include "kit/labels.hpp"
#include "kit/mark.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rewards/reward_card.hpp"
#include "rewards/reward_info.hpp"
#include "rules/badges.hpp"
#include "rules/items.hpp"
#include "rules/lucky_shop.hpp"
#include "rules/news.hpp"

COMPONENT(UI_LuckShop);
MARK(LuckyShop, CommonScr::Alam_LuckShop);

namespace {

constexpr int cards = 3;

// Of gear one is told, of all else how many there are.
std::string CountOf(int item) {
  const auto type = CommonScr::Get_St_ItemType(item);
  const bool counted = type == FishItemType::Booster || type == FishItemType::NormalItem ||
                       type == FishItemType::Costume;
  const int count = counted ? Data().S_T_Item_Data.At(item).ClassifiedValue : 1;
  return Text::Grouped(int64_t{count}) + CommonScr::Get_Language_Data(5081);
}

}  // namespace

Object& UI_LuckShop::Card(int card) const {
  return Part("Frame/Cards").Part(std::to_string(card));
}

void UI_LuckShop::Created() {
  for (int card = 1; card <= cards; card++) {
    OnPress(Card(card).Part("Turning/Back"), [this, card] { Btn_OpneCard(card); });
    OnPress(Card(card).Part("Btn_Claim"), [this, card] { Btn_BuyItem(card); });
  }
  // A month may end.
  News::instance->badges_changed.Reach(*this, [this] {
    // Fills the window again only if new cards were made. Doing so at every change of a badge
    // would redraw cards in the middle of a spin.
    if (OpenFlg && CommonScr::Create_NewLuckShop()) Set_Windows();
  });
}

void UI_LuckShop::OpenWindows(bool f_Flg) {
  constexpr int opens = 75;
  if (f_Flg) PlaySound(opens);
  Part<RewardInfo>("RewardInfo").OpenWindows(false);
  // The cards count as seen when an open window closes, not when it opens. OpenFlg must be read
  // before the base class changes it.
  if (!f_Flg && OpenFlg) CommonScr::SeeLuckyCards();
  GameWindow::OpenWindows(f_Flg);
}

void UI_LuckShop::Set_Windows() {
  CommonScr::Create_NewLuckShop();
  // One answer for all three cards. In an open window the others stay closed until they are
  // tapped, but the next filling shows all of them open.
  const bool closed = !CommonScr::AreLuckyCardsTurned();
  for (int card = 1; card <= cards; card++) {
    const int item = Data().MyLuckShop.ItemKey[card];
    Object& face = Card(card).Part("Turning/Face");
    ShowRewardCard(face, {.ItemKey = item});
    CommonScr::SetText(face.Part("ItemIcon/Count"), CountOf(item));
    Close(card, closed);
  }
  ShowHint();
}

void UI_LuckShop::Close(int card, bool closed) {
  Card(card).Part("Turning/Face").Show(!closed);
  Card(card).Part("Turning/Back").Show(closed);
  Card(card).Part("Btn_Claim").Show(!closed);
}

void UI_LuckShop::ShowHint() {
  bool any_closed = false;
  // Reads what Close has set on the window, so ShowHint must come after it. The request to turn a
  // card goes once no back is left.
  for (int card = 1; card <= cards; card++) any_closed |= Card(card).Part("Turning/Back").Shown();
  const std::string turn = any_closed ? CommonScr::Get_Language_Data(5979) + " " : "";
  Write("Frame/Desc", turn + CommonScr::Get_Language_Data(5978));
}

void UI_LuckShop::Btn_OpneCard(int card) {
  // A second tap during the spin would start another one on the same card.
  Card(card).Part<Button>("Turning/Back").Enable(false);
  StartRoutine(IEnum_Spin(card));
}

// About its upright middle, faster than the eye can follow.
Routine UI_LuckShop::IEnum_Spin(int card) {
  constexpr int first = 1, step = 50, end = 1200;  // degrees
  Object& turning = Card(card).Part("Turning");
  // The angle runs 1, 51, 101 and so on to 1151, which makes 24 frames. The width is the cosine
  // without its sign, about 1, 0.63 and 0.19 for the first three, since a negative one would
  // mirror the card. Starting from 1, no step lands exactly edge-on.
  for (int angle = first; angle < end; angle += step) {
    turning.SetScale({std::abs(std::cos(static_cast<float>(angle) * pi / 180)), 1, 1});
    co_await NextFrame();
  }
  turning.SetScale(1);
  // The back is used again for the next cards, so its button must work by then.
  Card(card).Part<Button>("Turning/Back").Enable(true);
  Close(card, false);
  ShowHint();
  CommonScr::TurnLuckyCards();
}

void UI_LuckShop::Btn_BuyItem(int card) {
  CommonScr::SendLuckyItem(card);
  Ask("Notice", Notice(5235));
}
