#include "kit/question_box.hpp"

#include "engine/base/text.hpp"
#include "engine/widgets/frame.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "rules/item_names.hpp"

COMPONENT(QuestionBox);

namespace {

constexpr float width = 560, height = 260, price_room = 68;
constexpr float second_price = 124;  // from the middle
constexpr float button_side = 132, button_height = 72, margin = 24;

}  // namespace

void QuestionBox::Created() {
  OnPress("Frame/Btn_Yes", &QuestionBox::Btn_Yes);
  OnPress("Frame/Btn_No", &QuestionBox::Btn_No);
}

void QuestionBox::Ask(const Question& question, std::function<void()> yes,
                      std::function<void()> no) {
  yes_ = std::move(yes);
  no_ = std::move(no);

  // The box grows upward by the room of a price.
  const bool priced = question.currency != PriceType::None;
  const float high = height + (priced ? price_room : 0);
  ResizeFrame(Part("Frame"), {width, high});
  const float buttons = -high / 2 + margin + button_height / 2;
  Part("Frame/Desc").SetPosition({0, high / 2 - 86, 0});
  Part("Frame/Price").Show(priced);
  Part("Frame/Price").SetPosition({0, buttons + button_height / 2 + 16 + 30, 0});
  const bool two_prices = question.other_currency != PriceType::None;
  ShowPrice("1", question.currency, question.price, two_prices ? -second_price : 0);
  ShowPrice("2", question.other_currency, question.other_price, second_price);
  Part("Frame/Price/Discount").Show(!question.discount.empty());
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
  OpenWindows(true);
}

void QuestionBox::ShowPrice(const std::string& place, PriceType currency, int64_t price, float x) {
  Object& shown = Part("Frame/Price/" + place);
  shown.Show(currency != PriceType::None);
  if (!shown.Shown()) return;
  shown.SetPosition({x, 0, 0});
  shown.Part<Sprite>("Icon").SetPicture(CommonScr::Get_ItemIconString(static_cast<int>(currency)));
  CommonScr::SetText(shown.Part("Count"), Text::Grouped(price));
}

void QuestionBox::Answer(std::function<void()> answer) {
  OpenWindows(false);
  if (answer) answer();
}
