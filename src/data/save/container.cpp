#include "data/save/container.hpp"

#include <openssl/evp.h>

#include <memory>

#include "engine/base/failure.hpp"

namespace {

// Header record with root id 1, header id -1 and version 1.0, then a string record with id 1.
constexpr std::string_view message_start(
    "\x00\x01\x00\x00\x00\xFF\xFF\xFF\xFF\x01\x00\x00\x00\x00\x00\x00\x00\x06\x01\x00\x00\x00", 22);
constexpr char message_end = '\x0B';

using Cipher = std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)>;

std::string RunCipher(std::string_view text, std::string_view key, bool encrypt) {
  Cipher cipher(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
  auto bytes = [](std::string_view data) {
    return reinterpret_cast<const unsigned char*>(data.data());
  };
  std::string result(text.size() + 16, '\0');
  auto* out = reinterpret_cast<unsigned char*>(result.data());
  int length = 0, rest = 0;
  bool done = EVP_CipherInit_ex(cipher.get(), EVP_aes_128_cbc(), nullptr, bytes(key), bytes(key),
                                encrypt) == 1 &&
              EVP_CipherUpdate(cipher.get(), out, &length, bytes(text), int(text.size())) == 1 &&
              EVP_CipherFinal_ex(cipher.get(), out + length, &rest) == 1;
  if (!done) throw Failure("the text can't be decrypted: it is damaged or has another key");
  result.resize(static_cast<size_t>(length + rest));
  return result;
}

std::string ToBase64(std::string_view data) {
  std::string text((data.size() + 2) / 3 * 4 + 1, '\0');
  int length = EVP_EncodeBlock(reinterpret_cast<unsigned char*>(text.data()),
                               reinterpret_cast<const unsigned char*>(data.data()),
                               static_cast<int>(data.size()));
  text.resize(static_cast<size_t>(length));
  return text;
}

std::string FromBase64(std::string_view text) {
  std::string data(text.size() / 4 * 3 + 1, '\0');
  int length = text.size() % 4 != 0
                   ? -1
                   : EVP_DecodeBlock(reinterpret_cast<unsigned char*>(data.data()),
                                     reinterpret_cast<const unsigned char*>(text.data()),
                                     static_cast<int>(text.size()));
  if (length < 0) throw Failure("the text is no Base64");
  // The decoder counts the padding as zero bytes.
  size_t padding = text.ends_with("==") ? 2 : text.ends_with("=") ? 1 : 0;
  data.resize(static_cast<size_t>(length) - padding);
  return data;
}

}  // namespace

std::string Encrypt(std::string_view text, std::string_view key) {
  return ToBase64(RunCipher(text, key, true));
}

std::string Decrypt(std::string_view base64, std::string_view key) {
  return RunCipher(FromBase64(base64), key, false);
}

std::string PackString(std::string_view text) {
  std::string message(message_start);
  size_t length = text.size();
  for (; length >= 0x80; length >>= 7) message += static_cast<char>(length | 0x80);
  message += static_cast<char>(length);
  message += text;
  message += message_end;
  return message;
}

std::string UnpackString(std::string_view message) {
  if (message.starts_with(message_start)) {
    size_t at = message_start.size(), length = 0;
    for (int shift = 0; at < message.size() && shift < 35; shift += 7) {
      auto byte = static_cast<unsigned char>(message[at++]);
      length |= size_t(byte & 0x7F) << shift;
      if (byte < 0x80) break;
    }
    if (message.size() - at == length + 1 && message.back() == message_end)
      return std::string(message.substr(at, length));
  }
  throw Failure("the file is no saved record");
}
