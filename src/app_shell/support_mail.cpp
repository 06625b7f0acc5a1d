/*
 * Builds a mailto link with a prepared subject and body and hands it to the device to open.
 */
#include "app_shell/support_mail.hpp"

#include "data/settings.hpp"
#include "engine/device/machine.hpp"
#include "engine/engine.hpp"

void SendMailData::SendMail2() {
  TheEngine().device->OpenAddress(Letter());
}

// Support reads Korean.
std::string SendMailData::Letter() {
  const std::string line = "________";
  const std::string body = "이 곳에 내용을 작성해주세요.\r\n\n\n\n" + line +
                           "\r\nDevice Model : " + Machine::Model() +
                           "\r\nDevice OS : " + Machine::System() + "\r\n" + line;
  // Both parts are encoded because spaces, line breaks and Korean letters can't stand raw in a
  // link.
  return "mailto:" + Settings::instance->addresses.support_mail +
         "?subject=" + Web::Encode("버그 리포트 / 기타 문의사항") + "&body=" + Web::Encode(body);
}
