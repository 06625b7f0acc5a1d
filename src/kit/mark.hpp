#pragma once

#include <string>
#include <vector>

#include "engine/scene/component.hpp"

// A red mark, which shows while something waits behind its button. The layout says what it asks,
// and the window behind the button answers, in its .cpp file:
//
//   <include name="Btn_Mail" file="Prefabs/PauseEntry" …><set When="Mail"/></include>
//   MARK(Mail, CommonScr::Alarm_MailBox);
//
// A group's button asks for several, <set When="Tuning Make"/>.
class Mark : public Component {
 public:
  void Created() override;
  bool Configure(std::string_view name, std::string_view value) override;

 private:
  void Ask();
  std::vector<std::string> questions_;
};

struct MarkAnswer {
  MarkAnswer(const char* question, bool (*waits)());
};
#define MARK(Question, ...) static const MarkAnswer Question##_mark(#Question, __VA_ARGS__)
