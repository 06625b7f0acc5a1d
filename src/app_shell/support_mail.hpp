#pragma once

#include <string>

// Lets the player write to support.
namespace SendMailData {

void SendMail2();      // opens the device's mail program on a prepared message
std::string Letter();  // the link that does so

}  // namespace SendMailData
