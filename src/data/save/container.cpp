/*
 * Encrypts record text and wraps the result as one length-prefixed string between a fixed start
 * and a fixed end byte. Reading takes the opposite order: UnpackString first, then Decrypt.
 */
#include "data/save/container.hpp"

#include "engine/base/cipher.hpp"
#include "engine/base/failure.hpp"

namespace {

// Header record with root id 1, header id -1 and version 1.0, then a string record with id 1.
constexpr std::string_view message_start(
    "\x00\x01\x00\x00\x00\xFF\xFF\xFF\xFF\x01\x00\x00\x00\x00\x00\x00\x00\x06\x01\x00\x00\x00", 22);
constexpr char message_end = '\x0B';

}  // namespace

std::string Encrypt(std::string_view text, std::string_view key) {
  return Cipher::Encrypt(text, key, key);
}

std::string Decrypt(std::string_view base64, std::string_view key) {
  return Cipher::Decrypt(base64, key, key);
}

std::string PackString(std::string_view text) {
  std::string message(message_start);
  size_t length = text.size();
  // The length goes out in groups of seven bits, lowest first, with the high bit set while more
  // follow. The cast drops the bits above the byte: 300 becomes AC 02.
  for (; length >= 0x80; length >>= 7) message += static_cast<char>(length | 0x80);
  message += static_cast<char>(length);
  message += text;
  message += message_end;
  return message;
}

std::string UnpackString(std::string_view message) {
  if (message.starts_with(message_start)) {
    size_t at = message_start.size(), length = 0;
    // At most five length bytes are read, so the shift stays below 35.
    for (int shift = 0; at < message.size() && shift < 35; shift += 7) {
      auto byte = static_cast<unsigned char>(message[at++]);
      length |= size_t(byte & 0x7F) << shift;
      if (byte < 0x80) break;
    }
    // The rest must be exactly the text and the end byte, so a cut or lengthened message is
    // refused.
    if (message.size() - at == length + 1 && message.back() == message_end)
      return std::string(message.substr(at, length));
  }
  throw Failure("the file is no saved record");
}
