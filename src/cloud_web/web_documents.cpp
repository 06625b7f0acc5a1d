/*
 * Turns the host's JSON texts into records and back. ReadDocument parses into a fresh record,
 * mends its counts and only then replaces the held one, so a text that is refused on the way
 * leaves that untouched.
 */
#include "cloud_web/web_documents.hpp"

#include "data/record_json.hpp"
#include "data/server_options.hpp"

namespace {

int Fitting(int count, const std::vector<std::string>& list) {
  // A count of 9 with three names gives 3, and -1 gives 0.
  return std::clamp(count, 0, static_cast<int>(list.size()));
}

void Mend(BlockPlayerName& list) {
  list.Count = Fitting(list.Count, list.Name);
}
void Mend(GameMessage& list) {
  list.Count = Fitting(list.Count, list.Message);
}
template <class Record>
void Mend(Record&) {}

}  // namespace

template <class Record>
bool ReadDocument(std::string_view text, Record& held) {
  // With exceptions turned off by the last argument, unreadable text gives a discarded value,
  // which is no object.
  auto object = nlohmann::json::parse(text, nullptr, false);
  if (!object.is_object()) return false;
  Record read;
  try {
    // A host that is asked for something else may answer with an object of its own.
    if (ReadJson(object, read) == 0) return false;
  } catch (const Failure&) {
    return false;
  }
  Mend(read);
  held = std::move(read);
  return true;
}

template <class Record>
std::string WriteDocument(Record record) {
  JsonWriter writer(Record::field_names);
  record.Fields(writer);
  return writer.AsText();
}

// The templates are defined in this source file alone, so a record without a line below would fail
// to link where it is used.
#define DOCUMENT(Record)                                 \
  template bool ReadDocument(std::string_view, Record&); \
  template std::string WriteDocument(Record)
DOCUMENT(AppVersionData);
DOCUMENT(BlockPlayerName);
DOCUMENT(ServerGameOption);
DOCUMENT(GameMessage);
DOCUMENT(UserFishSizeData);
DOCUMENT(Struct_PhpSaverData);
