/*
 * Turns each part of the player's state into lines of the cloud's text and back. One table pairs a
 * writer and a reader for each section, and callers reach them by position through CloudSections.
 * Writers append to a shared string; readers replace their part of the state they are given, and
 * some then bring the records in line with the game's tables. A Failure can leave that state half
 * read, so Set_StringGoogleData reads into a copy and takes it over only at the end.
 */
#include "cloud_web/cloud_sections.hpp"

#include <set>

#include "data/data_table.hpp"
#include "data/settings.hpp"
#include "data/tables/table_reader.hpp"
#include "engine/base/log.hpp"

namespace {

using Lines = CloudSection::Lines;

// The common cases: a single record, and a list whose records name their keys. Unlike a player
// file, which saves what it can, a text with a key that comes twice isn't taken over.

template <auto record>
void WriteOne(const PlayerState& player, std::string& text) {
  WriteRow(text, player.*record);
}

// Needs at least one line. ReadSection sees to that: it calls a reader without lines only for the
// mailbox, whose reader merely loops.
template <auto record>
void ReadOne(Lines lines, PlayerState& player) {
  RowReader row(lines.front());
  ReadStored(row, player.*record);
}

template <auto list>
void WriteList(const PlayerState& player, std::string& text) {
  for (const auto& [key, record] : player.*list) WriteRow(text, record);
}

template <class Record>
void ReadRecords(Lines lines, OrderedMap<int, Record>& records) {
  // Cleared first, so a section without lines gives an empty list.
  records.Clear();
  for (std::string_view line : lines) {
    RowReader row(line);
    Record record;
    ReadStored(row, record);
    AddRecord(records, std::move(record));
  }
}

template <auto list>
void ReadList(Lines lines, PlayerState& player) {
  ReadRecords(lines, player.*list);
}

// Missions that go by their slot.
template <auto slots>
void ReadSlots(Lines lines, PlayerState& player) {
  (player.*slots).Clear();
  for (std::string_view line : lines) {
    RowReader row(line);
    Struct_DailyMission mission;
    // The slot isn't taken from the line but counted: the third line gets key 3, whatever keys the
    // records had when written.
    row(mission);
    (player.*slots).Set(static_cast<int>((player.*slots).Count()) + 1, mission);
  }
}

void WriteAchievements(const PlayerState& player, std::string& text) {
  for (const auto& [number, achievement] : player.MyAchievement)
    for (const AchievementList& step : achievement.Ach) WriteRow(text, step);
}

// The number of steps for each achievement follows from the number of lines. Steps are gathered in
// one flat list and divided among the achievements at the end, so each line must land at its right
// place.
void ReadAchievements(Lines lines, PlayerState& player) {
  constexpr size_t achievements = 10, step_values = 13;
  const size_t steps = static_cast<size_t>(StepsOfEach(lines.size()));
  std::vector<AchievementList> stored;
  // Stops at ten achievements, which is 70 entries with seven steps each; lines beyond that are
  // ignored.
  for (size_t i = 0; i < lines.size() && stored.size() < achievements * steps; i++) {
    RowReader row(lines[i]);
    row(stored.emplace_back());
    // Some versions put the seventh step behind the sixth, too.
    bool two_steps = steps == 7 && i % steps == 5 && row.Values().size() > step_values;
    if (!two_steps) continue;
    // The same reader goes on behind the sixth step's 13 values. The line after it is then
    // skipped: from i = 5 the loop goes on at 7, the first step of the next achievement, so that i
    // % steps stays right.
    row(stored.emplace_back());
    i++;
  }
  // With seven steps, 69 entries leave a remainder of 6 and are refused.
  if (stored.size() % steps != 0) throw Failure("the last achievement lacks steps");
  player.MyAchievement = GatherAchievements(stored);
}

void WriteItems(const PlayerState& player, std::string& text) {
  WriteBag(text, player.MyItemData);
}

// The lines go into a list of their own first. Keys are thus compared before items that aren't in
// the game are dropped, and a Failure leaves the bag as it was.
void ReadItems(Lines lines, PlayerState& player) {
  OrderedMap<int, Struct_MyItemData> items;
  ReadRecords(lines, items);
  player.MyItemData.Clear();
  for (const auto& [key, item] : items)
    if (item.InTheGame()) player.MyItemData.Set(key, item);
}

void ReadWorldMissions(Lines lines, PlayerState& player) {
  ReadRecords(lines, player.MyMissionWorld);
  FollowMissionTable(player.MyMissionWorld);
}

void ReadPonds(Lines lines, PlayerState& player) {
  ReadRecords(lines, player.MyPondData);
  AddNewPonds(player.MyPondData);
}

// A profile that the game can't go on with. It goes neither way.
void CheckProfile(const Struct_ProfileData& profile) {
  bool sound = profile.Level >= 1 && profile.MyBagMaxCount >= 1;
  // The braces widen the narrower fields to int64_t, since the list needs one element type.
  for (int64_t amount : {profile.Exp, int64_t{profile.VipLevel}, profile.VipExp, profile.Gold,
                         profile.Eco, profile.Dia, profile.GoldKey, profile.EvolutionStone,
                         profile.NorCarbon, profile.GoldCarbon, int64_t{profile.CornCount}})
    sound &= amount >= 0;
  if (!sound) throw Failure("the profile makes no sense");
}

// The text leaves out TutorialNumber, which stands here in the file's row.
constexpr int tutorial_number = 28;

// Checked before anything is written, so a profile that fails gives no text at all. The file's row
// is then built and the value at index 28 cut out; ProfileIn puts it back at the same place.
void WriteProfile(const PlayerState& player, std::string& text) {
  CheckProfile(player.MyProfileData);
  std::string file_row;
  WriteRow(file_row, player.MyProfileData);
  auto values = RowReader(file_row).Values();
  values.erase(values.begin() + tutorial_number);
  for (std::string_view value : values) text.append(value) += ',';
  text += "\r\n";
}

void ReadProfile(Lines lines, PlayerState& player) {
  Struct_ProfileData profile = ProfileIn(lines, player.MyProfileData);
  // ProfileIn gives the version that wrote the text; the state gets the running one instead. The
  // check comes before the assignment, so a refused profile changes nothing.
  profile.GameVersion() = Settings::instance->VersionNumber();
  CheckProfile(profile);
  player.MyProfileData = profile;
}

void WriteRodSets(const PlayerState& player, std::string& text) {
  for (int place = 1; place <= rod_places; place++) WriteRow(text, player.MySetItemData.At(place));
}

void ReadRodSets(Lines lines, PlayerState& player) {
  ReadRecords(lines, player.MySetItemData);
  // WriteRodSets looks up each place from 1 to rod_places, so those that the text lacks get a
  // record here.
  for (int place = 1; place <= rod_places; place++) player.MySetItemData.Add(place, {.Key = place});
}

// ReadSizes takes the area from a line's position alone, so each area must write its kinds in full
// and in order.
void WriteSizes(const PlayerState& player, std::string& text) {
  for (const Struct_RecordFishSize& area : player.MyRecordFishSize_Data)
    for (const Struct_FishType& fish : area.LocalStage) WriteRow(text, fish);
}

// Areas and kinds that the text lacks have no records yet.
void ReadSizes(Lines lines, PlayerState& player) {
  player.MyRecordFishSize_Data = {};
  // The records are emptied before this check, so here they end up empty, not as they were.
  if (Data().UpdatesTo(DataTable::UpdataPathVersionLv100)) return;
  std::set<std::pair<int, int>> read;
  for (int i = 0; i < RecordStageCount * RecordFishCount && i < static_cast<int>(lines.size());
       i++) {
    int area = i / RecordFishCount + 1;
    Struct_FishType fish{.FishType = i % RecordFishCount + 1};
    RowReader row(lines[static_cast<size_t>(i)]);
    // A line that doesn't begin with a number keeps the kind of its position and has no record.
    // Otherwise the row may name another kind, which is why the checks come after it is read.
    if (int32_t kind = 0; Text::TryInt(row.Cell(0), kind)) row(fish);
    if (!read.emplace(area, fish.FishType).second)
      throw Failure("an area has two records of one kind of fish");
    // A kind outside the range has no place in LocalStage. It is logged and the other lines are
    // still read.
    if (fish.FishType >= 1 && fish.FishType <= RecordFishCount)
      player.MyRecordFishSize_Data[area].LocalStage[fish.FishType] = fish;
    else
      Log::Error("Error :: Load_S_T_S_T_RecordFishSize");
  }
}

void ReadFishBook(Lines lines, PlayerState& player) {
  ReadRecords(lines, player.MyFishBook);
  if (player.MyFishBook.Count() < long_fish_book) AddNewRows(player.MyFishBook);
}

void ReadRecipes(Lines lines, PlayerState& player) {
  ReadRecords(lines, player.MyMakeItem);
  FollowRecipeTable(player.MyMakeItem);
}

// No line is written, so the header counts 0 for this section and the reader isn't called. Its
// entry still holds the place of the ones behind it.
void WriteNothing(const PlayerState&, std::string&) {}
void ReadNothing(Lines, PlayerState&) {}

using P = PlayerState;

// The position in this table is the section's number in the text, and the constants in the header
// rely on it: the profile is the eighth entry, though its error code is 11. Moving or removing an
// entry would make existing texts unreadable.
constexpr CloudSection sections[section_count] = {
    {4, "M0013.dat", WriteAchievements, ReadAchievements},
    {5, "M026.dat", WriteItems, ReadItems},
    {6, "M015.dat", WriteList<&P::MyMailBox>, ReadList<&P::MyMailBox>},
    {7, "M019.dat", WriteList<&P::MyMissionWorld>, ReadWorldMissions},
    {8, "M018.dat", WriteList<&P::MyDailyMission>, ReadSlots<&P::MyDailyMission>},
    {9, "B011.dat", WriteList<&P::MySpecialMission>, ReadSlots<&P::MySpecialMission>},
    {10, "M014.dat", WriteList<&P::MyPondData>, ReadPonds},
    {11, "M024.dat", WriteProfile, ReadProfile},
    {12, "C006.dat", WriteRodSets, ReadRodSets},
    {13, "M012.dat", WriteSizes, ReadSizes},
    {14, "M017.dat", WriteList<&P::MyFishBook>, ReadFishBook},
    {15, "M020.dat", WriteList<&P::MyMakeItem>, ReadRecipes},
    {16, "M003.dat", WriteOne<&P::MyOpenLocalPosition>, ReadOne<&P::MyOpenLocalPosition>},
    {17, "", WriteNothing, ReadNothing},  // reserved
    {19, "M025.dat", WriteOne<&P::MyChPropertyData>, ReadOne<&P::MyChPropertyData>},
    {20, "M002.dat", WriteOne<&P::MyFishRaid>, ReadOne<&P::MyFishRaid>},
    {21, "M028.dat", WriteOne<&P::MyLuckShop>, ReadOne<&P::MyLuckShop>},
};

}  // namespace

