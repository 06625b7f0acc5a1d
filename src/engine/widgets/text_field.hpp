#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "engine/widgets/widget.hpp"

// A line that the player types. A tap on it sets the caret behind its last letter, one elsewhere
// takes the caret away.
class TextField : public Widget {
 public:
  // What comes from the keyboard, into the line with the caret: "\b" takes its last letter back,
  // "\n" is the Enter key.
  static void Type(std::string_view keys);
  static bool HasCaret();

  const std::string& Text() const { return text_; }
  void SetText(std::string text) { text_ = std::move(text); }
  void SetHint(std::string hint) { hint_ = std::move(hint); }  // shows while it is empty
  void SetLook(const TextLook& look, bool secret) { look_ = look, secret_ = secret; }
  std::function<void()> changed = [] {};
  std::function<void()> entered = [] {};

  void Update() override;
  void Draw(Canvas& canvas, const Spot& spot) override;
  bool TakesTouch() const override { return true; }
  void Release(bool inside) override;

 private:
  void Take(std::string_view key);

  static inline Ref<TextField> caret_;
  std::string typed_;  // until the next frame
  std::string text_, hint_;
  TextLook look_;
  bool secret_ = false;
};
