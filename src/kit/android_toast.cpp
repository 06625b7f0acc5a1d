/*
 * Queues notices and shows them in turn with a single routine. ShowToastMessage adds to the queue
 * and starts the routine only if none is running; a running one picks up what arrives meanwhile
 * and hides the notice when the queue is empty.
 */
#include "kit/android_toast.hpp"

#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"

COMPONENT(AndroidToast);

namespace {

constexpr float short_seconds = 2, long_seconds = 3.5f;
constexpr float fade_seconds = 0.2f;
constexpr Vec2 margin{48, 30};

}  // namespace

AndroidToast& AndroidToast::I() {
  ObjectTree& tree = TheEngine().tree;
  // Created sets the instance while the window is being made, so it can be used right after.
  if (!instance) TheEngine().Instance("windows/AndroidToast", tree.Root())->Keep();
  return *instance;
}

void AndroidToast::Created() {
  if (!instance) {
    instance = this;
    Bind(ground_, "Notice");
    Bind(text_, "Notice/Text");
    return;
  }
  Log::Warning("이미 AndroidToast 싱글톤이 존재하므로 오브젝트를 파괴합니다.");
  // A second toast takes its object along only if nothing else is attached to it.
  bool alone = Host().Components().size() == 1;
  if (alone) Host().Destroy();
}

void AndroidToast::ShowToastMessage(const std::string& message, ToastLength length) {
  waiting_.push_back({message, length == ToastLength::Short ? short_seconds : long_seconds});
  if (!showing_) StartRoutine(IEnum_Show());
}

Routine AndroidToast::IEnum_Show() {
  // Holds showing_ true while the routine runs, which keeps a second one from starting.
  Busy showing(showing_);
  Tweens& tweens = TheEngine().tweens;
  Object& notice = ground_->Host();
  while (!waiting_.empty()) {
    Show(waiting_.front().text);
    float seconds = waiting_.front().seconds;
    waiting_.pop_front();
    notice.SetAlpha(0);
    tweens.Alpha(notice, 1, fade_seconds);
    // Both fades are part of the time: a short notice has 1.8 seconds with its fade in, then 0.2
    // to fade out.
    co_await RealSeconds(seconds - fade_seconds);
    tweens.Alpha(notice, 0, fade_seconds);
    co_await RealSeconds(fade_seconds);
  }
  notice.Hide();
}

void AndroidToast::Show(const std::string& text) {
  Host().MoveTo(TheEngine().tree.Root());  // the last one lies on top
  text_->SetText(text);
  TextLook look = TheEngine().theme.Text("print");
  look.width = text_->Size().x;
  look.height = text_->Size().y;
  ground_->SetSize(Canvas::TextSize(text, look) + margin);
  ground_->Host().Show();
}
