/*
 * Broken settings are written one after the other, and each start must throw a Failure whose
 * message names the file and, if it can be parsed, the entry at fault.
 */
#include "data/settings.hpp"

#include "game_test.hpp"

class SettingsFile : public GameTest {};

TEST_F(SettingsFile, NamesItselfAndWhatIsWrongInIt) {
  struct {
    const char *text, *fault;
  } cases[] = {
      {"{", "assets/settings.json can't be read"},
      {"[]", "assets/settings.json can't be read"},
      {R"({"game_version": 2})", "assets/settings.json: game_version holds a wrong number"},
      {R"({"web": "none"})", "assets/settings.json: web holds a wrong string"},
      {R"({"web": {"host": false}})", "assets/settings.json: host holds a wrong boolean"},
      {R"({"save_pass_phrase": "short"})",
       "assets/settings.json: save_pass_phrase needs at least 16 characters"}};
  game.reset();
  for (const auto& [text, fault] : cases) {
    WriteAsset("settings.json", text);
    try {
      Restart();
      // Reaching this line means the bad text was accepted. The failure isn't fatal, so the other
      // texts still run.
      ADD_FAILURE() << text;
    } catch (const Failure& failure) {
      EXPECT_STREQ(failure.what(), fault);
    }
  }
}