std::span<const CloudSection, section_count> CloudSections() {
  return sections;
}

Struct_ProfileData ProfileIn(CloudSection::Lines lines, const Struct_ProfileData& otherwise) {
  auto values = RowReader(lines.front()).Values();
  // The row has grown from 57 values to 100, and then to 122. The oldest one leaves the values from
  // 91 on as this device has them; all else that a row lacks is 0.
  constexpr size_t all = 122;
  // Up to 58 values count as the oldest row and up to 101 as the middle one, so one surplus cell,
  // as a comma at the end may leave, does no harm. A row of 80 values is taken for the middle one
  // and refused, being short of 100.
  const bool oldest = values.size() < 59;
  const size_t known = oldest ? 57 : values.size() < 102 ? 100 : all;
  if (values.size() < known) throw Failure("the profile is cut off");
  values.resize(known);
  // The oldest row gets zeros at 57 to 90; the middle one gets them at 100 to 121.
  values.resize(oldest ? 91 : all, "0");

  std::string own_row;
  WriteRow(own_row, otherwise);
  auto own = RowReader(own_row).Values();
  // From here on the positions are those of the file's row. This must come before the tail is
  // added, which is cut from the device's row by the same index: an oldest row now has 92 values,
  // so own values follow from index 92.
  values.insert(values.begin() + tutorial_number, own[tutorial_number]);
  values.insert(values.end(), own.begin() + static_cast<ptrdiff_t>(values.size()), own.end());
  constexpr size_t app_version = 108;
  // The index counts the value put in above. What isn't a number there is read as 0.
  if (int32_t number = 0; !Text::TryInt(values[app_version], number)) values[app_version] = "0";

  Struct_ProfileData profile;
  RowReader whole(std::move(values));
  whole(profile);
  profile.ChallengeDifficulty() = std::max(profile.ChallengeDifficulty(), 1);
  return profile;
}
