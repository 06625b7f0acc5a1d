#include <nlohmann/json.hpp>

#include "cloud_web/cloud_sections.hpp"
#include "cloud_web/gpg.hpp"
#include "cloud_web/save_upload.hpp"
#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/save/container.hpp"
#include "engine/base/assets.hpp"
#include "engine/scene/fence.hpp"
#include "kit/labels.hpp"

// The text begins with its version, the moment at which it was written, and how many lines each
// section has, all on lines of their own. The sections follow. One that is newer than the first
// fourteen came with the version of its number.

using CommonScr::DrawLoadingText;

namespace {

constexpr int first_sections = 14;
constexpr int open_areas_count = 12;  // as ever, though that section is one line

const CloudSection& Section(int number) {
  return CloudSections()[static_cast<size_t>(number - 1)];
}

class TextLines {
 public:
  explicit TextLines(std::string_view text) : lines_(Text::Split(text, '\n')), left_(lines_) {
    if (left_.back().empty()) left_ = left_.first(left_.size() - 1);
  }
  std::string_view Peek() const { return First(1).front(); }
  std::string_view Next() { return Next(1).front(); }
  CloudSection::Lines Next(int count) {
    auto lines = First(static_cast<size_t>(std::max(count, 0)));
    left_ = left_.subspan(lines.size());
    return lines;
  }

 private:
  CloudSection::Lines First(size_t count) const {
    if (count > left_.size()) throw Failure("the text ends too early");
    return left_.first(count);
  }

  const std::vector<std::string_view> lines_;
  CloudSection::Lines left_;
};

struct Header {
  int version = 0;
  Numbered<int, section_count> lines;  // of each section
};

// The code is that of the step which is under way.
Header ReadHeader(TextLines& text, int& code) {
  Header header;
  // The first texts had no version. They begin with their year.
  header.version = text.Peek() == "2020\r" ? 16 : Text::ToInt(text.Next());
  DrawLoadingText("StringGoogleDataTC-" + std::to_string(header.version));
  for (int part = 0; part < 5; part++) Text::ToInt(text.Next());  // year to minute
  for (int number = 1; number <= first_sections; number++)
    header.lines[number] = Text::ToInt(text.Next());
  DrawLoadingText("StringGoogleDataTC - Complete");

  // The later counts may be missing, or something else may stand there.
  code = 1;
  header.lines[15] = 1;
  if (header.version < 15) {
    DrawLoadingText("StringGoogleDataProperty1- 1");
  } else {
    std::string_view line = text.Next();
    Text::TryInt(line, header.lines[15]);
    DrawLoadingText("StringGoogleDataProperty2- " + std::string(line));
  }
  DrawLoadingText("StringGoogleData-1 GameData");
  for (int number : {16, 17}) {
    code = number - first_sections;
    int64_t lines = 1;
    if (header.version >= number && Text::TryInt64(text.Peek(), lines)) text.Next();
    header.lines[number] = static_cast<int>(lines);
  }
  return header;
}

void ReadSection(int number, TextLines& text, const Header& header, PlayerState& player,
                 bool wanted = true) {
  auto lines = text.Next(number == open_areas_section ? 1 : header.lines[number]);
  if (!wanted) return;
  // What has no lines stays as it is. Only a mailbox may be empty.
  if (!lines.empty() || number == mailbox_section) Section(number).read(lines, player);
}

std::string WriteText(const PlayerState& player) {
  const DateTime now = CommonScr::InterNetDateTime();
  std::string header, sections;
  auto add = [&header](int64_t number) { header += Text::Plain(number) + "\r\n"; };
  for (int number : {section_count, now.Year(), now.Month(), now.Day(), now.Hour(), now.Minute()})
    add(number);
  for (int number = 1; number <= section_count; number++) {
    auto start = static_cast<ptrdiff_t>(sections.size());
    Section(number).write(player, sections);
    auto lines = std::count(sections.begin() + start, sections.end(), '\n');
    add(number == open_areas_section ? open_areas_count : lines);
  }
  return header + sections;
}

}  // namespace

std::optional<std::string> DataTable::Create_StringGoogleData() {
  std::string text;
  if (!Fence([&] { text = WriteText(*this); }, [] { return "Create_StringGoogleData"; }))
    return std::nullopt;
  return text;
}

