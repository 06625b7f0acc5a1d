#pragma once

#include <string>

// Texts under a key, as Base64. A key of a wrong length, and a text that is damaged or under
// another key, are Failures.
namespace CommonScr {

// The key has 16, 24 or 32 bytes.
std::string AESEncrypt256(const std::string& Input, const std::string& key);
std::string AESDecrypt256(const std::string& Input, const std::string& key);

// Any pass text will do.
std::string AESEncrypt128(const std::string& Input, const std::string& key);
std::string AESDecrypt128(const std::string& Input, const std::string& key);

}  // namespace CommonScr
