/*
 * Tests the text in which a whole game travels through the cloud: writing it, taking it over on
 * another device, reading older layouts and refusing damaged ones. Parts splits a text into its
 * date and sections and joins them again, so a test can change, drop or repeat lines. The fixture
 * exports with Text and imports with Import, while CodeOf also checks that a refused text changed
 * nothing. The last test damages texts at random and expects any that is still accepted to come
 * out the same after another round.
 */
#include <nlohmann/json.hpp>

#include "cloud_web/gpg.hpp"
#include "cloud_web/save_upload.hpp"
#include "data/save/container.hpp"
#include "game_test.hpp"
#include "late_game.hpp"
#include "play.hpp"

namespace {

using Lines = std::vector<std::string>;

std::string Join(const Lines& lines) {
  std::string text;
  for (const std::string& line : lines) text += line + "\n";
  return text;
}

// The text taken apart, so that a test can put together those of other versions.
struct Parts {
  int version = 17;
  Lines date;
  std::array<Lines, 18> section;  // from 1 on

  explicit Parts(const std::string& text) {
    auto lines = Text::Split(text, '\n');
    // Skips the version, five lines of date and seventeen counts, so the sections start at index
    // 23.
    auto next = lines.begin() + 1 + 5 + 17;
    date.assign(lines.begin() + 1, lines.begin() + 6);
    for (size_t number = 1; number <= 17; number++) {
      // The count of section 13 isn't its number of lines: AllLines writes a fixed 12 there,
      // though the section is one line. The count of section 1 is at index 6, right after the
      // date.
      int count = number == 13 ? 1 : Text::ToInt(lines[5 + number]);
      section[number].assign(next, next + count);
      next += count;
    }
    // The text ends with a line break, which leaves an empty piece behind the last row.
    EXPECT_EQ(next, lines.end() - 1);
  }

  // Without a version, it is one of the first texts.
  Lines AllLines() const {
    // Version 0 has 16 sections and no version line. Others have as many as their number, kept
    // between 14 and 17, so 18 is written like 17.
    const size_t sections = static_cast<size_t>(version == 0 ? 16 : std::clamp(version, 14, 17));
    Lines lines = date;
    if (version > 0) lines.insert(lines.begin(), std::to_string(version) + "\r");
    for (size_t number = 1; number <= sections; number++)
      lines.push_back((number == 13 ? "12" : std::to_string(section[number].size())) + "\r");
    for (size_t number = 1; number <= sections; number++)
      lines.insert(lines.end(), section[number].begin(), section[number].end());
    return lines;
  }
  std::string Text() const { return Join(AllLines()); }
};

// A line with a value of its own in each column.
std::string Row(int values, int first = 1) {
  // Row(3, 5) gives "5,6,7,". With first at 1, the value in a column is its index plus 1, so a
  // test can tell by the number which column was read.
  std::string row;
  for (int value = first; value < first + values; value++) row += std::to_string(value) + ",";
  return row + "\r";
}

// The first lines that differ. Whole texts would fill the screen.
std::string Difference(const std::string& one, const std::string& other) {
  auto a = Text::Split(one, '\n'), b = Text::Split(other, '\n');
  if (a.size() != b.size()) return std::to_string(a.size()) + " and " + std::to_string(b.size());
  for (size_t i = 0; i < a.size(); i++)
    if (a[i] != b[i]) return std::string(a[i]) + "\n" + std::string(b[i]);
  return "";
}

void SetCell(std::string& row, size_t column, const std::string& value) {
  // Columns count from 0: in "1,2,3," column 1 starts after the first comma, and the 2 is
  // replaced. The row must have the column, and a comma behind it.
  size_t start = 0;
  while (column-- > 0) start = row.find(',', start) + 1;
  row.replace(start, row.find(',', start) - start, value);
}

class CloudText : public GameTest {
 protected:
  CloudText() { Restart(); }
  void Restart() {
    GameTest::Restart();
    LoadEverything();
    Data().MyProfileData.Language() = 1;  // or the first text on the screen would choose a language
  }
  void GoToAnotherDevice() {
    // The game has to be gone before its folder is removed; Restart then finds no saves and begins
    // a new game.
    game.reset();
    std::filesystem::remove_all(folder.path);
    Restart();
  }
  std::string Text() { return Data().Create_StringGoogleData().value_or("none"); }
  // The last argument lets the text in even where the device has saves of its own.
  bool Import(const std::string& text) { return Data().Set_StringGoogleData(text, false, true); }
  // The code with which a text fails, 0 to 22; it must leave everything as it was. -1 if it
  // doesn't.
  int CodeOf(const std::string& text) {
    std::string before = Text();
    // A text that is accepted has replaced the state by now, so -1 also means that the game isn't
    // the one from before.
    if (Import(text)) return -1;
    EXPECT_EQ(Difference(Text(), before), "");
    return Data().DataLoadingCodeNumber;
  }
};

// By section, from 1 on.
constexpr int codes[] = {0, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 19, 20, 21};

}  // namespace

