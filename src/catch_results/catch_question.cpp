/*
 * Asks the player to confirm what happens to a caught fish and lists what the payment is made of.
 * OpenFor stores the fish, the choice, the sum and the terms before it opens the window, because
 * Set_Windows and its helpers read nothing but these fields. Each bonus that applies takes the
 * next free cell through ShowPart, which counts it in bonuses_shown_. FitQuestion turns that count
 * into a height, so it has to run after all the cells are placed.
 */
#include "catch_results/catch_question.hpp"

#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/frame.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/price_tag.hpp"
#include "kit/sound_manger.hpp"
#include "rules/bag.hpp"
#include "rules/catch_worth.hpp"
#include "rules/purse.hpp"

COMPONENT(CatchQuestion);

namespace {

constexpr float bonus_column = 260, bonus_row = 40;

std::string Amount(int amount) {
  return Text::Grouped(int64_t(amount));
}

}  // namespace

// The sum in paid comes ready from the caller. The bonus cells only explain it; it is never added
// up from them.
void CatchQuestion::OpenFor(const Struct_Fish& fish, CatchChoice choice, int paid,
                            const CatchWorth::Terms& terms) {
  fish_ = fish;
  choice_ = choice;
  paid_ = paid;
  terms_ = terms;
  OpenWindows(true);
}

void CatchQuestion::Set_Windows() {
  // Indexed by CatchChoice, so the order of the texts must follow the enum: Sell takes 5231,
  // Release 5232, Keep 5285.
  constexpr int questions[] = {0, 5231, 5232, 5285}, diamonds = 18;
  Write("Frame/Desc", "[FBF300]" + CommonScr::Get_Language_Data(fish_.NameId) + "[-]" +
                          CommonScr::Get_Language_Data(questions[static_cast<int>(choice_)]));
  // ShowPart only ever shows cells, so those of the last fish are hidden here, and the count
  // starts again with them.
  Part("Frame/Bonuses").EachChild([](Object& bonus) { bonus.Hide(); });
  bonuses_shown_ = 0;
  Part("Frame/Res").Show(choice_ != CatchChoice::Keep);
  if (choice_ == CatchChoice::Sell) ShowSale();
  if (choice_ == CatchChoice::Release) ShowRelease();
  const bool big_hit = fish_.BigHitFlg == 1;
  Part("Frame/BigHit").Show(big_hit);
  if (big_hit) {
    PlaySound(diamonds);
    Write("Frame/BigHit/Count", "x " + Text::Grouped(int64_t(fish_.BigHitDia)));
  }
  FitQuestion();
}

// The box is as high as what it shows.
void CatchQuestion::FitQuestion() {
  constexpr float width = 560, margin = 24, gap = 12;
  constexpr std::pair<const char*, float> rows[] = {
      {"Desc", 76}, {"Res", 84}, {"Bonuses", 0}, {"BigHit", 56}, {"Btn_Yes", 72}};
  Object& frame = Part("Frame");
  const auto height = [&](const char* name, float high) {
    // A height of 0 in the table marks the bonuses, two to a row: three of them need (3 + 1) / 2 =
    // 2 rows, 80 high. With none the result stays 0 and no gap is added either.
    if (high == 0) high = bonus_row * static_cast<float>((bonuses_shown_ + 1) / 2);
    return frame.Part(name).Shown() && high > 0 ? high + gap : 0;
  };
  // Each row brings a gap along, one more than lies between the rows, so one is taken off. With
  // only Desc and Btn_Yes shown: 36 + 88 + 84 = 208.
  float all = 2 * margin - gap;
  for (auto [name, high] : rows) all += height(name, high);
  ResizeFrame(frame, {width, all});
  // Positions count from the middle of the frame, so the first row starts half the height up, less
  // the margin. For a height of 208 that is 80, and Desc, 76 high, is centred at 42.
  float top = all / 2 - margin;
  for (auto [name, high] : rows) {
    const float room = height(name, high);
    const bool several = high == 0;  // they begin with the first
    // The cells hang from their parent, which therefore sits where the first one belongs, in the
    // left column. The second column then lies as far to the right.
    const float x = several ? -bonus_column / 2 : std::string_view(name) == "Btn_Yes" ? 132 : 0;
    frame.Part(name).SetPosition({x, top - (several ? bonus_row : room - gap) / 2, 0});
    top -= room;
  }
  frame.Part("Btn_No").SetPosition({-132, frame.Part("Btn_Yes").Position().y, 0});
}