// The rod rack names what is in the bag: it comes back with it.
bool DataTable::IsLost(int section) const {
  return files_.IsLost(Section(section).file) ||
         (section == rod_sets_section && IsLost(items_section));
}

bool DataTable::HasLostRecords() const {
  for (int number = 1; number <= section_count; number++)
    if (IsLost(number)) return true;
  return false;
}

void DataTable::AcceptLosses() {
  files_.SettleLosses(false);
}

bool DataTable::Set_StringGoogleData(std::optional<std::string_view> f_Data, bool f_SaveFlg,
                                     bool f_TestFlg) {
  DrawLoadingText("StringGoogleData-0 f_Data");
  BeginImport();
  GoogleData_LoadFlg = f_Data.has_value();
  GoopgleData_Len = f_Data ? static_cast<int>(f_Data->size()) : 0;
  if (!f_Data) {
    GoogleData_ImportFlg = false;
    return false;
  }
  DrawLoadingText("StringGoogleDataLen-" + std::to_string(GoopgleData_Len));
  const bool whole = f_TestFlg || Get_MyGoogleDataTime(), wanted = whole || HasLostRecords();
  try {
    TextLines text(*f_Data);
    Header header = ReadHeader(text, DataLoadingCodeNumber);
    if (wanted) {
      DrawLoadingText("StringGoogleData-2 GameData");
      PlayerState player = *this;
      const int last = std::clamp(header.version, first_sections, section_count);
      for (int number = 1; number <= last; number++) {
        DataLoadingCodeNumber = Section(number).error_code;
        ReadSection(number, text, header, player, whole || IsLost(number));
      }
      static_cast<PlayerState&>(*this) = std::move(player);
    }
  } catch (const std::exception& fault) {
    return ImportFails(fault);
  }
  if (!wanted) {
    DrawLoadingText("StringGoogleData - NonGameData");
    GoogleData_LoadFlg = GoogleData_ImportFlg = false;
    if (MyProfileData.Level > 1) Gpg::instance->Save_GoogleCloudData();
    return false;
  }
  DataLoadingCodeNumber = 22;
  if (MyVersion.Version <= 58 && GrantDefaultCostumes)
    Fence(GrantDefaultCostumes, [] { return "GrantDefaultCostumes"; });
  EmptyRodSlotsOfLostItems();
  if (f_SaveFlg) Save_LocalToGoogleData();
  return true;
}

void DataTable::Save_LocalToGoogleData() {
  DrawLoadingText("StringGoogleData-SaveData1");
  Save_AllGameData();
  Save_MySetItemData();
  Save_MySpecialMission();
  Save_MyLuckShop_Data();
  files_.SettleLosses(true);
  DrawLoadingText("StringGoogleData-SaveData2");
  GoogleData_LoadFlg = false;
  GoogleData_ImportFlg = true;
}

std::optional<Struct_ProfileData> CommonScr::ProfileInCopy(std::string_view copy) {
  try {
    const auto game = nlohmann::json::parse(copy).at("GameData").get<std::string>();
    TextLines lines(game);
    int code = 0;
    const Header header = ReadHeader(lines, code);
    for (int number = 1; number < profile_section; number++) lines.Next(header.lines[number]);
    return ProfileIn(lines.Next(1), {});
  } catch (const std::exception&) {
    return {};
  }
}

void DataTable::BeginImport() {
  DataLoadingCodeNumber = 0;
  MessageBox(false);
}

bool DataTable::ImportFails(const std::exception& fault) {
  Log::Error("the cloud's text can't be read, code " + std::to_string(DataLoadingCodeNumber) +
             ": " + fault.what());
  MessageBox(true);
  return false;
}

void DataTable::Set_BackUpData() {
  // Where the state makes no sense, an older copy is worth more than none.
  auto text = Create_StringGoogleData();
  if (!text) return;
  const std::filesystem::path copy = PathForDocumentFile("Reedhollow2Backup.dat");
  std::filesystem::remove(copy);  // a link there would lead to another file
  std::ofstream file(copy, std::ios::binary);
  file << PackString(*text);
}

std::optional<std::string> DataTable::Deserialize(std::string_view fileName) const {
  return ReadFile(PathForDocumentFile(fileName));
}
