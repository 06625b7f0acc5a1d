/*
 * Fills a window with a text, prices and one or two answers, and runs the callback of the answer
 * that is pressed. Ask keeps both callbacks and the time, sizes the frame, places everything from
 * that size and opens the window last. A press then goes through Answer, which may ignore it for
 * coming too early.
 */
#include "kit/question_box.hpp"

#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/frame.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/price_tag.hpp"
#include "kit/scene_news.hpp"

COMPONENT(QuestionBox);

namespace {

constexpr float width = 560, height = 260;
constexpr float price_height = 52, well_margin = 8;  // two prices a line
constexpr float button_side = 132, button_height = 72, margin = 24;

// Orange is the game's advice, and it never advises to pay diamonds or to give something up.
bool IsAdvice(const Question& question) {
  // Only diamonds that are paid count; as a gain they leave "Yes" its orange.
  const bool pays_diamonds =
      question.costs && std::ranges::count(question.prices, PriceType::Dia, &Price::currency) > 0;
  return !question.for_good && !pays_diamonds;
}

}  // namespace

Question Notice(int text) {
  return Notice(CommonScr::Get_Language_Data(text));
}

void QuestionBox::Created() {
  OnPress("Frame/Btn_Yes", &QuestionBox::Btn_Yes);
  OnPress("Frame/Btn_No", &QuestionBox::Btn_No);
}

void QuestionBox::Ask(const Question& question, std::function<void()> yes,
                      std::function<void()> no) {
  asked_at_ = TheEngine().time.real;
  yes_ = std::move(yes);
  no_ = std::move(no);

  // The box grows upward by the room of a price.
  const auto lines = static_cast<float>((question.prices.size() + 1) / 2);
  // Three prices take two lines: the well is 2 * 52 + 8 = 112 high and the box 260 + 112 + 8 =
  // 380. Without prices the box stays at 260.
  const float well = lines * price_height + well_margin;
  const float high = height + (lines > 0 ? well + well_margin : 0);
  ResizeFrame(Part("Frame"), {width, high});
  const float buttons = -high / 2 + margin + button_height / 2;
  Part("Frame/Desc").SetPosition({0, high / 2 - 86, 0});
  Part("Frame/Price").Show(lines > 0);
  Part("Frame/Price").SetPosition({0, buttons + (button_height + well) / 2 + 16, 0});
  Part<Sprite>("Frame/Price").SetSize({width - 2 * margin, well});
  ShowPrices(question);
  Part("Frame/Price/Discount").Show(!question.discount.empty());
  Part("Frame/Price/Discount").SetPosition({190, well / 2 + 8, 0});  // over the prices
  Write("Frame/Price/Discount/Text", question.discount);

  Write("Frame/Desc", question.text);
  const bool one_answer = question.yes == 0 || question.no == 0;
  auto place = [&](const char* button, int text, float x) {
    Part(button).Show(text != 0);
    Part(button).SetPosition({one_answer ? 0 : x, buttons, 0});
    if (text != 0) Write(std::string(button) + "/Text", text);
  };
  place("Frame/Btn_No", question.no, -button_side);
  place("Frame/Btn_Yes", question.yes, button_side);
  Part<Sprite>("Frame/Btn_No").SetPicture(question.yes == 0 ? "button.main" : "button");
  Part<Sprite>("Frame/Btn_Yes").SetPicture(IsAdvice(question) ? "button.main" : "button");
  // Undoes the shift that KeepClear may have given the question before, and must come ahead of it,
  // since it measures where "Yes" stands on the screen.
  Part("Frame").SetPosition({});
  if (!one_answer) KeepClear();
  OpenWindows(true);
}

// Where one question follows another, its "Yes" stands above the finger that answered the last one:
// it may tap once more.
void QuestionBox::KeepClear() {
  constexpr double in_a_row = 1;
  constexpr float near = 60, higher = 120;
  const auto& last = SceneNews::instance->last_tap;
  const bool follows = last.button && last.button->Name() == "Btn_Yes" &&
                       TheEngine().time.real - last.seconds < in_a_row;
  const float yes = Part("Frame/Btn_Yes").ScreenSpot().at.y;
  if (follows && std::abs(last.place.y - yes) < near) Part("Frame").SetPosition({0, higher, 0});
}

void QuestionBox::ShowPrices(const Question& question) {
  constexpr int most = 6;
  constexpr float side = 124;  // of two, from the middle
  const int count = static_cast<int>(question.prices.size()), lines = (count + 1) / 2;
  for (int number = 0; number < most; number++) {
    Object& place = Part("Frame/Price/" + std::to_string(number + 1));
    // The box is used again, so places left from a longer list have to be hidden.
    place.Show(number < count);
    if (number >= count) continue;
    // The last of an odd number stands in the middle of its line.
    const bool alone = number == count - 1 && number % 2 == 0;
    // The halves centre the lines around the well's middle: of two lines the first is at 0.5 and
    // the second at -0.5, which makes 26 and -26. The division number / 2 is meant to drop the
    // rest, as both prices of a line share it.
    const float line = static_cast<float>(lines - 1) / 2 - static_cast<float>(number / 2);
    place.SetPosition({alone ? 0 : number % 2 == 0 ? -side : side, line * price_height, 0});
    auto& tag = *place.Get<PriceTag>();
    const Price& price = question.prices[static_cast<size_t>(number)];
    // This goes before costs: a price shown with what is held is treated as a cost either way.
    if (question.held)
      tag.ShowHeld(price);
    else
      question.costs ? tag.Show(price) : tag.ShowGain(price);
  }
}

// The second of two quick taps isn't an answer: nobody has read the question yet.
void QuestionBox::Answer(std::function<void()> answer) {
  constexpr double to_read = 0.25;
  if (TheEngine().time.real - asked_at_ < to_read) return;
  // Closed before the callback runs, so that the callback can ask the next question in this same
  // box and have it stay open. The answer is a copy, which outlives the new callbacks that Ask
  // then stores.
  OpenWindows(false);
  if (answer) answer();
}
