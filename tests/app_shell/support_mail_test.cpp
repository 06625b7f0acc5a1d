/*
 * Checks that the mail link to support carries the address from the settings and is
 * percent-encoded, with no bare space, plus sign or line break.
 */
#include "app_shell/support_mail.hpp"

#include "data/settings.hpp"
#include "game_test.hpp"

TEST_F(GameTest, ALetterToSupportArrivesInOnePiece) {
  Settings::instance->addresses.support_mail = "help@reedhollow.example";
  const std::string letter = SendMailData::Letter();
  // EB B2 84 are the three UTF-8 bytes of one Korean syllable, U+BC84.
  EXPECT_TRUE(letter.starts_with("mailto:help@reedhollow.example?subject=%EB%B2%84")) << letter;
  EXPECT_NE(letter.find("Device%20Model%20%3A%20"), std::string::npos) << letter;
  EXPECT_EQ(letter.find_first_of(" +\r\n"), std::string::npos) << "a mail link has no such letters";
}
