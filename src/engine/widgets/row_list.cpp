/*
 * Shows a long run of records with a small pool of template copies, moved and filled again as the
 * list scrolls. Filling stores the count and the callback, then scrolls to the present place; the
 * base class clamps that to the new length and calls back through Moved, which places the rows.
 * Scrolling by hand takes the same path.
 */
#include "engine/widgets/row_list.hpp"

#include <algorithm>
#include <cmath>

#include "engine/engine.hpp"
#include "engine/scene/layout_tag.hpp"

void RowList::SetRows(std::string row, Vec2 step, int columns) {
  template_ = std::move(row);
  step_ = step;
  columns_ = std::max(columns, 1);
}

void RowList::Created() {
  // The first row lies at the list's upper left.
  bool sideways = Direction() == Along::X;
  Vec2 across{sideways ? step_.x : step_.x * float(columns_),
              sideways ? step_.y * float(columns_) : step_.y};
  Vec3 first{(sideways ? -size_.x : -across.x) / 2 + step_.x / 2,
             (sideways ? across.y : size_.y) / 2 - step_.y / 2, 0};
  // This must come before the base class's Created, which records the position as the unscrolled
  // home. With size 532 440, step 133 133 and 4 columns it is -199.5, 153.5.
  Host().ChildAt(0)->SetPosition(first);
  ScrollList::Created();
}

void RowList::Fill(int count, Show show) {
  count_ = count;
  show_ = std::move(show);
  Refresh();
}

void RowList::Refresh() {
  // An index of -1 matches no record, so PlaceRows fills the rows in view again even where they
  // stay in place.
  for (Slot& slot : slots_) slot.index = -1;
  ScrollTo(Scrolled());
}

float RowList::Length() const {
  int lines = (count_ + columns_ - 1) / columns_;
  return float(lines) * Step();
}

float RowList::Longest() const {
  return std::max(0.0f, Length() - View());
}

void RowList::ScrollToRow(int index) {
  float begin = float(index / columns_) * Step();
  // Stays put if the row's line is in full view, else moves just far enough.
  ScrollTo(std::clamp(Scrolled(), begin + Step() - View(), begin));
}

Ref<Object> RowList::Row(int index) const {
  for (const Slot& slot : slots_)
    if (slot.index == index) return slot.row;
  return {};
}

void RowList::PlaceRows() {
  const int lines = int(std::ceil(View() / Step())) + 1;  // the first may be half out of view
  const int first = int(Scrolled() / Step()) * columns_;
  const int last = std::min(first + lines * columns_, count_);
  Object& content = *Host().ChildAt(0);
  while (int(slots_.size()) < std::min(lines * columns_, count_)) {
    auto row = TheEngine().Instance(template_, content);
    if (!row) return;
    slots_.push_back({row});
  }
  for (Slot& slot : slots_)
    if (slot.index < first || slot.index >= last) slot.row->Hide(), slot.index = -1;
  const float begin = in_the_middle_ ? std::max(0.0f, View() - Length()) / 2 : 0;
  const Vec3 origin = Direction() == Along::X ? Vec3{begin, 0, 0} : Vec3{0, -begin, 0};
  for (int index = first; index < last; index++) {
    // The pool holds at least as many slots as there are rows in view, so no two of them share
    // one. With 20 slots, row 20 takes over the copy that showed row 0.
    Slot& slot = slots_[size_t(index) % slots_.size()];
    if (slot.index == index) continue;
    slot.index = index;
    int line = index / columns_, place = index % columns_;
    // Sideways, columns_ counts the rows stacked in one step: with 2, index 5 stands third from
    // the left, second from the top.
    if (Direction() == Along::X) std::swap(line, place);
    slot.row->SetPosition(origin + Vec3{float(place) * step_.x, -float(line) * step_.y, 0});
    slot.row->SetName(std::to_string(index + 1));
    slot.row->Show();
    show_(*slot.row, index);
  }
}

// <list row="Prefabs/ItemCard" size="532 440" step="133 133" columns="4" along="y" more="yes"/>
// <list row="Prefabs/PackCard" size="1128 420" step="376 420" along="x" middle="yes"/>
static const LayoutTag list_tag("list", [](Object& object, Attributes& given) {
  auto& list = Add<RowList>(object);
  list.SetSize(given.Pair("size"));
  if (given.Text("along", "y") == "x") list.SetAlong(ScrollList::Along::X);
  list.SetRows(given.Text("row"), given.Pair("step", {100, 100}), int(given.Number("columns", 1)));
  if (given.Yes("middle", false)) list.KeepToTheMiddle();
  object.Add("Rows");
  ReadMore(list, given);
});
