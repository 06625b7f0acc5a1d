#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "data/record.hpp"

// The documents of the web host, each a JSON object with the names of the record's fields. The
// server options, which the rules read, are another one: ServerGameOption.

struct AppVersionData {
  int Version = 0;  // the newest that players can get
  FIELDS(Version)
};

struct BlockPlayerName {
  int Count = 0;  // how many of the names count; never more than there are
  std::vector<std::string> Name;
  FIELDS(Count, Name)
};

struct GameMessage {
  int Count = 0;  // as above
  std::vector<std::string> Message;
  FIELDS(Count, Message)
};

// Who holds the size records of the areas.
struct UserFishSizeData {
  struct Spot {
    std::string Name, Size, Type;  // the holder, the size and the title, as they are shown
    std::string Id_A, Id_B, Id_C;  // the accounts in first, second and third place
    int SeasonCount = 0;
  };
  Numbered<Spot, 26> Spots;

  // The area's number stands within the names.
  static constexpr std::string_view field_names = "";
  template <class Visitor>
  void Fields(Visitor& visit) {
    for (int k = 1; k <= Spots.Count(); k++) {
      Spot& spot = Spots[k];
      std::string number = "_" + std::to_string(k);
      visit.Value("Name" + number, spot.Name);
      visit.Value("Size" + number, spot.Size);
      visit.Value("Type" + number, spot.Type);
      visit.Value("Id" + number + "_A", spot.Id_A);
      visit.Value("Id" + number + "_B", spot.Id_B);
      visit.Value("Id" + number + "_C", spot.Id_C);
      visit.Value("SeasonCount" + number, spot.SeasonCount);
    }
  }
};

// A copy of a player's game: the cloud's text, and whose it is.
struct Struct_PhpSaverData {
  std::string ID, GameData;
  FIELDS(ID, GameData)
};

// Puts what the text says in place of the held record; what the text leaves out is 0 or empty then.
// False, and nothing has changed, for a text that is no such document.
template <class Record>
bool ReadDocument(std::string_view text, Record& held);
template <class Record>
std::string WriteDocument(Record record);