TEST_F(CloudText, BringsAWholeGameToAnotherDevice) {
  PlayForYears(Data());
  const std::string text = Text();
  // After the version come 15 June 2026, 10:00, and then the counts of the first sections.
  EXPECT_TRUE(text.starts_with("17\r\n2026\r\n6\r\n15\r\n10\r\n0\r\n70\r\n1000\r\n99\r\n"));

  GoToAnotherDevice();
  // Makes sure that the new device doesn't hold the same game already, or the import would prove
  // nothing.
  ASSERT_NE(Text(), text);
  EXPECT_TRUE(Data().Set_StringGoogleData(text, true, false));
  EXPECT_EQ(Difference(Text(), text), "");
  EXPECT_TRUE(Data().GoogleData_ImportFlg);
  EXPECT_FALSE(Data().GoogleData_LoadFlg);
  Restart();
  EXPECT_EQ(Difference(Text(), text), "") << "not everything was saved";
}

TEST_F(CloudText, NeitherLeavesNorComesWithAProfileThatMakesNoSense) {
  const Parts sound(Text());
  const struct {
    void (*spoil)(Struct_ProfileData&);
    size_t column;
  } faults[] = {{[](auto& profile) { profile.Level = 0; }, 0},
                {[](auto& profile) { profile.Gold = -1; }, 9},
                {[](auto& profile) { profile.MyBagMaxCount = 0; }, 16},
                {[](auto& profile) { profile.CornCount = -1; }, 55}};
  for (const auto& [spoil, column] : faults) {
    const auto profile = Data().MyProfileData;
    spoil(Data().MyProfileData);
    EXPECT_EQ(Data().Create_StringGoogleData(), std::nullopt) << column;
    Data().MyProfileData = profile;

    // The profile is sound again at this point, so the refusal comes from the text alone. Section
    // 8 is the profile, and 11 is its code.
    Parts spoilt = sound;
    SetCell(spoilt.section[8][0], column, "-1");
    EXPECT_EQ(CodeOf(spoilt.Text()), 11) << column;
  }
  Data().MySetItemData.Remove(5);
  EXPECT_EQ(Data().Create_StringGoogleData(), std::nullopt) << "a rod rack without its fifth place";
}