// Below the amount stands what is in it.
void CatchQuestion::ShowSale() {
  Part<PriceTag>("Frame/Res/Price").ShowGain({PriceType::Gold, paid_});
  // Puts a single part through the same factor and share as the terms demand, so that it can be
  // read as a portion of the whole.
  const auto paid = [this](int amount) {
    return Amount(CatchWorth::Share(amount * terms_.gold_times, terms_.half));
  };
  const int percent = terms_.holder_percent;
  // Place 0 means that there is no holder's part to show.
  if (const int place = CatchWorth::HolderPlace(percent)) {
    constexpr int texts[] = {0, 5677, 5827, 5829};
    ShowPart("Holder", CommonScr::Get_Language_Data(texts[place]),
             paid(CatchWorth::HolderPart(fish_.LandingRewardGold, percent)));
    Part<Sprite>("Frame/Bonuses/Holder/Icon").SetPicture("Rank_" + std::to_string(place));
  }
  // No amount stands here, since the factor is already in the amounts of the other cells.
  if (terms_.gold_times > 1)
    ShowPart("Event", CommonScr::Get_Language_Data(5933, std::to_string(terms_.gold_times)), "");
  ShowPremium(EnumPremiar::ResultSellGold);
  ShowPart("Property", CommonScr::Get_Language_Data(5882), paid(fish_.ChPropertySellMoney));
  ShowBurning(FishBuringType::Gold, "GoldUp");
}

void CatchQuestion::ShowRelease() {
  Part<PriceTag>("Frame/Res/Price").ShowGain({PriceType::Eco, paid_});
  ShowPremium(EnumPremiar::ResultSellEco);
  // The event's factor applies to gold alone, so only the share is taken here.
  ShowPart("Property", CommonScr::Get_Language_Data(5882),
           Amount(CatchWorth::Share(fish_.ChPropretyLifeMoney, terms_.half)));
  ShowBurning(FishBuringType::Eco, "EcoUp");
}

// One cell after the other, in two columns.
void CatchQuestion::ShowPart(const char* name, const std::string& text, const std::string& amount) {
  Object& bonus = Part("Frame/Bonuses").Part(name);
  bonus.Show();
  // The count before this cell gives its place: the fourth, with 3 before it, lands in column 1
  // and row 1, at 260 and -40.
  bonus.SetPosition({bonus_column * static_cast<float>(bonuses_shown_ % 2),
                     -bonus_row * static_cast<float>(bonuses_shown_ / 2), 0});
  bonuses_shown_++;
  CommonScr::SetText(bonus.Part("Text"), text);
  CommonScr::SetText(bonus.Part("Count"), amount);
}

void CatchQuestion::ShowPremium(EnumPremiar kind) {
  const float percent = CommonScr::Get_PermiarValum(kind);
  // A bonus that does not apply takes no cell, so the next one moves up into its place.
  if (percent > 0)
    ShowPart("Premium", Text::Plain(percent) + "%" + CommonScr::Get_Language_Data(5624), "");
}

void CatchQuestion::ShowBurning(FishBuringType kind, const char* icon) {
  if (fish_.Burning[static_cast<int>(kind)] == 0) return;
  ShowPart("Burning", "x" + Text::Plain(CommonScr::BurningFactor(kind)), "");
  Part<Sprite>("Frame/Bonuses/Burning/Icon").SetPicture(icon);
}
