#include "engine/scene/laid_tween.hpp"

#include "engine/engine.hpp"
#include "engine/scene/layout_tag.hpp"

void LaidTween::Decide() {
  if (Host().ShownInTree()) seen_ = TheEngine().time.frame;
}

void LaidTween::Play() {
  Rewind();
  off_ = false;
  TheEngine().tweens.Begin(Host(), value, to, seconds, ease, options);
}

void LaidTween::PlayBack() {
  Decide();
  float way = Length(to - from);
  float left = way > 0 ? Length(Tweens::Get(Host(), value) - from) / way : 0;
  TheEngine().tweens.Begin(Host(), value, from, seconds * left, ease, {});
}

void LaidTween::Rewind() {
  Decide();
  Tweens::End(Host(), value);
  Tweens::Set(Host(), value, from);
}

void LaidTween::Stop() {
  off_ = true;
  Tweens::End(Host(), value);
}

void LaidTween::Switch(bool on) {
  if (!on) return Stop();
  if (!Tweens::Running(Host(), value)) Play();
}

void LaidTween::Animate() {
  int64_t frame = TheEngine().time.frame;
  if (when_shown && !off_ && seen_ < frame - 1) Play();
  seen_ = frame;
}

Ease ReadEase(Attributes& given) {
  constexpr std::pair<std::string_view, Ease> eases[] = {{"", Ease::InOut},
                                                         {"linear", Ease::Linear},
                                                         {"bounce-in", Ease::BounceIn},
                                                         {"bounce-out", Ease::BounceOut}};
  std::string text = given.Text("ease");
  for (const auto& [name, ease] : eases)
    if (name == text) return ease;
  given.Refuse("ease", text);
  return Ease::InOut;
}

namespace {

struct Change {
  const char* name;
  Tweens::Value value;
  size_t short_form;  // so many numbers tell each of its ends, where they aren't three
};
constexpr Change changes[] = {{"at", Tweens::Value::Position, 2},
                              {"turn", Tweens::Value::Rotation, 1},
                              {"scale", Tweens::Value::Scale, 1},
                              {"alpha", Tweens::Value::Alpha, 1}};

// One end of the way, from as many numbers as the layout gives it.
Vec3 End(Tweens::Value value, std::span<const float> numbers) {
  if (numbers.size() == 3) return {numbers[0], numbers[1], numbers[2]};
  if (numbers.size() == 2) return {numbers[0], numbers[1], 0};
  if (value == Tweens::Value::Rotation) return {0, 0, numbers[0]};
  if (value == Tweens::Value::Scale) return Vec3{1, 1, 1} * numbers[0];
  return {numbers[0], 0, 0};
}

Loop ReadLoop(Attributes& given) {
  std::string text = given.Text("loop");
  if (text == "again") return Loop::Again;
  if (text == "to and fro") return Loop::ToAndFro;
  if (!text.empty()) given.Refuse("loop", text);
  return Loop::Once;
}

// <tween scale="1 1.15" seconds="0.4" loop="to and fro"/>: from the first to the second, when its
// object is shown. Others are at="0 -40  0 0", turn="0 360" and alpha="0 1"; one tween may have
// several. loop="again" begins anew each time; delay="0.3" waits before it begins; play="no" leaves
// it to code.
const LayoutPart tween_part("tween", [](Object& object, Attributes& given) {
  float seconds = given.Number("seconds", 0.2f);
  Ease ease = ReadEase(given);
  TweenOptions options{.delay = given.Number("delay", 0), .loop = ReadLoop(given)};
  bool when_shown = given.Yes("play", true);
  for (const Change& change : changes) {
    if (!given.Has(change.name)) continue;
    auto numbers = given.Numbers(change.name, 2 * change.short_form, 6);
    if (numbers.empty()) continue;
    size_t half = numbers.size() / 2;
    if (numbers.size() % 2 || (half != change.short_form && half != 3)) {
      given.Refuse(change.name, given.Text(change.name));
      continue;
    }
    auto& tween = Add<LaidTween>(object);
    tween.value = change.value;
    tween.from = End(change.value, {numbers.data(), half});
    tween.to = End(change.value, {numbers.data() + half, half});
    tween.seconds = seconds;
    tween.ease = ease;
    tween.options = options;
    tween.when_shown = when_shown;
  }
});

}  // namespace
