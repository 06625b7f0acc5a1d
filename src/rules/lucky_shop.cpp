/*
 * Deals the month's three cards, notes whether they were seen or turned, and mails an item from
 * them. It all works on the one saved MyLuckShop record: Create_NewLuckShop replaces it as a
 * whole, then SeeLuckyCards and TurnLuckyCards change its marks. Keep saves such a change before
 * it tells the badges and the game.
 */
#include "rules/lucky_shop.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "engine/base/failure.hpp"
#include "engine/engine.hpp"
#include "rules/badges.hpp"
#include "rules/draws.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

Struct_MyLuckShop& Shop() {
  return Data().MyLuckShop;
}

// By the device too, or else a clock that was off for a moment would deal anew.
bool IsNewMonth() {
  const auto later = [](const DateTime& now) {
    return Shop().OpenYear < now.Year() || Shop().OpenMonth < now.Month();
  };
  return later(CommonScr::InterNetDateTime()) && later(TheEngine().device->Clock());
}

void Keep() {
  Data().Save_MyLuckShop_Data();
  News::instance->badges_changed.Tell();
  News::instance->game_changed.Tell();
}

int DrawItem(KeyRange keys) {
  return CommonScr::ThingOf(TheEngine().random.Int(keys.Start, keys.End + 1)).ItemKey;
}

Struct_MyLuckShop DealCards() {
  const auto* level = CommonScr::RowOf(Data().S_T_LuckShop, Profile().Level);
  // Thrown before the old record is replaced, so that one stays as it was.
  if (!level) throw Failure("the lucky shop has nothing to offer");
  const DateTime& now = CommonScr::InterNetDateTime();
  Struct_MyLuckShop shop{.NewFlg = 1, .OpenYear = now.Year(), .OpenMonth = now.Month()};
  for (int card = 1; card <= 3; card++) shop.ItemKey[card] = DrawItem(level->Index[card]);
  return shop;
}

}  // namespace

bool CommonScr::Create_NewLuckShop() {
  if (!IsNewMonth()) return false;
  Shop() = DealCards();
  Keep();
  return true;
}

void CommonScr::SeeLuckyCards() {
  // A second look finds the mark at 0 and saves nothing.
  if (std::exchange(Shop().NewFlg, 0) != 0) Keep();
}

bool CommonScr::Alam_LuckShop() {
  // The mark may still be 0 when a month has begun and nothing is dealt yet, so the month is asked
  // too.
  return Shop().NewFlg == 1 || IsNewMonth();
}

bool CommonScr::AreLuckyCardsTurned() {
  return Shop().OpenCardFlg != 0;
}

void CommonScr::TurnLuckyCards() {
  if (AreLuckyCardsTurned()) return;
  Shop().OpenCardFlg = 1;
  Keep();
}

void CommonScr::SendLuckyItem(int card) {
  const int item = Shop().ItemKey[card];
  Set_AddMailBoxItem(item, Data().S_T_Item_Data.At(item).ClassifiedValueMax, MailFrom::LuckyShop);
}

void CommonScr::MendLuckyMonth() {
  // On 31 March a kept April is left alone, as tomorrow is in April; a kept May goes back to
  // March. The cards themselves stay.
  const DateTime now = InterNetDateTime(), latest = now.AddDays(1);  // after a flight
  if (std::pair(Shop().OpenYear, Shop().OpenMonth) <= std::pair(latest.Year(), latest.Month()))
    return;
  Shop().OpenYear = now.Year();
  Shop().OpenMonth = now.Month();
  Data().Save_MyLuckShop_Data();
}
