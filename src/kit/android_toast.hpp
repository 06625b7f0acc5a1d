#pragma once

#include <deque>
#include <string>

#include "engine/scene/component.hpp"

class Label;
class Sprite;

enum class ToastLength { Short, Long };

// Shows short notices near the lower edge, over everything, one after the other.
class AndroidToast : public Component {
 public:
  static inline Ref<AndroidToast> instance;
  static AndroidToast& I();  // makes one where no scene has one
  void Created() override;

  void ShowToastMessage(const std::string& message, ToastLength length);

 private:
  struct Notice {
    std::string text;
    float seconds;
  };
  Routine IEnum_Show();
  void Show(const std::string& text);

  std::deque<Notice> waiting_;
  bool showing_ = false;
  Ref<Sprite> ground_;
  Ref<Label> text_;
};
