#pragma once

#include <functional>
#include <string>

#include "engine/base/date_time.hpp"

// What the game asks of the machine it runs on.
class Device {
 public:
  enum class Language { Other, Korean, Japanese, Chinese, ChineseSimplified, ChineseTraditional };

  virtual ~Device() = default;
  virtual std::string Locale() const = 0;  // such as "ko_KR"
  virtual Language SystemLanguage() const = 0;
  virtual bool NetworkReachable() const = 0;
  virtual void OpenAddress(const std::string& address) = 0;
  virtual void Vibrate() = 0;  // once, briefly
  virtual void Quit() = 0;     // at the end of this frame
  bool QuitAsked() const { return quit_asked_; }

  // Whoever wants to know of messages from the game's makers sets this. A computer gets none.
  std::function<void(const std::string& sender)> PushReceived;
  std::function<DateTime()> Clock = DateTime::LocalNow;  // tests set their own

 protected:
  bool quit_asked_ = false;
};

// The computer that somebody plays on.
class Computer : public Device {
 public:
  std::string Locale() const override;
  Language SystemLanguage() const override;
  bool NetworkReachable() const override;
  void OpenAddress(const std::string& address) override;
  void Vibrate() override {}  // it has no motor
  void Quit() override { quit_asked_ = true; }
};
