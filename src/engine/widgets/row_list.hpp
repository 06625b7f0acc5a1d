#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/widgets/scroll_list.hpp"

// A list whose rows the code fills from records. Only those in view exist, each a copy of one
// template, so that a thousand cost no more than twenty; they are named "1", "2" and so on.
//
//   items_->Fill(records, [this](Object& row, const Struct_MyItemData& item) { … });
class RowList : public ScrollList {
 public:
  using Show = std::function<void(Object& row, int index)>;
  void Fill(int count, Show show);
  // The records are kept as they are now, until the next Fill.
  template <class Record, class ShowRecord>
  void Fill(std::vector<Record> records, ShowRecord show) {
    auto kept = std::make_shared<std::vector<Record>>(std::move(records));
    Fill(int(kept->size()),
         [kept, show](Object& row, int index) { show(row, (*kept)[size_t(index)]); });
  }
  void Refresh();               // shows the rows in view anew
  void ScrollToRow(int index);  // so far that it can be seen
  // Shows the first of its records that is wanted, or else begins at the start.
  template <class Records, class Wanted>
  void BeginWith(const Records& records, Wanted wanted) {
    ScrollTo(0);
    int row = 0;
    for (const auto& record : records) {
      if (wanted(record)) return ScrollToRow(row);
      row++;
    }
  }
  Ref<Object> Row(int index) const;  // none where it isn't in view

  void SetRows(std::string row, Vec2 step, int columns);
  void KeepToTheMiddle() { in_the_middle_ = true; }  // as long as there is room for all
  void Created() override;
  float Longest() const override;

 protected:
  void Moved() override { PlaceRows(); }

 private:
  struct Slot {
    Ref<Object> row;
    int index = -1;
  };
  void PlaceRows();
  float Length() const;  // of all rows
  float Step() const { return Direction() == Along::X ? step_.x : step_.y; }
  float View() const { return Direction() == Along::X ? size_.x : size_.y; }

  std::string template_;
  Vec2 step_{100, 100};
  int columns_ = 1;  // across the direction in which it scrolls
  bool in_the_middle_ = false;
  int count_ = 0;
  Show show_;
  std::vector<Slot> slots_;
};
