/*
 * Scrolls the host's first child by shifting it from the home position noted in Created. Drags,
 * flicks and calls from code all pass through ScrollTo, which clamps to the present reach and then
 * tells the subclass through Moved. Drags only add up their distance; Update turns that into a
 * speed once a frame and carries the content on after the finger has left.
 */
#include "engine/widgets/scroll_list.hpp"

#include <algorithm>
#include <utility>

#include "engine/engine.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/widgets/sprite.hpp"

namespace {

constexpr float friction = 4;  // how fast a flick dies down
constexpr float slowest = 10;  // units a second; slower than this it stands
constexpr float margin = 8;    // left free behind the last row
constexpr float fade_height = 36;

}  // namespace

void ScrollList::Created() {
  if (auto content = Host().ChildAt(0)) home_ = content->Position();
  if (!tells_of_more_) return;
  fade_ = Host().Add("More");
  fade_->SetPosition({0, (fade_height - size_.y) / 2, 0});
  auto& sprite = ::Add<Sprite>(*fade_);
  sprite.SetPicture("List_More");
  sprite.SetSize({size_.x, fade_height});
}

// From a place to another, in the direction in which the list goes on: to the left, or up.
float ScrollList::Forward(Vec2 from, Vec2 to) const {
  // Positive towards later rows: a finger going from y 10 to y 30 gives 20.
  return along_ == Along::X ? from.x - to.x : to.y - from.y;
}

float ScrollList::Longest() const {
  auto content = Host().ChildAt(0);
  if (!content) return 0;
  float furthest = 0;
  content->EachChild([&](const Object& row) {
    auto looks = row.Get<Widget>();
    if (!row.Shown() || !looks) return;
    Vec2 at{row.Position().x, row.Position().y};
    Vec2 half = looks->Size() * 0.5f;
    // The row's far edge, measured from the list's centre. With home y 200, a row 100 high at y
    // -400 ends at 250; a list 500 high shows 250 of that, so 8 units of scrolling remain, the
    // margin.
    float end = along_ == Along::X ? home_.x + at.x + half.x : -(home_.y + at.y - half.y);
    furthest = std::max(furthest, end);
  });
  float view = (along_ == Along::X ? size_.x : size_.y) / 2;
  return std::max(0.0f, furthest + margin - view);
}

void ScrollList::ScrollTo(float units) {
  auto content = Host().ChildAt(0);
  if (!content) return;
  scrolled_ = std::clamp(units, 0.0f, Longest());
  Vec3 shift = along_ == Along::X ? Vec3{-scrolled_, 0, 0} : Vec3{0, scrolled_, 0};
  // Counted from home each time, so that rounding errors don't add up.
  content->SetPosition(home_ + shift);
  Moved();
}

void ScrollList::Press(Vec2 at) {
  held_ = true;
  speed_ = dragged_ = 0;
  last_ = at;
}

void ScrollList::Drag(Vec2 at) {
  float moved = Forward(last_, at);
  last_ = at;
  dragged_ += moved;
  ScrollTo(scrolled_ + moved);
}

void ScrollList::Release(bool) {
  held_ = false;
}

void ScrollList::Update() {
  if (scrolled_ > 0 && scrolled_ > Longest()) ScrollTo(scrolled_);  // some rows are gone
  if (fade_) fade_->Show(HasMore());
  float seconds = TheEngine().time.real_delta;
  // Several drags may fall into one frame, so their sum is taken and reset here. A frame without
  // time would divide by zero.
  if (held_ && seconds > 0) speed_ = Mix(speed_, std::exchange(dragged_, 0) / seconds, 0.5f);
  if (held_ || std::abs(speed_) < slowest) return;
  ScrollTo(scrolled_ + speed_ * seconds);
  // At 0.02 seconds a frame 92 percent of the speed is left. The lower bound keeps a frame longer
  // than a quarter of a second from turning the flick round.
  speed_ *= std::max(0.0f, 1 - friction * seconds);
}

void ReadMore(ScrollList& list, Attributes& given) {
  if (!given.Yes("more", false)) return;
  // The fade lies along the lower edge, so it suits only a list that runs along y.
  if (list.Direction() != ScrollList::Along::Y) given.Refuse("more", "yes");
  list.TellOfMore();
}

// <scroll size="480 500" along="y" more="yes"><object name="Grid" at="0 200"/></scroll>
static const LayoutTag scroll_tag("scroll", [](Object& object, Attributes& given) {
  auto& list = Add<ScrollList>(object);
  list.SetSize(given.Pair("size"));
  std::string along = given.Text("along", "y");
  if (along != "x" && along != "y") given.Refuse("along", along);
  list.SetAlong(along == "x" ? ScrollList::Along::X : ScrollList::Along::Y);
  ReadMore(list, given);
});
