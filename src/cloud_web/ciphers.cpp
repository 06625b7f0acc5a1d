/*
 * Encrypts and decrypts texts in two ways over the same Cipher. The 256 pair passes the caller's
 * key on as it is, with a fixed start, and works on the text's own bytes. The 128 pair derives key
 * and start from a pass text and works on UTF-16. Decrypting throws when the result isn't a text.
 */
#include "cloud_web/ciphers.hpp"

#include <openssl/evp.h>

#include <codecvt>
#include <locale>

#include "engine/base/cipher.hpp"
#include "engine/base/failure.hpp"

namespace {

// Both ways end in an exception for a text that is none, as what a wrong key leaves.
using Utf16 = std::wstring_convert<std::codecvt_utf8_utf16<char16_t>, char16_t>;

std::string AsUtf16(const std::string& text) {
  std::u16string wide = Utf16().from_bytes(text);
  return {reinterpret_cast<const char*>(wide.data()), wide.size() * 2};
}

std::string FromUtf16(const std::string& bytes) {
  // Keeps the copy below within wide: 5 bytes would get room for 2 letters, which is 4 bytes.
  if (bytes.size() % 2 != 0) throw Failure("the text has half a letter");
  std::u16string wide(bytes.size() / 2, 0);
  std::memcpy(wide.data(), bytes.data(), bytes.size());
  return Utf16().to_bytes(wide);
}

struct KeyAndStart {
  explicit KeyAndStart(const std::string& pass_text) {
    constexpr int rounds = 100, key_length = 32, start_length = 16;
    // The salt is the pass text's length in UTF-16 units, written as digits: twelve plain letters
    // give 12.
    std::string salt = std::to_string(Utf16().from_bytes(pass_text).size());
    // One run yields 48 bytes: the first 32 are the key, the last 16 the start. Other rounds, salt
    // or lengths would leave texts encrypted before unreadable.
    unsigned char bytes[key_length + start_length];
    PKCS5_PBKDF2_HMAC_SHA1(pass_text.data(), static_cast<int>(pass_text.size()),
                           reinterpret_cast<const unsigned char*>(salt.data()),
                           static_cast<int>(salt.size()), rounds, sizeof bytes, bytes);
    key.assign(bytes, bytes + key_length);
    start.assign(bytes + key_length, bytes + sizeof bytes);
  }
  std::string key, start;
};

const std::string no_start(16, '\0');

}  // namespace

std::string CommonScr::AESEncrypt256(const std::string& Input, const std::string& key) {
  return Cipher::Encrypt(Input, key, no_start);
}

std::string CommonScr::AESDecrypt256(const std::string& Input, const std::string& key) {
  std::string text = Cipher::Decrypt(Input, key, no_start);
  // The result is dropped; the conversion is there to throw if the bytes aren't UTF-8.
  Utf16().from_bytes(text);
  return text;
}

std::string CommonScr::AESEncrypt128(const std::string& Input, const std::string& key) {
  KeyAndStart secret(key);
  return Cipher::Encrypt(AsUtf16(Input), secret.key, secret.start);
}

std::string CommonScr::AESDecrypt128(const std::string& Input, const std::string& key) {
  KeyAndStart secret(key);
  return FromUtf16(Cipher::Decrypt(Input, secret.key, secret.start));
}
