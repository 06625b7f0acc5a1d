/*
 * Asks a function for the seconds left in each update, and redraws and tells listeners only when
 * the number differs from the shown one. To shows the first value silently, so listeners hear only
 * later changes.
 */
#include "kit/countdown.hpp"

#include "data/texts.hpp"
#include "kit/labels.hpp"

COMPONENT(Countdown);

void Countdown::To(std::function<int64_t()> seconds, std::function<void()> over,
                   std::function<void()> less) {
  seconds_ = std::move(seconds);
  over_ = std::move(over);
  less_ = std::move(less);
  Show(seconds_());
}

void Countdown::Update() {
  if (!seconds_) return;
  const int64_t left = seconds_();
  if (left == shown_) return;
  Show(left);
  const auto tell = left > 0 ? less_ : over_;  // what it does may set this anew
  if (tell) tell();
}

void Countdown::Show(int64_t seconds) {
  shown_ = seconds;
  CommonScr::SetText(
      Host(), seconds > 0 ? CommonScr::Get_ProductionTimeText(static_cast<float>(seconds)) : "");
}
