/*
 * Each kind of draw picks ranges from the probability row of the player's level, draws a card from
 * each range, and returns the cards without giving them. DrawCards and DrawFreeCards then mail the
 * cards, update the bonus box or the free draw, and save the profile last. A missing row or card
 * throws while the cards are still being drawn, before the player has received anything.
 */
#include "rules/card_draws.hpp"

#include "data/data_table.hpp"
#include "engine/base/failure.hpp"
#include "engine/engine.hpp"
#include "rules/bonus_box.hpp"
#include "rules/daily.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

using CommonScr::DrawKept, CommonScr::DrawRange, CommonScr::RowOf;

// What the level's ranges are for; the first ten are for all draws.
constexpr int last_usual = 10, sixth_card = 11, not_among_six = 12, second_free_card = 15,
              second_bought_card = 16;

// Both ends are included; the engine's Int leaves out its upper bound, hence the added one.
int Roll(int first, int last) {
  return TheEngine().random.Int(first, last + 1);
}

const Struct_GachaProb& RangesOfTheLevel() {
  if (const auto* row = RowOf(Data().S_T_GachaProd_Data, Profile().Level)) return *row;
  throw Failure("there is nothing to draw");
}

Struct_GachaItemData Card(int key) {
  if (const auto card = CommonScr::CardOf(key)) return *card;
  throw Failure("there is no card " + std::to_string(key));
}

Struct_GachaItemData CardFrom(const Struct_GachaProb& row, int range, int tries = 100) {
  return Card(DrawKept(row.Range[range].GachaItem, tries));
}

Struct_GachaItemData UsualCard(const Struct_GachaProb& row, bool among_six) {
  // The span below starts at range 1 and reaches range 12. Range 11 is refused here because
  // SixCards draws from it separately, and range 12 is open to single and key draws but not to the
  // six.
  const auto knows = [=](int range) {
    return range != sixth_card && !(range == not_among_six && among_six);
  };
  return CardFrom(row, DrawRange({&row.Range[1], not_among_six}, last_usual, knows));
}

Cards PaidCards(int count) {
  const Struct_GachaProb& row = RangesOfTheLevel();
  Cards cards;
  while (count-- > 0) cards.push_back(UsualCard(row, false));
  return cards;
}

// Four usual cards, a better one, and a skill badge among them, but never in front.
Cards SixCards() {
  const Struct_GachaProb& row = RangesOfTheLevel();
  Cards cards;
  for (int usual = 0; usual < 4; usual++) cards.push_back(UsualCard(row, true));
  cards.push_back(CardFrom(row, sixth_card));
  const Struct_GachaItemData badge{
      .Key = Index_ChPropretyItem, .ItemKey = Index_ChPropretyItem, .Count = 1};
  // Five cards are there by now, so position 1 is right behind the first card and 5 is the very
  // end.
  cards.insert(cards.begin() + Roll(1, 5), badge);
  return cards;
}

// A thing, or a skill badge. Other currencies are laid back.
Struct_GachaItemData FirstFreeCard(const Struct_GachaProb& row) {
  constexpr int tries = 200, in_the_end = 9;
  int range = last_usual;
  for (int i = 0; i < tries; i++) {
    // The range found last goes into the next call, starting with the last usual one.
    range =
        DrawRange({&row.Range[1], sixth_card}, range, [](int one) { return one <= last_usual; });
    const auto card = CardFrom(row, range);
    // Item keys below Index_Gold are things; from there on only the skill badge is accepted.
    if (card.ItemKey < Index_Gold || card.ItemKey == Index_ChPropretyItem) return card;
  }
  // After 200 refusals a card comes straight from range 9, without the check above.
  const KeyRange& keys = row.Range[in_the_end].GachaItem;
  return Card(TheEngine().random.Int(keys.Start, keys.End));
}

Cards FreeCards(int second) {
  const Struct_GachaProb& row = RangesOfTheLevel();
  const auto first = FirstFreeCard(row);
  return {first, CardFrom(row, second, 200)};
}

void Give(const Cards& cards) {
  for (const auto& card : cards)
    CommonScr::Set_AddMailBoxItem(card.ItemKey, card.Count, MailFrom::CardDraw);
}

void Keep() {
  Data().Save_MyProfileData();
  News::instance->badges_changed.Tell();
  News::instance->game_changed.Tell();
}

}  // namespace

std::array<CardOffer, 4> CommonScr::CardOffers() {
  constexpr int five_keys = 5;
  const Struct_S_T_PlayInfo& info = Data().S_T_PlayInfo_Data;
  return {{{GachaType::Five, {PriceType::Dia, info.GachaDia_Six}, info.GachDiaCount_5},
           {GachaType::One, {PriceType::Dia, info.GachaDia_One}, info.GachDiaCount_1},
           {GachaType::KeyFive, {PriceType::GoldKey, five_keys}, five_keys},
           {GachaType::One, {PriceType::GoldKey, info.GachaGoldkey_One}, info.GachGoldKey_1}}};
}

CardOffer CommonScr::SecondFreeDraw() {
  // With 0 points, DrawCards leaves the bonus box as it was.
  return {GachaType::Two, {PriceType::Dia, 195}, 0};
}

Cards CommonScr::CreateResultCardData(GachaType f_Type) {
  switch (f_Type) {
    case GachaType::One:
      return PaidCards(1);
    case GachaType::Two:
      return FreeCards(second_free_card);
    case GachaType::Five:
      return SixCards();
    case GachaType::KeyFive:
      return PaidCards(5);
    default:
      return {};
  }
}

Cards CommonScr::CardsFor(const CardOffer& offer) {
  // An offer of kind Two is the bought repetition, so its second card comes from range 16, where
  // the day's free draw uses range 15.
  const bool free_kind = offer.kind == GachaType::Two;
  return free_kind ? FreeCards(second_bought_card) : CreateResultCardData(offer.kind);
}

Cards CommonScr::DrawCards(const CardOffer& offer) {
  const Cards cards = CardsFor(offer);
  Give(cards);
  // Has to come before Keep, since filling the box doesn't save.
  FillBonusBox(offer.points);
  Keep();
  return cards;
}

Cards CommonScr::DrawFreeCards() {
  const Cards cards = CreateResultCardData(GachaType::Two);
  Give(cards);
  // The free draw is used up before Keep, so that it is saved together with the draw.
  TakeFreeDraw();
  Keep();
  return cards;
}
