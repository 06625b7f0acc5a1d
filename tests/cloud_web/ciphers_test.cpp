/*
 * Encrypts texts and decrypts them again with both key lengths, compares one result with a fixed
 * value, and expects exceptions for bad keys or damaged input.
 */
#include "cloud_web/ciphers.hpp"

#include <gtest/gtest.h>

#include "engine/base/failure.hpp"

TEST(Ciphers, GiveEveryTextBack) {
  const std::string key = "reed-lake-keeps-all-its-secrets!";
  for (const std::string text : {"", "sixteen letters.", "낚시 1 🎣"}) {
    EXPECT_EQ(CommonScr::AESDecrypt256(CommonScr::AESEncrypt256(text, key), key), text);
    EXPECT_EQ(CommonScr::AESDecrypt128(CommonScr::AESEncrypt128(text, "호수"), "호수"), text);
  }
  EXPECT_EQ(CommonScr::AESEncrypt256("낚시 1", key), "53bdrhqv3YQRf0+KZDHgng==");
}

TEST(Ciphers, RefuseWhatTheyCantRead) {
  EXPECT_THROW(CommonScr::AESEncrypt256("text", "a key of 17 bytes"), Failure);
  // This key has a valid length of 16 bytes, so the text is what fails.
  EXPECT_THROW(CommonScr::AESDecrypt256("no Base64!", "a key of 16 byte"), Failure);
  std::string secret = CommonScr::AESEncrypt128("text", "pass");
  EXPECT_THROW(CommonScr::AESDecrypt128(secret, "Pass"), std::exception);
  // Four Base64 characters are three bytes, so what is left no longer fills whole blocks of 16.
  EXPECT_THROW(CommonScr::AESDecrypt128(secret.substr(4), "pass"), Failure);
}
