#pragma once

#include <string>
#include <string_view>

// Texts under a key: AES in CBC mode with PKCS#7 padding, as Base64. The key has 16, 24 or 32
// bytes, the start vector 16; any other key is a Failure, and so is a text that is damaged or under
// another one.
namespace Cipher {

std::string Encrypt(std::string_view text, std::string_view key, std::string_view start);
std::string Decrypt(std::string_view base64, std::string_view key, std::string_view start);

}  // namespace Cipher