TEST_F(CloudText, IsTakenOverWholeOrNotAtAll) {
  PlayForYears(Data(), 3, 3);
  Parts sound(Text());
  // Every possible cut is imported below, so the long list of sizes is shortened to keep that
  // quick.
  sound.section[10].resize(12);
  // These differ from what the text holds, so that a refused import that changed something after
  // all would show.
  Data().MyProfileData.Gold = 7;
  Data().MyMailBox.Clear();

  // Cut anywhere, it fails at the first line that it lacks.
  std::vector<int> code_of_line(20, 0);
  for (int code : {1, 2, 3}) code_of_line.push_back(code);
  for (size_t number = 1; number <= 17; number++)
    code_of_line.insert(code_of_line.end(), sound.section[number].size(), codes[number]);
  const Lines lines = sound.AllLines();
  ASSERT_EQ(lines.size(), code_of_line.size());
  for (size_t kept = 0; kept < lines.size(); kept++)
    EXPECT_EQ(CodeOf(Join({lines.begin(), lines.begin() + static_cast<ptrdiff_t>(kept)})),
              code_of_line[kept])
        << "cut after " << kept << " lines";

  for (size_t number = 1; number <= 17; number++) {
    SCOPED_TRACE(number);
    if (number != 13) {
      Lines oversized = lines;
      // A count of 2147483647 has to fail like any section that ends too early, without room being
      // made for so many rows first.
      oversized[5 + number] = "2147483647\r";
      EXPECT_EQ(CodeOf(Join(oversized)), codes[number]);
    }
    if (number == 14) continue;
    Parts damaged = sound;
    std::string& row = damaged.section[number].back();
    SetCell(row, 1, "x");
    EXPECT_EQ(CodeOf(damaged.Text()), codes[number]) << "a word for a number";
    row = Row(1);
    EXPECT_EQ(CodeOf(damaged.Text()), codes[number]) << "a short row";
  }
  // Just the sections named here are tested for this; in them the first line is repeated at the
  // end.
  for (size_t number : {2, 3, 4, 7, 9, 10, 11, 12}) {
    Parts twice = sound;
    twice.section[number].push_back(twice.section[number].front());
    EXPECT_EQ(CodeOf(twice.Text()), codes[number]) << "a key that comes twice";
  }
  EXPECT_EQ(CodeOf(sound.Text()), -1);
  // Five thousand million is more than 32 bits hold, so the gold must pass through the text as a
  // wider number.
  EXPECT_EQ(Data().MyProfileData.Gold, 5'000'000'000);
}

TEST_F(CloudText, ABoxTellsWhereItFailedAndTheGameWaitsForAnAnswer) {
  // The month is the first line missing, hence the code 0.
  Import("17\r\n2026\r\n");
  EXPECT_TRUE(Data().DataLoadingErrorFlg);
  EXPECT_EQ(game->engine.time.scale, 0);
  // The box opens although the scale of time is 0; it has to run while the game stands still.
  Run(1);
  Shot("cloud text error");
  EXPECT_EQ(Read("DataErrorBox/Windows/Frame/Desc"), "Code - 0");
  Tap("DataErrorBox/Windows/Frame/Button/Yes");
  EXPECT_FALSE(game->engine.tree.Find("DataErrorBox/Windows"));
  EXPECT_FALSE(Data().DataLoadingErrorFlg);
  EXPECT_EQ(game->engine.time.scale, 1);

  Import("17\r\n2026\r\n");
  Run(1);
  Tap("DataErrorBox/Windows/Frame/Button/No");
  EXPECT_TRUE(game->engine.device->QuitAsked());
}

TEST_F(CloudText, OfADeviceThatHasSavedChangesNothing) {
  PlayForYears(Data());
  const std::string text = Text();
  for (int level : {1, 2}) {
    GoToAnotherDevice();
    Data().Save_MyGoogleDataTime();
    Data().MyProfileData.Level = level;
    // Read after the level is set, as that is the state which must survive the refusal.
    const std::string own = Text();
    EXPECT_FALSE(Data().Set_StringGoogleData(text, true, false));
    EXPECT_EQ(Difference(Text(), own), "");
    EXPECT_FALSE(Data().DataLoadingErrorFlg || Data().GoogleData_LoadFlg);
    Run(1);
    EXPECT_EQ(Gpg::instance->GoolgleDataSaveFlg, level > 1)
        << "its own state counts, if it has any";
    EXPECT_TRUE(Data().Set_StringGoogleData(text, true, true)) << "but for a test";
  }
}

// What the text lacks stays as this device has it.
TEST_F(CloudText, OfEveryVersionIsRead) {
  PlayForYears(Data(), 3, 3);
  const Parts parts(Text());
  // A 7 means that the device's own value stays. 40, 2026 and 1 come from the text: the property
  // with section 15, the raid with 16 and the luck shop with 17. So version 14 brings none of them
  // and 15 just the first.
  const struct {
    int version, property, raid, luck_shop;
  } cases[] = {{0, 40, 2026, 7},  {14, 7, 7, 7},     {15, 40, 7, 7},
               {16, 40, 2026, 7}, {17, 40, 2026, 1}, {18, 40, 2026, 1}};
  for (const auto& [version, property, raid, luck_shop] : cases) {
    SCOPED_TRACE(version);
    Data().MyProfileData.Level = Data().MyChPropertyData.PointCount = Data().MyFishRaid.End_Year =
        Data().MyLuckShop.NewFlg = 7;
    Parts older = parts;
    older.version = version;
    // Without a version the year is the first line of the text.
    if (version == 0) older.date[0] = "2020\r";
    EXPECT_TRUE(Import(older.Text()));
    EXPECT_EQ(Data().MyProfileData.Level, 60);
    EXPECT_EQ(Data().MyChPropertyData.PointCount, property);
    EXPECT_EQ(Data().MyFishRaid.End_Year, raid);
    EXPECT_EQ(Data().MyLuckShop.NewFlg, luck_shop);
  }
  // Some have no number where the later sections are counted.
  Lines lines = parts.AllLines();
  // One line with a question mark takes the place of the counts of sections 15 to 17. Their rows
  // are still there and have to be found without them.
  lines[20] = "?\r";
  lines.erase(lines.begin() + 21, lines.begin() + 23);
  Data().MyLuckShop.NewFlg = 7;
  EXPECT_TRUE(Import(Join(lines)));
  EXPECT_EQ(Data().MyLuckShop.NewFlg, 1);
}

TEST_F(CloudText, SectionsWithoutLinesStayAsTheyAreButAMailboxMayBeEmpty) {
  PlayForYears(Data(), 20, 3);
  const Parts own(Text());
  Parts empty = own;
  for (size_t number = 1; number <= 17; number++)
    if (number != 13) empty.section[number].clear();
  EXPECT_TRUE(Import(empty.Text()));
  Parts after(Text());
  EXPECT_TRUE(after.section[3].empty());
  // The mailbox is the one section that was emptied, so it is put back before the rest is
  // compared.
  after.section[3] = own.section[3];
  EXPECT_EQ(Difference(after.Text(), own.Text()), "");
}

TEST_F(CloudText, ProfilesOfEveryVersionAreRead) {
  PlayForYears(Data(), 3, 3);
  Parts parts(Text());
  auto& profile = Data().MyProfileData;
  const auto own = profile;
  const int version = game->settings.VersionNumber();
  // The profile row is 1, 2, 3 and so on, so the expected number names the place it was read from:
  // language 88 is the 88th value. For fields that a short row lacks, the own value or a default
  // is expected.
  const struct {
    int values, flag_15, language, challenge, mission, counter, reserved;
    const char* name;
  } cases[] = {{57, 0, 0, 1, own.Valum_21, int(own.Fights()), own.Valum_50, "민아 7"},
               {100, 58, 88, 89, 92, 0, 0, "100"},
               {122, 58, 88, 89, 92, 102, 122, "100"}};
  for (const auto& row : cases) {
    SCOPED_TRACE(row.values);
    // Undoes the import of the round before, as some fields are expected to keep their own value.
    profile = own;
    parts.section[8] = {Row(row.values)};
    EXPECT_TRUE(Import(parts.Text()));
    EXPECT_EQ(profile.CafeFlg, 57);
    EXPECT_EQ(profile.EventShopFlg[15], row.flag_15);
    EXPECT_EQ(profile.Language(), row.language);
    EXPECT_EQ(profile.ChallengeDifficulty(), row.challenge);
    EXPECT_EQ(profile.Valum_21, row.mission);
    EXPECT_EQ(profile.Fights(), row.counter);
    EXPECT_EQ(profile.Valum_50, row.reserved);
    EXPECT_EQ(profile.GoogleID, row.name);
    EXPECT_EQ(profile.GameVersion(), version) << "of the game that runs";
    EXPECT_EQ(profile.TutorialNumber, own.TutorialNumber) << "never in the text";
  }
  // A row has to have one of the known lengths; one value more or less is refused, not filled up.
  for (int values : {56, 59, 98, 102, 121}) {
    parts.section[8] = {Row(values)};
    EXPECT_EQ(CodeOf(parts.Text()), 11) << values;
  }
}

TEST_F(CloudText, AchievementsOfFiveAndSixStepsGetTheOthersAnew) {
  Parts parts(Text());
  const struct {
    int lines;
    bool two_in_one;  // some texts have the seventh step behind the sixth
    std::vector<int> tenth;
  } cases[] = {{50, false, {45, 46, 47, 48, 49, 0, 0}},
               {60, false, {54, 55, 56, 57, 58, 59, 0}},
               {70, false, {63, 64, 65, 66, 67, 68, 69}},
               {70, true, {63, 64, 65, 66, 67, 68, 500}},
               {84, false, {63, 64, 65, 66, 67, 68, 69}}};
  for (const auto& [lines, two_in_one, tenth] : cases) {
    SCOPED_TRACE(lines);
    parts.section[1].clear();
    for (int line = 0; line < lines; line++) {
      std::string row;
      WriteRow(row, AchievementList{.CompleteCount = line});
      // Removes the line end that WriteRow put there, so that the cells of the seventh step can
      // follow in the same line. Their 500 then wins over the 69 of the next line.
      row.resize(row.size() - 2);
      if (two_in_one && line % 7 == 5) row += "0,0,0,0,0,0,0,0,0,0,0,500,0,";
      parts.section[1].push_back(row + "\r");
    }
    EXPECT_TRUE(Import(parts.Text()));
    std::vector<int> counts;
    for (const auto& step : Data().MyAchievement.At(10).Ach) counts.push_back(step.CompleteCount);
    EXPECT_EQ(counts, tenth);
  }
  // 66 would be eleven achievements of six steps, but it is none of the accepted counts.
  parts.section[1].resize(66);
  EXPECT_EQ(CodeOf(parts.Text()), 4);
}

TEST_F(CloudText, OlderRowsOfItemsMailsAndPropertiesAreCompleted) {
  Parts parts(Text());
  const int item = Data().S_T_Item_Data.begin()->first;
  // The first row is short and the others are complete. In a complete row that starts with 2, the
  // first cell behind the 14 short ones holds 16, which is the ability expected below.
  parts.section[2] = {Row(14), Row(24, 2), Row(24, 3)};
  SetCell(parts.section[2][0], 1, std::to_string(item));
  SetCell(parts.section[2][0], 2, "12");
  SetCell(parts.section[2][1], 1, std::to_string(item));
  SetCell(parts.section[2][2], 1, "99999");
  parts.section[3] = {Row(12), Row(14, 2)};
  // With 18 values a new mark sits in the third place and moves the rest on by one, so the last
  // value is EvolutionPer in both layouts. The costume's comes with the longest row, as its 24th
  // value.
  for (int values : {17, 18, 24}) {
    parts.section[15] = {Row(values)};
    EXPECT_TRUE(Import(parts.Text()));
    const auto& property = Data().MyChPropertyData;
    EXPECT_EQ(property.NewMark, values == 17 ? 0 : 3);
    EXPECT_EQ(property.EvolutionPer, values == 17 ? 17 : 18);
    EXPECT_EQ(property.Costume_EvolutionPer, values == 24 ? 24 : 0);
  }
  EXPECT_EQ(Data().MyItemData.Count(), 2u) << "the game doesn't have the third any more";
  EXPECT_EQ(Data().MyItemData.At(1).TuringLevel, 10);
  EXPECT_EQ(Data().MyItemData.At(1).AbilityKind(), 0);
  EXPECT_EQ(Data().MyItemData.At(2).AbilityKind(), 16);
  EXPECT_EQ(Data().MyMailBox.At(1).Number, 12);
  EXPECT_EQ(Data().MyMailBox.At(1).ItemAddType, 0);
  EXPECT_EQ(Data().MyMailBox.At(2).ItemAddType, 14);
}

TEST_F(CloudText, SizeRecordsThatItLacksAreEmpty) {
  Parts parts(Text());
  // A line belongs to the kind that its position gives. One with an unreadable or zero number in
  // front counts as empty instead of failing the text, and kinds without a line are still created.
  parts.section[10] = {"1,50.5,40.25,\r", "?,1,1,\r", "0,1,1,\r", "4,60,0,\r"};
  EXPECT_TRUE(Import(parts.Text()));
  auto& sizes = Data().MyRecordFishSize_Data;
  EXPECT_EQ(sizes[1].LocalStage[1].MySize, 40.25f);
  EXPECT_EQ(sizes[1].LocalStage[2].MySize, 0);
  EXPECT_EQ(sizes[1].LocalStage[3].FishType, 3);
  EXPECT_EQ(sizes[1].LocalStage[4].FishSize, 60);
  EXPECT_EQ(sizes[26].LocalStage[86].FishType, 86);

  Data().VersionPatchFlg = true;
  Data().MyVersion.Version = 96;  // that update started them anew
  EXPECT_TRUE(Import(parts.Text()));
  EXPECT_EQ(sizes[1].LocalStage[1].MySize, 0);
}

TEST_F(CloudText, FollowsTheGamesTables) {
  Parts parts(Text());
  const auto [recipe_key, recipe] = *Data().MyMakeItem.begin();
  // The gold a recipe costs is taken from the game's table whatever the text says; its state, in
  // column 10, belongs to the player and is kept.
  SetCell(parts.section[12][0], 5, "999999");
  SetCell(parts.section[12][0], 10, "2");
  const size_t pages = Data().MyFishBook.Count();
  for (size_t stored : {65, 66}) {
    parts.section[11].clear();
    // The keys from 1000 on don't meet those of the game's own pages, so with 65 pages stored the
    // sum of both is expected. With 66 nothing is added.
    for (size_t page = 0; page < stored; page++)
      parts.section[11].push_back(Row(18, 1000 + static_cast<int>(page)));
    Data().VersionPatchFlg = true;
    EXPECT_TRUE(Import(parts.Text()));
    EXPECT_EQ(Data().MyFishBook.Count(), stored == 65 ? stored + pages : stored);
  }
  EXPECT_EQ(Data().MyMakeItem.At(recipe_key).MakeGold, recipe.MakeGold);
  EXPECT_EQ(Data().MyMakeItem.At(recipe_key).PlayerProd.State, 2);
}

TEST_F(CloudText, IsKeptInABackupOfWhichADamagedStateLeavesTheOlderOne) {
  const std::string text = Text();
  // Level 1 is that of a new player and gives the text from above. With level 0 no text can be
  // made, so the file must still hold the first one.
  for (int level : {1, 0}) {
    Data().MyProfileData.Level = level;
    Data().Set_BackUpData();
    EXPECT_EQ(UnpackString(Data().Deserialize("Reedhollow2Backup.dat").value()), text);
  }
  EXPECT_EQ(Data().Deserialize("missing.dat"), std::nullopt);
}

TEST_F(CloudText, ACopyTellsWhoseGameItIsAndTouchesNobodyElses) {
  PlayForYears(Data());
  nlohmann::json copy{{"ID", "Mina"}, {"GameData", Text()}};
  // Back to the new game, so that level 60 can come from the copy alone, while the player's own
  // level stays 1.
  Restart();
  EXPECT_EQ(CommonScr::ProfileInCopy(copy.dump()).value().Level, 60);
  EXPECT_EQ(Data().MyProfileData.Level, 1);
  copy["GameData"] = "17\r\n";
  for (const std::string& fault : {copy.dump(), std::string("{}"), std::string("torn")})
    EXPECT_FALSE(CommonScr::ProfileInCopy(fault)) << fault;
  EXPECT_FALSE(Data().DataLoadingErrorFlg);
}

namespace {

std::string Damage(std::string text, std::mt19937& random) {
  // Empty cells, numbers just beyond 32 and 64 bits, and values that smuggle in a further cell or
  // line.
  const std::string values[] = {"",     "0",   "-1",  "2147483647", "2147483648",
                                "1e39", "nan", "1,1", "1\r\n1",     "9223372036854775808"};
  // The maximum avoids a division by 0 once the text is empty.
  auto below = [&random](size_t limit) { return random() % std::max<size_t>(limit, 1); };
  for (size_t hits = 1 + below(3); hits > 0 && !text.empty(); hits--) {
    const size_t at = below(text.size()), length = below(60);
    // The start of the cell around at. Without a comma or line break before it, npos + 1 gives 0,
    // the start of the text.
    size_t value = text.find_last_of(",\n", at) + 1;
    switch (below(5)) {
      case 0:
        text[at] = static_cast<char>(random());
        break;
      case 1:
        text.erase(at, length);
        break;
      case 2:
        text.insert(at, text.substr(below(text.size()), length));
        break;
      case 3:
        text.replace(value, text.find_first_of(",\r", value) - value, values[below(10)]);
        break;
      case 4:
        text.resize(at);
        break;
    }
  }
  return text;
}

}  // namespace

// Takes a second, or as many as FUZZ_SECONDS says. The same round does the same damage again.
TEST_F(CloudText, NoDamageGetsIntoTheGame) {
  PlayForYears(Data(), 3, 3);
  Parts parts(Text());
  parts.section[10].resize(12);
  Lines texts;
  for (int version : {14, 15, 16, 17}) {
    parts.version = version;
    texts.push_back(parts.Text());
  }
  Data().MyProfileData.Gold = 7;
  // Copies the player's part of the data, so that it can be put back after each accepted text
  // without loading the game again.
  const PlayerState own = Data();
  const std::string own_text = Text();

  const char* wanted = std::getenv("FUZZ_SECONDS");
  const std::chrono::duration<double> time(wanted ? std::atof(wanted) : 1);
  const auto start = std::chrono::steady_clock::now();
  unsigned round = 0, taken = 0;
  // Stops at the first failure, and the trace then names the round. Its number is the seed and
  // also picks the text: round 6 damages the one of version 16.
  for (; std::chrono::steady_clock::now() - start < time && !HasFailure(); round++) {
    SCOPED_TRACE(round);
    std::mt19937 random(round);
    if (!Import(Damage(texts[round % texts.size()], random))) {
      EXPECT_EQ(Difference(Text(), own_text), "");
      // 18 lies within the range but belongs to no section.
      EXPECT_TRUE(Data().DataLoadingCodeNumber <= 21 && Data().DataLoadingCodeNumber != 18);
      continue;
    }
    // Whatever it is, the game can go on with it. Numbers of too many digits are rounded once.
    EXPECT_TRUE(Import(Text()));
    const std::string settled = Text();
    EXPECT_TRUE(Import(settled));
    EXPECT_EQ(Difference(Text(), settled), "");
    static_cast<PlayerState&>(Data()) = own;
    taken++;
    // Lets the game run a frame after the own state is back, before the next text comes.
    Frames(1);
  }
  RecordProperty("rounds", static_cast<int>(round));
  // Some texts must get through and some must not, otherwise one of the two ways above was never
  // tested.
  EXPECT_GT(taken, 0u);
  EXPECT_LT(taken, round);
}
