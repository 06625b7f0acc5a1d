/*
 * Damages written documents at random and checks that reading one either takes it whole or leaves
 * the held record untouched. Each round seeds a Spoiler with its own number, spoils the texts of
 * six kinds of record and hands each text to Read together with the undamaged record. Rounds go on
 * until the time is up or a failure is recorded. At the end the share of texts that could still be
 * read is checked, since damage that is too slight or too heavy would test little.
 */
#include "cloud_web/web_documents.hpp"
#include "data/server_options.hpp"

#include <gtest/gtest.h>

#include <chrono>
#include <cstdlib>
#include <random>

namespace {

// Spoils texts as hosts, networks and attackers do, the same way for the same seed.
class Spoiler {
 public:
  explicit Spoiler(uint32_t seed) : random_(seed) {}

  // Makes one to eight changes, each to what the one before has left. A start equal to the size
  // means the end of the text, and the count is cut to what remains and to 40, so no position
  // falls outside.
  std::string operator()(std::string text) {
    for (size_t times = Below(8) + 1; times > 0; times--) {
      size_t from = Below(text.size() + 1);
      size_t count = Below(std::min<size_t>(text.size() - from, 40) + 1);
      switch (Below(6)) {
        case 0:
          text.erase(from, count);
          break;
        case 1:
          text.insert(Below(text.size() + 1), text.substr(from, count));
          break;
        case 2:
          text.insert(from, 1, static_cast<char>(Below(256)));
          break;
        case 3:
          text.replace(from, count, pieces[Below(std::size(pieces))]);
          break;
        case 4:  // another value for some name
          // Moves on to the next colon and replaces what follows it up to a comma or closing
          // brace; without a colon the text stays as it is. If neither mark follows, the
          // subtraction from npos still gives a huge count, which replace cuts at the end of the
          // text.
          from = text.find(':', from);
          if (from != std::string::npos)
            text.replace(from + 1, text.find_first_of(",}", from) - from - 1,
                         pieces[Below(std::size(pieces))]);
          break;
        case 5:
          // A text cut short has lost its closing brace and is refused, so doing this in one case
          // of four leaves more texts that can be read.
          if (Below(4) == 0) text.resize(from);
          break;
      }
    }
    return text;
  }

 private:
  // The end must be above 0, which is why callers add 1 to sizes. The sequence of mt19937 is fixed
  // by the standard and a plain remainder keeps it so, whereas the standard distributions may
  // differ between libraries.
  size_t Below(size_t end) { return random_() % end; }

  // Marks that break the structure, values of the wrong type and numbers just out of range:
  // 2147483648 is one above the largest 32-bit int, -9223372036854775809 one below the smallest
  // 64-bit one, and 1e999 is too large for a double. The long run of brackets tries how deep the
  // reader can nest.
  static inline const std::string pieces[] = {"\"",
                                              "[",
                                              "]",
                                              "{",
                                              "}",
                                              ",",
                                              ":",
                                              "null",
                                              "true",
                                              "-1",
                                              "0.5",
                                              "1e999",
                                              "2147483648",
                                              "-9223372036854775809",
                                              "[]",
                                              "{}",
                                              "\"text\"",
                                              "[1, \"\"]",
                                              "\"\\u0000\"",
                                              "\"\\ud800\"",
                                              "\"\xED\xA0\x80\"",
                                              "[\"\"]",
                                              "18446744073709551615",
                                              std::string(3000, '[')};
  std::mt19937 random_;
};

// For records without a Count there is nothing to check. The plain overloads below win over this
// template for the two that have one.
template <class Record>
bool CountFits(const Record&) {
  return true;
}
// A Count below the number of names is fine, as it merely ends the list early; one above it would
// lead readers past the end.
bool CountFits(const BlockPlayerName& list) {
  return list.Count >= 0 && list.Count <= static_cast<int>(list.Name.size());
}
bool CountFits(const GameMessage& list) {
  return list.Count >= 0 && list.Count <= static_cast<int>(list.Message.size());
}

// True if the text was read. Either way the record makes sense.
template <class Record>
bool Read(const std::string& text, Record held) {
  // The record is passed by value, so the caller's stays whole for the next round. Comparing
  // written texts works for each kind of record without a comparison of its own.
  const std::string before = WriteDocument(held);
  bool read = ReadDocument(text, held);
  const std::string after = WriteDocument(held);
  Record again;
  // A text that was read must survive another trip: written, read into a fresh record and written
  // again, it comes out the same. A refused one must have changed nothing.
  bool sound = read ? CountFits(held) && ReadDocument(after, again) && WriteDocument(again) == after
                    : after == before;
  if (!sound) ADD_FAILURE() << text;
  return read;
}

}  // namespace

// For a second, or for as many as FUZZ_SECONDS says.
TEST(WebDocuments, SpoiltOnesAreTakenWholeOrNotAtAll) {
  // Without the variable it is one second. A value of 0, or one that is no number, allows no round
  // at all, and the checks at the end then fail.
  const char* asked = std::getenv("FUZZ_SECONDS");
  const auto end =
      std::chrono::steady_clock::now() + std::chrono::seconds(asked ? std::atoi(asked) : 1);

  UserFishSizeData sizes;
  sizes.Spots[7] = {"Kim", "48.2cm", "토종붕어", "kim", "lee", "", 3};
  ServerGameOption options;
  options.Server_Opt[4] = 1;
  const BlockPlayerName blocked{2, {"one", "둘"}};
  const GameMessage messages{2, {"[FFFFFF]text[-]", "\"\\"}};
  const Struct_PhpSaverData copy{"kim", "17\r\n2026\r\n"};

  int count = 0, taken = 0;
  while (std::chrono::steady_clock::now() < end && !testing::Test::HasFailure()) {
    // One generator runs through all six texts of a round, so a failing round comes back only
    // while their order and contents stay the same.
    Spoiler spoil(static_cast<uint32_t>(count));
    taken += Read(spoil(WriteDocument(AppVersionData{7})), AppVersionData{7});
    taken += Read(spoil(WriteDocument(sizes)), sizes);
    taken += Read(spoil(WriteDocument(options)), options);
    taken += Read(spoil(WriteDocument(blocked)), blocked);
    taken += Read(spoil(WriteDocument(messages)), messages);
    taken += Read(spoil(WriteDocument(copy)), copy);
    count++;
  }
  // After 1000 rounds, or 6000 texts, between 101 and 4999 must have been read.
  EXPECT_GT(taken, count / 10) << "so many are hardly spoilt";
  EXPECT_LT(taken, count * 5);
  RecordProperty("texts", count * 6);
}
