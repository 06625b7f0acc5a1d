#pragma once

#include <string>
#include <string_view>

// The form of every player file: one string in a serialised message, which is the Base64 text of
// the encrypted record text.

// AES-128 in CBC mode with PKCS#7 padding, as Base64. The key, 16 bytes, is the initialisation
// vector too: existing files are written so. Decrypting anything else is a Failure.
std::string Encrypt(std::string_view text, std::string_view key);
std::string Decrypt(std::string_view base64, std::string_view key);

std::string PackString(std::string_view text);
std::string UnpackString(std::string_view message);  // a Failure if it is no such message
