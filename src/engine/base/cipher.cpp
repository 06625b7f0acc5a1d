/*
 * Encrypts text with AES in CBC mode through OpenSSL and carries the result as Base64. Encrypt
 * runs the cipher and then encodes the bytes; Decrypt decodes first and runs the same function the
 * other way. Both directions need the same key and start. Failures throw, so a caller never gets
 * half a text.
 */
#include "engine/base/cipher.hpp"

#include <openssl/evp.h>

#include <memory>

#include "engine/base/failure.hpp"

namespace {

// The key's length in bytes alone picks the cipher: 16 gives AES-128, 24 AES-192 and 32 AES-256.
const EVP_CIPHER* KindFor(std::string_view key) {
  switch (key.size()) {
    case 16:
      return EVP_aes_128_cbc();
    case 24:
      return EVP_aes_192_cbc();
    case 32:
      return EVP_aes_256_cbc();
    default:
      throw Failure("a key of " + std::to_string(key.size()) + " bytes fits no cipher");
  }
}

// CBC reads 16 bytes from start whatever the length of the view, so callers must pass at least
// that many.
std::string Run(std::string_view text, std::string_view key, std::string_view start, bool encrypt) {
  using Context = std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)>;
  Context cipher(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
  auto bytes = [](std::string_view data) {
    return reinterpret_cast<const unsigned char*>(data.data());
  };
  // Padding adds 1 to 16 bytes when encrypting: 5 bytes become 16, and 16 become 32. The spare
  // block leaves room for that.
  std::string result(text.size() + 16, '\0');
  auto* out = reinterpret_cast<unsigned char*>(result.data());
  int length = 0, rest = 0;
  // The steps must run in this order, and the first that fails stops the rest. The final one
  // writes behind the bytes that the update has put out, hence out + length.
  bool done = EVP_CipherInit_ex(cipher.get(), KindFor(key), nullptr, bytes(key), bytes(start),
                                encrypt) == 1 &&
              EVP_CipherUpdate(cipher.get(), out, &length, bytes(text), int(text.size())) == 1 &&
              EVP_CipherFinal_ex(cipher.get(), out + length, &rest) == 1;
  if (!done) throw Failure("the text can't be decrypted: it is damaged or has another key");
  result.resize(static_cast<size_t>(length + rest));
  return result;
}

std::string ToBase64(std::string_view data) {
  // The encoder also writes a closing zero byte. For 4 bytes of data this makes room for 8
  // characters and that zero, which the resize then cuts off.
  std::string text((data.size() + 2) / 3 * 4 + 1, '\0');
  int length = EVP_EncodeBlock(reinterpret_cast<unsigned char*>(text.data()),
                               reinterpret_cast<const unsigned char*>(data.data()),
                               static_cast<int>(data.size()));
  text.resize(static_cast<size_t>(length));
  return text;
}

std::string FromBase64(std::string_view text) {
  std::string data(text.size() / 4 * 3 + 1, '\0');
  // Base64 comes in groups of four characters, so another length is refused before decoding.
  int length = text.size() % 4 != 0
                   ? -1
                   : EVP_DecodeBlock(reinterpret_cast<unsigned char*>(data.data()),
                                     reinterpret_cast<const unsigned char*>(text.data()),
                                     static_cast<int>(text.size()));
  if (length < 0) throw Failure("the text is no Base64");
  // The decoder counts the padding as zero bytes.
  size_t padding = text.ends_with("==") ? 2 : text.ends_with("=") ? 1 : 0;
  // "QQ==" decodes to 3 bytes, of which the 2 for the padding are dropped, leaving 1.
  data.resize(static_cast<size_t>(length) - padding);
  return data;
}

}  // namespace

std::string Cipher::Encrypt(std::string_view text, std::string_view key, std::string_view start) {
  return ToBase64(Run(text, key, start, true));
}

std::string Cipher::Decrypt(std::string_view base64, std::string_view key, std::string_view start) {
  return Run(FromBase64(base64), key, start, false);
}
